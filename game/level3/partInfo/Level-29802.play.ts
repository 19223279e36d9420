/*
 * Plays the matchmaking level once to a win and three times to a loss, each loss by giving a woman
 * something the groom likes. The win shows that steps need not follow their numbers: step 9 is
 * done before step 5.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29802.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_1', 'area_nv');
  // The phone is taken out early and handed over only after book, crutch and mask.
  await player.swipe('slideBox_9', 'up');
  for (const thing of ['propBox_2', 'propBox_3', 'propBox_4'] as const) await player.drag(thing, 'area_nv');
  await player.drag('propBox_9', 'area_nv');
  await player.swipe('slideBox_5', 'down');
  await player.drag('propBox_6', 'area_nv');
  await player.swipe('slideBox_7', 'up');
  await player.drag('propBox_7', 'area_nv');
  await player.drag('propBox_8', 'area_nan');
  await player.drag('touchBox_liandao', 'area_youzi');
  await player.drag('propBox_10', 'area_nv');
};

export const loseByMeal: Level = player => player.drag('propBox_11', 'area_nv');
export const loseByMushroom: Level = player => player.drag('propBox_8', 'area_nv');
export const loseByPomelo: Level = async player => {
  await player.drag('propBox_1', 'area_nv');
  await player.drag('propBox_13', 'area_nv');
};
