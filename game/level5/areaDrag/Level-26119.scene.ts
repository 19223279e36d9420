// His wife will search the washroom in a minute, and his savings are in there. Every note finds a place; the best one is taken, by hers.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { makeoverScene } from './makeover.scene.ts';

const hidden = true;
const [BACK, FRONT] = [-190, -445];

const husband = person('man', {
  wears: 'pyjamas',
  color: 'sky',
  mood: 'worried',
  acts: {
    while_start: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_9: 'cry',
  },
});
const wife = person('mother', {
  color: 'pink',
  mood: 'smug',
  acts: {
    animation: 'lookAround',
    at_win2: { motion: 'think', mood: 'worried' },
    at_win3: { motion: 'laugh', mood: 'shy' },
  },
});

export default makeoverScene({
  id: 26119,
  name: '厕所里的私房钱',
  title: '老婆来之前，藏好私房钱',
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-30, -40], voice: 'man' },
    talk2: { at: [240, -20], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '老婆要来大扫除，我的钱全在厕所'],
    win: ['talk2', '真干净，连张纸都没多'],
    win2: ['talk2', '不对，水箱里怎么多了一份'],
    win3: ['talk2', '那份是我的，你也藏这儿呀'],
  },
  vain: {
    jingzi: { gold: ['talk1', '镜子后面有空，先推开'] },
    shuixiang: { gold: ['talk1', '水箱盖着呢，先掀开'] },
    mainSk: ['talk1', '放我身上？她第一个搜我'],
  },
  tray: { what: 'banknotes', count: 8, size: 116 },
  behind: { room: picture(backdrop('bathroom')) },
  spots: [
    {
      id: 4,
      tips: '滑开镜子，拖动钱到镜子后面',
      at: [-172, 240],
      reach: [150, 190],
      hidden: true,
      was: picture('safe', { at: [-172, 250], size: 120, opacity: 90 }),
      becomes: ['mirror', 190],
      says: ['talk1', '以后照镜子，越看越有钱'],
    },
    {
      id: 3,
      tips: '拖动钱到卷着的毛巾',
      at: [250, 190],
      was: ['towel', 110],
      becomes: group({
        towel: picture('towel', { at: [250, 190], size: 130 }),
        bow: picture('ribbon', { at: [250, 190], size: 40 }),
      }),
      says: ['talk1', '毛巾厚了，擦脸都有底气'],
    },
    {
      id: 1,
      tips: '拖动钱到卷筒纸',
      at: [-290, -30],
      reach: [120, 120],
      was: ['icon:roll-of-paper', 80],
      becomes: ['icon:roll-of-paper', 115],
      says: ['talk1', '卷进去，谁用到谁发财'],
    },
    {
      id: 8,
      tips: '掀开水箱盖，拖动钱到水箱里',
      at: [285, -40],
      reach: [140, 150],
      hidden: true,
      under: { toilet: picture('toilet', { stands: [285, BACK - 20], size: 150 }) },
      was: picture('banknotes', { at: [285, 28], size: 56 }),
      becomes: group({
        one: picture('banknotes', { at: [265, 0], size: 80 }),
        two: picture('banknotes', { at: [310, 0], size: 80 }),
      }),
      says: ['talk1', '咦，这儿怎么已经有钱了'],
    },
    {
      id: 9,
      errorTips: '您已游戏失败，不能把钱放进浴缸',
      at: [90, -90],
      reach: [200, 130],
      was: picture(drawProp('bathtub', { bubbles: true }), { stands: [95, BACK - 30], size: 240 }),
      becomes: group({
        tub: picture(drawProp('bathtub', { bubbles: true }), { stands: [95, BACK - 30], size: 240 }),
        note: picture('banknotes', { at: [95, -50], size: 90, angle: 20 }),
      }),
      says: ['talk1', '全泡汤了，真的泡汤了'],
    },
    {
      id: 5,
      tips: '拖动钱给小黄鸭',
      at: [130, -15],
      reach: [100, 90],
      was: ['duck', 70],
      becomes: group({
        duck: picture('duck', { at: [130, -10], size: 95 }),
        crown: picture('icon:crown', { at: [118, 45], size: 36 }),
      }),
      says: ['talk1', '鸭子肚里有钱，叫声都沉了'],
    },
    {
      id: 2,
      tips: '拖动钱到肥皂盒',
      stands: [-215, BACK + 35],
      reach: [100, 90],
      under: { chest: picture('nightstand', { stands: [-215, BACK - 60], size: 110 }) },
      was: ['icon:soap', 60],
      becomes: ['icon:soap', 90],
      says: ['talk1', '香喷喷的钱，洗过的'],
    },
    {
      id: 6,
      tips: '拖动钱到拖把桶',
      stands: [-270, FRONT],
      reach: [130, 150],
      was: ['icon:bucket', 95],
      becomes: group({
        bucket: picture('icon:bucket', { stands: [-270, FRONT], size: 95 }),
        mop: picture('mop', { stands: [-245, FRONT + 20], size: 60 }),
      }),
      says: ['talk1', '她最讨厌拖地，这儿最安全'],
    },
    {
      id: 7,
      tips: '拖动钱到拖鞋里',
      stands: [110, FRONT],
      reach: [130, 90],
      was: ['slippers', 90],
      becomes: ['slippers', 120],
      says: ['talk1', '垫进去，我高了两厘米'],
    },
  ],
  body: {
    jingzi: touched('mirror', { at: [-172, 240], size: 190 }),
    shuixiang: touched(drawProp('lid'), { at: [285, 35], size: 140 }),
    mainSk: figure(husband, { at: [-60, FRONT], scale: 0.66 }),
    new_win: figure(wife, { at: [235, FRONT], scale: 0.68, hidden }),
  },
});
