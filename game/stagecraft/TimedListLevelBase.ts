import { boxHolds, distance, type Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import type { Touch } from '../../engine/touch.ts';
import { tween } from '../../engine/tween.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import type { NodeName, Scene } from '../common/scene.ts';
import { isBeside } from '../common/window.ts';
import { place } from './bubbles.ts';
import { LongShelf } from './LongShelf.ts';
import type { Losing } from './Losing.ts';
import type { Fleeting } from './remember.ts';
import { StepLevel, type StepTable } from './StepLevel.ts';
import { isAt } from './shapes.ts';
import type { Handling, Use } from './uses.ts';
import type { TipRow } from './ZcTipHelper.ts';

/** A thumb that scrolls may slip so far off the tray. */
const SLIP = 40;

/** A card of the list. Its place in the picture is the child "slot" + id of "bg". */
export interface CardRow extends TipRow {
  readonly id: number;
  readonly name: string;
}
export interface ListTable extends StepTable {
  readonly rows?: readonly CardRow[];
}

/** So near to its place a card counts as on it. */
const NEAR = 60;
const SETTLE_SECONDS = 0.1;
/** A card is on its way home so long. */
const HOME_SECONDS = 0.2;
/** Units a second, on the way home. */
const CARD_SPEED = 4000;
const URGENT_SECONDS = 10;

/**
 * Cards of a list belong into places of a picture. A mistake loses only where the scene says so; whoever goes on after it keeps
 * what is placed. Families without a list keep that, and the things to touch.
 */
export class TimedListLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: ListTable;
  /** How many seconds a mistake costs, where there is a time. */
  deductTime = 0;
  /** How far the picture can be pushed to either side. */
  touchMoveOffset = 200;
  isRandomList = false;
  /** Cards that can be put together. */
  protected get sideBySide(): readonly (readonly string[])[] {
    return [];
  }
  /** Places that are filled from the start. */
  initShowNodeList: readonly number[] = [];
  protected override readonly loses: Losing = {};
  protected override get offer() {
    return '游戏已经失败,是否复活';
  }
  /** Between the last card and the mark. */
  protected readonly cheerSeconds: number = 0.6;
  /** In which cards speak. */
  protected readonly cardBubble: string = 'talk1';
  /** Something has been taken in the hand. */
  protected hasBegun = false;
  /** The card that is out of the list, until it is placed or goes home. */
  protected carried: Fleeting<Node | undefined>;

  override get rows(): readonly CardRow[] {
    return this.table.rows ?? [];
  }

  // ---- start ---------------------------------------------------------------------------------------

  /** Time stands still while somebody speaks. */
  protected readonly stopsClock: boolean = false;

  override onLoad(): void {
    super.onLoad();
    this.initNewTips();
    const { clock } = this;
    if (clock) clock.urgentSeconds = URGENT_SECONDS;
    if (!clock || !this.stopsClock) return;
    const { seconds, waits } = clock;
    clock.waits = () => waits() || (clock.seconds < seconds && this.isSpeaking); // it has to begin
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.initUI();
    this.setShown('lblTime', this.useCountDown); // whoever shows a level hides its time at first
    this.state = 'waitTouch';
  }

  protected initNewTips(): void {
    this.setTips(this.rows);
  }

  protected initUI(): void {
    for (const slot of this.slots) slot.active = this.initShowNodeList.includes(idOf(slot));
    const cards = this.dict.get('shelfCards');
    if (cards) {
      this.speed = CARD_SPEED;
      this.placesAreExact = true;
      this.initNodeEvent(cards);
      if (this.isRandomList) cards.get(LongShelf)!.mix(this.sideBySide);
    }
    const things = this.dict.get('things');
    if (things) this.initNodeEvent(things);
    this.refreshLine();
    this.refreshCount();
  }

  // ---- cards ---------------------------------------------------------------------------------------

  /** What a card, or a piece that lies about, stands for: "item3". */
  protected pieceOf(thing: Node): this['rows'][number] | undefined {
    const [, id] = /^item(\d+)$/.exec(thing.name) ?? [];
    return id ? this.rowOf(Number(id)) : undefined;
  }
  protected rowOf(id: number): this['rows'][number] | undefined {
    return this.rows.find(row => row.id === id);
  }

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const row = this.pieceOf(thing);
    return row ? { uses: this.usesOf(row) } : super.boxOf(thing);
  }
  /** A card goes to what is seen in its place until then. */
  protected usesOf({ id }: this['rows'][number]): readonly Use<NodeName<S>>[] {
    return [{ id, onto: `place${id}` as NodeName<S> }];
  }

  protected override used({ id }: Use<NodeName<S>>, _card: Node): void {
    this.state = 'waitTouch';
    this.carried = undefined;
    if (id !== undefined) this.fill(this.named(`slot${id}`), this.rowOf(id)!);
  }

  /** Let go in vain, it goes home. Outside of "seat" that costs nothing. */
  protected override back(card: Node): void {
    if (this.carried !== card) {
      super.back(card);
      return;
    }
    this.carried = undefined;
    this.playClickSound();
    const at = card.worldPosition;
    const seat = this.named('seat');
    const hasSlipped = !isAt({ x: at.x, y: at.y - SLIP }, seat) && !this.slots.some(slot => isAt(at, slot));
    if (isAt(at, seat) && !hasSlipped && !isBeside(at)) this.misplaced(card);
    const cried = this.cryAction(card) ?? Promise.resolve();
    cried.then(() => super.back(card));
  }

  /** The places of the picture. They are shown when they are filled. */
  protected get slots(): readonly Node[] {
    return this.named('bg').children;
  }

  protected override addTouchEvent(thing: Node): void {
    super.addTouchEvent(thing);
    const card = this.handedOut(thing);
    const touch = () => {
      if (this.state !== 'waitTouch') return;
      this.hasBegun = true;
      this.carried = undefined; // perhaps it was still on its way home
      this.pick(card);
    };
    if (card.closest(LongShelf)) thing.on('touchStart', touch);
  }
  /** Touched, a card says its line if it has one. */
  protected pick(card: Node): void {
    const line = `${this.pieceOf(card)!.id}`;
    if (this.table.lines?.[line]) this.sayOver(card, line);
  }
  protected override lift(thing: Node): void {
    super.lift(thing);
    if (thing.closest(LongShelf)) this.carried = thing;
  }

  /** Outside of "seat" nothing is filled, but cards can be joined. */
  protected override handleTouchNode(thing: Node, touch: Touch): void {
    const isOutside = thing.closest(LongShelf) && !isAt(touch.at, this.named('seat'));
    if (isOutside && !this.sideBySide.flat().includes(thing.name)) this.back(thing);
    else super.handleTouchNode(thing, touch);
  }
  protected sayOver(icon: Node, line: string): Promise<void> | void {
    this.speaker = icon;
    return this.speakIn(this.cardBubble as NodeName<S>, line);
  }

  /** Tells the reason for a lost heart. */
  protected misplaced(card: Node): void {
    this.dealDeductTime(card);
    if (this.mistakes.rule.at === undefined) return;
    this.refuse(card, this.meantBy(card));
    this.missed();
  }
  /** Where a card counts as let go. */
  protected meantBy(card: Node): Point {
    return card.worldPosition;
  }

  /** What a card says as it is lifted, it goes on saying from its place. */
  #goOnTalking(slot: Node): void {
    const plate = this.dict.get(this.cardBubble);
    if (!plate?.live) return;
    this.speaker = slot;
    place(plate, this);
  }

  protected fill(slot: Node, { id }: CardRow): void {
    this.tipHelper?.delete(id);
    this.playRemoteSound(AUDIO_URL.SUC);
    const { scale } = slot;
    slot.active = true;
    this.#goOnTalking(slot);
    slot.scale = scale * 0.6;
    tween(slot).to(SETTLE_SECONDS, { scaleX: scale, scaleY: scale }, 'backOut').start();
    for (const mark of this.dict.get('pos')?.children ?? [])
      if (boxHolds(mark.worldBox(), slot.worldPosition)) mark.active = true;
    this.refreshLine();
    this.refreshCount();
    this.playTipsAudio(id);
    this.checkWin();
  }

  /** In a place of somebody else a card shakes its head before it goes home. "cries3" in the scene is its face until it is there. */
  protected cryAction(card: Node): Promise<void> | undefined {
    const place = this.slots.find(slot => !slot.active && distance(card.worldPosition, slot.worldPosition) < NEAR);
    if (!place) return undefined;
    card.worldPosition = place.worldPosition;
    const shake = tween(card).by(SETTLE_SECONDS, { x: 10 }).by(SETTLE_SECONDS, { x: -10 }).repeat(3).start();
    const shaken = shake.done();
    this.#cry(card.name.replace('item', 'cries'), shaken);
    return shaken;
  }
  async #cry(face: string, shaken: Promise<void>): Promise<void> {
    this.setShown(face, true);
    await shaken;
    await this.wait(HOME_SECONDS);
    this.setShown(face, false);
  }

  /** Says the line of a place when it is filled: "cfg3". Places that share one, "cfg5_6_7", say it with the last of them. */
  protected playTipsAudio(id: number): Promise<void> | void {
    const line = this.sharedLine(id);
    if (line) return this.actOut(line);
  }
  protected sharedLine(id: number): string | undefined {
    const line = Object.keys(this.table.lines ?? {}).find(name => /^cfg\d/.test(name) && idsIn(name).includes(id));
    return line && this.#areFilled(line) ? line : undefined;
  }

  /** A line is named after the places that it joins, "line_3_7", and shows when all of them are filled. So do "ticks". */
  protected refreshLine(): void {
    const marks = ['line', 'ticks'].flatMap(name => this.dict.get(name)?.children ?? []);
    for (const mark of marks) mark.active = this.#areFilled(mark.name);
  }

  #areFilled(name: string): boolean {
    const filled = new Set(this.slots.filter(slot => slot.active).map(idOf));
    return idsIn(name).every(id => filled.has(id));
  }

  protected refreshCount(): void {
    this.setText('countLabel', `${this.slots.filter(slot => slot.active).length}/${this.slots.length}`);
  }

  protected override get isComplete(): boolean {
    return this.slots.every(slot => slot.active);
  }
  protected override async winAnim(): Promise<void> {
    await this.ending();
    await this.suc(this.cheerSeconds);
  }

  /** Pushes the picture sideways. */
  protected onTouchMove({ delta }: Touch): void {
    const root = this.named('root');
    root.x = Math.max(-this.touchMoveOffset, Math.min(this.touchMoveOffset, root.x + delta.x));
  }

  // ---- right and wrong -----------------------------------------------------------------------------

  /** Something was tried in the wrong place. */
  protected missed(tip = ''): Promise<boolean> {
    this.saveDeed();
    return this.mistake(tip);
  }

  /** The wrong thing has gone home by itself: a revive only takes back what the tip says of it, and how people took it. */
  protected override moment(): () => void {
    const tips = this.tipHelper?.remember();
    const acts = this.scenery.all().flatMap(node => {
      const figure = node.get(Skeleton);
      return figure?.current ? [{ figure, ...figure.current }] : [];
    });
    return () => {
      tips?.();
      for (const { figure, name, loop } of acts) if (figure.current?.name !== name) figure.play(name, loop);
    };
  }

  /** Where there is a list, looking at the picture takes no time: that runs from the first touch on a card. */
  protected override get isTimed(): boolean {
    return (this.hasBegun || !this.dict.has('shelfCards')) && super.isTimed;
  }

  protected dealDeductTime(where: Node): void {
    if (!this.deductTime || !this.clock) return;
    this.clock.change(-this.deductTime);
    const shown = this.named('game').add(new Node('deducted'));
    shown.put(new Label(), { text: `-${this.deductTime}`, fontSize: 30 });
    Object.assign(shown, { color: '#f23d55', worldPosition: where.worldPosition });
    tween(shown)
      .to(0.5, { opacity: 0 })
      .call(() => shown.destroy())
      .start();
  }
}

const idOf = (slot: Node): number => Number(slot.name.replace('slot', ''));
/** The numbers in a name: "line_3_7" or "cfg3". */
const idsIn = (name: string): number[] => (name.match(/\d+/g) ?? []).map(Number);
