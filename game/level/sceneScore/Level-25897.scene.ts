// Three colleagues have called in sick and are at the seaside. So has somebody behind a newspaper.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture, window } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;

const left = person('woman', {
  wears: 'sundress',
  color: 'yellow',
  hair: 'bob',
  slots: {
    face: { face: 'worried', gaze: 'down' },
    zuobiaoqing: { face: 'joy', hidden },
    zuonvshou1: { icon: 'laptop', at: 'behind', size: 130, dx: -62, dy: 0 },
    zuoshouhuan: { icon: 'draw:bracelet', at: 'handLeft', size: 56, z: 62 },
    zuoxiuzi2: { wear: 'top', color: 'white', print: 'stripes', printColor: 'sky', sleeve: 'long' },
  },
  acts: { jing: { motion: 'scared', mood: 'shocked' } },
});
const middle = person('man', {
  wears: 'pyjamas',
  color: 'blue',
  slots: {
    bai: { body: 'normal', skin: 'light', hidden },
    nanshaishang: { body: 'normal', skin: 'red' },
    kuzi: { wear: 'shorts', color: 'green', hidden },
    shangyi: { wear: 'top', color: 'white', print: 'flowers', printColor: 'pink', sleeve: 'short', hidden },
    nanshoushi2: { icon: 'thermometer', at: 'handLeft', size: 110 },
    tui: { icon: 'crab', at: 'feet', size: 104, dx: 44, z: 1 },
  },
  acts: { jing: { motion: 'scared', mood: 'shocked' } },
});
const right = person('woman', {
  wears: 'playsuit',
  color: 'teal',
  hair: 'none',
  slots: {
    younvtoufa: { hair: 'tangled', color: 'chestnut' },
    toufa: { hair: 'long', color: 'chestnut', hidden },
    younvpang: { icon: 'ring-buoy', at: 'chest', size: 210, dy: 80, z: 63 },
    younvshouzhi1: { icon: 'alarm-clock', at: 'handRight', size: 110 },
    youshouhuan: { icon: 'draw:bracelet', at: 'handLeft', size: 56, hidden },
    younvkuzi: { icon: 'shorts', at: 'head', size: 150, dy: 52, z: 99 },
    paizi: { icon: 'hibiscus', at: 'head', size: 80, dx: 44, dy: 40, hidden },
  },
  acts: { jing: { motion: 'scared', mood: 'shocked' } },
});
const boss = person('boss', {
  wears: 'shorts',
  color: 'red',
  slots: {
    quan: { icon: 'ring-buoy', at: 'chest', size: 300, dy: 90, z: 90 },
    baozhi: { icon: 'newspaper', at: 'face', size: 190, z: 95 },
  },
  acts: { kan: { motion: 'idle', mood: 'shocked', hides: ['baozhi'] } },
});

/** He sits in the water up to his ring. */
const waves = drawing(
  () => oval(90, 20, 90, 20, '#c4eaef') + oval(90, 26, 90, 18, '#8fd0dc') + rect(0, 28, 180, 16, '#8fd0dc', 8),
  () => ({ x: 0, y: 0, width: 180, height: 44 }),
);

export default groupPhotoScene({
  id: 25897,
  name: '度假照翻车了',
  title: '拍张度假照',
  teller: 'man',
  photo: '病假第一天',
  view: { at: [0, -150], width: 740 },
  voices: { p1: 'woman', p2: 'man', p3: 'girl' },
  bubbles: { boss_talk: { at: [125, 160], tail: 'right' } },
  vain: {
    boss: [
      ['boss_talk', '看报呢，别看我'],
      ['boss_talk', '咳，咳，我嗓子疼'],
    ],
    sunscreen: ['p2_talk', '先给我，我都快熟了'],
    p2_dress: ['p2_talk', '别乱戴，我腿上正凉快呢'],
    yezi: ['p2_talk', '椰子留着，它又没请病假'],
    bing: ['p1_talk', '冰别拿走，生病才不吃冰'],
  },
  lines: {
    '10001': ['p2_talk', '仨人都请了病假，拍完赶紧装病'],
    wish_1: ['p3_talk', '今天轮到我住院了，牌子在谁那'],
    wish_3: ['p1_talk', '海边怎么还有开会的声音'],
    wish_4: ['p1_talk', '这条纹袖子，海鸥见了都喊我床号'],
    wish_5: ['p2_talk', '我手心，怎么还在发烧'],
    wish_8: ['p2_talk', '谁在底下拽我裤腿'],
    wish_10: ['p3_talk', '一到九点，我就想跑着去打卡'],
    wish_6: ['p2_talk', '我裤子呢，刚才还在'],
    wish_7: ['p2_talk', '晒成这样，谁信我在家躺着'],
    not_7: ['p2_talk', '先把包打开呀'],
    win: ['p1_talk', '等下，后面那人怎么像王总'],
    win2: ['boss_talk', '嘘，我也请的病假'],
  },
  people: {
    p1: figure(left, { at: [-232, -545], scale: 1 }),
    p2: figure(middle, { at: [0, -520], scale: 1 }),
    p3: figure(right, { at: [232, -545], scale: 1 }),
  },
  faults: {
    p1_cuff2: {
      on: ['p1', 'handLeft'],
      place: { at: [-272, -250], size: [80, 130] },
      like: 'p1_cuff',
      swipe: 'up',
      hides: 'zuoxiuzi2',
      clears: 'p1_cuff',
    },
    bracelet: {
      on: ['p1', 'handLeft'],
      onto: 'p3',
      hides: 'zuoshouhuan',
      gives: { p3: 'youshouhuan' },
      tips: '拖动左边女孩的手环给右边女孩',
      says: '住院手环轮流戴，今天到你了',
    },
    p1_eyes: {
      on: ['p1', 'face'],
      swipe: 'left',
      hides: 'face',
      shows: 'zuobiaoqing',
      tips: '左滑左边女孩的眼睛',
      says: '群里说，王总今天也病了',
    },
    p1_hand: {
      on: ['p1', 'belly'],
      place: { at: [-318, -218], size: [104, 112] },
      hides: 'zuonvshou1',
      tips: '点击左边女孩背后的电脑',
      says: '请着病假呢，还改方案',
    },
    p1_cuff: {
      on: ['p1', 'handRight', -10, 50],
      swipe: 'up',
      hides: 'zuoxiuzi2',
      clears: 'p1_cuff2',
      tips: '上滑左边女孩的病号服袖子',
      says: '谁度假还穿病号服呀',
    },
    p2_hand: {
      on: ['p2', 'handLeft'],
      swipe: 'down',
      hides: 'nanshoushi2',
      tips: '下滑男人手里的体温计',
      says: '体温计泡过热水，四十二度',
    },
    p2_dress: {
      on: ['p3', 'hat'],
      hides: 'younvkuzi',
      place: { z: 1 },
      onto: 'p2',
      takes: { p2: 'clothes' },
      gives: { p2: ['kuzi', 'shangyi'] },
      tips: '拖动女孩头上的裤子给男人',
      says: ['p2_talk', '我说裤子呢，原来当帽子了'],
    },
    bag: {
      on: ['p1', 'feet', -20, 10],
      thing: 'icon:handbag',
      place: { size: 110 },
      swipe: 'up',
      opens: 'sunscreen',
    },
    sunscreen: {
      on: ['p1', 'feet', -20, 10],
      thing: 'icon:lotion-bottle',
      place: { size: 110, hidden },
      onto: 'p2',
      takes: { p2: 'nanshaishang' },
      gives: { p2: 'bai' },
      tips: '上滑地上的包，|拖动防晒霜给男人',
      says: ['p2_talk', '白回来了，这才像在家躺着的'],
    },
    p2_foot: {
      on: ['p2', 'feet', 40, 0],
      swipe: 'right',
      hides: 'tui',
      tips: '右滑男人脚边的螃蟹',
      says: '夹得好，这回真能请病假了',
    },
    graySky: {
      on: ['p1', 'hat'],
      thing: 'icon:cloud-with-lightning-and-rain',
      place: { at: [-235, 225], size: 210 },
      tips: '点击天上的乌云',
      says: '乌云一走，我们的病就好了',
    },
    p3_hand: {
      on: ['p3', 'handRight', -20],
      swipe: 'down',
      hides: 'younvshouzhi1',
      tips: '下滑右边女孩手里的闹钟',
      says: '闹钟扔了，今天不打卡',
    },
    p3_hair: {
      on: ['p3', 'face', 0, 30],
      place: { size: [190, 260] },
      swipe: 'up',
      hides: 'younvtoufa',
      shows: ['toufa', 'paizi'],
      tips: '上滑右边女孩的头发',
      says: '海风吹的，比老板的脾气还大',
    },
    p3_belly: {
      on: ['p3', 'waist'],
      hides: 'younvpang',
      tips: '点击右边女孩的救生圈',
      says: '拍个照而已，又不下水',
    },
  },
  game: {
    beach: picture(backdrop('seaside')),
    bing: picture('icon:shaved-ice', { stands: [-110, -645], size: 92 }),
    yezi: picture('icon:coconut', { stands: [120, -640], size: 92 }),
    sea: window([260, 215], { boss: figure(boss, { at: [0, -185], scale: 0.56 }) }, { at: [118, 45] }),
    waves: picture(waves, { at: [118, -54] }),
  },
});
