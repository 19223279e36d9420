import type { Play } from '../../../player/player.ts';
import type scene from './Level-27408.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.hold('cat');
  await player.tap('watermelon_cat');
  await player.tap('watermelon_take');
  for (let i = 70; i > 0; i--) if (player.sees(`melon${i}`)) await player.tap(`melon${i}`);
};
