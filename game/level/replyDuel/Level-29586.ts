/*
 * Puts a pause of 1.5 seconds and a wipe before each question, and brings the progress text up to
 * date when a reply or a deed begins.
 */
import type scene from './Level-29586.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const WIPE_SECONDS = 1.5;

/** He draws his answers on the board, which is wiped before the next question. */
export default class Level29586 extends ReplyDuelLevel<typeof scene> {
  protected override async ask(): Promise<void> {
    this.follow(`wipe_${this.curStep}`);
    this.playSound('ca');
    await this.wait(WIPE_SECONDS);
    await super.ask();
  }

  protected override reply(index: number): Promise<void> {
    this.#count();
    return super.reply(index);
  }
  protected override deed(): Promise<void> {
    this.#count();
    return super.deed();
  }
  #count(): void {
    this.setText('progressText', `${this.curStep}/${this.totalStep}`);
  }

  /**
   * The base class handles the cue first. A cue such as 101_1 then also starts 'xie' on whoever
   * speaks in shi_talk; 1001_1 wouldn't, as the pattern has room for one digit before the zero.
   */
  protected override follow(cue: string): void {
    super.follow(cue);
    if (/^\d0\d_1$/.test(cue)) this.act('xie', this.speakerOf('shi_talk'));
  }
}
