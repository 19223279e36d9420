import { HandOutLevelBase } from './HandOutLevelBase.ts';
import type scene from './Level-28775.scene.ts';

/** Eleven find their places in a painting. A bird has jumped the queue, and sits where the blossoms belong. */
export default class Level28775 extends HandOutLevelBase<typeof scene> {
  protected override readonly needs = { 8: ['birdBox'] } as const;
  protected override readonly boxes = {
    birdBox: { onto: 'area2', when: () => this.completed.has(2), does: () => this.#moveBird() },
  } as const;

  #moveBird() {
    this.show('birdSk');
    this.makeReady(8);
  }
}
