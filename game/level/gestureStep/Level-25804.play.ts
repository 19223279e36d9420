import type { Play } from '../../../player/player.ts';
import type scene from './Level-25804.scene.ts';
import { giving } from './sorting.play.ts';

type Level = Play<typeof scene>;

const THINGS = 10;
const give = giving('旧书 敞篷车 大金表 大豪宅 万亩良田');

/** The hamburger is not for her. */
export const win: Level = async player => {
  await player.drag('move0', 'kc_nv');
  await player.drag('move0', 'kc_ge');
  await give(player, THINGS);
};

/** Water at that price goes to her. */
export const lose: Level = async player => {
  await player.drag('move0', 'kc_ge');
  await give(player, THINGS, '矿泉水');
};
