/*
 * Plays the level to its win and, separately, to its loss.
 */
import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-24991.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // Money is refused here and stays in the tray, since deal starts again from gold1.
  await player.drag('gold1', 'area_8');
  await deal(player, 1, [2, 4, 3, 1, 5, 6, 7]);
  await player.drag('bun', 'area_8');
};

/** One shark has friends. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_9');
};
