// A shooting star hears every wish on the roof, and is very literal. In the end somebody asks what the star would like.

import { person } from '../../../art/index.ts';
import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { guestsScene } from './guests.scene.ts';

const inHand = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

export default guestsScene({
  id: 30680,
  name: '今晚许什么愿',
  title: '满足八个愿望',
  loses: {},
  levelType: '暖心',
  place: picture(backdrop('rooftop', 'night')),
  host: person('angel', {
    mood: 'happy',
    slots: { star: { icon: 'glowing-star', at: 'handRight', size: 130 } },
    acts: {
      while: { motion: 'wave', mood: 'joy' },
      at_win: { motion: 'idle', mood: 'sleepy' },
      at_win3: { motion: 'float', mood: 'love' },
    },
  }),
  voices: { host: 'girl', guests: 'woman' },
  guests: [
    {
      who: person('woman', { color: 'pink', hair: 'bob', mood: 'love' }),
      asks: '我想要个有钱的男朋友',
      gets: ['piggyBank', '存钱罐'],
      tips: '想找有钱男友的，拖动存钱罐给她',
      says: '他有钱，就是不爱说话',
      act: { motion: 'hug', mood: 'shocked' },
      has: inHand('draw:piggyBank', 130),
    },
    {
      who: person('man', { wears: 'hoodie', color: 'red', mood: 'smug' }),
      asks: '我想红，越红越好',
      gets: ['icon:artist-palette', '红颜料'],
      tips: '想红的，拖动红颜料给他',
      says: '红了，从头红到脚，洗不掉',
      act: { motion: 'shake', mood: 'shocked' },
      has: { look: 'facePaint' },
    },
    {
      who: person('schoolboy', { mood: 'worried' }),
      asks: '我想见见大世面',
      gets: ['icon:globe-showing-asia-australia', '地球仪'],
      tips: '想见世面的，拖动地球仪给他',
      says: '见着了，就这么大，还会转',
      act: { motion: 'think', mood: 'happy' },
      has: inHand('globe-showing-asia-australia', 130),
    },
    {
      who: person('clerk', { mood: 'sleepy' }),
      asks: '明天我不想上班',
      gets: ['icon:cyclone', '台风'],
      tips: '不想上班的，拖动台风给他',
      says: '放假通知，居家办公，啊',
      act: { motion: 'cry', mood: 'cry' },
      has: { icon: 'cyclone', at: 'handLeft', size: 130 },
    },
    {
      who: person('oldWoman', { mood: 'sad' }),
      asks: '家里太静，想有人陪我说话',
      gets: ['icon:parrot', '鹦鹉'],
      tips: '想找人说话的，拖动鹦鹉给她',
      says: '它说，吃了吗，说了八遍',
      act: { motion: 'laugh', mood: 'joy' },
      has: { icon: 'parrot', at: 'handRight', size: 130 },
    },
    {
      who: person('girl', { color: 'yellow', hair: 'twinTails', mood: 'happy' }),
      asks: '我想飞到天上去',
      gets: ['icon:kite', '风筝'],
      tips: '想飞的，拖动风筝给她',
      says: '它替我上去了，风景不错',
      act: { motion: 'jump', mood: 'joy' },
      has: { icon: 'kite', at: 'handLeft', size: 190 },
    },
    {
      who: person('boss', { mood: 'worried' }),
      asks: '我想睡个踏实觉',
      gets: ['icon:ewe', '会数数的羊'],
      tips: '睡不着的，拖动会数数的羊给他',
      says: '它先数我，我是第一只',
      act: { motion: 'sleep', mood: 'asleep' },
      has: { icon: 'ewe', at: 'feet', size: 150, dx: 105, dy: -40, z: 99 },
    },
    {
      who: person('boy', { color: 'sky', mood: 'shy' }),
      asks: '我没啥想要的，你累不累',
      gets: ['stool', '小板凳'],
      tips: '问星星累不累的，拖动小板凳给他',
      says: '给你坐，站一晚上了吧',
      act: { motion: 'wave', mood: 'happy' },
      has: { icon: 'chair', at: 'feet', size: 120, dx: -110, dy: -50, z: 99 },
    },
  ],
  trap: {
    gets: ['icon:bomb', '许愿炸弹'],
    refused: '那个别碰，上回炸没了一个月亮',
  },
  lines: {
    start: ['host', '流星来了，一人一个愿望，快说'],
    win: ['host', '都许完了，头一回有人问我累不累'],
    win2: ['guest', '那你有啥愿望'],
    win3: ['host', '我想下班，坐一会儿，看看你们'],
  },
  vain: { guest: '这不是我许的愿', host: '我不许愿，我管发' },
});
