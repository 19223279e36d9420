// A guard has eaten the most expensive burger in the world out of its glass case, and builds another one of what lies about. The director bites into it: last month's was his own work.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const CASE = -215;
const plinth = drawing(
  () => rect(0, 0, 230, 26, '#e3dccf', 6) + rect(18, 24, 194, 190, '#f3eee4') + rect(150, 24, 62, 190, '#ded6c6'),
  () => ({ x: 0, y: 0, width: 230, height: 214 }),
);
const glass = drawing(
  () =>
    rect(0, 0, 220, 330, '#d8f0ff', 8, 'opacity=".28"') +
    rect(3, 3, 214, 324, 'none', 8, 'stroke="#9fc4dd" stroke-width="6"') +
    rect(22, 24, 14, 200, '#ffffff', 7, 'opacity=".6"'),
  () => ({ x: 0, y: 0, width: 220, height: 330 }),
);
/** A slice of whatever it is, seen from the side. */
const slice = (colour: string, high: number, round = high / 2) =>
  drawing(
    () =>
      rect(0, 0, 170, high, colour, round) + rect(10, 4, 150, Math.max(5, high * 0.2), '#ffffff', 5, 'opacity=".3"'),
    () => ({ x: 0, y: 0, width: 170, height: high }),
  );

const guard = person('policeman', {
  mood: 'scared',
  slots: { before_8: { icon: 'draw:lipPrint', at: 'face', size: 60, dy: 34 } },
  acts: {
    at_win2: { motion: 'no', mood: 'scared' },
    at_win4: { motion: 'think', mood: 'disgusted' },
    at_lose: { motion: 'bow', mood: 'cry' },
  },
});
const director = person('boss', {
  color: 'wine',
  hair: 'balding',
  slots: { glasses: { look: 'glasses' }, han: { icon: 'hamburger', at: 'handLeft', size: 110, hidden } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'eat', mood: 'love', shows: ['han'] },
    at_win3: { motion: 'talk', mood: 'smug', shows: ['han'] },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});

export default doorScene({
  id: 29583,
  name: '谁偷了汉堡',
  title: '再拼一个千万汉堡，然后开门',
  levelType: '搞笑',
  view: { at: [-20, -60], width: 750 },
  bubbles: {
    talk1: { at: [10, 70], voice: 'man' },
    talk2: { at: [235, 75], tail: 'right', voice: 'man', mood: 'smug' },
  },
  lines: {
    start: ['talk1', '值夜班太饿，我把展品吃了'],
    start2: ['talk1', '馆长来了，快拼一个新的'],
    not_9: ['talk1', '先别开，这还不像个汉堡'],
    win: ['talk2', '千万汉堡，还是这么新鲜'],
    win2: ['talk1', '馆长，别咬'],
    win3: ['talk2', '比上个月我捏的那个香'],
    win4: ['talk1', '怪不得一股橡皮泥味'],
    lose: ['talk2', '一千万，你就吃出个嗝'],
  },
  tray: {
    haimian: ['icon:sponge', '海绵'],
    luntai: ['tyre', '轮胎'],
    mabu: ['handkerchief', '抹布'],
    yezi: ['plant', '盆栽'],
    kouhong: ['lipstick', '口红'],
    caomao: ['icon:womans-hat', '草帽'],
    guazi: ['seeds', '瓜子'],
    zhijin: ['icon:roll-of-paper', '纸巾'],
    yaoshi: ['icon:key', '钥匙'],
  },
  room: {
    hall: picture(backdrop('room'), { tint: '#eef0f6' }),
    hua1: picture('icon:framed-picture', { at: [-30, 290], size: 130 }),
    hua2: picture('pictureFrame', { at: [125, 290], size: 120 }),
    men: door(9),
    tai: picture(plinth, { at: [CASE, -340], size: 240 }),
    pai: words('千万汉堡 请勿食用', { letters: 22 }, { at: [CASE - 10, -330] }),
    pan: picture('plate', { at: [CASE, -212], size: 190 }),
  },
  scene: {
    han: group({
      new_1: picture(slice('#ffd76a', 44, 12), { at: [CASE, 0], size: 150, hidden }),
      new_2: picture(slice('#3a3a44', 36, 14), { at: [CASE, 0], size: 165, hidden }),
      new_3: picture(slice('#f7a8c4', 18, 4), { at: [CASE, 0], size: 170, hidden }),
      new_4: picture(slice('#5fc06c', 22, 11), { at: [CASE, 0], size: 180, hidden }),
      new_5: picture(slice('#e0344a', 16, 8), { at: [CASE, 0], size: 150, hidden }),
      new_6: picture('icon:womans-hat', { at: [CASE, 0], size: 170, hidden }),
      new_7: picture('seeds', { at: [CASE, 0], size: 90, hidden }),
    }),
    boli: picture(glass, { at: [CASE, -60], size: [215, 330] }),
    mainSk: figure(guard, { at: [10, -420], scale: 0.9 }),
    guest: figure(director, { at: [235, -420], scale: 0.92, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动海绵到玻璃柜',
      says: '面包松软，还能刷锅',
      area: [230, 340, { at: [CASE, -60] }],
      takes: 'haimian',
    },
    {
      id: 2,
      tips: '拖动轮胎到玻璃柜',
      says: '牛肉饼，三分熟七分胶',
      area: [230, 340, { at: [CASE, -60] }],
      takes: 'luntai',
    },
    {
      id: 3,
      tips: '拖动抹布到玻璃柜',
      says: '芝士片，擦过桌子的',
      area: [230, 340, { at: [CASE, -60] }],
      takes: 'mabu',
    },
    {
      id: 4,
      tips: '拖动盆栽到玻璃柜',
      says: '生菜，前台小王养了两年',
      area: [230, 340, { at: [CASE, -60] }],
      takes: 'yezi',
    },
    {
      id: 5,
      tips: '拖动口红到玻璃柜',
      says: '番茄酱，显气色',
      area: [230, 340, { at: [CASE, -60] }],
      takes: 'kouhong',
    },
    {
      id: 6,
      tips: '拖动草帽到玻璃柜',
      says: '面包盖，进口的，带蝴蝶结',
      area: [230, 340, { at: [CASE, -60] }],
      takes: 'caomao',
    },
    {
      id: 7,
      tips: '拖动瓜子到玻璃柜',
      says: '芝麻撒了，颗粒比较大',
      area: [230, 340, { at: [CASE, -60] }],
      takes: 'guazi',
    },
    {
      id: 8,
      tips: '拖动纸巾给保安的嘴',
      says: '嘴擦干净，证据没了',
      area: [150, 170, { at: [10, -20] }],
      takes: 'zhijin',
    },
    { id: 9, tips: '最后拖动钥匙到门', area: DOOR, takes: 'yaoshi' },
  ],
});
