/*
 * Moves a row of rooms past a dean who walks on the spot, and ends back with the headmaster. One
 * room slides out while the next slides in, and the dean's walk is stopped once both have arrived.
 * Replies are answered with a spoken line, except for the right deed on the last step, which
 * uncovers the fries. Both endings go through the same change of scene, which undoes the fade that
 * closed the prologue.
 */
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import type scene from './Level-27310.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/**
 * Shared by the leaving and the coming room, so they move as one strip: halfway through, one is
 * half a width to the left and the other half a width to the right. Different times would open a
 * gap or make them overlap.
 */
const WALK_SECONDS = 0.6;

/** The dean walks from place to place, and in each of them two pupils hide something. */
export default class Level27310 extends ReplyDuelLevel<typeof scene> {
  /**
   * Idle and hit share one name, which visitorComes also plays to end the walk.
   */
  protected override readonly acts = { idle: 'animation', talk: 'talk', hit: 'animation' };
  /**
   * Id 7 is the last step, the one whose deed is the swipe.
   */
  protected override readonly boxes = {
    boardBox: { id: 7, swipe: 'down', does: () => this.#lower() },
  } as const;

  protected override async showPrologue(): Promise<void> {
    await super.showPrologue();
    // He has to speak his opening lines first, so the base prologue runs to its end before he
    // fades.
    await this.playFadeOutAnim('xiaozhang');
  }

  // ---- the way through the school ------------------------------------------------------------------

  /** The place moves past him. */
  protected override async visitorLeaves(place: Node): Promise<void> {
    this.playAnimation('man2Sk', 'walk');
    // Not awaited, so the next room can start sliding at the same time. Afterwards the room is
    // switched off and put back at x 0, where the scene had it.
    tween(place).to(WALK_SECONDS, { x: -LEVEL_WIDTH }, 'sineInOut').set({ active: false, x: 0 }).start();
  }
  protected override async visitorComes(place: Node): Promise<void> {
    this.playAnimation('man2Sk', 'walk');
    // The position is assigned before active, so the room does not flash up at its resting place.
    Object.assign(place, { x: LEVEL_WIDTH, active: true });
    // Awaited, unlike the leaving, because the talk must not begin in a moving room.
    await tween(place).to(WALK_SECONDS, { x: 0 }, 'sineInOut').start().done();
    await this.wait(0.05); // the last place is gone
    this.playAnimation('man2Sk', 'animation');
  }

  protected override updateChooseView(): void {
    // Steps count from 1, so with seven of them the box stays away for steps 1 to 6 and cannot
    // give away the answer.
    this.setShown('boardBox', this.curStep === this.totalStep);
    super.updateChooseView();
  }

  async #lower(): Promise<void> {
    // The fries lie behind the board and must be there before it moves, or it would uncover an
    // empty wall.
    this.show('xin');
    await this.glide('board', { y: -100 }, 0.5);
    // The deed is over when the board has gone, so whatever waits for it sees the fries in full.
    await this.playFadeOutAnim('board');
  }

  protected override async chooseRight(): Promise<void> {
    // Quiet on the last step, where the win scene has the next word.
    if (this.curStep < this.totalStep) await this.tell('found');
  }
  protected override async chooseWrong(): Promise<void> {
    // He lets the pupils go and the level runs on; the price is paid in the last scene.
    await this.tell('nothing');
  }

  /** The headmaster waits where he was. */
  #report() {
    // The swap is made inside the callback, as part of the scene change. Hiding visitors takes all
    // the rooms with it.
    return this.changeScene(() => {
      this.hide('visitors', 'boardBox');
      // Opacity is set along with active, because he was faded out after the prologue and would
      // otherwise come back unseen.
      Object.assign(this.at('xiaozhang'), { active: true, opacity: 255 });
    });
  }
  protected override async winAnim(): Promise<void> {
    await this.#report();
    await this.tell('win', 'win2', 'win3');
    // Waits for the whole talk, whose last two lines are the joke about the cookie.
    this.suc();
  }
  protected override async loseAnim(): Promise<void> {
    await this.#report();
    // Ends on the headmaster's line, without a call to suc.
    await this.tell('lose');
  }
}
