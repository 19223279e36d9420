import type { Node } from '../../../engine/node.ts';
import type scene from './Level-25371.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const SPLASH_SECONDS = 0.7;

/** Whoever buys from him goes over the edge. */
export default class Level25371 extends ReplyDuelLevel<typeof scene> {
  protected override async chooseRight(index: number): Promise<void> {
    await super.chooseRight(index);
    await this.visitorLeaves(this.visitor!);
  }

  protected override async visitorLeaves(visitor: Node): Promise<void> {
    await super.visitorLeaves(visitor);
    this.playSound('hua');
    this.show('hua');
    await this.wait(SPLASH_SECONDS);
    this.hide('hua');
  }
}
