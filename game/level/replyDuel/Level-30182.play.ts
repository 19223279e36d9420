import type { Play } from '../../../player/player.ts';
import type scene from './Level-30182.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function goesOn(player: Player, from: number) {
  for (let step = from; step <= 5; step++) await player.tap('c1');
}

export const win: Level = player => goesOn(player, 1);

/** One wrong word is not forgotten. */
export const lose: Level = async player => {
  await player.tap('c2');
  await goesOn(player, 2);
};
