import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-24805.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'oldSk'); // nothing is cooked yet
  await deal(player, 1, [3, 1, 2, 4, 5, 6, 7, 8]);
};

/** The one in gold only plays the part. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_9');
};
