import { runs, walls } from './run.play.ts';

export const win = runs(walls(6, 'use glimmer'));
/** Mother first: the baby sulks. */
export const lose = runs(walls(6, 'item1'));
/** The lift, and she sleeps for a week. */
export const loseByWaiting = runs(['item2', ...walls(5, 'use glimmer')]);
