import type { Play } from '../../../player/player.ts';
import type scene from './Level-30882.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const part of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** The pliers come before the syringe, and come again. */
export const lose: Level = async player => {
  await player.drag('item1', 'area_1');
  for (let i = 0; i < 3; i++) await player.drag('item4', 'area_4');
  await player.revive();
  for (const part of [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const) await player.drag(`item${part}`, `area_${part}`);
};
