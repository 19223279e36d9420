import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23961.scene.ts';

/** When so many clues are listed, the scissors come into view, and the phone in the cave rings. */
const [SCISSORS, PHONE] = [7, 5] as const;

/** Clouds pass the moon: so long it shines, is gone, shines, is gone. */
const MOONLIGHT = [0.25, 0.4, 0.25, 0.4, 0.3, 4] as const;

/** The yeti borrows phones and is afraid to call his mother. */
export default class Level23961 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: {
      behind: { fur: ['yetiBtn'], socket: ['dengBtn'], cable: ['dengBtn'], letter: ['dengBtn', 'nvguiBtn'] },
      begun: { letter: () => Number(!this.at('dengBtn').active) },
      begins: () => void this.blink('yuegang', ...MOONLIGHT),
      taps: {
        yetiBtn: () => this.#wave(),
        dengBtn: () => this.#lightUp(),
        nvguiBtn: () => this.#openCoat(),
        gaizi: () => this.#openTrunk(),
      },
      flicks: { drawer_top_box: ['left', () => this.#pullCurtain()] },
    },
    2: {
      begun: { call: () => Number(this.at('phone_light').active) },
      needs: { call: () => this.at('phone_light').active },
      tools: { blade: { to: 'tape', does: () => this.#cutTape() } },
      begins: () => void this.playAnimation('shouji', 'animation2'),
      listed: () => this.clueCount === SCISSORS && this.show('blade'),
    },
    3: {
      behind: { ear: ['shouji2'], hand: ['shouji2'] },
      tools: { shouji2: { to: 'xin_box', does: () => this.#callMother() } },
      listed: () => this.clueCount === PHONE && this.#ring(),
    },
  } as const;

  #wave() {
    this.hide('yetiBtn');
    this.playAnimation('yetispine', 'animation2', false);
    this.show('fur');
  }

  #lightUp() {
    this.show('deng', 'socket', 'cable', 'nvgui', 'nvguiBtn');
    this.hide('dengBtn');
  }

  #openCoat() {
    this.hide('nvguiBtn');
    this.at('nvgui').child('open')!.active = true;
    this.show('letter');
  }

  #openTrunk() {
    this.playSound('creak');
    this.hide('gaizi');
    this.show('trunkBack', 'nanren', 'guest');
  }

  #pullCurtain() {
    this.hide('drawer_top_box', 'menlian');
    this.show('menu');
  }

  #cutTape() {
    this.hide('tape', 'shouji');
    this.show('phone_light');
    this.playSound('bell');
  }

  #ring() {
    this.playSound('bell');
    this.hide('phone_light2');
    this.show('shouji2', 'redial');
  }

  async #callMother() {
    this.show('laidDown');
    this.show('guihun');
    await this.playAnimation('guihun', 'animation', false);
    this.hide('guihun', 'scene3_dao');
    this.show('mother', 'ear', 'hand');
  }

  /** The host has his say about it, and asks again. */
  protected override async sayWrong() {
    await super.sayWrong();
    await this.kill();
    this.setShown('kill', false);
  }

  protected override async ending() {
    this.playAnimation('yeti3', 'animation2');
    await this.speak('win1', 'win2');
  }
}
