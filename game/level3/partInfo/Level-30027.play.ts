/*
 * Plays the level to its win by dragging the eight children to their jobs, one awaited move after
 * another, starting with the one on top of the heap.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30027.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('binggan', 'tan');
  await player.drag('huabi', 'ban');
  await player.drag('laba', 'che');
  await player.drag('jiandao', 'tree');
  await player.drag('chanzi', 'pai');
  await player.drag('wenhao', 'zei');
  await player.drag('luosidao', 'jiuche');
  await player.drag('huaban', 'baoguo');
};
