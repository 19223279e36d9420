import type { Play, Player } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';

type Walk = Play<Scene>;

/** Each guest gets his bowl, the last one after a wrong one was emptied. Whoever loses serves the second guest something else. */
export function fillingBowls(orders: readonly (readonly number[])[]): { readonly win: Walk; readonly lose: Walk } {
  const serve = async (player: Player, order: readonly number[]) => {
    for (const food of order) await player.tap(`food_${food}`);
    await player.drag('bowl', 'area_role');
  };
  const win: Walk = async player => {
    await player.tap('food_3');
    await player.tap('bowl');
    for (const order of orders) await serve(player, order);
  };
  const lose: Walk = async player => {
    for (const [i, order] of orders.entries()) {
      if (i !== 1) await serve(player, order);
      else {
        await player.drag('food_2', 'bowl');
        await player.drag('bowl', 'area_role');
      }
    }
  };
  return { win, lose };
}
