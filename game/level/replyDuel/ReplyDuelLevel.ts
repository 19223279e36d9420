import { ReplyLevel } from '../../common/ReplyLevel.ts';
import type { Scene } from '../../common/scene.ts';

const LOSES = 'animation3';
const TRIUMPHS = 'animation4';

/**
 * A duel of words. Whoever loses a step is struck by lightning, and whoever has lost more of them in the end faints.
 * Animations have numbers: idle, 1 talks, 2 is struck, 3 has lost, 4 triumphs.
 */
export abstract class ReplyDuelLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts = { idle: 'animation', talk: 'animation1', hit: 'animation2' };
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
    winner?.play(TRIUMPHS);
    await super.chooseRight(index);
    winner?.play(this.acts.idle);
  }

  protected override async winAnim(): Promise<void> {
    this.whoSays(`${this.curStep}`)?.play(LOSES, false);
    await super.winAnim();
  }

  protected override async loseAnim(): Promise<void> {
    this.whoSays(this.replyId(0))?.play(LOSES, false);
    await super.loseAnim();
  }
}
