// How two people get what is meant for each of them.

import type { Player } from '../../../player/player.ts';

type Swapper = Player<'HSlideRole' | 'wall'>;

async function next(player: Swapper, swaps: boolean) {
  await player.until(() => player.sees('wall'), 'no wall comes');
  if (swaps) await player.swipe('HSlideRole', 'left');
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

/** Which side the first one's things come on. Whoever loses never moves, and does better after a revive. */
export const swapping = (sides: readonly ('left' | 'right')[]) => {
  const firstWrong = sides.indexOf('right');
  const swaps = (i: number, since = 0) => sides[i] !== (i === since ? 'left' : sides[i - 1]);
  return {
    async win(player: Swapper) {
      for (const i of sides.keys()) await next(player, swaps(i));
    },
    async lose(player: Swapper) {
      for (const _ of sides) await next(player, false);
      await player.revive();
      for (let i = firstWrong; i < sides.length; i++) await next(player, swaps(i, firstWrong));
    },
  };
};
