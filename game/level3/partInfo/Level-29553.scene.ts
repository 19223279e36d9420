// He rides up the steepest hill in town on a shared bicycle, with help
// from everybody. At the top he reads where it has to be returned.

import { line, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, openable, partInfoScene, touched } from './partInfo.scene.ts';

const FLOOR = -650;
const hidden = true;
const DOOR = { stands: [160, FLOOR], scale: 0.38 } as const;
const START = [-130, -185] as const;

/** The hill looks the same again after 400 units to the right and 208 up: so the road can run on for ever. */
const road = (asphalt: '#9d94a8' | '#4a4458', paint: '#ffffff' | '#ffd76a') =>
  picture(
    drawing(
      () =>
        shape('-400,208,0 800,-416,0 800,790,0 -400,790,0', '#8fce5c') +
        line('-400,226 800,-398', asphalt, 56, 'stroke-linecap="butt"') +
        repeat(12, i =>
          line(
            [-375, -330].map(x => [x + i * 100, 18 - (x + i * 100) * 0.52]),
            paint,
            7,
          ),
        ) +
        repeat(6, i => {
          const [x, y] = [-340 + i * 200, 300 - i * 104 + (i % 2) * 70];
          return line(`${x - 12},${y - 22} ${x},${y} ${x + 12},${y - 22}`, '#7ab54c', 6);
        }),
      () => ({ x: -400, y: -430, width: 1200, height: 1220 }),
    ),
    { at: [200, -240] },
  );

const riding = {
  pose: 'ride',
  wears: 'tshirt',
  color: 'white',
} as const;
const rider = person('man', {
  ...riding,
  mood: 'worried',
  slots: {
    coat: { wear: 'hoodie', color: 'red' },
    sweat: { look: 'sweat' },
    helmet: { icon: 'draw:helmet', at: 'head', size: 130, dy: 52, hidden },
    bird: { icon: 'bird', at: 'head', size: 120, dy: -70, hidden },
    chocolate: { icon: 'chocolate-bar', at: 'handRight', size: 100, hidden },
    phone: { icon: 'draw:phone', at: 'handRight', size: 110, hidden },
    rice: { icon: 'draw:rice', at: 'handRight', size: 100, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    while: { motion: 'idle', mood: 'joy' },
    while_3: { motion: 'idle', mood: 'love', shows: ['chocolate'] },
    while_4: { motion: 'phone', mood: 'sad', shows: ['phone'] },
    while_7: { motion: 'idle', mood: 'joy', shows: ['rice'] },
    while_10: { motion: 'shake', mood: 'shocked' },
    at_lose: { motion: 'shake', mood: 'cry' },
  },
});
const atTop = person('man', {
  ...riding,
  mood: 'joy',
  slots: {
    helmet: { icon: 'draw:helmet', at: 'head', size: 130, dy: 52 },
    bird: { icon: 'bird', at: 'head', size: 120, dy: -70 },
  },
  acts: { animation: { motion: 'idle', mood: 'joy' }, at_win2: { motion: 'idle', mood: 'shocked' } },
});
const dog = animal('dog', { mood: 'joy', acts: { animation: 'walk', at_win3: 'jump' } });
const flies = component('NodeAnimation', { size: 12, seconds: 1.6 });

export default partInfoScene({
  id: 29553,
  name: '骑上最高坡',
  title: '帮他骑上最高坡',
  levelType: '动脑',
  bar: '坡度：',
  view: { at: [0, -40], width: 750 },
  teller: 'boy',
  messageAt: [0, -570],
  bubbles: {
    talk1: { at: [0, 0], who: 'mainSk' },
    talk2: { at: [-90, 75], who: 'riderSk' },
  },
  lines: {
    start: ['talk1', '扫了辆共享单车，今天要上坡顶'],
    lose: ['talk1', '完了，押金也炸了'],
    win: ['talk2', '终于到顶了，还车'],
    win2: ['talk2', '还车点在坡底，刚才路过了'],
    win3: ['', '汪，下坡该我坐车了'],
    warn_pumpBox: ['talk1', '轮胎都鼓成球了，别再打气'],
    else: ['talk1', '腿还抖着呢，快帮帮我'],
    mine: ['talk1', '先给我，它又不蹬车'],
  },
  vain: {
    pumpBox: 'warn_pumpBox',
    mainNode: {
      dogBox: ['talk1', '别坐我身上，我都蹬不动了'],
      electricalMachineryBox: ['talk1', '我背不动它，车还行'],
    },
    dogBox: { foodBox: 'mine', chocolateBox: 'mine' },
    electricalMachineryBox: ['talk1', '马达装后轮，前轮管拐弯'],
    before_2: { dogBox: ['talk1', '小狗就爱跑前头'] },
    sun: ['talk1', '晒得我直冒油'],
    brought: ['talk1', '再近点，我腾不出手接'],
    else: 'else',
  },
  steps: [
    { id: 1, tips: '下滑红外套', says: ['talk1', '脱了外套，轻了二两'] },
    { id: 2, tips: '拖动小狗到自行车前面', says: ['talk1', '小狗在前面拉，它认识路'] },
    { id: 3, tips: '上滑背包，|拖动巧克力给男人', says: ['talk1', '巧克力下肚，腿听话了'] },
    { id: 4, tips: '上滑裤子口袋，|拖动手机给男人', says: ['talk1', '喂，修路队吗，给我铺条新的'] },
    { id: 5, tips: '拖动小鸟给男人', says: ['talk1', '小鸟拽着我，能少蹬两脚'] },
    { id: 6, tips: '双击房门，|拖动马达到后轮', says: ['talk1', '装个马达，腿可以下班了'] },
    { id: 7, tips: '双击房门，|拖动米饭给男人', says: ['talk1', '一碗饭，够蹬半个坡'] },
    { id: 8, tips: '拖动头盔给男人', says: ['talk1', '刚过去个牌子，光顾着戴头盔了'] },
    { id: 9, tips: '右滑云朵', says: ['talk1', '云来了，太阳先下班'] },
    {
      id: 10,
      takes: 'pumpBox',
      onto: 'electricalMachineryNode',
      works: 'dab',
      says: ['talk1', '嘭，轮胎吃太饱了'],
      errorTips: '您已操作失误，不能拖动打气筒给自行车',
    },
  ],
  game: {
    sky: picture(backdrop('park', 'sunless')),
    sun: picture('icon:sun', {
      at: [150, 285],
      size: 130,
      has: [component('NodeAnimation', { motion: 'beat', size: 6 })],
    }),
    roadNode: group({
      rawRoad: road('#9d94a8', '#ffffff'),
      newRoad: group({ asphalt: road('#4a4458', '#ffd76a') }, { hidden }),
    }),
    while_8: picture(drawProp('sign', { plain: 1 }), { at: [70, -175], size: 110, hidden }),
    house: picture('farmhouse', { stands: [228, FLOOR], size: 270 }),
    house2: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden }),
    house3: picture('door', { ...DOOR, hidden }),
    winNode: group(
      {
        top: picture(backdrop('park')),
        post: picture(drawProp('sign', { plain: 1 }), { stands: [235, -330], size: 230 }),
        text: words('还车点\n坡底', { letters: 40, align: 'center' }, { at: [235, -168] }),
        bicycle: picture('icon:bicycle', { at: [-90, -282], size: 395, scale: [-1, 1] }),
        motor: picture('engine', { at: [-172, -298], size: 84 }),
        riderSk: figure(atTop, { at: [-145, -299], scale: 0.72 }),
        dogSk2: figure(dog, { at: [110, -440], scale: 0.5 }),
      },
      { hidden },
    ),
  },
  boxes: {
    cloudBox: touched(drawProp('cloud', { dark: 1 }), { at: [-130, 285], size: 170 }),
    riderNode: group(
      {
        bike: picture('icon:bicycle', { at: [-8, 98], size: 340, scale: [-1, 1], angle: 26 }),
        after_2: figure(dog, { at: [185, 70], scale: 0.34, hidden }),
        after_6: picture('engine', { at: [-72, 30], size: 84, angle: 26, hidden }),
        mainSk: figure(rider, { at: [-60, 59], scale: 0.62, angle: 16 }),
        qi: picture('puff', { at: [75, 235], size: 80, hidden }),
        bang: group({ name: picture('explosion', { at: [-70, 20], size: 150 }) }, { name: 'while_10', hidden }),
        mainNode: area([260, 340], { at: [-40, 180] }),
        dogNode: area([170, 220], { at: [185, 120] }),
        electricalMachineryNode: area([170, 150], { at: [-90, 40] }),
        clothBox: touched([125, 100], { at: [-85, 200] }),
        pocketBox: touched([110, 80], { at: [-25, 112] }),
        phoneBox: carried('phone', { at: [25, 110], size: 60, reach: [80, 100], hidden }),
      },
      { at: START },
    ),
    birdBox: carried('icon:bird', { at: [-315, 235], size: 100, has: [flies] }),
    dogBox: carried(
      undefined,
      { at: [-305, -575], size: [110, 150] },
      { dogSk: figure(dog, { at: [0, -75], scale: 0.38 }) },
    ),
    ...openable('backpack', 'icon:backpack', { stands: [-180, FLOOR], size: 105 }),
    chocolateBox: carried('icon:chocolate-bar', { at: [-180, -505], size: 90, hidden }),
    pumpBox: carried('bicyclePump', { at: [-70, -590], size: 70, reach: [90, 130] }),
    hatBox: carried('helmet', { stands: [45, FLOOR], size: 100 }),
    doorBox: touched('door', DOOR),
    foodBox: carried('rice', { at: [160, -618], size: 64, reach: [90, 74], hidden }),
    electricalMachineryBox: carried('engine', { at: [160, -545], size: 64, reach: [90, 74], hidden }),
  },
});
