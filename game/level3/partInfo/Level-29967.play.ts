import type { Play } from '../../../player/player.ts';
import type scene from './Level-29967.scene.ts';
import { deal } from './tray.play.ts';

export const win: Play<typeof scene> = async player => {
  await player.doubleTap('hua6');
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
};
