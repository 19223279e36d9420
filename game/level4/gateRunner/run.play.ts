import type { Player } from '../../../player/player.ts';

const OPENINGS = ['RSlideWall', 'LSlideWall2', 'doubleClickWall', 'doubleClickWall2', 'clickWall', 'moveGift'] as const;
export type Runner = Player<
  'moveJu' | 'apo' | 'wall' | 'moveRole' | 'role' | 'item1' | 'item2' | (typeof OPENINGS)[number]
>;

/** Brings out the third thing, in whatever way this wall opens. */
async function open(player: Runner): Promise<boolean> {
  const handle = OPENINGS.find(name => player.sees(name));
  if (!handle) return false;
  if (handle === 'moveGift') await player.drag(handle, 'role');
  else if (handle === 'RSlideWall') await player.swipe(handle, 'right');
  else if (handle === 'LSlideWall2') await player.swipe(handle, 'left');
  else if (handle === 'clickWall') await player.tap(handle);
  else await player.doubleTap(handle);
  return true;
}

async function pass(player: Runner, under: 'item1' | 'item2' | 'neither'): Promise<void> {
  await player.until(() => player.sees('wall'), 'no wall comes');
  if (under === 'neither') await player.drag('moveRole', [0, -300]);
  else if (under === 'item2' || !(await open(player))) await player.drag('moveRole', under, () => !player.sees('wall'));
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

/** Through so many walls; at some of them it is right to take neither. Whoever loses takes the wrong thing at the second one. */
export const running = (walls: number, ...neither: readonly number[]) => {
  const go = async (player: Runner, from: number, to = walls) => {
    for (let i = from; i <= to; i++) await pass(player, neither.includes(i) ? 'neither' : 'item1');
  };
  return {
    win: (player: Runner) => go(player, 1),
    /** The end tells. */
    async lose(player: Runner) {
      await pass(player, 'item1');
      await pass(player, 'item2');
      await go(player, 3);
    },
    /** It is told at once, and again at the last wall. */
    async loseAtOnce(player: Runner) {
      await pass(player, 'item1');
      await pass(player, 'item2');
      await player.revive();
      await go(player, 2, walls - 1);
      await pass(player, 'item2');
      await player.revive();
      await go(player, walls);
    },
    async loseAndReturn(player: Runner) {
      await pass(player, 'item1');
      await pass(player, 'item2');
      await go(player, 3);
      await player.revive();
      await go(player, 2);
    },
  };
};
