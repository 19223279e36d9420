// A tray of things that are all alike, on the shelf at the lower edge: notes, feed, whatever a scene is put right with.

import type { PropName } from '../../art/index.ts';
import type { Item } from '../../game/common/scene.ts';
import { type Art, fitted } from './art.ts';
import { carried } from './boxes.ts';
import { area, group, type Thing, words } from './scene.ts';
import { SHELF, shelf } from './shelf.ts';

export interface Tray {
  readonly what: Art | PropName;
  readonly count: number;
  readonly size?: number;
  /** Higher than usual, where another row lies below it. */
  readonly raised?: number;
  /** Written on each of them. */
  readonly word?: string;
}
export interface Heap extends Tray {
  /** The middle of its lowest things. */
  readonly heap: readonly [x: number, y: number];
}
/** The things can be named in walkthroughs: "gold1", "gold2" … */
export type TrayParts = {
  readonly shelf: Item;
  readonly gold: Item<{ readonly [name in `gold${number}`]: Item }>;
};

/** More things than this lie in two rows. */
const LONGEST_ROW = 6;
const ROOM = 700;
/** A thumb hits so much, however narrow the thing is. */
const THUMB = 84;

/** Side by side on the shelf, or one on the other in a heap, without one. */
export const tray = (things: Tray | Heap): Record<'shelf' | 'gold', Thing> =>
  'heap' in things ? { shelf: area([0, 0]), gold: heaped(things) } : { shelf, gold: row(things, 'gold') };

/** Things of a heap lie crosswise, five to a layer. */
function heaped({ what, count, size = 96, heap: [x, y] }: Heap): Thing {
  const things = Array.from({ length: count }, (_, i): [string, Thing] => {
    const [layer, place] = [Math.floor(i / 5), i % 5];
    const at = [x + (place - 2) * size * (0.42 - layer * 0.09), y + layer * size * 0.34 + (place % 2) * 8] as const;
    return [
      `gold${i + 1}`,
      carried(what, { at, size: fitted(what, size), reach: [size, size * 0.8], angle: ((i * 7) % 5) * 9 - 18 }),
    ];
  });
  return group(Object.fromEntries(things));
}

/** Things of a further tray, which takes the place of the first. */
export function row<const N extends string>(
  { what, count, size = 96, raised = 0, word }: Tray,
  name: N,
): Thing<{ readonly [name in `${N}${number}`]: Item }> {
  const rows = count > LONGEST_ROW ? 2 : 1;
  const long = Math.ceil(count / rows);
  const placeOf = (i: number) => {
    const [row, column] = [Math.floor(i / long), i % long];
    return [(column - (long - 1) / 2) * (ROOM / long), SHELF.cards + raised + (rows - 1) * (0.5 - row) * size] as const;
  };
  const [width, height] = fitted(what, size * 0.9);
  const reach = [Math.max(width, THUMB), Math.max(height, THUMB)] as const;
  const things = Array.from({ length: count }, (_, i): [string, Thing] => [
    `${name}${i + 1}`,
    carried(
      what,
      { at: placeOf(i), size: [width, height], reach },
      word ? { word: words(word, { letters: 28, color: '#d23a4e' }) } : {},
    ),
  ]);
  return group(Object.fromEntries(things)) as unknown as ReturnType<typeof row<N>>;
}
