// The console's lines when the game asks its host for something. Helpers of far-away players ask for these lines.

export type Call =
  | 'destroyInsertAd'
  | 'hideBanner'
  | 'onCommentBtn'
  | 'showBanner'
  | 'showInsert'
  /** The unit's id follows a text that ends with a space. */
  | 'showRewardAds';
export type Lines = Readonly<Partial<Record<Call, string>>>;

const all = (host: string, ...calls: readonly Call[]): Lines =>
  Object.fromEntries(calls.map(call => [call, `## ${host} ${call}`]));

const ANDROID = all('Android', 'showRewardAds', 'showBanner', 'hideBanner', 'showInsert');
const VIDEO: Lines = { showRewardAds: '## tt showRewardAds rewardId ' };

/** By the name of the host's adapter. */
export const LINES: Readonly<Record<string, Lines>> = {
  ANDROID,
  ANDROID_HW: ANDROID,
  ANDROID_XIAOMI: ANDROID,
  Bilibili: VIDEO,
  DEV: all('dev', 'showBanner', 'hideBanner', 'showInsert'),
  IOS: all('ios', 'showRewardAds', 'showBanner', 'hideBanner', 'showInsert', 'onCommentBtn'),
  MangoTV: VIDEO,
  ZFB: { showRewardAds: '## videoId ' },
  ZJTD: { ...VIDEO, ...all('tt', 'showBanner', 'hideBanner', 'showInsert'), destroyInsertAd: '## destroyInsertAd' },
};
