import { boxHolds, distance } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import type { Touch } from '../../engine/touch.ts';
import { tween } from '../../engine/tween.ts';
import { AUDIO_URL } from '../common/LevelConstant.ts';
import { fisherYatesShuffle } from '../common/LevelUtil.ts';
import type { NodeName, Scene } from '../common/scene.ts';
import { isBeside } from '../common/window.ts';
import { place } from './bubbles.ts';
import { type ItemCard, ItemList, type ItemRow } from './ItemList.ts';
import type { Losing } from './Losing.ts';
import { StepLevel, type StepTable } from './StepLevel.ts';
import { isAt } from './shapes.ts';
import type { TipId } from './ZcTipHelper.ts';
import type { WayTo } from './ZovivLevelBase.ts';

/** A card of the list. Its place in the picture is the child "slot" + id of "bg". */
export interface CardRow extends ItemRow {
  readonly tips?: string;
}
export interface ListTable extends StepTable {
  readonly rows?: readonly CardRow[];
}

/** So near to its place a card counts as on it. */
const NEAR = 60;
const SETTLE_SECONDS = 0.1;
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
  /** Places in the list, from 0, that are not shuffled. */
  noRandomFilterList: readonly number[] = [];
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

  protected override wayTo(step: TipId): WayTo | undefined {
    const card = this.dict.has('nodeList1') && this.list.cardOf(Number(step));
    const slot = card && this.slots.find(one => idOf(one) === Number(step));
    if (!slot) return super.wayTo(step);
    const onto = this.dict.get(`place${idOf(slot)}`) ?? slot; // what is seen there until then
    return { thing: card.icon, gesture: 'carry', onto, before: 0 };
  }

  protected get list(): ItemList<CardRow> {
    return this.named('nodeList1').get(ItemList) as ItemList<CardRow>;
  }

  protected initUI(): void {
    for (const slot of this.slots) slot.active = this.initShowNodeList.includes(idOf(slot));
    if (this.dict.has('nodeList1')) this.fillList();
    const things = this.dict.get('things');
    if (things) this.initNodeEvent(things);
    this.refreshLine();
    this.refreshCount();
  }

  protected fillList(): void {
    Object.assign(this.list, {
      reach: 20,
      ready: () => this.state === 'waitTouch',
      touched: (card: ItemCard<CardRow>) => {
        this.hasBegun = true;
        this.pick(card);
      },
      partnerOf: (row: CardRow) => this.partnerOf(row),
      dropped: (card: ItemCard<CardRow>) => this.state !== 'over' && this.touchEnd2(card), // the time may be up by now
      refused: (card: ItemCard<CardRow>) => this.cryAction(card),
    });
    for (const row of this.initScrollViewList()) this.list.add(row);
  }

  /** The card that makes another one with this. */
  protected partnerOf(_row: CardRow): number | undefined {
    return undefined;
  }

  /** The cards in their order. */
  protected initScrollViewList(): CardRow[] {
    const stays = (place: number) => !this.isRandomList || this.noRandomFilterList.includes(place);
    const moving = fisherYatesShuffle(this.rows.filter((_, place) => !stays(place)));
    const all = this.rows.map((row, place) => (stays(place) ? row : moving.pop()!));
    return all.filter(({ id }) => !this.initShowNodeList.includes(id));
  }

  // ---- cards ---------------------------------------------------------------------------------------

  /** The places of the picture. They are shown when they are filled. */
  protected get slots(): readonly Node[] {
    return this.named('bg').children;
  }

  /** Lifted by a finger, a card says its line if it has one. */
  protected pick({ row, icon }: ItemCard<CardRow>): void {
    if (this.table.lines?.[row.id]) this.sayOver(icon, `${row.id}`);
  }
  protected sayOver(icon: Node, line: string): Promise<void> | void {
    this.speaker = icon;
    return this.speakIn(this.cardBubble as NodeName<S>, line);
  }

  /** The place that a card was let go on, if it is the right one. */
  protected slotUnder({ icon, row }: ItemCard<CardRow>): Node | undefined {
    const at = icon.worldPosition;
    const place = this.dict.get(`place${row.id}`); // what is seen there until then
    const isUnder = (slot: Node) => distance(at, slot.worldPosition) < NEAR || (place?.live && isAt(at, place));
    return this.slots.find(slot => idOf(slot) === row.id && !slot.active && isUnder(slot));
  }

  /** Outside of "seat" nothing is filled and nothing costs. */
  protected touchEnd2(card: ItemCard<CardRow>): boolean {
    this.playClickSound();
    const at = card.icon.worldPosition;
    const inSeat = isAt(at, this.named('seat'));
    const slot = inSeat ? this.slotUnder(card) : undefined;
    if (slot) this.fill(slot, card.row);
    else if (inSeat && !isBeside(at)) this.misplaced(card);
    return slot !== undefined;
  }

  /** Tells the reason for a lost heart. */
  protected misplaced({ icon }: ItemCard<CardRow>): void {
    this.dealDeductTime(icon);
    if (this.mistakes.rule.at === undefined) return;
    this.refuse(icon, icon.worldPosition);
    this.missed();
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

  /** In a place of somebody else a card shakes its head before it goes home. */
  protected cryAction({ icon }: ItemCard<CardRow>): Promise<void> | undefined {
    const place = this.slots.find(slot => !slot.active && distance(icon.worldPosition, slot.worldPosition) < NEAR);
    if (!place) return undefined;
    icon.worldPosition = place.worldPosition;
    const shake = tween(icon).by(SETTLE_SECONDS, { x: 10 }).by(SETTLE_SECONDS, { x: -10 }).repeat(3).start();
    return shake.done();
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
    return (this.hasBegun || !this.dict.has('nodeList1')) && super.isTimed;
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
