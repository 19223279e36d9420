// The hosts' own objects, and what the game asks of them. Each host has some of it.

import { attempt } from '../../engine/errors.ts';

interface Calls<Answer = unknown> {
  readonly success?: (answer: Answer) => void;
  readonly fail?: (error: HostError) => void;
}
export interface HostError {
  readonly errCode?: number;
  readonly code?: number;
  readonly errMsg?: string;
  readonly message?: string;
  readonly msg?: string;
}

interface SceneCall extends Calls<{ readonly isExist?: boolean }> {
  readonly scene: 'sidebar';
}

/** How the game was opened, or came back. */
export interface Launch {
  readonly scene?: string | number;
  readonly query?: Readonly<Record<string, string>>;
  readonly launch_from?: string;
  readonly location?: string;
  readonly from?: string;
}

/** How a video ended. Some hosts say nothing when it was watched. */
export interface Closed {
  readonly isEnded?: boolean;
  readonly count?: number;
}

/** A video, an interstitial, a banner or a box. `load` and `show` may give a promise, or call back. */
export interface HostAd {
  readonly style?: { top?: number; left?: number; width?: number; height?: number };
  onLoad?(loaded: (what?: { readonly adList?: readonly NativeAdContent[] }) => void): void;
  offLoad?(loaded?: unknown): void;
  onClose?(closed: (how?: Closed | null) => void): void;
  offClose?(closed?: unknown): void;
  onError?(failed: (error: HostError) => void): void;
  offError?(failed?: unknown): void;
  onResize?(resized: (size: { readonly width: number; readonly height: number }) => void): void;
  load?(): unknown;
  show?(calls?: Calls): unknown;
  hide?(): void;
  destroy?(): void;
  reportAdShow?(ad: { readonly adId: string }): void;
}

export interface NativeAdContent {
  readonly adId: string;
  readonly title?: string;
  readonly imgUrlList?: readonly string[];
  readonly iconUrlList?: readonly string[];
}

export interface AdOptions {
  readonly adUnitId?: string;
  readonly posId?: string;
  readonly style?: object;
  readonly [more: string]: unknown;
}

interface SystemInfo {
  readonly appName?: string;
  readonly platform?: string;
  readonly windowWidth?: number;
  readonly windowHeight?: number;
  readonly safeArea?: { readonly height?: number };
}

export interface ShareCall extends Calls {
  readonly title?: string;
  readonly imageUrl?: string;
  readonly templateId?: string;
  readonly query?: string;
  readonly channel?: string;
  readonly extra?: { readonly videoPath?: string };
}

/** Records the screen. */
export interface Recorder {
  onStop(stopped: (what: { readonly videoPath?: string; readonly videoID?: string }) => void): void;
  onError(failed: (error: unknown) => void): void;
  start(options?: { readonly duration: number }): void;
  stop(): void;
  publishVideo?(options: { readonly video: string; readonly callback: (error?: unknown) => void }): void;
}

export interface Runtime {
  getSystemInfoSync?(): SystemInfo;
  getSystemInfo?(calls: Calls<SystemInfo>): void;
  getLaunchOptionsSync?(): Launch;
  /** Gives a word by which a server can ask the host who the player is. */
  login?(calls: Calls<{ readonly code: string }>): void;
  onShow?(shown: (launch?: Launch) => void): void;
  onHide?(hidden: () => void): void;

  createRewardedVideoAd?(options: AdOptions): HostAd;
  createRewardedAd?(options: AdOptions): HostAd;
  createInterstitialAd?(options: AdOptions): HostAd;
  createBannerAd?(options: AdOptions): HostAd;
  createCustomAd?(options: AdOptions): HostAd;
  createBlockAd?(options: AdOptions): HostAd;
  createAppBox?(options: AdOptions): HostAd;
  createNativeAd?(options: AdOptions): HostAd;

  showShareMenu?(options: { readonly withShareTicket?: boolean }): void;
  onShareAppMessage?(card: () => object): void;
  onShareTimeline?(card: () => object): void;
  shareAppMessage?(call: ShareCall): void;

  checkScene?(call: SceneCall): void;
  navigateToScene?(call: SceneCall): void;
  checkSliderBarIsAvailable?(calls: Calls): void;
  checkShortcut?(
    calls: Calls<{
      readonly status?: { readonly exist?: boolean; readonly needUpdate?: boolean };
      readonly installed?: boolean;
    }>,
  ): void;
  addShortcut?(calls: Calls): void;
  showFavoriteGuide?(
    call: { readonly type: string; readonly content: string; readonly position: string } & Calls<{
      readonly isFavorited?: boolean;
    }>,
  ): void;
  showRevisitGuide?(calls: Calls): void;
  onFavoriteStateChange?(changed: (is: { readonly isFavorited?: boolean }) => void): void;
  checkCommonUse?(calls: Calls<{ readonly isCommonUse?: boolean }>): void;
  addCommonUse?(calls: Calls): void;
  /** The page of the game's makers. */
  openAwemeUserProfile?(calls: Calls): void;
  checkFeedSubscribeStatus?(
    call: { readonly type: string; readonly scene: number } & Calls<{ readonly status?: boolean }>,
  ): void;
  requestFeedSubscribe?(
    call: { readonly type: string; readonly scene: number; readonly contentIDs: readonly string[] } & Calls,
  ): void;

  getGameRecorderManager?(): Recorder;
  reportScene?(call: { readonly sceneId: number; readonly costTime?: number } & Calls): void;
  gameLoginWithReal?(call: {
    readonly forceLogin: number;
    readonly appid: string;
    readonly success: () => void;
    readonly fail: (message: string, code: number) => void;
  }): void;
  request?(
    call: { readonly url: string; readonly method: string; readonly data?: unknown; readonly header?: object } & Calls,
  ): void;
  /** Starts the whole game anew. */
  restartMiniProgramSync?(): void;
}

export type RuntimeName = 'tt' | 'ks' | 'wx' | 'qq' | 'my' | 'qg' | 'bl' | 'mgtv';

/** By the first word of a build target's name. */
const RUNTIMES: Readonly<Record<string, RuntimeName>> = {
  Bilibili: 'bl',
  HUAWEI: 'qg',
  KS: 'ks',
  MangoTV: 'mgtv',
  OPPO: 'qg',
  QQ: 'qq',
  VIVO: 'qg',
  WX: 'wx',
  ZFB: 'my',
  ZJTD: 'tt',
};
export const runtimeOf = (target: string): RuntimeName | undefined => RUNTIMES[target.split('_')[0]!];

const page = globalThis as { readonly [name in RuntimeName]?: Runtime } & {
  readonly kwaigame?: { createMediaRecorder?(): Recorder };
};

export const runtime = (name: RuntimeName): Runtime | undefined => page[name];
export const ttRuntime = (): Runtime | undefined => page.tt;
export const blRuntime = (): Runtime | undefined => page.bl;
/** The recorder of one host has an object of its own. */
export const ksRecorder = (): Recorder | undefined => page.kwaigame?.createMediaRecorder?.();

/** The name of the app around the game. */
export const ttAppName = (): string | undefined => attempt(() => page.tt?.getSystemInfoSync?.().appName);
