// How the things of a tray are spent, and how somebody gets too much.

import type { Player } from '../../../player/player.ts';

type Spender<Name extends string> = Player<Name | `moneyLayer${number}`>;

/** One for each of these, from the `first` on. */
export async function spend<Name extends string>(player: Spender<Name>, onto: readonly Name[], first = 0) {
  for (const [i, thing] of onto.entries()) if (i >= first) await player.drag(`moneyLayer${i + 1}`, thing);
}

/** The first ones are spent well. Then `greedy` gets one more. */
export const spoiling =
  <Name extends string>(well: readonly Name[], greedy: Name) =>
  async (player: Spender<Name>): Promise<void> => {
    await spend(player, well);
    await player.drag(`moneyLayer${well.length + 1}`, greedy);
  };
