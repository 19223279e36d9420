import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { LineName, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';
import { fillCard, showPicture } from '../../stagecraft/pictures.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { Change, WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** 1 to 3 are the things of a step, 4 is what two of them make. */
const ITEMS = [1, 2, 3, 4] as const;
export type Item = (typeof ITEMS)[number];

/** The effect of a thing on the role. */
export interface Outcome<Slots extends string = string> extends Change<Slots> {
  readonly wrong?: true;
  /** Of several outcomes the first one that is so counts. */
  readonly when?: () => boolean;
  readonly does?: () => void;
}
type Outcomes<Slots extends string> = {
  readonly [item in Item]?: Outcome<Slots> | readonly Outcome<Slots>[];
} & {
  /** Slots that go, whatever is chosen. */
  readonly any?: Change<Slots>;
};

/** The things of a step by their names, and what the two of `of` make together; without `of` a thing of the scene does. */
export interface BarRow {
  readonly id: string;
  readonly names: readonly [string, string, string];
  readonly combination?: string;
  readonly of?: readonly [Item, Item];
}

export interface BarTable extends StepTable {
  readonly levelConfig: readonly BarRow[];
}

const POP = { grows: 0.3, stays: 0.3, shrinks: 0.3 } as const;
const ENDING_SECONDS = 2;

/**
 * Somebody is made over in steps. Each step offers three things on a bar, and some can be put together first. Whatever
 * is chosen is done to the role; other things lie about in the scene and have their own gestures.
 */
export abstract class ItemBarLevelBase<S extends Scene, Role extends NodeName<S>> extends NamedGestureLevelBase<S> {
  declare protected readonly table: BarTable;
  protected abstract readonly role: Role;
  protected abstract readonly outcomes: readonly Outcomes<SlotsOf<S, Role>>[];
  protected override readonly loses: Losing = { at: 'end', back: 'first', tells: 'last' };
  protected override get offer() {
    return '点击复活按钮，即可回到首次操作失误的时候';
  }

  protected override initAllEvent(): void {
    super.initAllEvent();
    for (const slot of this.slots) this.addBox(slot);
  }
  protected override isCarried(thing: Node): boolean {
    return this.slots.includes(thing) || super.isCarried(thing);
  }

  /** The opening of most: somebody says why, and the bar comes. */
  protected async startGame(): Promise<void> {
    this.at(this.role).opacity = 255;
    await this.speak('10005' as LineName<S>);
    this.openBar();
  }

  // ---- the bar -----------------------------------------------------------------------------------

  protected get slots(): readonly Node[] {
    return ITEMS.map(item => this.getItem(item));
  }
  protected get barRow(): BarRow {
    return this.getLevelData(this.table.levelConfig, this.curStep + 1);
  }

  protected openBar(): void {
    this.updateItemList();
    this.named('itemList').active = true;
    this.state = 'waitTouch';
  }

  protected updateItemList(): void {
    const { names } = this.barRow;
    for (const [i, slot] of this.slots.entries()) {
      const name = names[i];
      Object.assign(slot, this.homeOf(slot), { scale: 1, active: name !== undefined });
      if (name) fillCard(slot, name, this.pictureOf(ITEMS[i]!));
    }
  }

  /** The store holds the pictures of all steps, three for each. */
  protected pictureOf(item: Item): Node {
    const number = this.curStep * 3 + item;
    return this.named('model').child(`i${number}${item === 4 ? 'a' : ''}`)!;
  }

  /** The slot where a thing of this step lies. */
  protected getItem(item: Item): Node {
    return this.named(`slot${item}`);
  }

  /** Let go on its partner a thing is put together with it; anywhere else it is chosen. */
  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const item = ITEMS.find(one => this.getItem(one) === thing);
    if (!item || this.isComplete) return super.boxOf(thing);
    const of: readonly Item[] = this.barRow.of ?? [];
    const partners = of.includes(item) ? of.filter(one => one !== item) : [];
    const joins = partners.map(one => ({
      onto: this.getItem(one).name as NodeName<S>,
      does: () => this.combine(...of),
    }));
    const choice = { tap: Number.POSITIVE_INFINITY, stays: true, does: () => this.clickItem(item) } as const;
    return { uses: [...joins, choice], follows: by => (of.length > 0 ? by : undefined) };
  }

  /** However a finger leaves it, a thing is chosen. */
  override gestureOn(thing: Node): Gesture | undefined {
    return this.slots.includes(thing) ? undefined : super.gestureOn(thing);
  }

  /** Some things are gone, and what they make lies in the place of the first. */
  protected combine(...items: readonly Item[]): void {
    for (const item of items) this.getItem(item).active = false;
    const made = this.getItem(4);
    Object.assign(made, this.homeOf(this.getItem(items[0]!)), { active: true, scale: 0.6 });
    fillCard(made, this.barRow.combination!, this.pictureOf(4));
    tween(made).to(0.3, { scale: 1 }, 'backOut').start();
  }

  // ---- the choice --------------------------------------------------------------------------------

  /** So many choices are made. */
  chosen = 0;
  protected override get isComplete(): boolean {
    return this.chosen === this.outcomes.length;
  }
  protected async clickItem(item: Item): Promise<void> {
    const step = this.curStep;
    this.state = 'checkWin';
    const outcome = this.#outcomeOf(item)!;
    this.saveDeed();
    this.chosen = step + 1;
    if (outcome.wrong) this.wrong(this.#tipOf(step));
    else this.tipsDelete(this.#tipOf(step));
    this.named('itemList').active = false;
    await this.#popUp(this.pictureOf(item));
    this.change(this.role, outcome);
    this.change(this.role, this.outcomes[step]!.any ?? {});
    outcome.does?.();
    this.verdict(!outcome.wrong, this.getItem(item));
    await this.speak(`${step + 1}0${item}` as LineName<S>);
    this.nextStep();
  }

  #outcomeOf(item: Item): Outcome<SlotsOf<S, Role>> | undefined {
    return [this.outcomes[this.curStep]![item] ?? []].flat().find(({ when }) => when?.() !== false);
  }

  /** The right thing is chosen, or put together first. */
  protected override wayTo(tip: TipId): WayTo | undefined {
    const isNow = this.curStep < this.outcomes.length && String(tip) === this.#tipOf(this.curStep);
    const right = isNow && ITEMS.find(item => this.#outcomeOf(item)?.wrong === undefined && this.#outcomeOf(item));
    if (!right) return super.wayTo(tip);
    if (this.getItem(right).live) return { thing: this.getItem(right), gesture: 'tap' };
    const [thing, onto] = this.barRow.of?.map(item => this.getItem(item)) ?? [];
    return thing ? { thing, gesture: 'carry', onto, before: 1 } : super.wayTo(tip);
  }

  /** The tips of the steps come last in the table. */
  #tipOf(step: number): string {
    return String(this.rows.at(step - this.outcomes.length)!.id);
  }

  /** The thing comes up large before it does its work. */
  async #popUp(thing: Node): Promise<void> {
    const shown = this.named('popUp');
    showPicture(shown, thing, thing.width, thing.height);
    Object.assign(shown, { active: true, scale: 0 });
    await tween(shown)
      .to(POP.grows, { scaleX: 2, scaleY: 2 }, 'backOut')
      .wait(POP.stays)
      .to(POP.shrinks, { scaleX: 0, scaleY: 0 })
      .set({ active: false })
      .start()
      .done();
  }

  protected async nextStep(): Promise<void> {
    this.curStep++;
    if (!this.isComplete) return this.openBar();
    await this.wait(ENDING_SECONDS);
    this.finish();
  }

  /** Things of the scene are no steps. */
  protected override finishCurStep(): void {
    this.state = 'waitTouch';
  }

  protected override resume(): void {
    super.resume();
    this.openBar();
  }
}
