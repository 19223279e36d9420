import type { Player } from '../../../player/player.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-25693.scene.ts';

type Suitors = Player<NodeName<typeof scene>>;

async function giveHearts(player: Suitors): Promise<void> {
  await player.tap('anniu2');
  for (const spot of [2, 3, 4, 5] as const) await player.drag(`gold${spot}`, `area_${spot}`);
}

export const win = async (player: Suitors) => {
  await giveHearts(player);
  await player.swipe('huadong', 'right');
  for (const [i, spot] of ([7, 8, 9] as const).entries()) await player.drag(`shang${i + 1}`, `area_${spot}`);
  await player.swipe('huadong', 'right');
};

/** Another heart for the one who has left. */
export const lose = async (player: Suitors) => {
  await giveHearts(player);
  await player.drag('gold6', 'area_11');
};
