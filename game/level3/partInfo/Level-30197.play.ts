import type { Play } from '../../../player/player.ts';
import type scene from './Level-30197.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('cloudBox', 'left');
  await player.tap('holeBox');
  await player.doubleTap('doorBox');
  for (const [i, area] of ([1, 2, 3, 4, 5, 6, 7, 7, 8, 9, 10, 11] as const).entries())
    await player.drag(`gold${12 - i}`, `area_${area}`);
};
