import { boxesMeet } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle, follow } from '../../common/LevelUtil.ts';
import type { LineName, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';
import { fillCard, showPicture } from '../../stagecraft/pictures.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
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
export type Outcomes<Slots extends string> = {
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

const PRESSED = 1.2;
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
  /** The things lie in another order each time. */
  protected readonly shuffles: boolean = false;
  protected override readonly loses: Losing = { at: 'end', back: 'first', tells: 'last' };
  protected override get offer() {
    return '点击复活按钮，即可回到首次操作失误的时候';
  }
  protected order: readonly Item[] = [1, 2, 3];

  protected override initAllEvent(): void {
    super.initAllEvent();
    for (const [i, slot] of this.slots.entries()) this.#listen(slot, i);
  }

  /** The opening of most: somebody says why, and the bar comes. */
  protected async startGame(): Promise<void> {
    this.at(this.role).opacity = 255;
    await this.speak('10005' as LineName<S>);
    this.openBar();
  }

  // ---- the bar -----------------------------------------------------------------------------------

  protected get slots(): readonly Node[] {
    return this.named('itemList').children;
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
    this.order = this.shuffles ? fisherYatesShuffle<Item>([1, 2, 3]) : [1, 2, 3];
    for (const [i, slot] of this.slots.entries()) {
      Object.assign(slot, this.homeOf(slot), { scale: 1, active: i < 3 });
      const item = this.order[i];
      if (item) fillCard(slot, names[item - 1]!, this.pictureOf(item));
    }
  }

  /** The store holds the pictures of all steps, three for each. */
  protected pictureOf(item: Item): Node {
    const number = this.curStep * 3 + item;
    return this.named('model').child(`i${number}${item === 4 ? 'a' : ''}`)!;
  }

  /** The slot where a thing of this step lies. */
  protected getItem(item: Item): Node {
    return this.slots[item === 4 ? 3 : this.order.indexOf(item)]!;
  }

  #listen(slot: Node, index: number): void {
    this.rememberHome(slot);
    const when = (act: (touch: Touch) => void) => (touch: Touch) => {
      touch.stop();
      if (this.state === 'waitTouch') act(touch);
    };
    const press = () => {
      this.playClickSound();
      tween(slot).to(0.1, { scale: PRESSED }).start();
    };
    const letGo = ({ lifted }: Touch) => {
      slot.stopTweens(); // a quick tap is over before the card is down
      slot.scale = 1;
      if (lifted) this.onTouchItemEnd(index === 3 ? 4 : this.order[index]!);
    };
    slot.on('touchStart', when(press), this);
    slot.on(
      'touchMove',
      when(touch => this.barRow.of && follow(slot, touch)),
      this,
    );
    slot.on('touchEnd', when(letGo), this);
    slot.on('touchCancel', when(letGo), this);
  }

  /** Let go on its partner a thing is put together with it; anywhere else it is chosen. */
  protected onTouchItemEnd(item: Item): void {
    const pair: readonly Item[] = this.barRow.of ?? [];
    const other = pair.includes(item) && pair.find(one => one !== item);
    const meets =
      other && this.getItem(other).active && boxesMeet(this.getItem(item).worldBox(), this.getItem(other).worldBox());
    if (meets) this.combine(...this.barRow.of!);
    else this.clickItem(item);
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
