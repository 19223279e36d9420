import type { Play } from '../../../player/player.ts';
import type scene from './Level-27111.scene.ts';

/** People who are where they belong still wait for their tools. */
export const win: Play<typeof scene> = async player => {
  await player.tap('click6');
  for (const i of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const) {
    if (!player.sees(`right${i}`)) await player.drag(`move${i}`, `place${i - 1}`);
    await player.wait(0.6);
  }
  await player.drag('chuizi', 'move3');
  await player.drag('yucha', 'move8');
};
