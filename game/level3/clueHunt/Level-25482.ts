import { tween } from '../../../engine/tween.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25482.scene.ts';

const BLINK_SECONDS = 0.4;
/** A closer look at who sits in the other car. */
const CLOSER = { scaleX: 1.8, scaleY: 1.8, x: -300, y: 90 };

/** A car flashes because the driver's wife sits in it. Each of three scenes ends with a question. */
export default class Level25482 extends ClueHuntLevelBase<typeof scene> {
  #stopBlinking = () => {};

  protected override readonly rooms = {
    1: { begins: () => this.#blink('flash', 'flashOff') },
    2: {
      taps: { theirs: () => this.speak('shy') },
      needs: { melon: () => this.#findKnife() },
      tools: { daoziDrag: { to: 'daoziTarget', does: () => this.#cut() } },
      ends: () => this.#lookCloser(),
    },
    3: { begins: () => this.#blink('houdeng', 'houdengOff') },
  } as const;

  #blink(on: 'flash' | 'houdeng', off: 'flashOff' | 'houdengOff') {
    this.#stopBlinking();
    this.#stopBlinking = this.flicker(BLINK_SECONDS, on, off);
  }

  /** It lay under the melon. */
  #findKnife() {
    this.show('daoziDrag');
    return true;
  }

  async #cut() {
    this.playSound('cut');
    await this.playAnimation('qian', 'animation2', false);
    this.hide('qian');
    this.show('qian2', 'list', 'laidDown');
  }

  async #lookCloser() {
    const view = this.scene();
    await tween(view).to(0.3, CLOSER).wait(0.7).start().done();
    this.playSound('honk');
    this.hide('tou1');
    this.show('tou2');
    await this.wait(1.5);
    await tween(view).to(0.3, { scaleX: 1, scaleY: 1, x: 0, y: 0 }).start().done();
    this.ShowChooseBtn();
  }

  /** She gets out of the car. */
  protected override loseAnim() {
    if (this.currentSceneIndex === 2) this.hide('tou2');
    return super.loseAnim();
  }

  protected override async ending() {
    this.hide('placard');
    this.show('husband3', 'wife3');
    await this.speak('win1');
    this.playAnimation('husband3', 'aha');
    await this.speak('win2');
    this.playAnimation('wife3', 'banish');
    await this.speak('win3');
  }
}
