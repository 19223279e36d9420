import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-26120.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

/** What makes him slower, and what makes her faster. */
const HIS = [1, 2, 3, 4, 5, 6, 7] as const;
const HERS = [8, 9, 10] as const;
const STEP = { his: 22, hers: 48 } as const;

/** She runs after him for three streets. Gold slows him down, and flat shoes help her more than all of it. */
export default class Level26120 extends MakeoverLevelBase<typeof scene> {
  protected override readonly boxes = Object.fromEntries([
    ...HIS.map(id => [`drag${id}`, { id, onto: 'targetNode2', does: () => this.#catchUp('his', id) }]),
    ...HERS.map(id => [`drag${id}`, { id, onto: 'targetNode3', does: () => this.#catchUp('hers', id) }]),
    ['huaban', { id: 11, onto: 'targetNode2' }],
  ]) as {
    readonly [box in NodeName<typeof scene>]?: { readonly id: number; readonly onto: 'targetNode2' | 'targetNode3' };
  };

  /** With his seventh gift he has to be slower than she is. */
  protected override check(): void {
    const have = (gifts: readonly number[]) => gifts.every(id => this.completed.has(id));
    if (this.state === 'over' || !have(HIS)) return;
    if (!have(HERS)) this.mistake('您已游戏失败，要先让富婆跑得快');
    this.decide();
  }

  #catchUp(whose: keyof typeof STEP, id: number): void {
    const [who, place, way] =
      whose === 'his' ? (['nan1', 'targetNode2', -1] as const) : (['fupo', 'targetNode3', 1] as const);
    this.setSlot(who, `gift${id}`);
    for (const one of [who, place] as const) this.glide(one, { x: this.at(one).x + way * STEP[whose] }, 0.4);
  }

  private setSlot(who: 'nan1' | 'fupo', slot: string): void {
    this.figure(who).setSlot(slot, 1);
    if (who === 'fupo' && slot === 'gift8') this.figure(who).setSlot('shoes', 0);
  }
}
