// Charts: cards of a list belong into places all over a large picture, which is told in rows and columns.

import { dot, group as inPlace, line, rect } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  artOf,
  type FieldsOf,
  fitted,
  group,
  picture,
  portrait,
  SHELF,
  type Thing,
  type Told,
  tag,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import type { ListPictureLevelBase } from './ListPictureLevelBase.ts';
import { board, type Card, HINT_LETTERS, hintAt, placing, type Reading } from './placing.scene.ts';

type Pair = readonly [x: number, y: number];

/**
 * Numbered as they stand in the scene. `at` is a column and a row, from 1; both may lie between two. Without it they stand side
 * by side as they come.
 */
type ChartCard<B extends string = string> = Omit<Card<B>, 'id'>;
/** A name to carry to somebody or something that is there already. */
export const nameFor = <const C extends Partial<ChartCard>>(name: string, what: Art | PropName, more?: C) => ({
  name,
  icon: tag,
  word: name,
  empty: what,
  full: what,
  size: 112,
  signAt: 72,
  ...more,
});
/** Two cards by their names and what they are to each other; it is seen when both are there. */
export type Link = readonly [one: string, other: string, what?: string, colour?: string];

interface Merger {
  readonly of: readonly string[];
  readonly at: Pair;
  readonly from: Art;
  readonly to: Art;
  readonly sign: string;
  readonly says: string;
}

interface Chart<B extends string, L extends string> extends Told<B, L>, Reading {
  readonly set?: FieldsOf<ListPictureLevelBase>;
  readonly cards: readonly ChartCard<B>[];
  readonly columns: number;
  /** So many pages, to be turned with buttons, in place of one picture to zoom. */
  readonly pages?: number;
  /** The cards come in their order, which their places don't have. */
  readonly mixed?: true;
  /** The room of each card. */
  readonly cell?: Pair;
  /** The words above it all. */
  readonly headline: string;
  /** Seen where the picture ends. */
  readonly around: Items;
  /** The colours of the sheet and its rim, or what lies there instead. */
  readonly sheet?: readonly [ground: string, rim: string] | Art;
  readonly links?: readonly Link[];
  /** Things that several of them together turn into something else; they are gone then. */
  readonly merged?: readonly Merger[];
  /** The mark of a place that is filled. */
  readonly marks?: PropName;
  /**
   * A sentence hidden in the words below the places: row by row, one letter in each. A letter turns red when its card comes,
   * and with the line "win" the sentence takes the place of the headline.
   */
  readonly reads?: string;
  /** Clues about the cards, above the list; ticked when all of them are there. Nine at most. */
  readonly clues?: readonly (readonly [text: string, names: readonly string[]])[];
  /** Further things in the picture, behind the places; `at` is in its own units. */
  readonly behind?: Items;
  /** In the picture and over the places. */
  readonly above?: Items;
  /** In front of the window. */
  readonly before?: Items;
  readonly hints?: Parameters<typeof placing>[0]['hints'];
  readonly solution?: Parameters<typeof placing>[0]['solution'];
  /** The picture over it all at the end, when the last of the lines "win", "win2" … is said, and what is written below. */
  readonly finale?: readonly [what: Art | PropName, caption?: string];
}

/** Somebody's head, and beside it the thing that tells who it is. */
export const known = (who: Actor, by: Art | PropName, behind?: string): Art =>
  drawing(
    () => {
      const thing = artOf(by);
      const { x, y, width, height } = thing.box();
      const scale = 44 / Math.max(width, height);
      const middle = `translate(${-x - width / 2} ${-y - height / 2})`;
      const badge = dot(0, 0, 27, '#ffffff') + inPlace(`scale(${scale}) ${middle}`, thing.svg());
      return portrait(who, behind).svg() + inPlace('translate(30 28)', badge);
    },
    () => ({ x: -50, y: -50, width: 108, height: 106 }),
  );

/** A thing around the origin, as large as its room. */
function within(what: Art | PropName, room: number): string {
  const { x, y, width, height } = artOf(what).box();
  const middle = `translate(${-x - width / 2} ${-y - height / 2})`;
  return inPlace(`scale(${room / Math.max(width, height)}) ${middle}`, artOf(what).svg());
}

/** A small picture of up to three things that tell a story together. */
export const vignette = (things: readonly (Art | PropName)[], ground = '#d8ecf7'): Art =>
  drawing(
    () => {
      const spots = {
        1: [[0, 0, 84]],
        2: [
          [-26, -4, 68],
          [32, 14, 50],
        ],
        3: [
          [-34, 8, 56],
          [34, 8, 56],
          [0, -14, 52],
        ],
      };
      const seen = things.map((what, i) => {
        const [x, y, room] = spots[things.length as 1 | 2 | 3][i]!;
        return inPlace(`translate(${x} ${y})`, within(what, room!));
      });
      return rect(-64, -48, 128, 96, '#ffffff', 16) + rect(-59, -43, 118, 86, ground, 12) + seen.join('');
    },
    () => ({ x: -64, y: -48, width: 128, height: 96 }),
  );

/** The same things, one above the other, as they fill a card without a name. */
export const onCard = (things: readonly (Art | PropName)[]): Art =>
  drawing(
    () => {
      const spots = {
        2: [
          [-9, -26, 76],
          [14, 32, 60],
        ],
        3: [
          [-20, -32, 56],
          [22, -2, 56],
          [-18, 32, 56],
        ],
      };
      const seen = things.map((what, i) => {
        const [x, y, room] = spots[things.length as 2 | 3][i]!;
        return inPlace(`translate(${x} ${y})`, within(what, room!));
      });
      return rect(-50, -64, 100, 128, '#d8ecf7', 12) + seen.join('');
    },
    () => ({ x: -50, y: -64, width: 100, height: 128 }),
  );

/** Room for the name that a card writes below its place. */
const NAME = [96, 40] as const;

/** Room for the headline, which also keeps the first row clear of the host's buttons. */
const HEAD = 130;
/** Room for the second line of words under the last row. */
const FOOT = 18;

/** Where clues are read all the time, messages lie above the picture, which begins lower. */
const SPOKEN = { at: 330, below: 288 } as const;

/** How large a chart is, and where its columns and rows are. */
export function gridOf(columns: number, rows: number, [across, down]: Pair, margin = 30) {
  const size = [columns * across + margin, rows * down + HEAD + (margin > 0 ? FOOT : 0)] as const;
  const placeOf = ([column, row]: Pair): Pair => [
    (column - (columns + 1) / 2) * across,
    size[1] / 2 - HEAD - (row - 0.5) * down + 16,
  ];
  return { size, placeOf };
}

/** Paper of any size with a rim. */
const sheetOf = ([ground, rim]: readonly [string, string]): Art => ({
  ...drawing(
    () => rect(0, 0, 96, 96, rim) + rect(10, 10, 76, 76, ground, 8),
    () => ({ x: 0, y: 0, width: 96, height: 96 }),
  ),
  insets: { left: 18, right: 18, top: 18, bottom: 18 },
});

/** A picture on a card in the middle of the screen, for the end. */
export const closing = (what: Art | PropName, caption = ''): Thing => {
  const [width, height] = fitted(what, 480);
  const scale = Math.min(1, 300 / height);
  return group(
    {
      paper: picture(sheetOf(['#fffaf0', '#e2a94f']), { size: [640, 450] }),
      what: picture(what, { at: [0, caption ? 34 : 0], size: [width * scale, height * scale] }),
      caption: words(caption, { letters: 42 }, { at: [0, -168], size: [580, 56] }),
    },
    { hidden: true },
  );
};

const RED = '#e0322b';
/** Red letters over those of the words below the places that read a sentence together, by the cards' numbers. */
function redLetters(reads: string, placed: readonly Card[], room: number, letters = HINT_LETTERS) {
  const inOrder = placed
    .filter(({ at, given, hint }) => at && !given && hint)
    .sort((a, b) => b.at![1] - a.at![1] || a.at![0] - b.at![0]);
  const found = [...reads].map((letter): [number, Thing] => {
    while (inOrder.length > 0 && !inOrder[0]!.hint!.includes(letter)) inOrder.shift();
    const card = inOrder.shift();
    if (!card) throw new Error(`"${reads}" can't be read below the places: "${letter}" is missing`);
    const rows = card.hint!.split('\n');
    const row = rows.findIndex(one => one.includes(letter));
    const [length, i] = [rows[row]!.length, rows[row]!.indexOf(letter)];
    const wide = letters * Math.min(1, room / (Math.max(...rows.map(one => one.length)) * letters));
    const [x, y] = hintAt(card, letters);
    const at = [x + (i - (length - 1) / 2) * wide, y + ((rows.length - 1) / 2 - row) * wide * LINE] as const;
    return [card.id, words(letter, { letters: wide, color: RED, rim: '#ffffff', rimWidth: 3 }, { at })];
  });
  return new Map(found);
}
/** From one line of a text to the next, in letters. */
const LINE = 1.3;

const clean: Art = drawing(
  () => rect(0, 0, 100, 100, '#fff6df', 16),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

/** Three columns and rows between the picture and the list. */
const CLUES = { top: SHELF.top + 116, width: 246, height: 34 } as const;
const cluePanel = (clues: readonly (readonly [text: string, ids: readonly number[]])[]): Items => {
  const at = (i: number): Pair => [((i % 3) - 1) * CLUES.width, CLUES.top - 24 - Math.floor(i / 3) * CLUES.height];
  const high = CLUES.top - SHELF.top + 6;
  return {
    cluePanel: picture(sheetOf(['#fff4de', '#e0b878']), { at: [0, CLUES.top - high / 2], size: [750, high] }),
    clues: group(
      Object.fromEntries(
        clues.map(([text], i) => [
          `clue${i + 1}`,
          words(text, { letters: 23 }, { at: [at(i)[0] - 14, at(i)[1]], size: [204, 30] }),
        ]),
      ),
    ),
    ticks: group(
      Object.fromEntries(
        clues.map(([, ids], i) => [
          `tick_${ids.join('_')}`,
          picture('icon:check-mark-button', { at: [at(i)[0] + 104, at(i)[1]], size: 28, hidden: true }),
        ]),
      ),
    ),
  };
};

/** Words below a place end so far under its middle, and what is seen there begins so far above it, or a name over that. */
const [BELOW, ABOVE, OVER_NAME] = [84, 50, 78] as const;
/** From one place to another, with a word between. */
const bond = (
  one: Pair,
  other: Pair,
  what = '',
  colour = '#e0453a',
  above: number = ABOVE,
  letters = HINT_LETTERS,
): Thing => {
  const [[x1, high], [x2, low]] = one[1] > other[1] ? [one, other] : [other, one];
  const [y1, y2] = x1 === x2 ? [high - BELOW, low + above] : [high, low];
  const [across, up] = [x2 - x1, y2 - y1];
  const [left, top] = [Math.min(x1, x2), Math.max(y1, y2)];
  const art = drawing(
    () => line(`${x1 - left},${top - y1},0 ${x2 - left},${top - y2},0`, colour, 8),
    () => ({ x: -4, y: -4, width: Math.abs(across) + 8, height: Math.abs(up) + 8 }),
  );
  return picture(
    art,
    { at: [(x1 + x2) / 2, (y1 + y2) / 2], hidden: true },
    what ? { what: words(what, { letters, color: '#ffffff', rim: colour, rimWidth: 8 }) } : {},
  );
};

export function chart<const B extends string, const L extends string>({
  cards,
  columns,
  mixed,
  pages,
  cell: [across, down] = [190, 200],
  headline,
  around,
  sheet = ['#fff6df', '#d9a866'],
  links = [],
  merged = [],
  marks,
  reads = '',
  clues = [],
  behind,
  above,
  lines,
  finale,
  before,
  set,
  hints,
  ...rest
}: Chart<B, L>) {
  const seated = cards.filter(card => !card.joins);
  const lastRow = seated.length - (seated.length % columns || columns);
  /** The last row stands in the middle. */
  const inTurn = (i: number): Pair => [
    (i % columns) + 1 + (i >= lastRow ? (columns - (seated.length - lastRow)) / 2 : 0),
    Math.floor(i / columns) + 1,
  ];
  const step = [7, 5, 11].find(one => seated.length % one > 0)!;
  const turnOf = (card: ChartCard<B>) => (seated.indexOf(card) * (mixed ? step : 1) + (mixed ? 3 : 0)) % seated.length;
  const cells = cards.map(card => card.at ?? (card.joins ? undefined : inTurn(turnOf(card))));
  const rows = Math.max(...cells.map(at => Math.ceil(at?.[1] ?? 1)));
  const { size, placeOf } = gridOf(columns, rows, [across, down], pages ? 0 : 30);
  const sheets = Array.from({ length: pages ?? 1 }, (_, i) => {
    const width = size[0] / (pages ?? 1);
    const paper = picture('box' in sheet ? sheet : sheetOf(sheet), {
      at: [(i + 0.5) * width - size[0] / 2, 0],
      size: [width, size[1]],
    });
    const head = { at: [0, size[1] / 2 - HEAD / 2 - 4] } as const;
    const title = words(headline, { letters: 54, color: '#7a4a2a', rim: '#ffffff' }, head);
    const parts = { title, [`headline${i + 1}`]: area([width, HEAD], head) };
    return [`sheet${i + 1}`, { ...paper, parts }] as const;
  });
  const placed = cards.map(
    ({ says, ...card }, i): Card<B> => ({
      size: 96,
      ...(card.sign && { signAt: 66 }),
      ...card,
      id: i + 1,
      ...(cells[i] && { at: placeOf(cells[i]) }),
      ...(says && { says: typeof says === 'string' ? ['', says] : says }),
    }),
  );
  /** Where only the middle of a place counts, a name can also be let go where it will be written. */
  const names = placed.flatMap(({ id, at, hint, signAt }) =>
    set?.near && at && signAt && !hint ? [[`hint${id}`, area(NAME, { at: [at[0], at[1] - signAt] })] as const] : [],
  );
  const named = (name: string) => {
    const card = placed.find(card => card.name === name);
    if (!card) throw new Error(`level ${rest.id} has no card "${name}"`);
    return card;
  };
  const bonds = links.map(([one, other, what, colour]) => {
    const [a, b] = [named(one), named(other)];
    return [
      `line_${a.id}_${b.id}`,
      bond(a.at!, b.at!, what, colour, (b.signAt ?? 0) < 0 ? OVER_NAME : ABOVE, hints?.letters),
    ];
  });
  const choir = (names: readonly string[]) => `cfg${names.map(name => named(name).id).join('_')}`;
  const choirs = merged.map(({ of, says }) => [choir(of), ['', says]]);
  const mergers = merged.flatMap(({ of, at, from, to, sign }) => {
    const middle = placeOf(at);
    // With the words below, and without those of the row above.
    const gone = of.map((name, i) => {
      const [x, y] = named(name).at!;
      return [`gone${i}`, picture(clean, { at: [x, y - 26], size: [across - 8, down - 8] })];
    });
    return [
      [`before_${choir(of)}`, picture(from, { at: middle, size: 140 })],
      [
        `after_${choir(of)}`,
        group(
          {
            ...Object.fromEntries(gone),
            dish: picture(to, { at: middle, size: 160 }),
            sign: words(sign, { letters: 30 }, { at: [middle[0], middle[1] - 90] }),
          },
          { hidden: true },
        ),
      ],
    ];
  });
  const letters = redLetters(reads, placed, across - 12, hints?.letters);
  const marksOn = ({ id, at, size = 96, icon, full }: Card): Items => {
    const [wide, high] = typeof size === 'number' ? fitted(full ?? icon, size) : size;
    const letter = letters.get(id);
    return {
      ...(marks && at && { mark: picture(marks, { at: [at[0] + wide / 2 - 12, at[1] + high / 2 - 24], size: 44 }) }),
      ...(letter && { letter }),
    };
  };
  const ticks = placed.flatMap(card => {
    const seen = marksOn(card);
    return Object.keys(seen).length > 0 ? [[`after_${card.id}`, group(seen, { hidden: true })] as const] : [];
  });
  const headlineAt = [0, size[1] / 2 - HEAD / 2 - 4] as const;
  const sentence = group(
    {
      paper: picture(board(size[0] / (pages ?? 1) - 60, 76), { at: headlineAt }),
      sentence: words(reads, { letters: 54, color: RED, rim: '#ffffff' }, { at: headlineAt }),
    },
    { hidden: true },
  );
  /** Nothing is cut in its small picture: eight in two rows, or two or three side by side. */
  const isWide = columns % 2 === 0 && across * 4 < 840 && down < 230;
  const seen = {
    at: [0, placeOf([1, Math.max(1, Math.floor(rows / 2)) + (isWide ? 0.5 : 0)])[1]],
    width: isWide ? 740 : (columns % 2 === 0 ? 2 : 3) * across,
  } as const;
  const known = clues.map(([text, names]) => [text, names.map(name => named(name).id)] as const);
  const last = ['win4', 'win3', 'win2', 'win'].find(name => name in lines);
  return placing({
    component: 'ListPictureLevelBase',
    ...(clues.length > 0 && { messageAt: [0, SPOKEN.at] }),
    view: seen,
    ...rest,
    cards: placed,
    lines: { ...lines, ...Object.fromEntries(choirs) },
    hints: { width: across - 12, ...hints },
    set: { isRandomList: !mixed, ...set },
    map: {
      size,
      around,
      ...(pages && { pages }),
      above: { ...above, ...Object.fromEntries([...mergers, ...ticks]), ...(reads && { after_win: sentence }) },
      ...(clues.length > 0 && { top: SPOKEN.below, bottom: CLUES.top }),
    },
    behind: {
      ...Object.fromEntries([...sheets, ...names]),
      ...behind,
    },
    before: {
      ...before,
      ...(clues.length > 0 && cluePanel(known)),
      ...(finale && { [`after_${last}`]: closing(...finale) }),
    },
    joined: Object.fromEntries(bonds) as Items,
  });
}
