/*
 * Adapts the shared mini-game code to the host object `qq`. The constructor turns on the share
 * menu and supplies the data for shares begun there, the same data that `share` sends. Block and
 * box advertisements are held one of each kind, so that they can be destroyed when hidden or
 * replaced.
 */
import { attempt } from '../../engine/errors.ts';
import type { HostRecord } from '../SdkConfig.ts';
import type { Answer, ShareCode } from './Host.ts';
import { MiniGame } from './MiniGame.ts';
import type { AdOptions, HostAd } from './runtimes.ts';

export class Platform_QQ extends MiniGame {
  protected override readonly ways = { name: '[platform] [QQPlatform]' };
  #blockAd: HostAd | undefined;
  #appBox: HostAd | undefined;

  constructor(config?: HostRecord) {
    super(config, 'qq');
    attempt(() => this.api?.showShareMenu?.({ withShareTicket: true }));
    attempt(() => this.api?.onShareAppMessage?.(() => this.getShareData()));
  }

  override showBanner(): void {
    const { windowHeight = 0 } = this.api?.getSystemInfoSync?.() ?? {};
    // In a window 800 high the banner's top is at 800 - 72 = 728.
    this.openBanner({ style: { left: 0, top: windowHeight - 72, width: 320 } });
  }

  override share(answer?: Answer<ShareCode>): void {
    this.send(this.getShareData(), answer);
  }

  showBlockAds(options: AdOptions): void {
    // Destroys the previous one first; once the field is overwritten, nothing here could reach it.
    this.hideBlockAds();
    this.#blockAd = this.api?.createBlockAd?.(options);
    this.#blockAd?.show?.();
  }
  override hideBlockAds(): void {
    this.#blockAd?.destroy?.();
    // Forgetting it makes a second hide do nothing.
    this.#blockAd = undefined;
  }

  showAppBoxAds(options: AdOptions): void {
    this.hideAppBoxAds();
    this.#appBox = this.api?.createAppBox?.(options);
    this.#appBox?.show?.();
  }
  override hideAppBoxAds(): void {
    this.#appBox?.destroy?.();
    this.#appBox = undefined;
  }
}
