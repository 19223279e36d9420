/*
 * Two scripted runs past the eight visitors, both built from one function that plays rightly from
 * a given visitor to the last.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27088.scene.ts';

type Level = Play<typeof scene>;

const from =
  (first: number): Level =>
  async player => {
    for (let step = first; step <= 8; step++) {
      if (step === 3) await player.swipe('qunzi', 'up');
      else if (step === 4) await player.swipe('lalian', 'up');
      else if (step === 7) await player.hold('baobao', 1.8);
      else await player.tap('c1');
    }
  };

export const win = from(1);

/** The duck walks out, and nobody forgets it. */
export const lose: Level = async player => {
  await player.tap('c1');
  // Visitor 2 gets a wrong reply, yet the other six still have to be played.
  await player.tap('c2');
  await from(3)(player);
};
