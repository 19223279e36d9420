// A star wants to buy soy sauce, and his fans at the door have whatever he ever wore.
// Nothing of theirs will hide him, until he takes the one thing that was never his.

import { byItself, COVERED, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, makeOverScene, touched } from './makeOver.scene.ts';

const hidden = true;
const VEST = { color: 'white', sleeve: 'none', neck: 'strap', loose: 1, drop: 14 } as const;
/** As his fans have it. */
const FLOWERS = { color: 'red', sleeve: 'long', print: 'flowers', printColor: 'yellow' } as const;
const APRON = { wear: 'apron', color: 'orange' } as const;
const TAILS = { hair: 'twinTails', color: 'black' } as const;

const star = person('man', {
  wears: 'nothing',
  hair: 'slick',
  mood: 'worried',
  shoes: 'loafers',
  shoeColor: 'white',
  slots: {
    shenti: { wear: 'trousers', color: 'white' },
    xiong1: { wear: 'top', color: 'white', sleeve: 'long', neck: 'v', collar: 'gold' },
    shan: { icon: 'draw:sparkles', at: 'head', size: 130, dx: 60, dy: -10 },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    zou: { motion: 'handsOnHips', mood: 'smug' },
    pao: { motion: 'scared', mood: 'scared' },
  },
});
const fan = (who: 'girl' | 'woman', hairColor: 'pink' | 'black', color: 'pink' | 'purple') =>
  person(who, {
    hairColor,
    color,
    wears: 'tshirt',
    mood: 'love',
    slots: {
      weiqun: { ...APRON, hidden: who === 'woman' },
      liulian: { icon: 'draw:durian', at: 'handLeft', size: 130, hidden: who === 'woman' },
    },
    acts: {
      kan: { motion: 'lookAround', mood: 'love' },
      shengli: { motion: 'jump', mood: 'love' },
      shibai: { motion: 'point', mood: 'bored' },
    },
    idle: 'daiji',
  });
const leader = person('woman', {
  hair: 'ponytail',
  hairColor: 'black',
  wears: 'nothing',
  shoes: 'boots',
  shoeColor: 'green',
  mood: 'love',
  idle: 'daiji',
  slots: {
    ku: { wear: 'trousers', color: 'blue' },
    hua: { wear: 'top', ...FLOWERS },
    pai: { icon: 'placard', at: 'handLeft', size: 190 },
    aixin: { icon: 'red-heart', at: 'handLeft', size: 96, dy: -70, z: 90 },
  },
  acts: {
    shengli: { motion: 'jump', mood: 'love' },
    shibai: { motion: 'point', mood: 'bored' },
  },
});

export default makeOverScene({
  id: 26594,
  name: '帅到想变丑',
  title: '别让粉丝认出他',
  TimerNum: 150,
  levelType: '变美',
  who: 'nan',
  speaks: 'nan_talk',
  view: { at: [0, -20], width: 740 },
  bubbles: {
    nan_talk: { at: [-190, 205], who: ['xin', 'nan'] },
    fensi_talk: { at: [200, 132], tail: 'right', voice: 'girl', mood: 'happy' },
  },
  vain: {
    fensi_box: ['fensi_talk', '站住，没贴爱心的都得查'],
  },
  lines: {
    not_7: ['nan_talk', '先别伸手，她们盯着呢'],
    '10001': ['fensi_talk', '守住哥哥，贴爱心的才是自己人'],
    '10002': ['nan_talk', '我就想买瓶酱油，快把我弄土点'],
    win: ['fensi_talk', '你也是来等哥哥的吧，后面排队'],
    win2: ['nan_talk', '行，我排队等我自己'],
    lose: ['fensi_talk', '哥哥微服私访了，冲呀'],
    lose2: ['nan_talk', '谁帮我带瓶酱油'],
  },
  steps: [
    {
      asks: '我梳过啥头，外头就有啥头',
      hides: ['hair', 'shan'],
      cards: {
        jiwo: ['鸡窝头', 'icon:nest-with-eggs', '很好，我妈都说丢人', { hair: 'messy', color: 'black' }],
        mawei: ['双马尾', byItself(TAILS), '我上节目扎过，外头那小孩也有', TAILS],
        ranfa: [
          '粉头发',
          byItself({ hair: 'spiky', color: 'pink' }),
          '我去年染的，她们染到今年',
          { hair: 'spiky', color: 'pink' },
        ],
      },
    },
    {
      asks: '我手一空，就忍不住冲她们挥',
      cards: {
        caolan: ['菜篮子', 'icon:basket', '拎上它，我都想讲价了', { icon: 'basket', at: 'handRight', size: 130 }],
        yingguang: [
          '手电筒',
          'icon:flashlight',
          '手一热，我挥得比她们还欢',
          { icon: 'flashlight', at: 'handRight', size: 100 },
        ],
        huatong: [
          '话筒',
          'icon:microphone',
          '我一开口，楼下都会唱',
          { icon: 'microphone', at: 'handRight', size: 110 },
        ],
      },
    },
    {
      asks: '越土越好，可我土过的她们也有',
      hides: ['xiong1'],
      cards: {
        beixin: [
          '老头衫',
          outfit('top', { ...VEST, color: 'sky' }),
          '前面透风，后面也透风',
          { wear: 'top', ...VEST, color: 'sky' },
        ],
        huaao: ['花棉袄', outfit('top', FLOWERS), '外头那件是同款，我这件是原版', { wear: 'top', ...FLOWERS }],
        weiqun: [
          '围裙',
          'apron',
          '我就炒过一回菜，小孩都穿上了',
          [{ wear: 'top', color: 'white', sleeve: 'short' }, APRON],
        ],
      },
    },
    {
      asks: '隔着衣服，她们都能数清我几块腹肌',
      cards: {
        zhentou: [
          '枕头',
          'pillow',
          '有肚子了，走路都稳当',
          { icon: 'draw:pillow', at: 'chest', size: 150, dy: 78, z: 58 },
        ],
        baoxianmo: [
          '保鲜膜',
          'clingFilm',
          '勒紧了，八块还多出两块',
          { icon: 'draw:sparkles', at: 'chest', size: 120, dy: 60 },
        ],
        pidai: ['皮带', 'belt', '腰一勒，更像杂志封面', { look: 'belt' }],
      },
    },
    {
      asks: '她们闻着味就能找着我',
      cards: {
        dacong: [
          '大葱',
          'springOnion',
          '夹根葱，一秒掉粉八百',
          { icon: 'draw:springOnion', at: 'chest', size: 250, dx: -66, dy: -10, turn: -24, z: 59 },
        ],
        liulian: ['榴莲', 'durian', '我最爱吃这个，那小孩替我抱着', { icon: 'draw:durian', at: 'handLeft', size: 130 }],
        xiangshui: ['香水', 'perfume', '蝴蝶来了，粉丝也近了', { icon: 'butterfly', at: 'chest', size: 90, dx: -80 }],
      },
    },
    {
      asks: '我的鞋她们都编了号，得借一双',
      hides: ['shoes'],
      cards: {
        tuoxie: [
          '拖鞋',
          drawProp('slippers', { color: 'yellow' }),
          '我妈的拖鞋，小三码，完美',
          { shoes: 'slippers', color: 'yellow' },
        ],
        pixie: ['皮鞋', 'icon:mans-shoe', '走两步，走出了红毯', { shoes: 'loafers', color: 'brown' }],
        yuxue: ['雨靴', 'rainBoots', '又没下雨，就我和她们穿这个', { shoes: 'boots', color: 'green' }],
      },
    },
    {
      asks: '我跟她们没一样同款，反倒可疑了',
      tips: '拖动牌子上的爱心到他脸上',
      cards: {
        mojing: ['墨镜', byItself({ look: 'sunglasses' }), '天快黑了戴墨镜，不是明星是谁', { look: 'sunglasses' }],
        kouzhao: ['口罩', 'faceMask', '眼睛露着呢，她们就认眼睛', { look: 'mask' }],
        mianmo: ['面膜', 'sheetMask', '敷完了，帅得更均匀', { look: 'facePaint', color: 'white' }],
      },
      deed: ['爱心借我贴一下，回头还你们', { icon: 'red-heart', at: 'face', size: 128, dy: 4, z: 96 }],
    },
  ],
  comes: { '10002': { nan: -500 } },
  cues: {
    right: { fensi2: 'shibai' },
    wrong: { fensi2: 'shengli' },
    win: { men: false, fensi: 'shibai', nan: { x: -75 } },
    win2: { nan: 'zou' },
    lose: { men: false, fensi: 'shengli', fensi2: 'shengli', fensi3: 'shengli', nan: 'pao' },
    lose2: { nan: false, waimian: false, dajia: true },
  },
  game: {
    home: picture(backdrop('hallway', 'evening')),
    waimian: group({
      chuang: window(
        [340, COVERED.height],
        {
          street: picture(backdrop('street', 'evening')),
          fensi2: figure(fan('woman', 'pink', 'purple'), { at: [112, -335], scale: 0.84, starts: 'kan' }),
          fensi: figure(leader, { at: [-12, -385], scale: 0.86 }),
          fensi3: figure(fan('girl', 'black', 'pink'), { at: [92, -425], scale: 0.84, starts: 'kan' }),
        },
        { at: [210, 0] },
      ),
      qiang: picture(ground('#b98d6a', { size: [22, COVERED.height] }).art!, {
        at: [36, 0],
        size: [22, COVERED.height],
      }),
      men: picture(ground('#7c4a2c', { size: [34, 480] }).art!, { at: [36, -155], size: [34, 480] }),
    }),
    nan: figure(star, { at: [-190, -395], scale: 1.06 }),
    dajia: group(
      {
        yun: picture('fightCloud', { at: [-60, -180], size: 620 }),
        xin: picture('hearts', { at: [-40, 90], size: 200 }),
      },
      { hidden },
    ),
  },
  boxes: {
    fensi_box: touched([250, 300], { at: [225, -260] }),
    love_move: carried(undefined, { at: [125, -86], size: [110, 110] }),
  },
});
