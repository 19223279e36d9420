/*
 * The first run serves one name to each of ten photos; the second misgives `item2` before `win`.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28384.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, [1, 1, 1, 1, 1, 1, 1, 1, 1, 1]);

export const lose: Play<typeof scene> = player => misgive(player, 'item2', 2, win);
