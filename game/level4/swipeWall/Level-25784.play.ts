import type { Play } from '../../../player/player.ts';
import { dealFromHeap } from '../../level3/partInfo/tray.play.ts';
import type scene from './Level-25784.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('doorBox', 'left');
  await player.doubleTap('windowBox');
  await dealFromHeap(player, [1, 1, 2, 2, 3, 3, 4, 4, 5, 6, 7, 8, 9, 10]);
};

/** Grandmother comes back before anything is ready. */
export const lose: Level = async player => {
  for (let i = 0; i < 3; i++) await player.drag('gold14', 'area_10');
  await player.revive();
  await win(player);
};
