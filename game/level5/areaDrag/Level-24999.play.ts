import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-24999.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'area_6'); // in winter?
  await deal(player, 1, [1, 2, 3, 4, 5]);
  await player.tap('laundry');
  await deal(player, 6, [8, 7, 6]);
};

/** A sixth thing in the socket: the whole house is dark. */
export const lose: Level = async player => {
  await deal(player, 1, [7, 5, 4, 3, 1]);
  await player.drag('gold6', 'area_2');
};
