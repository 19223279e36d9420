/*
 * Shows the button where the app has showFavoriteGuide. A tap asks for that guide and then for the
 * revisit guide, without waiting for the first answer.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { ttRuntime } from '../../MyPlatform/runtimes.ts';
import { hostGiftBtn } from './hostGiftBtn.ts';

/** Puts the game among the player's favourites in the app. */
export class common_favoriteBtn extends hostGiftBtn {
  protected look(): void {
    this.offer(ttRuntime()?.showFavoriteGuide !== undefined);
  }

  btnClick_favorite(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    const tt = ttRuntime();
    tt?.showFavoriteGuide?.({
      type: 'customize',
      content: '一键添加到我的小程序',
      position: 'bottom',
      // The call can succeed without the game becoming a favourite, so isFavorited decides about
      // the toast.
      success: ({ isFavorited }) => isFavorited && this.toast('收藏成功'),
    });
    tt?.showRevisitGuide?.({
      success: () => console.info('成功调起复访引导弹窗'),
      fail: ({ errMsg }) => console.info('调用失败，错误信息：%s', errMsg),
    });
  }
}
