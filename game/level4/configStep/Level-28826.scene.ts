// The warden makes his round in the girls' dormitory, and all that is forbidden hides behind books. After eleven, nobody may study.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const reads = { icon: 'open-book', at: 'handRight', size: 90, hidden } as const;
const still = { motion: 'nod', mood: 'neutral' } as const;

const dancer = person('girl', {
  wears: 'pyjamas',
  color: 'pink',
  mood: 'joy',
  slots: { after_1: reads, before_1: { look: 'headphones' } },
  acts: { animation: 'dance', at_1: still, at_win2: { motion: 'still', mood: 'shocked' } },
});
const masked = person('woman', {
  wears: 'pyjamas',
  color: 'green',
  hair: 'bun',
  mood: 'neutral',
  slots: { mo: { icon: 'draw:sheetMask', at: 'face', size: 130 }, after_2: reads },
  acts: { at_2: still, at_win2: { motion: 'talk', mood: 'worried' }, at_lose: { motion: 'coverEyes', mood: 'cry' } },
});
const caller = person('girl', {
  wears: 'pyjamas',
  color: 'yellow',
  hair: 'braid',
  mood: 'love',
  slots: { before_3: { icon: 'mobile-phone', at: 'handRight', size: 60 }, after_3: reads },
  acts: { animation: { motion: 'talk', mood: 'love' }, at_3: still, at_win2: { motion: 'still', mood: 'shocked' } },
});
const warden = person('oldMan', {
  mood: 'angry',
  slots: {
    deng: { icon: 'flashlight', at: 'handLeft', size: 90 },
    shu: { icon: 'books', at: 'handRight', size: 120, hidden },
  },
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_win: { motion: 'argue', mood: 'angry' },
    at_win3: { motion: 'wave', mood: 'happy', shows: ['shu'] },
    at_lose: { motion: 'point', mood: 'angry' },
  },
});

export default doorScene({
  id: 28826,
  name: '房间不能见人',
  title: '用书遮好宿舍再开门',
  levelType: '动脑',
  view: { at: [-20, -120], width: 750 },
  bubbles: {
    talk1: { at: [-145, 5], voice: 'woman' },
    talk2: { at: [225, 35], tail: 'right', voice: 'oldMan' },
    talk3: { at: [-285, -25], voice: 'girl' },
    talk4: { at: [5, -25], voice: 'girl' },
  },
  lines: {
    start: ['talk2', '查房，这屋怎么这么香'],
    start2: ['talk1', '拿书挡上，就说在学习'],
    not_12: ['talk1', '先别开，还有违规的没学习'],
    win: ['talk2', '十一点了还学习，书全部没收'],
    win2: ['talk1', '那火锅呢'],
    win3: ['talk2', '火锅吃完再睡，别让我看见看书'],
    lose: ['talk2', '又唱又煮，就是没人看书'],
  },
  tray: { what: 'icon:books', count: 12, size: 100 },
  room: {
    dorm: picture(backdrop('room', 'night')),
    men: door(12),
    jia: picture('wallShelf', { at: [-210, 120], size: 280 }),
    zhuo: picture('table', { stands: [130, -300], size: 150 }),
  },
  scene: {
    wuSk: figure(dancer, { at: [-290, -420], scale: 0.8 }),
    mainSk: figure(masked, { at: [-145, -430], scale: 0.75 }),
    dianSk: figure(caller, { at: [5, -425], scale: 0.8 }),
    mao: figure(animal('cat', { mood: 'happy' }), { at: [-280, 130], scale: 0.38 }),
    guest: figure(warden, { at: [230, -430], scale: 0.85, hidden }),
  },
  steps: [
    { id: 1, tips: '拖动书给跳舞的女孩', says: ['talk3', '体育课，理论部分'], area: [130, 220, { at: [-290, -270] }] },
    { id: 2, tips: '拖动书给敷面膜的女孩', says: '我在美术馆，当石膏像', area: [130, 240, { at: [-145, -260] }] },
    {
      id: 3,
      tips: '拖动书给打电话的女孩',
      says: ['talk4', '英语听力，宝贝就是baby'],
      area: [130, 220, { at: [5, -270] }],
    },
    {
      id: 4,
      tips: '拖动书给猫',
      says: '生物标本，会自己走',
      area: [100, 110, { at: [-280, 190] }],
      at: [-280, 165],
      gets: 'icon:open-book',
      front: true,
    },
    {
      id: 5,
      tips: '拖动书到火锅',
      says: '化学实验，牛油溶于牛肉',
      at: [130, -185],
      size: 110,
      was: 'hotpot',
      now: 'icon:alembic',
      front: true,
    },
    {
      id: 6,
      tips: '拖动书到吉他',
      says: '尺子，带六根弦',
      at: [0, 270],
      size: 120,
      was: 'icon:guitar',
      now: 'icon:triangular-ruler',
    },
    {
      id: 7,
      tips: '拖动书到吹风机',
      says: '研究风从哪来',
      on: [-200, 135],
      size: 80,
      was: 'hairDryer',
      now: 'icon:wind-chime',
    },
    {
      id: 8,
      tips: '拖动书到薯片',
      says: '地理作业，薯片产自超市',
      on: [-115, 135],
      size: 80,
      was: 'snackBag',
      now: 'icon:globe-showing-asia-australia',
    },
    {
      id: 9,
      tips: '拖动书到游戏机',
      says: '键盘，打字用的',
      on: [-190, -455],
      size: 90,
      was: 'icon:video-game',
      now: 'icon:keyboard',
    },
    {
      id: 10,
      tips: '拖动书到明星海报',
      says: '校长年轻时候',
      at: [130, 270],
      size: 120,
      was: drawProp('poster'),
      now: 'icon:teacher',
    },
    {
      id: 11,
      tips: '拖动书到蛋糕',
      says: '数蜡烛，也算数学',
      on: [300, -455],
      size: 90,
      was: 'icon:birthday-cake',
      now: 'icon:abacus',
    },
    { id: 12, tips: '最后拖动书到门', area: DOOR },
  ],
});
