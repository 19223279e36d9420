/*
 * Plays the fan level through once to a win and twice to a loss, from three shared lists of moves:
 * taking apart, cleaning and putting together. Both losses revive and then play just the moves
 * that remain, so they rely on progress being kept.
 */
import type { Player } from '../../../player/player.ts';
import { work } from './toolJob.play.ts';

const on = (...things: readonly string[]) => things.map(thing => `${thing} fan`);
const APART = [
  'plug down',
  ...['tap screw1', 'tap screw2', 'tap screw3'],
  ...['ring down', 'front down', 'tap cap', 'rotor down', 'rear down'],
];
const CLEANED = [
  ...on('softener', 'brush', 'cleaner', 'brush', 'gun', 'wool', 'soap', 'pad', 'gun', 'duster'),
  'water dry',
  'wet fan',
];
const TOGETHER = on('backGuard', 'cleanBlades', 'knob', 'frontGuard', 'rim', 'bolts');

export const win = (player: Player) => work(player, ...APART, ...CLEANED, ...TOGETHER, 'plug2 up');

/** It is plugged in again with its blades on the floor. */
export const lose = async (player: Player) => {
  await work(player, ...APART, ...CLEANED, 'plug2 up');
  await player.revive();
  await work(player, ...TOGETHER, 'plug2 up');
};

/** The screws come last, and not fifteen times before. */
export const loseTries = async (player: Player) => {
  await work(player, ...APART, ...CLEANED);
  // Nothing has been put back yet, so step 19 is not due for the bolts; fifteen matches `loses.at`
  // in the scene.
  for (let i = 0; i < 15; i++) await player.drag('bolts', 'fan');
  await player.revive();
  await work(player, ...TOGETHER, 'plug2 up');
};
