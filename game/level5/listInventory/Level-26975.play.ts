import { job } from './toolJob.play.ts';

export const win = job('cotton ear', 'swab before_4', 'salve before_9', 'scoop before_10', 'feather before_11');

/** An ear has no screws. */
export const lose = job('cotton ear', 'pliers ear');

/** With ointment in her ear, nobody gets the fish out. */
export const loseTheFish = job('cotton ear', 'salve before_9', 'scoop before_10', 'feather before_11');
