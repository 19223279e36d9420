/*
 * Lists the moves that win the level and two ways to lose it, built from shared runs of moves.
 */
import { job } from './toolJob.play.ts';

const WARM = [
  'wood stove',
  'lamp stove',
  'popsicle roommate',
  'tape window',
  'carpet floor',
  'cheese hole',
  'key cage',
] as const;
const REST = ['bucket kettle', 'scissors gift', 'flower season'] as const;

/**
 * The cocoa must visit the stove before the girl; otherwise the sum ends at 23.
 */
export const win = job(...WARM, ...REST, 'cocoa stove', 'cocoa girl');

/** Cold cocoa: 23 degrees. */
export const loseByTwoDegrees = job(...WARM, 'cocoa girl', ...REST);

/** A snowman likes it. */
export const lose = job('wood stove', 'bucket roommate');
