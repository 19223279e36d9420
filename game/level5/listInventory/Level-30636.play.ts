/*
 * Plays the level by dragging dishes to the people who want them, once straight through and once
 * after a loss and a revival.
 */
import type { Player } from '../../../player/player.ts';

/**
 * The order is the pairing: index plus one is the eater, so `dumpling` goes to `who1` and `ginger`
 * to `who11`.
 */
const MEALS = [
  'dumpling',
  'noodles',
  'porridge',
  'candy',
  'pepper',
  'lemon',
  'garlic',
  'ice',
  'melon',
  'rice',
  'ginger',
];

export const win = async (player: Player) => {
  for (const [i, meal] of MEALS.entries()) await player.drag(meal, `who${i + 1}`);
};

/**
 * Garlic belongs to `who7`, so these are five mistakes, as many as the scene's `loses` allows.
 * Nobody has been fed by then, hence the full `win` afterwards.
 */
export const lose = async (player: Player) => {
  for (let i = 0; i < 5; i++) await player.drag('garlic', 'who2');
  await player.revive();
  await win(player);
};
