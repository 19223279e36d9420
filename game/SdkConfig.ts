// The target of a build, and the numbers that the game's rules share.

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

/** A server's address as paths go behind it, whether or not the setting ends in "/". */
export const serverAt = (setting: string | undefined): string => (setting ?? '').replace(/[^/]$/, '$&/');

/** Set VITE_TARGET when building for somebody else. */
const named = import.meta.env?.VITE_TARGET as Target | undefined;
if (named && !TARGETS.includes(named)) throw new Error(`VITE_TARGET is "${named}", which is no build target`);

let target: number = PLATFORM[named || USUAL_TARGET];

/** Tests play the game as other builds. */
export function buildFor(name: Target = named || USUAL_TARGET): void {
  target = PLATFORM[name];
}

export const targetName = (): Target => PLATFORM[target]!;

/** Names of this build for the game's servers. An iOS shell tells a version of its own. */
export const build = {
  BMS_APP_NAME: (import.meta.env?.VITE_APP_NAME ?? 'vazever') as string,
  BMS_VERSION: (import.meta.env?.VITE_APP_VERSION ?? '1.0.0') as string,
};

/** A host's own name and all its editions. */
const allOf = (...hosts: readonly string[]): readonly Target[] =>
  TARGETS.filter(name => hosts.some(host => name === host || name.startsWith(`${host}_`)));

type EditionOf<Host extends string, Name = Target> = Name extends `${Host}_${infer Edition}` ? Edition : never;
const editions = <Host extends string>(host: Host, ...names: readonly EditionOf<Host>[]): readonly Target[] =>
  names.map(name => `${host}_${name}` as Target);

const KS = allOf('KS');
/** One edition goes its own ways. */
const ZJTD = allOf('ZJTD').filter(name => name !== 'ZJTD_lirum');
/** Other steps towards all levels, the special mode, advertisements after some wins. */
const NEWER_RULES: readonly Target[] = [
  ...editions('ZJTD', 'morul', 'kepla', 'pamor', 'dasop'),
  ...editions('KS', 'sarevin', 'sunoba', 'dasop', 'tusol', 'rimek', 'belox', 'quram'),
  ...editions('WX', 'sunoba', 'fenik', '262mep'),
  ...editions('ANDROID', 'morul', 'taptap_morul'),
  ...allOf('IOS', 'MangoTV'),
];

const LEVELS_FIRST: readonly Target[] = [
  ...editions('ZJTD', 'morul', 'lirum', 'kepla', 'dasop', 'pamor'),
  ...editions('KS', 'sarevin', 'tusol', 'rimek', 'belox', 'quram'),
  ...editions('KS', 'lirum', 'dasop', 'tomek', 'pibu', 'pamor', 'sunoba'),
  ...editions('WX', 'fenik', '262mep', 'sunoba'),
  ...allOf('Bilibili'),
];

/** Differences between builds, and who has them. Ask with `has`. */
const FEATURES = {
  // ---- how the game is played
  newerRules: NEWER_RULES,
  /** Players furnish a home. */
  home: [
    ...KS,
    ...editions('ZJTD', 'morul', 'pamor', 'lirum', 'kepla'),
    ...editions('WX', 'sunoba', 'fenik', '262mep'),
    ...editions('ANDROID', 'morul', 'taptap_morul'),
    ...allOf('IOS', 'MangoTV'),
    ...editions('H5_NO_ADS', 'morul', 'morul_clean', 'fenik_clean', 'lirum', 'kepla'),
  ],
  /** The first start leads into a level and not to the list. */
  startsInLevel: [...NEWER_RULES, ...KS, 'ZJTD_lirum', 'ZJTD_kepla'],
  /** The main line has three orders to draw from; elsewhere there are seven lists. */
  threeOrders: [
    ...NEWER_RULES,
    ...KS,
    ...allOf('Bilibili'),
    'ZJTD_lirum',
    ...editions('H5_NO_ADS', 'morul', 'morul_clean', 'fenik_clean', 'lirum', 'kepla'),
  ],
  /** Players choose how levels end, and which ones come again. */
  ownRules: ['H5_NO_ADS', 'H5_NO_ADS_kepla', 'H5_NO_ADS_morul'],
  /** Mode 5 has its own music. */
  musicOfMode5: ['H5_NO_ADS_morul'],
  /** A button of the list leafs on by ten pages. */
  tenPages: ['ZJTD_morul'],
  giftCodes: ['ZJTD_morul'],
  /** All levels cannot be opened at once. */
  opensOneByOne: ['WX'],

  // ---- advertisements
  /** Never asks for one, and keeps the console to itself. */
  adFree: ['H5_NO_ADS', ...editions('H5_NO_ADS', 'kepla', 'morul', 'morul_clean', 'fenik_clean')],
  /** Rewards cost no video, and no sign promises one. */
  freeRewards: allOf('H5_NO_ADS'),
  /** A video may be worth several rewards. */
  multipleRewards: KS,
  interstitialAfterWins: [...NEWER_RULES, 'ANDROID_233', 'HUAWEI'],
  interstitialAfterEachWin: ['ANDROID_233'],
  /** The operations server says how long the player is left alone after an interstitial, or whether he is for three minutes. */
  pauseBySeconds: ['ANDROID_233'],
  pauseBySwitch: ['ANDROID'],
  bannerUnderPopups: ['ZFB'],
  bannerFeeds: ['ANDROID_XIAOMI'],

  // ---- friends and gifts
  invites: [...ZJTD, ...KS],
  /** Films of won levels can be shared, and friends asked for help. */
  films: [...ZJTD, ...KS],
  /** Friends who are told of the game are worth a step towards all levels. */
  sharesForSteps: [...ZJTD, ...KS, ...editions('WX', 'sunoba', 'fenik', '262mep'), 'DEV', 'QQ'],
  asksFriends: KS,
  /** All invitations have the same number. */
  oneInvitation: KS,
  sideBarTask: ZJTD,
  shortcutButton: ZJTD,
  sideBarButton: ['KS_rimek', 'KS_sunoba'],
  sideBarGiftEachDay: allOf('Bilibili'),
  rating: ['ANDROID_HW', 'IOS_HW'],

  // ---- who knows the player
  /** Playing needs a login. */
  login: ['HUAWEI'],
  privacyButton: ['HUAWEI'],
  /** The maker's agreement is a part of the host's own. */
  hostsAgreement: ['HUAWEI'],
  plainConsent: ['QQ'],
  privacyByApp: editions('ANDROID', 'VIVO', 'OPPO', 'XIAOMI', '4399', 'HUAWEI'),
  privacyByPopup: ['OPPO', 'QQ', 'VIVO', 'HUAWEI'],
  /** The game-data server keeps the progress and tells the day. */
  servedProgress: ['ZJTD_morul'],
  /** The app keeps the progress. */
  progressInApp: ['IOS'],
  /** The app tells its version, and the operations server is asked only then. */
  versionFromApp: ['IOS', 'IOS_HW'],
  cipheredLaunch: ['IOS'],
  tracksCampaigns: ['IOS'],
  countsByAndroid: ['ANDROID'],
  countsByIOS: ['IOS'],
  /** Counters of levels have one name, and say which level they mean. */
  oneCounterForLevels: ['ANDROID_HW'],
  tellsStartTime: [...ZJTD, ...allOf('Bilibili')],

  // ---- how the game comes to the player
  /** Not inside an app of somebody else's. */
  webPage: allOf('DEV', 'H5'),
  /** The code of the screens comes apart, before anything else. */
  screensApart: allOf('WX', 'ZJTD', 'KS', 'QQ', 'HUAWEI'),
  /** So does that of the levels: a new player waits for all of it before the first level, … */
  levelsFirst: LEVELS_FIRST,
  /** … or plays meanwhile. */
  levelsMeanwhile: ['DEV', 'HUAWEI', 'WX', 'ZJTD', ...KS.filter(name => !LEVELS_FIRST.includes(name))],
  levelsByServer: ['MangoTV'],

  // ---- looks
  /** The host's own buttons lie in the corner. */
  hostsCorner: KS,
  mangosCorner: ['MangoTV'],
  logo_morul: [
    'ZJTD_morul',
    ...editions('ANDROID', 'morul', 'taptap_morul'),
    ...allOf('IOS'),
    ...editions('H5_NO_ADS', 'morul', 'morul_clean'),
  ],
  logo_sunoba: ['WX_sunoba'],
  logo_kepla: ['ZJTD_kepla'],
  smallLogo: ['ZJTD'],
  sideBarOfRimek: ['KS_rimek'],
} satisfies Readonly<Record<string, readonly Target[]>>;

/** Whether this build has something, or another one. */
export const has = (feature: keyof typeof FEATURES, name = targetName()): boolean =>
  (FEATURES[feature] as readonly Target[]).includes(name);

const HOUR = 3600;

/** The special mode. Inside it only levels that were opened one by one can be played. */
export const MODE_BY_VIDEOS = 6;

/** Things that a player can keep for later: tips, and keys to levels. */
const propId = { tip: 1, unlock: 2 } as const;

/** The game's record at a host. */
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
  ExchangeList: {
    morul: String(import.meta.env?.VITE_GIFT_CODES ?? '')
      .split(/\s*,\s*/)
      .filter(Boolean),
  },
  /** Kinds of levels that ask first whether the player dares. */
  warnLeveTips: [MODE_BY_VIDEOS] as readonly unknown[],
  projectConst,
} as const;
