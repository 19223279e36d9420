// She has taken the moon home for a night light, and the lady who lives on it knocks.
// Things that give that away are served on a plate, and the moon itself is eight months old.

import { dot, line, rect, scatter, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, picture, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * What a finished step brings in starts hidden through this flag: of the two poems, old_11 lacks
 * it and shows, new_11 has it and waits.
 */
const hidden = true;
/** Poems hang on the wall by two nails. */
const strip = drawing(
  () =>
    rect(0, 0, 260, 76, '#c8322b', 6) +
    rect(7, 7, 246, 62, '#e2463d', 4) +
    dot(16, 16, 5, '#ffe08a') +
    dot(244, 16, 5, '#ffe08a'),
  () => ({ x: 0, y: 0, width: 260, height: 76 }),
);
/**
 * Discs laid from large to small, each covering the middle of the one before: blue with radius 50
 * under white with 43 leaves a ring 7 wide. The lowest disc sits 2 lower as a shadow, so the box
 * is 122 high but 120 wide. The drawing is both the tray item and the plate under things; a size
 * pair such as 130 by 36 squashes it into a flat oval that seems to lie on the shelf or floor.
 */
const plate = drawing(
  () =>
    dot(60, 62, 58, '#8fa3c4') +
    dot(60, 60, 58, '#ffffff') +
    dot(60, 60, 50, '#4f86d6') +
    dot(60, 60, 43, '#ffffff') +
    dot(60, 60, 34, '#dfe9f8') +
    dot(60, 60, 32, '#f7faff'),
  () => ({ x: 0, y: 0, width: 120, height: 122 }),
);
/** It pulls towards the window. */
const tether = drawing(
  () => line('10,0 24,60 6,120 16,180', '#fff2c0', 5),
  () => ({ x: 0, y: 0, width: 34, height: 180 }),
);
/**
 * The moon, 130 across, reaches 65 above its centre; the tether, 160 long and centred at -150,
 * ends at -230. That makes 295 in all, the size that yueliang is given below, so the moon keeps
 * its 130. A longer tether with the same size there would shrink the moon.
 */
const balloon = collage(['icon:full-moon', 0, 0, 130], [tether, 0, -150, 160]);

/** White squares with yellow blossoms. */
const riceCake = drawing(
  () =>
    shape('0,60 34,44 100,44 66,60', '#fffaf0') +
    rect(0, 60, 66, 40, '#ffeec8', 3) +
    shape('66,60 100,44 100,82 66,100', '#f3d9a0') +
    shape('24,24 52,10 108,10 80,24', '#fffdf6') +
    rect(24, 24, 56, 32, '#ffeec8', 3) +
    shape('80,24 108,10 108,42 80,56', '#f3d9a0') +
    scatter('52,17 70,14 86,18 62,20 18,54 84,50', ([x, y]) => dot(x, y, 4, '#ffb52e')),
  () => ({ x: 0, y: 8, width: 110, height: 94 }),
);

/**
 * The three round slots are a stack ordered by z. The plate (150, z 51) lies wholly behind the
 * moon (176, z 52), so it disappears once the moon is in. The blue disc (154, z 53) is 22 smaller
 * than the moon and leaves a rim of about 11 showing at the sides. Changing a size or dy alone can
 * let the plate peep out or hide the rim.
 */
const girl = person('woman', {
  hair: 'braid',
  wears: 'sundress',
  color: '#0074ba',
  mood: 'worried',
  slots: {
    new_7: { icon: 'draw:plate', at: 'chest', size: 150, dy: 70, z: 51, hidden },
    after_8: { icon: 'full-moon', at: 'chest', size: 176, dy: 80, z: 52, hidden },
    new_8: { icon: 'blue-circle', at: 'chest', size: 154, dy: 78, z: 53, hidden }, // her dress over it
    after_9: { look: 'belt', hidden },
  },
  acts: {
    at_7: { motion: 'still', mood: 'worried' },
    at_8: { motion: 'still', mood: 'shocked' },
    at_9: { motion: 'handsOnHips', mood: 'smug' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'bow', mood: 'shy' },
  },
});
/**
 * She has no act for win3, because that line has a page of its own with the tenant figure on it.
 * Her anger on arrival has turned to joy by win2, when the moon passes for a baby.
 */
const lady = person('consort', {
  color: 'white',
  mood: 'angry',
  slots: { deng: { icon: 'red-paper-lantern', at: 'handLeft', size: 100 } },
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_win: { motion: 'lookAround', mood: 'happy' },
    at_win2: { motion: 'clap', mood: 'joy' },
    at_lose: { motion: 'point', mood: 'angry' },
  },
});
/**
 * Same role and colour as the lady, so she reads as the same person, but made apart because here
 * she floats and is disgusted. She appears on the win3 page: her feet at 75 fall inside the plate,
 * which is centred at 190 with size 300 and so begins near 40.
 */
const tenant = person('consort', { color: 'white', mood: 'disgusted', acts: { animation: 'float' } });

/**
 * The tray count follows from the steps: 14 in all, less step 8, which takes the moon, and step 9,
 * which takes the belt, leaves 12 plates. A new plate step needs one more. Steps 7, 8 and 9 form a
 * chain through after, and the belt lies behind guizi, which a double tap opens first. Step 10 is
 * a trap unless step 8 is done, so the window has to wait for the moon to be hidden. The numbers
 * in keys such as no_8, spoilt_10 and lose_10 are step ids too.
 */
export default doorScene({
  id: 28879,
  name: '摘下月亮送你',
  title: '藏好月亮再开门',
  levelType: '搞笑',
  view: { at: [-20, -60], width: 750 },
  bubbles: {
    talk1: { at: [-95, -5], who: 'mainSk' },
    talk2: { at: [225, 45], who: ['before_open', 'guest'], tail: 'right' },
  },
  lines: {
    start: ['talk2', '开门，谁把我家摘走了'],
    start2: ['talk1', '拿盘子遮，先藏月亮再开窗'],
    no_7: ['talk1', '先给我个盘子挡着，她看得见'],
    no_8: ['talk1', '先把月亮塞进来，再勒皮带'],
    spoilt_10: ['talk1', '坏了，月亮自己飞出去了'],
    no_9: ['talk1', '先别开，肚子里那个往下滑呢'],
    not_14: ['talk1', '先别开，到处都是月亮的东西'],
    win: ['talk2', '打扰了，原来是孕妇，几个月了'],
    win2: ['talk1', '满月'],
    win3: ['', '天上挂的盘子也行，就是有点油'],
    win4: ['', '那晚的月光，有股红烧肉味'],
    lose: ['talk2', '满屋子月亮味，还我房子'],
    lose_10: ['talk2', '我家自己飞回去了，车费你出'],
  },
  vain: { before_7: { yueliang: 'no_7' }, after_7: { yueliang: '7' } },
  tray: { what: plate, count: 12, size: 96 },
  room: {
    room: picture(backdrop('room', 'night')),
    men: door(),
    jia: picture('wallShelf', { at: [30, 130], size: 230 }),
    shi: picture(strip, { at: [-50, 345], size: 240 }),
    after_2: picture(plate, { at: [-290, 54], size: [130, 36], hidden }),
    after_4: picture(plate, { at: [-50, 152], size: [100, 28], hidden }),
    after_6: picture(plate, { at: [30, 152], size: [100, 28], hidden }),
    old_11: words('床前明月光', { letters: 30, color: '#ffe08a' }, { at: [-50, 345] }),
    new_11: words('床前明盘光', { letters: 30, color: '#ffe08a' }, { at: [-50, 345], hidden }),
  },
  openers: {
    guizi: {
      by: 'double',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [-290, -235],
      scale: 0.6,
      says: '柜子里有皮带，勒月亮正好',
    },
  },
  things: {
    pidai: { what: 'belt', at: [-290, -120], size: 90, behind: 'guizi' },
    yueliang: { what: balloon, at: [75, -162], size: 295 },
  },
  pages: {
    win3: {
      ye: picture(backdrop('rooftop', 'moonless')),
      pan: picture(plate, { at: [-20, 190], size: 300, has: [component('NodeAnimation', { motion: 'beat' })] }),
      ta: figure(tenant, { at: [-20, 75], scale: 0.54 }),
    },
  },
  scene: {
    after_spoilt_10: picture('icon:full-moon', { at: [-219, 252], size: 38, hidden }), // far away, in the open window
    after_1: picture(plate, { at: [-318, -446], size: [140, 44], hidden }),
    after_13: picture(plate, { at: [50, -446], size: [140, 40], hidden }),
    mainSk: figure(girl, { at: [-95, -420], scale: 0.8 }),
    guest: figure(lady, { at: [235, -420], scale: 0.82, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动盘子到玉兔',
      says: '玉兔坐盘子上，就是糯米团',
      on: [-320, -455],
      size: 110,
      was: 'icon:rabbit',
      now: 'icon:rabbit',
    },
    {
      id: 2,
      tips: '拖动盘子到柜子上的桂花',
      says: '桂花装盘，就是桂花糕',
      on: [-290, 45],
      size: 100,
      was: 'icon:blossom',
      now: riceCake,
    },
    {
      id: 3,
      tips: '拖动盘子到梯子',
      says: '梯子放盘子，就是碗架',
      on: [-215, -455],
      size: 150,
      was: 'ladder',
      gets: [plate, 70],
    },
    {
      id: 4,
      tips: '拖动盘子到星星',
      says: '顺手摘的星星，装盘就是饼干',
      on: [-50, 145],
      size: 80,
      was: 'icon:glowing-star',
      now: 'icon:cookie',
    },
    {
      id: 5,
      tips: '拖动盘子到鱼竿',
      says: '钓月亮的鱼竿，挂盘子就是风铃',
      on: [165, -455],
      size: 120,
      was: 'icon:fishing-pole',
      gets: [plate, 50],
    },
    {
      id: 6,
      tips: '拖动盘子到月球石头',
      says: '月球石头装盘，就是馒头',
      on: [30, 145],
      size: 80,
      was: 'icon:rock',
      now: 'steamedBun',
    },
    {
      id: 7,
      tips: '拖动盘子给女孩',
      says: '我挡着点，肚子这还能塞个圆的',
      area: [140, 270, { at: [-95, -170] }],
    },
    {
      id: 8,
      tips: '拖动月亮给女孩',
      says: '有点凉，还往下滑',
      area: [150, 290, { at: [-95, -190] }],
      takes: 'yueliang',
      after: 7,
    },
    {
      id: 9,
      tips: '双击打开柜子，|拖动皮带给女孩',
      says: '勒紧了，它还踢我一脚',
      area: [150, 290, { at: [-95, -190] }],
      takes: 'pidai',
      after: 8,
    },
    {
      id: 10,
      tips: '拖动盘子到窗户',
      says: '窗外挂个盘子，先顶一晚',
      at: [-240, 215],
      size: 140,
      area: [110, 95, { at: [-240, 230] }], // too early it loses: whoever aims at the flower below is spared
      was: drawProp('window', { night: 1, moonless: 1 }),
      now: drawProp('window', { night: 1, open: 1, moonless: 1 }),
      gets: [plate, 60],
      trap: '您已游戏失败，月亮还没藏好，不能开窗',
      unless: 8,
      ends: ['yueliang'],
    },
    { id: 11, tips: '拖动盘子到墙上的诗', says: '诗也改了，诗人不会介意', area: [230, 100, { at: [-50, 345] }] },
    {
      id: 12,
      tips: '拖动盘子到望远镜',
      says: '望远镜扣盘子，就是台灯',
      on: [110, 145],
      size: 85,
      was: 'icon:telescope',
      now: 'lamp',
    },
    {
      id: 13,
      tips: '拖动盘子到火箭',
      says: '火箭装盘，就是胡萝卜',
      on: [50, -455],
      size: 120,
      was: 'rocket',
      now: 'icon:carrot',
    },
    { id: 14, tips: '最后拖动盘子到门', area: DOOR },
  ],
});
