/*
 * Leads from the opening talk, which brings the photo and the three buttons, to one of two ends.
 * Putting the clothes on the host completes step 1 and brings the middle of the photo, and holding
 * that completes step 2. A button merely lifts a cover and offers choose, whose tap is step 3, the
 * trap. Speech and poses ask isDone whether he has changed yet.
 */
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-27508.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const CHANGED = 1;
const LOOKED = 2;
const CHOSE = 3;

/** The host changes, and then somebody looks closely at the photo. Whoever takes one of the three from behind the scenes loses. */
export default class Level27508 extends RegisterEventLevelBase<typeof scene> {
  override swipeReach = 30;
  override swipesAtOnce = false;
  protected override readonly boxes = {
    curtain: { swipe: 'left', brings: ['clothes'] },
    clothes: { id: CHANGED, onto: 'hostArea', brings: ['middle'] },
    photoButton: { tap: 30, stays: true, brings: ['enlarged'] },
    photo: { tap: 30, stays: true, hides: ['enlarged'] },
    middle: { id: LOOKED, hold: 1.3, stays: true, hides: ['btn', 'choose'], does: () => this.#lookCloser() },
    btn0: { tap: 30, does: () => this.#uncover('cover0') },
    btn1: { tap: 30, does: () => this.#uncover('cover1') },
    btn2: { tap: 30, does: () => this.#uncover('cover2') },
    choose: { id: CHOSE, tap: 30 },
  } as const;

  protected override async opening() {
    await this.tell('start', 'start2');
    this.show('photoButton');
    await this.tell('start3');
    this.show('enlarged', 'btn');
  }

  #lookCloser() {
    const photo = this.at('photo');
    // Grows from the scale the photo has now, so the size set in the scene is kept: 0.5 would
    // become 0.6.
    const { scale } = photo;
    tween(photo)
      .to(0.3, { scaleX: scale * 1.2, scaleY: scale * 1.2 }, 'quadOut')
      .start();
  }

  /** He moves his hands until he has said it. */
  async #uncover(cover: 'cover0' | 'cover1' | 'cover2') {
    this.hide('enlarged', 'btn', cover);
    this.show('choose');
    await this.speak(this.isDone(CHANGED) ? 'unlike' : 'seen');
    // Asked after the speech, because the photo may have been held meanwhile, and his shocked pose
    // must then stay.
    if (!this.isDone(LOOKED)) this.playAnimation('hostSk', this.isDone(CHANGED) ? 'at_1' : 'animation');
  }

  protected override async loseAnim(mistake?: number): Promise<void> {
    this.playAnimation('hostSk', this.isDone(CHANGED) ? 'at_unlike' : 'at_seen');
    await super.loseAnim(mistake);
  }
}
