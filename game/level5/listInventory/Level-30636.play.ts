import type { Player } from '../../../player/player.ts';

const THINGS = ['seeds', 'lipstick', 'tile', 'pepper', 'ingot', 'cat', 'parcel', 'tea', 'book', 'suona', 'edict'];

export const win = async (player: Player) => {
  for (const [i, thing] of THINGS.entries()) await player.drag(thing, `who${i + 1}`);
};

export const lose = async (player: Player) => {
  for (let i = 0; i < 5; i++) await player.drag('seeds', 'who2');
  await player.revive();
  await win(player);
};
