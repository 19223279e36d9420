import type { Player } from '../../../player/player.ts';

const LADIES = ['cold', 'rain', 'hungry', 'pretty', 'music', 'sleepy', 'brave', 'reader', 'empress'];

export const win = async (player: Player) => {
  await player.drag('empress', 'seat_9'); // not yet
  for (const [i, lady] of LADIES.entries()) await player.drag(lady, `seat_${i + 1}`);
};

/** The empress comes first, and it is not her turn. */
export const lose = async (player: Player) => {
  for (let i = 0; i < 5; i++) await player.drag('empress', 'seat_9');
  await player.revive();
  await win(player);
};
