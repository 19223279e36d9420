import { Label } from '../../../engine/label.ts';
import { tween } from '../../../engine/tween.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23969.scene.ts';

const NOISE_SECONDS = 0.3;
/** So often the light goes out before somebody comes. */
const TIMES = 3;

/** The haunted flat is an escape room, and the agent keeps the takings. */
export default class Level23969 extends ClueHuntLevelBase<typeof scene> {
  protected dark = 0;
  protected dollTaps = 0;

  protected override readonly rooms = {
    2: {
      begins: () => this.#takeLeave(),
      taps: { dollmask: () => this.#lookBehindMask(), hole_close: () => this.#openHole() },
      flicks: { carpet_close: ['up', () => this.#rollCarpet()] },
    },
    3: {
      needs: { crowbar1: () => this.#offerCrowbar() },
      taps: { swichon: () => this.#putOut(), swichoff: () => this.#putOn() },
      tools: { crowbar: { to: 'boxlidclose', within: 90, does: () => this.#forceBox() } },
    },
  } as const;

  async #takeLeave() {
    this.flicker(NOISE_SECONDS, 'tvnoice', 'tv2');
    await this.speak('3121_26');
    this.playAnimation('mantalk', 'run');
    await this.glide('mantalk', { x: 600 }, 0.6);
    this.hide('mantalk');
  }

  async #lookBehindMask() {
    this.hide('dollmask');
    this.show('showdollFace');
    if (++this.dollTaps === 1) {
      await this.speak('3121_13');
      this.show('dollmask');
      this.hide('showdollFace');
    } else this.show('doll');
  }

  #rollCarpet() {
    this.hide('carpet_close');
    this.show('carpet_open', 'hole_close', 'stamp');
  }

  #openHole() {
    this.hide('hole_close');
    this.show('hole_open', 'rope');
  }

  /** Once it has been looked at, it can be carried. */
  #offerCrowbar() {
    this.show('crowbar');
    return true;
  }

  #putOut() {
    this.playSound('click');
    this.hide('swichon');
    this.show('blacklight');
    if (++this.dark < TIMES) {
      this.show('swichoff');
      return;
    }
    this.playSound('boo');
    this.show('girlevil');
    this.after(1, () => {
      this.playAnimation('girlevil', 'animation2');
      this.hide('blacklight');
      this.show('ghost');
    });
  }

  #putOn() {
    this.playSound('click');
    this.hide('swichoff', 'blacklight');
    this.show('swichon');
  }

  async #forceBox() {
    this.playSound('planks');
    this.hide('boxlidclose');
    this.show('boxlidopen', 'money');
    this.playAnimation('boxlidopen', 'animation', false);
  }

  protected override async ending() {
    const { text, seconds } = this.table.lines!.epilogue!;
    const [panel, words] = [this.named('opening'), this.named('opening_text')];
    Object.assign(panel, { active: true, opacity: 0 });
    Object.assign(words, { opacity: 255 });
    words.get(Label)!.text = text;
    await tween(panel).to(0.5, { opacity: 255 }).start().done();
    this.playSound('epilogue');
    await this.wait(seconds);
  }
}
