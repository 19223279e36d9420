import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has, MyConstans } from '../../SdkConfig.ts';
import { baseCompont } from '../baseCompont.ts';

/** Leads to what friends are worth, where a host has friends and as long as there is something left to earn. */
export class InviteBtn extends baseCompont {
  override onLoad(): void {
    super.onLoad();
    this.hear('getInviteDone', this.#look);
    this.#look();
  }

  #look(): void {
    const isLeft = ManageCtl.gameData.getInviteIndex() + 1 in MyConstans.inviteDataList;
    this.node.active = isLeft && has('invites');
  }

  btnClick_click(click: Click): void {
    if (this.accepts(click, 0.3)) ManageCtl.myMsgCtl.emit('showPopup_inviteView');
  }
}
