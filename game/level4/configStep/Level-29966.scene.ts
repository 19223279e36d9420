// Somebody knocks at a hut in the forest, and she puts a moustache on whatever could be one of eight strong men. It's a woodpecker, on a house call.

import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const beard = drawProp('moustache');
/** With room for a thumb. */
const onTray = drawing(beard.svg, () => {
  const { x, y, width, height } = beard.box();
  return { x, y: y - 30, width, height: height + 60 };
});
const lady = person('woman', {
  hair: 'bob',
  color: 'green',
  mood: 'scared',
  slots: { after_8: { look: 'moustache', color: 'black', hidden } },
  acts: {
    at_8: { motion: 'handsOnHips', mood: 'angry' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'shake', mood: 'scared' },
  },
});
const pecker = animal('bird', {
  color: 'red',
  mood: 'happy',
  slots: { bao: { icon: 'briefcase', at: 'handLeft', size: 110 }, ting: { look: 'glasses' } },
  acts: {
    at_come: 'hop',
    at_win: { motion: 'wave', mood: 'joy' },
    at_win3: { motion: 'point', mood: 'neutral' },
    at_win4: { motion: 'eat', mood: 'joy' },
  },
});

export default doorScene({
  id: 29966,
  name: '门外是谁',
  title: '贴胡子，装出八个大汉再开门',
  levelType: '搞笑',
  view: { at: [-20, -80], width: 750 },
  bubbles: {
    talk1: { at: [-80, 75], voice: 'woman', mood: 'scared' },
    talk2: { at: [225, -50], tail: 'right', voice: 'boy', mood: 'happy' },
  },
  lines: {
    start: ['talk2', '咚咚咚，有人吗'],
    start2: ['talk1', '大半夜的，得装成屋里全是男的'],
    not_9: ['talk1', '先别开，大汉还没到齐'],
    win: ['talk2', '听说八哥住这，自家亲戚呀'],
    win2: ['talk1', '你是，啄木鸟'],
    win3: ['talk2', '出诊的，你家门里有虫'],
    win4: ['talk2', '诊费不用了，我吃饱了'],
    lose: ['talk2', '就你一个呀，那我慢慢敲'],
  },
  tray: { what: onTray, count: 9, size: 100 },
  room: {
    hut: picture(backdrop('room', 'night'), { tint: '#ffe2bd' }),
    men: door(9),
    jia: picture('wallShelf', { at: [-30, 160], size: 330 }),
  },
  scene: {
    mainSk: figure(lady, { at: [-80, -420], scale: 0.92 }),
    guest: figure(pecker, { at: [230, -420], scale: 0.7, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动胡子给冰箱',
      says: '这是大哥，又高又冷',
      on: [-295, -250],
      size: 260,
      was: 'fridge',
      gets: [beard, 90],
    },
    {
      id: 2,
      tips: '拖动胡子给玩具熊',
      says: '二哥毛多，爱抱人',
      on: [-150, 175],
      size: 110,
      was: 'icon:teddy-bear',
      gets: [beard, 60],
    },
    {
      id: 3,
      tips: '拖动胡子给台灯',
      says: '三哥一生气就发光',
      on: [-30, 175],
      size: 110,
      was: 'lamp',
      gets: [beard, 60],
    },
    {
      id: 4,
      tips: '拖动胡子给仙人掌',
      says: '四哥惹不起，谁碰扎谁',
      on: [85, 175],
      size: 110,
      was: 'icon:cactus',
      gets: [beard, 60],
    },
    {
      id: 5,
      tips: '拖动胡子给闹钟',
      says: '五哥脾气爆，到点就吼',
      on: [85, -240],
      size: 120,
      was: 'icon:alarm-clock',
      gets: [beard, 64],
    },
    {
      id: 6,
      tips: '拖动胡子给南瓜',
      says: '六哥没头发，脸还圆',
      on: [-270, -455],
      size: 130,
      was: 'icon:jack-o-lantern',
      gets: [beard, 70],
    },
    {
      id: 7,
      tips: '拖动胡子给拳击手套',
      says: '七哥练拳的，就是不开口',
      on: [70, -455],
      size: 120,
      was: 'boxingGlove',
      gets: [beard, 64],
    },
    { id: 8, tips: '拖动胡子给女孩自己', says: '还差一个，我就是八哥', area: [160, 200, { at: [-80, -40] }] },
    { id: 9, tips: '最后拖动胡子到门', area: DOOR },
  ],
});
