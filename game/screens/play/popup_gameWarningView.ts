import { Sprite } from '../../../engine/sprite.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { loadImg } from '../../services/MyTool.ts';
import { levelPopup } from '../levelPopup.ts';

/** Before levels that are not for everybody. */
export class popup_gameWarningView extends levelPopup {
  _playCb: (() => void) | undefined;

  initData({ playCb }: { readonly playCb: () => void }): void {
    this._playCb = playCb;
    loadImg(`/levelIcon/${this._curDevId}`, this.named('imgLvIcon').get(Sprite)!);
    this.write('lbLevelName', ManageCtl.gameData.getLevelInfoByDevLv(this._curDevId)?.Name ?? '');
  }

  btnClick_play(click: Click): void {
    if (!this.accepts(click)) return;
    this._playCb?.();
    this.close();
  }

  btnClick_close(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.myMsgCtl.emit('showLevelView');
    this.close();
  }

  btnClick_skip(click: Click): void {
    this.sell(click, 'skip', () => {
      levelEvents.emit('game_success2', 'skipped');
      this.close();
    });
  }
}
