/*
 * Adapts the shared mini-game code to the host object `wx`, above all its shares. `share` stores
 * the open request with the time it began, and `#comeBack`, called when the host shows the game
 * again, judges by the time away whether it counts. The constructor sets up the share menu and
 * analytics before it listens for the return. Custom advertisements are kept by key, so that each
 * can be replaced or destroyed on its own.
 */
import { clock } from '../../engine/clock.ts';
import { attempt } from '../../engine/errors.ts';
import { build, type HostRecord } from '../SdkConfig.ts';
import type { Request } from './cover.ts';
import { type Answer, SHARE, type ShareCode } from './Host.ts';
import { MiniGame } from './MiniGame.ts';
import type { AdOptions, HostAd } from './runtimes.ts';

/** Finding a friend takes longer: a faster player has only closed the list. */
const SHORTEST_SHARE_MS = 1000;

/** Tells nothing of shares, so the time that the player was away has to do. */
export class Platform_WX extends MiniGame {
  protected override readonly ways = { keepsFirstWish: true, name: '[platform] [WeChatPlatform]' };
  protected override readonly sends = '## 微信 发送数数埋点';
  readonly #customAds = new Map<string, HostAd>();
  #share: { readonly request: Request<[ShareCode]>; readonly since: number } | undefined;

  constructor(config?: HostRecord) {
    super(config, 'wx');
    const { api } = this;
    if (!api) return;
    attempt(() => api.showShareMenu?.({ withShareTicket: true }));
    attempt(() => api.onShareTimeline?.(() => this.getShareData()));
    attempt(() => api.onShareAppMessage?.(() => this.getShareData()));
    this.startAnalytics('nurip_guid');
    attempt(() => api.onShow?.(() => this.#comeBack()));
  }

  #comeBack(): void {
    const share = this.#share;
    // Cleared before answering: a later return finds nothing to answer, and a share begun from
    // within the answer is not wiped out.
    this.#share = undefined;
    console.info('## wx onShow');
    if (!share) return;
    const away = clock.now() - share.since;
    console.info('## wx time: ', away / 1000);
    // 800 ms away counts as failed, 1000 ms as shared.
    share.request.answer(away >= SHORTEST_SHARE_MS ? SHARE.shared : SHARE.failed);
  }

  override setSuperProperties(): void {
    const platform = this.api?.getSystemInfoSync?.().platform ?? '';
    // The clock gives milliseconds; whole seconds are sent.
    const time = Math.floor(clock.now() / 1000);
    this.analytics?.setSuperProperties({ time, platform, version: build.BMS_VERSION });
  }

  override share(answer?: Answer<ShareCode>): void {
    const { api } = this;
    if (!api?.shareAppMessage) {
      // A host that cannot share answers at once as if shared, so the caller does not wait for a
      // return.
      answer?.(SHARE.shared);
      return;
    }
    // A share still open is answered as failed before the new one takes its place; otherwise its
    // caller would hear nothing more from `#comeBack`.
    this.#share?.request.answer(SHARE.failed);
    const request = this.awaitShare(answer);
    // Stored before the host is asked, so that a quick return already finds the request and its
    // starting time.
    this.#share = { request, since: clock.now() };
    request.ask(() => api.shareAppMessage?.(this.getShareData()), SHARE.failed);
  }

  override showBanner(): void {
    const { windowWidth = 0, windowHeight = 0 } = this.api?.getSystemInfoSync?.() ?? {};
    // A window of 400 by 800 gives left (400 - 300) / 2 = 50 and top 800 - 90 = 710.
    this.openBanner({ style: { left: (windowWidth - 300) / 2, top: windowHeight - 90, width: 300 } });
  }

  /** Stands under its key until it is hidden. */
  showCustomAd(key: string, options: AdOptions): void {
    // Destroys whatever stands under the same key, since `set` would drop the only reference held
    // here.
    this.hideCustomAd(key);
    const ad = this.api?.createCustomAd?.(options);
    if (!ad) return;
    // Kept before `show` settles, so it can be hidden while it is still opening.
    this.#customAds.set(key, ad);
    Promise.resolve(ad.show?.()).catch(error => console.warn('## showCustomAd err:', error));
  }

  override hideBanner(keep?: boolean | string): void {
    console.info('hideBanner() keepAlive:', keep);
    super.hideBanner(keep);
  }

  override hideCustomAd(key: string): void {
    console.info('## hideCustomAd: ', key);
    this.#customAds.get(key)?.destroy?.();
    this.#customAds.delete(key);
  }
}
