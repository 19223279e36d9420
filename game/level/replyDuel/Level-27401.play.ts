/*
 * Plays the hotel level with the first reply wherever a reply is right, and with the two deeds at
 * steps 5 and 7, once cleanly and once with a wrong second pick.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27401.scene.ts';

type Level = Play<typeof scene>;

const from =
  (first: number): Level =>
  async player => {
    for (let step = first; step <= 7; step++) {
      // Steps 5 and 7 have a deed in the scene, so a tap on a reply would not solve them.
      if (step === 5) await player.doubleTap('guaizhang');
      else if (step === 7) await player.drag('waimaibao', 'lajitong');
      else await player.tap('c1');
    }
  };

export const win = from(1);

/** The suitcase gets in, and it is not empty. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c3');
  // A wrong pick counts at the end, so the other five steps are still to be played.
  await from(3)(player);
};
