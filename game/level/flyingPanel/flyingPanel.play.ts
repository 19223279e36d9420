// How somebody takes what panels bring: from one of the two sides, or with a gesture that brings out a third thing.

import type { Player } from '../../../player/player.ts';

const OPENINGS = {
  away: async (player: Chooser) => {
    await player.swipe('LSlideWall', 'left');
    await player.swipe('RSlideWall', 'right');
  },
  /** The right one is pushed onto the left one. */
  merge: (player: Chooser) => player.swipe('LSlideWall', 'left'),
  split: (player: Chooser) => player.swipe('LSlideWall2', 'left'),
  double: (player: Chooser) => player.doubleTap('doubleClickWall'),
  doubleRight: (player: Chooser) => player.doubleTap('doubleClickWall2'),
  tapRight: (player: Chooser) => player.tap('clickWall'),
} as const;
type Handle = 'LSlideWall' | 'RSlideWall' | 'LSlideWall2' | 'doubleClickWall' | 'doubleClickWall2' | 'clickWall';
type Chooser = Player<'HSlideRole' | 'wall' | Handle>;
export type Way = 'left' | 'right' | keyof typeof OPENINGS;

export async function take(player: Chooser, way: Way): Promise<void> {
  await player.until(() => player.sees('wall'), 'no panel comes');
  if (way === 'left' || way === 'right') await player.swipe('HSlideRole', way);
  else await OPENINGS[way](player);
  await player.until(() => !player.sees('wall'), 'the panel does not land');
}

/** `ways` are the right ones. Whoever loses takes the other thing from the second panel on, and does better after a revive. */
export const choosing = (ways: readonly Way[]) => ({
  async win(player: Chooser) {
    for (const way of ways) await take(player, way);
  },
  async lose(player: Chooser) {
    for (const [i, way] of ways.entries()) await take(player, i === 0 ? way : way === 'left' ? 'right' : 'left');
    await player.revive();
    for (const way of ways.slice(1)) await take(player, way);
  },
});
