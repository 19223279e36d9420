import type { Play } from '../../../player/player.ts';
import type scene from './Level-29183.scene.ts';
import { misgive, serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, Array(10).fill(2));

/** Who sews has no use for a helmet. */
export const lose: Play<typeof scene> = player => misgive(player, 'item3', 5, win);
