import type { Click } from '../../../engine/widgets/index.ts';
import { areAllOpen, giveSteps, STEP_HOURS } from '../../data/allLevels.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { InviteCtl } from '../../services/InviteCtl.ts';
import { getJsonNotNullLength, numToChinese } from '../../services/MyTool.ts';
import { levelPopup } from '../levelPopup.ts';
import { scaleAnimation_continue } from '../parts/MyAnimationTool.ts';

const { inviteDataList } = MyConstans;

const BESIDE_REFRESH = 55;

/** Friends who must have come for the first so many rewards. */
const friendsFor = (rewards: number) =>
  Object.entries(inviteDataList).reduce((sum, [tier, { people }]) => sum + (Number(tier) <= rewards ? people : 0), 0);

/** Rewards for friends: one after the other, each for some more of them. */
export class popup_inviteView extends levelPopup {
  override onLoad(): void {
    super.onLoad();
    scaleAnimation_continue(this.named('iconNode'), 0.1, 0.1, 0.2);
  }

  initData(): void {
    this.setPro();
  }

  override start(): void {
    this.#countFriends();
  }

  setPro(): void {
    const { gameData } = ManageCtl;
    const tier = gameData.getInviteIndex() + 1;
    const reward = inviteDataList[tier];
    if (!reward) {
      this.close();
      return;
    }
    const [before, target, came] = [friendsFor(tier - 1), friendsFor(tier), gameData.getInviteCount()];
    if (target <= 0) {
      console.warn('邀请配置表出错');
      return;
    }
    const isReached = came >= target;
    this.write('lbIndex', `${numToChinese(tier)}阶奖励`);
    this.write('lbCount', areAllOpen() ? `全开+${reward.count * STEP_HOURS}小时` : `全开进度+${reward.count}`);
    this.write('lbPro', isReached ? '已完成当前阶段目标' : `再邀请${target - came}个新人可获得奖励`);
    this.write('lbPro2', `${came - before}/${target - before}`);
    const bar = this.named('imgPro');
    const share = Math.min(1, (came - before) / (target - before));
    bar.active = share > 0;
    bar.width = Math.max(bar.height, (this.named('track').width - 10) * share);
    for (const name of ['btnInvite', 'btnRefresh']) this.named(name).active = !isReached;
    this.named('btnGet').active = isReached;
    this.named('proNode').x = isReached ? 0 : -BESIDE_REFRESH;
  }

  /** Gives whether the server has answered. Friends whom it has forgotten since then still count here. */
  async #countFriends(): Promise<boolean> {
    const list = await InviteCtl.GetInstance().getInviteList();
    const { gameData } = ManageCtl;
    const came = getJsonNotNullLength(list);
    if (came > gameData.getInviteCount()) {
      gameData.setInviteCount(came);
      if (this.node.valid) this.setPro();
    }
    return list !== undefined;
  }

  async btnClick_refresh(click: Click): Promise<void> {
    if (!this.accepts(click)) return;
    const before = ManageCtl.gameData.getInviteCount();
    const hasAnswered = await this.#countFriends();
    if (!this.node.valid || ManageCtl.gameData.getInviteCount() > before) return;
    this.toast(hasAnswered ? '还没有新人到，再去喊一声' : '暂时数不了人，过会再来', 2);
  }

  btnClick_invite(click: Click): void {
    if (this.accepts(click, 0.1)) ManageCtl.platform.instance.invite();
  }

  btnClick_get(click: Click): void {
    if (!this.accepts(click, 0.1)) return;
    const { gameData, myMsgCtl } = ManageCtl;
    gameData.catchUpAll(); // the other tab may have taken it
    const tier = gameData.getInviteIndex() + 1;
    const reward = inviteDataList[tier];
    if (reward && gameData.getInviteCount() >= friendsFor(tier)) {
      gameData.addInviteIndex();
      giveSteps(reward.count);
      myMsgCtl.emit('getInviteDone');
    }
    this.setPro();
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
