import { events } from '../../../engine/events.ts';
import type { Node } from '../../../engine/node.ts';
import { stage } from '../../../engine/stage.ts';
import { type Click, EditBox, Layout, PageView } from '../../../engine/widgets/index.ts';
import { CORNER, isLongScreen, NOTCH } from '../../common/window.ts';
import type { LevelRow, Table } from '../../data/jsonName.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MODE_BY_VIDEOS } from '../../SdkConfig.ts';
import { baseCompont } from '../baseCompont.ts';
import { GridListView } from '../parts/GridListView.ts';
import { MyPageView } from '../parts/MyPageView.ts';
import { openFirstLevels } from './firstLevels.ts';
import type { FoundLevel } from './levelView_foundItemNode.ts';
import { levelView_levelItemNode } from './levelView_levelItemNode.ts';

/**
 * The panel, in units: what is above and below it, its own edges with
 * the page buttons, and a row of levels at its tightest and loosest.
 */
const [HEAD, TABS, FRAME, TIGHT, LOOSE] = [288, 170, 182, 230, 250];
const CARD_HEIGHT = 220;
const FEWEST_ROWS = 3;
/** Stars reach over the upper edge of their cards. */
const STAR = 14;
/** A finger that stays on a page button leafs on by tens. */
const HOLD_SECONDS = 0.5;
const MANY_PAGES = 10;

const headHeight = () => HEAD + (isLongScreen() ? NOTCH : 0);
/** The height that the head and the tabs leave. */
const roomForPanel = () => stage.height - headHeight() - TABS - (isLongScreen() ? CORNER : 0);

/** Rows of levels that there is room for in this window. */
const rowsInSight = () => Math.max(FEWEST_ROWS, Math.floor((roomForPanel() - FRAME) / TIGHT));
export const levelsOnPage = () => rowsInSight() * 2;

/** The levels of a mode on pages, and those whose names the player looks for. */
export abstract class levelView_list extends baseCompont {
  _curModeId = 1;
  /** BaseIDs in their order. */
  #levels: readonly number[] = [];
  #searched = '';
  #hasLeafed = false;
  #pageHeight = 0;

  override onLoad(): void {
    super.onLoad();
    this._curModeId = ManageCtl.gameData.getCurModeId();
    this.named('levelItemNode').active = false;
    events.on('resized', this.#fit, this);
    this.#leafWhileHeld('btnPreviousPage', () => this.pages.previousTenPage());
    this.#leafWhileHeld('btnNextPage', () => this.pages.nextTenPage());
  }

  protected get pages(): MyPageView<number> {
    return this.named('myPageView').get(MyPageView<number>)!;
  }
  get #view(): PageView {
    return this.named('myPageView').get(PageView)!;
  }

  async #table(): Promise<readonly LevelRow[]> {
    const name = ManageCtl.getModeNameByModeId(this._curModeId);
    const table = name ? ((await myJsonCtl.getJson(name)) as Table<LevelRow> | undefined) : undefined;
    return Object.values(table ?? {});
  }

  protected async loadLevels(): Promise<void> {
    this.#fit(); // the table may take its time
    this.named('pager').active = false;
    const rows = await this.#table();
    if (!this.node.valid) return;
    const { gameData } = ManageCtl;
    this.#levels = rows.map(({ BaseID }) => BaseID).filter(devLv => gameData.getLevelInfoByDevLv(devLv));
    const next = this.#levels.findIndex(devLv => !gameData.checkDevLvIsPass(devLv));
    levelView_levelItemNode.nextDevLv = this.#levels[next] ?? 0;
    // The one before may have been won in another list, which opened what follows there.
    if (next > 0 && this._curModeId !== MODE_BY_VIDEOS) gameData.unlockLvByDevLv(this.#levels[next]!);
    this.#countPassed();
    this.#fit();
    const last = gameData.getCurLevelId();
    const goesOn = next >= 0 && (last === 1 || last === next); // nothing was played yet, or the level before
    this.#showPages(goesOn ? next + 1 : last);
    await openFirstLevels();
    if (this.node.valid) this.refreshItems();
  }

  #countPassed(): void {
    const passed = this.#levels.filter(devLv => ManageCtl.gameData.checkDevLvIsPass(devLv)).length;
    this.write('lbPassed', `${passed}/${this.#levels.length}`);
    const bar = this.named('imgPassed');
    bar.active = passed > 0;
    bar.width = Math.max(bar.height, (this.named('track').width - 10) * (passed / this.#levels.length || 0));
  }

  // ---- pages -------------------------------------------------------------------------------------------

  /** Opens the page with that level, counted from 1. Where there are none yet, a page says so. */
  #showPages(place: number): void {
    this.pages.setDataByLevel(this.#levels.length > 0 ? this.#levels : [0], place);
    const hasPages = this.pages._needCreatePageItemCount > 1;
    const hasButton = this.named('btnUnlockAllLv').active || this.named('btnUnlockAllLvKs').active;
    this.named('pager').active = hasPages;
    this.named('pager').x = hasButton ? -175 : 0;
    this.named('unlockAll').x = hasPages ? 171 : 0;
  }

  /** The panel fills what the head and the tabs leave, in whole rows. */
  #fit(): void {
    const room = roomForPanel();
    const rows = rowsInSight();
    const row = Math.min(LOOSE, Math.max(TIGHT, (room - FRAME) / rows));
    const height = FRAME + rows * row;
    const pageHeight = STAR + rows * row;
    const place = (name: string, look: Partial<Node>) => Object.assign(this.named(name), look);
    place('middle', { scale: Math.min(1, room / height), y: stage.height / 2 - headHeight() - room / 2 });
    place('panel', { height });
    place('ribbon', { y: height / 2 - 6 }); // between the shortcuts and the levels
    place('passedNode', { y: height / 2 - 37 });
    place('foot', { y: 74 - height / 2 });
    place('searchScrollView', { height: height - 86, y: -17 });
    place('myPageView', { height: pageHeight, y: (height - pageHeight) / 2 - 60 + STAR });
    place('pageItemNode', { height: pageHeight });
    place('layoutNode', { height: pageHeight - STAR, y: -STAR / 2 }).get(Layout)!.spacingY = row - CARD_HEIGHT;

    const { pages } = this;
    const first = this.#view.page * pages.inPageItemCount + 1;
    const isChanged = pageHeight !== this.#pageHeight;
    this.#pageHeight = pageHeight;
    pages.inPageItemCount = levelsOnPage();
    if (isChanged && pages._needCreatePageItemCount > 0) this.#showPages(first);
  }

  protected refreshItems(): void {
    for (const place of [...this.pages.getPages(), this.named('searchContent')]) {
      for (const node of place.all()) node.get(levelView_levelItemNode)?.updateState();
    }
  }

  btnClick_previousPage(): void {
    this.#turn(-1);
  }
  btnClick_nextPage(): void {
    this.#turn(1);
  }

  /** As fast as the player taps. Past one end of the list comes the other. */
  #turn(step: number): void {
    if (this.#hasLeafed) return;
    ManageCtl.persistRootNode.playBtnSound();
    const [page, last] = [this.#view.page + step, this.pages._needCreatePageItemCount - 1];
    if (page < 0) this.pages.setCurPageIndex(last);
    else if (page > last) this.pages.setCurPageIndex(0);
    else this.#view.turnTo(page);
  }

  #leafWhileHeld(name: string, leaf: () => void): void {
    const leafOn = () => {
      this.#hasLeafed = true;
      leaf();
    };
    const knob = this.named(name);
    knob.on('touchStart', () => {
      this.#hasLeafed = false;
      if (this.pages._needCreatePageItemCount > MANY_PAGES) this.every(HOLD_SECONDS, leafOn);
    });
    for (const end of ['touchEnd', 'touchCancel']) knob.on(end, () => this.cancel(leafOn));
  }

  // ---- search ------------------------------------------------------------------------------------------

  async editBoxSearch_change(text: string): Promise<void> {
    this.#searched = text;
    if (text) console.info('## editBoxSearch str: ', text);
    const { gameData } = ManageCtl;
    const rows = text ? await this.#table() : [];
    if (text !== this.#searched || !this.node.valid) return; // the player has written on
    const found = rows
      .filter(({ BaseID, Name = gameData.getLevelInfoByDevLv(BaseID)?.Name }) => Name?.includes(text))
      .map(({ BaseID }) => ({ devLv: BaseID, position: this.#levels.indexOf(BaseID) }))
      .filter(({ position }) => position >= 0);
    const isFound = found.length > 0;
    const window = this.named('searchScrollView');
    window.active = isFound;
    this.named('myPageView').active = !isFound;
    this.named('btnUnlockAllLv').opacity = isFound ? 0 : 255;
    this.named('btnClear').active = text !== '';
    this.named('lbNothing').active = text !== '' && !isFound;
    const list = window.get(GridListView<FoundLevel>)!;
    list.setData(found);
    list.scrollView.scrollToStart();
  }

  btnClick_clearSearch(click: Click): void {
    if (this.accepts(click, 0.1)) this.#clearSearch();
  }
  /** False when the player looks for nothing. */
  endSearch(): boolean {
    if (!this.#searched) return false;
    this.#clearSearch();
    return true;
  }
  #clearSearch(): void {
    const box = this.named('editBoxSearch').get(EditBox)!;
    box.close();
    box.text = '';
    this.editBoxSearch_change('');
  }
}
