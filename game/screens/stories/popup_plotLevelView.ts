/*
 * Builds a story's page from its table and the player's progress, and starts the section that is
 * tapped. initData copies the template once per section, notes place, level and lock for each
 * copy, and scrolls to the first section still to be passed. A tap looks up that note and either
 * shows a notice or hands the level to the game data and opens the game. Closing asks for the list
 * of stories again.
 */
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { type Click, ScrollView } from '../../../engine/widgets/index.ts';
import type { RowOf } from '../../data/jsonName.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { loadImg } from '../../services/MyTool.ts';
import { baseCompont } from '../baseCompont.ts';

const STORY_MODE = -3;
const PALE = 90;

interface Section {
  readonly place: number;
  readonly devLv: number;
  readonly isLocked: boolean;
}

/** The sections of a story. They open one after the other. */
export class popup_plotLevelView extends baseCompont {
  _plotId = 1;
  /** The first section that is not passed yet. */
  _curLv = 1;
  /**
   * Keyed by the section's node, because a click brings only its target.
   */
  readonly #sections = new Map<Node, Section>();

  override onLoad(): void {
    super.onLoad();
    this.#template.active = false;
  }

  async initData({ plotId }: { readonly plotId: number }): Promise<void> {
    this._plotId = plotId;
    const { gameData } = ManageCtl;
    const rows = Object.values(gameData.getPlotJsonInfo(plotId) ?? {});
    const passed = Math.min(rows.length, gameData.getPlotDataById(plotId).passLv);
    // With 12 sections and 2 passed this is 3. With all 12 passed it stays at 12, as there is no
    // thirteenth to scroll to.
    this._curLv = Math.min(rows.length, passed + 1);
    const plot = await myJsonCtl.getJsonInfoByKey('plot_config', plotId);
    // The page may have been closed while the configuration was on its way.
    if (!this.node.valid) return;
    write(this.named('ribbon').child('lbName')!, plot?.Name);
    write(this.named('lbOpening'), plot?.Opening);
    write(this.named('lbEnding'), plot?.Ending);

    this.named('endingNode').active = passed === rows.length;
    for (const [i, row] of rows.entries()) this.#add(row, i + 1, passed, rows.length);
    const fromHere = ({ place }: Section) => Math.abs(place - this._curLv);
    // Pictures are asked for from the current section outwards, so those in view come first: for
    // section 3 the order is 3, 2, 4, 1, 5.
    const nearestFirst = [...this.#sections].sort(([, a], [, b]) => fromHere(a) - fromHere(b));
    for (const [node, { devLv }] of nearestFirst) loadImg(`/plot/lv/${devLv}`, node.child('imgIcon')!.get(Sprite)!);
    const first = this.named('openingNode').height;
    // Stops one section above the current one, so the last passed one is seen too. With an opening
    // of 200 and sections of 250, section 3 gives 200 + 1 * 250 = 450.
    this.after(0.02, () => this.#list.scrollTo({ y: first + (this._curLv - 2) * this.#template.height }, 0.02));
  }

  get #template(): Node {
    return this.named('plotLevelItemNode');
  }
  get #list(): ScrollView {
    return this.named('scrollView').get(ScrollView)!;
  }

  #add(row: RowOf<'plot1'>, place: number, passed: number, count: number): void {
    const section = this.#list.content.add(copy(this.#template));
    const part = (name: string) => section.child(name)!;
    const isLocked = place > passed + 1;
    // True for one section at most, and for none once the story is finished, as no place is then
    // passed + 1.
    const isNow = place === passed + 1;
    this.#sections.set(section, { place, devLv: row.BaseID, isLocked });
    section.name = `section${place}`;

    // From side to side: the path leaves on the side where the next one stands, and there is room for words.
    const side = place % 2 === 1 ? 1 : -1;
    // Odd places stand at -80 and even ones at 80. The words and the path go to the opposite side,
    // and the path is flipped by scaleX; the last section has none.
    section.x = -80 * side;
    Object.assign(part('lineNode'), { x: 256.91 * side, scaleX: -side, active: place < count });
    part('lbLead').x *= side;

    loadImg(`/plot/lv/bg_guanqia${isLocked ? 2 : 1}`, part('bg').get(Sprite)!);
    part('imgIcon').opacity = isLocked ? PALE : 255;
    part('corners').color = isLocked ? '#e7dcea' : isNow ? '#ffb02e' : '#ffffff';
    write(part('lbLv'), `${String(place).padStart(2, '0')}/节`);
    write(part('lbName'), row.Name ?? ManageCtl.gameData.getLevelInfoByDevLv(row.BaseID)?.Name);
    // The lead of a locked section is held back so that the tale is not told ahead.
    write(part('lbLead'), isLocked ? '' : row.Lead);
    part('lockNode').active = isLocked;
    part('doneNode').active = place <= passed;
    for (const name of ['nowNode', 'playNode']) part(name).active = isNow;
    if (isNow) {
      for (const name of ['lbLv', 'lbName']) part(name).color = '#ffffff';
    }
    // The template was switched off in onLoad, so a copy is switched on here, once it is filled.
    section.active = true;
  }

  async btnClick_play(click: Click): Promise<void> {
    if (!this.accepts(click)) return;
    const { place, devLv, isLocked } = this.#sections.get(click.target)!;
    if (isLocked) {
      this.toast('请先通过上一关');
      return;
    }
    const { gameData, myMsgCtl, uiManage } = ManageCtl;
    if (!(await uiManage.bring('gameView', () => this.node.valid))) return; // the player has gone elsewhere meanwhile
    // Mode, place and level must be set before showGameView is sent, so that the game opens on
    // this section. They are set only after the wait, so a player who has left keeps the level
    // data as it was.
    Object.assign(gameData, { isPlotLvFlag: true, curPlotId: this._plotId, isHotGameFalg: false });
    gameData.setCurModeId(STORY_MODE);
    gameData.setCurLevelId(place);
    gameData.setCurDevId(devLv);
    myMsgCtl.emit('showGameView');
    this.close();
  }

  btnClick_close(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.myMsgCtl.emit('showPlotView');
    this.close();
  }
}

const write = (node: Node, text: unknown) => void (node.get(Label)!.text = text);
