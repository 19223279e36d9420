// How somebody gets the right things in every room, and how the wrong one is taken back.

import type { Player } from '../../../player/player.ts';

type Walker<Opener extends string> = Player<Opener | 'box' | 'clickItem' | `${number}`>;

/**
 * How many lists there are in each step. The wrong thing is the second of the last list of a step; what comes of it may only
 * be seen at the end of a later one.
 */
export const walking = <Opener extends string = 'click1'>(
  lists: readonly number[],
  wrongStep: number,
  begin: (player: Walker<Opener>) => Promise<unknown> = player => player.tap('click1' as Opener),
  lostStep = wrongStep,
) => {
  async function take(player: Walker<Opener>, step: number, wrong = false) {
    for (let list = 1; list <= lists[step - 1]!; list++) {
      const place = wrong && list === lists[step - 1] ? 2 : 1;
      await player.drag(`${100 * step + 10 * list + place}`, 'box');
    }
    await player.tap('clickItem');
  }
  return {
    async win(player: Walker<Opener>) {
      await begin(player);
      for (const i of lists.keys()) await take(player, i + 1);
    },
    async lose(player: Walker<Opener>) {
      await begin(player);
      for (let step = 1; step <= lostStep; step++) await take(player, step, step === wrongStep);
      await player.revive();
      for (let step = lostStep; step <= lists.length; step++) await take(player, step);
    },
  };
};
