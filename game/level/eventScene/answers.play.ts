// How questions are answered that each have one right answer, the first button.

import type { Player } from '../../../player/player.ts';

type Answerer = Player<'c1' | 'c2' | 'c3'>;

export function answering(questions: number) {
  const rightFrom = async (player: Answerer, first: number, last = questions) => {
    for (let step = first; step <= last; step++) await player.tap('c1');
  };
  return {
    /** A wrong answer costs a heart, and the question comes again, the last one as well. */
    async win(player: Answerer) {
      await player.tap('c2');
      await rightFrom(player, 1, questions - 1);
      await player.tap('c2');
      await player.tap('c1');
    },
    async lose(player: Answerer) {
      await player.tap('c1');
      for (let hearts = 3; hearts > 0; hearts--) await player.tap('c3');
      await player.revive();
      await rightFrom(player, 2);
    },
  };
}
