/*
 * Runs a clue hunt whose third room is answered by keeping one node pressed, not by picking from
 * words. Pressing and letting go start and clear a count of seconds, and the update adds the
 * passing time to it until it is long enough to swap the pictures and report the answer. Tapping a
 * cover in the first or third room uncovers more things.
 */
import type { Node } from '../../../engine/node.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23982.scene.ts';

/** So long must an ear be held. */
const HOLD_SECONDS = 2;

/** The compass points to the master's wife. Who only plays asleep is woken by his ear, not by words. */
export default class Level23982 extends ClueHuntLevelBase<typeof scene> {
  /**
   * Undefined means nobody is pressing and 0 means the press has just begun, so test it against
   * undefined and not for truth.
   */
  #held: Fleeting<number | undefined>;

  protected override readonly rooms = {
    1: { taps: { znz: () => this.#unpack() } },
    3: {
      wayOut: 'er_duo_click',
      taps: { body_click: () => this.#readNote() },
      begins: () => this.#offerEar(),
      listed: () => this.clueCount === this.clueNodeList.length && this.show('er_duo_click'),
    },
  } as const;

  #unpack() {
    this.hide('znz');
    this.show('zhinanzhen', 'needle');
  }

  #readNote() {
    this.hide('body_click');
    this.show('yinfu2', 'will');
  }

  override gestureOn(thing: Node): Gesture | undefined {
    return thing === this.at('er_duo_click') ? 'hold' : super.gestureOn(thing);
  }

  #offerEar() {
    touchEvent(this.at('er_duo_click'), { sFunc: () => (this.#held = 0), eFunc: () => (this.#held = undefined) });
  }

  override onLevelUpdate(seconds: number) {
    super.onLevelUpdate(seconds);
    if (this.#held === undefined || this.state !== 'waitTouch') return;
    this.#held += seconds;
    if (this.#held < HOLD_SECONDS) return;
    // Cleared before the answer is reported, or the next update would finish the level again.
    this.#held = undefined;
    this.answered();
    this.hide('man1', 'toes', 'er_duo_click', 'yinfu2');
    this.show('man2');
    this.passTrap();
  }

  /** Everybody goes east in the end. */
  protected override chosen(right: boolean) {
    // With index 1 a wrong choice is handed on as right.
    return super.chosen(right || this.currentSceneIndex === 1);
  }

  protected override async ending() {
    this.hide('breath', 'drool');
    await this.speak('win1', 'win2');
  }
}
