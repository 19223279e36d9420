/*
 * Both runs hand out butter with deal and then swipe shafa to the right; ten pieces carry it
 * through, three leave it stuck.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28856.scene.ts';
import { deal } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  await player.swipe('shafa', 'right');
};

/** Without butter everywhere it gets stuck for good. */
export const lose: Level = async player => {
  await deal(player, 1, [1, 2, 3]);
  await player.swipe('shafa', 'right');
};
