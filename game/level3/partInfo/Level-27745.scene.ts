// A star makes her flat safe from a fan, all of it, and goes to bed hungry. Then a fan of the other kind is at the door: noodles.

import { line, path, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  button,
  component,
  figure,
  group,
  type Place,
  picture,
  seatIn,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * Larger y is higher up here: the bed comes down by a negative y. The drawers stand at -275
 * itself, the cupboard at -188 and both doors at -201, so a change moves them together. Their
 * touch boxes have plain numbers and must be moved by hand.
 */
const WALL = -275;
/**
 * The row of things to carry lies at FLOOR + 40, which is -615, and the bed button at -610. The
 * furniture has its own heights and does not follow this.
 */
const FLOOR = -655;
/**
 * The window, the fan outside it and the board nailed over it take their places from here, at
 * heights 195, 193 and 215.
 */
const WINDOW = [-265, 195] as const;
/**
 * The patch hole2 comes in as hole1 is hidden, so both need the same spot. The eye shares it too,
 * and at 62 it fits inside the hole of 90.
 */
const HOLE = [-85, 190] as const;
/**
 * Swiping carbinetBox brings carbinet2 but does not hide carbinet1, so the open cupboard has to
 * lie exactly over the shut one. The one with the fan in it uses the same place and scale.
 */
const CUPBOARD = { stands: [-290, WALL + 87], scale: 0.6 } as const;
/**
 * Shut, open and with the fan inside, the door keeps this place. The bolt at [-40, -100] and the
 * touch boxes do not read it.
 */
const DOOR = { stands: [-65, WALL + 74], scale: 0.66 } as const;
/**
 * Same height and scale as DOOR, so the two doors match. #visitBath swaps the shut and open
 * pictures here, and they would jump if their places differed.
 */
const BATH = { stands: [290, WALL + 74], scale: 0.66 } as const;
/**
 * Back and front of the bed share this place so that they join, with the sleeper listed between
 * them. All three are in one group, which #shorten lowers by 54; the legs, bad6 and underBed are
 * outside it and stay where they are.
 */
const BED = { stands: [200, -532], scale: 0.95 } as const;
/**
 * Just the sofa picture reads this. The seam and the seated man repeat -245 as a plain number, so
 * a sofa that moves needs them moved as well.
 */
const SOFA = { stands: [-245, -500], size: 220 } as const;
/**
 * The words on the screen sit 24 above this centre, at 174, and the live picture bad1 sits 6
 * above, at 156. The cable and wireBox have their own numbers.
 */
const SCREEN = { at: [115, 150], size: 190 } as const;

/**
 * The second curve has the same ends as the top edge but bends down to 24 instead of up to 4, and
 * the two together make the mouth of the sack. The bounds reach from 4 to 4 + 118 = 122, the
 * lowest point the outline is pulled to, so nothing is cut off.
 */
const cement = drawing(
  () =>
    path('M8 14C30 4 78 4 100 14L106 112C80 122 28 122 2 112Z', '#b9bcc8') +
    path('M8 14C30 24 78 24 100 14', 'none', 'stroke="#8d93a5" stroke-width="5"') +
    written('水泥', 16, 38, 76, 50, '#5b4668'),
  () => ({ x: 0, y: 4, width: 108, height: 118 }),
);
/** Two brackets and a bar. Shut, it reaches into the frame. */
const bolt = (x: number) =>
  drawing(
    () =>
      rect(x, 16, 84, 14, '#e8ebf2', 7) +
      rect(x + 38, 4, 10, 22, '#e8ebf2', 5) +
      rect(34, 8, 14, 30, '#8d93a5', 4) +
      rect(84, 8, 14, 30, '#8d93a5', 4),
    () => ({ x: 0, y: 0, width: 130, height: 42 }),
  );
/**
 * Six stripes start at x 14 and end at 14 + 5 * 25 = 139, each with its foot 6 further left, so
 * they stay inside the 150. #seal shows the strip, and resume takes it off again if the board was
 * shut in.
 */
const strip = drawing(
  () => rect(0, 0, 150, 26, '#ffd95c') + repeat(6, i => line(`${14 + i * 25},3 ${8 + i * 25},23`, '#f2b93a', 3)),
  () => ({ x: 0, y: 0, width: 150, height: 26 }),
);
/**
 * Each cross is 14 wide and the next begins 24 further on, which leaves gaps of 10. The seventh
 * runs from 150 to 164, and with half its stroke reaches 166.5, still within 172.
 */
const seam = drawing(
  () =>
    repeat(
      7,
      i =>
        line(`${6 + i * 24},4 ${20 + i * 24},22`, '#f2574f', 5) +
        line(`${20 + i * 24},4 ${6 + i * 24},22`, '#f2574f', 5),
    ),
  () => ({ x: 0, y: 0, width: 172, height: 26 }),
);
/** From the television down to what sends its pictures, or pulled out. */
const cable = (isIn: boolean) =>
  drawing(
    () =>
      path(isIn ? 'M30 0C30 40 14 50 30 92' : 'M30 0C30 26 60 24 58 52', 'none', 'stroke="#f2f2f7" stroke-width="7"') +
      rect(isIn ? 20 : 48, isIn ? 84 : 48, 20, 16, '#f2574f', 4),
    () => ({ x: 0, y: 0, width: 76, height: 102 }),
  );

/** Somebody could lie between them. */
const legs = drawing(
  () => rect(8, 0, 264, 62, '#3d3358') + [4, 262].map(x => rect(x, 0, 14, 66, '#8a4b22', 3)).join(''),
  () => ({ x: 0, y: 0, width: 280, height: 66 }),
);

/**
 * The beans are hidden until animation2 shows them, so they appear when #eat plays that act.
 * scared is asked for by name when a fan gets in; rename an act here and the level must follow.
 */
const star = person('beauty', {
  wears: 'pyjamas',
  mood: 'worried',
  slots: { glasses: { look: 'sunglasses' }, beans: { icon: 'beans', at: 'handRight', size: 100, hidden: true } },
  acts: {
    animation2: { motion: 'eat', mood: 'joy', shows: ['beans'] },
    scared: 'scared',
  },
});
/**
 * One fan serves bad1, bad2, bad3, bad4 and bad7 at different scales, so a change of look reaches
 * all of them. The ones on the sofa and under the bed are built apart, because they need another
 * pose.
 */
const fan = person('man', {
  mood: 'love',
  slots: { band: { icon: 'heart-with-ribbon', at: 'head', size: 80 }, stick: { icon: 'magic-wand' } },
  acts: { animation: 'wave' },
});
/**
 * She takes the place of mainSk in winAnim, so both wear pyjamas. at_door carries the key of the
 * line door, the first one spoken after the quilt picture is hidden.
 */
const sleeper = person('beauty', {
  pose: 'desk',
  wears: 'pyjamas',
  mood: 'asleep',
  acts: { at_door: { motion: 'still', mood: 'hungry' } },
});
/** He has opened it, and stands inside. */
const inside = (what: 'door' | 'wardrobe', place: Place, [x, y]: readonly [number, number], scale: number) =>
  group(
    { ajar: picture(drawProp(what, { open: 1 }), place), who: figure(fan, { at: [x, y], scale }) },
    { hidden: true },
  );
/**
 * Hangs on chouqi, which stays hidden until #visitBath has waited a second and shut the bathroom
 * door again.
 */
const smells = component('NodeAnimation', { motion: 'beat', size: 6, seconds: 1.2 });

/**
 * Step ids are the ids of the boxes in the level. The first step left undone also picks the
 * picture: forget the latch, step 4, with 1 to 3 done, and bad4 appears. That name is joined from
 * "bad" and the number under a cast, so the type check will not notice if one of bad1 to bad8 is
 * renamed. What is hidden here waits for a box or an animation to show it. Boxes made with
 * undefined bring no art: boardBox lies over board at the same [-290, -115], and the level hides
 * the board while it is lifted.
 */
export default partInfoScene({
  id: 27745,
  name: '粉丝追到家了',
  title: '堵住八个漏洞再睡觉',
  levelType: '动脑',
  view: { at: [0, -472], width: 750 },
  messageAt: [0, 330],
  bubbles: {
    talk1: { at: [40, -270], who: 'mainSk' },
    talk2: { at: [0, 0], who: 'anybody' },
    talk3: { at: [180, -290], who: 'inBed', tail: 'right' },
  },
  lines: {
    '1_9': ['talk1', '有个粉丝太疯了，总觉得他在看我', 3.5],
    full: ['talk1', '浴室太香了，谁都想躲进来'],
    warn_tapeBox: ['talk1', '等下，柜子里还有块木板'],
    not_3: ['talk1', '木板还在柜子里，先拿出来'],
    dry: ['talk1', '干粉糊不上墙，直往下掉'],
    under: ['talk1', '床底下太高，能躺一个人'],
    ready: ['talk1', '吃了三碗豆子，肚子开始唱歌'],
    '1_10': ['talk3', '安全了，终于能睡了', 2.5],
    '2_11': ['talk2', '我是你最忠实的粉丝', 1.5],
    door: ['', '您好，您点的粉丝到门口了'],
    last: ['talk3', '门闩插死了，你从门缝塞进来'],
  },
  vain: {
    before_8: { hole1: { powderBox: 'dry', brought: ['talk1', '这个塞不住，得拿东西糊'] } },
    before_1: { television: { brought: ['talk1', '没用，线还连着呢'] } },
    before_2: { window1: { brought: ['talk1', '这个挡不住，他还看得见'] } },
    before_4: { doorBox: { brought: ['talk1', '这个拦不住，他会开锁'] } },
    before_5: { sofa: { brought: ['talk1', '这个封不住，得缝上才行'] } },
    before_6: { underBed: 'under' },
    before_7: { bathRoomDoor1: 'full' },
  },
  steps: [
    {
      id: 1,
      tips: '下滑电视的直播线',
      says: ['talk1', '直播忘关了，难怪他啥都知道'],
      next: ['talk1', '等下，直播怎么还开着'],
    },
    {
      id: 2,
      tips: '右滑打开柜子，|拖动木板到窗户',
      says: ['talk1', '钉上木板，月亮也别想看'],
      next: ['talk1', '窗户外面怎么有人'],
    },
    { id: 3, tips: '拖动胶带到柜子', says: ['talk1', '封好了，谁也别想躲进去'], next: ['talk1', '柜子里谁在打喷嚏'] },
    {
      id: 4,
      tips: '双击打开门，|左滑门闩',
      says: ['talk1', '插上门闩，我自己都出不去'],
      next: ['talk1', '门怎么自己开了'],
    },
    {
      id: 5,
      tips: '下滑打开抽屉，|拖动针线到沙发',
      says: ['talk1', '沙发缝死了，谁也钻不进来'],
      next: ['talk1', '沙发上坐的是谁'],
    },
    {
      id: 6,
      tips: '拖动锤子到床上',
      says: ['talk1', '床腿敲短了，底下钻不进人'],
      next: ['talk1', '床底下谁先躺下了'],
    },
    {
      id: 7,
      tips: '拖动豆子给女明星，|拖动女明星到浴室门',
      says: ['talk1', '味道这么大，他躲不了三秒'],
      next: ['talk1', '浴室里谁在唱我的歌'],
    },
    {
      id: 8,
      tips: '拖动水泥粉到水桶，|拖动水桶到墙洞',
      says: ['talk1', '洞堵上了，邻居别再递纸条'],
      next: ['talk1', '墙洞里有只眼睛'],
    },
    { id: 9, extra: true, tips: '点击睡觉' },
  ],
  game: {
    room: picture(backdrop('room', 'night')),
    window1: picture(drawProp('window', { night: 1 }), { at: WINDOW, size: 150 }),
    bad2: window(
      [128, 138],
      { outside: figure(fan, { at: [0, -215], scale: 0.5 }) },
      { at: [WINDOW[0], WINDOW[1] - 2], hidden: true },
    ),
    boardWindow: picture('plank', { at: [WINDOW[0], WINDOW[1] + 20], size: [190, 72], hidden: true }),
    hole1: picture('icon:hole', { at: HOLE, size: 90 }),
    bad8: picture('icon:eye', { at: HOLE, size: 62, hidden: true }),
    hole2: picture(drawProp('puddle', { color: 'grey' }), { at: HOLE, size: [120, 80], hidden: true }),
    television: picture('television', SCREEN),
    screen: words(
      '直播中',
      { letters: 34, color: '#ffffff', rim: '#e0313a' },
      { at: [SCREEN.at[0], SCREEN.at[1] + 24] },
    ),
    bad1: window(
      [176, 100],
      {
        inside: picture(backdrop('room')),
        who: figure(fan, { at: [28, -182], scale: 0.42 }),
        live: words('直播中', { letters: 22, color: '#ffffff', rim: '#e0313a' }, { at: [-46, 34] }),
      },
      { at: [SCREEN.at[0], SCREEN.at[1] + 6], hidden: true },
    ),
    router: picture('router', { stands: [115, -72], size: 90 }),
    wire1: picture(cable(true), { at: [123, 30], size: 76 }),
    wire2: picture(cable(false), { at: [123, 30], size: 76, hidden: true }),
    door1: picture('door', DOOR),
    door2: group(
      {
        open: picture(drawProp('door', { open: 1 }), DOOR),
        latch1: picture(bolt(46), { at: [-40, -100], size: 96 }),
        latch2: picture(bolt(0), { at: [-40, -100], size: 96, hidden: true }),
      },
      { hidden: true },
    ),
    bad4: inside('door', DOOR, [-55, DOOR.stands[1]], 0.42),
    bathRoomDoor1: picture('door', BATH),
    bathRoomDoor2: picture(drawProp('door', { open: 1 }), { ...BATH, hidden: true }),
    bath: words('浴室', { letters: 28, color: '#ffffff', rim: '#3f8fc4' }, { at: [290, 106] }),
    bad7: inside('door', BATH, [300, BATH.stands[1]], 0.42),
    chouqi: picture('stink', { at: [290, -190], size: 120, hidden: true, has: [smells] }),
    carbinet1: picture('wardrobe', CUPBOARD),
    carbinet2: picture(drawProp('wardrobe', { open: 1 }), { ...CUPBOARD, hidden: true }),
    board: picture('plank', { at: [-290, -115], size: 120, angle: 70, hidden: true }),
    bad3: inside('wardrobe', CUPBOARD, [-300, CUPBOARD.stands[1] + 8], 0.36),
    tape: picture(strip, { at: [-290, -50], size: 130, angle: -12, hidden: true }),
    drawer: picture('drawers', { stands: [110, WALL], size: 110 }),
    drawerOpen: picture(drawProp('drawers', { open: 2 }), { stands: [110, WALL], size: 110, hidden: true }),
    sofa: picture('sofa', SOFA),
    thorn: picture(seam, { at: [-245, -440], size: 160, hidden: true }),
    bad5: figure(person('man', { pose: 'sit', mood: 'love', slots: { stick: { icon: 'magic-wand' } } }), {
      at: [-245, -500],
      scale: 0.5,
      hidden: true,
    }),
    legs: picture(legs, { at: [200, -565] }),
    bad6: window(
      [252, 62],
      { who: figure(person('man', { pose: 'lie', mood: 'love' }), { at: [0, -62], scale: 0.38 }) },
      { at: [200, -563], hidden: true },
    ),
    bed: group({
      bed1: picture(drawProp('bed', { part: 'back' }), BED),
      inBed: figure(sleeper, { ...seatIn('bed', BED.stands, sleeper, BED.scale), hidden: true }),
      bedFront: picture(drawProp('bed', { part: 'front' }), BED),
    }),
    underBed: area([290, 180], { at: [200, -505] }),
    quilt: picture('zzz', { at: [270, -330], size: 90, hidden: true }),
    hammerSk: figure(moving({ hammer: 'icon:hammer' }, { animation: 'strike' }), { at: [200, -560], hidden: true }),
    mainSk: figure(star, { at: [-30, -600], scale: 0.58 }),
    mainNode: area([130, 230], { at: [-30, -435] }),
  },
  boxes: {
    wireBox: touched([120, 120], { at: [115, 10] }),
    carbinetBox: touched([160, 250], { at: [-290, -52] }),
    doorBox: touched([140, 280], { at: [-65, -62] }),
    latchBox: touched([110, 100], { at: [-40, -100], hidden: true }),
    boardBox: carried(undefined, { at: [-290, -115], size: [120, 130], hidden: true }),
    drawerBox: touched([110, 120], { at: [110, -215] }),
    needleworkBox: carried('icon:sewing-needle', { at: [110, -310], size: 80, hidden: true }),
    nvBox: carried(undefined, { at: [-30, -460], size: [130, 260], hidden: true }),
    tapeBox: carried('tape', { at: [-320, FLOOR + 40], size: 84 }),
    hammerBox: carried('icon:hammer', { at: [-225, FLOOR + 40], size: 84 }),
    foodBox: carried('icon:beans', { at: [-130, FLOOR + 40], size: 84 }),
    powderBox: carried(cement, { at: [45, FLOOR + 40], size: 84 }),
    cupBox: carried('icon:bucket', { at: [140, FLOOR + 40], size: 84 }),
    bucketBox: carried('icon:bucket', { at: [100, FLOOR + 40], size: 96, hidden: true }),
    checkWinBox: button('睡觉', [170, 84], { at: [285, FLOOR + 45] }, { parts: { click: area([0, 0]) } }),
  },
});
