// He has a door on a desert island, without a house. After three years its bell rings: a parcel. People can't be taken along, but returns can.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const castaway = person('beggar', {
  mood: 'shocked',
  slots: {
    before_1: { hair: 'tangled', color: 'brown' },
    after_1: { hair: 'slick', color: 'brown', hidden },
    after_2: { icon: 'draw:kelp', at: 'neck', size: 110, dy: 40, hidden },
    after_3: { icon: 'crab', at: 'chest', size: 80, dy: 30, hidden },
    xiang: { icon: 'draw:carton', at: 'chest', size: 300, dy: 90, z: 99, hidden },
  },
  hair: 'none',
  acts: {
    at_1: { motion: 'still', mood: 'smug' },
    at_win: { motion: 'wave', mood: 'happy' },
    at_win2: { motion: 'pray', mood: 'sad' },
    at_win4: { motion: 'jump', mood: 'joy', shows: ['xiang'] },
    at_lose: { motion: 'coverEyes', mood: 'shy' },
  },
});
const courier = person('worker', {
  color: 'red',
  mood: 'happy',
  slots: { bao: { icon: 'package', at: 'handLeft', size: 110 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'give', mood: 'happy' },
    at_win3: { motion: 'think', mood: 'neutral' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});

export default doorScene({
  id: 29280,
  name: '门铃响了',
  title: '荒岛来客人，收拾好再开门',
  levelType: '动脑',
  view: { at: [0, -60], width: 750 },
  bubbles: {
    talk1: { at: [-110, 85], voice: 'man' },
    talk2: { at: [235, 85], tail: 'right', voice: 'man', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '荒岛三年，门铃头一回响'],
    start2: ['talk1', '快收拾，不能让人看笑话'],
    not_9: ['talk1', '等会再开，我还没个主人样'],
    win: ['talk2', '三年前的快递，签个字'],
    win2: ['talk1', '大哥，能捎我回去吗'],
    win3: ['talk2', '人不能带，退货可以'],
    win4: ['talk1', '退，里面这个不想要了'],
    lose: ['talk2', '打扰了，我以为家里有人'],
  },
  vain: { gou: ['talk1', '这是海鸥，不用招待'] },
  tray: {
    yugu: ['comb', '鱼骨头'],
    haidai: ['kelp', '海带'],
    pangxie: ['icon:crab', '螃蟹'],
    yeke: ['icon:coconut', '椰子壳'],
    guike: ['turtleShell', '乌龟壳'],
    yezi: ['icon:herb', '大叶子'],
    haixing: ['icon:star', '海星'],
    beike: ['icon:spiral-shell', '海螺'],
    yaoshi: ['icon:key', '钥匙'],
  },
  room: {
    beach: picture(backdrop('seaside')),
    men: door(9, 'door', '#8fd4f2'),
    zhuang: picture('icon:wood', { stands: [-300, -420], size: 120 }),
  },
  scene: {
    gou: picture('icon:dove', { at: [90, 200], size: 90 }),
    mainSk: figure(castaway, { at: [-110, -420], scale: 0.92 }),
    guest: figure(courier, { at: [235, -420], scale: 0.9, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动鱼骨头给男人的头发',
      says: '梳出来两只虾，晚上加菜',
      area: [160, 110, { at: [-110, 40] }],
      takes: 'yugu',
    },
    { id: 2, tips: '拖动海带给男人的脖子', says: '领带有点咸', area: [150, 80, { at: [-110, -100] }], takes: 'haidai' },
    {
      id: 3,
      tips: '拖动螃蟹给男人的破衣服',
      says: '夹住破洞，别夹肉',
      area: [150, 130, { at: [-110, -210] }],
      takes: 'pangxie',
    },
    {
      id: 4,
      tips: '拖动乌龟壳到沙滩',
      says: '茶几摆好，它往左挪了挪',
      on: [80, -440],
      size: 140,
      was: 'icon:footprints',
      now: 'turtleShell',
      takes: 'guike',
    },
    {
      id: 5,
      tips: '拖动椰子壳到乌龟壳',
      says: '客人喝椰汁还是喝海水',
      on: [80, -350],
      size: 90,
      now: 'icon:coconut',
      takes: 'yeke',
      hidden,
      front: true,
    },
    {
      id: 6,
      tips: '拖动大叶子到门口的沙子',
      says: '门垫，进门擦擦沙子',
      on: [290, -330],
      size: 130,
      was: 'soil',
      now: 'icon:herb',
      takes: 'yezi',
    },
    {
      id: 7,
      tips: '拖动海星到门上的钉子',
      says: '贴个福，过年就没撕过',
      at: [285, 30],
      size: 90,
      was: 'nail',
      now: 'icon:star',
      takes: 'haixing',
    },
    {
      id: 8,
      tips: '拖动海螺到木桩',
      says: '电话也有了，就是光有浪声',
      on: [-300, -330],
      size: 90,
      now: 'icon:spiral-shell',
      takes: 'beike',
    },
    { id: 9, tips: '最后拖动钥匙到门', area: DOOR, takes: 'yaoshi' },
  ],
});
