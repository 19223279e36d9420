import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import type scene from './Level-25371.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const [FALL_SECONDS, SPLASH_SECONDS] = [0.6, 0.7];

/** Buying from him sends a customer backwards over the edge. */
export default class Level25371 extends ReplyDuelLevel<typeof scene> {
  /** The first mistake is the one that he is told in the end. */
  protected firstMistake = '';
  protected override get errorTips(): string {
    if (this.mistakes.made === 0) this.firstMistake = corrected(this.step!.tips, { after: '：' });
    return this.firstMistake;
  }

  /** A customer who was answered wrongly asks again. */
  protected override get isComplete(): boolean {
    return this.isRight && super.isComplete;
  }
  protected override checkIsWin(): void {
    if (!this.isRight) {
      this.completed.delete(this.curStep);
      this.tipHelper!.undo(this.curStep--);
    }
    super.checkIsWin();
  }

  protected override async chooseRight(index: number): Promise<void> {
    await super.chooseRight(index);
    await this.visitorLeaves(this.visitor!);
  }

  protected override async visitorLeaves(visitor: Node): Promise<void> {
    visitor.get(Skeleton)!.play(this.acts.loses!, false);
    await this.wait(FALL_SECONDS);
    await super.visitorLeaves(visitor);
    this.playSound('hua');
    this.show('hua');
    await this.wait(SPLASH_SECONDS);
    this.hide('hua');
  }
}
