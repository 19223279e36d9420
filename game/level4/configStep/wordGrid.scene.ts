// Somebody asks for something, and a finger finds the word for it in a grid of characters.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import {
  area,
  cover,
  dataFor,
  type Frame,
  group,
  type LevelScene,
  picture,
  type Said,
  type Step,
  shadowless,
  story,
  type Thing,
  type Told,
  tipRow,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { quoted } from '../../stagecraft/tipWords.ts';
import { CLOSED, type GridTable, type WordRow } from './WordGridLevelBase.ts';

interface Question<B extends string> {
  readonly id: number;
  /** Stays until its word is found. */
  readonly asks: Said<B>;
  readonly word: string;
  /** Says more than that it is to be found. */
  readonly tips?: string;
  /** The answer to this word, whoever asked for it. */
  readonly says: Step<B>['says'];
  /** Here any word is right. */
  readonly any?: true;
}
interface Grid {
  readonly columns: number;
  readonly rows: number;
  /** Characters for the cells between the words, in turn. */
  readonly between: string;
}
interface WordGridStory<G extends Items, B extends string, L extends string> extends Told<B, L> {
  readonly game: G;
  readonly steps: readonly Question<NoInfer<B>>[];
  readonly grid: Grid;
}

const BOTTOM = -650;
/** Up to here a grid leaves the scene free. Larger ones cover it. */
const [FREE, ROOM] = [500, 960];
const pitchOf = ({ rows }: Grid) => Math.min(98, (rows > 6 ? ROOM : FREE) / rows);
/** Cells in a row are numbered from the upper left one. */
const nameOf = (cell: number) => `cell${cell + 1}`;

/** The same for every player, and another one in each level. */
function shuffled(count: number, seed: number): number[] {
  const places = Array.from({ length: count }, (_, i) => i);
  let state = seed;
  for (let i = count - 1; i > 0; i--) {
    state = (state * 48271) % 2147483647;
    const j = state % (i + 1);
    [places[i], places[j]] = [places[j]!, places[i]!];
  }
  return places;
}

/** Lays the words out, the longest ones first, to the right or down. */
function layOut(all: readonly string[], { columns, rows, between }: Grid, seed: number) {
  const cells: string[] = Array(columns * rows).fill('');
  const places = new Map<string, readonly number[]>();
  const pathsFrom = (cell: number, length: number) => {
    const [x, y] = [cell % columns, Math.floor(cell / columns)];
    const way = (step: number) => Array.from({ length }, (_, i) => cell + i * step);
    return [...(x + length <= columns ? [way(1)] : []), ...(y + length <= rows ? [way(columns)] : [])];
  };
  const order = all.map((word, i) => [word, i] as const).sort(([a], [b]) => b.length - a.length);
  for (const [word, i] of order) {
    const paths = shuffled(cells.length, seed + i).flatMap(cell => pathsFrom(cell, word.length));
    const path = paths.find(one => one.every(cell => cells[cell] === ''));
    if (!path) throw new Error(`no room for ${word} in the grid`);
    for (const [at, cell] of path.entries()) cells[cell] = word[at]!;
    places.set(word, path);
  }
  let next = 0;
  return { places, cells: cells.map(letter => letter || between[next++ % between.length]!) };
}

/** People stand on it, and a small grid before it. */
const dais = drawing(
  () =>
    rect(0, 0, 750, 750, '#b98d6c') +
    rect(0, 0, 750, 26, '#e3bd94') +
    rect(0, 26, 750, 8, '#96694b') +
    repeat(5, i => rect(i * 150 - 3, 34, 6, 716, '#a97c5c')),
  () => ({ x: 0, y: 0, width: 750, height: 750 }),
);

const tile = (colour: string, edge: string) =>
  shadowless(
    drawing(
      () => rect(0, 0, 92, 92, edge, 16) + rect(0, 0, 92, 86, colour, 16),
      () => ({ x: 0, y: 0, width: 92, height: 92 }),
    ),
  );
const [PLAIN, ON] = [tile('#fff8ea', '#e3cfa8'), tile('#ffd54a', '#e0a52c')];
/** Each word that was found keeps a colour of its own. */
const DONE = [
  tile('#bfe8c8', '#8cc79a'),
  tile('#bcdcf8', '#86b3da'),
  tile('#f8c6d4', '#dc94a9'),
  tile('#d9c8f5', '#af97d8'),
  tile('#ffcfa3', '#e0a066'),
  tile('#b5e8e6', '#7fc2bf'),
  tile('#dfe6a0', '#b3bc62'),
];

function gridOf(cells: readonly string[], found: readonly (readonly number[])[], grid: Grid): Thing {
  const { columns, rows } = grid;
  const pitch = pitchOf(grid);
  const [width, height] = [columns * pitch, rows * pitch];
  const size = [pitch - 6, pitch - 6] as const;
  const cell = (letter: string, i: number) => {
    const at = [
      ((i % columns) + 0.5) * pitch - width / 2,
      height / 2 - (Math.floor(i / columns) + 0.5) * pitch,
    ] as const;
    const looks = {
      plain: picture(PLAIN, { size }),
      on: picture(ON, { size, hidden: true }),
      done: picture(
        DONE[
          Math.max(
            0,
            found.findIndex(word => word.includes(i)),
          ) % DONE.length
        ]!,
        { size, hidden: true },
      ),
      letter: words(letter, { letters: Math.round(pitch * 0.51) }, { at: [0, 3] }),
    };
    return [nameOf(i), area([pitch, pitch], { at }, looks)]; // no gaps for the finger
  };
  return area([width, height], { at: [0, BOTTOM + height / 2] }, Object.fromEntries(cells.map(cell)) as Items) as Thing;
}

export function wordGridScene<const G extends Items, const B extends string, const L extends string>({
  game,
  steps,
  grid,
  lines,
  data,
  ...rest
}: WordGridStory<G, B, L>): LevelScene<G & Frame<B> & { readonly grid: Item }, L> {
  const { places, cells } = layOut(
    steps.map(({ word }) => word),
    grid,
    rest.id,
  );
  const rows = steps.map(({ id, word, any }): WordRow => {
    return { id, cells: places.get(word)!.map(nameOf), ...(any && { any }) };
  });
  const said = steps.flatMap(({ id, asks, says = [] }) => {
    const replies = (typeof says[0] === 'string' ? [says] : says) as readonly Said<B>[];
    return [[`${id}`, asks] as const, ...replies.map((line, i) => [`${id}_${i + 2}`, line] as const)];
  });
  const height = grid.rows * pitchOf(grid);
  const isLarge = height > FREE;
  const top = BOTTOM + height;
  const parts = {
    grid: gridOf(cells, [...places.values()], grid),
    spelled: words('', { letters: 46, color: '#ffffff', rim: '#4a3558' }, { at: [0, top + 30] }),
  };
  const first = (game as Readonly<Record<string, unknown>>).only_1 as Thing | undefined;
  const whole = story({
    component: 'WordGridLevelBase',
    ...rest,
    // The list shows somebody who asks.
    ...(rest.view &&
      first && {
        view: { ...rest.view, of: { ...game, only_1: { ...first, place: { ...first.place, hidden: false } } } },
      }),
    lines: { ...lines, ...Object.fromEntries(said) } as Record<string, Said<B>>,
    data: dataFor<GridTable>(
      {
        words: rows,
        rows: steps.map(({ id, word, tips }) => tipRow(id, tips ?? `滑动连出${quoted(word)}`)),
      },
      data,
    ),
    game: {
      ...game,
      ...(isLarge
        ? {
            cover: group(
              {
                dim: cover({ opacity: 150 }),
                asked: words('', { letters: 36, color: '#ffffff', rim: '#4a3558' }, { at: [0, top + 80] }),
                ...parts,
              },
              { hidden: true },
            ),
          }
        : { dais: picture(dais, { at: [0, BOTTOM + FREE - 375] }), popup: group(parts, { opacity: CLOSED }) }),
    },
  });
  return withParts(whole);
}
