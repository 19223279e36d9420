// A cup of milk tea costs eighteen yuan. A grandmother makes one herself: with a cow, a monkey, and the pearls from her neck.

import { dot, heart, line, oval, path, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  collage,
  component,
  figure,
  group,
  picture,
  touched,
} from '../../../workshop/kit/index.ts';
import { LEFT, RIGHT, toolJobScene } from './toolJob.scene.ts';

/**
 * Lets a picture start unseen by writing { hidden } alone. Scenes 2 to 5 start so, and so do the
 * pictures called after_… and while_…; those called before_… start in view.
 */
const hidden = true;
/**
 * The floor line of all five scenes. What stands on something is given as a height above it: the
 * pot at GROUND + 88, as the cooker is 88 high, and the bowl and the cup at GROUND + 108 on a
 * table of 110. Things to be carried that lie on the floor stand at GROUND + 8.
 */
const GROUND = -345;
/** Where something is made in each scene. */
const MIDDLE = 20;

// ---- things ----------------------------------------------------------------------------------------

const pearl = (x: number, y: number, r = 11) =>
  dot(x, y, r + 2, '#c9a0bd') + dot(x, y, r, '#f8eef5') + dot(x - r / 3, y - r / 3, r / 3, '#ffffff');
/** Off its string. */
const bead = (x: number, y: number) => pearl(x, y, 13) + dot(x + 2, y + 3, 4, '#8a5a78');
/** As it hangs around her neck until it is cooked. */
const pearls = drawing(
  () =>
    [...Array(11)]
      .map((_, i) => (i / 10) * Math.PI)
      .map(turn => pearl(Math.cos(turn) * 66, Math.sin(turn) * 58 - 40))
      .join('') + heart(0, 40, 19, '#f23d55'),
);
/**
 * The pearls come first and the bowl over them, so that the lower row, at -58, is half hidden
 * behind the rim at -56. The upper three lie over the gaps of the lower four. They are drawn as
 * whole pearls; the holes show when they have sunk in the cup, and it is there that the boy
 * complains about them.
 */
const bowl = drawing(
  () =>
    [-34, -12, 10, 32].map(x => pearl(x, -58, 14)).join('') +
    [-24, 0, 22].map(x => pearl(x, -72, 14)).join('') +
    path('M-62 -56H62Q54 0 22 0H-22Q-54 0 -62 -56Z', '#5f93ba'),
);

/** Sweet dumplings are larger than pearls, and don't shine. */
const dumplings = drawing(
  () =>
    [-38, 0, 38].map(x => dot(x, -60, 25, '#d9cdb8') + dot(x, -61, 22, '#fffaf0')).join('') +
    dot(-19, -84, 25, '#d9cdb8') +
    dot(-19, -85, 22, '#fffaf0') +
    dot(21, -84, 25, '#d9cdb8') +
    dot(21, -85, 22, '#fffaf0') +
    path('M-68 -56H68Q58 0 24 0H-24Q-58 0 -68 -56Z', '#d9534a'),
);

/**
 * White on a slightly larger oval in another colour, which is left as a rim: 3 at the sides, and
 * because the white sits 1 higher, 2 above and 4 below. Without the rim, white milk or sugar would
 * be lost on a light ground.
 */
const heap = (wide: number, colour: string) =>
  drawing(() => oval(0, 0, wide + 3, 15, colour) + oval(0, -1, wide, 12, '#ffffff'));
/**
 * The bucket is given a size, the heap isn't, as its width of 40 is already in its drawing. The
 * milk is wanted in step 15, but can be brought to the cow in the first scene too, who has an
 * answer of her own to it.
 */
const milk = collage(['icon:bucket', 0, 0, 100], [heap(40, '#a9c0da'), 0, 40]);
/**
 * The same heap at half the width, moved to the side to lie in the bowl of the spoon and not in
 * its middle. Its rim is greyer than that of the milk, to stand out from the spoon.
 */
const sugar = collage(['icon:spoon', 0, 0, 100], [heap(20, '#b4b8cc'), -26, 30]);

/** A pot of glass on its cooker, which shows what is in it. */
const cooker = (lit: boolean) =>
  drawing(
    () =>
      rect(-150, -76, 300, 76, '#e9eef5', 16) +
      rect(-150, -22, 300, 22, '#c4cede', 10) +
      rect(-104, -88, 208, 16, lit ? '#ff6a4a' : '#4a3558', 8) +
      dot(0, -40, 24, lit ? '#ff6a4a' : '#8d9db8') +
      rect(-4, -60, 8, 22, '#ffffff', 4),
  );
/**
 * One shape for all that is cooked, so that a new stage is a new colour laid over the old: light
 * blue for water, brown for tea, red-brown once sugar is in. It is 106 wide to each side where the
 * pot has 118, and stands 4 higher than the pot, so it stays inside the glass.
 */
const inPot = (colour: string) => drawing(() => path('M-106 -104H106V-40Q106 0 66 0H-66Q-106 0 -106 -40Z', colour));
/**
 * The glass is a white at 0.38, so what is inside shows through; for that the scenes must put the
 * pot after its contents. The outline is an open path, from the left rim down and around to the
 * right rim, which leaves the top without a line. The light stripe comes last, to lie on the
 * glass.
 */
const pot = drawing(
  () =>
    rect(-146, -110, 40, 20, '#8d9db8', 10) +
    rect(106, -110, 40, 20, '#8d9db8', 10) +
    path('M-118 -168H118V-40Q118 8 70 8H-70Q-118 8 -118 -40Z', '#ffffff', 'opacity=".38"') +
    path(
      'M-118 -168V-40Q-118 8 -70 8H70Q118 8 118 -40V-168',
      'none',
      'stroke="#a9c0da" stroke-width="9" stroke-linecap="round"',
    ) +
    rect(-92, -140, 12, 90, '#ffffff', 6, 'opacity=".8"'),
);
/**
 * Nine leaves, as many as the grandmother counts in step 6, so the number and her line belong
 * together. The rotation has no centre of its own and therefore turns each leaf around the zero
 * point of the drawing: it is tilted and also moved. The last one is set at x = -4, y = -76, and
 * after 42 degrees lies near x = 48, y = -59. Changing an angle thus changes the place too.
 */
const leaves = drawing(() =>
  [...Array(9)]
    .map((_, i) =>
      oval(-76 + ((i * 47) % 152), -24 - ((i * 29) % 60), 15, 6, '#3f7d3a', `transform="rotate(${i * 9 - 30})"`),
    )
    .join(''),
);
/**
 * The zero point is in the head of the spoon, and the handle leans to the right from there. The
 * handle is drawn first, so that its end disappears under the head. Scene 4 has it twice at the
 * same place, once to be swiped and once for after the stirring, so that it doesn't jump. Both are
 * within before_13, and go when the lid comes.
 */
const stirrer = drawing(
  () => line('0,0 34,-190', '#8d8f98', 15) + oval(0, 0, 24, 32, '#8d8f98') + oval(0, 0, 15, 22, '#6d6f7a'),
);
/**
 * The handle comes first and the rim last, so that both joints are covered. The bars draw together
 * towards the bottom as the basket does: the outer ones run from 36 to 36 * 0.7 = 25.2, the inner
 * ones from 12 to 8.4. It isn't there to be taken until the tea is in the pot.
 */
const strainer = drawing(
  () =>
    line('56,-16 160,-60', '#6b7890', 14) +
    path('M-60 -20H60Q52 44 0 44Q-52 44 -60 -20Z', '#d5dde8') +
    [-36, -12, 12, 36].map(x => line(`${x},-14 ${x * 0.7},32`, '#8d9db8', 4)).join('') +
    rect(-66, -30, 132, 14, '#6b7890', 7),
);

/**
 * A cup 200 high, 54 to each side at the bottom and 74 at the top. So each side goes out by 20 /
 * 200, or 1 for each 10 of height. Whatever is filled in counts on this slope.
 */
const CUP = 'M-74 -200H74L54 0H-54Z';
/**
 * Follows the walls of the cup up to the given height: tea at 120 is 54 + 12 = 66 wide to each
 * side at the top, and with milk at 170 it is 71. The cup of the boy has the same 71 and -170
 * written out by hand, so a cup of another shape needs changes in both places.
 */
const inCup = (colour: string, high: number) =>
  drawing(() => path(`M${-54 - high / 10} ${-high}H${54 + high / 10}L54 0H-54Z`, colour));
/**
 * The fill is faint, so that drink, pearls and straw show through; in scene 5 the cup is placed
 * after them for that reason. The closed line alone would cut the top off flat, so a wider rim, 84
 * to each side, is laid over it. The boy's cup uses the same line, but has neither fill nor rim.
 */
const cup = drawing(
  () =>
    path(CUP, '#ffffff', 'opacity=".35"') +
    path(CUP, 'none', 'stroke="#a9c0da" stroke-width="8" stroke-linejoin="round"') +
    rect(-84, -212, 168, 18, '#c3d6ea', 9),
);
/**
 * Seven beads, three over the gaps of four. With its edge a bead reaches 15 from its middle, so
 * the lowest end at -16 + 15 = -1, just above the bottom, and the outermost at 36 + 15 = 51,
 * within the 54 of the cup. The boy's cup repeats these places. They are a picture of their own,
 * because pearls and milk may go in in either order.
 */
const sunk = drawing(
  () => [-36, -12, 12, 36].map(x => bead(x, -16)).join('') + [-24, 0, 24].map(x => bead(x, -38)).join(''),
);

/** On milk that was shaken. */
const froth = [-50, -28, -4, 20, 46].map((x, i) => dot(x, -170 - (i % 2) * 5, 14, '#fff6ea')).join('');

/** As the boy gets it. */
const served = drawing(
  () =>
    path('M-71 -170H71L54 0H-54Z', '#c99468') +
    froth +
    [-36, -12, 12, 36].map(x => bead(x, -16)).join('') +
    [-24, 0, 24].map(x => bead(x, -38)).join('') +
    path(CUP, 'none', 'stroke="#a9c0da" stroke-width="8" stroke-linejoin="round"') +
    line('20,-60 44,-260', '#ff8fa3', 20) +
    ['25,-100 26,-108', '30,-140 31,-148', '35,-180 36,-188'].map(ring => line(ring, '#ffffff', 20)).join(''),
);

/**
 * Three hedges from back to front, each 52 lower, 30 further right and lighter than the one
 * behind. The bushes are 156 wide but 110 apart, so no gap is left between them. Later rows are
 * painted over earlier ones. A fourth row would need a fourth colour: the exclamation mark keeps
 * the type checker from asking for it.
 */
const teaBush = drawing(() =>
  [0, 1, 2]
    .map(row =>
      [...Array(7)]
        .map((_, i) => oval(-330 + i * 110 + row * 30, row * 52, 78, 46, ['#4f9a55', '#5fae5f', '#74c06a'][row]!))
        .join(''),
    )
    .join(''),
);

// ---- who is there ----------------------------------------------------------------------------------

const grandma = person('oldWoman', {
  mood: 'happy',
  slots: { before_scene4: { icon: pearls, at: 'neck', size: 120, dy: -24 } },
  acts: { while_each: { motion: 'nod', mood: 'joy' }, at_win2: { motion: 'handsOnHips', mood: 'smug' } },
});
/**
 * The acts are called by steps and by lines: at_no_14 goes with the line about missing pearls,
 * at_no_15 with the one about missing milk. His tea is hidden and has to be named in shows; that
 * is done for win and win3, the two lines at the end which he says himself.
 */
const boy = person('boy', {
  mood: 'happy',
  slots: { tea: { icon: served, at: 'handLeft', size: 170, hidden } },
  acts: {
    at_no_14: { motion: 'cry', mood: 'cry' },
    at_no_15: { motion: 'cry', mood: 'cry' },
    at_16: { motion: 'clap', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked', shows: ['tea'] },
    at_win3: { motion: 'still', mood: 'smug', shows: ['tea'] },
  },
});
/**
 * The flowers in her hand are a second bouquet. The one the player drags is a thing of scene 1
 * with the same name, while this one is hidden until the act of step 1 shows it.
 */
const cow = animal('cow', {
  mood: 'sad',
  slots: { flowers: { icon: 'icon:bouquet', at: 'handLeft', size: 120, grip: [0.5, 0.66], hidden } },
  acts: {
    at_1: { motion: 'happy', mood: 'love', shows: ['flowers'] },
    at_2: { motion: 'shake', mood: 'dizzy' },
  },
});
/**
 * The certificate is tied to the step by the name of its slot, after_3, and not by shows as the
 * cow's flowers are. So the act of step 3 gives the motion and the mood alone.
 */
const monkey = animal('monkey', {
  mood: 'sad',
  slots: { after_3: { icon: 'draw:certificate', at: 'handLeft', size: 100, grip: [0.9, 0.9], hidden } },
  acts: { at_3: { motion: 'happy', mood: 'love' } },
});

/**
 * Each scene is a chapter, and after holds the order within it: a step without it, like 4 or 8,
 * can open its chapter. Chapter 5 is looser: bowl and milk don't wait for each other, and the
 * straw can be put in too early, which loses the game. The necklace changes hands by name: grandma
 * wears it as before_scene4, then a loose one hangs at her x, -275, to be dragged, and after_10
 * lies in the pot. Two pots are drawn, so the tea of scene 3 and the water of scene 4 don't touch
 * each other.
 */
export default toolJobScene({
  id: 31771,
  sounds: { once_2: { sound: 'cow' }, once_5: { sound: 'fire' }, once_8: { sound: 'fire' } },
  name: '奶茶太贵自己做',
  title: '做一杯珍珠奶茶',
  set: { swipeReach: 30 },
  loses: { at: 15, back: 'mistake' },
  levelType: '搞笑',
  warns: true,
  counts: '剩余错误次数:',
  view: { at: [0, -120], width: 740 },
  bubbles: {
    talk1: { at: [-275, 10], who: 'grandma' },
    kid_talk: { at: [270, -60], who: 'boy', tail: 'right' },
    cow_talk: { at: [MIDDLE, 95], voice: 'woman' },
    monkey_talk: { at: [MIDDLE, 95], voice: 'man' },
  },
  lines: {
    start: ['talk1', '孙子要喝奶茶，十八一杯'],
    start2: ['talk1', '抢钱呀，我自己做'],
    begin: ['cow_talk', '挤了我十年，今天啥日子都忘了'],
    scene2: ['monkey_talk', '采了十年茶，洞里墙上还空着'],
    scene3: ['talk1', '茶叶有了，锅比我嗓子还干'],
    scene4: ['kid_talk', '奶奶，珍珠呢'],
    scene4_2: ['talk1', '急啥，四十年没离过身，先开火'],
    scene5: ['talk1', '珍珠奶茶四个字，才有一个'],
    no_1: ['cow_talk', '十周年，就没点好看的'],
    no_2: ['talk1', '奶还在牛肚子里，按住摇一摇'],
    no_3: ['monkey_talk', '忙啥，墙上还空着呢'],
    no_4: ['talk1', '锅还干着，拿口水煮呀'],
    no_5: ['talk1', '水还凉着，能养鱼'],
    no_6: ['talk1', '这叫白开水，五毛一杯'],
    no_7: ['talk1', '喝一口，得嚼三口'],
    no_8: ['talk1', '这锅还没开火'],
    no_9: ['talk1', '先放糖，珍珠爱吃甜的'],
    no_10: ['kid_talk', '奶奶，珍珠还没下锅'],
    no_11: ['talk1', '快搅搅勺子，要粘锅了'],
    no_12: ['talk1', '烫得直跳，软塌塌的'],
    no_13: ['talk1', '热气全跑了，珍珠长不大'],
    no_14: ['kid_talk', '珍珠奶茶，珍珠呢'],
    no_15: ['kid_talk', '奶奶，奶呢，这就是茶'],
    win: ['kid_talk', '奶奶，这珍珠有洞，我可不喝'],
    win2: ['talk1', '三千块的项链，当然有洞'],
    win3: ['kid_talk', '那十八一杯的，真便宜'],
  },
  vain: {
    after_1: { cowArea: { milk: 'no_2', else: 'no_2' } },
    cowArea: {
      hay: ['cow_talk', '十周年，你送我草'],
      milk: ['cow_talk', '大喜日子，又是拎着桶来的'],
      cloth: ['cow_talk', '我是奶牛，斗牛得加钱'],
      brought: ['cow_talk', '我又不是小推车，别乱放'],
      else: 'no_1',
    },
    monkeyArea: {
      banana: ['monkey_talk', '吃完墙上还是空的'],
      money: ['talk1', '钱不行，钱是我的'],
      brought: ['monkey_talk', '这个挂不到墙上'],
    },
    pearlPot: {
      dumplings: ['kid_talk', '这是汤圆，一咬一包芝麻'],
      else: ['talk1', '这个先不动，省着点'],
    },
    before_4: { cold: 'no_4' },
    grandma: ['talk1', '别管我，我啥也不缺'],
    boy: ['kid_talk', '我就等着喝'],
    brought: ['talk1', '这个先不动，省着点'],
  },
  tools: {
    kettle: ['kettle', '一壶水'],
    tea: ['teaTin', '茶叶'],
    sugar: [sugar, '一勺糖'],
    ice: ['icon:ice', '冰块'],
    lid: ['lid', '锅盖'],
    milk: [milk, '牛奶'],
    straw: ['straw', '吸管'],
  },
  places: { teaPot: '锅里', pearlPot: '锅里', cup: '杯里' },
  page0: {
    place: picture(backdrop('livingRoom')),
    after_win: group({ dusk: picture(backdrop('livingRoom', 'evening')) }, { hidden }),
    grandma: figure(grandma, LEFT),
    boy: figure(boy, RIGHT),
  },
  steps: [
    {
      id: 1,
      takes: 'flowers',
      onto: 'cowArea',
      tips: '拖动花给奶牛',
      says: [
        ['cow_talk', '真好看，也真好吃'],
        ['talk1', '奶都沉底了，按住它摇一摇'],
      ],
    },
    { id: 2, of: 'holdCow', by: 'hold', after: 1, tips: '长按奶牛', says: ['cow_talk', '奶昔好了，我也晕了'] },
    {
      id: 3,
      takes: 'award',
      onto: 'monkeyArea',
      chapter: 2,
      tips: '拖动奖状给猴子',
      says: [
        ['monkey_talk', '劳动模范，我能再采十年'],
        ['talk1', '一张纸，换了一年的茶'],
      ],
    },
    { id: 4, takes: 'kettle', onto: 'teaPot', works: 'pour', chapter: 3, says: ['talk1', '淘过米的水，自带米香'] },
    {
      id: 5,
      of: 'switch5',
      by: 'tap',
      after: 4,
      chapter: 3,
      tips: '点击炉子开关',
      says: ['talk1', '电表转得比我孙子还快'],
    },
    {
      id: 6,
      takes: 'tea',
      onto: 'teaPot',
      works: 'shake',
      after: 5,
      chapter: 3,
      says: ['talk1', '九片够了，再多就是浪费'],
    },
    {
      id: 7,
      takes: 'strainer',
      onto: 'teaPot',
      works: 'dab',
      after: 6,
      chapter: 3,
      tips: '拖动漏勺到锅里',
      says: ['talk1', '捞出来晒晒，明年接着泡'],
    },
    { id: 8, of: 'switch8', by: 'tap', chapter: 4, tips: '点击炉子开关', says: ['talk1', '开两回火，心疼两回'] },
    {
      id: 9,
      takes: 'sugar',
      onto: 'pearlPot',
      works: 'shake',
      after: 8,
      chapter: 4,
      says: [
        ['talk1', '糖是吃席带回来的，多放'],
        ['kid_talk', '糖有了，珍珠在哪儿'],
      ],
    },
    {
      id: 10,
      takes: 'pearls',
      onto: 'pearlPot',
      after: 9,
      chapter: 4,
      tips: '拖动奶奶的项链到锅里',
      says: ['talk1', '要珍珠，奶奶戴了四十年'],
    },
    {
      id: 11,
      of: 'stirrer',
      by: 'left',
      after: 10,
      chapter: 4,
      tips: '左滑搅动勺子',
      says: ['talk1', '搅匀点，一颗两百呢'],
    },
    {
      id: 12,
      takes: 'ice',
      onto: 'pearlPot',
      works: 'shake',
      after: 11,
      chapter: 4,
      says: ['talk1', '冰一冰，更弹牙'],
    },
    {
      id: 13,
      takes: 'lid',
      onto: 'pearlPot',
      tips: '拖动锅盖到锅上',
      after: 12,
      chapter: 4,
      says: ['talk1', '再焖一会儿，珍珠也得长大'],
    },
    {
      id: 14,
      takes: 'bowl',
      onto: 'cup',
      works: 'pour',
      chapter: 5,
      tips: '拖动一碗珍珠到杯里',
      says: ['talk1', '一颗，两颗，一共三千块'],
    },
    { id: 15, takes: 'milk', onto: 'cup', works: 'pour', chapter: 5, says: ['talk1', '摇过的奶，自带奶泡'] },
    {
      id: 16,
      takes: 'straw',
      onto: 'cup',
      unless: [14, 15],
      chapter: 5,
      tips: '拖动吸管到杯里',
      says: ['kid_talk', '吸管插好，开喝咯'],
    },
  ],
  game: {
    scene1: group({
      village: picture(backdrop('village')),
      cow: figure(cow, { at: [MIDDLE, GROUND], scale: 1.3 }),
      while_1: picture('hearts', {
        at: [MIDDLE + 110, 40],
        size: 130,
        hidden,
        has: [component('NodeAnimation', { motion: 'float' })],
      }),
      while_2: picture('dizzy', { at: [MIDDLE, 75], size: 190, hidden }),
      after_2: picture('icon:bucket', { stands: [MIDDLE + 90, GROUND], size: 110, hidden }),
      cowArea: area([230, 420], { at: [MIDDLE, -140] }),
      after_1b: group({ holdCow: touched([230, 420], { at: [MIDDLE, -140] }) }, { hidden }),
      hay: carried('grass', { stands: [-125, GROUND + 8], size: 100 }),
      flowers: carried('icon:bouquet', { stands: [205, GROUND + 8], size: 110 }),
      cloth: carried(drawProp('cloak', { color: 'red' }), { stands: [315, GROUND + 8], size: 92 }),
    }),
    scene2: group(
      {
        hills: picture(backdrop('cliff')),
        bushes: picture(teaBush, { at: [0, -250] }),
        monkey: figure(monkey, { at: [MIDDLE, GROUND], scale: 1.3 }),
        while_3: picture('hearts', {
          at: [MIDDLE + 110, 40],
          size: 130,
          hidden,
          has: [component('NodeAnimation', { motion: 'float' })],
        }),
        monkeyArea: area([230, 420], { at: [MIDDLE, -140] }),
        banana: carried('icon:banana', { stands: [175, GROUND + 8], size: 84 }),
        award: carried('certificate', { stands: [315, GROUND + 8], size: 104 }),
        money: carried('banknotes', { stands: [-125, GROUND + 8], size: 100, reach: [104, 90] }),
      },
      { hidden },
    ),
    scene3: group(
      {
        kitchen: picture(backdrop('kitchen')),
        cold: picture(cooker(false), { stands: [MIDDLE, GROUND] }),
        after_5: picture(cooker(true), { stands: [MIDDLE, GROUND], hidden }),
        after_4: picture(inPot('#bfe3f7'), { stands: [MIDDLE, GROUND + 92], hidden }),
        after_6: group(
          {
            brew: picture(inPot('#a9692f'), { stands: [MIDDLE, GROUND + 92] }),
            before_7: picture(leaves, { at: [MIDDLE, GROUND + 140] }),
          },
          { hidden },
        ),
        pot3: picture(pot, { stands: [MIDDLE, GROUND + 88] }),
        after_5b: picture('steam', { at: [MIDDLE, 10], size: 130, hidden }),
        teaPot: area([290, 300], { at: [MIDDLE, GROUND + 160] }),
        after_4b: group({ switch5: touched([150, 76], { at: [MIDDLE, GROUND + 38] }) }, { hidden }),
        after_6b: group({ strainer: carried(strainer, { at: [280, GROUND + 56], size: 176 }) }, { hidden }),
      },
      { hidden },
    ),
    scene4: group(
      {
        kitchen4: picture(backdrop('kitchen', 'evening')),
        cold4: picture(cooker(false), { stands: [MIDDLE, GROUND] }),
        after_8: picture(cooker(true), { stands: [MIDDLE, GROUND], hidden }),
        water4: picture(inPot('#bfe3f7'), { stands: [MIDDLE, GROUND + 92] }),
        after_9: picture(inPot('#a8623a'), { stands: [MIDDLE, GROUND + 92], hidden }),
        after_10: picture(pearls, { at: [MIDDLE, GROUND + 138], size: 150, hidden }),
        from10to12: picture('bubbles', { at: [MIDDLE, GROUND + 190], size: 190, hidden }),
        after_12: picture('icon:ice', { at: [MIDDLE + 50, GROUND + 180], size: 60, hidden }),
        pot4: picture(pot, { stands: [MIDDLE, GROUND + 88] }),
        after_13: group(
          {
            cover: picture('lid', { stands: [MIDDLE, GROUND + 250], size: 250 }),
            foam: picture('bubbles', { at: [MIDDLE, GROUND + 190], size: 190 }),
          },
          { hidden },
        ),
        after_8b: picture('steam', { at: [MIDDLE, 60], size: 130, hidden }),
        pearlPot: area([290, 300], { at: [MIDDLE, GROUND + 160] }),
        before_13: group({
          after_11: picture(stirrer, { at: [MIDDLE + 40, GROUND + 250], hidden }),
          after_9b: group(
            { stirrer: picture(stirrer, { at: [MIDDLE + 40, GROUND + 250] }, { click: area([0, 0]) }) },
            { hidden },
          ),
        }),
        dumplings: carried(dumplings, { stands: [-128, GROUND + 8], size: 92 }),
        switch8: touched([150, 76], { at: [MIDDLE, GROUND + 38] }),
      },
      { hidden },
    ),
    scene5: group(
      {
        home: picture(backdrop('livingRoom', 'evening')),
        table: picture('table', { stands: [MIDDLE, GROUND], size: [420, 110] }),
        before_15: picture(inCup('#a9692f', 120), { stands: [MIDDLE, GROUND + 112] }),
        after_15: picture(
          drawing(() => inCup('#c99468', 170).svg() + froth),
          { stands: [MIDDLE, GROUND + 112], hidden },
        ),
        after_14: picture(sunk, { stands: [MIDDLE, GROUND + 114], hidden }),
        after_16: picture('straw', { stands: [MIDDLE + 24, GROUND + 122], size: 155, hidden }),
        glass: picture(cup, { stands: [MIDDLE, GROUND + 108] }),
        cup: area([170, 380], { at: [MIDDLE, GROUND + 210] }),
        bowl: carried(bowl, { stands: [-122, GROUND + 108] }),
      },
      { hidden },
    ),
    grandma: figure(grandma, { at: [-275, GROUND], scale: 0.9 }),
    after_scene4: group(
      {
        boy: figure(boy, { at: [270, GROUND], scale: 0.85 }),
        pearls: carried(pearls, { at: [-275, -112], size: 108 }),
      },
      { hidden },
    ),
  },
});
