// The one door through which the game reaches the device that it runs on.

import { isTarget, MyConstans, PLATFORM, type Target } from '../SdkConfig.ts';
import {
  type AgainAnswer,
  type AgainOptions,
  type Answer,
  type EventProperties,
  Host,
  type RecordingShareCode,
  type RewardCode,
  type ShareCode,
} from './Host.ts';
import { Platform_DEV } from './Platform_DEV.ts';
import { Platform_H5_NO_ADS } from './Platform_H5_NO_ADS.ts';
import { Platform_WX } from './Platform_WX.ts';

/** By the first words of a build target's name: all editions of a host share its adapter, unless they have their own. */
const ADAPTERS: Readonly<Record<string, typeof Host>> = {
  DEV: Platform_DEV,
  H5_NO_ADS: Platform_H5_NO_ADS,
  WX: Platform_WX,
};

function adapterOf(target: Target): Host {
  const words = target.split('_');
  const names = words.map((_, i) => words.slice(0, words.length - i).join('_'));
  const name = names.find(name => Object.hasOwn(ADAPTERS, name));
  if (!name) console.warn(`## ${target} has no host adapter: no videos, no sharing, no analytics`);
  return new (ADAPTERS[name ?? ''] ?? Host)(MyConstans.projectConst[target]);
}

class Facade {
  static readonly instance = new Facade();
  /** What the game's servers know this build by. */
  static readonly BMS_APP_NAME: string = import.meta.env?.VITE_APP_NAME ?? 'vazever';
  /** An iOS shell tells its own. */
  static BMS_VERSION: string = import.meta.env?.VITE_APP_VERSION ?? '1.0.0';

  #host = new Host();

  init(target: number): void {
    this.use(adapterOf(PLATFORM[target]!));
  }

  /** Tests bring hosts of their own. */
  use(host: Host): void {
    this.#host = host;
  }

  showRewardAds(answer: Answer<RewardCode>, scene = ''): void {
    this.#host.showRewardAds(answer, scene);
  }
  showRewardAdsAgain(answer: AgainAnswer, options: AgainOptions = {}): void {
    this.#host.showRewardAdsAgain(answer, options);
  }
  showInsert(closed?: (() => void) | null): void {
    this.#host.showInsert(closed);
  }
  destroyInsertAd(): void {
    this.#host.destroyInsertAd();
  }
  showBanner(): void {
    this.#host.showBanner();
  }
  hideBanner(): void {
    this.#host.hideBanner();
  }
  showBannerFeed(): void {
    this.#host.showBannerFeed();
  }
  hideBannerFeed(): void {
    this.#host.hideBannerFeed();
  }
  share(answer?: Answer<ShareCode>): void {
    this.#host.share(answer);
  }
  invite(answer?: Answer<ShareCode>): void {
    this.#host.invite(answer);
  }
  startRecordCap(seconds?: number): void {
    this.#host.startRecordCap(seconds);
  }
  stopRecordCap(): void {
    this.#host.stopRecordCap();
  }
  shareRecordCap(answer?: Answer<RecordingShareCode>): void {
    this.#host.shareRecordCap(answer);
  }
  requestFeedSubscribe(): void {
    this.#host.requestFeedSubscribe();
  }
  onCommentBtn(): void {
    this.#host.onCommentBtn();
  }
  reportScene(): void {
    this.#host.reportScene();
  }
  sendEventShuShu(name: string, properties: EventProperties): void {
    this.#host.sendEventShuShu(name, properties);
  }
}

type FlagOf<Name extends Target> = Name extends `H5_NO_ADS${infer Edition}` ? `isH5_NOADS${Edition}` : `is${Name}`;
type Flags = { readonly [Name in Target as FlagOf<Name>]: boolean };

/** One for each build target, as in isKS_belox: true on that target only, not on its host's other editions. */
const flags = Object.fromEntries(
  Object.values(PLATFORM)
    .filter(name => typeof name === 'string')
    .map(name => [`is${name.replace('H5_NO_ADS', 'H5_NOADS')}`, { get: () => isTarget(name) }]),
);

export const MyPlatform = Object.defineProperties(Facade, flags) as typeof Facade & Flags;

/** Web pages that never ask for an advertisement and keep the console to themselves. */
export const isAdFree = (): boolean =>
  isTarget('H5_NO_ADS', 'H5_NO_ADS_kepla', 'H5_NO_ADS_morul', 'H5_NO_ADS_morul_clean', 'H5_NO_ADS_fenik_clean');
