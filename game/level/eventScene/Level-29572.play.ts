/*
 * Two scripted runs. `win` first tries `come1` on the sofa, then places all seven in the order of
 * `PLACES`, `come1` again included; `lose` drops `come1` in the wrong place three times.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29572.scene.ts';

type Level = Play<typeof scene>;

const PLACES = ['rightBox', 'leftBox', 'sofaBox', 'rightBox', 'leftBox', 'sofaBox', 'leftBox'] as const;
export const win: Level = async player => {
  await player.drag('come1', 'sofaBox'); // too hard to sit on
  for (const [i, place] of PLACES.entries()) await player.drag(`come${i + 1}` as 'come1', place);
};

/** Nothing fits where somebody else lives. */
export const lose: Level = async player => {
  for (let i = 0; i < 3; i++) await player.drag('come1', 'leftBox');
};
