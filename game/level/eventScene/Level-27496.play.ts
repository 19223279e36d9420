import type { Play } from '../../../player/player.ts';
import type scene from './Level-27496.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.doubleTap('clothBox');
  await player.hold('headBox');
  for (const pair of [1, 2, 3, 4, 5, 6]) {
    for (const [who, place] of [
      [`nv${pair}`, `place${pair * 2 - 2}`],
      [`nan${pair}`, `place${pair * 2 - 1}`],
    ] as const) {
      if (!player.sees(`right${pair}`)) await player.drag(who, place);
      await player.wait(0.6);
    }
  }
  await player.drag('nv7', 'nan7');
};
