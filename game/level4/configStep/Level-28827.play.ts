/*
 * Feeds finalDoorPlays the winning order of level 28827: hat before carton, carton before onion,
 * picture before safe, door last.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28827.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  8,
  p => p.swipe('old_9', 'down'),
  10,
  ['yangcong', 11],
  12,
  p => p.swipe('old_13', 'up'),
  14,
  15,
);
