import type { Play } from '../../../player/player.ts';
import type scene from './Level-26049.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const card of ['edan', 'liuye', 'taohua', 'suantou', 'yingtao', 'haidai', 'jiubei'] as const)
    await player.tap(card);
};

/** Like everybody else. */
export const lose: Level = async player => {
  for (const card of ['renlian', 'meibi', 'yanjing', 'gaobi', 'kouhong', 'jiafa', 'saihong'] as const)
    await player.tap(card);
};
