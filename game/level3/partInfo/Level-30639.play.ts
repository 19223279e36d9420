import type { Play } from '../../../player/player.ts';
import type scene from './Level-30639.scene.ts';
import { dealFromHeap } from './tray.play.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('gold10', 'fridge');
  await player.drag('gold10', 'area_8'); // the television is off
  await player.doubleTap('carbinetBox');
  await player.doubleTap('tvBox');
  await player.swipe('doorBox', 'left');
  await player.swipe('windowBox', 'right');
  await dealFromHeap(player, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
};
