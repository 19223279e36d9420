import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import { type Box, type Use, usesOf } from '../../stagecraft/BoxLevel.ts';
import type { Cue } from '../../stagecraft/deeds.ts';
import { middleOn } from '../../stagecraft/gestures.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import type { StepRow } from '../../stagecraft/StepLevel.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { isAt, isOn } from '../../stagecraft/shapes.ts';
import { ChapterLevelBase } from '../eventScene/ChapterLevelBase.ts';

type Cues = readonly Cue[];

/**
 * Errands in chapters. "First spray, then wipe" is one step with one tip: the spraying is an `extra` that the step `needs`,
 * and the tip leaves out what is done of it.
 */
export class ErrandLevelBase<S extends Scene = Scene> extends ChapterLevelBase<S> {
  override doubleTapSeconds = 0.25;
  override swipeReach = 20;
  protected override readonly holdSeconds: number = 2;

  /** What lies on a long shelf comes in another order each time. */
  protected override initNode(): void {
    super.initNode();
    this.dict.get('shelfCards')?.get(LongShelf)?.mix();
  }

  // ---- the last step -----------------------------------------------------------------------------

  /** The scene's `data: { last: 13 }`: this step ends it all, whatever is done by then. */
  get #last(): number | undefined {
    return this.table.last as number | undefined;
  }
  #forgotten(): StepRow | undefined {
    if (this.#last === undefined) return undefined;
    return this.rows.find(row => this.isOpen(row) && Number(row.id) !== this.#last);
  }

  protected override async fix(id: number): Promise<void> {
    if (id !== this.#last) return super.fix(id);
    this.state = 'over';
    this.completed.add(id);
    await this.sayStep(id);
    this.finish();
  }
  protected override get isLostInTheEnd(): boolean {
    return super.isLostInTheEnd || this.#forgotten() !== undefined;
  }
  protected override async lose(mistake?: number): Promise<void> {
    const { tips } = this.#forgotten() ?? {};
    if (tips) this.tellMistake(`缺少步骤：${tips}`);
    await super.lose(mistake);
  }

  // ---- things ------------------------------------------------------------------------------------

  /** So many things of a group belong on the same place. The last one does the step. */
  protected together(id: number, group: NodeName<S>, count: number, onto: NodeName<S>): Box<NodeName<S>> {
    const dropIn = () => {
      const thing = this.at(group).children.find(one => one.live && isOn(one, this.at(onto)));
      if (thing) thing.active = false;
    };
    return { id, onto, times: count, each: dropIn };
  }

  /** One thing that is wanted in many places, and flies home from each. What else comes of a step, `does` says. */
  protected tool(
    name: NodeName<S>,
    places: { readonly [step: number]: NodeName<S> },
    does: { readonly [step: number]: () => void } = {},
  ): Box<NodeName<S>> {
    const use = (id: number) => () => {
      does[id]?.();
      this.putBack(name);
    };
    return {
      uses: Object.entries(places).map(([id, onto]) => ({ id: Number(id), onto, stays: true, does: use(Number(id)) })),
    };
  }

  /** Of several places that a thing touches, it is meant for the nearest. */
  protected override boxOf(thing: Node): Box<NodeName<S>> {
    const box = super.boxOf(thing);
    const away = ({ onto }: Use<NodeName<S>>) => (onto ? distance(middleOn(thing), middleOn(this.at(onto))) : 0);
    const uses = usesOf(box);
    return uses.length > 1 ? { ...box, uses: [...uses].sort((one, other) => away(one) - away(other)) } : box;
  }

  /** What has to wait there is not taken for something else beside it. */
  protected override handleTouchNode(box: Node, touch: Touch): void {
    const isThere = (name: NodeName<S>) => this.at(name).live && isOn(box, this.at(name));
    const open = usesOf(this.boxOf(box)).filter(
      ({ id, onto }) => !this.completed.has(id ?? 0) && onto && isThere(onto),
    );
    const meant = open.filter(({ onto }) => onto === open[0]!.onto);
    if (meant.length > 0 && !meant.some(use => this.allows(use) && use.when?.() !== false)) this.back(box);
    else super.handleTouchNode(box, touch);
  }

  /** A preparation has no tip of its own, and is told all the same when it comes too early. */
  override refuse(thing: Node | undefined, at: Point): void {
    const uses = thing ? [thing, thing.parent].flatMap(one => (one ? usesOf(this.boxOf(one)) : [])) : [];
    const early = uses.find(({ id, onto }) => {
      const isOpen = id !== undefined && this.row(id)?.extra && !this.completed.has(id);
      return isOpen && onto && this.at(onto).live && isAt(at, this.at(onto)) && this.comesFirst(id).length > 0;
    });
    if (early) this.tellEarly(early.id!, at);
    else super.refuse(thing, at);
  }

  #preparation(step: TipId): number | undefined {
    return this.comesFirst(step)
      .map(Number)
      .find(id => this.row(id)?.extra);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    return super.wayTo(this.#preparation(step) ?? step);
  }

  override func_getTips(): string {
    const text = super.func_getTips();
    const row = this.rows.find(({ tips }) => tips === text) as (StepRow & { readonly needs?: Cues }) | undefined;
    const before = [row?.needs, row?.after, row?.unless].flatMap(cues => cues ?? []).map(Number);
    const isPrepared = before.some(id => this.row(id)?.extra && this.completed.has(id));
    return isPrepared ? text.split(/，(?:随后|再|然后)?/).at(-1)! : text;
  }
}
