// How two people get what is meant for each of them.

import type { Player } from '../../../player/player.ts';

type Swapper = Player<'HSlideRole' | 'wall' | 'LSlideWall' | 'LSlideWall2'>;
/** Where the first one's thing comes, or how it is made of both. */
type Side = 'left' | 'right' | 'merge' | 'split';

async function next(player: Swapper, swaps: boolean, side?: Side) {
  await player.until(() => player.sees('wall'), 'no wall comes');
  if (side === 'merge') await player.swipe('LSlideWall', 'left');
  if (side === 'split') await player.swipe('LSlideWall2', 'left');
  if (swaps) await player.swipe('HSlideRole', 'left');
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

/** Which side the first one's things come on. Whoever loses never moves, and does better after a revive. */
export const swapping = (sides: readonly Side[]) => {
  const firstWrong = sides.indexOf('right');
  const isSide = (i: number) => sides[i] === 'left' || sides[i] === 'right';
  const swaps = (i: number, since = 0) => isSide(i) && sides[i] !== (i === since ? 'left' : sides[i - 1]);
  return {
    async win(player: Swapper) {
      for (const i of sides.keys()) await next(player, swaps(i), sides[i]);
    },
    async loseForGood(player: Swapper) {
      for (const _ of sides) await next(player, false);
    },
    async lose(player: Swapper) {
      for (const _ of sides) await next(player, false);
      await player.revive();
      for (let i = firstWrong; i < sides.length; i++) await next(player, swaps(i, firstWrong), sides[i]);
    },
  };
};
