// The fridge is dead, and ten ice creams have to be eaten before they melt. The television works, though, and so does the lamp.

import { drawProp } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { behindWindow, household, openFrame } from './household.scene.ts';
import { touched, trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-330, -625];
const WINDOW = { at: [-95, 165], size: 190 } as const;
const TELLY = { at: [130, 160], size: 200 } as const;
const DOOR = { stands: [-300, -250], size: 130 } as const;
const CUPBOARD = { stands: [300, FRONT], size: 150 } as const;

const family = household({ icon: 'draw:popsicle' }, 'eat', {
  ...{ father: 1, aunt: 2, baby: 3, mother: 4, brother: 5, mouse: 6, shrimp: 7, master: 8, shark: 9, hero: 10 },
});

export default trayScene({
  id: 30639,
  name: '一屋子张嘴等',
  title: '冰箱停电，分完十根冰棍',
  levelType: '搞笑',
  view: { at: [0, -120], width: 750 },
  bubbles: {
    talk1: { at: [-20, -20], who: 'fatherSk' },
    talk4: { at: [-150, -20], who: 'motherSk' },
  },
  lines: {
    win: ['talk4', '不对呀，停电了灯咋亮着'],
    win2: ['talk1', '插头是我拔的，手机要充电'],
    win3: ['talk4', '行，冻着的二十斤肉也归你'],
    not_8: ['talk4', '黑着的电视里，有人喊饿'],
    not_6: ['talk4', '柜子里有响动，像在磨牙'],
    not_5: ['talk4', '门后有人咽口水'],
    not_9: ['talk4', '窗外好像有个鱼鳍'],
  },
  vain: {
    fridge: { brought: ['talk4', '别放回去，冰箱比外面还热'], else: ['talk4', '停电了，冰箱比外面还热'] },
    tvBox: 'not_8',
    carbinetBox: 'not_6',
    doorBox: 'not_5',
    windowBox: 'not_9',
    brought: ['talk4', '一人一根，看看谁还没吃上'],
  },
  tray: { what: 'popsicle', count: 10, size: 115, heap: [5, -610] },
  steps: [
    {
      id: 1,
      tips: '拖动冰棍给爸爸',
      area: [130, 200, { at: [-10, -150] }],
      who: 'fatherSk',
      says: '我牙不好，我含着不嚼',
    },
    {
      id: 2,
      tips: '拖动冰棍给大姨',
      area: [130, 200, { at: [130, -150] }],
      who: 'auntSk',
      says: '减肥呢，化了就没热量',
      voice: 'woman',
    },
    {
      id: 3,
      tips: '拖动冰棍给宝宝',
      area: [130, 160, { at: [-290, -540] }],
      who: 'babySk',
      says: '原来除了奶，还有这个',
      voice: 'baby',
    },
    {
      id: 4,
      tips: '拖动冰棍给妈妈',
      area: [130, 200, { at: [-150, -150] }],
      who: 'motherSk',
      says: '我先替你们尝尝坏没坏',
      voice: 'woman',
    },
    {
      id: 7,
      tips: '拖动冰棍给虾兵',
      area: [120, 200, { at: [-165, -470] }],
      who: 'shrimpSk',
      says: '刚从冰箱逃出来，又给我冰的',
    },
    {
      id: 10,
      tips: '拖动冰棍给红衣男孩',
      area: [110, 180, { at: [160, -500] }],
      who: 'heroSk',
      says: '我一张嘴，它先化了',
      voice: 'boy',
    },
    {
      id: 6,
      tips: '双击柜子，|拖动冰棍给老鼠',
      area: [140, 130, { at: [300, -550] }],
      who: 'mouseSk',
      says: '我要那根棍，正好磨牙',
      voice: 'girl',
    },
    {
      id: 8,
      tips: '双击电视，|拖动冰棍给电视里的师父',
      area: [190, 130, { at: TELLY.at }],
      who: 'masterSk',
      says: '电视都亮着，哪停电了',
      voice: 'oldMan',
    },
    {
      id: 5,
      tips: '左滑木门，|拖动冰棍给哥哥',
      area: [120, 190, { at: [-300, -130] }],
      who: 'brotherSk',
      says: '上个厕所，差点没我的份',
      voice: 'boy',
    },
    {
      id: 9,
      tips: '右滑窗户，|拖动冰棍给鲨鱼',
      area: [180, 170, { at: WINDOW.at }],
      who: 'sharkSk',
      says: '我嘴大，这个当瓜子',
      voice: 'monster',
    },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    fridge: picture('fridge', { stands: [300, -250], size: 150 }),
    lamp: picture('ceilingLamp', { at: [25, 335], size: 120 }),
    light: picture('glow', { at: [25, 300], size: 170 }),
    window2: group(
      {
        sky: picture(behindWindow('#8ed3f5'), { at: WINDOW.at, size: [165, 190] }),
        sharkSk: figure(family.shark, { at: [-95, 72], scale: 0.37 }),
        frame: picture(openFrame, { at: WINDOW.at, size: [172, 190] }),
      },
      { hidden: true },
    ),
    window1: picture('window', WINDOW),
    screen1: picture('television', TELLY),
    screen2: group(
      {
        telly: picture(drawProp('television', { on: 1, screen: '#ffe3b0' }), TELLY),
        inside: window(
          [184, 104],
          { masterSk: figure(family.master, { at: [0, -98], scale: 0.34 }) },
          { at: [130, 166] },
        ),
      },
      { hidden: true },
    ),
    door1: picture('door', DOOR),
    door2: group(
      {
        open: picture(drawProp('door', { open: 1 }), DOOR),
        brotherSk: figure(family.brother, { at: [-300, -250], scale: 0.48 }),
      },
      { hidden: true },
    ),
    motherSk: figure(family.mother, { at: [-150, BACK], scale: 0.6 }),
    fatherSk: figure(family.father, { at: [-10, BACK], scale: 0.62 }),
    auntSk: figure(family.aunt, { at: [130, BACK], scale: 0.6 }),
    babySk: figure(family.baby, { at: [-290, FRONT], scale: 0.6 }),
    shrimpSk: figure(family.shrimp, { at: [-165, FRONT], scale: 0.52 }),
    heroSk: figure(family.hero, { at: [160, FRONT], scale: 0.6 }),
    carbinet1: picture('cupboard', CUPBOARD),
    carbinet2: group(
      {
        open: picture(drawProp('cupboard', { open: 1, inside: [] }), CUPBOARD),
        mouseSk: figure(family.mouse, { at: [300, -610], scale: 0.32 }),
      },
      { hidden: true },
    ),
  },
  boxes: {
    windowBox: touched([190, 170], { at: WINDOW.at }),
    tvBox: touched([200, 130], { at: TELLY.at }),
    doorBox: touched([130, 230], { at: [-300, -130] }),
    carbinetBox: touched([150, 140], { at: [300, -550] }),
  },
});
