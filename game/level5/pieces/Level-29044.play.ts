/*
 * Wins by handing the player to layAll, without any further arguments.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29044.scene.ts';
import { layAll } from './pieces.play.ts';

export const win: Play<typeof scene> = player => layAll(player);
