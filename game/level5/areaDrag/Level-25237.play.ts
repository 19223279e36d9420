import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-25237.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await deal(player, 1, [3, 1, 2, 4, 6]);
  await player.swipe('axe', 'left');
  await deal(player, 6, [8, 7, 5]);
};

/** With a better axe there is no tree left. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_9');
};
