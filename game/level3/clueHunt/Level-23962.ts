import { tween } from '../../../engine/tween.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23962.scene.ts';

const KNOCKS = 3;
const NOISE_SECONDS = 0.064;
/** In the last room the light comes when only the visitor is missing. */
const IN_THE_DARK = 6;

/** The landlord is afraid of a ghost that only wants her deposit. Nobody asks anything: each scene leads on by itself. */
export default class Level23962 extends ClueHuntLevelBase<typeof scene> {
  protected knocks = 0;
  #silence: (() => void) | undefined;

  protected override readonly rooms = {
    1: { taps: { outdoor_close: () => this.#knock() } },
    2: {
      begins: () => {
        this.#silence = this.flicker(NOISE_SECONDS, 'tvnoise1', 'tvnoise2', 'tvnoise3');
      },
      taps: { tvnoiseclick: () => this.#quietNoise(), tvpanelclick: () => this.#meetTenant() },
    },
    3: {
      taps: { blueboxclick: () => this.#openBox() },
      tools: { blueboxkey: { to: 'tableiou', within: 90, does: () => this.show('iou') } },
    },
    4: { listed: () => this.clueCount === IN_THE_DARK && this.#letHerIn(), ends: () => this.#payHer() },
  } as const;

  #knock() {
    this.playSound('door');
    if (++this.knocks < KNOCKS) {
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
    this.playSound('jumpscare');
    this.show('evil');
    await this.wait(1);
    await this.playFadeOutAnim('evil', 0.5);
    this.show('face');
  }

  #openBox() {
    this.playSound('door');
    this.hide('blueboxclose', 'blueboxclick');
    this.show('blueboxopen', 'contract');
  }

  async #flash() {
    const cover = this.at('changecolor');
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

  async #letHerIn() {
    await this.#flash();
    this.playSound('door');
    this.hide('shadow');
    this.show('blackroomlight', 'killer', 'knock');
  }

  async #payHer() {
    await this.#flash();
    this.playAnimation('landlord4', 'pay');
    this.checkWin();
  }

  protected override async ending() {
    await this.speak('win1', 'win2');
  }
}
