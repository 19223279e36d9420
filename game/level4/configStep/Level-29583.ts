import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29583.scene.ts';

/** Over his head when he squats, and when he goes on all fours. */
const SQUATTING = -75;
const ON_FOURS = -130;
/** Beside the door, as dogs wait. */
const MAT = { x: 240, y: -366 };

/** Curtain, safe, bathroom and fridge hide what else there is. The towel must be hairy before he wears it. */
export default class Level29583 extends DoorCheckLevelBase<typeof scene> {
  protected override readonly isStrict = true;
  protected override readonly beginsAtOnce = true;
  protected override readonly lookSeconds = 1;
  protected override readonly follows = { talk1: 'laogong' } as const;
  override readonly doubleTapSeconds = 0.25;
  override readonly swipeReach = 30;

  protected override readonly goals = {
    14: { shows: ['area_15'], does: () => void (this.at('talk1').y = SQUATTING) },
    15: { takes: ['maojin'], when: () => this.isFinish(8), does: () => this.#want(this.at('hanbao').active) },
    16: { takes: ['hanbao'], does: () => this.#wait() },
  } as const;

  protected override readonly boxes = {
    lian: { doubleTap: 'lian', does: () => this.#open('lian2', 3, 4) },
    baoxian: { swipe: 'left', does: () => this.#open('baoxian2', 13) },
    yushimen: {
      uses: [
        { swipe: 'right', when: () => this.isFinish(7), does: () => this.#openBathroom() },
        { swipe: 'right', when: () => !this.isFinish(7), stays: true, does: () => void this.speak('not_8') },
      ],
    },
    bingxiang: { swipe: 'left', does: () => this.#openFridge() },
  } as const;

  #open(inside: 'lian2' | 'baoxian2', ...steps: readonly number[]) {
    this.show(inside);
    this.bringToLight(...steps);
  }

  #openBathroom() {
    this.show('maojin');
    this.bringToLight(8);
    this.setShown('after_7', false); // it was on the door
  }

  #openFridge() {
    this.show('bingxiang2', 'hanbao');
    this.#want(this.isFinish(15));
  }

  /** The burger is for a dog with fur, as soon as it is found. */
  #want(isReady: boolean) {
    if (isReady) this.show('area_16');
  }

  #wait() {
    this.at('talk1').y = ON_FOURS;
    this.glide('laogong', MAT, 0.6);
  }
}
