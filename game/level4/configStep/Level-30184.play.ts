/*
 * Builds a winning and a losing play. The winning one moves the lid, the haystack and the boulder
 * just before the steps they block (7, 10 and 15) and leaves out 11, the trap on which the losing
 * one drops its first duck.
 */
import type { Play } from '../../../player/player.ts';
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-30184.scene.ts';

export const { win } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  p => p.drag('gai', 'jing'),
  7,
  8,
  9,
  p => p.swipe('caoduo', 'right'),
  10,
  12,
  13,
  14,
  p => p.doubleTap('shitou'),
  15,
  16,
);

/** Somebody works down there. */
export const lose: Play<typeof scene> = player => player.drag('gold1', 'area_11');
