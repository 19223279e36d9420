import type { Player } from '../../../player/player.ts';

const RIGHT = ['sums', 'carpet', 'cat', 'router', 'kite', 'duck', 'candy', 'stool'];
const serve = async (player: Player, from = 0) => {
  for (const [i, thing] of RIGHT.entries()) if (i >= from) await player.drag(thing, `role${i + 1}`);
};

export const win = (player: Player) => serve(player);

/** The first patient gets the sheep, and has no use for it. */
export const lose = async (player: Player) => {
  await player.drag('sheep', 'role1');
  await player.revive();
  await serve(player);
};
