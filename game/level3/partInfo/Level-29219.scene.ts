// A young woman applies at a burger shop, and nine crabs say
// that they are the boss. The one who passes all tests is on the menu.

import { rect, group as turned } from '../../../art/draw.ts';
import { type Drawing, drawing, drawProp, moving, type PropName, person } from '../../../art/index.ts';
import { area, backdrop, cover, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, openable, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * Where the applicant's feet are.
 */
const FLOOR = -650;
const hidden = true;

/** Held up while it is tried on them. */
const test = (what: Drawing | PropName, scale = 1) => ({ what, at: [0, -112], scale, hidden }) as const;
/**
 * SVG turns about the origin when no centre is given, so the prop ends up on the other side of it
 * and needs a different offset. The turned `spatula` sits at y -215, while the upright one in
 * `reversed` sits at -112 with the same scale of 0.55.
 */
const upsideDown = (what: PropName) => drawing(() => turned('rotate(180)', drawProp(what).svg()));
/**
 * One drawing serves all nine crabs, so nothing but the act played tells the real boss from a
 * false one. The digit is the id of the step: for the dumbbell, `right3` holds `barbell` up, and
 * `wrong3` shows the exclamation mark with `dropped` at y 52, below the crab. Test 2 is the light
 * switch, so `right2` and `wrong2` show no thing. Money has a `right9` and no `wrong9`, as it
 * gives nobody away.
 */
const crab = moving(
  {
    crab: { what: 'icon:crab', scale: 1.5 },
    tie: { what: 'icon:necktie', at: [0, 12], scale: 0.55 },
    /** By its handle. */
    spatula: { what: upsideDown('spatula'), at: [0, -215], scale: 0.55, hidden },
    barbell: test('dumbbell', 1.1),
    pen: test('icon:fountain-pen', 0.9),
    bun: test('icon:hamburger', 1.1),
    gourd: test('bitterGourd', 0.55),
    book: test('exerciseBook', 0.9),
    hat: { what: 'chefHat', at: [0, -92], scale: 0.75, hidden },
    money: test('banknotes', 1.1),
    caught: { what: 'exclamation', at: [62, -125], scale: 0.45, hidden },
    /** What gives each false one away. */
    reversed: test('spatula', 0.55),
    dropped: { what: 'dumbbell', at: [0, 52], scale: 1.1, hidden },
    scribble: test('icon:question-mark', 0.8),
    eaten: test('plate', 0.6),
    bitter: test('icon:nauseated-face', 0.9),
    eight: test('icon:keycap-8', 0.8),
    bowl: { what: upsideDown('chefHat'), at: [0, -190], scale: 0.75, hidden },
  },
  {
    animation: 'sway',
    right1: { motion: 'hop', shows: ['spatula'] },
    right2: 'still',
    right3: { motion: 'beat', shows: ['barbell'] },
    right4: { motion: 'sway', shows: ['pen'] },
    right5: { motion: 'beat', shows: ['bun'] },
    right6: { motion: 'sway', shows: ['gourd'] },
    right7: { motion: 'hop', shows: ['book'] },
    right8: { motion: 'sway', shows: ['hat'] },
    right9: { motion: 'hop', shows: ['money'] },
    wrong: { motion: 'shake', shows: ['caught'] },
    wrong1: { motion: 'hop', shows: ['caught', 'reversed'] },
    wrong2: { motion: 'shake', shows: ['caught'] },
    wrong3: { motion: 'shake', shows: ['caught', 'dropped'] },
    wrong4: { motion: 'sway', shows: ['caught', 'scribble'] },
    wrong5: { motion: 'beat', shows: ['caught', 'eaten'] },
    wrong6: { motion: 'shake', shows: ['caught', 'bitter'] },
    wrong7: { motion: 'hop', shows: ['caught', 'eight'] },
    wrong8: { motion: 'sway', shows: ['caught', 'bowl'] },
  },
);
/**
 * Columns lie at x -125, 80 and 285, rows at y 150, -50 and -250, with row 0 on top. `boss(2, 1)`
 * therefore stands at (285, -50).
 */
const boss = (column: number, row: number) => figure(crab, { at: [-125 + column * 205, 150 - row * 200], scale: 1.1 });

/** Nothing behind the crabs looks like something that they hold. */
const cupboard = drawing(
  () => rect(0, 0, 650, 650, '#c98f6a', 16) + rect(14, 14, 622, 636, '#f7e3c8', 8),
  () => ({ x: 0, y: 0, width: 650, height: 650 }),
);
/**
 * Shelves lie at y 134, -66 and -266, 16 under the point of each row of crabs, and x 80 is the
 * middle column. The step of 200 is the same as in `boss`; change both or the crabs float.
 */
const shelf = (row: number) => picture('wallShelf', { at: [80, 134 - row * 200], size: [640, 50] });

/**
 * `while_9` differs from the general `while` because step 9 is the money, the one that goes wrong.
 * `at_win2` is absent, since that line belongs to the crab.
 */
const girl = person('woman', {
  hair: 'ponytail',
  wears: 'suit',
  mood: 'worried',
  acts: {
    while: { motion: 'point', mood: 'smug' },
    while_9: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'bow', mood: 'happy' },
    at_win3: { motion: 'think', mood: 'hungry' },
  },
});

/**
 * Eight tests send away eight of the nine crabs, and step 9, the money, has `errorTips` in place
 * of `tips`. Seven of the tests are things to carry; the second is `switchBox`, with `dark` as its
 * cover. `humanArea` and `mainNode` have the same size and place: the first has the answers for a
 * vain try, the second is where things are dropped, so resize them together. The `wish_` lines
 * carry step numbers too: 2 hints at the dark, 6 at the gourd, 7 at counting. The money stays
 * hidden until the drawer is opened.
 */
export default partInfoScene({
  id: 29219,
  name: '面试官是螃蟹',
  title: '试出八个假老板',
  levelType: '真假',
  view: { at: [0, -92], width: 750 },
  messageAt: [100, -322],
  bubbles: {
    talk1: { at: [-230, -235], who: 'mainSk' },
    talk2: { at: [0, 0], who: 'anybody', voice: 'man' },
  },
  lines: {
    start: ['talk1', '来汉堡店面试，一群螃蟹老板，帮我挑一个', 4.5],
    lose: ['talk1', '一见钱，全是老板了'],
    win: ['talk1', '就剩您了，老板好'],
    win2: ['talk2', '小点声，我是后厨跑出来的'],
    win3: ['talk1', '那今天的招牌菜，就是您呀'],
    win4: ['talk2', '今天我推荐素汉堡'],
    money: ['talk1', '钱一露面，他们眼睛都直了'],
    girl: ['talk1', '别试我，试他们'],
    wish_2: ['talk1', '真老板上夜班，应该不怕黑'],
    wish_6: ['talk1', '做老板得先吃得了苦'],
    wish_7: ['talk1', '老板得会算账，先数数自己几条腿'],
  },
  vain: {
    humanArea: [
      ['talk1', '光看都一样，得试一试'],
      ['talk1', '怪了，后厨的鱼缸咋空了'],
    ],
    mainSk: { moneyBox: ['talk1', '钱先收着，别让他们看见'], else: 'girl' },
  },
  steps: [
    { id: 1, tips: '拖动锅铲给螃蟹', says: ['', '锅铲拿反的那位，请回吧'] },
    { id: 2, tips: '双击开关', says: ['', '一关灯就尖叫，你开不了夜宵'] },
    { id: 3, tips: '拖动哑铃给螃蟹', says: ['', '哑铃都夹不住，怎么颠勺'] },
    { id: 4, tips: '拖动钢笔给螃蟹', says: ['', '不会签字的，工资谁发呀'] },
    { id: 5, tips: '拖动汉堡给螃蟹', says: ['', '一口气吃光，你是来蹭饭的'] },
    { id: 6, tips: '拖动苦瓜给螃蟹', says: ['', '苦瓜都吃不了，吃不了苦呀'] },
    { id: 7, tips: '拖动数学书给螃蟹', says: ['', '十条腿数成八条，账谁敢看'] },
    { id: 8, tips: '拖动厨师帽给螃蟹', says: ['', '帽子当碗用的，露馅了'] },
    { id: 9, says: ['', '糟糕，个个都说是自己掉的'], errorTips: '您已操作失误，不能拖动钱给螃蟹' },
  ],
  game: {
    restaurant: picture(backdrop('restaurant')),
    humanArea: area([610, 600], { at: [80, 40] }),
    cupboard: picture(cupboard, { at: [72, 5] }),
    shelves: group({ top: shelf(0), middle: shelf(1), bottom: shelf(2) }),
    humanRoot: group({
      boss1: boss(0, 0),
      boss2: boss(1, 0),
      boss3: boss(2, 0),
      boss4: boss(0, 1),
      boss5: boss(1, 1),
      boss6: boss(2, 1),
      boss7: boss(0, 2),
      boss8: boss(1, 2),
      boss9: boss(2, 2),
    }),
    mainNode: area([610, 600], { at: [80, 40] }),
    dark: cover({ opacity: 150, hidden }),
    mainSk: figure(girl, { at: [-265, FLOOR], scale: 0.74 }),
  },
  boxes: {
    switchBox: touched('lightSwitch', { at: [-312, 70], size: 90 }),
    ...openable('drawer', 'drawers', { stands: [-300, -238], size: 130 }),
    moneyBox: carried('banknotes', { at: [-300, -95], size: 100, reach: [110, 90], hidden }),
    sliceBox: carried('spatula', { at: [-95, -430], size: 100 }),
    barbellBox: carried('dumbbell', { at: [40, -430], size: 110, reach: [110, 90] }),
    penBox: carried('icon:fountain-pen', { at: [175, -430], size: 95 }),
    hamburgerBox: carried('icon:hamburger', { at: [305, -430], size: 105, reach: [110, 90] }),
    bitterGourdBox: carried('bitterGourd', { at: [-95, -580], size: 90 }),
    bookBox: carried('exerciseBook', { at: [60, -580], size: 95 }),
    hatBox: carried('chefHat', { at: [215, -580], size: 110 }),
  },
});
