import { job } from './toolJob.play.ts';

const CLEANED = [
  'rag foot',
  'scissors long1',
  'pincers before_5',
  'dip before_8',
  'salve foot',
  'polish toes',
] as const;

export const win = job(...CLEANED, 'sail foot', 'tape foot');

/** The tools of the other village are not needed here. */
export const lose = job('rag foot', 'scalpel foot');

export const loseAtTheEnd = job(...CLEANED, 'tape foot');
