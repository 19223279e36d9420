import type { Player } from '../../../player/player.ts';

/** Finds a word in the grid, as a reader would, and goes over it. */
export async function spell(player: Player, columns: number, ...found: readonly string[]): Promise<void> {
  await player.until(() => player.sees('cell1'), 'there is no grid');
  const letters: string[] = [];
  while (player.sees(`cell${letters.length + 1}`)) letters.push(player.reads(`cell${letters.length + 1}`));
  for (const word of found) {
    await player.until(() => player.sees('cell1') || player.isOver, 'there is no grid any more');
    const ways = letters.flatMap((_, cell) => [1, columns].map(step => [...word].map((_, i) => cell + i * step)));
    const way = ways.find(cells => cells.every((cell, i) => letters[cell] === word[i]));
    if (!way) throw new Error(`nobody finds ${word}`);
    await player.drag(`cell${way[0]! + 1}`, `cell${way.at(-1)! + 1}`);
  }
}
