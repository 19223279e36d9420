import type { HostRecord } from '../SdkConfig.ts';
import { MiniGame } from './MiniGame.ts';
import type { HostAd } from './runtimes.ts';

export class Platform_VIVO extends MiniGame {
  protected override readonly ways = { keepsFirstWish: true };

  constructor(config?: HostRecord) {
    super(config, 'qg');
  }

  protected override createVideo(posId: string): HostAd | undefined {
    return this.api?.createRewardedVideoAd?.({ posId });
  }

  override showBanner(): void {
    this.openBanner({ posId: this.config.bannerId!, style: {} });
  }
}
