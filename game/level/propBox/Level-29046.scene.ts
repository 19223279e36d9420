// A new canteen, and seven guests who order in riddles. The seventh leaves without paying, and is next seen as a potted plant. He needn't
// have run: on the first day the seventh guest eats free.

import { animal, person } from '../../../art/index.ts';
import { backdrop, group, picture } from '../../../workshop/kit/index.ts';
import { atTheStand, bowlStand } from './bowl.scene.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const walk = { walk: { motion: 'walk' } } as const;
const cook = person('maid', {
  mood: 'happy',
  acts: {
    while: { motion: 'clap', mood: 'joy' },
    at_ask_8: { motion: 'lookAround', mood: 'shocked' },
    at_win2: { motion: 'laugh', mood: 'joy' },
  },
});
const guests = [
  person('worker', { mood: 'hungry', acts: { ...walk, while_1: { motion: 'eat', mood: 'joy' } } }),
  person('beauty', { mood: 'smug', acts: { ...walk, while_2: { motion: 'eat', mood: 'love' } } }),
  person('boy', {
    wears: 'hoodie',
    color: 'yellow',
    mood: 'happy',
    acts: { ...walk, while_3: { motion: 'jump', mood: 'joy' } },
  }),
  person('oldMan', {
    mood: 'happy',
    slots: { ya: { look: 'missingTeeth' } },
    acts: { ...walk, while_4: { motion: 'eat', mood: 'joy' } },
  }),
  animal('cat', { mood: 'smug', acts: { ...walk, while_5: { motion: 'happy', mood: 'joy' } } }),
  person('man', {
    hair: 'spiky',
    wears: 'casual',
    color: 'red',
    mood: 'angry',
    acts: { ...walk, while_6: { motion: 'stomp', mood: 'cry' } },
  }),
  person('detective', { mood: 'smug', acts: { ...walk, while_7: { motion: 'sneak', mood: 'shy' } } }),
  person('detective', {
    mood: 'scared',
    slots: { pen: { icon: 'potted-plant', at: 'chest', size: 260, z: 95 } },
    acts: {
      walk: { motion: 'sneak' },
      at_win: { motion: 'idle', mood: 'shy' },
      at_win3: { motion: 'idle', mood: 'hungry' },
    },
  }),
];

export default propBoxScene({
  id: 29046,
  name: '餐盘别端错',
  title: '按客人说的端七份餐',
  loses: { at: 'end', back: 'first' },
  levelType: '搞笑',
  view: atTheStand(picture(backdrop('restaurant')), cook, guests[0]!, 'rice'),
  bubbles: {
    talk1: { at: [170, 205], tail: 'right', voice: 'man' },
    talk2: { at: [-210, 195], voice: 'woman' },
  },
  lines: {
    start: ['talk2', '今天开业，点菜进碗，端给客人'],
    ask_1: ['talk1', '一碗饭，一条鱼，吃完赶工'],
    ask_2: ['talk1', '我减肥，只吃绿的，和蛋糕'],
    ask_3: ['talk1', '鸡有几条腿，就给我来几条'],
    ask_4: ['talk1', '牙掉光了，米饭给我泡汤里'],
    ask_5: ['talk1', '喵，水里游的，和鸡生的'],
    ask_6: ['talk1', '我要辣哭，再来口汤救我'],
    ask_7: ['talk1', '饭，菜，肉，汤，各来一份'],
    ask_8: ['talk1', '别看我，我是盆栽，路过'],
    miss_1: ['talk1', '就饭和鱼，多的我没手拿'],
    miss_2: ['talk1', '绿的是青菜，蛋糕不算胖'],
    miss_3: ['talk1', '你数数，鸡就两条腿呀'],
    miss_4: ['talk1', '饭要有，汤也要有，别的嚼不动'],
    miss_5: ['talk1', '喵，鱼一条，蛋一个'],
    miss_6: ['talk1', '辣椒一份，汤一份，快'],
    miss_7: ['talk1', '饭，青菜，鸡腿，汤，四样'],
    lose: ['talk2', '客人都去对面了，我也去'],
    win: ['talk1', '被发现了，我付钱还不行吗'],
    win2: ['talk2', '不用，开业第七位免单'],
    win3: ['talk1', '那我这盆栽，再吃一份'],
  },
  vain: { hostSk: ['talk2', '我脸上没有菜'], else: ['talk2', '菜要先放进碗里'] },
  steps: [
    { id: 1, tips: '点击米饭和鱼，拖动碗给客人', says: ['talk1', '香，我把工地都忘了'] },
    { id: 2, tips: '点击青菜和蛋糕，拖动碗给客人', says: ['talk1', '青菜垫着，蛋糕就不胖人'] },
    { id: 3, tips: '点击鸡腿两次，拖动碗给客人', says: ['talk1', '左腿比较咸，右腿比较快'] },
    { id: 4, tips: '点击米饭和汤，拖动碗给客人', says: ['talk1', '呼噜一口，比有牙那会儿还快'] },
    { id: 5, tips: '点击鱼和鸡蛋，拖动碗给客人', says: ['talk1', '喵，小票抬头写我主人'] },
    { id: 6, tips: '点击辣椒和汤，拖动碗给客人', says: ['talk1', '哭出来了，心里好受多了'] },
    { id: 7, tips: '点击米饭、青菜、鸡腿和汤，拖动碗给客人', says: ['talk1', '真好吃，我出去接个电话'] },
    { id: 8, tips: '点击逃单的盆栽', says: ['talk2', '盆栽，你嘴边有饭粒'] },
  ],
  game: {
    ...bowlStand(picture(backdrop('restaurant')), cook, guests, [
      { card: ['rice', '米饭'] },
      { card: ['icon:fish', '鱼'] },
      { card: ['icon:poultry-leg', '鸡腿'], most: 3 },
      { card: ['icon:leafy-green', '青菜'] },
      { card: ['soup', '汤'] },
      { card: ['icon:egg', '鸡蛋'], most: 2 },
      { card: ['icon:hot-pepper', '辣椒'] },
      { card: ['icon:shortcake', '蛋糕'] },
    ]),
    after_ask_8: group({ clickBox_8: touched([250, 440], { at: [195, -110] }) }, { hidden: true }),
  },
});
