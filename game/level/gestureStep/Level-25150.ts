import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25150.scene.ts';

/** Steps that come too early say first what is missing. */
const upTo = (step: number) => Array.from({ length: step }, (_, i) => i + 1);

/** A cable car made of what hangs about. Each step brings it closer; throwing is quicker, and ends in the pan. */
export default class Level25150 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    RSlide1: { id: 1, stays: true, sound: 'e1', does: () => this.#pushAside() },
    move2: { onto: 'sheng', id: 2, after: upTo(1), brings: ['kuzi'] },
    move3: { onto: 'kuzi', id: 3, after: upTo(2), brings: ['hook'] },
    move4: [
      { onto: 'kuzi', id: 4, after: upTo(3), brings: ['bottle'] },
      { onto: 'nv', id: 9, sound: 'e4' },
    ],
    move5: [
      { onto: 'kuzi', id: 5, after: upTo(4), sound: 'e1', does: () => this.#ride(0, 'gezi') },
      { onto: 'nv', id: 5, after: upTo(4), sound: 'e1', does: () => this.#ride(0, 'gezi') },
    ],
    doubleClick6: { id: 6, after: upTo(5), brings: ['san'], does: () => this.#scare() },
    longClick7: {
      id: 7,
      after: upTo(6),
      stays: true,
      brings: ['feng'],
      sound: 'e2',
      does: () => {
        this.hide('san');
        return this.#ride(-75);
      },
    },
    move8: {
      onto: 'near',
      id: 8,
      after: upTo(7),
      brings: ['yu'],
      sound: 'e3',
      does: () => this.#deliver(),
      afterwards: () => this.hide('kuzi'),
    },
  } as const;

  /** The clothes stay at his end of the rope, close together. */
  async #pushAside(): Promise<void> {
    this.at('RSlide1').width = 130;
    this.glide('one', { x: -18 });
    this.glide('two', { x: 22 });
    await this.glide('RSlide1', { x: 170 });
  }

  async #ride(x: number, stop?: 'gezi'): Promise<void> {
    await this.glide('kuzi', { x }, 1);
    this.hide('feng');
    if (stop) this.show(stop);
  }

  async #scare(): Promise<void> {
    await this.glide('gezi', { x: -150, y: 600 }, 0.6);
    this.hide('gezi');
  }

  /** The cat takes the rope, and whatever is in its way comes along. */
  async #deliver(): Promise<void> {
    this.playAnimation('cat', 'walks');
    await this.glide('cat', { x: 130, y: 100 }, 0.4);
    await this.glide('cat', { x: 0 }, 0.8);
    this.glide('kuzi', { x: -170 }, 0.6);
    await this.glide('cat', { x: -95 }, 0.6);
    this.hide('bottle');
  }
}
