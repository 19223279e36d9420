import type scene from './Level-29264.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A guard who asks about life, and somebody who only wants to get home with his ice cream. */
export default class Level29264 extends ReplyDuelLevel<typeof scene> {
  /** Nobody is struck: the guard is moved, or the ice cream drips. */
  protected override chooseRight(): Promise<void> {
    return this.wait(0.3);
  }
  protected override chooseWrong(): Promise<void> {
    this.updataSlot('nan', 'drops', 1);
    return this.act('animation2', this.figure('nan'));
  }
}
