import type { Play } from '../../../player/player.ts';
import type scene from './Level-27032.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('saoba', 'person1');
  await player.drag('bao', 'person8');
  for (const who of [1, 2, 3, 4, 5, 6, 7, 8] as const) {
    if (player.sees(`gou${who}`)) continue; // swapped into his place already
    await player.drag(`person${who}`, `pos${who}`);
  }
};

/** The two who lack something are put in their places first. */
export const lateProps: Level = async player => {
  for (const who of [1, 8, 2, 3, 4, 5, 6, 7] as const) {
    if (player.sees(`gou${who}`)) continue;
    await player.drag(`person${who}`, `pos${who}`);
  }
  await player.drag('saoba', 'person1');
  await player.drag('bao', 'person8');
};
