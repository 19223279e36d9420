/*
 * Gets the ruler from behind the door, gives it to the master, then seats everybody in desk order.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27302.scene.ts';

/** By the numbers of their desks. */
const SCHOOL = ['master', 'hungry', 'sleepy', 'love', 'cold', 'angry', 'crying', 'smug', 'sick', 'kiss'] as const;

export const win: Play<typeof scene> = async player => {
  // Comes first, as the ruler starts hidden.
  await player.hold('door');
  await player.drag('rulerBox', 'master');
  for (const [i, pupil] of SCHOOL.entries()) {
    if (!player.sees(`right${i + 1}`)) await player.drag(pupil, `place${i}`);
    await player.wait(0.6);
  }
};
