/*
 * Drives the food level to one win and two losses by dragging plates onto people.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25545.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // He doesn't use it up: food2 is still there for her below.
  await player.drag('food2', 'nan');
  for (const food of [1, 2, 3, 4, 5] as const) await player.drag(`food${food}`, 'mainRole');
};
export const lose: Level = player => player.drag('food8', 'mainRole');
/**
 * Two good bites first do not make up for a bad one.
 */
export const loseLater: Level = async player => {
  for (const food of [3, 1, 15] as const) await player.drag(`food${food}`, 'mainRole');
};
