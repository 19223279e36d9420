/*
 * Plays the level to its win; bowl 13 must lie before the fan when old_10 is tapped, which does
 * step 10.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29981.scene.ts';

export const { win } = finalDoorPlays<typeof scene>(
  p => p.drag('gutou', 'gou'),
  1,
  p => p.swipe('longtou', 'up'),
  2,
  p => p.drag('chuizi', 'liefeng'),
  3,
  4,
  5,
  p => p.doubleTap('chuang'),
  6,
  7,
  8,
  p => p.doubleTap('men'),
  9,
  13,
  p => p.tap('old_10'),
  p => p.doubleTap('xiyiji'),
  11,
  12,
);
