import type { Click } from '../../engine/widgets/index.ts';
import { ManageCtl } from '../ManageCtl.ts';
import type { Message } from '../services/messages.ts';
import { baseCompont } from './baseCompont.ts';
import { waitingBehind } from './daily/waiting.ts';

const TABS = {
  btnBuild: 'showBuildView',
  btnPlot: 'showPlotView',
  btnLevel: 'showLevelView',
  btnDailychallenge: 'showDailychallengeView',
  btnTask: 'showPopup_taskView',
} as const satisfies Readonly<Record<string, Message>>;
type TabName = keyof typeof TABS;
const NAMES = Object.keys(TABS) as TabName[];

const PALE = 100;

/** The tabs of the home screens. */
export class mainPageView extends baseCompont {
  #current: TabName = 'btnLevel';

  override onLoad(): void {
    super.onLoad();
    ManageCtl.gameData.checkDayData(); // a level may have taken until after midnight
    this.hear('setMainPage', this.setPage);
    this.hear('httpRequestConfigSuccess', this.setRedPointShow);
    this.hear('newDay', () => this.setPage(this.#current));
    for (const change of ['getTaskDone', 'doneInGameTask'] as const) this.hear(change, this.#showGifts);
  }

  initData({ pageName }: { readonly pageName: TabName }): void {
    this.setPage(pageName);
  }

  btnClick_page(click: Click, name: TabName): void {
    if (!this.accepts(click, 0.1)) return;
    const { gameData, uiManage, myMsgCtl } = ManageCtl;
    if (name === 'btnPlot' && this.#levelsToPlot() > 0) {
      this.toast(`需要主线再通${this.#levelsToPlot()}关后解锁`);
      return;
    }
    if (name === 'btnLevel') {
      gameData.returnToMainLine();
      for (const list of ['levelView', 'levelView2']) uiManage.gotoDestroyUI(list); // it opens anew
    }
    myMsgCtl.emit(TABS[name]); // the old page stays until the new one can take its place
    this.setPage(name);
  }

  /** Some pages are reached by other ways, too. */
  setPage(current: TabName): void {
    this.#current = current;
    if (current !== 'btnLevel') ManageCtl.gameData.setDayData(current, {});
    for (const name of NAMES) this.#part(name, 'selectBg').opacity = name === current ? 255 : 0;
    this.setRedPointShow();
  }

  /** A tab that was not opened today has news; a closed one has a lock. */
  setRedPointShow(): void {
    for (const name of NAMES) {
      const isLocked = name === 'btnPlot' && this.#levelsToPlot() > 0;
      this.#part(name, 'lockNode').active = isLocked;
      this.#part(name, 'icon').opacity = isLocked ? PALE : 255;
      this.#part(name, 'redNode').active = !isLocked && name !== 'btnLevel' && !ManageCtl.gameData.getDayData(name);
    }
    this.#showGifts();
  }

  /** Unlike a red dot it says that there is something to take. */
  async #showGifts(): Promise<void> {
    for (const [name, isThere] of Object.entries(waitingBehind)) {
      const waits = await isThere();
      if (!this.node.valid) return;
      this.#part(name as TabName, 'giftNode').active = waits;
    }
  }

  #levelsToPlot(): number {
    return Number(ManageCtl.bmsCtl.getConditionValueByType('plotunlock')) - ManageCtl.gameData.getMainPassLvCount();
  }

  #part(tab: TabName, name: string) {
    return this.named(tab).find(`Background/${name}`)!;
  }
}
