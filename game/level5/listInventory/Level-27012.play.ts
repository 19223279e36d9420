import type { Player } from '../../../player/player.ts';
import { work } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} dog`);
const LITTER = ['bag up', 'peel right', 'can left', 'news down'] as const;
const DRESSED = on('towel', 'iodine', 'spray', 'bandage', 'tissue', 'drops', 'swab');
const WASHED = on('shampoo', 'brush', 'shower', 'dryer', 'scissors');

export const win = (player: Player) =>
  work(player, ...LITTER, ...DRESSED, ...WASHED, 'hose glucose', ...on('drip', 'phone'));

/** Foam in an open wound. */
export const lose = (player: Player) => work(player, ...LITTER, ...on('towel', 'iodine', 'shampoo'));

/** The wound is wiped with mud in it. */
export const loseTheTowel = (player: Player) =>
  work(player, ...LITTER, ...DRESSED.slice(1), ...WASHED, 'hose glucose', ...on('drip', 'phone'));

/** It has drunk what should have gone into its arm. */
export const loseTheDrip = (player: Player) => work(player, ...LITTER, 'glucose dog');
