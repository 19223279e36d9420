import type { Play } from '../../../player/player.ts';
import type scene from './Level-28388.scene.ts';
import { meetBySwapping } from './speedGate.play.ts';

type Level = Play<typeof scene>;

const runs = async (player: Parameters<Level>[0], from: number) => {
  for (let i = from; i <= 9; i++) await meetBySwapping(player, i === 9 ? 'both' : 'item1');
};

export const win: Level = player => runs(player, 1);

/** He puts on the running shoes, and takes the short cut as well. */
export const lose: Level = async player => {
  for (let i = 1; i <= 9; i++) await meetBySwapping(player, i === 2 || i === 7 ? 'item2' : i === 9 ? 'both' : 'item1');
  await player.revive();
  await runs(player, 2);
};
