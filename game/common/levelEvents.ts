import { events } from '../../engine/events.ts';

/** Events between levels and their host, with the arguments of each. */
interface LevelEvents {
  /** Won. The mark is still to come, and then "game_success2". */
  level_won: [];
  /** Won, or skipped for a video. */
  game_success2: [how?: 'skipped'];
  /** Lost. Whoever gives a way back may be revived. */
  levelFailEvent: [text: string, revive?: () => void];
  game_asset_download_fail: [];
  /** Asks for a video; the reward follows when it was watched to the end. */
  rewardVideo: [reward: () => void, name: string];
  dexo_pause_game: [];
  dexo_resume_game: [];
  game_showbg: [];
  game_hidebg: [];
  level_showTip: [text: string];
  /** The player's mistake, for the popup after a loss. */
  level_setFailTips: [text: string];
  /** A step is done, and perhaps the one that the last tip was about. */
  zc_tips_delete: [wasTold: boolean];
  onRestartBtn: [];
  onRestartBtn2: [];
  game_initLevel: [];
  game_restart: [];
}

interface Channel<Events extends Record<keyof Events, unknown[]>> {
  on<E extends keyof Events>(event: E, handler: (...args: Events[E]) => void, receiver?: unknown): void;
  off<E extends keyof Events>(event: E, handler?: (...args: Events[E]) => void, receiver?: unknown): void;
  emit<E extends keyof Events>(event: E, ...args: Events[E]): void;
}

/** The engine-wide channel, as levels use it. */
export const levelEvents: Channel<LevelEvents> = events;
