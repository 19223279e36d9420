/*
 * Offers a desktop shortcut in two named host apps. look asks the host about the present shortcut,
 * and a click adds one and withdraws the offer.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { ttAppName, ttRuntime } from '../../MyPlatform/runtimes.ts';
import { has } from '../../SdkConfig.ts';
import { hostGiftBtn } from './hostGiftBtn.ts';

/** Puts the game on the desktop of the phone. */
export class common_addHomeBtn extends hostGiftBtn {
  protected look(): void {
    if (!has('shortcutButton') || !['Douyin', 'douyin_lite'].includes(ttAppName() ?? '')) return;
    ttRuntime()?.checkShortcut?.({
      // Offered if the shortcut is missing or out of date. An answer without a status counts as
      // neither.
      success: ({ status }) => this.offer(status?.exist === false || status?.needUpdate === true),
      fail: error => console.warn('## 检查快捷方式失败', error),
    });
  }

  btnClick_addHome(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    ttRuntime()?.addShortcut?.({
      success: () => {
        this.offer(false);
        this.toast('添加桌面成功');
      },
      fail: error => this.failed('添加桌面失败', error),
    });
  }
}
