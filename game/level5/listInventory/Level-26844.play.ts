import { job } from './toolJob.play.ts';

const CUT = ['rag foot', 'pig before_3', 'ox before_3', 'saw toes', 'goose before_5'] as const;
const CLEANED = [
  ...CUT,
  'spatula before_6',
  'chopsticks before_7',
  'crook before_8',
  'salve foot',
  'paint toes',
] as const;

export const win = job(...CLEANED, 'net foot', 'tape foot');

/** Nobody pulls out a tree that is still rooted. */
export const lose = job('rag foot', 'ox before_3');

/** The tape before the net. */
export const loseAtTheEnd = job(...CLEANED, 'tape foot');
