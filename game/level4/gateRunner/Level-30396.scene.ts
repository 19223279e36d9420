// A boy eats until he is tall enough for the roller coaster, and then too tall for it.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

const boy = (view: 'front' | 'back') =>
  person('boy', {
    view,
    wears: 'nothing',
    shoes: 'none',
    mood: 'happy',
    acts: { at_won_2: { motion: 'idle', mood: 'cry' } },
  });
/** His clothes stay as they were, the birds don't. */
const looks: readonly Look[] = [
  {
    size: 0.6,
    has: {
      yi: { wear: 'hoodie', color: 'orange' },
      ku: { wear: 'trousers', color: 'blue' },
      xie: { shoes: 'sneakers', color: 'red' },
    },
  },
  { at: 12, size: 0.7 },
  { at: 24, size: 0.8, has: { yi: { wear: 'top', color: 'orange' } } },
  { at: 36, size: 0.9, has: { ku: { wear: 'trousers', color: 'blue', length: 0.6 } } },
  { at: 48, size: 1, has: { xie: { shoes: 'none' } } },
  { at: 60, size: 1.1, has: { ku: { wear: 'shorts', color: 'blue' } } },
  { at: 72, size: 1.25, has: { niao: { icon: 'bird', at: 'head', size: 90 } }, lift: 60 },
  { at: 100, size: 1.4, has: { yun: { icon: 'cloud', at: 'behind', size: 260, dy: -140 } }, lift: 60 },
];
const clerk = person('clerk', { mood: 'happy' });
const father = person('father', {
  wears: 'casual',
  color: 'green',
  mood: 'worried',
  acts: { at_won_3: { motion: 'laugh', mood: 'joy' } },
});

export default runScene({
  id: 30396,
  name: '一口吃成大个子',
  title: '帮男孩长高100厘米',
  levelType: '搞笑',
  view: { at: [0, -140], width: 740 },
  voice: 'boy',
  speaksAt: [0, -200],
  bubbles: {
    talkYuan: { at: [200, 30], who: ['yuan', 'yuan3'], tail: 'right' },
    talkHai: { at: [-120, -80], who: 'runner1' },
    talkGao: { at: [-40, 205], who: 'runner2' },
    talkYuan2: { at: [265, -228], who: 'yuan2', tail: 'right' },
    talkBa: { at: [-265, -228], who: 'ba' },
  },
  lines: {
    open: ['talkYuan', '小朋友，太矮了不能坐过山车'],
    open_2: ['talkHai', '等着，我去吃两口就长高'],
    start: ['talkRun', '奶奶说，吃啥就像啥'],
    missed: ['', '漏了一口，裤腿又长了一截'],
    caught: ['', '这个不长个，只长脾气'],
    nothing: ['talkRun', '空着嘴，长不高'],
    won: ['talkYuan2', '太高了，装不下您'],
    won_2: ['talkGao', '那我能坐啥'],
    won_3: ['talkBa', '蹲下，爸爸坐会儿'],
    lost: ['talkYuan', '头发不算，还差一点'],
  },
  runner: boy('back'),
  looks,
  counts: 'icon:straight-ruler',
  from: 0,
  goal: 100,
  reach: 100,
  unit: 2,
  good: { 牛奶: 'icon:glass-of-milk', 鸡蛋: 'icon:egg' },
  bad: { 手机: 'icon:mobile-phone', 可乐: 'icon:cup-with-straw' },
  calls: '男孩',
  stages: [
    {
      falls: [3, 2],
      right: ['浇葱的水', 'wateringCan', 8, '我家的葱，都一米八了'],
      wrong: ['内增高鞋垫', 'icon:running-shoe', -5, '垫了五层，脚脖子没了'],
    },
    {
      falls: [3, 3],
      right: ['长颈鹿的饭', 'icon:giraffe', 10, '它低头看我，我抬头看它，平了'],
      wrong: ['乌龟的饭', 'icon:turtle', -5, '吃完就想把头缩回去'],
    },
    {
      falls: [3, 3],
      right: ['春天的竹笋', 'bamboo', 10, '一夜一节，裤子变短裤了'],
      wrong: ['土豆泥', 'icon:potato', -5, '它在地里，就没打算往上长'],
    },
    {
      falls: [3, 3],
      right: ['一根面条', drawProp('wire', { color: 'yellow' }), 12, '三米长一根，我得长高才吸得完'],
      wrong: ['压缩饼干', 'icon:cookie', -8, '人也跟着压缩了'],
    },
    {
      falls: [3, 3],
      right: ['睡一觉', 'icon:sleeping-face', 12, '醒来，脚在隔壁房间'],
      wrong: ['写作业', 'icon:memo', -8, '写着写着，就趴下了'],
    },
    {
      falls: [3, 2],
      hint: '光饼没味，光葱太冲',
      right: ['大葱', 'springOnion', 12, '葱往上长，我也往上长'],
      wrong: ['大饼', 'icon:flatbread', 2, '光吃饼，横着长了'],
      third: ['大饼卷大葱', 'icon:burrito', 12, '一口下去，看见我家楼顶了'],
      firstWillDo: true,
    },
  ],
  road: endlessWay(
    ['#f7c6d9', '#fdf0d5', '#f59fb8'],
    [
      picture('icon:carousel-horse', { stands: [-335, -60], size: 110 }),
      picture('streetLamp', { stands: [361, -186], scale: 0.6 }),
      picture('icon:balloon', { stands: [-335, -420], size: 100 }),
      picture('icon:circus-tent', { stands: [335, -620], size: 120 }),
      picture('bench', { stands: [-345, -746], scale: 0.6 }),
    ],
  ),
  before: {
    fair1: picture(backdrop('park')),
    coaster: picture('icon:roller-coaster', { stands: [-190, -150], size: 360 }),
    runner1: figure(boy('front'), { at: [-120, -490], scale: 0.9 }),
    yuan: figure(clerk, { at: [200, -480] }),
  },
  won: {
    fair2: picture(backdrop('park')),
    runner2: figure(boy('front'), { at: [0, -560], scale: 2 }),
    coaster2: picture('icon:roller-coaster', { stands: [-262, -170], size: 215 }),
    ba: figure(father, { at: [-265, -560], scale: 0.65 }),
    yuan2: figure(clerk, { at: [275, -560], scale: 0.65 }),
  },
  lost: {
    fair3: picture(backdrop('park', 'evening')),
    coaster3: picture('icon:roller-coaster', { stands: [-190, -150], size: 360 }),
    runner3: figure(boy('front'), { at: [-120, -490], scale: 1.15 }),
    yuan3: figure(clerk, { at: [200, -480] }),
  },
});
