import type { Play } from '../../../player/player.ts';
import type scene from './Level-26240.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('gold1', 'nainai');
  await player.drag('gold1', 'before_1');
  await player.drag('gold2', 'before_2');
  await player.drag('gold3', 'before_3');
  await player.drag('money1', 'tuiche');
  await player.drag('money2', 'before_5');
  await player.drag('money3', 'nainai');
  await player.drag('bill1', 'before_7');
  await player.drag('bill2', 'laotou');
  await player.drag('bill3', 'before_9');
};
