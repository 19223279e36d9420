import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { sendEventShuShu } from '../../services/statsCtl.ts';
import { levelPopup } from '../levelPopup.ts';
import { shownGold } from '../parts/common_goldNode.ts';
import { myBtnClick } from '../parts/myBtnClick.ts';
import { loveIcon } from './buildView.ts';

interface Food {
  readonly gold: number;
  readonly love: number;
}

/** Love goes through the stomach: food for gold, or for a video. */
export class popup_loveShopView extends levelPopup {
  /** By the names of the items; empty until the prices are known. */
  readonly _getInfo: Record<string, Food> = {};

  override onLoad(): void {
    super.onLoad();
    this.hear('updateGoldCount', this.#count);
    this.#count();
  }

  #count(): void {
    this.write('lbPurse', shownGold());
  }

  override async start(): Promise<void> {
    const store = await myJsonCtl.getJson('store');
    if (!store || !this.node.valid) return;
    for (const item of this.named('itemLayout').children) {
      const food = store[item.name];
      if (!food) continue;
      this._getInfo[item.name] = { gold: food.Price, love: food.Heart };
      const write = (path: string, text: unknown) => {
        const label = item.find(path)?.get(Label);
        if (label) label.text = text;
      };
      write('lbName', food.Name);
      write('btnGold/Background/lbGold', food.Price);
      write(`loveBg${item.name}/lbLove`, `+${food.Heart}%`);
    }
  }

  btnClick_gold(click: Click, key: string): void {
    const food = this._getInfo[key];
    // A player who cannot pay for one food may want the next one at once.
    if (!food || !myBtnClick.instance.baseBtnClick(`${this.node.name}${click.target.name}${key}`)) return;
    const { gameData, myMsgCtl } = ManageCtl;
    if (gameData.getGold() < food.gold) {
      this.toast('金币不足，闯关可以获取金币');
      return;
    }
    sendEventShuShu('Store_Buy', { storeid: key });
    gameData.addGold(-food.gold);
    myMsgCtl.emit('updateGoldCount');
    gameData.addLoveCount(food.love);
    this.gotoLove(key);
  }

  btnClick_video(click: Click, key: string): void {
    const food = this._getInfo[key];
    if (!food) return;
    this.sell(
      click,
      'storefood',
      () => {
        ManageCtl.gameData.addLoveCount(food.love);
        this.gotoLove(key);
      },
      1,
    );
  }

  /** The food flies into the family's heart. Where there is no home on the screen, the player goes on shopping. */
  gotoLove(key: string): void {
    const { uiManage, myMsgCtl } = ManageCtl;
    const home = uiManage.live('buildView');
    const heart = loveIcon.mIconLoveNode;
    if (!home || !heart?.valid) return;
    const icon = this.named('itemLayout').find(`${key}/iconShow`) as Node;
    icon.moveTo(home);
    tween(icon)
      .to(0.3, home.toLocal(heart.worldPosition))
      .call(() => {
        myMsgCtl.emit('updateLoveCount');
        icon.destroy();
      })
      .start();
    this.close();
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
