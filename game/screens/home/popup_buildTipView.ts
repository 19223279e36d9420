import { Sprite } from '../../../engine/sprite.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { loadImg } from '../../services/MyTool.ts';
import { levelPopup } from '../levelPopup.ts';

interface Closed {
  readonly id: number;
  /** Levels to pass for it, all in all. */
  readonly unlock: number;
}

/** So few levels can be passed in one go. */
const NEAR = 5;

/** How many levels it still takes until a thing of the home can be built. */
export class popup_buildTipView extends levelPopup {
  _buildId = -1;
  _needUnlock = 0;

  initData({ id, unlock }: Closed): void {
    [this._buildId, this._needUnlock] = [id, unlock];
    const missing = unlock - ManageCtl.gameData.getPassLvCount();
    this.write('lbTitle', missing <= NEAR ? '还差一点点' : '先看两眼');
    loadImg(`/buildItem/${id}`, this.named('imgBuildItem').get(Sprite)!);
    this.write('lbUnlock', `通过${missing}关`);
  }

  btnClick_go(click: Click): void {
    if (!this.accepts(click)) return;
    const { gameData, myMsgCtl } = ManageCtl;
    gameData.returnToMainLine();
    myMsgCtl.emit('showLevelView');
    myMsgCtl.emit('setMainPage', 'btnLevel');
    this.close();
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
