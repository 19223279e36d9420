// A man who cannot find his things buys them anew. His wife wants to see all that they have twice by now. The
// scissors are in her hair, and he would rather buy more. One of each pair looks like something else: the sun, a tower, a flower.

import { line } from '../../../art/draw.ts';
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

/** A remote control stands upright. */
const TOWER = 18;

export default foundListScene({
  id: 30806,
  name: '一样东西藏两处',
  title: '找出买重的东西',
  levelType: '找茬',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    he: { at: [215, -218], tail: 'right', voice: 'man' },
    she: { at: [312, -178], tail: 'right', voice: 'woman', mood: 'angry' },
  },
  lines: {
    start: ['she', '家里的剪刀呢'],
    start_2: ['he', '找不到，我再买一把'],
    win: ['she', '总算齐了，买个箱子装起来'],
    win_2: ['he', '我买了俩箱子，胶带全缠死了'],
    win_3: ['she', '那拆箱子的剪刀呢'],
    win_4: ['he', '在你头上呢，别动，我再买一把'],
  },
  vain: {
    hat: ['he', '一顶上班，一顶睡觉，不算重'],
    cap: ['he', '一顶睡觉，一顶上班，不算重'],
    banana: ['he', '也是俩，那个我吃了'],
    violin: ['she', '一个拉一个弹，就吵得不一样'],
    guitar: ['she', '一个弹一个拉，就吵得不一样'],
    duck: ['she', '这只下蛋，那只下水'],
    rubberDuck: ['she', '这只下水，那只下蛋'],
    teapot: ['he', '这个泡茶，那个泡脚'],
    kettle: ['he', '这个泡脚，那个泡茶'],
    ball: ['he', '这个砸花瓶，那个砸玻璃'],
    football: ['he', '这个砸玻璃，那个砸花瓶'],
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
      says: ['he', '一把在剪花，还有一把我不敢说'],
    },
    {
      id: 2,
      name: '遥控器',
      icon: 'remote',
      spots: [
        [-262, 176, 110, TOWER],
        [-225, -405, 70],
      ],
      says: ['he', '窗外那栋楼，我说怎么还能换台'],
    },
    {
      id: 3,
      name: '眼镜',
      icon: 'icon:glasses',
      spots: [
        [215, -262, 60],
        [70, -400, 90, -12],
      ],
      says: ['he', '找眼镜，得先戴上眼镜'],
    },
    {
      id: 4,
      name: '雨伞',
      icon: 'icon:umbrella',
      spots: [
        [-262, 20, 150],
        [-110, 290, 84],
      ],
      says: ['he', '天上那个气球，是我晾的伞'],
    },
    {
      id: 5,
      name: '闹钟',
      icon: 'icon:alarm-clock',
      spots: [
        [318, 150, 50],
        [-190, -215, 84],
      ],
      says: ['he', '瓶里那朵，天天早上六点开'],
    },
    {
      id: 6,
      name: '钥匙',
      icon: 'icon:key',
      spots: [
        [158, 200, 70],
        [-30, -216, 70, 30],
      ],
      says: ['he', '这幅画挂了三年，原来能开门'],
    },
    {
      id: 7,
      name: '体重秤',
      icon: 'scales',
      spots: [
        [-170, -330, 120],
        [213, -438, 112],
      ],
      says: ['she', '他踩着轻的那个，一早上不下来'],
    },
    {
      id: 8,
      name: '胶带',
      icon: 'tape',
      spots: [
        [-236, 330, 66],
        [-310, -400, 88],
      ],
      says: ['she', '我说这太阳，咋三天没下山'],
    },
    {
      id: 9,
      name: '拖鞋',
      icon: 'slippers',
      spots: [
        [30, -300, 100],
        [192, 44, 62],
      ],
      says: ['she', '我还当沙发后面蹲着只兔子'],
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
    stem: picture(
      drawing(() => line('0,0 0,50', '#5fae46', 5)),
      { at: [318, 118] },
    ),
    pot: picture(drawProp('vase', { empty: 1 }), { stands: [318, 66], size: 44 }),
    gondola: picture('icon:basket', { at: [-110, 236], size: 38 }),
    shelf1: picture('wallShelf', { at: [310, 196], size: 120 }),
    shelf2: picture('wallShelf', { at: [276, 60], size: 190 }),
    vase: picture('vase', { stands: [-95, 112], size: 50 }),
    violin: picture('icon:violin', { at: [300, 233], size: 64 }),
    duck: picture('icon:duck', { at: [112, -258], size: 74 }),
    teapot: picture('icon:teapot', { at: [-10, -120], size: 78 }),
    hat: picture('icon:top-hat', { at: [222, 95], size: 76 }),
    guitar: picture('icon:guitar', { at: [334, -24], size: 84 }),
    rubberDuck: picture('rubberDuck', { at: [-76, -302], size: 56 }),
    kettle: picture('kettle', { at: [70, -120], size: 74 }),
    cap: picture('knittedHat', { at: [192, -8], size: 64 }),
    banana: picture('icon:banana', { at: [135, -345], size: 76 }),
    ball: picture('icon:basketball', { at: [-300, -300], size: 84 }),
    football: picture('icon:soccer-ball', { at: [-205, 138], size: 54 }),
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
    news: picture('icon:newspaper', { at: [-86, -44], size: 70, angle: 12 }),
    shrub: picture('grass', { stands: [-250, -176], size: 96 }),
    husband: figure(husband, { at: [215, -445], scale: 0.42 }),
    wife: figure(wife, { at: [318, -445], scale: 0.42 }),
  },
});
