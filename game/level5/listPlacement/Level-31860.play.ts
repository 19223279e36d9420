import type { Play } from '../../../player/player.ts';
import type scene from './Level-31860.scene.ts';
import { serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, [3, 2, 2, 2, 4, 3]);
