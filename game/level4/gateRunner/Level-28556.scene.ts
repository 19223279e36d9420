// For sixty years they have met under the tree where they met first, and today she wants to surprise him: she comes as she was then. He
// looks past her. He is waiting for his old woman.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { runStoryScene } from './runStory.scene.ts';

const dress = { wears: 'sundress', color: 'red', mood: 'happy' } as const;
const old = person('oldWoman', { wears: 'cardigan', color: 'red', mood: 'happy', acts: { runs: 'walk' } });
const older = person('mother', { ...dress, hair: 'bun', hairColor: 'grey', acts: { runs: 'run' } });
const grown = person('mother', { ...dress, hair: 'curly', hairColor: 'black', acts: { runs: 'run' } });
const young = person('woman', {
  ...dress,
  hair: 'braid',
  hairColor: 'black',
  acts: { runs: 'run', at_won_2: { motion: 'handsOnHips', mood: 'angry' } },
});
const grandpa = person('oldMan', {
  mood: 'happy',
  slots: { hua: { icon: 'rose', at: 'handRight', size: 110 } },
  acts: { at_won: { motion: 'lookAround', mood: 'worried' }, at_won_3: { motion: 'jump', mood: 'joy' } },
});

export default runStoryScene({
  id: 28556,
  name: '奶奶要逆生长',
  title: '让奶奶从80岁回到20岁',
  loses: { at: 'score' },
  levelType: '搞笑',
  sounds: { bgm: { music: 'home' } },
  voice: 'oldWoman',
  speaksAt: [0, -140],
  bubbles: {
    talkNai: { at: [-150, 10], voice: 'oldWoman' },
    talkNv: { at: [-170, 35], voice: 'woman' },
    talkYe: { at: [190, 10], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    open: ['talkNai', '老头子在树下等我六十年了'],
    open_2: ['talkNai', '今天我要像头一回那样去'],
    more: ['talkRun', '镜子说还差几岁，再来点'],
    nothing: ['talkRun', '站着不动，日子照样往前跑'],
    won: ['talkYe', '姑娘让让，别挡着我等老伴'],
    won_2: ['talkNv', '老头子，秋裤穿了没有'],
    won_3: ['talkYe', '哎，老伴来了'],
    lost: ['talkNai', '还没变年轻，先跑饿了'],
  },
  runner: old,
  forms: [
    [80, figure(old, { scale: 0.95, starts: 'runs' })],
    [65, figure(older, { scale: 0.95, starts: 'runs' })],
    [45, figure(grown, { scale: 0.95, starts: 'runs' })],
    [34, figure(young, { scale: 0.95, starts: 'runs' })],
  ],
  counts: 'icon:birthday-cake',
  from: 80,
  goal: 20,
  unit: -1,
  good: { 时钟: 'icon:mantelpiece-clock', 防晒霜: 'icon:lotion-bottle' },
  bad: { 炸鸡: 'icon:poultry-leg', 太阳: 'icon:sun-with-face' },
  calls: '奶奶',
  stages: [
    {
      falls: [3, 2],
      right: ['跳皮筋', 'skippingRope', -8, '膝盖说，你怎么不早叫我'],
      wrong: ['下象棋', 'icon:chess-pawn', 5, '下了一盘，天黑了两回'],
    },
    {
      falls: [3, 3],
      right: ['忘掉孙子作业', 'icon:notebook', -10, '一忘，皱纹平了三条'],
      wrong: ['辅导孙子作业', 'icon:memo', 12, '一道题，老了十二岁'],
    },
    {
      falls: [3, 3],
      right: ['追星', 'icon:singer', -9, '他一开口，我尖叫得最响'],
      wrong: ['追鸡', 'icon:chicken', 4, '鸡没追上，鞋跑丢了'],
    },
    {
      falls: [3, 3],
      right: ['熬夜聊天', 'icon:mobile-phone', -9, '聊到天亮，一点正事没有'],
      wrong: ['九点睡觉', 'icon:person-in-bed', 5, '三点就醒，把全楼的菜都买了'],
    },
    {
      falls: [3, 3],
      right: ['扎麻花辫', 'icon:ribbon', -8, '辫子一甩，打到了路灯'],
      wrong: ['烫小卷发', 'icon:curly-loop', 6, '理发店里，全是我同学'],
    },
    {
      hint: '当年他还送过我啥来着，凑一块看看',
      right: ['一辆自行车', 'icon:bicycle', 1, '光有车，没人带我'],
      wrong: ['一根冰棍', 'popsicle', 1, '光有冰棍，牙先酸了'],
      third: ['二十岁的夏天', 'icon:sunflower', -9, '他骑车，我吃冰棍，都没刹车'],
    },
  ],
  road: { park: picture(backdrop('park')) },
  before: {
    village1: picture(backdrop('village')),
    nai: figure(old, { at: [-130, -480] }),
    jing: picture('mirror', { stands: [150, -460], scale: 0.9 }),
  },
  won: {
    park2: picture(backdrop('park')),
    nv: figure(young, { at: [-170, -480] }),
    ye: figure(grandpa, { at: [190, -480] }),
  },
  lost: {
    village3: picture(backdrop('village', 'evening')),
    nai3: figure(old, { at: [-130, -480] }),
    mian: picture('noodles', { stands: [60, -500], size: 150 }),
  },
});
