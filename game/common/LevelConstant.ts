// Constants of all levels: where their files lie, the events they send, and the sounds they share.

import { serverAt } from '../SdkConfig.ts';

/** The asset server's base address. It may stand elsewhere: set VITE_LEVEL_ASSETS when building. */
export const domain = serverAt(import.meta.env?.VITE_LEVEL_ASSETS ?? 'wb_webview/zoviv_level_asset_depository/');
/** Where one host takes the levels' scenes from, on the same server. */
export const MANGO_LEVELS = 'wb_webview/nurip/tt_morul/mangoTv/level/';
/** The asset server on a developer's own network, VITE_LEVEL_ASSETS_LOCAL. */
export const domain_local = serverAt(import.meta.env?.VITE_LEVEL_ASSETS_LOCAL ?? 'http://localhost:8080/');
/** The bundle that holds the levels' files while the game is reviewed. */
export const ASSET_LOCAL_BUNDLE = 'localLv';
/** Builds whose levels' files lie on another server bring those of the first levels along. The build says so. */
export const localLevels = { areThere: Boolean(import.meta.env?.VITE_LOCAL_LEVELS) };

/** The font of packages: their hosts read no others. A page has its own, see game/main.ts. */
export const FONT_URL = { TX: 'font/ttzhuncuyuanja.ttf' } as const;

export const LEVEL_EVENT = {
  GAME_HIDEBG: 'game_hidebg',
  GAME_SHOWBG: 'game_showbg',
  GAME_CHANGEBG: 'game_changebg',
  GAME_ASSET_DOWNDOWN_FAIL: 'game_asset_download_fail',
  REWARDVIDEO: 'rewardVideo',
  DEXO_OPEN_INPUTBOX: 'dexo_open_inputbox',
  DEXO_PAUSE_GAME: 'dexo_pause_game',
  DEXO_RESUME_GAME: 'dexo_resume_game',
  GAME_SHOWTIPBTN: 'game_showTipBtn',
  GAME_HIDETIPBTN: 'game_hideTipBtn',
  GAME_RESHOWTIPBTNVIDEOICON: 'game_reShowTipBtnVideoIcon',
} as const;

/** Sounds for `playRemoteSound`, without an extension. */
export const AUDIO_URL = {
  /** A tap. */
  CLICK: 'audio/common/click',
  /** A touch that does nothing, or not yet. */
  NUDGE: 'audio/common/nudge',
  /** A step done. */
  SUC: 'audio/common/done',
  /** A right answer. */
  RIGHT: 'audio/common/right',
  ERROR: 'audio/common/wrong',
  DANGER: 'audio/common/danger',
  JUMPSCARE: 'audio/common/jumpscare',
  SHUTTER_SOUND: 'audio/common/camera',
  DROP: 'audio/common/drop',
  BOX: 'audio/common/box',
  XIU: 'audio/common/zip',
  PAGE: 'audio/common/page',
  Door: 'audio/common/door',
  BOBO: 'audio/common/bubbles',
  SMOKE: 'audio/common/smoke',
  SCRATCH: 'audio/common/scratch',
  HIT: 'audio/common/hit',
  FIGHT: 'audio/common/fight',
  COLLISION: 'audio/common/crash',
  BOOM: 'audio/common/boom',
  GLASS_BREAK: 'audio/common/glass',
  PULLDOWN_WOOD: 'audio/common/planks',
  LIGHTNINGSTROKE: 'audio/common/thunder',
  GIRL_CRY: 'audio/common/girlCry',
} as const;
