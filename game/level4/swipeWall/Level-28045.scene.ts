// Her ex invites her to a funeral: that of his life as a bachelor. Four others sit there already,
// and the bride thanks them all for training him. She dresses to bury somebody's freedom.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const BLACK = { color: 'black', neck: 'v', sleeve: 'long' } as const;
const HEARTS = { color: 'yellow', print: 'stars', printColor: 'red' } as const;
const LONG = { color: 'black', length: 0.85, flare: 20 } as const;
const TUTU = { color: 'pink', length: 0.5, flare: 70, hem: 'wavy', folds: 6 } as const;
const LEATHER = { color: '#5b4a5e', length: 0.15 } as const;

const woman = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'nothing',
  shoes: 'slippers',
  slots: {
    kuzi: { wear: 'trousers', color: 'sky', print: 'dots', ease: 5 },
    yifu: { wear: 'top', color: 'sky', print: 'dots', sleeve: 'long', loose: 0.6 },
  },
  acts: {
    at_start: { motion: 'think', mood: 'shocked' },
    at_start_2: { motion: 'handsOnHips', mood: 'smug' },
    at_over: { motion: 'walk', mood: 'smug' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'thumbsUp', mood: 'wink' },
    at_lost_2: { motion: 'angry', mood: 'angry' },
  },
});
const EXES = ['bob', 'bun', 'wavy', 'short'] as const;
const ex = (i: number) =>
  person('woman', {
    hair: EXES[i]!,
    hairColor: (['black', 'brown', 'red', 'chestnut'] as const)[i]!,
    wears: 'evening',
    color: 'black',
    acts: {
      at_won: { motion: 'wave', mood: 'happy' },
      at_won_3: { motion: 'clap', mood: 'joy' },
      at_lost: { motion: 'point', mood: 'bored' },
    },
  });
const groom = person('groom', {
  slots: { weiqun: { wear: 'apron', color: 'white' }, wan: { icon: 'draw:dishPile', at: 'handLeft', size: 110 } },
  acts: { animation: { motion: 'idle', mood: 'worried' }, at_won_3: { motion: 'bow', mood: 'shy' } },
});

export default dressUpScene({
  id: 28045,
  name: '前任葬礼穿什么',
  title: '穿好去参加单身葬礼',
  levelType: '变美',
  view: {
    at: [0, -160],
    width: 700,
    of: {
      hall0: picture(backdrop('wedding')),
      a0: figure(
        person('woman', { hair: 'long', hairColor: 'brown', wears: 'evening', color: 'black', mood: 'smug' }),
        {
          at: [-130, -560],
        },
      ),
      b0: figure(person('bride'), { at: [130, -560] }),
    },
  },
  bubbles: {
    nv_talk: { at: [0, 0], voice: 'woman' },
    nv_talk2: { at: [-110, -10], voice: 'woman' },
    ex_talk: { at: [-250, 60], voice: 'woman', mood: 'happy' },
    niang_talk: { at: [170, 10], tail: 'right', voice: 'woman', mood: 'happy' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nv_talk', '前任请我参加葬礼'],
    start_2: ['nv_talk', '哦，葬的是他的单身生活'],
    over: ['nv_talk', '行，去送他的单身最后一程'],
    won: ['ex_talk', '前女友坐这桌，位子给你留了'],
    won_2: ['nv_talk2', '一桌都满了，他可真忙'],
    won_3: ['niang_talk', '谢谢姐姐们，把他教会洗碗了'],
    lost: ['ex_talk', '服务员，这桌缺双筷子'],
    lost_2: ['nv_talk2', '我也是前女友'],
    nothing: ['nv_talk', '站着发呆，他都进洞房了'],
  },
  steps: [
    {
      asks: '头发得顺，不能像哭过',
      hides: ['hair'],
      left: ['爆炸头', 'head', '像是刚听到消息', { hair: 'curly', color: 'brown' }],
      right: ['长直发', 'head', '甩一下，三年都过去了', { hair: 'long', color: 'brown' }],
      answer: 'right',
    },
    {
      asks: '上身要庄重，还得能吃席',
      hides: ['yifu'],
      left: ['黑上衣', outfit('top', BLACK), '滴了酱油，谁也看不见', { wear: 'top', ...BLACK }],
      right: ['情侣衫', outfit('top', HEARTS), '背后还印着他的名字', { wear: 'top', ...HEARTS }],
      answer: 'left',
    },
    {
      asks: '肩上再搭点喜庆的',
      left: ['红围巾', 'alone', '一点红，替他喜庆喜庆', { look: 'scarf', color: 'red' }],
      right: ['铆钉皮衣', outfit('coat', LEATHER), '门口问我带了几个人', { wear: 'coat', ...LEATHER }],
      answer: 'left',
    },
    {
      asks: '头上戴点小的，别挡着后面',
      left: ['大草帽', 'head', '后面三桌都看不见新娘', { look: 'strawHat' }],
      right: [
        '小白花',
        'icon:white-flower',
        '戴上，纪念他自由的日子',
        { icon: 'white-flower', at: 'head', size: 70, dx: 50, dy: 20 },
      ],
      answer: 'right',
    },
    {
      asks: '睡裤换掉，还得坐得下吃席',
      hides: ['kuzi'],
      left: ['黑长裙', outfit('skirt', LONG), '腰是松紧的，能吃八道菜', { wear: 'skirt', ...LONG }],
      right: ['蓬蓬纱裙', outfit('skirt', TUTU), '伴娘拉我去排队了', { wear: 'skirt', ...TUTU }],
      answer: 'left',
    },
    {
      asks: '走进去的时候，要有声音',
      hides: ['shoes'],
      left: ['毛拖鞋', 'alone', '悄悄地，像来偷喜糖的', { shoes: 'slippers', color: 'white' }],
      right: ['高跟鞋', 'alone', '嗒嗒嗒，司仪都忘词了', { shoes: 'heels', color: 'red' }],
      answer: 'right',
    },
    {
      asks: '这些旧东西别带，往两边划走',
      left: [
        '他送的花',
        'icon:wilted-flower',
        '塑料的，三年了还是蔫的',
        { icon: 'wilted-flower', at: 'handRight', size: 110 },
      ],
      right: ['合影', 'photo', '他闭着眼，我也瞎了眼', { icon: 'draw:photo', at: 'handRight', size: 110 }],
      third: ['大手提包', 'icon:handbag', '空着去，打包三个菜回来', { icon: 'handbag', at: 'handRight', size: 130 }],
      opening: 'away',
      answer: 'third',
    },
  ],
  s1: {
    bedroom: picture(backdrop('bedroom', 'evening')),
    nv: figure(woman, { at: [0, -540] }),
  },
  s2: {
    hall: picture(backdrop('wedding')),
    qian1: figure(ex(0), { at: [-300, -370], scale: 0.72 }),
    qian2: figure(ex(1), { at: [-180, -360], scale: 0.72 }),
    qian3: figure(ex(2), { at: [-60, -360], scale: 0.72 }),
    qian4: figure(ex(3), { at: [55, -370], scale: 0.72 }),
    xinlang: figure(groom, { at: [310, -470], scale: 0.86 }),
    xinniang: figure(person('bride', { acts: { at_won_3: { motion: 'bow', mood: 'joy' } } }), {
      at: [160, -560],
      scale: 0.95,
    }),
    jiesuan_nv: figure(woman, { at: [-110, -600], scale: 0.98 }),
  },
});
