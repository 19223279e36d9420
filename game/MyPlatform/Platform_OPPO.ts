/*
 * Adapts the shared mini-game code to the host object `qg` and adds native advertisements, which
 * the game draws itself. `showNativeAds` asks the host for content, keeps the advertisement under
 * its container and, once loaded, leaves the picture to `draw`. Loading and drawing both take
 * time, so the container is checked again after each wait.
 */
import { assets } from '../../engine/assets.ts';
import { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import type { HostRecord } from '../SdkConfig.ts';
import type { Answer, NativeAd } from './Host.ts';
import { MiniGame } from './MiniGame.ts';
import type { HostAd, HostError, NativeAdContent } from './runtimes.ts';

/**
 * Types from 2 upwards take their picture from the icon list, lower ones from the image list.
 */
const ICON_FROM = 2;

export class Platform_OPPO extends MiniGame {
  protected override readonly ways = { name: '[platform] [OPPOPlatform]' };
  protected override readonly loadsInsert = true;
  readonly #nativeAds = new Map<Node, HostAd>();

  constructor(config?: HostRecord) {
    super(config, 'qg');
  }

  override showBanner(): void {
    this.openBanner({ style: {} });
  }

  /** The host brings words and pictures, and the game draws them where it likes. */
  override showNativeAds({ type, container, id }: NativeAd, answer?: Answer<0 | 1>): void {
    const { nativeAdId } = this.config;
    if (!this.api?.createNativeAd || !nativeAdId) return;
    const ad = this.api.createNativeAd({ adUnitId: id || nativeAdId });
    container.opacity = 255;
    this.#nativeAds.set(container, ad);
    // Taking both listeners off after the first result keeps a later event of the same
    // advertisement from answering again.
    const end = () => {
      ad.offLoad?.();
      ad.offError?.();
    };
    ad.onLoad?.(loaded => {
      const content = loaded?.adList?.[0];
      // While the content was loading, the game may have removed the container or hidden it by
      // setting its opacity to 0; then nothing is reported or drawn.
      if (content && container.valid && container.opacity > 0) {
        ad.reportAdShow?.({ adId: content.adId });
        // Not awaited: the answer 0 tells that the content has loaded, not that the picture is
        // already there.
        draw(content, container, type >= ICON_FROM).catch(error => console.warn('## showNativeAd:', error));
      }
      end();
      answer?.(0);
    });
    const failed = (error: HostError) => {
      console.warn('[platform] [OPPOPlatform] showNativeAd', error);
      // A failure hides the container and forgets its advertisement before the caller hears 1.
      Object.assign(container, { active: false, opacity: 0 });
      this.#nativeAds.delete(container);
      end();
      ad.destroy?.();
      answer?.(1);
    };
    ad.onError?.(failed);
    Promise.resolve(ad.load?.()).catch(() => {}); // `onError` hears of it
  }
}

async function draw(content: NativeAdContent, container: Node, asIcon: boolean): Promise<void> {
  // A missing or empty list gives no address, and the container stays without a picture.
  const [address] = (asIcon ? content.iconUrlList : content.imgUrlList) ?? [];
  if (!address) return;
  const texture = await assets.texture(address);
  // The container may have gone while the texture was loading, so it is checked a second time.
  if (!container.valid) return;
  const picture = new Node('nativeAd');
  container.add(picture);
  Object.assign(picture, { width: container.width, height: container.height });
  picture.put(new Sprite()).frame = { texture };
}
