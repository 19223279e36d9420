/*
 * Plays the level to its win, clearing each hiding place before it taps the clue behind it.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25475.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.tap('door_close');
  await player.drag('caidui', [-150, 0]);
  await player.drag('mugun', [-150, 0]);
  await player.drag('rouchuang2', 'dog');
  await player.swipe('window_box', 'up');
  for (const clue of ['glasses', 'popcorn', 'stool', 'television', 'notes', 'tag', 'face'] as const) {
    await player.tap(clue);
  }
  // The eighth clue after the seven above, which is what brings out the sign.
  await player.tap('paper');
  await player.tap('paperWindow');
  await player.tap('sign');
};
