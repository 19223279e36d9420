// Eight of the family sleep in one bed, each in a pose of his own. When everybody lies, the light is still on, and the one in the middle has to get up.

import { dot, line, oval, path, rect, repeat } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { area, backdrop, group, picture, type Thing, words } from '../../../workshop/kit/index.ts';
import { partInfoScene } from './partInfo.scene.ts';

/** Columns and rows from the cell that a sleeper is held by; his head lies in the first one. */
export type Cell = readonly [column: number, row: number];
export interface Sleeper {
  readonly cells: readonly Cell[];
  /** Where that cell lies when all fit. */
  readonly lies: Cell;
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
const [COLUMNS, ROWS] = [6, 5];
const BED = { x: -(COLUMNS * CELL) / 2, y: 322 } as const;

/** For a thumb, as small as they are in the heap. */
const HAND = [130, 130] as const;
const SMALL = 0.55;

type Look = readonly [quilt: string, hair: string, skin?: string];
const FAMILY: readonly (Sleeper & {
  readonly name: string;
  readonly look: Look;
  readonly says: string;
  readonly where: string;
})[] = [
  {
    name: '外公',
    look: ['#7fa7d8', '#cfd3da'],
    cells: [
      [0, 0],
      [1, 0],
      [2, 0],
      [3, 0],
    ],
    lies: [0, 0],
    says: '我睡觉像根筷子',
    where: '最上面一排左边',
  },
  {
    name: '舅妈',
    look: ['#f2a0b8', '#4a3028'],
    cells: [
      [0, 0],
      [1, 0],
      [1, 1],
      [1, 2],
    ],
    lies: [4, 0],
    says: '我靠墙，腿得顺着墙放',
    where: '右上角',
  },
  {
    name: '爸爸',
    look: ['#8fc98a', '#3a3040'],
    cells: [
      [0, 0],
      [1, 0],
      [0, 1],
      [0, 2],
    ],
    lies: [0, 1],
    says: '胳膊放这，谁枕都行',
    where: '外公下面靠左',
  },
  {
    name: '弟弟',
    look: ['#ffd76a', '#6b4a2c'],
    cells: [
      [0, 0],
      [-1, 0],
      [1, 0],
      [0, 1],
    ],
    lies: [3, 1],
    says: '我就会睡大字，改不了',
    where: '外公下面靠右',
  },
  {
    name: '妹妹',
    look: ['#c9a0e8', '#4a3028'],
    cells: [
      [0, 0],
      [1, 0],
      [0, 1],
    ],
    lies: [1, 2],
    says: '我缩成虾米，给大家省地方',
    where: '爸爸怀里',
  },
  {
    name: '舅舅',
    look: ['#f5a45c', '#3a3040'],
    cells: [
      [0, 0],
      [0, 1],
      [1, 1],
      [1, 2],
    ],
    lies: [4, 2],
    says: '扭着睡，落枕也扭着落',
    where: '舅妈脚边',
  },
  {
    name: '妈妈',
    look: ['#f2837a', '#6b3a2c'],
    cells: [
      [0, 0],
      [0, 1],
      [-1, 1],
      [-2, 1],
    ],
    lies: [2, 3],
    says: '我睡边上，一条缝就够',
    where: '左下角',
  },
  {
    name: '狗',
    look: ['#b9e0d8', '#a5703a', '#e0a25c'],
    cells: [
      [0, 0],
      [0, 1],
      [1, 1],
    ],
    lies: [3, 3],
    says: '汪，我也是家里人',
    where: '最下面剩的空',
  },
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
          (has(x, y + 1) ? rect(a, b + side / 2, side, CELL, colour) : '')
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
      oval(0, 0, 36, 30, '#ffffff') +
      dot(0, -2, 27, hair) +
      oval(0, 4, 23, 21, skin) +
      path('M-22 0 C-20 -20 20 -20 22 0 C8 -10 -8 -10 -22 0 Z', hair) +
      line('-14,5 -9,8 -4,5', '#3a3040', 3) +
      line('4,5 9,8 14,5', '#3a3040', 3) +
      oval(0, 15, 4, 3, '#a8323e'),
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

/** Held by any of his cells. */
const sleeper = ({ cells, look, name }: (typeof FAMILY)[number], i: number): Thing => {
  const art = asleep(cells, look);
  const { x, y, width, height } = art.box();
  const middle = [x + width / 2, -(y + height / 2)] as const;
  const heap = [-276 + (i % 4) * 184, i < 4 ? -262 : -440] as const;
  return group(
    {
      ren: picture(art, { at: middle }),
      hide: words(
        name,
        { letters: 52, color: '#ffffff', rim: '#4a3558', rimWidth: 9 },
        { at: [x + width / 2, -(y + height) - 26] },
      ),
      move: area([0, 0]),
    },
    { at: [heap[0] - middle[0] * SMALL, heap[1] - middle[1] * SMALL], size: HAND, scale: SMALL },
  );
};
/** As he lies when all fit. */
const inBed = ({ cells, look, lies: [column, row] }: (typeof FAMILY)[number]) => {
  const art = asleep(cells, look);
  const { x, y, width, height } = art.box();
  const [left, top] = [BED.x + (column + 0.5) * CELL, BED.y - (row + 0.5) * CELL];
  return picture(art, { at: [left + x + width / 2, top - (y + height / 2)] });
};
const spot = ({ lies: [column, row] }: Sleeper) =>
  area([CELL, CELL], { at: [BED.x + (column + 0.5) * CELL, BED.y - (row + 0.5) * CELL] });

export default partInfoScene({
  id: 29038,
  name: '姿势塞不下了',
  title: '完成各种动作拼图',
  loses: {},
  levelType: '动脑',
  view: {
    at: [0, 150],
    width: 620,
    of: {
      kang: picture(bed, { at: [0, BED.y - (ROWS * CELL) / 2 + 7] }),
      ...Object.fromEntries(FAMILY.map((one, i) => [`shui${i}`, inBed(one)])),
    },
  },
  bubbles: { talk1: { at: [0, 60], voice: 'oldWoman' }, talk2: { at: [-40, 130], voice: 'boy' } },
  lines: {
    start: ['', '过年了，八口人，一张炕'],
    start2: ['', '谁都不肯换姿势，看你的了'],
    win: ['talk1', '都躺下了，谁去关灯'],
    win2: ['', '呼，呼'],
    win3: ['talk2', '我要尿尿'],
  },
  data: {
    bed: { ...BED, cell: CELL, columns: COLUMNS, rows: ROWS },
    sleepers: FAMILY.map(({ cells, lies }) => ({ cells, lies })),
  },
  teller: 'oldWoman',
  messageAt: [0, -150],
  vain: { else: ['', '这里躺不下，会压着人'] },
  steps: FAMILY.map(({ name, where, says }, i) => ({
    id: i + 1,
    tips: `拖动${name}到床的${where}`,
    says: ['', says] as const,
  })),
  game: {
    room: picture(backdrop('room', 'evening')),
    chuang: picture(bed, { at: [0, BED.y - (ROWS * CELL) / 2 + 7] }),
    weizhi: group(Object.fromEntries(FAMILY.map((one, i) => [`wei${i + 1}`, spot(one)]))) as unknown as Thing<{
      readonly [place in `wei${number}`]: Thing<Record<never, never>>;
    }>,
  },
  boxes: Object.fromEntries(FAMILY.map((one, i) => [`ren${i + 1}`, sleeper(one, i)])) as unknown as {
    readonly [sleeper in `ren${number}`]: Thing<Record<never, never>>;
  },
});
