/*
 * Sends the Android adapter's requests to SdkBridge and adds the feeds, whose places are kept in
 * posIds. A place is given up through #take, whether the page removes the feed or the app reports
 * it gone. The two interstitialFeed handlers are set from outside and serve once. The app's
 * reports arrive through an extended set of callbacks, as plain functions and as members of the
 * SDK objects.
 */
import { clock } from '../../engine/clock.ts';
import { events } from '../../engine/events.ts';
import { switches } from '../common/switches.ts';
import { Platform_ANDROID } from './Platform_ANDROID.ts';
import { callShell } from './shell.ts';

/** Advertisements that look like a part of the app; the app says where they stand. */
const FEEDS = { banner: '', large: '', interstitial: '' };
type Feed = keyof typeof FEEDS;

export class Platform_ANDROID_XIAOMI extends Platform_ANDROID {
  /**
   * A copy, so that filling in a place does not alter the empty pattern in FEEDS.
   */
  readonly posIds = { ...FEEDS };
  interstitialFeedClosed: (() => void) | undefined;
  interstitialFeedFailed: (() => void) | undefined;

  protected override callVideo(): void {
    callShell('SdkBridge', 'showRewardVideo');
  }
  protected override callInterstitial(): void {
    callShell('SdkBridge', 'showInsertBanner', this.config.insertId ?? '');
  }
  override showBanner(): void {
    callShell('SdkBridge', 'showBanner');
  }
  override hideBanner(): void {
    callShell('SdkBridge', 'removeBanner');
  }
  override sendEventShuShu(): void {}

  override hideBannerFeed(): void {
    // The place is taken before the app is called. With 'a1' in posIds.banner, the first call
    // sends 'a1' and a second one sends an empty text.
    callShell('SdkBridge', 'removeBannerFeed', this.#take('banner'));
  }
  override hideLargeFeed(): void {
    console.info('## hideLargeFeed  posId: ', this.posIds.large);
    // Unlike the other two, this place is not emptied here but when the app reports
    // LargeFeedRemove.
    callShell('SdkBridge', 'removeLargePicFeed', this.posIds.large);
  }
  override hideInterstitialFeed(): void {
    callShell('SdkBridge', 'removeInterstitialFeed', this.#take('interstitial', '## hideInterstitialFeed  posId: '));
  }

  /** The place of a feed, which is empty from now on. */
  #take(feed: Feed, line?: string): string {
    const id = this.posIds[feed];
    if (line) console.info(line, id);
    this.posIds[feed] = '';
    return id;
  }

  protected override callbacks(): Readonly<Record<string, unknown>> {
    const usual = super.callbacks();
    // Wraps the inherited function of that name with a time stamp. The inherited SDK handlers
    // stamp for themselves and call the unwrapped functions, so they do not pass through here.
    const stamped = (name: string) => () => {
      switches.lastInsertAdTime = clock.now() / 1000;
      (usual[name] as () => void)();
    };
    const closed = (line: string) => () => {
      this.#take('interstitial', line);
      const act = this.interstitialFeedClosed;
      // One closing may be reported both as removed and as closed by the player. The first report
      // uses the handler up, and the second stops at the check below, so the handler and the event
      // come once.
      this.interstitialFeedClosed = undefined;
      if (!act) return;
      act();
      // Sent after the handler has run, and not at all when no handler was waiting.
      events.emit('closeInterstitialFeedRemove');
    };
    const failed = () => {
      this.#take('interstitial', '## InterstitialFeedShowFailed  posId: ');
      const act = this.interstitialFeedFailed;
      this.interstitialFeedFailed = undefined;
      act?.();
    };
    // These serve twice: under these names on the page, and with "on" in front in the SDK objects,
    // so InterstitialFeedShow is also onInterstitialFeedShow.
    const feeds = {
      InterstitialFeedRemove: closed('## InterstitialFeedRemove  posId: '),
      UserCloseInterstitialFeed: closed('## UserCloseInterstitialFeed  posId: '),
      InterstitialFeedShowFailed: failed,
      InterstitialFeedShow() {
        console.info('## InterstitialFeedShow ');
        events.emit('InterstitialFeedShow');
      },
      BannerFeedShowFailed: () => void this.#take('banner', '## BannerFeedShowFailed  posId: '),
      LargeFeedRemove: () => void this.#take('large', '## onLargeFeedRemove  posId: '),
    };
    // Later entries win: the inherited handlers, then the silent names, then the feeds.
    const sdk = {
      ...(usual.unionSdkCallback as object),
      ...Object.fromEntries(SILENT.map(name => [name, () => {}])),
      ...Object.fromEntries(Object.entries(feeds).map(([name, act]) => [`on${name}`, act])),
    };
    const names = ['unionSdkCallback', 'commonSdkCallback', 'vivoAdCallback', 'xiaomiAdCallback'];
    // Here, too, the order counts: the stamped functions and the fuller SDK object have to come
    // after the inherited ones to replace them.
    return {
      ...usual,
      ...feeds,
      insetVideoSuccess: stamped('insetVideoSuccess'),
      insetVideoClose: stamped('insetVideoClose'),
      ...Object.fromEntries(names.map(name => [name, sdk])),
    };
  }
}

/**
 * Spread over the inherited handlers, so a name that has work to do there must stay out of this
 * list, or it would fall silent.
 */
const SILENT = [
  'onRewardVideoShow',
  'onInterstitialShowFailed',
  'onFeedShow',
  'onFeedShowFail',
  'onFeedClose',
  'onInterstitialVideoShow',
  'onInterstitialVideoClose',
  'onInterstitialVideoShowFailed',
  'onFeedShowFailed',
  'onSplashShowFailed',
  'onSplashDismiss',
  'onBannerFeedShow',
  'onBannerFeedRemove',
  'onLargeFeedShow',
  'onLargeFeedShowFailed',
];
