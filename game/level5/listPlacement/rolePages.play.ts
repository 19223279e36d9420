import type { Player } from '../../../player/player.ts';

interface Ways {
  /** Done first on a page, where a thing has to be made. */
  readonly before?: { readonly [page: number]: () => Promise<void> };
  /** The card of a thing, where it was another thing's before. */
  readonly cards?: { readonly [thing: number]: number };
}

/** Everybody in turn gets his things, so many on each page. */
export async function serve(player: Player, counts: readonly number[], { before, cards }: Ways = {}): Promise<void> {
  let id = 0;
  for (const [i, count] of counts.entries()) {
    await player.wait(8); // until the page has turned and he has spoken
    await before?.[i + 1]?.();
    for (let n = 0; n < count; n++) {
      id++;
      await player.drag(`item${cards?.[id] ?? id}`, `ren${i + 1}`);
    }
  }
}
