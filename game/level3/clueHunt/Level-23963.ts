import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23963.scene.ts';

/** When so many clues are listed, the duster comes into view, and the phone rings. */
const [DUSTER, PHONE] = [7, 5] as const;
/** His hand is stretched out by then. */
const HAND_SECONDS = 0.5;

/** The driver looks for the woman of the photo, and she has been waiting for him. */
export default class Level23963 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: { begins: () => this.#driveIn(), taps: { bag_top_box: () => this.#openBag() } },
    2: {
      begun: { call: () => Number(this.at('phone_light').active) },
      needs: { call: () => this.at('phone_light').active },
      tools: { blade: { to: 'tape', does: () => this.#dust() } },
      listed: () => this.clueCount === DUSTER && this.show('blade'),
    },
    3: {
      behind: { envelope: ['shouji2'], book: ['shouji2'] },
      tools: { shouji2: { to: 'xin_box', does: () => this.#callMatchmaker() } },
      listed: () => this.clueCount === PHONE && this.#ring(),
    },
  } as const;

  async #driveIn() {
    this.playSound('brake');
    await this.glide('che', { x: -20 }, 1.2);
    await this.playAnimation('che', 'animation', false);
  }

  #openBag() {
    this.hide('bag_top_box', 'girl1');
    this.show('girl2', 'photo');
  }

  #dust() {
    this.hide('tape', 'shouji');
    this.show('phone_light');
    this.playSound('bell');
  }

  #ring() {
    this.playSound('bell');
    this.playAnimation('driver3', 'give');
    this.show('shouji2');
    this.after(HAND_SECONDS, () => {
      this.change('driver3', { shows: ['sauce'] });
      this.show('sauce3');
    });
  }

  async #callMatchmaker() {
    this.show('laidDown');
    this.show('guihun');
    await this.playAnimation('guihun', 'animation', false);
    this.hide('guihun', 'scene3_dao');
    this.show('aunt', 'envelope', 'book');
  }

  protected override async ending() {
    this.hide('laidDown', 'candy'); // she stands there
    this.show('lady3');
    await this.speak('win1', 'win2');
  }
}
