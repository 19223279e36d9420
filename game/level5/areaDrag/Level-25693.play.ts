import type { Player } from '../../../player/player.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-25693.scene.ts';

type Suitors = Player<NodeName<typeof scene>>;

async function giveHearts(player: Suitors): Promise<void> {
  await player.tap('anniu2');
  for (const spot of [2, 3, 4, 5] as const) await player.drag(`gold${spot}`, `area_${spot}`);
}

async function goOn(player: Suitors): Promise<void> {
  await player.swipe('huadong', 'right');
  for (const [i, spot] of ([7, 8, 9] as const).entries()) await player.drag(`shang${i + 1}`, `area_${spot}`);
  await player.swipe('huadong', 'right');
}

export const win = async (player: Suitors) => {
  await giveHearts(player);
  await goOn(player);
};

/** The poor one at once. */
export const lose = async (player: Suitors) => {
  await player.tap('anniu1');
  for (const spot of [12, 13, 14, 15, 16] as const) await player.drag(`gold${spot - 10}`, `area_${spot}`);
};

/** Another heart for the rich one, who has left. */
export const loseHeart = async (player: Suitors) => {
  await giveHearts(player);
  await player.drag('gold6', 'area_11');
};
