/*
 * Wins by serving the four people six, five, four and four gifts.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29096.scene.ts';
import { serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, [6, 5, 4, 4]);
