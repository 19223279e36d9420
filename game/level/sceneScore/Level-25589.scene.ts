// Three thieves are not happy with the photo on their warrant, and come to have a better one taken.
// The shadow of the photographer wears a policeman's cap.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { figure, picture, words } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

/**
 * Shorthand for the slots that replace or join something later. Each of them is named by `shows`
 * in one of the faults below.
 */
const hidden = true;
/**
 * Marks on the wall from top to bottom, used twice: for the lines in the drawing and for the
 * numbers in `game`. Both step by 92 for each entry, but y grows downwards in the drawing and
 * upwards in the scene, hence plus in one and minus in the other. The third entry, 180, has its
 * line at 560 + 184 = 744 and its number at 310 - 184 = 126.
 */
const HEIGHTS = [200, 190, 180, 170, 160, 150, 140] as const;

/**
 * Later shapes cover earlier ones: first the wall, then the lines, the floor and the skirting over
 * the edge where the two meet. The lowest of the seven lines is at 560 + 6 * 92 = 1112, clear of
 * the skirting at 1260; two more marks would run into it. The second function gives the bounds,
 * 1200 by 1800 from y -50, the same size the picture has in `game`, so nothing is stretched.
 */
const wall = drawing(
  () =>
    rect(0, -50, 1200, 1800, '#dfe6ee') +
    HEIGHTS.map((_, i) => line(`0,${560 + i * 92} 1200,${560 + i * 92}`, '#a9b8c9', 6)).join('') +
    rect(0, 1275, 1200, 475, '#b98a63') +
    rect(0, 1260, 1200, 22, '#8d6a50'),
  () => ({ x: 0, y: -50, width: 1200, height: 1800 }),
);

/** The one who takes the photo stands before them, in his cap. */
const shadow = drawing(
  () =>
    shape('-120,130 -104,52 -40,30 40,30 104,52 120,130', '#6f4a34') +
    oval(0, -8, 46, 52, '#6f4a34') +
    shape('-62,-36 -66,-70 0,-96 66,-70 62,-36', '#6f4a34') +
    oval(0, -34, 72, 12, '#6f4a34'),
  () => ({ x: -120, y: -96, width: 240, height: 226 }),
);

/**
 * Slot names are what the p1 faults hide and show, so a rename has to be made in both places. The
 * shorts and the leg hair are two slots, and p1_foot hides both before the jeans make sense. The
 * jacket has nothing to hide and goes on over the striped top. Both acts hide `shou`, so the
 * rabbit ears don't come back with a later act.
 */
const boss = person('man', {
  mood: 'smug',
  slots: {
    clothes: { wear: 'top', color: 'white', print: 'stripes', printColor: 'black', sleeve: 'long' },
    mask: { look: 'thiefMask' },
    kuzi: { wear: 'shorts', color: 'navy' },
    maotui: { look: 'legHair' },
    huangnanjiao2: { wear: 'jeans', color: 'navy', hidden },
    huangnanduzi: { icon: 'draw:vase', at: 'chest', size: 150, dy: 85, z: 63 },
    shou: { icon: 'victory-hand', at: 'handLeft', size: 100 },
    nanwaitao1: { wear: 'top', color: 'navy', sleeve: 'long', collar: 'white', tie: 'red', hidden },
  },
  acts: {
    fang: { motion: 'idle', mood: 'smug', hides: ['shou'] },
    qi: { motion: 'angry', mood: 'angry', hides: ['shou'] },
  },
});
/**
 * Here the face is a slot and not a mood, so that p2_eyes can swap the scared one for `yanjing`;
 * the mask is separate and stays on through the swap. With `hair` and `shoes` set to none, the
 * head is bald once the cap is gone, and the feet are bare until `xiedai1` is shown.
 */
const round = person('man', {
  wears: 'burglar',
  build: 'fat',
  hair: 'none',
  shoes: 'none',
  slots: {
    face: { face: 'scared', gaze: 'left' },
    mask: { look: 'thiefMask' },
    yanjing: { face: 'happy', hidden },
    maozi1: { look: 'policeHat' },
    yaodai2: { icon: 'money-bag', at: 'chest', size: 110, dy: 95, dx: 10 },
    xiedai1: { shoes: 'sneakers', color: 'red', hidden },
  },
  acts: { qi: { motion: 'cry', mood: 'cry' } },
});
/**
 * One crowbar is drawn in two slots: behind her, where it passes for a second braid beside the
 * ponytail, and hidden in her hand. p3_stick hides the first and shows the second, so it seems to
 * be pulled out. Both are black like the hair, and the trick needs that.
 */
const girl = person('woman', {
  wears: 'burglar',
  hair: 'ponytail',
  hairColor: 'black',
  mood: 'smug',
  slots: {
    mask: { look: 'thiefMask' },
    toufa: { look: 'longFringe', color: 'black' },
    lingzi1: { icon: 'label', at: 'neck', size: 84, dx: 26, dy: 30, turn: 30 },
    gunzi2: { icon: drawProp('crowbar', { color: 'black' }), at: 'behind', size: 150, dx: -74, dy: -105, turn: -20 },
    gunzi1: { icon: drawProp('crowbar', { color: 'black' }), at: 'handLeft', size: 170, hidden },
  },
  acts: { zou: { motion: 'wave', mood: 'joy' } },
});

/**
 * Faults have no ids, but the lines count them in the order they stand: wish_7, about the
 * rattling, belongs to the seventh, p2_yaodai, and before_3, about the vase, to the third, p1_dz.
 * Putting a new fault in the middle would shift the lines after it. Most of `on` is a person and a
 * part of the body, with an offset where needed; `place` gives an area by hand, as for the braid
 * beside p3. The cast at the end keeps the names h200 to h140 out of the scene's type.
 */
export default groupPhotoScene({
  id: 25589,
  name: '合影里的小动作',
  title: '拍张体面的合影',
  teller: { 摄影师: 'man', 老大: 'man', 老二: 'boy', 老三: 'woman' },
  photo: '悬赏五百元，三个一起算',
  view: { at: [0, -10], width: 740 },
  voices: { p1: 'man', p2: 'boy', p3: 'woman' },
  vain: {
    before_1: { p1: ['', '老大：体面点，领子提起来'] },
    before_3: { p1: ['', '老大：体面点，花瓶按住'] },
    p1: ['', '老大：体面点，别给我丢人'],
    p2: ['', '老二：大哥，我站这儿显眼吗'],
    p3: ['', '老三：快拍，我脸都笑僵了'],
    ying: ['', '老二：拍照那位的影子，怎么也戴帽子'],
  },
  lines: {
    '10001': ['', '老大：通缉令上那张太丑，重拍一张'],
    wish_2: ['', '老二：我头上怎么长角了'],
    wish_5: ['', '老二：有警察，离我特别近'],
    wish_7: ['', '老二：我一喘气，就哗啦哗啦响'],
    wish_8: ['', '老二：这地真凉，从脚心凉到头顶'],
    wish_10: ['', '老三：谁老在我脖子上挠痒痒'],
    wish_11: ['', '老三：我就扎了一条辫子，咋两边都沉'],
    wish_12: ['', '老三：谁在后面哼哼，被跟踪了'],
    win: ['', '摄影师：拍得真好，今晚就贴满全城'],
    win2: ['', '老大：我们仨加一块，才值五百'],
    win3: ['', '老三：五百也是钱，我先去举报了'],
  },
  people: {
    p1: figure(boss, { at: [0, -440], scale: 1.1 }),
    p2: figure(round, { at: [-232, -555], scale: 1.1 }),
    p3: figure(girl, { at: [232, -555], scale: 1.1 }),
  },
  faults: {
    p1_cloth: {
      on: ['p1', 'neck', 0, -20],
      swipe: 'up',
      shows: 'nanwaitao1',
      tips: '上滑老大的领口，给他穿上西装',
      says: ['', '老大：这影楼真讲究，墙上还能量身高'],
    },
    p1_finger: {
      on: ['p1', 'handLeft'],
      hides: 'shou',
      acts: 'fang',
      tips: '点击老大比兔耳朵的手指',
      says: ['', '老大：比个兔耳朵，又不犯法'],
    },
    p1_dz: {
      on: ['p1', 'belly'],
      hold: 1,
      hides: 'huangnanduzi',
      tips: '长按老大怀里的花瓶',
      says: ['', '老大：吸气，古董收进去了'],
    },
    p1_foot: {
      on: ['p1', 'knees'],
      place: { at: [0, -355], size: [140, 180] },
      swipe: 'down',
      hides: ['kuzi', 'maotui'],
      shows: 'huangnanjiao2',
      tips: '下滑老大的裤腿',
      says: ['', '老大：裤腿是翻墙的时候卷的'],
    },
    p2_cap: {
      on: ['p2', 'hat'],
      swipe: 'left',
      hides: 'maozi1',
      tips: '左滑左边那个贼的帽子',
      says: ['', '老二：顺手拿的，没看是谁的'],
    },
    p2_eyes: {
      on: ['p2', 'face'],
      swipe: 'right',
      hides: 'face',
      shows: 'yanjing',
      tips: '右滑左边那个贼的眼睛',
      says: ['', '老二：我老觉得门口有警察'],
    },
    p2_yaodai: {
      on: ['p2', 'belly'],
      hides: 'yaodai2',
      tips: '点击左边那个贼腰上的钱袋',
      says: ['', '老二：钱藏好，这年头小偷多'],
    },
    p2_shoe: {
      on: ['p2', 'feet'],
      swipe: 'up',
      shows: 'xiedai1',
      tips: '上滑左边那个贼的光脚',
      says: ['', '老二：鞋跑丢了，幸好又偷了一双'],
    },
    p3_hair: {
      on: ['p3', 'face'],
      swipe: 'up',
      hides: 'toufa',
      tips: '上滑女贼的刘海',
      says: ['', '老三：撩开点，领钱要认脸'],
    },
    p3_yiling: {
      on: ['p3', 'neck', 30, -30],
      swipe: 'up',
      hides: 'lingzi1',
      tips: '上滑女贼领口的吊牌',
      says: ['', '老三：吊牌别剪，明天还得还回去'],
    },
    p3_stick: {
      on: ['p3', 'handRight', -8],
      place: { at: [125, -165], size: [90, 220] },
      swipe: 'left',
      hides: 'gunzi2',
      shows: 'gunzi1',
      tips: '左滑女贼左边那条直辫子',
      says: ['', '老三：这是我家钥匙，谁家都能开'],
    },
    p3_foot: {
      on: ['p3', 'feet', -60, 20],
      thing: 'piggyBank',
      swipe: 'right',
      tips: '右滑地上的存钱罐',
      says: ['', '老三：这猪非要跟我们走'],
    },
  },
  game: {
    wall: picture(wall, { size: [1200, 1800] }),
    ying: picture(shadow, { at: [20, -575], size: 250 }),
    ...(Object.fromEntries(
      HEIGHTS.map((height, i) => [`h${height}`, words(`${height}`, { letters: 24 }, { at: [-326, 310 - i * 92] })]),
    ) as Record<never, never>),
  },
});
