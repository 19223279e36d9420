import type scene from './Level-28618.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Praise changes how somebody looks. */
export default class Level28618 extends ReplyDuelLevel<typeof scene> {
  protected override async chooseRight(index: number) {
    await super.chooseRight(index);
    this.change(`r${this.curStep}` as 'r1', { shows: ['hao'], hides: ['huai'] });
  }
}
