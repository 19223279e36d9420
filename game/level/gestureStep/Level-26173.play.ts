import type { Play } from '../../../player/player.ts';
import type scene from './Level-26173.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('moveGuo', 'nan');
  await player.drag('move1', 'nan');
  await player.drag('move2', 'nan');
  await player.drag('move3', 'xiaohai');
  await player.drag('move4', 'nan');
  await player.swipe('USlide5', 'up');
  await player.drag('move5', 'nan');
  await player.swipe('LSlide6', 'left');
};

/** His mother comes first and her advice with her; a phone for her is one call too many. */
export const lose: Level = async player => {
  await player.drag('move1', 'nan');
  await player.drag('move4', 'nainai');
};
