/*
 * Runs a packing puzzle on a grid, with `lying` as the record of who is in the bed and at which
 * cell. While somebody is carried, each update turns his place into a cell and shows his outline
 * there, blue or red by #fits, the same test that decides when he is let go. Then #lieDown takes
 * him in, #getUp sends him from the bed to the shelf, or `back` notes a reason, which `refuse`
 * speaks afterwards. Both changes of `lying` end in #count, which rebuilds progress and tips from
 * it.
 */
import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { lower, raise } from '../../stagecraft/inHand.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29038.scene.ts';
import type { Bed, Cell, Sleeper } from './Level-29038.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/**
 * His place in FAMILY, counted from 1; the bubble di_talk belongs to his shui4.
 */
const BROTHER = 4;

/** On the shelf they are "ren1" …, in bed "shui1" …, and "pren1" … shows where they would lie. */
const numberOf = (person: Node) => Number(person.name.replace(/^\D+/, ''));

/** Twelve shapes have to fit into a bed. Whoever lies there can be moved again, or goes back to the shelf. */
export default class Level29038 extends PartInfoLevelBase<typeof scene> {
  /**
   * `declare` gives the inherited table a narrower type without creating a field that could
   * overwrite it. Both additions come from `data` in the scene.
   */
  declare protected readonly table: StepTable & { readonly bed: Bed; readonly sleepers: readonly Sleeper[] };
  /** The people in the bed, by their cells. */
  readonly lying = new Map<number, Cell>();
  /**
   * Either the ren from the shelf or the shui from the bed. #lieDown, #getUp and `back` clear it,
   * or the outline would stay on the bed.
   */
  #held: Fleeting<Node | undefined>;
  /** Why the last one couldn't lie where he was let go. */
  #reason: Fleeting<'crush' | 'edge' | undefined>;

  /** A finger takes hold of any part of a sleeper, and of nothing else of his box. */
  protected override init(): void {
    this.at('shelves').child('shelfCards')!.get(LongShelf)!.mix();
    super.init();
    for (const person of this.at('lying').children) person.holds = place => this.#covers(person, place);
  }
  /**
   * Finds the cell of his shape under the finger, since a shape can have gaps. With 'O##/#.#' and
   * its middle at 61, -30, a touch at 0, -30 gives cell 1, 1, which is not his, so he is not taken
   * hold of.
   */
  #covers(person: Node, place: Point): boolean {
    const { cells, middle } = this.#sleeper(numberOf(person));
    const { x, y } = person.toLocal(place);
    const [width, height] = this.#bed.cell;
    const [column, row] = [Math.round((x + middle[0]) / width), Math.round(-(y + middle[1]) / height)];
    return cells.some(([a, b]) => a === column && b === row);
  }

  // ---- the bed -----------------------------------------------------------------------------------

  get #bed(): Bed {
    return this.table.bed;
  }
  #sleeper(id: number): Sleeper {
    return this.table.sleepers[id - 1]!;
  }
  /**
   * The cell given is where his own 0, 0 goes: the cat, number 12, at 7, 0 takes columns 7 to 9.
   */
  #cellsOf(id: number, [x, y]: Cell): readonly Cell[] {
    return this.#sleeper(id).cells.map(([column, row]) => [x + column, y + row] as const);
  }

  /** Where somebody would lie if he were let go now. */
  #cellUnder(person: Node): Cell {
    // Undoes #placeOf and snaps to the nearest cell: the dog with his middle at 183, -158 gives
    // 7.5 - 0.5 = 7 and 6.5 - 0.5 = 6. The result can lie outside the bed, so callers have to
    // check it.
    const { x, y, cell } = this.#bed;
    const { middle } = this.#sleeper(numberOf(person));
    const at = this.named('game').toLocal(person.worldMiddle);
    return [Math.round((at.x - middle[0] - x) / cell[0] - 0.5), Math.round((y - at.y + middle[1]) / cell[1] - 0.5)];
  }
  #placeOf(id: number, [column, row]: Cell): Point {
    const { x, y, cell } = this.#bed;
    const { middle } = this.#sleeper(id);
    return { x: x + (column + 0.5) * cell[0] + middle[0], y: y - (row + 0.5) * cell[1] + middle[1] };
  }
  #isInside(id: number, at: Cell): boolean {
    const { columns, rows } = this.#bed;
    return this.#cellsOf(id, at).every(([x, y]) => x >= 0 && y >= 0 && x < columns && y < rows);
  }
  /**
   * He keeps his entry in `lying` while he is carried, so he is left out here; otherwise his own
   * old cells would stop him from moving over by one.
   */
  #fits(id: number, at: Cell): boolean {
    const others = [...this.lying]
      .filter(([other]) => other !== id)
      .flatMap(([other, cell]) => this.#cellsOf(other, cell));
    const isFree = ([x, y]: Cell) => !others.some(([a, b]) => a === x && b === y);
    return this.#isInside(id, at) && this.#cellsOf(id, at).every(isFree);
  }

  // ---- the hand ----------------------------------------------------------------------------------

  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const [, kind] = /^(ren|shui)\d+$/.exec(node.name) ?? [];
    if (!kind) return super.boxOf(node);
    const id = numberOf(node);
    // A function, because the cell counts at the moment he is let go, not when the box is
    // described.
    const here = () => this.#cellUnder(node);
    const isLying = kind === 'shui';
    const inBed = { onto: 'chuang', within: 2000 } as const;
    // The two conditions exclude each other, as #fits includes #isInside. Somebody who would lie
    // on others meets neither, nor does one from the shelf who sticks out of the bed.
    return {
      uses: [
        { ...inBed, stays: true, when: () => this.#fits(id, here()), does: () => this.#lieDown(id, here()) },
        ...(isLying ? [{ ...inBed, when: () => !this.#isInside(id, here()), does: () => this.#getUp(id) }] : []),
      ],
      lifted: () => {
        this.#held = node;
      },
    };
  }

  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    for (const outline of this.at('previews').children) {
      const id = numberOf(outline);
      // Compared by number, since the one held is ren4 or shui4 and the outline pren4.
      const held = this.#held && numberOf(this.#held) === id ? this.#held : undefined;
      const cell = held && this.#cellUnder(held);
      const { columns, rows } = this.#bed;
      // Reaches beyond the bed, so that sticking out shows in red: rows -1 to 7 count, but further
      // down, towards the shelf, there is no outline.
      outline.active = cell !== undefined && Math.abs(cell[0]) <= columns && cell[1] >= -1 && cell[1] < rows;
      if (!outline.active) {
        lower(outline);
        continue;
      }
      raise(outline); // over the one in the hand
      outline.position = this.#placeOf(id, cell!);
      const fits = this.#fits(id, cell!);
      outline.child('fits')!.active = fits;
      outline.child('clashes')!.active = !fits;
    }
  }

  protected override back(person: Node): void {
    const id = numberOf(person);
    // Has to be read before super.back() can move him.
    const at = this.#cellUnder(person);
    // Still as the last update left it. If it showed, he was meant for the bed and a reason is
    // due; over the shelf there is none.
    const isOnBed = this.at(`pren${id}`).active;
    this.#reason = isOnBed ? (this.#isInside(id, at) ? 'crush' : 'edge') : undefined;
    this.#held = undefined;
    super.back(person);
  }
  override refuse(thing: Node | undefined, at: Point): void {
    if (this.#reason) this.remark(this.#reason);
    else super.refuse(thing, at);
    // Spoken once, or the next refusal would repeat it.
    this.#reason = undefined;
  }

  #lieDown(id: number, at: Cell): void {
    this.#held = undefined;
    // Asked before `set`, after which he is in the map anyway. Whoever just moves over doesn't
    // speak again, but one who comes back from the shelf does.
    const isNew = !this.lying.has(id);
    this.lying.set(id, at);
    this.hide(`ren${id}`);
    this.moveHome(this.named(`shui${id}`), this.#placeOf(id, at));
    this.#count();
    if (isNew) this.tell(`${id}`);
    if (this.lying.size < this.partIds.length) return;
    this.state = 'over';
    this.#findBrother();
    this.finish();
  }
  /** He speaks last, wherever he lies. */
  #findBrother(): void {
    // The first cell is the head's. From 3, 4 his is at 4, 4, and the bubble goes to -67.1, 16.
    const [column, row] = this.#cellsOf(BROTHER, this.lying.get(BROTHER)!)[0]!;
    const { x, y, cell } = this.#bed;
    this.at('di_talk').position = { x: x + (column + 0.4) * cell[0], y: y - (row + 0.1) * cell[1] };
  }
  #getUp(id: number): void {
    this.#held = undefined;
    this.lying.delete(id);
    this.putBack(`ren${id}`);
    this.#count();
  }

  /** The tips know who lies where he can stay. */
  #count() {
    // Built anew, because here a step can be undone and whoever got up must no longer count.
    this.completed.clear();
    for (const id of this.lying.keys()) this.completed.add(id);
    this.showProgress();
    this.setTips(this.rows);
    // One who lies elsewhere counts as progress but keeps his tip, since others may need his
    // cells.
    for (const id of this.partIds) if (this.#isAtHome(id)) this.tipHelper!.delete(id);
  }
  #isAtHome(id: number): boolean {
    const [x, y] = this.#sleeper(id).lies;
    const at = this.lying.get(id);
    // For somebody who isn't in bed the first comparison fails, so at[1] is not read.
    return at?.[0] === x && at[1] === y;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const id = Number(step);
    // No way home while somebody else lies on any of his cells.
    if (!this.#fits(id, this.#sleeper(id).lies)) return undefined;
    const thing = this.at(this.lying.has(id) ? `shui${id}` : `ren${id}`);
    return { thing, gesture: 'carry', onto: this.at(`wei${id}`) };
  }
  /** Somebody gets up where those who lie wrongly leave no room for anybody. */
  protected override get extraTip() {
    const rest = this.partIds.filter(id => !this.#isAtHome(id));
    const id = rest.find(one => this.lying.has(one));
    // As soon as one of them can go home, wayTo has a tip for him. This is for the case where none
    // can, as when two lie on each other's cells.
    if (id === undefined || rest.some(one => this.#fits(one, this.#sleeper(one).lies))) return undefined;
    const onto = this.at('shelves').child('shelfCards')!;
    // Turns the words for going to bed into those for leaving it; replace() changes nothing if the
    // phrase isn't in the tip.
    const tip = this.row(id)!.tips!.replace('到炕上', '下炕');
    return { tip, thing: this.at(`shui${id}`), gesture: 'carry', onto } as const;
  }
}
