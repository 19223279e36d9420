// A cart of apples has tipped over at the top of the town, and everybody whom an apple has ever made famous has one. The
// last one is behind the tablet of the girl who looks for it, with a bite in it. The heap in the cart tells who tipped it over.

import { dot, line, oval } from '../../../art/draw.ts';
import { animal, drawIcon, drawing, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  figure,
  group,
  picture,
  standee,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { closingPhoto, findTargets, type Hideout, type Says } from './findTargets.scene.ts';

type Role = Parameters<typeof person>[0];
const who = (role: Role, options: Parameters<typeof person>[1] = {}): Art => standee(person(role, options), 0.42);

/** Each owner of an apple, his place, the apple's place from his feet, his name in a tip, and his line. */
const FAMOUS = {
  newton: [
    who('scholar', { pose: 'floor', mood: 'dizzy' }),
    [-270, 40],
    [0, 192],
    '头被砸了的书生',
    'man',
    '我想到了一个道理，疼',
  ],
  beauty: [who('princess', { mood: 'asleep' }), [-120, 60], [34, 84], '睡着的公主', 'woman', '这个有毒，能退货吗'],
  doctor: [who('doctor', { mood: 'worried' }), [20, 50], [36, 84], '穿白大褂的医生', 'man', '都别吃了，给我留点病人'],
  teacher: [
    who('teacher', { mood: 'happy' }),
    [160, 60],
    [0, 234],
    '老师头上的发髻',
    'woman',
    '学生送的，没地方放，盘头上了',
  ],
  pig: [standee(animal('pig', { mood: 'shy' }), 0.46), [300, 20], [0, 74], '含着苹果的小猪', 'boy', '我就含着，没咽'],
  archer: [who('soldier', { mood: 'smug' }), [-300, -200], [0, 212], '士兵的头盔', 'man', '我说这头盔怎么有股香味'],
  baby: [who('baby', { mood: 'joy' }), [-170, -190], [44, 14], '踢苹果的宝宝', 'baby', '球，球'],
  witch: [who('witch'), [300, -210], [-40, 84], '戴尖帽子的女巫', 'woman', '红的都是我染的，还有几个没染完'],
} as const satisfies Readonly<
  Record<string, readonly [Art, readonly [number, number], readonly [number, number], string, ...Says]>
>;
type Famous = keyof typeof FAMOUS;

/** The others lie about. Every fifth has somebody living in it. */
const LOOSE = [
  [-190, -40],
  [240, 205],
  [70, -40],
  [200, -50],
  [-60, -146],
  [60, -136],
  [184, -150],
  [-200, -240],
  [-80, -246],
  [40, -236],
  [150, -250],
  [-253, -628],
  [-220, -340],
  [-100, -336],
  [-200, 292],
  [130, -336],
  [240, -290],
  [340, -280],
  [340, -420],
  [30, -420],
  [-330, -236],
] as const;
/** Things that hide an apple: how large they are, and how far they stand below its middle. */
const SCREENS: readonly (readonly [PropName, number, number])[] = [
  ['bush', 104, 46],
  ['grass', 96, 48],
  ['stone', 92, 46],
  ['icon:tulip', 84, 52],
];
const screen = (i: number, [x, y]: readonly [number, number]) => {
  const [what, size, low] = SCREENS[i % SCREENS.length]!;
  return { [`screen${i}`]: picture(what, { stands: [x + 6, y - low], size }) };
};
/** Some apples pass for a part of something: what that is, its size, where it is from the apple, and how a tip calls it. */
const HOSTS: { readonly [i: number]: readonly [PropName, number, number, number, string] } = {
  0: ['icon:snail', 112, -16, 0, '蜗牛背上的苹果'],
  3: ['icon:sunflower', 108, 0, -20, '向日葵中间的苹果'],
  5: ['icon:hedgehog', 100, 0, -34, '刺猬背上的苹果'],
  8: ['icon:mushroom', 78, 0, -22, '蘑菇顶上的苹果'],
  10: ['icon:cupcake', 70, 0, -34, '蛋糕上的苹果'],
  13: ['icon:soft-ice-cream', 56, 0, -34, '冰激凌上的苹果'],
  15: ['icon:empty-nest', 104, 0, -8, '鸟窝里的苹果'],
  20: ['icon:teapot', 92, 0, -30, '茶壶顶上的苹果'],
};
/** Others would rather stay: where each of them is, how large, how a tip calls it, and its excuse. */
const string = drawing(() => line('0,0 -6,34 4,70', '#7a6f8a', 4));
const STAYERS: { readonly [i: number]: readonly [Art | PropName, number, string, ...Says] } = {
  1: [collage([string, 0, -62], ['icon:red-apple', 0, 0, 62]), 62, '拴着绳子的苹果', 'baby', '我是气球，就是有点沉'],
  4: [
    collage(['icon:red-apple', 0, 0, 62], ['icon:sunglasses', 0, -2, 50]),
    62,
    '戴墨镜的苹果',
    'man',
    '你认错了，我是番茄',
  ],
  11: ['icon:red-apple', 42, '车轮中间的苹果', 'man', '别拔，一拔轮子就掉'],
  14: [collage(['icon:red-apple', 0, 0, 62], ['cloud', 0, -22, 112]), 112, '云里的苹果', 'boy', '那个书生，是我砸的'],
};
/** These are seen above the middle of what they belong to. */
const ABOVE: { readonly [i: number]: readonly [number, number] } = { 1: [84, 136], 14: [112, 110] };
/** Everybody looks for red ones. These stand among the bushes, and only a stalk and a leaf tell them from those. */
const GREEN: { readonly [i: number]: Pick<Hideout, 'says'> } = {
  6: {},
  9: { says: ['woman', '我以为你只要红的'] },
  16: { says: ['man', '我脸皮厚，红不起来'] },
  18: {},
};
const leafy = drawing(
  () =>
    drawIcon('green-apple')
      .svg()
      .replace(/#86d72f/g, '#5cb56b')
      .replace(/#00d26a/g, '#2f8f55') + oval(-18, -62, 11, 7, '#85c890'),
  () => drawIcon('green-apple').box(),
);
const bitten = collage(
  ['icon:red-apple', 0, 0, 62],
  [drawing(() => dot(19, 2, 9, '#fff3d6') + dot(15, -7, 8, '#fff3d6')), 0, 0],
);
const home = collage(['icon:red-apple', 0, 0, 62], ['icon:worm', 12, 22, 34]);
const WORMS = ['这间有人了', '刚装修好，别搬', '三室一厅，一口没剩', '厨房漏水，全是苹果汁'];

const SIZE = 62;
/** In the cart, the first at the bottom. */
const ROWS = [
  [0, 8],
  [8, 8],
  [16, 7],
  [23, 6],
  [29, 1],
] as const;
const heap = (i: number) => {
  const row = ROWS.findLastIndex(([first]) => i >= first);
  const [first, length] = ROWS[row]!;
  return { at: [-175 + (i - first - (length - 1) / 2) * 33, -514 + row * 33] as const, size: 46 };
};
/** One on each apple of the fourth row. */
const CONFESSION = '摔坏正好烤派';
const [CONFESSION_FROM] = ROWS[3];
const staying = (
  at: readonly [number, number],
  [what, size, where, ...says]: readonly [Art | PropName, number, string, ...Says],
): Pick<Hideout, 'what' | 'place' | 'tip' | 'says'> => ({ what, place: { at, size }, tip: toTap(where), says });
const apple = (i: number, at: readonly [number, number], rest: Pick<Hideout, 'tip' | 'says'>): Hideout => ({
  what: 'icon:red-apple',
  found: 'icon:red-apple',
  place: { at, size: SIZE },
  foundAt: heap(i),
  size: [84, 84],
  ...rest,
});

export default findTargets({
  id: 27029,
  name: '苹果滚了一地',
  title: '捡回30个苹果',
  levelType: '找茬',
  TimerNum: 240,
  view: { at: [-20, 120], width: 700 },
  unseen: 'plain',
  bubbles: {
    girl: { at: [190, -410], who: 'girlSk', tail: 'right' },
    tenant: { at: [50, 30], who: 'after_win_2', voice: 'baby' },
  },
  lines: {
    start: ['girl', '我就低头啃了一口，全滚了'],
    last: ['girl', '还差一个，我啃的那个呢'],
    win: ['girl', '哎呀，全摔坏了，只好烤苹果派了'],
    win_2: ['tenant', '新家真大，就是地暖太热'],
  },
  vain: {
    tomato: ['', '我是番茄，别认亲戚'],
    ball: ['', '我是保龄球，咬一口掉颗牙'],
    beetle: ['', '数数我的点，苹果有吗'],
    cherries: ['', '我们成双，苹果都单着'],
    balloon: ['', '我是气球，你咬一口试试'],
    girlSk: ['girl', '别看我，看地上'],
    after_last: { girlSk: ['girl', '今天这平板咋这么沉'] },
  },
  picture: {
    street: picture(backdrop('meadow')),
    cart: picture('wheelbarrow', { stands: [-170, -660], size: 330 }),
    ...Object.fromEntries(
      Object.entries(HOSTS).map(([i, [what, size, dx, dy]]) => {
        const [x, y] = LOOSE[Number(i)]!;
        return [`host${i}`, picture(what, { at: [x + dx, y + dy], size })];
      }),
    ),
    ...Object.fromEntries(
      Object.keys(GREEN).map(i => {
        const [x, y] = LOOSE[Number(i)]!;
        return [`bush${i}`, picture('bush', { stands: [x + (x > 200 ? -62 : 62), y - 44], size: 92 })];
      }),
    ),
    tomato: picture('icon:tomato', { at: [130, -400], size: 60 }),
    beetle: picture('icon:lady-beetle', { at: [-62, -46], size: 64 }),
    cherries: picture('icon:cherries', { at: [-22, -340], size: 64 }),
    ball: picture('icon:bowling', { at: [336, -540], size: 76 }),
    balloon: picture('icon:balloon', { at: [330, 190], size: 80 }),
    ...(Object.fromEntries(
      Object.entries(FAMOUS).map(([name, [art, stands]]) => [`${name}Sk`, picture(art, { stands })]),
    ) as {
      readonly [F in Famous as `${F}Sk`]: ReturnType<typeof picture>;
    }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(FAMOUS).map(([name, [, [x, y], [dx, dy], where, ...says]], i) => [
        name,
        apple(i, [x + dx, y + dy], { tip: toTap(where), says }),
      ]),
    ) as { readonly [F in Famous]: Hideout }),
    ...(Object.fromEntries(
      LOOSE.map((at, i): [string, Hideout] => [
        `loose${i}`,
        {
          ...apple(i + 8, at, { tip: HOSTS[i] ? toTap(HOSTS[i][4]) : '点击藏着的苹果' }),
          ...(i % 5 === 2 && { what: home, found: home, says: ['baby', WORMS[(i - 2) / 5]!] as Says }),
          ...(GREEN[i] && {
            what: leafy,
            place: { at, size: 96 },
            found: 'icon:green-apple',
            tip: '点击像苹果的草丛',
            ...GREEN[i],
          }),
          ...(!HOSTS[i] && !STAYERS[i] && !GREEN[i] && { behind: screen(i, at) }),
          ...(STAYERS[i] && staying(at, STAYERS[i])),
          ...(ABOVE[i] && { size: ABOVE[i] }),
        },
      ]),
    ) as { readonly [N in `loose${0 | 1 | 2}`]: Hideout }),
    bitten: {
      ...apple(29, [210, -560], { tip: '长按女孩手里的平板', says: ['girl', '这个我啃过了，还要吗'] }),
      found: bitten,
      cover: {
        what: touched('tablet', { at: [210, -560], size: 120 }),
        gesture: 'hold',
        quiet: true,
        finds: true,
      },
    },
  },
  front: {
    ...closingPhoto(['icon:pie', 0, 0, 240], ['steam', 0, 110, 110]),
    after_win_2: picture('icon:worm', { at: [40, -30], size: 90, hidden: true }), // in the pie
    letters: group(
      Object.fromEntries(
        [...CONFESSION].map((letter, i) => [
          `letter${CONFESSION_FROM + i}`,
          words(
            letter,
            { letters: 30, color: '#ffffff', rim: '#a01830', rimWidth: 5 },
            { at: [heap(CONFESSION_FROM + i).at[0], heap(CONFESSION_FROM + i).at[1] - 3], hidden: true },
          ),
        ]),
      ),
    ),
    girlSk: figure(
      person('girl', {
        mood: 'worried',
        wears: 'overalls',
        acts: { at_bitten: { motion: 'idle', mood: 'joy' }, at_win: { motion: 'idle', mood: 'joy' } },
      }),
      { at: [210, -655], scale: 0.62 },
    ),
    // Looks out above the tablet.
    before_bittenCover: picture(
      drawing(() => line('0,0 4,-22', '#7a4a34', 6) + oval(17, -20, 14, 7, '#00a651')),
      { at: [236, -506] },
    ),
  },
});
