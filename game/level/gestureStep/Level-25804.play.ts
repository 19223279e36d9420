import type { Play } from '../../../player/player.ts';
import type scene from './Level-25804.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 10;
const give = giving('旧书 记账本 小推车 闹钟 种子');

/** The hamburger is not for her. */
export const win: Level = async player => {
  await player.drag('move0', 'kc_nv');
  await player.drag('move0', 'kc_ge');
  await give(player, THINGS);
};

/** The sports car goes to her. */
export const lose: Level = async player => {
  await player.drag('move0', 'kc_ge');
  await give(player, THINGS, '跑车');
};
