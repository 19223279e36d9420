// Dishes that are called after animals and have none in them. The animals only lend their names, and are not quite at ease. The
// next dish is called after a couple, and there is one in the queue.

import { dot, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import { type Art, backdrop, collage, picture } from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { chart, vignette } from './chart.scene.ts';

/**
 * Drawn from back to front: the plate, the two lower balls, the upper one over both, then the
 * highlights. Another order would hide parts of the pile.
 */
const MEATBALLS = drawing(
  () =>
    oval(50, 78, 48, 14, '#e8e2ee') +
    dot(30, 56, 22, '#8f4f2c') +
    dot(70, 56, 22, '#8f4f2c') +
    dot(50, 34, 22, '#a45f36') +
    dot(43, 27, 6, '#cf8a5a') +
    dot(24, 49, 5, '#b9744a') +
    dot(64, 49, 5, '#b9744a'),
  () => ({ x: 0, y: 8, width: 100, height: 86 }),
);
/** Pinched by hand, and each has a point. */
const EARS = drawing(
  () =>
    oval(50, 76, 50, 14, '#e8e2ee') +
    [
      [2, 26],
      [50, 26],
      [26, 0],
    ]
      .map(
        ([x = 0, y = 0]) =>
          shape(`${x},${y + 50},0 ${x + 20},${y},0 ${x + 48},${y + 46},0`, '#f3d9a4') +
          shape(`${x + 12},${y + 42},0 ${x + 21},${y + 14},0 ${x + 37},${y + 40},0`, '#e3a98a'),
      )
      .join(''),
  () => ({ x: 0, y: 0, width: 100, height: 92 }),
);
/**
 * The order of the six fields matters, as they are read by position: cardOf unpacks them all, the
 * pairs further down skip three to reach what, and half[2] is the ware.
 */
type Dish = readonly [animal: string, icon: PropName, ware: string, what: PropName | Art, dish: string, says: string];
/**
 * The row number, counted from 1, is the number that vain and the play use: item5 is the cat.
 * These ten take 1 to 10 and the pairs follow with 11 to 14, so a new dish here would shift the
 * cow from 11 to 12. The first three rows also supply the pictures in view.
 */
const DISHES: readonly Dish[] = [
  ['蚂蚁', 'icon:ant', '粉丝', 'icon:steaming-bowl', '蚂蚁上树', '爬上去了，树呢'],
  ['狮子', 'icon:lion', '肉丸子', MEATBALLS, '狮子头', '摸摸，头还在，吓死我了'],
  ['松鼠', 'icon:chipmunk', '桂鱼', 'icon:fish', '松鼠鱼', '我的发型，它凭啥留'],
  ['老虎', 'icon:tiger-face', '青椒', 'icon:bell-pepper', '虎皮青椒', '就借皮，借完记得还'],
  ['猫', 'icon:cat-face', '面片', EARS, '猫耳朵', '捏成这样，也算我耳朵'],
  ['驴', 'icon:donkey', '糯米卷', 'icon:fish-cake-with-swirl', '驴打滚', '滚一圈就下班，这活好'],
  ['狗', 'icon:dog-face', '长面包', 'icon:baguette-bread', '热狗', '我热，能把空调开开吗'],
  ['猴子', 'icon:monkey-face', '蘑菇', 'icon:brown-mushroom', '猴头菇', '头上长蘑菇，挺时髦'],
  ['龙', 'icon:dragon-face', '细面', 'icon:spaghetti', '龙须面', '剪两根胡子，凉快多了'],
  ['母鸡', 'chicken', '蛋糕', 'icon:shortcake', '鸡蛋糕', '蛋是我的，糕不是我的'],
];
/** Two of them for one dish: each onto either half, and it stands beside them when both are there. */
const PAIRS: readonly (readonly [readonly Dish[], what: PropName, dish: string, says: string])[] = [
  [
    [
      ['牛', 'icon:cow-face', '米粉', 'icon:avocado', '牛油果', '牛油果，树上结的，没我啥事'],
      ['马', 'icon:horse-face', '米粉', 'icon:potato', '马铃薯', '马铃薯，铃是它的，我就借个姓'],
    ],
    'icon:steaming-bowl',
    '牛马米粉',
    '上班的都点这道，说看着亲切',
  ],
  [
    [
      ['凤凰', 'icon:phoenix-bird', '紫苏茶', 'icon:pineapple', '凤梨', '凤梨借个凤字，毛一根没借'],
      ['蛇', 'icon:snake', '紫苏茶', 'icon:red-apple', '蛇果', '别怕，蛇果就是个苹果'],
    ],
    'icon:cup-with-straw',
    '凤梨蛇果茶',
    '名字越来越长，茶还是那杯',
  ],
];
/** What comes of both. */
const SUM = collage(
  [
    drawing(
      () => rect(0, 0, 40, 10, '#d9744a', 4) + rect(0, 20, 40, 10, '#d9744a', 4),
      () => ({ x: 0, y: 0, width: 40, height: 30 }),
    ),
    -62,
    0,
    44,
  ],
  ['icon:fork-and-knife-with-plate', 22, 0, 96],
);
/**
 * Makes the card for one dish: empty shows the bare ware, full shows the ware together with the
 * animal. For the first row the hint is 粉丝, the sign is 蚂蚁上树, and the tip is built from 蚂蚁 and 粉丝.
 * The halves of the pairs start from this as well and replace some of it.
 */
const cardOf = ([name, icon, ware, what, dish, says]: Dish) => ({
  name,
  icon,
  empty: vignette([what], '#fff8e8'),
  full: vignette([what, icon], '#ffe7a8'),
  size: 140,
  hint: ware,
  sign: dish,
  signAt: 70,
  signLetters: 26,
  says,
  tip: toDrag(name, ware),
});
/**
 * The ten dishes fill two rows of five, and the pairs are set by hand below: pair 0 has its halves
 * at columns 2 and 3 of row 3 and its merged bowl at column 4, pair 1 the same in row 4. Both
 * halves share one kind, the ware, so either animal fits either bowl; the two wares of a pair must
 * therefore be spelled alike. Their own empty has to follow the spread of cardOf, or it would be
 * overwritten. Since the bowls of a pair look the same, vain repeats its answers for both. The
 * word meat there refers to the line of that key.
 */
export default chart({
  id: 27210,
  name: '蚂蚁上树怎么做',
  title: '给菜名找齐动物',
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 600,
    of: {
      menu: picture(drawing(() => rect(-310, -160, 620, 320, '#fff6df'))),
      ...Object.fromEntries(
        DISHES.slice(0, 3).map(([name, icon, , what], i) => [
          name,
          picture(vignette([what, icon], '#ffe7a8'), { at: [(i - 1) * 196, 0], size: 170 }),
        ]),
      ),
    },
  },
  teller: 'man',
  bubbles: {},
  lines: {
    start: ['', '都别抖，只借名字，不下锅'],
    start2: ['', '菜也有大名小名，别叫错了'],
    win: ['', '下一道，夫妻肺片'],
    win2: ['', '哎，那两口子别跑，还没结账'],
    meat: ['', '那得真下锅，本店只借名字'],
  },
  vain: {
    place1: { item11: 'meat' },
    place2: { item11: 'meat' },
    place3: { item5: ['', '鱼它只管吃，名字不借'] },
    place7: { item11: ['', '牛角包是弯的，这根是直的'], item6: ['', '夹火烧的是真驴，本店不做'] },
    place8: { item10: 'meat' },
    place9: { item10: 'meat', item11: 'meat' },
    place10: {
      item1: ['', '它闻着甜的来的，名字不在这'],
      item4: ['', '皮就一张，绿的那位等着穿'],
      item12: ['', '马蹄糕里没奶油'],
    },
    place11: { item10: ['', '米粉里没加蛋，你看看都有啥'] },
    place12: { item10: ['', '米粉里没加蛋，你看看都有啥'] },
    place13: { item9: ['', '火龙果卖完了，胡子倒有'], item8: ['', '猕猴桃还没熟'] },
    place14: { item9: ['', '火龙果卖完了，胡子倒有'], item8: ['', '猕猴桃还没熟'] },
    brought: ['', '这么配，菜名念不通'],
  },
  around: { kitchen: picture(backdrop('restaurant')) },
  headline: '不用动物，只用名字',
  columns: 5,
  cell: [166, 180],
  hints: { goes: true, letters: 28, width: 160 },
  cards: [
    ...DISHES.map(cardOf),
    ...PAIRS.flatMap(([halves, served], row) =>
      halves.map((half, i) => ({
        ...cardOf(half),
        // Both bowls hold the same two things, under the names that they go by at home.
        empty: vignette([...halves.map(([, , , what]) => what), served], '#fff8e8'),
        kind: half[2],
        at: [i + 2, row + 3] as const,
      })),
    ),
  ],
  merged: PAIRS.map(([halves, what, sign, says], row) => ({
    of: halves.map(([name]) => name),
    at: [4, row + 3] as const,
    from: vignette([SUM], '#fff8e8'),
    to: vignette([what], '#ffe7a8'),
    sign,
    says,
  })),
  finale: [
    collage(
      ['icon:pot-of-food', -150, -20, 190],
      ['icon:dashing-away', 50, -10, 150],
      ['icon:high-heeled-shoe', 165, -60, 80],
    ),
    '夫妻肺片，没有夫妻',
  ],
});
