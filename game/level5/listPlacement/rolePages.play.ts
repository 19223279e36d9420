import type { Play, Player } from '../../../player/player.ts';

interface Ways {
  /** Done first on a page, where a thing has to be made. */
  readonly before?: { readonly [page: number]: () => Promise<void> };
  /** The card of a thing, where it was another thing's before. */
  readonly cards?: { readonly [thing: number]: number };
  /** The pages don't turn by themselves. */
  readonly leafs?: true;
}

/** The numbers of so many things that lie mixed in one list. */
export const mixed = (count: number): { readonly [thing: number]: number } =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [i + 1, ((i * 7) % count) + 1]));

/** Everybody in turn gets his things, so many on each page. */
export async function serve(
  player: Player,
  counts: readonly number[],
  { before, cards, leafs }: Ways = {},
): Promise<void> {
  let id = 0;
  for (const [i, count] of counts.entries()) {
    if (leafs && i > 0) await player.tap('rightBtn');
    await player.wait(8); // until the page has turned and he has spoken
    await before?.[i + 1]?.();
    for (let n = 0; n < count; n++) {
      id++;
      await player.drag(`item${cards?.[id] ?? id}`, `ren${i + 1}`);
    }
  }
}

/** The first one gets what he doesn't want, so often. Whoever goes on has all tries again. */
export async function misgive(player: Player, gift: string, tries: number, win: Play): Promise<void> {
  await player.wait(8); // until he has spoken
  for (let n = 0; n < tries; n++) {
    await player.drag(gift, 'ren1');
    await player.wait(1);
  }
  await player.revive();
  await win(player);
}
