// Everybody says what he never does. Two things in the list know better. What fits his words is no proof against them:
// the watch with twenty thousand steps is the sleepy cat's, and the reading glasses are the young boss's.
// The notebook tempts everybody with neighbours. It is about the cat, and belongs to him.
// Then grandmother turns her telescope to the one who plays.

import { dot, line, oval } from '../../../art/draw.ts';
import { byItself, drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

/**
 * Two layers: the body drawn here, and over it the rabbit's face, which covers the top of the
 * body. Mind the two directions of y. Inside the drawing it grows downwards, so the feet at 44 are
 * the lowest part; in the collage it grows upwards, so the body at -44 lies below the face at 34.
 * The feet are painted first and the belly over them, which leaves only their outer parts showing.
 * One picture serves both for the list and for the big man's hand.
 */
const PLUSH = collage(
  [
    drawing(
      () =>
        oval(-34, 44, 17, 13, '#ffb3c9') +
        oval(34, 44, 17, 13, '#ffb3c9') +
        oval(0, 14, 42, 40, '#ffc9d8') +
        oval(0, 18, 24, 24, '#ffffff') +
        line('-8,10 8,26', '#e8657a', 4) +
        line('8,10 -8,26', '#e8657a', 4),
    ),
    0,
    -44,
    104,
  ],
  ['icon:rabbit-face', 0, 34, 96],
);

/** Seen by whoever is looked at. */
const lens = drawing(
  () => dot(0, 0, 50, '#4b3f8f') + dot(0, 0, 40, '#cfd5e2') + dot(0, 0, 33, '#23304f') + dot(-10, 12, 10, '#bfe6ff'),
);

/** It takes her side. */
const GOOD = '这表真好，净帮我说话';
/**
 * What the girl in sportswear says to 小板凳, which is grandmother's. Almost belongs to a gift and
 * not to a page, so the line has to stand under both the milk tea and the cake. Kept once, it
 * cannot come to differ between the two.
 */
const SEAT = '歇一会儿，歇不胖的';
/**
 * The cloud watcher's answer to 望远镜, entered under both of her gifts. A telescope bears out what
 * she says of herself, and here a thing is right only when it contradicts its owner's words, as
 * the power bank and the selfie stick do.
 */
const CLOUDS = '对，我就是看云的，没骗你吧';
/** She has said so herself. */
const BLIND = '戴上好，显得我更眼花了';
/** It is about the thief. Who wrote it, is another matter. */
const THIEF = '这本记的是偷鱼的，我又没偷';

/** And how does he know how high the stove is? */
const JUMPS = '不用垫，灶台我一跳就上，咳';

/**
 * Six pages with two gifts each. In asks somebody makes his claim, the gifts disprove it, and
 * thanks with cheers is how he behaves once found out. Gifts count on through the pages:
 * grandmother's are 9 and 10, so new_10 is the stool, which has nothing worn or lying of its own.
 * Inserting a gift before it would shift that number. Keys under almost and declines are gift
 * names and must match them. In the finale the slots are named after the lines: at win2 the lens
 * takes the telescope's place in the right hand, and at win3 the notebook joins it in the left.
 */
export default rolePagesScene({
  id: 31675,
  name: '人设道具对上号',
  title: '用道具拆穿六个人设',
  levelType: '搞笑',
  bubbles: { granny: { at: [-20, 205], who: 'grannySk', tail: 'right' } },
  lines: {
    win: ['granny', '对门看完了，还有谁'],
    win2: ['granny', '拿手机那位，说玩一关就睡'],
    win3: ['granny', '第几关了，记上'],
  },
  pages: [
    {
      name: '运动服女孩',
      who: { role: 'woman', hair: 'ponytail', wears: 'casual', color: 'pink', mood: 'smug' },
      voice: 'girl',
      place: backdrop('gym'),
      asks: '我天天走两万步，就是不瘦',
      refuses: '这又不甜，咳，我是说不认识',
      thanks: '好吧，下个月开始自律',
      cheers: { motion: 'still', mood: 'shy' },
      gifts: [
        {
          name: '大杯奶茶',
          almost: { 两万步手表: GOOD, 小板凳: SEAT },
          icon: 'icon:bubble-tea',
          says: '这是，这是我举的哑铃',
          worn: { icon: 'bubble-tea', at: 'handRight', size: 120 },
        },
        {
          name: '奶油蛋糕',
          almost: { 两万步手表: GOOD, 小板凳: SEAT },
          icon: 'icon:shortcake',
          says: '蛋糕店远，来回正好两万步',
          worn: { icon: 'shortcake', at: 'handLeft', size: 120 },
        },
      ],
    },
    {
      name: '老板',
      who: { role: 'boss', mood: 'happy' },
      place: backdrop('office'),
      asks: '咱们都是零零后，有话小声说',
      refuses: '咱零零后，谁还用这个',
      declines: { 小本子: '谁迟到我不记，我当场喊' },
      behind: { tea: picture('thermos', { stands: [-272, -122], size: 84 }) },
      thanks: '年轻人们，今晚加班',
      cheers: { motion: 'shout', mood: 'angry' },
      gifts: [
        {
          name: '老花镜',
          icon: byItself({ look: 'glasses' }),
          says: '不是我老，是合同字小',
          worn: { look: 'glasses' },
        },
        {
          name: '大喇叭',
          icon: 'icon:megaphone',
          says: '小声说话，大家听得清楚嘛',
          worn: { icon: 'megaphone', at: 'handRight', size: 150 },
        },
      ],
    },
    {
      name: '黑衣大汉',
      who: {
        role: 'man',
        hair: 'slick',
        hairColor: 'black',
        wears: 'suit',
        color: 'black',
        mood: 'angry',
        slots: { shades: { look: 'sunglasses' } },
      },
      voice: 'monster',
      place: backdrop('street', 'night'),
      asks: '我混这条街，没怕过谁',
      refuses: '哼，吓不到我',
      declines: { 小本子: '我的仇不用记，就怕关灯' },
      thanks: '别告诉我小弟',
      cheers: { motion: 'hugSelf', mood: 'shy' },
      gifts: [
        {
          name: '小夜灯',
          icon: 'lamp',
          says: '停电怎么办，我问你',
          lies: { stands: [130, -335], size: 150 },
        },
        {
          name: '兔子玩偶',
          icon: PLUSH,
          says: '它叫棉花，你轻点',
          worn: { icon: PLUSH, at: 'handRight', size: 130 },
        },
      ],
    },
    {
      name: '文艺青年',
      who: { role: 'woman', hair: 'long', wears: 'sundress', mood: 'bored', slots: { hat: { look: 'strawHat' } } },
      place: backdrop('meadow', 'evening'),
      asks: '我不看手机，我只看云',
      refuses: '这个不在服务区',
      thanks: '云也有流量包，你懂什么',
      cheers: { motion: 'wave', mood: 'love' },
      gifts: [
        {
          name: '充电宝',
          almost: { 望远镜: CLOUDS },
          icon: 'powerBank',
          says: '给云充电的',
          worn: { icon: 'draw:powerBank', at: 'handLeft', size: 110 },
        },
        {
          name: '自拍杆',
          almost: { 望远镜: CLOUDS },
          icon: 'selfieStick',
          says: '拍云，顺便入个镜，一千张',
          worn: { icon: 'draw:selfieStick', at: 'handRight', size: 220 },
        },
      ],
    },
    {
      name: '奶奶',
      who: { role: 'oldWoman', mood: 'neutral' },
      place: backdrop('livingRoom'),
      asks: '我眼花，对门住几口人都不知道',
      refuses: '啥呀，看不清',
      thanks: '三楼那俩又吵架了，小声点',
      cheers: { motion: 'peer', mood: 'smug', pose: 'sit' },
      behind: { new_10: picture('stool', { stands: [-125, -340], size: 150 }) },
      gifts: [
        {
          name: '望远镜',
          almost: { 小本子: THIEF, 老花镜: BLIND },
          icon: 'icon:telescope',
          says: '对门的鱼咋没了，看得我腿都麻了',
          worn: { icon: 'telescope', at: 'face', size: 150, dx: 66, dy: 4, z: 97 },
        },
        {
          name: '小板凳',
          almost: { 小本子: THIEF, 老花镜: BLIND },
          icon: 'stool',
          says: '看一下午了，腰酸',
        },
      ],
    },
    {
      name: '猫',
      who: { animal: 'cat', mood: 'bored' },
      voice: 'boy',
      place: backdrop('kitchen'),
      scale: 1.15,
      asks: '我整天睡觉，厨房在哪都不知道',
      refuses: '你有证据吗',
      thanks: '对门奶奶不是眼花吗',
      cheers: { motion: 'still', mood: 'smug' },
      gifts: [
        {
          name: '两万步手表',
          almost: { 小板凳: JUMPS },
          icon: 'icon:watch',
          says: '两万步，都是梦里走的',
          worn: { icon: 'watch', at: 'handLeft', size: 74 },
        },
        {
          name: '小本子',
          almost: { 小板凳: JUMPS },
          icon: 'icon:notebook',
          says: '三点偷鱼，四点舔盘，谁记的',
          worn: { icon: 'notebook', at: 'handRight', size: 120 },
        },
      ],
      behind: {
        neighbour: picture(portrait(person('oldWoman', { mood: 'smug' })), { at: [22, 318], size: 66 }),
        telescope: picture('icon:telescope', { at: [52, 306], size: 44 }),
      },
      things: {
        dish: picture('plate', { stands: [170, -335], size: 150 }),
        bone: picture('fishBone', { at: [170, -305], size: 96 }),
      },
    },
  ],
  finale: {
    parlour: picture(backdrop('livingRoom', 'evening')),
    grannySk: figure(
      person('oldWoman', {
        mood: 'smug',
        slots: {
          before_win2: { icon: 'telescope', at: 'handRight', size: 150, dy: -16 },
          after_win2: { icon: lens, at: 'handRight', size: 92, grip: [0.3, 0.8], hidden: true },
          after_win3: { icon: 'notebook', at: 'handLeft', size: 110, hidden: true },
        },
        acts: {
          animation: 'peer',
          at_win2: { motion: 'peer', mood: 'neutral' },
          at_win3: { motion: 'peer', mood: 'smug' },
        },
      }),
      { at: [-20, -480], scale: 1.4 },
    ),
  },
});
