import type { Play } from '../../../player/player.ts';
import { matchCoins } from './fallingStones.play.ts';
import type scene from './Level-29886.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.wait(5);
  await matchCoins(player, 70);
};

/** Nobody does anything, and the roof comes down. */
export const lose: Level = player => player.wait(125);
