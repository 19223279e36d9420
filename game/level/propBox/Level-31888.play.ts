import type { Play } from '../../../player/player.ts';
import type scene from './Level-31888.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_2', 'area_dog'); // costs a try
  for (const id of [10, 1, 3, 6, 7, 8] as const) await player.drag(`propBox_${id}`, 'area_role');
  for (const id of [2, 5] as const) await player.drag(`propBox_${id}`, 'area_boy');
  await player.drag('propBox_4', 'area_dog');
  await player.tap('clickBox_9');
};

/** Air is pumped into a tyre with a hole. */
export const lose: Level = async player => {
  await player.drag('propBox_1', 'area_role');
  await player.revive();
  await win(player);
};

/** Nothing on the shelves is for the dog. */
export const loseTries: Level = async player => {
  for (let i = 0; i < 10; i++) await player.drag('propBox_2', 'area_dog');
  await player.revive();
  await win(player);
};
