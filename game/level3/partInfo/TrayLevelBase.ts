import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { boxForAreas, type Goals } from '../../stagecraft/areas.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** How far whoever stands at the door comes in, and how far the one at home makes room. */
const [THRESHOLD, ASIDE] = [130, 95];
const CHEESE = 'nailao';
/** So many of a heap lie side by side, and so much of its own width each is away from the next. */
const [LAST_LAYER, CLOSE] = [5, 0.42];
/** Until a foot or a hand is there. */
export const BLOW_SECONDS = 0.6;
const FLIGHT_SECONDS = 0.7;

export interface TrayTable extends StepTable {
  /** The middle of its lowest things, where they lie in a heap. */
  readonly heap?: readonly [x: number, y: number];
}

/**
 * Things that are all alike lie on a tray or in a heap, and any of them does wherever one is wanted: on "area_3" it does part 3.
 * An area that wants several speaks when it has them all. What comes and goes with each is called "after_3_1", "after_3_2" …
 *
 * One part may be the door. Whoever comes in there, out of the group "guests" if there is one, finds everything ready, or has the
 * line "lose", if the scene says that it `loses`. When only the door
 * is left, it gives a sign, and somebody may say the line "last".
 */
export class TrayLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  declare protected readonly table: TrayTable;
  protected override readonly loses: Losing = {};
  protected override readonly talksOn = true;
  /** The areas of which there is more to say. */
  protected readonly goals: Goals<NodeName<S>> = {};
  /** How many things an area wants, where one isn't enough. */
  protected readonly wants: { readonly [area: number]: number } = {};
  protected readonly door: number | undefined = undefined;
  /**
   * Somebody who is kicked out of the room when all is won, and "flies". "mainSk" does it with
   * her "kicks", and then rests her hands on her hips with "rests".
   */
  protected readonly kicksOut: NodeName<S> | undefined = undefined;
  /** The count of things that the areas have got so far. */
  protected readonly received = new Map<number, number>();

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    return boxForAreas(super.boxOf(node), node, this.named('areaRoot'), this.goals, area => this.isToDo(area));
  }

  /** Of a heap the uppermost is taken, whichever is touched. Its number tells, as what is carried lies above all others. */
  override handedOut(touched: Node): Node {
    if (!this.table.heap || touched.parent?.name !== 'gold') return super.handedOut(touched);
    for (let i = this.named('gold').children.length; i > 0; i--)
      if (this.named(`gold${i}`).active) return this.named(`gold${i}`);
    return touched;
  }

  /** Cheese stays where it was dropped, until somebody takes it up again. */
  protected override back(thing: Node): void {
    if (thing.name === CHEESE) this.leaveThere(thing);
    else super.back(thing);
  }

  protected get missing(): readonly number[] {
    return this.partIds.filter(id => id !== this.door && !this.completed.has(id));
  }
  protected override missingFor({ id }: Use<NodeName<S>>): readonly number[] {
    return id !== undefined && id === this.door ? this.missing : [];
  }

  protected override used(use: Use<NodeName<S>>, thing: Node): void {
    const { hides = [], does } = (use.id !== undefined && this.goals[use.id]) || {};
    this.hide(...hides);
    does?.(thing.name as NodeName<S>);
    if (thing.parent?.name === 'gold') this.#heapUp();
    super.used(use, thing);
  }

  /** The last ones of a heap lie close together, so that whoever reaches into its middle has one. */
  #heapUp(): void {
    const { heap } = this.table;
    const left = this.named('gold').children.filter(one => one.active);
    if (!heap || left.length > LAST_LAYER) return;
    left.sort((one, other) => one.x - other.x);
    for (const [i, one] of left.entries())
      this.moveHome(one, { x: heap[0] + (i - (left.length - 1) / 2) * one.width * CLOSE, y: heap[1] });
  }

  protected override takeStep(id: number): void {
    const given = (this.received.get(id) ?? 0) + 1;
    this.received.set(id, given);
    if (given < (this.wants[id] ?? 1)) {
      this.state = 'waitTouch';
      this.follow(`${id}_${given}`);
      return;
    }
    if (given > 1) this.follow(`${id}_${given}`);
    this.setShown(`area_${id}`, false);
    super.takeStep(id);
  }

  protected override async itemSound(id: number): Promise<void> {
    const isLast = id !== this.door && this.missing.length === 0;
    await this.actOut(`${id}`);
    const way = isLast && this.door !== undefined && this.state === 'waitTouch' && this.wayTo(this.door);
    if (!way) return;
    this.sign(way.onto ?? way.thing);
    await this.tell('last');
  }

  protected override async partAnim(id: number): Promise<void> {
    if (id === this.door) await this.letIn(id);
    else await super.partAnim(id);
  }

  /** The door is open, and whoever comes in looks about. */
  protected async letIn(door: number): Promise<void> {
    this.state = 'over';
    const enter = async () => {
      await this.tell(`${door}`);
      await this.comeIn();
    };
    await this.tellDeed(this.missing.length === 0, this.tipOnTrap(door), enter);
    await this.finish();
  }

  protected override async winAnim(): Promise<void> {
    if (!this.kicksOut) return super.winAnim();
    await this.tell('win', 'win2');
    const she = this.named('mainSk').get(Skeleton)!;
    she.play('kicks', false);
    this.at(this.kicksOut).get(Skeleton)!.play('flies', false);
    await this.wait(BLOW_SECONDS);
    this.playRemoteSound(AUDIO_URL.HIT);
    await this.wait(FLIGHT_SECONDS);
    she.play('rests');
    this.suc();
  }

  protected async comeIn(): Promise<void> {
    if (!this.dict.has('guests')) return;
    const host = this.dict.get('mainSk');
    if (host) this.glide('mainSk' as NodeName<S>, { x: host.x + ASIDE }, 0.6);
    await this.glide('guests' as NodeName<S>, { x: THRESHOLD }, 0.7);
  }
}
