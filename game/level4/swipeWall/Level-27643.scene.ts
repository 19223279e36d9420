// She has wanted a new house for forty years, and he builds it with his grandson, who would rather
// have one to eat. She moves in alone: he snores. A house grows by what the walls bring, good or not.

import { dot, line, oval, path, rect, repeat, type Svg } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';
import { corrected } from '../../stagecraft/tipWords.ts';

/**
 * Shared by the posts of 5_2, the beams of 6_2 and the boards of 9_2, so all the wood in the house
 * matches.
 */
const WOOD = '#9a6242';
/**
 * `as const` makes this a pair and not a list of numbers of unknown length.
 */
const at = (x: number, y: number) => [x, y] as const;
/**
 * Five upright rods at x 70, 150, 230, 310 and 390, each from y 312 up to 112 in two halves.
 * `bent` moves the control point of the lower half sideways, and the `t` mirrors it for the upper
 * one. With 0 the rod is a straight steel bar, with 34 it bows right and then left, like fried
 * dough.
 */
const rods = (color: string, width: number, bent = 0) =>
  repeat(5, i =>
    path(`M${70 + i * 80} 312 q${bent} -50 0 -100 t0 -100`, 'none', `stroke="${color}" stroke-width="${width}"`),
  );
/**
 * The same trick lying down: four lines at y 150, 195, 240 and 285, from x 56 to 404. A `bent` of
 * 44 makes the left half sag and the right half rise, for the noodles; without it the wire is
 * taut.
 */
const rows = (color: string, width: number, bent = 0) =>
  repeat(4, i =>
    path(`M56 ${150 + i * 45} q87 ${bent} 174 0 t174 0`, 'none', `stroke="${color}" stroke-width="${width}"`),
  );
/**
 * Three posts at x 48, 222 and 396 and two bars across them. The bars come last, so they lie over
 * the posts. Only the colour tells sugar cane from wood.
 */
const frame = (color: string) =>
  repeat(3, i => rect(48 + i * 174, 112, 18, 206, color, 4)) +
  rect(40, 106, 380, 18, color, 4) +
  rect(40, 206, 380, 14, color, 4);
/**
 * Draws bricks or, when `dots` is given, biscuits: the third colour replaces the upright joints
 * with a crumb in the middle of each place. The lying joints are 40 apart, at y 158, 198, 238 and
 * 278.
 */
const blocks = (color: string, joint: string, dots?: string) =>
  rect(40, 118, 380, 202, color, 4) +
  repeat(4, i => line([at(40, 158 + i * 40), at(420, 158 + i * 40)], joint, 5)) +
  repeat(20, i => {
    // Five marks to a row, and every second row is moved by 34 so that the joints don't stand
    // above each other. For i = 7 the column is 2 and the row 1, so x is 64 + 152 + 34 = 250 and y
    // is 162. The joint then runs to 196, just short of the line at 198.
    const [x, y] = [64 + (i % 5) * 76 + (Math.floor(i / 5) % 2) * 34, 122 + Math.floor(i / 5) * 40];
    return dots ? dot(x, y + 18, 6, dots) : line([at(x, y), at(x, y + 34)], joint, 5);
  });
/**
 * Its foot is at y 130, a little below the top of the walls at 118, and it reaches 30 past them on
 * both sides, so no gap shows between wall and roof. Tiles and cream both start from this shape.
 */
const gable = (color: string) => path('M10 130 L230 12 L450 130 Z', color);
/** Parts that the walls bring to the house, the good and the tasty. */
const PARTS = {
  '1_1': oval(230, 322, 212, 30, '#a5794f') + oval(230, 326, 196, 22, '#3a2420') + oval(230, 334, 178, 12, '#24140f'),
  '1_2': oval(230, 318, 190, 12, '#8a6242'),
  '2_1': repeat(8, i => dot(62 + i * 48, 322, 26, i % 2 ? '#a6a9bd' : '#8b8ea5')),
  '2_2': repeat(8, i => oval(62 + i * 48, 326, 24, 15, i % 2 ? '#d9a35c' : '#c48a45')),
  '3_1': rods('#7d8399', 9),
  '3_2': rods('#e0a043', 24, 34),
  '4_1': rows('#f5d98a', 9, 44),
  '4_2': rows('#5d6480', 5),
  '5_1': frame('#8fbf5a'),
  '5_2': frame(WOOD),
  '6_1': path('M20 120 Q230 -70 440 120 Q370 96 335 120 Q265 96 230 120 Q195 96 125 120 Q90 96 20 120 Z', '#f0c878'),
  '6_2': path(
    'M24 118 L230 20 L436 118 Z M230 20 V118 M127 70 L180 118 M333 70 L280 118',
    'none',
    `stroke="${WOOD}" stroke-width="14"`,
  ),
  '7_1': blocks('#d0705a', '#e8c0ae'),
  '7_2': blocks('#eebf6c', '#d99a3f', '#b57a2c'),
  '8_1':
    gable('#7a7b94') +
    repeat(5, i => line([at(118 - i * 19, 76 + i * 12), at(342 + i * 19, 76 + i * 12)], '#5d6480', 4)),
  '8_2':
    gable('#ffe9f0') +
    path('M10 130 q26 44 54 0 t54 0 t54 0 t54 0 t54 0 t54 0 t54 0 t54 0 L230 12 Z', '#ff9dc0') +
    dot(230, 16, 18, '#e8434f'),
  '9_1':
    rect(196, 216, 68, 104, '#7a4a30', 5) +
    dot(250, 270, 5, '#ffd76b') +
    repeat(2, i => rect(78 + i * 232, 196, 74, 66, '#bfe9f8', 4) + rect(110 + i * 232, 196, 8, 66, '#ffffff')),
  '9_2': repeat(3, i => rect(150, 222 + i * 32, 160, 22, WOOD, 4)),
} as const satisfies Record<string, Svg>;
/**
 * Keys are a step and a side, 1 for left and 2 for right. `satisfies` checks the values without
 * widening the keys, so a misspelt part in a list typed with this doesn't compile.
 */
type Part = keyof typeof PARTS;
/** The walls of a house on bad ground. */
const CRACKS = [
  '60,118 84,160,0 64,196,0 70,232',
  '400,118 376,158,0 398,196,0 384,236',
  '250,118 232,150,0 254,182,0 236,206',
]
  .map(points => line(points, '#5a2a22', 7))
  .join('');
/**
 * One frame for all parts, from x -75 to 535, which puts its middle at 230, the middle of the
 * house. Parts cut to their own size would each be centred alone and no longer fit together.
 */
const whole = { x: -75, y: 0, width: 610, height: 360 };
/**
 * Keeps a part where it was drawn within `whole`, so parts shown at the same point and size fall
 * into place by themselves. The cracks go through here too, to land on the bricks.
 */
const atItsPlace = (svg: Svg) =>
  drawing(
    () => svg,
    () => whole,
  );
/**
 * Only the picture on the wall of step 9. What appears in the house is PARTS['9_1'], drawn
 * separately, so a change to one doesn't reach the other.
 */
const windows = collage(['door', -34, 0, 130], ['window', 52, 22, 84]);
/** No deeper than a plate. */
const shallow = drawing(
  () => oval(70, 36, 68, 30, '#a5794f') + oval(70, 33, 58, 21, '#7d5638') + oval(70, 38, 50, 15, '#936a49'),
  () => ({ x: 0, y: 0, width: 140, height: 70 }),
);
/** The walls hide these. */
const INSIDE = ['1_1', '1_2', '3_1', '3_2', '4_1', '4_2', '5_1', '5_2', '6_1', '6_2'] as readonly Part[];
/**
 * Everything that still shows once the walls stand: footing, walls, roof and openings, eight parts
 * in all. They keep the order of PARTS, and that is the order of painting: the roof must come
 * after the walls and the windows after both. A part moved up in PARTS would vanish behind a later
 * one.
 */
const OUTSIDE = (Object.keys(PARTS) as Part[]).filter(part => !INSIDE.includes(part));
/**
 * Makes a hidden picture for each part, named after the moment and the part: 'after' with '7_1'
 * gives after_7_1. Good and bad parts are both there from the start, and the player's choices
 * decide which ones are seen.
 */
const house = (when: 'after' | 'end', parts: readonly Part[], y: number) =>
  Object.fromEntries(
    parts.map(part => [`${when}_${part}`, picture(atItsPlace(PARTS[part]), { at: [0, y], hidden: true })]),
  );

/**
 * He has nothing for at_right or at_wrong; the wife and the grandson do the judging of each wall.
 */
const oldMan = person('oldMan', {
  wears: 'overalls',
  color: 'blue',
  slots: { chui: { icon: 'hammer', at: 'handRight', size: 90 } },
  acts: {
    at_start_2: { motion: 'thumbsUp', mood: 'happy' },
    at_won: { motion: 'wipe', mood: 'happy' },
    at_won_2: { motion: 'clap', mood: 'joy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'still', mood: 'worried' },
    at_lost_2: { motion: 'think', mood: 'shocked' },
  },
});
/**
 * Her nod and shake of the head say whether a choice was good, and the grandson's acts say the
 * opposite.
 */
const wife = person('oldWoman', {
  wears: 'cardigan',
  color: 'red',
  acts: {
    at_start: { motion: 'handsOnHips', mood: 'bored' },
    at_right: { motion: 'nod', mood: 'happy' },
    at_wrong: { motion: 'no', mood: 'bored' },
    at_won: { motion: 'clap', mood: 'joy' },
    at_won_3: { motion: 'handsOnHips', mood: 'smug' },
    at_lost: { motion: 'angry', mood: 'angry' },
    at_lost_2: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * From step 2 on he holds what the wrong wall offers, so his hand is a warning: potato at 2, fried
 * dough at 3, and at 7 the bag the biscuits are in. The things share one hand, so each at_hint act
 * shows just its own. He sulks at a right choice and jumps for a wrong one.
 */
const grandson = person('boy', {
  slots: {
    before_hint_2: { icon: 'spoon', at: 'handRight', size: 90 },
    after_tasty: { icon: 'spoon', at: 'handRight', size: 90, hidden: true },
    tudou: { icon: 'potato', at: 'handRight', size: 80, hidden: true },
    youtiao: { icon: 'draw:friedDough', at: 'handRight', size: 110, hidden: true },
    wan: { icon: 'draw:noodles', at: 'handRight', size: 100, hidden: true },
    ganzhe: { icon: 'draw:sugarCane', at: 'handRight', size: 220, hidden: true },
    bing: { icon: 'flatbread', at: 'handRight', size: 90, hidden: true },
    shubao: { icon: 'backpack', at: 'handRight', size: 120, hidden: true },
    dangao: { icon: 'shortcake', at: 'handRight', size: 90, hidden: true },
    mutou: { icon: 'wood', at: 'handRight', size: 110, hidden: true },
  },
  acts: {
    at_hint_2: { motion: 'idle', mood: 'joy', shows: ['tudou'] },
    at_hint_3: { motion: 'idle', mood: 'joy', shows: ['youtiao'] },
    at_hint_4: { motion: 'idle', mood: 'joy', shows: ['wan'] },
    at_hint_5: { motion: 'idle', mood: 'joy', shows: ['ganzhe'] },
    at_hint_6: { motion: 'idle', mood: 'joy', shows: ['bing'] },
    at_hint_7: { motion: 'idle', mood: 'joy', shows: ['shubao'] },
    at_hint_8: { motion: 'idle', mood: 'joy', shows: ['dangao'] },
    at_hint_9: { motion: 'idle', mood: 'joy', shows: ['mutou'] },
    at_right: { motion: 'no', mood: 'sad' },
    at_wrong: { motion: 'jump', mood: 'hungry' },
    at_won: { motion: 'still', mood: 'bored' },
    at_lost: { motion: 'still', mood: 'bored' },
    at_lost_2: { motion: 'talk', mood: 'smug' },
    at_tasty: { motion: 'eat', mood: 'joy' },
    at_tasty_2: { motion: 'eat', mood: 'joy' },
  },
});

/**
 * `lostWith.tasty` has the seven wrong parts that can be eaten; the shallow pit 1_2 and the boards
 * 9_2 are wrong as well but lead to the plain `lost`. In s2 the group end_7_1 replaces the picture
 * that `house` made under that name, to add cracks for a lost game. A key written again keeps its
 * first position, so the bricks are still painted before the roof. In s1 the inner parts sit in
 * before_hint_8, as step 7 has put walls in front of them by then.
 */
export default dressUpScene({
  id: 27643,
  name: '大爷盖新房',
  title: '给老伴盖间新房',
  levelType: '搞笑',
  // The step comes here as a second argument, while `corrected` takes it in an object.
  mistake: (tip, step) => corrected(tip, { step }),
  who: 'ye',
  copies: [],
  isSilent: true,
  puffs: 'whenTaken',
  view: {
    at: [0, -190],
    width: 740,
    of: {
      village0: picture(backdrop('village')),
      fang0: picture('brick', { stands: [0, -430], size: 190 }),
      ye0: figure(oldMan, { at: [-200, -560], scale: 0.95 }),
      nai0: figure(wife, { at: [200, -560], scale: 0.95 }),
    },
  },
  bubbles: {
    ye_talk: { at: [0, -170] },
    nai_talk: { at: [270, -190], tail: 'right' },
    ye_talk2: { at: [-230, -90], who: 'ye2' },
    nai_talk2: { at: [220, -90], who: 'nai2', tail: 'right', mood: 'happy' },
    sun_talk: { at: [-30, -260], who: 'sun2' },
  },
  speaks: 'ye_talk',
  lostWith: { tasty: ['2_2', '3_2', '4_1', '5_1', '6_1', '7_2', '8_2'] },
  lines: {
    start: ['nai_talk', '给我盖间新房，我想睡个整觉'],
    start_2: ['ye_talk', '今天就盖，孙子也来帮忙'],
    won: ['nai_talk2', '真好，我总算有自己的房了'],
    won_2: ['ye_talk2', '那咱今晚就搬'],
    won_3: ['nai_talk2', '我搬，你打呼噜，住老房'],
    lost: ['nai_talk2', '我的新房，怎么没法住人'],
    lost_2: ['sun_talk', '奶奶，图纸是爷爷画的'],
    tasty: ['nai_talk2', '我的新房，闻着怎么这么香'],
    tasty_2: ['sun_talk', '奶奶，我还没吃饱呢'],
    nothing: ['nai_talk', '光站着，房子自己会长呀'],
  },
  steps: [
    {
      asks: '先挖地基，孙子只拿来个小勺',
      left: ['深坑', 'icon:hole', '挖得真深，底下有人学我说话'],
      right: ['浅坑', shallow, '这坑，够种一棵葱'],
      answer: 'left',
    },
    {
      asks: '坑里得垫结实，孙子抱来了土豆',
      left: ['石头', 'boulder', '一块一百斤，腰一块响一声'],
      right: ['土豆', 'icon:potato', '软乎乎的，明年还能收一茬'],
      answer: 'left',
    },
    {
      asks: '墙里要插筋，孙子说早饭还有剩',
      left: ['钢筋', 'steelBar', '一根都掰不弯，跟老伴一样'],
      right: ['油条', 'friedDough', '刚炸的，挺得可直了'],
      answer: 'left',
    },
    {
      asks: '得拿啥捆牢，孙子端着碗跑来',
      left: ['面条', 'noodles', '捆到一半，少了两根'],
      right: ['铁丝', drawProp('wire', { color: '#5d6480' }), '捆得比过年的粽子还紧'],
      answer: 'right',
    },
    {
      asks: '架子搭起来，孙子扛着甘蔗',
      left: ['甘蔗', 'sugarCane', '搭好了，柱子越来越细'],
      right: ['木头', 'icon:wood', '老槐树的，小时候我爬过它'],
      answer: 'right',
    },
    {
      asks: '房梁用啥，孙子画了张大饼',
      left: ['大饼', 'icon:flatbread', '香是香，风一吹就弯了'],
      right: ['木梁', 'plank', '上梁喽，老伴头都点晕了'],
      answer: 'right',
    },
    {
      asks: '砌墙了，孙子的书包鼓鼓的',
      left: ['砖头', 'brick', '横平竖直，苍蝇都站不住'],
      right: ['饼干', 'icon:cookie', '砌三块，孙子吃两块'],
      answer: 'left',
    },
    {
      asks: '屋顶别漏雨，孙子说他有奶油',
      left: ['瓦片', 'roofTiles', '瓦片盖好，老伴终于笑了'],
      right: ['奶油', 'icon:shortcake', '太阳一晒，屋顶流下来了'],
      answer: 'left',
    },
    {
      asks: '木头真好使，可屋里黑得像半夜',
      left: ['门窗', windows, '开门，关门，开门，真好玩'],
      right: ['木头', 'icon:wood', '钉得真牢，谁也别想进去'],
      answer: 'left',
    },
  ],
  s1: {
    village: picture(backdrop('village')),
    before_hint_8: group(house('after', INSIDE, -130)),
    ...house('after', OUTSIDE, -130),
    sun: figure(grandson, { at: [-285, -540], scale: 0.78 }),
    nai: figure(wife, { at: [285, -530], scale: 0.68 }),
    ye: figure(oldMan, { at: [0, -555], scale: 0.7 }),
  },
  s2: {
    village2: picture(backdrop('village', 'evening')),
    ...house('end', OUTSIDE, -150),
    end_7_1: group(
      {
        qiang: picture(atItsPlace(PARTS['7_1'])),
        page_lost: picture(atItsPlace(CRACKS), { hidden: true }),
      },
      { at: [0, -150], hidden: true },
    ),
    sun2: figure(grandson, { at: [-20, -600], scale: 0.8 }),
    ye2: figure(oldMan, { at: [-250, -560], scale: 0.86 }),
    nai2: figure(wife, { at: [240, -560], scale: 0.86 }),
  },
});
