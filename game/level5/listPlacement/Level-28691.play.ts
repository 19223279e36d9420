/*
 * Wins the level by handing serve the number of gifts on each page.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28691.scene.ts';
import { serve } from './rolePages.play.ts';

/**
 * Eight pages, in the order of the scene: 5 for the first, 3 for the last, 30 in all.
 */
export const win: Play<typeof scene> = player => serve(player, [5, 3, 3, 3, 4, 4, 5, 3]);
