// A board is filled with pieces of all shapes. A plan tells it: each letter is a piece, where it lies in the end. Two may share a
// cell: "(A/B)" gives A its upper left half and B the other, "(A\\B)" gives A the lower left one.

import { dark, path, rect } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  component,
  dataFor,
  type Frame,
  fitted,
  group,
  type LevelScene,
  picture,
  READABLE,
  type Said,
  type Speech,
  type Story,
  saidBy,
  shelf,
  story,
  type Thing,
  timeLabel,
  window,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import type { BoardRow, CellType, PackTable, PieceRow } from './PackingLevelBase.ts';

interface Piece {
  readonly name: string;
  readonly color: string;
  /** The picture on it; without one its name. */
  readonly look?: Art | PropName;
  /** Its name is what somebody has written on it. */
  readonly isNote?: true;
  readonly says?: Speech;
}
interface PackingStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly plan: readonly string[];
  readonly pieces: { readonly [letter: string]: Piece };
  /** The look of the board's cells. */
  readonly ground: string;
  readonly cell?: number;
  /** In the tray each piece has its number under it. */
  readonly isNumbered?: true;
  /** Two fingers bring it nearer. */
  readonly zooms?: true;
  /** The page that is seen when everything fits. Then "win" and "win2" are said. */
  readonly endPage: Items;
  /** Whoever is seen there a moment later. */
  readonly moveIn?: Items;
}
type PackingFrame<B extends string> = Frame<B> & { readonly [name in `item${number}` | `spot${number}`]: Item };

const BOARD_TOP = 268;
const VIEW = { width: 750, height: 576, middle: 2 } as const;
const TRAY = { top: -285, width: 720, height: 360, rows: 2 } as const;
const LARGEST = 0.62;

type Corner = readonly [x: number, y: number];
/** The corners of a cell that lie in it, clockwise. */
const CORNERS: Readonly<Record<CellType, readonly Corner[]>> = {
  cell: [
    [0, 0],
    [1, 0],
    [1, 1],
    [0, 1],
  ],
  cell_a1: [
    [0, 0],
    [1, 0],
    [0, 1],
  ],
  cell_b1: [
    [1, 0],
    [1, 1],
    [0, 1],
  ],
  cell_a2: [
    [0, 0],
    [1, 1],
    [0, 1],
  ],
  cell_b2: [
    [0, 0],
    [1, 0],
    [1, 1],
  ],
};

/** Round the piece: the sides of its cells that have no neighbour, one after the other. */
function outlineOf({ cells }: PieceRow): Corner[] {
  const sides = cells.flatMap(([column, row, type]) => {
    const corners = CORNERS[type].map(([x, y]): Corner => [column + x, row + y]);
    return corners.map((from, i) => ({ from, to: corners[(i + 1) % corners.length]! }));
  });
  const isSame = (one: Corner, other: Corner) => one[0] === other[0] && one[1] === other[1];
  const outer = sides.filter(({ from, to }) => !sides.some(side => isSame(side.from, to) && isSame(side.to, from)));
  const round: Corner[] = [outer[0]!.from];
  for (let side = outer[0]!; round.length < outer.length; side = outer.find(({ from }) => isSame(from, side.to))!)
    round.push(side.to);
  const turns = (one: Corner, here: Corner, next: Corner) =>
    (here[0] - one[0]) * (next[1] - here[1]) !== (here[1] - one[1]) * (next[0] - here[0]);
  return round.filter((corner, i) => turns(round.at(i - 1)!, corner, round[(i + 1) % round.length]!));
}

const ROUND = 14;
/** The outline drawn inwards by so much, with round corners. */
function smooth(corners: readonly Corner[], inwards: number): string {
  const sides = corners.map((from, i) => {
    const to = corners[(i + 1) % corners.length]!;
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    const way: Corner = [(to[0] - from[0]) / length, (to[1] - from[1]) / length];
    return { at: [from[0] - way[1] * inwards, from[1] + way[0] * inwards] as Corner, way, length };
  });
  return `${sides
    .map((side, i) => {
      const before = sides.at(i - 1)!;
      const cross = before.way[0] * side.way[1] - before.way[1] * side.way[0];
      const [x, y] = [side.at[0] - before.at[0], side.at[1] - before.at[1]];
      const along = (x * side.way[1] - y * side.way[0]) / cross;
      const corner: Corner = [before.at[0] + before.way[0] * along, before.at[1] + before.way[1] * along];
      const cut = Math.min(ROUND, before.length / 3, side.length / 3);
      const [from, to] = [
        [corner[0] - before.way[0] * cut, corner[1] - before.way[1] * cut],
        [corner[0] + side.way[0] * cut, corner[1] + side.way[1] * cut],
      ];
      return `${i === 0 ? 'M' : 'L'}${from}Q${corner} ${to}`;
    })
    .join('')}Z`;
}

/** One shape without seams, with a dark edge. */
function shapeOf(row: PieceRow, cell: number, color: string) {
  const corners = outlineOf(row).map(([x, y]): Corner => [x * cell, y * cell]);
  return drawing(
    () => path(smooth(corners, 2), '#4a3558') + path(smooth(corners, 6), color),
    () => ({ x: 0, y: 0, width: row.columns * cell, height: row.rows * cell }),
  );
}

const FIELDS = /\((.)([/\\])(.)\)|(.)/g;
/** The contents of each field of the plan. */
const fieldsOf = (plan: readonly string[]) =>
  plan.map(line =>
    [...line.matchAll(FIELDS)].map(([, one, diagonal, other, whole]): Readonly<Record<string, CellType>> => {
      if (whole) return { [whole]: 'cell' };
      return diagonal === '/' ? { [one!]: 'cell_a1', [other!]: 'cell_b1' } : { [one!]: 'cell_a2', [other!]: 'cell_b2' };
    }),
  );

/** The cells of each letter. */
const rowsOf = (fields: ReturnType<typeof fieldsOf>, pieces: readonly (readonly [string, Piece])[]): PieceRow[] =>
  pieces.map(([letter, { name, isNote }], i) => {
    const all = fields.flatMap((line, row) =>
      line.flatMap((field, column) => (field[letter] ? [[column, row, field[letter]] as const] : [])),
    );
    const [xs, ys] = [all.map(([x]) => x), all.map(([, y]) => y)];
    const [left, top] = [Math.min(...xs), Math.min(...ys)];
    return {
      id: i + 1,
      name,
      tips: toDrag(isNote ? quoted(name) : name, '小手停下的地方'),
      cells: all.map(([x, y, type]) => [x - left, y - top, type]),
      columns: Math.max(...xs) - left + 1,
      rows: Math.max(...ys) - top + 1,
      place: [left, top],
    };
  });

interface Heart {
  readonly look: Corner;
  readonly name: Corner;
  /** For a name without a picture. */
  readonly alone?: Corner;
  /** Its letters stand above each other, as it has no two cells side by side. */
  readonly stands?: boolean;
  readonly size: 1 | 2;
  readonly wide: 1 | 2;
}
/**
 * Where its picture and its name go: into a square of four cells, or else into neighbours, as near to its middle as can be. A name
 * has two cells side by side, if there are any.
 */
function heartOf({ cells, columns, rows }: PieceRow): Heart {
  const whole = cells.filter(([, , type]) => type === 'cell');
  const has = (x: number, y: number) => whole.some(([column, row]) => column === x && row === y);
  const spot = (x: number, y: number): Corner => [x - columns / 2, rows / 2 - y];
  const hearts = whole.flatMap(([x, y]): Heart[] => {
    if (has(x + 1, y) && has(x, y + 1) && has(x + 1, y + 1))
      return [
        { look: spot(x + 1, y + 0.72), name: spot(x + 1, y + 1.62), alone: spot(x + 1, y + 1), size: 2, wide: 2 },
      ];
    const look = spot(x + 0.5, y + 0.5);
    const beside = [
      [x + 1, y],
      [x, y + 1],
    ] as const;
    const pairs = [-1, 1].flatMap(down => [-1, 0].map(left => [x + left, y + down] as const));
    return [
      ...beside.flatMap(([a, b]): Heart[] =>
        has(a, b)
          ? [
              {
                look,
                name: spot(a + 0.5, b + 0.5),
                alone: spot((x + a + 1) / 2, (y + b + 1) / 2),
                stands: a === x,
                size: 1,
                wide: 1,
              },
            ]
          : [],
      ),
      ...pairs.flatMap(([a, b]): Heart[] =>
        has(a, b) && has(a + 1, b) ? [{ look, name: spot(a + 1, b + 0.5), size: 1, wide: 2 }] : [],
      ),
    ];
  });
  const away = ({ look, name }: Heart) => Math.hypot(look[0] + name[0], look[1] + name[1]);
  return hearts.toSorted((a, b) => b.size - a.size || b.wide - a.wide || away(a) - away(b))[0]!;
}

const NAME = { color: '#4a3558', rim: '#ffffff', rimWidth: 4 } as const;

export function packingScene<const G extends Items, const B extends string, const L extends string>({
  plan,
  pieces,
  ground,
  cell = 88,
  isNumbered,
  zooms,
  endPage,
  moveIn,
  game,
  lines,
  data,
  sounds,
  ...rest
}: PackingStory<G, B, L>): LevelScene<G & PackingFrame<B>, L> {
  const letters = Object.keys(pieces);
  const fields = fieldsOf(plan);
  const rows = rowsOf(fields, Object.entries(pieces));
  const board: BoardRow = { columns: fields[0]!.length, rows: fields.length, cell };
  const [width, height] = [board.columns * cell, board.rows * cell];
  const middle = BOARD_TOP - height / 2;
  const block = drawing(
    () => rect(1, 1, cell - 2, cell - 2, '#00000022', 12) + rect(3, 3, cell - 6, cell - 6, ground, 10),
    () => ({ x: 0, y: 0, width: cell, height: cell }),
  );
  const frame = drawing(
    () => rect(0, 0, width + 32, height + 32, '#4a3558', 26) + rect(5, 5, width + 22, height + 22, dark(ground), 21),
    () => ({ x: 0, y: 0, width: width + 32, height: height + 32 }),
  );
  const lit = (color: string) =>
    picture(
      drawing(
        () => rect(3, 3, cell - 6, cell - 6, color, 10),
        () => ({ x: 0, y: 0, width: cell, height: cell }),
      ),
      { hidden: true },
    );
  const blocks = fields.flatMap((line, row) =>
    line.map((_, column) => {
      const at = [(column + 0.5) * cell - width / 2, height / 2 - (row + 0.5) * cell] as const;
      return [`block${column},${row}`, picture(block, { at }, { bg: lit('#7cc4ff'), bgRed: lit('#ff5a5a') })] as const;
    }),
  );
  const perRow = Math.ceil(rows.length / TRAY.rows);
  const slot = [TRAY.width / perRow, TRAY.height / TRAY.rows] as const;
  /** All in one scale: whoever looks at the tray can count their cells. */
  const room = (slot: number, most: number) => slot / (most * cell);
  const scale = Math.min(
    LARGEST,
    room(slot[0] - 12, Math.max(...rows.map(({ columns }) => columns))),
    room(slot[1] - 16, Math.max(...rows.map(row => row.rows))),
  );
  const small = Math.ceil(READABLE / scale); // pieces are named in the tray
  const item = (row: PieceRow, i: number): [string, Thing] => {
    const { name, color, look } = pieces[letters[i]!]!;
    const size = [row.columns * cell, row.rows * cell] as const;
    // The tray is in no order.
    const place = (i * 3 + 1) % rows.length;
    const used = rows.length % 3 === 0 ? (i * 5 + 2) % rows.length : place;
    const at = [
      ((used % perRow) - (perRow - 1) / 2) * slot[0],
      TRAY.top - (Math.floor(used / perRow) + 0.5) * slot[1],
    ] as const;
    const heart = heartOf(row);
    const inCells = ([x, y]: Corner) => [x * cell, y * cell] as const;
    return [
      `item${row.id}`,
      area(size, { at, scale }, {
        shape: picture(shapeOf(row, cell, color)),
        look: look
          ? picture(look, { at: inCells(heart.look), size: fitted(look, cell * (heart.size === 2 ? 1.22 : 0.74)) })
          : words(
              heart.stands ? [...name].join('\n') : name,
              { letters: heart.size === 2 ? 56 : small },
              { at: inCells(heart.alone ?? heart.name) },
            ),
        ...(look && {
          name: words(name, { ...NAME, letters: small }, { at: inCells(heart.name) }),
        }),
        ...(isNumbered && { number: words(`${row.id}`, { letters: 44 }, { at: [0, -size[1] / 2 - 26] }) }),
      } as Items) as Thing,
    ];
  };
  const spot = ({ id, place, columns, rows: high }: PieceRow) => {
    const at = [(place[0] + columns / 2) * cell - width / 2, height / 2 - (place[1] + high / 2) * cell] as const;
    return [`spot${id}`, group({}, { at })] as const;
  };
  const said = letters.flatMap((letter, i): [string, Said][] => {
    const { says } = pieces[letter]!;
    return says ? [[`${i + 1}`, saidBy('', says)]] : [];
  });
  const at = [0, VIEW.middle] as const;
  const parts = {
    board: area(
      [width + 32, height + 32],
      { at: [0, middle - VIEW.middle] },
      {
        frame: picture(frame),
        blockRoot: group(Object.fromEntries(blocks)),
        spots: group(Object.fromEntries(rows.map(spot))),
        placed: group({}),
      },
    ),
  };
  const scene = story({
    component: 'PackingLevelBase',
    messageAt: [0, 335],
    ...rest,
    sounds: { put: { sound: 'put' }, ...sounds },
    lines: { ...lines, ...Object.fromEntries(said) } as Record<string, Said<B>>,
    data: dataFor<PackTable>(
      {
        board,
        pieces: rows,
        rows: rows.map(({ id, tips }) => ({ id, tips })),
      },
      data,
    ),
    game: {
      ...game,
      tray: { ...shelf, place: { ...shelf.place, at: [0, TRAY.top + 8] } },
      boardView: zooms
        ? window([VIEW.width, VIEW.height], parts, { at, has: [component('doubleFingerScaleCtl', { maxScale: 1.8 })] })
        : area([VIEW.width, VIEW.height], { at }, parts),
      itemRoot: group(Object.fromEntries(rows.map(item))),
      lblTime: timeLabel([0, 405]),
      endPage: group({ ...endPage, ...(moveIn && { moveIn: group(moveIn, { hidden: true }) }) }, { hidden: true }),
    },
  } as unknown as Story<G, B, L>);
  return withParts(scene);
}
