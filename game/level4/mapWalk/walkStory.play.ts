// How somebody gets the right things in every room, and how the wrong one is taken back.

import type { Player } from '../../../player/player.ts';

type Walker = Player<'click1' | 'box' | 'clickItem' | `${number}`>;

/** How many lists there are in each step. The wrong thing is the second of the last list of a step. */
export const walking = (lists: readonly number[], wrongStep: number) => {
  async function take(player: Walker, step: number, wrong = false) {
    for (let list = 1; list <= lists[step - 1]!; list++) {
      const place = wrong && list === lists[step - 1] ? 2 : 1;
      await player.drag(`${100 * step + 10 * list + place}`, 'box');
    }
    await player.tap('clickItem');
  }
  return {
    async win(player: Walker) {
      await player.tap('click1');
      for (const i of lists.keys()) await take(player, i + 1);
    },
    async lose(player: Walker) {
      await player.tap('click1');
      for (let step = 1; step <= wrongStep; step++) await take(player, step, step === wrongStep);
      await player.revive();
      for (let step = wrongStep; step <= lists.length; step++) await take(player, step);
    },
  };
};
