import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-27033.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('phone', 'area_3'); // she is still young, and nobody is missing
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8, 9]);
  await player.drag('phone', 'area_10');
};
