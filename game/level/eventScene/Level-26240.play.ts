import type { Play } from '../../../player/player.ts';
import type scene from './Level-26240.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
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

/** She takes the money, and wants more grandchildren each time. */
export const lose: Level = async player => {
  for (let i = 0; i < 3; i++) await player.drag('gold1', 'nainai');
};
