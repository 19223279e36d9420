// How questions are answered that each have one right answer, the first button.

import type { Player } from '../../../player/player.ts';

type Answerer = Player<'c1' | 'c2' | 'c3'>;

export function answering(questions: number) {
  const rightFrom = async (player: Answerer, first: number) => {
    for (let step = first; step <= questions; step++) await player.tap('c1');
  };
  return {
    /** One wrong answer costs a heart, and the question comes again. */
    async win(player: Answerer) {
      await player.tap('c2');
      await rightFrom(player, 1);
    },
    async lose(player: Answerer) {
      await player.tap('c1');
      for (let hearts = 3; hearts > 0; hearts--) await player.tap('c3');
      await player.revive();
      await rightFrom(player, 2);
    },
  };
}
