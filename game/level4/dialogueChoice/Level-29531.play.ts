import type { Play } from '../../../player/player.ts';
import type scene from './Level-29531.scene.ts';

type Level = Play<typeof scene>;

const answersFrom =
  (first: number): Level =>
  async player => {
    for (let step = first; step <= 5; step++) await player.tap('c1');
    await player.drag('c1', 'c2');
    await player.drag('c2', 'c3');
    await player.tap('c3');
  };

export const win = answersFrom(1);

/** After three wrong answers the end tells; then the third question is asked again, and nothing else was lost. */
export const lose: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c2');
  await answersFrom(4)(player);
  await player.revive();
  await answersFrom(3)(player);
};
