/*
 * Scripts the way to the fridge, with nine things laid for the boy, and the shortest loss, where
 * he gets the bare fence.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29957.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_1', 'area_ma');
  await player.swipe('drawer', 'down');
  await player.swipe('tong', 'up');
  // This turns propBox_10 into propBox_8.
  await player.drag('teng', 'propBox_10');
  await player.drag('propBox_3', 'yanjiang'); // as good as giving it to him
  for (const id of [1, 2, 4, 5, 6, 7, 8, 9] as const) await player.drag(`propBox_${id}`, 'mainRole');
};

export const lose: Level = player => player.drag('propBox_10', 'mainRole');
