// The emperor promised her cherries and forgot her for three years, in which her
// eyes turned red and her tongue grew long. Today he wants to meet the new beauty.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const ribbon = 'icon:ribbon';

const consort = person('consort', {
  mood: 'angry',
  color: 'purple',
  skin: 'fair',
  slots: {
    before_8: { look: 'forkedTongue' },
    before_9: { look: 'redBrows' },
    after_10: { icon: 'ribbon', at: 'head', size: 90, hidden },
    shetou: { look: 'forkedTongue', hidden },
    hong: { look: 'redBrows', hidden },
  },
  acts: {
    animation: { motion: 'haunt', mood: 'angry' },
    at_8: { motion: 'idle', mood: 'angry' },
    at_9: { motion: 'idle', mood: 'neutral' },
    at_10: { motion: 'dance', mood: 'shy' },
    at_win2: { motion: 'haunt', mood: 'evil', shows: ['shetou', 'hong'] },
  },
});
const emperor = person('emperor', {
  mood: 'love',
  acts: {
    at_come: { motion: 'walk', mood: 'love' },
    at_win: { motion: 'bow', mood: 'love' },
    at_win2: { motion: 'scared', mood: 'shocked' },
    at_lose: { motion: 'scared', mood: 'shocked' },
    at_leave: { motion: 'sneak', mood: 'scared', view: 'left' },
  },
});

export default doorScene({
  id: 29163,
  name: '皇上欠我樱桃',
  title: '把妖屋变闺房再开门',
  set: { doubleTapSeconds: 0.3, swipeReach: 30 },
  loses: { at: 'end', back: 'mistake' },
  levelType: '动脑',
  TimerNum: 120,
  messageAt: [0, -560],
  view: { at: [20, -50], width: 750 },
  bubbles: {
    talk1: { at: [10, 105], who: 'mainSk' },
    talk2: { at: [-230, 105], who: ['before_open', 'guest'] },
  },
  lines: {
    start: ['talk2', '开门，听说来了位美人，朕看看'],
    start2: ['talk1', '说好送我樱桃，这回别想跑'],
    no_8: ['talk1', '舌头还在外面呢，收一下'],
    no_9: ['talk1', '眼睛还红着呢，戴什么蝴蝶结'],
    not_14: ['talk1', '这屋还吓人，他一看准跑'],
    win: ['talk2', '爱妃果然好看，朕来晚了'],
    win2: ['talk1', '是来晚了，晚了三年'],
    win3: ['', '负心汉，欠我的樱桃，你自己种', 2.5],
    nearly: ['talk2', '这屋怎么还有股妖气'],
    lose: ['talk2', '这不是三年前那位吗'],
    lose2: ['talk2', '朕忽然想起来，还有奏折没看'],
  },
  tray: { what: ribbon, count: 12, size: 100 },
  room: {
    gong: picture(backdrop('palace', 'creepy')),
    after_win: group({ before_win2: group({ xin: picture(backdrop('palace', 'festive')) }) }, { hidden }),
    jiazi: picture('wallShelf', { at: [50, 238], size: [350, 45] }),
    men: group({ gongmen: door('palaceGate') }, { scale: [-1, 1] }),
  },
  openers: {
    chouti: {
      by: 'double',
      was: 'drawers',
      now: drawProp('drawers', { open: 1 }),
      stands: [290, -300],
      size: 151,
      says: '抽屉里有瓶眼药水',
    },
  },
  things: { yanyao: { what: 'eyeDrops', at: [290, -135], size: 100, behind: 'chouti' } },
  pages: {
    win3: {
      dian: picture(backdrop('palace', 'festive')),
      ta: figure(
        person('consort', {
          color: 'purple',
          mood: 'evil',
          slots: {
            mei: { look: 'redBrows' },
            she: { look: 'forkedTongue' },
            dai: { icon: 'ribbon', at: 'head', size: 90 },
          },
          acts: { animation: { motion: 'handsOnHips', mood: 'evil' } },
        }),
        { at: [-150, -430], scale: 1.15 },
      ),
      ren: figure(
        person('emperor', {
          pose: 'kneel',
          mood: 'cry',
          slots: { chan: { icon: 'draw:shovel', at: 'handRight', size: 150 } },
          acts: { animation: { motion: 'still', mood: 'cry' } },
        }),
        { at: [170, -400], scale: 0.8 },
      ),
      li1: group({
        tu1: picture('soil', { at: [40, -455], size: 110 }),
        miao1: picture('icon:seedling', { at: [40, -415], size: 70 }),
      }),
      li2: group({
        tu2: picture('soil', { at: [300, -455], size: 110 }),
        he: picture('icon:cherries', { at: [300, -420], size: 60 }),
      }),
    },
  },
  scene: {
    mainSk: figure(consort, { at: [80, -420], scale: 0.95 }),
    guest: figure(emperor, { at: [-235, -420], scale: 0.95, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动蝴蝶结到骷髅头',
      says: '骷髅头系上蝴蝶结，是个存钱罐',
      on: [290, -455],
      size: 100,
      was: 'icon:skull',
      gets: ribbon,
    },
    {
      id: 2,
      tips: '拖动蝴蝶结给蜘蛛',
      says: '蜘蛛系上蝴蝶结，就是胸针',
      at: [-290, 290],
      size: 100,
      was: 'icon:spider',
      gets: ribbon,
    },
    {
      id: 3,
      tips: '拖动蝴蝶结给蛇',
      says: '蛇系上蝴蝶结，就是腰带',
      on: [190, -455],
      size: 90,
      was: 'icon:snake',
      gets: ribbon,
    },
    {
      id: 4,
      tips: '拖动蝴蝶结到水晶球',
      says: '水晶球系上蝴蝶结，是夜明珠',
      at: [170, 300],
      size: 100,
      was: 'icon:crystal-ball',
      gets: ribbon,
    },
    {
      id: 5,
      tips: '拖动蝴蝶结到大锅',
      says: '炼丹的锅，就说炖了银耳',
      on: [-40, -455],
      size: 110,
      was: 'cauldron',
      gets: ribbon,
    },
    {
      id: 6,
      tips: '拖动蝴蝶结给黑猫',
      says: '黑猫系上蝴蝶结，它不太乐意',
      on: [-140, -455],
      size: 100,
      was: 'icon:black-cat',
      gets: ribbon,
    },
    {
      id: 7,
      tips: '拖动蝴蝶结给布娃娃',
      says: '娃娃系上蝴蝶结，就说是闺女',
      at: [290, 130],
      size: 110,
      was: 'ragDoll',
      gets: ribbon,
    },
    {
      id: 8,
      by: 'up',
      tips: '上滑娘娘的舌头',
      says: '舌头收好了，它还惦记着樱桃',
      area: [110, 90, { at: [80, -70] }],
    },
    {
      id: 9,
      tips: '双击打开抽屉，|拖动眼药水给娘娘',
      says: '眼睛不红了，还有点小感动',
      takes: 'yanyao',
      onto: 'mainSk',
    },
    {
      id: 10,
      tips: '拖动蝴蝶结给娘娘',
      says: '好看吗，这叫大家闺秀',
      area: [150, 150, { at: [80, 20] }],
      after: [8, 9],
    },
    {
      id: 11,
      tips: '拖动蝴蝶结到符',
      says: '符系上蝴蝶结，就是书签',
      at: [50, 310],
      size: 100,
      was: 'talisman',
      gets: ribbon,
    },
    {
      id: 12,
      tips: '拖动蝴蝶结给乌鸦',
      says: '乌鸦系上蝴蝶结，张嘴还是乌鸦',
      at: [-70, 300],
      size: 100,
      was: 'icon:black-bird',
      gets: ribbon,
    },
    {
      id: 13,
      tips: '拖动蝴蝶结到蝙蝠',
      says: '蝙蝠系上蝴蝶结，就是大蝴蝶',
      at: [290, -20],
      size: 100,
      was: 'icon:bat',
      gets: ribbon,
    },
    { id: 14, tips: '最后拖动蝴蝶结到门', area: [170, 300, { at: [-285, -90] }] },
  ],
});
