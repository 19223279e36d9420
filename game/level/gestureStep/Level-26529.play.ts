/*
 * Hands out the twelve dumbbells to win, opening each closed place just before its dumbbell is
 * due: a hold for wang, swipes for area10 and mouse, and a second hold for move12.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26529.scene.ts';

export const win: Play<typeof scene> = async player => {
  // Too early: step 12 waits for step 13, so this dumbbell is still free to go to area1 next.
  await player.drag('iron1', 'nver');
  await player.drag('iron1', 'area1');
  await player.drag('iron2', 'area2');
  await player.drag('iron3', 'spider');
  await player.drag('iron4', 'dog');
  await player.drag('iron5', 'mama');
  await player.drag('iron6', 'baby');
  await player.drag('iron7', 'vase');
  await player.drag('iron8', 'fish');
  await player.hold('longClick9', 2.1);
  await player.drag('iron9', 'wang');
  await player.swipe('LSlide10', 'left');
  await player.drag('iron10', 'area10');
  await player.swipe('DSlide11', 'down');
  await player.drag('iron11', 'mouse');
  await player.hold('longClick12', 2.1);
  await player.drag('move12', 'nver');
  await player.drag('iron12', 'nver');
};
