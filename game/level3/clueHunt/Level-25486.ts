import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25486.scene.ts';

/** So many clues, and the moon turns red; so many, and she has a tail. */
const [MOONRISE, CHANGED] = [6, 11];

/** The monsters are frightened by the player who looks for what frightens them. */
export default class Level25486 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: {
      taps: {
        gulutou_box: () => this.#uncover('gulutou_box', 'skull'),
        jiangshishou_box: () => this.#uncover('jiangshishou_box', 'hand'),
        gou_box: () => this.#scareDog(),
      },
      pulls: { monaiyi_box: ['up', () => this.#openCoffin(), 30] },
      listed: () => this.#nightGoesOn(),
    },
  } as const;

  #uncover(cover: 'gulutou_box' | 'jiangshishou_box', clue: 'skull' | 'hand') {
    this.playSound('dig');
    this.hide(cover);
    this.show(clue);
  }

  #scareDog() {
    this.playSound('bark');
    this.hide('gou_box', 'gou');
    this.show('e_gou', 'dog');
  }

  #openCoffin() {
    this.playSound('creak');
    this.hide('monaiyi_box', 'coffin');
    this.show('coffinOpen', 'mummy');
  }

  #nightGoesOn() {
    if (this.clueCount === MOONRISE) {
      this.playSound('howl');
      this.hide('paleMoon');
      this.show('yueliang', 'moon');
    } else if (this.clueCount === CHANGED) this.show('tail');
  }

  protected override async ending() {
    this.hide('girl1', 'tail', 'nvhai', 'hand', 'mic', 'candy');
    this.show('wolf1', 'zombie1');
    await this.speak('win1', 'win2');
  }
}
