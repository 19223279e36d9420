import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-25807.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await deal(player, 1, [1, 2, 3, 4, 6, 7, 8, 5]);
  await player.drag('guanjun', 'jia');
};

/** All of it for a hat that only exists in the game. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_10');
  await deal(player, 2, [1, 2, 3, 4, 6, 7, 8]);
};
