import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-24646.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'area_9'); // she doesn't wait for money
  await player.drag('hour1', 'area_1');
  await deal(player, 1, [1, 2, 3, 4, 5]);
  for (const [i, area] of ([6, 7, 8, 9] as const).entries()) await player.drag(`hour${i + 1}`, `area_${area}`);
};
