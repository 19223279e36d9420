import type { Play } from '../../../player/player.ts';
import type scene from './Level-30186.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.doubleTap('chuanghu');
  await player.doubleTap('dianshi');
  await player.drag('nailao', [60, -430]); // it stays there
  await player.drag('nailao', 'dong');
  await player.swipe('bingxiang', 'right');
  for (const [i, area] of ([1, 2, 3, 10, 4, 5, 6, 7, 8, 9, 11, 12] as const).entries())
    await player.drag(`gold${12 - i}`, `area_${area}`);
};
