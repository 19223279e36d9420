import type { Play } from '../../../player/player.ts';
import type scene from './Level-28867.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, Array(16).fill(2));

/** The groom does not want her veil. */
export const lose: Play<typeof scene> = player => misgive(player, 'item4', 5, win);
