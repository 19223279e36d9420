/*
 * Plays the level through twice, once to a win and once to a loss. The win awaits twelve gestures
 * in turn, so each begins only when the one before has resolved; the loss takes a single tap.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29768.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('old_1');
  await player.hold('old_2');
  await player.doubleTap('old_3');
  await player.drag('shuibei', 'area_4');
  await player.drag('laoshu', 'area_5');
  for (const thing of ['zipai', 'qianbao', 'youqi'] as const) await player.drag(thing, 'mainRole');
  await player.drag('chuizi', 'area_10');
  await player.doubleTap('old_8');
  await player.swipe('old_9', 'down');
  await player.drag('xie', 'area_13');
};

export const lose: Level = player => player.tap('old_12');
