import type { Play } from '../../../player/player.ts';
import type scene from './Level-30200.scene.ts';

type Level = Play<typeof scene>;

/** Four steps each, and the drawer decides. */
export const win: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap(step % 2 ? 'c1' : 'c2');
  await player.swipe('slideBox_1', 'down');
  await player.drag('moveBox_1', 'checkArea');
};

/** The same, but she admires him. */
export const lose: Level = async player => {
  for (let step = 1; step <= 8; step++) await player.tap(step % 2 ? 'c1' : 'c2');
  await player.tap('c1');
};
