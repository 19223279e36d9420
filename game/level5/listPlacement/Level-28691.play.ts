import type { Play } from '../../../player/player.ts';
import type scene from './Level-28691.scene.ts';
import { serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, [4, 4, 4, 4, 4, 4, 3, 3]);
