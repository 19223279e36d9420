/*
 * Asks the Android app for advertisements through callShell, which brings no result back; the app
 * replies by calling functions that the constructor has put on the global object. A rewarded video
 * goes from showRewardAds through AppVideo to callVideo, and ends when one of those functions
 * reaches #end. An interstitial keeps its handler in a field until the app tells of the close.
 * Subclasses send the requests elsewhere by overriding callVideo and callInterstitial, and add
 * replies by extending callbacks.
 */
import { clock } from '../../engine/clock.ts';
import { events } from '../../engine/events.ts';
import { switches } from '../common/switches.ts';
import type { HostRecord } from '../SdkConfig.ts';
import { BmsCtl } from '../services/BmsCtl.ts';
import { notices } from '../services/notices.ts';
import { AppVideo } from './AppVideo.ts';
import { type Answer, type EventProperties, Host, REWARD, type RewardCode } from './Host.ts';
import { callShell, hasShell, sendMsg } from './shell.ts';

/** The app lets go of the screen so long after it has told how a video ended. */
const RETURN_MS = 200;
const nothing = () => {};
const now = () => clock.now() / 1000;

/** The app answers by calling functions on the page, by these names. */
export class Platform_ANDROID extends Host {
  readonly #video = new AppVideo();
  /**
   * Belongs to the latest request: a new showInsert replaces it, even with nothing.
   */
  #interstitialClosed: (() => void) | undefined;

  constructor(config?: HostRecord) {
    super(config);
    // For a subclass this runs before its own fields exist. An override of callbacks may use them
    // inside the functions that it returns, but must not read them while it builds the record.
    this.bindEvents();
  }

  // ---- what the app is asked for ---------------------------------------------------------------------

  protected callVideo(scene: string): void {
    // The notice does not hold the video back; the app is asked for it either way.
    if (BmsCtl.GetInstance().getIsAuditing()) notices.root?.showTipsUI('内容正在加载中，请稍等片刻');
    callShell('AppActivity', 'showVideo', scene);
  }
  protected callInterstitial(): void {
    callShell('AppActivity', 'showInterstitial', '');
  }

  override showRewardAds(answer: Answer<RewardCode>, scene = ''): void {
    // Without the shell no callback would ever come, so the refusal is given here, before AppVideo
    // has anything to wait for.
    if (!hasShell()) {
      answer(REWARD.unsupported);
      return;
    }
    this.#video.ask(answer, () => this.callVideo(scene));
  }

  override showInsert(closed?: (() => void) | null): void {
    this.#interstitialClosed = closed ?? undefined;
    this.callInterstitial();
  }

  override showBanner(which: string | { readonly id?: string } = ''): void {
    callShell('AppActivity', 'showBanner', String(which));
  }
  override hideBanner(which: boolean | string = ''): void {
    callShell('AppActivity', 'hideBanner', String(which));
  }

  override sendEventShuShu(name: string, properties: EventProperties): void {
    const text = JSON.stringify(properties);
    console.info('## 安卓埋点：', name, text);
    callShell('AppActivity', 'sendMsg', name, text);
  }

  // ---- what the app tells ----------------------------------------------------------------------------

  #end(code: RewardCode, counter?: string): void {
    // The counter is sent before the answer, so it is counted even if the game's handler throws. A
    // failed video has no counter.
    clock.after(RETURN_MS, () => {
      if (counter) sendMsg(counter);
      this.#video.answer(code);
    });
  }

  /** Functions and objects of the page, by the names that the app knows. */
  protected callbacks(): Readonly<Record<string, unknown>> {
    const videoFinish = () => this.#end(REWARD.watched, 'totalad_rewardend');
    const videoUnfinish = () => this.#end(REWARD.closedEarly, 'totalad_rewardclose');
    const videoError = () => this.#end(REWARD.failed);
    const insetVideoSuccess = () => sendMsg('totalad_interplay');
    const insetVideoClose = () => {
      sendMsg('totalad_interend');
      clock.after(RETURN_MS, () => {
        const closed = this.#interstitialClosed;
        // Emptied before the call, so that a handler which asks for the next interstitial does not
        // lose the new one, and a second report of the same close finds nothing to call.
        this.#interstitialClosed = undefined;
        closed?.();
      });
    };
    // The SDK tells of completion and closing separately, and this carries the first over to the
    // second. Complete and then Close ends as watched; Close alone ends as closedEarly.
    let isEarned = false;
    const stamp = () => void (switches.lastInsertAdTime = now());
    // The silent names are spread first, so a handler written out below them would win over an
    // empty one of the same name.
    const sdk = {
      ...Object.fromEntries(SILENT.map(name => [name, nothing])),
      onRewardVideoComplete: () => void (isEarned = true),
      onRewardVideoClose() {
        if (isEarned) videoFinish();
        else videoUnfinish();
        // The next video has to be earned afresh.
        isEarned = false;
      },
      onRewardVideoFail: videoError,
      onInterstitialShow() {
        stamp();
        insetVideoSuccess();
      },
      // Stamped on showing and again on closing, so the time that remains is that of the close.
      onInterstitialClose() {
        stamp();
        insetVideoClose();
      },
      onPrivacyAccept: () => console.error('[kuv][unionSdkCallback] onPrivacyAccept'),
      onUnionSdkInitSuccess: () => console.error('[kuv][unionSdkCallback] onUnionSdkInitSuccess'),
      onBannerRemoved() {
        console.info('[platform] [AndroidPlatform] onBannerClose');
        switches.inGameShowBannerTime = now();
      },
    };
    return {
      videoFinish,
      videoUnfinish,
      videoError,
      rewardVideoSuccess: () => {
        sendMsg('totalad_rewardplay');
        this.#video.seen();
      },
      insetVideoSuccess,
      insetVideoClose,
      bannerShow: nothing,
      bannerShow_err: nothing,
      clickBanner: nothing,
      test1: nothing,
      // Any other result is passed over without a word.
      purchaseCallback: (result: string) => void (result === 'paySuccessful' && events.emit('buy-removeAdSuc')),
      unionSdkCallback: sdk,
      commonSdkCallback: sdk,
    };
  }

  bindEvents(): void {
    // The functions reach the adapter through their closures, so the app can call them bare. A
    // second adapter that binds takes the names over from the first.
    Object.assign(globalThis, this.callbacks());
  }
}

/** The app tells these, too, and nobody needs to know. */
const SILENT = [
  'onRequestPermissionsSuccess',
  'onRequestPermissionsFail',
  'onRequestFailAndNeverAsk',
  'onPrivacyReject',
  'onFeedRenderSuccess',
  'onFeedRenderFail',
  'onSplashShow',
  'onSplashClose',
  'onBannerShow',
];
