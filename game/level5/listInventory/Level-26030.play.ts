import { job } from './toolJob.play.ts';

const on = (...parts: readonly string[]) => parts.map(part => `${part} car`);
const INSIDE = ['tap clickCar', ...on('dashboard', 'pedals', 'belt', 'wheel', 'ai', 'key')];

export const win = job(...on('chassis', 'brake', 'wheels', 'engine', 'oil', 'battery', 'guard', 'shell'), ...INSIDE);

/** The wheels are on, and the brakes don't go in any more. */
export const lose = job(...on('chassis', 'wheels', 'engine', 'oil', 'battery', 'guard', 'shell'), ...INSIDE);
