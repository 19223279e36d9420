// A consort is back from banishment in the hottest summer of the dynasty, and has brought the cold along. Her rival asks to be banished, too.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene, spot, turns } from './doorCheck.scene.ts';

const hidden = true;
const WINDOW = [-270, 190] as const;

const consort = person('consort', {
  mood: 'worried',
  color: 'sky',
  slots: {
    before_7: { look: 'sweat' },
    before_9: { look: 'cape', color: 'red' },
    after_8: { look: 'sunglasses', hidden },
  },
  acts: {
    at_7: { motion: 'happy', mood: 'joy' },
    at_8: { motion: 'handsOnHips', mood: 'smug' },
    at_9: { motion: 'dance', mood: 'joy' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const rival = person('empress', {
  color: 'wine',
  mood: 'smug',
  slots: { han: { look: 'sweat' } },
  acts: {
    at_come: { motion: 'walk', mood: 'smug' },
    at_win: { motion: 'pray', mood: 'love', hides: ['han'] },
    at_lose: { motion: 'laugh', mood: 'joy' },
  },
});

export default doorScene({
  id: 28662,
  name: '她从冷宫回来了',
  title: '把屋里变成冷宫再开门',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [0, 95], voice: 'woman' },
    talk2: { at: [230, 95], tail: 'right', voice: 'woman', mood: 'angry' },
  },
  lines: {
    start: ['talk1', '热死了，还是冷宫凉快'],
    start2: ['talk2', '妹妹开门，我来看你笑话'],
    not_10: ['talk1', '先别开，屋里还跟蒸笼似的'],
    win: ['talk2', '这么凉快，你管这叫冷宫'],
    win2: ['talk1', '包吃包住，还不用早起请安'],
    win3: ['talk2', '皇上，臣妾也有罪，快罚我'],
    lose: ['talk2', '屋里这么热，冷宫白住了吧'],
  },
  vain: { baoxiang: ['talk1', '箱子里有宝贝，点一下就开'] },
  openers: {
    baoxiang: { by: 'tap', was: 'chest', now: drawProp('chest', { open: 1 }), at: [280, -390], size: 130, front: true },
  },
  things: { mojing: { what: 'icon:sunglasses', at: [280, -340], size: 110, behind: 'baoxiang' } },
  steps: [
    { id: 1, tips: '拖动冰块到窗户', says: ['talk1', '六月下雪，我就说我冤'], area: spot(WINDOW, 170) },
    { id: 2, tips: '拖动冰块到火盆', says: ['talk1', '火盆下班了，换雪人'], area: spot([-290, -370], 130) },
    {
      id: 3,
      tips: '拖动冰块到茶壶',
      says: ['talk1', '热茶加冰，冷宫三年就学会这个'],
      area: spot([-290, -110], 110),
    },
    { id: 4, tips: '拖动冰块到鹦鹉', says: ['talk1', '鹦鹉抖了三下，抖成企鹅了'], area: spot([80, 270], 140) },
    {
      id: 5,
      tips: '拖动冰块到火锅',
      says: ['talk1', '大热天谁点的火锅，哦是我'],
      area: spot([120, -395], 140),
    },
    { id: 6, tips: '拖动冰块到灯笼', says: ['talk1', '灯笼冻上了，还省蜡烛'], area: spot([-90, 290], 110) },
    { id: 7, tips: '拖动冰块给娘娘', says: ['talk1', '舒服，皇上都没这么贴心'], area: [170, 230, { at: [-80, -60] }] },
    {
      id: 8,
      takes: 'mojing',
      after: 7,
      tips: '点击箱子，拖动墨镜给娘娘',
      says: ['talk1', '墨镜一戴，谁看得出我失宠'],
      area: [170, 230, { at: [-80, -60] }],
    },
    {
      id: 9,
      by: 'down',
      of: 'doupeng',
      tips: '下滑娘娘的红斗篷',
      says: ['talk1', '冷宫发的，大夏天我还穿着'],
      area: [150, 150, { at: [-80, -250] }],
    },
    { id: 10, tips: '最后拖动冰块到门', area: DOOR },
  ],
  tray: { what: 'icon:ice', count: 8 },
  scene: {
    palace: picture(backdrop('room'), { tint: '#ffe3c4' }),
    chuang: picture('window', { at: WINDOW, size: 180 }),
    zhuozi: picture('nightstand', { stands: [-290, -300], size: 140 }),
    denglong: picture('icon:red-paper-lantern', { at: [-90, 290], size: 110 }),
    men: door('palaceGate'),
    back: turns({
      1: ['icon:sun', 'icon:cloud-with-snow', WINDOW, 100],
      3: ['icon:teapot', 'icon:bubble-tea', [-290, -110], 100],
      4: [
        drawProp('birdcage', { inside: ['icon:parrot'] }),
        drawProp('birdcage', { inside: ['icon:penguin'] }),
        [80, 270],
        150,
      ],
    }),
    new_6: picture('iceCrystals', { at: [-90, 265], size: 130, hidden }),
    mainSk: figure(consort, { at: [-80, -420], scale: 0.95 }),
    guest: figure(rival, { at: [230, -420], scale: 0.95, hidden }),
    huo: picture('basin', { at: [-290, -410], size: 130 }),
    front: turns({
      2: ['icon:fire', 'icon:snowman', [-290, -355], 120],
      5: ['hotpot', 'icon:shaved-ice', [120, -395], 130],
    }),
    doupeng: touched([230, 230], { at: [-80, -290] }),
  },
});
