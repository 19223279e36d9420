import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const FOOD = /^food_(\d+)$/;

/**
 * Guests come one after the other, and each wants a bowl with several things in it. A thing goes into the bowl by a tap or
 * by hand, and is seen there as "in_3", a second time as "in_3_2". The bowl goes to the guest; a tap empties it. Whoever gets a
 * wrong one says so and goes as well, and the end tells.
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
        { ...given, id: this._curStep + 1, when: isFull, does: () => this.#serve() },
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
    if (Number(step) !== this._curStep + 1) return undefined;
    const { missing, isSpoilt } = this.#compare();
    return this.wayWith((isSpoilt || missing.length === 0 ? 'bowl' : `food_${missing[0]}`) as NodeName<S>);
  }
}
