// Two souls queue to be born, and the clerk is on the phone. The wolf becomes a sheep, the sheep a wolf, and neither wants to change back.

import { animal, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { confetti, heads, pair, portrayed, sortingScene, swapPuffs, TAKES } from './sorting.scene.ts';

const hidden = true;
const microphone = { icon: 'microphone', at: 'handRight', size: 110, hidden } as const;
const floats = { has: [component('NodeAnimation', { motion: 'float' })], opacity: 170 } as const;

const wolfSoul = animal('wolf', { mood: 'smug', slots: { guanghuan: { look: 'haloHat' } } });
const sheepSoul = animal('sheep', { mood: 'shy', slots: { guanghuan: { look: 'haloHat' } } });
const clerk = person('official', {
  mood: 'sleepy',
  slots: { dianhua: { icon: 'telephone-receiver', at: 'handRight', size: 80 } },
  acts: { animation2: { motion: 'phone', mood: 'happy' } },
});

/** The wolf, as a sheep. */
const wolfInside = animal('sheep', {
  idle: 'daiji',
  mood: 'angry',
  slots: {
    mojing: { look: 'sunglasses', hidden },
    pijiake: { wear: 'hoodie', color: 'black', hidden },
    nahuatong: microphone,
  },
  acts: { ...TAKES, chang: { motion: 'shout', mood: 'joy' }, ku: { motion: 'cry', mood: 'cry' } },
});
/** The sheep, as a wolf. */
const sheepInside = animal('wolf', {
  idle: 'daiji',
  mood: 'shy',
  slots: {
    huahuan: { look: 'wreathHat', hidden },
    weijin: { look: 'scarf', color: 'pink', hidden },
    nahuatong: microphone,
  },
  acts: { ...TAKES, chang: { motion: 'talk', mood: 'joy' }, ku: { motion: 'cry', mood: 'cry' } },
});

export default sortingScene({
  id: 26998,
  name: '灵魂投错胎了',
  title: '别看长相，看灵魂',
  levelType: '真假',
  view: portrayed(backdrop('heaven'), wolfInside, sheepInside, [1.2, 1.2]),
  sounds: { magic: { sound: 'sparkle' }, e2: { sound: 'swipe' }, howl: { sound: 'growl' }, baa: { sound: 'sheep' } },
  bubbles: {
    nodeTalk: { at: [40, 90], voice: 'man' },
    nodeTalk2: { at: [40, 90], voice: 'man' },
    talkFan: { at: [-10, 140], voice: 'boy', mood: 'happy' },
    talkClerk: { at: [-10, 140], voice: 'man', mood: 'scared' },
    ...heads({ voice: 'monster', mood: 'angry' }, { voice: 'girl', mood: 'happy' }),
  },
  lines: {
    '10001': ['nodeTalk', '狼往左，羊往右，我接个电话'],
    '10002': ['nodeTalk2', '哎，走反了，算了，来不及了'],
    '10003': ['talkLeft', '我是狼，谁给我烫的头'],
    '10009': ['talkRight', '我是小羊，大家跑什么呀'],
    '10004': ['talkLeft', '全分错了，又有人数着我睡觉'],
    '10005': ['talkRight', '我就想借本书，图书馆都空了'],
    '10006': ['talkFan', '小绵羊，唱首甜的'],
    '10007': ['talkLeft', '嗷呜，下面有请我的搭档'],
    '10008': ['talkRight', '咩，谢谢大家没有跑'],
    '10010': ['talkClerk', '投错了投错了，快换回来'],
    '10011': ['talkLeft', '不换，我俩专辑都录好了'],
  },
  items: [
    {
      name: '牛排',
      what: 'icon:cut-of-meat',
      to: 'left',
      left: '五分熟，旁边别放草',
      right: '它也有妈妈的，我下不去嘴',
    },
    {
      name: '青草',
      what: 'grass',
      to: 'right',
      left: '铺地上吧，我又不是割草机',
      right: '真嫩，再来一盘，别告诉别的狼',
    },
    {
      name: '墨镜',
      what: 'icon:sunglasses',
      to: 'left',
      left: '戴上它，看谁还敢叫我咩咩',
      right: '好黑呀，我要找妈妈',
    },
    {
      name: '花环',
      what: 'icon:hibiscus',
      to: 'right',
      left: '阿嚏，我的狼性都打没了',
      right: '好看吗，小兔子怎么吓哭了',
    },
    {
      name: '摩托车',
      what: 'icon:motorcycle',
      to: 'left',
      left: '咩，不对，轰轰轰',
      right: '太快了，我晕风',
    },
    {
      name: '毛线',
      what: 'icon:yarn',
      to: 'right',
      left: '等等，这毛不会是我的吧',
      right: '给隔壁的鸡织件毛衣，它老发抖',
    },
    {
      name: '电吉他',
      what: 'icon:guitar',
      to: 'left',
      left: '弹断三根弦，这才刚开始',
      right: '小声点，小鸟都睡了',
    },
    {
      name: '热牛奶',
      what: 'icon:glass-of-milk',
      to: 'right',
      left: '拿走，我只喝冰的黑咖啡',
      right: '睡前一杯，就不会梦见狼了',
    },
    {
      name: '月亮',
      what: 'icon:full-moon',
      to: 'left',
      left: '一看见它，我就想喊两嗓子',
      right: '这么圆，是不是谁咬剩的饼',
    },
    {
      name: '小熊',
      what: 'icon:teddy-bear',
      to: 'right',
      left: '给我磨牙，三分钟就没了',
      right: '没有它，我一个狼不敢睡',
      rests: { at: [310, -520], size: 90 },
    },
    {
      name: '辣椒',
      what: 'icon:hot-pepper',
      to: 'left',
      left: '就这点辣，再来一筐',
      right: '嘴里着火了，快帮我吹吹',
    },
    {
      name: '童话书',
      what: 'icon:books',
      to: 'right',
      left: '这里面的狼，演得一点都不像',
      right: '大灰狼太坏了，我看哭了',
      rests: { at: [220, -520], size: 80 },
    },
    {
      name: '拳击手套',
      what: 'boxingGlove',
      to: 'left',
      left: '谁再数着我睡觉，过来一下',
      right: '戴着它，怎么跟朋友拉手',
    },
    {
      name: '雨伞',
      what: 'icon:umbrella',
      to: 'right',
      left: '淋湿了才像一匹狼',
      right: '下雨了，小蚂蚁你们也进来',
    },
    {
      name: '皮夹克',
      what: 'icon:coat',
      to: 'left',
      left: '外面是皮，里面是我自己的毛',
      right: '拉链好凶，夹我肚子',
    },
    {
      name: '围巾',
      what: 'icon:scarf',
      to: 'right',
      left: '脖子捂住了，还怎么吼',
      right: '粉色的，狼看了都说暖和',
    },
  ],
  game: {
    map1: group({
      office: picture(backdrop('heaven')),
      kaichang: figure(clerk, { at: [0, -300], scale: 0.78 }),
      langhun: figure(wolfSoul, { at: [-200, -540], scale: 0.8, ...floats }),
      yanghun: figure(sheepSoul, { at: [200, -540], scale: 0.8, ...floats }),
    }),
    map2: group(
      {
        meadow: picture(backdrop('meadow')),
        ...pair(wolfInside, sheepInside, ['狼的灵魂', '羊的灵魂'], 1.2),
        linghun1: figure(wolfSoul, { at: [-185, 120], scale: 0.6, opacity: 170 }),
        linghun2: figure(sheepSoul, { at: [185, 120], scale: 0.6, opacity: 170 }),
      },
      { hidden },
    ),
    map3: group(
      {
        stage: picture(backdrop('stage', 'night')),
        zy1: figure(animal('rabbit', { view: 'side' }), { at: [-180, -790], scale: 0.6, z: 5 }),
        zy2: figure(animal('pig', { view: 'left' }), { at: [170, -790], scale: 0.6, z: 5 }),
        guan: figure(clerk, { at: [10, -300], scale: 0.78, hidden }),
        smoke: swapPuffs([10, -250], [10, -100], 2.2),
        shiningParticle: confetti(),
      },
      { hidden },
    ),
  },
});
