import type { Play } from '../../../player/player.ts';
import type scene from './Level-26497.scene.ts';
import { layAll } from './pieces.play.ts';

/** The ornaments stick to the clay. Half of the handle is laid first, and settles with the other half. */
export const win: Play<typeof scene> = async player => {
  await player.drag('piece14', 'slot14');
  await layAll(player, [], [2, 3, 7, 20, 8, 9, 10, 22, 13, 15, 18, 19]);
};
