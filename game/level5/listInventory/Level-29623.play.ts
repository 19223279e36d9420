import { job } from './toolJob.play.ts';

const LIT = ['torch fire', 'broom before_2', 'mat floor', 'quilt girl', 'wrench hearth', 'plank mouth'] as const;
const COOKED = ['bucket pot', 'meat pot', 'soup girl'] as const;
const SAFE = ['plaster stone', 'grass ceiling', 'spider mouth'] as const;

export const win = job(...LIT, ...SAFE, ...COOKED);

/** Hot water, and no meat. */
export const lose = job(...LIT, 'bucket pot', 'soup girl');

/** Grass burns well, and then it is gone. */
export const loseGrass = job(...LIT, 'grass fire', 'plaster stone', 'spider mouth', ...COOKED);

/** Soup with a spider in it. */
export const loseSpider = job(
  ...LIT,
  'plaster stone',
  'grass ceiling',
  'bucket pot',
  'spider pot',
  'meat pot',
  'soup girl',
);

/** Warm for a moment: then the ceiling melts. */
export const loseCeiling = job('torch ceiling', ...LIT, ...SAFE, ...COOKED);

/** She stays wet, whatever comes after it. */
export const loseGirl = job('bucket body', ...LIT, ...SAFE, ...COOKED);
