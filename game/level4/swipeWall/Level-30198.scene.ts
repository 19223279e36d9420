// New Year's Eve for two, one from the snow and one from the south, and each misses home. Both have told
// their mothers that they are at the other one's. What the one can't stand does the other one good.

import { dot, group, path, rect, repeat } from '../../../art/draw.ts';
import { type Drawing, drawing, person } from '../../../art/index.ts';
import { bunting, lantern } from '../../../art/places/fittings.ts';
import { artOf, backdrop, collage, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

/** It hangs there in the evening, too. */
const garland = drawing(
  () => bunting(20) + lantern(70, 170, 0.9, 116) + lantern(680, 170, 0.9, 116),
  () => ({ x: 0, y: 0, width: 750, height: 280 }),
);
/** All that they get stays on their tables, or beside them. */
const lies = (icon: string | Drawing, dx: number, size = 70, dy = -198) =>
  ({ icon, at: 'feet', size, dx, dy, z: 94 }) as const;
/**
 * The pair at 58 is listed first, so the row of three is painted over it. At size 84, neighbours
 * 70 apart overlap by 14 and the heap has no gaps.
 */
const cabbages = collage(
  ['icon:leafy-green', -38, 58, 84],
  ['icon:leafy-green', 38, 58, 84],
  ['icon:leafy-green', -70, 0, 84],
  ['icon:leafy-green', 0, 0, 84],
  ['icon:leafy-green', 70, 0, 84],
);
/**
 * The two kinds are shifted to opposite corners, so the peanuts, painted last, leave part of the
 * seeds in view.
 */
const nuts = collage(['seeds', -26, 26, 100], ['icon:peanuts', 26, -14, 84]);
/**
 * The ice is 26 larger than the pear, which leaves a rim of about 13 on every side.
 */
const frozenPear = collage(['icon:ice', 0, 0, 110], ['icon:pear', 0, 0, 84]);
/**
 * The fire belongs in the dark opening, not in the middle of the whole stove. With its pipe and
 * feet the stove runs from y -44 to 124, so its middle is at 40, while the opening runs from 30 to
 * 88 with its middle at 59. The fire's offset of -20 makes up that difference, and moves with it
 * if the pipe gets longer.
 */
const ironStove = collage(
  [
    drawing(
      () =>
        rect(38, -44, 24, 60, '#5d6480', 4) +
        rect(0, 10, 100, 100, '#4b4a6b', 14) +
        rect(-6, 4, 112, 14, '#6f7288', 6) +
        rect(14, 30, 72, 58, '#2f2440', 8) +
        rect(10, 108, 12, 16, '#2f2440', 3) +
        rect(78, 108, 12, 16, '#2f2440', 3),
    ),
    0,
    0,
  ],
  ['icon:fire', 0, -20, 50],
);
/** Cut through lengthwise, with half a head on it. Its eye is still open. */
const sideOfPork = drawing(() =>
  group(
    'scale(1 1.4)',
    path('M12 62 L-14 48 Q-28 46 -28 58 L-24 68 L6 92 Z M150 96 L200 132 Q212 132 212 120 L190 84 Z', '#ff94a4') +
      path(
        'M2 72 Q8 10 84 4 H176 Q206 6 220 26 Q262 26 270 52 Q270 82 232 90 Q204 126 150 126 H66 Q6 124 2 72 Z',
        '#ffb3bd',
      ) +
      path('M22 72 Q28 28 88 22 H170 Q194 26 198 60 Q196 106 148 110 H70 Q24 108 22 72 Z', '#d9455a') +
      rect(62, 26, 128, 9, '#fff1e6', 4) +
      repeat(6, i => path(`M${76 + i * 19} 34 q-16 32 -4 62`, 'none', 'stroke="#fff1e6" stroke-width="7"')) +
      path('M212 30 Q214 -2 240 4 Q246 20 232 34 Z', '#ff94a4') +
      dot(238, 48, 6, '#3b3145') +
      path('M262 44 Q282 52 270 76 Q258 76 256 60 Z', '#ff94a4'),
  ),
);
/**
 * Each envelope is shifted by 30 both ways from the last, so all three can be counted. On the
 * table the stack is shown at 90 and the single one at 50, to make the gap between the two gifts
 * plain.
 */
const envelopes = collage(
  ['icon:red-envelope', -30, 30, 90],
  ['icon:red-envelope', 0, 0, 90],
  ['icon:red-envelope', 30, -30, 90],
);
/** The sign is torn through its middle. */
const half = (part: 'top' | 'bottom') => {
  // Both are functions: the box is asked for at once, and the picture not until the half is drawn.
  const { svg, box } = artOf('luckSign');
  // The box need not start at zero, so everything below is reckoned from `x` and `y`.
  const { x, y, width, height } = box();
  // With a box from y 0 and a height of 100, the top half starts at 0 and the bottom half at 50;
  // both are 50 high.
  const from = part === 'top' ? y : y + height / 2;
  // The id carries the part because both halves are on screen together in the end. With one shared
  // id, a browser could cut both pieces by the same rectangle.
  const torn = `<clipPath id="${part}Luck"><rect x="${x}" y="${from}" width="${width}" height="${height / 2}"/></clipPath>`;
  // The middle across and the middle down, from which the rim takes the four corners of its
  // diamond.
  const [middle, centre] = [x + width / 2, y + height / 2];
  /** Tells the red paper from their red jackets. */
  const rim = `<path d="M${middle} ${y} L${x + width} ${centre} L${middle} ${y + height} L${x} ${centre} Z" fill="none" stroke="#ffe9a8" stroke-width="${width / 14}"/>`;
  // The whole sign and its rim are drawn and then clipped, so the two pieces match along the tear.
  // The box covers just the visible half; with the full box, the piece would be scaled and placed
  // as though the cut-off part still took up room.
  const icon = drawing(
    () => `${torn}<g clip-path="url(#${part}Luck)">${svg()}${rim}</g>`,
    () => ({ x, y: from, width, height: height / 2 }),
  );
  // The same place and size as the whole sign has when one person gets it.
  return { icon, at: 'chest', size: 90 } as const;
};
/**
 * Its `z` of 92 is below the 94 that `lies` gives, so the food lies on the table and not behind
 * it.
 */
const TABLE = { icon: 'draw:table', at: 'feet', size: 270, dy: -10, z: 92 } as const;
/** Any wall can be torn in two, and then each has half of all. */
const HALVES = { both: ['一人一半', 'icon:handshake'], opening: 'split' } as const;
/**
 * Used in the opening views and in `people`, so the table comes along each time. Adding another
 * `slots` after the spread would replace this one whole, and the table would be gone.
 */
const north = { hair: 'short', wears: 'suit', color: 'red', slots: { zhuozi: TABLE } } as const;
/**
 * Built like his, with the same table, so one set of offsets in `lies` suits both of them.
 */
const south = { hair: 'buns', hairColor: 'black', wears: 'cardigan', color: 'red', slots: { zhuozi: TABLE } } as const;

/**
 * The man is first in `people`: in the first step `right` gives him the frozen pear and her the
 * tangerine. The first seven steps spread `HALVES`, so those walls can also be split; the last
 * writes its own `both`, with a different half for each person, and there it is the answer. What
 * they get stays, so the places differ: -95, 100, -35 and 35 on the table, -110, 0 and 100 beside
 * or before it. The two choices of a step share one place, as a person gets one of them.
 */
export default pairStoryScene({
  id: 30198,
  name: '小两口过大年',
  title: '一桌过出两家的年味',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: {
    at: [0, -150],
    width: 700,
    of: {
      jia0: picture(backdrop('livingRoom', 'festive')),
      a0: figure(person('man', { ...north, mood: 'joy' }), { at: [-150, -540], scale: 1.05 }),
      b0: figure(person('woman', { ...south, mood: 'joy' }), { at: [150, -540], scale: 1.05 }),
    },
  },
  calls: '雪地长大的他',
  secondFirst: true,
  endsHere: ['lost'],
  size: 1.05,
  people: [
    person('man', {
      ...north,
      acts: {
        animation: { motion: 'idle', mood: 'happy' },
        wrong: { motion: 'shake', mood: 'sick' },
        at_won: { motion: 'idle', mood: 'joy' },
        at_won_2: { motion: 'still', mood: 'shocked' },
        at_won_3: { motion: 'still', mood: 'worried' },
        at_lost: { motion: 'still', mood: 'angry' },
      },
    }),
    person('woman', {
      ...south,
      acts: {
        animation: { motion: 'idle', mood: 'happy' },
        wrong: { motion: 'shake', mood: 'sick' },
        at_won: { motion: 'idle', mood: 'joy' },
        at_won_2: { motion: 'still', mood: 'shocked' },
        at_lost: { motion: 'still', mood: 'angry' },
      },
    }),
  ],
  bubbles: {
    talk1: { at: [-170, 20], who: ['a1', 'nv1'] },
    talk2: { at: [170, 20], who: ['b1', 'nv2'], tail: 'right' },
    xu_talk: { at: [-75, -25], who: 'end1' },
    ma_talk: { at: [-200, 120], voice: 'oldWoman', who: 'ma' },
    ma2_talk: { at: [200, 120], tail: 'right', voice: 'woman', who: 'ma2' },
  },
  lines: {
    begin: ['talk1', '我家那边，过年得先铲雪'],
    begin_2: ['talk2', '我家那边，过年得先开窗'],
    start: ['talk1', '今年谁家也不回，就咱俩'],
    start2: ['talk2', '那这桌年货，咱俩分着过'],
    '28_1': ['talk1', '一半归我，按北方过'],
    '28_2': ['talk2', '一半归我，按南方过'],
    won: ['ma_talk', '亲家，我儿子在您家没添乱吧'],
    won_2: ['ma2_talk', '啊，他俩不是都在您家吗'],
    won_3: ['xu_talk', '嘘，快关灯'],
    lost: ['talk1', '这年过得，像进错了家门'],
    lost_2: ['talk2', '要不咱俩各回各家吧'],
  },
  steps: [
    {
      asks: '饭前先吃个果子',
      ...HALVES,
      left: ['小金橘', 'icon:tangerine', lies('tangerine', -95, 60)],
      right: ['冻梨', frozenPear, lies(frozenPear, -95, 60)],
      first: 'right',
      says: ['咬一口，牙先回老家了', '橘就是吉，我舍不得吃'],
      wrong: ['这橘子太暖和，没有年味', '这是梨还是石头，我赔你牙吗'],
    },
    {
      asks: '红包来了，他家孩子多',
      ...HALVES,
      left: ['一个小红包', 'icon:red-envelope', lies('red-envelope', 100, 50)],
      right: ['一大沓红包', envelopes, lies(envelopes, 100, 90)],
      first: 'right',
      says: ['我侄子多，这沓正好一人一个', '就一个，图个开心'],
      wrong: ['一个红包，二十八个人分', '这么多，我上哪儿找孩子去'],
    },
    {
      asks: '年夜饭，头一道上什么',
      ...HALVES,
      left: ['饺子', 'dumplings', lies('draw:dumplings', -35, 80)],
      right: ['烧鸡', 'roastChicken', lies('draw:roastChicken', -35, 80)],
      first: 'left',
      says: ['里头包了硬币，谁吃到谁洗碗', '没有鸡，年不让进门'],
      wrong: ['鸡好吃，我问一下饺子呢', '饺子里面怎么没有鸡'],
    },
    {
      asks: '年货堆哪儿，先看堆什么',
      ...HALVES,
      left: ['瓜子花生', nuts, lies(nuts, -110, 100, 0)],
      right: ['一车大白菜', cabbages, lies(cabbages, -110, 120, 0)],
      first: 'right',
      says: ['这一堆，心里踏实到四月', '磕着磕着，一年就没了'],
      wrong: ['花生当不了被子，也腌不了', '这堆白菜，你让我睡哪儿'],
    },
    {
      asks: '吃饱了，她一听洗牌就坐不住',
      ...HALVES,
      left: ['看晚会', 'television', lies('draw:television', 35, 80)],
      right: ['打扑克', 'icon:joker', lies('joker', 35, 60)],
      first: 'left',
      says: ['第三个小品，我先睡为敬', '坐下就是初三了'],
      wrong: ['我一洗牌，就想包饺子', '电视声音小点，我在数牌'],
    },
    {
      asks: '他屋里从小有暖气，她屋里没有',
      ...HALVES,
      left: ['烤火炉', ironStove, lies(ironStove, 0, 110, 10)],
      right: ['大蒲扇', 'palmFan', lies('draw:palmFan', 0, 100, 10)],
      first: 'right',
      says: ['暖气太足，饺子都得扇着吃', '脚一烤，广场舞都会了'],
      wrong: ['再烤我就成腊肉了', '你扇我，不如直接扔我进雪里'],
    },
    {
      asks: '老家寄来的肉，一人一份',
      ...HALVES,
      left: ['腊肉', 'icon:bacon', lies('bacon', 100, 80, 0)],
      right: ['半扇大猪', sideOfPork, lies(sideOfPork, 100, 150, 0)],
      first: 'right',
      says: ['我二叔扛着它坐了一天火车', '咸成这样，全楼都来借盐'],
      wrong: ['就这么一条，不够塞门缝', '它还看着我，我下不去嘴'],
    },
    {
      asks: '福字只有一张，给谁都不行，这板子怎么空空响',
      left: ['一碗浆糊', 'icon:bowl-with-spoon'],
      right: ['一张福字', 'luckSign', { icon: 'draw:luckSign', at: 'chest', size: 90 }],
      both: ['一人一半', 'icon:handshake', { first: { shows: half('top') }, second: { shows: half('bottom') } }],
      opening: 'split',
      tip: '双击牌子，再|左滑中间的接缝',
      first: 'both',
      says: ['一半归我，按北方过', '一半归我，按南方过'],
      wrong: ['我妈说了，得听我妈的', '我妈也说了，也得听我妈的'],
    },
  ],
  map1: {
    jia1: picture(backdrop('hallway', 'festive')),
    a1: figure(person('man', { ...north, acts: { at_begin: { motion: 'talk', mood: 'happy' } } }), {
      at: [-150, -540],
      scale: 1.05,
    }),
    b1: figure(person('woman', { ...south, acts: { at_begin_2: { motion: 'talk', mood: 'happy' } } }), {
      at: [150, -540],
      scale: 1.05,
    }),
  },
  map2: { jia: picture(backdrop('livingRoom', 'festive')) },
  map3: {
    jia2: picture(backdrop('livingRoom', 'evening')),
    gua: picture(garland, { at: [0, 527], size: [750, 280] }),
    ma: picture(portrait(person('oldWoman', { mood: 'happy' }), '#f6dfa8'), { at: [-215, 5], size: 200 }),
    ma2: picture(portrait(person('mother', { hair: 'bun', mood: 'shocked' }), '#cfe3f5'), { at: [215, 5], size: 200 }),
  },
  ends: [
    { at: [-100, -600], scale: 1 },
    { at: [100, -600], scale: 1 },
  ],
});
