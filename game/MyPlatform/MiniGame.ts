// What the mini-game hosts have in common. Each has its object on the page, and its own ways with it.

import { clock } from '../../engine/clock.ts';
import { random } from '../../engine/random.ts';
import { storage } from '../../engine/storage.ts';
import { ManageCtl } from '../ManageCtl.ts';
import type { HostRecord } from '../SdkConfig.ts';
import { Request } from './cover.ts';
import {
  type Answer,
  type EventProperties,
  Host,
  REWARD,
  type RewardCode,
  SHARE,
  type ShareCard,
  type ShareCode,
} from './Host.ts';
import {
  type AdOptions,
  type Closed,
  type HostAd,
  type HostError,
  type Runtime,
  type RuntimeName,
  runtime,
  type ShareCall,
} from './runtimes.ts';
import { ANALYTICS_SERVER, ThinkingAnalyticsAPI } from './ThinkingAnalyticsAPI.ts';

/** What advertising partners want to know of a video. */
export type VideoStep = 'adRequest' | 'adFill' | 'adClick' | 'adImpression' | 'adImpressionDone';

/** There is no advertisement for this player now, and the object is of no more use. */
const NO_AD = 1003;

export abstract class MiniGame extends Host {
  /** Nothing in a plain browser. */
  protected readonly api: Runtime | undefined;
  protected analytics: ThinkingAnalyticsAPI | undefined;
  protected banner: HostAd | undefined;
  #request: Request<[RewardCode]> | undefined;
  #video: HostAd | undefined;
  #isLoaded = false;
  #isOnScreen = false;
  #interstitial: HostAd | undefined;

  constructor(config: HostRecord | undefined, name: RuntimeName) {
    super(config);
    this.api = runtime(name);
  }

  override getInstance(): unknown {
    return this.api;
  }

  // ---- videos: loaded, and then shown ----------------------------------------------------------------

  /** A second wish goes unheard while the first is waited for. Elsewhere it takes its place. */
  protected readonly keepsFirstWish: boolean = false;
  /** The host loads a video when it is to be shown. */
  protected readonly loadsItself: boolean = false;
  /** So long after a video has closed the game can be seen again. */
  protected readonly returnMs: number = 0;

  protected createVideo(adUnitId: string): HostAd | undefined {
    return this.api?.createRewardedVideoAd?.({ adUnitId });
  }
  protected wasWatched(how: Closed | undefined): boolean {
    return how?.isEnded === true;
  }
  protected report(_step: VideoStep): void {}

  /** Says no where there can be no video. */
  protected refuses(answer: Answer<RewardCode>): boolean {
    const isAble = this.api?.createRewardedVideoAd ?? this.api?.createRewardedAd;
    if (!isAble) answer(REWARD.unsupported);
    else if (!this.config.rewardId) answer(REWARD.notConfigured);
    return !isAble || !this.config.rewardId;
  }

  override showRewardAds(answer: Answer<RewardCode>): void {
    if (this.refuses(answer)) return;
    if (this.#request?.isOpen && this.keepsFirstWish) {
      answer(REWARD.unsupported);
      return;
    }
    this.#request?.answer(REWARD.unsupported);
    this.#request = new Request<[RewardCode]>(answer, REWARD.failed);
    if (this.#isOnScreen) return; // its end is the answer
    this.#video ??= this.#open();
    if (this.#isLoaded || this.loadsItself) this.#show();
    else this.#load();
  }

  #open(): HostAd {
    this.report('adRequest');
    const video = this.createVideo(this.config.rewardId!)!;
    video.onLoad?.(() => {
      if (this.loadsItself) return;
      this.report('adFill');
      this.#isLoaded = true;
      if (this.#request?.isOpen) this.#show(); // else it is for the next time: the player has given up
    });
    video.onClose?.(how => {
      this.#isLoaded = this.#isOnScreen = false;
      const isWatched = this.wasWatched(how);
      if (isWatched) this.report('adImpressionDone');
      this.#answer(isWatched ? REWARD.watched : REWARD.closedEarly);
    });
    video.onError?.(error => this.#fail(error));
    return video;
  }

  #load(): void {
    this.report('adRequest');
    Promise.resolve(this.#video!.load?.()).catch(error => this.#fail(error));
  }

  async #show(): Promise<void> {
    if (this.#isOnScreen) return;
    this.#isOnScreen = true;
    this.report('adClick');
    try {
      await this.#video!.show!();
    } catch (error) {
      this.#fail(error as HostError);
      return;
    } finally {
      if (this.loadsItself) this.report('adFill');
    }
    this.report('adImpression');
    if (this.#isOnScreen) this.#request?.seen();
  }

  #fail(error: HostError): void {
    console.warn('## showRewardAds err:', error);
    this.#isLoaded = this.#isOnScreen = false;
    this.#answer(REWARD.failed);
  }

  #answer(code: RewardCode): void {
    const request = this.#request;
    if (this.returnMs === 0) request?.answer(code);
    else clock.after(this.returnMs, () => request?.answer(code));
  }

  // ---- other advertisements --------------------------------------------------------------------------

  /** One that has closed goes; the next one is made anew. */
  override showInsert(): void {
    const { api, config } = this;
    if (!api?.createInterstitialAd || !config.insertId || this.#interstitial) return;
    const ad = api.createInterstitialAd({ adUnitId: config.insertId });
    this.#interstitial = ad;
    let screen: Request<[]> | undefined;
    const show = async () => {
      await ad.show?.();
      screen = new Request(undefined);
      screen.seen();
    };
    const failed = (error: HostError) => {
      console.warn('## showInsert err:', error);
      if (error?.errCode === NO_AD) this.destroyInsertAd();
    };
    ad.onClose?.(() => {
      screen?.answer();
      this.destroyInsertAd();
    });
    ad.onError?.(failed);
    if (ad.onLoad && !this.loadsItself) {
      ad.onLoad(() => void show().catch(failed));
      Promise.resolve(ad.load?.()).catch(failed);
    } else show().catch(failed);
  }

  override destroyInsertAd(): void {
    this.#interstitial?.destroy?.();
    this.#interstitial = undefined;
  }

  /** A banner that is there already only comes back. */
  protected openBanner(more: AdOptions): void {
    const { api, config } = this;
    if (!api?.createBannerAd || !config.bannerId) return;
    const failed = (error: HostError) => console.warn('## showBanner err:', error);
    const show = (banner: HostAd) => Promise.resolve(banner.show?.()).catch(failed);
    if (this.banner) show(this.banner);
    else {
      const banner = api.createBannerAd({ adUnitId: config.bannerId, ...more });
      this.banner = banner;
      banner.onError?.(failed);
      if (banner.onLoad) banner.onLoad(() => void show(banner));
      else show(banner);
    }
  }

  override hideBanner(keep?: boolean | string): void {
    if (keep === true) this.banner?.hide?.();
    else {
      this.banner?.destroy?.();
      this.banner = undefined;
    }
  }

  // ---- friends ---------------------------------------------------------------------------------------

  /** One of the cards that the operations server knows. */
  override getShareData(): ShareCard {
    const cards = ManageCtl.bmsCtl.getShareList();
    const card = cards[Math.floor(random() * cards.length)];
    return card ? { title: card.title, imageUrl: card.image } : {};
  }

  /** Lets the player choose friends. Whoever changes his mind need not fear that the button is broken. */
  protected send(call: ShareCall, answer?: Answer<ShareCode>): void {
    if (!this.api?.shareAppMessage) return;
    const request = this.awaitShare(answer);
    this.api.shareAppMessage({
      ...call,
      success: () => request.answer(SHARE.shared),
      fail: () => request.answer(SHARE.failed),
    });
  }

  protected awaitShare(answer?: Answer<ShareCode>): Request<[ShareCode]> {
    const tell = (code: ShareCode) => {
      if (code === SHARE.failed) ManageCtl.persistRootNode?.showTipsUI('没分享出去');
      answer?.(code);
    };
    const request = new Request<[ShareCode]>(tell, SHARE.failed);
    request.seen();
    return request;
  }

  // ---- analytics -------------------------------------------------------------------------------------

  /** The device keeps its name under `key`. */
  protected startAnalytics(key: string): void {
    const device = storage.getItem(key) ?? this.guid();
    try {
      storage.setItem(key, device);
    } catch (error) {
      console.warn('the device will have another name next time:', error);
    }
    this.taInit(device);
  }

  override taInit(device: string): void {
    if (!this.config.shushuId) return;
    const autoTrack = { appShow: true, appHide: true };
    this.analytics = new ThinkingAnalyticsAPI({ appId: this.config.shushuId, serverUrl: ANALYTICS_SERVER, autoTrack });
    this.analytics.login(device);
    this.analytics.init();
  }

  override sendEventShuShu(name: string, properties: EventProperties): void {
    if (!this.analytics) return;
    this.setUserSet();
    this.setSuperProperties();
    this.analytics.track(name, properties);
  }
}
