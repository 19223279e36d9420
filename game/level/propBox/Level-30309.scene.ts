// A cook looks at his guests and knows what they need. His wife comes last, and he has to guess.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { atTheStand, bowlStand } from './bowl.scene.ts';
import { propBoxScene } from './propBox.scene.ts';

const walk = { walk: { motion: 'walk' } } as const;
const cook = person('chef', {
  mood: 'smug',
  acts: { animation: { motion: 'think', mood: 'smug' }, at_win2: { motion: 'scared', mood: 'scared' } },
});
const guests = [
  person('clerk', {
    mood: 'sleepy',
    slots: { bags: { look: 'eyeBags' }, glasses: { look: 'glasses' } },
    acts: { ...walk, while_1: { motion: 'happy', mood: 'joy' } },
  }),
  person('oldMan', {
    mood: 'cold',
    slots: { teeth: { look: 'missingTeeth' }, scarf: { look: 'scarf', color: 'red' } },
    acts: { ...walk, animation: { motion: 'shake', mood: 'cold' }, while_2: { motion: 'eat', mood: 'love' } },
  }),
  person('boss', {
    mood: 'angry',
    slots: { flame: { icon: 'fire', at: 'head', size: 130, dy: 20 }, bags: { look: 'eyeBags' } },
    acts: { ...walk, while_3: { motion: 'idle', mood: 'happy', hides: ['flame'] } },
  }),
  person('schoolboy', {
    mood: 'worried',
    slots: {
      glasses: { look: 'glasses' },
      teeth: { look: 'missingTeeth' },
      book: { icon: 'draw:exerciseBook', at: 'handRight', size: 110 },
    },
    acts: { ...walk, while_4: { motion: 'happy', mood: 'joy' } },
  }),
];
const wife = person('woman', {
  wears: 'apron',
  color: 'pink',
  mood: 'angry',
  acts: {
    ...walk,
    animation: { motion: 'handsOnHips', mood: 'angry' },
    at_win2: { motion: 'handsOnHips', mood: 'smug' },
  },
});

export default propBoxScene({
  id: 30309,
  name: '看人下菜碟',
  title: '看客人缺什么就放什么',
  levelType: '动脑',
  view: atTheStand(picture(backdrop('restaurant')), cook, guests[2]!, 'icon:ice'),
  bubbles: {
    talk1: { at: [170, 205], tail: 'right', voice: 'man' },
    talk2: { at: [-210, 195], voice: 'man' },
    talk3: { at: [170, 205], tail: 'right', voice: 'woman', mood: 'angry' },
  },
  lines: {
    start: ['talk2', '本店不用点菜，我看脸就知道'],
    ask_1: ['talk1', '睁不开眼，睁开了也看不清'],
    ask_2: ['talk1', '哆嗦得牙都掉了'],
    ask_3: ['talk1', '气得一宿没睡，头顶发烫'],
    ask_4: ['talk1', '换着牙，近着视，明天还考试'],
    miss_1: ['talk1', '不对，我是困，还近视'],
    miss_2: ['talk1', '我冷，还咬不动硬的'],
    miss_3: ['talk1', '我要降火，还要提神'],
    miss_4: ['talk1', '眼睛，牙，脑子，一样补一下'],
    lose: ['talk2', '看走眼了，我先给自己补补眼睛'],
    win: ['talk3', '那你看看我，我想吃什么'],
    win2: ['talk2', '媳妇，你想吃，我的私房钱'],
  },
  vain: { hostSk: ['talk2', '看客人，别看我'], else: ['talk2', '先放进碗里'] },
  steps: [
    { id: 1, tips: '点击咖啡和胡萝卜，拖动碗给客人', says: ['talk1', '清楚了，原来我坐过站了'] },
    { id: 2, tips: '点击姜和豆腐，拖动碗给客人', says: ['talk1', '又暖又软，像我老伴年轻时候'] },
    { id: 3, tips: '点击冰块和咖啡，拖动碗给客人', says: ['talk1', '滋，灭了，我还能再骂一下午'] },
    { id: 4, tips: '点击胡萝卜、豆腐和核桃，拖动碗给客人', says: ['talk1', '我懂了，答案在碗底'] },
  ],
  game: {
    ...bowlStand(picture(backdrop('restaurant')), cook, guests, [
      { card: ['icon:carrot', '胡萝卜'] },
      { card: ['icon:ice', '冰块'] },
      { card: ['icon:hot-beverage', '咖啡'] },
      { card: ['tofu', '豆腐'] },
      { card: ['walnut', '核桃'] },
      { card: ['icon:ginger-root', '姜'] },
    ]),
    qizi: figure(wife, { at: [190, -325], scale: 0.95, hidden: true }),
  },
});
