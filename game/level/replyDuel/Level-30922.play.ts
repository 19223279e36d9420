import type { Play } from '../../../player/player.ts';
import type scene from './Level-30922.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function goesOn(player: Player, from: number) {
  for (let step = from; step <= 4; step++) await player.tap('c1');
}

export const win: Level = player => goesOn(player, 1);

/** One wrong word is not forgotten, and the way back leads to it. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c2');
  await goesOn(player, 3);
  await player.revive();
  await goesOn(player, 2);
};
