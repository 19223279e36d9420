// A village has holes everywhere and nothing but ducks to put into them, and the
// inspector is on his way. He likes it, and opens the whole road tomorrow: the pipes.

import { line, oval, path, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand for pieces that appear later: the lid on the well, the banner's words, the angry
 * plumber and the inspector.
 */
const hidden = true;
/**
 * The tray and the filled holes use the same picture, so a duck looks the same before and after it
 * is dropped.
 */
const DUCK = 'icon:duck';
/** The hole full of water, for two of them. */
const LAKE = [150, 110, { at: [-130, -128] }] as const;
/**
 * Readonly, so that a position shared by several pictures can't be changed through one of them.
 */
type XY = readonly [number, number];
/**
 * A single number keeps the icon's proportions, a pair stretches it: [190, 80] makes the long
 * swimming lane, and [64, 44] the gap in the roof.
 */
const hole = (at: XY, size: number | XY = 130) => picture('icon:hole', { at, size });

/**
 * Ten wider than the view of 750, so no edge shows at the sides. Centred on y -375 with a height
 * of 620, its top comes to -65, just under the tree and the fence that stand on -60.
 */
const road = drawing(
  () => rect(0, 0, 760, 620, '#b4aca6') + rect(0, 0, 760, 14, '#d6cfc6'),
  () => ({ x: 0, y: 0, width: 760, height: 620 }),
);
/**
 * The lighter oval is smaller and sits 4 higher than the dark one, which leaves a thick rim
 * showing below. The picture is used twice: as the lid that is carried, at 120, and as the one
 * lying on the well, at 140, the size of the hole it has to cover.
 */
const lid = drawing(
  () =>
    oval(75, 40, 74, 38, '#5f6675') +
    oval(75, 36, 70, 34, '#8a93a5') +
    line('22,26 128,26', '#5f6675', 5) +
    line('8,38 142,38', '#5f6675', 5) +
    line('22,50 128,50', '#5f6675', 5),
  () => ({ x: 0, y: 0, width: 150, height: 80 }),
);

/** A banner that two balloons hold. */
const cloth = drawing(
  () =>
    [24, 316]
      .map(
        x => oval(x, 34, 27, 32, '#f2415a') + oval(x - 8, 24, 6, 9, '#ff9fb0') + line(`${x},66 ${x},104`, '#8a93a5', 4),
      )
      .join('') +
    rect(10, 100, 320, 84, '#e0303f', 8) +
    line('22,112 318,112', '#ffc533', 5) +
    line('22,172 318,172', '#ffc533', 5),
  () => ({ x: -4, y: 0, width: 348, height: 186 }),
);
/** The road before the open pit, which hides the legs of whoever stands in it. */
const edge = drawing(
  () => path('M0 0 Q10 34 75 36 Q140 34 150 0 L150 142 L0 142 Z', '#b4aca6'),
  () => ({ x: 0, y: 0, width: 150, height: 142 }),
);

/**
 * Act names follow what happens in the scene: at_gai goes with the lid on the well, at_11 with a
 * duck dropped into the open one. His joy at the first winning line turns to shock at win2, when
 * he hears that the road will be dug up.
 */
const chief = person('farmer', {
  mood: 'worried',
  acts: {
    animation: { motion: 'coverEyes', mood: 'worried' },
    at_gai: { motion: 'nod', mood: 'happy' },
    at_11: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'still', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Starts hidden and has a walking act for his arrival. He has acts for both endings, since line
 * lose2 is his as well.
 */
const inspector = person('clerk', {
  mood: 'happy',
  slots: { ban: { icon: 'clipboard', at: 'handLeft', size: 90 }, mao: { look: 'builderHat' } },
  acts: {
    at_come: { motion: 'walk', mood: 'happy' },
    at_win: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'point', mood: 'neutral' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Seen only in the after_11 group, once a duck has gone down the well. The duck is fixed to his
 * face and shifted by -130, with a high z to keep it in front of him. In that group the strip of
 * road comes after him and reaches from -395 down to -537, so it covers his legs, whose feet are
 * at -525.
 */
const plumber = person('worker', {
  mood: 'angry',
  slots: { mao: { look: 'builderHat' }, ya: { icon: 'duck', at: 'face', size: 170, dy: -130, z: 99 } },
  acts: { animation: { motion: 'handsOnHips', mood: 'angry' } },
});

/**
 * Names are matched to positions by order alone, so insert or remove in both lists at the same
 * place. The type is an open-ended array, which is why the uses below carry a `!`. Apart from
 * OPEN, the steps write their own numbers: the duck for SOIL at [110, -245] sits at [110, -222],
 * so moving a hole here leaves its duck behind unless the step is changed too.
 */
const [PUDDLE, STEAM, GREEN, LONG, SOIL, MOLE, DEEP, OPEN]: readonly XY[] = [
  [-130, -130],
  [70, -130],
  [270, -130],
  [-90, -245],
  [110, -245],
  [305, -250],
  [-120, -375],
  [85, -375],
];

/**
 * There are 16 steps but 15 ducks, because step 11 is a trap that ends the game at once. It shares
 * its place with step 7: while the well is open a duck there loses, and carrying the lid onto
 * 'jing' ends 11 and clears the way for 7, which is behind 'gai'. Steps 1 and 2 share one drop
 * area, so 2 has `after: 1` and the ducks settle in separate spots, at x -155 and -100. The
 * haystack and the boulder block 10 and 15 in the same way as the lid, each with its own gesture.
 */
export default doorScene({
  id: 30184,
  name: '小心脚下有坑',
  title: '给每个坑放只鸭子',
  set: { doubleTapSeconds: 0.25, swipeReach: 30 },
  levelType: '搞笑',
  view: { at: [0, -230], width: 750 },
  bubbles: {
    talk1: { at: [-295, -215], who: 'cunzhang' },
    talk2: { at: [265, -215], who: 'guest', tail: 'right', mood: 'happy' },
    talk3: { at: [85, -160], who: 'shifu', mood: 'angry' },
  },
  lines: {
    start: ['talk1', '领导要来，村里除了坑就是鸭子'],
    start2: ['talk1', '没盖的那口井，下面有人修水管'],
    no_1: ['talk1', '一只都没有，哪来的两只'],
    win: ['talk2', '全县就这条路有意思，第一名'],
    win2: ['talk2', '不过明天埋水管，整条挖开'],
    win3: ['talk1', '那坑能给我们留着吗'],
    lose: ['talk3', '谁往井里扔鸭子'],
    lose2: ['talk2', '这个景点，我就不打分了'],
  },
  vain: {
    before_gai: { jing: ['talk1', '别动，修水管的还要爬上来'] },
    after_1: { before_2: { cunzhang: ['talk1', '野鸭湖才一只，冷清了点'] } },
  },
  tray: { what: DUCK, count: 15, size: 104, heap: [0, -600] },
  letsIn: false,
  openers: {
    caoduo: { by: 'right', was: 'haystack', at: [-110, 10], size: 140, says: '草垛底下还藏着一个坑' },
    shitou: { by: 'double', was: 'boulder', at: [285, -375], size: 140, says: '石头底下也有，我以为没人看见' },
    gai: {
      by: 'carry',
      was: lid,
      at: [-290, -110],
      size: 120,
      onto: 'jing',
      ends: 11,
      says: '盖上了，他说正好睡个午觉',
    },
  },
  room: {
    village: picture(backdrop('village')),
    lu: picture(road, { at: [0, -375] }),
    wu: picture('icon:house', { at: [-290, 90], size: 190 }),
    wudong: hole([-300, 130], [64, 44]),
    shu: picture('tree', { stands: [70, -60], size: 230 }),
    shudong: hole([70, 20], [44, 54]),
    liba: picture('fence', { stands: [270, -60], size: 190 }),
    libadong: hole([270, -16], [56, 42]),
    k1: hole(PUDDLE!),
    shui: picture('puddle', { at: PUDDLE!, size: 100 }),
    k3: hole(STEAM!),
    qi: picture('steam', { at: [70, -85], size: 70, has: [component('NodeAnimation')] }),
    k4: hole(GREEN!, 110),
    qizi: picture('icon:triangular-flag', { at: [300, -95], size: 70 }),
    k5: hole(LONG!, [190, 80]),
    k6: hole(SOIL!),
    tu: picture('soil', { at: SOIL!, size: 96 }),
    k8: hole(MOLE!, 120),
    dishu: picture('icon:hamster', { at: [330, -232], size: 72, has: [component('NodeAnimation')] }),
    k9: hole(DEEP!, 160),
    jing: hole(OPEN!, 140),
    before_gai: group({ tizi: picture('ladder', { at: [85, -335], size: [44, 104] }) }),
    after_gai: picture(lid, { at: OPEN!, size: 140, hidden }),
  },
  scene: {
    cunzhang: figure(chief, { at: [-295, -580], scale: 0.78 }),
    after_16: group(
      {
        zi: words('小心脚下', { letters: 46, color: '#ffe08a' }, { at: [-60, 242] }),
        ya: picture(DUCK, { at: [-60, 302], size: 64 }),
      },
      { hidden },
    ),
    after_9: picture(DUCK, { at: [-120, -308], size: 54, hidden }),
    after_11: group(
      {
        shifu: figure(plumber, { at: [85, -525], scale: 0.46 }),
        yan: picture(edge, { at: [85, -466] }),
      },
      { hidden },
    ),
    guest: figure(inspector, { at: [265, -580], scale: 0.78, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动鸭子到积水的坑',
      says: '野鸭湖，门票两块',
      area: LAKE,
      at: [-155, -108],
      size: 80,
      now: DUCK,
    },
    {
      id: 2,
      tips: '再拖动一只鸭子到积水的坑',
      says: '一只叫路过，两只叫景区',
      area: LAKE,
      at: [-100, -118],
      size: 80,
      now: DUCK,
      after: 1,
    },
    { id: 3, tips: '拖动鸭子到冒热气的坑', says: '天然温泉，它非说是火锅', at: [70, -108], size: 80, now: DUCK },
    { id: 4, tips: '拖动鸭子到插旗的坑', says: '一杆进洞，球自己走进去的', at: [265, -110], size: 80, now: DUCK },
    { id: 5, tips: '拖动鸭子到长长的坑', says: '标准泳道，就是没水', at: [-90, -225], size: 80, now: DUCK },
    { id: 6, tips: '拖动鸭子到有土的坑', says: '去年种的花，今年出的鸭', at: [110, -222], size: 80, now: DUCK },
    {
      id: 11,
      says: '坏了，下面有人',
      at: OPEN!,
      size: 120,
      trap: '您已游戏失败，不能拖动鸭子到没盖的井',
      atOnce: true,
    },
    {
      id: 7,
      tips: '拖动井盖到没盖的井，再|拖动鸭子到井盖',
      says: '盖子上站个保安，谁也别掀',
      at: [85, -345],
      size: 84,
      now: DUCK,
      behind: 'gai',
    },
    {
      id: 8,
      tips: '拖动鸭子到地鼠的坑',
      says: '两户合租，地鼠住楼下',
      at: [275, -226],
      size: 76,
      now: DUCK,
    },
    { id: 9, tips: '拖动鸭子到最深的坑', says: '千年古井，昨天刚古', at: [-120, -350], size: 84, now: ['well', 130] },
    {
      id: 10,
      tips: '右滑草垛，|拖动鸭子到草垛下的坑',
      says: '民宿，一晚一个蛋',
      at: [-110, -15],
      size: 100,
      was: 'icon:hole',
      gets: [DUCK, 76],
      behind: 'caoduo',
    },
    { id: 12, tips: '拖动鸭子到屋顶的洞', says: '屋顶开了天窗，还会嘎嘎', at: [-300, 142], size: 66, now: DUCK },
    { id: 13, tips: '拖动鸭子到树洞', says: '树洞听秘密，转头就嘎出去', at: [70, 26], size: 60, now: DUCK },
    { id: 14, tips: '拖动鸭子到篱笆的洞', says: '售票处，只收玉米', at: [270, -8], size: 62, now: DUCK },
    {
      id: 15,
      tips: '双击石头，|拖动鸭子到石头下的坑',
      says: '奇石景区，横幅得挂天上才气派',
      at: [285, -385],
      size: 110,
      was: 'icon:hole',
      gets: [DUCK, 80],
      behind: 'shitou',
      front: false,
    },
    {
      id: 16,
      tips: '拖动鸭子到气球',
      says: '横幅挂上了，欢迎光临，小心脚下',
      at: [-60, 280],
      size: 110,
      was: 'icon:balloon',
      now: [cloth, 270],
      moves: 'float',
    },
  ],
});
