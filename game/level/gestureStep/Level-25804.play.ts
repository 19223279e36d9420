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

/** The sports car goes to her. The revive takes it back. */
export const lose: Level = async player => {
  await player.drag('move0', 'kc_ge');
  const given = await give(player, THINGS, '跑车');
  await player.revive();
  await give(player, THINGS - given);
};
