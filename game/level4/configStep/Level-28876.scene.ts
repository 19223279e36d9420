// Rain on the night when the ghosts' gate opens, and all that they own is of paper. Somebody asks for shelter and wants to pay with real money, which nobody takes.

import { person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const umbrella = 'icon:umbrella-on-ground';

const lady = person('ghost', {
  mood: 'worried',
  slots: { after_10: { icon: 'umbrella', at: 'handLeft', size: 150, grip: [0.5, 0.95], hidden } },
  acts: {
    animation: 'float',
    at_win: { motion: 'float', mood: 'shocked' },
    at_win2: { motion: 'no', mood: 'shy' },
    at_win3: { motion: 'float', mood: 'happy' },
    at_lose: { motion: 'float', mood: 'cry' },
  },
});
const hopper = person('undead', {
  slots: {
    hat: { look: 'officialHat' },
    talisman: { look: 'talisman' },
    after_9: { icon: 'umbrella', at: 'handRight', size: 140, grip: [0.5, 0.95], hidden },
  },
  acts: { at_9: { motion: 'still', mood: 'asleep' }, at_lose: 'hop' },
});
const walker = person('clerk', {
  mood: 'cold',
  slots: { shi: { look: 'wet' }, qian: { icon: 'draw:banknotes', at: 'handLeft', size: 90, hidden } },
  acts: {
    at_come: { motion: 'run', mood: 'cold' },
    at_win: { motion: 'give', mood: 'happy', shows: ['qian'] },
    at_win4: { motion: 'talk', mood: 'neutral' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});
const rain = (x: number, y: number) =>
  picture('rain', { at: [x, y], size: 230, opacity: 130, has: [component('NodeAnimation', { size: 16, seconds: 1 })] });

export default doorScene({
  id: 28876,
  name: '雨夜鬼门开',
  title: '给纸东西打好伞再开鬼门',
  levelType: '动脑',
  view: { at: [-20, -90], width: 750 },
  bubbles: {
    talk1: { at: [-85, 55], voice: 'ghost' },
    talk2: { at: [235, 85], tail: 'right', voice: 'man' },
    talk3: { at: [75, 35], tail: 'right', voice: 'zombie' },
  },
  lines: {
    start: ['talk1', '鬼门一年开一回，偏偏下雨'],
    start2: ['talk1', '我全部家当都是纸糊的呀'],
    not_11: ['talk1', '先别开，还有东西在淋雨'],
    win: ['talk2', '老板，躲个雨行吗，我付钱'],
    win2: ['talk1', '这是真钱呀，花不出去的'],
    win3: ['talk1', '那你讲个鬼故事抵吧'],
    win4: ['talk2', '从前有个人，出门没带伞'],
    lose: ['talk2', '门口这摊纸浆是谁家的'],
  },
  tray: { what: 'icon:closed-umbrella', count: 11, size: 100 },
  room: {
    street: picture(backdrop('ancientStreet', 'creepy')),
    men: door(11, 'palaceGate'),
    yu: group({ a: rain(-250, 270), b: rain(-40, 300), c: rain(130, 250), d: rain(-150, 90) }),
  },
  scene: {
    jiangshi: figure(hopper, { at: [75, -400], scale: 0.74 }),
    mainSk: figure(lady, { at: [-85, -400], scale: 0.86 }),
    guest: figure(walker, { at: [235, -420], scale: 0.9, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动伞到纸马',
      says: '纸马淋湿了，越跑越稀',
      on: [-300, -230],
      size: 130,
      was: 'icon:carousel-horse',
      gets: umbrella,
    },
    {
      id: 2,
      tips: '拖动伞到纸车',
      says: '纸车不怕堵，就怕洗',
      on: [-300, -445],
      size: 140,
      was: 'icon:automobile',
      gets: umbrella,
    },
    {
      id: 3,
      tips: '拖动伞到纸别墅',
      says: '别墅八百平，一滴水就塌',
      on: [-285, -60],
      size: 150,
      was: 'icon:house-with-garden',
      gets: umbrella,
    },
    {
      id: 4,
      tips: '拖动伞到纸飞机',
      says: '私人飞机，孙子折的',
      at: [-110, 260],
      size: 110,
      was: 'icon:airplane',
      gets: [umbrella, 70],
    },
    {
      id: 5,
      tips: '拖动伞到纸钱',
      says: '一亿一张，湿了就找不开',
      on: [-180, -455],
      size: 100,
      was: 'paperMoney',
      gets: umbrella,
    },
    {
      id: 6,
      tips: '拖动伞到纸灯笼',
      says: '灯灭了不行，我怕黑',
      at: [30, 290],
      size: 110,
      was: 'icon:red-paper-lantern',
      gets: [umbrella, 70],
    },
    {
      id: 7,
      tips: '拖动伞到纸丫鬟',
      says: '丫鬟是纸人，哭都不敢哭',
      on: [-5, -455],
      size: 110,
      was: 'ragDoll',
      gets: umbrella,
    },
    {
      id: 8,
      tips: '拖动伞到纸手机',
      says: '手机防水，因为它没电',
      on: [160, -455],
      size: 90,
      was: 'icon:mobile-phone',
      gets: umbrella,
    },
    {
      id: 9,
      tips: '拖动伞给脑门贴符的官',
      says: ['talk3', '谢谢，符一湿我就得蹦'],
      area: [120, 230, { at: [75, -200] }],
    },
    { id: 10, tips: '拖动伞给女鬼', says: '裙子也是纸的，可不能起皱', area: [140, 240, { at: [-85, -150] }] },
    { id: 11, tips: '最后拖动伞到鬼门', area: DOOR },
  ],
});
