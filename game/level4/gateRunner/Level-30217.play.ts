import { type Choice, runs, runsOf } from './run.play.ts';

const choices = (last: Choice): readonly Choice[] => ['item1', 'item1', 'item1', 'neither', 'item1', 'neither', last];
export const { win, lose, loseByCatching } = runsOf(choices('use role'));
/** It is won without the contract as well. */
export const winUnsigned = runs(choices('open'));

/** Believing his boss means taking one of the two pies. */
export const loseByBelieving = runs(['item1', 'item1', 'item1', 'item1', 'item1', 'neither', 'open']);
