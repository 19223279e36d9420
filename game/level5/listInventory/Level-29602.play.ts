/*
 * Both endings share the dough and the toppings; they part at whether the tomato goes on before
 * the cheese is grated.
 */
import { job } from './toolJob.play.ts';

/**
 * Turns 'pie' and 'oven' into 'oven pie', the tool first.
 */
const into = (place: string, ...tools: readonly string[]) => tools.map(tool => `${tool} ${place}`);
const DOUGH = into('table', 'basin', 'flour', 'sugar', 'yeast', 'water', 'oil', 'chopsticks', 'hand', 'film', 'pin');
const TOPPED = into('pie', 'plate', 'fork', 'sauce', 'cheese', 'ham', 'mushroom');

export const win = job(...DOUGH, ...TOPPED, 'tomato pie', 'block grater', ...into('pie', 'shreds', 'oven'));

/** With the cheese grated, there is no place for the tomato. */
export const lose = job(...DOUGH, ...TOPPED, 'grater block', ...into('pie', 'shreds', 'oven'));
