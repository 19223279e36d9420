// She runs a marathon tomorrow and may only eat what is good for her; her
// husband eats the rest, and says that he could win it lying down. What he doesn't like he has dressed up as what he does, and every
// label is true. What he keeps for himself he has praised; what he complains of is good: chips with a wormhole are an apple. So is his own: she carries him, feet first.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { type Act, drawing, type Layer, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { type Art, backdrop, collage, figure, picture, words } from '../../../workshop/kit/index.ts';
import { propBoxScene } from '../../level/propBox/propBox.scene.ts';
import { forbidden, quoted, toGive } from '../../stagecraft/tipWords.ts';

const hidden = true;
/** As she is at first, and after each good bite. */
const BUILDS = ['round', 'stout', 'fat', 'plump', 'normal', 'slim'] as const;
/**
 * The four layers that change with her build. A key is one of these and a number from 0 to 5, such
 * as yi3 for the top cut to plump.
 */
type Look = 'ren' | 'ku' | 'yi' | 'xie';
/**
 * Six builds times four layers make 24 slots, of which only those numbered 0 start visible. The
 * number is the count of good bites, so the fifth brings her to 5, slim. Body and clothes of one
 * number share a build and have to change together, or the clothes would not fit.
 * Object.fromEntries forgets the key names, which the cast puts back.
 */
const looks = Object.fromEntries(
  BUILDS.flatMap((build, i): [string, Layer][] => [
    [`ren${i}`, { body: build, hidden: i > 0 }],
    [`ku${i}`, { wear: 'trousers', color: 'navy', build, hidden: i > 0 }],
    [`yi${i}`, { wear: 'top', color: 'red', ease: 5, build, hidden: i > 0 }],
    [`xie${i}`, { shoes: 'sneakers', color: 'yellow', build, hidden: i > 0 }],
  ]),
) as Record<`${Look}${number}`, Layer>;

/**
 * Hair, clothes and shoes are none here because the slots bring them. The ponytail is in before_14
 * and the thin hair in after_14, so that the noodles swap one for the other. The numbers are step
 * ids, counted from the place in FOODS.
 */
const runner = person('woman', {
  hair: 'none',
  wears: 'nothing',
  shoes: 'none',
  mood: 'hungry',
  slots: {
    ...looks,
    before_14: { hair: 'ponytail', color: 'brown' },
    after_11: { icon: 'draw:stain', color: 'gold', at: 'face', size: 90, dy: 20, z: 90, hidden },
    after_12: { look: 'eyeBags', hidden },
    after_13: { look: 'dirty', hidden },
    after_14: { hair: 'balding', color: 'brown', hidden },
    after_15: { look: 'spots', hidden },
    liubixue: { icon: 'drop-of-blood', at: 'face', size: 24, dy: 20, z: 95, hidden },
    medal: { icon: 'sports-medal', at: 'chest', size: 90, hidden },
  },
  acts: { at_lose: { motion: 'cry', mood: 'cry' } },
});
/**
 * The runner once more for the win page, with nothing left to change and the medal already on. Her
 * cradle pose goes with the carried pose of the husband, a separate figure laid over her.
 */
const winner = person('woman', {
  hair: 'ponytail',
  wears: 'shorts',
  color: 'red',
  pose: 'cradle',
  slots: { medal: { icon: 'sports-medal', at: 'chest', size: 90 } },
  acts: { animation: { motion: 'walk', mood: 'joy' } },
});
/** He wears one as well, on his forehead. */
const boast = drawing(
  () =>
    rect(-41, -14, 82, 28, '#ffffff', 6, 'stroke="#e0a13a" stroke-width="2"') +
    written('躺着赢', -38, -12, 76, 24, '#c0392b'),
);
/**
 * Gives each bad food the same act, under keys such as while_6. The ids start right after GOOD and
 * end with the last of FOODS, and have to be kept in step with both by hand.
 */
const watches = (act: Act) => [6, 7, 8, 9, 10, 11, 12, 13, 14, 15].map(id => [`while_${id}`, act] as const);
/**
 * He cheers while she eats something good and covers his eyes at 6 to 15, which have entries of
 * their own; 1 to 5 have none and are left to the plain while.
 */
const husband = person('man', {
  wears: 'casual',
  color: 'teal',
  mood: 'happy',
  slots: {
    belly: { look: 'roundBelly', color: 'teal' },
    label: { icon: boast, at: 'face', size: 112, dy: -46, z: 95 },
  },
  acts: {
    animation: 'eat',
    while: { motion: 'thumbsUp', mood: 'joy' },
    ...Object.fromEntries(watches({ motion: 'coverEyes', mood: 'shocked' })),
    at_lose2: { motion: 'eat', mood: 'joy' },
  },
});
/**
 * Has to match the husband in clothes, colour and label, or he would not be known as the same man.
 */
const carried = person('man', {
  wears: 'casual',
  color: 'teal',
  pose: 'carried',
  mood: 'smug',
  slots: { label: { icon: boast, at: 'face', size: 130, dy: -46, z: 95 } },
});

const chaser = person('man', { wears: 'playsuit', acts: { animation: { motion: 'run', mood: 'angry' } } });
const counter = drawing(
  () => rect(0, 0, 900, 400, '#fff3dc') + rect(0, 0, 900, 14, '#e3c79d'),
  () => ({ x: 0, y: 0, width: 900, height: 400 }),
);

/** What the finishing banner hangs on. */
const poles = drawing(() => line('-197,0 -197,-380', '#c98a4b', 13) + line('193,0 193,-380', '#c98a4b', 13));

/** Each looks like a treat at first sight: a chocolate egg, matcha ice cream, a waffle fish, chips. */
const foilEgg = drawing(
  () =>
    shape('0,-44 26,-16 32,12 20,36 0,42 -20,36 -32,12 -26,-16', '#8e4bd0') +
    line('-27,-8 -9,0 9,-8 27,0', '#ffd34d', 6) +
    line('-30,14 -10,22 10,14 30,22', '#ff8ac0', 6) +
    shape('0,-40 -22,-52 -20,-32', '#ffd34d') +
    shape('0,-40 22,-52 20,-32', '#ffd34d') +
    dot(0, -41, 5, '#f2a900'),
);
/**
 * The cone goes first so that the balls hide its flat top. They take two greens in turn, by even
 * and odd place.
 */
const greenCone = drawing(
  () =>
    shape('-24,2,0 24,2,0 0,52,0', '#e6aa5a') +
    line('-13,6 8,34', '#b9793a', 3) +
    line('13,6 -8,34', '#b9793a', 3) +
    [
      [-20, -6, 15],
      [20, -6, 15],
      [0, -2, 16],
      [-14, -24, 16],
      [14, -24, 16],
      [0, -36, 14],
    ]
      .map(([x, y, r], i) => dot(x!, y!, r!, i % 2 ? '#8cc763' : '#9bd472'))
      .join('') +
    dot(0, -50, 7, '#e8304f'),
);
const waffleFish = drawing(
  () =>
    shape('24,0 50,-26,0 46,0 50,26,0', '#c77a2e') +
    oval(-6, 0, 40, 26, '#dd9440') +
    repeat(3, i => line(`${i * 14 - 12},-18 ${i * 14 - 4},0 ${i * 14 - 12},18`, '#b26a24', 4)) +
    dot(-30, -6, 4, '#5a3418') +
    line('-45,6 -36,8', '#b26a24', 3) +
    shape('4,-34,0 34,-22,0 34,22,0 4,34,0', '#ef5f8d') +
    line('12,-28 12,28', '#ffd9e6', 5) +
    line('25,-23 25,23', '#ffd9e6', 5),
);
const appleChips = drawing(
  () =>
    repeat(6, i => {
      // A step of 10 with chips 9 wide leaves a gap of 1. Heights repeat in threes: chip 0 is at
      // -29,-38 and chip 5 at 21,-24. Their lower ends, at 16 to 30, vanish behind the box, which
      // is painted after them.
      const [x, y] = [i * 10 - 29, -38 + (i % 3) * 7];
      return rect(x, y, 9, 54, '#fff3c4', 2) + rect(x, y, 9, 7, '#d92a3a', 2);
    }) +
    shape('-34,-6,0 34,-6,0 28,44,0 -28,44,0', '#ef4040') +
    shape('-34,-6,0 0,8 34,-6,0 30,14 0,20 -30,14', '#ff6a5a') +
    shape('20,-40 30,-56 46,-54 36,-40', '#5fae46'),
);
const milkTea = collage([drawing(() => line('-8,44 10,-40', '#ef5f8d', 8)), 14, 36], ['icon:glass-of-milk', 0, 0, 84]);

/**
 * The place in this list sets the id: the first entry is food1 and step 1, and LABELS follows the
 * same order. Each entry holds a name, which only the trap texts use, the art, and what is said at
 * the bite.
 */
const FOODS = [
  ['鸡蛋', foilEgg, '糖纸一剥是个蛋，一个三公里'],
  ['西兰花', greenCone, '像吃了棵小树，腿上长劲'],
  ['鱼', waffleFish, '这鱼还真是鱼，脑子都转快了'],
  ['牛奶', milkTea, '骨头咔咔响，是在鼓掌'],
  ['苹果', appleChips, '咔嚓，薯条咋是苹果味'],
  ['薯条', 'icon:french-fries', '吃了一根，就停不下来了'],
  ['汉堡', 'icon:hamburger', '三层的，我得躺三天'],
  ['甜甜圈', 'icon:doughnut', '中间是空的，我也跑空了'],
  ['奶茶', 'icon:bubble-tea', '珍珠在肚子里滚，跑偏了'],
  ['蛋糕', 'icon:birthday-cake', '谁过生日呀，先睡一觉'],
  ['咖喱饭', 'icon:curry-rice', '吃急了，脸也吃上了'],
  ['浓咖啡', 'icon:hot-beverage', '一宿没睡，羊都数跑了'],
  ['烤串', 'icon:oden', '烟太大，你还认得我吗'],
  ['泡面', 'cupNoodles', '头发怎么掉碗里了，一大把'],
  ['辣椒', 'icon:hot-pepper', '脸上亮红灯，鼻子也开闸了'],
] as const;
/** What stands on each of them: all of it is true. */
const LABELS = [
  ...['能孵鸡', '晒不化', '小心刺', '忘放茶', '有虫眼'],
  ...['纯土豆', '有菜叶', '全麦的', '三分糖', '低脂的', '促消化', '提精神', '高蛋白', '非油炸', '暖身子'],
];
/** So that nobody reads the label of the row above. */
const plate = drawing(() => rect(-42, -51, 84, 102, '#ffffff', 12, 'stroke="#e3c79d" stroke-width="2"'));
const labelled = (what: (typeof FOODS)[number][1], text: string): Art =>
  collage(
    [plate, 0, -1, 102],
    [what, 0, 12, 70],
    [
      drawing(
        () =>
          rect(-41, -14, 82, 28, '#ffffff', 6, 'stroke="#e0a13a" stroke-width="2"') +
          written(text, -38, -12, 76, 24, '#c0392b'),
      ),
      0,
      -34,
    ],
  );
/**
 * How many entries at the head of FOODS are good. It equals the last index of BUILDS, one build
 * slimmer for each good bite.
 */
const GOOD = 5;
/** The good ones lie among the others. */
const ORDER = [6, 1, 9, 12, 4, 14, 10, 2, 7, 15, 3, 11, 8, 5, 13];
/**
 * Eight to a row, 87 apart: food 6, first in ORDER, lies at -305,-514, food 2, the eighth, at
 * 304,-514, and food 7 begins the lower row at -305,-614.
 */
const place = (food: number) => {
  // An id missing from ORDER would give -1 and so x -392, past the left edge of a view 750 wide,
  // so each food has to be listed.
  const i = ORDER.indexOf(food);
  return [-305 + (i % 8) * 87, i < 8 ? -514 : -614] as const;
};

/**
 * Things and steps are both built from FOODS, so food7 in the one is what step 7 takes. Good steps
 * get a tip that quotes the label, bad ones a trap that names the food. The win page has its own
 * figures, which is why the first bubble lists her beside mainRole, and the husband speaks there
 * from a third bubble, as him.
 */
export default propBoxScene({
  id: 25545,
  name: '健康餐别喂错',
  title: '明天跑马拉松，给她吃健康的',
  loses: { at: 1, seconds: 120 },
  levelType: '动脑',
  counts: true,
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-90, 95], who: ['her', 'mainRole'] },
    talk2: { at: [220, 80], who: 'nan', tail: 'right' },
    talk3: { at: [-110, 0], who: 'him' },
  },
  lines: {
    start: ['talk1', '明天跑马拉松，咋全是甜的炸的'],
    start2: ['talk2', '我那份别动，牌子上全是好话'],
    late: ['talk1', '天亮了，我还没吃完'],
    lose: ['talk1', '完了，明天跑不动了'],
    lose2: ['talk2', '那这些都归我了'],
    win: ['talk1', '跑完了，还顺便抱了个人'],
    win2: ['talk3', '你看牌子，我从来不骗人'],
  },
  vain: { nan: ['talk2', '她挑剩的归我，牌子写着呢'] },
  things: Object.fromEntries(
    FOODS.map(([, what], i) => [`food${i + 1}`, { what: labelled(what, LABELS[i]!), at: place(i + 1), size: 96 }]),
  ) as Record<`food${number}`, { readonly what: Art; readonly at: readonly [number, number]; readonly size: number }>,
  steps: FOODS.map(([name, , says], i) => ({
    id: i + 1,
    takes: `food${i + 1}`,
    says,
    acts: (i < GOOD ? ['joy', 'eat'] : ['shocked', 'eat']) as ['joy', 'eat'],
    ...(i < GOOD ? { tips: toGive(quoted(LABELS[i]!), '女孩') } : { trap: forbidden(`在跑步前碰${name}`) }),
  })),
  pages: {
    win: {
      park: picture(backdrop('park')),
      poles: picture(poles, { at: [-2, -70] }),
      line: picture('banner', { at: [0, 210], size: 420 }),
      finish: words('终点', { letters: 60, color: '#ffffff' }, { at: [0, 225] }),
      one: figure(chaser, { at: [-235, -290], scale: 0.36 }),
      two: figure(chaser, { at: [175, -350], scale: 0.42 }),
      her: figure(winner, { at: [-50, -445], scale: 0.92 }),
      him: figure(carried, { at: [-15, -365], scale: 0.66 }),
    },
  },
  room: { kitchen: picture(backdrop('kitchen')), counter: picture(counter, { at: [0, -665] }) },
  game: {
    nan: figure(husband, { at: [220, -445], scale: 0.88 }),
    mainRole: figure(runner, { at: [-100, -445], scale: 0.92 }),
  },
});
