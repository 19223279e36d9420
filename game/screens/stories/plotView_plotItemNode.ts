/*
 * Draws one chapter's card from its number. Whether the chapter has sections decides between
 * progress with a play button and a waiting text with a button to urge it on. That part is set at
 * once, while name and texts follow when the configuration arrives. Taps leave as a message or
 * start a video, after which a notice is shown.
 */
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { loadImg } from '../../services/MyTool.ts';
import { sendEventShuShu } from '../../services/statsCtl.ts';
import { GridListItem } from '../parts/GridListItem.ts';
import { myBtnClick } from '../parts/myBtnClick.ts';

/** The names' rims, by chapter. */
const RIMS = ['#941165', '#115594', '#7120c4', '#943311'];

/** The card of a chapter: how far the player has come in it, or why there is nothing to play yet. */
export class plotView_plotItemNode extends GridListItem<number> {
  _plotId = -1;

  override dataChanged(): void {
    if (this.data !== undefined) this.setInfo(this.data);
  }

  async setInfo(plotId: number): Promise<void> {
    this._plotId = plotId;
    const sections = ManageCtl.gameData.getPlotJsonInfo(plotId);
    for (const name of ['btnGo', 'proNode']) this.#part(name).active = sections !== undefined;
    for (const name of ['btnVideo', 'lbWaiting']) this.#part(name).active = sections === undefined;
    loadImg(`/plot/bg/bg_juqing${plotId}`, this.#part('imgBg').get(Sprite)!);
    loadImg(`/plot/banner/img_banner${plotId}`, this.#part('imgIcon').get(Sprite)!);
    if (sections) this.#showProgress(Object.keys(sections).length);

    const plot = await myJsonCtl.getJsonInfoByKey('plot_config', plotId);
    // The card may have been given another chapter during the wait, and a late answer must not
    // write the old name over the new one.
    if (plotId !== this._plotId || !this.node.valid) return;
    const name = this.#write('lbPlotName', plot?.Name);
    this.#write('lbWaiting', plot?.Waiting);
    // Chapters count from 1, the rims from 0. A chapter without a rim of its own keeps the colours
    // that the card has.
    const rim = RIMS[plotId - 1];
    if (!rim) return;
    name.outline = { color: rim, width: name.outline!.width };
    this.#part('lbWaiting').color = rim;
  }

  #showProgress(total: number): void {
    // Capped, so that a saved count above the number of sections cannot give 12/10 or a bar longer
    // than its track.
    const passed = Math.min(total, ManageCtl.gameData.getPlotDataById(this._plotId).passLv);
    this.#write('lbPro', `${passed}/${total}`);
    const invitation = passed === 0 ? '开始' : passed < total ? '继续' : '回味';
    this.#part('btnGo').child('words')!.get(Label)!.text = invitation;
    const bar = this.#part('imgPro');
    bar.active = passed > 0;
    // On a track of 380, 5 of 10 gives 370 * 0.5 = 185. With 1 of 20 it would be 18.5, narrower
    // than the bar is high, so the height of 34 is used instead.
    bar.width = Math.max(bar.height, (this.#part('track').width - 10) * (passed / total));
  }

  /**
   * Searches the whole card, as lbPro, track and imgPro lie inside proNode. The name has to exist,
   * since the result is not checked.
   */
  #part(name: string): Node {
    return [...this.node.all()].find(node => node.name === name)!;
  }
  #write(name: string, text: unknown): Label {
    return Object.assign(this.#part(name).get(Label)!, { text });
  }

  btnClick_go(click: Click): void {
    if (this.#accepts(click)) ManageCtl.myMsgCtl.emit('clickPlotItem', this._plotId);
  }

  /** The next chapter comes no sooner for it, but it was good to say so. */
  btnClick_video(click: Click): void {
    if (!this.#accepts(click)) return;
    ManageCtl.playVideo(() => {
      const { gameData, persistRootNode } = ManageCtl;
      const level = { mode: gameData.getCurModeId(), devid: gameData.getCurDevId(), lv: gameData.getCurLevelId() };
      sendEventShuShu('reward_btn', { ...level, scene: 'urgeupdate' });
      persistRootNode.showTipsUI('催更成功');
    });
  }

  /**
   * The key joins card, chapter and button, so the same button on two cards is told apart.
   */
  #accepts(click: Click): boolean {
    return myBtnClick.instance.baseBtnClick(`${this.node.name}${this._plotId}${click.target.name}`);
  }
}
