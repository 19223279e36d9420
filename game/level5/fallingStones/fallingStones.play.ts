// How somebody plays who looks for three equal coins, and likes to dig where the hole is already deep.

import type { Player, SeenThing } from '../../../player/player.ts';

/** Between two moves, to find the next one. */
const THINKING_SECONDS = 1.5;
const MOST_MOVES = 150;

const keyOf = (x: number, y: number) => `${Math.round(x)},${Math.round(y)}`;

/** Plays until the level ends or no move is left. */
export async function matchCoins(player: Player<'grid' | 'btnClean'>, pitch = 58): Promise<void> {
  for (let moves = 0; !player.isOver; moves++) {
    if (moves > MOST_MOVES) throw new Error(`stones are left after ${MOST_MOVES} moves`);
    const coins = player.looksAt('grid');
    const move = bestMove(coins, pitch);
    if (player.looksAt('btnClean').some(({ name }) => name === 'ready')) await player.tap('btnClean');
    else if (move) await player.slide(move[0], move[1]);
    else return;
    await player.wait(THINKING_SECONDS);
  }
}

type Place = readonly [x: number, y: number];

/** He has found out what some coins are that look otherwise. */
function bestMove(coins: readonly SeenThing[], pitch: number): readonly [Place, Place] | undefined {
  const colors = new Map(coins.map(({ x, y, shows }) => [keyOf(x, y), shows[0]!.replace('also', '')]));
  const left = (x: number) => coins.filter(coin => Math.abs(coin.x - x) < 1).length;
  let best: { move: readonly [Place, Place]; score: number } | undefined;
  for (const { x, y } of coins) {
    for (const [dx, dy] of [
      [pitch, 0],
      [0, pitch],
    ] as const) {
      const [here, there] = [keyOf(x, y), keyOf(x + dx, y + dy)];
      const [one, other] = [colors.get(here)!, colors.get(there)];
      if (!other || one === other) continue;
      colors.set(here, other).set(there, one);
      const runs = [...runsAt(colors, x, y, pitch), ...runsAt(colors, x + dx, y + dy, pitch)];
      colors.set(here, one).set(there, other);
      const score = runs.reduce((sum, place) => sum + 1 / left(place[0]), 0);
      if (score > (best?.score ?? 0))
        best = {
          score,
          move: [
            [x, y],
            [x + dx, y + dy],
          ],
        };
    }
  }
  return best?.move;
}

/** The places that would be cleared with this one. */
function runsAt(colors: ReadonlyMap<string, string>, x: number, y: number, pitch: number): Place[] {
  const color = colors.get(keyOf(x, y));
  return [
    [pitch, 0],
    [0, pitch],
  ].flatMap(([dx, dy]) => {
    const run: Place[] = [[x, y]];
    for (const way of [1, -1]) {
      for (let i = way; colors.get(keyOf(x + i * dx!, y + i * dy!)) === color; i += way)
        run.push([x + i * dx!, y + i * dy!]);
    }
    return run.length >= 3 ? run : [];
  });
}
