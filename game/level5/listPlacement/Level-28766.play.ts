import type { Play } from '../../../player/player.ts';
import type scene from './Level-28766.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

/** The card of each thing, whatever it is now. */
const cards = { 6: 1, 7: 4, 9: 2, 10: 8, 11: 1, 12: 5, 13: 5, 14: 3, 15: 2, 16: 1, 17: 3, 18: 8, 19: 4, 20: 8, 21: 5 };

export const win: Play<typeof scene> = player => serve(player, [3, 3, 3, 3, 3, 3, 3], { cards });

export const lose: Play<typeof scene> = player => misgive(player, 'item5', 5, win);
