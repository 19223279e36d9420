/*
 * Two scripted runs: `win` makes all fifteen picks, while `lose` taps one wrong tile until the
 * level is lost, revives and then wins.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28688.scene.ts';
import { pickAll } from './pickTiles.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => pickAll(player, 15);

/** Salt is not sweet. */
export const lose: Level = async player => {
  // Five taps match `loses.at` in the scene.
  for (let i = 0; i < 5; i++) await player.tap('tile16');
  await player.revive();
  await win(player);
};
