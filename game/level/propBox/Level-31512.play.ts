/*
 * Plays the date to a win, with the towel refused along the way, and to a loss by one tap on the
 * mirror.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31512.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('maojin', 'mainRole'); // she is dry
  await player.doubleTap('huasha');
  // The pot's step dries her, so the towel is refused here and needs the second shower below.
  for (const thing of ['huapen', 'maojin', 'muyulu', 'youqi', 'ximian'] as const) await player.drag(thing, 'mainRole');
  await player.tap('old_5');
  await player.doubleTap('old_7');
  await player.swipe('gezi', 'left');
  await player.drag('mianmo', 'mainRole');
  await player.doubleTap('old_9');
  await player.doubleTap('huasha');
  await player.drag('maojin', 'mainRole');
};

export const lose: Level = player => player.tap('old_10');
