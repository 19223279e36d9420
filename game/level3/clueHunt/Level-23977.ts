import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23977.scene.ts';

/** So many clues, and one dares to put out the light; so many, and the ball may roll. */
const [DARK, GOLF] = [5, 9] as const;

/** A husband learns one song for his wife. In the dark more is to be seen. */
export default class Level23977 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    2: {
      flicks: { yepu_move: ['left', () => this.hide('yepu_move')], guizi: ['left', () => this.#openCupboard()] },
      taps: { light_turn_off: () => this.clueCount >= DARK && this.#putOutLight() },
    },
    3: {
      flicks: { laji_z: ['left', () => this.#tipBin()], drawer_top_box: ['left', () => this.#openDrawer()] },
      tools: { golf: { to: 'song_top_box', when: () => this.clueCount >= GOLF, does: () => this.#hitBox() } },
    },
  } as const;

  #openCupboard() {
    this.hide('guizi');
    this.show('guizi_open', 'gloves');
  }

  #putOutLight() {
    this.playSound('click');
    this.hide('light_turn_off');
    this.show('scene2_dark', 'glow', 'ring');
  }

  #tipBin() {
    this.hide('laji_z');
    this.show('laji_w', 'paper');
  }

  #openDrawer() {
    this.hide('drawer_top_box', 'door_close');
    this.show('door_open', 'card');
  }

  async #hitBox() {
    this.playSound('glass');
    await this.playAnimation('xiangzi', 'animation2', false);
    this.playSound('piano');
    this.hide('xiangzi');
    this.show('boxBack', 'peek', 'boxFront', 'him');
  }

  protected override async ending() {
    this.hide('piano3');
    this.show('scene3_nv');
    this.playAnimation('scene3_nv', 'moved');
    await this.wait(0.4);
    this.hide('boxBack', 'peek', 'boxFront', 'foot', 'cake');
    this.show('scene3_man');
    this.playSound('piano');
    this.playAnimation('scene3_man', 'bow');
    await this.speak('win1', 'win2');
  }
}
