// A page that somebody has written in a hurry. Its text is given as it is read: 【错→对】 is a wrong word with the right
// one, 【□→火锅】 a gap that is filled while a finger rests on it, and 【或】 a word that can go by itself: "part_1".

import { path, rect, line as stroke } from '../../../art/draw.ts';
import { drawing, moving } from '../../../art/index.ts';
import {
  area,
  component,
  type Frame,
  figure,
  group,
  type LevelScene,
  picture,
  type Said,
  type Speech,
  type Story,
  saidBy,
  story,
  type Thing,
  touched,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

interface TypoStory<Gaps extends string, E extends Items, G extends Items, B extends string, L extends string>
  extends Story<G, B, L> {
  /** One entry a paragraph. The first is the heading. */
  readonly text: readonly string[];
  /** What the writer says to each correction, in the order of the text. */
  readonly says: readonly Speech[];
  /** The gaps in the order of the text: what is touched, and after the colon what appears there. */
  readonly gaps?: readonly Gaps[];
  /** How many gaps count, where one excludes another. */
  readonly gapsToFill?: number;
  readonly gapTip?: string;
  /** A little drawing beside the text. */
  readonly element: E;
  /** What is seen when all is right. Then the lines "end" and "end2" are said. */
  readonly endPage: Items;
  /** What a wrong tap is answered with: the first, the second, the last. */
  readonly wrong: readonly [Speech, Speech, Speech];
}
type Box<G> = G extends `${infer B}:${string}` ? B : never;
type Shown<G> = G extends `${string}:${infer S}` ? S : never;
type TypoFrame<Gaps extends string, B extends string> = Frame<B> & {
  readonly [box in
    | Box<Gaps>
    | Shown<Gaps>
    | `click_${number}`
    | `run${number}`
    | `part_${number}`
    | 'page'
    | 'mapLayer']: Item;
};

const LETTERS = 43;
/** Short texts get more air. */
const LINE = { least: 64, most: 78, all: 720 } as const;
/** A finger needs more room than a line has. */
const REACH = 74;
const COLUMNS = 14;
const TOP = 338;
const PAPER = { width: 672, edge: 30, height: 930 } as const;

const INK = '#3c3350';
const NEVER_FIRST = /[，。：；！？、）]/;

interface Piece {
  readonly text: string;
  readonly right?: string;
  readonly apart?: true;
}
const length = ({ text, right }: Piece) => Math.max([...text].length, text === '□' ? [...right!].length : 0);

/** Words that belong together, and single letters. */
const piecesOf = (text: string): Piece[] =>
  [...text.matchAll(/【([^】]+?)→(.+?)】|【(.+?)】|([^【])/gu)].map(([, wrong, right, apart, letter]) =>
    letter ? { text: letter } : apart ? { text: apart, apart: true } : { text: wrong!, right: right! },
  );

interface Written extends Piece {
  readonly column: number;
  readonly row: number;
}
/** Where everything stands: a heading in the middle, paragraphs with an indent. */
function written(text: readonly string[]): { readonly pieces: Written[]; readonly rows: number } {
  const pieces: Written[] = [];
  let row = 0;
  for (const [i, paragraph] of text.entries()) {
    const all = piecesOf(paragraph);
    const long = all.reduce((sum, piece) => sum + length(piece), 0);
    let column = i === 0 ? (COLUMNS - long) / 2 : long <= COLUMNS ? 0 : 2;
    for (const piece of all) {
      if (column + length(piece) > COLUMNS && !NEVER_FIRST.test(piece.text)) {
        column = 0;
        row++;
      }
      pieces.push({ ...piece, column, row });
      column += length(piece);
    }
    row++;
  }
  return { pieces, rows: row };
}

const lineOf = (rows: number) => Math.max(LINE.least, Math.min(LINE.most, LINE.all / rows));
const placeOf = ({ column, row }: Written, width: number, line: number) =>
  [(column + width / 2 - COLUMNS / 2) * LETTERS, -PAPER.edge - (row + 0.5) * line] as const;
const letters = (text: string, color = INK, hidden = false): Thing =>
  words(text, { letters: LETTERS, color }, { hidden });

/** Letters in a row without a correction between them are one label. */
function plainText(pieces: readonly Written[], line: number): Thing {
  const runs: Written[] = [];
  for (const piece of pieces) {
    const last = runs.at(-1);
    const follows = last?.row === piece.row && last.column + length(last) === piece.column;
    const joins = last && follows && !last.apart && !piece.apart;
    if (piece.right !== undefined) continue;
    if (joins) runs[runs.length - 1] = { ...last, text: last.text + piece.text };
    else runs.push(piece);
  }
  let parts = 0;
  const labels = runs.map((run, i) => {
    const thing = letters(run.text);
    return [
      run.apart ? `part_${++parts}` : `run${i}`,
      { ...thing, place: { ...thing.place, at: placeOf(run, length(run), line) } },
    ] as const;
  });
  return group(Object.fromEntries(labels));
}

const paper = {
  ...drawing(
    () => rect(4, 8, 92, 92, '#00000022', 6) + rect(0, 0, 92, 92, '#fffdf4', 6) + rect(0, 0, 92, 10, '#f4ead2', 5),
    () => ({ x: 0, y: 0, width: 96, height: 100 }),
  ),
  insets: { left: 16, right: 20, top: 20, bottom: 24 },
};
const ring = drawing(() =>
  path(
    'M14 44C8 14 92 4 98 40C102 78 18 88 16 50C16 30 50 8 84 14',
    'none',
    'stroke="#ef3b4d" stroke-width="7" stroke-linecap="round"',
  ),
);
const gapLine = (width: number) =>
  drawing(
    () => stroke(`4,4 ${width - 4},4`, '#b7a9c9', 5, 'stroke-dasharray="10 9"'),
    () => ({ x: 0, y: 0, width, height: 8 }),
  );

export function typoHuntScene<
  const E extends Items,
  const G extends Items,
  const B extends string,
  const L extends string,
  const Gaps extends string = never,
>({
  text,
  says,
  gaps = [],
  gapsToFill = gaps.length,
  gapTip = '',
  element,
  endPage,
  wrong,
  game,
  lines,
  data,
  ...rest
}: TypoStory<Gaps, E, G, B, L>): LevelScene<G & TypoFrame<Gaps, B>, L> {
  const { pieces, rows } = written(text);
  const line = lineOf(rows);
  const typos = pieces.filter(piece => piece.right !== undefined && piece.text !== '□');
  const holes = pieces.filter(piece => piece.text === '□');
  const height = rows * line + PAPER.edge * 2;
  const word = (piece: Written, i: number): [string, Thing] => [
    `click_${i + 1}`,
    area(
      [length(piece) * LETTERS + 20, REACH],
      { at: placeOf(piece, length(piece), line) },
      { '0': letters(piece.text), '1': letters(piece.right!, '#e0364a', true) },
    ),
  ];
  const hole = (piece: Written, i: number): [string, Thing][] => {
    const [box, shown] = gaps[i]!.split(':') as [string, string];
    const width = length(piece) * LETTERS;
    const at = placeOf(piece, length(piece), line);
    const thing = touched([width, REACH], { at });
    const inked = letters(piece.right!, '#e0364a', true);
    return [
      [box, { ...thing, parts: { ...thing.parts, line: picture(gapLine(width - 12), { at: [0, -22] }) } }],
      [shown, { ...inked, place: { ...inked.place, at } }],
    ];
  };
  /** The letter before a wrong one tells it from its like. */
  const tipOf = (piece: Written) => {
    const before = pieces[pieces.indexOf(piece) - 1];
    const context = before && before.right === undefined && !/[，。：；！？、　]/.test(before.text) ? before.text : '';
    return context ? `点击${context}后面的${piece.text}字` : `点击${piece.text}字`;
  };
  const count = typos.length + gapsToFill;
  const scene = story({
    ...rest,
    lines: {
      ...lines,
      ...Object.fromEntries(says.map((speech, i): [string, Said] => [`click_${i + 1}`, saidBy('', speech)])),
      ...Object.fromEntries(wrong.map((speech, i): [string, Said] => [`wrong${2 - i}`, saidBy('', speech)])),
    } as Record<string, Said<B>>,
    data: {
      ...data,
      levelCfg: [
        ...typos.map(piece => ({ Initial_id: piece.text, right_id: piece.right })),
        ...holes.slice(0, gapsToFill).map(({ right }) => ({ Initial_id: '', right_id: right })),
      ],
      rows: [
        ...typos.map((piece, i) => ({ id: i + 1, tips: tipOf(piece) })),
        ...(gapTip ? [{ id: typos.length + 1, tips: gapTip }] : []),
      ],
    },
    game: {
      ...game,
      lblTitle: group(
        {
          misspellLabel: words('还有　　个错别字', { letters: 30, color: '#ffffff', rim: INK }, { at: [-165, 0] }),
          lblSubtitle: words(`${count}`, { letters: 34, color: '#ffd95c', rim: INK }, { at: [-196, 1] }),
          wrongNumLabel: words('剩余错误次数:3', { letters: 30, color: '#ffffff', rim: INK }, { at: [185, 0] }),
        },
        { at: [0, 392] },
      ),
      pageScrollView: area(
        [PAPER.width, Math.min(height, PAPER.height)],
        { at: [0, TOP], anchor: [0.5, 1], has: [component('ScrollView', { vertical: true })] },
        {
          content: area(
            [PAPER.width, height],
            { anchor: [0.5, 1] },
            {
              page: picture(
                paper,
                { anchor: [0.5, 1], size: [PAPER.width, height] },
                {
                  otherWords: plainText(pieces, line),
                  mapLayer: group(Object.fromEntries(typos.map(word))),
                  imgNode: group(Object.fromEntries(holes.flatMap(hole))),
                },
              ),
            },
          ),
        },
      ),
      element: group(element, { hidden: true }),
      endPage: group(endPage, { hidden: true }),
      redCircle: figure(moving({ ring: { what: ring, at: [-56, -46] } }, { animation: 'strike' }), { hidden: true }),
    },
  });
  return withParts(scene);
}
