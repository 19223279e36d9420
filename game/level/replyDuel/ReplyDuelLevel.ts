import { Countdown } from '../../common/Countdown.ts';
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
  /** Seconds from the first reply on, where the level counts down. */
  protected readonly _allTime: number = 120;

  override onLoad(): void {
    super.onLoad();
    const label = this.dict.get('lblTime');
    if (!label) return;
    label.active = this.useCountDown;
    label.put(new Countdown(), {
      seconds: this._allTime,
      waits: () => this.state === 'over',
      onEnd: () => this.fail(),
    });
  }

  protected override reply(index: number): Promise<void> {
    this.beginTime();
    return super.reply(index);
  }

  protected beginTime(): void {
    if (this.useCountDown) this.dict.get('lblTime')?.get(Countdown)?.begin();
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
