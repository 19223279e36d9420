import type { Player } from '../../../player/player.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-25611.scene.ts';

type Zoo = Player<NodeName<typeof scene>>;

export const win = async (player: Zoo) => {
  for (const spot of [1, 2, 3, 4, 5, 6] as const) await player.drag(`gold${spot}`, `area_${spot}`);
  await player.drag('futouDrag', 'futouTarget1');
  await player.doubleTap('menguan');
  for (const spot of [7, 8, 9] as const) await player.drag(`gold${spot}`, `area_${spot}`);
  await player.drag('futouDrag', 'futouTarget2');
  for (const spot of [10, 11] as const) await player.drag(`gold${spot}`, `area_${spot}`);
};

/** All are fed, and one of them is still tied. */
export const ropeLast = async (player: Zoo) => {
  await player.drag('futouDrag', 'futouTarget2');
  await player.doubleTap('menguan');
  for (const spot of [11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1] as const) await player.drag(`gold${spot}`, `area_${spot}`);
  await player.drag('futouDrag', 'futouTarget1');
};
