import type { Play } from '../../../player/player.ts';
import type scene from './Level-28663.scene.ts';

const PAIRS = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** The mermaid has nothing to say to the thief. */
export const win: Play<typeof scene> = async player => {
  await player.drag('nv1', 'nan2');
  await player.wait(1);
  for (const pair of PAIRS) {
    await player.drag(`nan${pair}`, `nv${pair}`);
    await player.wait(1);
  }
};
