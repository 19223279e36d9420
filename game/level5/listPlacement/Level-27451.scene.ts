// Nine ladies of the palace where nobody gets enough to eat have slept late. Each knows her robe
// by its colour, and wears her favourite dish on her head. Somebody has eaten the dumplings; the ladies know who.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { toGive } from '../../stagecraft/tipWords.ts';
import { type RoleGift, rolePagesScene } from './rolePages.scene.ts';

/**
 * The nine pages share this one backdrop. The finale makes its own festive one, so a change here
 * leaves the last scene as it is.
 */
const place = backdrop('palace');
/**
 * Spread into the `who` of each page, so that all nine start in the same night things. The two old
 * women write `hairColor: 'grey'` after the spread, which replaces the black; written before it,
 * the grey would be lost. `as const` keeps the words as literals, as a plain `string` would be too
 * wide for a list of allowed looks.
 */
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
/** What the ladies say together, each with one letter. */
const ACCUSED = '皇上昨晚偷吃了饺子';
/**
 * The light disc of radius 37 lies on the red one of radius 44 and leaves a red rim 7 wide. The
 * order matters: with the larger disc last, nothing of the smaller one would show. It is drawn
 * once, and `letter` sets the size.
 */
const seal = drawing(() => dot(0, 0, 44, '#c8283c') + dot(0, 0, 37, '#fff6e3'));
/**
 * `i` picks one of the nine characters of `ACCUSED`, so it has to stay within 0 to 8; the `!` only
 * quiets the type checker and would let `undefined` through to `words`. The character scales with
 * its seal: 76 gives letters of about 44, and the 62 of the finale gives about 36. There the seals
 * stand 66 apart, from -320 for the first to 208 for the last, and read as one sentence.
 */
const letter = (i: number, x: number, y: number, size = 76) =>
  picture(seal, { at: [x, y], size }, { letter: words(ACCUSED[i]!, { letters: size * 0.58, color: '#c8283c' }) });
/** Dressed as she should be. */
const done = (i: number) => ({ badge: letter(i, 150, 16) });
/**
 * Taken from the second parameter of `outfit`, so that `court` accepts just the colours which the
 * wardrobe knows. `NonNullable` is needed twice: once to get at the options, and once more for the
 * colour within them. A colour that is struck from the wardrobe then shows up as a type error in
 * `court`.
 */
type Colour = NonNullable<NonNullable<Parameters<typeof outfit>[1]>['color']>;

/** A favourite dish on a pin. */
const pinned = (meal: string) => collage(['hairpin', 20, -20, 90], [`icon:${meal}` as 'icon:dumpling', -14, 16, 74]);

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
    tips: toGive(`旗服${robeNumber}和发饰${pinNumber}`, lady),
    icon: outfit('palace', { color }),
    worn: { wear: 'palace', color },
  },
  {
    name: `发饰${pinNumber}`,
    tips: toGive(`旗服${robeNumber}和发饰${pinNumber}`, lady),
    icon: pinned(meal),
    wants,
    worn: { icon: pinned(meal), at: 'head', size: 108, dy: 34 },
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

/**
 * The argument of `done` must follow the order of the pages, since each lady served reveals the
 * next character of the sentence. Robe and pin numbers run separately: the first lady has robe 3
 * but pin 2, and each number from 1 to 9 is used once for either kind. The keys of `declines` are
 * such gift names and always mean somebody else's piece, as 旗服8 is the green robe of the seventh
 * page. `LADIES` has an order of its own for the rows of the finale, so its fifth entry, in brown,
 * is the lady of the last page.
 */
export default rolePagesScene({
  id: 27451,
  name: '娘娘们的新衣',
  title: '给九位娘娘穿戴整齐',
  levelType: '变美',
  TimerNum: 200,
  loses: {},
  bubbles: {
    emperor: { at: [-260, 115], who: 'emperorSk' },
    cook: { at: [285, 85], who: 'cookSk', tail: 'right' },
  },
  lines: {
    start: ['who1', '起晚了，饺子一个都没剩'],
    win: ['emperor', '爱妃们都看着朕干啥'],
    win2: ['cook', '皇上，您袖子冒热气了'],
    win3: ['emperor', '朕就尝了八十个'],
  },
  pages: [
    {
      name: '富贵妃',
      things: sign('富贵妃'),
      who: { role: 'consort', color: 'white', ...undressed },
      place,
      asks: '跟脸蛋一个色，闻着像韭菜',
      refuses: '这个不是韭菜馅的',
      declines: { 旗服8: '绿的是蒜味，我要脸红那个色', 发饰6: '这个咬出过牙，没咬出过钱' },
      thanks: '昨晚包了八十个，连汤都没了',
      done: done(0),
      gifts: court('富贵妃', 3, 'pink', 2, 'dumpling', '头上那个，过年能咬出钱来'),
    },
    {
      name: '寿妃',
      things: sign('寿妃'),
      who: { role: 'consort', color: 'white', ...undressed },
      place,
      asks: '抬头一看，大晴天那个色',
      refuses: '不是我的，哪有这样的晴天',
      declines: { 旗服1: '这么深，是快下雨的天', 旗服7: '太阳那个色，只有皇后敢穿' },
      thanks: '姐姐放心，面我替你留了一口',
      done: done(1),
      gifts: court('寿妃', 5, 'sky', 1, 'steaming-bowl', '头上那个，过生日不许咬断'),
    },
    {
      name: '哑常在',
      things: sign('哑常在'),
      who: { role: 'consort', color: 'white', mood: 'angry', ...undressed },
      place,
      asks: '牛见了要追我的那件',
      refuses: '不够辣，糊弄谁呢',
      declines: { 旗服2: '牛看了一眼，接着吃草' },
      thanks: '小样儿，谁也没我辣',
      done: done(2),
      gifts: court('哑常在', 9, 'red', 5, 'hot-pepper', '头上那个，吃一口就不会说话了'),
    },
    {
      name: '牙贵人',
      things: sign('牙贵人'),
      who: { role: 'consort', color: 'white', mood: 'joy', ...undressed },
      place,
      asks: '橘子糖那个色，口袋都粘住了',
      refuses: '不够甜，我不要',
      thanks: '我才二十，牙已经八十了',
      done: done(3),
      gifts: court('牙贵人', 2, 'orange', 3, 'candy', '头上那个，我的牙就是它赶走的'),
    },
    {
      name: '皇后',
      things: sign('皇后'),
      who: { role: 'consort', color: 'white', mood: 'smug', ...undressed },
      place,
      asks: '皇上穿啥色，本宫就穿啥色',
      refuses: '本宫的，比这个贵',
      thanks: '锅是锁着的，钥匙就两把',
      done: done(4),
      gifts: court('皇后', 7, 'yellow', 7, 'old-key', '她们饿不饿，头上这个说了算'),
    },
    {
      name: '化妃',
      things: sign('化妃'),
      who: { role: 'consort', color: 'white', mood: 'neutral', ...undressed },
      place,
      asks: '深海那个色，摸着凉',
      refuses: '太暖和，我要化了',
      thanks: '臣妾不冷，是皇上的手太热',
      done: done(5),
      gifts: court('化妃', 1, 'blue', 4, 'shaved-ice', '头上那个再不来，就剩水了'),
    },
    {
      name: '独美人',
      things: sign('独美人'),
      who: { role: 'consort', color: 'white', mood: 'smug', ...undressed },
      place,
      asks: '腊八泡过的那个色',
      refuses: '这个味儿不够冲',
      thanks: '不是我，我一张嘴就露馅',
      done: done(6),
      gifts: court('独美人', 8, 'green', 9, 'garlic', '戴上它，皇上三天没敢说话'),
    },
    {
      name: '太后',
      things: sign('太后'),
      who: { role: 'oldWoman', mood: 'neutral', ...undressed, hairColor: 'grey' },
      place,
      asks: '画像的时候，喊的那个菜色',
      refuses: '哀家年轻时都不要这个',
      declines: { 旗服6: '酱油色，画像哪有喊酱油的' },
      thanks: '哀家年轻时一顿五个，现在老了，四个',
      done: done(7),
      gifts: court('太后', 4, 'purple', 6, 'moon-cake', '一年吃一回，剩的都赏人了'),
    },
    {
      name: '老嬷嬷',
      things: sign('老嬷嬷'),
      who: { role: 'oldWoman', mood: 'angry', ...undressed, hairColor: 'grey' },
      place,
      asks: '洒了酱油也看不出来的那件',
      refuses: '主子们的，奴才不敢',
      thanks: '谁偷的，袖子肯定是鼓的',
      done: done(8),
      gifts: court('老嬷嬷', 6, 'brown', 8, 'ginger-root', '头上那个跟我一样，越老越不好惹'),
    },
  ],
  finale: {
    hall: picture(backdrop('palace', 'festive')),
    accused: group(Object.fromEntries([...ACCUSED].map((_, i) => [`accused${i}`, letter(i, i * 66 - 320, 310, 62)]))),
    ...Object.fromEntries(
      LADIES.map(([role, color, meal], i) => [
        `lady${i + 1}`,
        figure(
          person(role, {
            wears: 'palace',
            color,
            hair: 'long',
            hairColor: role === 'oldWoman' ? 'grey' : 'black',
            mood: 'angry',
            slots: { pin: { icon: pinned(meal), at: 'head', size: 108, dy: 34 } },
          }),
          { at: rowed(i), scale: 0.42 },
        ),
      ]),
    ),
    emperorSk: figure(
      person('emperor', {
        mood: 'happy',
        slots: { stolen: { icon: 'dumpling', at: 'handRight', size: 70 } },
        acts: {
          animation: 'still',
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'still', mood: 'shy' },
        },
      }),
      {
        at: [-285, -345],
        scale: 0.86,
      },
    ),
    cookSk: figure(
      person('chef', {
        mood: 'smug',
        slots: { pot: { icon: 'pot-of-food', at: 'handRight', size: 130 } },
        acts: { animation: 'give' },
      }),
      { at: [310, -345], scale: [-0.74, 0.74] },
    ),
    steam: picture('steam', { at: [200, -34], size: 44, has: [component('NodeAnimation')] }),
    sleeve: picture('steam', { at: [-205, -70], size: 50, has: [component('NodeAnimation')] }),
  },
});
