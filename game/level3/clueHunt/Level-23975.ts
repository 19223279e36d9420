/*
 * Steers the ghost's appearances and the offering on the table, where order matters: apple,
 * incense, ghost, question, soup. Progress isn't kept in a counter of its own but read from what
 * is active in the scene, such as `plateful` for the apple or `btnLayer` for the open question. A
 * tool dropped too early goes to its `putBack`, which explains what is still lacking.
 */
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23975.scene.ts';

/** A ghost who wants milk tea. The last question has no right answer: the soup belongs into another cup. */
export default class Level23975 extends ClueHuntLevelBase<typeof scene> {
  /**
   * Set when she is tapped. `#burn` may still be waiting then, and checks this so that her
   * greeting doesn't come up over the card.
   */
  isAsked = false;

  protected override readonly rooms = {
    1: { listed: () => this.clueCount === 3 && this.#pass('lady1') },
    2: { pulls: { blood_hurt: ['right', () => this.#tearOff()] } },
    3: { listed: () => (this.clueCount === 2 ? this.#stepCloser() : this.clueCount === 3 && this.show('lady3')) },
    4: {
      behind: { smoke: ['scene4_apple', 'xiangNode'] },
      begun: { smoke: () => Number(this.at('plateful').active) },
      wayOut: 'mpt_s',
      taps: {
        nvgui2: () => this.#ask(),
      },
      tools: {
        scene4_apple: { to: 'panzi', clue: 'apple', does: () => this.show('onPlate', 'plateful') },
        xiangNode: { to: 'plateful', putBack: () => this.#refuseIncense(), does: () => this.#burn() },
        mpt_s: {
          to: 'cupRoom',
          // The cup takes the bowl only while the question is open.
          when: () => this.at('btnLayer').active,
          putBack: () => this.#refuseBowl(),
          does: () => this.#pour(),
        },
      },
    },
  } as const;

  async #pass(who: 'lady1') {
    this.playSound('boo');
    this.show(who);
    await this.wait(1);
    this.playFadeOutAnim(who, 0.5);
  }

  #tearOff() {
    this.hide('blood_hurt');
    this.show('hurt');
  }

  #stepCloser() {
    this.show('feet');
    this.playAnimation('feet', 'animation');
  }

  #refuseIncense() {
    // Silent once the apple is on the plate, since then the incense merely missed its target.
    if (!this.at('onPlate').active) this.speak('empty');
  }

  /** Before the question, the scene's own lines answer. */
  #refuseBowl() {
    if (this.at('btnLayer').active) this.speak('bowlAgain');
  }

  async #burn() {
    this.show('xiang', 'burning', 'smoke');
    this.playAnimation('xiang', 'animation2');
    await this.wait(2);
    this.playSound('boo');
    this.show('nvgui2', 'her');
    await this.wait(1); // she is still rising
    if (!this.isAsked) await this.speak('ghost');
  }

  #ask() {
    this.isAsked = true;
    this.hide('talkLady'); // her card is looked at
    return this.find('her');
  }

  async #pour() {
    this.isDisableTouch(true);
    this.playSound('pour');
    this.hide('btnLayer', 'cup_empty'); // it is too late for an answer
    this.show('mpt');
    // Awaited, so the full cup doesn't appear before the pouring is over.
    await this.playAnimation('mpt', 'animation2', false);
    this.hide('mpt');
    this.show('cup_full');
    this.passTrap();
  }

  protected override async ending() {
    this.hide('cup_full');
    this.playAnimation('nvgui2', 'drink');
    this.playAnimation('cook4', 'cheer');
    await this.speak('win1', 'win2');
  }
}
