import type { Play } from '../../../player/player.ts';
import type scene from './Level-26971.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const tool of ['screwdriver', 'yarn', 'kettle', 'soap', 'polisher', 'gun', 'squeegee'] as const)
    await player.drag(tool, 'carpet');
  for (const tool of ['soap', 'brush', 'gun', 'squeegee', 'story', 'dryer'] as const) await player.drag(tool, 'carpet');
};

/** Detergent on a dry carpet that is still nailed down. */
export const lose: Level = async player => {
  await player.drag('soap', 'carpet');
};
/** The black water is forgotten, and scraped off with the last. */
export const winLate: Level = async player => {
  for (const tool of [
    'screwdriver',
    'yarn',
    'kettle',
    'soap',
    'polisher',
    'gun',
    'soap',
    'brush',
    'gun',
    'squeegee',
    'squeegee',
    'story',
    'dryer',
  ] as const)
    await player.drag(tool, 'carpet');
};
