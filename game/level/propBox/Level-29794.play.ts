/*
 * Plays one win. The gai numbered in UP and DOWN are swiped first, each in its own direction, and
 * then the things are tapped. Together the three lists hold 1 to 30, each number once.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29794.scene.ts';

const UP = [9, 12, 16] as const;
const DOWN = [13, 20, 25, 27, 30] as const;
const OPEN = [1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 14, 15, 17, 18, 19, 21, 22, 23, 24, 26, 28, 29] as const;

export const win: Play<typeof scene> = async player => {
  for (const id of UP) await player.swipe(`gai${id}`, 'up');
  for (const id of DOWN) await player.swipe(`gai${id}`, 'down');
  await player.swipe('old_1', 'left'); // takes it as well
  // slice(1) leaves out number 1, which the swipe has already dealt with, and so 1 must stay first
  // in OPEN.
  for (const id of [...OPEN.slice(1), ...UP, ...DOWN]) await player.tap(`old_${id}`);
};
