import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import { type Acts, ReplyLevel } from '../../stagecraft/ReplyLevel.ts';

/** Right of the screen. */
const BESIDE = 540;

/**
 * A duel of words. Whoever loses a step is struck by lightning, and whoever has lost more of them in the end faints.
 * Animations have numbers: idle, 1 talks, 2 is struck, 3 has lost, 4 triumphs. Somebody called "last" comes in when it is
 * won, and the lines "10003", "10003_2" and "10003_3" are the last words.
 * "visitors" come one by one.
 */
export abstract class ReplyDuelLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts: Acts = {
    idle: 'animation',
    talk: 'animation1',
    hit: 'animation2',
    loses: 'animation3',
    triumphs: 'animation4',
  };
  /** What is hidden until the last step comes to light. */
  protected uncovering(does: () => void): Box<NodeName<S>> {
    return { swipe: 'up', when: () => this.isLastStep, does };
  }

  // ---- visitors: one after the other stands before the player's side -------------------------------------

  /** Who is there now. All are hidden at first, where they will stand. */
  protected get visitor(): Node | undefined {
    return this.dict.get('visitors')?.children.find(one => one.active);
  }

  /** Whose turn it is at a step; each has one unless the level says otherwise. */
  protected visitorFor(step: number): Node | undefined {
    return this.dict.get('visitors')?.children[step - 1];
  }

  /** A bubble may belong to whoever is there. */
  protected override speakerOf(bubble: string): Skeleton | undefined {
    const speakers = this.table.speakers as Readonly<Record<string, string>> | undefined;
    return speakers?.[bubble] === 'visitors' ? this.visitor?.get(Skeleton) : super.speakerOf(bubble);
  }

  protected override async ask(): Promise<void> {
    const next = this.visitorFor(this.curStep);
    if (next && next !== this.visitor) {
      if (this.visitor) await this.visitorLeaves(this.visitor);
      await this.visitorComes(next);
    }
    await super.ask();
  }

  protected visitorComes(visitor: Node): Promise<void> {
    const { x } = visitor;
    Object.assign(visitor, { x: BESIDE, active: true });
    return tween(visitor).to(0.4, { x }, 'quadOut').start().done();
  }

  protected visitorLeaves(visitor: Node): Promise<void> {
    const { x } = visitor;
    return tween(visitor).to(0.4, { x: BESIDE }, 'quadIn').set({ active: false, x }).start().done();
  }

  // ---- who has won ---------------------------------------------------------------------------------------

  protected override async chooseRight(index: number): Promise<void> {
    const winner = this.whoSays(this.replyId(index));
    if (this.acts.triumphs) winner?.play(this.acts.triumphs);
    await super.chooseRight(index);
    winner?.play(this.acts.idle);
  }

  protected override async winAnim(): Promise<void> {
    this.#faint(`${this.curStep}`);
    if (this.dict.has('last')) await this.playFadeInAnim('last' as NodeName<S>);
    await this.tell('10003', '10003_2', '10003_3');
    this.suc();
  }

  protected override async loseAnim(): Promise<void> {
    this.#faint(this.replyId(0));
    await super.loseAnim();
  }

  /** Whoever said that has lost the duel, and may show it. */
  #faint(line: string): void {
    const loser = this.whoSays(line);
    const { loses } = this.acts;
    if (loses && loser?.animations.includes(loses)) loser.play(loses, false);
  }
}
