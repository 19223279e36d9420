// Twelve of the family sleep in one bed, each in a pose of his own. When
// everybody lies, the light is still on, and the one in the middle has to get up.

import { dot, line, group as moved, oval, path, rect, repeat } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  cover,
  group,
  onLongShelf,
  picture,
  type Thing,
} from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { carried, partInfoScene } from './partInfo.scene.ts';

/** A column and a row. The head lies in the first cell of a sleeper. */
export type Cell = readonly [column: number, row: number];
/**
 * What the level knows of each of the twelve. It reads them from `data.sleepers` in the order of
 * FAMILY, so number 1 is at index 0.
 */
export interface Sleeper {
  /**
   * Counted from the upper left corner of his shape, which need not be a cell of his own:
   * '.O./###/.#./###' begins with 1, 0.
   */
  readonly cells: readonly Cell[];
  /** Where his upper left corner lies when all fit. */
  readonly lies: Cell;
  /** From the middle of the cell 0, 0 to that of all of him. */
  readonly middle: readonly [x: number, y: number];
}
/** The bed's upper left corner, and its cells. */
export interface Bed {
  readonly x: number;
  /**
   * The top edge. Rows count downwards while y grows upwards, so a row is subtracted from it.
   */
  readonly y: number;
  readonly cell: readonly [width: number, height: number];
  readonly columns: number;
  readonly rows: number;
}
const [W, H] = [61, 60];
/**
 * 88 cells for the 73 that the twelve shapes take. Fifteen stay free, and the level accepts any
 * arrangement without an overlap.
 */
const [COLUMNS, ROWS] = [11, 8];
/**
 * With eleven columns of 61 the left edge is at -335.5, which centres the cells on 0. The last row
 * ends at 262 - 8 * 60 = -218.
 */
const BED = { x: -(COLUMNS * W) / 2, y: 262 } as const;

/**
 * Ears make an animal: the hair colour then goes to them, and a muzzle takes the place of fringe
 * and mouth. As a tuple has its order, whoever has ears needs a skin too.
 */
type Look = readonly [quilt: string, hair: string, skin?: string, ears?: 'pricked' | 'hanging'];
/**
 * `middle` is left out because it follows from the cells; middleOf works it out for `data`.
 */
interface Relative extends Omit<Sleeper, 'middle'> {
  readonly name: string;
  readonly look: Look;
  readonly says: string;
}
/** "O##/#.#" are two rows of cells, from the one of the head on. */
const relative = (name: string, shape: string, lies: Cell, look: Look, says: string): Relative => ({
  name,
  cells: shape.split('/').flatMap((row, y) => [...row].flatMap((cell, x) => (cell === '.' ? [] : [[x, y] as const]))),
  lies,
  look,
  says,
});
/**
 * The position in this list is the number in every name and step id: the first is ren1, shui1,
 * wei1, pren1 and step 1. A new order would also break BROTHER in the level and the bubble of
 * shui4, which both count on the fourth. The head goes to the first cell that is not '.', so the O
 * has to come first in reading order. The cells from `lies` on must not overlap, since the tips
 * lead there: 'O##/#.#' at 7, 6 takes columns 7 to 9 of row 6, and 7 and 9 of row 7.
 */
const FAMILY = [
  relative('外公', 'O######', [0, 0], ['#7fa7d8', '#cfd3da'], '我睡觉像根筷子'),
  relative('舅妈', 'O./#./##/.#/.#', [1, 3], ['#f2a0b8', '#4a3028'], '我靠着人，腿就得拐弯'),
  relative('爸爸', 'O.../####/#.../#...', [6, 4], ['#8fc98a', '#3a3040'], '胳膊放这，谁枕都行'),
  relative('弟弟', '.O./###/.#./###', [3, 4], ['#ffd76a', '#6b4a2c'], '我就会睡大字，改不了'),
  relative('妹妹', 'O##/#../##.', [3, 1], ['#c9a0e8', '#4a3028'], '我缩成虾米，给大家省地方'),
  relative('舅舅', 'O#../.##./..##', [6, 1], ['#f5a45c', '#3a3040'], '扭着睡，落枕也扭着落'),
  relative('妈妈', 'O./#./#./#./##', [0, 3], ['#f2837a', '#6b3a2c'], '我睡边上，一条缝就够'),
  relative('狗', 'O##/#.#', [7, 6], ['#b9e0d8', '#a5703a', '#e0a25c', 'hanging'], '汪，我也是家里人'),
  relative('外婆', 'O/#/#/#/#/#/#', [10, 0], ['#a8c1a0', '#e6e6ea'], '我贴着墙，谁也别挤'),
  relative('大姨', 'O##/###', [0, 1], ['#e88fb0', '#5a3a2c'], '我一团就占一团的地方'),
  relative('表哥', 'O##../..###', [5, 3], ['#6fb7c9', '#2f2a38'], '上半身这头，下半身那头'),
  relative('猫', 'O##', [7, 0], ['#ffcf9e', '#8a8f9c', '#b4bac6', 'pricked'], '喵，这张炕本来是我的'),
];
/** Under one quilt, whatever shape that takes. */
const asleep = (cells: readonly Cell[], [quilt, hair, skin = '#ffd3ae', ears]: Look) => {
  const has = (x: number, y: number) => cells.some(([a, b]) => a === x && b === y);
  // These bounds in cells are for the box alone: 'O##/#.#' spans 3 by 2 cells, so its box is 183
  // by 120.
  const [left, top] = [Math.min(...cells.map(([x]) => x)), Math.min(...cells.map(([, y]) => y))];
  const [right, low] = [Math.max(...cells.map(([x]) => x)), Math.max(...cells.map(([, y]) => y))];
  // Draws the whole shape in one colour. The dark one with inset 2 comes first and the quilt with
  // inset 6 over it, which leaves a rim of 4.
  const all = (inset: number, colour: string) =>
    cells
      .map(([x, y]) => {
        // The middle of cell 0, 0 is the origin, so with inset 2 its corner is at -28.5, -28.
        const [a, b] = [(x - 0.5) * W + inset, (y - 0.5) * H + inset];
        const [wide, high] = [W - 2 * inset, H - 2 * inset];
        // Square bridges run from the middle of a tile to that of its right and lower neighbour
        // and hide the rounded corners between them. Where four tiles meet, the last rectangle
        // closes the hole that the bridges leave.
        return (
          rect(a, b, wide, high, colour, 16) +
          (has(x + 1, y) ? rect(a + wide / 2, b, W, high, colour) : '') +
          (has(x, y + 1) ? rect(a, b + high / 2, wide, H, colour) : '') +
          (has(x + 1, y) && has(x, y + 1) && has(x + 1, y + 1) ? rect(a + wide / 2, b + high / 2, W, H, colour) : '')
        );
      })
      .join('');
  // The head comes last so that it lies over the quilt, and slice(1) spares its cell the dots.
  return drawing(
    () =>
      all(2, '#5b4668') +
      all(6, quilt) +
      cells
        .slice(1)
        .map(([x, y]) => repeat(2, i => dot(x * W - 11 + i * 22, y * H - 8 + i * 16, 5, '#ffffff', 'opacity=".55"')))
        .join('') +
      moved(
        `translate(${cells[0]![0] * W} ${cells[0]![1] * H}) scale(.8)`,
        oval(0, 0, 36, 30, '#ffffff') +
          (ears ? '' : dot(0, -2, 27, hair)) +
          (ears === 'pricked' ? path('M-25 0L-24 -35L-5 -20ZM25 0L24 -35L5 -20Z', hair) : '') +
          oval(0, 4, ears ? 27 : 23, ears ? 24 : 21, skin) +
          (ears === 'hanging' ? oval(-26, 3, 9, 20, hair) + oval(26, 3, 9, 20, hair) : '') +
          (ears
            ? oval(0, 17, 12, 8, '#ffffff') + oval(0, 14, 5, 4, '#3a3040')
            : path('M-22 0 C-20 -20 20 -20 22 0 C8 -10 -8 -10 -22 0 Z', hair)) +
          line('-14,5 -9,8 -4,5', '#3a3040', 3) +
          line('4,5 9,8 14,5', '#3a3040', 3) +
          (ears ? '' : oval(0, 15, 4, 3, '#a8323e')),
      ),
    () => ({
      x: (left - 0.5) * W,
      y: (top - 0.5) * H,
      width: (right - left + 1) * W,
      height: (low - top + 1) * H,
    }),
  );
};

/**
 * The frame reaches 46 above the cells and 32 below them, so its middle is 7 higher than theirs.
 * The `+ 7` where the bed is placed makes up for that; without it the sleepers would lie beside
 * their cells.
 */
const bed = drawing(
  () =>
    rect(-26, -46, COLUMNS * W + 52, ROWS * H + 78, '#a9713f', 22) +
    rect(-12, -12, COLUMNS * W + 24, ROWS * H + 24, '#fff8ec', 12) +
    repeat(COLUMNS * ROWS, i =>
      rect((i % COLUMNS) * W + 3, Math.floor(i / COLUMNS) * H + 3, W - 6, H - 6, '#f3e6cf', 10),
    ),
  () => ({ x: -26, y: -46, width: COLUMNS * W + 52, height: ROWS * H + 78 }),
);

/** From the cell of his head to the middle of all of him. */
const middleOf = (cells: readonly Cell[]): readonly [x: number, y: number] => {
  // Only the cells count for the box, not the look. The minus turns y from downwards in a drawing
  // to upwards in the scene: 'O##/#.#' gives 61, -30.
  const { x, y, width, height } = asleep(cells, ['', '']).box();
  return [x + width / 2, -(y + height / 2)];
};
/** Where the middle of somebody is who lies with his head in a cell. */
const placeOf = ({ cells, lies: [column, row] }: Relative): readonly [x: number, y: number] => {
  // Has to agree with #placeOf in the level. For 7, 6 and the middle 61, -30 it gives -335.5 + 7.5
  // * 61 + 61 = 183 and 262 - 6.5 * 60 - 30 = -158.
  const [x, y] = middleOf(cells);
  return [BED.x + (column + 0.5) * W + x, BED.y - (row + 0.5) * H + y];
};
/** Where he would lie: blue if there is room, red if not. */
const outline = (cells: readonly Cell[], colour: string) => {
  // Borrowed for its box, so that the outline has the same middle as the sleeper and can be put at
  // the same point.
  const art = asleep(cells, ['', '']);
  return drawing(
    () => cells.map(([x, y]) => rect((x - 0.5) * W + 2, (y - 0.5) * H + 2, W - 4, H - 4, colour, 8)).join(''),
    () => art.box(),
  );
};
/**
 * Both outlines are built at once; the level then finds them by these names and shows one of the
 * two.
 */
const preview = ({ cells }: Relative): Thing =>
  group(
    {
      fits: picture(outline(cells, '#B4DCEC'), { opacity: 190 }),
      clashes: picture(outline(cells, '#ff0000'), { opacity: 150 }),
    },
    { hidden: true },
  );
/**
 * The cast restores the names that Object.fromEntries forgets. It takes any number, so the
 * compiler would not object to wei13.
 */
const byNumber = <N extends string>(name: N, part: (one: Relative) => Thing) =>
  Object.fromEntries(FAMILY.map((one, i) => [`${name}${i + 1}`, part(one)])) as unknown as {
    readonly [thing in `${N}${number}`]: Thing<Record<never, never>>;
  };

/**
 * The figure, the card and the outline of one number are all made from the same entry, so he
 * covers just the cells that his outline showed. The wei areas mark where the tips lead, not the
 * only places allowed.
 */
export default partInfoScene({
  id: 29038,
  name: '姿势塞不下了',
  title: '完成各种动作拼图',
  loses: {},
  levelType: '动脑',
  view: {
    at: [0, 110],
    width: 740,
    of: {
      kang: picture(bed, { at: [0, BED.y - (ROWS * H) / 2 + 7] }),
      // Not as they fit.
      ...Object.fromEntries(
        FAMILY.slice(1, 8).map((one, i) => [
          `shui${i}`,
          picture(asleep(one.cells, one.look), { at: [-270 + i * 90, 110 + (i % 2) * 60], angle: 25 - i * 19 }),
        ]),
      ),
    },
  },
  bubbles: { di_talk: { at: [-46, 34], who: 'shui4', voice: 'boy' } },
  lines: {
    win: ['', '都躺下了，谁去关灯'],
    win2: ['', '呼，呼'],
    win3: ['di_talk', '我要尿尿'],
    crush: ['', '这里躺不下，会压着人'],
    edge: ['', '伸到炕外面了，半夜会滚下去'],
  },
  data: {
    bed: { ...BED, cell: [W, H], columns: COLUMNS, rows: ROWS },
    sleepers: FAMILY.map(({ cells, lies }): Sleeper => ({ cells, lies, middle: middleOf(cells) })),
  },
  teller: 'oldWoman',
  messageAt: [0, -330],
  steps: FAMILY.map(({ name, says }, i) => ({
    id: i + 1,
    tips: toDrag(name, '炕上'),
    says: ['', says] as const,
  })),
  game: {
    room: picture(backdrop('room', 'evening')),
    chuang: picture(bed, { at: [0, BED.y - (ROWS * H) / 2 + 7] }),
    after_win2: cover({ opacity: 130, hidden: true }),
    places: group(byNumber('wei', one => area([W, H], { at: placeOf(one) }))),
  },
  boxes: {
    lying: group(byNumber('shui', one => carried(asleep(one.cells, one.look), { hidden: true }))),
    shelves: onLongShelf(
      Object.fromEntries(
        FAMILY.map(({ name, cells, look }, i) => {
          const art = asleep(cells, look);
          return [`ren${i + 1}`, [art, name, art]] as const;
        }),
      ) as { readonly [sleeper in `ren${number}`]: readonly [Art, string, Art] },
    ),
    previews: group(byNumber('pren', preview)),
  },
});
