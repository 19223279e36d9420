import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} wild`);
const WASHED = on('scissors', 'puff', 'shower', 'razor');
const FACE = on('strip', 'cucumber', 'powder', 'egg', 'pencil', 'clay', 'suit');

export const win = job(...WASHED, 'cream shavingBrush', ...on('foam', 'shaver'), ...FACE);

/** Nobody shaves a wild man dry. */
export const lose = job(...WASHED, 'shaver wild');

/** A gentleman with a beard like that. */
export const loseAtTheEnd = job(...WASHED, ...FACE);
