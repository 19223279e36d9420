/*
 * Lays the pieces, then drags piece19 twice: first away from the sheet, then onto slot19.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29570.scene.ts';
import { layAll } from './pieces.play.ts';

export const win: Play<typeof scene> = async player => {
  await layAll(player);
  // The level shows piece19 0.4 seconds after the teacher's step, so the wait has to be longer.
  await player.wait(0.5);
  await player.drag('piece19', [-200, -400]); // it sticks
  await player.wait(1);
  await player.drag('piece19', 'slot19');
};
