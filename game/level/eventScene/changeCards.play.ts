// How somebody lays one card after the other on what is old, from the top of the pile.

import type { Player } from '../../../player/player.ts';

export const laying =
  (name: string, count: number) =>
  async <Name extends string>(player: Player<Name>, ...onto: readonly NoInfer<Name>[]): Promise<void> => {
    for (const thing of onto) await player.drag(`${name}${count--}` as Name, thing);
  };
