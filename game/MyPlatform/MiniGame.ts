// The common ground of the mini-game hosts. Each has its object on the page, and its own ways with it.

import { clock } from '../../engine/clock.ts';
import { attempt } from '../../engine/errors.ts';
import { events } from '../../engine/events.ts';
import { random } from '../../engine/random.ts';
import { storage } from '../../engine/storage.ts';
import { switches } from '../common/switches.ts';
import type { HostRecord } from '../SdkConfig.ts';
import { BmsCtl } from '../services/BmsCtl.ts';
import { Request } from './cover.ts';
import {
  type AgainAnswer,
  type Answer,
  type EventProperties,
  Host,
  RECORDING,
  REWARD,
  type RecordingState,
  type RewardCode,
  SHARE,
  type ShareCard,
  type ShareCode,
} from './Host.ts';
import {
  type AdOptions,
  type HostAd,
  type HostError,
  type Launch,
  type Recorder,
  type Runtime,
  type RuntimeName,
  runtime,
  type ShareCall,
} from './runtimes.ts';
import { ANALYTICS_SERVER, ThinkingAnalyticsAPI } from './ThinkingAnalyticsAPI.ts';
import { shown, Video, type Ways } from './video.ts';

export abstract class MiniGame extends Host {
  /** Nothing in a plain browser. */
  protected readonly api: Runtime | undefined;
  protected analytics: ThinkingAnalyticsAPI | undefined;
  protected banner: HostAd | undefined;
  #interstitial: HostAd | undefined;
  #interstitialScreen: Request<[]> | undefined;

  constructor(config: HostRecord | undefined, name: RuntimeName) {
    super(config);
    this.api = runtime(name);
  }

  override getInstance(): unknown {
    return this.api;
  }

  // ---- videos --------------------------------------------------------------------------------------

  protected readonly ways: Ways = {};
  #video: Video | undefined;

  protected createVideo(adUnitId: string, more: AdOptions = {}): HostAd | undefined {
    return this.api?.createRewardedVideoAd?.({ adUnitId, ...more });
  }

  override showRewardAds(answer: Answer<RewardCode>): void {
    if (this.refuses(code => answer(code))) return;
    this.#video ??= new Video(this.createVideo(this.config.rewardId!)!, this.ways);
    this.#video.ask(code => answer(code));
  }

  /** Says no where there can be no video. */
  protected refuses(answer: AgainAnswer): boolean {
    const isAble = this.api?.createRewardedVideoAd ?? this.api?.createRewardedAd;
    if (!isAble) answer(REWARD.unsupported, 0);
    else if (!this.config.rewardId) answer(REWARD.notConfigured, 0);
    return !isAble || !this.config.rewardId;
  }

  // ---- other advertisements --------------------------------------------------------------------------

  /** Most hosts load an interstitial as soon as it is made; others want to be asked. */
  protected readonly loadsInsert: boolean = false;

  protected createInsert(adUnitId: string): HostAd | undefined {
    return this.api?.createInterstitialAd?.({ adUnitId });
  }

  /** Each is made anew. One that has neither come nor failed since the last time gives way. */
  override showInsert(): void {
    const { insertId } = this.config;
    if (!insertId || this.#interstitialScreen?.isOpen) return;
    this.destroyInsertAd();
    const ad = this.createInsert(insertId);
    if (!ad) return;
    this.#interstitial = ad;
    const name = this.ways.name ?? '##';
    const isCurrent = () => this.#interstitial === ad;
    const end = () => {
      if (isCurrent()) this.destroyInsertAd();
    };
    const failed = (error: HostError) => {
      console.warn(`${name} showInsert onError`, error);
      end(); // the next time may be better
    };
    let isAsked = false;
    const show = async () => {
      if (isAsked || !isCurrent()) return; // it tells of each load, and there may be several
      isAsked = true;
      console.info(`${name} showInsert onLoad`);
      await shown(ad);
      if (!isCurrent()) return; // the player was faster
      this.#interstitialScreen = new Request(undefined, () => []);
      this.#interstitialScreen.seen();
    };
    ad.onClose?.(() => {
      console.info(`${name} showInsert onClose`);
      end();
    });
    ad.onError?.(failed);
    if (ad.onLoad && !this.ways.loadsItself) ad.onLoad(() => void show().catch(failed));
    else show().catch(failed);
    if (this.loadsInsert) Promise.resolve(ad.load?.()).catch(failed);
  }

  override destroyInsertAd(): void {
    const ad = this.#interstitial;
    this.#interstitial = undefined;
    this.#interstitialScreen?.answer();
    attempt(() => ad?.destroy?.());
  }

  /** A banner that is there already only comes back. */
  protected openBanner(more: AdOptions): void {
    const { api, config } = this;
    if (!api?.createBannerAd || !config.bannerId) return;
    const failed = (error: HostError) => console.warn(`${this.ways.name ?? '##'} showBanner err:`, error);
    const show = (banner: HostAd) => shown(banner).catch(failed);
    if (this.banner) show(this.banner);
    else {
      const banner = api.createBannerAd({ adUnitId: config.bannerId, ...more });
      this.banner = banner;
      banner.onError?.(failed);
      if (banner.onLoad) banner.onLoad(() => this.banner === banner && void show(banner));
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
    const cards = BmsCtl.GetInstance().getShareList();
    const card = cards[Math.floor(random() * cards.length)];
    return card ? { title: card.title, imageUrl: card.image } : {};
  }

  /** Lets the player choose friends. */
  protected send(call: ShareCall, answer?: Answer<ShareCode>, what: '分享' | '邀请' = '分享'): void {
    if (!this.api?.shareAppMessage) return;
    const request = this.awaitShare(code => {
      console.info(`${what}${code === SHARE.shared ? '成功' : '失败'}`);
      answer?.(code);
    });
    const [success, fail] = [() => request.answer(SHARE.shared), () => request.answer(SHARE.failed)];
    request.ask(() => this.api?.shareAppMessage?.({ ...call, success, fail }), SHARE.failed);
  }

  protected awaitShare(answer?: Answer<ShareCode>): Request<[ShareCode]> {
    const request = new Request<[ShareCode]>(answer, () => [SHARE.failed]);
    request.seen();
    return request;
  }

  /** A friend's invitation has led here: he is to have his reward. */
  protected noteInvitation({ query = {} }: Launch = {}): void {
    const { share_id, open_id } = query;
    if (share_id && open_id) Object.assign(switches, { m_share_id: share_id, m_open_id: open_id });
  }

  /** The side bar's gifts wait for players who come that way. */
  protected noteSideBar(key: string): void {
    this.keep(key, '1');
    switches.game_doInGameTask = 1;
    switches.sideBarAt = clock.now();
    events.emit(key.replace('belox_', ''));
  }

  // ---- recording of the screen -------------------------------------------------------------------------

  protected recorder: Recorder | undefined;
  protected recording: RecordingState = RECORDING.none;
  /** The last film, by its path or number. */
  protected film: string | undefined;

  /** Each level begins a new film. */
  protected record(recorder: Recorder | undefined, options?: { readonly duration: number }): void {
    if (!recorder) return;
    if (this.recorder !== recorder) {
      recorder.onStop(({ videoPath, videoID }) => void (this.film = videoPath ?? videoID));
      recorder.onError(() => void (this.recording = RECORDING.none));
    }
    this.recorder = recorder;
    this.film = undefined;
    recorder.start(options);
    this.recording = RECORDING.running;
  }

  override stopRecordCap(): void {
    if (this.recording !== RECORDING.running) return;
    this.recorder?.stop();
    this.recording = RECORDING.stopped;
  }

  override getShareStatus(): RecordingState {
    return this.recording;
  }

  // ---- analytics -------------------------------------------------------------------------------------

  /** The console's line for each event. */
  protected readonly sends: string = '## 发送数数埋点';

  /** The device keeps its name under `key`. */
  protected startAnalytics(key: string): void {
    const device = storage.getItem(key) ?? this.guid();
    this.keep(key, device);
    this.taInit(device);
  }

  /** A full storage takes nothing, and the game goes on without. */
  protected keep(key: string, text: string): void {
    try {
      storage.setItem(key, text);
    } catch (error) {
      console.warn(`"${key}" is forgotten until the next time:`, error);
    }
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
    console.info(this.sends);
    this.analytics.track(name, properties);
  }
}
