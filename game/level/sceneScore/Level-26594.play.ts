import type { Play } from '../../../player/player.ts';
import type scene from './Level-26594.scene.ts';

type Level = Play<typeof scene>;

const DULL = ['jiwo', 'caolan', 'beixin', 'zhentou', 'dacong', 'tuoxie'] as const;

export const win: Level = async player => {
  await player.drag('love_move', 'nan'); // they are looking
  for (const card of DULL) await player.tap(card);
  await player.drag('love_move', 'nan');
};

/** Dark glasses at night. */
export const lose: Level = async player => {
  for (const card of DULL) await player.tap(card);
  await player.tap('mojing');
};
