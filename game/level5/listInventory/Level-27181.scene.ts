// A family wants to sleep in a tent on the windiest evening of the year. Whatever is heavy has to help, and what father boasts of
// is true: the wind goes round his socks.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { listInventoryScene, works } from './listInventory.scene.ts';

const CAMP = [70, -310] as const;
const BAG = drawProp('sack', { show: 'wind', color: '#e8c48a' });
const FULL_BAG = drawProp('sack', { show: 'stone', color: '#e8c48a' });
/** Worn all week. */
const SOCKS = collage(['icon:socks', 0, 0, 100], ['icon:fly', -46, 44, 30], ['icon:fly', 52, 10, 26]);
const PILE = [214, -404] as const;
/** Grass under something heavy. */
const trodden = drawing(() => oval(0, 0, 100, 17, '#8fa865') + oval(8, -2, 74, 10, '#7f9857'));

const father = person('father', {
  mood: 'happy',
  acts: {
    animation2: { motion: 'think', mood: 'shocked' },
    proud: { motion: 'handsOnHips', mood: 'smug' },
    lazy: { motion: 'still', mood: 'sleepy' },
    glad: { motion: 'laugh', mood: 'joy' },
    hurt: { motion: 'shake', mood: 'cry' },
    greets: { motion: 'wave', mood: 'happy' },
    amazed: { motion: 'still', mood: 'shocked' },
  },
});
const flyer = person('father', {
  mood: 'scared',
  acts: { hangs: { pose: 'hang', motion: 'dangle', mood: 'shocked' } },
});
const mother = person('mother', { mood: 'worried', acts: { looks: { motion: 'still', mood: 'shocked' } } });
const boy = person('boy', { mood: 'happy' });

const pole = drawing(() => rect(-7, -470, 14, 470, '#8a6a9c', 7));
const ropes = drawing(() =>
  [-1, 1].map(s => `<path d="M${s * 150} -170L${s * 268} 0" stroke="#fff6e3" stroke-width="8"/>`).join(''),
);
const breeze = (motion: 'float' | 'swing', size: number) => [
  component('NodeAnimation', { motion, size, seconds: 1.4 }),
];
const wind = moving(
  { lines: 'wind', face: { what: drawProp('icon:wind-face', { high: 260 }), at: [-250, 50] } },
  {
    animation: 'comeRight',
    animation2: { motion: 'shake', seconds: 4 },
  },
);

export default listInventoryScene({
  id: 27181,
  name: '搭帐篷别被吹跑',
  title: '把帐篷搭牢',
  closes: '1_14_2',
  levelType: '动脑',
  view: {
    at: [0, -60],
    width: 740,
    of: {
      meadow: picture(backdrop('meadow', 'evening')),
      wind: picture('wind', { at: [-150, 0], scale: 1.4 }),
      tent: picture('tent', { at: [90, -130], angle: -14 }),
      father: figure(father, { at: [-240, -420] }),
    },
  },
  bubbles: {
    talk1: { at: [-235, 115], who: 'father' },
    talk2: { at: [-200, 130], who: 'mother' },
    talk3: { at: [60, 130], who: 'jiesuan' },
    talk4: { at: [-290, 130], voice: 'oldMan', who: '' },
    talk5: { at: [90, 265], who: 'flyer', mood: 'scared' },
  },
  lines: {
    '1_12': ['talk2', '今晚有大风，帐篷搭得住吗'],
    '1_12_2': ['talk3', '先清场再铺床，风见了我绕着走'],
    '1_14': ['talk2', '帐篷没跑，车跑了'],
    '1_14_2': ['talk3', '忘了给车也挂袋石头'],
    '1_17': ['talk4', '敲门没人应，我自己进来了'],
    '1_17_2': ['talk5', '老婆，我先去看星星了'],
    warn_item9: ['talk1', '这味道，总得找个高处挂着'],
    warn_item13: ['talk1', '书包一放，边上就没空地了'],
    warn_item10: ['talk1', '空袋子，风最爱抢这个'],
    warn_item11: ['talk1', '石头在哪儿都待不住，想有个窝'],
    warn_item15: ['talk1', '我一躺下就不起来了，都弄牢没'],
    bagged: ['talk1', '石头有窝了，这下谁也吹不动'],
    not_3: ['talk1', '光有杆子，撑空气呀'],
    not_4: ['talk1', '里面还没站起来呢'],
    not_5: ['talk1', '外帐还没披，系我腰上吗'],
    not_6: ['talk1', '绳子还没来，钉谁呀'],
    not_7: ['talk1', '没有钉子，锤我呀'],
    not_8: ['talk1', '钉子还没锤牢，先别挂东西'],
    not_9: ['talk1', '钉子还没锤牢，先别挂东西'],
    not_10: ['talk1', '空袋子轻飘飘，压不住东西'],
    not_12: ['talk1', '钉子还没锤牢，先别压'],
    over_1: ['talk1', '东西放下了，刺猬也住下了'],
    over_8: ['talk1', '袜子自己站住了，没钩子啥事'],
    over_12: ['talk1', '书包占了位子，石头进不来了'],
    no_1: ['talk1', '哎哟，刺猬还在枕头底下睡着'],
    no_5: ['talk1', '绳子没系，它想走就走'],
    no_6: ['talk1', '地钉没钉，绳子拴着空气'],
    no_7: ['talk1', '钉子没锤，它自己站起来了'],
    no_8: ['talk1', '钩子没挂，风要把我钩走了'],
    no_9: ['talk1', '袜子没挂，风没闻着味就进来了'],
    no_10: ['talk1', '没石头压着，我脚离地了'],
    no_11: ['talk1', '袋子是空的，压了个寂寞'],
    no_12: ['talk1', '石头没进袋子，各走各的'],
    no_13: ['talk1', '书包忘拿了，就作业压得住'],
    no_14: ['talk1', '老婆的箱子呢，那才是地基'],
    not_15: ['talk1', '还没弄牢呢，睡着了就飞了'],
  },
  vain: {
    hide_1: ['talk1', '它说除非扫地出门，不然不搬'],
    after_2: { hide_1: 'over_1' },
    after_11: { hide_1: 'over_1' },
    after_13: { hide_1: 'over_1' },
  },
  sounds: { 17: { sound: 'wind' } },
  tools: [
    { id: 1, name: '扫把', icon: 'icon:broom', tips: '拖动扫把到草地', says: ['talk1', '刺猬兄弟，这位置我订了'] },
    {
      id: 2,
      name: '帐篷布',
      icon: drawProp('tent', { folded: 1 }),
      ends: 1,
      tips: '拖动帐篷布到草地',
      says: ['talk1', '铺平了，要不就这么睡吧'],
    },
    { id: 3, name: '杆子', icon: 'stick', after: 2, tips: '拖动杆子到帐篷布', says: ['talk1', '站起来了，比我起床快'] },
    { id: 4, name: '外帐', icon: 'tent', after: 3, tips: '拖动外帐到帐篷', says: ['talk1', '山上冷，给它加件外套'] },
    { id: 5, name: '绳子', icon: 'rope', after: 4, tips: '拖动绳子到帐篷', says: ['talk1', '系好安全带，准备睡觉'] },
    { id: 6, name: '地钉', icon: 'nail', after: 5, tips: '拖动地钉到绳子', says: ['talk1', '钉子站好了，就差个狠人'] },
    {
      id: 7,
      name: '锤子',
      icon: 'icon:hammer',
      after: 6,
      tips: '拖动锤子到地钉',
      says: ['talk1', '一锤下去，脚趾先知道了'],
    },
    {
      id: 8,
      name: '钩子',
      icon: 'icon:hook',
      after: 7,
      tips: '拖动钩子到帐篷',
      says: ['talk1', '挂个钩子，挂啥还没想好'],
    },
    {
      id: 9,
      name: '爸爸的袜子',
      icon: SOCKS,
      after: 7,
      ends: 8,
      tips: '拖动爸爸的袜子到钩子',
      says: ['talk1', '我说吧，风见了我绕着走'],
    },
    { id: 10, name: '空袋子', icon: BAG, after: 7, ends: 12, tips: '', says: ['talk1', '空袋子飞了，石头没处装了'] },
    { id: 11, name: '石头', icon: 'stone', ends: [1, 12], tips: '', says: ['talk1', '没袋子装，石头滚一边去了'] },
    {
      id: 12,
      name: '一袋石头',
      icon: FULL_BAG,
      made: true,
      after: 7,
      tips: '拖动石头到空袋子，再|拖动袋子到帐篷',
      says: ['talk1', '比我工资还沉，钩子挂不住，放地上'],
    },
    {
      id: 13,
      name: '儿子的书包',
      icon: 'icon:backpack',
      ends: [1, 12],
      tips: '拖动儿子的书包到帐篷',
      says: ['talk1', '作业全在里面，谁也拎不动'],
    },
    {
      id: 14,
      name: '老婆的箱子',
      icon: 'suitcase',
      after: 4,
      tips: '拖动老婆的箱子到帐篷',
      says: ['talk1', '老婆的箱子，台风也搬不动'],
    },
    { id: 15, name: '枕头', icon: 'pillow', after: 4, tips: '拖动枕头到帐篷', says: ['talk1', '都睡吧，风随便刮'] },
  ],
  // Everything is carried to the camp; what becomes of it there is his business.
  areas: [730, 520, { at: [-5, -160] }],
  page0: {
    meadow: picture(backdrop('meadow', 'evening')),
    car: picture('car', { stands: [150, -120] }),
    js_win: group(
      {
        morning: picture(backdrop('meadow')),
        tree: picture('tree', { stands: [165, -190], scale: 1.5 }),
        car: picture('car', { at: [130, 360], angle: 6, scale: 0.62, name: 'flownCar' }),
        tent: picture('tent', { stands: [-90, -10] }),
        flag: picture('icon:triangular-flag', { stands: [-66, 336], size: 80 }),
        // All that has held it.
        held: picture(ropes, { stands: [-90, -10] }),
        peg: picture('nail', { stands: [178, -20], size: 60 }),
        hook: picture('icon:hook', { at: [-90, 230], size: 60 }),
        socks: picture(SOCKS, { at: [-90, 160], size: 120 }),
        stones: picture(FULL_BAG, { stands: [-55, -66], size: 120 }),
      },
      { hidden: true },
    ),
    mother: figure(mother, { at: [-215, -430] }),
    suitcase: picture('suitcase', { stands: [-80, -516], scale: 1.5 }),
    jiesuan: figure(father, { at: [85, -430] }),
    boy: figure(boy, { at: [265, -440] }),
    schoolbag: picture('icon:backpack', { stands: [196, -500], size: 130 }),
  },
  body1: {
    meadow: picture(backdrop('meadow', 'evening'), { name: 'place' }),
    wind1: picture('wind', { at: [-150, 330], has: breeze('float', 14) }),
    wind2: picture('wind', { at: [210, 240], scale: 0.8, has: breeze('float', 20) }),
    hide_1: group({
      stone1: picture('stone', { stands: [-30, -330], size: 110 }),
      stone2: picture('stone', { stands: [230, -300], size: 90 }),
      hedgehog: picture('icon:hedgehog', { stands: [100, -350], size: 130 }),
    }),
    show_2: picture(drawProp('tent', { folded: 1 }), { stands: CAMP, hidden: true }),
    gan1: picture(pole, { at: [-34, -130], angle: -37, hidden: true }),
    gan2: picture(pole, { at: [174, -130], angle: 37, hidden: true }),
    show_3: picture(drawProp('tent', { bare: 1 }), { stands: CAMP, hidden: true }),
    show_4: picture('tent', { stands: CAMP, hidden: true }),
    show_4_1: picture('icon:triangular-flag', { stands: [94, 36], size: 80, hidden: true }),
    show_5: picture(ropes, { stands: CAMP, hidden: true }),
    show_6: group(
      {
        peg1: picture('nail', { stands: [-198, -320], size: 60 }),
        peg2: picture('nail', { stands: [338, -320], size: 60 }),
      },
      { hidden: true },
    ),
    show_7: group(
      {
        soil1: picture('soil', { stands: [-200, -325], size: 90 }),
        soil2: picture('soil', { stands: [336, -325], size: 90 }),
      },
      { hidden: true },
    ),
    show_8: picture('icon:hook', { at: [70, -70], size: 60, hidden: true }),
    show_9: picture(SOCKS, { at: [70, -140], size: 120, hidden: true, has: breeze('swing', 12) }),
    show_10_1: picture(trodden, { at: PILE, hidden: true }),
    show_10: picture(BAG, { at: [150, 260], angle: 24, hidden: true, has: breeze('float', 20) }),
    show_11: picture('stone', { stands: [214, -404], size: 110, hidden: true }),
    show_12: picture(FULL_BAG, { stands: [205, -404], size: 130, hidden: true }),
    show_13: picture('icon:backpack', { stands: [312, -436], size: 116, hidden: true }),
    show_14: picture('suitcase', { stands: [-120, -440], scale: 1.1, hidden: true }),
    show_15: picture('pillow', { stands: [70, -325], size: 150, hidden: true }),
    father: figure(father, { at: [-285, -440], scale: 0.95 }),
    show_1: works('icon:broom', 'rub', [90, -330], { scale: 1.8 }),
    gouzi: works('icon:hook', 'dab', [90, -110], { scale: 1.4 }),
  },
  page2: {
    meadow: picture(backdrop('meadow', 'evening'), { name: 'hill' }),
    flight: group({
      kite: group({
        tent2: picture('tent', { stands: [70, -300] }),
        flag2: picture('icon:triangular-flag', { stands: [94, 46], size: 80 }),
      }),
      flyer: figure(flyer, { at: [70, -420] }),
    }),
    mother2: figure(mother, { at: [280, -440], starts: 'looks' }),
    feng: figure(wind, { at: [-30, -190], hidden: true }),
  },
});
