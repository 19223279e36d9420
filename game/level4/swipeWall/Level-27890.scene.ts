// A couple wants to wear matching clothes for once without mixing them up. There was a third set for free, and his mother wears it.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const MATCH = { color: 'red', print: 'stars', printColor: 'yellow' } as const;
const WARM = { ...MATCH, sleeve: 'long', neck: 'high', loose: 0.8, ease: 8 } as const;
const COOL = { ...MATCH, sleeve: 'none', neck: 'strap' } as const;
const he = { hair: 'short', hairColor: 'black' } as const;
const she = { hair: 'bob', hairColor: 'brown' } as const;
const untidy = {
  wears: 'nothing',
  shoes: 'none',
  slots: {
    kuzi: { wear: 'trousers', color: 'denim' },
    yifu: { wear: 'top', color: 'white', sleeve: 'short' },
  },
} as const;

export default pairStoryScene({
  id: 27890,
  name: '情侣装别穿反',
  title: '情侣装各穿各的那件',
  levelType: '变美',
  view: {
    at: [0, -165],
    width: 700,
    of: {
      street0: picture(backdrop('street')),
      a0: figure(
        person('man', {
          ...he,
          wears: 'nothing',
          mood: 'love',
          slots: { ku: { wear: 'trousers', color: 'denim' }, yi: { wear: 'top', ...WARM } },
        }),
        { at: [-130, -560] },
      ),
      b0: figure(
        person('woman', {
          ...she,
          wears: 'nothing',
          mood: 'love',
          slots: { ku: { wear: 'trousers', color: 'denim' }, yi: { wear: 'top', ...COOL } },
        }),
        { at: [130, -560] },
      ),
    },
  },
  calls: '男生',
  people: [person('man', { ...untidy, ...he }), person('woman', { ...untidy, ...she })],
  bubbles: {
    talk1: { at: [-160, 0], voice: 'man' },
    talk2: { at: [160, 0], tail: 'right', voice: 'woman' },
    nan_talk: { at: [-220, -10], voice: 'man' },
    nv_talk: { at: [-30, -10], voice: 'woman' },
    ma_talk: { at: [240, -40], tail: 'right', voice: 'oldWoman', mood: 'happy' },
  },
  lines: {
    begin: ['talk2', '情侣装到了，上回你穿了我的'],
    begin_2: ['talk1', '怪不得那天扣子系后面'],
    won: ['nan_talk', '没穿反，全街就咱俩这一套'],
    won_2: ['nv_talk', '那后面那位是谁'],
    won_3: ['ma_talk', '儿子，买二送一，妈也有'],
    lost: ['nan_talk', '怎么都在看咱俩'],
    lost_2: ['ma_talk', '儿子，你穿着你媳妇的呢'],
  },
  steps: [
    {
      asks: '他怕冷，她怕热',
      hides: ['yifu'],
      left: ['厚的那件', outfit('top', WARM), { wear: 'top', ...WARM }],
      right: ['薄的那件', outfit('top', COOL), { wear: 'top', ...COOL }],
      first: 'left',
      says: ['三伏天，我终于不哆嗦了', '风进来了，还带了朋友'],
      wrong: ['胳膊上的鸡皮，也起星星了', '热得星星都往下掉'],
    },
    {
      asks: '她爱走路，他爱待着',
      hides: ['shoes'],
      left: ['跑鞋', 'alone', { shoes: 'sneakers', color: 'red' }],
      right: ['拖鞋', 'alone', { shoes: 'slippers', color: 'red' }],
      first: 'right',
      says: ['这鞋好，一步都不想走', '我先去，你慢慢到'],
      wrong: ['鞋在跑，我在后面追', '一抬脚，拖鞋先到家了'],
    },
    {
      asks: '她看不清，他太爱笑',
      left: ['口罩', 'faceMask', { look: 'mask' }],
      right: ['近视镜', 'icon:glasses', { look: 'glasses' }],
      first: 'left',
      says: ['我在里面笑呢，你看不见', '原来你长这样，还行'],
      wrong: ['地怎么离我这么近', '嘴挡上了，还是看不清'],
    },
    {
      asks: '他老走丢，她老喊人',
      left: ['气球', 'icon:balloon', { icon: 'balloon', at: 'handLeft', size: 110, grip: [0.5, 1] }],
      right: ['小喇叭', 'icon:megaphone', { icon: 'megaphone', at: 'handLeft', size: 90 }],
      first: 'left',
      says: ['你看气球，气球下面是我', '喂，穿红衣服的那个'],
      wrong: ['我自己喊自己，没人应', '我找着我自己了，你呢'],
    },
    {
      asks: '他拎东西，她花钱',
      left: ['钱包', 'wallet', { icon: 'draw:wallet', at: 'handRight', size: 80 }],
      right: ['购物袋', 'icon:shopping-bags', { icon: 'shopping-bags', at: 'handRight', size: 120 }],
      first: 'right',
      says: ['我就是个会走路的货架', '刷一下，手感真好'],
      wrong: ['我看了价钱，又放回去了', '太沉了，这里面还有你'],
    },
    {
      asks: '她怕晒黑，他怕找不着她',
      left: ['望远镜', 'icon:telescope', { icon: 'telescope', at: 'chest', size: 100 }],
      right: ['大草帽', 'icon:womans-hat', { look: 'strawHat' }],
      first: 'left',
      says: ['看见了，你在吃第二根', '帽子底下，还能藏根冰棍'],
      wrong: ['帽子太大，我看不见你了', '我看见太阳了，它也看见我'],
    },
    {
      asks: '合影了，她要花，他要点出息',
      left: ['玫瑰', 'icon:rose', { icon: 'rose', at: 'head', size: 70, dx: 50, dy: 20 }],
      right: ['小红花奖状', 'certificate', { icon: 'draw:certificate', at: 'chest', size: 100 }],
      first: 'right',
      says: ['最佳拎包奖，我得挂起来', '花戴上了，拍我左脸'],
      wrong: ['别笑，我戴着也挺好看', '这奖状写的是他的名字'],
    },
  ],
  map1: {
    room: picture(backdrop('hallway')),
    xiang: picture('carton', { stands: [0, -600], size: 170 }),
    a1: figure(person('man', { ...untidy, ...he, acts: { at_begin_2: { motion: 'think', mood: 'shy' } } }), {
      at: [-160, -540],
    }),
    b1: figure(person('woman', { ...untidy, ...she, acts: { at_begin: { motion: 'point', mood: 'bored' } } }), {
      at: [160, -540],
    }),
  },
  map2: { room2: picture(backdrop('hallway')) },
  map3: {
    street: picture(backdrop('street')),
    ma: figure(
      person('oldWoman', {
        wears: 'nothing',
        slots: {
          ku: { wear: 'trousers', color: 'denim' },
          yi: { wear: 'top', ...MATCH, sleeve: 'long' },
          xie: { shoes: 'sneakers', color: 'red' },
        },
        acts: { at_won_3: { motion: 'wave', mood: 'joy' }, at_lost_2: { motion: 'point', mood: 'happy' } },
      }),
      { at: [250, -520], scale: 0.92 },
    ),
  },
  ends: [
    { at: [-215, -560], scale: 0.95 },
    { at: [15, -560], scale: 0.95 },
  ],
});
