/*
 * Serves the palace dinner in two ways: straight through, or after three refusals and a revival.
 */
import type { Player } from '../../../player/player.ts';

const ORDERS = {
  duck: 9,
  chestnut: 6,
  almond: 5,
  cassava: 7,
  antai: 3,
  safflower: 4,
  sleeping: 2,
  broth: 8,
  wine: 18,
  poison: 12,
  pill: 13,
  cheese: 14,
  nuts: 15,
  black: 17,
  raw: 16,
  melon: 11,
  crab: 23,
  pickle: 22,
  snack: 20,
  sticky: 21,
};

export const win = async (player: Player) => {
  for (const [dish, taker] of Object.entries(ORDERS)) await player.drag(dish, `item_${taker}`);
};

/** Three dishes for the wrong people. */
export const lose = async (player: Player) => {
  // The duck belongs to 9, so 6 refuses it three times, as many as the scene's `loses.at`.
  for (let i = 0; i < 3; i++) await player.drag('duck', 'item_6');
  await player.revive();
  await win(player);
};
