import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { PageView } from '../../../engine/widgets/index.ts';
import { fisherYatesShuffle, onClickEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import { isBeside } from '../../common/window.ts';
import { followLine } from '../../stagecraft/cues.ts';
import { type Gesture, Taps } from '../../stagecraft/gestures.ts';
import { type ItemCard, ItemList, type ItemRow } from '../../stagecraft/ItemList.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import { type LevelTable, type WayTo, ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';

/** Conditions for something to be placed. */
export interface Placement {
  readonly precondition?: readonly number[];
}

/** An item of the list, and whom it is for. */
export interface PlacedRow extends ItemRow, TipRow {
  readonly id: number;
  /** Where it is wanted. */
  readonly page: number;
  /** The role that takes it: "ren3" on "page3", unless several stand on a page. */
  readonly role?: number;
  /** The list that it lies in, counted from 1. */
  readonly selfId: number;
  /** The same thing is wanted again on a later page: the number that it has there. */
  readonly next?: number;
  /** Things that must be there before it. */
  readonly after?: readonly number[];
  /** Tapped twice, it becomes the thing with this number. */
  readonly becomes?: number;
}
/** How people on pages get what they lack, where that is not as usual. */
export interface PageRules {
  /** Something let go beside everybody is no mistake: only somebody else counts. */
  readonly besideIsFree?: true;
  /** … and neither is a sensible try, which has a line "for_4_5". */
  readonly sensibleIsFree?: true;
  /** Each page comes from behind the black cover, and what was used stays in the lists. */
  readonly asSteps?: true;
  /** So many times larger things are in the hand. */
  readonly larger?: number;
  /** So far above its card a finger has to be to take a thing out, if not the usual way. */
  readonly reach?: number;
  /** The place of each thing in its list, number 1 first. Without it two lists are shuffled. */
  readonly order?: readonly number[];
}
export interface PageTable extends LevelTable, PageRules {
  readonly list: readonly PlacedRow[];
  /** The list is shuffled. */
  readonly shuffled?: true;
}

const LIFT_REACH = 10;
/** Dropped no higher above its card than this, a thing was only put back. */
const FREE_HEIGHT = 100;
const PAGE_SECONDS = 1.5;
const TURN_SECONDS = 0.7;
const DOUBLE_TAP_SECONDS = 0.3;

const roleOf = ({ role, page }: PlacedRow): number => role ?? page;
/** The number in "new_4", and in "new_4_left" as well. "new_4_with7" and "new_4_without7" also ask for another one. */
const partOf = (name: string) => {
  const [, kind, id, way, other] = /^(raw|new)_(\d+)(?:_(with|without)(\d+))?/.exec(name) ?? [];
  const asks = way ? { id: Number(other), isThere: way === 'with' } : undefined;
  return kind ? { isNew: kind === 'new', id: Number(id), asks } : undefined;
};

/**
 * People on pages, and lists with what they lack. What somebody gets takes the place of what showed that he lacked it:
 * "new_4" that of "raw_4", on the page or on the figure itself. Whatever is let go over the scene, and not on whom
 * it is for, is a mistake.
 *
 * The scene may have lines: "4" when number 4 is placed, "meet_2" when the second page is first seen, "no_2" for what its
 * role doesn't want, "no_2_5" for number 5 among it, "want_4" when number 4 is the next that it lacks, and "page_2" when it has
 * everything. "done_2" is seen from then on. "for_4" is said of what it gets instead of number 4, and "for_4_5" of number 5,
 * which was a sensible try. Where a role only comes when a thing has changed, "before_comes_2" goes then.
 */
export class ListPlacementLevelBase<S extends Scene = Scene> extends ZovivLevelBase<S> {
  declare protected readonly table: PageTable;
  protected readonly partInfo: { readonly [part: number]: Placement } = {};
  protected readonly completed = new Set<number>();
  protected override readonly loses: Losing = { at: 3, back: 'mistake' };
  protected override readonly startsDark = true;
  protected readonly lists: ItemList<PlacedRow>[] = [];
  protected readonly met = new Set<number>();
  protected readonly finished = new Set<number>();
  /** The time runs from the first thing on that somebody is given, right or wrong. */
  isUntried = true;
  /** The card that goes back into its list although its thing was right. */
  #kept: Fleeting<ItemCard<PlacedRow> | undefined>;
  #touched: Fleeting<ItemCard<PlacedRow> | undefined>;
  readonly #taps: Fleeting<Taps> = new Taps();
  #isCarried: Fleeting = false;
  /** Where a thing was taken: the page may turn while it is in the player's hand. */
  #takenOn: Fleeting<number> = 0;

  // ---- start -------------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    this.setTips(this.rows);
    for (let n = 1; this.dict.has(`nodeList${n}`); n++) this.lists.push(this.#bindList(this.named(`nodeList${n}`)));
    this.named('pageView').on('page-turn', () => {
      this.#hush();
      this.#meet();
    });
    onClickEvent(this.named('leftBtn'), () => this.#leaf(-1), true);
    onClickEvent(this.named('rightBtn'), () => this.#leaf(1), true);
    this.#showButtons();
  }

  override onAssetLoadedAllFinishHandle(): void {
    const later = new Set(this.rows.flatMap(({ next, becomes }) => [next, becomes]));
    const rows = this.rows.filter(({ id }) => !later.has(id));
    const { order } = this.table;
    const isMixed = !order && (this.lists.length > 1 || this.table.shuffled === true);
    const placeOf = ({ id }: PlacedRow) => order?.[id - 1] ?? id;
    for (const row of isMixed ? fisherYatesShuffle(rows) : rows.toSorted((one, other) => placeOf(one) - placeOf(other)))
      (this.lists[row.selfId - 1] ?? this.lists[0]!).add(row);
    this.state = 'waitTouch';
    this.#open();
  }

  async #open(): Promise<void> {
    this.#lock();
    await this.uncover();
    await this.#say('start');
    this.#meet();
  }

  protected get rows(): readonly PlacedRow[] {
    return this.table.list;
  }

  // ---- pages -------------------------------------------------------------------------------------

  protected get pageView(): PageView {
    return this.named('pageView').get(PageView)!;
  }

  /** The one in view, counted from 1. */
  protected get page(): number {
    return this.pageView.page + 1;
  }

  protected turnTo(page: number): void {
    this.#hush();
    this.pageView.turnTo(page - 1);
    this.#showButtons();
  }

  #leaf(by: number): void {
    if (!this.pageView.locked && this.takesTouches && !this.#turns) this.turnTo(this.page + by);
  }

  #showButtons(): void {
    const { page, pages, locked } = this.pageView;
    this.setShown('leftBtn', !locked && page > 0);
    this.setShown('rightBtn', !locked && page < pages.length - 1);
  }

  /** Nobody on another page is heard any more. */
  #hush(): void {
    for (const bubble of this.scenery.child('talk')?.children ?? []) bubble.active = false;
  }

  /** People who come into view say what is wrong, and those who are seen again what they still lack. */
  #meet(): void {
    this.#showButtons();
    if (!this.finished.has(this.page)) this.#greet();
  }
  /** Greets with everybody who stands there, one after the other. */
  async #greet(): Promise<void> {
    const { page } = this;
    const isKnown = this.met.has(page);
    this.met.add(page);
    for (const role of this.#rolesOn(page)) {
      const next = this.#nextFor(role);
      if (page !== this.page || (isKnown && !next)) continue;
      const wants = `want_${next?.id}`;
      const usual = isKnown && this.table.lines?.[wants] ? wants : `meet_${role}`;
      await this.#say(this.#ask(role, this.#isMade(next) ? `new_${next!.id}` : usual));
    }
  }
  /** A thing in the lists has become what he lacks. */
  #isMade(row: PlacedRow | undefined): boolean {
    const wasMade = this.rows.some(({ becomes }) => becomes !== undefined && becomes === row?.id);
    return wasMade && this.lists.some(({ cards }) => cards.some(card => card.row === row));
  }
  /** The last words of a role about what it lacks. */
  protected readonly asked = new Map<number, string>();
  #ask(role: number, line: string): string {
    if (this.table.lines?.[line]) this.asked.set(role, line);
    return line;
  }

  /** People who are touched say again what they lack. */
  override refuse(thing: Node | undefined, at: Point): void {
    const role = this.#rolesOn(this.page).find(one => thing?.isWithin(this.named(`ren${one}`)));
    const line = role !== undefined && this.isHandEmpty ? this.asked.get(role) : undefined;
    if (!line) super.refuse(thing, at);
    else if (!this.remarkOn(thing!, at)) this.remark(line);
  }
  #rolesOn(page: number): readonly number[] {
    return [...new Set(this.rows.filter(row => row.page === page).map(roleOf))];
  }

  /** Lets a role say what the scene has for it. The play goes on meanwhile, and the next line may cut it short. */
  #say(line: string): Promise<void> {
    this.tell(line);
    return this.wait(this.table.lines?.[line]?.seconds ?? 0);
  }

  // ---- the lists ---------------------------------------------------------------------------------

  #bindList(node: Node): ItemList<PlacedRow> {
    const list = node.get(ItemList<PlacedRow>)!;
    return Object.assign(list, {
      reach: this.table.reach ?? LIFT_REACH,
      ready: () => this.takesTouches,
      touched: (card: ItemCard<PlacedRow>) => {
        this.state = 'touchStart'; // the lists share one finger
        this.#touched = card;
        this.#isCarried = false;
        this.#takenOn = this.page;
      },
      lifted: () => this.effect('lifts'),
      carried: ({ icon }: ItemCard<PlacedRow>) => {
        icon.scale = this.table.larger ?? 1;
      },
      dropped: (card: ItemCard<PlacedRow>) => {
        this.#isCarried = true;
        card.icon.scale = 1;
        if (this.#rolesOn(this.page).some(role => this.#isGiven(card.icon, role))) this.isUntried = false;
        return this.checkIsCanSet(card) && !this.#keeps(list, card);
      },
      refused: (card: ItemCard<PlacedRow>) => void (card !== this.#kept && this.#refuse(card)),
      returned: (card: ItemCard<PlacedRow>) => {
        if (this.state === 'touchStart') this.state = 'waitTouch';
        if (!this.#isCarried) this.#tap(list, card);
      },
    });
  }

  /** A thing that is wanted on another page goes back and waits for it; anything else makes room. */
  #keeps(list: ItemList<PlacedRow>, card: ItemCard<PlacedRow>): boolean {
    const next = this.rows.find(({ id }) => id === card.row.next);
    const isKept = next !== undefined || this.table.asSteps === true;
    this.#kept = isKept ? card : undefined;
    if (next) list.change(card, next);
    return isKept;
  }

  override gestureOn(thing: Node): Gesture | undefined {
    if (!thing.get(ItemList)) return super.gestureOn(thing);
    return this.#touched?.row.becomes ? 'double' : 'carry'; // a mere swipe up would cost a try
  }

  /** Two taps make something else of a thing that can change, and whoever has waited for it comes. */
  #tap(list: ItemList<PlacedRow>, card: ItemCard<PlacedRow>): void {
    const changed = this.rows.find(({ id }) => id === card.row.becomes);
    if (!changed) return;
    if (!this.#taps.isSecond(card, DOUBLE_TAP_SECONDS)) return void shake(card.icon); // there is something in it
    list.change(card, changed);
    this.playClickSound();
    followLine(this.dict, `comes_${roleOf(changed)}`);
    this.setShown(`ren${roleOf(changed)}`, true);
    this.answered();
    if (changed.page === this.page) this.#say(this.#ask(roleOf(changed), `new_${changed.id}`));
  }

  /** A thing let go over the scene. True when its role takes it. */
  protected checkIsCanSet({ icon, row }: ItemCard<PlacedRow>): boolean {
    if (row.page !== this.page || !this.#isGiven(icon, roleOf(row)) || !this.isCanUse(row.id)) return false;
    this.state = 'waitTouch';
    this.playWorks();
    this.partAnim(row);
    return true;
  }

  /** On somebody, or on what he misses. */
  #isGiven(icon: Node, to: number): boolean {
    const isHis = (id: number) => this.rows.some(row => row.id === id && roleOf(row) === to);
    const places = [...this.named(`page${this.page}`).all()].filter(({ name, live, parent }) => {
      const part = partOf(name);
      return live && (name === 'colliderArea' ? parent?.name === `ren${to}` : part?.isNew === false && isHis(part.id));
    });
    return places.some(place => isOn(icon, place));
  }

  protected isCanUse(id: number): boolean {
    if (this.completed.has(id)) return false;
    const { precondition = this.rows.find(row => row.id === id)?.after ?? [] } = this.partInfo[id] ?? {};
    return precondition.every(part => this.completed.has(part));
  }

  /** A thing that only comes too early costs nothing: the line "not_4" says what comes first. */
  #refuse({ icon, node, row }: ItemCard<PlacedRow>): void {
    const isPutBack = this.lists.some(list => isOn(icon, list.node));
    const isForAnother = this.#takenOn !== this.page;
    const at = icon.worldPosition;
    if (isPutBack || isForAnother || isBeside(at) || at.y - node.worldPosition.y <= FREE_HEIGHT) return;
    const taker = this.#rolesOn(this.page).find(role => this.#isGiven(icon, role));
    if (taker === roleOf(row) && row.page === this.page && row.after) return void this.#say(`not_${row.id}`);
    const heard = this.#rolesOn(this.page).find(role => !this.named(`ren${role}`).active); // he isn't there yet
    const who = taker ?? heard;
    const wanted = who && this.#nextFor(who)?.id;
    const sensible = `for_${wanted}_${row.id}`;
    const lines = [sensible, `no_${who}_${row.id}`, `for_${wanted}`, `no_${who}`];
    const line = lines.find(one => this.table.lines?.[one]);
    if (line) this.#say(line);
    if (line === sensible && this.table.sensibleIsFree) return;
    if (this.mistakes.rule.at === undefined || (!taker && this.table.besideIsFree)) return;
    this.saveDeed();
    this.mistake('');
    if (!this.isDecided) this.playErrorOnce();
  }

  /** The way to what the people in view can have now: a thing from the lists, or what it is made of. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const row = this.rows.find(({ id }) => id === Number(step));
    const cards = this.lists.flatMap(list => list.cards);
    const onto = row && this.dict.get(`ren${roleOf(row)}`)?.child('colliderArea');
    if (!row || !this.isCanUse(row.id)) return undefined;
    if (row.page !== this.page) return this.#wayToPage(row.page);
    const card = cards.find(one => one.row.id === row.id);
    if (card) return { thing: card.icon, gesture: 'carry', onto };
    const source = cards.find(one => one.row.becomes === row.id);
    return source && { thing: source.icon, gesture: 'double', done: 0 };
  }

  /** Where the player leafs himself, the others can wait. */
  #wayToPage(page: number): WayTo | undefined {
    const button = this.named(page > this.page ? 'rightBtn' : 'leftBtn');
    return button.live ? { thing: button, gesture: 'tap', before: Math.abs(page - this.page) } : undefined;
  }

  // ---- parts -------------------------------------------------------------------------------------

  protected partAnim(row: PlacedRow): void {
    const { id, page } = row;
    const who = roleOf(row);
    this.tipHelper?.delete(id);
    this.completed.add(id);
    const figure = this.named(`ren${who}`).get(Skeleton);
    const isChanged = (name: string) => [partOf(name)?.id, partOf(name)?.asks?.id].includes(id);
    for (const node of this.named(`page${page}`).all()) if (isChanged(node.name)) node.active = this.#isSeen(node.name);
    for (const slot of figure?.slots ?? []) if (isChanged(slot)) figure!.setSlot(slot, this.#isSeen(slot) ? 1 : 0);
    const said = this.#say(this.#ask(who, `${id}`));
    const last = this.asked.get(who);
    const isComplete = this.rows.every(one => roleOf(one) !== who || this.completed.has(one.id));
    if (figure?.animations.includes(isComplete ? 'animation3' : 'animation2'))
      figure.play(isComplete ? 'animation3' : 'animation2');
    if (isComplete) this.roleWinAnim(page, who, said);
    else said.then(() => this.#wantNext(who, last));
  }

  /** Thanks, if there are any, are followed by what he still lacks, in whatever order he gets it. */
  #wantNext(role: number, after: string | undefined): void {
    const next = this.#nextFor(role);
    if (next?.page === this.page && this.asked.get(role) === after) this.tell(this.#ask(role, `want_${next.id}`));
  }

  #nextFor(role: number): PlacedRow | undefined {
    return this.rows.find(row => roleOf(row) === role && !this.completed.has(row.id));
  }

  #isSeen(name: string): boolean {
    const { isNew, id, asks } = partOf(name)!;
    return this.completed.has(id) === isNew && (!asks || this.completed.has(asks.id) === asks.isThere);
  }

  /** So many have everything and are still saying so. */
  #thanking: Fleeting<number> = 0;

  /**
   * A role has everything: it says so, and when all of its page have done so the first page that is not finished comes up.
   */
  protected async roleWinAnim(page: number, role: number, said: Promise<void>): Promise<void> {
    if (this.rows.every(row => row.page !== page || this.completed.has(row.id))) this.finished.add(page);
    this.#thanking++;
    this.#lock();
    this.praise(page, role);
    await Promise.all([this.wait(PAGE_SECONDS), said]);
    if (page === this.page) await this.#say(`page_${role}`);
    if (this.dict.get(`done_${role}`)?.active === false) {
      this.setShown(`done_${role}`, true);
      await this.wait(PAGE_SECONDS);
    }
    this.#thanking--;
    if (this.#thanking === 0) this.checkWin();
  }

  /** Shows at once that somebody has everything. What is called "done_3" follows when the third one has said so. */
  protected praise(page: number, role: number): void {
    const isAlone = this.#rolesOn(page).length === 1;
    this.playRightOnce(isAlone ? undefined : this.named(`ren${role}`).child('colliderArea'));
  }

  /** Everybody has everything, and only has to say so. */
  protected override get isComplete(): boolean {
    return this.rows.every(({ id, becomes }) => becomes !== undefined || this.completed.has(id));
  }

  protected checkWin(): void {
    const next = this.pageView.pages.findIndex((_, i) => !this.finished.has(i + 1));
    if (next < 0) return void this.finish();
    if (this.finished.has(this.page)) this.turnOn(next + 1);
    this.#lock();
  }

  /** The page has everything: here is the next one. */
  protected async turnOn(page: number): Promise<void> {
    if (this.table.asSteps) return void this.showTransition(() => this.turnTo(page));
    this.turnTo(page);
    this.#turns = true;
    await this.wait(TURN_SECONDS);
    this.#turns = false;
  }
  /** The page turns by itself, and whoever wanted to turn it at the same moment doesn't skip one. */
  #turns: Fleeting<boolean> = false;

  /** Where things are wanted again, the pages come in their order. */
  protected get isInOrder(): boolean {
    return this.rows.some(row => row.next !== undefined);
  }
  /** Nobody leaves a page that has everything before it has said so. */
  #lock(): void {
    this.pageView.locked = this.isInOrder || (this.#thanking > 0 && this.finished.has(this.page));
    this.#showButtons();
  }

  protected override async winAnim(): Promise<void> {
    for (const turner of ['leftBtn', 'rightBtn']) this.setShown(turner, false); // the end is no page to leave
    await this.ending();
    await this.wait(PAGE_SECONDS);
    this.playRight();
  }

  /** Shows the scene's "finale" with its lines when everybody has everything. */
  protected override async ending(): Promise<void> {
    if (this.dict.has('finale')) this.setShown('pageView', false);
    this.setShown('finale', true);
    for (const line of ['win', 'win2', 'win3']) {
      if (!this.table.lines?.[line]) continue;
      followLine(this.dict, line);
      await this.tell(line);
    }
  }

  /** Things given in vain have gone back by themselves, and the right ones stay. */
  protected override moment(): () => void {
    return () => {};
  }
}

const shake = (thing: Node) =>
  tween(thing).to(0.06, { angle: 12 }).to(0.1, { angle: -12 }).to(0.1, { angle: 8 }).to(0.06, { angle: 0 }).start();
