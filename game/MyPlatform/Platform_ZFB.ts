/*
 * Adapts the shared mini-game code to the host object `my`: banners, rewarded videos and requests.
 * Banner places are reckoned in the host's pixels, and `showBannerByNode` converts them from the
 * game's own units by the ratio of window height to stage height. `httpRequest` and `Get` go
 * through the game's own http service and report by callback, while `request` goes straight to the
 * host and returns a promise.
 */
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/stage.ts';
import type { HostRecord } from '../SdkConfig.ts';
import { type Fields, get } from '../services/http.ts';
import { MiniGame } from './MiniGame.ts';
import type { HostAd } from './runtimes.ts';

/** In the host's pixels. */
const BANNER = { width: 300, height: 75 } as const;

export class Platform_ZFB extends MiniGame {
  protected override readonly ways = { triesAgain: true, name: '## [platform] [zfbPlatform]' };

  constructor(config?: HostRecord) {
    super(config, 'my');
  }

  protected override createVideo(adUnitId: string): HostAd | undefined {
    // This host makes its videos with `createRewardedAd`, hence the override.
    return this.api?.createRewardedAd?.({ adUnitId });
  }

  get #window(): { readonly width: number; readonly height: number } {
    const { windowWidth: width = 0, windowHeight: height = 0 } = this.api?.getSystemInfoSync?.() ?? {};
    return { width, height };
  }

  override showBanner(): void {
    const { width, height } = this.#window;
    const left = (width - BANNER.width) / 2;
    console.info('## screenWidth: ', width, '## screenHeight: ', height);
    this.openBanner({ style: { width: BANNER.width, top: height - BANNER.height, left } });
  }

  /** Covers a place of the game, which grows where the host knows no smaller banner. */
  override showBannerByNode(node: Node): void {
    // Host pixels per unit of the game: a window 800 high over a stage 1600 high gives 0.5.
    const scale = this.#window.height / stage.height;
    // At scale 0.5 the 300 pixels of a banner need 600 units, so a node 400 wide grows to 600,
    // though not beyond the stage. The node itself is changed, and the lines below use its new
    // width.
    node.width = Math.min(stage.width, Math.max(BANNER.width / scale, node.width));
    const { x, y } = node.worldPosition;
    const { width, height, anchorX, anchorY } = node;
    const left = (x - width * anchorX) * scale;
    // The game counts y upwards and the host downwards. With stage height 1600, y 100, node height
    // 160, anchor 0.5 and scale 0.5 the top is (1600 - 100 - 80) * 0.5 = 710.
    const top = (stage.height - y - height * (1 - anchorY)) * scale;
    this.openBanner({ style: { left, top, width: width * scale } });
  }

  // ---- requests: the host takes them to places that a page could not reach ---------------------------

  httpRequest(address: string, fields: Fields, callback: (reply: { data: unknown } | false) => void): void {
    this.Get(address, fields, callback);
  }

  Get(address: string, fields: Fields, callback: (reply: { data: unknown } | false) => void): void {
    // Both handlers go to one `then`, so an error thrown by the callback on success does not call
    // it a second time with false.
    get(address, fields).then(
      data => callback({ data }),
      () => callback(false),
    );
  }

  request(url: string, method: string, data?: unknown, header?: object): Promise<unknown> {
    return new Promise((success, fail) => {
      console.info('## request  url : ', url);
      console.info('## request  data : ', data);
      // The host settles the promise through `success` and `fail`. The header is left out
      // altogether when none is given.
      if (this.api?.request) this.api.request({ url, method, data, ...(header && { header }), success, fail });
      else fail(new Error('no host'));
    });
  }
}
