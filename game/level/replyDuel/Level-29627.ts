import type scene from './Level-29627.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Ten questions at bedtime. Whatever is interesting keeps the boy awake. */
export default class Level29627 extends ReplyDuelLevel<typeof scene> {
  protected override readonly acts = { idle: 'daiji', talk: 'shuohua', hit: 'beida' };

  protected override chooseRight(): Promise<void> {
    return this.act('kun', this.figure('nv'));
  }
  protected override async chooseWrong(): Promise<void> {
    this.updataSlot('nan', 'bags', 1);
    await Promise.all([this.act('xing', this.figure('nv')), this.act('beida', this.figure('nan'))]);
  }

  protected override async winAnim(): Promise<void> {
    this.playAnimation('nv', 'yun');
    await this.speak('10003');
    await this.wait(0.8);
    await this.speak('10003_2');
    this.playAnimation('nan', 'xiang');
    this.suc();
  }

  protected override async loseAnim(): Promise<void> {
    this.playAnimation('nan', 'yun', false);
    await super.loseAnim();
  }
}
