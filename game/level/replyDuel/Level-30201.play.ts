import type { Play } from '../../../player/player.ts';
import type scene from './Level-30201.scene.ts';

type Level = Play<typeof scene>;

/** Six good reasons, and a hat. */
export const win: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap(step === 3 ? 'c2' : 'c1');
  await player.swipe('slideBox_1', 'up');
  await player.drag('moveBox_1', 'checkArea');
};

/** She takes it home again. */
export const lose: Level = async player => {
  for (let step = 1; step <= 7; step++) await player.tap(step % 2 ? 'c2' : 'c1');
};
