import type { Play } from '../../../player/player.ts';
import type scene from './Level-28828.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let step = 1; step <= 3; step++) await player.tap('c1');
  await player.drag('san_box', 'zhongjian');
};

/** The first wrong word is the last one. */
export const lose: Level = async player => {
  await player.tap('c2');
};
