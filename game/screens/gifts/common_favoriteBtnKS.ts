import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { runtime } from '../../MyPlatform/runtimes.ts';
import { hostGiftBtn } from './hostGiftBtn.ts';

const GIVEN = 'ulmatec_addCommonUse';

/** Puts the game among what the player often uses in the app. The first time a level is free. */
export class common_favoriteBtnKS extends hostGiftBtn {
  protected look(): void {
    if (ManageCtl.gameData.getFlagData(GIVEN)) return;
    const ks = runtime('ks');
    if (ks && !ks.checkCommonUse) console.info('## !sdk.checkCommonUse');
    ks?.checkCommonUse?.({
      success: answer => {
        console.info('## 设为常用查询结果为：', answer);
        this.offer(answer.isCommonUse === false);
      },
      fail: () => this.offer(), // it may work all the same
    });
  }

  btnClick_favorite(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    const { gameData } = ManageCtl;
    runtime('ks')?.addCommonUse?.({
      success: () => {
        this.offer(false);
        if (gameData.getFlagData(GIVEN)) this.toast('设为常用成功');
        else {
          gameData.setFlagData(GIVEN, {});
          this.giveFreeLevel();
        }
      },
      fail: error => this.failed('设为常用失败', error, '设置失败'),
    });
  }
}
