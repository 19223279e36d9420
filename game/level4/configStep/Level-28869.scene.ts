// A consort sells the palace's things second-hand, and has a courier in her room when the emperor comes. He brings a vase that he has just bought, and it looks like hers.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, carried, component, figure, picture, touched, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
/** A folded length of yellow silk. */
const silk = drawing(
  () =>
    rect(4, 0, 112, 30, '#d98f1c', 14) +
    rect(0, 12, 120, 66, '#ffc533', 8) +
    line('26,18 18,72', '#f3a81f', 5) +
    line('50,18 46,72', '#f3a81f', 5) +
    line('74,18 76,72', '#f3a81f', 5) +
    line('98,18 104,72', '#f3a81f', 5) +
    [6, 22, 38, 54, 70, 86, 102].map(x => line(`${x + 4},80 ${x + 4},94`, '#d8342c', 6)).join(''),
  () => ({ x: 0, y: 0, width: 120, height: 98 }),
);

const consort = person('consort', {
  color: 'purple',
  mood: 'worried',
  acts: {
    at_win: { motion: 'bow', mood: 'happy' },
    at_win2: { motion: 'still', mood: 'shy' },
    at_win4: { motion: 'coverEyes', mood: 'shy' },
    at_lose: { motion: 'pray', mood: 'cry' },
  },
});
const courier = person('man', {
  wears: 'overalls',
  color: 'red',
  mood: 'happy',
  slots: {
    before_11: { look: 'builderHat' },
    bao: { icon: 'package', at: 'handLeft', size: 110 },
    after_11: { look: 'cape', color: 'gold', hidden },
  },
  acts: { at_11: { motion: 'still', mood: 'neutral' }, at_win4: { motion: 'talk', mood: 'happy' } },
});
const emperor = person('emperor', {
  mood: 'joy',
  slots: { hat: { look: 'emperorHat' }, ping: { icon: 'amphora', at: 'handLeft', size: 130 } },
  acts: {
    at_come: { motion: 'walk', mood: 'joy' },
    at_win: { motion: 'give', mood: 'joy' },
    at_win3: { motion: 'nod', mood: 'smug' },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});

export default doorScene({
  id: 28869,
  name: '妃子的秘密客人',
  title: '盖好黄绸再开门',
  levelType: '动脑',
  view: { at: [-20, -60], width: 750 },
  bubbles: {
    talk1: { at: [-225, 70], voice: 'woman' },
    talk2: { at: [230, 95], tail: 'right', voice: 'man' },
    talk3: { at: [10, 55], voice: 'man' },
  },
  lines: {
    start: ['talk3', '娘娘，今天寄十一件'],
    start2: ['talk1', '皇上来了，他不知道我卖他东西'],
    not_13: ['talk1', '先别开，还有没盖上的快递'],
    win: ['talk2', '爱妃，朕淘了个二手花瓶'],
    win2: ['talk1', '跟臣妾卖的，不是，买的真像'],
    win3: ['talk2', '卖家还送了朕一双旧靴子'],
    win4: ['talk3', '皇上，麻烦给个五星好评'],
    lose: ['talk2', '爱妃，朕的龙椅怎么打包了'],
  },
  vain: { shouji: ['talk1', '订单响个不停，长按才能关'] },
  tray: { what: silk, count: 9, size: 100 },
  room: {
    palace: picture(backdrop('room'), { tint: '#ffdfe8' }),
    men: door(13, 'palaceGate'),
    jia: picture('wallShelf', { at: [-60, 150], size: 300 }),
    pai: picture('banner', { at: [-70, 315], size: 240 }),
    old_1: words('全场包邮', { letters: 38, color: '#ffe08a' }, { at: [-70, 315] }),
    new_1: words('全场保佑', { letters: 38, color: '#ffe08a' }, { at: [-70, 315], hidden }),
    kong: picture('wineJar', { stands: [45, 165], size: 100, tint: '#000000', opacity: 60 }),
  },
  scene: {
    mainSk: figure(consort, { at: [-225, -420], scale: 0.88 }),
    xiaoge: figure(courier, { at: [10, -420], scale: 0.85 }),
    guest: figure(emperor, { at: [230, -420], scale: 0.92, hidden }),
    shouji: touched('icon:mobile-phone', {
      at: [155, 270],
      size: 100,
      has: [component('NodeAnimation', { motion: 'swing' })],
    }),
    tanzi: carried('wineJar', { at: [305, -395], size: 110 }),
  },
  steps: [
    { id: 1, tips: '拖动黄绸到横幅', says: '全场包邮，改成全场保佑', area: [230, 110, { at: [-70, 315] }] },
    {
      id: 2,
      tips: '拖动黄绸到大纸箱',
      says: '箱子盖块布，皇上管它叫茶几',
      on: [-315, -455],
      size: 130,
      was: 'carton',
      now: drawProp('table', { cloth: '#ffc533' }),
    },
    {
      id: 3,
      tips: '拖动黄绸到小包裹',
      says: '这是鼓，千万别敲，里面是碗',
      on: [-180, 165],
      size: 90,
      was: 'icon:package',
      now: 'icon:long-drum',
    },
    {
      id: 4,
      tips: '拖动黄绸到胶带',
      says: '胶带戴手上，新款镯子',
      on: [-70, 165],
      size: 80,
      was: 'tape',
      now: 'bracelet',
    },
    {
      id: 5,
      tips: '拖动黄绸到发货单',
      says: '发货单卷起来，像圣旨',
      at: [-290, 210],
      size: 100,
      was: 'icon:receipt',
      now: 'icon:scroll',
    },
    {
      id: 6,
      tips: '拖动黄绸到电动车',
      says: '电动车，宫里叫汗血宝马',
      on: [135, -455],
      size: 150,
      was: 'icon:motor-scooter',
      now: 'icon:carousel-horse',
    },
    {
      id: 7,
      tips: '拖动黄绸到钱袋',
      says: '钱袋缝个边，就是枕头',
      on: [-150, -460],
      size: 90,
      was: 'icon:money-bag',
      now: 'pillow',
    },
    {
      id: 10,
      tips: '长按响个不停的手机',
      says: '买家先等等，皇上比较急',
      area: [100, 100, { at: [155, 270], hidden }],
    },
    {
      id: 11,
      tips: '拖动黄绸给快递小哥',
      says: ['talk3', '我是兵马俑，工龄两千年'],
      area: [140, 240, { at: [10, -180] }],
    },
    {
      id: 12,
      tips: '拖动腌菜坛到架子右边的空位',
      says: '花瓶卖了，腌菜坛先顶上',
      on: [45, 165],
      size: 100,
      now: 'wineJar',
      takes: 'tanzi',
    },
    { id: 13, tips: '最后拖动黄绸到门', area: DOOR },
  ],
});
