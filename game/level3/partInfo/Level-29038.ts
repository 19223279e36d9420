import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import type { TipId } from '../ZcTipHelper.ts';
import type scene from './Level-29038.scene.ts';
import type { Bed, Cell, Sleeper } from './Level-29038.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** In the heap they are smaller than in bed. */
const [SMALL, HAND] = [0.55, 130];
type Person = `ren${number}`;
const numberOf = (person: Node) => Number(person.name.slice('ren'.length));

/** Eight shapes fill a bed. Whoever lies there can be moved again. */
export default class Level29038 extends PartInfoLevelBase<typeof scene> {
  protected override readonly partInfo = 8;
  /** Who lies where: the cell by which he is held. */
  readonly lying = new Map<number, Cell>();

  /** A finger takes hold of any part of a sleeper, and of nothing else of his box. */
  protected override init(): void {
    super.init();
    for (const id of this.partIds) {
      const person = this.at(`ren${id}` as Person);
      const holdsHead = person.holds.bind(person);
      person.holds = place => holdsHead(place) || this.#covers(person, place);
    }
  }
  #covers(person: Node, place: Point): boolean {
    const { x, y } = person.toLocal(place);
    const { cell } = this.#bed;
    return this.#sleeper(numberOf(person)).cells.some(
      ([column, row]) => column === Math.round(x / cell) && row === Math.round(-y / cell),
    );
  }

  get #bed(): Bed {
    return this.table.bed as Bed;
  }
  #sleeper(id: number): Sleeper {
    return (this.table.sleepers as readonly Sleeper[])[id - 1]!;
  }
  #cellsOf(id: number, [x, y]: Cell): readonly Cell[] {
    return this.#sleeper(id).cells.map(([column, row]) => [x + column, y + row] as const);
  }

  /** The cell under his head, if there is room for all of him. */
  #cellFor(person: Node): Cell | undefined {
    const { x, y, cell, columns, rows } = this.#bed;
    const held = [Math.floor((person.x - x) / cell), Math.floor((y - person.y) / cell)] as const;
    const id = numberOf(person);
    const taken = [...this.lying].filter(([other]) => other !== id).flatMap(([other, at]) => this.#cellsOf(other, at));
    const isFree = ([a, b]: Cell) =>
      a >= 0 && b >= 0 && a < columns && b < rows && !taken.some(([c, d]) => a === c && b === d);
    return this.#cellsOf(id, held).every(isFree) ? held : undefined;
  }

  protected override boxOf(node: Node): Box<NodeName<typeof scene>> {
    if (!/^ren\d+$/.test(node.name)) return super.boxOf(node);
    return {
      onto: 'chuang',
      within: 600,
      stays: true,
      when: () => this.#cellFor(node) !== undefined,
      does: () => this.#lieDown(node),
      lifted: () => this.#getUp(node),
      putBack: () => Object.assign(node, { scale: SMALL, width: HAND, height: HAND }),
    };
  }

  #getUp(person: Node) {
    person.scale = 1;
    if (this.lying.delete(numberOf(person))) this.#count();
  }

  #lieDown(person: Node) {
    const id = numberOf(person);
    const at = this.#cellFor(person)!;
    const { x, y, cell } = this.#bed;
    Object.assign(person, {
      x: x + (at[0] + 0.5) * cell,
      y: y - (at[1] + 0.5) * cell,
      zIndex: id,
      width: cell,
      height: cell,
    });
    this.lying.set(id, at);
    this.#count();
    if (this.lying.size < this.partIds.length) return void this.tell(`${id}`);
    this.state = 'over';
    this.winAnim();
  }

  /** The tips know who lies where he can stay. */
  #count() {
    this.completed.clear();
    for (const id of this.lying.keys()) this.completed.add(id);
    this.updateProgress();
    this.setTips(this.rows);
    for (const id of this.partIds) if (this.#isAtHome(id)) this.tipHelper!.delete(id);
  }
  #isAtHome(id: number): boolean {
    const [x, y] = this.#sleeper(id).lies;
    const at = this.lying.get(id);
    return at?.[0] === x && at[1] === y;
  }

  protected override wayTo(step: TipId): WayTo {
    const id = Number(step);
    const place = this.#cellsOf(id, this.#sleeper(id).lies);
    const others = [...this.lying].filter(([other]) => other !== id).flatMap(([other, at]) => this.#cellsOf(other, at));
    const isFree = place.every(([a, b]) => !others.some(([c, d]) => a === c && b === d));
    const [thing, onto] = [this.at(`ren${id}` as Person), this.at(`wei${id}`)];
    return { thing, gesture: 'carry', onto, isInSight: isFree };
  }
}
