// The questions of the game to the device that it runs on. An adapter extends Host and writes only what its device can do.
// It reaches progress, sounds and toasts through ManageCtl, and counts through shell.ts; a module that imports
// MyPlatform.ts, as statsCtl.ts does, would close a circle of imports.

import type { Node } from '../../engine/node.ts';
import type { HostRecord } from '../SdkConfig.ts';
import { randomString } from '../services/randomString.ts';

export const REWARD = { watched: 0, closedEarly: 1, failed: -1, unsupported: -2, notConfigured: -3 } as const;
export type RewardCode = (typeof REWARD)[keyof typeof REWARD];

export const SHARE = { shared: 0, failed: -1 } as const;
export type ShareCode = (typeof SHARE)[keyof typeof SHARE];

export const RECORDING_SHARE = { shared: 0, tooShort: -1, failed: 1, neverRecorded: -2, notFinished: -3 } as const;
export type RecordingShareCode = (typeof RECORDING_SHARE)[keyof typeof RECORDING_SHARE];

export const RECORDING = { none: -1, running: 1, stopped: 0 } as const;
export type RecordingState = (typeof RECORDING)[keyof typeof RECORDING];

export type Answer<Code> = (code: Code) => void;
/** The second number says how many rewards were earned. */
export type AgainAnswer = (code: RewardCode, count: number) => void;

/** Offers to go on watching for more. */
export interface AgainOptions {
  readonly multiton?: boolean;
  readonly multitonRewardMsg?: readonly string[];
  readonly multitonRewardTimes?: number;
}

export type EventProperties = Readonly<Record<string, unknown>>;

/** 0 a banner, 1 an interstitial, any other an icon. */
export interface NativeAd {
  readonly type: number;
  readonly container: Node;
  readonly id?: string;
}

/** The title and picture that a friend sees. */
export interface ShareCard {
  readonly title?: string;
  readonly imageUrl?: string;
}

/** Answers to hosts that ask about the player. The game puts them in at its start. */
export const player = {
  /** In which order he meets the levels. */
  orderOfLevels: () => ({ leveltype1: '', type1order: 0 }),
  noteFavourite(): void {},
};

export class Host {
  /** The agreement of the makers of the game with this host. */
  readonly config: HostRecord;

  constructor(config: HostRecord = {}) {
    this.config = config;
  }

  /** The host's own API object. */
  getInstance(): unknown {
    return undefined;
  }

  // ---- advertising: the game stands still until a video is answered, so every one is, once ------------

  showRewardAds(answer: Answer<RewardCode>, _scene?: string): void {
    answer(REWARD.unsupported);
  }
  showRewardAdsAgain(answer: AgainAnswer, _options?: AgainOptions): void {
    answer(REWARD.unsupported, 0);
  }
  showInsert(_closed?: (() => void) | null): void {}
  destroyInsertAd(): void {}
  showBanner(_which?: string | { readonly id?: string }): void {}
  showBannerByNode(_place: Node): void {}
  /** `keep` hides the banner for the next time; otherwise it is thrown away. */
  hideBanner(_keep?: boolean | string): void {}
  showBannerFeed(): void {}
  hideBannerFeed(): void {}
  showLargeFeed(): void {}
  hideLargeFeed(): void {}
  showInterstitialFeed(): void {}
  hideInterstitialFeed(): void {}
  /** Answers 0 when the advertisement is there, else 1. */
  showNativeAds(_place: NativeAd, _answer?: Answer<0 | 1>): void {}
  hideCustomAd(_key: string): void {}
  hideBlockAds(): void {}
  hideAppBoxAds(): void {}

  // ---- friends: where there is nobody to share with, nobody answers -----------------------------------

  share(_answer?: Answer<ShareCode>): void {}
  invite(_answer?: Answer<ShareCode>): void {}
  /** Opens the page of the game's makers. */
  follow(_answer?: Answer<ShareCode>): void {}
  getShareData(): ShareCard {
    return {};
  }
  requestFeedSubscribe(): void {}
  /** Opens the store's page, where the player may rate the game. */
  onCommentBtn(): void {}

  // ---- recording of the screen ------------------------------------------------------------------------

  startRecordCap(_seconds?: number): void {}
  stopRecordCap(): void {}
  getShareStatus(): RecordingState {
    return RECORDING.none;
  }
  shareRecordCap(_answer?: Answer<RecordingShareCode>): void {}

  // ---- what the makers learn --------------------------------------------------------------------------

  /** A new name for this device, for hosts that do not name it themselves. */
  guid(): string {
    return randomString();
  }
  /** Starts the analytics for this device. */
  taInit(_deviceId: string): void {}
  sendEventShuShu(_name: string, _properties: EventProperties): void {}
  /** Sets the data that goes along with every event. */
  setSuperProperties(): void {}
  /** Tells the data about a player that is told once. */
  setUserSet(): void {}
  /** How long the start took. */
  reportScene(): void {}
}
