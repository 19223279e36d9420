import type { Play } from '../../../player/player.ts';
import type scene from './Level-25802.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap('c1');
  await player.tap('c1'); // costs a heart and changes nothing
  await player.swipe('action', 'up');
};

/** He comes for the bag while she still has hearts. */
export const lose: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap('c1');
};

/** She cries for help, three times, and he stands beside her. */
export const loseHearts: Level = async player => {
  for (let i = 0; i < 3; i++) await player.tap('c2');
};
