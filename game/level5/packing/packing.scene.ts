// A board is filled with pieces of all shapes. A plan tells it: each letter is a piece, where it lies in the end.

import { dark, rect } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  type Frame,
  group,
  type LevelScene,
  picture,
  type Said,
  type Speech,
  type Story,
  saidBy,
  shelf,
  story,
  type Thing,
  timeLabel,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { BoardRow, PieceRow } from './PackingLevelBase.ts';

interface Piece {
  readonly name: string;
  readonly color: string;
  /** What is seen on it; without a picture its name. */
  readonly look?: Art | PropName;
  readonly says?: Speech;
}
interface PackingStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly plan: readonly string[];
  readonly pieces: { readonly [letter: string]: Piece };
  /** What the cells of the board look like. */
  readonly ground: string;
  readonly cell?: number;
  /** What is seen when everything fits. Then "win" and "win2" are said. */
  readonly endPage: Items;
}
type PackingFrame<B extends string> = Frame<B> & { readonly [name in `item${number}` | `spot${number}`]: Item };

const BOARD_TOP = 268;
const TRAY = { top: -285, width: 720, height: 360, rows: 2 } as const;
const LARGEST = 0.62;

/** One shape without seams, with a dark edge. */
function shapeOf({ cells, columns, rows }: PieceRow, cell: number, color: string) {
  const has = (x: number, y: number) => cells.some(([column, row]) => column === x && row === y);
  const layer = (edge: number, fill: string) =>
    cells
      .map(([x, y]) => {
        const [right, below] = [has(x + 1, y), has(x, y + 1)];
        const [left, top, side] = [x * cell + edge, y * cell + edge, cell - edge * 2];
        return (
          rect(left, top, side, side, fill, 14) +
          (right ? rect(left + side / 2, top, cell, side, fill) : '') +
          (below ? rect(left, top + side / 2, side, cell, fill) : '') +
          (right && below && has(x + 1, y + 1) ? rect(left + side / 2, top + side / 2, cell, cell, fill) : '')
        );
      })
      .join('');
  return drawing(
    () => layer(2, '#4a3558') + layer(6, color),
    () => ({ x: 0, y: 0, width: columns * cell, height: rows * cell }),
  );
}

/** The cells of each letter. */
function rowsOf(plan: readonly string[], letters: readonly string[]): PieceRow[] {
  return letters.map((letter, i) => {
    const all = plan.flatMap((line, row) =>
      [...line].flatMap((one, column) => (one === letter ? [[column, row]] : [])),
    );
    const [xs, ys] = [all.map(([x]) => x!), all.map(([, y]) => y!)];
    const [left, top] = [Math.min(...xs), Math.min(...ys)];
    return {
      id: i + 1,
      cells: all.map(([x, y]) => [x! - left, y! - top] as const),
      columns: Math.max(...xs) - left + 1,
      rows: Math.max(...ys) - top + 1,
      place: [left, top],
    };
  });
}

/** The middle of the cell, or of four, that is nearest to the piece's own middle. */
function heartOf({ cells, columns, rows }: PieceRow) {
  const has = (x: number, y: number) => cells.some(([column, row]) => column === x && row === y);
  const squares = cells.filter(([x, y]) => has(x + 1, y) && has(x, y + 1) && has(x + 1, y + 1));
  const size = squares.length > 0 ? 2 : 1;
  const spots = (squares.length > 0 ? squares : cells).map(([x, y]) => [x + size / 2, y + size / 2] as const);
  const away = ([x, y]: readonly [number, number]) => Math.hypot(x - columns / 2, y - rows / 2);
  const [x, y] = spots.toSorted((a, b) => away(a) - away(b))[0]!;
  return { x: x - columns / 2, y: rows / 2 - y, size };
}

export function packingScene<const G extends Items, const B extends string, const L extends string>({
  plan,
  pieces,
  ground,
  cell = 88,
  endPage,
  game,
  lines,
  data,
  sounds,
  ...rest
}: PackingStory<G, B, L>): LevelScene<G & PackingFrame<B>, L> {
  const letters = Object.keys(pieces);
  const rows = rowsOf(plan, letters);
  const board: BoardRow = { columns: plan[0]!.length, rows: plan.length, cell };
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
  const lit = drawing(
    () => rect(3, 3, cell - 6, cell - 6, '#7cc4ff', 10),
    () => ({ x: 0, y: 0, width: cell, height: cell }),
  );
  const blocks = plan.flatMap((line, row) =>
    [...line].map((_, column) => {
      const at = [(column + 0.5) * cell - width / 2, height / 2 - (row + 0.5) * cell] as const;
      return [`block${column},${row}`, picture(block, { at }, { bg: picture(lit, { hidden: true }) })] as const;
    }),
  );
  const perRow = Math.ceil(rows.length / TRAY.rows);
  const slot = [TRAY.width / perRow, TRAY.height / TRAY.rows] as const;
  const item = (row: PieceRow, i: number): [string, Thing] => {
    const { name, color, look } = pieces[letters[i]!]!;
    const size = [row.columns * cell, row.rows * cell] as const;
    const scale = Math.min(LARGEST, (slot[0] - 12) / size[0], (slot[1] - 16) / size[1]);
    // The tray is in no order.
    const place = (i * 3 + 1) % rows.length;
    const used = rows.length % 3 === 0 ? (i * 5 + 2) % rows.length : place;
    const at = [
      ((used % perRow) - (perRow - 1) / 2) * slot[0],
      TRAY.top - (Math.floor(used / perRow) + 0.5) * slot[1],
    ] as const;
    const heart = heartOf(row);
    const inside = { at: [heart.x * cell, heart.y * cell] as const };
    const room = heart.size * cell * 0.8;
    return [
      `item${row.id}`,
      area(size, { at, scale }, {
        shape: picture(shapeOf(row, cell, color)),
        look: look
          ? picture(look, { ...inside, size: room })
          : words(name, { letters: 30 }, { ...inside, size: [room * 1.15, room] }),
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
  const scene = story({
    messageAt: [0, 335],
    ...rest,
    sounds: { put: { sound: 'put' }, ...sounds },
    lines: { ...lines, ...Object.fromEntries(said) } as Record<string, Said<B>>,
    data: {
      ...data,
      board,
      pieces: rows,
      rows: letters.map((letter, i) => ({ id: i + 1, tips: `拖动${pieces[letter]!.name}到亮处` })),
    },
    game: {
      ...game,
      tray: { ...shelf, place: { ...shelf.place, at: [0, TRAY.top + 8] } },
      frame: picture(frame, { at: [0, middle] }),
      blockRoot: group(Object.fromEntries(blocks), { at: [0, middle] }),
      spots: group(Object.fromEntries(rows.map(spot)), { at: [0, middle] }),
      itemRoot: group(Object.fromEntries(rows.map(item))),
      lblTime: timeLabel([0, 405]),
      endPage: group(endPage, { hidden: true }),
    },
  } as unknown as Story<G, B, L>);
  return withParts(scene);
}
