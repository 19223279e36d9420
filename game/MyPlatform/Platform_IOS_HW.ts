/*
 * Connects the game, running as a page inside an iOS app, to that app by plain texts. Wishes go
 * out through `tellApp` and `sendMsg`, and replies come back through the global `iOSSendMsg`,
 * which the constructor installs. A reward video starts in `showRewardAds`, is marked as seen when
 * the app says `playAds`, and is settled by one of the texts in `ENDS`. The cover over the game
 * and the video's open question are the state that these steps share.
 */
import { events } from '../../engine/events.ts';
import type { HostRecord } from '../SdkConfig.ts';
import { AppVideo } from './AppVideo.ts';
import { cover } from './cover.ts';
import { type Answer, type EventProperties, Host, REWARD, type RewardCode } from './Host.ts';
import { hasApp, sendMsg, tellApp } from './shell.ts';

/** The app wants to hear this after every word. */
const HEARD = 'abcd';

/** How an advertisement ended, in the words of two editions of the app. */
const ENDS: Readonly<Record<string, RewardCode | undefined>> = {
  playAdsEnd: undefined,
  unityAds1: REWARD.watched,
  rewardPlayEnd: REWARD.watched,
  unityAds0: REWARD.closedEarly,
  rewardPlayNotEnd: REWARD.closedEarly,
};

/** The app and the game send each other texts. */
export class Platform_IOS_HW extends Host {
  readonly #video = new AppVideo();
  #uncover: (() => void) | undefined;

  constructor(config?: HostRecord) {
    super(config);
    this.bindEvents();
  }

  override showRewardAds(answer: Answer<RewardCode>): void {
    if (!hasApp()) {
      // Outside the app no reply could come, so the caller is answered at once.
      answer(REWARD.unsupported);
      return;
    }
    sendMsg('totalad_rewardplay');
    this.#video.ask(answer, () => tellApp('showRewardVideo'));
  }
  override showInsert(): void {
    sendMsg('totalad_interplay');
    tellApp('showInterstitialAd');
  }
  override showBanner(): void {
    tellApp('showBanner');
  }
  override hideBanner(): void {
    tellApp('hiddenBanner');
  }
  override onCommentBtn(): void {
    tellApp('onCommentBtn');
  }
  override sendEventShuShu(name: string, properties: EventProperties): void {
    const text = JSON.stringify(properties);
    console.info('## ios埋点：', name, text);
    tellApp(`sendEvent:-${name}&${text}`);
  }

  bindEvents(): void {
    // The app calls this by its global name, and the arrow function keeps `this` bound to the
    // platform.
    Object.assign(globalThis, { iOSSendMsg: (text: string) => this.#hear(String(text)) });
    events.on('shown', () => this.#end(), this);
  }

  #hear(text: string): string {
    // `network:1` passes this check, while `network:0` falls through to the other cases and
    // matches none.
    if (text.includes('network') && text.includes('1')) {
      console.info('网络正常');
      events.emit('network');
    } else if (text === 'playAds') {
      // A repeated `playAds` keeps the first cover; a second one would overwrite the function that
      // lifts the first.
      this.#uncover ??= cover();
      this.#video.seen();
    } else if (Object.hasOwn(ENDS, text)) {
      if (!this.#video.isAwaited) sendMsg('totalad_interend');
      // For `playAdsEnd` the code is undefined: the cover goes, but the answer waits for a text
      // such as `rewardPlayEnd`.
      this.#end(ENDS[text]);
    }
    return HEARD;
  }

  /** The player sees his game again. How a video ended may be told later. */
  #end(code?: RewardCode): void {
    // `playAdsEnd` and `shown` may both come for one video, so the function is forgotten once it
    // has run.
    this.#uncover?.();
    this.#uncover = undefined;
    if (code === undefined) {
      this.#video.giveBack();
      return;
    }
    sendMsg(code === REWARD.watched ? 'totalad_rewardend' : 'totalad_rewardclose');
    this.#video.answer(code);
  }
}
