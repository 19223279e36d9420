// Tomato and egg, from the hen and the seedling to the pan, told as
// the life of a couple. A snowy mountain stands between them: it is the rice that tells it all, and the dish ends on top of it.

import { dot, line, oval, rect, scatter, shape } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import { type Art, backdrop, picture, words } from '../../../workshop/kit/index.ts';
import { chart, type Link } from './chart.scene.ts';
import { wordCard } from './placing.scene.ts';

/**
 * Each triple is x, y and a radius, and the height is squashed to 0.7 of it: 30,66,24 becomes an
 * oval 24 by 16.8. The result is plain markup, so the pan, the plate and the rice bowl can all
 * paste in the same eggs.
 */
const eggs = scatter('30,66,24 72,68,25 50,46,27 26,44,14 78,44,15', ([x, y, r]) =>
  oval(x!, y!, r!, r! * 0.7, '#ffd34d'),
);
/**
 * The point x, y lies inside the piece, not at its corner: it reaches 24 to either side, 8 up and
 * 18 down. Keep that in mind when placing one near the edge of a box.
 */
const wedge = (x: number, y: number) =>
  shape(
    [
      [x - 24, y - 8, 0],
      [x + 24, y - 8, 0],
      [x + 14, y + 18],
      [x - 14, y + 18],
    ],
    '#e6402f',
  ) +
  oval(x - 8, y, 4, 3, '#ffd9a0') +
  oval(x + 8, y, 4, 3, '#ffd9a0');
/**
 * Shared box from y 10 to 94. What is drawn with it has to stay inside these bounds; the plate of
 * the served dish, for one, spans x 0 to 100 and y 32 to 92.
 */
const room = () => ({ x: 0, y: 10, width: 100, height: 84 });
const scrambled = drawing(() => eggs, room);
const pieces = drawing(() => wedge(26, 34) + wedge(74, 40) + wedge(48, 72), room);
/** Chopsticks stick out of it, or its shadow would be that of the empty bowl. */
const beaten = drawing(
  () =>
    line('50,42,0 84,-4,0', '#b5452f', 7) +
    line('60,42,0 98,4,0', '#b5452f', 7) +
    shape('4,40,0 96,40,0 82,76 66,90,0 34,90,0 18,76', '#ff8a5c') +
    oval(50, 40, 46, 14, '#ffffff') +
    oval(50, 41, 40, 10, '#ffc933'),
  () => ({ x: 0, y: -8, width: 102, height: 100 }),
);
/**
 * One petal is turned five times by 72 degrees about 50,38. The stem comes first so that the
 * petals cover its top, and the dot comes last to hide where they meet. A petal's tip is 36 from
 * the centre, which the box leaves room for on all sides.
 */
const tomatoFlower = drawing(
  () =>
    line('50,50 46,74 52,96', '#4aa84f', 7) +
    oval(34, 80, 14, 7, '#4aa84f') +
    [0, 72, 144, 216, 288]
      .map(turn => `<g transform="rotate(${turn} 50 38)">${shape('50,2,0 62,30 50,40,0 38,30', '#ffd02e')}</g>`)
      .join('') +
    dot(50, 38, 9, '#e8931f'),
  () => ({ x: 12, y: 0, width: 76, height: 98 }),
);
/**
 * The dish is painted last, so that it covers the straight foot of the heap at y 80.
 */
const sugar = drawing(
  () =>
    shape('8,80,0 20,58 40,36 50,28 60,36 80,58 92,80,0', '#ffffff') +
    scatter('34,60 48,44 56,62 66,54 42,72 72,72 24,74 60,74', ([x, y]) => oval(x!, y!, 3.5, 3, '#bfe3f5')) +
    oval(50, 82, 48, 9, '#d98ab0'),
  room,
);
/**
 * The food is drawn in its own coordinates and then shrunk onto the plate: a point lands at 16 +
 * 0.68x, 20 + 0.68y, so the wedge at 30,40 ends up at 36.4,47.2.
 */
const served = drawing(
  () =>
    oval(50, 62, 50, 30, '#5f9fd4') +
    oval(50, 58, 46, 26, '#ffffff') +
    `<g transform="translate(16 20) scale(.68)">${eggs}${wedge(30, 40)}${wedge(70, 62)}</g>`,
  room,
);
/** The same white heap: a mountain behind a meadow, and rice in a bowl. */
const heap =
  shape('4,250,0 14,190 46,120 78,40 100,8 124,44 152,118 186,190 196,250,0', '#ffffff') +
  shape('100,8 124,44 152,118 186,190 196,250,0 140,250,0 132,170', '#e3ebf5') +
  scatter(
    '98,40,20 84,78,-40 116,82,60 70,120,10 104,116,-20 136,128,35 48,164,-50 84,160,40 118,160,0 154,170,-35 34,208,15 66,204,-10 102,200,50 138,208,-25 172,214,30',
    ([x, y, turn]) => `<g transform="rotate(${turn} ${x} ${y})">${oval(x!, y!, 10, 4.5, '#c3d0e0')}</g>`,
  );
/**
 * Mountain and rice bowl must keep the same box: only then does the heap have the same size and
 * place in both, and can be recognised as one thing.
 */
const sight = () => ({ x: -4, y: -50, width: 208, height: 390 });
/**
 * The crown goes from 42 above y to 8 below it and is painted over the trunk, whose foot is at y +
 * 22.
 */
const tree = (x: number, y: number) =>
  line(`${x},${y} ${x},${y + 22}`, '#9a6b45', 7) +
  shape(
    [
      [x, y - 42, 0],
      [x + 20, y + 8, 0],
      [x - 20, y + 8, 0],
    ],
    '#3f9a5c',
  );
/**
 * Back to front: the meadow has to follow the heap, because it hides the flat foot at y 250, and
 * the trees have to follow the meadow.
 */
const mountain = drawing(
  () =>
    heap +
    oval(150, 62, 40, 13, '#cfe3f2') +
    oval(44, 88, 34, 11, '#cfe3f2') +
    shape('0,340,0 0,236 50,214 110,232 160,212 200,236 200,340,0', '#8fcb7a') +
    tree(34, 250) +
    tree(164, 244) +
    tree(100, 240),
  sight,
);
/**
 * The bowl starts at y 236 and so covers the last 14 of the heap. The dish goes on top at 1.5
 * times its size, moved up by 44 to sit around the summit.
 */
const bowlOfRice = drawing(
  () =>
    heap +
    shape('-2,236,0 202,236,0 184,296 140,326,0 60,326,0 16,296', '#4f8fd0') +
    line('8,262 40,252 70,264 100,252 130,264 160,252 192,262', '#ffffff', 6) +
    rect(62, 324, 76, 14, '#3a73b0', 4) +
    `<g transform="translate(26 -44) scale(1.5)">${eggs}${wedge(30, 40)}${wedge(70, 62)}</g>`,
  sight,
);
/** Each step: its picture, where it stands, and what comes of it next. */
/** Some places tell who was there in the story, in place of a shadow. */
const PARTS: { readonly [name: string]: string } = {
  母鸡: '鸡蛋妈妈',
  菜油: '脚下一滑',
  筷子: '两个人动手打他',
  太阳: '天天盯着她',
  竹竿: '扶着她站直',
  蜜蜂: '飞着来的媒人',
  菜刀: '一见他就心碎',
  铁锅: '新房，地热的',
  锅铲: '推他俩一把',
  盐: '鸡蛋妈妈嫌淡',
  白糖: '番茄妈妈嫌酸',
};
/**
 * Columns and rows count from 1. `into` must be the exact name of another row, and the empty one
 * of the last row yields no link, so 24 rows make 23 links. Seven of them end at the finished
 * dish. Column 3 stays free above row 5, for the mountain.
 */
const STEPS: readonly (readonly [
  name: string,
  what: Art | PropName,
  column: number,
  row: number,
  into: string,
  says?: string,
])[] = [
  ['玉米', 'icon:ear-of-corn', 1, 1, '母鸡'],
  ['母鸡', 'chicken', 2, 1, '鸡蛋', '妈，我想自己出去闯闯'],
  ['鸡蛋', 'icon:egg', 2, 2, '蛋液', '一盒住十个，谁都不敢翻身'],
  ['大碗', 'bowl', 1, 2, '蛋液', '他有碗了，我的碗还没来'],
  ['筷子', 'icon:chopsticks', 1, 3, '蛋液', '人家一对，打他一个'],
  ['蛋液', beaten, 2, 3, '炒蛋', '还没见面，先被打散了'],
  ['菜油', 'oilBottle', 1, 4, '炒蛋'],
  ['炒蛋', scrambled, 2, 4, '番茄炒蛋', '穿得金黄，就等对象了'],
  ['种子', 'seeds', 5, 1, '小苗'],
  ['太阳', 'icon:sun', 6, 1, '番茄', '妈说多晒太阳，才好找对象'],
  ['水桶', 'icon:bucket', 4, 1, '小苗', '这水先洗过我，才去浇的她'],
  ['小苗', 'icon:seedling', 5, 2, '番茄花'],
  ['竹竿', 'bamboo', 4, 2, '小苗'],
  ['番茄花', tomatoFlower, 5, 3, '番茄'],
  ['蜜蜂', 'icon:honeybee', 4, 3, '番茄花', '媒人上门了，还收了花粉'],
  ['番茄', 'icon:tomato', 6, 3, '番茄块', '隔壁黄瓜看了一眼，脸就红了'],
  ['菜刀', 'icon:kitchen-knife', 6, 4, '番茄块', '见一面，心碎成八瓣'],
  ['番茄块', pieces, 5, 4, '番茄炒蛋', '一紧张，哭出了汁'],
  ['铁锅', 'pan', 2, 5, '番茄炒蛋', '新房一热，我这山头也冒气'],
  ['锅铲', 'spatula', 1, 5, '番茄炒蛋', '再不推，他俩就糊了'],
  ['盐', 'icon:salt', 4, 5, '番茄炒蛋', '鸡蛋妈妈说，得放这个'],
  ['白糖', sugar, 5, 5, '番茄炒蛋', '番茄妈妈说，得放这个'],
  ['葱花', 'springOnion', 6, 5, '番茄炒蛋', '伴娘来了，撒一把就走'],
  ['番茄炒蛋', served, 3, 5, '', '两口子，从此分不开了'],
];

/**
 * Cards and links are both made from STEPS, so a renamed step must also be renamed in each `into`
 * that leads to it, and in PARTS. The mountain's x of -95 is half a 190 wide cell left of the
 * middle, which is the centre of column 3 when six columns lie centred.
 */
export default chart({
  id: 30282,
  name: '番茄炒蛋的一生',
  title: '排好它俩的一生',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 270, lateToo: true },
  set: { near: 60 },
  teller: 'woman',
  bubbles: {},
  lines: {
    start: ['', '一个蛋，一个番茄，我夹在中间'],
    late: ['', '再不下锅，蛋都孵出来了'],
    win: ['', '鸡蛋妈妈喊，得放盐'],
    win2: ['', '番茄妈妈喊，得放糖'],
    win3: ['', '别吵了，菜都扣我身上了'],
  },
  vain: {
    else: ['', '看看影子，看看字'],
    brought: [
      ['', '这一段，不是它演的'],
      ['', '看看影子，看看字'],
    ],
  },
  around: { kitchen: picture(backdrop('kitchen')) },
  hints: { goes: true, letters: 26 },
  headline: '番茄和鸡蛋的恋爱史',
  sheet: ['#fff3e2', '#e0703a'],
  behind: {
    mountain: picture(
      mountain,
      { at: [-95, 110] },
      { name: words('雪山挡着他俩', { letters: 26, rim: '#ffffff' }, { at: [0, -168] }) },
    ),
  },
  columns: 6,
  cell: [190, 196],
  cards: STEPS.map(([name, what, column, row, , says]) => {
    // The id 0 is only there to satisfy wordCard and is taken out again, or all the cards would
    // carry the same one. The rest is spread first, so that the place and size given below win.
    const { id: _, ...card } = wordCard({ id: 0, name, full: what, signAt: 66 });
    // A name without an entry gives undefined and gets its shadow instead: the hen has a hint, the
    // egg a shape. A misspelt key in PARTS therefore raises no error, the step just falls back to
    // the shadow.
    const hint = PARTS[name];
    return {
      ...card,
      at: [column, row] as const,
      size: 96,
      ...(hint ? { hint } : { shape: true as const }),
      ...(says && { says }),
    };
  }),
  links: STEPS.flatMap(([name, , , , into]): Link[] => (into ? [[name, into, '', '#e6a06a']] : [])),
  finale: [bowlOfRice, '我是米饭，现在是盖饭'],
});
