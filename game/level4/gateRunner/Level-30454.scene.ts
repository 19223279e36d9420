// A little bun wants to be the biggest filled bun in the shop. When it is large somebody looks inside:
// it is a plain one. The filling is on the counter. A little bun grows up, and finds out what it lacks.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, moving, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { type Look, runScene } from './run.scene.ts';

const hidden = true;
/** A lunch box full of minced meat. */
const filling = drawing(
  () =>
    rect(0, 30, 150, 84, '#43384f', 16) +
    rect(8, 20, 134, 50, '#e98a83', 22) +
    [20, 44, 68, 92, 116].map((x, i) => dot(x + 6, i % 2 ? 24 : 18, 17, i % 2 ? '#d9726d' : '#f0a09a')).join('') +
    [30, 62, 88, 118].map((x, i) => rect(x, i % 2 ? 16 : 28, 12, 6, '#4fa85b', 3)).join('') +
    rect(0, 52, 150, 62, '#5a4d69', 16),
  () => ({ x: 0, y: 0, width: 150, height: 114 }),
);
const bun = (isPleated: boolean) =>
  moving(
    {
      bao: { what: isPleated ? 'filledBun' : 'steamedBun', scale: 1.7 },
      lian: { what: 'plainFace', at: [0, -52], scale: 0.9 },
      xiao: { what: 'gladFace', at: [0, -52], scale: 0.9, hidden },
      ku: { what: 'sadFace', at: [0, -52], scale: 0.9, hidden },
    },
    {
      hops: { motion: 'hop', shows: ['xiao'], hides: ['lian'] },
      animation: 'sway',
      at_lost: { motion: 'shake', shows: ['ku'], hides: ['lian'] },
      at_won: { motion: 'hop', shows: ['xiao'], hides: ['lian'] },
    },
  );
const cook = person('chef', { mood: 'happy', acts: { at_won_3: { motion: 'laugh', mood: 'joy' } } });

/** A bun rises. From the fourth size on it is a grown one. */
const SIZES = [0.5, 0.6, 0.7, 0.95, 1.05, 1.15, 1.3, 1.5] as const;
const looks: readonly Look[] = SIZES.map((scale, i) => ({
  at: [0, 12, 24, 36, 48, 60, 72, 100][i]!,
  is: figure(bun(i > 3), { at: [0, 60], scale, starts: 'hops' }),
  lift: i < 3 ? -140 : -60,
}));

export default runScene({
  id: 30454,
  name: '包子长大记',
  title: '把小包子养到100克',
  levelType: '搞笑',
  sounds: { bgm: { music: 'playful' } },
  view: {
    at: [0, -70],
    width: 740,
    of: {
      kitchen: picture(backdrop('kitchen')),
      bun: figure(bun(false), { at: [-130, -240], scale: 1.5 }),
      cook: figure(cook, { at: [190, -530] }),
    },
  },
  voice: 'baby',
  speaksAt: [0, -230],
  bubbles: {
    talkBao: { at: [-150, -270], who: ['bao1', 'runner3'], voice: 'baby' },
    talkDa: { at: [-130, -215], who: 'bao2', voice: 'baby' },
    talkChu: { at: [190, 55], who: ['chu', 'chu3', 'chu2'], tail: 'right' },
  },
  lines: {
    open: ['talkBao', '我要当全店最大的包子'],
    open_2: ['talkChu', '先长到一百克再说吧'],
    start: ['talkRun', '师傅说，包子长个全靠发'],
    missed: ['', '漏了一口，脸都瘪了'],
    caught: ['', '吃错了，它缩了一圈'],
    nothing: ['talkRun', '饿着，发不起来'],
    won: ['talkDa', '我长大了，快给我挂招牌'],
    won_2: ['talkChu', '客人要的是小笼包'],
    won_3: ['talkChu', '一屉八个，你站门口揽客吧'],
    lost: ['talkBao', '我还没长够呢'],
    lost_2: ['talkChu', '那你先当花卷吧'],
  },
  looks,
  counts: 'icon:balance-scale',
  from: 0,
  goal: 100,
  reach: 100,
  unit: 2,
  good: { 面粉: 'sack', 热水: 'kettle' },
  bad: { 筷子: 'icon:chopsticks', 冰块: 'iceBlock' },
  calls: '包子',
  tool: { what: filling, at: [-290, -10], size: 130, onto: 'role', use: 'takes' },
  vain: {
    moveTool: ['talkRun', '先长大，再装馅'],
    after_13: { moveTool: ['talkRun', '馅得装在我肚子里'] },
  },
  stages: [
    {
      falls: [3, 2],
      right: ['盖被子', 'quilt', 6, '捂热了，人就松软了'],
      wrong: ['吹空调', 'airConditioner', -3, '一冻，成了速冻的'],
    },
    {
      falls: [3, 3],
      right: ['请教老面', 'icon:old-man', 6, '面爷爷说，再发发就懂了'],
      wrong: ['练举重', 'barbell', -4, '肌肉有了，嚼不动了'],
    },
    {
      falls: [3, 3],
      right: ['听好话', 'icon:thumbs-up', 6, '夸我两句，我就膨胀了'],
      wrong: ['听批评', 'icon:thumbs-down', -4, '说得对，我又缩回去了'],
    },
    {
      falls: [3, 3],
      right: ['做个发型', 'icon:barber-pole', 7, '十八个褶，托尼捏了一下午'],
      wrong: ['剃个光头', 'icon:razor', -4, '剃完，他们叫我馒头'],
    },
    {
      falls: [3, 3],
      hint: '面发得多的那个',
      right: ['+7', '', 7, '七克，全长在脸上'],
      wrong: ['/2', '', '/2', '掰开一看，里面是空的'],
    },
    {
      falls: [3, 3],
      right: ['蒸桑拿', 'steamer', 8, '里面全是亲戚，真热闹'],
      wrong: ['下油锅', 'pan', -6, '出来一看，成了水煎包'],
    },
    {
      falls: [3, 2],
      hint: '一摸肚子，空的，我的馅呢',
      right: ['多喝水', 'glassOfWater', 2, '越喝越像馒头'],
      wrong: ['吃颗樱桃', 'icon:cherries', 2, '樱桃在头上，馅还是没有'],
      third: ['肉馅', filling, 18, '原来大人，就是心里有事'],
      tip: '拖动饭盒给包子',
    },
  ],
  road: { kitchen: picture(backdrop('kitchen')) },
  before: {
    kitchen1: picture(backdrop('kitchen')),
    steam1: picture('steamer', { stands: [-150, -560], size: 300 }),
    bao1: figure(bun(false), { at: [-150, -400], scale: 0.6 }),
    chu: figure(cook, { at: [190, -490] }),
  },
  won: {
    diner: picture(backdrop('restaurant')),
    bao2: figure(bun(true), { at: [-130, -520], scale: 1.7 }),
    chu2: figure(cook, { at: [210, -490] }),
  },
  lost: {
    kitchen3: picture(backdrop('kitchen', 'evening')),
    runner3: group({}, { at: [-140, -500] }),
    chu3: figure(cook, { at: [190, -490] }),
  },
});
