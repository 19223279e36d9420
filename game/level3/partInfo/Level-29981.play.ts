import type { Play } from '../../../player/player.ts';
import type scene from './Level-29981.scene.ts';
import { dealFromHeap } from './tray.play.ts';

export const win: Play<typeof scene> = async player => {
  await player.swipe('chuang', 'left');
  await dealFromHeap(player, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
};
