import type { Player } from '../../../player/player.ts';

type Half = `left${number}` | `right${number}`;

/**
 * Finds the other half of a word, wherever it was dealt, and drops
 * it on the first. Dealt beside it, it may have joined by itself.
 */
export async function join(player: Player<Half>, word: number, right: string, count: number): Promise<void> {
  if (!player.sees(`left${word}`)) return;
  for (let i = 1; i <= count; i++) {
    const half = `right${i}` as const;
    if (player.sees(half) && player.reads(half) === right) return player.drag(half, `left${word}`);
  }
  throw new Error(`nobody has "${right}"`);
}
