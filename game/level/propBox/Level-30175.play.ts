/*
 * Plays the level by its controls as a script: win works through drags, swipes and taps in a fixed
 * order, awaiting each move before the next, while lose is one single drag.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30175.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('muyulu', 'thiefSk');
  for (const thing of ['muyulu', 'huazhuang', 'yupao'] as const) await player.drag(thing, 'mainRole');
  await player.swipe('lou', 'up');
  await player.tap('old_4');
  await player.swipe('old_2', 'up');
  await player.swipe('old_3', 'up');
  await player.tap('old_5');
  await player.drag('zhi', 'area_6');
  await player.doubleTap('old_7');
  await player.drag('chuizi', 'area_10');
  await player.drag('tuoba', 'area_11');
};

export const lose: Level = player => player.drag('shuibei', 'area_12');
