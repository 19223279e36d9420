/*
 * Plays the level through with scripted picks, one for each of its nine steps, to reach the win,
 * the loss and the loss after a revive.
 */
import type { Play } from '../../../player/player.ts';
import { choosing, take, type Way } from '../../level/flyingPanel/flyingPanel.play.ts';
import type scene from './Level-27494.scene.ts';

/**
 * Must follow the order of the steps in the scene; away and double are the gestures that open the
 * third choices.
 */
const WAYS: readonly Way[] = ['left', 'left', 'left', 'right', 'left', 'right', 'left', 'away', 'double'];

export const { win, lose } = choosing(WAYS);

/** A second revive leads no further than the first one. */
export const loseTwice: Play<typeof scene> = async player => {
  // Step 1 is right and step 2 is the first mistake, so the revive leads back to step 2.
  await take(player, 'left');
  for (const _ of WAYS.slice(1)) await take(player, 'right');
  await player.revive();
  await take(player, 'left');
  for (const _ of WAYS.slice(2)) await take(player, 'left');
  await player.revive();
  // The second round first fails at step 4, yet eight picks are needed again, from step 2 on.
  for (const way of WAYS.slice(1)) await take(player, way);
};
