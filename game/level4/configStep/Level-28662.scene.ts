// A consort lost her life when her rival set fire to her rooms, for three years of
// her allowance. She is back as a ghost, and hides it until the rival is in the trap.

import { path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shape } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const blossom = 'icon:cherry-blossom';
/** Her hair, which falls down on both sides of her, and her dress with its sleeves, without the tongue that hangs over it. */
const HAIR = shape([-105, 70], [92, 70], [92, -255], [60, -255], [60, -65], [-70, -65], [-70, -255], [-105, -255]);
const DRESS = shape([-68, -112], [-85, 198], [-22, 198], [-22, 118], [22, 118], [22, 198], [80, 198], [58, -112]);

const ghost = person('consort', {
  skin: 'pale',
  hair: 'none',
  mood: 'sad',
  wears: 'raggedDress',
  slots: {
    after_4: { wear: 'palace', color: 'pink', hidden },
    before_5: { hair: 'tangled', color: 'black' },
    after_5: { hair: 'palace', color: 'black', hidden },
    new_5: { icon: 'cherry-blossom', at: 'head', size: 60, hidden },
    before_6: { icon: 'fire', at: 'handLeft', size: 110 },
    after_6: { icon: 'butterfly', at: 'handLeft', size: 90, hidden },
    before_12: { look: 'dirty' },
    old_13: { body: 'normal', skin: 'pale' },
    new_13: { body: 'normal', skin: 'fair', hidden },
    gui: { body: 'normal', skin: 'pale', hidden },
    after_13: { look: 'makeup', hidden },
    shetou: { look: 'forkedTongue', hidden },
  },
  acts: {
    animation: { motion: 'float', mood: 'sad' },
    at_4: { motion: 'float', mood: 'happy' },
    at_13: { motion: 'idle', mood: 'shy' },
    at_win2: { motion: 'haunt', mood: 'evil', shows: ['gui', 'shetou'], hides: ['new_13'] },
    at_lose: { motion: 'haunt', mood: 'evil', shows: ['gui', 'shetou'], hides: ['new_13'] },
    at_lose3: { motion: 'cry', mood: 'cry', hides: ['after_6'] },
  },
});
/** She herself, three years ago, behind her window. */
const victim = person('consort', { mood: 'scared', acts: { animation: { motion: 'scared', mood: 'scared' } } });
const dark = drawing(
  () => rect(0, 0, 260, 270, '#3a1b2b'),
  () => ({ x: 0, y: 0, width: 260, height: 270 }),
);
/** Of her house, with a hole for the window. */
const wall = drawing(
  () =>
    path('M0 40 H360 V620 H0 Z M80 142 V368 H280 V142 Z', '#6e4a5c', 'fill-rule="evenodd"') +
    rect(-20, 0, 400, 44, '#8a2f45', 8) +
    rect(0, 560, 360, 60, '#57394a'),
  () => ({ x: -20, y: 0, width: 400, height: 620 }),
);
const rival = person('empress', {
  color: 'wine',
  mood: 'smug',
  acts: {
    animation: { motion: 'handsOnHips', mood: 'smug' },
    at_come: { motion: 'walk', mood: 'smug' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_win2: { motion: 'scared', mood: 'shocked' },
    at_lose: { motion: 'scared', mood: 'scared' },
    at_lose3: { motion: 'run', mood: 'scared', view: 'side' },
  },
});

export default doorScene({
  id: 28662,
  name: '她从冷宫回来了',
  title: '把鬼屋变新房再开门',
  set: { doubleTapSeconds: 0.3, swipeReach: 30 },
  loses: { at: 'end', back: 'mistake' },
  levelType: '动脑',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [0, 105], who: 'mainSk', voice: 'ghost' },
    talk2: { at: [230, 105], who: ['before_open', 'guest'], tail: 'right', mood: 'angry' },
    huo1: { at: [-195, 75], who: 'nv', mood: 'scared' },
    huo2: { at: [190, 70], who: 'ta', tail: 'right', mood: 'happy' },
  },
  lines: {
    start: ['huo1', '姐姐救我，屋里着火了'],
    start_2: ['huo2', '你放心去，月钱我替你领'],
    start2: ['talk1', '这笔账，我算了三年'],
    start3: ['talk2', '听说来了新人，我去立立规矩'],
    not_14: ['talk1', '慢着，这屋还有股鬼气'],
    win: ['talk2', '新来的，今天你可跑不掉了'],
    win2: ['talk1', '姐姐，还我三年的月钱'],
    lose: ['talk2', '鬼呀'],
    lose2: ['talk2', '钱我明天烧给你'],
    lose3: ['talk1', '哎，早知道藏好一点'],
  },
  vain: {
    guest: ['talk2', '开门，磨蹭什么呢'],
    old_11: { brought: ['talk1', '舌头还晾着呢，嘴上没地方'] },
  },
  tray: { what: blossom, count: 11, size: 100 },
  room: {
    gong: picture(backdrop('palace', 'creepy')),
    after_win: group({ before_win2: group({ xin: picture(backdrop('palace', 'festive')) }) }, { hidden }),
    men: door('palaceGate'),
  },
  openers: {
    chouti: {
      by: 'down',
      was: 'drawers',
      now: drawProp('drawers', { open: 1 }),
      stands: [-290, -300],
      size: 141,
      behind: 8,
      says: '抽屉里还有我的口红，没过期',
    },
  },
  things: {
    kouhong: { what: 'icon:lipstick', at: [-290, -140], size: 90, behind: 'chouti' },
    shoupa: { what: 'handkerchief', at: [160, -390], size: 100, behind: 10 },
  },
  goes: { lose3: { guest: [640, -420] } },
  pages: {
    start: {
      ye: picture(backdrop('palace', 'night')),
      an: picture(dark, { at: [-195, -75] }),
      nv: figure(victim, { at: [-195, -330], scale: 0.72 }),
      yan1: picture('fire', { at: [-265, -140], size: 130 }),
      yan2: picture('fire', { at: [-130, -145], size: 110 }),
      qiang: picture(wall, { at: [-195, -120] }),
      chuang: picture('windowFrame', { at: [-195, -70], size: 250 }),
      ta: figure(rival, { at: [190, -420], scale: 1 }),
    },
  },
  scene: {
    mainSk: figure(ghost, { at: [-80, -420], scale: 0.95, size: [300, 528] }),
    hua1: group({
      after_1: picture(blossom, { at: [-318, -358], size: 44, hidden }),
      after_9: picture(blossom, { at: [26, -374], size: 40, hidden }),
    }),
    before_11: picture('tongue', { at: [-80, -75], size: 36 }),
    guest: figure(rival, { at: [235, -420], scale: 0.95, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动桃花到墓碑',
      says: '墓碑插上花，就是个盆景',
      on: [-290, -455],
      size: 110,
      was: 'icon:headstone',
      gets: [blossom, 54],
    },
    {
      id: 2,
      tips: '拖动桃花到蜘蛛网',
      says: '蜘蛛网挂上花，就是窗花',
      at: [-290, 290],
      size: 120,
      was: 'icon:spider-web',
      gets: [blossom, 70],
    },
    {
      id: 3,
      tips: '拖动桃花给蝙蝠',
      says: '蝙蝠戴朵花，改名喜鹊',
      at: [-130, 300],
      size: 110,
      was: 'icon:bat',
      now: 'icon:black-bird',
      gets: [blossom, 40],
      moves: 'float',
    },
    {
      id: 4,
      tips: '拖动桃花到女鬼的破裙子',
      says: '裙子补好了，就是有点漏风',
      area: [130, 225, { at: [-80, -243], has: [DRESS] }],
    },
    {
      id: 5,
      tips: '拖动桃花到女鬼的头发',
      says: '三年没梳头，总算能见人了',
      area: [140, 110, { at: [-80, 60], has: [HAIR] }],
    },
    { id: 6, tips: '拖动桃花到女鬼手上的火', says: '火变蝴蝶了，终于不烫手', area: [95, 120, { at: [-220, -140] }] },
    {
      id: 7,
      tips: '拖动桃花到鬼火',
      says: '鬼火当灯笼，还省电',
      at: [60, 290],
      size: 110,
      was: 'ghostFire',
      now: 'icon:red-paper-lantern',
      moves: 'float',
    },
    {
      id: 8,
      tips: '拖动桃花到棺材',
      says: '棺材刷层漆，就是梳妆柜',
      on: [-290, -300],
      size: 150,
      was: 'coffin',
    },
    {
      id: 9,
      tips: '拖动桃花到骷髅头',
      says: '骷髅头插花，姐姐说这叫品味',
      on: [50, -455],
      size: 90,
      was: 'icon:skull',
      gets: [blossom, 46],
    },
    {
      id: 10,
      tips: '拖动桃花到纸钱',
      says: '纸钱上绣朵花，就是手帕',
      at: [160, -390],
      size: 90,
      was: 'paperMoney',
    },
    {
      id: 11,
      by: 'up',
      tips: '上滑女鬼的舌头',
      says: '舌头收好，说话都利索了',
      area: [110, 120, { at: [-80, -75] }],
    },
    {
      id: 12,
      tips: '拖动桃花到纸钱，|拖动手帕给女鬼',
      says: '擦干净了，原来是烟灰',
      takes: 'shoupa',
      onto: 'mainSk',
    },
    {
      id: 13,
      tips: '下滑抽屉，|拖动口红给女鬼',
      says: '有血色了，这下像活的',
      takes: 'kouhong',
      onto: 'mainSk',
    },
    { id: 14, tips: '最后拖动桃花到门', area: DOOR },
  ],
});
