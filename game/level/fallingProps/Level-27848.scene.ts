// The road to the palace. Whoever arrives with enough charm is received by the emperor, whose homework stands on all the signs.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  type Actor,
  area,
  backdrop,
  component,
  disguise,
  figure,
  group,
  picture,
  words,
} from '../../../workshop/kit/index.ts';
import { fallingPropsScene } from './fallingProps.scene.ts';

/** From rags to the phoenix crown. */
const stages = (mood?: 'sad'): readonly Actor[] => [
  person('poorGirl', { mood: mood ?? 'hungry' }),
  person('poorGirl', { mood: mood ?? 'neutral', slots: { dirt: { look: 'dirty', hidden: true } } }),
  person('servant', { color: 'green', ...(mood && { mood }) }),
  person('servant', { color: 'sky', mood: mood ?? 'happy' }),
  person('consort', { color: 'purple', mood: mood ?? 'happy' }),
  person('consort', { mood: mood ?? 'joy' }),
  person('consort', {
    color: 'gold',
    mood: mood ?? 'wink',
    slots: { fan: { icon: 'folding-hand-fan', at: 'handRight' } },
  }),
  person('empress', { mood: mood ?? 'smug' }),
];
/**
 * One number for each look that `stages` returns, counted from 1. The cast in `numbered` relies on
 * it, so list and type must change together: with a ninth look `ren9` would exist and not
 * type-check, with only seven `ren8` would type-check and be missing.
 */
type Stage = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;
/**
 * The look at index 0 becomes `ren1`, the one at index 7 `ren8`, each paired with the same motion.
 * Object.fromEntries forgets the exact keys, so the cast gives them back. The level builds these
 * very names from its stage number, so a new prefix has to be changed there too.
 */
const numbered = <Name extends string>(name: Name, looks: readonly Actor[], moves: 'hop' | 'still') =>
  Object.fromEntries(looks.map((who, i) => [`${name}${i + 1}`, [who, moves] as const])) as Record<
    `${Name}${Stage}`,
    readonly [Actor, 'hop' | 'still']
  >;
/**
 * Holds only the `ren` looks, since a refusal or a win is never played on her while she is still
 * on the road.
 */
const girl = disguise(numbered('ren', stages(), 'hop'));
/**
 * She needs the `ren` looks here as well, because `showStage` in the level dresses both figures in
 * one loop. The refused ones let a lost run keep the clothes she reached: stage 3 ends in
 * `refused3`, still the servant in green, but sad and standing still. `stunned` is the empress,
 * whatever stage she won with.
 */
const received = disguise({
  ...numbered('ren', stages(), 'hop'),
  ...numbered('refused', stages('sad'), 'still'),
  stunned: [person('empress', { mood: 'shocked' }), 'still'],
});
/**
 * The level plays `animation` on a win and `animation2` on a loss. The books in his hand start
 * hidden and only the first act lists them under `shows`, so a refusal comes without homework.
 */
const emperor = person('emperor', {
  slots: { zuoye: { icon: 'icon:books', at: 'handRight', size: 130, hidden: true } },
  acts: {
    animation: { motion: 'give', mood: 'joy', shows: ['zuoye'] },
    animation2: { motion: 'no', mood: 'disgusted' },
  },
});

/**
 * Legs first and seat last, so that the seat covers their upper ends: they begin at 20 and it
 * reaches down to 30. The box is written by hand and must follow the shapes: 20 + 96 = 116 is its
 * height.
 */
const bench = drawing(
  () => rect(34, 20, 22, 96, '#8a5a38', 4) + rect(254, 20, 22, 96, '#8a5a38', 4) + rect(0, 0, 310, 30, '#b97b4b', 8),
  () => ({ x: 0, y: 0, width: 310, height: 116 }),
);
/**
 * Filling for the stall of `kanhuaben` only. The books she has to catch are `icon:books` under
 * `good`.
 */
const BOOKS = ['blue-book', 'orange-book', 'green-book', 'closed-book'];
/**
 * One setting for all five sticks of tanghulu, so a change here reaches the whole row.
 */
const sways = component('NodeAnimation', { motion: 'swing', size: 4, seconds: 1.4 });

/**
 * `run` is the road in order, and `takes` has to fit the total she has at each sign. `4×7` is a
 * fixed 28, while `×2` adds as much as she already has: it loses to `8^4` as long as that is under
 * 4096, and beats `999` from 1000 on. So a new worth early on can turn a later sign round. `shows`
 * names a key of `events`, all hidden at first; `warns` and `says` name keys of `lines`; `dismiss`
 * names the area inside `laobao`.
 */
export default fallingPropsScene({
  id: 27848,
  name: '魅力值飙升',
  title: '天上掉的书和银子，一个也别漏',
  closes: '10003',
  levelType: '变美',
  view: { at: [0, -190], width: 620 },
  teller: 'girl',
  messageAt: [0, -615],
  bubbles: {
    talk: { at: [120, 120], who: 'huangshang', tail: 'right' },
  },
  lines: {
    '10001': ['', '皇上专挑爱看书的，漏一本都不要'],
    '1': ['', '大夫说我没病，就是太好看'],
    '2': ['', '就看一页，天怎么黑了'],
    '3': ['', '糖葫芦粘住牙了，笑不出来'],
    '4': ['', '媒婆太能说，我差点嫁给王大爷'],
    spoilt: ['', '错了一样，补不回来，进宫只能数鸡蛋'],
    w6: ['', '牌子别看谁长，算算谁多'],
    w78: ['', '九百多听着多，我现在可不少'],
    w24: ['', '怪了，算术题咋挂街上了'],
    w53: ['', '又来一道，这是谁不想写的作业'],
    w13: ['', '右边有话本，上回一看看到天黑'],
    w39: ['', '左边那大夫，一开口就夸人'],
    w63: ['', '糖葫芦粘牙，得跳过去'],
    w90: ['', '媒婆来了，点两下轰走，再跳板凳'],
    '10002': ['talk', '账对不上，你去数鸡蛋吧'],
    '10003': ['talk', '爱妃别走，明天还有八百道'],
    zuoye: ['talk', '路上那些算术题，都是朕的作业'],
  },
  counts: '魅力值',
  good: ['icon:books', drawProp('ingot', { color: 'grey' })],
  bad: ['roastChicken', 'bed'],
  pace: 0.9,
  rule: '错一个，就当不成妃子',
  run: [
    ['+--+', 1],
    { gives: { left: 'x4', right: '4×7' }, takes: ['right'], warns: 'w6' },
    ['+-+--+', 100],
    { shows: 'kanhuaben', gives: { right: '-100' }, takes: ['left', 'middle'], warns: 'w13', says: '2' },
    ['+--+-++--+', 80],
    { gives: { left: '5×6', right: '5^2' }, takes: ['left'], warns: 'w24' },
    ['+-+--+-+-++--+', 70],
    { shows: 'kanzhen', gives: { left: '800' }, takes: ['left'], warns: 'w39', says: '1' },
    ['+--+-+-+--+-+', 125],
    { gives: { left: '8^4', right: '×2' }, takes: ['left'], warns: 'w53' },
    ['-+-++-+-+', 340],
    { shows: 'bingtanghulu', gives: { middle: '-300' }, jump: true, warns: 'w63', says: '3' },
    ['+-+--+-++-+--+', 100],
    { gives: { left: '999', right: '×2' }, takes: ['right'], warns: 'w78' },
    ['+--++-+--+', 100],
    { shows: 'laobao', gives: { middle: '-500' }, jump: true, dismiss: 'qita', warns: 'w90', says: '4' },
  ],
  steps: [
    { id: 1, tips: '接住书和银子，别看话本，牌子选算出来更大的' },
    { id: 2, tips: '拖动女孩到左边看大夫' },
    { id: 3, tips: '上滑女孩跳过糖葫芦' },
    { id: 4, tips: '双击媒婆，再|上滑女孩跳过板凳' },
  ],
  failTips: '您的操作已失误，正确操作为【接住所有书和银子，躲开烤鸡和床，牌子选算出来更大的】',
  role: figure(girl, { at: [0, 0] }),
  events: {
    kanhuaben: group(
      {
        stall: picture(drawProp('stall', { inside: BOOKS }), { stands: [190, -90], size: 260 }),
        books: picture('icon:open-book', { at: [190, 20], size: 110 }),
      },
      { hidden: true },
    ),
    kanzhen: group(
      {
        doctor: figure(person('oldMan', { wears: 'scholar', mood: 'happy' }), { at: [-190, -190], scale: 0.7 }),
        sign: words('看诊', { letters: 56, color: '#2fb36f', rim: '#ffffff', rimWidth: 12 }, { at: [-190, 215] }),
      },
      { hidden: true },
    ),
    bingtanghulu: group(
      Object.fromEntries(
        [-240, -120, 0, 120, 240].map((x, i) => [
          `stick${i}`,
          picture('tanghulu', { at: [x, -40], size: 75, has: [sways] }),
        ]),
      ),
      { hidden: true },
    ),
    laobao: group(
      {
        bench1: picture(bench, { at: [-160, -52] }),
        bench2: picture(bench, { at: [160, -52] }),
        qita: area(
          [260, 380],
          { at: [0, 100] },
          {
            aunt: figure(
              person('oldWoman', {
                wears: 'palace',
                color: 'pink',
                mood: 'joy',
                slots: { flower: { icon: 'hibiscus', at: 'head' } },
                acts: { animation: 'argue' },
              }),
              { at: [0, -190], scale: 0.8 },
            ),
          },
        ),
      },
      { hidden: true },
    ),
  },
  end: {
    palace: picture(backdrop('palace')),
    jiesuan_nv: figure(received, { at: [-150, -520] }),
    huangshang: figure(emperor, { at: [560, -520], scale: [-1, 1] }),
  },
  game: {
    road: picture(backdrop('ancientStreet')),
    gate: picture('palaceGate', { stands: [0, -92], size: 170 }),
  },
});
