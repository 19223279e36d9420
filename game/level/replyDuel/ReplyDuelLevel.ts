import type { Scene } from '../../common/scene.ts';
import { type Acts, ReplyLevel } from '../../stagecraft/ReplyLevel.ts';

/**
 * A duel of words. Whoever loses a step is struck by lightning, and whoever has lost more of them in the end faints.
 * Animations have numbers: idle, 1 talks, 2 is struck, 3 has lost, 4 triumphs.
 */
export abstract class ReplyDuelLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts: Acts = {
    idle: 'animation',
    talk: 'animation1',
    hit: 'animation2',
    loses: 'animation3',
    triumphs: 'animation4',
  };
  /** Counted from the first reply on, where the level counts down. */
  override resultTime = 120;

  override onLoad(): void {
    super.onLoad();
    this.initTimer();
  }

  protected override reply(index: number): Promise<void> {
    this.initCountDown();
    return super.reply(index);
  }

  protected override async chooseRight(index: number): Promise<void> {
    const winner = this.whoSays(this.replyId(index));
    if (this.acts.triumphs) winner?.play(this.acts.triumphs);
    await super.chooseRight(index);
    winner?.play(this.acts.idle);
  }

  protected override async winAnim(): Promise<void> {
    this.#faint(`${this.curStep}`);
    await super.winAnim();
  }

  protected override async loseAnim(): Promise<void> {
    this.#faint(this.replyId(0));
    await super.loseAnim();
  }

  /** Whoever said that has lost the duel. */
  #faint(line: string): void {
    if (this.acts.loses) this.whoSays(line)?.play(this.acts.loses, false);
  }
}
