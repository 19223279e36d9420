import type { Play } from '../../../player/player.ts';
import type scene from './Level-26973.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['juan', 'yanjing', 'huayi', 'maoxian'] as const) await player.tap(card);
  await player.swipe('jk_frame', 'right', 100);
  await player.tap('loufeng');
};

/** A beauty out of the catalogue, in spite of her hair. */
export const lose: Level = async player => {
  for (const card of ['juan', 'yanjing', 'huayi', 'maoxian', 'jk_frame'] as const) await player.tap(card);
};
