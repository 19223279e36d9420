import type { Play } from '../../../player/player.ts';
import type scene from './Level-29503.scene.ts';

type Level = Play<typeof scene>;

/** Seven messages, and one that stays unanswered. */
export const win: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap('c1');
  await player.drag('yi', 'chat');
  await player.drag('yi', 'nv');
};

/** One message left on read, and he doesn't get as far as the dress. */
export const lose: Level = async player => {
  await player.tap('c2');
  for (let step = 2; step <= 8; step++) await player.tap('c1');
};
