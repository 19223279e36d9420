import type { Play } from '../../../player/player.ts';
import type scene from './Level-30443.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('gold13', 'area_9');
  await player.hold('cloudNode');
  await player.hold('tvNode');
  await player.swipe('doorBox', 'left');
  await player.doubleTap('windowBox');
  const wanted = [1, 1, 1, 4, 4, 7, 5, 3, 6, 10, 2, 8, 9] as const;
  for (const [i, area] of wanted.entries()) await player.drag(`gold${13 - i}`, `area_${area}`);
};
