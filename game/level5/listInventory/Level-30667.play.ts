import { job } from './toolJob.play.ts';

const on = (...tools: readonly string[]) => tools.map(tool => `${tool} carpet`);
const FIRST = on('beater', 'magnet', 'kettle', 'soap', 'polisher', 'gun', 'squeegee');
const SECOND = on('soap', 'brush', 'gun', 'squeegee');

export const win = job(...FIRST, ...SECOND, ...on('comb', 'dryer'));

/** Soap on all that dust. */
export const lose = job(...on('beater', 'soap'));

/** Nobody has combed it. */
export const loseAtTheEnd = job(...FIRST, ...SECOND, ...on('dryer'));
