// How the things of a tray are spent, and how somebody gets too much.

import type { Player } from '../../../player/player.ts';

type Spender<Name extends string> = Player<Name | `moneyLayer${number}`>;

/** One for each of these, from the `first` on. */
export async function spend<Name extends string>(player: Spender<Name>, onto: readonly Name[], first = 0) {
  for (const [i, thing] of onto.entries()) if (i >= first) await player.drag(`moneyLayer${i + 1}`, thing);
}

/** The first ones are spent well. Then `greedy` gets two more, although the other side warns. */
export const spoiling =
  <Name extends string>(
    well: readonly Name[],
    greedy: Name,
    goOn: (player: Spender<Name>, first: number) => Promise<void>,
  ) =>
  async (player: Spender<Name>): Promise<void> => {
    await spend(player, well);
    for (let i = 0; i < 2; i++) await player.drag(`moneyLayer${well.length + 1}`, greedy);
    await player.revive();
    await goOn(player, well.length);
  };
