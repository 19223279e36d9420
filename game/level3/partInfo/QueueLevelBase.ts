import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { Scene } from '../../common/scene.ts';
import { PartStoryLevelBase } from './PartStoryLevelBase.ts';

const STEP_SECONDS = 0.5;

/**
 * People queue in "roleLayer". Whatever is given goes to the first one, who does "gets_3" with part 3, has her line and leaves;
 * the others move up to the places in front of them.
 */
export abstract class QueueLevelBase<S extends Scene = Scene> extends PartStoryLevelBase<S> {
  protected get queue(): readonly Node[] {
    return this.named('roleLayer')
      .children.filter(role => role.active)
      .toReversed();
  }
  protected get first(): Node {
    return this.queue[0]!;
  }
  /** Somebody of the queue does something, if she can. */
  protected acts(role: Node, animation: string, loop = true): void {
    const figure = role.get(Skeleton)!;
    if (figure.animations.includes(animation)) figure.play(animation, loop);
  }

  protected override react(id: number): void {
    this.acts(this.first, `gets_${id}`);
  }

  protected override async partAnim(id: number): Promise<void> {
    if (!this.partIds.includes(id)) return super.partAnim(id);
    this.react(id);
    await this.tell(`${id}`);
    await this.moveUp();
    this.checkWin();
  }

  /** How whoever has got something goes. */
  protected abstract leaves(role: Node): Promise<void>;

  protected async moveUp(): Promise<void> {
    const queue = this.queue;
    const places = queue.map(({ x, y, scaleX, scaleY }) => ({ x, y, scaleX, scaleY }));
    await this.leaves(queue[0]!);
    queue[0]!.active = false;
    const steps = queue.slice(1).map((role, i) => tween(role).to(STEP_SECONDS, places[i]!).start().done());
    await Promise.all(steps);
  }
}
