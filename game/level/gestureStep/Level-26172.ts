import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26172.scene.ts';

/** Which tail each thing brings back. */
const TAILS = {
  1: 'wei1',
  2: 'wei2',
  3: 'wei5',
  4: 'wei3',
  5: 'wei8',
  6: 'wei7',
  7: 'wei9',
  8: 'wei4',
  9: 'wei6',
} as const;

/** Nine colours, nine tails, and a fan that tells whether they are all there. */
export default class Level26172 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: this.#brings(1),
    move2: this.#brings(2),
    move3: this.#brings(3),
    move4: this.#brings(4),
    move5: this.#brings(5),
    move6: this.#brings(6),
    move7: this.#brings(7),
    move8: this.#brings(8),
    move9: this.#brings(9),
    xiong: { uses: [] },
    tu: { uses: [] },
    move10: {
      uses: [
        { id: 10, onto: 'nv' },
        { id: 11, onto: 'nv' },
      ],
    },
  } as const;

  #brings(id: keyof typeof TAILS) {
    return { id, onto: 'nv', does: () => this.change('nv', { shows: [TAILS[id]] }) } as const;
  }

  protected override async opening() {
    const tails = Object.values(TAILS);
    this.change('nv', { shows: tails });
    await this.speak('10001');
    this.show('night');
    this.playLevelSound('thunder');
    await this.wait(0.9);
    this.change('nv', { hides: tails });
    this.hide('night');
    await this.speak('10002', 'feng');
  }
}
