import { job } from './toolJob.play.ts';

const CAVE = [
  'torch fire',
  'broom before_2',
  'mat floor',
  'quilt girl',
  'wrench hearth',
  'plank mouth',
  'plaster stone',
] as const;

export const win = job(...CAVE, 'grass ceiling', 'spider mouth', 'bucket pot', 'meat pot', 'soup girl');

/** Hot water, and no meat. */
export const lose = job(...CAVE, 'bucket pot', 'soup girl');

/** Grass burns well, and then it is gone. */
export const loseGrass = job('torch fire', 'grass fire');

/** Soup with a spider in it. */
export const loseSpider = job(...CAVE, 'bucket pot', 'spider pot');

/** Warm for a moment: then the ceiling melts. */
export const loseCeiling = job('torch ceiling');
