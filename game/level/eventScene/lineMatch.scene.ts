// A finger draws lines from what stands on the left to what belongs to it on the right.

import { rect } from '../../../art/draw.ts';
import { drawing, drawUi } from '../../../art/index.ts';
import {
  type Art,
  group,
  type LevelScene,
  picture,
  type Story,
  type Thing,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { eventScene } from './eventScene.scene.ts';

/** The speaker, the left half, the right half, and the one who answers if that is somebody else. */
export type Pair<B extends string> = readonly [by: B, first: string, second: string, answers?: B];

interface LineMatch<B extends string, L extends string, G extends Items> extends Omit<Story<G, B, L>, 'game' | 'tip'> {
  readonly pairs: readonly Pair<NoInfer<B>>[];
  /** Which right half stands in which row, from 1. */
  readonly order: readonly number[];
  /** Before each left half. */
  readonly heads?: readonly Art[];
  /** The tip for a pair. */
  readonly tips: (pair: Pair<B>, number: number) => string;
  /** How wide the columns are. */
  readonly widths: readonly [left: number, right: number];
  /** From one row to the next. */
  readonly row: number;
  readonly behind: G;
}
type Halves = {
  readonly question: Item<{ readonly [name in `question${number}`]: Item }>;
  readonly answer: Item<{ readonly [name in `answer${number}`]: Item }>;
};

const SIDE = 367;
const TOP = 268;
const INK = '#833935';

const stroke = (colour: string) =>
  drawing(
    () => rect(0, 0, 64, 12, '#ffffff', 6) + rect(2, 2, 60, 8, colour, 4),
    () => ({ x: 0, y: 0, width: 64, height: 12 }),
  );

export function lineMatchScene<const B extends string, const L extends string, const G extends Items>({
  pairs,
  order,
  heads,
  tips,
  widths: [left, right],
  row,
  behind,
  lines,
  ...rest
}: LineMatch<B, L, G>): LevelScene<G & Halves, L> {
  const high = row - 8;
  const y = (i: number) => TOP - row / 2 - i * row;
  const plate = (text: string, width: number, head?: Art): Items => ({
    normal: picture(drawUi('button', 'paper', width, high)),
    select: picture(drawUi('button', 'primary', width, high), { hidden: true }),
    ...(head && { head: picture(head, { at: [high / 2 - width / 2, 2], size: high - 12 }) }),
    text: words(
      text,
      { letters: 25, color: INK },
      { at: [head ? high / 2 - 4 : 0, 3], size: [width - 28 - (head ? high - 14 : 0), high - 12] },
    ),
  });
  const questions = pairs.map(([, first], i): [string, Thing] => [
    `question${i + 1}`,
    group(plate(first, left, heads?.[i]), { at: [left / 2 - SIDE, y(i)], size: [left, high] }),
  ]);
  const answers = order.map((pair, i): [string, Thing] => [
    `answer${pair}`,
    group(plate(pairs[pair - 1]![2], right), { at: [SIDE - right / 2, y(i)], size: [right, high] }),
  ]);
  const drawn = (name: string, colour: string) => picture(stroke(colour), { anchor: [0, 0.5], hidden: true, name });
  const said = pairs.flatMap(([by, first, second, answers = by], i) => [
    [`${i + 1}01`, [by, first] as const],
    [`${i + 1}02`, [answers, second] as const],
  ]);
  const scene = eventScene({
    component: 'LineMatchLevelBase',
    ...rest,
    lines: { ...Object.fromEntries(said), ...lines },
    steps: pairs.map((pair, i) => ({ id: i + 1, tips: tips(pair, i + 1) })),
    game: {
      ...behind,
      question: group(Object.fromEntries(questions)),
      answer: group(Object.fromEntries(answers)),
      graphicsFinal: group(Object.fromEntries(pairs.map((_, i) => [`line${i + 1}`, drawn(`line${i + 1}`, '#ff9d2e')]))),
      graphics: drawn('graphics', '#5a9cf5'),
    },
  });
  return withParts(scene);
}
