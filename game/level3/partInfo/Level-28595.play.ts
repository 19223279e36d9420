import type { Play } from '../../../player/player.ts';
import type scene from './Level-28595.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold1', 'dong');
  await player.drag('nailao', 'dong');
  await player.hold('dianhua');
  await player.doubleTap('baozhi');
  for (let i = 1; i <= 11; i++) await player.drag(`gold${12 - i}`, `area_${i as 1}`);
};
