import type { Play } from '../../../player/player.ts';
import type scene from './Level-31049.scene.ts';
import { pickAll } from './pickTiles.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => pickAll(player, 14);

/** The honey has made no noise at all. */
export const lose: Level = async player => {
  for (let i = 0; i < 5; i++) await player.tap('tile16');
  await player.revive();
  await win(player);
};
