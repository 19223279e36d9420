/*
 * Double-taps the door first, because step 1 lies behind it, then takes steps 1 to 19 in order.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-30142.scene.ts';

export const { win } = finalDoorPlays<typeof scene>(
  p => p.doubleTap('men'),
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  8,
  9,
  10,
  11,
  12,
  13,
  14,
  15,
  16,
  17,
  18,
  19,
);
