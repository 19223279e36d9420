// Alone in a station on the moon, and somebody knocks. Everything must be taped down before the airlock opens. Would she move her rocket, please.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, carried, component, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const strip = drawing(
  () =>
    rect(0, 14, 130, 30, '#f3e2a0', 3, 'opacity=".92" transform="rotate(-14 65 30)"') +
    rect(0, 14, 130, 30, '#e8d27e', 3, 'opacity=".92" transform="rotate(14 65 30)"'),
  () => ({ x: 0, y: -6, width: 130, height: 70 }),
);
/** A round window on the earth. */
const porthole = drawing(
  () =>
    dot(110, 110, 108, '#aebbd0') +
    dot(110, 110, 90, '#1d2350') +
    dot(60, 70, 4, '#ffffff') +
    dot(150, 60, 3, '#ffffff') +
    dot(80, 150, 3, '#ffffff') +
    dot(128, 120, 38, '#4aa8e8') +
    dot(118, 110, 14, '#6cc070') +
    dot(140, 134, 11, '#6cc070'),
  () => ({ x: 0, y: 0, width: 220, height: 220 }),
);

const dome = drawing(
  () =>
    dot(100, 100, 98, '#dff1ff', 'opacity=".35"') +
    dot(100, 100, 94, 'none', 'stroke="#ffffff" stroke-width="8"') +
    line('44,70 62,46', '#ffffff', 10) +
    rect(38, 176, 124, 26, '#ff8a4a', 12),
  () => ({ x: 0, y: 0, width: 200, height: 204 }),
);

const astronaut = person('woman', {
  wears: 'overalls',
  color: 'white',
  shoes: 'boots',
  hair: 'bob',
  mood: 'shocked',
  acts: {
    animation: { motion: 'float', mood: 'shocked' },
    at_11: { motion: 'still', mood: 'smug' },
    at_12: { motion: 'still', mood: 'neutral' },
    at_win2: { motion: 'lookAround', mood: 'shocked' },
    at_win4: { motion: 'coverEyes', mood: 'cry' },
    at_lose: { motion: 'float', mood: 'cry' },
  },
});
const rabbit = animal('rabbit', {
  mood: 'angry',
  acts: {
    at_come: 'hop',
    at_win: { motion: 'point', mood: 'angry' },
    at_win3: { motion: 'point', mood: 'angry' },
    at_win4: { motion: 'happy', mood: 'smug' },
  },
});

export default doorScene({
  id: 28871,
  name: '门里门外两重天',
  title: '粘牢所有东西再开舱门',
  levelType: '动脑',
  view: { at: [0, -60], width: 750 },
  bubbles: {
    talk1: { at: [-70, 80], voice: 'woman' },
    talk2: { at: [225, -70], tail: 'right', voice: 'boy', mood: 'angry' },
  },
  lines: {
    start: ['talk1', '月球上就我一个人，谁在敲门'],
    start2: ['talk1', '外面没空气，不粘牢全得飞出去'],
    not_13: ['talk1', '先别开，一开门它们就上天了'],
    win: ['talk2', '你好，麻烦挪下车'],
    win2: ['talk1', '月球上哪来的车'],
    win3: ['talk2', '那火箭，堵我家萝卜地三天了'],
    win4: ['talk2', '停车费两根，我就不贴条了'],
    lose: ['talk1', '我的早饭飞走了，猫也飞走了'],
    lose2: ['talk2', '你们地球人串门真客气'],
  },
  vain: { toukui: ['talk1', '头盔粘哪都没用，得戴着'] },
  tray: { what: 'tape', count: 12, size: 96 },
  room: {
    station: picture(backdrop('room'), { tint: '#cfd9ee' }),
    chuang: picture(porthole, { at: [-250, 220], size: 190 }),
    men: door(13, 'lift'),
  },
  scene: {
    mainSk: figure(astronaut, { at: [-70, -410], scale: 0.92 }),
    after_11: picture(dome, { at: [-70, -25], size: 214, hidden }),
    mao: figure(animal('cat', { mood: 'dizzy' }), {
      at: [95, -60],
      scale: 0.42,
      angle: 24,
      has: [component('NodeAnimation')],
    }),
    guest: figure(rabbit, { at: [230, -420], scale: 0.75, hidden }),
    toukui: carried(dome, { at: [295, -390], size: 110, has: [component('NodeAnimation')] }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动胶带到鱼缸',
      says: '鱼缸粘牢，鱼以为自己在飞',
      at: [-80, 230],
      size: 120,
      was: 'fishTank',
      now: 'fishTank',
      gets: strip,
      moves: 'float',
    },
    {
      id: 2,
      tips: '拖动胶带到包子',
      says: '包子粘墙上，吃的时候揭下来',
      at: [60, 300],
      size: 100,
      was: 'steamer',
      now: 'steamer',
      gets: strip,
      moves: 'float',
    },
    {
      id: 3,
      tips: '拖动胶带到拖鞋',
      says: '拖鞋老自己散步',
      at: [-290, -260],
      size: 110,
      was: 'slippers',
      now: 'slippers',
      gets: strip,
      moves: 'float',
    },
    {
      id: 4,
      tips: '拖动胶带到全家福',
      says: '爸妈别动，外面冷',
      at: [-290, 40],
      size: 110,
      was: 'photo',
      now: 'photo',
      gets: strip,
      moves: 'float',
    },
    {
      id: 5,
      tips: '拖动胶带到猫',
      says: '它飘了半年，都忘了怎么走路',
      area: [130, 130, { at: [95, 10] }],
      at: [95, 0],
      gets: strip,
      front: true,
    },
    {
      id: 6,
      tips: '拖动胶带到吉他',
      says: '外面听不见，弹了也白弹',
      at: [-225, -110],
      size: 130,
      was: 'icon:guitar',
      now: 'icon:guitar',
      gets: strip,
      moves: 'float',
    },
    {
      id: 7,
      tips: '拖动胶带到茶壶',
      says: '茶水是一颗一颗喝的',
      at: [110, 160],
      size: 100,
      was: 'icon:teapot',
      now: 'icon:teapot',
      gets: strip,
      moves: 'float',
    },
    {
      id: 8,
      tips: '拖动胶带到仙人掌',
      says: '粘它最疼，扎了我八下',
      at: [-290, -400],
      size: 110,
      was: 'icon:cactus',
      now: 'icon:cactus',
      gets: strip,
      moves: 'float',
    },
    {
      id: 9,
      tips: '拖动胶带到辣酱',
      says: '辣酱飞了，我还活着干嘛',
      at: [120, -400],
      size: 100,
      was: 'sauceJar',
      now: 'sauceJar',
      gets: strip,
      moves: 'float',
    },
    {
      id: 10,
      tips: '拖动胶带到地球仪',
      says: '想家就转两圈',
      at: [100, -230],
      size: 110,
      was: 'icon:globe-showing-asia-australia',
      now: 'icon:globe-showing-asia-australia',
      gets: strip,
      moves: 'float',
    },
    {
      id: 11,
      tips: '拖动头盔给女孩',
      says: '戴好了，说话有回音',
      area: [170, 180, { at: [-70, -10] }],
      takes: 'toukui',
    },
    {
      id: 12,
      tips: '拖动胶带给女孩的靴子',
      says: '脚也粘上，我比猫重要',
      area: [130, 90, { at: [-70, -410] }],
      at: [-70, -420],
      gets: [strip, 90],
      front: true,
    },
    { id: 13, tips: '最后拖动胶带到舱门', area: DOOR },
  ],
});
