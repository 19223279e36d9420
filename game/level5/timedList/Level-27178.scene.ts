// Ten places that are called 城, from the emptiest to the fullest. Two people want to go where nobody is, and so does everybody.

import { dot, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [TOP, ROW] = [266, 61];
const HAIR = ['#402a32', '#7a4a2a', '#2b2b3a', '#a8672f'];
const COATS = ['#f2607c', '#5fb8ff', '#ffb02e', '#3fc58a', '#8f6ad0'];
/** So many heads as there is room for. */
const heads = (count: number) =>
  drawing(
    () =>
      repeat(count, i => {
        const [x, y] = [18 + ((i * 37) % 330), 44 - ((i * 53) % (count > 12 ? 30 : 1))];
        return (
          rect(x - 13, y + 10, 26, 20, COATS[i % 5]!, 9) +
          dot(x, y - 2, 13, HAIR[i % 4]!) +
          dot(x, y + 2, 11, '#f9c08e')
        );
      }),
    () => ({ x: 0, y: 0, width: 366, height: 72 }),
  );
const greatWall = drawing(
  () =>
    shape('0,100,0 0,62 30,40 60,56 100,24 100,100,0', '#8fc07a') +
    shape('0,88,0 0,66,0 40,44,0 66,60,0 100,34,0 100,56,0 66,82,0 40,66,0', '#c9b08a') +
    rect(28, 18, 26, 34, '#b0936a') +
    repeat(3, i => rect(26 + i * 11, 10, 8, 10, '#b0936a')) +
    rect(36, 28, 10, 14, '#6b5338', 4),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
const strip = (width: number, colour: string) =>
  drawing(
    () => rect(0, 0, width, 56, colour, 14),
    () => ({ x: 0, y: 0, width, height: 56 }),
  );

const CROWDS = [110, 60, 34, 20, 12, 8, 4, 3, 1, 0];
const CLUES = [
  '国庆节，动不了',
  '都说只是看看',
  '九成人在排队',
  '都没穿鞋',
  '都说马上回家',
  '鼻子都冻红了',
  '三缺一，刚来',
  '都在吹空调',
  '一个人在弹琴',
  '晚上才热闹',
];

const town = <const Id extends number>(id: Id, name: string, icon: Art | PropName, says: string) => ({
  id,
  name,
  icon,
  tip: `拖动${name}到“${CLUES[id - 1]}”`,
  at: [-262, TOP - (id - 1) * ROW] as const,
  size: 54,
  empty: strip(56, '#57508a'),
  says: ['', says] as const,
});
export default placing({
  id: 27178,
  name: '哪个城市人最多',
  title: '从最挤的城排到最空',
  levelType: '搞笑',
  view: { at: [0, 130], width: 740 },
  bubbles: {
    she: { at: [-60, -262], voice: 'woman' },
    he: { at: [120, -262], tail: 'right', voice: 'man' },
    ghost: { at: [280, -300], tail: 'right', voice: 'ghost' },
  },
  lines: {
    start: ['she', '放假去个人少的城吧'],
    win: ['he', '就去鬼城，一个人都没有'],
    win2: ['ghost', '全国人民都是这么想的'],
    win3: ['she', '听说长城今天空了'],
  },
  messageAt: [0, 344],
  vain: { else: ['she', '人数对不上吧'] },
  behind: {
    road: picture(backdrop('street', 'day')),
    rows: group(
      Object.fromEntries(
        CROWDS.map((count, i) => [
          `row${i + 1}`,
          picture(
            strip(700, i % 2 ? '#ffffff' : '#dcebfb'),
            { at: [0, TOP - i * ROW] },
            {
              number: words(`${i + 1}`, { letters: 34, color: i < 3 ? '#e0453a' : '#b0713d' }, { at: [-320, 0] }),
              clue: words(CLUES[i]!, { letters: 26, align: 'left' }, { at: [-122, 0], size: [200, 36] }),
              people: picture(heads(count), { at: [165, 0] }),
            },
          ),
        ]),
      ),
    ),
    after_win2: picture(heads(110), { at: [165, TOP - 9 * ROW], hidden: true }),
    woman: figure(person('woman', { acts: { at_win2: { motion: 'still', mood: 'shocked' } } }), {
      at: [-110, -620],
      scale: 0.62,
    }),
    man: figure(
      person('man', {
        acts: { at_win: { motion: 'thumbsUp', mood: 'smug' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      {
        at: [90, -620],
        scale: 0.62,
      },
    ),
  },
  cards: [
    town(1, '长城', greatWall, '一号上去的，七号才下来'),
    town(2, '网上商城', 'icon:shopping-cart', '看着看着，快递就到了'),
    town(3, '火锅城', 'hotpot', '前面三百桌，先吃个饭再排'),
    town(4, '洗浴城', 'bathtub', '搓完澡，谁也不认识谁'),
    town(5, '电玩城', 'icon:video-game', '那句马上，说了三年'),
    town(6, '冰城', 'icon:snowman', '去那儿得先租件被子'),
    town(7, '棋牌城', 'icon:mahjong-red-dragon', '再来一个，就得站着看'),
    town(8, '书城', 'icon:books', '书都看困了，人更困'),
    town(9, '空城', 'pipa', '十万大军来了，也没敢进'),
    town(10, '鬼城', 'icon:ghost', '一个人没有，其他的挺多'),
  ],
});
