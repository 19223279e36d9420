// Advertisements: who sees them, and how often.

import { clock } from '../../engine/clock.ts';
import { switches } from '../common/switches.ts';
import { cover } from '../MyPlatform/cover.ts';
import { type AgainAnswer, type AgainOptions, type Answer, REWARD, type RewardCode } from '../MyPlatform/Host.ts';
import { MyPlatform } from '../MyPlatform/MyPlatform.ts';
import { has, MyConstans } from '../SdkConfig.ts';
import { BmsCtl } from './BmsCtl.ts';
import * as statsCtl from './statsCtl.ts';

/** Between two interstitials of the Android app. */
const APP_PAUSE_SECONDS = 180;

/** A developer may have every video count as watched: the shell puts its switch in here. */
export const developer = { skipsVideos: (): boolean => false };

const launchValue = (key: string) => BmsCtl.GetInstance().getConditionValueByType(key);

/** The game stands still until the answer comes. */
function ask(request: (answer: AgainAnswer) => void, callback: AgainAnswer): void {
  console.info('## 看激励视频');
  if (has('adFree') || MyConstans.noAds || developer.skipsVideos()) {
    callback(REWARD.watched, 1);
    return;
  }
  const uncover = cover();
  request((code, count) => {
    uncover();
    callback(code, count);
  });
}

/** How long the player is left alone after an interstitial. */
function pauseSeconds(): number {
  if (has('pauseBySeconds')) return Number(launchValue('FullADTime') ?? 0);
  if (has('pauseBySwitch') && Number(launchValue('AdFullVideo180') ?? 1) <= 0) return APP_PAUSE_SECONDS;
  return 0;
}

export function playVideo(callback: Answer<RewardCode>, scene = ''): void {
  const request = (answer: AgainAnswer) => MyPlatform.instance.showRewardAds(code => answer(code, 1), scene);
  ask(request, code => callback(code));
}

/** A video that may be worth more than one reward. */
export function playVideoAgain(callback: AgainAnswer, options: AgainOptions = {}): void {
  ask(answer => MyPlatform.instance.showRewardAdsAgain(answer, options), callback);
}

/** `skipped` is called when the last one was only just now. */
export function showInsertAd(closed?: (() => void) | null, skipped?: () => void): void {
  statsCtl.sendMsg('totalad_interplay');
  const now = clock.now() / 1000;
  const [elapsed, pause] = [now - switches.lastInsertAdTime, pauseSeconds()];
  const wasSetBack = elapsed < 0; // the device's clock
  if (elapsed < pause && !wasSetBack) {
    console.info(`## 插屏间隔小于${pause}， time: ${elapsed}`);
    skipped?.();
    return;
  }
  switches.lastInsertAdTime = now;
  MyPlatform.instance.showInsert(closed);
}

export function destroyInsertAd(): void {
  MyPlatform.instance.destroyInsertAd();
}

/** The banner is there as long as somebody holds it. */
let holders = 0;

export function showBanner(): void {
  if (MyConstans.noAds || holders++ > 0) return;
  if (has('bannerFeeds') && Number(launchValue('isCheck')) !== 1) MyPlatform.instance.showBannerFeed();
  else MyPlatform.instance.showBanner();
}

export function hideBanner(): void {
  if (MyConstans.noAds) return;
  if (holders === 1) switches.inGameShowBannerTime = clock.now() / 1000;
  holders = Math.max(0, holders - 1);
  if (holders > 0) return;
  MyPlatform.instance.hideBanner();
  if (has('bannerFeeds')) MyPlatform.instance.hideBannerFeed();
}
