/*
 * Plays the level by gestures: the win does steps 1 to 9 in order, the loss gives the boss the
 * money.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29887.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('shouji', 'yuangong');
  for (const thing of ['shouji', 'hua'] as const) await player.drag(thing, 'mainRole');
  await player.tap('old_3');
  await player.drag('huatong', 'yuangong');
  await player.doubleTap('old_5');
  await player.swipe('old_6', 'down');
  // The dryer lies behind this drawer, so it has to be open before the next drag.
  await player.swipe('chouti', 'down');
  await player.drag('chuifeng', 'yuangong');
  await player.hold('old_8');
  await player.drag('laoshu', 'mainRole');
};

export const lose: Level = player => player.drag('qian', 'mainRole');
