import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { PageView } from '../../../engine/widgets/index.ts';
import { fisherYatesShuffle, onClickEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import type { TipRow } from '../../level3/ZcTipHelper.ts';
import { type ItemCard, ItemList, type ItemRow } from '../../stagecraft/ItemList.ts';
import { StoryLevel } from '../../stagecraft/StoryLevel.ts';
import { isOn } from '../../stagecraft/shapes.ts';

/** What must be done before something can be placed, and what must not. */
export interface Placement {
  readonly precondition?: readonly number[];
  readonly obstacle?: readonly number[];
}

/** An item of the list, and whom it is for. */
export interface PlacedRow extends ItemRow, TipRow {
  readonly id: number;
  /** The role that takes it: "ren3" on "page3". */
  readonly page: number;
  /** The list that it lies in, counted from 1. */
  readonly selfId: number;
}

const LIFT_REACH = 10;
/** Dropped no higher above its card than this, a thing was only put back. */
const FREE_HEIGHT = 100;
const PAGE_SECONDS = 1.5;
const TRIES = 3;

/** The number in "new_4", and in "new_4_left" as well. */
const partOf = (name: string) => {
  const [, kind, id] = /^(raw|new)_(\d+)/.exec(name) ?? [];
  return kind ? { isNew: kind === 'new', id: Number(id) } : undefined;
};

/**
 * People on pages, and lists with what they lack. What somebody gets takes the place of what showed that he lacked it:
 * "new_4" that of "raw_4", on the page or on the figure itself. Three things given in vain, and the level is lost; whoever only misses tries again.
 *
 * The scene may have lines: "4" when number 4 is placed, "meet_2" when the second page is first seen, "no_2" for what its
 * role doesn't want, and "page_2" when it has everything.
 */
export abstract class ListPlacementLevelBase<S extends Scene = Scene> extends StoryLevel<S> {
  protected readonly partInfo: { readonly [part: number]: Placement } = {};
  protected readonly completed = new Set<number>();
  protected remainTimes = TRIES;
  protected override readonly startsDark = true;
  readonly #lists: ItemList<PlacedRow>[] = [];
  readonly #met = new Set<number>();
  readonly #finished = new Set<number>();

  // ---- start -------------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    this.setTips(this.rows);
    for (let n = 1; this.dict.has(`nodeList${n}`); n++) this.#lists.push(this.#bindList(this.named(`nodeList${n}`)));
    this.named('pageView').on('page-turn', () => this.#meet());
    onClickEvent(this.named('leftBtn'), () => this.#leaf(-1), true);
    onClickEvent(this.named('rightBtn'), () => this.#leaf(1), true);
    this.#showButtons();
  }

  override onAssetLoadedAllFinishHandle(): void {
    for (const row of fisherYatesShuffle([...this.rows])) this.#lists[row.selfId - 1]!.add(row);
    this.state = 'waitTouch';
    this.#open();
  }

  async #open(): Promise<void> {
    await this.uncover();
    await this.#say('start');
    this.#meet();
  }

  protected get rows(): readonly PlacedRow[] {
    return this.table.list as readonly PlacedRow[];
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
    this.pageView.turnTo(page - 1);
    this.#showButtons();
  }

  #leaf(by: number): void {
    if (!this.pageView.locked && this.takesTouches) this.turnTo(this.page + by);
  }

  #showButtons(): void {
    const { page, pages, locked } = this.pageView;
    this.setShown('leftBtn', !locked && page > 0);
    this.setShown('rightBtn', !locked && page < pages.length - 1);
  }

  /** Whoever is seen for the first time says what is wrong. */
  #meet(): void {
    this.#showButtons();
    const { page } = this;
    if (this.#met.has(page) || this.#finished.has(page)) return;
    this.#met.add(page);
    this.#say(`meet_${page}`);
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
      reach: LIFT_REACH,
      ready: () => this.takesTouches,
      touched: () => {
        this.state = 'touchStart'; // the lists share one finger
      },
      dropped: (card: ItemCard<PlacedRow>) => this.checkIsCanSet(card),
      refused: (card: ItemCard<PlacedRow>) => void this.#refuse(card),
      returned: () => {
        if (this.state === 'touchStart') this.state = 'waitTouch';
      },
    });
  }

  /** A thing let go over the scene. True when its role takes it. */
  protected checkIsCanSet({ icon, row }: ItemCard<PlacedRow>): boolean {
    if (row.page !== this.page || !this.#isGiven(icon) || !this.isCanUse(row.id)) return false;
    this.state = 'waitTouch';
    this.playClickSound();
    this.partAnim(row);
    return true;
  }

  /** On somebody, or on what he misses. */
  #isGiven(icon: Node): boolean {
    const places = [...this.named(`page${this.page}`).all()].filter(
      ({ name, live }) => live && (name === 'colliderArea' || partOf(name)?.isNew === false),
    );
    return places.some(place => isOn(icon, place));
  }

  protected isCanUse(id: number): boolean {
    const { precondition = [], obstacle = [] } = this.partInfo[id] ?? {};
    return precondition.every(part => this.completed.has(part)) && !obstacle.some(part => this.completed.has(part));
  }

  #refuse({ icon, node }: ItemCard<PlacedRow>): void {
    const isPutBack = this.#lists.some(list => isOn(icon, list.node));
    if (isPutBack || icon.worldPosition.y - node.worldPosition.y <= FREE_HEIGHT) return;
    if (!this.#isGiven(icon)) return;
    this.#say(`no_${this.page}`);
    this.checkFail();
  }

  // ---- parts -------------------------------------------------------------------------------------

  protected partAnim({ id, page }: PlacedRow): void {
    const role = this.named(`ren${page}`);
    for (const node of this.named(`page${page}`).all()) {
      const part = partOf(node.name);
      if (part && part.id === id) node.active = part.isNew;
    }
    const figure = role.get(Skeleton);
    for (const slot of figure?.slots ?? []) {
      const part = partOf(slot);
      if (part && part.id === id) figure!.setSlot(slot, part.isNew ? 1 : 0);
    }
    this.tipHelper?.delete(id);
    this.completed.add(id);
    const said = this.#say(`${id}`);
    const isComplete = this.rows.every(row => row.page !== page || this.completed.has(row.id));
    if (figure?.animations.includes(isComplete ? 'animation3' : 'animation2'))
      figure.play(isComplete ? 'animation3' : 'animation2');
    if (isComplete) this.pageWinAnim(page, said);
  }

  /** A role has everything: it says so, and the next page that is not finished comes up. */
  protected async pageWinAnim(page: number, said: Promise<void>): Promise<void> {
    this.#finished.add(page);
    this.playRightOnce();
    this.pageView.locked = true;
    this.#showButtons();
    await Promise.all([this.wait(PAGE_SECONDS), said]);
    await this.#say(`page_${page}`);
    this.checkWin();
  }

  protected checkWin(): void {
    const next = this.pageView.pages.findIndex((_, i) => !this.#finished.has(i + 1));
    if (next < 0) {
      this.#win();
      return;
    }
    this.pageView.locked = false;
    this.turnTo(next + 1);
  }

  async #win(): Promise<void> {
    this.state = 'checkWin';
    await this.winAnim();
    await this.wait(PAGE_SECONDS);
    this.playRight();
  }

  /** What is seen when everybody has everything. */
  protected async winAnim(): Promise<void> {}

  // ---- tries -------------------------------------------------------------------------------------

  protected checkFail(): void {
    this.#countTries(this.remainTimes - 1);
    if (this.remainTimes > 0) {
      this.playErrorOnce();
      return;
    }
    this.state = 'over';
    this.offerRevive('', () => {
      this.#countTries(TRIES);
      this.state = 'waitTouch';
    });
  }

  #countTries(left: number): void {
    this.remainTimes = left;
    this.named('remainLbl').get(Label)!.text = `${left}`;
  }
}
