import type { Play } from '../../../player/player.ts';
import type scene from './Level-30218.scene.ts';
import { deal } from './tray.play.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('baozhi', 'down');
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8]);
};
