// Wrong words are found on a page, and put right with a tap. Its text is given as it is read: 【错→对】 is a wrong word with the
// right one, 【□→火锅】 a gap that is filled while a finger rests on it, and 【或】 a word that can go by itself: "part_1". 《贼~官》
// is a word in the place of another: it is dropped on one that is wrong as well. Of 《女+子→好》 the first half is pushed onto
// the second, and in 《土>平也→平地》 and 《交<木风→校风》 a part has slipped into the neighbour. An empty paragraph begins a new page,
// which a finger turns.

import { path, rect, line as stroke } from '../../../art/draw.ts';
import { drawing, moving } from '../../../art/index.ts';
import {
  area,
  carried,
  component,
  type Frame,
  figure,
  group,
  type LevelScene,
  type Place,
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
  /** How many slips are left, as it stands above the page. */
  readonly counts?: string;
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
    | `tile${number}`
    | `part${number}`
    | `goal${number}`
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

/** From a page to the next. */
const PAGE_STEP = 750;

const INK = '#3c3350';
const NEVER_FIRST = /[，。：；！？、）]/;

interface Piece {
  readonly text: string;
  readonly right?: string;
  readonly apart?: true;
  /** In the place of another word. */
  readonly isTile?: true;
  /** A part of a letter that belongs to the neighbour, and how it slipped. */
  readonly part?: string;
  readonly slip?: '+' | '>' | '<';
}
const length = ({ text, right, slip }: Piece) =>
  slip === '+' ? 2 : Math.max([...text].length, text === '□' ? [...right!].length : 0);
/** So many wrong letters are right afterwards. */
const worth = ({ slip }: Piece) => (slip === '+' ? 1 : 2);

/** Words that belong together, and single letters. */
const piecesOf = (text: string): Piece[] =>
  [...text.matchAll(/《(.+?)~(.+?)》|《(.)([+><])(.+?)→(.+?)》|【([^】]+?)→(.+?)】|【(.+?)】|([^【《])/gu)].map(
    ([, tile, place, first, slip, rest, whole, wrong, right, apart, letter]) => {
      if (letter) return { text: letter };
      if (apart) return { text: apart, apart: true };
      if (tile) return { text: tile, right: place!, isTile: true };
      if (!slip) return { text: wrong!, right: right! };
      const [part, text] = slip === '<' ? [rest![0]!, first! + rest!.slice(1)] : [first!, rest!];
      return { text, right: whole!, part, slip: slip as '+' };
    },
  );

interface Written extends Piece {
  readonly column: number;
  readonly row: number;
  readonly page: number;
}
/** Where everything stands: a heading in the middle, paragraphs with an indent. */
function written(text: readonly string[]) {
  const pieces: Written[] = [];
  let [row, rows, page] = [0, 0, 0];
  for (const paragraph of text) {
    if (!paragraph) {
      row = 0;
      page++;
      continue;
    }
    const all = piecesOf(paragraph);
    const long = all.reduce((sum, piece) => sum + length(piece), 0);
    let column = row === 0 ? (COLUMNS - long) / 2 : long <= COLUMNS ? 0 : 2;
    for (const piece of all) {
      if (column + length(piece) > COLUMNS && !NEVER_FIRST.test(piece.text)) {
        column = 0;
        row++;
      }
      pieces.push({ ...piece, column, row, page });
      column += length(piece);
    }
    row++;
    rows = Math.max(rows, row);
  }
  return { pieces, rows, pages: page + 1 };
}

const lineOf = (rows: number) => Math.max(LINE.least, Math.min(LINE.most, LINE.all / rows));
const placeOf = ({ column, row, page }: Written, width: number, line: number) =>
  [page * PAGE_STEP + (column + width / 2 - COLUMNS / 2) * LETTERS, -PAPER.edge - (row + 0.5) * line] as const;
const letters = (text: string, color = INK, hidden = false, place: Place = {}): Thing =>
  words(text, { letters: LETTERS, color }, { hidden, ...place });

/** Letters in a row without a correction between them are one label. */
function plainText(pieces: readonly Written[], line: number): Thing {
  const runs: Written[] = [];
  for (const piece of pieces) {
    const last = runs.at(-1);
    const follows = last?.page === piece.page && last.row === piece.row && last.column + length(last) === piece.column;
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
/** What has slipped is loose. */
const nudges = component('NodeAnimation', { size: 5, seconds: 0.4 });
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

/** The letters of a piece with a part that has slipped; the part itself is carried. */
function slipped({ text, part, slip }: Written) {
  const narrow = (letter: string, x: number) => letters(letter, INK, false, { scale: [0.62, 1], at: [x, 0] });
  const full = (letter: string, x: number) => letters(letter, INK, false, { at: [x, 0] });
  const half = LETTERS / 2;
  const [one = '', other = ''] = text;
  if (slip === '+') return { look: { rest: full(one, half) }, part: full(part!, 0), at: -half, goal: half };
  const small = letters(part!, INK, false, { scale: [0.48, 0.96] });
  const look =
    slip === '>'
      ? { one: narrow(one, -half + 8), other: full(other, half) }
      : { one: full(one, -half), other: narrow(other, half + 8) };
  const [at, goal] = slip === '>' ? [-half - 13, half] : [half - 13, -half];
  return { look, part: small, at, goal };
}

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
  counts = '还有　　个错别字',
  element,
  endPage,
  wrong,
  game,
  lines,
  data,
  ...rest
}: TypoStory<Gaps, E, G, B, L>): LevelScene<G & TypoFrame<Gaps, B>, L> {
  const { pieces, rows, pages } = written(text);
  const line = lineOf(rows);
  const tiles = pieces.filter(piece => piece.isTile);
  const slips = pieces.filter(piece => piece.slip);
  const typos = pieces.filter(({ right, text, isTile, slip }) => right && text !== '□' && !isTile && !slip);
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
  const sheet = (_: unknown, i: number) =>
    [`sheet${i}`, picture(paper, { at: [i * PAGE_STEP, 0], anchor: [0.5, 1], size: [PAPER.width, height] })] as const;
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
  const tile = (piece: Written, i: number): [string, Thing] => [
    `tile${i + 1}`,
    carried(
      undefined,
      { at: placeOf(piece, length(piece), line), size: [length(piece) * LETTERS + 20, REACH] },
      {
        text: letters(piece.text),
      },
    ),
  ];
  const slip = (piece: Written, i: number): [string, Thing][] => {
    const [x, y] = placeOf(piece, 2, line);
    const { look, part, at, goal } = slipped(piece);
    const right = letters(piece.right!, '#e0364a', true);
    return [
      [`pair${i + 1}`, area([LETTERS * 2, REACH], { at: [x, y], through: true }, { '0': group(look), '1': right })],
      [`goal${i + 1}`, area([LETTERS + 16, REACH], { at: [x + goal, y], through: true })],
      [`part${i + 1}`, carried(undefined, { at: [x + at, y], size: [63, REACH], has: [nudges] }, { text: part })],
    ];
  };
  /** The letter before a wrong one tells it from its like. */
  const tipOf = (piece: Written) => {
    const before = pieces[pieces.indexOf(piece) - 1];
    const context = before && before.right === undefined && !/[，。：；！？、　]/.test(before.text) ? before.text : '';
    const page = pages > 1 ? `翻到第${piece.page + 1}页，` : '';
    return `${page}点击${context ? `${context}后面的` : ''}${piece.text}字`;
  };
  const count = typos.length + gapsToFill + tiles.length + slips.reduce((sum, piece) => sum + worth(piece), 0);
  const goalOf = ({ text, slip }: Written) => (slip === '>' ? text[1] : text[0]);
  const scene = story({
    ...(pages > 1 && { sounds: { turn: { sound: 'page' } } }),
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
        ...slips.map((piece, i) => ({ id: 101 + i, tips: `拖动${piece.part}到${goalOf(piece)}字上` })),
        ...tiles.slice(1).map((_, i) => ({ id: 201 + i, tips: '拖动站错位置的字' })),
      ],
      count,
      tiles: tiles.map(({ right }) => right),
      slips: slips.map(worth),
      pages,
    },
    game: {
      ...game,
      lblTitle: group(
        {
          misspellLabel: words(counts, { letters: 30, color: '#ffffff', rim: INK }, { at: [-165, 0] }),
          lblSubtitle: words(`${count}`, { letters: 34, color: '#ffd95c', rim: INK }, { at: [-196, 1] }),
          wrongNumLabel: words('剩余错误次数:3', { letters: 30, color: '#ffffff', rim: INK }, { at: [185, 0] }),
        },
        { at: [0, 392] },
      ),
      pageScrollView: area(
        [PAPER.width, Math.min(height, PAPER.height)],
        { at: [0, TOP], anchor: [0.5, 1], has: pages > 1 ? [] : [component('ScrollView', { vertical: true })] },
        {
          content: area(
            [PAPER.width, height],
            { anchor: [0.5, 1] },
            {
              page: area(
                [PAGE_STEP * pages, height],
                { anchor: [0.5 / pages, 1] },
                {
                  sheets: group(Object.fromEntries(Array.from({ length: pages }, sheet))),
                  otherWords: plainText(pieces, line),
                  mapLayer: group(Object.fromEntries(typos.map(word))),
                  imgNode: group(
                    Object.fromEntries([...holes.flatMap(hole), ...tiles.map(tile), ...slips.flatMap(slip)]),
                  ),
                },
              ),
            },
          ),
        },
      ),
      ...(pages > 1 && {
        lblPage: words(
          `左滑翻页 1/${pages}`,
          { letters: 30, color: '#ffffff', rim: INK },
          { at: [0, TOP - height - 34] },
        ),
      }),
      element: group(element, { hidden: true }),
      endPage: group(endPage, { hidden: true }),
      redCircle: figure(moving({ ring: { what: ring, at: [-56, -46] } }, { animation: 'strike' }), { hidden: true }),
    },
  });
  return withParts(scene);
}
