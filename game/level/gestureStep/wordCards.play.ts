import type { Player } from '../../../player/player.ts';

/** Lays the uppermost card of a pile on one thing after the other. */
export const layingCards = <N extends string>(player: Player<N | `card${number}`>, count: number) => {
  let left = count;
  return async (...places: N[]): Promise<void> => {
    for (const place of places) await player.drag(`card${left--}`, place);
  };
};
