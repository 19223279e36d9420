import type { Play } from '../../../player/player.ts';
import type scene from './Level-26592.scene.ts';
import { layAll } from './pieces.play.ts';

/** Glued pieces wait for the paper below them, and the bird for its leaves. */
export const win: Play<typeof scene> = player => layAll(player, [], [3, 6, 8, 9, 10, 16, 18, 17]);
