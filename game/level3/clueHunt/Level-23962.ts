/*
 * Drives a four-room clue hunt in which taps, a dragged key and the number of clues found swap
 * pictures in and out. The `rooms` table ties those events to private methods, which mostly hide
 * one set of named pictures and show the set that replaces it. Only the knock count and the
 * function that ends the television noise are kept between events. The first and last rooms call
 * `checkWin` themselves, after a pause or after the closing show.
 */
import { copy } from '../../../engine/prefab.ts';
import { random } from '../../../engine/random.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23962.scene.ts';

const KNOCKS = 3;
const NOISE_SECONDS = 0.064;
/** In the last room somebody finds the light when so much is found. */
const IN_THE_DARK = 6;

/** The landlord keeps a ghost's deposit, and she sends somebody for it. Nobody asks anything: each scene leads on by itself. */
export default class Level23962 extends ClueHuntLevelBase<typeof scene> {
  protected knocks = 0;
  #silence: (() => void) | undefined;

  protected override readonly rooms = {
    1: {
      taps: { outdoor_close: () => this.#knock() },
      ends: async () => {
        await this.wait(1);
        this.checkWin();
      },
    },
    2: {
      begins: () => {
        this.#silence = this.flicker(NOISE_SECONDS, 'tvnoise1', 'tvnoise2', 'tvnoise3');
      },
      taps: { tvnoiseclick: () => this.#quietNoise(), tvpanelclick: () => this.#meetTenant() },
    },
    3: {
      taps: { blueboxclick: () => this.#openBox() },
      tools: { blueboxkey: { to: 'tableiou', within: 50, does: () => this.show('drawer404', 'iou') } },
    },
    4: { listed: () => this.clueCount === IN_THE_DARK && this.#lightUp(), ends: () => this.#jumpOut() },
  } as const;

  /** The third time it opens without a sound. */
  #knock() {
    // The first two taps raise `knocks` to 1 and 2, so they only sound and flash a mark. The third
    // makes it 3, which is no longer below `KNOCKS`, and the door opens; hiding `outdoor_close`
    // also takes away the thing to tap.
    if (++this.knocks < KNOCKS) {
      this.playSound('door');
      this.playFadeInAnim('clickdoor', 0).then(() => this.playFadeOutAnim('clickdoor', 0.5));
      return;
    }
    this.hide('outdoor_close', 'clickdoor');
    this.show('outdoor_open', 'note');
  }

  #quietNoise() {
    this.#silence?.();
    this.hide('tvnoiseclick', 'tvnoise1', 'tvnoise2', 'tvnoise3');
    this.show('tvpanelclick', 'tvevil');
  }

  async #meetTenant() {
    this.hide('tvpanelclick');
    this.playRemoteSound(AUDIO_URL.JUMPSCARE);
    this.show('evil');
    await this.wait(1);
    await this.playFadeOutAnim('evil', 0.5);
    this.show('onScreen', 'face');
  }

  #openBox() {
    this.playRemoteSound(AUDIO_URL.BOX);
    this.hide('blueboxclose', 'blueboxclick');
    this.show('blueboxopen', 'contract');
  }

  async #flash() {
    const cover = this.at('changecolor');
    // Full white or colour for 0.064 s, half strength for another 0.064 s, then a fade of 0.2 s:
    // about a third of a second, which callers await before they go on.
    Object.assign(cover, { active: true, opacity: 255 });
    await tween(cover)
      .wait(NOISE_SECONDS)
      .set({ opacity: 127 })
      .wait(NOISE_SECONDS)
      .to(0.2, { opacity: 0 })
      .start()
      .done();
    cover.active = false;
  }

  async #lightUp() {
    await this.#flash();
    this.hide('shadow');
    this.show('blackroomlight', 'lurker', 'stranger');
  }

  async #jumpOut() {
    this.hide('blackroomlight', 'lurker', 'stranger');
    this.scene('clue_tips').active = false;
    await this.#flash();
    this.playRemoteSound(AUDIO_URL.JUMPSCARE);
    this.playSound('jianjiao');
    this.show('killer');
    await this.speak('blinks');
    this.show('kill');
    this.hide('landlord4');
    await this.playFadeOutAnim('killer', 0.5);
    this.checkWin();
  }

  /** Before the last scene somebody knocks on the black screen. */
  protected override async showSceneOpening() {
    if (this.currentSceneIndex === this.TotalSceneIndex) await this.#knockInTheDark();
    await super.showSceneOpening();
  }

  async #knockInTheDark() {
    const dark = this.named('opening');
    Object.assign(dark, { active: true, opacity: 255 });
    this.named('opening_text').opacity = 0;
    for (let i = 1; i <= KNOCKS; i++) {
      // The loop does not wait, so all three delays run side by side and the knocks come unevenly.
      // Their marks still line up, at x -50, 0 and 50.
      this.after(0.1 + 0.3 * random(), () => {
        this.playSound('door');
        const mark = dark.add(copy(this.at('clickdoor')), { x: 50 * i - 100, y: -300 });
        Object.assign(mark, { active: true, opacity: 255 });
        tween(mark)
          .wait(0.5)
          .to(0.5, { opacity: 0 })
          .call(() => mark.destroy())
          .start();
      });
    }
    // With `random()` below 1, the last mark is gone after at most 0.4 + 0.5 + 0.5 = 1.4 s, so all
    // are destroyed before the opening goes on.
    await this.wait(2);
  }
}
