import type { Play } from '../../../player/player.ts';
import type scene from './Level-27387.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.tap('nv1');
  for (const pair of [1, 2, 3, 4, 5, 6]) {
    if (!player.sees(`right${pair}`)) await player.drag(`nv${pair}`, `place${pair * 2 - 2}`);
    await player.wait(0.6);
  }
  await player.hold('drawerBox');
  await player.drag('fluteBox', 'nan5');
};
