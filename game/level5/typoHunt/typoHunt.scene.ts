// Wrong words are found on a page, and put right with a tap. The page is written as `typoText.scene.ts` tells.

import { path, rect, line as stroke } from '../../../art/draw.ts';
import { drawing, moving, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  carried,
  component,
  dataFor,
  type Frame,
  figure,
  group,
  type LevelScene,
  type Place,
  picture,
  type Said,
  SHOWS_COUNT,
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
import { inTurn, quoted, toDo, toDrag, toTap } from '../../stagecraft/tipWords.ts';
import type { OddPlace, TypoTable } from './TypoHuntLevelBase.ts';
import { columnOf, lengthOf, runsOf, type Written, written } from './typoText.scene.ts';

type Seen = readonly [what: Art | PropName, place: Place];

interface TypoStory<Gaps extends string, E extends Items, G extends Items, B extends string, L extends string>
  extends Story<G, B, L> {
  /** One entry a paragraph. The first is the heading. */
  readonly text: readonly string[];
  /** The writer's words to each correction, in the order of the text. */
  readonly says: readonly Speech[];
  /** The gaps in the order of the text: what is touched, and after the colon what appears there. */
  readonly gaps?: readonly Gaps[];
  /** One for each gap; a single one where any of them will do. */
  readonly gapTips?: readonly string[];
  /** A slip that isn't on the page, or what is left to do: its tip, and for how many slips it counts. The level does it. */
  readonly elsewhere?: readonly [tip: string, counts: 0 | 1];
  /** For how many slips two words count that stand in each other's place. */
  readonly turnCounts?: 1 | 2;
  /** Which way a finger wipes across them; either, if you don't say. */
  readonly turnsBy?: 'left' | 'sideways';
  /** Three and more such words are carried, in this order. The last one falls into its place by itself. */
  readonly moves?: readonly number[];
  /** Swiped this way, he does what a finger could carry. He may wait `under` something that is pulled down. */
  readonly helper?: { readonly who: Seen; readonly way: 'left' | 'right'; readonly under?: Seen };
  /** How many slips are left, as it stands above the page. */
  readonly counts?: string;
  /** A little drawing beside the text. */
  readonly element: E;
  /** The page that is seen when all is right. Then the lines "end", "end2" and "end3" are said. */
  readonly endPage: Items;
  /** Answers to a wrong tap: the first, the second, the last. */
  readonly wrong: readonly [Speech, Speech, Speech];
}
type PlaceOf<G> = G extends `${infer B}:${string}` ? B : never;
type Shown<G> = G extends `${string}:${infer S}` ? S : never;
type Numbered = 'click_' | 'run' | 'part_' | 'part' | 'goal' | 'pair' | 'held';
type TypoFrame<Gaps extends string, B extends string> = Frame<B> & {
  readonly [box in
    | PlaceOf<Gaps>
    | Shown<Gaps>
    | `${Numbered}${number}`
    | 'turn'
    | 'stroke'
    | 'helper'
    | 'helperCover'
    | 'page'
    | 'mapLayer']: Item;
};

const LETTERS = 43;
/** Short texts get more air. */
const LINE = { least: 64, most: 78, all: 720 } as const;
/** A finger needs more room than a line has, */
const [THUMB, REACH] = [63, 74];
/** … and may touch the comma beside a word. */
const COMMAS = 36;
const TOP = 338;
const PAPER = { width: 672, edge: 30, height: 930 } as const;
/** Below a long page there is room for the words that it goes on, and for what is said. */
const LONG = 798;
/** From a page to the next. */
const PAGE_STEP = 750;
const TURNS = '左滑翻页 ';

/** The ids of the tips for places that take another gesture than a tap, and for what isn't on the page. */
const [FIRST_ODD, ELSEWHERE] = [101, 100];

const INK = '#3c3350';
const RED = '#e0364a';

const lineOf = (rows: number) => Math.max(LINE.least, Math.min(LINE.most, LINE.all / rows));
const letters = (text: string, color = INK, place: Place = {}): Thing =>
  words(text, { letters: LETTERS, color }, place);

const paper = {
  ...drawing(
    () => rect(4, 8, 92, 92, '#00000022', 6) + rect(0, 0, 92, 92, '#fffdf4', 6) + rect(0, 0, 92, 10, '#f4ead2', 5),
    () => ({ x: 0, y: 0, width: 96, height: 100 }),
  ),
  insets: { left: 16, right: 20, top: 20, bottom: 24 },
};
/** Shakes a part that has slipped and is loose. */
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
    () => stroke(`4,4 ${width - 4},4`, '#e0364a', 6, 'stroke-dasharray="9 6"'),
    () => ({ x: 0, y: 0, width, height: 8 }),
  );

/** Odd things on the page, and those of them that take another gesture than a tap. */
interface Odd {
  readonly things: Items;
  readonly places?: Readonly<Record<string, Omit<OddPlace, 'id'> & { readonly tip: string }>>;
}
type At = (piece: Written, letters?: number) => readonly [number, number];

/** Wrong letters, and the right ones that come in their place. */
const mended = (piece: Written, at: At, look: Thing = letters(piece.text), more: Items = {}) =>
  area(
    [lengthOf(piece) * LETTERS + COMMAS, REACH],
    { at: at(piece) },
    {
      ...more,
      wrong: { ...look, place: { ...look.place, name: '0' } },
      right: letters(piece.right!, RED, { hidden: true, name: '1' }),
    },
  );

/** The letters of a piece with a part that has slipped; the part itself is carried. */
function slip(piece: Written, number: number, at: At): Odd {
  const { text, part, kind } = piece;
  const [x, y] = at(piece, 2);
  const narrow = (letter: string, x: number) => letters(letter, INK, { scale: [0.62, 1], at: [x, 0] });
  const full = (letter: string, x: number) => letters(letter, INK, { at: [x, 0] });
  const half = LETTERS / 2;
  const [one = '', other = ''] = text;
  const toRight = kind === 'slip>';
  const look = toRight
    ? { one: narrow(one, -half + 8), other: full(other, half) }
    : { one: full(one, -half), other: narrow(other, half + 8) };
  const [from, goal] = toRight ? [-half - 13, half] : [half - 13, -half];
  const [pair, part1, place] = [`pair${number}`, `part${number}`, `goal${number}`];
  return {
    things: {
      [pair]: mended(piece, at, group(look)),
      [place]: area([LETTERS + 16, REACH], { at: [x + goal, y], through: true }),
      [part1]: carried(
        undefined,
        { at: [x + from, y], size: [THUMB, REACH], has: [nudges] },
        { text: letters(part!, INK, { scale: [0.48, 0.96] }) },
      ),
    },
    places: {
      [part1]: {
        tip: toDrag(quoted(part!), `旁边的${quoted(toRight ? other : one)}上`),
        by: 'carry',
        to: place,
        corrects: [pair],
        counts: 2,
        says: part1,
      },
    },
  };
}

function held(piece: Written, number: number, at: At): Odd {
  const name = `held${number}`;
  return {
    things: { [name]: mended(piece, at, undefined, { click: area([0, 0]) }) },
    places: {
      [name]: { tip: toDo('hold', `${quoted(piece.text)}字`), by: 'hold', corrects: [name], counts: 1, says: name },
    },
  };
}

/** The stroke of the lower letter belongs to the upper one. */
function strokes([upper, lower]: readonly Written[], at: At): Odd {
  if (!upper || !lower) return { things: {} };
  const bar = letters('一', INK, { scale: [0.86, 1], at: [0, 15] });
  return {
    things: {
      upper: mended(upper, at),
      lower: mended(lower, at, letters(lower.right!, INK, { scale: [1, 0.86], at: [0, -3] })),
      stroke: area([LETTERS + 30, REACH], { at: at(lower), has: [nudges] }, { bar, click: area([0, 0]) }),
    },
    places: {
      stroke: {
        tip: toDo('up', `${quoted(lower.text)}字最上面一横`),
        by: 'up',
        to: 'upper',
        corrects: ['upper', 'lower'],
        counts: 2,
        says: 'stroke',
      },
    },
  };
}

/** Somebody has left out words. Where there are more gaps than tips, one of them is enough. */
function gapsIn(holes: readonly Written[], names: readonly string[], tips: readonly string[], at: At): Odd[] {
  const boxes = names.map(name => name.split(':') as [box: string, shown: string]);
  const isEither = tips.length < holes.length;
  return holes.map((piece, i) => {
    const [box, shown] = boxes[i]!;
    const width = lengthOf(piece) * LETTERS;
    const place = { at: at(piece) };
    const others = boxes.filter(([name]) => name !== box).map(([name]) => name);
    return {
      things: {
        [box]: area([Math.max(width, THUMB), REACH], place, {
          line: picture(gapLine(width - 12), { at: [0, -22] }),
          click: area([0, 0]),
        }),
        [shown]: letters(piece.right!, RED, { ...place, hidden: true }),
      },
      places: {
        [box]: {
          tip: tips[i] ?? tips[0]!,
          by: 'hold',
          shows: shown,
          ...(isEither && { hides: [...others, 'part_1'] }),
          counts: 1,
          says: shown,
        },
      },
    };
  });
}

/** Two words have changed places, and a finger that wipes across turns them round; what is wrong between them comes first. */
function turned(
  [one, other]: readonly [Written, Written],
  between: readonly (readonly [name: string, piece: Written])[],
  all: string,
  counts: number,
  by: 'left' | 'sideways',
  at: At,
): Odd {
  const [from, to] = [at(one), at(other)];
  const half = ((lengthOf(one) + lengthOf(other)) * LETTERS) / 4;
  return {
    things: {
      tile1: letters(one.text, INK, { at: from, has: [nudges] }),
      tile2: letters(other.text, INK, { at: to, has: [nudges] }),
      turn: touched([to[0] - from[0] + 2 * half + 20, REACH], {
        at: [(from[0] + to[0]) / 2, from[1]],
        hidden: between.length > 0,
      }),
    },
    places: {
      turn: {
        tip: toDo('left', quoted(all)),
        by,
        turns: ['tile1', 'tile2'],
        after: between.map(([name]) => name),
        counts,
        says: 'inOrder',
      },
    },
  };
}

/** Words in a queue: each is carried to its place when that is free. */
function queue(tiles: readonly Written[], moves: readonly number[], at: At): Odd {
  const place = (i: number) => `pair${i + 1}`;
  const things = tiles.flatMap((tile, i): (readonly [string, Item])[] => {
    const isCarried = moves.includes(i + 1);
    const text = letters(tile.text);
    const look = mended(tile, at, isCarried ? group({}) : text);
    const size = [THUMB, REACH] as const;
    return [
      [place(i), look],
      ...(isCarried
        ? ([[`part${i + 1}`, carried(undefined, { at: at(tile), size, has: [nudges] }, { text })]] as const)
        : []),
    ];
  });
  // Whoever is pushed out of the first goal waits where the first word stood.
  const first = tiles[moves[0]! - 1]!;
  const pushed = tiles.findIndex(({ right }) => right === first.text);
  const inTheWay = tiles[pushed]!.text;
  const waits = letters(inTheWay, INK, { at: at(first), hidden: true });
  const all = quoted(tiles.map(({ text }) => text).join(''));
  const places = moves.map((number, turn) => {
    const { text } = tiles[number - 1]!;
    const goal = tiles.findIndex(({ right }) => right === text);
    const isLast = turn === moves.length - 1;
    const rest = tiles.flatMap(({ right }, i) =>
      moves.some(move => tiles[move - 1]!.text === right) ? [] : [place(i)],
    );
    const corrects = [place(goal), ...(isLast ? rest : [])];
    const before = moves[turn - 1];
    return [
      `part${number}`,
      {
        tip: toDrag(`${turn === 0 ? `${all}里的` : ''}${quoted(text)}`, `${quoted(inTheWay)}那儿`),
        by: 'carry',
        to: place(goal),
        corrects,
        ...(before ? { after: [`part${before}`], hides: ['pushed'] } : { shows: 'pushed' }),
        counts: corrects.length,
        says: isLast ? 'inOrder' : `part${number}`,
      },
    ] as const;
  });
  return { things: { ...Object.fromEntries(things), pushed: waits }, places: Object.fromEntries(places) };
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
  gapTips = [],
  elsewhere,
  turnCounts = 2,
  turnsBy = 'sideways',
  moves = [],
  helper,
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
  const height = rows * line + PAPER.edge * 2;
  const isLong = pages === 1 && height > PAPER.height;
  const at: At = (piece, of = lengthOf(piece)) => [
    piece.page * PAGE_STEP + columnOf(piece, of) * LETTERS,
    -PAPER.edge - (piece.row + 0.5) * line,
  ];
  const of = (...kinds: readonly Written['kind'][]) => pieces.filter(({ kind }) => kinds.includes(kind));
  const typos = of('tapped').map((piece, i) => [`click_${i + 1}`, piece] as const);
  const tiles = of('swapped');
  const [one, other] = tiles;
  const isBetween = (piece: Written) =>
    pieces.indexOf(piece) > pieces.indexOf(one!) && pieces.indexOf(piece) < pieces.indexOf(other!);
  const between = pieces.filter(isBetween).map(({ text, right = text }) => right);
  const odd: Odd[] = [
    ...gapsIn(of('gap'), gaps, gapTips, at),
    ...of('held').map((piece, i) => held(piece, i + 1, at)),
    ...of('slip>', 'slip<').map((piece, i) => slip(piece, i + 1, at)),
    strokes(of('stroke'), at),
    ...(tiles.length === 2
      ? [
          turned(
            [one!, other!],
            typos.filter(([, piece]) => isBetween(piece)),
            [one!.text, ...between, other!.text].join(''),
            turnCounts,
            turnsBy,
            at,
          ),
        ]
      : []),
    ...(tiles.length > 2 ? [queue(tiles, moves, at)] : []),
  ];
  const tips = [...new Set(odd.flatMap(({ places = {} }) => Object.values(places).map(({ tip }) => tip)))];
  const places = Object.fromEntries(
    odd.flatMap(({ places = {} }) =>
      Object.entries(places).map(([name, { tip, ...place }]) => [
        name,
        { ...place, id: FIRST_ODD + tips.indexOf(tip) },
      ]),
    ),
  );
  const oddCount = tips.reduce(
    (sum, _, i) => sum + Object.values(places).find(({ id }) => id === FIRST_ODD + i)!.counts,
    0,
  );
  const count = typos.length + oddCount + (elsewhere?.[1] ?? 0);
  const sheet = (_: unknown, i: number) =>
    [`sheet${i}`, picture(paper, { at: [i * PAGE_STEP, 0], anchor: [0.5, 1], size: [PAPER.width, height] })] as const;
  let parts = 0;
  const plain = runsOf(pieces).map(
    (run, i) =>
      [run.kind === 'apart' ? `part_${++parts}` : `run${i}`, letters(run.text, INK, { at: at(run) })] as const,
  );
  /** The letter before a wrong one tells it from its like, or the one after it where a paragraph or a sign begins. */
  const tipOf = (piece: Written) => {
    const [before, after] = [-1, 1].map(by => pieces[pieces.indexOf(piece) + by]);
    const isFirst = before?.paragraph !== piece.paragraph || before.text === '　';
    const beside = isFirst ? after : before;
    const isStill = beside?.right === undefined || (beside.kind === 'swapped' && isBetween(piece));
    const isTold = beside?.paragraph === piece.paragraph && isStill;
    const context = isTold && !/[，。：；！？、　]/.test(beside.text) ? beside.text : '';
    const where = context && `${quoted(context)}${isFirst ? '前' : '后'}面的`;
    return inTurn(pages > 1 ? `翻到第${piece.page + 1}页` : '', toTap(`${where}${quoted(piece.text)}字`));
  };
  const scene = story({
    component: 'TypoHuntLevelBase',
    ...(pages > 1 && { sounds: { turn: { sound: 'page' } } }),
    ...rest,
    lines: {
      ...lines,
      ...Object.fromEntries(says.map((speech, i): [string, Said] => [`click_${i + 1}`, saidBy('', speech)])),
      ...Object.fromEntries(wrong.map((speech, i): [string, Said] => [`wrong${2 - i}`, saidBy('', speech)])),
    } as Record<string, Said<B>>,
    data: dataFor<TypoTable>(
      {
        rows: [
          ...typos.map(([, piece], i) => ({ id: i + 1, tips: tipOf(piece) })),
          ...tips.map((tip, i) => ({ id: FIRST_ODD + i, tips: tip })),
          ...(elsewhere ? [{ id: ELSEWHERE, tips: elsewhere[0] }] : []),
        ],
        count,
        places,
        elsewhere: elsewhere && ELSEWHERE,
        helps: helper?.way,
        pages,
      },
      data,
    ),
    game: {
      ...game,
      lblTitle: group(
        {
          misspellLabel: words(counts, { letters: 28, color: '#ffffff', rim: INK }, { at: [-133, 0] }),
          lblSubtitle: words(
            `${count}`,
            { letters: 32, color: '#ffd95c', rim: INK },
            { at: [-161, 1], has: SHOWS_COUNT },
          ),
          wrongNumLabel: words('剩余错误次数:3', { letters: 28, color: '#ffffff', rim: INK }, { at: [138, 0] }),
        },
        { at: [0, 392] },
      ),
      pageScrollView: area(
        [PAPER.width, isLong ? LONG : height],
        {
          at: [0, TOP],
          anchor: [0.5, 1],
          has: pages > 1 ? [] : [component('ScrollView', { vertical: true }), ...(isLong ? [component('Mask')] : [])],
        },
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
                  otherWords: group(Object.fromEntries(plain)),
                  mapLayer: group(Object.fromEntries(typos.map(([name, piece]) => [name, mended(piece, at)]))),
                  imgNode: group(Object.assign({}, ...odd.map(({ things }) => things))),
                },
              ),
            },
          ),
        },
      ),
      ...(helper && {
        helpers: group({
          helper: touched(...helper.who),
          ...(helper.under && { helperCover: touched(...helper.under) }),
        }),
      }),
      ...(pages > 1 && {
        lblPage: words(
          `${TURNS}1/${pages}`,
          { letters: 30, color: '#ffffff', rim: INK },
          { at: [0, TOP - height - 34] },
        ),
      }),
      ...(isLong && {
        more: words('往上拖，下面还有', { letters: 30, color: '#ffffff', rim: INK }, { at: [0, TOP - LONG - 28] }),
      }),
      element: group(element, { hidden: true }),
      endPage: group(endPage, { hidden: true }),
      redCircle: figure(moving({ ring: { what: ring, at: [-56, -46] } }, { animation: 'strike' }), { hidden: true }),
    },
  });
  return withParts(scene);
}
