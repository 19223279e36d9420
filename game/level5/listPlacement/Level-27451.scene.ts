// Nine ladies of the palace where nobody gets enough to eat have slept late. Each knows her robe
// by a stain, and wears her favourite dish on her head. Nine ladies, and a room that gets emptier.

import { rect } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, picture, words } from '../../../workshop/kit/index.ts';
import { type RoleGift, rolePagesScene } from './rolePages.scene.ts';

const place = backdrop('palace');
const undressed = { wears: 'pyjamas', hair: 'long', hairColor: 'black', shoes: 'slippers' } as const;
/** Her name, as the wardrobe has it. */
const sign = (lady: string) => ({
  [`post_${lady}`]: picture(
    drawing(() => rect(-7, -260, 14, 256, '#8a6a4a') + rect(-54, -14, 108, 14, '#8a6a4a', 7)),
    { stands: [150, -322] },
  ),
  [`plate_${lady}`]: picture(
    drawing(() => rect(-92, -36, 184, 72, '#b98a5a', 12) + rect(-86, -30, 172, 60, '#fff6e3', 9)),
    { at: [150, -60] },
  ),
  [`name_${lady}`]: words(lady, { letters: 34, color: '#8a2f4a' }, { at: [150, -60] }),
});
/** Dressed as she should be. */
const done = { badge: picture('icon:rosette', { at: [236, -30], size: 84 }) };
type Colour = NonNullable<NonNullable<Parameters<typeof outfit>[1]>['color']>;

/** Robe and headpiece, as they are numbered in the wardrobe. */
const court = (
  lady: string,
  robeNumber: number,
  color: Colour,
  pinNumber: number,
  meal: string,
  wants: string,
): readonly RoleGift[] => [
  {
    name: `旗服${robeNumber}`,
    tips: `拖动旗服${robeNumber}和发饰${pinNumber}给${lady}`,
    icon: outfit('palace', { color }),
    worn: { wear: 'palace', color },
  },
  {
    name: `发饰${pinNumber}`,
    tips: `拖动旗服${robeNumber}和发饰${pinNumber}给${lady}`,
    icon: collage(['hairpin', 20, -20, 90], [`icon:${meal}` as 'icon:dumpling', -14, 16, 74]),
    wants,
    worn: { icon: meal, at: 'head', size: 90 },
  },
];

/** All nine, as they come to the table. */
const LADIES = [
  ['consort', 'pink', 'dumpling'],
  ['consort', 'sky', 'steaming-bowl'],
  ['consort', 'red', 'hot-pepper'],
  ['consort', 'orange', 'candy'],
  ['oldWoman', 'brown', 'ginger-root'],
  ['consort', 'blue', 'shaved-ice'],
  ['consort', 'yellow', 'old-key'],
  ['oldWoman', 'purple', 'moon-cake'],
  ['consort', 'green', 'garlic'],
] as const;
/** Five behind, and four between them. */
const rowed = (i: number) => (i < 5 ? ([-168 + i * 76, -118] as const) : ([-130 + (i - 5) * 76, -250] as const));

export default rolePagesScene({
  id: 27451,
  name: '娘娘们的新衣',
  title: '给九位娘娘穿戴整齐',
  levelType: '变美',
  TimerNum: 200,
  loses: {},
  data: { staysOnPage: true },
  bubbles: { emperor: { at: [-260, 115], voice: 'man' }, cook: { at: [285, 85], tail: 'right', voice: 'man' } },
  lines: {
    start: ['who1', '起晚了，御膳房快收摊了'],
    win: ['emperor', '爱妃们今天真好看，有啥喜事'],
    win2: ['cook', '皇上，今天有肉'],
  },
  pages: [
    {
      name: '饺贵妃',
      things: sign('饺贵妃'),
      who: { role: 'consort', color: 'white', ...undressed },
      voice: 'woman',
      place,
      asks: '跟脸蛋一个色，闻着像韭菜',
      refuses: '这件太素，我爱吃荤的',
      declines: { 旗服8: '绿的是蒜味，我要脸红那个色', 发饰6: '这个咬出过牙，没咬出过钱' },
      thanks: '皇上，臣妾包圆了',
      done,
      gifts: court('饺贵妃', 3, 'pink', 2, 'dumpling', '头上那个，过年能咬出钱来'),
    },
    {
      name: '面妃',
      things: sign('面妃'),
      who: { role: 'consort', color: 'white', ...undressed },
      voice: 'woman',
      place,
      asks: '大晴天那个色，领口有汤渍',
      refuses: '不是我的，没有汤渍',
      declines: { 旗服1: '这么深，是快下雨的天', 旗服7: '太阳那个色，只有皇后敢穿' },
      thanks: '姐姐放心，面我替你留了一口',
      done,
      gifts: court('面妃', 5, 'sky', 1, 'steaming-bowl', '头上那个，过生日不许咬断'),
    },
    {
      name: '辣常在',
      things: sign('辣常在'),
      who: { role: 'consort', color: 'white', mood: 'angry', ...undressed },
      voice: 'woman',
      place,
      asks: '牛见了要追我的那件',
      refuses: '这颜色，给谁降火呢',
      declines: { 旗服2: '牛看了一眼，接着吃草' },
      thanks: '小样儿，谁也没我辣',
      done,
      gifts: court('辣常在', 9, 'red', 5, 'hot-pepper', '头上那个，吃一口就不会说话了'),
    },
    {
      name: '糖贵人',
      things: sign('糖贵人'),
      who: { role: 'consort', color: 'white', mood: 'joy', ...undressed },
      voice: 'woman',
      place,
      asks: '橘子糖那个色，口袋都粘住了',
      refuses: '它不甜，我不穿',
      thanks: '我才二十，牙已经八十了',
      done,
      gifts: court('糖贵人', 2, 'orange', 3, 'candy', '头上那个，我的牙就是它赶走的'),
    },
    {
      name: '皇后',
      things: sign('皇后'),
      who: { role: 'consort', color: 'white', mood: 'smug', ...undressed },
      voice: 'woman',
      place,
      asks: '皇上穿啥色，本宫就穿啥色',
      refuses: '本宫的，比这个贵',
      thanks: '都跪下，开饭',
      done,
      gifts: court('皇后', 7, 'yellow', 7, 'old-key', '她们饿不饿，头上这个说了算'),
    },
    {
      name: '冰妃',
      things: sign('冰妃'),
      who: { role: 'consort', color: 'white', mood: 'neutral', ...undressed },
      voice: 'woman',
      place,
      asks: '深海那个色，摸着凉',
      refuses: '太暖和，我要化了',
      thanks: '臣妾不冷，是皇上的手太热',
      done,
      gifts: court('冰妃', 1, 'blue', 4, 'shaved-ice', '头上那个再不来，就剩水了'),
    },
    {
      name: '蒜美人',
      things: sign('蒜美人'),
      who: { role: 'consort', color: 'white', mood: 'smug', ...undressed },
      voice: 'woman',
      place,
      asks: '腊八泡过的那个色',
      refuses: '这件没味儿',
      thanks: '别走呀，我还没开口',
      done,
      gifts: court('蒜美人', 8, 'green', 9, 'garlic', '戴上它，皇上三天没敢说话'),
    },
    {
      name: '太后',
      things: sign('太后'),
      who: { role: 'oldWoman', mood: 'neutral', ...undressed, hairColor: 'grey' },
      voice: 'oldWoman',
      place,
      asks: '画像的时候，喊的那个菜色',
      refuses: '哀家年轻时都不穿这个',
      declines: { 旗服6: '酱油色，画像哪有喊酱油的' },
      thanks: '哀家年轻时一顿五个，现在老了，四个',
      done,
      gifts: court('太后', 4, 'purple', 6, 'moon-cake', '一年吃一回，剩的都赏人了'),
    },
    {
      name: '姜嬷嬷',
      things: sign('姜嬷嬷'),
      who: { role: 'oldWoman', mood: 'angry', ...undressed, hairColor: 'grey' },
      voice: 'oldWoman',
      place,
      asks: '洒了酱油也看不出来的那件',
      refuses: '主子们的，奴才不敢',
      thanks: '谁的袖子鼓了，站出来',
      done,
      gifts: court('姜嬷嬷', 6, 'brown', 8, 'ginger-root', '头上那个跟我一样，越老越不好惹'),
    },
  ],
  finale: {
    hall: picture(backdrop('palace', 'festive')),
    ...Object.fromEntries(
      LADIES.map(([role, color, meal], i) => [
        `lady${i + 1}`,
        figure(
          person(role, {
            wears: 'palace',
            color,
            hair: 'long',
            hairColor: role === 'oldWoman' ? 'grey' : 'black',
            mood: 'joy',
            slots: { pin: { icon: meal, at: 'head', size: 90 } },
          }),
          { at: rowed(i), scale: 0.42 },
        ),
      ]),
    ),
    emperorSk: figure(person('emperor', { mood: 'happy', acts: { animation: 'handsOnHips' } }), {
      at: [-285, -345],
      scale: 0.86,
    }),
    cookSk: figure(
      person('chef', {
        mood: 'smug',
        slots: { pot: { icon: 'pot-of-food', at: 'handRight', size: 130 } },
        acts: { animation: 'give' },
      }),
      { at: [310, -345], scale: [-0.74, 0.74] },
    ),
    steam: picture('steam', { at: [200, -34], size: 44, has: [component('NodeAnimation')] }),
  },
});
