import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-25684.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** What she stands on, from the floor up, and how high each of them is. */
const PILE = { xiangzi: 92, shu: 70, dengzi: 80, guo: 62, zhuan: 56, lunzi: 84, zhentou: 48 } as const;
type Piece = keyof typeof PILE;
const PIECES = Object.keys(PILE) as Piece[];
const STOOL = 8;

/** Her head is far above the photo. When all is gone from under her feet, it is far below, and one thing has to come back. */
export default class Level25684 extends MakeoverLevelBase<typeof scene> {
  protected override readonly boxes = Object.fromEntries([
    ...PIECES.map((piece, i) => [piece, { id: i + 1, onto: 'lanzi', does: () => this.#sink(i) }]),
    ['dengzi2', { id: STOOL, onto: 'nvTarget', does: () => this.#rise() }],
  ]) as { readonly [box in NodeName<typeof scene>]?: { readonly id: number; readonly onto: 'lanzi' | 'nvTarget' } };

  /** All that lay on it comes down, and she on top. */
  #sink(from: number): void {
    const high = PILE[PIECES[from]!];
    for (const one of [...PIECES.slice(from + 1), 'nv', 'nvTarget'] as readonly NodeName<typeof scene>[])
      if (this.at(one).active) this.glide(one, { y: this.at(one).y - high }, 0.35);
    if (this.completed.size === PIECES.length - 1) this.#tooSmall();
  }

  async #tooSmall(): Promise<void> {
    this.show('dengzi2');
    await this.wait(2.2);
    await this.tell('small');
  }

  #rise(): void {
    this.show('dengzi3');
    this.glide('nv', { y: this.at('nv').y + PILE.dengzi }, 0.35);
  }
}
