// A consort stamps all that she has with "the emperor was here" before her rival comes to pay respects. The rival knows the seal: she has carved hers out of a radish, too.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, carried, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
/** A radish with a seal cut into its end. */
const radish = drawing(
  () =>
    shape('38,14 20,-14 30,-20 50,6', '#4fae5c') +
    shape('52,12 50,-22 64,-22 64,12', '#5fc06c') +
    shape('66,14 80,-16 92,-8 76,18', '#4fae5c') +
    shape('24,22 58,8 92,22 96,64 88,104 28,104 20,64', '#f2789a') +
    oval(40, 50, 8, 22, '#ffc4d4') +
    line('80,40 90,42', '#c94f75', 4) +
    line('76,72 88,72', '#c94f75', 4) +
    rect(26, 96, 64, 20, '#d8342c', 5),
  () => ({ x: 2, y: -24, width: 112, height: 142 }),
);
const seal = drawProp('sealPrint');

const consort = person('consort', {
  color: 'pink',
  mood: 'smug',
  slots: { after_12: { icon: 'draw:sealPrint', at: 'face', size: 46, dx: 34, dy: 30, hidden } },
  acts: {
    at_12: { motion: 'still', mood: 'kiss' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'sneak', mood: 'shy' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const rival = person('consort', {
  color: 'teal',
  hair: 'topknot',
  mood: 'smug',
  slots: { luobo: { icon: 'draw:stampSeal', at: 'handRight', size: 90, hidden } },
  acts: {
    at_come: { motion: 'walk', mood: 'smug' },
    at_win: { motion: 'lookAround', mood: 'shocked' },
    at_win3: { motion: 'give', mood: 'smug', shows: ['luobo'] },
    at_win4: { motion: 'sneak', mood: 'shy' },
    at_lose: { motion: 'laugh', mood: 'joy' },
  },
});

export default doorScene({
  id: 28760,
  name: '死对头来请安',
  title: '盖满御印再开门',
  levelType: '动脑',
  teller: 'man',
  messageAt: [0, -540],
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-80, 95], voice: 'woman' },
    talk2: { at: [230, 95], tail: 'right', voice: 'woman', mood: 'smug' },
  },
  lines: {
    start: ['talk2', '姐姐开门，皇上多久没来啦'],
    start2: ['talk1', '快盖章，让她以为皇上刚走'],
    not_13: ['talk1', '等等，还有东西皇上没碰过'],
    win: ['talk2', '皇上昨晚在姐姐这'],
    win2: ['talk1', '可不，蚊子都是他打的'],
    win3: ['talk2', '巧了，我的章也是萝卜刻的'],
    win4: ['', '两位娘娘，御膳房少了两根萝卜'],
    lose: ['talk2', '这屋里冷清得能养蘑菇'],
  },
  vain: { baoxiang: ['talk1', '箱底有双破靴子，点开看看'] },
  tray: { what: radish, count: 11, size: 104 },
  room: {
    palace: picture(backdrop('room'), { tint: '#ffe0d8' }),
    men: door(13, 'palaceGate'),
    kuang: picture('pictureFrame', { at: [-160, 300], size: 150 }),
    bed: picture('bed', { stands: [-215, -265], size: 300 }),
    chajin: picture('wallShelf', { at: [30, 150], size: 260 }),
  },
  scene: {
    mainSk: figure(consort, { at: [-80, -420], scale: 0.92 }),
    mao: figure(animal('cat', { mood: 'sleepy' }), { at: [75, -440], scale: 0.42 }),
    guest: figure(rival, { at: [230, -420], scale: 0.92, hidden }),
    baoxiang2: picture(drawProp('chest', { open: 1 }), { at: [290, -390], size: 130, hidden }),
    baoxiang: touched('chest', { at: [290, -390], size: 130 }),
    xuezi: carried('icon:hiking-boot', { at: [290, -350], size: 110, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动萝卜章到包子',
      says: '皇上咬了一口，赐我半个',
      on: [-40, 165],
      size: 90,
      was: 'steamedBun',
      gets: seal,
    },
    {
      id: 2,
      tips: '拖动萝卜章到茶杯',
      says: '皇上喝剩的，我供着',
      on: [70, 165],
      size: 80,
      was: 'icon:teacup-without-handle',
      gets: seal,
    },
    {
      id: 3,
      tips: '拖动萝卜章到墙上的画',
      says: '御笔亲题，画的是猪还是龙',
      at: [-160, 300],
      size: 84,
      was: 'icon:pig-face',
      gets: seal,
    },
    {
      id: 4,
      tips: '拖动萝卜章到鹦鹉',
      says: '鹦鹉都学会喊爱妃了',
      at: [115, 325],
      size: 130,
      was: drawProp('birdcage', { inside: ['icon:parrot'] }),
      gets: seal,
    },
    {
      id: 5,
      tips: '拖动萝卜章到蚊子',
      says: '皇上亲手打的，舍不得擦',
      at: [-30, 315],
      size: 90,
      was: 'icon:mosquito',
      gets: seal,
    },
    {
      id: 6,
      tips: '拖动萝卜章到被子',
      says: '皇上盖过，嫌短',
      area: [180, 120, { at: [-260, -185] }],
      at: [-260, -200],
      gets: seal,
    },
    {
      id: 7,
      tips: '拖动萝卜章到窗户',
      says: '皇上从这看过月亮',
      at: [-280, 130],
      size: 150,
      was: 'window',
      gets: seal,
    },
    {
      id: 9,
      tips: '拖动萝卜章到蜡烛',
      says: '皇上吹灭的，一口气',
      on: [-190, -445],
      size: 100,
      was: 'icon:candle',
      gets: seal,
    },
    {
      id: 10,
      tips: '拖动萝卜章给猫',
      says: '御猫，皇上摸过，它没理',
      area: [110, 120, { at: [75, -370] }],
      at: [75, -385],
      gets: seal,
      front: true,
    },
    {
      id: 11,
      tips: '点击箱子，拖动靴子到床边',
      says: '靴子往床边一放，人就像刚走',
      area: [210, 270, { at: [-270, -300] }],
      at: [-300, -390],
      now: 'icon:hiking-boot',
      size: 110,
      front: true,
    },
    { id: 12, tips: '拖动萝卜章给娘娘', says: '皇上亲过这边，不洗脸了', area: [170, 230, { at: [-80, -40] }] },
    { id: 13, tips: '最后拖动萝卜章到门', area: DOOR },
  ],
});
