import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-24646.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'grannySk'); // she doesn't wait for money
  await player.drag('hour1', 'area_1');
  await player.drag('gold1', 'busNode'); // it comes when it comes
  await deal(player, 1, [1, 2, 3, 4, 7]);
  for (const [i, area] of ([5, 6, 8] as const).entries()) await player.drag(`hour${i + 1}`, `area_${area}`);
  await player.drag('hour4', 'grannySk'); // she has enough of it
  await player.drag('hour4', 'area_9');
};
