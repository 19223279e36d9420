/*
 * Wins the level by handing serve the number of gifts on each page.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28549.scene.ts';
import { serve } from './rolePages.play.ts';

/**
 * The order is that of the scene's pages: 6 for the first, 2 for the sixth, 30 in all. A gift
 * added to a page there changes its number here.
 */
export const win: Play<typeof scene> = player => serve(player, [6, 6, 4, 4, 4, 2, 4]);
