import type { Play } from '../../../player/player.ts';
import type scene from './Level-30731.scene.ts';
import { dealFromHeap } from './tray.play.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('gold10', 'mast');
  await player.drag('gold10', 'area_7'); // the window is shut
  await player.swipe('carbinetBox', 'left');
  await player.doubleTap('tvBox');
  await player.swipe('doorBox', 'left');
  await player.swipe('windowBox', 'left');
  await player.hold('grassNode');
  await dealFromHeap(player, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
};
