// She is seventy, and her boss won't let her retire. Milk makes everything
// young, so she gets younger until she can knock him over and quit.

import { line, path } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const HERE = { at: [-80, -420], scale: 0.95 } as const;
const HER = [150, 300, { at: [-80, -170] }] as const;

const old = person('oldWoman', {
  mood: 'worried',
  slots: { guai: { icon: 'white-cane', at: 'handRight', size: 190 } },
  acts: { animation: { motion: 'idle', mood: 'worried' }, at_lose: { motion: 'cry', mood: 'cry', hides: ['guai'] } },
});
/** From fifty to twenty in four steps. */
const younger = person('woman', {
  hair: 'none',
  wears: 'nothing',
  shoes: 'slippers',
  mood: 'happy',
  slots: {
    before_12: { look: 'eyeBags' },
    before_13: { hair: 'bun', color: 'grey' },
    after_13: { hair: 'long', color: 'black', hidden },
    before_14: { wear: 'cardigan', color: 'purple' },
    after_14: { wear: 'sundress', color: 'pink', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    at_13: { motion: 'nod', mood: 'joy' },
    at_14: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'kick', mood: 'smug', loop: false },
    at_leave: { motion: 'run', mood: 'joy', view: 'left' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const parasol = drawing(
  () =>
    line('150,40 150,430', '#b07a45', 12) +
    path('M0 150 Q20 20 150 10 Q280 20 300 150 Z', '#f2415a') +
    path('M60 150 Q70 40 150 10 Q112 60 112 150 Z M188 150 Q188 60 150 10 Q230 40 240 150 Z', '#ffffff'),
  () => ({ x: 0, y: 0, width: 300, height: 430 }),
);
const boss = person('boss', {
  mood: 'angry',
  slots: {
    ka: { icon: 'identification-card', at: 'handLeft', size: 90 },
    given: { icon: 'identification-card', at: 'handRight', size: 90, hidden },
  },
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_win: { motion: 'lookAround', mood: 'worried' },
    once_win2: { motion: 'flung', mood: 'shocked', hides: ['ka'] },
    at_lose: { motion: 'give', mood: 'joy', shows: ['given'], hides: ['ka'] },
  },
});

export default doorScene({
  id: 28685,
  name: '老板来前变年轻',
  title: '让奶奶变年轻再开门',
  set: { doubleTapSeconds: 0.3, swipeReach: 30 },
  sounds: { once_win2: { sound: 'hit' } },
  loses: { at: 'end', back: 'mistake' },
  levelType: '变美',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-10, 105], who: ['niang', 'before_11'] },
    talk2: { at: [230, 105], who: ['before_open', 'guest'], tail: 'right' },
    talk3: { at: [-110, 40], who: 'niang', tail: 'right', voice: 'oldWoman' }, // leaves room for whoever flies out
    talk4: { at: [120, 60], who: 'ta', mood: 'happy' },
  },
  lines: {
    start: ['talk2', '王奶奶开门，您这个月旷工两回了'],
    start2: ['talk1', '我七十了还不让退休，再年轻点就好了'],
    no_11: ['talk1', '我还七十呢，先给我喝口奶'],
    no_12: ['talk1', '先抹脸，再弄别的'],
    no_13: ['talk1', '白头发穿花裙子，像什么话'],
    not_15: ['talk1', '别开，他一看就知道是我'],
    win: ['talk2', '姑娘，你家王奶奶呢'],
    win2: ['talk3', '我就是你王奶奶'],
    win3: ['talk4', '我才二十岁，这班我不上了'],
    lose: ['talk2', '老物件还在，没走错，来打个卡'],
    nearly: ['talk2', '差点以为走错门了，走，打卡去'],
  },
  vain: {
    after_14: { men: ['talk1', '这门比我还老，喝口奶才开得动'] },
    old_10: ['talk1', '破成这样，先给它喝口奶'],
    before_14: {
      men: 'not_15',
      after_11: ['talk1', '奶喝饱了，再年轻就得靠打扮'],
      mianshuang: { brought: ['talk1', '别抹那儿，这是给我用的'] },
      jiafa: { brought: ['talk1', '别乱放，这是给我戴的'] },
      qunzi: { brought: ['talk1', '别乱放，这是给我穿的'] },
      brought: ['talk1', '奶刚好够分，别浪费'],
    },
  },
  tray: { what: 'icon:baby-bottle', count: 12, size: 100 },
  room: {
    jia: picture(backdrop('room')),
    jiazi: picture('wallShelf', { at: [-95, 236], size: [510, 50] }),
    men: door(),
  },
  openers: {},
  goes: { win2: { niang: [20, -420] } },
  things: {
    mianshuang: { what: 'creamJar', at: [-280, -405], size: 90, behind: 2 },
    jiafa: { what: drawProp('wig', { color: 'black' }), at: [150, -400], size: 100, behind: 8 },
    qunzi: { what: outfit('sundress', { color: 'pink' }), at: [-290, -190], size: 130, behind: 10 },
  },
  pages: {
    win3: {
      hai: picture(backdrop('seaside')),
      san: picture(parasol, { at: [-215, -215] }),
      ta: figure(
        person('woman', {
          hair: 'long',
          hairColor: 'black',
          wears: 'sundress',
          color: 'pink',
          slots: { mojing: { look: 'sunglasses' }, ye: { icon: 'coconut', at: 'handLeft', size: 110 } },
          acts: { animation: { motion: 'dance', mood: 'joy' } },
        }),
        { at: [60, -440] },
      ),
    },
  },
  scene: {
    before_11: figure(old, HERE),
    after_11: group({ niang: figure(younger, HERE) }, { hidden }),
    guest: figure(boss, { at: [235, -420], scale: 0.95, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动奶瓶给母鸡',
      says: '母鸡变小鸡，今晚没汤了',
      on: [50, -455],
      size: 100,
      was: drawProp('chicken'),
      now: ['icon:front-facing-baby-chick', 62],
    },
    {
      id: 2,
      tips: '拖动奶瓶到核桃',
      says: '核桃的褶子没了，就是面霜',
      at: [-280, -405],
      size: 90,
      was: 'walnut',
    },
    {
      id: 3,
      tips: '拖动奶瓶给蝴蝶',
      says: '蝴蝶变回虫子，有点想不开',
      at: [-290, 290],
      size: 100,
      was: 'icon:butterfly',
      now: 'icon:bug',
      moves: 'float',
    },
    {
      id: 4,
      tips: '拖动奶瓶到红酒',
      says: '八二年的酒，变回葡萄了',
      at: [-170, 300],
      size: 110,
      was: 'wineBottle',
      now: 'icon:grapes',
    },
    {
      id: 5,
      tips: '拖动奶瓶到大树',
      says: '百年老树，一口回到幼儿园',
      on: [265, -455],
      size: 150,
      was: 'tree',
      now: ['icon:seedling', 70],
    },
    {
      id: 6,
      tips: '拖动奶瓶到面包',
      says: '面包年轻的时候，也是根草',
      at: [-50, 300],
      size: 100,
      was: 'icon:bread',
      now: 'icon:sheaf-of-rice',
    },
    {
      id: 7,
      tips: '拖动奶瓶到老座机',
      says: '座机变手机，年轻了五十岁',
      at: [80, 300],
      size: 100,
      was: 'icon:telephone',
      now: 'icon:mobile-phone',
    },
    {
      id: 8,
      tips: '拖动奶瓶到拖把头',
      says: '拖把的白头发，全黑了',
      at: [150, -400],
      size: 100,
      was: 'mop',
    },
    {
      id: 9,
      tips: '拖动奶瓶到旧箱子',
      says: '箱子年轻了，还记得我的嫁妆',
      on: [-290, -300],
      size: 130,
      was: 'chest',
      now: drawProp('chest', { open: 1, inside: [] }),
    },
    {
      id: 10,
      tips: '拖动奶瓶到破裙子',
      says: '这裙子跟我同岁，它先年轻了',
      at: [-290, -190],
      size: 130,
      was: outfit('raggedDress'),
      behind: 9,
    },
    { id: 11, tips: '拖动奶瓶给奶奶', says: '五十了，腰不疼了，还能再小点', area: HER },
    {
      id: 12,
      tips: '拖动奶瓶到核桃，|拖动面霜给女人',
      says: '四十了，正是能加班的年纪，不行',
      area: HER,
      takes: 'mianshuang',
      after: 11,
    },
    {
      id: 13,
      tips: '拖动奶瓶到拖把头，|拖动假发给女人',
      says: '三十了，老板要给我升职，再小点',
      area: HER,
      takes: 'jiafa',
      after: 12,
    },
    {
      id: 14,
      tips: '拖动奶瓶到箱子和裙子，|拖动裙子给女人',
      says: '二十了，腿脚有劲，能踢人了',
      area: HER,
      takes: 'qunzi',
      after: 13,
    },
    { id: 15, tips: '最后拖动奶瓶到门', says: ['talk2', '我进来了'], area: DOOR },
  ],
});
