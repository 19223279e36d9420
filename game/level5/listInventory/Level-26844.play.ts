import type { Play } from '../../../player/player.ts';
import type scene from './Level-26844.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('ladder', 'foot');
  await player.drag('basket', 'before_2');
  await player.drag('hoe', 'before_3');
  await player.drag('washer', 'before_4');
  await player.drag('brush', 'before_5');
  await player.drag('tape', 'nail');
  await player.drag('saw', 'nail');
  for (const tool of ['sandpaper', 'paint', 'fan', 'flower', 'sock'] as const) await player.drag(tool, 'foot');
};

/** He is ticklish. */
export const lose: Level = async player => {
  await player.drag('feather', 'foot');
};
