/*
 * Plays the group photo to its win: the twelve faults of the four people are put right first, and
 * the camera comes last, since the level shows it only once twelve faults are completed.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29574.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('nv1_tou', 'down');
  await player.swipe('nv1_zuo', 'down');
  await player.drag('weijin', 'nv1');
  await player.drag('lian', 'nv2');
  await player.doubleTap('dudou');
  for (const arm of ['nv1_shou', 'nan2_shou'] as const) await player.swipe(arm, 'left');
  for (const arm of ['nan1_shou', 'nv2_shou', 'nan1_tou'] as const) await player.swipe(arm, 'right');
  await player.drag('tuimao', 'nan1');
  await player.drag('fen', 'nv2');
  await player.doubleTap('xiangji');
};
