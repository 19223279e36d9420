import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-24598.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const FRONT = { x: 225, y: -465, scale: 1.05 };

/** Seven aunts question a young man. Each who hears another one praised goes back and quarrels. */
export default class Level24598 extends ReplyDuelLevel<typeof scene> {
  /** Where the one stood who is in front now. */
  private place = {};

  /** Whoever has asked stands behind the others. */
  protected override visitorFor(): Node | undefined {
    return this.at('crowd').children[0];
  }

  protected override async visitorComes(visitor: Node): Promise<void> {
    const { x, y, scaleX } = visitor;
    this.place = { x, y, scale: scaleX };
    visitor.setParent(this.at('visitors'));
    await tween(visitor).to(0.4, FRONT, 'sineInOut').start().done();
  }

  protected override async visitorLeaves(visitor: Node): Promise<void> {
    await tween(visitor).to(0.4, this.place, 'sineInOut').start().done();
    visitor.setParent(this.at('crowd'));
  }

  /** They don't strike each other, they quarrel. */
  protected override async chooseRight(): Promise<void> {
    this.visitor?.get(Skeleton)?.play('quarrel');
    await this.wait(0.8);
  }
  protected override async chooseWrong(): Promise<void> {
    this.visitor?.get(Skeleton)?.play('content');
    await this.act('animation2', this.figure('me'));
  }
}
