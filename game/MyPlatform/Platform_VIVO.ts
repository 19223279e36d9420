/*
 * Adapts the shared mini-game code to the host object `qg`, where videos, interstitials and
 * banners are requested by `posId`. The two `create` methods are overridden for that reason, and
 * the banner passes its `posId` beside an empty style.
 */
import type { HostRecord } from '../SdkConfig.ts';
import { MiniGame } from './MiniGame.ts';
import type { HostAd } from './runtimes.ts';

export class Platform_VIVO extends MiniGame {
  protected override readonly ways = { keepsFirstWish: true, name: '[platform] [VIVOPlatform]' };
  protected override readonly loadsInsert = true;

  constructor(config?: HostRecord) {
    super(config, 'qg');
  }

  protected override createVideo(posId: string): HostAd | undefined {
    return this.api?.createRewardedVideoAd?.({ posId });
  }

  protected override createInsert(posId: string): HostAd | undefined {
    return this.api?.createInterstitialAd?.({ posId });
  }

  override showBanner(): void {
    this.openBanner({ posId: this.config.bannerId!, style: {} });
  }
}
