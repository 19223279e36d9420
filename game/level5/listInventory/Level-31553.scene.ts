// A fridge is emptied of what has grown fur, and cleaned. Then the daughter comes home with her shopping, and it is full again.
// So the lodger on the lowest shelf can come back. His note has been growing all the time.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  artOf,
  backdrop,
  collage,
  component,
  type Find,
  figure,
  group,
  picture,
  type Thing,
  touched,
} from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * Lets a picture start unseen by writing { hidden } alone. In the game below, pictures called
 * after_… and from…to… start hidden, while those called before_… start in view.
 */
const hidden = true;
/**
 * The foot of the fridge in the scene, where y grows upwards. Drawings count y downwards from that
 * foot, so a scene height y becomes FRIDGE[1] - y in a drawing: the top shelf, 210, is drawn at
 * -345 - 210 = -555. Food, stickers and shelf areas take their x from here and move along with it;
 * the inner area, the chair, the lamp and the sock have numbers of their own.
 */
const FRIDGE = [20, -345] as const;
/** The floors of its shelves, from the top. */
const FLOORS = [210, 40, -130, -310] as const;

/**
 * Twenty-two things, set six to a shelf by their index and not by these lines: dango, the
 * eighteenth, ends the third shelf, and the last four lie on the lowest. Those end at x = 55,
 * which leaves the right side to the chair and the lamp. Indexes 6 to 17, the two middle shelves,
 * are shown in the view as well. From index 24 on there would be no floor to take a height from.
 * The mother says the total after step 3, so it has to change with the list.
 */
const ROTTEN = [
  ...['cooked-rice', 'moon-cake', 'pizza', 'bread', 'hamburger', 'dumpling'],
  ...['croissant', 'bagel', 'french-fries', 'taco', 'burrito', 'sandwich'],
  ...['rice-ball', 'spaghetti', 'curry-rice', 'steaming-bowl', 'oden'],
  ...['dango', 'doughnut', 'cookie', 'pretzel', 'bone'],
] as const;
/**
 * Thirteen for the top shelf. The place in the list is the place on the shelf, nine to a row: milk
 * stands at x = 20 - 176 = -156, and pancakes, place 12, in the second row at -156 + 3 * 44 = -24.
 * A single space parts the names; a double one would give an empty name when the list is split.
 */
const DAIRY =
  'glass-of-milk cheese-wedge butter custard ice-cream soft-ice-cream shaved-ice birthday-cake shortcake cupcake pie chocolate-bar pancakes';
/**
 * Eighteen, which fills two rows of nine. A nineteenth would begin a third row, 28 + 2 * 48 = 124
 * above the floor, still within the shelf area that reaches from 5 to 165 above it.
 */
const GREENS =
  'tomato carrot cucumber broccoli leafy-green eggplant onion garlic potato bell-pepper hot-pepper ear-of-corn red-apple banana grapes watermelon lemon pineapple';
/**
 * Nine, so one full row. TEMPTING names bubble-tea as new-3-bubble-tea, with the number of this
 * shelf in it; moved to another list, it would lose its special answer.
 */
const DRINKS =
  'beverage-box bubble-tea cup-with-straw tropical-drink teacup-without-handle hot-beverage teapot sake mate';
/**
 * Fifteen: a row of nine and a row of six. A name may stand once in a list, because shelf and name
 * together make the key: a second egg would overwrite the first, though SHOPPING still counted
 * both.
 */
const MEAT =
  'egg fish crab lobster shrimp squid oyster poultry-leg meat-on-bone cut-of-meat bacon fried-shrimp sushi octopus hot-dog';
/**
 * From top to bottom, in the order of FLOORS. The places on the floor depend on the total of 55.
 * Of each five things, the first two take 0 to 21 in steps of seven, which meet no number twice as
 * 7 and 22 share no factor; the other three fill 22 to 54 in order. Index 6 gets (2 + 1) * 7 % 22
 * = 21, index 7 gets 20 + 3 + 2 = 25. A fifty-sixth thing would get 22 * 7 % 22 = 0 and lie on the
 * first.
 */
const SHELVES = [DAIRY, GREENS, DRINKS, MEAT].map(kind => kind.split(' '));
/** Fifty-five. Two rows are mixed as they come out of the bags; below them each kind lies together, and goes faster. */
const SHOPPING = SHELVES.flatMap((kind, shelf) => kind.map((what, place) => ({ what, shelf: shelf + 1, place }))).map(
  (one, i) => ({
    ...one,
    at: i % 5 < 2 ? ((Math.floor(i / 5) * 2 + (i % 5)) * 7) % 22 : 20 + Math.floor(i / 5) * 3 + (i % 5),
  }),
);
/** What could as well stand on another shelf, and who has the first claim. */
const TEMPTING: Readonly<Record<number, Readonly<Record<string, readonly ['talk2', string]>>>> = {
  0: {
    'new-4-meat-on-bone': ['talk2', '牛说它只送奶，不送自己'],
    'new-4-cut-of-meat': ['talk2', '牛说它只送奶，不送自己'],
    'new-3-bubble-tea': ['talk2', '奶是有点，喝完跑得更快'],
  },
  2: { 'new-1-glass-of-milk': ['talk2', '牛给的，得先谢谢牛'] },
};
/**
 * An icon name that artOf accepts. The shopping names come out of split() as plain strings, so
 * they are cast to this type, and the type checker doesn't notice a misspelt one.
 */
type Icon = `icon:${string}` & Parameters<typeof artOf>[0];

/** Where they lie when they come: eleven in a row. */
const loose: Record<string, Find> = Object.fromEntries(
  SHOPPING.map(({ what, shelf, at }) => [
    `new-${shelf}-${what}`,
    {
      what: `icon:${what}` as Icon,
      at: [-335 + (at % 11) * 67, -380 - Math.floor(at / 11) * 64] as const,
      size: 62,
      behind: 14,
    },
  ]),
);
/** … and in the fridge. */
const homes: Record<string, Thing> = Object.fromEntries(
  SHOPPING.map(({ what, shelf, place }) => [
    `after_new-${shelf}-${what}`,
    picture(`icon:${what}` as Icon, {
      at: [FRIDGE[0] - 176 + (place % 9) * 44, FLOORS[shelf - 1]! + 28 + Math.floor(place / 9) * 48],
      size: 46,
      hidden,
    }),
  ]),
);
/** In its fur coat. */
const mouldy = (what: Icon) =>
  drawing(
    () => {
      // Measured on the icon itself, so that the fur sits in the same spots whatever the size of
      // the icon's box.
      const { x, y, width, height } = artOf(what).box();
      // Each tuft as shares of the box: how far right, how far down, and its size.
      const tufts = [
        [0.2, 0.26, 0.13],
        [0.72, 0.66, 0.17],
      ] as const;
      // The size is a share of the width alone, which keeps tufts round on a box that isn't
      // square. With a width of 100 the second tuft is 17 in dark green, and 17 * 0.62 = 10.54 in
      // light green.
      const tuft = ([right, down, size]: (typeof tufts)[number], colour: string, share: number) =>
        dot(x + right * width, y + down * height, size * width * share, colour);
      // What comes later in the string is painted on top: first the food, then for each tuft the
      // dark green and the light green on it. In the other order the light middle would be
      // covered.
      return artOf(what).svg() + tufts.map(one => tuft(one, '#5f8a4e', 1) + tuft(one, '#a9cf8a', 0.62)).join('');
    },
    () => artOf(what).box(),
  );
const rotten: Record<string, Find> = Object.fromEntries(
  ROTTEN.map((what, i) => [
    `old-${what}`,
    {
      what: mouldy(`icon:${what}` as Icon),
      at: [FRIDGE[0] - 175 + (i % 6) * 70, FLOORS[Math.floor(i / 6)]! + 40] as const,
      size: 70,
      behind: 2,
    },
  ]),
);

/**
 * Boards are drawn from FLOORS and not by fixed numbers, so that they stay under the food, which
 * is placed by the same heights. The last board begins 35 above the foot: -345 + 310 = -35.
 */
const inside = drawing(
  () =>
    rect(-230, -730, 460, 730, '#c9d6e8', 20) +
    rect(-212, -712, 424, 694, '#eef6ff', 12) +
    FLOORS.map(y => rect(-212, FRIDGE[1] - y, 424, 10, '#a9c0da')).join(''),
);
/**
 * Has the same outer rectangle as the open fridge, so that nothing jumps when one takes the place
 * of the other. The handles are on the right, because the open door hangs at the left edge. It
 * serves on the first page, as the door to be tapped, after step 15, and when the game is lost.
 */
const shut = drawing(
  () =>
    rect(-230, -730, 460, 730, '#b9c9de', 20) +
    rect(-220, -720, 440, 230, '#dfeaf7', 14) +
    rect(-220, -480, 440, 470, '#dfeaf7', 14) +
    rect(176, -620, 16, 100, '#8d9db8', 6) +
    rect(176, -450, 16, 140, '#8d9db8', 6),
);
/** It opens towards the player, so that only its edge is seen. */
const openDoor = drawing(
  () =>
    shape('-20,8,0 0,0,0 0,-728,0 -20,-738,0', '#b9c9de') + shape('-20,8,0 -12,5,0 -12,-734,0 -20,-738,0', '#dfeaf7'),
);
/**
 * Nine spots at scattered but fixed places. The mould starts from 0 and the yellow rings from 4,
 * so five of the rings lie where mould was, in other sizes. The given box stays the same for both.
 */
const stains = (colour: string, from: number) =>
  drawing(
    () =>
      [...Array(9)]
        .map((_, i) => {
          // The remainders keep the spots within x -170 to 169 and y -640 to -41. Number 5 gives
          // 415 % 340 = 75 and 485, thus x = -95 and y = -155.
          const [x, y] = [-170 + (((i + from) * 83) % 340), -640 + (((i + from) * 97) % 600)];
          // Sizes go 20, 29, 38 and begin again. They follow i without the offset, so a place
          // shared by both colours gets a different size.
          return dot(x, y, 20 + (i % 3) * 9, colour, 'opacity=".8"');
        })
        .join(''),
    () => ({ x: -220, y: -720, width: 440, height: 710 }),
  );
/** Hangs from the ceiling, and melts away. */
const ice = (left: number) =>
  drawing(
    () =>
      [...Array(11)]
        .map((_, i) => {
          // Half the length of an icicle. i * 5 % 4 runs through 0, 1, 2, 3, so full ice has
          // halves of 58, 70, 82 and 94. The share that is left shortens them: at 0.45 the longest
          // is 94 * 0.45 * 2 = 84.6 long instead of 188.
          const half = (58 + ((i * 5) % 4) * 12) * left;
          // The centre lies one half below -712, the ceiling inside the fridge. So the top stays
          // there at any length, and the ice melts from below. Icicles are 60 wide but 36 apart,
          // and close into one sheet.
          return oval(-180 + i * 36, half - 712, 30, half, '#bfe6ff', 'opacity=".9"');
        })
        .join(''),
    () => ({ x: -220, y: -720, width: 440, height: 710 }),
  );
/**
 * Computed and not random, so that it looks the same each time it is drawn. The square of i in the
 * second number breaks up the slanting lines that two plain multiples would show. Grain 2 lies at
 * x = -180 + 274 = 94 and y = -250 + 354 = 104.
 */
const powder = drawing(() =>
  [...Array(40)]
    .map((_, i) => dot(-180 + ((i * 137) % 360), -250 + ((i * i * 53 + i * 71) % 500), 9 + (i % 3) * 4, '#c3cfdd'))
    .join(''),
);
/** What stands on a shelf is told by where it comes from, or by where it leads. */
const sticker = (sign: Icon) => collage(['icon:white-circle', 0, 0, 120], [sign, 0, 0, 82]);
/** The lodger's: away for some days. */
const note = drawing(
  () =>
    rect(-34, -28, 68, 56, '#ffe08a', 4) +
    rect(-12, -36, 24, 14, '#f08a9a', 2) +
    line('-22,-8 22,-8', '#8a6a3a', 5) +
    line('-22,6 8,6', '#8a6a3a', 5) +
    dot(18, 14, 6, '#8a6a3a') +
    dot(10, 6, 3, '#8a6a3a') +
    dot(18, 3, 3, '#8a6a3a') +
    dot(26, 6, 3, '#8a6a3a'),
);
/**
 * Comes to light with the thinnest ice, after the dryer. The ceiling is at -345 + 712 = 367 in the
 * scene, and that ice ends at most 84.6 below it, so at 290 the sock hangs out of its lower edge.
 */
const SOCK = { at: [130, 290], size: 64, angle: 20 } as const;
/**
 * The cord is drawn first and the body over its upper end. The same drawing is used in the socket,
 * hanging 68 lower once pulled out, and back in the socket after step 16, where it can't be
 * touched any more.
 */
const plug = drawing(() => rect(-7, -20, 14, 60, '#3a3346') + rect(-24, -52, 48, 38, '#3a3346', 8));

/**
 * The acts are called by what is being said or done: at_14_2 is the second line of step 14, in
 * which the daughter announces her shopping, and at_win goes with the line win.
 */
const mother = person('mother', {
  mood: 'worried',
  acts: {
    while_each: { motion: 'still', mood: 'happy' },
    at_14_2: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'still', mood: 'smug' },
    at_lose: { motion: 'scared', mood: 'shocked' },
  },
});
/**
 * Drawn as three figures: after_14b, who starts at x = 700, outside the view, and walks in to 305;
 * girl, who stands at 305 when the game is lost; and after_win on the page. The bubble talk2 lists
 * all three names, and needs a new one if a fourth is added.
 */
const daughter = person('girl', {
  mood: 'happy',
  acts: { at_win2: { motion: 'still', mood: 'shocked' }, at_lose: { motion: 'scared', mood: 'shocked' } },
});
/**
 * Puts a layer on the foot of the fridge. The inside, the stains, the ice and the closed door are
 * drawn from the same zero point upwards, so they fit over each other without places of their own.
 */
const inFridge = (what: ReturnType<typeof drawing>, isHidden = false) =>
  picture(what, { stands: FRIDGE, hidden: isHidden });

/**
 * Steps 2 to 9 and 11 to 15 are chained by after, so each tool waits for the one before. Step 16
 * waits for 1 alone: the plug can go back in long before the fridge is full, which the mother
 * warns of. Step 10 is the trap, open between the sponge and the rag. Names tie the parts
 * together: rotten and loose give the things, the sounds and the takes of steps 3 and 15, and a
 * loose new-1-butter has its home in after_new-1-butter, by which the level class finds its shelf.
 * Renaming one means renaming both.
 */
export default toolJobScene({
  id: 31553,
  sounds: {
    once_1: { sound: 'pop' },
    once_2: { sound: 'door' },
    ...Object.fromEntries([...Object.keys(rotten), '3'].map(thing => [`once_${thing}`, { sound: 'drop' } as const])),
    ...Object.fromEntries([...Object.keys(loose), '15'].map(thing => [`once_${thing}`, { sound: 'put' } as const])),
    once_16: { sound: 'pop' },
  },
  name: '冰箱翻出老古董',
  title: '清空冰箱再擦干净',
  set: { swipeReach: 30 },
  levelType: '搞笑',
  warns: true,
  teller: 'woman',
  messageAt: [0, -432],
  view: {
    at: [0, 20],
    width: 750,
    of: {
      kitchen: picture(backdrop('kitchen')),
      mother: figure(mother, { at: [-302, -345], scale: 0.72 }),
      fridge: inFridge(inside),
      mould: inFridge(stains('#9ab36a', 0)),
      ...Object.fromEntries(
        ROTTEN.slice(6, 18).map((what, i) => [
          `old${i}`,
          picture(mouldy(`icon:${what}` as Icon), {
            at: [FRIDGE[0] - 175 + (i % 6) * 70, FLOORS[1 + Math.floor(i / 6)]! + 40],
            size: 70,
          }),
        ]),
      ),
    },
  },
  bubbles: {
    talk1: { at: [-290, -20], who: 'mother' },
    talk2: { at: [300, -70], who: ['girl', 'after_14b', 'after_win'], tail: 'right' },
    mouse_talk: { at: [60, -235], who: 'lodger', voice: 'boy', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '冰箱里有声音，好像有人在过日子'],
    no_1: ['talk1', '先把插头往下拔，我怕它咬人'],
    no_2: ['talk1', '门还关着呢'],
    no_3: ['talk1', '里面还住着东西，先请进垃圾桶'],
    no_4: ['talk1', '冰比我结婚还早，得先腌一腌'],
    no_5: ['talk1', '冰出汗了，它最怕夏天'],
    no_6: ['talk1', '冰松了，一碰直晃'],
    no_7: ['talk1', '绿毛干巴巴的，擦也擦不动'],
    no_8: ['talk1', '这霉斑吃软不吃硬'],
    no_9: ['talk1', '里面还滴着水呢'],
    not_9: ['talk1', '抹布管擦干，还没轮到它'],
    not_13: ['talk1', '小苏打管味儿，这会儿鼻子还没空'],
    no_11: ['talk1', '还有一圈黄的，水都绕着走'],
    no_12: ['talk1', '缝里有东西，软的够不着'],
    no_13: ['talk1', '干净了，闻着还是二零零八年'],
    no_14: ['talk1', '白茫茫一片，像刚下过雪'],
    no_15: ['talk2', '妈，我的菜还在地上'],
    each_3: ['', '妈妈：昨天才放的，毛衣都织上了'],
    each_3_2: ['', '妈妈：二零零八年的，还没人吃'],
    each_3_4: ['', '妈妈：长胡子了，比我爸的密'],
    each_3_7: ['', '妈妈：最下面有椅子有台灯，谁住这'],
    each_3_11: ['', '妈妈：才扔一半，我以为冰箱就这么大'],
    each_3_16: ['', '妈妈：买房的时候就在里面了'],
    each_3_20: ['', '妈妈：看见后面的墙了，原来是白的'],
    each_15: ['talk1', '这叫一点'],
    each_15_5: ['talk2', '下面三排，超市就给分好了'],
    each_15_10: ['talk2', '最下面贴了张条，出差几天，勿动'],
    each_15_20: ['talk2', '条背面还有字，奶酪挪下来点'],
    each_15_30: ['talk2', '还有二十五样，妈你先别插电'],
    each_15_40: ['talk2', '角上还有字，别让螃蟹夹我被子'],
    each_15_50: ['talk2', '最后五样，我推你关'],
    lift_gun: ['talk1', '旁边就是插座，它怕水'],
    lose: ['talk2', '妈，冰箱冒烟了，它在做饭吗'],
    win: ['talk1', '满了，跟早上一样'],
    win2: ['talk2', '妈，晚上点外卖吧'],
    win3: ['mouse_talk', '我出差回来了，给我也点一份'],
  },
  goes: { 14: { after_14b: [305, -345] } },
  vain: {
    ...Object.fromEntries(
      ['牛说，这个它没给过', '这个不是地里来的', '这个喝了不用跑厕所', '这个从来没动过'].map((says, i) => [
        `shelf_${i + 1}`,
        { brought: ['talk2', says], ...TEMPTING[i] },
      ]),
    ),
    ...Object.fromEntries(ROTTEN.map(what => [`old-${what}`, ['talk1', '别放回去，也别给我'] as const])),
    gun: ['talk1', '别乱射，家里没有靶子'],
    plug: 'no_1',
    before_2: { else: 'no_2' },
    before_3: { else: ['talk1', '先清发霉的，别的再说'] },
    // Then whatever is touched is answered with what is wrong by now.
    ...Object.fromEntries(
      [4, 5, 6, 7, 8, 9, 11, 12, 13, 14, 15].map(step => [`before_${step}`, { else: `no_${step}` }]),
    ),
    brought: ['talk1', '这个先不用，往冰箱里看'],
    after_14: { brought: ['talk1', '别喂我，喂冰箱'] },
    after_15: { else: ['talk1', '里面没动静，插头还垂着呢'] },
  },
  tools: {
    salt: ['waterBottle', '盐水'],
    dryer: ['hairDryer', '吹风机'],
    shovel: ['shovel', '冰铲'],
    cleaner: ['detergent', '清洁剂'],
    sponge: ['icon:sponge', '海绵'],
    rag: ['rag', '抹布'],
    gun: ['icon:water-pistol', '水枪'],
    brush: ['scrubBrush', '刷子'],
    soda: [drawProp('sack', { show: 'bubbles' }), '小苏打'],
  },
  places: { inner: '冰箱里' },
  last: 16,
  things: { ...rotten, ...loose },
  judged: ['win'],
  page0: {
    fridge0: picture(shut, { stands: [70, -500] }),
    mother: figure(mother, { at: [-215, -620], scale: 1.35 }),
    after_win: figure(daughter, { at: [222, -620], scale: 1.3, hidden }),
    after_win3: group(
      {
        lodger: picture('icon:mouse', { stands: [20, -640], size: 150 }),
        luggage: picture('icon:luggage', { stands: [110, -640], size: 90 }),
      },
      { hidden },
    ),
  },
  steps: [
    {
      id: 1,
      of: 'plug',
      by: 'down',
      tips: '下滑拔掉插头',
      says: [
        ['talk1', '嗡了二十年，它第一次安静'],
        ['talk1', '先别插，一插上我就收工了'],
      ],
    },
    { id: 2, of: 'shutDoor', by: 'tap', tips: '点击打开冰箱', says: ['talk1', '这味道，有年代感'] },
    {
      id: 3,
      takes: Object.keys(rotten),
      all: true,
      onto: 'bin',
      after: 2,
      tips: '拖动发霉的东西到垃圾桶',
      says: ['talk1', '一共二十二位，走好'],
    },
    { id: 4, takes: 'salt', onto: 'inner', works: 'pour', after: 3, says: ['talk1', '冰块滋滋响，跟煎牛排一样'] },
    { id: 5, takes: 'dryer', onto: 'inner', works: 'shake', after: 4, says: ['talk1', '吹出一只袜子，另一只早扔了'] },
    { id: 6, takes: 'shovel', onto: 'inner', works: 'hit', after: 5, says: ['talk1', '冰铲完了，椅子台灯也请出去了'] },
    { id: 7, takes: 'cleaner', onto: 'inner', works: 'dab', after: 6, says: ['talk1', '霉斑说它也是老住户'] },
    { id: 8, takes: 'sponge', onto: 'inner', works: 'rub', after: 7, says: ['talk1', '白的，我一直以为是绿的'] },
    { id: 9, takes: 'rag', onto: 'inner', works: 'rub', after: 8, says: ['talk1', '擦干了，还有一圈黄的'] },
    { id: 11, takes: 'cleaner', onto: 'inner', works: 'dab', after: 9, says: ['talk1', '黄的是果汁，也可能是历史'] },
    { id: 12, takes: 'brush', onto: 'inner', works: 'rub', after: 11, says: ['talk1', '缝里刷出两毛钱，赚了'] },
    { id: 13, takes: 'soda', onto: 'inner', works: 'shake', after: 12, says: ['talk1', '撒点小苏打，味儿就散了'] },
    {
      id: 14,
      takes: 'rag',
      onto: 'inner',
      works: 'rub',
      after: 13,
      ends: 'tools',
      says: [
        ['talk1', '空空的，谁也别碰'],
        ['talk2', '妈，冰箱空啦，正好我买了点菜'],
      ],
    },
    {
      id: 15,
      takes: Object.keys(loose),
      all: true,
      onto: ['shelf_1', 'shelf_2', 'shelf_3', 'shelf_4'],
      after: 14,
      tips: '拖动食物到冰箱里，从上到下是奶、蔬果、饮料、肉蛋',
      says: ['talk1', '五十五样，关门，快关门'],
    },
    { id: 16, of: 'plug2', by: 'up', after: 1, tips: '上滑插上插头', says: ['talk1', '又嗡了，还是老声音'] },
    {
      id: 10,
      extra: true,
      takes: 'gun',
      onto: 'inner',
      works: 'rub',
      after: 8,
      unless: 9,
      atOnce: true,
      trap: '您的操作已失误，正确操作为：拖动抹布到冰箱里',
      says: ['talk1', '水漫到插座了，快跑'],
    },
  ],
  game: {
    kitchen: picture(backdrop('kitchen')),
    mother: figure(mother, { at: [-302, -345], scale: 0.72 }),
    fridge: inFridge(inside),
    before_4: inFridge(ice(1)),
    from4to5: inFridge(ice(0.75), true),
    from5to6: group({ thin: inFridge(ice(0.45)), sock: picture(drawProp('sock', { color: 'red' }), SOCK) }, { hidden }),
    before_6: group({
      chair: picture('chair', { stands: [140, -312], size: 74 }),
      lamp: picture('lamp', { stands: [196, -312], size: 66 }),
    }),
    before_8: inFridge(stains('#9ab36a', 0)),
    before_12: inFridge(stains('#e8c96a', 4)),
    from7to8: picture('foam', { at: [20, 0], size: 360, hidden }),
    from8to9: picture('drops', { at: [20, -20], size: 330, hidden }),
    from11to12: picture('foam', { at: [20, 0], size: 360, hidden }),
    from12to13: picture('icon:coin', { at: [150, -92], size: 56, hidden }),
    from13to14: picture(powder, { at: [20, -20], hidden }),
    after_14: group(
      {
        ...Object.fromEntries(
          (['icon:cow', 'icon:seedling', 'icon:toilet', 'icon:paw-prints'] as const).map((sign, i) => [
            `kind${i + 1}`,
            picture(sticker(sign), { at: [FRIDGE[0] - 170, FLOORS[i]! + 130], size: 80 }),
          ]),
        ),
        note: picture(note, { at: [184, -206], size: 72, angle: 5 }),
        ...Object.fromEntries(FLOORS.map((y, i) => [`shelf_${i + 1}`, area([440, 160], { at: [FRIDGE[0], y + 85] })])),
      },
      { hidden },
    ),
    before_lose: group({ after_14b: figure(daughter, { at: [700, -345], scale: 0.72, hidden }) }),
    ...homes,
    after_10: picture('splash', { at: [20, -60], size: 330, hidden }),
    inner: area([420, 660], { at: [20, 10] }),
    from2to15: picture(openDoor, { stands: [-212, -345], hidden }),
    before_3: group({ bin: picture('bin', { stands: [310, -345], size: 150 }) }),
    shutDoor: touched(shut, { stands: FRIDGE }),
    after_15: inFridge(shut, true),
    socket: picture('socket', { at: [-292, 200], size: 100 }),
    after_10b: picture('splash', { at: [-262, 190], size: 170, hidden }),
    plug: touched(plug, { at: [-292, 168], size: [84, 120] }),
    after_16: picture(plug, { at: [-292, 168], size: [84, 120], hidden }),
    after_1: group({ plug2: touched(plug, { at: [-292, 100], size: [84, 120] }) }, { hidden }),
    after_lose: group(
      {
        shutAgain: inFridge(shut),
        girl: figure(daughter, { at: [305, -345], scale: 0.72 }),
        smoke: picture('smoke', { at: [20, 90], size: 380, has: [component('NodeAnimation')] }),
      },
      { hidden },
    ),
  },
});
