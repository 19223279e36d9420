import type { Play } from '../../../player/player.ts';
import type scene from './Level-29890.scene.ts';
import { dealFromHeap } from './tray.play.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('gold13', 'mainSk');
  await player.drag('gold13', 'area_12'); // the wardrobe is shut
  await player.doubleTap('doorBox');
  await player.doubleTap('closetDoorBox');
  await dealFromHeap(player, [1, 2, 3, 4, 5, 14, 6, 7, 8, 10, 11, 12, 13]);
  await player.drag('danceBox', 'danceNode');
};
