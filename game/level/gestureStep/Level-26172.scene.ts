// Lightning has singed nine tails off a spirit on the day she was to become
// immortal. Each colour brings one back, and heaven charges by the seat.

import { drawing, drawProp, type Layer, person } from '../../../art/index.ts';
import { backdrop, component, cover, figure, group, picture, type Vain } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const floats = [component('NodeAnimation', { motion: 'float', size: 8 })];

const red = drawProp('icon:rose');
/** Another red than the lantern's: that of her ninth tail. */
const rose = drawing(() => red.svg().replaceAll('#f8312f', '#b3173f').replaceAll('#ca0b4a', '#7d0f35'), red.box);

const COLOURS = ['blue', 'green', 'yellow', 'teal', 'purple', 'wine', 'red', 'pink', 'gold'] as const;
/** From the left to the right of her. */
const tail = (i: number): Layer => ({
  icon: 'draw:snakeTail',
  color: COLOURS[i]!,
  at: 'behind',
  size: 330,
  grip: [0.08, 0.92],
  dy: -80,
  turn: i * 22 - 88 - 42,
  hidden,
});
type Tail = `wei${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`;
const tails = Object.fromEntries(COLOURS.map((_, i) => [`wei${i + 1}`, tail(i)])) as Record<Tail, Layer>;
const allTails = Object.keys(tails) as Tail[];

const spirit = { wears: 'palace', color: 'white', hair: 'long', hairColor: 'black' } as const;
const glad = { motion: 'shake', mood: 'happy' } as const;
const proud = { motion: 'happy', mood: 'joy' } as const;
const nv = person('woman', {
  ...spirit,
  mood: 'sad',
  slots: {
    ...tails,
    shanzi2: { icon: 'icon:folding-hand-fan', at: 'handRight', size: 130, hidden },
  },
  acts: {
    at_10001: { motion: 'handsOnHips', mood: 'smug' },
    at_10002: { motion: 'idle', mood: 'sad' },
    at_feng: { motion: 'idle', mood: 'cold' },
    at_1: glad,
    at_2: glad,
    at_3: glad,
    at_4: glad,
    at_5: proud,
    at_6: proud,
    at_7: proud,
    at_8: proud,
    at_9: proud,
    at_10: { motion: 'wave', mood: 'smug', shows: ['shanzi2'] },
    at_11: { motion: 'wave', mood: 'smug', shows: ['shanzi2'] },
    at_11_2: { motion: 'scared', mood: 'cold', shows: ['shanzi2'] },
  },
});
const risen = person('woman', {
  ...spirit,
  mood: 'joy',
  slots: { ...tails, shanzi: { icon: 'icon:folding-hand-fan', at: 'handRight', size: 130 } },
  acts: {
    animation: { motion: 'float', shows: allTails },
    at_win2: { motion: 'float', mood: 'shocked', shows: allTails },
  },
});

export default eventScene({
  id: 26172,
  name: '九条尾巴没了',
  title: '找回九条尾巴',
  levelType: '变美',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    nv_talk: { at: [40, 110] },
    men_talk: { at: [220, 140], who: 'guard', tail: 'right' },
    xian_talk: { at: [-60, 190], who: 'rises', mood: 'happy' },
  },
  sounds: { thunder: { sound: 'thunder' }, once_win: { sound: 'sparkle' } },
  lines: {
    wish_1: ['nv_talk', '蓝的那条，最爱装成画'],
    wish_8: ['nv_talk', '青的那条是我妹，她怕淋雨'],
    wish_3: ['nv_talk', '紫的那条，一天到晚赖床'],
    wish_5: ['nv_talk', '粉的那条带褶子，晚上还能拉上'],
    wish_9: ['nv_talk', '玫红的那条，脾气带刺'],
    feng: ['nv_talk', '法力没了，一点风都吹不得'],
    '10001': ['nv_talk', '挨完这道雷，我就成仙了'],
    '10002': ['nv_talk', '坏了，九条尾巴全烧没了'],
    win: ['xian_talk', '我终于上天了'],
    win2: ['men_talk', '一条尾巴一个座，补九张票'],
  },
  vain: {
    xiong: ['nv_talk', '棕的不要，那是刚才烧糊的'],
    tu: ['nv_talk', '白的是兔子尾巴，太短了'],
    nv: ['nv_talk', '啥颜色的东西，就长啥颜色的尾巴'],
    ...COLOURS.reduce<Vain>((rest, _, i) => ({ [`after_${i + 1}`]: rest }), {
      nv: ['nv_talk', '尾巴都齐了，拿啥试试法力'],
    }),
  },
  steps: chapter(1, [
    { id: 1, tips: '拖动小鸟给女孩', says: ['nv_talk', '蓝色的，还会叽叽叫'] },
    { id: 2, tips: '拖动山水画给女孩', says: ['nv_talk', '绿色的，闻着像春游'] },
    { id: 3, tips: '拖动坐垫给女孩', says: ['nv_talk', '紫色的，它说它也要个座'] },
    { id: 4, tips: '拖动雨伞给女孩', says: ['nv_talk', '黄色的，下雨不怕湿尾巴'] },
    { id: 5, tips: '拖动床帘给女孩', says: ['nv_talk', '粉色的，还带褶子'] },
    { id: 6, tips: '拖动灯笼给女孩', says: ['nv_talk', '红色的，晚上不用打灯'] },
    { id: 7, tips: '拖动酒杯给女孩', says: ['nv_talk', '金色的，大王说是纯金，掉色了'] },
    { id: 8, tips: '拖动青蛇给女孩', says: ['nv_talk', '青色的，是我妹妹来帮忙'] },
    { id: 9, tips: '拖动玫瑰给女孩', says: ['nv_talk', '玫红的，小心，有点扎'] },
    { id: 10, after: [1, 2, 3, 4, 5, 6, 7, 8, 9], tips: '拖动扇子给女孩', says: ['nv_talk', '我扇一下，试试法力'] },
    {
      id: 11,
      extra: true,
      trap: true,
      unless: [1, 2, 3, 4, 5, 6, 7, 8, 9],
      errorTips: '您已游戏失败，尾巴没齐不能拖动扇子给女孩',
      says: [
        ['nv_talk', '我扇一下，试试法力'],
        ['nv_talk', '坏了，法力没回来，还扇感冒了'],
      ],
    },
  ]),
  game: {
    room: picture(backdrop('weddingRoom')),
    move2: carried(drawProp('scrollPainting', { color: 'green' }), { at: [285, 160], size: 150 }),
    move6: carried('icon:red-paper-lantern', { at: [130, 300], size: 110, has: floats }),
    move1: carried('bird', { at: [285, 172], size: 74 }),
    nv: figure(nv, { at: [0, -440], scale: 0.92 }),
    move3: carried(drawProp('pillow', { color: 'purple' }), { at: [-165, -45], size: 110 }),
    move5: carried(drawProp('curtains', { color: 'pink' }), { at: [-190, 60], size: 180 }),
    xiong: carried('icon:teddy-bear', { at: [280, -370], size: 110 }),
    tu: carried('icon:rabbit', { at: [-285, -350], size: 100 }),
    move8: carried(drawProp('snake', { color: 'teal' }), { stands: [-265, -612], size: 96 }),
    move4: carried('umbrella', { stands: [-275, -610], size: 160 }),
    move9: carried(rose, { at: [60, -505], size: 120 }),
    move7: carried(drawProp('goblet', { full: 1 }), { at: [60, -565], size: 110 }),
    move10: carried('icon:folding-hand-fan', { at: [280, -545], size: 120 }),
    night: group(
      {
        dark: cover({ opacity: 170 }),
        dian: picture('lightning', { at: [0, 130], size: 230 }),
      },
      { hidden },
    ),
    after_win: group(
      {
        bg1: picture(backdrop('heaven')),
        rises: figure(risen, { at: [-90, -300], scale: 0.9 }),
        guard: figure(person('official', { color: 'gold', mood: 'bored' }), { at: [230, -400], scale: 0.9 }),
      },
      { hidden },
    ),
  },
});
