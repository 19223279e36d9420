import type { Node } from '../../engine/node.ts';
import type { LineName, NodeName, Scene } from '../common/scene.ts';
import type { Losing } from './Losing.ts';
import { gestureByName, isCarriedByName, markByName } from './named.ts';
import { StepLevel } from './StepLevel.ts';
import { deedsIn } from './tipWords.ts';
import { type Handling, type HandlingRow, type Use, usesOf } from './uses.ts';
import type { TipId, TipRow } from './ZcTipHelper.ts';

/** The result of a gesture on a thing. Which gesture that is, its name says. */
export interface Deed<Name extends string = string, Line extends string = string> extends Use<Name> {
  /** The number of deeds that do the step together. Each says one of the step's lines. */
  readonly of?: number;
  /** Said afterwards; otherwise the lines with the step's number, where the scene has them. */
  readonly says?: Line;
  /** Happens when that has been said. */
  readonly afterwards?: () => void | Promise<void>;
}

/**
 * A story whose things say by their names how they are touched: "move4" is carried, "LSlide2" swiped to the left,
 * "click1", "doubleClick5" and "longClick3" are tapped, tapped twice and held. Each of them is used up by that. Where the scene
 * says nothing else, the end judges all mistakes, and a revive goes back to the moment before the first one.
 */
export abstract class NamedGestureLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  /** The deeds that gestures do; of several for one thing the first that is possible. */
  protected override readonly boxes: {
    readonly [thing in NodeName<S>]?: HandlingRow<NodeName<S>, Deed<NodeName<S>, LineName<S>>>;
  } = {};
  protected override readonly loses: Losing = { at: 'end', back: 'first' };
  protected override readonly holdSeconds: number = 2;
  override doubleTapSeconds = 0.25;
  override swipeReach = 20;
  override swipesAtOnce = true;
  override speed = 4000;
  /** Nothing else can be done while somebody still speaks, acts or leaves. */
  protected readonly isOrderly: boolean = true;
  curStep = 0;
  /** How many deeds each step has had. */
  protected readonly parts = new Map<number, number>();
  /** Things that have done what they are for. */
  protected readonly spent = new Set<Node>();
  /** The steps' rows in the order of this play. */
  dealtRows: readonly TipRow[] = [];

  /** Tells the beginning of the story. It ends with `state = 'waitTouch'`. */
  protected abstract startGame(): void | Promise<void>;

  override onAssetLoadedAllFinishHandle(): void {
    this.state = 'init';
    this.initNewTips();
    this.initAllEvent();
    this.startGame();
  }

  /** Makes boxes of all things in the scene, and of those on them, whose names tell a gesture. */
  protected initAllEvent(): void {
    for (const thing of [...this.named('scene').children]) {
      for (const part of [...thing.children]) this.addBox(part);
      this.addBox(thing);
    }
  }

  // ---- things ------------------------------------------------------------------------------------

  protected isCarried({ name }: Node): boolean {
    return isCarriedByName(name);
  }

  protected override addBox(thing: Node): void {
    if (markByName(thing, this.isCarried(thing))) super.addBox(thing);
    else this.rememberHome(thing);
  }

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const box = super.boxOf(thing);
    if (this.spent.has(thing)) return { uses: [] };
    const gesture = gestureByName(thing.name, this.holdSeconds);
    const uses = usesOf(box).map((use): Use<NodeName<S>> => {
      const does = async () => use.does?.(); // and what is said follows, whatever it is
      return { ...(use.onto ? {} : gesture), ...use, does };
    });
    return { ...box, uses };
  }

  protected override using(deed: Deed<NodeName<S>>, thing: Node): void {
    if (!(thing.name in this.boxes)) return;
    const { id, of = 1, returns } = deed;
    if (id === undefined) this.saveDeed();
    if (!returns) this.spent.add(thing);
    if (id === undefined) return;
    this.parts.set(id, (this.parts.get(id) ?? 0) + 1);
    if (this.isTrap(id) || this.parts.get(id)! < of) return;
    this.complete(id);
  }

  protected override async used(deed: Deed<NodeName<S>, LineName<S>>, _thing: Node): Promise<void> {
    const { id, of = 1, says, afterwards } = deed;
    this.state = this.isOrderly ? 'checkWin' : 'waitTouch';
    const part = this.parts.get(id ?? 0) ?? 0;
    const isWrong = id !== undefined && this.isTrap(id);
    const tellIt = async () => {
      const isStep = id !== undefined && !says && of === 1;
      if (isStep && !afterwards) return this.sayStep(id);
      if (says) await this.speak(says);
      else if (of > 1) await this.tell(part > 1 ? `${id}_${part}` : `${id}`);
      else if (isStep) await this.tell(`${id}`, `${id}_2`, `${id}_3`);
      await afterwards?.();
      if (isStep && !isWrong) await this.tell(...this.wishNow()); // not while that still goes on
    };
    if (!(await this.tellDeed(!isWrong, this.row(id ?? 0)?.errorTips ?? '', tellIt))) return;
    if (id !== undefined && part >= of && !isWrong) this.finishCurStep();
    else if (this.state === 'checkWin') this.state = 'waitTouch';
  }

  /** Where several deeds do a step, its tip tells them in the order of `boxes`: each has a thing or a place of its own. */
  protected override placeInTip({ id, of, onto }: Deed<NodeName<S>>, { name }: Node): number | undefined {
    const deeds = id === undefined ? undefined : deedsIn(this.row(id)?.tips ?? '').length;
    if (!of || of !== deeds) return undefined;
    const boxes = Object.entries(this.boxes) as [string, HandlingRow<string, Deed>][];
    const things = boxes.filter(([, box]) => usesOf<string, Deed>(box).some(deed => deed.id === id));
    if (things.length === of) return things.findIndex(([thing]) => thing === name);
    const uses = things.flatMap(([, box]) => usesOf<string, Deed>(box)).filter(deed => deed.id === id);
    return uses.length === of ? uses.findIndex(deed => deed.onto === onto) : undefined;
  }

  /** The line "no_2" about the step that is missing goes before "not_3" about the one that was tried. */
  protected override lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    const first = `no_${before[0]}`;
    return this.table.lines?.[first] ? first : super.lineForEarly(step, before);
  }

  // ---- steps -------------------------------------------------------------------------------------

  /** Counts a step that is done. The last one ends the play. */
  protected finishCurStep(): void {
    this.state = 'checkWin';
    this.curStep++;
    if (this.curStep < this.stepCount) this.state = 'waitTouch';
    else this.finish();
  }

  protected override winAnim(): Promise<void> {
    return this.suc(0);
  }

  // ---- tips --------------------------------------------------------------------------------------

  protected initNewTips(): void {
    this.dealtRows = this.dealtRows.length > 0 ? this.dealtRows : this.rows;
    this.setTips(this.dealtRows);
  }

  /** A step that the player took back is the next one to do. */
  protected tipsBack(id: TipId): void {
    this.tipHelper!.undo(id);
  }

  // ---- maps --------------------------------------------------------------------------------------

  /** Puts somebody on another map. He keeps his looks. */
  protected enter(name: NodeName<S>, map: NodeName<S>, [x, y]: readonly [number, number]): void {
    this.at(name).setParent(this.at(map));
    Object.assign(this.at(name), { x, y, zIndex: 0 });
  }
}
