import type { Play } from '../../../player/player.ts';
import { deal } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-26119.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await deal(player, 1, [1, 2, 3, 5, 6, 7]);
  await player.swipe('jingzi', 'left');
  await player.swipe('shuixiang', 'up');
  await deal(player, 7, [4, 8]);
};

export const lose: Level = async player => {
  await player.drag('gold1', 'area_9');
};
