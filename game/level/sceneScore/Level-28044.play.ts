import type { Play } from '../../../player/player.ts';
import type scene from './Level-28044.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['maoxianzhen', 'shuiguan2', 'yangcong', 'chutou'] as const) await player.tap(card);
  await player.drag('saoba', 'laoshuyao');
  await player.tap('laoshuyao_saoba');
};

/** A ticket does not grow. */
export const lose: Level = async player => {
  for (const card of ['maoxianzhen', 'shuiguan2', 'yangcong', 'menpiao'] as const) await player.tap(card);
  await player.drag('laoshuyao', 'saoba');
  await player.tap('laoshuyao_saoba');
};
