import type { Play } from '../../../player/player.ts';
import type scene from './Level-30959.scene.ts';

type Level = Play<typeof scene>;

/** Six good answers, and a god who has had enough. */
export const win: Level = async player => {
  for (let step = 1; step <= 6; step++) await player.tap('c1');
  await player.doubleTap('box7');
};

/** No god talks like that. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c2');
  await player.revive();
  for (let step = 2; step <= 6; step++) await player.tap('c1');
  await player.doubleTap('box7');
};
