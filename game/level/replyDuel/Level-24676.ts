import type scene from './Level-24676.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A dog stands trial for a drumstick, and sniffs out who had it. */
export default class Level24676 extends ReplyDuelLevel<typeof scene> {
  protected override async winAnim(): Promise<void> {
    this.playAnimation('dog', 'sniff');
    await this.glide('dog', { x: 60 }, 0.6);
    this.hide('crumbs');
    this.change('judge', { shows: ['bone'] });
    this.playAnimation('judge', 'caught');
    await super.winAnim();
  }
}
