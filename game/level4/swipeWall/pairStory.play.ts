// How two people get what is meant for each of them.

import type { Player } from '../../../player/player.ts';

const OPENINGS = {
  merge: player => player.swipe('LSlideWall', 'left'),
  push: player => player.swipe('RSlideWall', 'right'),
  onto: player => player.drag('item1', 'item2'),
  awayRight: player => player.swipe('RSlideWall', 'right'),
  split: player => player.swipe('LSlideWall2', 'left'),
  async knock(player) {
    await player.doubleTap('doubleClickWall');
    await player.swipe('LSlideWall2', 'left');
  },
  double: player => player.doubleTap('doubleClickWall'),
  doubleRight: player => player.doubleTap('doubleClickWall2'),
} as const satisfies Record<string, (player: Swapper) => Promise<void>>;
type Opening = keyof typeof OPENINGS;
type Handle = 'item1' | 'item2' | 'RSlideWall' | 'LSlideWall' | 'LSlideWall2' | 'doubleClickWall' | 'doubleClickWall2';
type Swapper = Player<'HSlideRole' | 'wall' | Handle>;
type Side = 'left' | 'right';
/** Where the first one must be, what brings out a third thing, or both. */
export type Way = Side | Opening | `${Opening}, ${Side | Opening}`;

/** Gets the things of all walls from one on, and starts on the left. Whoever never moves takes what comes. */
async function take(player: Swapper, ways: readonly Way[], moves = true) {
  let side: Side = 'left';
  for (const way of ways) {
    await player.until(() => player.sees('wall'), 'no wall comes');
    if (!moves) await player.tap('HSlideRole'); // the first wall may wait for it
    for (const deed of moves ? (way.split(', ') as (Side | Opening)[]) : []) {
      if (deed !== 'left' && deed !== 'right') await OPENINGS[deed](player);
      else if (deed !== side) {
        await player.swipe('HSlideRole', 'left');
        side = deed;
      }
    }
    await player.until(() => !player.sees('wall'), 'the wall does not arrive');
  }
}

/** A player who loses never moves, and does better after a revive. */
export const swapping = (ways: readonly Way[]) => ({
  win: (player: Swapper) => take(player, ways),
  loseForGood: (player: Swapper) => take(player, ways, false),
  async lose(player: Swapper) {
    await take(player, ways, false);
    await player.revive();
    await take(player, ways.slice(ways.findIndex(way => way !== 'left')));
  },
});
