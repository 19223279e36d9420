// He plays a game about pigs all day, and she asks whether that can feed a family. He becomes the world's champion, and the first prize is three hundred pigs.

import { person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeoverScene } from './makeover.scene.ts';

const hidden = true;
const [BACK, FRONT] = [-190, -445];

const husband = person('man', {
  wears: 'hoodie',
  color: 'navy',
  mood: 'happy',
  pose: 'sit',
  slots: { phones: { look: 'headphones' } },
  acts: { at_4: { motion: 'happy', mood: 'joy' }, at_10: { motion: 'happy', mood: 'love' } },
});
const wife = person('mother', {
  mood: 'angry',
  slots: { apron: { look: 'sash', color: 'cream' } },
  acts: {
    animation: 'handsOnHips',
    at_9: { motion: 'hug', mood: 'cry' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win3: 'laugh',
  },
});
const daughter = person('girl', {
  mood: 'hungry',
  acts: { at_6: { motion: 'eat', mood: 'joy' }, at_win2: { motion: 'jump', mood: 'joy' } },
});
const champion = person('man', {
  wears: 'hoodie',
  color: 'navy',
  mood: 'joy',
  slots: { phones: { look: 'headphones' }, cup: { icon: 'trophy', at: 'handRight', size: 120 } },
  acts: { at_win2: 'wave' },
});

export default makeoverScene({
  id: 25807,
  name: '打游戏能养家吗',
  title: '让爱打游戏的老公养家',
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-190, 10], voice: 'man' },
    talk2: { at: [110, -30], tail: 'right', voice: 'woman' },
    talk3: { at: [265, -180], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk2', '天天打养猪游戏，能养家吗'],
    start2: ['talk1', '能，就差一台不卡的电脑'],
    lose: ['talk2', '钱花光了，冠军呢？在帽子底下吗'],
    win: ['talk2', '冠军奖品呢，在哪儿'],
    win2: ['talk1', '在楼下，三百头，活的'],
    win3: ['talk2', '行，你养猪，猪养家'],
  },
  vain: {
    jia: { gold: ['talk2', '先给他换电脑，我倒要看看'] },
    guanjun: ['talk1', '椅子有轮子，推我去老婆那儿'],
    baba2: ['talk1', '别给我，给我的装备'],
  },
  tray: { what: 'banknotes', count: 8, size: 116 },
  loses: { at: 'end' },
  behind: { room: picture(backdrop('room', 'evening')) },
  spots: [
    {
      id: 7,
      tips: '拖动钱到停电的灯',
      at: [150, 215],
      was: ['icon:light-bulb', 65],
      becomes: group({
        lamp: picture('ceilingLamp', { at: [150, 235], size: 110 }),
        glow: picture('glow', { at: [150, 185], size: 180 }),
      }),
      says: ['talk2', '电费交了，我看清他有多懒了'],
    },
    {
      id: 10,
      errorTips: '您已游戏失败，不能把钱拿去买游戏皮肤',
      at: [-35, 200],
      was: ['poster', 110],
      becomes: group({
        poster: picture('poster', { at: [-35, 200], size: 110 }),
        hat: picture('icon:top-hat', { at: [-35, 265], size: 70 }),
      }),
      says: ['talk1', '我的猪有礼帽了，限量的'],
    },
    {
      id: 3,
      tips: '先换键盘，再拖动钱到破桌子',
      stands: [-255, BACK],
      reach: [190, 110],
      hidden: true,
      was: picture('table', { stands: [-255, BACK], size: 200, angle: -4 }),
      becomes: ['desk', 220],
      says: ['talk1', '桌子稳了，猪都不晃了'],
    },
    {
      id: 1,
      tips: '拖动钱到老电脑',
      at: [-265, -30],
      reach: [150, 130],
      was: ['retroConsole', 110],
      becomes: ['computer', 150],
      says: ['talk1', '不卡了，猪跑得比我还快'],
    },
    {
      id: 2,
      tips: '先换电脑，再拖动钱到旧键盘',
      at: [-140, -70],
      reach: [110, 90],
      hidden: true,
      was: ['icon:keyboard', 80],
      becomes: group({
        keys: picture('icon:keyboard', { at: [-140, -70], size: 105 }),
        light: picture('sparkles', { at: [-110, -45], size: 50 }),
      }),
      says: ['talk1', '会发光，喂猪都有节奏'],
    },
    {
      id: 4,
      tips: '先换桌子，再拖动钱到小板凳',
      stands: [-210, FRONT],
      reach: [170, 120],
      hidden: true,
      was: ['stool', 100],
      becomes: ['officeChair', 170],
      says: ['talk1', '坐着不腰疼，能再喂一万头'],
    },
    {
      id: 5,
      tips: '装备齐了，拖动钱买比赛门票',
      at: [-270, 190],
      reach: [120, 110],
      hidden: true,
      was: ['icon:ticket', 90],
      becomes: ['icon:trophy', 110],
      says: ['talk1', '我是冠军了，推我去老婆那儿'],
    },
    {
      id: 8,
      tips: '拖动钱到漏水的锅',
      stands: [265, BACK + 95],
      reach: [130, 120],
      under: { stove: picture('stove', { stands: [270, BACK], size: 130 }) },
      was: group({
        pot: picture('pot', { stands: [265, BACK + 95], size: 90 }),
        drops: picture('drops', { at: [265, -90], size: 50 }),
      }),
      becomes: ['hotpot', 120],
      says: ['talk2', '锅不漏了，菜还没有呢'],
    },
    {
      id: 6,
      tips: '拖动钱给饿肚子的女儿',
      at: [265, -350],
      reach: [130, 210],
      was: figure(daughter, { at: [265, FRONT], scale: 0.56 }),
      becomes: group({
        her: figure(daughter, { at: [265, FRONT], scale: 0.56 }),
        cake: picture('icon:steaming-bowl', { at: [320, -400], size: 70 }),
      }),
      says: ['talk3', '爸爸的猪，什么时候能吃'],
    },
    { id: 9, tips: '拖动拿冠军的老公给老婆', says: ['talk2', '真拿了？那你先去洗手吃饭'] },
  ],
  body: {
    baba2: figure(husband, { at: [-210, FRONT + 10], scale: 0.66 }),
    mama2: figure(wife, { at: [110, FRONT], scale: 0.68 }),
    jia: area([180, 400], { at: [120, -250] }),
    guanjun: carried(
      undefined,
      { at: [-190, -260], size: [170, 360], inHand: 'icon:trophy', hidden },
      {
        him: figure(champion, { at: [0, -185], scale: 0.66 }),
      },
    ),
    new_win: group(
      {
        one: picture('pig', { stands: [-320, FRONT], size: 100 }),
        two: picture('pig', { stands: [-90, FRONT - 10], size: 110 }),
        three: picture('pig', { stands: [10, FRONT + 10], size: 90 }),
        four: picture('pig', { stands: [190, FRONT - 8], size: 100 }),
        him: figure(champion, { at: [-200, FRONT], scale: 0.68 }),
      },
      { hidden },
    ),
  },
});
