import type { Play } from '../../../player/player.ts';
import type scene from './Level-31859.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('key', 'area_l'); // too early
  for (const tool of ['hammer', 'key', 'dryer', 'scissors'] as const) {
    await player.drag(tool, 'area_l');
    await player.drag(tool, 'area_r');
  }
  await player.tap('clickBox_9');
  await player.tap('clickBox_10');
};
