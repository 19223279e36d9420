import type { Play } from '../../../player/player.ts';
import type scene from './Level-23168.scene.ts';

type Level = Play<typeof scene>;

const sing =
  (from: number): Level =>
  async player => {
    for (let step = from; step <= 13; step++) await player.tap('c1');
  };

/** After a wrong line the other one goes on. */
export const win: Level = async player => {
  await player.tap('c2');
  await sing(2)(player);
};

export const lose: Level = async player => {
  for (let hearts = 3; hearts > 0; hearts--) await player.tap('c3');
};
