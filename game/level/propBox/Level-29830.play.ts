/*
 * Plays the level by gestures alone: the win runs through the ten useful steps, the loss hands
 * over the wine.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29830.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  // A vain try first; the carrot must survive it for the next drag.
  await player.drag('binggun', 'bearSk');
  for (const thing of ['binggun', 'shitou', 'hua', 'yun', 'ni', 'lanzi'] as const) await player.drag(thing, 'mainRole');
  await player.hold('old_10');
  await player.drag('tuoxie', 'area_8');
  await player.swipe('phone', 'up');
  await player.tap('old_4');
  await player.doubleTap('old_9');
  await player.swipe('old_11', 'down');
};

export const lose: Level = player => player.drag('jiu', 'mainRole');
