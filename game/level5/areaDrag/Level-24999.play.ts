import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-24999.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await deal(player, 1, [1, 2, 3, 4, 5, 8, 6, 7]);
};

/** A sixth thing in the socket: the whole house is dark. */
export const lose: Level = async player => {
  await deal(player, 1, [7, 6, 5, 4, 3]);
  await player.drag('gold6', 'area_2');
};
