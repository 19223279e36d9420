import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Box } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const FOOD = /^food_(\d+)$/;

/**
 * Guests come one after the other, and each wants a bowl with several things in it. A tap puts a thing into the bowl, and it
 * is seen there as "in_3", a second time as "in_3_2"; "count_3" says how often. What is in,
 * is in. The bowl goes to the guest. Whoever gets a wrong one says so and goes as well, and the end tells.
 */
export abstract class BowlLevelBase<S extends Scene = Scene> extends VisitorLevelBase<S> {
  /** What belongs into the bowl of each guest. */
  protected abstract readonly orders: readonly (readonly number[])[];
  protected override readonly loses: Losing = { at: 'end' };
  inBowl: number[] = [];
  /** The guest who is here has got something else. */
  isWronged = false;

  /** What the guest who is here still misses, and whether there is anything that he doesn't want. */
  #compare(): { readonly missing: readonly number[]; readonly isSpoilt: boolean } {
    const missing = [...(this.orders[this.curStep] ?? [])];
    let isSpoilt = false;
    for (const food of this.inBowl) {
      const at = missing.indexOf(food);
      if (at === -1) isSpoilt = true;
      else missing.splice(at, 1);
    }
    return { missing, isSpoilt };
  }
  get #isRight(): boolean {
    const { missing, isSpoilt } = this.#compare();
    return missing.length === 0 && !isSpoilt;
  }

  /** Whether a thing can go into the bowl now, and whether the bowl can be served. */
  protected canAdd(_food: number): boolean {
    return true;
  }
  protected get isReady(): boolean {
    return this.inBowl.length > 0;
  }

  protected override boxOf(node: Node): Box<NodeName<S>> {
    const food = Number(FOOD.exec(node.name)?.[1]);
    if (food) {
      const does = () => this.add(food, node.name as NodeName<S>);
      return { tap: 30, stays: true, when: () => this.canAdd(food), does };
    }
    if (node.name !== 'bowl') return super.boxOf(node);
    const serve = () => this.#serve();
    return { id: this.curStep + 1, onto: this.area, stays: true, when: () => this.isReady, does: serve };
  }

  protected add(food: number, card: NodeName<S>): void {
    this.putBack(card);
    this.inBowl.push(food);
    const count = this.inBowl.filter(one => one === food).length;
    this.setShown(count > 1 ? `in_${food}_${count}` : `in_${food}`, true);
    this.setText(`count_${food}`, `${count}`);
  }

  #empty(): void {
    this.putBack('bowl' as NodeName<S>);
    for (const food of this.inBowl) this.setText(`count_${food}`, '');
    this.inBowl.length = 0;
    for (const look of this.named('bowl').children) if (look.name.startsWith('in_')) look.active = false;
  }

  #serve(): void {
    this.isWronged = !this.#isRight;
    this.#empty();
  }

  protected override async react(id: number): Promise<void> {
    if (!this.isWronged) return super.react(id);
    this.isWronged = false;
    await this.mistake(`您的操作已失误，正确操作为：${this.row(id)!.tips}`, [`miss_${id}`]);
  }

  /** First what is missing, then the bowl. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== this.curStep + 1) return undefined;
    const { missing, isSpoilt } = this.#compare();
    const next = missing.find(food => this.canAdd(food));
    return this.wayWith((isSpoilt || next === undefined ? 'bowl' : `food_${next}`) as NodeName<S>);
  }
}
