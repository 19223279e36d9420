// A family picture of a hundred and twenty-one pieces, and the cat has been on the table. Twelve are missing, father's face lies under her, and when all is done she has a place to sleep.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  component,
  figure,
  group,
  picture,
  shelf,
  story,
  touched,
  window,
  withParts,
} from '../../../workshop/kit/index.ts';

const [COUNT, CELL] = [11, 60] as const;
const SIZE = COUNT * CELL;
const MIDDLE = -52;
const TRAY = { scale: 1.5, top: -398 } as const;

const stand = (who: Parameters<typeof figure>[0], x: number, y: number, scale: number) =>
  figure(who as never, { at: [x, y], scale });
/** The whole picture. */
const photo = () => ({
  garden: picture(backdrop('park'), { at: [0, 120], scale: 0.9 }),
  balloon: picture('icon:balloon', { at: [-265, 230], size: 90 }),
  kite: picture('icon:kite', { at: [90, 265], size: 100 }),
  father: stand(person('father', { mood: 'happy' }), -170, -250, 0.8),
  mother: stand(person('mother', { mood: 'joy', color: 'yellow' }), 20, -250, 0.78),
  grandma: stand(person('oldWoman', { mood: 'happy' }), 200, -250, 0.76),
  boy: stand(person('boy', { mood: 'joy' }), -75, -315, 0.66),
  girl: stand(person('girl', { mood: 'wink', wears: 'sundress' }), 110, -315, 0.66),
  dog: picture('icon:dog', { at: [265, -255], size: 110 }),
});

/** Column, row, and what it is called. The last one is under the cat. */
const MISSING = [
  [1, 1, '气球'],
  [7, 1, '风筝'],
  [5, 3, '妈妈的头发'],
  [8, 4, '奶奶的眼睛'],
  [5, 5, '妈妈的下巴'],
  [4, 7, '弟弟的脸'],
  [7, 7, '妹妹的脸'],
  [2, 6, '爸爸的领子'],
  [9, 9, '小狗'],
  [4, 9, '弟弟的衣服'],
  [7, 9, '妹妹的裙子'],
  [2, 4, '爸爸的脸'],
] as const;
const SAYS = [
  '气球回来了，没飞远',
  '风筝补上了，线还缺着',
  '妈说发型不能缺一块',
  '奶奶看得见了，先找遥控器',
  '下巴有了，妈能唠叨了',
  '弟弟的脸，还是缺的时候乖',
  '妹妹说这张没拍好',
  '爸的领子有了，爸呢',
  '狗归位，骨头不在里面',
  '衣服上的油点是原装的',
  '裙子齐了，转圈没问题',
  '爸终于露脸了',
] as const;

const placeOf = (column: number, row: number) =>
  [(column + 0.5) * CELL - SIZE / 2, SIZE / 2 - (row + 0.5) * CELL] as const;
const crop = (column: number, row: number, scale = 1) => {
  const [x, y] = placeOf(column, row);
  return window([CELL, CELL], { tu: group(photo(), { at: [-x, -y] }) }, { scale });
};
const grid = drawing(
  () =>
    Array.from({ length: COUNT - 1 }, (_, i) => rect((i + 1) * CELL - 1, 0, 2, SIZE, '#4a355838')).join('') +
    Array.from({ length: COUNT - 1 }, (_, i) => rect(0, (i + 1) * CELL - 1, SIZE, 2, '#4a355838')).join(''),
  () => ({ x: 0, y: 0, width: SIZE, height: SIZE }),
);
const hole = drawing(
  () => rect(0, 0, CELL, CELL, '#7a5a44') + rect(4, 4, CELL - 4, CELL - 4, '#9a7a60'),
  () => ({ x: 0, y: 0, width: CELL, height: CELL }),
);

/** Six in a row; the cat has the last two places to herself. */
const liesAt = (i: number) => {
  const place = (i * 7 + 3) % 11;
  return [((place % 6) - 2.5) * 122, TRAY.top - 62 - Math.floor(place / 6) * 118] as const;
};
const last = MISSING.length;
const pieces = MISSING.map(([column, row], i) => {
  const isLast = i + 1 === last;
  const at = isLast ? ([316, TRAY.top - 182] as const) : liesAt(i);
  const size = [CELL * TRAY.scale, CELL * TRAY.scale] as const;
  return [`piece${i + 1}`, carried(undefined, { at, size }, { look: crop(column, row, TRAY.scale) })] as const;
});

const cat = animal('cat', { mood: 'asleep' });

export default withParts(
  story({
    id: 26482,
    name: '补全拼图',
    title: '补全拼图',
    levelType: '动脑',
    view: { at: [0, 60], width: 640 },
    teller: 'boy',
    messageAt: [0, 340],
    bubbles: { talk1: { at: [-130, 60], voice: 'girl', mood: 'sleepy' } },
    lines: {
      start: ['', '拼了三年，猫一晚上踢掉十二块'],
      ...Object.fromEntries(SAYS.map((says, i) => [`${i + 1}`, ['', says] as const])),
      missing: ['', '还差爸的脸，谁坐着呢'],
      cat: ['', '她翻了个身，爸露出来了'],
      win: ['', '一百二十一块，全齐了'],
      win2: ['talk1', '拼得真平，正好睡觉'],
    } as {
      readonly [line in 'start' | 'missing' | 'cat' | 'win' | 'win2' | `${number}`]: readonly ['' | 'talk1', string];
    },
    vain: {
      else: [
        ['', '塞不进去，颜色也不对'],
        ['', '看看旁边那几块缺了啥'],
      ],
    },
    data: {
      rows: MISSING.map(([, , name], i) => ({ id: i + 1, tips: `拖动${name}到空格` })),
    },
    game: {
      room: picture(backdrop('livingRoom', 'evening')),
      table: { ...shelf, place: { ...shelf.place, at: [0, TRAY.top + 6] } },
      pingtu: window([SIZE, SIZE], { whole: group(photo()) }, { at: [0, MIDDLE] }),
      grid: picture(grid, { at: [0, MIDDLE] }),
      holes: group(
        Object.fromEntries(
          MISSING.map(([column, row], i) => [`hole${i + 1}`, picture(hole, { at: placeOf(column, row) })]),
        ),
        { at: [0, MIDDLE] },
      ),
      imgNode: group({
        ...Object.fromEntries(pieces),
        cat: touched([190, 150], { at: [285, TRAY.top - 185] }),
      }),
      catSk: figure(cat, { at: [285, -664], scale: 0.42 }),
      zzz: picture(drawProp('zzz'), { at: [338, -520], size: 44, has: [component('NodeAnimation')] }),
      catOnTop: figure(cat, { at: [270, -120], angle: 90, scale: 1.25, hidden: true }),
    },
  }),
);
