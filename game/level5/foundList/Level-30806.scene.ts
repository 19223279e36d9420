// A man who cannot find his things buys them anew. His wife wants to see all that they have twice by now. What lies about openly
// is innocent: both of a pair pass for something else, the sun and a doughnut, two towers, two flowers. The scissors are in
// her hair, and he would rather buy more.

import { line, oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { foundListScene } from './foundList.scene.ts';

const husband = person('father', {
  mood: 'shy',
  slots: { specs: { look: 'glasses' } },
  acts: {
    shops: { motion: 'thumbsUp', mood: 'joy' },
    listens: { motion: 'still', mood: 'shocked' },
    at_win_4: { motion: 'thumbsUp', mood: 'joy' },
  },
});
const wife = person('mother', {
  mood: 'angry',
  acts: {
    animation: 'handsOnHips',
    faints: { motion: 'coverEyes', mood: 'shocked' },
    threatens: { motion: 'point', mood: 'angry' },
    at_win_4: { motion: 'coverEyes', mood: 'shocked' },
  },
});

const stem = drawing(() => line('0,0 0,50', '#5fae46', 5));
const plate = drawing(() => oval(0, 0, 62, 22, '#dfe8f5') + oval(0, -3, 50, 15, '#ffffff'));
/** What a lampshade stands on. */
const pole = drawing(() => line('0,0 0,-330', '#a9744a', 9) + oval(0, 0, 34, 10, '#8a5a36'));
/** A remote control stands upright. */
const TOWER = 18;

export default foundListScene({
  id: 30806,
  name: '一样东西藏两处',
  title: '找出买重复的东西',
  levelType: '找茬',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    he: { at: [215, -218], who: 'husband', tail: 'right' },
    she: { at: [312, -178], who: 'wife', tail: 'right', mood: 'angry' },
  },
  lines: {
    vases: ['he', '花瓶是送的，花是我买的'],
    start: ['she', '家里的剪刀呢'],
    start_2: ['he', '找不到，我再买一把'],
    win: ['she', '总算齐了，买个箱子装起来'],
    win_2: ['he', '我买了俩箱子，胶带全缠死了'],
    win_3: ['she', '那拆箱子的剪刀呢'],
    win_4: ['he', '在你头上呢，别动，我再买一把'],
  },
  vain: {
    hat: ['he', '一顶上班，一顶睡觉，不算重复'],
    cap: ['he', '一顶睡觉，一顶上班，不算重复'],
    banana: ['he', '也是俩，那个我吃了'],
    violin: ['she', '一个拉一个弹，就吵得不一样'],
    guitar: ['she', '一个弹一个拉，就吵得不一样'],
    duck: ['she', '这只下蛋，那只下水'],
    rubberDuck: ['she', '这只下水，那只下蛋'],
    teapot: ['he', '这个泡茶，那个泡脚'],
    kettle: ['he', '这个泡脚，那个泡茶'],
    ball: ['he', '这个砸花瓶，那个砸玻璃'],
    football: ['he', '这个砸玻璃，那个砸花瓶'],
    pot: 'vases',
    pot2: 'vases',
  },
  wanted: [
    {
      id: 1,
      name: '剪刀',
      icon: 'icon:scissors',
      spots: [
        [-250, -105, 84, 160],
        [326, -214, 70],
      ],
      says: ['he', '一把在开花，还有一把我不敢说'],
    },
    {
      id: 2,
      name: '遥控器',
      icon: 'remote',
      spots: [
        [-262, 176, 110, TOWER],
        [-206, 160, 84, TOWER],
      ],
      says: ['he', '窗外那两栋楼，我说咋还能换台'],
    },
    {
      id: 3,
      name: '眼镜',
      icon: 'icon:glasses',
      spots: [
        [215, -262, 60],
        [-243, -226, 60],
      ],
      says: ['he', '花盆也近视，头发倒比我多'],
    },
    {
      id: 4,
      name: '雨伞',
      icon: 'icon:umbrella',
      spots: [
        [-296, 20, 130],
        [-110, 290, 84],
      ],
      says: ['he', '一把当灯罩，一把上天了'],
    },
    {
      id: 5,
      name: '闹钟',
      icon: 'icon:alarm-clock',
      spots: [
        [318, 150, 50],
        [-95, 178, 50],
      ],
      says: ['he', '瓶里那两朵，天天早上六点开'],
    },
    {
      id: 6,
      name: '钥匙',
      icon: 'icon:key',
      spots: [
        [158, 200, 70],
        [124, -222, 54],
      ],
      says: ['he', '一把给鸭子上弦，一把开画里的门'],
    },
    {
      id: 7,
      name: '体重秤',
      icon: 'scales',
      spots: [
        [318, -440, 100],
        [213, -440, 100],
      ],
      says: ['she', '我说这块地砖，咋老说我胖'],
    },
    {
      id: 8,
      name: '胶带',
      icon: 'tape',
      spots: [
        [-236, 330, 66],
        [-150, -392, 74],
      ],
      says: ['she', '甜甜圈粘牙，太阳三天没下山'],
    },
    {
      id: 9,
      name: '拖鞋',
      icon: 'slippers',
      spots: [
        [-112, -88, 66],
        [168, -61, 62],
      ],
      says: ['she', '我还当家里养了两只兔子'],
    },
    {
      id: 10,
      name: '猫',
      icon: 'cat',
      spots: [
        [85, 10, 130],
        [158, 345, 110],
      ],
      says: ['she', '我说这画怎么还掉毛'],
    },
  ],
  picture: {
    livingRoom: picture(backdrop('livingRoom')),
    stem: picture(stem, { at: [318, 118] }),
    pot: picture(drawProp('vase', { empty: 1 }), { stands: [318, 66], size: 44 }),
    stem2: picture(stem, { at: [-95, 146] }),
    pot2: picture(drawProp('vase', { empty: 1 }), { stands: [-95, 94], size: 44 }),
    gondola: picture('icon:basket', { at: [-110, 236], size: 38 }),
    lampPost: picture(pole, { stands: [-296, -310] }),
    plate: picture(plate, { at: [-150, -404] }),
    shelf1: picture('wallShelf', { at: [310, 196], size: 120 }),
    shelf2: picture('wallShelf', { at: [276, 60], size: 190 }),
    violin: picture('icon:violin', { at: [300, 233], size: 64 }),
    duck: picture('icon:duck', { at: [58, -258], size: 74 }),
    teapot: picture('icon:teapot', { at: [-10, -120], size: 78 }),
    hat: picture('icon:top-hat', { at: [222, 95], size: 76 }),
    guitar: picture('icon:guitar', { at: [334, -24], size: 84 }),
    rubberDuck: picture('rubberDuck', { at: [-76, -302], size: 60 }),
    kettle: picture('kettle', { at: [70, -120], size: 74 }),
    cap: picture('knittedHat', { at: [168, -122], size: 64 }),
    banana: picture('icon:banana', { at: [85, -345], size: 76 }),
    ball: picture('icon:basketball', { at: [-300, -300], size: 84 }),
    football: picture('icon:soccer-ball', { at: [10, -400], size: 62 }),
  },
  front: {
    boxes: group(
      {
        carton1: picture('carton', { stands: [-180, -450], size: 200 }),
        carton2: picture('carton', { stands: [20, -450], size: 200 }),
      },
      { hidden: true },
    ),
    cushion: picture('pillow', { at: [-112, -146], size: 84 }),
    news: picture('icon:newspaper', { at: [-10, -30], size: 70, angle: 12 }),
    shrub: picture('grass', { stands: [-250, -176], size: 96 }),
    husband: figure(husband, { at: [215, -445], scale: 0.42 }),
    wife: figure(wife, { at: [318, -445], scale: 0.42 }),
  },
});
