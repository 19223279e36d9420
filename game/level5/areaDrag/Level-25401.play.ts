import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-25401.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'area_11'); // she never eats before the others
  await deal(player, 1, [5, 4, 3, 2, 9, 1]);
  for (const [i, area] of ([6, 7, 8, 10, 11] as const).entries()) await player.drag(`more${i + 1}`, `area_${area}`);
};

/** Nothing that grandma has made goes into the bin. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_12');
};
