// A birthday cake may be cut at midnight, and the girl with the matches guards it. Her parents wait behind the sofa, with spoons.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const WINDOW = { at: [-255, 190], size: 200 } as const;
const CUPBOARD = { stands: [305, -290], scale: 0.72 } as const;

const girl = person('girl', {
  pose: 'desk',
  mood: 'sleepy',
  slots: {
    hat: { look: 'partyHat' },
    matches: { icon: 'draw:match', at: 'handLeft', size: 100 },
  },
  acts: {
    animation: { motion: 'nod', mood: 'sleepy', seconds: 3 },
    right: { motion: 'shake', mood: 'shocked', seconds: 0.6, loop: true },
    at_9: { motion: 'still', mood: 'asleep' },
    at_10: { motion: 'still', mood: 'asleep' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'fallAsleep', mood: 'asleep', seconds: 2, loop: false },
    at_win4: { motion: 'shout', mood: 'angry' },
  },
});
const parent = (who: 'father' | 'mother') =>
  person(who, {
    wears: 'pyjamas',
    pose: 'desk',
    mood: 'smug',
    slots: { spoon: { icon: 'spoon', at: 'handRight', size: 130 } },
    acts: {
      while_each: { motion: 'still', mood: 'bored' },
      at_lose: { motion: 'eat', mood: 'joy' },
      at_win3: { motion: 'hop', mood: 'hungry' },
      at_win4: { motion: 'still', mood: 'shocked' },
      at_win5: { motion: 'clap', mood: 'shy' },
    },
  });
const flickers = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.2 });

export default partInfoScene({
  id: 30982,
  name: '火柴女孩别睡',
  title: '别让她在零点前睡着',
  levelType: '暖心',
  view: { at: [0, -330], width: 700 },
  bubbles: {
    talk1: { at: [60, -215], voice: 'girl' },
    talk2: { at: [-95, 200], voice: 'man' },
    talk3: { at: [85, 195], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '零点才算生日，蛋糕我守着，谁也别想偷吃', 3.5],
    start2: ['talk2', '等她睡着，咱俩先来一口', 2.5],
    each: ['talk3', '居然还能坚持，真讨厌', 2.5],
    each_2: ['talk2', '勺子我都捂热了'],
    each_3: ['talk3', '肚子别叫，她听得见'],
    each_4: ['talk2', '就舔一下奶油，行不行'],
    lastYear: ['talk1', '去年的生日照，蛋糕怎么缺一块'],
    lose: ['talk2', '终于睡着了，小蛋糕，我们来了'],
    win: ['talk1', '零点了，点蜡烛，许愿'],
    win2: ['talk1', '我的愿望是，先睡一会吧'],
    win3: ['talk2', '睡了睡了，快拿盘子'],
    win4: ['talk1', '爸爸！！！妈妈！！！', 1.5],
    win5: ['talk3', '我们在帮你守着呢'],
  },
  steps: [
    { id: 1, tips: '拖动台灯给女孩', says: ['talk1', '好亮，眼皮都关不上'], next: ['talk1', '灯泡先困了'] },
    { id: 2, tips: '拖动月亮给女孩', says: ['talk1', '月亮都没下班，我也不睡'], next: ['talk1', '它躲云里睡了'] },
    { id: 3, tips: '拖动木鱼给女孩', says: ['talk1', '笃笃笃，越敲越精神'], next: ['talk1', '敲着敲着，像催眠'] },
    { id: 4, tips: '拖动手机给女孩', says: ['talk1', '闹钟一响，魂都站起来了'], next: ['talk1', '魂又坐下了'] },
    {
      id: 5,
      tips: '双击窗户，拖动雪堆给女孩',
      says: ['talk1', '雪掉进脖子里，全醒了'],
      next: ['talk1', '雪化了，有点暖和'],
    },
    {
      id: 6,
      tips: '双击盆栽，拖动树叶给女孩',
      says: ['talk1', '别挠我痒痒，哈哈哈'],
      next: ['talk1', '笑累了，靠一下'],
    },
    {
      id: 7,
      tips: '双击柜子，拖动醋坛子给女孩',
      says: ['talk1', '一口老醋，五官都醒了'],
      next: ['talk1', '五官又各回各家了'],
    },
    { id: 8, tips: '拖动咖啡给女孩', says: ['talk1', '我就闻闻，闻着都精神'], next: ['talk1', '鼻子醒了，眼睛没醒'] },
    { id: 9, says: ['talk1', '热水泡泡脚，真舒服'], errorTips: '您已游戏失败，不能拖动水壶给女孩' },
    { id: 10, says: ['talk1', '喝饱了，我就趴一分钟'], errorTips: '您已游戏失败，不能拖动可乐给女孩' },
  ],
  game: {
    room: picture(backdrop('room', 'night')),
    windowOpen: picture(drawProp('windowFrame'), { ...WINDOW, hidden: true }),
    snowing: picture('snow', { at: [-255, 190], size: 180, hidden: true, has: [flickers] }),
    window2: picture('windowFrame', { at: [285, 150], size: 190 }),
    clock: picture('wallClock', { at: [-50, 275], size: 110 }),
    nanSk: figure(parent('father'), { at: [-95, -205], scale: 0.82 }),
    mamaSk: figure(parent('mother'), { at: [85, -205], scale: 0.8 }),
    sofa: picture('sofa', { stands: [0, -270], size: 430 }),
    door: picture(drawProp('cupboard', { open: 1 }), { ...CUPBOARD, hidden: true }),
    treeSk: picture('plant', { stands: [-300, -330], size: 170 }),
    mainSk: figure(girl, { at: [10, -610], scale: 1.2 }),
    mainNode: area([260, 280], { at: [10, -340] }),
    table: picture('table', { stands: [0, -700], size: 430 }),
    cake: picture('icon:birthday-cake', { stands: [10, -515], size: 150 }),
  },
  boxes: {
    windowBox: touched(drawProp('window', { night: 1 }), WINDOW),
    snowDriftBox: carried(drawProp('soil', { color: 'sky' }), {
      at: [-255, 115],
      size: 120,
      reach: [120, 80],
      hidden: true,
    }),
    moonBox: carried('moon', { at: [285, 160], size: 90 }),
    pictureBox: touched('photo', { at: [90, 260], size: 96 }),
    treeBox: touched([150, 230], { at: [-300, -220] }),
    leavesBox: carried('icon:fallen-leaf', { at: [-300, -330], size: 90, hidden: true }),
    doorBox: touched('cupboard', CUPBOARD),
    wineJarBox: carried('wineJar', { stands: [300, -280], size: 100, hidden: true }),
    streetLampBox: carried('lamp', { stands: [-300, -540], size: 100 }),
    woodBox: carried('woodenFish', { stands: [-300, -660], size: 100 }),
    phoneBox: carried(drawProp('phone', { on: 1 }), { at: [-195, -605], size: 110 }),
    coffeeBox: carried('icon:hot-beverage', { stands: [165, -505], size: 90 }),
    kettleBox: carried('kettle', { stands: [305, -540], size: 100 }),
    colaBox: carried('icon:cup-with-straw', { stands: [305, -660], size: 90 }),
  },
});
