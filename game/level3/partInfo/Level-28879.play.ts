import type { Play } from '../../../player/player.ts';
import type scene from './Level-28879.scene.ts';
import { deal } from './tray.play.ts';

export const win: Play<typeof scene> = player => deal(player, 1, [1, 2, 3, 4, 5, 6, 7, 8, 9]);
