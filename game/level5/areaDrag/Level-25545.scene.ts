// She runs a marathon tomorrow and may only eat what is good for her; her husband eats the rest. In the end she runs it with him on her back.

import { type PropName, person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeoverScene } from './makeover.scene.ts';

const hidden = true;
const FRONT = -445;

const runner = person('woman', {
  hair: 'ponytail',
  wears: 'shorts',
  color: 'red',
  mood: 'hungry',
  slots: { medal: { icon: 'sports-medal', at: 'chest', size: 90, hidden } },
  acts: {
    ...Object.fromEntries([1, 2, 3, 4, 5].map(id => [`while_${id}`, { motion: 'eat', mood: 'happy' } as const])),
    at_lost: { motion: 'sleep', mood: 'sleepy' },
    at_win: { motion: 'run', mood: 'joy', shows: ['medal'] },
  },
});
const husband = person('man', {
  wears: 'casual',
  color: 'teal',
  mood: 'happy',
  slots: { belly: { look: 'roundBelly', color: 'teal' } },
  acts: { animation: 'eat', at_win: { motion: 'dangle', mood: 'sleepy' } },
});
const WARES: readonly PropName[] = [
  'icon:egg',
  'icon:broccoli',
  'icon:fish',
  'icon:glass-of-milk',
  'icon:red-apple',
  'icon:french-fries',
  'icon:hamburger',
  'icon:doughnut',
  'icon:cup-with-straw',
  'icon:candy',
  'icon:soft-ice-cream',
  'icon:pizza',
  'icon:hot-pepper',
  'icon:beer-mug',
  'icon:birthday-cake',
];
/** The good ones lie among the others. */
const ORDER = [6, 1, 9, 12, 4, 14, 10, 2, 7, 15, 3, 11, 8, 5, 13];
const foods = Object.fromEntries(
  ORDER.map((food, i) => [
    `food${food}`,
    carried(WARES[food - 1]!, { at: [-305 + (i % 8) * 87, i < 8 ? -520 : -612], size: 76, reach: [84, 88] }),
  ]),
) as { readonly [food in `food${number}`]: ReturnType<typeof carried> };
const wrong = (id: number, name: string, says: string) =>
  ({ id, errorTips: `您已游戏失败，跑步前不能吃${name}`, says: ['talk1', says] }) as const;

export default makeoverScene({
  id: 25545,
  name: '健康餐别喂错',
  title: '明天跑马拉松，给她吃健康的',
  levelType: '动脑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-90, 20], voice: 'woman' },
    talk2: { at: [210, -10], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '明天跑马拉松，今晚只吃健康的'],
    start2: ['talk2', '那剩下的归我，我不跑'],
    win: ['talk1', '跑完了，还顺便背了个人'],
    win2: ['talk2', '别停，后面有人追上来了'],
  },
  vain: { nanTarget: ['talk2', '先喂她，我不挑，剩啥吃啥'] },
  tray: { what: 'banknotes', count: 0 },
  onShelf: { props: group(foods) },
  behind: {
    kitchen: picture(backdrop('kitchen')),
    ...(Object.fromEntries(
      [1, 2, 3, 4, 5].map(i => [
        `guang${i}`,
        picture('sparkles', { at: [-270 + (i % 2) * 330, -300 + i * 66], size: 60 + i * 8, hidden }),
      ]),
    ) as Record<never, never>),
  },
  spots: [
    { id: 1, tips: '拖动鸡蛋给女孩', says: ['talk1', '一个蛋，三公里'] },
    { id: 2, tips: '拖动西兰花给女孩', says: ['talk1', '像吃了棵小树，腿上长劲'] },
    { id: 3, tips: '拖动鱼给女孩', says: ['talk1', '刺都挑了，脑子也转快了'] },
    { id: 4, tips: '拖动牛奶给女孩', says: ['talk1', '我怎么看老公变矮了'] },
    { id: 5, tips: '拖动苹果给女孩', says: ['talk1', '咔嚓，现在就想跑'] },
    wrong(6, '薯条', '吃了一根，就停不下来了'),
    wrong(7, '汉堡', '三层的，我得躺三天'),
    wrong(8, '甜甜圈', '中间是空的，我也跑空了'),
    wrong(9, '奶茶', '珍珠在肚子里滚，跑偏了'),
    wrong(10, '糖果', '高兴了五分钟，然后困了'),
    wrong(11, '冰淇淋', '肚子先跑了，去的厕所'),
    wrong(12, '披萨', '就吃一角，怎么盘子空了'),
    wrong(13, '辣椒', '跑得是快，去找水的'),
    wrong(14, '啤酒', '跑道怎么有两条'),
    wrong(15, '蛋糕', '谁过生日呀，先睡一觉'),
  ],
  body: {
    nan: figure(husband, { at: [215, FRONT], scale: 0.7 }),
    nanTarget: area([180, 400], { at: [215, -250] }),
    nv: figure(runner, { at: [-100, FRONT], scale: 0.74 }),
    nvTarget: area([200, 440], { at: [-100, -230] }),
    new_win: group(
      {
        park: picture(backdrop('park')),
        him: figure(husband, { at: [50, -260], scale: 0.62 }),
        her: figure(runner, { at: [-20, FRONT], scale: 0.92 }),
        line: picture('banner', { at: [0, 210], size: 420 }),
      },
      { hidden },
    ),
  },
});
