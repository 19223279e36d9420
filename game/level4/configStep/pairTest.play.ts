import type { Play, Player } from '../../../player/player.ts';

type Side = 'left' | 'right';
const other = { left: 'right', right: 'left' } as const;

/** Wins with the right one of each pair. Who loses picks a wrong one once, and hears of it in the end. */
export function pickPlays<S>(...sides: readonly Side[]): { readonly win: Play<S>; readonly lose: Play<S> } {
  const play = (isWrong: boolean) => async (player: Player) => {
    for (const [i, side] of sides.entries()) {
      await player.drag(`test${i + 1}`, 'both');
      await player.tap(`pick_${isWrong && i === 1 ? other[side] : side}`);
    }
  };
  return { win: play(false) as Play<S>, lose: play(true) as Play<S> };
}
