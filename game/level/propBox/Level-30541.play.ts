import type { Play } from '../../../player/player.ts';
import type scene from './Level-30541.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('umbrella', 'up'); // too early
  await player.swipe('cloudBox', 'right');
  for (const id of [2, 4, 5] as const) await player.drag(`propBox_${id}`, 'area_woman');
  for (let i = 0; i < 5; i++) await player.tap('horn');
  await player.swipe('umbrella', 'up');
};
