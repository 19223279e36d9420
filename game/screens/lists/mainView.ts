/*
 * Fills a scrolling list with the modes and leads from a chosen one to its levels. The rows come
 * from type_config and are laid out anew on each 'resized' event, so #showModes has to bear being
 * run again. A row doesn't open its mode itself: it sends clickModeItem, and #open stores the mode
 * and level 1 in gameData before it asks for the list of levels, which reads the mode from there.
 */
import { events } from '../../../engine/events.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has, MODE_BY_VIDEOS } from '../../SdkConfig.ts';
import { baseCompont } from '../baseCompont.ts';
import { GridListView } from '../parts/GridListView.ts';

/** Between two rows, in units. */
const [TIGHT, LOOSE] = [14, 84];
/** The current mode stands in the third row, where there are so many. */
const ROWS_ABOVE = 3;

/** The modes of the game. */
export class mainView extends baseCompont {
  override onLoad(): void {
    super.onLoad();
    this.hear('clickModeItem', modeId => this.#open(modeId));
    this.named('modeItemNode').active = false;
    this.write('lbVersion', ManageCtl.platform.BMS_VERSION);
    for (const name of ['lbTestNode', 'removeAdNode']) this.named(name).active = has('adFree');
    this.named('btnBack').active = has('home');
  }

  override start(): void {
    const { audioManager, gameData } = ManageCtl;
    audioManager.pauseBGM();
    audioManager.PlayBGM('a_homeBg');
    gameData.showBgmFlag = true;
    events.on('resized', this.#showModes, this);
    this.#showModes();
  }

  get _modeGridListView(): GridListView<number> {
    return this.named('scrollView').get(GridListView<number>)!;
  }

  async #showModes(): Promise<void> {
    const rows = Object.values((await myJsonCtl.getJson('type_config')) ?? {});
    // The page can be gone by the time the table has loaded.
    if (!this.node.valid) return;
    const modes = rows
      .filter(({ levelType }) => levelType !== MODE_BY_VIDEOS) // the list of levels leads there
      .sort((a, b) => a.order - b.order)
      .map(({ levelType }) => levelType);
    const list = this._modeGridListView;
    const free = list.node.height - 2 * list._padding - modes.length * list.itemHeight;
    // Four modes with 200 units to spare get 200 / 3, about 67, per gap. Rows that don't fit leave
    // a negative rest and get 14; a single mode divides by 1 instead of 0.
    list.spaceY = Math.min(LOOSE, Math.max(TIGHT, free / (modes.length - 1 || 1)));
    list.setData(modes);
    // The mode id counts as the row number: mode 5 scrolls down by two rows, while modes 1 to 3
    // give zero or less and stay at the top.
    const above = (ManageCtl.gameData.getCurModeId() - ROWS_ABOVE) * (list.spaceY + list.itemHeight);
    this.after(0.02, () => list.scrollView.scrollTo({ y: Math.max(0, above) }, 0.05));
  }

  #open(modeId: number): void {
    const { gameData, myMsgCtl } = ManageCtl;
    gameData.setCurModeId(modeId);
    gameData.setCurLevelId(1);
    myMsgCtl.emit('showLevelView', { modeId });
  }

  btnClick_all(click: Click): void {
    if (this.accepts(click)) this.#open(1);
  }

  btnClick_set(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showPopup_setView');
  }

  btnClick_home(click: Click): void {
    if (this.accepts(click, 0.1)) ManageCtl.myMsgCtl.emit('showBuildView'); // which takes this page's place
  }
}
