import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-27475.scene.ts';

/** The pan is cleaned, five spirits give something of themselves, and all of it goes into the pan. */
export default class Level27475 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly deeds = {
    move11: { onto: 'pan', tip: 1, brings: ['foam'], sound: 'e4' },
    move12: { onto: 'pan', tip: 2, after: [1], hides: ['dirt'] },
    move13: { onto: 'pan', tip: 3, after: [2], hides: ['foam'] },
    move14: { onto: 'lawn', brings: ['mogu'] },
    move15: { onto: 'mogu', tip: 4, hides: ['mogu'], brings: ['tu', 'move91'], sound: 'e2' },
    move16: { onto: 'press', tip: 5, brings: ['move92'] },
    move17: { onto: 'pan', after: [3], brings: ['DSlide5'] },
    DSlide5: { tip: 6, brings: ['move93'] },
    move18: { onto: 'lawn', tip: 7, brings: ['xigua', 'move94'] },
    move19: { onto: 'lawn', brings: ['penquan'] },
    USlide7: { brings: ['move7'], does: () => this.updataSlot('nan', 'nanmaozi', 0) },
    move7: { onto: 'penquan', tip: 8, hides: ['penquan'], brings: ['penquan2', 'move95'], sound: 'e2' },
    move91: this.#layer(),
    move92: this.#layer(),
    move93: this.#layer(),
    move94: this.#layer(),
    move95: this.#layer(),
    click10: { tip: 10, after: [9], hides: ['burger'], sound: 'e3' },
  } as const;

  #layer() {
    return { onto: 'pan', tip: 9, of: 5, after: [3, 6], brings: ['burger'] } as const;
  }
}
