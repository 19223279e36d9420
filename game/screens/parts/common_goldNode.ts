import type { Node } from '../../../engine/node.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { upTo } from '../../services/MyTool.ts';
import { baseCompont } from '../baseCompont.ts';

/** The player's gold as all counters show it. */
export const shownGold = (): string => upTo(999, ManageCtl.gameData.getGold());

/** Where coins fly to: the icon of the counter that was made last. */
const goldIcon: { mGoldIcon: Node | undefined } = { mGoldIcon: undefined };

/** Gold has come: its coins fly into the counter, if there is one in sight. */
export function flyGold(count: number): void {
  const { myMsgCtl, uiManage } = ManageCtl;
  myMsgCtl.emit('updateGoldCount');
  const icon = goldIcon.mGoldIcon;
  if (!icon?.valid) return;
  uiManage.gotoDestroyUI('popup_flyGoldView');
  myMsgCtl.emit('showFlyGoldView', {
    flyGoldKindArr: [MyConstans.flyGoldKind.gold],
    targetNodePosArr: [icon.worldPosition],
    countArr: [count],
  });
}

/** The player's gold. */
export class common_goldNode extends baseCompont {
  override onLoad(): void {
    super.onLoad();
    goldIcon.mGoldIcon = this.named('imgGoldIcon');
    this.hear('updateGoldCount', this.#write);
    this.hear('httpRequestConfigSuccess', this.#write);
  }

  override start(): void {
    this.#write();
  }

  /** While a store looks at the game there is no gold. */
  #write(): void {
    this.node.active = !ManageCtl.bmsCtl.getIsAuditing();
    this.write('lbGold', shownGold());
  }
}
