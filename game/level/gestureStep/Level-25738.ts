import { tween } from '../../../engine/tween.ts';
import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25738.scene.ts';

const LEAVING_SECONDS = 0.7;
/** Out of the picture, with the balloons. */
const UP = 860;

type Guests = 'LSlide1' | 'LSlide2' | 'RSlide3' | 'bl3' | 'bl2' | 'nvhai' | 'bn2' | 'ren1' | 'ren2' | 'blbn';

/** People who are found say why they should stay, and go. With the last of them he misses somebody. */
export default class Level25738 extends GestureStoryLevelBase<typeof scene> {
  readonly _total = 16;
  _count = 0;
  /** The next one can be sent out while others are still on their way. */
  protected override readonly isOrderly = false;

  protected override readonly boxes = {
    LSlide1: { id: 1, stays: true, afterwards: () => this.#leave('LSlide1', -300) },
    LSlide2: { id: 2, stays: true, afterwards: () => this.#leave('LSlide2', -300) },
    RSlide3: { id: 3, stays: true, afterwards: () => this.#leave('RSlide3', 300) },
    RSlide4: { id: 4, afterwards: () => this.#leave('bl3', 600) },
    LSlide5: { id: 5, brings: ['openDoor', 'bl2'], afterwards: () => this.#leave('bl2', 400) },
    USlide6: { id: 6, brings: ['nvhai'], afterwards: () => this.#leave('nvhai', 700, -60) },
    USlide7: {
      id: 7,
      stays: true,
      does: () => void this.glide('USlide7', { y: 195 }),
      afterwards: () => this.#flyOff(),
    },
    USlide8: { id: 8, brings: ['ren1'], afterwards: () => this.#leave('ren1', 400, 0, 4) },
    move9: {
      onto: 'area9',
      id: 9,
      brings: ['ren2'],
      sound: 'e2',
      afterwards: () => this.#leave('ren2', 400, 0, 3),
    },
    click10: { id: 10, sound: 'e3' },
    move11: { onto: 'nan', id: 11, afterwards: () => this.#eatUp() },
    move12: { onto: 'nan', after: [11], says: 'cut', does: () => this.change('nan', { hides: ['rope'] }) },
    move13: {
      onto: 'nan',
      id: 12,
      behind: ['move12'],
      brings: ['hers'],
      afterwards: () => this.#part(),
    },
  } as const;

  protected override async startGame(): Promise<void> {
    this.updateCount();
    await super.startGame();
  }

  /** He looks for her all over the room, and leaves the door free. */
  protected override async winAnim(): Promise<void> {
    for (const [one, x] of [
      ['nan', -10],
      ['after_12', 25],
    ] as const)
      this.glide(one, { x }, LEAVING_SECONDS);
    await super.winAnim();
  }

  protected updateCount(): void {
    this.setText('countLabel', `已请走 ${this._count}/${this._total}`);
  }

  /** Nothing is left of his noodles. */
  #eatUp(): void {
    this.playAnimation('nan', 'animation');
    this.change('nan', { hides: ['mian'] });
  }

  /** She holds on to her balloons. */
  async #flyOff(): Promise<void> {
    const balloons = this.at('USlide7');
    tween(balloons)
      .to(LEAVING_SECONDS, { y: balloons.y + UP }, 'quadIn')
      .start();
    await this.#leave('bn2', 0, UP);
    this.hide('USlide7');
  }

  /** The last two go, and leave their balloon on the floor. */
  async #part(): Promise<void> {
    if (this.at('click10').live) this.glide('click10', { y: -610 }, LEAVING_SECONDS);
    await this.#leave('blbn', 700, 0, 2);
  }

  async #leave(guests: Guests, x: number, y = 0, count = 1): Promise<void> {
    this._count += count;
    this.updateCount();
    this.playLevelSound('e1');
    const who = this.at(guests);
    await tween(who)
      .to(LEAVING_SECONDS, { x: who.x + x, y: who.y + y }, 'quadIn')
      .set({ active: false })
      .start()
      .done();
  }
}
