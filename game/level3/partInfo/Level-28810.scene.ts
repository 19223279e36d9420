// A child has drawn the town it would like to live in, and an official finds
// eighteen mistakes. When all is in order he would like the first one back.

import { oval, path, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  component,
  figure,
  fitted,
  picture,
  type Thing,
} from '../../../workshop/kit/index.ts';
import { partInfoScene, touched } from './partInfo.scene.ts';

type Look = Art | PropName;
/** The thing that can't be, the right one instead, where, and how large. */
type Fault = readonly [
  wrong: Look,
  right: Look,
  at: readonly [number, number],
  size: number,
  tip: string,
  says: string,
];
/** Each with its egg. */
const DINOSAUR = collage(['icon:t-rex', -10, 4, 124], ['icon:egg', 52, -36, 50]);
const HEN = collage(['chicken', -10, 4, 120], ['icon:egg', 44, -44, 32]);
const FAULTS: readonly Fault[] = [
  ['icon:fried-shrimp', 'icon:sun', [-190, 315], 100, '点击天上的炸虾', '太阳归位，虾去晒背'],
  ['icon:whale', 'cloud', [-40, 290], 120, '点击天上的鲸鱼', '云就是云，不许喷水'],
  ['icon:pizza', 'icon:kite', [100, 300], 90, '点击天上的披萨', '披萨不能放，会掉芝士'],
  ['icon:roller-skate', 'icon:airplane', [200, 215], 100, '点击飞着的轮滑鞋', '飞机请走这边，鞋请下来'],
  ['icon:birthday-cake', 'icon:house', [-290, 130], 150, '点击蛋糕房子', '房子不能吃，物业说的'],
  ['icon:lollipop', 'streetLamp', [-160, 120], 110, '点击棒棒糖路灯', '路灯换好，蚂蚁散了'],
  ['icon:toilet', 'icon:fountain', [-30, 110], 130, '点击广场上的马桶', '喷泉，别坐'],
  ['icon:broccoli', 'tree', [110, 90], 130, '点击西兰花大树', '种的是树，不是配菜'],
  ['icon:ice-cream', 'icon:office-building', [290, 90], 150, '点击冰淇淋大楼', '大楼不能化，夏天还得上班'],
  ['icon:mans-shoe', 'car', [-260, -60], 160, '点击马路上的大皮鞋', '开车，不许开鞋'],
  ['icon:bathtub', 'taxi', [-70, -60], 160, '点击马路上的浴缸', '浴缸没牌照，换出租车'],
  ['icon:banana', 'icon:motor-scooter', [110, -65], 120, '点击马路上的香蕉', '香蕉太滑，换电动车'],
  ['icon:unicorn', 'icon:horse', [280, -65], 130, '点击长角的马', '角锯了，影响市容'],
  ['icon:tropical-fish', 'icon:dog', [-300, -205], 110, '点击遛弯的鱼', '只许遛狗，不许遛鱼'],
  [DINOSAUR, HEN, [-160, -205], 130, '点击下蛋的恐龙', '换成母鸡，蛋小了点'],
  ['icon:socks', 'icon:tulip', [-20, -212], 100, '点击地里长的袜子', '种花，袜子今年收成不好'],
  ['icon:octopus', 'icon:bicycle', [130, -205], 120, '点击八条腿的车', '自行车两个轮就够'],
  ['icon:moai', 'icon:postbox', [300, -205], 120, '点击大鼻子的石头脸', '信箱归信箱，别喂它'],
];
const number = (i: number) => i + 1;

/** In crayons: a sky, a hill, a road and a meadow. */
const paper = drawing(
  () =>
    rect(0, 0, 750, 690, '#ffffff', 14) +
    rect(12, 12, 726, 330, '#a9ddfb', 10) +
    oval(200, 350, 260, 70, '#c9ecb4') +
    oval(570, 350, 240, 60, '#c9ecb4') +
    rect(12, 330, 726, 130, '#c9ecb4') +
    rect(12, 420, 726, 110, '#c4c0cc') +
    path('M20 475 H730', 'none', 'stroke="#ffffff" stroke-width="8" stroke-dasharray="40 30"') +
    rect(12, 530, 726, 148, '#d9f0b0', 10),
  () => ({ x: 0, y: 0, width: 750, height: 690 }),
);

export default partInfoScene({
  id: 28810,
  name: '十八处离谱',
  title: '点出十八处离谱的地方',
  sounds: { works: { sound: 'done' } },
  loses: { seconds: 150 },
  levelType: '搞笑',
  view: { at: [0, 40], width: 750 },
  bubbles: {
    talk1: { at: [-150, -450], who: 'guan' },
    talk2: { at: [105, -450], who: 'hai', tail: 'right' },
  },
  lines: {
    start: ['talk2', '叔叔，这是我画的城市'],
    start2: ['talk1', '离谱，十八处不合规定'],
    win: ['talk1', '全改对了，怎么跟我家楼下一样'],
    win2: ['talk1', '那个，你原来那张还在吗'],
    win3: ['talk2', '在，浴缸车今晚八点发车'],
  },
  vain: {
    niao: ['talk1', '鸟在天上，这个合格'],
    qiqiu: ['talk1', '热气球报备过，这个合格'],
    deng: ['talk1', '红绿灯没问题，就是等得久'],
    mao: ['talk1', '猫蹲着不动，比我还守规矩'],
    kui: ['talk1', '向日葵朝着太阳，合格'],
    guan: ['talk1', '别点我，我很正常'],
    hai: ['talk2', '我不离谱，我七岁'],
  },
  steps: FAULTS.map(([, , , , tips, says], i) => ({ id: number(i), tips, says: ['talk1', says] as const })),
  game: {
    yuan: picture(backdrop('office')),
    zhi: picture(paper, { at: [0, 62] }),
    niao: picture('seagull', { at: [35, 205], size: 70 }),
    qiqiu: picture('hotAirBalloon', { at: [-300, 270], size: 60 }),
    deng: picture('trafficLight', { stands: [200, -30], size: 34 }),
    mao: picture('icon:cat', { at: [215, -215], size: 56 }),
    kui: picture('icon:sunflower', { at: [-218, 31], size: 42 }),
    ...Object.fromEntries(
      FAULTS.map(([, right, at, size], i) => [
        `after_${number(i)}`,
        picture(right, { at, size: fitted(right, size), hidden: true }),
      ]),
    ),
    guan: figure(
      person('clerk', {
        mood: 'angry',
        slots: { ban: { icon: 'clipboard', at: 'handRight', size: 90 }, jing: { look: 'glasses' } },
        acts: {
          right: { motion: 'write', mood: 'smug' },
          at_win: { motion: 'think', mood: 'bored' },
          at_win2: { motion: 'still', mood: 'shy' },
        },
      }),
      { at: [-270, -650], scale: 0.68 },
    ),
    hai: figure(
      person('girl', {
        mood: 'happy',
        slots: { bi: { icon: 'crayon', at: 'handLeft', size: 90 } },
        acts: { at_win: { motion: 'still', mood: 'sad' }, at_win3: { motion: 'jump', mood: 'joy' } },
      }),
      { at: [255, -650], scale: 0.8 },
    ),
  },
  boxes: Object.fromEntries(
    FAULTS.map(([wrong, , at, size], i) => [
      `cuo${number(i)}`,
      touched(wrong, {
        at,
        size: fitted(wrong, size),
        has: [component('NodeAnimation', { size: 4, seconds: 2 + (i % 3) })],
      }),
    ]),
  ) as unknown as { readonly [fault in `cuo${number}`]: Thing<Record<never, never>> },
});
