import type { Play } from '../../../player/player.ts';
import type scene from './Level-30197.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'qiang');
  await player.drag('nailao', 'dong');
  await player.drag('shouji', 'motherSk');
  await player.drag('chuizi', 'qiang');
  await player.doubleTap('chuanghu');
  await player.doubleTap('dianshi');
  await player.swipe('bingxiang', 'right');
  for (let i = 1; i <= 12; i++) await player.drag(`gold${13 - i}`, `area_${i as 1}`);
};
