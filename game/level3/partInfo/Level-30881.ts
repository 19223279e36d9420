import type scene from './Level-30881.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const [POSTER, PHONE] = [5, 10];

/** Ten noises are hushed. The last ones are hers: an elbow that hurts under a sleeve, and a telephone in her pocket. */
export default class Level30881 extends TrayLevelBase<typeof scene> {
  override placesAreExact = true;
  protected override readonly goals = {
    3: { brings: ['pocketBox', 'ringing'] },
    7: { brings: ['legBox', 'aching'] },
  } as const;

  protected override readonly boxes = {
    pocketBox: { swipe: 'up', brings: ['phone2', 'area_10'], does: () => void this.glide('phone2', { y: -220 }, 0.5) },
    legBox: { swipe: 'up', brings: ['elbow', 'area_9'], does: () => this.change('mainSk', { hides: ['sleeves'] }) },
  } as const;

  /** Who has called all the time is seen from close by before she says so. */
  protected override async act(id: number) {
    if (id === PHONE) await this.#showClose('bigPhone1');
  }

  /** The small print on the wall is seen while she speaks of it, or the lines of quick players would overtake hers. */
  protected override async itemSound(id: number) {
    await Promise.all([super.itemSound(id), id === POSTER && this.#showClose('bigPoster')]);
  }

  async #showClose(thing: 'bigPoster' | 'bigPhone1') {
    this.show(thing);
    await this.wait(2);
    this.hide(thing);
  }
}
