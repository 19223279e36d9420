/*
 * Plays the level once to a win and once to a loss.
 */
import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-24647.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // Spot 6 uncovers 4, 4 unlocks 1 and 3, 1 unlocks 7, and 5 unlocks 8.
  await deal(player, 1, [6, 4, 1, 2, 3, 5, 7, 8]);
  await player.drag('suitcase', 'area_9');
};

/** He tries to pay. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_10');
};
