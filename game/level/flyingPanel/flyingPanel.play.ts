// How somebody takes what panels bring: from one of the two sides, or with a gesture that brings out a third thing.

import type { Player } from '../../../player/player.ts';

const OPENINGS = {
  away: async (player: Chooser) => {
    await player.swipe('LSlideWall', 'left');
    await player.swipe('RSlideWall', 'right');
  },
  /** The right one is pushed onto the left one. */
  merge: (player: Chooser) => player.swipe('LSlideWall', 'left'),
  /** … by itself, each of the two. */
  join: async (player: Chooser) => {
    await player.swipe('RSlideWall', 'right');
    await player.swipe('LSlideWall', 'left');
  },
  onto: (player: Chooser) => player.swipe('RSlideWall', 'right'),
  split: (player: Chooser) => player.swipe('LSlideWall2', 'left'),
  double: (player: Chooser) => player.doubleTap('doubleClickWall'),
  doubleRight: (player: Chooser) => player.doubleTap('doubleClickWall2'),
  tapRight: (player: Chooser) => player.tap('clickWall'),
  awayRight: (player: Chooser) => player.swipe('RSlideWall', 'right'),
  carry: (player: Chooser) => player.drag('moveTool', 'item1'),
} as const;
type Handle = 'LSlideWall' | 'RSlideWall' | 'LSlideWall2' | 'doubleClickWall' | 'doubleClickWall2' | 'clickWall';
type Chooser = Player<'HSlideRole' | 'wall' | 'item1' | 'moveTool' | Handle>;
type Opening = keyof typeof OPENINGS;
type Side = 'left' | 'right';
/** A side, one of the two things wherever it stands, or a gesture, which some third things still have to be taken after. */
export type Way = Side | 'first' | 'second' | Opening | `${Opening}, ${Side}`;

export async function take(player: Chooser, way: Way): Promise<void> {
  await player.until(() => player.sees('wall'), 'no panel comes');
  for (const deed of way.split(', ') as (Side | 'first' | 'second' | Opening)[]) {
    if (deed === 'first' || deed === 'second') {
      const item = player.looksAt('wall').find(({ name }) => name === (deed === 'first' ? 'item1' : 'item2'));
      await player.swipe('HSlideRole', item!.x < 0 ? 'left' : 'right');
    } else if (deed === 'left' || deed === 'right') await player.swipe('HSlideRole', deed);
    else await OPENINGS[deed](player);
  }
  await player.until(() => !player.sees('wall'), 'the panel does not land');
}

const OTHER: { readonly [way in Way]?: Way } = { left: 'right', first: 'second' };

/** `ways` are the right ones. Whoever loses takes the other thing from the second panel on, and does better after a revive. */
export const choosing = (ways: readonly Way[]) => ({
  async win(player: Chooser) {
    for (const way of ways) await take(player, way);
  },
  async lose(player: Chooser) {
    for (const [i, way] of ways.entries()) await take(player, i === 0 ? way : (OTHER[way] ?? 'left'));
    await player.revive();
    for (const way of ways.slice(1)) await take(player, way);
  },
});

/** Takes the other thing of one panel alone, and loses with it. */
export const slipping = (ways: readonly Way[], at: number) => async (player: Chooser) => {
  for (const [i, way] of ways.entries()) await take(player, i + 1 === at ? (OTHER[way] ?? 'left') : way);
};
