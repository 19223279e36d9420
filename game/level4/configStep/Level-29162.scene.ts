// Craving sour things means a son, liking it hot a daughter. A
// rival wants to know which, so everything sour in the room gets a chilli.

import { line, oval, path } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const chilli = 'icon:hot-pepper';

/** Round under her dress. */
const belly = drawing(
  () => oval(60, 62, 60, 58, '#7450a4') + oval(60, 58, 59, 56, '#8a62bf') + oval(46, 36, 20, 10, '#9d78cf'),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);

/** The cloth is wound so tightly round it that it comes out pointed. */
const pointed = drawing(
  () =>
    path('M6 20 Q60 -4 104 14 Q150 30 186 66 Q194 76 184 84 Q130 116 64 116 Q10 112 4 64 Z', '#7450a4') +
    path('M8 20 Q60 0 104 18 Q148 34 180 68 Q186 76 178 80 Q130 106 64 108 Q14 104 8 62 Z', '#8a62bf') +
    path('M26 6 Q74 -2 104 14 Q128 60 98 114 Q58 120 26 110 Q52 58 26 6 Z', '#ffc533') +
    line('52,4 74,56 52,114', '#e09a1f', 3) +
    line('78,6 101,58 76,115', '#e09a1f', 3),
  () => ({ x: 0, y: 0, width: 194, height: 120 }),
);

const mother = person('consort', {
  mood: 'worried',
  color: 'purple',
  build: 'fat',
  slots: {
    before_10: { icon: belly, at: 'chest', size: 190, dy: 85, z: 64 },
    after_10: { icon: pointed, at: 'chest', size: 290, dx: 50, dy: 85, z: 65, hidden },
    after_win2: { icon: 'teacup-without-handle', at: 'handRight', size: 90, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    at_8: { motion: 'shake', mood: 'cry' },
    at_10: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'drink', mood: 'happy' },
    at_lose: { motion: 'pray', mood: 'scared' },
  },
});
const rival = person('empress', {
  color: 'wine',
  mood: 'smug',
  acts: {
    at_come: { motion: 'walk', mood: 'smug' },
    at_win: { motion: 'laugh', mood: 'joy' },
    at_win2: { motion: 'walk', mood: 'smug', view: 'side' },
    at_lose: { motion: 'point', mood: 'angry' },
  },
});

export default doorScene({
  id: 29162,
  name: '娘娘藏了个孩子',
  title: '用辣椒藏好皇子再开门',
  set: { doubleTapSeconds: 0.3, swipeReach: 30 },
  loses: { at: 'end', back: 'mistake' },
  levelType: '动脑',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-10, 105], who: 'mainSk' },
    talk2: { at: [230, 105], who: ['guest', 'before_open'], tail: 'right', mood: 'angry' },
  },
  lines: {
    start: ['talk2', '开门，酸儿辣女，我来闻闻怀的啥'],
    start2: ['talk1', '千万别让她知道，是个爱吃酸的'],
    not_9: ['talk1', '先别开，她一进来就知道是皇子'],
    win: ['talk2', '全是辣的，原来是个公主，没事了'],
    win2: ['talk1', '水，再来一壶'],
    warn_buliao: ['talk1', '这布用不得，一裹就看出肚子尖'],
    lose: ['talk2', '果然是个皇子，咱们走着瞧'],
  },
  vain: {
    buliao: 'warn_buliao',
    before_chouti: { chouti: { brought: ['talk1', '抽屉里头还有一样，先打开'] } },
  },
  tray: { what: chilli, count: 9, size: 100 },
  room: {
    gong: picture(backdrop('palace')),
    jiazi2: picture('wallShelf', { at: [85, 236], size: [130, 45] }),
    jiazi: picture('wallShelf', { at: [-230, 236], size: [230, 45] }),
    men: door('palaceGate'),
  },
  openers: {
    chouti: {
      by: 'double',
      was: 'drawers',
      now: drawProp('drawers', { open: 1 }),
      stands: [-290, -300],
      size: 151,
      says: '抽屉里是给他削的木剑',
    },
  },
  things: { buliao: { what: drawProp('towel', { color: 'yellow' }), at: [170, -395], size: 110 } },
  goes: { win2: { guest: [640, -420] } },
  scene: {
    mainSk: figure(mother, { at: [-80, -420], scale: 0.95 }),
    guest: figure(rival, { at: [235, -420], scale: 0.95, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动辣椒到酸菜缸',
      says: '酸菜缸改泡辣椒，闻着像公主',
      on: [-290, -455],
      size: 120,
      was: 'wineJar',
      gets: chilli,
    },
    {
      id: 2,
      tips: '双击打开抽屉，|拖动辣椒到木剑',
      says: '木剑串上辣椒，就是烤串',
      at: [-290, -145],
      size: 120,
      was: 'peachSword',
      gets: chilli,
      behind: 'chouti',
    },
    {
      id: 3,
      tips: '拖动辣椒到柠檬',
      says: '柠檬吃了辣椒，脸都红了',
      at: [-290, 290],
      size: 100,
      was: 'icon:lemon',
      now: 'icon:tomato',
    },
    {
      id: 4,
      tips: '拖动辣椒到醋瓶',
      says: '醋里泡辣椒，改名叫辣椒油',
      at: [-170, 300],
      size: 110,
      was: 'sauceBottle',
      now: 'sauceJar',
    },
    {
      id: 5,
      tips: '拖动辣椒到小蓝褂',
      says: '小蓝褂一染，就是小红裙',
      at: [-290, 110],
      size: 130,
      was: outfit('tshirt', { color: 'blue' }),
      now: outfit('sundress', { color: 'red' }),
    },
    {
      id: 6,
      tips: '拖动辣椒给鹦鹉',
      says: '鹦鹉不喊皇子了，它在喊水',
      at: [80, 300],
      size: 120,
      was: 'icon:parrot',
      gets: chilli,
      moves: 'swing',
    },
    {
      id: 7,
      tips: '拖动辣椒到木马',
      says: '木马挂上辣椒，就当是嫁妆',
      on: [60, -455],
      size: 100,
      was: 'icon:carousel-horse',
      gets: chilli,
    },
    { id: 8, tips: '拖动辣椒给娘娘', says: '好辣，儿子你可得争气', area: [130, 130, { at: [-80, 0] }] },
    { id: 9, tips: '最后拖动辣椒到门', area: DOOR },
    {
      id: 10,
      takes: 'buliao',
      area: [140, 420, { at: [-80, -170] }],
      trap: '您已游戏失败，不能拖动布给娘娘',
      atOnce: true,
      says: ['talk2', '门缝里看见了，肚子是尖的'],
    },
  ],
  letsIn: 9,
});
