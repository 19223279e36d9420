import type { Play } from '../../../player/player.ts';
import type scene from './Level-30142.scene.ts';
import { deal } from './tray.play.ts';

export const win: Play<typeof scene> = async player => {
  await player.doubleTap('men');
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8]);
};
