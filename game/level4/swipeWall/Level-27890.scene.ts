// A couple dresses to meet his mother, and each must get what is cut for him. There was a third set for free, and she wears it.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const MATCH = { print: 'stars', printColor: 'yellow', sleeve: 'long' } as const;
const BLUE = { ...MATCH, color: 'sky' } as const;
const PINK = { ...MATCH, color: 'pink' } as const;
const TROUSERS = { color: 'navy', ease: 4 } as const;
const SKIRT = { color: 'navy', length: 0.55, flare: 22 } as const;
const he = { hair: 'messy', hairColor: 'black' } as const;
const she = { hair: 'tangled', hairColor: 'brown' } as const;
const untidy = {
  wears: 'nothing',
  shoes: 'slippers',
  slots: {
    kuzi: { wear: 'trousers', color: 'grey', length: 0.4, flare: 8 },
    yifu: { wear: 'top', color: 'white', sleeve: 'none', neck: 'strap' },
  },
} as const;

const mother = person('oldWoman', {
  wears: 'nothing',
  slots: {
    ku: { wear: 'trousers', ...TROUSERS },
    yi: { wear: 'top', ...MATCH, color: 'red' },
    xie: { shoes: 'sneakers', color: 'red' },
  },
  acts: { at_won_3: { motion: 'wave', mood: 'joy' }, at_lost_2: { motion: 'point', mood: 'happy' } },
});
const turnsUp = () => figure(mother, { at: [250, -520], scale: 0.92, hidden: true });

export default pairStoryScene({
  id: 27890,
  name: '情侣装别穿反',
  title: '打扮好小两口去见妈',
  levelType: '变美',
  view: {
    at: [0, -165],
    width: 700,
    of: {
      street0: picture(backdrop('street')),
      a0: figure(
        person('man', {
          hair: 'short',
          wears: 'nothing',
          mood: 'love',
          slots: { ku: { wear: 'trousers', ...TROUSERS }, yi: { wear: 'top', ...BLUE } },
        }),
        { at: [-130, -560] },
      ),
      b0: figure(
        person('woman', {
          hair: 'wavy',
          hairColor: 'brown',
          wears: 'nothing',
          mood: 'love',
          slots: { ku: { wear: 'skirt', ...SKIRT }, yi: { wear: 'top', ...PINK } },
        }),
        { at: [130, -560] },
      ),
    },
  },
  calls: '男生',
  people: [
    person('man', {
      ...untidy,
      ...he,
      acts: {
        at_won: { motion: 'wave', mood: 'joy' },
        at_won_3: { motion: 'still', mood: 'shocked' },
        at_lost: { motion: 'lookAround', mood: 'worried' },
        at_lost_2: { motion: 'still', mood: 'shocked' },
      },
    }),
    person('woman', {
      ...untidy,
      ...she,
      acts: {
        at_won_2: { motion: 'think', mood: 'worried' },
        at_won_3: { motion: 'laugh', mood: 'joy' },
        at_lost: { motion: 'still', mood: 'shy' },
        at_lost_2: { motion: 'still', mood: 'shy' },
      },
    }),
  ],
  bubbles: {
    talk1: { at: [-160, 0], who: ['a1', 'nv1'] },
    talk2: { at: [160, 0], who: ['b1', 'nv2'], tail: 'right' },
    nan_talk: { at: [-220, -10], who: 'end1' },
    nv_talk: { at: [-30, -10], who: 'end2' },
    ma_talk: { at: [240, -40], who: ['after_lost_2', 'after_won_2'], tail: 'right', mood: 'happy' },
  },
  lines: {
    begin: ['talk1', '情侣装买二送一，咋少了一套'],
    begin_2: ['talk2', '别看我，上回是你穿走我的裙子'],
    won: ['nan_talk', '没穿反，全街就咱俩这一套'],
    won_2: ['nv_talk', '那后面那位是谁'],
    won_3: ['ma_talk', '儿子，买二送一，妈也有'],
    lost: ['nan_talk', '怎么都在看咱俩'],
    lost_2: ['ma_talk', '妈一样都没弄错，你俩呢'],
  },
  steps: [
    {
      asks: '先把头发收拾了',
      hides: ['hair'],
      left: ['短寸头', 'head', { hair: 'short', color: 'black' }],
      right: ['大波浪', 'head', { hair: 'wavy', color: 'brown' }],
      first: 'left',
      says: ['摸一下，像个猕猴桃', '一甩头，像在拍洗发水广告'],
      wrong: ['烫了三小时，谁出来都不认我', '也行，省洗发水'],
    },
    {
      asks: '粉的收了腰，蓝的能装下俩她',
      hides: ['yifu'],
      left: ['粉色上衣', outfit('top', PINK), { wear: 'top', ...PINK }],
      right: ['蓝色上衣', outfit('top', BLUE), { wear: 'top', ...BLUE }],
      first: 'right',
      says: ['上面有星星，越数越困', '我的也是，咱俩一片天'],
      wrong: ['扣子怎么在后面', '袖子里还能再住个我'],
    },
    {
      asks: '下面呢，别再拿错了',
      hides: ['kuzi'],
      left: ['长裤', outfit('trousers', TROUSERS), { wear: 'trousers', ...TROUSERS }],
      right: ['半身裙', outfit('skirt', SKIRT), { wear: 'skirt', ...SKIRT }],
      first: 'left',
      says: ['腿进去了，人也精神了', '转一圈，星星都晕了'],
      wrong: ['凉快是真凉快', '多出的裤腿，够狗穿一身'],
    },
    {
      asks: '鞋都擦好了，一人一双',
      hides: ['shoes'],
      left: ['高跟鞋', drawProp('highHeel', { color: 'red' }), { shoes: 'heels', color: 'red' }],
      right: ['皮鞋', 'leatherShoes', { shoes: 'loafers', color: 'black' }],
      first: 'right',
      says: ['亮得能照见早饭', '穿上它，就比他妈高了'],
      wrong: ['我终于知道你为啥走得慢', '一步一掉，像踩两条船'],
    },
    {
      asks: '见妈不能空手',
      left: ['大礼袋', 'icon:shopping-bags', { icon: 'shopping-bags', at: 'handRight', size: 120 }],
      right: ['小提包', 'icon:handbag', { icon: 'handbag', at: 'handRight', size: 90 }],
      first: 'left',
      says: ['八斤核桃，给妈补脑', '里面就装了张纸，够体面'],
      wrong: ['我妈问，这包里能装几个馒头', '核桃比我沉，谁提谁呀'],
    },
    {
      asks: '再来点亮的，脖子和手腕分一分',
      left: ['项链', 'necklace', { look: 'necklace', color: 'yellow' }],
      right: ['手表', 'icon:watch', { icon: 'watch', at: 'handLeft', size: 46, dx: 7, dy: -18, z: 67 }],
      first: 'right',
      says: ['表停了，反正妈不着急', '他攒了半年，我戴一天'],
      wrong: ['像拴了根金狗绳', '指针太大，我看着心慌'],
    },
    {
      asks: '先合个影，包里有根杆子，跟手机凑一块',
      left: ['手机', 'phone', { icon: 'mobile-phone', at: 'handLeft', size: 70 }],
      right: ['小包', 'icon:purse', { icon: 'purse', at: 'handLeft', size: 80 }],
      both: ['合影', 'icon:selfie', { second: { shows: { icon: 'draw:selfieStick', at: 'handLeft', size: 150 } } }],
      opening: 'push',
      tip: '双击小包，再|把手机滑到右边',
      first: 'both',
      says: ['三二一，我又闭眼了', '没事，我好看就行'],
      wrong: ['光拍着我的鼻孔了', '就差一点，拍不全'],
    },
  ],
  map1: {
    room: picture(backdrop('hallway')),
    xiang: picture('carton', { stands: [0, -600], size: 170 }),
    a1: figure(person('man', { ...untidy, ...he, acts: { at_begin: { motion: 'talk', mood: 'happy' } } }), {
      at: [-160, -540],
    }),
    b1: figure(person('woman', { ...untidy, ...she, acts: { at_begin_2: { motion: 'point', mood: 'bored' } } }), {
      at: [160, -540],
    }),
  },
  map2: { zipaigan: picture('selfieStick', { size: 140, hidden: true }), room2: picture(backdrop('hallway')) },
  map3: {
    street: picture(backdrop('street')),
    after_won_2: turnsUp(),
    after_lost_2: turnsUp(),
  },
  ends: [
    { at: [-215, -560], scale: 0.95 },
    { at: [15, -560], scale: 0.95 },
  ],
});
