import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const FOOD = /^food_(\d+)$/;

/**
 * Guests come one after the other, and each wants a bowl with several things in it. A thing goes into the bowl by a tap or
 * by hand, and is seen there as "in_3", a second time as "in_3_2". The bowl goes to the guest; a tap empties it. A wrong bowl
 * costs a heart.
 */
export abstract class BowlLevelBase<S extends Scene = Scene> extends VisitorLevelBase<S> {
  /** What belongs into the bowl of each guest. */
  protected abstract readonly orders: readonly (readonly number[])[];
  /** The number of the row that tells of the loss. */
  protected abstract readonly trap: number;
  inBowl: number[] = [];

  /** What the guest who is here still misses, and whether there is anything that he doesn't want. */
  #compare(): { readonly missing: readonly number[]; readonly isSpoilt: boolean } {
    const missing = [...(this.orders[this._curStep] ?? [])];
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

  protected override boxOf(node: Node): Box<NodeName<S>> {
    const food = Number(FOOD.exec(node.name)?.[1]);
    if (food) {
      const add = { stays: true, does: () => this.#add(food, node.name as NodeName<S>) } as const;
      return {
        uses: [
          { ...add, onto: 'bowl' as NodeName<S> },
          { ...add, tap: 30 },
        ],
      };
    }
    if (node.name !== 'bowl') return super.boxOf(node);
    const given = { onto: this.area, stays: true } as const;
    const isFull = () => this.inBowl.length > 0;
    return {
      uses: [
        { ...given, id: this._curStep + 1, when: () => this.#isRight, does: () => this.#empty() },
        { ...given, when: isFull, does: () => this.#miss() },
        { tap: 30, stays: true, when: isFull, does: () => this.#empty() },
      ],
    };
  }

  #add(food: number, card: NodeName<S>): void {
    this.putBack(card);
    this.inBowl.push(food);
    const count = this.inBowl.filter(one => one === food).length;
    this.setShown(count > 1 ? `in_${food}_${count}` : `in_${food}`, true);
  }

  #empty(): void {
    this.putBack('bowl' as NodeName<S>);
    this.inBowl.length = 0;
    for (const look of this.named('bowl').children) if (look.name.startsWith('in_')) look.active = false;
  }

  async #miss(): Promise<void> {
    this.#empty(); // a revive leads back to an empty bowl
    this.saveDeed();
    const { errorTips } = this.row(this.trap)!;
    await this.breakHeart(`miss_${this._curStep + 1}`, errorTips, () => this.calmDown());
  }

  protected override used(use: Parameters<VisitorLevelBase<S>['used']>[0]): void {
    if (this.state !== 'over') super.used(use);
  }

  /** First what is missing, then the bowl. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== this._curStep + 1) return undefined;
    const { missing, isSpoilt } = this.#compare();
    return this.wayWith((isSpoilt || missing.length === 0 ? 'bowl' : `food_${missing[0]}`) as NodeName<S>);
  }
}
