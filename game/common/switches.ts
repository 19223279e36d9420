// Switches that any room of the game may read: the shell and the hosts write here, levels obey. All that outlives a level is here.

import type { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import type { LevelAsset } from './level/names.ts';

const atStart = () => ({
  /** 0 keeps music from playing. */
  game_musicOpen: 1,
  /** 0 plays every sound without a tone. */
  game_audioOpen: 1,
  musicMute: false,
  effectMute: false,
  /** The levels' art comes from the local bundle and not from the asset server. */
  game_offlineLevel: false,
  /** The game runs in the preview of a level editor. */
  inEditor: false,
  /** Some levels go on after a wrong step where this is set. */
  isBrowser: true,
  /** The player wants a wrong step to lose at once, where a level knows how (走错就失败). */
  isStrict: false,

  /** Files of levels, by address without server and extension; sounds by the path that was asked for. */
  ZovivLevelBaseCaches: new Map<string, LevelAsset>(),
  /** How many levels need each of them now. */
  ZovivLevelBaseCachesDefs: new Map<string, number>(),
  /** Levels loaded since pictures and figures were last let go, and the same for sounds. */
  ZovivLevelBaseReleaseAssetC: 0,
  ZovivLevelBaseReleaseAudioC: 0,
  /** The level that was last counted for sounds. */
  ZovivLevelBaseReleaseAudioL: undefined as number | undefined,
  /** Lines that each level has told since the game was opened. */
  tales: new Map<number, Set<string>>(),

  /** The build target. */
  splashCustomPlatform: 0,
  /** When the game began to load, in milliseconds. */
  initGameTime: 0,
  /** The scene on which all screens stand, and how many children it had before the first one. */
  mainScene: undefined as Component | undefined,
  mainSceneInitChildCount: 0,
  gameViewInitChildCount: 0,
  /** The sign on buttons that cost a video, for levels that copy it. */
  game_videoIcon: undefined as Node | undefined,

  /** Settings from the operations server. */
  lauchConfig: undefined as Readonly<Record<string, unknown>> | undefined,
  level_showAutoBtn: undefined as unknown,

  /** A rewarded video or a share is on the screen. */
  level_gamePause: false,
  /** Covers of the host that lie over the game; see MyPlatform/cover.ts. */
  covers: new Set<object>(),
  /** Of the last interstitial and of the last banner that went away, in seconds. */
  lastInsertAdTime: 0,
  inGameShowBannerTime: 0,

  /** The player's id at the host, once it is known. */
  nopaTT_openidStr: undefined as string | undefined,
  /** The friend who invited this player, and the share that did it. */
  m_open_id: undefined as string | undefined,
  m_share_id: undefined as string | undefined,
  /** The game was opened from its shortcut on the desktop. */
  bilibili_canGetAddHome: 0,
  /** The game was opened from the host's side bar, and when that last happened, in milliseconds. */
  game_doInGameTask: 0,
  sideBarAt: 0,
  /** The card among the host's news that the game was opened from: its kind, and what it promised. */
  feed_game_scene: 0,
  feed_game_extra: '',
});

export const switches = atStart();

/** Names that the apps around the game read and set on the page itself. */
const OPEN_TO_APPS = [
  'splashCustomPlatform',
  'initGameTime',
  'game_musicOpen',
  'game_audioOpen',
  'lauchConfig',
  'level_showAutoBtn',
  'level_gamePause',
] as const;

export function openToApps(more: Readonly<Record<string, unknown>>): void {
  for (const name of OPEN_TO_APPS) {
    const set = (value: never) => void (switches[name] = value);
    Object.defineProperty(globalThis, name, { configurable: true, get: () => switches[name], set });
  }
  Object.assign(globalThis, more);
}

/** As if the game had just been opened. */
export function resetSwitches(): void {
  Object.assign(switches, atStart());
}
