import type { Play, Player } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';

type Walk = Play<Scene>;
/** How one order is made: from the first touch until the bowl stands there. */
type Making = (player: Player, order: readonly number[], guest: number) => Promise<void>;

/** Each guest gets his bowl. Whoever loses leaves out the last thing of the second order. */
export function fillingBowls(
  orders: readonly (readonly number[])[],
  make: Making,
): { readonly win: Walk; readonly lose: Walk } {
  const serving =
    (change: (order: readonly number[], guest: number) => readonly number[]): Walk =>
    async player => {
      for (const [i, order] of orders.entries()) {
        await make(player, change(order, i + 1), i + 1);
        await player.drag('bowl', 'area_role');
      }
    };
  return {
    win: serving(order => order),
    lose: serving((order, guest) => (guest === 2 ? order.slice(0, -1) : order)),
  };
}
