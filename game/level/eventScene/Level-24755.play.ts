import type { Play } from '../../../player/player.ts';
import type scene from './Level-24755.scene.ts';

type Level = Play<typeof scene>;

const answers =
  (from: number): Level =>
  async player => {
    for (let step = from; step <= 7; step++) await player.tap('c1');
  };

/** One wrong answer costs a heart, and the question comes again. */
export const win: Level = async player => {
  await player.tap('c2');
  await answers(1)(player);
};

export const lose: Level = async player => {
  await player.tap('c1');
  for (let hearts = 3; hearts > 0; hearts--) await player.tap('c3');
  await player.revive();
  await answers(2)(player);
};
