import type { Play } from '../../../player/player.ts';
import type scene from './Level-28886.scene.ts';
import { misgive, mixed, serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, Array(10).fill(2), { cards: mixed(20) });

/** The cowherd has no use for a snake's tail. */
export const lose: Play<typeof scene> = player => misgive(player, 'item3', 5, win);
