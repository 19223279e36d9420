// The village has a signal at last, and ten mouths say hello at once. All lines are busy: they are ringing up each other.

import { drawProp } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { behindWindow, household, openFrame } from './household.scene.ts';
import { touched, trayScene } from './partInfo.scene.ts';

const [BACK, FRONT] = [-345, -625];
const WINDOW = { at: [129, 107], size: [208, 180] } as const;
const DOOR = { stands: [-200, -150], size: 135 } as const;
const TELLY = { stands: [280, -330], size: 175 } as const;
const SCREEN = [280, -272] as const;
const CUPBOARD = { stands: [-300, -350], size: 140 } as const;
const GRASS = { stands: [290, FRONT], size: 170 } as const;

const family = household({ icon: 'mobile-phone', size: 84 }, 'phone', {
  ...{ baby: 1, mother: 2, father: 3, aunt: 4, shrimp: 5, brother: 6, shark: 7, master: 8, mouse: 9, hero: 10 },
});

export default trayScene({
  id: 30731,
  name: '十张嘴等着喂',
  title: '村里有信号了，发十部手机',
  levelType: '搞笑',
  view: { at: [0, -120], width: 750 },
  bubbles: {
    talk1: { at: [-40, -40], who: 'motherSk' },
    talk2: { at: [100, -40], who: 'fatherSk' },
  },
  lines: {
    win: ['', '您拨打的用户正在通话中'],
    win2: ['talk2', '咋全占线，大家都打给谁呢'],
    win3: ['talk1', '喂，我就站你旁边'],
    not_9: ['talk1', '草里有人小声说喂'],
    not_8: ['talk1', '黑着的电视里，有人说喂'],
    not_6: ['talk1', '屋里还有一个，没出来'],
    not_7: ['talk1', '窗户后面，有人牙疼'],
    not_1: ['talk1', '柜子里有人喊饿'],
  },
  vain: {
    grassNode: 'not_9',
    tvBox: 'not_8',
    doorBox: 'not_6',
    windowBox: 'not_7',
    carbinetBox: 'not_1',
  },
  tray: { what: 'icon:mobile-phone', count: 10, size: 110, heap: [10, -610] },
  steps: [
    {
      id: 3,
      tips: '拖动手机给爸爸',
      area: [130, 200, { at: [100, -170] }],
      who: 'fatherSk',
      says: '喂，大点声，我这儿人多',
    },
    {
      id: 2,
      tips: '拖动手机给妈妈',
      area: [130, 200, { at: [-40, -170] }],
      who: 'motherSk',
      says: '喂，吃了吗，吃的啥',
      voice: 'woman',
    },
    {
      id: 5,
      tips: '拖动手机给虾兵',
      area: [120, 200, { at: [-170, -470] }],
      who: 'shrimpSk',
      says: '喂，龙王吗，我想请个假',
    },
    {
      id: 10,
      tips: '拖动手机给红衣男孩',
      area: [110, 180, { at: [165, -500] }],
      who: 'heroSk',
      says: '喂，我没打架，是他先哭的',
      voice: 'boy',
    },
    {
      id: 4,
      tips: '拖动手机给大姨',
      area: [120, 200, { at: [-310, -470] }],
      who: 'auntSk',
      says: '喂，我就说一句，说来话长',
      voice: 'woman',
    },
    {
      id: 1,
      tips: '左滑柜子，|拖动手机给宝宝',
      area: [140, 130, { at: [-300, -280] }],
      who: 'babySk',
      says: '喂，奶到哪了',
      voice: 'baby',
    },
    {
      id: 6,
      tips: '左滑木门，|拖动手机给哥哥',
      area: [120, 190, { at: [-200, -35] }],
      who: 'brotherSk',
      says: '喂，作业发我看看',
      voice: 'boy',
    },
    {
      id: 7,
      tips: '左滑窗户，|拖动手机给鲨鱼',
      area: [170, 150, { at: WINDOW.at }],
      who: 'sharkSk',
      says: '喂，牙医吗，三百颗打折不',
      voice: 'monster',
    },
    {
      id: 8,
      tips: '双击电视，|拖动手机给电视里的师父',
      area: [170, 110, { at: SCREEN }],
      who: 'masterSk',
      says: '喂，徒儿，给为师换个台',
      voice: 'oldMan',
    },
    {
      id: 9,
      tips: '长按草丛，|拖动手机给老鼠',
      area: [150, 140, { at: [290, -550] }],
      who: 'mouseSk',
      says: '喂，猫在家吗，那我改天来',
      voice: 'girl',
    },
  ],
  game: {
    village: picture(backdrop('meadow')),
    house: picture(drawProp('farmhouse', { plain: 1 }), { stands: [0, -150], size: 640 }),
    mast: picture('icon:satellite-antenna', { at: [-60, 300], size: 120 }),
    window2: group(
      {
        room: picture(behindWindow('#453d73'), { at: WINDOW.at, size: [194, 180] }),
        sharkSk: figure(family.shark, { at: [129, -29], scale: 0.4 }),
        frame: picture(openFrame, WINDOW),
      },
      { hidden: true },
    ),
    window1: picture('window', WINDOW),
    door1: picture('door', DOOR),
    door2: group(
      {
        open: picture(drawProp('door', { open: 1 }), DOOR),
        brotherSk: figure(family.brother, { at: [-200, -150], scale: 0.46 }),
      },
      { hidden: true },
    ),
    carbinet1: picture('cupboard', CUPBOARD),
    carbinet2: group(
      {
        open: picture(drawProp('cupboard', { open: 1, inside: [] }), CUPBOARD),
        babySk: figure(family.baby, { at: [-300, -338], scale: 0.4 }),
      },
      { hidden: true },
    ),
    motherSk: figure(family.mother, { at: [-40, BACK], scale: 0.6 }),
    fatherSk: figure(family.father, { at: [100, BACK], scale: 0.62 }),
    screen1: picture('television', TELLY),
    screen2: group(
      {
        telly: picture(drawProp('television', { on: 1, screen: '#ffe3b0' }), TELLY),
        inside: window(
          [162, 92],
          { masterSk: figure(family.master, { at: [0, -87], scale: 0.3 }) },
          { at: [280, -267] },
        ),
      },
      { hidden: true },
    ),
    auntSk: figure(family.aunt, { at: [-310, FRONT], scale: 0.52 }),
    shrimpSk: figure(family.shrimp, { at: [-170, FRONT], scale: 0.52 }),
    heroSk: figure(family.hero, { at: [165, FRONT], scale: 0.6 }),
    view: group({ mouseSk: figure(family.mouse, { at: [290, FRONT], scale: 0.42 }) }, { hidden: true }),
    grass: picture('grass', GRASS),
  },
  boxes: {
    windowBox: touched([180, 150], { at: WINDOW.at }),
    tvBox: touched([180, 120], { at: SCREEN }),
    doorBox: touched([130, 190], { at: [-200, -35] }),
    carbinetBox: touched([140, 130], { at: [-300, -280] }),
    grassNode: touched([160, 140], { at: [290, -550] }),
  },
});
