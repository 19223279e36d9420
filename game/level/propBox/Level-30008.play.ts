import type { Play } from '../../../player/player.ts';
import type scene from './Level-30008.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_1', 'area_3');
  await player.swipe('slideBox_drawer', 'down');
  for (const id of [1, 2, 4, 5, 6] as const) await player.drag(`propBox_${id}`, 'area_role');
  for (const id of [3, 7, 8] as const) await player.drag(`propBox_${id}`, `area_${id}`);
  await player.swipe('slideBox_9', 'left');
};

/** Each of the three is refused once. */
const losing =
  (box: 'propBox_10' | 'propBox_11' | 'propBox_12', place: 'area_3' | 'area_role'): Level =>
  async player => {
    for (let i = 0; i < 2; i++) await player.drag(box, place);
    await player.revive();
    await win(player);
  };
export const lose = losing('propBox_11', 'area_role');
export const dizzy = losing('propBox_10', 'area_3');
export const dirty = losing('propBox_12', 'area_role');
