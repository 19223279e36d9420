import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import { PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

const STEP_SECONDS = 0.5;
const WALK_SECONDS = 0.8;
const ROUND_SECONDS = 1.2;

/** Where somebody stands, and how large he is there. */
type Place = Pick<Node, 'x' | 'y' | 'scaleX' | 'scaleY'>;
export const placeOf = ({ x, y, scaleX, scaleY }: Place): Place => ({ x, y, scaleX, scaleY });

/**
 * People queue in "roleLayer", and whatever is given goes to the first one. With part 3 she has "has_3" on her from then on and
 * does "gets_3", with its second line "gets_3_2". Then she leaves, as "leaves_3" or "leaves", and the others move up to the
 * places in front of them. Whoever keeps her there, "badManSk", acts with the lines and is himself again for the next one.
 */
export abstract class QueueLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  /**
   * Whom the others hop after. Whenever one of them has had enough she walks on, and comes out where
   * she was. The lines "again" and "stay" are said there each time.
   */
  protected readonly leader?: NodeName<S>;

  protected get queue(): readonly Node[] {
    return this.named('roleLayer')
      .children.filter(role => role.active)
      .toReversed();
  }
  protected get first(): Node {
    return this.queue[0]!;
  }
  protected override get served(): Node {
    return this.first;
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
  }
  protected override async sayStep(id: number): Promise<void> {
    for (const line of [`${id}`, `${id}_2`, `${id}_3`]) {
      this.acts(this.first, `gets_${line}`);
      await this.tell(line);
    }
  }
  protected override calmDown(): void {
    this.dict.get('badManSk')?.get(Skeleton)?.play('animation');
  }

  protected override async partAnim(id: number): Promise<void> {
    const isPart = this.partIds.includes(id);
    const queue = this.queue;
    const places = queue.map(placeOf);
    const serve = () => {
      this.react(id);
      return this.sayStep(id);
    };
    if (!isPart) return this.spring(id, serve);
    await serve();
    const [first, ...others] = queue;
    for (const animation of ['leaves', `leaves_${id}`]) this.acts(first!, animation);
    await this.leaves(first!, id);
    first!.active = false;
    await Promise.all(others.map((role, i) => this.walks(role, places[i]!, STEP_SECONDS)));
    this.calmDown();
    this.checkWin();
  }

  /** How whoever has got something goes: to "movePos0", and as small as that is, or he fades away. */
  protected leaves(role: Node, _id: number): Promise<void> {
    if (this.leader) return tween(role).to(WALK_SECONDS, { opacity: 0 }).start().done();
    return this.walks(role, this.named('movePos0'));
  }
  protected async walks(role: Node, to: Place, seconds = WALK_SECONDS): Promise<void> {
    await tween(role).to(seconds, placeOf(to)).start().done();
  }

  // ---- behind somebody who walks -------------------------------------------------------------------

  protected override async initSk(): Promise<void> {
    await super.initSk();
    if (this.leader) await this.#walkOn(this.at(this.leader));
  }
  protected override checkWin(): void {
    super.checkWin();
    if (this.leader && this.state === 'waitTouch') this.#walkOn(this.at(this.leader));
  }

  /** A fan, which blows leaves off a tree and is nothing for the first one, and grass that hides a bug. */
  protected byTheRoad(fan: number) {
    return {
      fanBox: { uses: [trap(fan), { onto: 'treeNode', hides: ['left'], brings: ['leftBox'] }] },
      grassBox: {
        swipe: 'right',
        stays: true,
        when: () => this.named('grassBox').x !== this.named('grass2').x,
        brings: ['bugBox'],
        does: () => this.glide('grassBox' as NodeName<S>, { x: this.named('grass2').x }, 0.5),
      },
    } as const;
  }

  /** The place looks a little different each time. */
  protected arrives(): void {}

  async #walkOn(leader: Node): Promise<void> {
    this.state = 'checkWin';
    this.nextStep();
    const walkers = [leader, this.named('roleLayer')];
    const homes = walkers.map(({ x }) => x);
    const go = (by: number) =>
      Promise.all(walkers.map((node, i) => this.glide(node.name as NodeName<S>, { x: homes[i]! + by }, ROUND_SECONDS)));
    this.acts(leader, 'walks');
    for (const role of this.queue) this.acts(role, 'follows');
    await go(LEVEL_WIDTH);
    const comeOut = () => {
      for (const [i, node] of walkers.entries()) node.x = homes[i]! - LEVEL_WIDTH;
      this.arrives();
    };
    await this.showTransition(comeOut, 0.1, 0.2);
    await go(0);
    for (const node of [leader, ...this.queue]) this.acts(node, 'animation');
    this.state = 'waitTouch';
    await this.tell('again', 'stay');
  }
}
