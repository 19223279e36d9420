/*
 * Adapts the shared mini-game code to the host object `qg`, setting its options for videos and
 * interstitials and placing a banner of fixed size at the foot of the safe area.
 */
import type { HostRecord } from '../SdkConfig.ts';
import { MiniGame } from './MiniGame.ts';

const BANNER = { width: 360, height: 57 } as const;

export class Platform_HUAWEI extends MiniGame {
  protected override readonly ways = { keepsFirstWish: true, returnMs: 300, name: '## [platform] [HUAWEIPlatform]' };
  protected override readonly loadsInsert = true;

  constructor(config?: HostRecord) {
    super(config, 'qg');
  }

  override showBanner(): void {
    const info = this.api?.getSystemInfoSync?.();
    console.info('on getSystemInfoSync: success =', info);
    // A safe area 780 high puts the top of the banner at 780 - 57 = 723.
    const bottom = info?.safeArea?.height ?? 0;
    this.openBanner({ style: { ...BANNER, left: 0, top: bottom - BANNER.height } });
  }
}
