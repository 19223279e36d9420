import type { Play } from '../../../player/player.ts';
import type scene from './Level-28868.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['water', 'brush', 'drill', 'spray', 'hook', 'lamp', 'suitcase', 'swab'] as const)
    await player.drag(tool, 'tooth');
  for (const tool of ['straw', 'putty', 'scraper', 'heater', 'file', 'floss', 'paste', 'bell'] as const)
    await player.drag(tool, 'tooth');
};

/** Nobody has rinsed. */
export const lose: Level = async player => {
  await player.drag('brush', 'tooth');
};
