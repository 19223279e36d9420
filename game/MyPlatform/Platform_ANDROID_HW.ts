/*
 * Sends the Android adapter's requests with the ad units from the configuration, or an empty text
 * where one is not set; the app still replies through the inherited callbacks.
 */
import { Platform_ANDROID } from './Platform_ANDROID.ts';
import { callShell } from './shell.ts';

/** Its app wants to know which unit is meant. */
export class Platform_ANDROID_HW extends Platform_ANDROID {
  protected override callVideo(scene: string): void {
    // A scene, when given, goes out in place of the configured unit.
    callShell('AppActivity', 'showVideo', scene || (this.config.rewardId ?? ''));
  }
  protected override callInterstitial(): void {
    callShell('AppActivity', 'showInsertBanner', this.config.insertId ?? '');
  }
  override showBanner(): void {
    callShell('AppActivity', 'addBanner', this.config.bannerId ?? '');
  }
  override hideBanner(): void {
    callShell('AppActivity', 'hideBanner');
  }
  override sendEventShuShu(): void {}
}
