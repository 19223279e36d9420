import type { Play } from '../../../player/player.ts';
import type scene from './Level-30884.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('umbrella', 'up'); // too early
  for (const id of [1, 2, 3] as const) await player.drag(`propBox_${id}`, 'woman');
  for (let i = 0; i < 5; i++) await player.tap('woman');
  await player.swipe('umbrella', 'up');
};
