import type { Play } from '../../../player/player.ts';
import type scene from './Level-28776.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

/** The card of each thing, whatever it is now. */
const cards = { 5: 1, 10: 4, 11: 8, 14: 7, 16: 2, 19: 1, 22: 2 };

export const win: Play<typeof scene> = player => serve(player, [4, 4, 4, 4, 4, 4, 4], { cards });

export const lose: Play<typeof scene> = player => misgive(player, 'item8', 5, win);
