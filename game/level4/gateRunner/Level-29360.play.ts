import { runs, runsOf, walls } from './run.play.ts';

const LANES = { lane: 110 };
export const { win, lose, loseByCatching } = runsOf(walls(7, 'neither', 'open'), LANES);
export const winByTakingAll = runs(walls(7), LANES);
