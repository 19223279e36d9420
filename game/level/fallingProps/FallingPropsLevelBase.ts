import { boxesMeet } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { getRandomValueInArray, onClickEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import { Taps } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import { gives, onSign } from './gives.ts';

export type Side = 'left' | 'middle' | 'right';

/** Something that comes: a thing to catch or to avoid, or a sign whose side the player chooses by where the role stands. */
export interface PropRecord {
  readonly type: 'good' | 'bad' | 'sign';
  /** Seconds since the one before. */
  readonly delayTime: number;
  /** The value that a thing adds when it is caught. */
  readonly value?: number;
  /** The gift of each side of a sign; nothing on those that are not named. */
  readonly gives?: { readonly [side in Side]?: string };
  /** The sides that are right. */
  readonly takes?: readonly Side[];
  /** An event: a node of the scene that comes in place of the plates. */
  readonly shows?: string;
  /** An event to be jumped over. Whoever does not takes what its middle gives. */
  readonly jump?: true;
  /** A part of the event that must be sent away by two taps before. */
  readonly dismiss?: string;
  /** Said when the sign comes, and when it gave something. */
  readonly warns?: string;
  readonly says?: string;
}

export interface FallingTable extends StepTable {
  readonly props: readonly PropRecord[];
  /** The tip after a loss. */
  readonly failTips: string;
}
interface Prop {
  readonly node: Node;
  readonly record: PropRecord;
}

/** How things come: along `axis` across the lanes, from far to the role, and out of sight. */
interface Flight {
  readonly lanes: readonly [number, number, number];
  readonly from: number;
  readonly to: number;
  readonly out: number;
  readonly seconds: number;
  readonly outSeconds: number;
}

const FAR_SCALE = 0.3;
const JUMP_REACH = 60;
const JUMP_HEIGHT = 190;
const DOUBLE_TAP_SECONDS = 0.6;
const TITLE_FADES = 0.4;
const LEGEND = { staysFor: 0.6, fades: 0.3 } as const;
const OTHER_SIDE = 165;
const GOOD = '#2fb36f';
const BAD = '#f23d55';

/**
 * Things come down three lanes, and the role is steered to catch the good ones; signs change the value by the side on
 * which the role stands. The value shows in how the role looks. Play always goes on to its end; the first mistake decides
 * how that will be.
 */
export abstract class FallingPropsLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: FallingTable;
  override readonly showsHow = false;
  protected override readonly startsDark = true;
  protected override readonly loses: Losing = { at: 'end' };
  /** The role is steered sideways; "y" where things come from the right and it moves up and down. */
  protected readonly axis: 'x' | 'y' = 'x';
  protected readonly flight: Flight = {
    lanes: [-140.66, 0, 147],
    from: 800,
    to: 105,
    out: -854.267,
    seconds: 2.5,
    outSeconds: 0.8,
  };
  /** How far the role can go. */
  protected readonly edges: readonly [from: number, to: number] = [-260, 260];
  /** Between these the role stands in the middle. */
  protected readonly middle: readonly [from: number, to: number] = [-70, 70];
  /** The values from which on the role has its next look. */
  protected abstract readonly stages: readonly number[];
  /** So much further to the left and to the right good things are caught, where others walk beside the role. */
  protected readonly helps: readonly [left: number, right: number] = [0, 0];

  currentWeight = 0;
  /** The tip of the next event. */
  currentStepTips = 1;
  protected readonly djNodeList = new Set<Prop>();
  /** Jumps count only while something comes that must be jumped over. */
  protected isCanJump = false;
  protected isNvJump = false;
  #baseline: Fleeting<number | undefined>;
  protected isGone = false;

  protected get PlayConfig(): readonly PropRecord[] {
    return this.table.props;
  }

  // ---- scenes ------------------------------------------------------------------------------------

  override onLevelReady(): void {
    this.initTips();
    this.updateTZValue(0);
    this.named('nv_box').on('touchStart', () => this.answered(), this);
    this.named('nv_box').on('touchMove', (touch: Touch) => this.touchMoveEvent(touch), this);
    this.#play();
  }

  async #play(): Promise<void> {
    await this.uncover();
    await this.initS1();
    this.state = 'waitTouch';
    await this.#firstSteering();
    this.#putLegendAway();
    this.#showTitle(false);
    await this.createDaoJu();
  }

  /** Shows what to catch, and a hand shows how. Nothing comes before the player has taken hold of the role. */
  #firstSteering(): Promise<void> {
    this.named('legend').active = true;
    this.#showSteering();
    return new Promise(goOn => this.named('nv_box').on('touchStart', goOn, this));
  }
  #showSteering(): void {
    this.guide({ thing: this.named('nv_box'), gesture: this.axis === 'x' ? 'sideways' : 'up' });
  }
  #putLegendAway(): void {
    const { staysFor, fades } = LEGEND;
    tween(this.named('legend')).wait(staysFor).to(fades, { opacity: 0 }).set({ active: false }).start();
  }

  /** The opening. */
  protected initS1(): Promise<void> {
    return this.tell('10001');
  }

  /** After the last sign: the scene that shows what has become of the role. */
  protected override async finish(): Promise<void> {
    if (this.state !== 'waitTouch') return;
    this.state = 'over';
    await this.showTransition(() => {
      this.named('s2').active = false;
      this.named('s3').active = true;
      this.#showTitle(true);
    });
    await this.initS3(!this.isLostInTheEnd);
    await super.finish();
  }

  /** What is said there. */
  protected initS3(isWon: boolean): Promise<void> {
    return this.tell(isWon ? '10003' : '10002');
  }
  protected override winAnim(): Promise<void> {
    return this.suc();
  }

  // ---- what comes --------------------------------------------------------------------------------

  protected async createDaoJu(): Promise<void> {
    for (const record of this.PlayConfig) {
      if (record.jump && record.warns) this.tell(record.warns); // it wants more than a place, and so more time
      await this.wait(record.delayTime);
      this.fasheDaoju(record);
    }
  }

  protected fasheDaoju(record: PropRecord): void {
    const { lanes, from, to, out, seconds, outSeconds } = this.flight;
    const [across, along] = this.axis === 'x' ? (['x', 'y'] as const) : (['y', 'x'] as const);
    const node = record.type === 'sign' ? this.#sign(record) : this.#thing(record.type);
    const prop = { node, record };
    this.djNodeList.add(prop);
    const lane = record.type === 'sign' ? lanes[1] : getRandomValueInArray(lanes);
    Object.assign(node, { [across]: lane, [along]: from, scale: FAR_SCALE, active: true });
    if (record.jump) this.#watchJump(true);
    if (record.warns && !record.jump) this.tell(record.warns);
    this.#markSide();
    tween(node)
      .to(seconds, { [along]: to, scaleX: 1, scaleY: 1 })
      .call(() => this.#arrive(prop))
      .to(outSeconds, { [along]: out })
      .call(() => this.#leave(prop))
      .start();
  }

  /** A good or a bad thing, whichever of its kind. */
  #thing(kind: 'good' | 'bad'): Node {
    return this.named('falls').add(copy(getRandomValueInArray(this.named(kind).children)));
  }

  #sign({ shows, dismiss, gives = {} }: PropRecord): Node {
    if (shows) {
      this.isGone = false;
      if (dismiss) this.#dismissable(this.named(dismiss));
      return this.named(shows);
    }
    const sign = this.named('falls').add(copy(this.named('daoju')));
    for (const side of ['left', 'right'] as const) {
      sign.find(`${side}_side/${side}_value`)!.get(Label)!.text = onSign(gives[side] ?? '0');
    }
    return sign;
  }

  #dismissable(guest: Node): void {
    const taps = new Taps();
    onClickEvent(guest, () => {
      if (!taps.isSecond(guest, DOUBLE_TAP_SECONDS)) return this.guide({ thing: guest, gesture: 'double' });
      guest.active = false;
      this.isGone = true;
      this.answered();
      this.playClickSound();
    });
  }

  /** All that comes would pass behind the title, and wants to be seen there. */
  #showTitle(isShown: boolean): void {
    if (this.axis === 'y') return;
    for (const name of ['titlePlate', 'title']) {
      const node = this.node.child(name);
      node?.stopTweens();
      if (node && isShown) node.opacity = 255;
      else if (node) tween(node).to(TITLE_FADES, { opacity: 0 }).start();
    }
  }

  #arrive(prop: Prop): void {
    if (prop.record.jump) this.#watchJump(false);
    if (prop.record.type === 'sign') this.#take(prop);
    else if (this.#isCaught(prop)) this.handleDaojuIntersects(prop);
  }

  /** A good thing that comes so far was missed: those that were caught are gone already. */
  #leave(prop: Prop): void {
    this.#remove(prop);
    if (prop.record.type !== 'good') return;
    this.#mistake('漏了');
    this.tellSpoilt();
  }

  #remove(prop: Prop): void {
    this.djNodeList.delete(prop);
    if (prop.record.shows) {
      prop.node.active = false;
      prop.node.stopTweens();
    } else prop.node.destroy();
  }

  #isCaught({ node, record }: Prop): boolean {
    if (record.type === 'sign') return false;
    const mouth = this.named('nv_boom_box').worldBox();
    const [left, right] = record.type === 'good' ? this.helps : [0, 0];
    const reach = { ...mouth, x: mouth.x - left, width: mouth.width + left + right };
    return boxesMeet(node.worldBox(), reach);
  }

  // ---- the role ----------------------------------------------------------------------------------

  protected touchMoveEvent(touch: Touch): void {
    if (this.state !== 'waitTouch') return;
    const role = this.named('nv_box');
    const [from, to] = this.edges;
    role[this.axis] = Math.max(from, Math.min(to, role[this.axis] + touch.delta[this.axis]));
    this.#markSide();
    const caught = [...this.djNodeList].find(prop => this.#isCaught(prop));
    if (caught) this.handleDaojuIntersects(caught);
    if (!this.isCanJump) return;
    this.#baseline ??= touch.at.y;
    if (touch.at.y - this.#baseline > JUMP_REACH && !this.isNvJump) this.#jump();
  }

  /** A tap beside the role steers nothing: a hand shows how. */
  override refuse(thing?: Node): void {
    if (this.state === 'waitTouch' && !thing) this.#showSteering();
  }
  override beckon(): void {}

  #watchJump(isOpen: boolean): void {
    this.isCanJump = isOpen;
    this.#baseline = undefined;
    if (isOpen) this.isNvJump = false;
  }

  #jump(): void {
    this.isNvJump = true;
    const { y } = this.named('nv');
    tween(this.named('nv'))
      .to(0.25, { y: y + JUMP_HEIGHT }, 'quadOut')
      .to(0.25, { y }, 'quadIn')
      .start();
  }

  protected get side(): Side {
    const place = this.named('nv_box')[this.axis];
    if (place < this.middle[0]) return this.axis === 'x' ? 'left' : 'right';
    if (place > this.middle[1]) return this.axis === 'x' ? 'right' : 'left';
    return 'middle';
  }

  /** Of the signs that come, the side on which the role stands is the bright one. */
  #markSide(): void {
    for (const { node, record } of this.djNodeList)
      for (const side of ['left', 'right'] as const) {
        const plate = record.type === 'sign' ? node.find(`${side}_side`) : undefined;
        if (plate) plate.opacity = this.side === side ? 255 : OTHER_SIDE;
      }
  }

  // ---- what it gives -----------------------------------------------------------------------------

  protected handleDaojuIntersects(prop: Prop): void {
    const { value = 0, type } = prop.record;
    this.#remove(prop);
    this.updateTZValue(value);
    if (type === 'good') this.playSound('good');
    else {
      this.#mistake();
      this.tellSpoilt();
    }
  }

  /** The side on which the role stands, or for things to jump over whether it did. */
  #take(prop: Prop): void {
    const { takes = [], jump, dismiss, shows, says } = prop.record;
    const isJumped = this.isNvJump && (!dismiss || this.isGone);
    const side = jump ? 'middle' : this.side;
    const isRight = jump ? isJumped : takes.includes(side) && this.isReady(prop.record);
    const text = jump && isJumped ? '0' : this.textOf(prop.record, side);
    if (!jump || !isJumped) this.#remove(prop); // what was jumped over goes on below
    this.taken(prop.record, side);
    this.updateTZValue(gives(text, this.currentWeight));
    if (isRight) this.playSound('right_select');
    else this.#mistake();
    if (shows || !this.#hasEvents) this.tipHelper!.delete(this.currentStepTips++);
    const said = says && text !== '0' ? this.tell(says) : this.wait(1.5);
    const isLast = prop.record === this.PlayConfig.at(-1);
    said.then(() => (isLast ? this.finish() : this.tellSpoilt()));
    if (!isLast) this.tipHelper!.begins();
  }

  /** Tips speak of the events, or of every sign where there are none. */
  get #hasEvents(): boolean {
    return this.PlayConfig.some(({ shows }) => shows);
  }

  /** The text on a side of a sign. */
  protected textOf({ gives = {} }: PropRecord, side: Side): string {
    return gives[side] ?? '0';
  }

  /** Shows other changes of a sign from now on. */
  protected taken(_sign: PropRecord, _side: Side): void {}

  /** Whether all is done that a sign wants besides the right side. */
  protected isReady(_sign: PropRecord): boolean {
    return true;
  }

  /** Whether it can't be won any more. */
  protected get isSpoilt(): boolean {
    return this.mistakes.made > 0;
  }
  protected hasWarned = false;
  /** Said once and soon, so that nobody runs on for nothing. */
  protected override async tellSpoilt(): Promise<void> {
    if (this.hasWarned || !this.isSpoilt || this.state !== 'waitTouch') return;
    this.hasWarned = true;
    await this.tell('spoilt');
  }

  #mistake(words?: string): void {
    this.mistakes.add('');
    this.setWrongTips(words);
  }

  /** Play goes on after a mistake, and the end will show it. */
  protected setWrongTips(words?: string): void {
    this.playSound('wrong_select');
    if (words) this.#float(words, BAD);
    this.tellMistake(this.getFailTips());
  }

  protected getFailTips(): string {
    return this.table.failTips;
  }

  protected updateTZValue(change: number): void {
    const before = this.stageOf(this.currentWeight);
    this.currentWeight = Math.round(this.currentWeight + change);
    this.setText('tizhong_value', this.written(this.currentWeight));
    if (change !== 0) this.#float(`${change > 0 ? '+' : ''}${Math.round(change)}`, change > 0 ? GOOD : BAD);
    const stage = this.stageOf(this.currentWeight);
    if (stage !== before || change === 0) this.showStage(stage);
  }

  protected written(value: number): string {
    return `${value}`;
  }

  /** From 1 on. */
  protected stageOf(value: number): number {
    return 1 + this.stages.filter(least => value >= least).length;
  }

  protected abstract showStage(stage: number): void;

  /** Words that rise from the role. */
  #float(words: string, color: string): void {
    const sign = this.named('xuanxiang');
    sign.stopTweens();
    sign.get(Label)!.text = words;
    Object.assign(sign, { active: true, opacity: 255, color, y: 0, scale: 0.6 });
    tween(sign).to(0.2, { scale: 1 }, 'backOut').wait(0.5).to(0.3, { y: 50, opacity: 0 }).start();
  }
}
