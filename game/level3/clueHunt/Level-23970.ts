import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23970.scene.ts';

/** So many clues make one brave enough to open a coffin. */
const BRAVE = 4;

/** A swindle with hair that turns out to be leeks. Only the last scene asks. */
export default class Level23970 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    2: {
      begun: { inside: () => Number(this.clueCount >= BRAVE) + Number(!this.at('gaizi').active) },
      needs: { inside: () => !this.at('gaizi').active },
      tools: { gaizi: { away: 10, when: () => this.clueCount >= BRAVE, does: () => this.#openCoffin() } },
    },
    3: {
      tools: { shuifu_s: { to: 'tou_fa_s', does: () => this.#water() } },
      ends: () => this.#smell(),
    },
  } as const;

  #openCoffin() {
    this.playSound('planks');
    this.show('box2');
  }

  async #water() {
    this.show('shuihu');
    this.playSound('pour');
    await this.playAnimation('shuihu', 'animation', false);
    this.hide('shuihu', 'tou_fa_s');
    this.show('toufa');
    await this.playAnimation('toufa', 'animation', false);
    this.show('hair');
  }

  async #smell() {
    this.show('talk_girl');
    await this.speak('last');
    this.ShowChooseBtn();
  }

  protected override async ending() {
    this.playAnimation('talk_girl', 'tell');
    this.playAnimation('seller3', 'caught');
    await this.speak('win1', 'win2');
  }
}
