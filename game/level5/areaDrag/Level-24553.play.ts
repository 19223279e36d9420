import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-24553.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'area_7'); // no lamp is new enough for a wire that is being eaten
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7]);
  await player.swipe('poster', 'down');
  await deal(player, 8, [8]);
};

/** The landlord sees what has become of his room. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_9');
};
