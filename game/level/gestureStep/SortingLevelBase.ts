import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { random } from '../../../engine/random.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { ActsOf, LineName, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';
import { fillCard } from '../../stagecraft/pictures.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import type { Change, WayTo } from '../../stagecraft/ZovivLevelBase.ts';

export type Side = 'left' | 'right';

/** A thing of the queue: who should get it, and where it stays there. Without anybody it is a gesture that ends the story. */
export interface ItemRow extends TipRow {
  readonly name: string;
  readonly to?: Side;
  readonly rests?: { readonly at: readonly [x: number, y: number]; readonly size: number; readonly angle?: number };
}

/** How one of the two takes a thing, besides what they say. */
export interface Reaction<Acts extends string, Slots extends string> extends Change<Slots> {
  /** While they speak; otherwise they hold the thing. */
  readonly act?: Acts;
  /** Flung away instead of handed back. */
  readonly throws?: true;
  /** Worn while they speak; then it comes off and lies beside them. */
  readonly tries?: Change<Slots>;
  /** Plays the rest of it, before the next thing. */
  readonly does?: () => void | Promise<void>;
}
type Taker<S> = {
  readonly left: Reaction<ActsOf<S, 'leftSpine1' & NodeName<S>>, SlotsOf<S, 'leftSpine1' & NodeName<S>>>;
  readonly right: Reaction<ActsOf<S, 'rightSpine1' & NodeName<S>>, SlotsOf<S, 'rightSpine1' & NodeName<S>>>;
};

const POP_SECONDS = 0.3;
/** How high people hold what they have been given. */
const HANDS = 0.43;
/** Clothes that don't suit somebody lie between him and the queue. */
const ASIDE = { x: 150, y: -575, size: 90 } as const;

/**
 * Two people who have swapped lives, and things that come one by one: each belongs to one of the two. Whoever gets
 * the wrong one tries it all the same; the ending tells what came of it.
 */
export abstract class SortingLevelBase<S extends Scene = Scene> extends NamedGestureLevelBase<S> {
  /** Neighbouring things up to this one may come in either order. */
  protected readonly shuffledBelow: number = Number.POSITIVE_INFINITY;
  /** A play with a mistake ends after this step, otherwise when all things are given. */
  protected readonly faultCut: number | undefined = undefined;
  protected override readonly loses: Losing = { at: 'end', tells: 'last' };
  /** Changes that the things bring to those who get them, by their numbers. */
  protected readonly reactions: { readonly [item: number]: { readonly [side in Side]?: Taker<S>[side] } } = {};
  _curItem = 0;
  /** Things that somebody has got, right or wrong. */
  got = 0;

  /** From the opening to the two, side by side, and what they say to each other there. */
  protected async map1To2(...lines: LineName<S>[]): Promise<void> {
    await this.cut('map1', 'map2');
    await this.speak(...lines);
    this.begin();
  }
  protected abstract override winAnim(): Promise<void>;
  protected abstract override loseAnim(): Promise<void>;

  /** The things, and after them the gestures that end some stories. */
  override get rows(): readonly ItemRow[] {
    return super.rows as readonly ItemRow[];
  }
  get #things(): readonly ItemRow[] {
    return this.rows.filter(({ to }) => to);
  }

  /** The tips stand in the order in which the things come. */
  protected override initNewTips(): void {
    const rows = [...this.#things];
    for (let i = 1; i < rows.length && i < this.shuffledBelow; i += 2) {
      if (random() > 0.5) [rows[i - 1], rows[i]] = [rows[i]!, rows[i - 1]!];
    }
    this.dealtRows = [...rows, ...this.rows.slice(rows.length)];
    super.initNewTips();
  }

  protected async begin(): Promise<void> {
    this.state = 'checkWin';
    await this.showItem();
    this.state = 'waitTouch';
  }

  // ---- the queue ---------------------------------------------------------------------------------

  protected async showItem(): Promise<void> {
    this._curItem++;
    const row = this.dealtRows[this._curItem - 1] as ItemRow | undefined;
    if (!row?.to || (this.isLostInTheEnd && this._curItem > (this.faultCut ?? Number.POSITIVE_INFINITY))) return;
    const item = this.named(`move${row.id}`);
    const plate = this.named('itemPlate');
    plate.active = true;
    fillCard(plate, row.name);
    item.position = this.homeOf(item);
    item.active = true;
    item.scale = 0;
    await tween(item).to(POP_SECONDS, { scale: 1 }, 'backOut').start().done();
  }

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const row = this.dealtRows.find(({ id }) => thing.name === `move${id}`) as ItemRow | undefined;
    if (!row?.to) return super.boxOf(thing);
    const give = (side: Side, onto: string) =>
      ({
        ...{ onto: onto as NodeName<S>, stays: true as const },
        ...(row.to !== side && ({ harms: true } as const)), // let go between the two, it is for neither
        does: () => void this.#give(thing, row, side),
      }) as const;
    return { uses: [give('left', 'area1'), give('right', 'area2')] };
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const row = this.dealtRows.find(({ id }) => id === String(step)) as ItemRow | undefined;
    if (!row?.to) return super.wayTo(step);
    const thing = this.named(`move${row.id}`);
    return { thing, gesture: 'carry', onto: this.named(row.to === 'left' ? 'area1' : 'area2') };
  }

  async #give(thing: Node, row: ItemRow, side: Side): Promise<void> {
    const isRight = row.to === side;
    const who = `${side}Spine1` as NodeName<S>;
    const reaction = (this.reactions[Number(row.id)]?.[side] ?? {}) as Reaction<ActsOf<S, NodeName<S>>, string>;
    const dropped = thing.child('thing')!.worldPosition;
    thing.position = this.homeOf(thing); // a revive deals it again
    this.saveDeed();
    this.got++;
    if (isRight) this.tipsDelete(row.id);
    else this.wrong(row.id);
    this.state = 'checkWin';
    this.named('itemPlate').active = false;
    thing.active = false;
    const item = this.at(who).parent!.add(copy(thing.child('thing')!)); // only its picture stays there
    Object.assign(item, { active: true, worldPosition: dropped });
    tween(item)
      .to(0.15, this.#handsOf(this.at(who)))
      .start();
    const figure = this.at(who).get(Skeleton)!;
    const { look } = figure;
    if (reaction.tries) this.change(who, reaction.tries as Change<SlotsOf<S, NodeName<S>>>);
    item.active = !reaction.tries;
    this.playAnimation(who, reaction.act ?? ((reaction.tries ? 'daiji' : 'na') as ActsOf<S, NodeName<S>>));
    this.verdict(isRight, this.named(`${side}Name`));
    await this.speak(`${side}_${row.id}` as LineName<S>);
    this.change(who, reaction as Change<SlotsOf<S, NodeName<S>>>);
    if (reaction.tries) {
      figure.look = look;
      item.active = true;
      const { x, y, size } = ASIDE;
      const scale = size / Math.max(item.width, item.height);
      await tween(item)
        .to(POP_SECONDS, { x: side === 'left' ? -x : x, y, scale }, 'quadOut')
        .start()
        .done();
    } else if (reaction.throws) {
      this.playLevelSound('e2');
      this.#fly(item, { x: item.x + (side === 'left' ? -500 : 500), y: item.y + 300, angle: 360 });
      await this.playAnimation(who, 'diu' as ActsOf<S, NodeName<S>>, false);
    } else if (isRight && row.rests) {
      const { at, size, angle = 0 } = row.rests;
      tween(item)
        .to(POP_SECONDS, { x: at[0], y: at[1], angle, scale: size / Math.max(item.width, item.height) }, 'quadOut')
        .start();
    } else if (reaction.shows)
      item.destroy(); // it is worn or held now
    else this.#fly(item, { scale: 0 });
    await reaction.does?.();
    if (!isRight) await this.tellSpoilt();
    this.playAnimation(who, 'daiji' as ActsOf<S, NodeName<S>>);
    await this.showItem();
    this.finishCurStep();
  }

  #fly(item: Node, to: { x?: number; y?: number; angle?: number; scale?: number }): void {
    tween(item)
      .to(POP_SECONDS, to)
      .call(() => item.destroy())
      .start();
  }

  #handsOf(who: Node): Point {
    return { x: who.x, y: who.y + who.height * who.scaleY * HANDS };
  }

  // ---- endings -----------------------------------------------------------------------------------

  protected override get isComplete(): boolean {
    const isLost = this.isLostInTheEnd && this.got >= (this.faultCut ?? this.#things.length);
    return isLost || this.got + this.completed.size === this.rows.length;
  }
  protected override finishCurStep(): void {
    this.curStep++;
    if (this.isComplete) this.finish();
    else if (this.curStep === this.#things.length) this.finale();
    else this.state = 'waitTouch';
  }

  override suc(delay = 0): Promise<void> {
    this.setShown('shiningParticle', true);
    return super.suc(delay);
  }

  /** Everything has been given, and the gestures that end the story are left. */
  protected finale(): void | Promise<void> {
    this.state = 'waitTouch';
  }
}
