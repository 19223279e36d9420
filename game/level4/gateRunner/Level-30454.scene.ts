// A little bun wants to be the biggest filled bun in the shop. When it is large somebody looks inside: it is a plain one. The filling
// is on the counter.

import { moving, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { runStoryScene } from './runStory.scene.ts';

const hidden = true;
const bun = moving(
  {
    bao: { what: 'steamedBun', scale: 1.7 },
    lian: { what: 'plainFace', at: [0, -95], scale: 0.9 },
    xiao: { what: 'gladFace', at: [0, -95], scale: 0.9, hidden },
    ku: { what: 'sadFace', at: [0, -95], scale: 0.9, hidden },
  },
  {
    hops: { motion: 'hop', shows: ['xiao'], hides: ['lian'] },
    animation: 'sway',
    at_lost: { motion: 'shake', shows: ['ku'], hides: ['lian'] },
    at_won: { motion: 'hop', shows: ['xiao'], hides: ['lian'] },
  },
);
const cook = person('chef', { mood: 'happy', acts: { at_won_3: { motion: 'laugh', mood: 'joy' } } });

export default runStoryScene({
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
      bun: figure(bun, { at: [-130, -240], scale: 1.5 }),
      cook: figure(cook, { at: [190, -530] }),
    },
  },
  voice: 'baby',
  speaksAt: [0, -230],
  bubbles: {
    talkBao: { at: [-150, -270], voice: 'baby' },
    talkDa: { at: [-120, -130], voice: 'baby' },
    talkChu: { at: [190, 55], tail: 'right', voice: 'man' },
  },
  lines: {
    open: ['talkBao', '我要当全店最大的包子'],
    open_2: ['talkChu', '先长到一百克再说吧'],
    more: ['talkRun', '肚子还有点瘪，再来点'],
    nothing: ['talkRun', '饿着，发不起来'],
    won: ['talkDa', '我长大了，快给我挂招牌'],
    won_2: ['talkChu', '客人要的是小笼包'],
    won_3: ['talkChu', '一屉八个，你站门口揽客吧'],
    lost: ['talkChu', '又塌了，捏捏重来'],
  },
  runner: figure(bun, { at: [0, 70], scale: 1, starts: 'hops' }),
  sizes: [0.5, 1.45],
  counts: 'icon:balance-scale',
  from: 5,
  goal: 100,
  unit: 2,
  good: { 面粉: 'sack', 热水: 'kettle' },
  bad: { 筷子: 'icon:chopsticks', 冰块: 'iceBlock' },
  calls: '包子',
  stages: [
    {
      falls: [3, 2],
      right: ['盖被子', 'quilt', 8, '捂热了，人就松软了'],
      wrong: ['吹空调', 'airConditioner', -3, '一冻，成了速冻的'],
    },
    {
      falls: [3, 3],
      right: ['吃老面', 'icon:old-man', 10, '面爷爷说，再发发就懂了'],
      wrong: ['练举重', 'barbell', -4, '肌肉有了，嚼不动了'],
    },
    {
      falls: [3, 3],
      right: ['听好话', 'icon:thumbs-up', 10, '夸我两句，我就膨胀了'],
      wrong: ['听批评', 'icon:thumbs-down', -4, '说得对，我又缩回去了'],
    },
    {
      falls: [3, 3],
      right: ['做个发型', 'icon:barber-pole', 12, '十八个褶，托尼捏了一下午'],
      wrong: ['剃个光头', 'icon:razor', -4, '剃完，他们叫我馒头'],
    },
    {
      falls: [3, 3],
      right: ['蒸桑拿', 'steamer', 12, '里面全是亲戚，真热闹'],
      wrong: ['下油锅', 'pan', -6, '出来一看，成了水煎包'],
    },
    {
      hint: '一摸肚子，空的，我的馅呢',
      right: ['多喝水', 'icon:glass-of-milk', 2, '越喝越像馒头'],
      wrong: ['吃个枣', 'icon:cherries', 2, '枣在头上，馅还是没有'],
      third: ['肉馅', 'icon:meat-on-bone', 20, '原来大人，就是心里有事'],
      brings: 'icon:meat-on-bone',
      tip: '拖动肉馅给包子',
    },
  ],
  road: { kitchen: picture(backdrop('kitchen')) },
  before: {
    kitchen1: picture(backdrop('kitchen')),
    steam1: picture('steamer', { stands: [-150, -560], size: 300 }),
    bao1: figure(bun, { at: [-150, -400], scale: 0.6 }),
    chu: figure(cook, { at: [190, -490] }),
  },
  won: {
    diner: picture(backdrop('restaurant')),
    bao2: figure(bun, { at: [-130, -520], scale: 1.9 }),
    chu2: figure(cook, { at: [210, -490] }),
  },
  lost: {
    kitchen3: picture(backdrop('kitchen', 'evening')),
    bao3: figure(bun, { at: [-150, -470], scale: 0.7 }),
    chu3: figure(cook, { at: [190, -490] }),
  },
});
