// He keeps an elephant in a rented flat, and the landlady comes. Whatever has a label
// is furniture, he himself is the lamp, and she charges extra for a lamp that talks.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand for parts that start out of sight, here the label and lampshade he wears and the
 * landlady herself.
 */
const hidden = true;
/**
 * One blue for both lampshades, the one dragged as `dengzhao` and the one he then wears in
 * `after_12`, so that they look like the same object.
 */
const BUCKET = '#1e88d2';
/** One for each tusk. */
const HATS = collage(['icon:womans-hat', 32, 34, 84], ['icon:top-hat', -24, -20, 88]);
/**
 * What the elephant's feet become in step 7.
 */
const SHOES = drawProp('cupboard', { open: 1, inside: ['shoes', 'slippers', 'leatherShoes', 'shoes'] });
/**
 * He is the last piece of furniture. The label shows after step 11 and the shade after step 12,
 * drawn over his face with a high `z` so that it covers the rest of him there. He keeps still with
 * his eyes shut from step 12 through `win`, then gives himself away in `win2` by speaking, which
 * is why the happy mood starts only there.
 */
const man = person('man', {
  color: 'teal',
  mood: 'worried',
  slots: {
    after_11: { icon: 'label', at: 'chest', size: 80, hidden },
    after_12: { icon: 'draw:lampshade', color: BUCKET, at: 'face', size: 210, dy: -75, z: 99, hidden },
  },
  acts: {
    at_11: { motion: 'still', mood: 'neutral' },
    at_12: { motion: 'still', mood: 'asleep' },
    at_win: { motion: 'still', mood: 'asleep' },
    at_win2: { motion: 'still', mood: 'happy' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'bow', mood: 'cry' },
  },
});
/**
 * Her clipboard is in hand from the start, since the whole figure is hidden until she comes in.
 * Her acts have no entry for `win2`, as that line is his.
 */
const landlady = person('mother', {
  color: 'wine',
  mood: 'smug',
  slots: { zhang: { icon: 'clipboard', at: 'handLeft', size: 90 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'lookAround', mood: 'joy' },
    at_win3: { motion: 'point', mood: 'love' },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});

/**
 * Twelve labels serve 13 steps, because step 12 uses the lampshade instead. Steps 1 to 7 have a
 * `now` but no `was`: their targets are parts of the single elephant picture, so each adds
 * furniture in front of it and nothing is taken away. Step 8 is the reverse, a bucket with no
 * `now`, since the lampshade lies behind it. The bucket stands at y 230 with size 100, so its
 * middle is at 280, just where `dengzhao` is placed. Step 12 needs 11 first, and `no_11` and
 * `no_12` are his replies on the way.
 */
export default doorScene({
  id: 28872,
  name: '屋里藏不住了',
  title: '把大象变成家具再开门',
  levelType: '动脑',
  view: { at: [-10, -100], width: 750 },
  bubbles: {
    talk1: { at: [165, 45], who: 'mainSk', tail: 'right' },
    talk2: { at: [240, 60], who: 'guest', tail: 'right' },
    talk3: { at: [235, 20], tail: 'right', voice: 'woman', who: 'before_open' }, // through the door
  },
  lines: {
    start: ['talk3', '开门，看看你养没养宠物'],
    start2: ['talk1', '完了，快给大象贴标签，贴了就是家具'],
    no_11: ['talk1', '我还没贴标签，像偷灯罩的'],
    not_13: ['talk1', '先别开，还看得出是大象'],
    no_12: ['talk1', '先别开，我这盏灯还没罩子'],
    win: ['talk2', '不错，没养宠物，小伙子人呢'],
    win2: ['talk1', '他出去了'],
    win3: ['talk2', '这灯还会说话，房租加四百'],
    nearly: ['talk2', '差点信了，你家家具会喘气'],
    lose: ['talk2', '合同写了不能养猫，你养个这'],
  },
  tray: { what: 'icon:label', count: 12, size: 96 },
  room: {
    room: picture(backdrop('room'), { tint: '#e8f3e0' }),
    men: door(),
    jia: picture('wallShelf', { at: [-70, 215], size: 280 }),
  },
  scene: {
    xiang: picture('icon:elephant', { at: [-95, -145], size: 560 }),
    mainSk: figure(man, { at: [112, -430], scale: 0.8 }),
    guest: figure(landlady, { at: [258, -430], scale: 0.8, hidden }),
  },
  things: { dengzhao: { what: drawProp('lampshade', { color: BUCKET }), at: [0, 280], size: 100, behind: 8 } },
  steps: [
    {
      id: 1,
      tips: '拖动标签到大象的鼻子',
      says: '花洒，出不出水看它心情',
      at: [-320, -290],
      size: 130,
      now: drawProp('shower', { color: 'gold', on: 1 }),
      front: true,
    },
    {
      id: 2,
      tips: '拖动标签到大象的耳朵',
      says: '窗帘，风大自己会扇',
      at: [-130, -10],
      size: 170,
      now: 'curtains',
      front: true,
    },
    {
      id: 3,
      tips: '拖动标签到大象的背',
      says: '沙发，坐上去看得远',
      area: [290, 110, { at: [-5, 105] }],
      at: [-70, 108],
      size: 170,
      now: drawProp('sofa', { color: 'red' }),
      front: true,
    },
    {
      id: 4,
      tips: '拖动标签到大象的牙',
      says: '衣帽架，挂两顶刚好',
      at: [-300, -165],
      size: 110,
      now: HATS,
      front: true,
    },
    {
      id: 5,
      tips: '拖动标签到大象的眼睛',
      says: '挂钟，到点会眨眼',
      at: [-300, -55],
      size: 100,
      now: 'wallClock',
      front: true,
    },
    {
      id: 6,
      tips: '拖动标签到大象的肚子',
      says: '这是墙，会喘气的墙',
      area: [230, 150, { at: [-95, -170] }],
      at: [-25, -150],
      size: 130,
      now: 'icon:framed-picture',
      front: true,
    },
    {
      id: 7,
      tips: '拖动标签到大象的脚',
      says: '鞋柜，自己会走到门口',
      area: [240, 150, { at: [-165, -355] }],
      at: [-205, -370],
      size: 150,
      now: SHOES,
      front: true,
    },
    {
      id: 8,
      tips: '拖动标签到大象的水桶',
      says: '水桶倒过来，就是灯罩，缺个灯',
      on: [0, 230],
      size: 100,
      was: 'icon:bucket',
    },
    {
      id: 9,
      tips: '拖动标签到草垛',
      says: '干草软和，这是懒人椅',
      on: [20, -455],
      size: 100,
      was: 'haystack',
      now: drawProp('armchair', { color: 'yellow' }),
    },
    {
      id: 10,
      tips: '拖动标签到香蕉',
      says: '喂，这是电话，不是它的零食',
      on: [-130, 230],
      size: 100,
      was: 'icon:banana',
      now: 'icon:telephone',
    },
    { id: 11, tips: '拖动标签给男人', says: '我也是家具，落地灯', area: [130, 280, { at: [125, -200] }] },
    {
      id: 12,
      tips: '拖动灯罩给男人',
      says: '不插电，也不亮',
      area: [120, 330, { at: [130, -100] }],
      takes: 'dengzhao',
      after: 11,
    },
    { id: 13, tips: '最后拖动标签到门', area: DOOR },
  ],
});
