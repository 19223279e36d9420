import type { NodeName } from '../../common/scene.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import type scene from './Level-24535.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

type Name = NodeName<typeof scene>;

const ACCIDENTS = 8;
/** Where everything that hangs in the air comes down. */
const LANDS = { grandpa: -330, vase: -365, candle: -172, goldfish: -385, soup: -286, dad: -400 } as const;

/** Eight accidents want a soft place. The remote control lets go of them all at once. */
export default class Level24535 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    stool: this.#catches(1, 'underGrandpa', 'grandpa'),
    pillow: this.#catches(2, 'underVase', 'vase'),
    cake: this.#catches(3, 'underCandle', 'candle'),
    tank: this.#catches(4, 'underFish', 'goldfish'),
    dog: this.#catches(5, 'underSoup', 'soup'),
    board: this.#catches(6, 'underDad', 'dad'),
    pane: { id: 7, swipe: 'up' },
    cat: { id: 8, swipe: 'right' },
    remote: { uses: [this.#letGo(), { id: 10, tap: 30, stays: true }] },
    before_9: this.#letGo(),
  } as const;

  /** Brought to the place below, or to what falls there. */
  #catches(id: number, ...places: readonly Name[]): Handling<Name> {
    return { uses: places.map(onto => ({ id, onto })) };
  }
  #letGo(): Use<Name> {
    return { id: 9, tap: 30, when: () => this.completed.size === ACCIDENTS };
  }
  /** The sign in the air only tells that it is too early, and she shakes her head. */
  protected override tellEarly(...told: Parameters<RegisterEventLevelBase['tellEarly']>): void {
    super.tellEarly(...told);
    if (told[0] === 9) this.figure('gran').play('aside:no', false, 1);
  }

  protected override async takeStep(id: number): Promise<void> {
    if (id >= 9) await this.#goesOn(id === 9);
    await super.takeStep(id);
  }

  /** Everything falls: where it should, or all over the floor. */
  async #goesOn(well: boolean): Promise<void> {
    this.state = 'over';
    this.playSound(well ? 'pop' : 'crash');
    this.hide('before_9');
    const falls = Object.entries(LANDS) as [keyof typeof LANDS, number][];
    await Promise.all([
      ...falls.map(([thing, y]) => this.glide(thing, { y: well ? y : Math.min(y, -400) }, 0.35)),
      this.glide('ball', well ? { x: 90, y: 270 } : { y: -400 }, 0.35),
      ...(well ? [] : [this.#dropCat()]),
    ]);
    if (!well) return;
    this.playSound('bell'); // the neighbour's, and the ball rang it
    this.hide('ball', 'peel');
    for (const thing of ['vase', 'candle', 'goldfish', 'soup', 'dad'] as const) this.at(thing).angle = 0;
    await this.#dropCat();
  }

  /** The cat lands on somebody's head: dad's, once it has been pushed his way. */
  #dropCat(): Promise<void> {
    return this.completed.has(8)
      ? this.glide('after_8', { x: 290, y: -15 }, 0.3)
      : this.glide('cat', { x: -130, y: -125 }, 0.3);
  }
}
