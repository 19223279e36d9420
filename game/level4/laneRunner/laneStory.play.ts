// How somebody runs into what is right, on whichever side it stands.

import type { Player } from '../../../player/player.ts';

type Runner = Player<'HSlideRole' | 'wall' | 'LSlideWall' | 'RSlideWall' | 'LSlideWall2'>;

async function meet(player: Runner, item: 'item1' | 'item2') {
  await player.until(() => player.sees('wall'), 'no wall comes');
  const x = player.looksAt('wall').find(seen => seen.name === item)!.x;
  await player.swipe('HSlideRole', x < 0 ? 'left' : 'right');
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

/** The last wall of so many has a third thing. Whoever loses takes what is wrong from the second one on. */
export const running = (walls: number, opening: 'merge' | 'split') => {
  async function from(player: Runner, step: number) {
    for (let i = step; i < walls; i++) await meet(player, 'item1');
    await player.until(() => player.sees('wall'), 'no wall comes');
    await player.swipe(opening === 'merge' ? 'LSlideWall' : 'LSlideWall2', 'left');
  }
  return {
    win: (player: Runner) => from(player, 1),
    async loseForGood(player: Runner) {
      await meet(player, 'item1');
      for (let i = 2; i <= walls; i++) await meet(player, 'item2');
    },
    async lose(player: Runner) {
      await meet(player, 'item1');
      for (let i = 2; i <= walls; i++) await meet(player, 'item2');
      await player.revive();
      await from(player, 2);
    },
  };
};
