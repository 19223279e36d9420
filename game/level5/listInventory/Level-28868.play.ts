/*
 * Builds three runs of the level from strings that pair a tool with its target, one that wins and
 * two that lose, all starting with the same opening moves.
 */
import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} tooth`);
const OPEN = ['water boyArea', 'opener boyArea'] as const;
/**
 * The lamp has to precede the pliers.
 */
const MOVED_OUT = on('drill', 'spray', 'pick', 'lamp', 'pliers');

export const win = job(
  ...OPEN,
  ...MOVED_OUT,
  ...on('needle', 'cotton'),
  'powder liquid',
  ...on('putty', 'scraper', 'crown', 'straw', 'salve'),
  'mirror boyArea',
);

/** With the lamp off. */
export const lose = job(...OPEN, ...on('drill', 'spray', 'pick', 'pliers'));

/** Nothing is filled yet. */
export const loseAtTheEnd = job(...OPEN, ...MOVED_OUT, ...on('salve'), 'mirror boyArea');
