import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-30316.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const NOODLES = 1;
const CHILI = 15;
/** By the spoons of chili in the bowl. */
const HOT = ['不辣', '微辣', '中辣', '特辣'];
const TOPPINGS = [6, 7, 10];
const SECONDS = 15;
const TICK = 0.1;
const DEGREES = 20;
/** The pot over the bowl. */
const POURS = { x: -70, y: -40, angle: -75 };
const POUR_SECONDS = 0.5;
/** The cook warns when so many of them are left. */
const LAST_SECONDS = 5;

/**
 * First the noodles, then while they cook what is cooked with them, and
 * in the bowl what lies on top. Only chili goes in again and again.
 */
export default class Level30316 extends VisitorLevelBase<typeof scene> {
  protected override readonly loses = { at: 'end' } as const;
  protected override readonly orders = [
    [15, 17, 5, 11, 4],
    [15, 15, 15, 17, 5, 11, 10],
    [5, 4, 10],
    [15, 15, 17, 5, 11, 4, 3, 10, 6, 7],
    [15, 3, 4, 5, 11, 12, 13, 14, 17, 18],
  ];
  pot: 'empty' | 'cooks' | 'poured' = 'empty';
  /** All is in the pot, and somebody has asked what to do: then the clock runs ten times as fast. */
  protected isWaiting = false;

  protected override canAdd(food: number): boolean {
    if (food === NOODLES) return this.pot === 'empty';
    if (food === CHILI) return this.pot === 'poured';
    return this.pot === (TOPPINGS.includes(food) ? 'poured' : 'cooks') && !this.inBowl.includes(food);
  }
  protected override get isReady(): boolean {
    return this.pot === 'poured';
  }

  protected override add(food: number, card: NodeName<typeof scene>): void {
    if (food !== NOODLES) {
      super.add(food, card);
      if (food === CHILI) this.#tellHot();
      this.setShown(`pot_${food}`, true);
      if (this.pot === 'cooks') this.setShown(`in_${food}`, false); // not before it is poured
      const count = (foods: readonly number[] = []) => foods.filter(one => one === food).length;
      if (count(this.inBowl) > count(this.orders[this.curStep])) this.remark('extra');
      return;
    }
    this.putBack(card);
    this.#cook();
  }

  #tellHot(): void {
    const spoons = this.inBowl.filter(food => food === CHILI).length;
    this.setText(`count_${CHILI}`, HOT[Math.min(spoons, HOT.length - 1)]!);
  }

  async #cook(): Promise<void> {
    this.pot = 'cooks';
    this.isWaiting = false;
    this.show('timer', 'steam');
    this.setShown('fen', true);
    const hand = this.named('second');
    hand.angle = 0;
    for (let i = 0; i < SECONDS; i++) {
      if (i === SECONDS - LAST_SECONDS && this.#lacksGreens) this.remark('soon');
      tween(hand)
        .to(TICK, { angle: hand.angle - DEGREES })
        .start();
      await this.wait(this.isWaiting ? TICK : 1);
    }
    this.hide('timer', 'steam');
    this.state = 'checkWin';
    const { x, y, angle } = this.at('zhufen');
    await this.glide('zhufen', POURS, POUR_SECONDS);
    for (const food of this.at('zhufen').children) food.active = false;
    this.pot = 'poured';
    for (const food of [NOODLES, ...this.inBowl]) this.setShown(`in_${food}`, true);
    this.#tellHot();
    await this.glide('zhufen', { x, y, angle }, POUR_SECONDS);
    this.state = 'waitTouch';
    this.ask();
    if (this.#lacksGreens) this.remark('lacks');
  }

  /** What the guest who is here has ordered, and what is not in yet. */
  get #missing(): readonly number[] {
    const missing = [...(this.orders[this.curStep] ?? [])];
    for (const food of this.inBowl) if (missing.includes(food)) missing.splice(missing.indexOf(food), 1);
    return missing;
  }
  /** … of what has to be cooked with the noodles. */
  get #lacksGreens(): boolean {
    return this.#missing.some(food => food !== CHILI && !TOPPINGS.includes(food));
  }

  /** Whoever takes the bowl too early hears of it before the guest does. */
  protected override boxOf(node: Node): Handling<NodeName<typeof scene>> {
    const lifted = () => {
      if (this.#missing.length > 0) this.remark(this.pot === 'poured' && this.#lacksGreens ? 'lacks' : 'check');
    };
    const box = super.boxOf(node);
    return node.name === 'bowl' ? { ...box, lifted } : box;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    return this.pot === 'empty' ? this.wayWith(`food_${NOODLES}` as NodeName<typeof scene>) : super.wayTo(step);
  }
  protected override get extraTip() {
    const way = this.pot === 'poured' ? this.wayTo(this.curStep + 1) : undefined;
    return way?.thing.name === 'bowl' ? { ...way, tip: '拖动碗给客人' } : undefined;
  }
  override func_getTips(): string {
    this.isWaiting = this.pot === 'cooks' && !this.wayTo(this.curStep + 1);
    if (this.tipHelper?.isFailTips) return super.func_getTips();
    return this.isWaiting ? '都下锅了，等粉煮好' : super.func_getTips();
  }
  /** Noodles in, greens in, and the rest when it has been poured. */
  override doneInTip(): number {
    return ['empty', 'cooks', 'poured'].indexOf(this.pot);
  }

  /** No order covers the count. */
  override get overhead(): readonly Node[] {
    return [...super.overhead, this.named('progressText')];
  }

  /** Whatever else is said, the order comes back. */
  override update(seconds: number): void {
    super.update(seconds);
    const isSeen = (bubble: Node) => bubble.active && bubble.opacity > 0;
    if (this.state !== 'waitTouch' || this.isSpeaking) return;
    if (![this.named('msg'), ...this.named('talk').children].some(isSeen)) this.ask();
  }

  /** The cook's advice is the line of what the pot is doing. */
  override remark(line: string, about?: Node): void {
    super.remark(line === 'early' && this.pot !== 'empty' ? this.pot : line, about);
  }

  /** Says why a food can't go in now. */
  override refuse(thing: Node | undefined, at: Point): void {
    const [, card] = [...this.dict].find(([name, node]) => name.startsWith('food_') && thing?.isWithin(node)) ?? [];
    const food = Number(card?.name.replace('food_', ''));
    if (!food || this.pot === 'empty') super.refuse(thing, at);
    else if (this.inBowl.includes(food) || food === NOODLES) this.remark('inside');
    else this.remark(this.pot === 'cooks' ? 'later' : 'cooked');
  }

  protected override react(id: number): Promise<void> {
    this.pot = 'empty';
    this.setShown('in_1', false);
    this.setText(`count_${CHILI}`, '');
    return super.react(id);
  }
}
