// The cat writes that he comes for dinner, and the mice make their home a dog's. He is glad: he is afraid of mice.

import { dot, line, path, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { DOOR, doorScene } from './doorCheck.scene.ts';

const hidden = true;
/** A hole in the skirting board, with a door of its own. */
const hole = (isOpen: boolean) =>
  drawing(
    () =>
      path('M0 340 V150 A115 150 0 0 1 230 150 V340 Z', '#7a5238') +
      path('M16 340 V154 A99 134 0 0 1 214 154 V340 Z', isOpen ? '#2c2440' : '#c98d55') +
      (isOpen
        ? dot(70, 90, 4, '#fff3c8') + dot(150, 130, 3, '#fff3c8')
        : line('80,36 80,336', '#a9713f', 5) + line('150,36 150,336', '#a9713f', 5) + dot(190, 210, 10, '#ffd76a')),
    () => ({ x: 0, y: 0, width: 230, height: 340 }),
  );
const sign = drawing(
  () => rect(0, 0, 190, 84, '#a9713f', 10) + rect(8, 8, 174, 68, '#ffe9c0', 8),
  () => ({ x: 0, y: 0, width: 190, height: 84 }),
);

const disguise = { icon: 'dog-face', at: 'face', size: 235, z: 99, hidden } as const;
const father = animal('mouse', {
  mood: 'scared',
  slots: { after_1: disguise },
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    at_1: 'idle',
    at_win: 'still',
    at_win3: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'faint', mood: 'dizzy' },
  },
});
const mother = animal('mouse', {
  mood: 'worried',
  slots: { after_2: disguise },
  acts: { at_2: 'idle', at_lose: 'shake' },
});
const child = animal('mouse', {
  mood: 'happy',
  slots: { after_3: disguise },
  acts: { animation: 'hop', at_3: 'idle', at_win3: 'jump' },
});
const cat = animal('cat', {
  mood: 'happy',
  slots: { dangao: { icon: 'birthday-cake', at: 'handLeft', size: 130 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'wave', mood: 'joy' },
    at_win2: { motion: 'talk', mood: 'happy' },
    at_win4: { motion: 'faint', mood: 'dizzy', hides: ['dangao'] },
    at_lose: { motion: 'scared', mood: 'scared', hides: ['dangao'] },
  },
});

export default doorScene({
  id: 31142,
  name: '贵客临门',
  title: '把老鼠洞变成狗窝再开门',
  levelType: '动脑',
  view: { at: [-20, -200], width: 750 },
  bubbles: {
    talk1: { at: [-245, -80], voice: 'man' },
    talk2: { at: [225, 50], tail: 'right', voice: 'man', mood: 'happy' },
    talk3: { at: [65, -170], tail: 'right', voice: 'girl' },
    talk4: { at: [-90, -90], voice: 'woman' },
  },
  lines: {
    start: ['talk1', '猫来信了，今晚来咱家吃饭'],
    start2: ['talk4', '他没说吃什么，快扮成狗'],
    not_12: ['talk4', '先别开，老鼠味太重了'],
    win: ['talk2', '晚上好，我带了蛋糕'],
    win2: ['talk2', '有狗我就放心了，我怕老鼠'],
    win3: ['talk3', '汪，汪，吱'],
    win4: ['talk1', '孩子他妈，他晕过去了'],
    lose: ['talk2', '妈呀，老鼠'],
    lose2: ['talk1', '他跑什么，该跑的是我'],
  },
  tray: { what: 'icon:bone', count: 12, size: 96 },
  room: {
    wall: picture(backdrop('room'), { tint: '#f6dfb8' }),
    men: group({
      new_12: picture(hole(true), { at: [275, -98], size: 215, hidden }),
      old_12: picture(hole(false), { at: [275, -98], size: 215 }),
    }),
    pai: picture(sign, { at: [-110, 330], size: 210 }),
    old_9: words('老鼠之家', { letters: 38 }, { at: [-110, 330] }),
    new_9: words('内有恶犬', { letters: 38, color: '#c0392b' }, { at: [-110, 330], hidden }),
    jia: picture('wallShelf', { at: [-60, 110], size: 330 }),
    kuang: picture('pictureFrame', { at: [-295, 250], size: 165 }),
  },
  scene: {
    baba: figure(father, { at: [-245, -420], scale: 0.62 }),
    mama: figure(mother, { at: [-90, -420], scale: 0.6 }),
    haizi: figure(child, { at: [65, -420], scale: 0.45 }),
    guest: figure(cat, { at: [230, -420], scale: 0.95, hidden }),
  },
  steps: [
    { id: 1, tips: '拖动骨头给老鼠爸爸', says: '汪，我叫得像不像', area: [130, 180, { at: [-245, -270] }] },
    { id: 2, tips: '拖动骨头给老鼠妈妈', says: ['talk4', '汪，今晚谁洗碗'], area: [130, 180, { at: [-90, -270] }] },
    { id: 3, tips: '拖动骨头给小老鼠', says: ['talk3', '妈妈，我是什么品种'], area: [110, 150, { at: [65, -330] }] },
    {
      id: 4,
      tips: '拖动骨头到奶酪',
      says: '奶酪收了，狗不看这个',
      on: [-180, 125],
      size: 110,
      was: 'icon:cheese-wedge',
      now: 'icon:meat-on-bone',
    },
    {
      id: 5,
      tips: '拖动骨头到闹钟',
      says: ['talk4', '闹钟改成狗叫，六点汪三声'],
      on: [-60, 125],
      size: 100,
      was: 'icon:alarm-clock',
      now: 'icon:megaphone',
    },
    {
      id: 6,
      tips: '拖动骨头到火柴盒',
      says: '火柴盒床换成狗窝，睡着硌',
      on: [60, 125],
      size: 110,
      was: drawProp('drawer'),
      now: 'icon:basket',
    },
    {
      id: 7,
      tips: '拖动骨头到全家福',
      says: ['talk4', '全家福换一张，反正都有毛'],
      at: [-295, 250],
      size: 95,
      was: 'icon:mouse-face',
      now: 'icon:poodle',
    },
    {
      id: 8,
      tips: '拖动骨头到捕鼠夹',
      says: '捕鼠夹夹根骨头，狗喜欢',
      on: [160, -455],
      size: 110,
      was: 'icon:mouse-trap',
      gets: 'icon:bone',
    },
    { id: 9, tips: '拖动骨头到门牌', says: ['talk4', '恶犬，写的就是我'], area: [210, 90, { at: [-110, 330] }] },
    {
      id: 10,
      tips: '拖动骨头到花生',
      says: '花生换成飞盘，谁去捡',
      on: [-320, -455],
      size: 90,
      was: 'icon:peanuts',
      now: 'icon:flying-disc',
    },
    {
      id: 11,
      tips: '拖动骨头到柱子',
      says: ['talk4', '立个电线杆，狗都爱来'],
      on: [110, -215],
      size: 200,
      was: 'icon:candle',
      now: ['streetLamp', 260],
    },
    { id: 12, tips: '最后拖动骨头到门', area: DOOR },
  ],
});
