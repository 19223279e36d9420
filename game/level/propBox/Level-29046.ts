/*
 * Runs the restaurant as a chain of asynchronous scenes: a guest enters, the player fills the
 * tray, it is compared with his order, he leaves and the next one enters. curStep picks the guest,
 * his order and his lines, so it moves on only when the guest before has gone. `state` decides
 * whether a tap counts: 'waitTouch' lets it through, 'checkWin' holds it back while something
 * plays. A mistake doesn't break the chain; the level finishes after the seventh guest, who has a
 * second phase in which he can be tapped on his way out.
 */
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import { type LevelTable, type WayTo, ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29046.scene.ts';
import type { Order } from './Level-29046.scene.ts';

/**
 * The x where a guest stops to order, and the x where he is gone.
 */
const [COUNTER, DOOR] = [60, 620];
/**
 * Room for ten foods of 540 / 10 = 54 each.
 */
const [TRAY_WIDTH, IN_ROW] = [540, 10];
const COME_SECONDS = 0.25;
const LEAVE_SECONDS = 0.6;
/** The guest who doesn't pay takes his time. */
const SNEAK_SECONDS = 6;
const ACT_SECONDS = 0.1;

type Name = NodeName<typeof scene>;

/**
 * Seven guests order, one after the other. Foods are tapped onto the tray and off again, and OK serves it.
 * A wrong order is noted, and the next one comes; the last guest steals away, unless somebody catches him.
 */
export default class Level29046 extends ZovivLevelBase<typeof scene> {
  declare protected readonly table: LevelTable & {
    readonly rows: readonly TipRow[];
    readonly AnswerCfg: Readonly<Record<string, Order>>;
  };
  /**
   * 0 until the first guest comes; #order and #guest make sense from 1 on.
   */
  curStep = 0;
  /**
   * Same as IN_ROW: an eleventh food would lie beyond the end of the tray.
   */
  readonly maxClickNum = 10;
  readonly maxStep = 7;
  step7Flag = false;
  /** The last guest is on his way to the door. */
  isStealing = false;

  override onAssetLoadedAllFinishHandle(): void {
    this.state = 'init';
    this.setTips(this.#tips);
    for (const food of this.#foods) onClickEvent(food, () => this.#add(food.name));
    onClickEvent(this.named('showLayer'), touch => this.#takeOff(touch));
    onClickEvent(this.named('okBtn'), () => this.#serve());
    onClickEvent(this.named('touchArea'), () => this.#catch());
    this.#open();
  }
  async #open(): Promise<void> {
    await this.tell('start');
    this.#next();
  }

  get #tips(): readonly TipRow[] {
    return this.table.rows;
  }
  get #foods(): readonly Node[] {
    return this.named('propRoot').children;
  }
  get #order(): Order {
    return this.table.AnswerCfg[this.curStep]!;
  }
  get #tray(): readonly Node[] {
    return this.named('showLayer').children;
  }
  get #guest(): Name {
    return `role${this.curStep}` as Name;
  }
  #act(act: string): void {
    this.playAnimation(this.#guest, act as never);
  }

  // ---- guests ------------------------------------------------------------------------------------

  #next(): void {
    // Counted before the comparison: after the last guest 7 becomes 8, and the level is over.
    this.curStep++;
    if (this.curStep <= this.maxStep) this.#enter();
    else this.finish();
  }
  async #enter(): Promise<void> {
    // Taps are held back until he has ordered; only the button and the state together open the
    // tray.
    this.state = 'checkWin';
    this.show(this.#guest);
    this.#act('animation');
    await this.glide(this.#guest, { x: COUNTER }, COME_SECONDS);
    this.#act('animation2');
    await this.tell(`1_${this.curStep}`);
    this.show('okBtn');
    this.state = 'waitTouch';
  }
  /** His order stays to be read. */
  override isQuestion(line: string): boolean {
    return line.startsWith('1_');
  }
  #leave(seconds: number): Promise<void> {
    return tween(this.at(this.#guest)).to(seconds, { x: DOOR }).set({ active: false }).start().done();
  }
  async #pay(): Promise<void> {
    this.setText('price', `+${this.#order.price}元`);
    this.playLevelSound('money');
    await this.playFadeInAnim('moneyRoot');
    await this.wait(0.5);
    await this.playFadeOutAnim('moneyRoot');
  }

  // ---- the tray ----------------------------------------------------------------------------------

  /** Only one thing at a time. */
  #handle(act: () => void): void {
    this.playClickSound();
    this.answered();
    // A second tap within 0.1 s finds this state and is ignored.
    this.state = 'checkWin';
    act();
    this.after(ACT_SECONDS, () => void (this.state = 'waitTouch'));
  }
  #add(food: string): void {
    if (!this.#isServing) return;
    if (this.#tray.length >= this.maxClickNum) {
      this.playClickSound();
      this.tell('full');
      return;
    }
    this.#handle(() => {
      // The copy is given the food's name, which is what #compare counts by.
      const one = copy(this.named('iconSpriteNodes').child(food)!);
      this.named('showLayer').add(Object.assign(one, { name: food, active: true }));
      this.#arrange();
    });
  }
  #takeOff({ startAt }: Touch): void {
    const food = this.#tray.find(one => isAt(startAt, one));
    if (!food || !this.#isServing) return;
    this.#handle(() => {
      food.destroy();
      this.#arrange();
    });
  }
  #arrange(): void {
    // Destroyed foods are skipped, so the rest close the gap. Places are filled from the left: the
    // first is at (0 - 4.5) * 54 = -243, the tenth at 243.
    for (const [i, food] of this.#tray.filter(one => one.valid).entries())
      food.position = { x: (i - (IN_ROW - 1) / 2) * (TRAY_WIDTH / IN_ROW), y: 0 };
  }
  get #isServing(): boolean {
    // The button is asked too, since the state is also 'waitTouch' while the last guest sneaks
    // off, when nothing can be served.
    return this.state === 'waitTouch' && this.named('okBtn').active;
  }

  /** Foods that he misses, and whether there is one that he doesn't want. */
  #compare(): { readonly missing: string | undefined; readonly isSpoilt: boolean } {
    // Both can hold at once: for { fan: 1, yu: 1 } a tray with fan and tui misses yu and is spoilt
    // by tui. With two fan and one yu nothing is missing, yet it is spoilt.
    const { ans } = this.#order;
    const count = (food: string) => this.#tray.filter(({ name }) => name === food).length;
    return {
      missing: Object.keys(ans).find(food => count(food) < ans[food]!),
      isSpoilt: this.#tray.some(({ name }) => count(name) > (ans[name] ?? 0)),
    };
  }

  async #serve(): Promise<void> {
    if (!this.#isServing) return;
    const step = this.curStep;
    const { missing, isSpoilt } = this.#compare();
    const isRight = !missing && !isSpoilt;
    this.answered();
    this.playClickSound();
    this.saveDeed();
    this.state = 'checkWin';
    this.hide('okBtn');
    if (step < this.maxStep) this.tipHelper!.delete(step); // the last guest has still to be caught
    // Emptied only after the comparison, and over a copy of the list, as destroying may change the
    // list being walked.
    for (const food of [...this.#tray]) food.destroy();
    this.verdict(isRight, this.at(this.#guest));
    this.#act(isRight ? 'animation4' : 'animation3');
    if (!isRight) this.#fault(step);
    const line = `${isRight ? 2 : 3}_${step}`;
    // The last guest pays only if he is caught, in #catch.
    if (step < this.maxStep) await this.#pay();
    await this.tell(line);
    if (step < this.maxStep) {
      this.#act(isRight ? 'leaves' : 'storms');
      await this.#leave(LEAVE_SECONDS);
      this.#next();
    } else await this.#stealAway();
  }
  #fault(step: number): void {
    // Steps count from 1, rows from 0.
    this.mistake(this.#tips[step - 1]!.errorTips ?? '');
  }

  // ---- the last one ------------------------------------------------------------------------------

  async #stealAway(): Promise<void> {
    // Remembered for `resume`, which then starts the sneaking again rather than repeating his
    // order.
    this.isStealing = true;
    this.saveDeed();
    this.#act('sneaks');
    this.tell('away');
    this.hide('kitchen'); // there is nothing more to serve
    this.show('touchArea');
    this.state = 'waitTouch';
    await this.#leave(SNEAK_SECONDS);
    // Caught on the way: #catch does the rest, and going on here would call #next a second time.
    if (this.step7Flag) return;
    this.hide('touchArea');
    this.state = 'checkWin';
    this.#fault(this.maxStep);
    this.#next();
  }
  /** He has been caught. */
  protected override get isComplete(): boolean {
    return this.step7Flag;
  }
  async #catch(): Promise<void> {
    // The state is changed below before the first wait, so a second tap does nothing.
    if (this.state !== 'waitTouch') return;
    this.answered();
    this.step7Flag = true;
    this.tipHelper!.delete(this.maxStep);
    this.hide('touchArea');
    this.state = 'checkWin';
    // Otherwise the slow walk to the door would go on while he pleads, and compete with the quick
    // one below.
    this.at(this.#guest).stopTweens();
    this.#act('animation5');
    await this.tell('4_7');
    await this.#pay();
    await this.#leave(LEAVE_SECONDS);
    this.#next();
  }

  // ---- help --------------------------------------------------------------------------------------

  override gestureOn(thing: Node): Gesture | undefined {
    return this.#foods.includes(thing) || ['okBtn', 'touchArea'].includes(thing.name) ? 'tap' : undefined;
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    const tap = (thing: Node | undefined): WayTo | undefined => thing && { thing, gesture: 'tap' };
    // Once he sneaks off, catching him is the only thing left, whatever step is asked for.
    if (this.named('touchArea').active) return { thing: this.named('touchArea'), gesture: 'tap' };
    if (Number(step) !== this.curStep || !this.#isServing) return undefined;
    const { missing, isSpoilt } = this.#compare();
    // What is too much comes off before anything is added: a food he doesn't want at all, or else
    // the first on the tray, as with three legs for the third guest.
    if (isSpoilt) return tap(this.#tray.find(({ name }) => !(name in this.#order.ans)) ?? this.#tray[0]);
    const next = missing ? beforehand(tap(this.named('propRoot').child(missing))) : tap(this.named('okBtn'));
    return this.curStep === this.maxStep ? beforehand(next) : next; // the last guest has to be caught as well
  }

  // ---- the end -----------------------------------------------------------------------------------

  /** Back to whoever was served wrong, or to the door. */
  protected override resume(): void {
    super.resume();
    if (this.isStealing) this.#stealAway();
    else this.tell(`1_${this.curStep}`);
  }
  /**
   * Success comes only after both lines; in the second the waitress notices the missing plant.
   */
  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2');
    return this.suc(0.5);
  }
}
