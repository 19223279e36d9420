/*
 * Plays the level once to a win and once to a loss; the win buys 5 before 4, 4 before 7, and
 * uncovers 8.
 */
import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-24992.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await deal(player, 1, [1, 2, 3, 5, 4, 6, 7]);
  await player.swipe('towel', 'down');
  await deal(player, 8, [8]);
};

/** He cuts what he can't see. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_9');
};
