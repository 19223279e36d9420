// No bird has feared the scarecrow for three years, and somebody new stands in the next field. He dresses for her. The sparrows have dinner.

import { animal, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from './dressUp.scene.ts';

const SHIRT = { color: 'white', collar: 'white', sleeve: 'long', buttons: 'grey' } as const;
const RAINCOAT = { color: 'green', length: 0.4 } as const;
const leg = (color: 'navy' | 'grey') => outfit('trousers', { color });

const scarecrow = person('man', {
  skin: 'tan',
  hair: 'messy',
  hairColor: 'blonde',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    mabu: { wear: 'trousers', color: 'brown', hem: 'torn', length: 0.7, patch: 'yellow' },
    madai: { wear: 'top', color: '#c99a63', hem: 'torn', loose: 0.8, sleeve: 'long' },
    gun: { icon: 'draw:plank', at: 'chest', size: 470, turn: 105, dy: 60, z: -40 },
    huzi: { look: 'beard', color: 'blonde' },
    chong1: { icon: 'lady-beetle', at: 'head', size: 28, dx: -38, dy: 96 },
    chong2: { icon: 'lady-beetle', at: 'head', size: 28, dx: 8, dy: 42 },
    chong3: { icon: 'lady-beetle', at: 'head', size: 28, dx: 38, dy: 100 },
  },
  acts: {
    at_start: { motion: 'still', mood: 'bored' },
    at_start_2: { motion: 'still', mood: 'love' },
    at_over: { motion: 'hop', mood: 'love' },
    at_won: { motion: 'still', mood: 'smug' },
    at_won_2: { motion: 'bow', mood: 'happy' },
    at_won_3: { motion: 'still', mood: 'love' },
    at_lost_2: { motion: 'jump', mood: 'joy' },
  },
});
const neighbour = person('woman', {
  skin: 'tan',
  hair: 'twinTails',
  hairColor: 'blonde',
  wears: 'sundress',
  color: 'red',
  shoes: 'none',
  slots: {
    hat: { look: 'strawHat' },
    gun: { icon: 'draw:plank', at: 'chest', size: 470, turn: 105, dy: 60, z: -40 },
  },
  acts: {
    at_won: { motion: 'happy', mood: 'love' },
    at_won_3: { motion: 'still', mood: 'love' },
    at_lost: { motion: 'scared', mood: 'scared' },
  },
});
const sparrow = animal('bird', {
  color: 'brown',
  acts: {
    at_right: { motion: 'scared', mood: 'shocked' },
    at_wrong: 'laugh',
    at_won_3: { motion: 'eat', mood: 'joy' },
  },
});

export default dressUpScene({
  id: 27651,
  name: '型男养成记',
  title: '把稻草人扮成型男',
  levelType: '变美',
  who: 'nan',
  copies: ['jiesuan_nan'],
  teller: 'man',
  view: { at: [60, -150], width: 620 },
  bubbles: {
    nan_talk: { at: [0, 0], voice: 'man' },
    bird_talk: { at: [300, -380], tail: 'right', voice: 'girl' },
    nan_talk2: { at: [-160, 10], voice: 'man' },
    nv_talk: { at: [160, 0], tail: 'right', voice: 'woman' },
    bird_talk2: { at: [-290, -420], voice: 'girl' },
  },
  speaks: 'nan_talk',
  lines: {
    start: ['nan_talk', '站了三年，没吓跑过一只麻雀'],
    start_2: ['nan_talk', '隔壁田新来了个她，我得打扮下'],
    over: ['nan_talk', '隔壁的，我来了'],
    won: ['nv_talk', '你真有型，吓我一跳'],
    won_2: ['nan_talk2', '应该的，我就是干这行的'],
    won_3: ['bird_talk2', '他俩聊上了，开饭'],
    lost: ['nv_talk', '妈呀，这是什么东西'],
    lost_2: ['nan_talk2', '三年了，终于吓着一个'],
    nothing: ['bird_talk', '他又不动了，接着吃'],
  },
  steps: [
    {
      asks: '头发让牛啃了一口，换个发型',
      hides: ['hair'],
      left: ['油头', 'head', '苍蝇站上来都打滑', { hair: 'slick', color: 'black' }],
      right: [
        '鸟窝头',
        'icon:nest-with-eggs',
        '租出去了，一年三粒米',
        [
          { hair: 'short', color: 'blonde' },
          { icon: 'nest-with-eggs', at: 'head', size: 130, dy: 10 },
        ],
      ],
      answer: 'left',
    },
    {
      asks: '脸上停着三只瓢虫，请它们走',
      left: ['蜂蜜', 'icon:honey-pot', '没走，还叫来了亲戚', { icon: 'ant', at: 'head', size: 40, dx: -4, dy: 92 }],
      right: ['鸡毛掸子', 'featherDuster', '痒痒的，它们笑着走的', [], ['chong1', 'chong2', 'chong3']],
      answer: 'right',
    },
    {
      asks: '胡子是稻草做的，一低头就扎自己',
      left: ['剃须刀', 'shaver', '刮下来的够喂一头牛', [], ['huzi']],
      right: ['胶水', 'glue', '粘得真牢，嘴都张不开', { look: 'longBeard', color: 'blonde' }],
      answer: 'left',
    },
    {
      asks: '天天对着太阳，眼睛都睁不开',
      left: ['放大镜', 'magnifier', '什么味，我眉毛着了', { look: 'redBrows' }],
      right: ['墨镜', 'icon:sunglasses', '天黑了，人亮了', { look: 'sunglasses' }],
      answer: 'right',
    },
    {
      asks: '肚子里全是草，风一吹就倒',
      left: ['哑铃', 'dumbbell', '稳了，台风来了也是我赢', { icon: 'draw:dumbbell', at: 'handLeft', size: 100 }],
      right: ['气球', 'icon:balloon', '现在没风我也要走了', { icon: 'balloon', at: 'handLeft', size: 190 }],
      answer: 'left',
    },
    {
      asks: '头一回见面，不能空着手',
      left: ['大白菜', 'icon:leafy-green', '她会以为我是来卖菜的', { icon: 'leafy-green', at: 'handRight', size: 120 }],
      right: ['向日葵', 'icon:sunflower', '它老看太阳，不看我', { icon: 'sunflower', at: 'handRight', size: 130 }],
      answer: 'right',
    },
    {
      asks: '衣服是麻袋，胸口印着化肥两个字',
      hides: ['madai'],
      left: ['雨衣', outfit('coat', RAINCOAT), '青蛙一直叫我大哥', { wear: 'coat', ...RAINCOAT }],
      right: ['白衬衫', outfit('top', SHIRT), '一穿上，就不想干农活了', { wear: 'top', ...SHIRT }],
      answer: 'right',
    },
    {
      asks: '领口空着，老有蚂蚱钻进去',
      left: ['领带', 'necktie', '蚂蚱看了都绕道', { icon: 'draw:necktie', at: 'chest', size: 130, dy: -2 }],
      right: ['草绳', 'rope', '牛过来了，以为轮到它', { look: 'scarf', color: 'brown' }],
      answer: 'left',
    },
    {
      asks: '裤子只有半条，另外半条也找着了',
      left: [
        '左裤腿',
        leg('navy'),
        '一条腿进去，一条腿看着',
        { wear: 'trousers', color: 'navy', length: 0.5 },
        ['mabu'],
      ],
      right: ['右裤腿', leg('navy'), '两条腿轮流穿', { wear: 'trousers', color: 'navy', length: 0.5 }, ['mabu']],
      third: [
        '西裤',
        outfit('trousers', { color: 'navy' }),
        '两条腿的，走路不用蹦了',
        { wear: 'trousers', color: 'navy' },
        ['mabu'],
      ],
      opening: 'merge',
      answer: 'third',
    },
    {
      asks: '草鞋雨靴都不配西裤，缝里藏着双好的',
      hides: ['shoes'],
      left: ['草鞋', 'alone', '牛一直盯着我的脚', { shoes: 'slippers', color: 'yellow' }],
      right: ['雨靴', 'alone', '一看就是来插秧的', { shoes: 'boots', color: 'green' }],
      third: ['皮鞋', 'alone', '真亮，能照见后面的麻雀', { shoes: 'loafers', color: 'black' }],
      opening: 'split',
      answer: 'third',
    },
  ],
  s1: {
    field: picture(backdrop('meadow')),
    rice1: picture('icon:sheaf-of-rice', { stands: [-300, -420], size: 130 }),
    rice2: picture('icon:sheaf-of-rice', { stands: [-210, -390], size: 110 }),
    rice3: picture('icon:sheaf-of-rice', { stands: [200, -390], size: 110 }),
    bird: figure(sparrow, { at: [310, -540], scale: 0.45 }),
    nan: figure(scarecrow, { at: [0, -540] }),
  },
  s2: {
    field2: picture(backdrop('meadow', 'evening')),
    rice4: picture('icon:sheaf-of-rice', { stands: [-20, -430], size: 130 }),
    rice5: picture('icon:sheaf-of-rice', { stands: [310, -420], size: 130 }),
    nv: figure(neighbour, { at: [160, -540], scale: 0.98 }),
    jiesuan_nan: figure(scarecrow, { at: [-160, -540] }),
    bird2: figure(sparrow, { at: [-300, -580], scale: 0.45 }),
  },
});
