/*
 * Gives the winning moves for the noodle level in order: numbers are steps of the scene, and
 * functions are gestures that uncover whoever the next step feeds.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-30218.scene.ts';

/**
 * The newspaper has to come down before the clock is dragged, because the scene sets the clock
 * `after: 'baozhi'`, and step 5 waits behind the clock.
 */
export const { win } = finalDoorPlays<typeof scene>(
  1,
  2,
  p => p.doubleTap('shouji'),
  3,
  p => p.doubleTap('mianmo'),
  4,
  p => p.swipe('baozhi', 'down'),
  p => p.drag('naozhong', 'jiujiu'),
  5,
  p => p.doubleTap('erji'),
  6,
  7,
  8,
  p => p.doubleTap('zhixiang'),
  9,
  p => p.doubleTap('lian'),
  10,
  p => p.doubleTap('yigui'),
  11,
  p => p.swipe('chuang', 'right'),
  12,
);
