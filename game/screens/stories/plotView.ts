/*
 * Fills the list of stories with one number per chapter once the plots have loaded, and leaves the
 * drawing to the cards. A card's tap comes back as the message clickPlotItem, which is passed on
 * as a request to open that story's page.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { loadPatiently } from '../../services/patience.ts';
import { baseCompont } from '../baseCompont.ts';
import { GridListView } from '../parts/GridListView.ts';

/** The stories that there are, and those that are still being made. */
export class plotView extends baseCompont {
  override onLoad(): void {
    super.onLoad();
    this.named('plotItemNode').active = false;
    this.hear('clickPlotItem', plotId => ManageCtl.myMsgCtl.emit('showPopup_plotLevelView', { plotId }));
  }

  override async start(): Promise<void> {
    // Loading can outlast the page, so this is asked both during the attempts and once more after
    // them, before the list is touched.
    const isWanted = () => this.node.valid;
    const plots = await loadPatiently(() => ManageCtl.gameData.loadPlots(), isWanted).catch(() => undefined);
    if (!plots || !isWanted()) return;
    const list = this.named('scrollView').get(GridListView<number>)!;
    list.setData(Object.values(plots).map(({ plotType }) => plotType));
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
