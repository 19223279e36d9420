/*
 * Runs the level as a chain of reveals, where each tap or drop hides some nodes and shows the
 * next. Five clues bring the key, the key opens the cabin, the boy makes the ghost restless, and
 * her face brings the remaining clues. Then the question comes up, and the mirror gets past it.
 */
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25479.scene.ts';

/** So many clues, and the key slides into sight. */
const KEY_AFTER = 5;
const KEY_SECONDS = 0.6;

/** A ghost stands behind somebody because she takes her for a queue. What helps is to show her who stands behind her. */
export default class Level25479 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: {
      behind: { ticket: ['nvguitou'] },
      needs: { gamer: () => this.#growUrgent() },
      taps: {
        mg1: () => this.speak('locked'),
        nvgui: () => this.speak('silent'),
        mg2: () => this.#openEmpty(),
        lajitong: () => this.#upset(),
        nvguitou: () => this.#meetHer(),
      },
      tools: {
        yaoshiDrag: { to: 'yaoshiTarget', does: () => this.#unlock() },
        cajingzi: {
          to: 'mirrorPlace',
          // The mirror can be picked up long before it is of use, so it counts only while the
          // question's buttons are up.
          when: () => this.at('btnLayer').active,
          lifted: () => this.hide('glint'),
          does: () => this.#mirror(),
        },
      },
      listed: () => this.#goOn(),
      wayOut: 'cajingzi',
      ends: () => this.#ask(),
    },
  } as const;

  #openEmpty() {
    this.playSound('door');
    this.hide('mg2');
    this.show('mk2', 'toilet');
  }

  #upset() {
    this.playSound('bin');
    this.hide('lajitong');
    this.show('lajitongdaoxia', 'melon');
  }

  async #goOn() {
    // An exact match, so the key slides in once, at the fifth clue, and not again at the sixth.
    // The other seven clues are still hidden then, so toilet and melon are both needed to get
    // here.
    if (this.clueCount !== KEY_AFTER) return;
    this.playSound('key');
    this.show('yaoshiDrag');
    await this.glide('yaoshiDrag', { y: -366 }, KEY_SECONDS);
    this.show('notice');
  }

  #unlock() {
    this.playSound('door');
    this.hide('mg1');
    this.show('mk1', 'xiaohai2', 'gamer');
  }

  /** The cabin is taken: now she has something to say. */
  #growUrgent() {
    this.playAnimation('nvgui', 'urgent');
    this.show('nvguitou');
    return true;
  }

  #meetHer() {
    // The boy's clue and its tip leave the cabin together with him.
    this.hide('nvguitou', 'nvgui', 'xiaohai2', 'gamer', 'gamerTip');
    this.show('nvgui2', 'xiaohai1', 'ticket', 'phone', 'stool', 'life', 'face');
  }

  async #ask() {
    await this.speak('asks');
    this.show('glint');
    this.ShowChooseBtn();
  }

  #mirror() {
    this.playSound('stone');
    this.hide('nvgui2', 'paper', 'ticket', 'tap');
    this.show('shihua', 'newcomer1');
    this.playAnimation('me1', 'shows');
    this.passTrap();
  }

  /** She comes forward with what she holds. */
  protected override loseAnim() {
    this.hide('paper', 'paperTip', 'ticket', 'ticketTip');
    return super.loseAnim();
  }

  protected override async ending() {
    this.hide('stool', 'phone');
    this.playAnimation('me1', 'turn');
    await this.speak('win1', 'win2');
  }
}
