import type { Play } from '../../../player/player.ts';
import type scene from './Level-28595.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('blindBox', 'left');
  await player.tap('tvNode');
  await player.doubleTap('doorBox');
  for (let i = 1; i <= 11; i++) await player.drag(`gold${13 - i}`, `area_${i as 1}`);
};
