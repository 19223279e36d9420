// A thief can't steal in a mess, and fills all his sixteen sacks with rubbish first. The owner never locks his door on Fridays.

import { group, line, oval, shape } from '../../../art/draw.ts';
import { drawIcon, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { backdrop, component, figure, picture, group as together } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand, used by `freed` and `full`: whatever was under the rubbish and the sack that the
 * rubbish went into both start out of sight, and step N brings out both. The sixteen `freed`
 * pictures are split between room and scene, those on the floor being in the scene.
 */
const hidden = true;
/**
 * Made once, outside the drawing, which then asks for its `svg()`. The drawing squeezes it by
 * `scale(1 .8)`, so the 34 becomes about 27 in height while the width stays, and the print seems
 * to lie on a sack that is lying down. The darker shape under the light one, a little lower, gives
 * the cloth its edge.
 */
const grain = drawIcon('sheaf-of-rice', { high: 34 });
/** As flat as the cloth that it is made of. */
const emptySack = drawing(
  () =>
    shape('2,24,0.2 96,16,0.2 118,12,0.2 122,58,0.2 98,60,0.2 4,66,0.2', '#b98f5a') +
    shape('4,20,0.2 96,12,0.2 118,8,0.2 121,52,0.2 98,54,0.2 5,60,0.2', '#e6bd86') +
    line('97,13 99,54', '#a87c46', 5) +
    line('99,40 106,62 112,70', '#a87c46', 4) +
    line('8,22 28,32', '#c99d62', 4) +
    group('translate(52 50) scale(1 .8)', grain.svg()),
  () => ({ x: 0, y: 6, width: 124, height: 66 }),
);
/**
 * Needed for its outline alone. `soot` replaces each colour of six hex digits in its markup with
 * one dark grey, a shade lighter than the heap, so that the lamp can still be made out. '#ffcc00'
 * becomes '#4a4356', but a short '#fff' or a named colour would stay as it is and shine through.
 * The two ovals are drawn after the lamp, and so bury its foot. Step 11 then shows the lit lamp in
 * nearly the same place.
 */
const lamp = drawProp('lamp');
/** A heap, and a lamp in it, as black as the rest. */
const soot = drawing(
  () =>
    shape('-92,4,0 -84,-44 -62,-84 -58,-140 -30,-186 14,-192 52,-168 62,-112 74,-62 96,-24 98,4,0', '#2a2531') +
    lamp.svg().replace(/#[0-9a-f]{6}\b/gi, '#4a4356') +
    oval(-40, -14, 34, 16, '#2a2531') +
    oval(34, -12, 38, 15, '#2a2531'),
  () => ({ x: -92, y: -192, width: 190, height: 197 }),
);
/**
 * Acts named by a number belong to a step, the others to a line. He nods at 8 and 12 and is
 * startled at 11, where the lamp goes on and he says so himself. From `win` to `win5` his mood
 * falls from smug to tears. If steps are put in another order, `at_8`, `at_11` and `at_12` have to
 * follow their rubbish.
 */
const thief = person('thief', {
  mood: 'worried',
  slots: { mask: { look: 'thiefMask' }, hat: { look: 'beanieHat', color: 'black' } },
  acts: {
    animation: { motion: 'sneak', mood: 'worried' },
    at_8: { motion: 'nod', mood: 'happy' },
    at_11: { motion: 'still', mood: 'shocked' },
    at_12: { motion: 'nod', mood: 'happy' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win5: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * He waits at x 620, out of sight, as the view is 750 wide around 0 and ends at 375. `goes` brings
 * him to x 50 at `win3`, together with his bubble `talk2`, and that is also where his first act,
 * the wave, belongs. His tea and pyjamas show that he has been at home the whole time.
 */
const owner = person('oldMan', {
  wears: 'pyjamas',
  shoes: 'slippers',
  mood: 'happy',
  slots: { cha: { icon: 'hot-beverage', at: 'handLeft', size: 80 } },
  acts: { at_win3: { motion: 'wave', mood: 'happy' }, at_win4: { motion: 'thumbsUp', mood: 'smug' } },
});
/** People who come to light under the rubbish, and are glad of it. */
const freed = (
  what: PropName | ReturnType<typeof drawProp>,
  at: readonly [x: number, y: number],
  size = 90,
  motion: 'float' | 'swing' | 'beat' = 'beat',
) => picture(what, { at, size, hidden, has: [component('NodeAnimation', { motion })] });

/** Tied, and full of rubbish. */
const full = Object.fromEntries(
  Array.from({ length: 16 }, (_, i) => [
    `dai${i + 1}`,
    together({
      [`after_${i + 1}`]: picture('sack', {
        at: [195 + (i % 4) * 42 + (Math.floor(i / 4) % 2) * 14, -530 - Math.floor(i / 4) * 26],
        size: 76,
        tint: i % 2 ? '#e2c9a8' : '#ffffff',
        hidden,
      }),
    }),
  ]),
);

/**
 * Three numbers go together here: 16 sacks in the tray, 16 steps, and 16 full sacks in `full`.
 * Those lie in rows of four, each second row shifted by 14: the sixth has i = 5, so x is 195 + 42
 * + 14 = 251 and y is -530 - 26 = -556. Each is wrapped in a `dai` group because its inner name,
 * such as `after_3`, is also that of a freed thing; side by side in the scene, one would overwrite
 * the other. The picture of step 5 hangs crooked before it and straight after it, in the same
 * place.
 */
export default doorScene({
  id: 30035,
  name: '家里乱了十六处',
  title: '把十六处脏乱装进麻袋',
  levelType: '搞笑',
  view: { at: [0, -160], width: 750 },
  bubbles: {
    talk1: { at: [-190, -325], who: 'mainSk' },
    talk2: { at: [260, -160], who: 'zhuren', tail: 'right' },
  },
  lines: {
    start: ['talk1', '门又没锁，我带了十六个麻袋来偷'],
    start2: ['talk1', '可这也太乱了，我下不去手'],
    win: ['talk1', '舒服了，现在开始偷'],
    win2: ['talk1', '坏了，麻袋全装垃圾了'],
    win3: ['talk2', '辛苦了，垃圾车在楼下'],
    win4: ['talk2', '周五晚上不锁门，家里准干净'],
    win5: ['talk1', '怪不得，我来过三回了'],
  },
  vain: { else: ['talk1', '一样一个麻袋，只装乱的'] },
  handsOut: 'last',
  tray: { what: emptySack, count: 16, size: 110, heap: [20, -615] },
  letsIn: false,
  goes: { win3: { zhuren: [50, -605], talk2: [60, -255] } },
  room: {
    room: picture(backdrop('room', 'night')),
    jia: picture('wallShelf', { at: [-60, 165], size: 330 }),
    jia2: picture('wallShelf', { at: [270, 55], size: 200 }),
    shafa: picture('sofa', { stands: [-215, -235], size: 290 }),
    gui: picture('nightstand', { stands: [50, -235], size: 130 }),
    zhuo: picture('table', { stands: [255, -245], size: 230 }),
    before_5: picture('icon:framed-picture', { at: [160, 285], size: 120, angle: 9 }),
    after_1: freed('icon:butterfly', [-315, 300], 90, 'float'),
    after_2: freed('icon:mouse-face', [205, -55], 80),
    after_4: freed('fishTank', [-60, 228], 110),
    after_5: freed('icon:framed-picture', [160, 285], 120, 'swing'),
    after_6: freed('icon:potted-plant', [-175, 222], 100),
    after_7: freed('icon:teddy-bear', [-285, -125], 100),
    after_8: freed('icon:cat', [-150, -125], 110),
    after_10: freed('icon:parrot', [50, 225], 100, 'swing'),
    after_11: freed(drawProp('lamp', { on: 1 }), [50, -35], 120),
    after_13: freed('icon:alarm-clock', [305, -50], 90, 'swing'),
    after_15: freed('icon:love-letter', [270, 105], 80),
  },
  scene: {
    mainSk: figure(thief, { at: [-290, -615], scale: 0.68 }),
    after_3: freed('icon:hedgehog', [-120, -405], 90),
    after_9: freed('icon:lady-beetle', [0, -415], 70),
    after_12: freed('icon:snail', [110, -405], 90),
    after_14: freed('icon:robot', [215, -400], 90),
    after_16: freed('icon:tulip', [320, -395], 100, 'swing'),
    before_8: together({ zang: picture('stain', { at: [-150, -130], size: 56 }) }),
    before_12: together({ cangying: picture('flies', { at: [112, -365], size: 70 }) }),
    ...full,
    zhuren: figure(owner, { at: [620, -605], scale: 0.68 }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动麻袋到蜘蛛网',
      says: '网收了，蝴蝶谢了我两遍',
      at: [-315, 300],
      size: 110,
      was: 'icon:spider-web',
    },
    {
      id: 2,
      tips: '拖动麻袋到脏碗',
      says: '碗底下住着老鼠，它也嫌乱',
      on: [205, -105],
      size: 110,
      was: 'dishPile',
    },
    {
      id: 3,
      tips: '拖动麻袋到旧报纸',
      says: '报纸底下有只刺猬，扎我一手',
      on: [-120, -455],
      size: 100,
      was: 'icon:rolled-up-newspaper',
    },
    {
      id: 4,
      tips: '拖动麻袋到外卖盒',
      says: '外卖盒挪开，原来家里有鱼',
      on: [-60, 180],
      size: 100,
      was: 'icon:takeout-box',
    },
    {
      id: 5,
      tips: '拖动麻袋到落灰的画',
      says: '灰里有幅画，歪三度我手都抖',
      at: [160, 285],
      size: 130,
      was: 'stain',
    },
    {
      id: 6,
      tips: '拖动麻袋到臭袜子',
      says: '袜子一走，花自己站起来了',
      on: [-175, 180],
      size: 90,
      was: 'icon:socks',
    },
    {
      id: 7,
      tips: '拖动麻袋到破纸箱',
      says: '箱子里有只熊，坐直了',
      at: [-285, -120],
      size: 110,
      was: 'carton',
    },
    {
      id: 8,
      tips: '拖动麻袋到脏衣服',
      says: '沙发露出来了，猫说它等了半年',
      at: [-150, -125],
      size: 120,
      was: 'icon:t-shirt',
    },
    {
      id: 9,
      tips: '拖动麻袋到香蕉皮',
      says: '干我们这行，最怕这个',
      on: [0, -450],
      size: 90,
      was: 'bananaPeel',
    },
    {
      id: 10,
      tips: '拖动麻袋到空酒瓶',
      says: '酒瓶收走，鹦鹉也醒了',
      on: [50, 180],
      size: 100,
      was: 'wineBottle',
    },
    {
      id: 11,
      tips: '拖动麻袋到黑乎乎的灰',
      says: '灯亮了，把我自己吓一跳',
      at: [50, -49],
      size: 130,
      was: soot,
    },
    {
      id: 12,
      tips: '拖动麻袋到过期蛋糕',
      says: '蜗牛排了一礼拜队，没吃上',
      on: [110, -450],
      size: 90,
      was: 'icon:shortcake',
    },
    {
      id: 13,
      tips: '拖动麻袋到泡面桶',
      says: '底下压着闹钟，难怪他起不来',
      on: [305, -105],
      size: 100,
      was: 'cupNoodles',
    },
    {
      id: 14,
      tips: '拖动麻袋到乱电线',
      says: '解开一看，扫地的被绑架了',
      on: [215, -455],
      size: 100,
      was: 'wire',
    },
    {
      id: 15,
      tips: '拖动麻袋到没拆的信',
      says: '十年没拆的信，有封是情书',
      on: [270, 70],
      size: 90,
      was: 'icon:incoming-envelope',
    },
    {
      id: 16,
      tips: '拖动麻袋到碎花瓶',
      says: '碎片收好，踩到了我还得忍着',
      on: [320, -455],
      size: 100,
      was: drawProp('vase', { broken: 1 }),
    },
  ],
});
