import type { Play } from '../../../player/player.ts';
import type scene from './Level-27454.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function give(player: Player, ...items: readonly number[]) {
  for (const item of items) await player.drag(`${item}`, 'box');
  await player.tap('clickItem');
}

export const win: Level = async player => {
  await player.tap('click1');
  await give(player, 2, 12, 1);
  await give(player, 14, 25, 15);
  await give(player, 28, 27);
  await give(player, 8, 29);
  await give(player, 6, 4);
};

/** Salad alone is not enough, and after the revive everything lies on the shelf again. */
export const lose: Level = async player => {
  await player.tap('click1');
  await give(player, 3, 12);
  await player.revive();
  await give(player, 2, 1);
  await give(player, 15, 30);
  await player.revive();
  await give(player, 15, 25);
  await give(player, 32, 9);
  await player.revive();
  await give(player, 28, 27);
  await give(player, 20, 18);
  await player.revive();
  await give(player, 8, 29);
  await give(player, 5);
  await player.revive();
  await give(player, 4);
};
