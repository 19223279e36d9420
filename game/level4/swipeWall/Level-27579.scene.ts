// A consort dances in the snow, and the emperor can't take his eyes off her at last. He is frozen to his chair.

import { dot, line, oval, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const GAUZE = { color: '#d8ecff', sleeve: 'none', neck: 'bare', length: 0.9, flare: 40 } as const;
const PADDED = { color: 'red', print: 'flowers', printColor: 'yellow', loose: 1, ease: 14, length: 0.6 } as const;
const DANCE = { color: 'red', trim: 'white', sleeve: 'long', length: 0.94, flare: 52, hem: 'wavy' } as const;

const ice = drawing(
  () =>
    oval(230, 60, 226, 56, '#9fdcf4') +
    line(
      [
        [120, 52],
        [210, 40],
      ],
      '#ffffff',
      8,
    ),
  () => ({ x: 0, y: 0, width: 460, height: 120 }),
);

/** From the cold. */
const redNose = drawing(() => dot(0, 0, 8, '#f27482'));

const BUTTERFLIES = (
  [
    [-84, 0, 70],
    [88, 30, 60],
    [-112, -96, 56],
    [110, -70, 70],
  ] as const
).map(([dx, dy, size]) => ({ icon: 'butterfly', at: 'head', size, dx, dy }) as const);

const snowfall = drawing(
  () => repeat(90, i => dot(((i * 0.7549) % 1) * 750, ((i * 0.5698) % 1) * 1000, 3 + (i % 4) * 1.6, '#ffffff')),
  () => ({ x: 0, y: 0, width: 750, height: 1000 }),
);
const consort = person('consort', {
  hair: 'long',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    yifu: { wear: 'pyjamas', color: 'cream' },
    after_lost: { look: 'sweat', hidden: true },
  },
  acts: {
    at_start: { motion: 'cry', mood: 'sad' },
    at_over: { motion: 'dance', mood: 'joy' },
    at_won: { motion: 'dance', mood: 'love' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'dance', mood: 'cold' },
    at_lost: { motion: 'dance', mood: 'cold' },
    at_warm: { motion: 'dance', mood: 'joy' },
    at_lost_2: { motion: 'cry', mood: 'cry' },
  },
});
const maid = person('servant', {
  slots: { lu: { look: 'scarf', color: 'red' }, jian: { icon: 'scissors', at: 'handLeft', size: 90, hidden: true } },
  acts: {
    at_start_2: { motion: 'talk', mood: 'happy' },
    at_hint_8: { motion: 'idle', mood: 'happy', shows: ['jian'] },
    at_right: { motion: 'clap', mood: 'joy' },
    at_wrong: { motion: 'coverEyes', mood: 'worried' },
    at_won_2: { motion: 'push', mood: 'worried' },
    at_won_3: { motion: 'run', mood: 'worried' },
  },
});
const emperor = person('emperor', {
  pose: 'sit',
  slots: {
    bing: { icon: 'draw:icicle', at: 'chest', size: 90, dy: -10, z: 95, hidden: true },
    xue: { icon: 'snowflake', at: 'head', size: 90, dy: -60, z: 95, hidden: true },
  },
  acts: {
    animation: { motion: 'still', mood: 'shocked' },
    at_won: { motion: 'still', mood: 'shocked', shows: ['bing', 'xue'] },
    at_won_2: { motion: 'still', mood: 'shocked', shows: ['bing', 'xue'] },
    at_won_3: { motion: 'scared', mood: 'shocked', shows: ['bing', 'xue'] },
    at_lost: { motion: 'idle', mood: 'sleepy' },
  },
});

const warmRoom = group(
  { nuange: picture(backdrop('palace', 'evening')), lu: picture('fireplace', { stands: [-275, -330], size: 250 }) },
  { hidden: true },
);
/** All over the plum tree. */
const BLOSSOMS = [
  [-60, 540],
  [50, 580],
  [130, 480],
  [-10, 440],
  [-80, 390],
  [90, 370],
  [190, 350],
] as const;

const plumTree = group(
  {
    shu: picture(drawProp('tree', { color: 'pink' }), { stands: [0, 0], scale: 1.6 }),
    ...Object.fromEntries(
      BLOSSOMS.map((at, i) => [`hua${i}`, picture('icon:cherry-blossom', { at, size: 76 })] as const),
    ),
  },
  { at: [-270, -330], hidden: true },
);

export default dressUpScene({
  id: 27579,
  name: '雪中一舞',
  title: '准备一支雪中舞',
  levelType: '变美',
  view: { at: [40, -165], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0] },
    cui_talk: { at: [270, -80], tail: 'right', voice: 'girl', who: 'cui' },
    nv_talk2: { at: [-170, 10], who: 'jiesuan_nv' },
    cui_talk2: { at: [40, 60], who: 'cui2', tail: 'right', voice: 'girl' },
    di_talk: { at: [195, 40], tail: 'right', mood: 'sad' },
  },
  speaks: 'nv_talk',
  endsEarly: true,
  lostWith: { warm: ['10_1'], crown: ['2_2'], coat: ['7_2'] },
  lines: {
    start: ['nv_talk', '皇上三个月没正眼看我了'],
    start_2: ['cui_talk', '娘娘，今晚下雪，跳支舞吧'],
    over: ['nv_talk', '皇上请看，别眨眼'],
    won: ['nv_talk2', '一个时辰了，他真没眨眼'],
    won_2: ['cui_talk2', '娘娘，皇上冻在椅子上了'],
    won_3: ['di_talk', '爱妃别停，朕先要壶热水'],
    lost: ['di_talk', '大半夜的，谁在外面扫雪'],
    warm: ['di_talk', '屋里哪来的蚊子，爱妃追半天了'],
    crown: ['di_talk', '皇后，大半夜的你扫啥雪'],
    coat: ['di_talk', '谁家的棉被，在雪地里打转'],
    lost_2: ['nv_talk2', '皇上，臣妾那是在跳舞'],
    nothing: ['cui_talk', '站着不动，就成雪人了'],
  },
  steps: [
    {
      asks: '头发散着，转一圈就看不见路',
      hides: ['hair'],
      left: ['鸡窝头', 'head', '转了一圈，掉出来俩鸟蛋', { hair: 'tangled', color: 'black' }],
      right: ['飞天髻', 'head', '盘得高，雪先落它上面', { hair: 'palace', color: 'black' }],
      answer: 'right',
    },
    {
      asks: '头上得有个响动，别让皇上睡着',
      left: [
        '步摇',
        'hairpin',
        '一步一响，比打更的准',
        { icon: 'draw:hairpin', at: 'head', size: 80, dx: 50, dy: -20 },
      ],
      right: ['凤冠', 'icon:crown', '皇后满宫找这个，快还回去', { look: 'phoenixHat' }],
      answer: 'left',
    },
    {
      asks: '光脚蹦不高，得要双轻的',
      hides: ['shoes'],
      left: ['大棉靴', 'alone', '跳一下，雪地一个坑', { shoes: 'boots', color: 'brown' }],
      right: ['舞鞋', 'clothShoes', '鞋底薄，凉得我直蹦高', { shoes: 'flats', color: 'red' }],
      answer: 'right',
    },
    {
      asks: '手里拿一样，得比我先飞起来',
      left: ['佛珠', 'icon:prayer-beads', '转着转着，我想出家了', { icon: 'prayer-beads', at: 'handRight', size: 110 }],
      right: ['红绸带', 'ribbon', '一甩三丈，侍卫卷进来俩', { look: 'streamer', color: 'red' }],
      answer: 'right',
    },
    {
      asks: '雪地白茫茫，脸上得有点颜色',
      left: [
        '梅花妆',
        'compact',
        '鼻子冻红了，正好配套',
        [
          { look: 'makeup' },
          { icon: 'cherry-blossom', at: 'face', size: 20, dy: -42, z: 79 },
          { icon: redNose, at: 'face', size: 12, dy: 14, z: 79 },
        ],
      ],
      right: ['大花脸', 'demonMask', '皇上下座喊了声大王', { look: 'facePaint' }],
      answer: 'left',
    },
    {
      asks: '风往皇上那边吹，带点香气',
      left: ['花露水', 'sprayBottle', '一闻像夏天，皇上找扇子去了'],
      right: ['梅花香', 'perfume', '香得御膳房都歇火了'],
      answer: 'right',
    },
    {
      asks: '纱裙好看，棉袄暖和，都想要',
      hides: ['yifu'],
      left: ['纱裙', outfit('dress', GAUZE), '跳到一半，冻成一幅画', { wear: 'dress', ...GAUZE }],
      right: ['大棉袄', outfit('coat', PADDED), '转圈得俩人在旁边推', { wear: 'coat', ...PADDED }],
      third: ['夹棉舞裙', outfit('dress', DANCE), '外面是仙女，里面是秋裤', { wear: 'dress', ...DANCE }],
      opening: 'merge',
      answer: 'third',
    },
    {
      asks: '要会飞又不用喂的，小翠带了剪子',
      left: ['小红鸟', 'icon:bird', '落我头上，张着嘴等开饭', { icon: 'bird', at: 'head', size: 90, dy: -60 }],
      right: ['蝴蝶', 'icon:butterfly', '腊月哪有蝴蝶，小翠剪的', BUTTERFLIES],
      answer: 'right',
    },
    {
      asks: '一首太慢，一首太快，合一块试试',
      left: ['慢曲子', 'pipa', '太慢了，雪把我埋到腰'],
      right: ['快曲子', 'gong', '太快了，鞋先飞出去了'],
      third: ['雪中舞', 'icon:musical-notes', '会跳了，停下来就冷'],
      opening: 'merge',
      answer: 'third',
    },
    {
      asks: '雪地都踩花了，右边那块能换个景不',
      left: ['暖阁里', 'fireplace', '暖和是暖和，雪呢'],
      right: ['冰湖上', 'icon:ice-skate', '滑出去了，明早才能滑回来'],
      third: ['梅树下', 'icon:cherry-blossom', '有花有雪，就差皇上了'],
      opening: 'doubleRight',
      stands: 'right',
      answer: 'third',
    },
  ],
  s1: {
    street: picture(backdrop('ancientStreet', 'night')),
    xuedi: picture('snowField', { at: [0, -300], anchor: [0.5, 1], size: [900, 520] }),
    xue: picture(snowfall, { at: [0, 160] }),
    after_10_1: warmRoom,
    after_10_0: plumTree,
    cui: figure(maid, { at: [312, -470], scale: 0.74 }),
    nv: figure(consort, { at: [-10, -540] }),
  },
  s2: {
    street2: picture(backdrop('ancientStreet', 'night')),
    xuedi2: picture('snowField', { at: [0, -300], anchor: [0.5, 1], size: [900, 520] }),
    xue2: picture(snowfall, { at: [0, 160] }),
    after_10_1: warmRoom,
    after_10_2: picture(ice, { at: [-170, -560], hidden: true }),
    after_10_0: plumTree,
    throne: picture('throne', { stands: [205, -540], scale: 1.1 }),
    cui2: figure(maid, { at: [50, -420], scale: 0.76 }),
    di: figure(emperor, { at: [205, -520], scale: 1 }),
    jiesuan_nv: figure(consort, { at: [-170, -560] }),
  },
});
