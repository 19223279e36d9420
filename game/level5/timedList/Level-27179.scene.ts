// Animals are measured. The longest of all is the mouse: it is the head of the village, and 长 means that as well.

import { rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [TOP, ROW, LEFT] = [258, 53, -350];
/** As long as so much of a tape. */
const tape = (width: number) =>
  drawing(
    () =>
      rect(0, 0, width, 38, '#ffd54d', 5) +
      repeat(Math.floor(width / 12), i => rect(5 + i * 12, 0, 3, i % 5 ? 6 : 10, '#4a3558')),
    () => ({ x: 0, y: 0, width, height: 38 }),
  );
const podium = drawing(
  () => rect(0, 0, 180, 60, '#e0453a', 10) + rect(0, 0, 180, 12, '#ffb02e', 6),
  () => ({ x: 0, y: 0, width: 180, height: 60 }),
);
const chief = drawProp('icon:mouse');
const LENGTHS = [16, 30, 50, 76, 110, 156, 214, 288, 376, 476, 600];
const CLUES = [
  '一粒米长',
  '一颗花生长',
  '一根手指长',
  '一支铅笔长',
  '一张凳子长',
  '一张课桌长',
  '一张床长',
  '一辆轿车长',
  '一辆货车长',
  '一间教室长',
  '三辆公交车长',
];

const beast = <const Id extends number>(id: Id, name: string, icon: PropName, says: string) => ({
  id,
  name,
  icon,
  tip: `拖动${name}到“${CLUES[id - 1]}”`,
  at: [LEFT + LENGTHS[id - 1]! + 36, TOP - (id - 1) * ROW] as const,
  size: 56,
  says: ['bear', says] as const,
});

export default placing({
  id: 27179,
  name: '动物界谁最长',
  title: '从短到长排一排',
  levelType: '搞笑',
  view: { at: [0, 70], width: 740 },
  bubbles: {
    bear: { at: [185, 158], tail: 'right', voice: 'man' },
    mouse: { at: [0, -335], voice: 'oldMan' },
  },
  lines: {
    start: ['bear', '一个个来，尾巴别缩着'],
    win: ['bear', '行吧，村长说了算'],
    win2: ['mouse', '明天比谁最大，我先报个名'],
  },
  vain: { item12: ['bear', '它可是村长，排哪都不合适'], else: ['bear', '再量一遍，尺子不骗人'] },
  behind: {
    zoo: picture(backdrop('meadow')),
    rows: group(
      Object.fromEntries(
        LENGTHS.map((length, i) => [
          `row${i + 1}`,
          group(
            {
              tape: picture(tape(length), { at: [LEFT + length / 2, 0] }),
              clue: words(
                CLUES[i]!,
                { letters: 24, align: length > 200 ? 'right' : 'left', ...(length < 200 && { rim: '#ffffff' }) },
                { at: [LEFT + length + (length > 200 ? -112 : 172), length > 200 ? -5 : 0], size: [200, 30] },
              ),
            },
            { at: [0, TOP - i * ROW] },
          ),
        ]),
      ),
    ),
    bearSk: figure(
      animal('bear', {
        acts: {
          once_11: { motion: 'still', mood: 'shocked' },
          at_12: { motion: 'still', mood: 'shocked' },
          at_win: 'clap',
        },
      }),
      { at: [190, -40], scale: 0.62 },
    ),
    duck: figure(animal('duck', { acts: { at_12: 'clap' } }), { at: [-290, -470], scale: 0.42 }),
    rabbit: figure(animal('rabbit', { acts: { at_12: 'clap' } }), { at: [-180, -470], scale: 0.42 }),
    podium: picture(
      podium,
      { at: [0, -436] },
      { word: words('最长', { letters: 30, color: '#ffffff' }, { at: [0, -2] }) },
    ),
    trophy: picture('icon:trophy', { at: [140, -424], size: 70 }),
  },
  cards: [
    beast(1, '蚂蚁', 'icon:ant', '站直了，哦，已经站直了'),
    beast(2, '蜜蜂', 'icon:honeybee', '屁股上那根不算'),
    beast(3, '金鱼', 'icon:tropical-fish', '刚量完它就忘了，得再量'),
    beast(4, '小鸟', 'icon:bird', '别伸嘴，伸嘴算作弊'),
    beast(5, '猫', 'icon:cat', '拉开有两米，按团着的算'),
    beast(6, '山羊', 'icon:goat', '胡子是胡子，个子是个子'),
    beast(7, '老虎', 'icon:tiger', '您说多长就多长'),
    beast(8, '鳄鱼', 'icon:crocodile', '量嘴那头，谁替我去'),
    beast(9, '大象', 'icon:elephant', '鼻子算不算，吵了一上午'),
    beast(10, '蟒蛇', 'icon:snake', '麻烦您先把自己解开'),
    beast(11, '蓝鲸', 'icon:whale', '尺子不够，隔壁村也不够'),
    {
      id: 12,
      name: '村长',
      icon: chief,
      tip: '拖动村长到领奖台',
      at: [0, -374],
      size: 74,
      says: ['mouse', '我不长，我是长'],
    },
  ],
});
