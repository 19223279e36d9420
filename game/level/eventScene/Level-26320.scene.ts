// A couple splits up over the money that he has hidden from her. Twenty
// years later they find out that both have kept putting some there.

import { rect } from '../../../art/draw.ts';
import { armWith, drawing, outfit, person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture, shelf, touched } from '../../../workshop/kit/index.ts';
import { eventScene } from './eventScene.scene.ts';
import { border, half } from './halves.scene.ts';

const hidden = true;
const FLOOR = -440;
const idle = (mood: 'neutral' | 'worried' | 'happy') => ({ motion: 'idle', mood }) as const;

/** Her house, as far as it is seen. */
const house = drawing(
  () =>
    rect(0, 0, 370, 1080, '#5a4f86') +
    Array.from({ length: 18 }, (_, i) => rect(i % 2 ? 14 : 190, 30 + i * 58, 150, 8, '#675c96', 4)).join('') +
    rect(0, 0, 16, 1080, '#453b6b'),
  () => ({ x: 0, y: 0, width: 370, height: 1080 }),
);

const sentOut = person('man', {
  wears: 'cardigan',
  color: 'brown',
  slots: { before_1: { look: 'wet' }, after_1: { wear: 'trenchCoat', color: '#ffe0a0', hidden } },
  acts: { animation: idle('worried'), penti: { motion: 'shake', mood: 'sick' } },
});
const father = person('man', {
  wears: 'cardigan',
  color: 'brown',
  slots: {
    after_21: { icon: 'baby-bottle', at: 'handLeft', size: 90, hidden },
    after_23: { wear: 'apron', color: 'orange', hidden },
  },
  acts: { animation: idle('worried') },
});
const mother = person('woman', {
  wears: 'nothing',
  shoes: 'flats',
  slots: {
    grey: { hair: 'wavy', color: 'grey', hidden },
    lines: { look: 'wrinkles', hidden },
    before_12: { wear: 'pyjamas' },
    after_12: { wear: 'suit', color: 'wine', hidden },
  },
  acts: { animation: idle('worried'), at_12: { motion: 'handsOnHips', mood: 'smug' } },
});
const boy = person('boy', {
  wears: 'nothing',
  slots: {
    before_24: { wear: 'pyjamas', color: 'sky' },
    after_24: { wear: 'schoolBoy', hidden },
    before_22: { look: 'dirty' },
    after_25: { icon: 'steaming-bowl', at: 'handRight', size: 90, hidden },
  },
  acts: { animation: { motion: 'cry', mood: 'cry' }, at_21: idle('happy'), at_25: { motion: 'eat', mood: 'joy' } },
});
const old = {
  father: person('oldMan', { acts: { animation: idle('neutral'), animation2: { motion: 'give', mood: 'shy' } } }),
  mother: person('woman', {
    wears: 'suit',
    color: 'wine',
    shoes: 'flats',
    shoeColor: 'white',
    slots: { grey: { hair: 'wavy', color: 'grey' }, lines: { look: 'wrinkles' } },
    acts: { animation: idle('neutral'), at_win2: { motion: 'laugh', mood: 'joy' } },
  }),
};

/** Said at his box of savings, which is in two rooms. */
const SHOEBOX = {
  qian1: ['mama_talk', '嘘，他以为是自己攒的'],
  qian2: ['mama_talk', '嘘，他以为是自己攒的'],
  else: ['baba_talk', '鞋盒别动，里面是秘密'],
} as const;

export default eventScene({
  id: 26320,
  name: '一张钞票两个家',
  title: '帮分开的两个家过好日子',
  loses: { seconds: 150 },
  levelType: '动脑',
  view: { at: [0, -190], width: 740 },
  messageAt: [0, 330],
  bubbles: {
    baba_talk: { at: [-270, -60], who: ['s2_l2_baba', 's2_baba'] },
    erzi_talk: { at: [-105, -160] },
    mama_talk: { at: [170, -60], who: 's2_mama', tail: 'right' },
    nan_talk: { at: [-120, 130] },
    men_talk: { at: [215, 150], tail: 'right', voice: 'woman' },
    talk1: { at: [-190, 150], who: 'lao1' },
    talk2: { at: [190, 150], who: 'lao2', tail: 'right' },
  },
  vain: {
    s2_baba: {
      maojin: ['baba_talk', '我没哭，是切洋葱'],
      xiaofu: ['baba_talk', '塞不进去，我毕业了'],
      miantiao: ['baba_talk', '我吃锅底的，碗里给他'],
      qian1: 'hasSavings',
      qian2: 'hasSavings',
      else: ['baba_talk', '先顾孩子，我不急'],
    },
    s2_l2_baba: { brought: 'hasSavings' },
    savings: SHOEBOX,
    xiehe: SHOEBOX,
    s2_mama: {
      qian1: ['mama_talk', '别给我，店里等着用呢'],
      qian2: ['mama_talk', '别给我，店里等着用呢'],
      brought: ['mama_talk', '我用不上，给他们爷俩'],
      else: ['mama_talk', '我忙着呢，要钱排队'],
    },
    dian: {
      qian1: ['mama_talk', '店里够了，我还穿着睡衣呢'],
      qian2: ['mama_talk', '店里够了，我还穿着睡衣呢'],
      brought: ['mama_talk', '这个摆上柜台，也没人买'],
    },
    erzi: {
      weiqun: ['erzi_talk', '太长了，这是要演皇上吗'],
      qian1: 'forMum',
      qian2: 'forMum',
      else: ['erzi_talk', '爸，妈啥时候出差回来'],
    },
    before_1: {
      nan: { else: ['nan_talk', '门不开，风倒是开着'] },
      men: ['men_talk', '别敲了，外套都扔给你了'],
    },
  },
  lines: {
    forMum: ['erzi_talk', '给妈吧，她老说出差挣钱'],
    hasSavings: ['baba_talk', '我有鞋盒，她那边才缺钱'],
    start: ['men_talk', '藏私房钱，你跟鞋盒过去吧'],
    start2: ['nan_talk', '就十块钱，阿嚏'],
    wish_22: ['baba_talk', '亲戚都问，他到底像谁'],
    wish_24: ['erzi_talk', '老师说，穿睡衣的站后面'],
    wish_25: ['erzi_talk', '爸，我肚子比老师声音大'],
    wish_12: ['mama_talk', '穿睡衣谈生意，人家让我先睡'],
    wish_11: ['mama_talk', '那条线再往下，就到楼下了'],
    wish_23: ['erzi_talk', '爸，你衣服上都能刮出一碗饭'],
    wish_13: ['baba_talk', '我背后没东西，真没有'],
    warm: ['nan_talk', '她扔的外套，兜里咋有十块钱'],
    '201': ['baba_talk', '儿子归我，鞋盒也归我'],
    '202': ['mama_talk', '铺子归我，谁也别管我的账'],
    '601': ['baba_talk', '怪了，鞋盒咋越放越沉'],
    not_13: ['baba_talk', '等她那边安顿好了再说'],
    late: ['', '太晚了，鞋盒先收起来'],
    win: ['talk1', '攒了二十年的私房钱，都给你'],
    win2: ['talk2', '每月那十块，是我塞进去的'],
    win3: ['talk2', '头一张，就在你外套兜里'],
  },
  steps: [
    { id: 1, tips: '拖动外套给男人', takes: 'waitao', onto: 'nan' },
    {
      id: 21,
      gone: true,
      tips: '拖动奶瓶给儿子',
      takes: 'naiping',
      onto: 'erzi',
      says: ['baba_talk', '他喝一口，我替他尝三口'],
    },
    {
      id: 22,
      gone: true,
      tips: '拖动毛巾给儿子',
      takes: 'maojin',
      onto: 'erzi',
      says: ['baba_talk', '擦完了，原来长得像她'],
    },
    {
      id: 23,
      tips: '拖动围裙给爸爸',
      takes: 'weiqun',
      onto: 's2_baba',
      says: ['baba_talk', '当爹又当妈，工资还是一份'],
    },
    { id: 24, tips: '拖动校服给儿子', takes: 'xiaofu', onto: 'erzi', says: ['erzi_talk', '爸，领带一系，我像校长'] },
    { id: 25, tips: '拖动面条给儿子', takes: 'miantiao', onto: 'erzi', says: ['erzi_talk', '又是面，爸你就会这个'] },
    { id: 12, tips: '拖动钞票给妈妈', takes: 'money', onto: 's2_mama', says: ['mama_talk', '换身行头，先骗过自己'] },
    {
      id: 11,
      tips: '拖动钞票到小卖部',
      takes: 'money',
      onto: 'dian',
      says: ['mama_talk', '改叫集团了，账上每月少十块'],
    },
    {
      id: 13,
      tips: '右滑爸爸背在身后的手',
      by: 'right',
      of: 's2_l2_hand_box',
      after: [11, 12],
      says: ['baba_talk', '有样东西，藏了好久'],
    },
  ],
  game: {
    scene1: group({
      jie: picture(backdrop('street', 'night')),
      qiang: picture(house, { at: [230, -380], anchor: [0.5, 0] }),
      men: picture('door', { stands: [215, -380], size: [330, 610] }),
      nan: figure(sentOut, { at: [-120, -430], scale: 1, starts: 'penti' }),
      shoeBox: picture('carton', { stands: [-290, -440], size: 110 }),
      waitao: carried('icon:coat', { at: [70, -560], size: 120 }),
    }),
    scene2: group(
      {
        s2_left_bg1: group({
          zu: half('left', backdrop('room', 'evening')),
          savings: picture('carton', { stands: [-188, -442], size: 76 }),
          s2_baba: figure(father, { at: [-270, FLOOR], scale: 0.7 }),
          erzi: figure(boy, { at: [-105, FLOOR], scale: 0.7 }),
        }),
        s2_left_bg2: group(
          {
            xin: half('left', backdrop('livingRoom')),
            xiehe: picture('carton', { stands: [-80, -30], size: 90 }),
            s2_l2_hand_box: touched(
              [110, 120],
              { at: [-140, -318] },
              {
                qian: picture('banknotes', { at: [18, 4], size: 62, angle: 20 }),
                wave: picture(armWith('raised-back-of-hand', { sleeve: 'green' }), {
                  at: [-22, -2],
                  size: 40,
                  angle: -90,
                }),
              },
            ),
            s2_l2_baba: figure(old.father, { at: [-210, FLOOR], scale: 0.74 }),
          },
          { hidden },
        ),
        before_11: group({
          dian1: half('right', backdrop('street')),
          s2_r_chart_old: picture('icon:chart-decreasing', { at: [290, 60], size: 130 }),
        }),
        after_11: group(
          {
            dian2: half('right', backdrop('office')),
            s2_r_chart_new: picture('icon:chart-increasing', { at: [290, 60], size: 150 }),
          },
          { hidden },
        ),
        dian: area([170, 200], { at: [290, 60] }),
        s2_mama: figure(mother, { at: [170, FLOOR], scale: 0.72 }),
        xian: border,
        shelf,
        naiping: carried('icon:baby-bottle', { at: [-320, -590], size: 84 }),
        maojin: carried('towel', { at: [-225, -590], size: 84, reach: [88, 88] }),
        weiqun: carried('apron', { at: [-130, -590], size: 90 }),
        xiaofu: carried(outfit('schoolBoy'), { at: [-35, -590], size: [50, 106], reach: [84, 106] }),
        miantiao: carried('icon:steaming-bowl', { at: [60, -590], size: 88 }),
        money: group({
          qian1: carried('banknotes', { at: [190, -590], size: 100, reach: [104, 84] }),
          qian2: carried('banknotes', { at: [305, -590], size: 100, reach: [104, 84] }),
        }),
      },
      { hidden },
    ),
    scene3: group(
      {
        gongyuan: picture(backdrop('park', 'evening')),
        lao1: figure(old.father, { at: [-190, -430], scale: 1, starts: 'animation2' }),
        lao2: figure(old.mother, { at: [190, -430], scale: 1 }),
        hezi: picture('carton', { stands: [0, -440], size: 150 }),
        qian: picture('banknotes', { at: [0, -310], size: 110 }),
      },
      { hidden },
    ),
  },
});
