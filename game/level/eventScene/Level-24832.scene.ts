// Mum calls by video, and her son has said that he eats greens and sleeps at ten. Only what the phone shows has to be true.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const son = person('man', {
  wears: 'shorts',
  color: 'red',
  hair: 'messy',
  mood: 'scared',
  shoes: 'slippers',
  slots: {
    face: { face: 'scared' },
    xiaba: { look: 'eyeBags' },
    chenshan: { wear: 'top', color: 'white', collar: 'white', tie: 'blue', sleeve: 'long', hidden: true },
    yanjing: { look: 'glasses', hidden: true },
    toufa: { hair: 'slick', color: 'black', hidden: true },
  },
  acts: {
    at_win: { motion: 'wave', mood: 'joy' },
    at_win2: { motion: 'scared', mood: 'shocked' },
  },
});
const mother = person('mother', { mood: 'happy' });

/** His shorts, and no trousers. */
const seenBehind = drawing(
  () =>
    rect(4, 26, 16, 40, '#ffcfa8', 5) +
    rect(32, 26, 16, 40, '#ffcfa8', 5) +
    rect(0, 0, 52, 20, '#f2435d', 4) +
    rect(0, 8, 24, 32, '#f2435d', 4) +
    rect(28, 8, 24, 32, '#f2435d', 4),
  () => ({ x: 0, y: 0, width: 52, height: 66 }),
);

/** Mum sees this much: from the belt upwards. */
const frame = drawing(
  () =>
    rect(0, 0, 470, 560, 'none', 44, 'stroke="#2b2446" stroke-width="24"') +
    rect(0, 0, 470, 560, 'none', 40, 'stroke="#6f6890" stroke-width="5"') +
    rect(185, -7, 100, 14, '#6f6890', 7),
  () => ({ x: -12, y: -12, width: 494, height: 584 }),
);

export default eventScene({
  id: 24832,
  name: '妈妈突然打视频',
  title: '别让妈妈在视频里看出来',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -40], width: 740 },
  bubbles: {
    ma_talk: { at: [165, 200], tail: 'right', voice: 'woman' },
    er_talk: { at: [-30, 155], who: 'erzi', tail: 'right' },
    men_talk: { at: [300, 130], tail: 'right', who: 'mama' },
  },
  lines: {
    start: ['ma_talk', '儿子，让妈看看你瘦了没'],
    ground: ['er_talk', '地上妈看不见，不用管'],
    win: ['ma_talk', '挺好，妈这就敲门'],
    win2: ['er_talk', '完了，门口没有框'],
    win3: ['men_talk', '儿子，你裤子呢'],
  },
  steps: [
    { id: 1, tips: '拖动衬衫给儿子', says: ['er_talk', '上班就穿这个，凉快'] },
    { id: 2, tips: '拖动眼镜给儿子', says: ['er_talk', '黑眼圈是镜框，妈你看错了'] },
    { id: 3, tips: '拖动梳子给儿子', says: ['ma_talk', '这头发，像领导'] },
    { id: 4, tips: '左滑披萨', says: ['er_talk', '外卖是啥，我没见过'] },
    { id: 5, tips: '拖动盆栽到泡面', says: ['er_talk', '天天吃草，刚从盆里摘的'] },
    { id: 6, tips: '点击电脑', says: ['er_talk', '在加班，刚打死一个怪'] },
    { id: 7, tips: '拖动日历到靶子', says: ['ma_talk', '靶子上是你老板吧'] },
    { id: 8, tips: '上滑床上的被子', says: ['er_talk', '室友呢，他叠进去了'] },
    { id: 9, tips: '左滑墙上的镜子', says: ['er_talk', '好险，它差点全说了'] },
    { id: 10, trap: true, errorTips: '您已游戏失败，不能上滑儿子', says: ['ma_talk', '站凳子干嘛，裤子呢'] },
  ],
  vain: {
    tuoba: 'ground',
    tong: 'ground',
    ma: ['ma_talk', '别关，妈还没看完'],
    er: {
      rili: ['er_talk', '这个挂墙上，别挂我'],
      penzai: ['er_talk', '我吃，但别让我生啃'],
      else: ['er_talk', '别拽，我还没穿长裤呢'],
    },
    before_7: ['er_talk', '墙上得挂点正经东西'],
    before_8: ['er_talk', '他上周就睡着了'],
    before_9: ['er_talk', '这镜子，心里藏不住事'],
    before_5: [
      ['er_talk', '妈每次都问，吃没吃绿叶菜'],
      ['er_talk', '第三碗了，碗都认识我'],
    ],
    erzi: ['er_talk', '别往下看，下面还是短裤'],
    phone: { brought: ['ma_talk', '刚才啥东西晃过去了'], else: ['ma_talk', '别晃手机，妈头晕'] },
  },
  game: {
    flat: picture(backdrop('bedroom', 'night')),
    ba: group({
      before_7: touched(
        'icon:bullseye',
        { at: [-150, 235], size: 110 },
        { boss: picture(portrait(person('boss', { mood: 'angry' })), { at: [-6, -8], size: 56 }) },
      ),
      after_7: picture('icon:tear-off-calendar', { at: [-150, 235], size: 120, hidden: true }),
    }),
    before_9: touched(
      'icon:mirror',
      { at: [155, 100], size: 120 },
      { seen: picture(seenBehind, { at: [0, 4], size: 44 }) },
    ),
    shelves: group(
      Object.fromEntries(
        [
          [-155, -20],
          [-155, -182],
          [155, -88],
          [155, -184],
        ].map(([x, y], i) => [`ledge${i}`, picture('wallShelf', { at: [x!, y!], size: 150 })]),
      ),
    ),
    before_8: touched('icon:person-in-bed-light', { at: [-155, 30], size: 130 }),
    after_8: picture('icon:bed', { at: [-155, 30], size: 130, hidden: true }),
    before_6: touched(drawProp('laptop', { show: 'video-game' }), { at: [155, -50], size: 120 }),
    after_6: picture(drawProp('laptop', { show: 'bar-chart' }), { at: [155, -50], size: 120, hidden: true }),
    before_5: touched('cupNoodles', { at: [155, -140], size: 80 }),
    after_5: picture('icon:green-salad', { at: [155, -140], size: 110, hidden: true }),
    after_10: picture('stool', { stands: [0, -440], size: [150, 250], hidden: true }),
    erzi: figure(son, { at: [0, -420], scale: 0.96 }),
    er: touched([200, 330], { at: [0, -30] }),
    pisa: touched('icon:pizza', { at: [-155, -130], size: 100 }),
    phone: group({ frame: picture(frame, { at: [0, 75], through: true }) }),
    before_win2: group({ ma: touched(portrait(mother), { at: [165, 285], size: 110 }) }),
    tuoba: touched('mop', { at: [-300, -430], size: 110 }),
    tong: touched('rubbishBag', { stands: [300, -470], size: 120 }),
    chenshan: carried(outfit('top', { color: 'white', collar: 'white', tie: 'blue', sleeve: 'long' }), {
      at: [-290, -300],
      size: 120,
    }),
    yanjing: carried('icon:glasses', { at: [-270, -560], size: 110 }),
    shuzi: carried('comb', { at: [-130, -600], size: 110 }),
    penzai: carried('icon:potted-plant', { at: [-310, -130], size: 110 }),
    rili: carried('icon:tear-off-calendar', { at: [150, -580], size: 110 }),
    after_win2: group(
      {
        men: picture(drawProp('door', { open: 1 }), { stands: [290, -225], size: [180, 440] }),
        mama: figure(mother, { at: [300, -260], scale: 0.8 }),
      },
      { hidden: true },
    ),
  },
});
