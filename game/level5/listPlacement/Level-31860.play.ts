import type { Play } from '../../../player/player.ts';
import type scene from './Level-31860.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, [3, 2, 2, 2, 4, 3]);

export const lose: Play<typeof scene> = player => misgive(player, 'item4', 3, win);
