// A boy packs his bicycle for a journey with his dog, and it gets
// fuller and fuller. There is room for one on it. The dog is quicker.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const ROW = -545;

/** What an empty tyre looks like below. */
const flat = drawing(
  () => rect(0, 0, 84, 20, '#33264a', 10),
  () => ({ x: 0, y: 0, width: 84, height: 20 }),
);
/** One for each. */
const BURGERS = collage(['icon:hamburger', -20, 22, 80], ['icon:hamburger', 20, -14, 80]);
const boy = person('boy', {
  color: 'orange',
  mood: 'happy',
  slots: {
    before_1: { wear: 'trenchCoat', color: 'brown' },
    after_3: { icon: 'hamburger', at: 'handLeft', size: 80, hidden },
    after_5: { icon: 'bird', at: 'head', size: 84, dx: -20, dy: 14, z: 77, hidden }, // under his hat later
    after_7: { icon: 'draw:fan', at: 'handRight', size: 100, hidden },
    after_8: { look: 'strawHat', hidden },
    phone: { icon: 'mobile-phone', at: 'handRight', size: 80, hidden },
  },
  acts: {
    while: { motion: 'happy', mood: 'joy' },
    while_4: { motion: 'phone', mood: 'worried', shows: ['phone'] },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'wave', mood: 'joy' },
    at_win2: { motion: 'run', mood: 'shocked' },
  },
});
const dog = animal('dog', {
  mood: 'happy',
  acts: { animation: { motion: 'jump', mood: 'joy' }, at_win2: { motion: 'happy', mood: 'smug' } },
});

export default propBoxScene({
  id: 31888,
  name: '骑车带狗去旅行',
  title: '帮男孩收拾好去看海',
  loses: { at: 10, back: 'mistake' },
  levelType: '动脑',
  counts: true,
  triesLabel: '剩余错误次数:',
  view: { at: [0, -122], width: 740 },
  bubbles: {
    talk1: { at: [-215, 60], who: 'nanSk' },
    talk2: { at: [215, -200], who: ['gou', 'after_not_2', 'before_win2'], tail: 'right', voice: 'monster' },
    talk3: { at: [60, 55], who: 'after_win2', voice: 'monster' },
  },
  lines: {
    hisFirst: ['talk2', '汪，先给他，有他的就有我的'],
    start: ['talk1', '旺财，咱骑车去看海'],
    start2: ['talk2', '汪，我饿，车胎也饿，都瘪了'],
    not_2: ['talk2', '汪，我还饿着，你先走吧'],
    not_6: ['talk1', '胎是瘪的，电机在原地转圈'],
    lose: ['talk1', '海，明年再看吧'],
    win: ['talk1', '都收拾好了，出发'],
    win2: ['talk3', '汪，没你的位置了，我先走'],
    win3: ['talk1', '旺财，那是我的车'],
    wish_4: ['talk1', '海在不在家，得先问一声'],
    wish_5: ['talk1', '海在哪边，谁刚去过'],
    wish_6: ['talk1', '靠我这腿，得骑到过年'],
    wish_7: ['talk1', '骑起来才有风，停下就没了'],
    wish_8: ['talk1', '头顶烫得能煎蛋'],
    wish_9: ['talk1', '太阳能关一会儿就好了'],
  },
  vain: {
    before_3: { chong: { gou: ['talk2', '汪，先吃饭，再上车'] } },
    before_10: { chong: { fengshan: ['talk1', '风太散，轮胎一口没吃着'] } },
    chong: {
      hanbao: ['talk2', '汪，车胎吃气，我吃肉'],
      gou: ['talk2', '汪，后座烫屁股，我找他'],
      brought: ['talk1', '这个不往车上装'],
    },
    gou: { hanbao: 'hisFirst' },
    hanbao: { gou: 'hisFirst' },
    nanSk: { gou: 'not_2' },
    brought: ['talk1', '这个不放那儿'],
    else: ['talk1', '还没收拾好呢，急也没用'],
  },
  openers: {
    beibao: {
      by: 'up',
      was: 'icon:backpack',
      now: drawProp('icon:backpack', { open: 1 }),
      at: [-312, -400],
      size: 118,
      says: ['talk1', '包里有汉堡，一人一个'],
    },
    koudai: { by: 'up', was: 'icon:clutch-bag', at: [-105, ROW], size: 90, front: true },
    caocong: { by: 'double', was: 'grass', at: [320, -240], size: 130, says: ['talk1', '谁把电机扔这儿了'] },
    xiangzi: { by: 'double', was: 'crate', at: [10, ROW], size: 120, front: true },
  },
  things: {
    gou: { what: 'dog', at: [250, -285], size: 130 },
    hanbao: { what: BURGERS, at: [-322, -390], size: 100, behind: 'beibao' },
    shouji: { what: 'phone', at: [-105, ROW], size: 90, behind: 'koudai' },
    niao: { what: 'icon:bird', at: [-230, ROW], size: 90 },
    dianji: { what: 'engine', at: [320, -240], size: 95, behind: 'caocong' },
    fengshan: { what: 'fan', at: [-20, ROW], size: 95, behind: 'xiangzi' },
    maozi: { what: 'strawHat', at: [-318, ROW], size: 95 },
    daqitong: { what: 'bicyclePump', at: [80, ROW], size: 100, behind: 'xiangzi' },
  },
  steps: [
    {
      id: 1,
      tips: '下滑男孩的大衣',
      by: 'down',
      at: [-215, -275],
      size: 170,
      says: ['talk1', '三十度，我妈非让我穿大衣'],
    },
    {
      id: 2,
      after: 3,
      tips: '拖动小狗到男孩',
      takes: 'gou',
      area: [150, 250, { at: [-205, -190] }],
      says: ['talk2', '汪，不用抱，我驾照都考了'],
    },
    {
      id: 3,
      tips: '上滑背包，|拖动汉堡给男孩',
      takes: 'hanbao',
      onto: 'nanSk',
      says: ['talk1', '一人一个，你那个肉多'],
    },
    {
      id: 4,
      tips: '上滑小包，|拖动手机给男孩',
      takes: 'shouji',
      onto: 'nanSk',
      says: ['talk1', '喂，海在家吗，哦，直走'],
    },
    { id: 5, tips: '拖动小鸟给男孩', takes: 'niao', onto: 'nanSk', says: ['talk1', '它说它认路，它刚从海边回来'] },
    {
      id: 6,
      after: 10,
      tips: '双击草丛，|拖动电机到自行车',
      takes: 'dianji',
      onto: 'chong',
      says: ['talk1', '装上电机，我就负责握把'],
    },
    {
      id: 7,
      tips: '双击箱子，|拖动风扇给男孩',
      takes: 'fengshan',
      onto: 'nanSk',
      says: ['talk1', '自己带风，走到哪吹到哪'],
    },
    { id: 8, tips: '拖动帽子给男孩', takes: 'maozi', onto: 'nanSk', says: ['talk1', '鸟说黑了，天怎么关灯了'] },
    {
      id: 9,
      tips: '右滑乌云，遮住太阳',
      by: 'right',
      at: [-150, 250],
      size: 190,
      was: drawProp('cloud', { dark: 1 }),
      says: ['talk1', '云挡着，免费的伞'],
    },
    {
      id: 10,
      tips: '双击箱子，|拖动打气筒到自行车',
      takes: 'daqitong',
      onto: 'chong',
      works: 'dab',
      says: ['talk1', '车有气了，我没气了'],
    },
  ],
  goes: { 9: { yun: [130, 265] } },
  room: {
    road: picture(backdrop('meadow', 'sunless')),
    sun: picture('icon:sun', { at: [130, 275], size: 120 }),
    before_caocong: picture('engine', { at: [320, -205], size: 80 }),
    yun: group({ after_9: picture(drawProp('cloud', { dark: 1 }), { size: 190, hidden }) }, { at: [-150, 250] }),
    after_4: group(
      Object.fromEntries(
        [0, 1, 2, 3].map(i => [
          `jian${i}`,
          picture('icon:right-arrow', { at: [-30 + i * 70, -60 + i * 22], size: 44 }),
        ]),
      ),
      { hidden },
    ),
  },
  game: {
    nanSk: figure(boy, { at: [-215, -400], scale: 0.95 }),
    after_not_2: picture('dog', { at: [250, -285], size: 130, hidden }),
    after_3: group({ before_2: picture('icon:hamburger', { at: [312, -322], size: 54 }) }, { hidden }),
    chong: group(
      {
        frame: picture('icon:bicycle', { size: 290, scale: [-1, 1] }),
        before_10: group({
          puff: picture('icon:dashing-away', { at: [135, -95], size: 50 }),
          front: picture(flat, { at: [-88, -100], size: [84, 20] }),
          rear: picture(flat, { at: [80, -100], size: [84, 20] }),
        }),
        after_6: picture('engine', { at: [-100, -30], size: 80, hidden }),
        after_2: group({ before_win2: figure(dog, { at: [190, -130], scale: 0.48 }) }, { hidden }),
        after_win2: figure(dog, { at: [-20, -20], scale: 0.48, hidden }),
      },
      { at: [45, -270], size: [290, 240] },
    ),
  },
});
