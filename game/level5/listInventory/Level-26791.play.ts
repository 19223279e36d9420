import type { Play } from '../../../player/player.ts';
import type scene from './Level-26791.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const part of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const) await player.drag(`item${part}`, `area_${part}`);
};

/** It hurts when his wife twists an ear that is still awake. Twice he is spared. */
export const lose: Level = async player => {
  await player.drag('item1', 'area_1');
  for (let i = 0; i < 3; i++) await player.drag('item7', 'area_7');
  await player.revive();
  for (const part of [2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const) await player.drag(`item${part}`, `area_${part}`);
};
