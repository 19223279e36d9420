import type { Node } from '../../../engine/node.ts';
import type { ActsOf, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { ANYWHERE, type Way } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

/** A fault as the level's code reads it. */
export interface FaultRow {
  readonly swipe?: Way;
  /** Seconds. */
  readonly hold?: number;
  readonly double?: true;
  readonly onto?: readonly string[];
  readonly acts?: string;
  /** Its owner himself is carried away. */
  readonly moves?: true;
  readonly id?: number;
  readonly who: string;
  readonly after: readonly number[];
  readonly hides: readonly string[];
  readonly shows: readonly string[];
  readonly gives: Readonly<Record<string, readonly string[]>>;
  readonly takes: Readonly<Record<string, readonly string[]>>;
  readonly opens: readonly string[];
  readonly clears: readonly string[];
  /** Where its place goes with what its owner does later. */
  readonly follows: Readonly<Record<string, readonly [x: number, y: number]>>;
}

export interface PhotoTable extends StepTable {
  /** The things that are wrong, by their boxes. */
  readonly faults: Readonly<Record<string, FaultRow>>;
}

/**
 * People pose for a photo, and the scene says what is wrong about each. When all is right the photo is taken, and only then
 * do they find out what it is for.
 */
export class GroupPhotoLevelBase<S extends Scene = Scene> extends SceneScoreLevelBase<S> {
  declare protected readonly table: PhotoTable;
  /** Only time can run out. */
  protected override readonly loses: Losing = {};
  override doubleTapSeconds = 0.3;
  /** The first of two taps may have been for another thing that wants two. */
  protected readonly firstTapCounts: boolean = false;
  protected readonly made = new Map<string, Handling<NodeName<S>>>();
  protected readonly posed = new Set<string>();

  /** The old photo that they compare themselves with stays in sight while they do. */
  override get overhead(): readonly Node[] {
    const old = this.dict.get('old');
    return old && this.completed.size > 0 && !this.isDecided ? [...super.overhead, old] : super.overhead;
  }

  /** The level's own uses of a box come first. */
  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const own = super.boxOf(node);
    const fault = this.table.faults[node.name];
    if (usesOf(own).length > 0 || !fault) return own;
    const box = this.made.get(node.name) ?? this.#boxFor(node.name, fault);
    this.made.set(node.name, box);
    return box;
  }

  #boxFor(name: string, { id, swipe, hold, double, onto, after, ...fault }: FaultRow): Handling<NodeName<S>> {
    const set = (alpha: 0 | 1) => {
      this.#wear(fault.who, fault.hides, alpha);
      if (fault.moves) this.setShown(fault.who, alpha === 1);
    };
    const use: Use<NodeName<S>> = {
      ...(id !== undefined && { id }),
      when: () => this.isDone(...after),
      hides: fault.clears as NodeName<S>[],
      brings: fault.opens as NodeName<S>[],
      does: () => {
        this.#wear(fault.who, fault.hides, 0);
        this.#wear(fault.who, fault.shows, 1);
        for (const [who, slots] of Object.entries(fault.takes)) this.#wear(who, slots, 0);
        for (const [who, slots] of Object.entries(fault.gives)) this.#wear(who, slots, 1);
        if (fault.acts) this.#pose(name, fault.who);
        if (fault.moves) this.setShown(fault.who, true);
        this.mended(name);
      },
    };
    if (!onto)
      return {
        ...use,
        ...(swipe ? { swipe } : hold === undefined && !double && { tap: ANYWHERE }), // as he wipes it off, or pulls at it
        ...(hold !== undefined && { hold }),
        ...(double && { doubleTap: this.firstTapCounts ? 'first' : name }),
      };
    return {
      uses: onto.map(place => ({ ...use, onto: place as NodeName<S> })),
      lifted: () => set(0),
      putBack: () => set(1),
    };
  }

  /** People who pose wrongly in two ways have an animation for each that is mended, and one for both: "arm_head". */
  #pose(fault: string, who: string): void {
    this.posed.add(fault);
    const rows = Object.entries(this.table.faults);
    const acts = rows.flatMap(([name, row]) => (row.who === who && row.acts && this.posed.has(name) ? row.acts : []));
    const both = acts.join('_');
    const act = this.figure(who as NodeName<S>).animations.includes(both)
      ? both
      : rows.find(([name]) => name === fault)![1].acts;
    this.playAnimation(who as NodeName<S>, act as ActsOf<S, NodeName<S>>);
    for (const [name, { who: owner, follows }] of rows) {
      const [x, y] = follows[act!] ?? [];
      const place = this.named(name);
      if (owner === who && x !== undefined && place.active) this.moveHome(place, { x, y: y! });
    }
  }

  #wear(who: string, slots: readonly string[], alpha: 0 | 1): void {
    for (const slot of slots) this.updataSlot(who as NodeName<S>, slot as SlotsOf<S, NodeName<S>>, alpha);
  }

  /** Somebody goes to another place, with all that is still wrong about him. */
  protected move(who: string, to: { readonly x: number; readonly y: number }, seconds = 0.4): Promise<void> {
    const { x, y } = this.named(who);
    const faults = this.named(`${who}_faults`);
    faults.position = { x: faults.x + to.x - x, y: faults.y + to.y - y };
    return this.glide(who as NodeName<S>, to, seconds);
  }

  /** Called when a fault has been put right. */
  protected mended(_fault: string): void {}

  protected override opening(): Promise<void> {
    return this.dict.has('yanwu') ? this.#gather() : super.opening();
  }

  /** They come from both sides. In a puff of smoke all that is wrong about them can be touched. */
  async #gather(): Promise<void> {
    const people = this.named('people').children;
    const places = people.map(({ x }) => x);
    for (const one of people) one.x *= 1.35;
    this.state = 'init';
    this.setShown('imgNode', false);
    await this.tell('10001');
    await Promise.all(people.map(({ name }, i) => this.glide(name as NodeName<S>, { x: places[i]! })));
    this.playRemoteSound('audio/common/smoke');
    this.dealShowPlayAnim('yanwu' as NodeName<S>);
    await this.wait(0.2);
    this.setShown('imgNode', true);
    this.state = 'waitTouch';
  }

  /** The last moment before the photo. */
  protected pose(): Promise<void> | void {}
  /** Shows on the photo what was not known before. */
  protected develop(): void {}

  protected override async winAnim(): Promise<void> {
    for (const name of ['progress', 'imgNode']) this.setShown(name, false);
    for (const bubble of this.named('talk').children) bubble.active = false;
    await this.pose();
    for (const name of ['developed', 'shoot']) this.setShown(name, true);
    this.develop();
    await this.flash();
    await this.tell('win', 'win2', 'win3');
    this.suc();
  }
}
