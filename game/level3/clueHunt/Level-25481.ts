/*
 * Moves things about in a three-scene search level through the rooms table, which gives
 * ClueHuntLevelBase callbacks for each scene. Taps, drags and flicks mostly swap pictures of the
 * scene by hide and show, and so bring hidden things within reach. Scene 2 ends in a question,
 * while playing the tape in scene 3 takes its clue from code.
 */
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25481.scene.ts';

/** So many clues, and the landlord's tape comes to light. */
const TAPE_AFTER = 9;
const SEEN_SECONDS = 2;
const DARK_SECONDS = 0.5;

/** Two tenants take each other for a reflection. The second scene asks, the third ends with what the landlord says on tape. */
export default class Level25481 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: { taps: { jingzinvgui0: () => this.speak('smile') } },
    2: {
      behind: { henzi: ['dianshijiClick'] },
      taps: { dianshijiClick: () => this.#switchOn(), jingzinvgui: () => this.speak('smile') },
      tools: { zhentou: { away: 30, does: () => this.show('note') } },
      flicks: { chuanglian: ['right', () => this.#pullCurtain()] },
      ends: () => this.#ask(),
    },
    3: {
      needs: { paste3: () => this.#findHairpin() },
      tools: {
        fajiaDrag: { to: 'chouti1', does: () => this.#openDrawer() },
        luyindaiDrag: { to: 'luyindaiTarget', does: () => this.#playTape() },
      },
      // Compared with ===, so the recorder is shown at nine clues exactly; at eight or ten the &&
      // stops before show.
      listed: () => this.clueCount === TAPE_AFTER && this.show('luyindaiDrag'),
    },
  } as const;

  #switchOn() {
    this.playSound('click');
    this.hide('dianshijiClick', 'tv');
    this.show('tvOn');
    this.playFadeInAnim('henzi', 1);
  }

  #pullCurtain() {
    this.playSound('swish');
    this.hide('chuanglian');
    this.show('window');
  }

  async #ask() {
    // The buttons come only after speak has resolved.
    await this.speak('near2');
    this.ShowChooseBtn();
  }

  /** It lay under the toothpaste. */
  #findHairpin() {
    this.show('fajiaDrag');
    return true;
  }

  #openDrawer() {
    this.playSound('drawer');
    this.hide('chouti1');
    this.show('chouti2', 'receipt');
  }

  async #playTape() {
    this.isDisableTouch(true);
    this.playSound('tape');
    this.show('nvgui', 'tape');
    // The tape stays in view for two seconds before its clue is taken.
    await this.wait(SEEN_SECONDS);
    this.takeClue(this.at('tape'));
  }

  protected override async ending() {
    this.hide('jingzinvgui2');
    this.show('hole3');
    // Not awaited, so the gesture runs along with the spoken line.
    this.playAnimation('tenant3', 'point');
    await this.speak('win1');
    this.playAnimation('nvgui', 'point');
    await this.speak('win2');
    this.playAnimation('tenant3', 'fedUp');
    this.playAnimation('nvgui', 'fedUp');
    await this.speak('win3');
    await this.changeScene(() => {}, DARK_SECONDS);
  }
}
