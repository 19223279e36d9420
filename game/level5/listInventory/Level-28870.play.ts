/*
 * Drags nine ladies to their numbered seats for a win, or misplaces the empress until the game is
 * lost, then revives and wins.
 */
import type { Player } from '../../../player/player.ts';

const LADIES = ['cold', 'rain', 'hungry', 'pretty', 'music', 'sleepy', 'brave', 'reader', 'empress'];

export const win = async (player: Player) => {
  for (const [i, lady] of LADIES.entries()) await player.drag(lady, `seat_${i + 1}`);
};

/** The empress does not sit by the door. */
export const lose = async (player: Player) => {
  // Five misses match the scene's limit.
  for (let i = 0; i < 5; i++) await player.drag('empress', 'seat_7');
  await player.revive();
  await win(player);
};
