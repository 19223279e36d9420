import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { levelPopup } from '../levelPopup.ts';

/** The time is up: a video buys more of it. */
export class popup_gameTimeOutView extends levelPopup {
  _addTime: number = MyConstans.num_addTime;

  /** The time may also come by a late video, asked for in the level. */
  override onLoad(): void {
    super.onLoad();
    this.hear('addGameTime', () => this.close());
  }

  override start(): void {
    this.write('lbTime', `增加${this._addTime}s`);
  }

  btnClick_addTime(click: Click): void {
    const give = () => {
      this.tell('Level_AddTime');
      ManageCtl.myMsgCtl.emit('addGameTime', this._addTime);
    };
    this.sell(click, 'addtime', give, 1);
  }

  btnClick_close(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.myMsgCtl.emit('gameRestart');
    this.close();
  }
}
