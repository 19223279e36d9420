import type { Play } from '../../../player/player.ts';
import type scene from './Level-30981.scene.ts';
import { dealFromHeap } from './tray.play.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('chao', 'cha');
  await player.doubleTap('dong');
  await dealFromHeap(player, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]);
};
