import type { Play } from '../../../player/player.ts';
import type scene from './Level-28766.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

/** The card of each thing, whatever it is now. */
const cards = { 8: 1, 9: 5, 13: 10, 17: 7, 21: 1, 27: 14, 28: 18 };

export const win: Play<typeof scene> = player => serve(player, [4, 4, 4, 4, 4, 4, 4], { cards });

export const lose: Play<typeof scene> = player => misgive(player, 'item5', 5, win);
