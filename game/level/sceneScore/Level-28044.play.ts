import type { Play } from '../../../player/player.ts';
import type scene from './Level-28044.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['maoxianzhen', 'shuiguan2', 'yangcong', 'chutou'] as const) await player.tap(card);
  await player.drag('saoba', 'mao');
  await player.tap('mao_saoba');
};

/** A ticket does not grow. */
export const lose: Level = async player => {
  for (const card of ['maoxianzhen', 'shuiguan2', 'yangcong', 'menpiao'] as const) await player.tap(card);
  await player.drag('mao', 'saoba');
  await player.tap('mao_saoba');
};
