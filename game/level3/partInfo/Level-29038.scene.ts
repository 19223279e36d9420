// Twelve of the family sleep in one bed, each in a pose of his own. When
// everybody lies, the light is still on, and the one in the middle has to get up.

import { dot, line, group as moved, oval, path, rect, repeat } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { type Art, area, backdrop, group, onLongShelf, picture, type Thing } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene } from './partInfo.scene.ts';

/** A column and a row. The head lies in the first cell of a sleeper. */
export type Cell = readonly [column: number, row: number];
export interface Sleeper {
  readonly cells: readonly Cell[];
  /** Where his upper left corner lies when all fit. */
  readonly lies: Cell;
  /** From the middle of the cell 0, 0 to that of all of him. */
  readonly middle: readonly [x: number, y: number];
}
/** The bed's upper left corner, and its cells. */
export interface Bed {
  readonly x: number;
  readonly y: number;
  readonly cell: number;
  readonly columns: number;
  readonly rows: number;
}
const CELL = 84;
const [COLUMNS, ROWS] = [8, 6];
const BED = { x: -(COLUMNS * CELL) / 2, y: 322 } as const;

type Look = readonly [quilt: string, hair: string, skin?: string];
interface Relative extends Omit<Sleeper, 'middle'> {
  readonly name: string;
  readonly look: Look;
  readonly says: string;
}
/** "00 10 11" are three cells, each with its column and its row. */
const relative = (name: string, shape: string, lies: Cell, look: Look, says: string): Relative => ({
  name,
  cells: shape.split(' ').map(cell => [Number(cell[0]), Number(cell[1])]),
  lies,
  look,
  says,
});
const FAMILY = [
  relative('外公', '00 10 20 30', [3, 5], ['#7fa7d8', '#cfd3da'], '我睡觉像根筷子'),
  relative('舅妈', '00 10 11 12', [3, 0], ['#f2a0b8', '#4a3028'], '我靠着人，腿就得拐弯'),
  relative('爸爸', '00 10 01 02', [5, 2], ['#8fc98a', '#3a3040'], '胳膊放这，谁枕都行'),
  relative('弟弟', '10 00 20 11', [0, 3], ['#ffd76a', '#6b4a2c'], '我就会睡大字，改不了'),
  relative('妹妹', '00 10 01', [5, 0], ['#c9a0e8', '#4a3028'], '我缩成虾米，给大家省地方'),
  relative('舅舅', '00 01 11 12', [6, 3], ['#f5a45c', '#3a3040'], '扭着睡，落枕也扭着落'),
  relative('妈妈', '20 21 11 01', [0, 4], ['#f2837a', '#6b3a2c'], '我睡边上，一条缝就够'),
  relative('狗', '00 01 11', [2, 0], ['#b9e0d8', '#a5703a', '#e0a25c'], '汪，我也是家里人'),
  relative('外婆', '00 01 02 03', [7, 0], ['#a8c1a0', '#e6e6ea'], '我贴着墙，谁也别挤'),
  relative('大姨', '00 10 01 11', [0, 0], ['#e88fb0', '#5a3a2c'], '我一团就占一团的地方'),
  relative('表哥', '00 10 11 21', [2, 2], ['#6fb7c9', '#2f2a38'], '手机放这头，人放那头'),
  relative('猫', '00 10', [0, 2], ['#ffcf9e', '#8a8f9c', '#b4bac6'], '喵，这张炕本来是我的'),
];
/** Under one quilt, whatever shape that takes. */
const asleep = (cells: readonly Cell[], [quilt, hair, skin = '#ffd3ae']: Look) => {
  const has = (x: number, y: number) => cells.some(([a, b]) => a === x && b === y);
  const [left, top] = [Math.min(...cells.map(([x]) => x)), Math.min(...cells.map(([, y]) => y))];
  const [right, low] = [Math.max(...cells.map(([x]) => x)), Math.max(...cells.map(([, y]) => y))];
  const all = (inset: number, colour: string) =>
    cells
      .map(([x, y]) => {
        const [a, b] = [x * CELL - CELL / 2 + inset, y * CELL - CELL / 2 + inset];
        const side = CELL - 2 * inset;
        return (
          rect(a, b, side, side, colour, 20) +
          (has(x + 1, y) ? rect(a + side / 2, b, CELL, side, colour) : '') +
          (has(x, y + 1) ? rect(a, b + side / 2, side, CELL, colour) : '') +
          (has(x + 1, y) && has(x, y + 1) && has(x + 1, y + 1)
            ? rect(a + side / 2, b + side / 2, CELL, CELL, colour)
            : '')
        );
      })
      .join('');
  return drawing(
    () =>
      all(3, '#5b4668') +
      all(7, quilt) +
      cells
        .slice(1)
        .map(([x, y]) =>
          repeat(2, i => dot(x * CELL - 14 + i * 28, y * CELL - 10 + i * 20, 6, '#ffffff', 'opacity=".55"')),
        )
        .join('') +
      moved(
        `translate(${cells[0]![0] * CELL} ${cells[0]![1] * CELL})`,
        oval(0, 0, 36, 30, '#ffffff') +
          dot(0, -2, 27, hair) +
          oval(0, 4, 23, 21, skin) +
          path('M-22 0 C-20 -20 20 -20 22 0 C8 -10 -8 -10 -22 0 Z', hair) +
          line('-14,5 -9,8 -4,5', '#3a3040', 3) +
          line('4,5 9,8 14,5', '#3a3040', 3) +
          oval(0, 15, 4, 3, '#a8323e'),
      ),
    () => ({
      x: (left - 0.5) * CELL,
      y: (top - 0.5) * CELL,
      width: (right - left + 1) * CELL,
      height: (low - top + 1) * CELL,
    }),
  );
};

const bed = drawing(
  () =>
    rect(-26, -46, COLUMNS * CELL + 52, ROWS * CELL + 78, '#a9713f', 22) +
    rect(-12, -12, COLUMNS * CELL + 24, ROWS * CELL + 24, '#fff8ec', 12) +
    repeat(COLUMNS * ROWS, i =>
      rect((i % COLUMNS) * CELL + 4, Math.floor(i / COLUMNS) * CELL + 4, CELL - 8, CELL - 8, '#f3e6cf', 12),
    ),
  () => ({ x: -26, y: -46, width: COLUMNS * CELL + 52, height: ROWS * CELL + 78 }),
);

/** From the cell of his head to the middle of all of him. */
const middleOf = (cells: readonly Cell[]): readonly [x: number, y: number] => {
  const { x, y, width, height } = asleep(cells, ['', '']).box();
  return [x + width / 2, -(y + height / 2)];
};
/** Where the middle of somebody is who lies with his head in a cell. */
const placeOf = ({ cells, lies: [column, row] }: Relative): readonly [x: number, y: number] => {
  const [x, y] = middleOf(cells);
  return [BED.x + (column + 0.5) * CELL + x, BED.y - (row + 0.5) * CELL + y];
};
/** Where he would lie: blue if there is room, red if not. */
const outline = (cells: readonly Cell[], colour: string) => {
  const art = asleep(cells, ['', '']);
  return drawing(
    () =>
      cells.map(([x, y]) => rect((x - 0.5) * CELL + 2, (y - 0.5) * CELL + 2, CELL - 4, CELL - 4, colour, 10)).join(''),
    () => art.box(),
  );
};
const preview = ({ cells }: Relative): Thing =>
  group(
    {
      fits: picture(outline(cells, '#B4DCEC'), { opacity: 190 }),
      clashes: picture(outline(cells, '#ff0000'), { opacity: 150 }),
    },
    { hidden: true },
  );
const byNumber = <N extends string>(name: N, part: (one: Relative) => Thing) =>
  Object.fromEntries(FAMILY.map((one, i) => [`${name}${i + 1}`, part(one)])) as unknown as {
    readonly [thing in `${N}${number}`]: Thing<Record<never, never>>;
  };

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
      kang: picture(bed, { at: [0, BED.y - (ROWS * CELL) / 2 + 7] }),
      ...byNumber('shui', one => picture(asleep(one.cells, one.look), { at: placeOf(one) })),
    },
  },
  bubbles: { di_talk: { at: [-200, 66], voice: 'boy' } },
  lines: {
    start: ['', '过年了，十二口，一张炕'],
    start2: ['', '谁都不肯换姿势，看你的了'],
    win: ['', '都躺下了，谁去关灯'],
    win2: ['', '呼，呼'],
    win3: ['di_talk', '我要尿尿'],
  },
  data: {
    bed: { ...BED, cell: CELL, columns: COLUMNS, rows: ROWS },
    sleepers: FAMILY.map(({ cells, lies }): Sleeper => ({ cells, lies, middle: middleOf(cells) })),
  },
  teller: 'oldWoman',
  messageAt: [0, -300],
  vain: { else: ['', '这里躺不下，会压着人'] },
  steps: FAMILY.map(({ name, says }, i) => ({
    id: i + 1,
    tips: `拖动${name}到炕上`,
    says: ['', says] as const,
  })),
  game: {
    room: picture(backdrop('room', 'evening')),
    chuang: picture(bed, { at: [0, BED.y - (ROWS * CELL) / 2 + 7] }),
    places: group(byNumber('wei', one => area([CELL, CELL], { at: placeOf(one) }))),
  },
  boxes: {
    lying: group(byNumber('shui', one => carried(asleep(one.cells, one.look), { hidden: true }))),
    previews: group(byNumber('pren', preview)),
    shelves: onLongShelf(
      Object.fromEntries(
        FAMILY.map(({ name, cells, look }, i) => {
          const art = asleep(cells, look);
          return [`ren${i + 1}`, [art, name, art]] as const;
        }),
      ) as { readonly [sleeper in `ren${number}`]: readonly [Art, string, Art] },
    ),
  },
});
