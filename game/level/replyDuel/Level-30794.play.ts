import type { Play } from '../../../player/player.ts';
import type scene from './Level-30794.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function goesOn(player: Player, from: number) {
  for (let step = from; step <= 5; step++) await player.tap('c1');
}

export const win: Level = player => goesOn(player, 1);

/** After three wrong words nothing helps any more. */
export const lose: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c2');
  await goesOn(player, 4);
  await player.revive();
  await goesOn(player, 3);
};
