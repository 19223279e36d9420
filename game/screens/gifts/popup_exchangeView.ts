import { type Click, EditBox } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has, MyConstans } from '../../SdkConfig.ts';
import { sendEventShuShu } from '../../services/statsCtl.ts';
import { levelPopup } from '../levelPopup.ts';

const WORTH = 2;

/** One edition has codes. */
export const giftCodes = (): readonly string[] => (has('giftCodes') ? MyConstans.ExchangeList.morul : []);

/** Free levels for a code, once for each. */
export class popup_exchangeView extends levelPopup {
  btnClick_change(click: Click): void {
    if (!this.accepts(click)) return;
    const { gameData } = ManageCtl;
    gameData.catchUpAll(); // the other tab may have taken it
    const box = this.named('editBoxExchange').get(EditBox)!;
    const code = box.text.trim(); // a pasted one may bring a space along
    const flag = `${MyConstans.projectName}_exchange${code}`;
    const refusal = !giftCodes().includes(code) ? '该兑换码不存在' : gameData.getFlagData(flag) && '该兑换码已使用';
    if (refusal) {
      this.toast(refusal);
      return;
    }
    gameData.setFlagData(flag, {});
    gameData.addFreeUnlockCount(WORTH);
    box.text = '';
    sendEventShuShu('Gift_Code', { codename: code });
    this.toast(`恭喜获得免费解锁关卡次数+${WORTH}`);
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
