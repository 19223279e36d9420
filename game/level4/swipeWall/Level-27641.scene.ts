// One friend dresses for a mountain, the other one for the red carpet. It has been laid on the top of the mountain.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const ANORAK = { color: 'orange', length: 0.12, loose: 1, ease: 8 } as const;
const BODICE = { color: 'wine', neck: 'bare', sleeve: 'none', to: 'waist', drop: 8 } as const;
const TRAIN = { color: 'wine', length: 0.97, flare: 66, hem: 'wavy', folds: 6 } as const;
const TROUSERS = { color: 'green', ease: 8 } as const;
const untidy = {
  wears: 'nothing',
  shoes: 'none',
  slots: {
    kuzi: { wear: 'trousers', color: 'sky', print: 'dots', ease: 5 },
    yifu: { wear: 'top', color: 'sky', print: 'dots', sleeve: 'long', loose: 0.6 },
  },
} as const;
const climber = { hair: 'ponytail', hairColor: 'brown' } as const;
const starlet = { hair: 'wavy', hairColor: 'blonde' } as const;

export default pairStoryScene({
  id: 27641,
  name: '闺蜜一起换装',
  title: '一个去爬山，一个走红毯',
  levelType: '变美',
  view: {
    at: [0, -150],
    width: 700,
    of: {
      room0: picture(backdrop('bedroom')),
      a0: figure(
        person('woman', {
          ...climber,
          wears: 'overalls',
          color: 'orange',
          mood: 'happy',
          slots: { mao: { look: 'strawHat' } },
        }),
        { at: [-140, -560] },
      ),
      b0: figure(
        person('beauty', {
          ...starlet,
          mood: 'smug',
          slots: { guan: { icon: 'crown', at: 'head', size: 90, dy: -20 } },
        }),
        { at: [140, -560] },
      ),
    },
  },
  calls: '马尾的闺蜜',
  people: [
    person('woman', { ...untidy, ...climber, acts: { at_start: { motion: 'jump', mood: 'joy' } } }),
    person('woman', { ...untidy, ...starlet, acts: { at_start2: { motion: 'dance', mood: 'smug' } } }),
  ],
  bubbles: {
    talk1: { at: [-160, 0], voice: 'woman' },
    talk2: { at: [160, 0], tail: 'right', voice: 'woman', mood: 'happy' },
    ji_talk: { at: [270, -80], tail: 'right', voice: 'man' },
  },
  lines: {
    begin: ['talk1', '姐妹，衣服堆一块，别拿错了'],
    start: ['talk1', '我今天去爬山'],
    start2: ['talk2', '我今天去走红毯'],
    won: ['talk1', '到山顶了，怎么铺着红毯'],
    won_2: ['talk2', '呼，今年的红毯，在山顶'],
    won_3: ['ji_talk', '穿登山靴的影后，看这边'],
    lost: ['talk1', '鞋跟断了，我是滚上来的'],
    lost_2: ['talk2', '他们问我，卖水的怎么上红毯'],
  },
  steps: [
    {
      asks: '先换鞋，马尾去爬山，卷发走红毯',
      hides: ['shoes'],
      left: ['高跟鞋', drawProp('highHeel', { color: 'red' }), { shoes: 'heels', color: 'red' }],
      right: ['登山靴', 'alone', { shoes: 'boots', color: 'brown' }],
      first: 'right',
      says: ['一脚下去，石头先让路', '走三步歇一步，这叫气场'],
      wrong: ['鞋跟插土里，长出芽了', '红毯上，一串四十码的泥脚印'],
    },
    {
      asks: '上身呢，一个防风，一个不防',
      hides: ['yifu'],
      left: [
        '冲锋衣',
        outfit('coat', ANORAK),
        [
          { wear: 'top', color: 'white' },
          { wear: 'coat', ...ANORAK },
        ],
      ],
      right: ['抹胸', outfit('top', BODICE), { wear: 'top', ...BODICE }],
      first: 'left',
      says: ['十二个口袋，手机在第十三个', '肩膀冻麻了，正好不抖'],
      wrong: ['蚊子排着队来合影', '记者让我把外卖放门口'],
    },
    {
      asks: '下身呢，一个要迈腿，一个要拖地',
      hides: ['kuzi'],
      left: ['拖尾裙', outfit('skirt', TRAIN), { wear: 'skirt', ...TRAIN }],
      right: ['工装裤', outfit('trousers', TROUSERS), { wear: 'trousers', ...TROUSERS }],
      first: 'right',
      says: ['能跪能爬，还能坐泥里', '我进门了，裙子还在车上'],
      wrong: ['替景区扫了一路山', '保安带我去修灯了'],
    },
    {
      asks: '头上呢，一个怕晒，一个怕不闪',
      left: ['遮阳帽', 'icon:womans-hat', { look: 'strawHat' }],
      right: ['小皇冠', 'icon:crown', { icon: 'crown', at: 'head', size: 90, dy: -20 }],
      first: 'left',
      says: ['帽子大，三只鸟在里面乘凉', '戴上就不能点头，只能微笑'],
      wrong: ['乌鸦跟了我一路', '照片洗出来，全是帽子'],
    },
    {
      asks: '手里呢，一个要撑，一个要装',
      left: ['小手包', 'icon:clutch-bag', { icon: 'clutch-bag', at: 'handRight', size: 90 }],
      right: ['登山杖', 'icon:probing-cane', { icon: 'probing-cane', at: 'handRight', size: 190 }],
      first: 'right',
      says: ['三条腿，就是比两条稳', '里面装得下一颗糖，半颗也行'],
      wrong: ['拿包拄地，拄不着', '一上台，司仪过来扶我'],
    },
    {
      asks: '包里塞点吃的，一个管饱，一个管看',
      left: ['压缩饼干', 'icon:cookie', { icon: 'cookie', at: 'handLeft', size: 70 }],
      right: ['一片黄瓜', 'icon:cucumber', { icon: 'cucumber', at: 'handLeft', size: 70 }],
      first: 'left',
      says: ['一块顶三顿，牙顶不住', '今天的饭，就是闻闻它'],
      wrong: ['刚出门，就吃完了', '扣子崩了，飞到第三排'],
    },
    {
      asks: '脸上呢，一个挡太阳，一个上镜',
      left: ['墨镜', 'icon:sunglasses', { look: 'sunglasses' }],
      right: ['大红唇', 'lipstick', { look: 'lipstick' }],
      first: 'left',
      says: ['太阳看见我，都绕道了', '不能笑，一笑牙也红了'],
      wrong: ['猴子以为我偷吃了野果', '戴墨镜走红毯，撞柱子上了'],
    },
    {
      asks: '怎么去呢，一个坐缆车，一个要排场',
      left: ['加长车', 'car', { look: 'earrings' }],
      right: ['缆车', 'icon:mountain-cableway', { look: 'scarf', color: 'sky' }],
      first: 'right',
      says: ['排队三小时，上去三分钟', '车太长，转弯转了一下午'],
      wrong: ['车说，山它可不爬', '裙子夹门外，飘了一路'],
    },
  ],
  map1: {
    bedroom: picture(backdrop('bedroom')),
    dui: picture('wardrobe', { stands: [0, -300], size: 300 }),
    a1: figure(person('woman', { ...untidy, ...climber, acts: { at_begin: { motion: 'talk', mood: 'happy' } } }), {
      at: [-180, -540],
    }),
    b1: figure(person('woman', { ...untidy, ...starlet, mood: 'happy' }), { at: [180, -540] }),
  },
  map2: { bedroom2: picture(backdrop('bedroom')) },
  map3: {
    cliff: picture(backdrop('cliff')),
    tan: picture('carpet', { stands: [0, -640], size: [760, 190] }),
    ji: figure(
      person('clerk', {
        wears: 'casual',
        slots: { xiangji: { icon: 'camera-with-flash', at: 'chest', size: 120 } },
        acts: { at_won_3: { motion: 'shout', mood: 'joy' }, at_lost_2: { motion: 'laugh', mood: 'joy' } },
      }),
      { at: [290, -520], scale: 0.85 },
    ),
  },
  ends: [
    { at: [-190, -560], scale: 0.95 },
    { at: [40, -560], scale: 0.95 },
  ],
});
