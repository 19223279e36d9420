import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { PartStoryLevelBase } from './PartStoryLevelBase.ts';

const STEP_SECONDS = 0.5;
const WALK_SECONDS = 0.8;

/**
 * People queue in "roleLayer", and whatever is given goes to the first one. With part 3 she has "has_3" on her from then on and
 * does "gets_3" as long as the part's lines are said. Then she leaves, as "leaves_3" or "leaves", and the others move up to the
 * places in front of them. Whoever keeps her there, "badManSk", acts with the lines and is himself again for the next one.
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

  /** Shows (1) or hides (0) what the first one can have on her. */
  protected setOnFirst(slot: string, alpha: 0 | 1): void {
    this.first.get(Skeleton)!.setSlot(slot, alpha);
  }

  protected override react(id: number): void {
    this.setOnFirst(`has_${id}`, 1);
    this.acts(this.first, `gets_${id}`);
  }
  protected override calmDown(): void {
    this.dict.get('badManSk')?.get(Skeleton)?.play('animation');
  }

  protected override async partAnim(id: number): Promise<void> {
    const isPart = this.partIds.includes(id);
    if (!isPart) this.state = 'over';
    this.react(id);
    await this.sayStep(id);
    if (!isPart) return this.loseAnim(id);
    await this.#moveUp(id);
    this.calmDown();
    this.checkWin();
  }

  /** How whoever has got something goes: to "movePos0", and as small as that is. */
  protected leaves(role: Node, _id: number): Promise<void> {
    return this.walks(role, 'movePos0' as NodeName<S>);
  }
  protected async walks(role: Node, to: NodeName<S>, seconds = WALK_SECONDS): Promise<void> {
    const { x, y, scaleX, scaleY } = this.at(to);
    await tween(role).to(seconds, { x, y, scaleX, scaleY }).start().done();
  }

  async #moveUp(id: number): Promise<void> {
    const queue = this.queue;
    const places = queue.map(({ x, y, scaleX, scaleY }) => ({ x, y, scaleX, scaleY }));
    const first = queue[0]!;
    for (const animation of ['leaves', `leaves_${id}`]) this.acts(first, animation);
    await this.leaves(first, id);
    first.active = false;
    const steps = queue.slice(1).map((role, i) => tween(role).to(STEP_SECONDS, places[i]!).start().done());
    await Promise.all(steps);
  }
}
