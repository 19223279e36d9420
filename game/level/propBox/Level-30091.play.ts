/*
 * Plays the level to its win. Cupboard, fridge, oven and crate are opened first, because dishes 2,
 * 7, 8, 10 and 16 are hidden until then; afterwards all sixteen go to the table by number.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-30091.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.doubleTap('doubleBox_cupboard');
  await player.doubleTap('doubleBox_fridge');
  await player.doubleTap('doubleBox_oven');
  await player.drag('axe', 'area_crate');
  for (let id = 1; id <= 16; id++) await player.drag(`propBox_${id}`, 'area_table');
};
