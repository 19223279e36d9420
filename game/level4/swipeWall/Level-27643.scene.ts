// She has wanted a new house for forty years, and he builds it just as she likes it: low door, no bed, a pole to sit on. It is for her hens.

import { dot, line, oval, path, rect, repeat, type Svg } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const WOOD = '#7a4a30';
/** What each right choice adds to the house. */
const PARTS = {
  '1_1':
    oval(230, 322, 215, 18, '#f3cf6b') +
    repeat(14, i =>
      line(
        [
          [40 + i * 28, 320],
          [52 + i * 28, 308],
        ],
        '#d9a93c',
        4,
      ),
    ),
  '2_1':
    rect(50, 120, 360, 195, '#d09a68', 6) +
    repeat(9, i =>
      line(
        [
          [86 + i * 36, 124],
          [86 + i * 36, 311],
        ],
        '#b57f50',
        4,
      ),
    ),
  '3_1':
    line(
      [
        [80, 232],
        [380, 232],
      ],
      WOOD,
      12,
    ) +
    line(
      [
        [104, 232],
        [104, 300],
      ],
      WOOD,
      8,
    ) +
    line(
      [
        [356, 232],
        [356, 300],
      ],
      WOOD,
      8,
    ),
  '4_2': path('M198 316 V272 A32 32 0 0 1 262 272 V316 Z', '#4a2e2a'),
  '5_2': rect(286, 298, 140, 30, '#8fa0b5', 10) + rect(294, 292, 124, 14, '#ffd76b', 7),
  '6_2':
    dot(230, 176, 34, '#ff8a6b', 'opacity=".35"') +
    line(
      [
        [230, 120],
        [230, 160],
      ],
      '#4a2e2a',
      4,
    ) +
    dot(230, 176, 17, '#ff4f3d'),
  '7_1':
    path('M14 136 L230 18 L446 136 Z', '#c2503c') +
    repeat(5, i =>
      line(
        [
          [110 - i * 18 + 20, 92 + i * 10],
          [330 + i * 18, 92 + i * 10],
        ],
        '#a23c2c',
        4,
      ),
    ),
  '8_1': repeat(
    4,
    i => dot([96, 152, 308, 364][i]!, 184, 20, '#8a5a3a') + dot([96, 152, 308, 364][i]!, 184, 15, '#4a2e2a'),
  ),
  '9_1':
    path('M204 314 H256 L290 352 H170 Z', '#b57f50') +
    repeat(3, i =>
      line(
        [
          [196 - i * 10, 322 + i * 11],
          [264 + i * 10, 322 + i * 11],
        ],
        WOOD,
        5,
      ),
    ),
} as const satisfies Record<string, Svg>;
type Part = keyof typeof PARTS;
type Box = readonly [x: number, y: number, width: number, height: number];
const cut = (part: Part, [x, y, width, height]: Box) =>
  drawing(
    () => PARTS[part],
    () => ({ x, y, width, height }),
  );
const built = (part: Part, y: number) => picture(cut(part, [0, 0, 460, 360]), { at: [0, y], hidden: true });

const oldMan = person('oldMan', {
  wears: 'overalls',
  color: 'blue',
  slots: { chui: { icon: 'hammer', at: 'handRight', size: 90 } },
  acts: {
    at_start_2: { motion: 'thumbsUp', mood: 'happy' },
    at_over: { motion: 'wave', mood: 'joy' },
    at_won: { motion: 'wipe', mood: 'happy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'talk', mood: 'worried' },
    at_won_4: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'still', mood: 'worried' },
    at_lost_2: { motion: 'think', mood: 'shocked' },
  },
});
const wife = person('oldWoman', {
  wears: 'cardigan',
  color: 'red',
  acts: {
    at_start: { motion: 'handsOnHips', mood: 'bored' },
    at_right: { motion: 'nod', mood: 'happy' },
    at_wrong: { motion: 'no', mood: 'bored' },
    at_won: { motion: 'clap', mood: 'joy' },
    at_won_2: { motion: 'wave', mood: 'love' },
    at_lost: { motion: 'no', mood: 'bored' },
  },
});
const hen = (skin?: 'brown') =>
  animal('chicken', {
    ...(skin && { color: '#d9905a' }),
    acts: {
      at_right: { motion: 'jump', mood: 'joy' },
      at_wrong: { motion: 'no', mood: 'angry' },
      at_won_2: { motion: 'jump', mood: 'joy' },
      at_won_4: { motion: 'talk', mood: 'smug' },
      at_lost: { motion: 'no', mood: 'bored' },
    },
  });

export default dressUpScene({
  id: 27643,
  name: '大爷盖新房',
  title: '照老伴的意思盖新房',
  levelType: '搞笑',
  who: 'ye',
  copies: [],
  view: {
    at: [0, -190],
    width: 740,
    of: {
      village0: picture(backdrop('village')),
      fang0: picture('brick', { stands: [0, -430], size: 190 }),
      ye0: figure(oldMan, { at: [-200, -560], scale: 0.95 }),
      nai0: figure(wife, { at: [200, -560], scale: 0.95 }),
    },
  },
  bubbles: {
    ye_talk: { at: [0, -170], voice: 'oldMan' },
    nai_talk: { at: [280, -190], tail: 'right', voice: 'oldWoman' },
    ye_talk2: { at: [-220, -60], voice: 'oldMan' },
    nai_talk2: { at: [220, -60], tail: 'right', voice: 'oldWoman', mood: 'happy' },
    ji_talk: { at: [-90, -330], voice: 'girl' },
  },
  speaks: 'ye_talk',
  lines: {
    start: ['nai_talk', '新房子，你说了四十年'],
    start_2: ['ye_talk', '今天就盖，你说咋盖就咋盖'],
    over: ['ye_talk', '老伴，四十年了，盖好了'],
    won: ['nai_talk2', '真好，跟我想的一模一样'],
    won_2: ['nai_talk2', '孩子们，快进屋'],
    won_3: ['ye_talk2', '给鸡住的呀，那咱俩住哪'],
    won_4: ['ji_talk', '咯咯，房租一天一个蛋'],
    lost: ['nai_talk2', '这房子，它们不肯进'],
    lost_2: ['ye_talk2', '它们是谁'],
    nothing: ['nai_talk', '光站着，房子自己会长呀'],
  },
  steps: [
    {
      asks: '老伴说，地上要软，还能刨两下',
      left: ['稻草', 'haystack', '真软，我先躺了一会'],
      right: ['大理石', 'icon:white-large-square', '太滑，她说站不住脚'],
      answer: 'left',
    },
    {
      asks: '老伴说，墙要透气，早上叫得远',
      left: ['木板', 'plank', '四面都是缝，她直点头'],
      right: ['砖头', 'brick', '叫一声，全闷在屋里了'],
      answer: 'left',
    },
    {
      asks: '老伴说，晚上得站着睡',
      left: ['横杆', 'bamboo', '省了两床被子，随她'],
      right: ['双人床', 'bed', '她问我，谁睡觉还躺着'],
      answer: 'left',
    },
    {
      asks: '老伴说，门别高，防着狐狸',
      left: ['大铁门', 'door', '狐狸拿钥匙进来了'],
      right: ['膝盖高的门', cut('4_2', [190, 232, 80, 88]), '我得趴着进，怪新鲜的'],
      answer: 'right',
    },
    {
      asks: '老伴说，吃饭要排成一排',
      left: ['八仙桌', 'table', '她说够不着，脖子短'],
      right: ['长条食槽', 'basin', '好，不用刷碗了'],
      answer: 'right',
    },
    {
      asks: '老伴说，灯要红的，照着暖和',
      left: ['水晶灯', 'icon:gem-stone', '太亮，半夜都起来打鸣'],
      right: ['小红灯', 'icon:red-circle', '红通通的，像天天过年'],
      answer: 'right',
    },
    {
      asks: '老伴说，屋顶不能漏，怕打湿毛',
      left: ['瓦片', 'roofTiles', '不漏了，她头一回夸我'],
      right: ['玻璃顶', 'icon:window', '夏天屋里能蒸蛋'],
      answer: 'left',
    },
    {
      asks: '老伴说，窗户只要伸得出头',
      left: ['一排小圆洞', cut('8_1', [64, 100, 140, 150]), '我试了试，头卡住半天'],
      right: ['落地窗', 'curtains', '她说要是撞上去，多疼'],
      answer: 'left',
    },
    {
      asks: '老伴说，门口得有个坡，家里有腿短的',
      left: ['小斜坡', cut('9_1', [165, 290, 130, 84]), '腿短的，说的是我吧'],
      right: ['停车位', 'icon:automobile', '她说都走着来，不开车'],
      answer: 'left',
    },
  ],
  s1: {
    village: picture(backdrop('village')),
    after_1_1: built('1_1', -130),
    after_2_1: built('2_1', -130),
    after_3_1: built('3_1', -130),
    after_4_2: built('4_2', -130),
    after_5_2: built('5_2', -130),
    after_6_2: built('6_2', -130),
    after_7_1: built('7_1', -130),
    after_8_1: built('8_1', -130),
    after_9_1: built('9_1', -130),
    ji1: figure(hen(), { at: [-300, -470], scale: 0.42 }),
    ji2: figure(hen('brown'), { at: [-230, -520], scale: 0.42 }),
    nai: figure(wife, { at: [290, -530], scale: 0.68 }),
    ye: figure(oldMan, { at: [0, -555], scale: 0.7 }),
  },
  s2: {
    village2: picture(backdrop('village', 'evening')),
    xin_1_1: built('1_1', -150),
    xin_2_1: built('2_1', -150),
    xin_3_1: built('3_1', -150),
    xin_4_2: built('4_2', -150),
    xin_5_2: built('5_2', -150),
    xin_6_2: built('6_2', -150),
    xin_7_1: built('7_1', -150),
    xin_8_1: built('8_1', -150),
    xin_9_1: built('9_1', -150),
    ji3: figure(hen(), { at: [-60, -560], scale: 0.5 }),
    ji4: figure(hen('brown'), { at: [30, -590], scale: 0.5 }),
    ji5: figure(hen(), { at: [95, -550], scale: 0.46 }),
    ye2: figure(oldMan, { at: [-240, -560], scale: 0.86 }),
    nai2: figure(wife, { at: [240, -560], scale: 0.86 }),
  },
});
