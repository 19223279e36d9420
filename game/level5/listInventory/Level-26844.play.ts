import { job } from './toolJob.play.ts';

const CUT = ['rag foot', 'scalpel before_3', 'clamp before_3', 'scissors toes', 'pincers before_5'] as const;
const CLEANED = [...CUT, 'scraper before_6', 'needle before_7', 'hook before_8', 'salve foot', 'polish toes'] as const;

export const win = job(...CLEANED, 'gauze foot', 'tape foot');

/** Nobody pulls out a tree that is still rooted. */
export const lose = job('rag foot', 'clamp before_3');

/** The tape before the gauze. */
export const loseAtTheEnd = job(...CLEANED, 'tape foot');
