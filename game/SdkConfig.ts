// What a build is made for, and the numbers that the game's rules share.

import { msg } from './services/messages.ts';

/** One code for many hosts; the editions of a host differ in their rules and their look. */
const TARGETS = [
  'DEV',
  'H5_NO_ADS',
  'H5_NO_ADS_AUTO',
  'H5_NO_ADS_ANDROID',
  'H5_NO_ADS_pamor',
  'H5_NO_ADS_gevit',
  'H5_NO_ADS_hosun',
  'H5_NO_ADS_ribek',
  'H5_NO_ADS_tavelo',
  'H5_NO_ADS_morul',
  'H5_NO_ADS_morul_clean',
  'H5_NO_ADS_fenik_clean',
  'H5_NO_ADS_dasop',
  'H5_NO_ADS_lirum',
  'H5_NO_ADS_kepla',
  'H5_zuiyou',
  'IOS',
  'IOS_HW',
  'ANDROID',
  'ANDROID_TAPTAP',
  'ANDROID_HYKB',
  'ANDROID_MMY',
  'ANDROID_HW',
  'ANDROID_OPPO',
  'ANDROID_VIVO',
  'ANDROID_233',
  'ANDROID_4399',
  'ANDROID_XIAOMI',
  'ANDROID_HUAWEI',
  'ANDROID_morul',
  'ANDROID_taptap_morul',
  'ZJTD',
  'ZJTD_morul',
  'ZJTD_dasop',
  'ZJTD_lirum',
  'ZJTD_kepla',
  'ZJTD_pamor',
  'WX',
  'WX_sunoba',
  'VIVO',
  'OPPO',
  'QQ',
  'KS',
  'KS_vemo',
  'KS_halutemiro',
  'KS_pibu',
  'KS_tomek',
  'KS_ruvi',
  'KS_pamor',
  'KS_lirum',
  'KS_bemol',
  'KS_sarevin',
  'KS_morul',
  'KS_lotak',
  'KS_nurip',
  'KS_dasop',
  'KS_sunoba',
  'KS_kovem',
  'KS_pelar',
  'KS_modix',
  'KS_ferano',
  'KS_tusol',
  'KS_rimek',
  'KS_belox',
  'KS_quram',
  'WX_fenik',
  'WX_262mep',
  'HUAWEI',
  'ZFB',
  'Bilibili',
  'Bilibili_sunoba',
  'MangoTV',
] as const;

export type Target = (typeof TARGETS)[number];

/** Numbers by name and names by number. */
export const PLATFORM = Object.fromEntries(
  TARGETS.flatMap((name, value) => [
    [name, value],
    [value, name],
  ]),
) as Readonly<Record<Target, number>> & Readonly<Record<number, Target>>;

/** The web page without advertisements that has everything: home, stories, all kinds of levels. */
const USUAL_TARGET: Target = 'H5_NO_ADS_lirum';

/** Set VITE_TARGET when building for somebody else. */
const named = import.meta.env?.VITE_TARGET as Target | undefined;
if (named && !TARGETS.includes(named)) throw new Error(`VITE_TARGET is "${named}", which is no build target`);

let target: number = PLATFORM[named || USUAL_TARGET];

/** Tests play the game as other builds. */
export function buildFor(name: Target = named || USUAL_TARGET): void {
  target = PLATFORM[name];
}

export const isTarget = (...names: readonly Target[]): boolean => names.includes(PLATFORM[target]!);

/** Not inside an app of somebody else's. */
export const isWebPage = (): boolean => /^(DEV|H5)/.test(PLATFORM[target]!);

/** What the game's servers know this build by. An iOS shell tells a version of its own. */
export const build = {
  appName: (import.meta.env?.VITE_APP_NAME ?? 'vazever') as string,
  version: (import.meta.env?.VITE_APP_VERSION ?? '1.0.0') as string,
};

/** Web pages that never ask for an advertisement and keep the console to themselves. */
export const isAdFree = (): boolean =>
  isTarget('H5_NO_ADS', 'H5_NO_ADS_kepla', 'H5_NO_ADS_morul', 'H5_NO_ADS_morul_clean', 'H5_NO_ADS_fenik_clean');

/** Builds that share the newer rules: a first start in the first level, the special mode, other steps to unlock. */
const NEWER_RULES: readonly Target[] = [
  'ZJTD_morul',
  'WX_sunoba',
  'ANDROID_morul',
  'ANDROID_taptap_morul',
  'MangoTV',
  'ZJTD_kepla',
  'ZJTD_pamor',
  'KS_sarevin',
  'KS_sunoba',
  'KS_dasop',
  'ZJTD_dasop',
  'WX_fenik',
  'WX_262mep',
  'KS_tusol',
  'KS_rimek',
  'KS_belox',
  'KS_quram',
  'IOS_HW',
  'IOS',
];
export const hasNewerRules = (): boolean => isTarget(...NEWER_RULES);
export const isKS = (): boolean => PLATFORM[target]!.startsWith('KS');
export const isZJTD = (): boolean => isTarget('ZJTD', 'ZJTD_morul', 'ZJTD_pamor', 'ZJTD_dasop', 'ZJTD_kepla');
export const isBilibili = (): boolean => isTarget('Bilibili', 'Bilibili_sunoba');

const HOUR = 3600;

/** The special mode. Inside it only levels that were opened one by one can be played. */
export const MODE_BY_VIDEOS = 6;

/** What a player can keep for later: tips, and keys to levels. */
const propId = { tip: 1, unlock: 2 } as const;

/** What a host knows the game by. */
export interface HostRecord {
  readonly bms_name?: string;
  readonly bms_version?: string;
  readonly appid?: string;
  readonly rewardId?: string;
  readonly bannerId?: string;
  readonly insertId?: string;
  readonly nativeAdId?: string;
  readonly shushuId?: string;
  readonly shareId?: string;
  readonly content_id?: readonly string[];
  readonly appKey?: string;
  /** The number under which the authorities know the game there. */
  readonly filing?: string;
}

/** VITE_HOST_IDS holds the ids that hosts gave to the game: a JSON record by build target. */
const projectConst: Readonly<Partial<Record<Target, HostRecord>>> = JSON.parse(import.meta.env?.VITE_HOST_IDS || '{}');

export const MyConstans = {
  PLATFORM,
  msg,
  getCustomPlatform: (): number => target,
  projectName: 'zoviv',
  /** Rewards come without a video, and there are no banners. */
  noAds: false,

  TaskKind: { inGame: 1, mainLv: 2, build: 3 },
  flyGoldKind: { gold: 1 },
  propId,

  /** While a store looks at the game, this many levels are played in a circle. */
  num_offlineMaxCount: 10,
  /** Videos, shares and the like until all levels are open for a while. */
  num_allUnlockLvCount: 5,
  num_allUnlockLvCount_morul: 3,
  num_allUnlockLvAllTime: 24 * HOUR,
  num_freeUnlockLvAllTime: HOUR,
  num_inviteUnlockLvMaxTime: 72 * HOUR,
  /** Seconds for a video when the time is up. */
  num_addTime: 30,

  /** By step: how many more friends must come, and how many steps towards all levels that pays. */
  inviteDataList: {
    1: { people: 3, count: 1 },
    2: { people: 3, count: 2 },
    3: { people: 5, count: 2 },
    4: { people: 5, count: 3 },
  } as Readonly<Record<number, { readonly people: number; readonly count: number }>>,
  /** By day. "unlockTime" opens all levels for some hours, on the third and the seventh day only. */
  signInList: {
    1: { propId: propId.unlock, count: 1 },
    2: { propId: propId.tip, count: 1 },
    3: { propId: 'unlockTime', count: 1 },
    4: { propId: propId.unlock, count: 1 },
    5: { propId: propId.tip, count: 2 },
    6: { propId: propId.unlock, count: 2 },
    7: { propId: 'unlockTime', count: 1 },
  } as Readonly<Record<number, { readonly propId: number | 'unlockTime'; readonly count: number }>>,
  /** VITE_GIFT_CODES holds the codes that players may enter, with commas between them. */
  ExchangeList: { morul: (import.meta.env?.VITE_GIFT_CODES ?? '').split(',').filter(Boolean) as string[] },
  /** Kinds of levels that ask first whether the player dares. */
  warnLeveTips: [MODE_BY_VIDEOS] as readonly unknown[],
  projectConst,
} as const;
