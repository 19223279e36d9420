import type { Play } from '../../../player/player.ts';
import type { Scene } from '../../common/scene.ts';

type Walk = Play<Scene>;

/** Each guest gets his bowl, the last one after a wrong one was emptied. Three wrong bowls lose. */
export function fillingBowls(orders: readonly (readonly number[])[]): { readonly win: Walk; readonly lose: Walk } {
  const serve: Walk = async player => {
    for (const order of orders) {
      for (const food of order) await player.tap(`food_${food}`);
      await player.drag('bowl', 'area_role');
    }
  };
  const win: Walk = async player => {
    await player.tap('food_3');
    await player.tap('bowl');
    await serve(player);
  };
  const lose: Walk = async player => {
    for (let i = 0; i < 3; i++) {
      await player.drag('food_2', 'bowl');
      await player.drag('bowl', 'area_role');
    }
    await player.revive();
    await serve(player);
  };
  return { win, lose };
}
