import type { Play, Player } from '../../../player/player.ts';

type Side = 'left' | 'right';
const other = { left: 'right', right: 'left' } as const;

/** Wins with the right one of each pair. Who loses picks the first wrong one three times. */
export function pickPlays<S>(...sides: readonly Side[]): { readonly win: Play<S>; readonly lose: Play<S> } {
  const play = (isWrong: boolean) => async (player: Player) => {
    for (const [i, side] of sides.entries()) {
      await player.drag(`test${i + 1}`, 'both');
      if (isWrong && i === 1) {
        for (let times = 0; times < 3; times++) await player.tap(`pick_${other[side]}`);
        await player.revive();
      }
      await player.tap(`pick_${side}`);
    }
  };
  return { win: play(false) as Play<S>, lose: play(true) as Play<S> };
}
