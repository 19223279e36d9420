// How the things of a tray are spent, fairly or not.

import type { Player } from '../../../player/player.ts';

type Spender<Name extends string> = Player<Name | `moneyLayer${number}`>;

/** One for each of these. */
export async function spend<Name extends string>(player: Spender<Name>, onto: readonly Name[]) {
  for (const [i, thing] of onto.entries()) await player.drag(`moneyLayer${i + 1}`, thing);
}

/** The first one gets what the last one should have. */
export const unfairly = <Name>(onto: readonly Name[]): readonly Name[] => [onto[0]!, ...onto.slice(0, -1)];
