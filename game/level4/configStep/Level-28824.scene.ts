// The emperor has slept through the morning audience, and turns the morning back into night before his minister comes. The minister is relieved: he has overslept as well.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const emperor = person('emperor', {
  mood: 'scared',
  slots: {
    hat: { look: 'emperorHat' },
    after_6: { look: 'eyeMask', hidden },
  },
  acts: {
    at_6: { motion: 'still', mood: 'smug', hides: ['hat'] },
    at_win2: { motion: 'point', mood: 'sleepy', hides: ['hat'] },
    at_win3: { motion: 'still', mood: 'shocked', hides: ['hat'] },
    at_lose: { motion: 'bow', mood: 'shy' },
  },
});
const eunuch = person('eunuch', {
  mood: 'happy',
  slots: { after_7: { look: 'pillow', hidden } },
  acts: { at_7: { motion: 'sleep', mood: 'asleep' }, at_lose: { motion: 'coverEyes', mood: 'shy' } },
});
const minister = person('official', {
  color: 'green',
  mood: 'scared',
  slots: { beard: { look: 'longBeard', color: 'grey' }, han: { look: 'sweat' } },
  acts: {
    at_come: { motion: 'run', mood: 'scared' },
    at_win: { motion: 'happy', mood: 'joy', hides: ['han'] },
    at_win3: { motion: 'lookAround', mood: 'worried', hides: ['han'] },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});

export default doorScene({
  id: 28824,
  name: '大臣来了快收拾',
  title: '把早上变回半夜再开门',
  levelType: '动脑',
  teller: 'monster',
  messageAt: [0, -540],
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-135, 95], voice: 'man' },
    talk2: { at: [230, 95], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['talk1', '坏了，朕睡过了早朝'],
    start2: ['talk1', '大臣来了，快把天变黑'],
    not_12: ['talk1', '先别开，还有地方天亮着'],
    win: ['talk2', '天还黑着，臣没迟到'],
    win2: ['talk1', '爱卿来早了，回去再睡会'],
    win3: ['', '喔喔喔'],
    win4: ['talk2', '皇上，猫头鹰怎么打鸣'],
    lose: ['talk2', '太阳晒屁股了，皇上'],
  },
  tray: { what: 'icon:crescent-moon', count: 12, size: 96 },
  room: {
    palace: picture(backdrop('room'), { tint: '#fff0c8' }),
    after_1: cover({ opacity: 90, hidden }),
    men: door(12, 'palaceGate'),
    jia: picture('wallShelf', { at: [20, 150], size: 280 }),
    zhuozi: picture('nightstand', { stands: [-300, -290], size: 140 }),
  },
  scene: {
    mainSk: figure(emperor, { at: [-135, -420], scale: 0.92 }),
    taijian: figure(eunuch, { at: [55, -400], scale: 0.74 }),
    guest: figure(minister, { at: [230, -420], scale: 0.9, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动月亮到太阳',
      says: '太阳下班了，朕批的',
      at: [-270, 190],
      size: 130,
      was: 'icon:sun',
      now: 'moon',
    },
    {
      id: 2,
      tips: '拖动月亮到公鸡',
      says: '公鸡夜里叫猫头鹰',
      on: [-75, 165],
      size: 100,
      was: 'icon:rooster',
      now: 'icon:owl',
    },
    {
      id: 3,
      tips: '拖动月亮到包子',
      says: '早点晚上吃，就叫夜宵',
      on: [115, 165],
      size: 100,
      was: 'steamer',
      now: 'hotpot',
    },
    {
      id: 4,
      tips: '拖动月亮到向日葵',
      says: '向日葵找不着太阳，也睡了',
      on: [-300, -165],
      size: 120,
      was: 'icon:sunflower',
      now: 'icon:wilted-flower',
    },
    {
      id: 5,
      tips: '拖动月亮到蝴蝶',
      says: '蝴蝶上夜班，叫蝙蝠',
      at: [100, 300],
      size: 100,
      was: 'icon:butterfly',
      now: 'icon:bat',
    },
    { id: 6, tips: '拖动月亮给皇上', says: '眼罩一戴，朕还没醒', area: [170, 230, { at: [-135, -40] }] },
    { id: 7, tips: '拖动月亮给太监', says: '他站着就睡着了，老手艺', area: [140, 200, { at: [55, -130] }] },
    {
      id: 8,
      tips: '拖动月亮到洗脸盆',
      says: '洗脸水凉了，当洗脚水',
      on: [-40, -450],
      size: 110,
      was: 'basin',
      now: drawProp('basin', { full: 1 }),
    },
    {
      id: 9,
      tips: '拖动月亮到奏折',
      says: '奏折夜里看，叫睡前故事',
      on: [-300, -450],
      size: 110,
      was: 'icon:scroll',
      now: 'icon:open-book',
    },
    {
      id: 10,
      tips: '拖动月亮到蜡烛',
      says: '蜡烛点上，白天谁点它',
      on: [25, 165],
      size: 90,
      was: 'waxCandle',
      now: drawProp('waxCandle', { on: 1 }),
    },
    {
      id: 11,
      tips: '拖动月亮到风筝',
      says: '半夜放什么风筝，放星星',
      at: [-60, 320],
      size: 100,
      was: 'icon:kite',
      now: 'icon:glowing-star',
    },
    { id: 12, tips: '最后拖动月亮到门', area: DOOR },
  ],
});
