import type { Play } from '../../../player/player.ts';
import type scene from './Level-30283.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_2', 'area_dog');
  await player.doubleTap('doubleBox_wardrobe');
  await player.swipe('slideBox_drawer', 'down');
  await player.swipe('slideBox_curtain', 'left');
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const) await player.drag(`propBox_${id}`, 'area_role');
};
