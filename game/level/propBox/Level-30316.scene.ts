// A noodle stall, and everybody orders in his own words. A boy with an exam tomorrow wants to eat a hundred points.

import { person } from '../../../art/index.ts';
import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { atTheStand, bowlStand } from './bowl.scene.ts';
import { propBoxScene } from './propBox.scene.ts';

const walk = { walk: { motion: 'walk' } } as const;
const cook = person('chef', {
  mood: 'happy',
  acts: { while: { motion: 'thumbsUp', mood: 'joy' }, at_win: { motion: 'wipe', mood: 'hungry' }, at_win3: 'run' },
});
const guests = [
  person('clerk', { mood: 'hungry', acts: { ...walk, while_1: { motion: 'eat', mood: 'joy' } } }),
  person('woman', {
    wears: 'sundress',
    color: 'red',
    mood: 'smug',
    acts: { ...walk, while_2: { motion: 'shake', mood: 'shocked' } },
  }),
  person('girl', { color: 'green', mood: 'happy', acts: { ...walk, while_3: { motion: 'eat', mood: 'sad' } } }),
  person('man', {
    wears: 'casual',
    color: 'navy',
    mood: 'angry',
    acts: { ...walk, while_4: { motion: 'eat', mood: 'cry' } },
  }),
  person('schoolboy', { mood: 'worried', acts: { ...walk, while_5: { motion: 'happy', mood: 'joy' } } }),
];

export default propBoxScene({
  id: 30316,
  name: '老板来碗粉',
  title: '按客人说的做五碗粉',
  levelType: '搞笑',
  view: atTheStand(picture(backdrop('street', 'evening')), cook, guests[0]!, 'noodles'),
  bubbles: {
    talk1: { at: [170, 205], tail: 'right', voice: 'man' },
    talk2: { at: [-210, 195], voice: 'man' },
  },
  lines: {
    start: ['talk2', '点料放进碗里，做好端给客人'],
    ask_1: ['talk1', '来碗粉，加个蛋，别的不要'],
    ask_2: ['talk1', '来碗粉，要辣的，再来点肉'],
    ask_3: ['talk1', '我今天吃素，只要绿的，粉也不要'],
    ask_4: ['talk1', '粉里放醋和蒜，越酸越臭越好'],
    ask_5: ['talk1', '明天考试，给我摆个一百分'],
    miss_1: ['talk1', '我就要粉和蛋，你别发挥'],
    miss_2: ['talk1', '粉，辣椒，肉，三样'],
    miss_3: ['talk1', '青菜是绿的，香菜也是绿的'],
    miss_4: ['talk1', '粉，醋，蒜，别的我闻着不顺'],
    miss_5: ['talk1', '一百分，一根粉，两个蛋呀'],
    lose: ['talk2', '客人都走了，我改卖炒饭'],
    win: ['talk2', '收摊，忙一天，我还没吃呢'],
    win2: ['talk1', '老板，你自己来碗粉呗'],
    win3: ['talk2', '不吃粉，我去对面吃炒饭'],
  },
  vain: { hostSk: ['talk2', '别推我，汤洒了'], else: ['talk2', '先放进碗里'] },
  steps: [
    { id: 1, tips: '点击粉和蛋，拖动碗给客人', says: ['talk1', '就是这个味，没有味'] },
    { id: 2, tips: '点击粉、辣椒和肉，拖动碗给客人', says: ['talk1', '不辣，水，水在哪'] },
    { id: 3, tips: '点击青菜和香菜，拖动碗给客人', says: ['talk1', '吃完了，兔子饿不饿我知道了'] },
    { id: 4, tips: '点击粉、醋和蒜，拖动碗给客人', says: ['talk1', '回家跟媳妇吵架，我先张嘴'] },
    { id: 5, tips: '点击粉一次、蛋两次，拖动碗给客人', says: ['talk1', '一百分，我能先吃个零吗'] },
  ],
  game: bowlStand(picture(backdrop('street', 'evening')), cook, guests, [
    { card: ['noodles', '粉'] },
    { card: ['icon:egg', '蛋'], most: 3 },
    { card: ['icon:hot-pepper', '辣椒'] },
    { card: ['icon:cut-of-meat', '肉'] },
    { card: ['icon:leafy-green', '青菜'] },
    { card: ['icon:herb', '香菜'] },
    { card: ['sauceBottle', '醋'] },
    { card: ['icon:garlic', '蒜'] },
  ]),
});
