// A man owes a girl three hundred, and shuts her in a cellar. She has to breathe until he is content and goes.

import { pair, path, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture, window } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/** Where people walk, and the floor of the hollow below them. */
const GRASS = 22;
const HOLLOW = [-70, -500] as const;

const held = (icon: string) => ({ icon, at: 'handRight', size: 120, hidden: true }) as const;
const girl = person('woman', {
  pose: 'floor',
  mood: 'worried',
  slots: {
    bag: { ...held('draw:plasticBag'), at: 'chest', size: 90, dy: 40 },
    straw: { ...held('draw:straw'), at: 'face', size: 80, dy: 50 },
    coconut: held('coconut'),
    balloon: held('balloon'),
    bottle: { ...held('draw:waterBottle'), grip: [0.5, 0.1], turn: -95 },
    skull: held('skull'),
    wish: held('star'),
    pad: held('draw:sanitaryPad'),
    pill: held('draw:elixir'),
    scorpion: { icon: 'scorpion', at: 'head', size: 100, hidden: true },
  },
  acts: {
    animation3: { motion: 'think', mood: 'joy', shows: ['bag', 'straw'] },
    animation4: { motion: 'drink', mood: 'happy', shows: ['coconut'] },
    animation5: { motion: 'drink', mood: 'kiss', shows: ['balloon'], seconds: 1.5 },
    animation6: { motion: 'drink', mood: 'smug', shows: ['bottle'] },
    animation7: { motion: 'talk', mood: 'shocked', shows: ['skull'] },
    animation8: { motion: 'think', mood: 'wink', shows: ['wish'] },
    animation9: { motion: 'drink', mood: 'smug', shows: ['pad'] },
    animation10: { motion: 'eat', mood: 'love', shows: ['pill'] },
    animation11: { motion: 'scared', mood: 'cry', shows: ['scorpion'] },
  },
});
const man = person('man', {
  hair: 'slick',
  wears: 'trenchCoat',
  mood: 'evil',
  slots: {
    nanchanzi: { icon: 'draw:shovel', at: 'handRight', size: 190 },
    shuiping: { icon: 'draw:waterBottle', at: 'handLeft', size: 110 },
  },
  acts: { leaves: 'walk' },
});
const floats = component('NodeAnimation', { size: 10, seconds: 3 });

/** Over the hollow, from the grass down to its ceiling. */
const SHAFT = [105, -107] as const;
const shaft = drawing(
  () =>
    rect(0, 0, 132, 196, '#ad7856') +
    rect(120, 0, 12, 228, '#ad7856') +
    path('M12 0H120V244L12 205Z', '#f0ccad') +
    pair(s => rect(66 + s * 30 - 4, 0, 8, 150, '#c08a5a')) +
    repeat(5, i => rect(32, 14 + i * 30, 68, 8, '#c08a5a', 3)),
  () => ({ x: 0, y: 0, width: 132, height: 246 }),
);
/** It lies in the grass, or leans back. */
const hatch = (isOpen = false) =>
  drawing(
    () =>
      (isOpen ? rect(20, 0, 124, 78, '#b5713c', 5) + repeat(3, i => rect(26, 8 + i * 23, 112, 17, '#c9884f', 3)) : '') +
      path('M20 82H144L164 112H0Z', isOpen ? '#4a3040' : '#b5713c') +
      (isOpen
        ? ''
        : path('M46 84L32 110M82 84V110M118 84L132 110', 'none', 'stroke="#8a4b22" stroke-width="4"') +
          rect(70, 92, 24, 9, '#5a5478', 4)),
    () => ({ x: 0, y: 0, width: 164, height: 112 }),
  );

/** He speaks on the other side of his head. */
const STAR = [-290, 300] as const;
const SUITCASE = { stands: [-300, GRASS], size: 110 } as const;

export default partInfoScene({
  id: 27525,
  name: '地下的求救声',
  title: '给地下的女孩送口气',
  closes: '13',
  loses: { at: 1 },
  levelType: '动脑',
  view: { at: [-70, -335], width: 600 },
  bubbles: {
    talk1: { at: [-90, -215], who: 'mainSk' },
    talk2: { at: [-35, 207], who: ['head', 'nanSk'] },
    talk3: { at: [-30, 240], who: 'winSk' },
  },
  lines: {
    '10': ['talk2', '地窖门一关，三百块明年再还', 2.5],
    '11': ['talk1', '他把地窖关上了，里面真闷', 3.5],
    '12': ['talk2', '没声了，那我先走了', 1.5],
    '13': ['talk3', '终于出来了，报警，再要三百', 2.5],
    '14': ['talk2', '哟，还活着呢，我没带钱', 1.5],
    shovel: ['talk2', '铲子是租的，六点前得还'],
    luggage: ['talk2', '箱子别乱敲，里面有隐私'],
    cauldron: ['talk2', '按住盖子呀，仙丹要跑了'],
    keep: ['talk1', '这个别往下扔，我又没地方躲'],
    here: ['talk1', '给我呀，我在下面'],
  },
  vain: {
    nanSk: { scorpionBox: ['talk2', '蝎子见了我，都叫大哥'], brought: ['talk2', '我有气，不用给我'] },
    scorpionBox: 'keep',
    shut: { scorpionBox: 'keep', brought: 'here', else: ['talk1', '他还在上面守着，推不开'] },
    brought: 'here',
  },
  steps: [
    {
      id: 1,
      tips: '拖动塑料袋给女孩',
      says: ['talk1', '谁家的空气，还送吸管'],
      next: ['talk1', '吸完了，有股韭菜味'],
    },
    { id: 2, tips: '拖动椰子给女孩', says: ['talk1', '地下度假，先来个椰子'], next: ['talk1', '嗝，这口气算谁的'] },
    { id: 3, tips: '拖动气球给女孩', says: ['talk1', '别扎破，我要慢慢吸'], next: ['talk1', '气球瘪了，我也瘪了'] },
    {
      id: 4,
      tips: '拖动男人的水瓶给女孩',
      says: ['talk1', '水里有氧气，书上写的'],
      next: ['talk1', '书上没说还得先有鳃'],
    },
    { id: 5, tips: '拖动骷髅头给女孩', says: ['talk1', '邻居你好，你平时怎么喘气'], next: ['talk1', '他说习惯就好'] },
    { id: 6, tips: '拖动星星给女孩', says: ['talk1', '许个愿，来口新鲜的'], next: ['talk1', '前面还有八千人排队'] },
    {
      id: 7,
      tips: '下滑打开箱子，|拖动卫生巾给女孩',
      says: ['talk1', '广告说它特别透气'],
      next: ['talk1', '透气是透气，可是没气'],
    },
    {
      id: 8,
      tips: '长按丹炉，|拖动仙丹给女孩',
      says: ['talk1', '吃了仙丹，一百年不用喘气'],
      next: ['talk1', '背面写着，饭后才有效'],
    },
    {
      id: 9,
      says: ['talk1', '谁往我这儿扔蝎子呀', 2.5],
      errorTips: '您已游戏失败，不能拖动蝎子给女孩',
    },
  ],
  game: {
    field: picture(backdrop('underground', 'evening')),
    shaft: picture(shaft, { at: SHAFT, size: [132, 246] }),
    shut: picture(hatch(), { at: [SHAFT[0], 48], size: [164, 112] }),
    open: picture(hatch(true), { at: [SHAFT[0], 48], size: [164, 112], hidden: true }),
    star: picture('icon:star', { at: STAR, size: 85, has: [floats] }),
    balloonSk: figure(moving({ balloon: 'icon:balloon' }, { animation: 'sway' }), { at: [190, 95], scale: 1.2 }),
    bagClose: picture('suitcase', SUITCASE),
    bagOpen: picture(drawProp('suitcase', { open: 1 }), { stands: [-285, GRASS], size: 96, hidden: true }),
    sanitaryPay: picture('sanitaryPad', { at: [-290, 90], size: 80, hidden: true }),
    nanSk: figure(man, { at: [-150, GRASS], scale: 0.56 }),
    shovelBox: picture('shovel', { stands: [-60, GRASS - 10], size: 90, hidden: true }),
    winSk: figure(person('woman', { mood: 'joy', acts: { animation: 'happy' } }), {
      at: [-170, GRASS],
      scale: 0.6,
      hidden: true,
    }),
    mainSk: figure(girl, { at: HOLLOW, scale: 0.86 }),
    loseSk: window(
      [120, 380],
      {
        head: figure(person('man', { hair: 'slick', wears: 'trenchCoat', mood: 'smug' }), {
          at: [0, 155],
          angle: 180,
          scale: 0.62,
        }),
      },
      { at: [105, -190], hidden: true },
    ),
    scorpionSk: figure(moving({ scorpion: 'icon:scorpion' }, { animation: 'shake' }), { at: [300, -190], scale: 1.35 }),
    mainNode: area([380, 280], { at: [0, -340] }),
  },
  boxes: {
    plasticBagBox: carried('plasticBag', { at: [-300, -130], size: 100 }),
    coconutBox: carried('icon:coconut', { stands: [-15, GRASS], size: 85 }),
    balloonBox: carried(undefined, { at: [190, 155], size: [100, 130] }),
    bottleBox: carried(undefined, { at: [-200, 130], size: [70, 90] }),
    headBox: carried('icon:skull', { at: [-290, -560], size: 100 }),
    starBox: carried(undefined, { at: STAR, size: [100, 100] }),
    sanitaryPayBox: carried(undefined, { at: [-290, 90], size: [110, 90], hidden: true }),
    elixirBox: carried('elixir', { stands: [300, GRASS], size: 90, hidden: true }),
    scorpionBox: carried(undefined, { at: [300, -130], size: [110, 110] }),
    bagBox: touched([130, 140], { at: [-300, 85] }),
    shovelHeld: touched([110, 140], { at: [-80, 150] }),
    spireNode: touched('cauldron', { stands: [300, GRASS], size: 130 }),
  },
});
