import type { NodeName } from '../../common/scene.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25753.scene.ts';

type Name = NodeName<typeof scene>;

const [LAST, GONE] = [5, 520];

/** The gate shows a photo, and whoever stands before it gets what he had on him then. */
export default class Level25753 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly deeds = {
    DSlide1: { tip: 1, does: () => void this.playAnimation('p1', 'dun'), afterwards: () => this.#pass(1) },
    move2: { onto: 'p2', tip: 2, of: 2, does: () => this.updataSlot('p2', 'fa', 1), afterwards: () => this.#pass(2) },
    move22: { onto: 'p2', tip: 2, of: 2, does: () => this.updataSlot('p2', 'kou', 1), afterwards: () => this.#pass(2) },
    move3: { onto: 'p3', tip: 3, of: 2, does: () => this.updataSlot('p3', 'zhen', 1), afterwards: () => this.#pass(3) },
    move33: {
      onto: 'p3',
      tip: 3,
      of: 2,
      does: () => this.updataSlot('p3', 'zhao', 1),
      afterwards: () => this.#pass(3),
    },
    move4: {
      onto: 'p4',
      tip: 4,
      does: () => this.change('p4', { shows: ['mao', 'nai'] }),
      afterwards: () => this.#pass(4),
    },
    move5: {
      onto: 'p5',
      tip: 5,
      of: 2,
      does: () => this.change('p5', { shows: ['xi'], hides: ['zhou'] }),
      afterwards: () => this.#pass(5),
    },
    move55: {
      onto: 'p5',
      tip: 5,
      of: 2,
      does: () => this.updataSlot('p5', 'jing', 1),
      afterwards: () => this.#pass(5),
    },
  } as const;

  /** In he goes, and the next one comes. */
  async #pass(who: number): Promise<void> {
    if (!this.completed.has(`${who}`)) return;
    this.hide('cuo');
    this.show('dui');
    if (who === LAST) return this.show('tong');
    await this.glide(`p${who}` as Name, { x: GONE }, 0.8);
    this.hide(`p${who}` as Name, `zp${who}` as Name, 'dui');
    this.show(`p${who + 1}` as Name, `zp${who + 1}` as Name, 'cuo');
    await this.tell(`ren${who + 1}`);
  }
}
