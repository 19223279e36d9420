import { boxesMeet, boxHolds, distance, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { hasSpeaker } from '../../stagecraft/bubbles.ts';
import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type CardRow, type ListTable, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import { keepInside } from '../../stagecraft/talk.ts';
import type { Box, Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { LargePicture } from './LargePicture.ts';

export interface PlacingRow extends CardRow {
  /** Cards of the same kind are good for each other's places. */
  readonly kind?: string;
  /** Laid on the card of this number, both become the card `makes`. */
  readonly joins?: number;
  readonly makes?: number;
  /** Where it belongs, when there are several scenes. */
  readonly scene?: number;
  /** The thing that lies over its place. */
  readonly covered?: string;
  /** The one who misses it. */
  readonly onto?: string;
}

const HELD_SECONDS = 1;
/** Further than this the list has been pushed along. */
const PUSHED = 8;
const PULLED = { seconds: 0.8, units: 100 } as const;
/** How something is uncovered, and which places must be filled before. */
export interface Opener {
  readonly by: 'left' | 'right' | 'hold';
  readonly after: readonly number[];
}
/** Things that can be touched besides the cards. */
export interface PlacingRules {
  /** Things that are pulled away from what they cover, once these cards are placed. */
  readonly covers?: Readonly<Record<string, Opener>>;
  /** The line that a place says by its number. */
  readonly voiced?: Readonly<Record<string, string>>;
}
export interface PlacingTable extends ListTable, PlacingRules {
  readonly rows: readonly PlacingRow[];
}

/** Half of a place, where only a piece's middle counts. */
export const EXACTLY = 66;
const BANNER = { away: 800, slides: 0.5, stays: 3.5 } as const;

/**
 * Cards of a list belong into places of a scene, and the scene tells the rest: the lines "start", "start2" open it, with card 3
 * comes the line "3" (and "3_2"), "win", "win2" … close it. With each line "before_3" goes and "after_3" comes, and whoever has
 * an animation "at_3" does that from then on, or "once_3" once. A card says "lift_3" when it is lifted. "endScene" is where the
 * closing lines are said, if that is another place.
 *
 * Where there are groups "scene1", "scene2" …, each has places of its own, and the next one comes when all are filled.
 *
 * Without a list the pieces lie about in the scene, "item3" for "place3". Where one fits nowhere, it stays as it was dropped.
 *
 * A list with `covers` keeps its people, who are needed again and again: those of the same `kind` are one and the same. What lies
 * over a place is pulled or held, and its own name's line comes then, if any. A tap on a place plays the line that `voiced` names.
 *
 * With a "touchNode" the scene is larger than its window: the whole is seen first, with the lines "whole" and "whole2", then it
 * comes nearer. The "loupe" shows the whole again.
 */
export class ListPictureLevelBase<S extends Scene = Scene> extends TimedListLevelBase<S> {
  declare protected readonly table: PlacingTable;
  protected override readonly cheerSeconds: number = 1;
  protected override readonly cardBubble: string = 'cardTalk';
  /** The scene that is played now. */
  curScene = 1;
  /** The name of the count of places that still wait; without it those that are filled are counted. */
  remaining = '';
  /** Places stand by size, the first one largest: a card in a wrong one hears its line in `vain`, or "higher" or "lower". */
  isRanking = false;
  /** A card counts only with its middle in the place, or on what else is seen of it. */
  isExact = false;
  /** A card shakes in the place of another one before it goes home. */
  shakes = false;
  /** A card counts only so near to the middle of its place, or on what else is seen of it. */
  near = 0;
  /** No card can be taken for so long after the opening line has begun. */
  listens = 0;

  protected picture: LargePicture | undefined;
  /** A finger lies on it, and perhaps carries its thing. */
  #touched: Fleeting<ItemCard<CardRow> | undefined>;
  /** It hasn't said its line yet, and lay there when it was touched. */
  #silent: Fleeting<ItemCard<CardRow> | undefined>;
  pressedX = 0;

  protected override initUI(): void {
    if (this.table.covers) {
      this.isRandomList = true;
      this.swipeReach = PULLED.units;
    }
    super.initUI();
    for (const id of Object.keys(this.table.voiced ?? {})) this.addBox(this.named(`place${id}`));
    if (!this.table.covers) return;
    for (const [name, group] of this.dict) if (/^cardPlaces\d/.test(name)) this.initNodeEvent(group);
  }

  override onAssetLoadedAllFinishHandle(): void {
    super.onAssetLoadedAllFinishHandle();
    this.#open();
  }

  async #open(): Promise<void> {
    const view = this.dict.get('touchNode')?.get(doubleFingerScaleCtl);
    if (view) {
      const waits = !this.table.lines?.whole; // nobody has to listen before he begins
      if (waits) this.state = 'checkWin';
      this.picture = new LargePicture(view, this.named('root'), this.named('aim'), [
        this.dict.get('pageBefore'),
        this.dict.get('pageAfter'),
      ]);
      await this.picture.open(this.tell('whole', 'whole2'));
      if (waits) this.state = 'waitTouch';
    }
    const banner = this.dict.get('start');
    if (banner) await this.#announce(banner);
    if (this.listens > 0) this.#listen();
    await this.tell('start', 'start2');
    const loupe = this.dict.get('loupe');
    if (loupe && this.picture?.isCut && !this.#touched && this.state !== 'over')
      this.guide({ thing: loupe, gesture: 'tap' });
  }

  async #listen(): Promise<void> {
    this.state = 'checkWin';
    await this.wait(this.listens);
    this.state = 'waitTouch';
  }

  /** A banner tells what is the matter, and nothing can be touched until it is gone. */
  async #announce(banner: Node): Promise<void> {
    this.state = 'checkWin';
    Object.assign(banner, { active: true, x: -BANNER.away });
    await tween(banner).to(BANNER.slides, { x: 0 }, 'quadOut').start().done();
    this.playLevelSound('10001');
    await tween(banner)
      .wait(BANNER.stays)
      .to(BANNER.slides, { x: BANNER.away }, 'quadIn')
      .set({ active: false })
      .start()
      .done();
    this.state = 'waitTouch';
  }

  /** Bubbles of those who aren't seen go with the picture as well. */
  protected readonly homes = new Map<Node, Point>();
  #keepOver(): void {
    const scenery = this.dict.get('scenery');
    if (!scenery) return;
    for (const bubble of this.named('talk').children) {
      if (!bubble.active || hasSpeaker(bubble)) continue;
      const home = this.homes.get(bubble) ?? bubble.position;
      this.homes.set(bubble, home);
      bubble.worldPosition = scenery.toWorld(home);
      keepInside(bubble, this.overhead);
    }
  }

  /** The loupe, and the buttons of pages. */
  protected override boxOf(thing: Node): Box<NodeName<S>> {
    if (thing.name === 'loupe') return { stays: true, does: () => this.picture?.change() };
    const way = { pageBefore: -1, pageAfter: 1 }[thing.name];
    const row = this.pieceOf(thing);
    if (row) return this.#loose(thing, row);
    const shadow = this.#shadow(thing);
    if (shadow) return shadow;
    return way ? { stays: true, does: () => this.picture?.turn(way) } : super.boxOf(thing);
  }
  /** Something lies over a place, or whoever speaks there is only a shadow. */
  #shadow(thing: Node): Box<NodeName<S>> | undefined {
    const opener = this.table.covers?.[thing.name];
    if (opener) {
      const does = () => this.#pullAway(thing, opener);
      return { stays: true, does, ...(opener.by === 'hold' ? { hold: PULLED.seconds } : { swipe: opener.by }) };
    }
    const line = this.table.voiced?.[/^place(\d+)$/.exec(thing.name)?.[1] ?? ''];
    return line ? { stays: true, does: () => void this.tell(line) } : undefined;
  }
  #pullAway(thing: Node, { after }: Opener): void {
    if (!after.every(id => this.named(`slot${id}`).active)) return void this.refuse(thing, thing.worldPosition);
    thing.active = false;
    for (const { id, covered } of this.rows as PlacingRow[])
      if (covered === thing.name) this.setShown(`place${id}`, true);
    this.tell(thing.name);
  }

  /** A finger has let go of the picture. */
  touchEndCb(): void {
    this.picture?.settle();
  }

  override lateUpdate(seconds: number): void {
    super.lateUpdate(seconds);
    const icon = this.#touched?.icon;
    const isCarried = icon?.valid && icon.parent?.name === 'moveLayer';
    this.picture?.follow(isCarried ? icon : undefined, isCarried ? this.slots : [], seconds, this.#isMeant);
    this.#keepOver();
  }

  // ---- cards ---------------------------------------------------------------------------------------

  protected rowOf(id: number): PlacingRow | undefined {
    return this.rows.find(row => row.id === id);
  }

  protected override get slots(): readonly Node[] {
    return [...this.dict].flatMap(([name, node]) => (/^slot\d+$/.test(name) ? [node] : []));
  }

  protected override initScrollViewList(): CardRow[] {
    const made = new Set((this.rows as PlacingRow[]).map(({ makes }) => makes));
    const rows = (super.initScrollViewList() as PlacingRow[]).filter(({ id }) => !made.has(id));
    const isAgain = ({ id, kind }: PlacingRow) => rows.some(row => row.kind === kind && row.id < id);
    return this.table.covers ? rows.filter(row => !isAgain(row)) : rows;
  }

  protected override fillList(): void {
    super.fillList();
    Object.assign(this.list, {
      carried: (card: ItemCard<CardRow>) => this.#speakFor(card),
      returned: (card: ItemCard<CardRow>) => {
        if (Math.abs(card.node.worldPosition.x - this.pressedX) < PUSHED) this.#speakFor(card);
      },
    });
  }

  protected override pick(card: ItemCard<CardRow>): void {
    this.#touched = this.#silent = card;
    this.pressedX = card.node.worldPosition.x;
  }
  /** A card speaks when it is lifted or tapped, and not when the list is pushed along. */
  #speakFor(card: ItemCard<CardRow>): void {
    if (this.#silent !== card) return;
    this.#silent = undefined;
    if (this.table.lines?.[`lift_${card.row.id}`]) this.sayOver(card.node, `lift_${card.row.id}`);
  }

  #isOfNow(slot: Node): boolean {
    return (this.rowOf(idOf(slot))?.scene ?? 1) === this.curScene;
  }

  /** The places that wait for a card like this. */
  protected slotsFor({ id, kind }: PlacingRow): readonly Node[] {
    const isFor = (slot: Node) => idOf(slot) === id || (kind !== undefined && this.rowOf(idOf(slot))?.kind === kind);
    const isSeen = (slot: Node) => !this.table.covers || this.named(`place${idOf(slot)}`).active;
    return this.slots.filter(slot => !slot.active && isFor(slot) && this.#isOfNow(slot) && isSeen(slot));
  }

  /** The nearest of the places under a card that it is good for. */
  protected override slotUnder({ icon, row }: ItemCard<CardRow>): Node | undefined {
    const box = icon.worldBox();
    const away = (slot: Node) => distance(icon.worldPosition, slot.worldPosition);
    const pointedAt = this.slots.filter(slot => this.#isOfNow(slot) && boxHolds(slot.worldBox(), icon.worldPosition));
    /** The card lies in a place beside it, and only its edge is here. */
    const isBeside = (slot: Node) =>
      !this.#sightsOf(slot).some(seen => boxHolds(seen.worldBox(), icon.worldPosition)) &&
      pointedAt.some(other => !boxHolds(other.worldBox(), slot.worldPosition));
    const isUnder = (slot: Node) => {
      if (this.near > 0 || this.isExact) return this.#isMeant(slot, icon.worldPosition);
      return !isBeside(slot) && this.#sightsOf(slot).some(seen => boxesMeet(box, seen.worldBox()));
    };
    return this.slotsFor(row)
      .filter(isUnder)
      .sort((one, other) => away(one) - away(other))[0];
  }

  readonly #isMeant = (slot: Node, at: Point): boolean => {
    if (this.near === 0 && !this.isExact) return true;
    const [itself, ...others] = this.#sightsOf(slot).map(seen => boxHolds(seen.worldBox(), at));
    return others.includes(true) || (this.near > 0 ? distance(at, slot.worldPosition) < this.near : itself === true);
  };

  /** A place is all that is seen of it: itself, what is written there, and who misses the thing. */
  #sightsOf(slot: Node): Node[] {
    const id = idOf(slot);
    const names = [`hint${id}`, `before_${id}`, this.rowOf(id)?.onto ?? ''];
    return [slot, ...names.flatMap(name => this.dict.get(name) ?? []).filter(({ live }) => live)];
  }

  protected override partnerOf({ id, joins }: PlacingRow): number | undefined {
    return joins ?? this.rows.find(row => (row as PlacingRow).joins === id)?.id;
  }

  /** Two cards that belong together become one. */
  #join({ row, icon }: ItemCard<CardRow>): boolean {
    const { joins, makes } = row as PlacingRow;
    const other = joins === undefined ? undefined : this.list.cardOf(joins);
    if (!other || makes === undefined || !boxesMeet(icon.worldBox(), other.node.worldBox())) return false;
    this.playRemoteSound(AUDIO_URL.SUC);
    for (const id of [row.id, joins!]) this.tipHelper?.delete(id);
    this.list.change(other, this.rowOf(makes)!);
    this.tell(`join_${makes}`);
    return true;
  }

  protected override touchEnd2(card: ItemCard<CardRow>): boolean {
    this.#touched = undefined;
    if (this.#join(card)) return true;
    const missing = this.slotUnder(card) ? this.comesFirst(card.row.id) : [];
    if (missing.length === 0) return super.touchEnd2(card) && !this.table.covers;
    this.playClickSound();
    this.tellEarly(card.row.id, card.icon.worldPosition, missing);
    return false;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    if (this.table.covers) return this.#wayToShadow(this.rowOf(Number(step)));
    if (this.#coverOf(Number(step))) return { thing: this.named(`item${step}`), gesture: 'hold', done: 0 };
    const { joins } = this.rowOf(Number(step)) ?? {};
    const [card, other] = joins === undefined ? [] : [this.list.cardOf(Number(step)), this.list.cardOf(joins)];
    if (card && other) return { thing: card.icon, gesture: 'carry', onto: other.node };
    const isLater = (this.rowOf(Number(step))?.scene ?? 1) !== this.curScene;
    return isLater || this.comesFirst(step).length > 0 ? undefined : super.wayTo(step);
  }

  #wayToShadow(row: PlacingRow | undefined): WayTo | undefined {
    if (row?.scene !== this.curScene) return undefined;
    const cover = row.covered ? this.dict.get(row.covered) : undefined;
    if (cover?.live) return { thing: cover, gesture: this.table.covers![cover.name]!.by, before: 1 };
    const card = this.list.cards.find(one => (one.row as PlacingRow).kind === row.kind);
    const place = this.dict.get(`place${row.id}`);
    return card && place?.active ? { thing: card.icon, gesture: 'carry', onto: place } : undefined;
  }

  /** A card in the place of its like changes places with that one, for they may look different. */
  protected override fill(slot: Node, row: CardRow): void {
    if (this.table.covers) return void this.fillWith(slot, { ...row, id: idOf(slot) });
    const own = this.dict.get(`slot${row.id}`);
    if (own && own !== slot) {
      const [there, here] = [slot, own].map(one => this.#partsOf(one)) as [Node[], Node[]];
      for (const [i, one] of there.entries()) {
        const other = here[i];
        if (!other) continue;
        [one.position, other.position] = [other.position, one.position];
        const [written, below] = [one.get(Label), other.get(Label)]; // words stay where they are written
        if (written && below) [written.text, below.text] = [below.text, written.text];
      }
    }
    this.fillWith(own ?? slot, { ...row, id: idOf(own ?? slot) });
  }
  /** A place, the words below it, and "end3", which stands for card 3 in the closing picture. */
  #partsOf(slot: Node): Node[] {
    const id = idOf(slot);
    const hint = this.dict.get(`before_${id}`);
    const end = this.dict.get(`end${id}`);
    return [
      slot,
      this.named(`place${id}`),
      ...(end ? [end] : []),
      ...(hint?.parent?.name.startsWith('cardHints') ? [hint] : []),
    ];
  }
  protected fillWith(slot: Node, row: CardRow): void {
    this.setShown(`place${row.id}`, false);
    super.fill(slot, row);
  }

  protected override cryAction(card: ItemCard<CardRow>): Promise<void> | undefined {
    return this.shakes ? super.cryAction(card) : undefined;
  }

  /** Where mistakes cost nothing, they are answered all the same. */
  protected override misplaced(card: ItemCard<CardRow>): void {
    const place = this.isRanking ? this.picture?.placeUnder(card.icon, this.slots) : undefined;
    if (place) {
      if (!this.remarkOn(card.icon, place.worldMiddle)) this.tell(idOf(place) > card.row.id ? 'higher' : 'lower');
    } else if (this.mistakes.rule.at === undefined) this.refuse(card.icon, card.icon.worldPosition);
    super.misplaced(card);
  }

  protected override refreshCount(): void {
    if (!this.remaining) super.refreshCount();
    else this.setText('countLabel', `${this.remaining}${this.slots.filter(slot => !slot.active).length}`);
  }

  // ---- loose pieces --------------------------------------------------------------------------------

  /** Otherwise a piece that fits nowhere goes back. */
  protected readonly stays: boolean = true;

  protected pieceOf(thing: Node): PlacingRow | undefined {
    const [, id] = /^item(\d+)$/.exec(thing.name) ?? [];
    return id ? this.rowOf(Number(id)) : undefined;
  }

  /** The cover that lies on a piece. */
  #coverOf(id: number): Node | undefined {
    const cover = this.dict.get(`cover${id}`);
    return cover?.active ? cover : undefined;
  }
  #uncover(id: number): void {
    this.playRemoteSound(AUDIO_URL.SUC);
    this.setShown(`cover${id}`, false);
    this.setShown(`look${id}`, true);
    this.tell(`open_${id}`);
  }

  /** Where pieces lie about, the time runs from the first one on that is picked up. */
  get isUntried(): boolean {
    return !this.hasBegun && !this.dict.has('nodeList1');
  }
  protected override get isTimed(): boolean {
    return super.isTimed && !this.isUntried;
  }

  /** A piece stays where it was dropped. On the place of another one somebody has a word for it. */
  protected override back(box: Node): void {
    const row = this.stays ? this.pieceOf(box) : undefined;
    if (!row || !isAt(box.worldPosition, this.named('seat'))) return void super.back(box);
    this.leaveThere(box);
    const isUnder = (slot: Node) => !slot.active && isAt(box.worldPosition, this.named(`place${idOf(slot)}`));
    if (this.slots.some(isUnder) && !this.slotsFor(row).some(isUnder)) this.refuse(box, box.worldPosition);
  }

  protected override allows({ id }: Use<NodeName<S>>): boolean {
    return id === undefined || this.comesFirst(id).length === 0;
  }

  protected override used(use: Use<NodeName<S>>, box: Node): void {
    this.state = 'waitTouch';
    const row = this.pieceOf(box);
    if (!row || !use.onto) return;
    this.fill(this.named((use.onto as string).replace('place', 'slot')), row);
  }

  /** A piece goes where a card of its kind would, once it is uncovered. */
  #loose(thing: Node, row: PlacingRow): Box<NodeName<S>> {
    if (this.#coverOf(row.id)) return { hold: HELD_SECONDS, stays: true, does: () => this.#uncover(row.id) };
    const exactly = this.isExact && { within: EXACTLY };
    const useOf = (slot: Node) => ({ id: row.id, onto: `place${idOf(slot)}` as NodeName<S>, ...exactly });
    const line = `lift_${row.id}`;
    return {
      uses: this.slotsFor(row).map(useOf),
      lifted: () => {
        this.hasBegun = true;
        if (this.table.lines?.[line]) this.sayOver(thing, line);
      },
    };
  }

  // ---- the story -----------------------------------------------------------------------------------

  #said: Promise<unknown> | undefined;

  protected override playTipsAudio(id: number): void {
    if (!this.table.lines?.[id]) followLine(this.dict, `${id}`);
    else changeScenery(this.dict, `${id}`);
    const shared = this.sharedLine(id);
    if (shared) changeScenery(this.dict, shared);
    this.#said = this.tell(...this.linesWith(id), ...(shared ? [shared] : []));
  }
  /** The lines that are said when a card is placed. */
  protected linesWith(id: number): readonly string[] {
    return [`${id}`, `${id}_2`];
  }

  protected override checkWin(): void {
    if (!this.slots.filter(slot => this.#isOfNow(slot)).every(slot => slot.active)) return;
    this.effect('pages');
    if (this.isComplete) this.finish();
    else this.#turnPage();
  }

  async #turnPage(): Promise<void> {
    this.state = 'checkWin';
    await this.#said;
    const [before, next] = [`scene${this.curScene}`, `scene${++this.curScene}`];
    await this.changeScene(() => {
      this.setShown(before, false);
      this.setShown(next, true);
    });
    this.state = 'waitTouch';
    this.tell(next, `${next}_2`);
  }

  protected override async winAnim(): Promise<void> {
    await this.#said;
    this.setShown(this.cardBubble, false); // its card is gone
    await this.picture?.showAll();
    if (this.dict.has('endScene')) await this.changeScene(() => this.setShown('endScene', true));
    await super.winAnim();
  }
}

/** The number of a place. */
export const idOf = (slot: Node): number => Number(slot.name.replace('slot', ''));
