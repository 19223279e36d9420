/*
 * Handles the things in the kitchen and the bedroom that need more than a plain tap, then leads
 * from the last clue to the question. When the bedroom is done, a loop of knocking starts and goes
 * on until the door is tapped. The loop and the tap share the entry "knocks" in the set of ongoing
 * things: one adds it and watches it, the other deletes it. After the answer comes either the
 * scene of the wrong visitor or the father's return.
 */
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23967.scene.ts';

/**
 * One round of knocking lasts 3 × 0.3 + 1.5 = 2.4 seconds when nobody interrupts it.
 */
const KNOCK_SECONDS = 0.3;
const PAUSE_SECONDS = 1.5;

/** The boy finds out where his father's business trip has ended. The last question comes when somebody answers the knocking. */
export default class Level23967 extends ClueHuntLevelBase<typeof scene> {
  /**
   * The clothes decide two things here: the ticket has begun (1 instead of 0) once they are
   * inactive, and only then does the key work on the safe.
   */
  protected override readonly rooms = {
    2: {
      taps: {
        phone_click_box: () => this.#take('phone_click_box', 'chat'),
        drawer_click_box: () => this.#take('drawer_click_box', 'money'),
      },
    },
    3: {
      begun: { ticket: () => Number(!this.at('clothes').active) },
      taps: { doorNode: () => this.#answerDoor() },
      tools: {
        clothes: { away: 110 },
        key: { to: 'safe_box', when: () => !this.at('clothes').active, does: () => this.#openSafe() },
      },
      flicks: { curtain_top_box: ['left', () => this.#pullCurtain(), 8] },
      // Finding the last clue does not bring the question; it only starts the knocking, and the
      // tap on the door goes on from there.
      ends: () => this.#knock(),
    },
  } as const;

  /** Before the last question somebody has to be let in. */
  protected override getClickNode() {
    // The door goes in just before the last entry: [a, b] becomes [a, door, b]. Whatever the base
    // class puts at the end stays at the end.
    const tips = super.getClickNode();
    if (this.currentSceneIndex === 3) tips.splice(-1, 0, [this.at('doorNode'), '点击敲响的门']);
    return tips;
  }

  /** The thing is a part of a larger one, and that takes the tap. */
  #take(box: 'phone_click_box' | 'drawer_click_box', clue: 'chat' | 'money') {
    // The box goes first, so a second tap cannot take the same clue again.
    this.hide(box);
    if (clue === 'money') this.show('drawer2Open');
    this.takeClue(this.at(clue));
  }

  #openSafe() {
    this.playSound('creak');
    this.hide('safe_close');
    this.show('safe_open', 'ticket');
  }

  #pullCurtain() {
    this.hide('curtain_top_box', 'curtain_close');
    this.show('curtain_open', 'trousers');
  }

  async #knock() {
    // Added before the door is shown, so that a tap always finds an entry to delete and the loop
    // below has a reason to start.
    this.ongoing.add('knocks');
    this.show('doorNode');
    this.isDisableTouch(false);
    while (this.ongoing.has('knocks')) {
      this.playSound('door');
      for (const mark of ['door_1', 'door_2', 'door_3'] as const) {
        // The door may be answered while a mark is still growing. That mark finishes and hides
        // itself, and the next ones are left out.
        if (!this.ongoing.has('knocks')) break;
        Object.assign(this.at(mark), { active: true, scale: 0.5 });
        await tween(this.at(mark))
          .to(KNOCK_SECONDS, { scaleX: 1.2, scaleY: 1.2 })
          .set({ active: false })
          .start()
          .done();
      }
      await this.wait(PAUSE_SECONDS);
    }
  }

  #answerDoor() {
    // Ends the loop at its next check, while the sound is stopped separately because it may still
    // be playing.
    this.ongoing.delete('knocks');
    this.stopLevelSound('door');
    this.tipHelper!.delete(this.at('doorNode'));
    this.hide('doorNode');
    this.playAnimation('son3', 'aha');
    this.ShowChooseBtn();
  }

  protected override async loseAnim() {
    await this.sayWrong();
    this.show('scene3_fail_anim');
    await tween(this.at('scene3_eye')).to(1, { opacity: 255 }).start().done();
    const angry = this.at('scene3_bad_man');
    angry.opacity = 255;
    // Grows from the 0.2 set in the scene, with a rest of 0.3 seconds on either side: 1.1 seconds
    // in all.
    await tween(angry).wait(0.3).to(0.5, { scaleX: 0.9, scaleY: 0.9 }).wait(0.3).start().done();
    this.hide('scene3_fail_anim');
    await this.kill(AUDIO_URL.JUMPSCARE);
  }

  protected override async ending() {
    // The doors are exchanged inside the closing, and the father speaks only after it, when his
    // figure is there for the bubble.
    await this.closeWith('close', () => {
      this.hide('balcony', 'lock');
      this.show('balconyOpen', 'father3');
    });
    await this.speak('win1');
  }
}
