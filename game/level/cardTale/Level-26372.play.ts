/*
 * Plays level 26372 to its good end and to two bad ones. Each way begins with the tear, which
 * wakes the toilet, and then names one card per step in the order of the scene's steps.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-26372.scene.ts';

type Level = Play<typeof scene>;

const rest: Level = async player => {
  await player.drag('jiaoshui', 'cipian');
  for (const card of ['buhao', 'qingshui', 'xifu'] as const) await player.tap(card);
};

export const win: Level = async player => {
  await player.drag('lei', 'ren');
  for (const card of ['changtui', 'gebo', 'tou', 'jiafa'] as const) await player.tap(card);
  await rest(player);
};

/** … and without the paint. */
export const loseBlue: Level = async player => {
  await player.drag('lei', 'ren');
  for (const card of ['changtui', 'gebo', 'tou', 'jiafa'] as const) await player.tap(card);
  await player.drag('jiaoshui', 'cipian');
  for (const card of ['buhao', 'lanqi', 'xifu'] as const) await player.tap(card);
};

/** She would have liked him without the mop. */
export const lose: Level = async player => {
  // The wrong card does not end the level, so the remaining steps are still played before she sees
  // the result.
  await player.drag('lei', 'ren');
  for (const card of ['changtui', 'gebo', 'tou', 'tuoba'] as const) await player.tap(card);
  await rest(player);
};
