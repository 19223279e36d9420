// A girl throws her pizza so well that it flies away. A flying saucer took it for a relative, and brings it back, less one slice.

import { dot, line, oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const FLAT = [60, -225] as const;

const disc = (colour: string, rim: string, wide = 150) =>
  drawing(() => oval(0, 0, wide, wide * 0.42, rim) + oval(0, -3, wide * 0.86, wide * 0.34, colour));
const scattered = (colour: string, count: number, size: number, flat = 0.5) =>
  drawing(
    () =>
      [...Array(count)]
        .map((_, i) => oval(-100 + ((i * 73) % 200), -34 + ((i * 41) % 66), size, size * flat, colour))
        .join(''),
    () => ({ x: -130, y: -56, width: 260, height: 112 }),
  );
const crumbs = drawing(
  () =>
    [...Array(14)]
      .map((_, i) =>
        line(
          [
            [-96 + ((i * 83) % 190), -32 + ((i * 37) % 60)],
            [-86 + ((i * 83) % 190), -26 + ((i * 37) % 60)],
          ],
          '#ffe9a0',
          7,
        ),
      )
      .join(''),
  () => ({ x: -130, y: -56, width: 260, height: 112 }),
);
const floats = component('NodeAnimation', { motion: 'float', size: 14, seconds: 1.5 });

const girl = person('girl', {
  hair: 'ponytail',
  wears: 'playsuit',
  mood: 'hungry',
  acts: {
    while_each: { motion: 'still', mood: 'joy' },
    at_21: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'think', mood: 'bored' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});

export default toolJobScene({
  id: 29602,
  name: '帮女孩做披萨',
  title: '帮女孩做披萨',
  levelType: '动脑',
  view: {
    at: [0, -100],
    width: 740,
    of: {
      kitchen: picture(backdrop('kitchen', 'evening')),
      child: figure(girl, { at: [-235, -345], scale: 0.88 }),
      saucer: picture('icon:flying-saucer', { at: [100, -20], size: 230 }),
      pie: picture('icon:pizza', { at: [100, -180], size: 130 }),
    },
  },
  bubbles: {
    talk1: { at: [-235, 40], voice: 'girl' },
    talk2: { at: [60, 240], voice: 'monster', mood: 'happy' },
  },
  lines: {
    not_7: ['talk1', '料还没放齐，先别搅'],
    not_13: ['talk1', '先扎孔再抹酱，不然会鼓包'],
    not_20: ['talk1', '芝士碎最后撒，盖住手艺'],
    start: ['talk1', '电视上的披萨都是甩出来的'],
    start2: ['talk1', '我也要甩，甩到最高'],
    no_1: ['talk1', '没有盆，面粉给桌子吃了'],
    no_2: ['talk1', '盆里还没有面呢'],
    no_7: ['talk1', '还没搅开，一手全是粉'],
    no_9: ['talk1', '面还没醒，擀不动'],
    no_10: ['talk1', '还是个球，先擀平'],
    no_8: ['talk1', '还没揉成团，盖啥被子'],
    no_11: ['talk1', '面饼还没盘子躺呢'],
    no_12: ['talk1', '没扎孔，它会鼓成气球'],
    no_13: ['talk1', '还没抹酱呢，干巴巴的'],
    no_14: ['talk1', '先铺一层芝士片'],
    no_20: ['talk1', '芝士碎还没撒呢'],
    win: ['talk2', '地球人，你家亲戚飞丢了'],
    win2: ['talk1', '那怎么少了一块'],
    win3: ['talk2', '过路费'],
  },
  vain: {
    block: ['talk1', '整块太大，先擦成丝'],
    grater: ['talk1', '擦丝板硌牙，先擦芝士'],
    girl: ['talk1', '生的我不吃，往桌上放'],
    else: ['talk1', '做披萨呢，放桌上'],
  },
  tools: {
    basin: ['basin', '盆'],
    flour: [drawProp('sack', { show: 'sheaf-of-rice' }), '面粉'],
    sugar: [drawProp('sack', { show: 'candy' }), '白糖'],
    yeast: [drawProp('sack', { show: 'bubbles' }), '酵母'],
    water: ['kettle', '热水'],
    oil: ['oilBottle', '油'],
    sticks: ['icon:chopsticks', '筷子'],
    hand: ['icon:raised-hand', '手'],
    film: ['clingFilm', '保鲜膜'],
  },
  tools2: {
    pin: ['rollingPin', '擀面杖'],
    plate: ['plate', '盘子'],
    fork: ['icon:fork-and-knife', '叉子'],
    sauce: ['sauceBottle', '番茄酱'],
    cheese: ['icon:cheese-wedge', '芝士片'],
    ham: ['icon:bacon', '火腿'],
    mushroom: ['icon:mushroom', '蘑菇'],
    tomato: ['icon:tomato', '番茄'],
    block: ['icon:butter', '芝士块'],
    grater: ['steelSheet', '擦丝板'],
    shreds: [crumbs, '芝士碎'],
  },
  places: { table: '桌上', pie: '面饼上' },
  mixes: { shreds: ['block', 'grater'] },
  steps: [
    { id: 1, takes: 'basin', onto: 'table', says: ['talk1', '洗脚那个吗，哦，新的'] },
    {
      id: 2,
      takes: 'flour',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动面粉到盆里',
      says: ['talk1', '阿嚏，下雪了'],
    },
    {
      id: 3,
      takes: 'sugar',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动白糖到盆里',
      says: ['talk1', '先尝一口，确认是糖'],
    },
    {
      id: 4,
      takes: 'yeast',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动酵母到盆里',
      says: ['talk1', '酵母，起床干活了'],
    },
    {
      id: 5,
      takes: 'water',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动热水到盆里',
      says: ['talk1', '给它们泡个澡'],
    },
    {
      id: 6,
      takes: 'oil',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动油到盆里',
      says: ['talk1', '滑溜溜的，好甩'],
    },
    {
      id: 7,
      takes: 'sticks',
      onto: 'table',
      works: 'shake',
      after: [2, 3, 4, 5, 6],
      tips: '拖动筷子到盆里',
      says: ['talk1', '搅成棉花了，该上手了'],
    },
    {
      id: 8,
      takes: 'hand',
      onto: 'table',
      works: 'rub',
      after: 7,
      tips: '拖动手到盆里',
      says: ['talk1', '揉着像我弟的脸'],
    },
    {
      id: 9,
      takes: 'film',
      onto: 'table',
      after: 8,
      tips: '拖动保鲜膜到盆里',
      says: ['talk1', '盖好被子，睡一小时，我也睡'],
    },
    {
      id: 10,
      takes: 'pin',
      onto: 'pie',
      works: 'rub',
      chapter: 2,
      tips: '拖动擀面杖到面团上',
      says: ['talk1', '圆的，谁说不圆我跟谁急'],
    },
    { id: 11, takes: 'plate', onto: 'pie', chapter: 2, after: 10, says: ['talk1', '躺盘子里，有披萨的样子了'] },
    { id: 12, takes: 'fork', onto: 'pie', works: 'dab', chapter: 2, after: 11, says: ['talk1', '扎点孔，让它喘气'] },
    { id: 13, takes: 'sauce', onto: 'pie', works: 'rub', chapter: 2, after: 12, says: ['talk1', '抹匀了，手指归我'] },
    { id: 14, takes: 'cheese', onto: 'pie', chapter: 2, after: 13, says: ['talk1', '拉丝全靠你了'] },
    { id: 15, takes: 'ham', onto: 'pie', chapter: 2, after: 14, says: ['talk1', '猪说，薄一点'] },
    { id: 16, takes: 'mushroom', onto: 'pie', chapter: 2, after: 14, says: ['talk1', '一朵一朵，像小伞兵'] },
    { id: 17, takes: 'tomato', onto: 'pie', chapter: 2, after: 14, says: ['talk1', '番茄酱上放番茄，一家团圆'] },
    {
      id: 20,
      takes: 'shreds',
      onto: 'pie',
      works: 'shake',
      chapter: 2,
      after: [15, 16, 17],
      tips: '拖动芝士块到擦丝板，拖动芝士碎到面饼上',
      says: ['talk1', '撒好了，看我的，往上甩'],
    },
    {
      id: 21,
      of: 'pizza',
      by: 'up',
      chapter: 2,
      unless: [20],
      tips: '上滑甩起披萨',
      says: ['talk1', '飞好高，它怎么不下来'],
    },
  ],
  game: {
    kitchen: picture(backdrop('kitchen', 'evening')),
    girl: figure(girl, { at: [-235, -345], scale: 0.88 }),
    tableTop: picture('table', { stands: [60, -352], size: [440, 120] }),
    from1to10: picture('basin', { stands: [60, -248], size: 250, hidden }),
    from2to7: picture('soil', { at: [60, -170], size: 150, tint: '#fffdf4', hidden }),
    from7to10: picture(disc('#fff1cf', '#e8c98a', 84), { at: [60, -172], hidden }),
    after_11: picture('plate', { at: [60, -232], size: 350, hidden }),
    pizza: group(
      {
        after_10: picture(disc('#fff1cf', '#e8c98a'), { hidden }),
        after_12: picture(scattered('#d9b26a', 14, 5), { hidden }),
        after_13: picture(disc('#e8432e', '#e8c98a'), { hidden }),
        after_14: picture(scattered('#ffd35c', 9, 34), { hidden }),
        after_15: picture(scattered('#ff8f9f', 7, 20), { hidden }),
        after_16: picture(scattered('#f7ead6', 6, 15, 0.8), { hidden }),
        after_17: picture(scattered('#c4301f', 5, 18), { hidden }),
        after_20: picture(crumbs, { hidden }),
        click: area([0, 0]),
      },
      { at: FLAT, size: [310, 140] },
    ),
    table: area([420, 260], { at: [60, -210] }),
    pie: area([400, 220], { at: FLAT }),
    after_win: group(
      {
        beam: picture('lightBeam', { at: [0, -110], size: [230, 260], opacity: 150 }),
        saucer: picture('icon:flying-saucer', { at: [0, 90], size: 270, has: [floats] }),
        bitten: picture(
          drawing(
            () =>
              `${
                oval(0, 0, 120, 50, '#e8c98a') +
                oval(0, -3, 104, 41, '#e8432e') +
                [
                  [-60, -8],
                  [-20, 16],
                  [10, -22],
                  [-70, 14],
                ]
                  .map(([x, y]) => dot(x!, y!, 9, '#ffd35c'))
                  .join('')
              }<path d="M0 -3L126 -34L126 30Z" fill="#8fb8c9"/>`,
          ),
          { at: [0, -130], has: [floats] },
        ),
      },
      { at: [70, 60], hidden },
    ),
  },
});
