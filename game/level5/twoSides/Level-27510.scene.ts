// Half of the things pretend to be cheap or dear. Another boy's father is rich, his own rides a bicycle. What is dear
// ruins the one, what is useful makes the other.

import { drawUi, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, shelf, words } from '../../../workshop/kit/index.ts';
import { twoSides } from './twoSides.scene.ts';

const throws = { motion: 'throw', mood: 'disgusted' } as const;

const richFather = person('boss', {
  color: 'purple',
  slots: {
    used5: { look: 'necklace', color: 'gold', hidden: true },
    used7: { icon: 'chart-decreasing', at: 'handLeft', size: 120, hidden: true },
    used9: { icon: 'gem-stone', at: 'head', size: 90, dy: 50, hidden: true },
    used11: { icon: 'key', at: 'handRight', size: 90, hidden: true },
  },
  acts: { animation2: throws },
});
const ownFather = person('father', {
  wears: 'casual',
  color: 'sky',
  mood: 'happy',
  slots: {
    used4: { icon: 'open-book', at: 'handLeft', size: 110, hidden: true },
    used6: { wear: 'overalls', color: 'orange', hidden: true },
    used10: { icon: 'cookie', at: 'handRight', size: 80, hidden: true },
  },
  acts: { animation2: throws, weeps: { motion: 'still', mood: 'cry' } },
});
const son = person('schoolboy', {
  mood: 'worried',
  acts: {
    animation: { motion: 'cry', mood: 'cry' },
    animation2: 'idle',
    animation3: { motion: 'point', mood: 'sad' },
    animation4: { motion: 'jump', mood: 'joy' },
  },
});

/** The things of the boy's family, poor and better. What is said of the better ones begins with red letters, which tell where the money was. */
const HOME = [
  ['bicycle', 'motor-scooter', '左拐就到'],
  ['chair', 'couch-and-lamp', '边坐边躺'],
  ['cooked-rice', 'pot-of-food', '欠一勺盐'],
  ['radio', 'television', '右边有台'],
  ['coin', 'money-bag', '边花边存'],
  ['derelict-house', 'house-with-garden', '钱有地放'],
] as const;
const RED = '#e8304f';
const home = Object.fromEntries(
  HOME.flatMap(([raw, better, [first, ...rest]], i) => {
    const at = [(i - 2.5) * 120, -556] as const;
    const parts = {
      [`better${i}`]: picture(`icon:${better}`, { size: 94 }),
      [`first${i}`]: words(first!, { letters: 34, color: RED }, { at: [-38, -66] }),
      [`rest${i}`]: words(rest.join(''), { letters: 23 }, { at: [15, -67] }),
    };
    return [
      [`raw_${i + 1}`, picture(`icon:${raw}`, { at, size: 88 })],
      [`new_${i + 1}`, group(parts, { at, hidden: true })],
    ];
  }),
);

export default twoSides({
  id: 27510,
  name: '别人的爸爸',
  title: '贵的给左，实用的给右',
  closes: '216',
  levelType: '动脑',
  view: { at: [0, -115], width: 750 },
  teller: 'boy',
  messageAt: [0, 330],
  left: ['左边爸爸', richFather],
  right: ['右边爸爸', ownFather],
  bubbles: {
    talk3: { at: [-200, 100], who: 'cold' },
    talk4: { at: [220, 100], who: 'alone', tail: 'right' },
    talk5: { at: [-200, 60], who: 'ruined' },
    talk6: { at: [220, 100], who: 'risen', tail: 'right' },
  },
  vain: {
    man2Node: {
      item8Box: ['talk2', '封着呢，一晃，叮叮当当的'],
      item12Box: ['talk2', '瘪的呀，得有人憋一口长气'],
    },
  },
  lines: {
    113: ['', '为什么别人的爸爸这么有钱，我爸爸却只能骑单车', 3.5],
    114: ['talk3', '你这个儿子，老子要不要无所谓，走吧', 2.5],
    214: ['talk4', '我确实是没出息，怪不得我儿子不要我了', 3.5],
    115: ['talk5', '家里破产了，只能让你出去捡破烂维持家用了', 3.5],
    215: ['talk6', '终于飞黄腾达了，以后这些，都留给我儿子', 4.5],
    216: ['talk5', '老板，当您儿子要取号吗'],
  },
  gifts: [
    {
      name: '三十年前的香槟',
      what: 'icon:bottle-with-popping-cork',
      left: '开了，我漱漱口',
      right: '爸爸骑车，不喝酒',
    },
    { name: '天天骂人的老钟', what: 'icon:alarm-clock', left: '我几点醒，几点才算早上', right: '四点起床，多送两趟货' },
    { name: '不打鱼的小船', what: 'icon:motor-boat', left: '买，我儿子上船也得取号', right: '爸爸晕船，也晕价钱' },
    { name: '《富翁的故事》', what: 'icon:open-book', left: '我儿子睡前听财报', right: '今晚讲三个，我先睡着不算' },
    { name: '拴狗的金链子', what: 'necklace', left: '再粗点，脖子还撑得住', right: '这么沉，骑车要翻的' },
    {
      name: '总裁牌工作服',
      what: outfit('overalls', { color: 'orange' }),
      left: '这料子扎我',
      right: '口袋真多，能装半个修车摊',
    },
    {
      name: '跌掉一套房的纸',
      what: 'icon:chart-decreasing',
      left: '全买，掉下来我接着',
      right: '这纸真厚，修车垫膝盖',
    },
    {
      name: '叮当响的旧纸箱',
      what: 'carton',
      ready: ['icon:toolbox', '工具箱', '双击打开'],
      left: '灯泡坏了？我都直接换房子',
      right: '有了工具箱，修车摊开张',
    },
    { name: '亮石头', what: 'icon:gem-stone', left: '戴头上，晚上省灯', right: '这弹珠真亮，拿去玩吧' },
    { name: '金币饼干', what: 'icon:coin', left: '饼干？我家狗都吃牛排', right: '剥了金纸，你一块我一块' },
    { name: '开不进巷子的钥匙', what: 'icon:key', left: '第九辆了，出门先抽签', right: '一把就够，多了找不着' },
    {
      name: '瘪气球',
      what: 'limpBalloon',
      size: 92,
      ready: ['icon:balloon', '气球', '长按吹大'],
      left: '我儿子想飞，直接坐飞机',
      right: '爸爸先牵着，别把你吹跑了',
    },
  ],
  scene: {
    street: picture(backdrop('street')),
    shelf,
    home: group({ ...home, sign: words('我家现在', { letters: 28 }, { at: [0, -486] }) }),
    used3: picture('icon:motor-boat', { at: [-308, -375], size: 125, hidden: true }),
    used12: picture('icon:balloon', { at: [320, -90], size: 120, hidden: true }),
    used1: picture('icon:bottle-with-popping-cork', { stands: [-95, -400], size: 100, hidden: true }),
    used2: picture('icon:alarm-clock', { stands: [325, -440], size: 80, hidden: true }),
    used8: picture('icon:toolbox', { stands: [142, -440], size: 96, hidden: true }),
    unused7: picture('icon:chart-decreasing', { stands: [62, -448], size: 62, hidden: true }),
    unused9: picture('icon:gem-stone', { stands: [-48, -462], size: 46, hidden: true }),
    sonSk: figure(son, { at: [0, -430], scale: 0.8, starts: 'animation2' }),
  },
  above: {
    scene1: group({
      road: picture(backdrop('street')),
      car: picture('car', { stands: [-170, -330], size: 420 }),
      other: figure(richFather, { at: [-240, -400], scale: 0.8 }),
      bike: picture('icon:bicycle', { stands: [250, -360], size: 230 }),
      own: figure(ownFather, { at: [260, -400], scale: 0.8 }),
      cj1_man: figure(son, { at: [20, -480], scale: 1, starts: 'animation2' }),
    }),
    scene3: group(
      {
        town: picture(backdrop('street', 'evening')),
        winNode: group(
          {
            bike2: picture('icon:bicycle', { stands: [-240, -480], size: 230 }),
            ruined: figure(person('boss', { wears: 'casual', color: 'purple', mood: 'cry' }), {
              at: [-200, -520],
              scale: 0.86,
            }),
            heir: figure(person('boy', { mood: 'shocked' }), { at: [-80, -560], scale: 0.76 }),
            sports: picture('car', { stands: [250, -440], size: 380 }),
            risen: figure(person('father', { wears: 'suit', color: 'navy', mood: 'joy', acts: { animation: 'hug' } }), {
              at: [230, -520],
              scale: 0.9,
            }),
            debt: picture(drawUi('messageBox'), { at: [0, 330], size: [400, 96] }),
            debtText: words(HOME.map(([, , text]) => text[0]).join(''), { letters: 48, color: RED }, { at: [0, 330] }),
            proud: figure(son, { at: [70, -550], scale: 0.86, starts: 'animation4' }),
          },
          { hidden: true },
        ),
        loseNode: group(
          {
            cold: figure(richFather, { at: [-230, -440], scale: 0.9 }),
            sorry: figure(son, { at: [-60, -470], scale: 0.86, starts: 'animation' }),
            alone: figure(ownFather, { at: [230, -440], scale: 0.9, starts: 'weeps' }),
          },
          { hidden: true },
        ),
      },
      { hidden: true },
    ),
  },
});
