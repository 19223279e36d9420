// Two cats in one coat have rented a flat, and the landlord stands at the door. With
// a tie everything looks like a man's home. The landlord is three dogs in a coat.

import { dot, line, oval, path, rect, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { carried, landing, touched, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];
const hidden = true;
const FLOOR = -445;

/** A post wound with rope, and a ball on a string. */
const catTree = drawing(
  () =>
    rect(0, 178, 110, 16, '#8a6a9a', 6) +
    rect(32, 16, 40, 164, '#e2c290') +
    repeat(13, i => line(`32,${24 + i * 12} 72,${20 + i * 12}`, '#b98f58', 4)) +
    rect(6, 0, 96, 20, '#8a6a9a', 10) +
    line('92,18 92,62', '#5b4668', 3) +
    dot(92, 70, 11, '#f2574f') +
    path('M40 70L48 100M50 64L58 96', 'none', 'stroke="#8a5a38" stroke-width="4"'),
  () => ({ x: 0, y: 0, width: 110, height: 194 }),
);
/** With a scoop in it. */
const litterTray = drawing(
  () =>
    line('112,30 128,4', '#f2574f', 9) +
    oval(70, 34, 60, 16, '#eadfc8') +
    dot(50, 28, 4, '#b9a98a') +
    dot(78, 31, 4, '#b9a98a') +
    dot(94, 27, 4, '#b9a98a') +
    path('M2 32H138L124 80H16Z', '#4a9bd8') +
    rect(0, 28, 140, 12, '#7fc0ee', 6) +
    path(
      'M70 50m-9 8a9 8 0 1 0 18 0a9 8 0 1 0 -18 0M56 50a4 5 0 1 0 8 0a4 5 0 1 0 -8 0M66 46a4 5 0 1 0 8 0a4 5 0 1 0 -8 0M76 50a4 5 0 1 0 8 0a4 5 0 1 0 -8 0',
      '#ffffff',
    ),
  () => ({ x: 0, y: 0, width: 140, height: 80 }),
);
/** Feathers and a bell on a rod. */
const catToy = drawing(
  () =>
    line('4,116 74,12', '#8a5a38', 7) +
    path('M74 12C104 10 104 40 98 58', 'none', 'stroke="#5b4668" stroke-width="3"') +
    path('M98 58C78 74 80 100 92 108C98 92 100 76 98 58Z', '#ff7aa8') +
    path('M98 58C98 80 106 100 118 104C120 86 112 70 98 58Z', '#ffc83d') +
    path('M98 58C92 80 98 104 104 116C110 98 106 76 98 58Z', '#4fc3d9') +
    dot(98, 58, 8, '#f2c94c'),
  () => ({ x: 0, y: 6, width: 122, height: 112 }),
);

const cats = person('man', {
  hair: 'none',
  wears: 'cardigan',
  color: 'brown',
  slots: {
    head: { icon: 'cat-face', at: 'face', size: 200, dy: -16, z: 99 },
    paw: { icon: 'cat-face', at: 'chest', size: 70, dy: 46, z: 99 },
    after_8: { icon: 'draw:necktie', at: 'chest', size: 90, dy: 0, z: 98, hidden },
  },
  acts: { while_start: 'scared', at_win: 'bow', at_win2: 'idle', at_win3: { motion: 'happy' }, at_lose: 'run' },
});
const dogs = person('man', {
  hair: 'none',
  wears: 'trenchCoat',
  color: 'navy',
  slots: {
    head: { icon: 'dog-face', at: 'face', size: 190, z: 99 },
    hat: { icon: 'top-hat', at: 'head', size: 110, dy: -10, z: 100 },
    tail: { icon: 'dog-face', at: 'chest', size: 76, dy: 50, z: 99, hidden },
    tail2: { icon: 'dog-face', at: 'chest', size: 76, dy: 130, z: 99, hidden },
  },
  acts: {
    animation: 'knock',
    at_12: 'idle',
    at_win: 'idle',
    at_lose: 'argue',
    at_win3: { motion: 'laugh', shows: ['tail', 'tail2'] },
  },
});
const grandfather = portrait(person('oldMan', { mood: 'happy' }));
const tie = ([x, y]: XY, high = 70) => picture('necktie', { at: [x, y], size: [high * 0.4, high], hidden });
const by = { voice: 'boy', speaks: [-60, 20] } as const;

export default trayScene({
  id: 28659,
  name: '客人在门外等',
  title: '别让房东看出这家住着猫',
  loses: { at: 1, seconds: 120 },
  levelType: '搞笑',
  view: { at: [0, -100], width: 750 },
  bubbles: {
    talk1: { at: [-60, 20], who: 'mainSk', voice: 'boy' },
    talk2: { at: [-270, 0], who: 'guestSk' },
    talk3: { at: [-110, 20], who: 'guestSk' },
  },
  lines: {
    start: ['talk2', '房东来看房，养宠物的可不租'],
    start2: ['talk1', '下面的别抖，领带呢'],
    lose: ['talk3', '一屋子猫味，你说你没养猫'],
    win: ['talk3', '真体面，一看就是上班的人'],
    win2: ['talk1', '汪……不是，喵……不是，您好'],
    win3: ['talk3', '放心，我们三个也憋坏了'],
  },
  vain: {
    guestSk: ['talk2', '塞条领带出来？我有，三条'],
    before_11: { xiangkuang: ['talk1', '相框空着，得放张人的照片'] },
    hole: ['talk1', '抓痕不用藏，就说是花纹'],
    before_9: { niao: { doumaobang: ['talk1', '老同学还光着脖子，先系领带'] } },
    doumaobang: { brought: ['talk1', '这根留着，窗外有人想玩'] },
  },
  tray: { what: 'necktie', count: 9, size: 100 },
  steps: [
    {
      id: 8,
      tips: '拖动领带给穿大衣的猫',
      area: [170, 400, { at: [-80, -250] }],
      who: 'mainSk',
      says: '系上领带，两只猫算一个人',
      ...by,
    },
    {
      id: 1,
      tips: '拖动领带到猫抓板',
      area: [110, 180, { at: [310, -130] }],
      who: 'mainSk',
      says: '这是衣帽架，现代派的',
      ...by,
    },
    {
      id: 2,
      tips: '拖动领带到猫砂盆',
      area: [130, 100, { at: [190, -400] }],
      who: 'mainSk',
      says: '这是枯山水，看着心静',
      ...by,
    },
    {
      id: 3,
      tips: '拖动领带到鱼缸',
      area: [120, 110, { at: [65, 115] }],
      who: 'mainSk',
      says: '这是观赏鱼，我就看看',
      ...by,
    },
    {
      id: 4,
      tips: '拖动领带给老鼠',
      area: [100, 90, { at: [80, -410] }],
      who: 'mainSk',
      says: '这是我的会计，年底才吃他',
      ...by,
    },
    {
      id: 5,
      tips: '拖动领带到毛线球',
      area: [100, 100, { at: [185, 110] }],
      who: 'mainSk',
      says: '这是爱好，大人都织毛衣',
      ...by,
    },
    {
      id: 6,
      tips: '拖动领带到猫粮碗',
      area: [110, 90, { at: [315, -410] }],
      who: 'mainSk',
      says: '这是早餐麦片，不许闻',
      ...by,
    },
    {
      id: 7,
      tips: '拖动领带到纸箱',
      area: [150, 140, { at: [155, -190] }],
      who: 'mainSk',
      says: '这是书房，我在里面办公',
      ...by,
    },
    {
      id: 9,
      tips: '拖动领带到窗外的鸟',
      area: [130, 130, { at: [-85, 190] }],
      who: 'mainSk',
      says: '那是老同学，想玩我的逗猫棒',
      ...by,
    },
    {
      id: 10,
      tips: '拖动逗猫棒给窗外的鸟',
      who: 'mainSk',
      says: '老同学玩高兴了，叼来一张照片',
      ...by,
      errorTips: '缺少步骤：拖动逗猫棒给窗外的鸟',
    },
    {
      id: 11,
      tips: '拖动照片到空相框',
      who: 'mainSk',
      says: '这是我爷爷，人，真的人',
      ...by,
      errorTips: '缺少步骤：拖动照片到空相框',
    },
    { id: 12, tips: '', who: 'mainSk', says: '门开着，您随便看，别看地上', ...by },
  ],
  game: {
    room: picture(backdrop('room')),
    window: picture('window', { at: [-85, 190], size: 140 }),
    niao: picture('bird', { at: [-85, 192], size: 44 }),
    after_9: tie([-85, 178], 30),
    wan: picture(catToy, { at: [-52, 222], size: 62, hidden }),
    ledge: picture('wallShelf', { at: [125, 50], size: 240 }),
    tank: picture('fishTank', { stands: [65, 62], size: 105 }),
    after_3: tie([65, 90]),
    yarn: picture('icon:yarn', { stands: [185, 62], size: 90 }),
    after_5: tie([185, 95]),
    xiangkuang: group(
      {
        frame: picture('pictureFrame', { size: [120, 140] }),
        after_11: picture(grandfather, { size: 84, hidden }),
      },
      { at: [310, 130], size: [130, 150] },
    ),
    sofa: picture('sofa', { stands: [45, -235], size: 240 }),
    hole: picture('scratches', { at: [30, -180], size: 80 }),
    post: picture(catTree, { at: [310, -145], size: [110, 194] }),
    after_1: tie([310, -130], 70),
    box: picture('carton', { stands: [165, -255], size: 120 }),
    after_7: tie([165, -200], 64),
    ...landing({ guestSk: figure(dogs, { at: [-290, FLOOR], scale: 0.74 }) }, 12, FLOOR - 20),
    mainSk: figure(cats, { at: [-80, FLOOR], scale: 0.78 }),
    mouse: picture('mouse', { stands: [80, FLOOR], size: 80 }),
    after_4: tie([62, -415], 40),
    litter: picture(litterTray, { at: [190, FLOOR + 36], size: [130, 76] }),
    after_2: tie([190, -410], 50),
    bowl: picture('icon:bowl-with-spoon', { stands: [315, FLOOR], size: 85 }),
    after_6: tie([315, -415], 50),
  },
  boxes: {
    men: touched([20, 430], { at: [-193, -230] }),
    doumaobang: carried(catToy, { at: [45, -300], size: 120 }),
    zhaopian: carried(grandfather, { at: [-85, 190], size: 90, hidden }),
  },
});
