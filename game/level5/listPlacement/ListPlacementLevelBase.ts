import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { Touch } from '../../../engine/touch.ts';
import { PageView } from '../../../engine/widgets/index.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { isBeside } from '../../common/window.ts';
import { followLine } from '../../stagecraft/cues.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import type { LevelTable, WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** An item of the list, and whom it is for. */
export interface PlacedRow extends TipRow {
  readonly id: number;
  readonly name: string;
  /** Where it is wanted. */
  readonly page: number;
  /** The role that takes it: "ren3" on "page3", unless several stand on a page. */
  readonly role?: number;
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
}
export interface PageTable extends LevelTable, PageRules {
  readonly list: readonly PlacedRow[];
  /** The lists are shuffled. */
  readonly shuffled?: true;
}

/** Dropped no higher above its card than this, a thing was only put back. */
const FREE_HEIGHT = 100;
const PAGE_SECONDS = 1.5;
const TURN_SECONDS = 0.7;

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
export class ListPlacementLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: PageTable;
  protected override readonly loses: Losing = { at: 3, back: 'mistake' };
  protected override readonly startsDark = true;
  protected readonly met = new Set<number>();
  protected readonly finished = new Set<number>();
  /** The time runs from the first thing on that somebody is given, right or wrong. */
  isUntried = true;
  /** On which page a thing was lifted that is still out of its list: the page may turn meanwhile. */
  #takenOn: Fleeting<number | undefined>;
  override speed = 4000;
  override placesAreExact = true;

  // ---- start -------------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    this.setTips(this.rows);
    this.named('pageView').on('page-turn', () => {
      this.#hush();
      this.#meet();
    });
    onClickEvent(this.named('leftBtn'), () => this.#leaf(-1), true);
    onClickEvent(this.named('rightBtn'), () => this.#leaf(1), true);
    this.#showButtons();
  }

  override onAssetLoadedAllFinishHandle(): void {
    for (const shelf of this.#shelves) {
      this.initNodeEvent(shelf);
      if (this.table.shuffled)
        shelf.get(LongShelf)!.mix(this.#sideBySide.filter(([name]) => this.named(name!).isWithin(shelf)));
    }
    this.state = 'waitTouch';
    this.#open();
  }

  async #open(): Promise<void> {
    this.#lock();
    await this.uncover();
    await this.#say('start');
    this.#meet();
  }

  get #shelves(): readonly Node[] {
    return ['shelfCards', 'shelfCards1', 'shelfCards2'].flatMap(name => this.dict.get(name) ?? []);
  }
  /** What comes of a thing lies in its place. */
  get #sideBySide(): readonly (readonly string[])[] {
    return this.rows.flatMap(({ id, becomes }) => (becomes ? [[`item${id}`, `item${becomes}`]] : []));
  }
  protected override get rows(): readonly PlacedRow[] {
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

  /** Nobody is heard any more, as the page has turned or the last wish has come true. */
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
    return wasMade && this.named(`item${row!.id}`).active;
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

  /** What a thing is for now: it may be wanted again on a later page, under another number. */
  #rowOf(thing: Node): PlacedRow | undefined {
    const isNow = ({ id, next }: PlacedRow) => !next || !this.completed.has(id);
    let row = this.rows.find(({ id }) => thing.name === `item${id}`);
    while (row && !isNow(row)) row = this.#row(row.next!);
    return row;
  }
  #row(id: number): PlacedRow | undefined {
    return this.rows.find(row => row.id === id);
  }

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const row = this.#rowOf(thing);
    if (!row) return super.boxOf(thing);
    const { id, after, becomes, next } = row;
    const made = becomes ? this.#row(becomes) : undefined;
    const comes = [`item${becomes}`, `ren${made && roleOf(made)}`] as NodeName<S>[];
    if (made) return { doubleTap: thing.name, brings: comes, does: () => this.#reveal(made) };
    const returns = (next !== undefined || this.table.asSteps) && ({ returns: true } as const);
    return {
      uses: this.placesOf(row).map(onto => ({ id, onto: onto as NodeName<S>, ...(after && { after }), ...returns })),
    };
  }

  /** Whoever has waited for what comes of a thing comes himself. */
  #reveal(made: PlacedRow): void {
    followLine(this.dict, `comes_${roleOf(made)}`);
    if (made.page === this.page) this.#say(this.#ask(roleOf(made), `new_${made.id}`));
  }

  /** Somebody, and all that he misses. */
  protected placesOf(row: PlacedRow): readonly string[] {
    const isHis = (id: number) => this.rows.some(one => one.id === id && roleOf(one) === roleOf(row));
    const isMissed = ({ name }: Node) => partOf(name)?.isNew === false && isHis(partOf(name)!.id);
    const missed = this.named(`page${row.page}`).all().filter(isMissed);
    return [`ren${roleOf(row)}`, ...missed.map(({ name }) => name)];
  }
  #isGiven(thing: Node, to: number): boolean {
    const row = this.rows.find(one => roleOf(one) === to)!;
    return this.placesOf(row).some(name => this.named(name).live && isOn(thing, this.named(name)));
  }

  protected override lift(thing: Node): void {
    super.lift(thing);
    this.#takenOn = this.page;
    thing.scale = this.table.larger ?? 1;
  }
  protected override handleTouchNode(thing: Node, touch: Touch): void {
    thing.scale = 1;
    super.handleTouchNode(thing, touch);
  }
  protected override used({ id }: Use<NodeName<S>>): void {
    this.#takenOn = undefined;
    this.isUntried = false;
    this.state = 'waitTouch';
    this.partAnim(this.#row(id!)!);
  }
  protected override back(thing: Node): void {
    const row = this.#takenOn === this.page ? this.#rowOf(thing) : undefined;
    this.#takenOn = undefined;
    if (row) this.#refuse(thing, row);
    super.back(thing);
  }

  /** A thing that only comes too early costs nothing: the line "not_4" says what comes first. */
  #refuse(thing: Node, row: PlacedRow): void {
    const at = thing.worldPosition;
    const edge = { x: at.x, y: at.y - thing.height / 2 };
    const isPutBack = this.#shelves.some(shelf => shelf.holds(at) || shelf.holds(edge));
    if (isPutBack || isBeside(at) || at.y - this.named(`card_${thing.name}`).worldPosition.y <= FREE_HEIGHT) return;
    const taker = this.#rolesOn(this.page).find(role => this.#isGiven(thing, role));
    if (taker) this.isUntried = false;
    if (taker === roleOf(row) && row.page === this.page && row.after) return void this.#say(`not_${row.id}`);
    const heard = this.#rolesOn(this.page).find(role => !this.named(`ren${role}`).active); // he isn't there yet
    const who = taker ?? heard;
    const wanted = who && this.#nextFor(who)?.id;
    const sensible = `for_${wanted}_${row.id}`;
    const content = who && !wanted ? this.asked.get(who) : undefined; // he has everything, and complains no more
    const lines = content ? [content] : [sensible, `no_${who}_${row.id}`, `for_${wanted}`, `no_${who}`];
    const line = lines.find(one => this.table.lines?.[one]);
    if (line) this.#say(line);
    if (line === sensible && this.table.sensibleIsFree) return;
    if (this.mistakes.rule.at === undefined || (!taker && this.table.besideIsFree)) return;
    const [alone, ...others] = this.#rolesOn(this.page);
    const need = others.length === 0 ? this.asked.get(alone!) : undefined;
    if (!line && need) this.#say(need); // a try is never taken in silence
    this.saveDeed();
    this.mistake('');
    if (!this.isDecided) this.playErrorOnce();
  }

  /** First the page has to be in view. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const row = this.#row(Number(step));
    if (!row || row.page === this.page) return super.wayTo(step);
    return this.comesFirst(step).length === 0 ? this.#wayToPage(row.page) : undefined;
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
    const isComplete = !this.#nextFor(who);
    if (isComplete && !this.table.lines?.[`${id}`]) {
      this.asked.delete(who); // he wishes for nothing any more
      if (this.#rolesOn(page).length === 1) this.#hush();
    }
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

  /** So long whoever has everything is looked at before he says so. */
  protected readonly looksSeconds: number = PAGE_SECONDS;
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
    await Promise.all([this.wait(this.looksSeconds), said]);
    if (page === this.page) await this.#say(this.#ask(role, `page_${role}`));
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

  protected override checkWin(): void {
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
  protected get isHeard(): boolean {
    return this.#thanking > 0 && this.finished.has(this.page);
  }
  #lock(): void {
    this.pageView.locked = this.isInOrder || this.isHeard;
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
    if (this.dict.has('finale')) for (const name of ['pageView', 'tries', 'lblTime']) this.setShown(name, false);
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
