/*
 * Offers a desktop shortcut and, on Android, a free level with it. The mark of the award follows
 * gameData, and is refreshed on a new day, after the award and after each try.
 */
import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { blRuntime } from '../../MyPlatform/runtimes.ts';
import { hostGiftBtn } from './hostGiftBtn.ts';

/** Puts the game on the desktop of the phone: a free level a day, where the host can tell that it worked. */
export class common_addHomeBtnBl extends hostGiftBtn {
  override onLoad(): void {
    super.onLoad();
    this.hear('getAddHomeBlAwardDone', this.onaddHomeDone);
    this.hear('newDay', this.onaddHomeDone);
  }

  protected look(): void {
    this.onaddHomeDone();
    const bl = blRuntime();
    if (bl && !bl.addShortcut) console.info('## !sdk.addShortcut');
    // Success and failure of the check both lead to the offer: its answer does not decide whether
    // the button shows.
    if (bl?.addShortcut) bl.checkShortcut?.({ success: () => this.offer(), fail: () => this.offer() });
  }

  onaddHomeDone(): void {
    this.named('addHomeAwardNaode').active = !ManageCtl.gameData.isGetFreeUnlockH();
  }

  btnClick_addHome(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    const bl = blRuntime();
    bl?.addShortcut?.({
      success: () =>
        bl.getSystemInfo?.({
          success: ({ platform }) => {
            console.info('## res.platform : ', platform);
            // Only here does a successful call count as a shortcut added; elsewhere nothing is
            // given or said.
            if (platform === 'android') this.#give();
          },
        }),
      fail: error => this.failed('添加桌面失败', error),
    });
  }

  #give(): void {
    // The setter's result decides: true brings the free level, otherwise there is just a message.
    if (ManageCtl.gameData.setGetFreeUnlockH()) this.giveFreeLevel();
    else this.toast('添加桌面成功');
    this.onaddHomeDone();
  }
}
