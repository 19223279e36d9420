import type { Play } from '../../../player/player.ts';
import type scene from './Level-28618.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function goesOn(player: Player, from: number) {
  for (let step = from; step <= 4; step++) await player.tap('c1');
}

export const win: Level = player => goesOn(player, 1);

/** The first wrong word is the last one, until the question comes again. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c2');
  await player.revive();
  await goesOn(player, 2);
};
