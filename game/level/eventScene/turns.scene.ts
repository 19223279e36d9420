// Things or people come one after the other, and each is sent where it belongs.

import type { Said, Says, Step } from '../../../workshop/kit/index.ts';
import type { TurnsTable } from './TurnsLevelBase.ts';

interface Turn<B extends string> {
  /** The node "come1" belongs to the first turn. */
  readonly to: string;
  /** Stays on the screen until it is answered. Some come without a word. */
  readonly asks?: Said<B>;
  readonly tips: string;
  /** Said in the right place, and in others where that is not the usual "miss" of the place. */
  readonly says: Says<B>;
  readonly misses?: { readonly [place: string]: Said<B> };
  /** The number of what must be tried on it first. */
  readonly test?: number;
}

/** The steps, lines and data that an `eventScene` needs for them. `tests` are tried on those who have one. */
export function inTurn<const B extends string, const L extends string>(
  turns: readonly Turn<B>[],
  lines: { readonly [line in L]: Said<B> },
  tests: readonly Step<NoInfer<B>>[] = [],
) {
  const all = turns.map((turn, i) => ({ id: i + 1, ...turn }));
  const asked = all.flatMap(({ id, asks }) => (asks ? [[`ask${id}`, asks]] : []));
  const missed = all.flatMap(({ id, misses = {} }) =>
    Object.entries(misses).map(([place, said]) => [`miss${id}_${place}`, said]),
  );
  return {
    steps: [
      ...all.map(({ id, tips, says }) => ({ id, tips, says })),
      ...tests.map(test => ({ ...test, extra: true as const })),
    ],
    lines: { ...lines, ...(Object.fromEntries([...asked, ...missed]) as Record<`ask${number}`, Said<B>>) },
    data: { turns: all.map(({ id, to, test }) => ({ id, to, test })) } satisfies TurnsTable,
  };
}
