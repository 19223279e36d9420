import { boxHolds, distance, distanceToBox, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { hasSpeaker } from '../../stagecraft/bubbles.ts';
import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import { SHORT_TAP_REACH } from '../../stagecraft/gestures.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type CardRow, type ListTable, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import { keepInside } from '../../stagecraft/talk.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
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

/** So far beside a place a card is still meant for it, and where it lies so much nearer to another one, for that. */
const [BESIDE, BETWEEN] = [56, 16] as const;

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
  /** A card shakes in the place of another one before it goes home. */
  shakes = false;
  /** A card counts only so near to the middle of its place, or on what else is seen of it. */
  near = 0;
  /** No card can be taken for so long after the opening line has begun. */
  listens = 0;

  protected picture: LargePicture | undefined;

  protected override initUI(): void {
    if (this.table.covers) this.swipeReach = PULLED.units;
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
    if (loupe && this.picture?.isCut && !this.hasBegun && this.state !== 'over')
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

  /** Besides pieces: the loupe, and the buttons of pages. */
  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const [, piece = 0] = /^item(\d+)$/.exec(thing.name) ?? [];
    if (this.#coverOf(Number(piece)))
      return { hold: HELD_SECONDS, id: Number(piece), stays: true, does: () => this.#uncover(Number(piece)) };
    if (thing.name === 'loupe') return { stays: true, does: () => this.picture?.change() };
    const way = { pageBefore: -1, pageAfter: 1 }[thing.name];
    if (way) return { stays: true, does: () => this.picture?.turn(way) };
    return this.#shadow(thing) ?? super.boxOf(thing);
  }
  /** Something lies over a place, or whoever speaks there is only a shadow. */
  #shadow(thing: Node): Handling<NodeName<S>> | undefined {
    const opener = this.table.covers?.[thing.name];
    if (opener) {
      const when = () => opener.after.every(id => this.named(`slot${id}`).active);
      const places = this.rows.filter(({ covered }) => covered === thing.name);
      const brings = places.map(({ id }) => `place${id}` as NodeName<S>);
      const does = () => void this.tell(thing.name);
      return { when, brings, does, ...(opener.by === 'hold' ? { hold: PULLED.seconds } : { swipe: opener.by }) };
    }
    const line = this.table.voiced?.[/^place(\d+)$/.exec(thing.name)?.[1] ?? ''];
    return line ? { stays: true, does: () => void this.tell(line) } : undefined;
  }

  /** A finger has let go of the picture. */
  touchEndCb(): void {
    this.picture?.settle();
  }

  override lateUpdate(seconds: number): void {
    super.lateUpdate(seconds);
    const card = this.isTouched ? this.carried : undefined;
    this.picture?.follow(card, card ? this.slots : [], seconds, this.#isMeant);
    this.#keepOver();
  }

  // ---- cards ---------------------------------------------------------------------------------------

  override get rows(): readonly PlacingRow[] {
    return this.table.rows;
  }
  protected override get slots(): readonly Node[] {
    return [...this.dict].flatMap(([name, node]) => (/^slot\d+$/.test(name) ? [node] : []));
  }

  protected override get sideBySide(): readonly (readonly string[])[] {
    const pairs = this.rows.filter(({ id, joins = 0 }) => id < joins);
    return pairs.map(({ id, joins, makes }) => [id, makes, joins].map(one => `item${one}`));
  }

  /** A card speaks when it is lifted or tapped, and not when the list is pushed along. */
  protected override pick(): void {}
  protected override lift(thing: Node): void {
    super.lift(thing);
    this.hasBegun = true;
    this.#speakFor(thing);
  }
  protected override handleTouchNode(thing: Node, touch: Touch): void {
    const isTap = distance(touch.at, touch.startAt) < SHORT_TAP_REACH;
    if (isTap && thing.closest(LongShelf)?.turnAt(touch.at) === 0) this.#speakFor(thing);
    super.handleTouchNode(thing, touch);
  }
  #speakFor(thing: Node): void {
    const line = thing.name.replace('item', 'lift_');
    if (this.table.lines?.[line]) this.sayOver(this.dict.get(`card_${thing.name}`) ?? thing, line);
  }

  /** A card has its own sound. */
  protected override playWorks(): void {
    if (this.carried) this.playClickSound();
    else super.playWorks();
  }

  #isOfNow(slot: Node): boolean {
    return (this.rowOf(idOf(slot))?.scene ?? 1) === this.curScene;
  }

  /** The places that wait for a card like this. */
  protected slotsFor({ id, kind }: PlacingRow): readonly Node[] {
    const isFor = (slot: Node) => idOf(slot) === id || (kind !== undefined && this.rowOf(idOf(slot))?.kind === kind);
    return this.slots.filter(slot => !slot.active && isFor(slot) && this.#isOfNow(slot));
  }

  readonly #isMeant = (slot: Node, at: Point): boolean => {
    const [itself, ...others] = this.#sightsOf(slot);
    const isNear = this.near === 0 || distance(at, itself!.worldMiddle) < this.near;
    return isNear || others.some(seen => boxHolds(seen.worldBox(), at)) || this.#isBeside(slot, at);
  };

  /** A thumb has missed a place by a little, and no other one is nearer. */
  #isBeside(slot: Node, at: Point): boolean {
    const away = this.#awayFrom(slot, at);
    const others = this.slots.filter(one => one !== slot && this.#isOfNow(one));
    return away < BESIDE && others.every(one => away < this.#awayFrom(one, at) + BETWEEN);
  }
  /** How far a point is from what is drawn of a place. */
  #awayFrom(slot: Node, at: Point): number {
    const [itself, ...others] = this.#sightsOf(slot);
    const seen = [itself!, ...others.filter(one => one.get(Label))];
    return Math.min(...seen.map(one => distanceToBox(one.worldBox(), at)));
  }

  /** A place is all that is seen of it: itself, who misses the thing, and what is written there, unless that is near anyway. */
  #sightsOf(slot: Node): Node[] {
    const id = idOf(slot);
    const written = this.near > 0 ? [`hint${id}`, `before_${id}`] : [];
    const names = [...written, this.rowOf(id)?.onto ?? ''];
    return [this.named(`place${id}`), ...names.flatMap(name => this.dict.get(name) ?? []).filter(({ live }) => live)];
  }

  /** A piece is good for all places of its kind, its own first. Two that belong together become one. */
  protected override usesOf(row: PlacingRow): readonly Use<NodeName<S>>[] {
    const { id, joins, makes } = row;
    if (joins) {
      const does = () => this.#join(row);
      return [{ id, onto: item<S>(joins), hides: [item<S>(joins)], brings: [item<S>(makes!)], does }];
    }
    const isOther = (slot: Node) => Number(idOf(slot) !== id);
    const slots = this.slotsFor(row).toSorted((one, other) => isOther(one) - isOther(other));
    return slots.flatMap(slot => {
      const use = this.table.covers ? { id: idOf(slot), returns: true as const } : { id };
      const [place, ...others] = this.#sightsOf(slot).map(({ name }) => name as NodeName<S>);
      const within = this.#roomOf(slot, this.dict.get(item(id))?.worldMiddle);
      return [
        ...(within ? [{ ...use, onto: place!, within }] : []),
        ...(this.near > 0 ? others : [place!, ...others]).map(onto => ({ ...use, onto })),
      ];
    });
  }
  /** So near to its middle no card is meant for whoever stands there. */
  #roomOf(slot: Node, at?: Point): number {
    if (this.near > 0 && at && this.#isBeside(slot, at)) return Number.POSITIVE_INFINITY;
    if (this.near > 0 || this.table.covers || !this.dict.has('shelfCards')) return this.near;
    const { width, height } = this.named(`place${idOf(slot)}`).worldBox();
    return Math.min(width, height) / 2;
  }
  #join({ id, joins, makes }: PlacingRow): void {
    this.playRemoteSound(AUDIO_URL.SUC);
    for (const one of [id, joins!]) this.tipHelper?.delete(one);
    this.tell(`join_${makes}`);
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

  protected override cryAction(card: Node): Promise<void> | undefined {
    return this.shakes ? super.cryAction(card) : undefined;
  }

  /** A card that is brought to the edge of a page, or to its button, turns it. */
  #turnsPage({ worldMiddle: at }: Node): boolean {
    const isOn = (name: string) => this.dict.get(name)?.active === true && isAt(at, this.named(name));
    const way = isOn('pageBefore') ? -1 : isOn('pageAfter') ? 1 : 0;
    const isPushed = this.picture?.settle() === true;
    if (!isPushed && way === 0) return false;
    if (!isPushed) this.picture!.turn(way);
    this.answered();
    return true;
  }

  /** The headline of a chart is nobody's place, so a card that is let go there costs nothing. */
  #isOnHeadline({ worldPosition: at }: Node): boolean {
    return [...this.dict].some(([name, node]) => /^headline\d+$/.test(name) && isAt(at, node));
  }

  /** Let go between all places, a card has only slipped out of the hand, and goes home for free. */
  #isOnNoPlace({ worldMiddle: at }: Node): boolean {
    const isFree = this.mistakes.rule.at === undefined && !this.deductTime;
    return !isFree && this.slots.every(slot => !this.#isOfNow(slot) || this.#awayFrom(slot, at) > BESIDE);
  }

  /** Where mistakes cost nothing, they are answered all the same. */
  protected override misplaced(card: Node): void {
    if (this.#turnsPage(card) || this.#isOnHeadline(card) || this.#isOnNoPlace(card)) return;
    const place = this.isRanking ? this.picture?.placeUnder(card, this.slots) : undefined;
    if (place) {
      if (!this.remarkOn(card, place.worldMiddle)) this.tell(idOf(place) > this.pieceOf(card)!.id ? 'higher' : 'lower');
    } else if (this.mistakes.rule.at === undefined) this.refuse(card, this.meantBy(card));
    super.misplaced(card);
  }
  /** The words below a place stand for it. */
  protected override meantBy(card: Node): Point {
    return this.picture?.placeUnder(card, this.slots)?.worldMiddle ?? super.meantBy(card);
  }

  protected override refreshCount(): void {
    if (!this.remaining) super.refreshCount();
    else this.setText('countLabel', `${this.remaining}${this.slots.filter(slot => !slot.active).length}`);
  }

  // ---- loose pieces --------------------------------------------------------------------------------

  /** Otherwise a piece that fits nowhere goes back. */
  protected readonly stays: boolean = true;

  /** The cover that lies on a piece. */
  #coverOf(id: number): Node | undefined {
    const cover = this.dict.get(`cover${id}`);
    return cover?.active ? cover : undefined;
  }
  /** The tip of a covered piece begins with that. */
  protected override placeInTip({ id, hold }: Use<NodeName<S>>): number | undefined {
    return id !== undefined && hold ? 0 : undefined;
  }
  #uncover(id: number): void {
    this.playRemoteSound(AUDIO_URL.SUC);
    this.setShown(`cover${id}`, false);
    this.setShown(`look${id}`, true);
    this.tell(`open_${id}`);
  }

  /** Where pieces lie about, the time runs from the first one on that is picked up. */
  get isUntried(): boolean {
    return !this.hasBegun && !this.dict.has('shelfCards');
  }
  protected override get isTimed(): boolean {
    return super.isTimed && this.hasBegun;
  }

  /** A piece stays where it was dropped. On the place of another one somebody has a word for it. */
  protected override back(box: Node): void {
    const row = this.stays && !box.closest(LongShelf) ? this.pieceOf(box) : undefined;
    if (!row || !isAt(box.worldPosition, this.named('seat'))) return void super.back(box);
    this.leaveThere(box);
    const isUnder = (slot: Node) => !slot.active && isAt(box.worldPosition, this.named(`place${idOf(slot)}`));
    if (this.slots.some(isUnder) && !this.slotsFor(row).some(isUnder)) this.refuse(box, box.worldPosition);
  }

  protected override allows({ id }: Use<NodeName<S>>): boolean {
    return id === undefined || this.comesFirst(id).length === 0;
  }

  protected override used({ onto }: Use<NodeName<S>>, box: Node): void {
    this.state = 'waitTouch';
    this.carried = undefined;
    const row = this.pieceOf(box);
    const slots = row && onto ? this.slotsFor(row) : [];
    const slot = slots.find(one => this.#sightsOf(one).includes(this.at(onto!))) ?? slots[0];
    if (slot) this.fill(slot, row!);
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

const item = <S extends Scene>(id: number) => `item${id}` as NodeName<S>;
/** The number of a place. */
export const idOf = (slot: Node): number => Number(slot.name.replace('slot', ''));
