/*
 * Plays the level by gestures: the win opens what hides things, then does the ten visits and the
 * extra step; the loss hands over an orange.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29946.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('tong', 'up');
  // A vain try; the burglar must leave the bone for the next drag.
  await player.drag('gutou', 'badSk');
  await player.drag('gutou', 'mainRole');
  await player.drag('shitou', 'area_2');
  await player.swipe('cao', 'left');
  await player.drag('qiaokeli', 'mainRole');
  await player.drag('huoji', 'area_10');
  await player.swipe('old_4', 'left');
  await player.drag('chuizi', 'area_5');
  await player.doubleTap('old_6');
  await player.hold('old_7');
  for (const thing of ['pai', 'hua', 'yizi'] as const) await player.drag(thing, 'mainRole');
};

export const lose: Level = player => player.drag('juzi', 'mainRole');
