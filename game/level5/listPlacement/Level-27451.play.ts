/*
 * Wins by giving `serve` a 2 for each of nine pages: a robe and a headpiece.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27451.scene.ts';
import { serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, [2, 2, 2, 2, 2, 2, 2, 2, 2], { leafs: true });
