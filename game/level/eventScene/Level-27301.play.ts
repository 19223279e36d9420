/*
 * Fetches the doll, hands out doll and scissors, then puts the pirates to bed in the order of the
 * hammocks.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27301.scene.ts';

/** By the numbers of their hammocks. */
const PIRATES = [
  'captain',
  'cook',
  'gunner',
  'ship',
  'beard',
  'beauty',
  'thief',
  'mermaid',
  'doctor',
  'strong',
] as const;

export const win: Play<typeof scene> = async player => {
  await player.hold('cupboard');
  await player.drag('dollBox', 'captain');
  await player.drag('scissorsBox', 'beard');
  for (const [i, pirate] of PIRATES.entries()) {
    // Index 0 means right1 and place0; whoever already lies right stays put.
    if (!player.sees(`right${i + 1}`)) await player.drag(pirate, `place${i}`);
    await player.wait(0.6);
  }
};
