/*
 * Plays the sixteen steps in order and opens each closed piece just before the step that lies
 * behind it.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29980.scene.ts';

export const { win } = finalDoorPlays<typeof scene>(
  p => p.doubleTap('deng'),
  1,
  2,
  3,
  4,
  5,
  p => p.swipe('lianzi', 'down'),
  6,
  7,
  8,
  9,
  p => p.doubleTap('yigui'),
  10,
  p => p.doubleTap('zhixiang'),
  11,
  p => p.doubleTap('san'),
  12,
  p => p.doubleTap('xiangzi'),
  13,
  14,
  15,
  16,
);
