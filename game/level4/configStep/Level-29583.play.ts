/*
 * Lists the moves that lead to the level's endings; curtain, bathroom door, safe and fridge are
 * opened before what they hide is used.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29583.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  p => p.doubleTap('lian'),
  3,
  4,
  5,
  6,
  7,
  p => p.swipe('yushimen', 'right'),
  14,
  p => p.drag('maojin', 'area_15'),
  8,
  9,
  10,
  11,
  12,
  p => p.swipe('baoxian', 'left'),
  13,
  p => p.swipe('bingxiang', 'left'),
  p => p.drag('hanbao', 'area_16'),
  17,
);
