import { Component } from '../../../engine/component.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has, MODE_BY_VIDEOS } from '../../SdkConfig.ts';
import { loadImg } from '../../services/MyTool.ts';
import { myBtnClick } from '../parts/myBtnClick.ts';
import { hasFreeLevel } from './firstLevels.ts';

/** Why a level is not there yet. */
const EXCUSES = ['导演睡过头了', '编剧去吃饭了', '道具还没到货', '演员还在化妆', '灯光师迷路了', '群演在抢盒饭'];
const PALE = 100;

/** Where players put together what they play again and again. */
export const canReplay = (): boolean => has('ownRules');

/** A level in a list. Until it is given one, it stands for a level that is still being made. */
export class levelView_levelItemNode extends Component {
  /** The level that the player should play now. Its item shines. */
  static nextDevLv = 0;

  _devLv = -1;
  _index = 1;
  _unlockFlag = false;
  #hasLevel = false;

  get lbLevelName(): Label {
    return this.#named('lbLevelName').get(Label)!;
  }
  get lbShortName(): Label {
    return this.#named('lbShortName').get(Label)!;
  }
  get imgLvIcon(): Sprite {
    return this.#named('imgLvIcon').get(Sprite)!;
  }
  get lockNode(): Node {
    return this.#named('lockNode');
  }
  get doneNode(): Node {
    return this.#named('doneNode');
  }

  #named(name: string): Node {
    for (const node of this.node.all()) if (node.name === name) return node;
    throw new Error(`the level item "${this.node.name}" has no node "${name}"`);
  }

  /** `position` counts from 0. */
  async onRefresh(devLv: number | undefined, position: number): Promise<void> {
    this._index = position + 1;
    this.node.name = `level${this._index}`;
    this.#hasLevel = Boolean(devLv);
    this.#named('levelNode').active = this.#hasLevel;
    this.#named('comingNode').active = !this.#hasLevel;
    this.#named('lbComing').get(Label)!.text = EXCUSES[position % EXCUSES.length];
    if (!devLv) {
      this.#named('nowCard').active = false;
      return;
    }
    this._devLv = devLv;
    await this.initData();
  }

  async initData(): Promise<void> {
    const devLv = this._devLv;
    const level = ManageCtl.gameData.getLevelInfoByDevLv(devLv);
    this.lbLevelName.text = level?.Name;
    this.#named('kind').active = false;
    this.imgLvIcon.frame = undefined;
    this.#showWaiting();
    loadImg(`/levelIcon/${devLv}`, this.imgLvIcon).then(() => this.#showWaiting());
    this.updateState();
    const kind = level && (await myJsonCtl.getJsonInfoByKey('type_config', level.levelType));
    if (devLv !== this._devLv || !this.node.valid) return;
    this.#named('kind').active = kind !== undefined;
    this.lbShortName.text = kind?.shortName;
  }

  /** Behind a pale picture it would shine through. */
  #showWaiting(): void {
    if (this.node.valid) this.#named('waiting').active = !this.imgLvIcon.frame;
  }

  /** Looks anew whether the level is open, passed, and the next one. */
  updateState(): void {
    if (!this.#hasLevel) return;
    const { gameData } = ManageCtl;
    const { _devLv: devLv, _index: index } = this;
    const modeId = gameData.getCurModeId();
    const isPeriod = gameData.getUnlockAllInfo().unlockTime !== -1 || gameData.getFreeUnlockLvTime() !== -1;
    this._unlockFlag =
      gameData.checkDevLvIsUnlock(devLv) ||
      (index === 1 && hasFreeLevel(modeId)) ||
      (isPeriod && modeId !== MODE_BY_VIDEOS);
    this.imgLvIcon.node.opacity = this._unlockFlag ? 255 : PALE;
    this.lockNode.opacity = this._unlockFlag ? 0 : 255;
    this.doneNode.opacity = this._unlockFlag && gameData.checkDevLvIsPass(devLv) ? 255 : 0;
    this.#shine(this._unlockFlag && devLv === levelView_levelItemNode.nextDevLv);

    const resetLvNode = this.#named('resetLvNode');
    resetLvNode.active = canReplay() && gameData.getResetLvFlag() === 1;
    const place = gameData.devLvInResetLvArrIndex(devLv) + 1;
    this.#named('chosenNode').active = place > 0;
    this.#named('lbResetLvIndex').get(Label)!.text = place || '';
  }

  #shine(isNext: boolean): void {
    this.#named('nowCard').active = isNext;
    this.#named('playNode').active = isNext;
    this.#named('corners').color = isNext ? '#ffb02e' : '#ffffff';
    const name = this.lbLevelName;
    name.node.color = isNext ? '#ffffff' : '#4a3558';
    name.outline = isNext ? { color: '#e2850f', width: 6 } : undefined;
  }

  btnClick_click(click: Click): void {
    if (!this.#accepts(click, 1)) return;
    if (this.#hasLevel) ManageCtl.myMsgCtl.emit('clickLevelItem', this._devLv, this._index, this._unlockFlag);
    else ManageCtl.persistRootNode.showTipsUI('别催别催，这关还在拍');
  }

  btnClick_clickResetLv(click: Click): void {
    if (!this.#accepts(click, 0.3)) return;
    ManageCtl.myMsgCtl.emit('clickLevelItemResetLv', ManageCtl.gameData.getCurModeId(), this._devLv, this._index);
  }

  #accepts(click: Click, guardSeconds: number): boolean {
    return myBtnClick.instance.baseBtnClick(this.node.name + click.target.name, guardSeconds);
  }
}
