import { touchEvent } from '../../common/LevelUtil.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import { PictureWindow } from '../../stagecraft/PictureWindow.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23977.scene.ts';

/** So many clues, and one dares to put out the light; so many, and the ball may roll. */
const [DARK, GOLF] = [5, 9] as const;

/** A husband learns one song for his wife. In the dark more is to be seen. */
export default class Level23977 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    2: {
      behind: { glow: ['light_turn_off'], ring: ['light_turn_off'] },
      begun: { glow: () => Number(this.clueCount >= DARK) },
      pulls: { yepu_move: [['left', 'up'], () => this.#turnPage()], guizi: ['left', () => this.#openCupboard()] },
      taps: {
        yepu_move: () => this.#readTitle(),
        light_turn_off: () => (this.clueCount >= DARK ? this.#putOutLight() : this.remark('dark')),
      },
    },
    3: {
      behind: { him: ['golf'] },
      begun: { him: () => Number(this.clueCount >= GOLF) },
      pulls: { laji_z: ['left', () => this.#tipBin()], drawer_top_box: ['left', () => this.#openDrawer()] },
      tools: { golf: { to: 'song_top_box', when: () => this.clueCount >= GOLF, does: () => this.#hitBox() } },
    },
  } as const;

  /** The first page alone tells nothing. It can be turned from close by, too. */
  #readTitle() {
    this.answered();
    const closeUp = this.named('scoreWindow');
    closeUp.get(PictureWindow)!.ShowPW(() => this.answered());
    touchEvent(closeUp.child('bg')!, {
      eFunc: ({ startAt, at }) => {
        if (startAt.x - at.x > TAP_REACH || at.y - startAt.y > TAP_REACH) this.#turnPage();
      },
    });
  }

  #turnPage() {
    this.hide('yepu_move');
    this.named('titlePage').active = false;
    this.find('score');
  }

  #openCupboard() {
    this.hide('guizi');
    this.show('guizi_open', 'gloves');
  }

  #putOutLight() {
    this.playSound('click');
    this.hide('light_turn_off', 'lampOn');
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
    this.show('boxBack', 'scene3_man', 'boxFront', 'him');
  }

  /** She runs to him, and he is so shy that he shuts the box once more. */
  protected override async ending() {
    this.show('scene3_nv');
    await this.glide('scene3_nv', { x: -100 }, 0.2);
    this.playAnimation('scene3_nv', 'moved');
    this.hide('boxBack', 'scene3_man', 'boxFront', 'foot', 'cake', 'fee', 'paper', 'laji_w');
    this.show('xiangzi');
    this.playSound('piano');
    await this.playAnimation('xiangzi', 'animation2', false);
    this.hide('xiangzi');
    this.show('boxBack', 'scene3_man', 'boxFront');
    this.playAnimation('scene3_man', 'shy');
    await this.speak('win1', 'win2');
  }
}
