// He has eaten his wife's burger and blames the dog. They have no dog, but paw prints, and by and
// by everything that he ever did is the dog's fault. In the end he has to be the dog himself.

import { heart, line, oval, rect, repeat, scatter } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand for slots, pictures and groups that start out of sight and come out later. Leave it
 * off and the piece is there from the first moment, which gives the joke away.
 */
const hidden = true;
/**
 * Five ovals parted by spaces, the pad first and then four toes: centre x and y, then the two
 * radii. The pad 50,66,30,25 thus runs from 20 to 80 across and from 41 to 91 down.
 */
const PAW = '50,66,30,25 16,42,11,15 38,20,11,16 62,20,11,16 84,42,11,15';
/**
 * Adds the rim to both radii and leaves the centres alone. The paw draws rim 6 in white and then
 * rim 0 in brown, which leaves a white edge; the other way round the white would hide the brown.
 * The box must hold that edge: the last toe ends at 84 + 11 + 6 = 101 and the box at 102, the
 * middle toes begin at 20 - 16 - 6 = -2 and the box at -3. A wider rim needs a larger box.
 */
const pads = (rim: number, colour: string) =>
  scatter(PAW, ([x, y, wide, high]) => oval(x, y, wide + rim, high + rim, colour));
/** Of a dog that nobody has seen. */
const paw = drawing(
  () => pads(6, '#ffffff') + pads(0, '#6b4226'),
  () => ({ x: -2, y: -3, width: 104, height: 102 }),
);
/** Behind the sliding door. */
const bathroom = drawing(
  () =>
    rect(0, 0, 150, 290, '#ffffff', 4) +
    rect(8, 8, 134, 282, '#bfe6ee') +
    repeat(4, i => line([[8, 60 + i * 56, 0] as const, [142, 60 + i * 56, 0] as const], '#a6d5e0', 3)) +
    repeat(2, i => line([[52 + i * 45, 8, 0] as const, [52 + i * 45, 290, 0] as const], '#a6d5e0', 3)),
  () => ({ x: 0, y: 0, width: 150, height: 290 }),
);
/**
 * The shut door, on the same 150 by 290 canvas as the bathroom behind it. The room is placed at
 * size 140 and the door at 271 around one centre; 140 to 271 is the ratio of 150 to 290, so the
 * door just covers the room. Change one size and the other has to follow, or the room shows at the
 * edges.
 */
const frosted = drawing(
  () =>
    rect(0, 0, 150, 290, '#ffffff', 4) +
    rect(14, 16, 122, 258, '#d6eef5', 4) +
    line('40,60 90,30', '#ffffff', 8) +
    line('40,90 110,46', '#ffffff', 5) +
    rect(6, 130, 14, 60, '#9aa6b8', 6),
  () => ({ x: 0, y: 0, width: 150, height: 290 }),
);
/**
 * A calendar leaf with its heart in the middle. The paw of step 5 goes to -272, 148, right of and
 * below the leaf's centre at -310, 185, so that the marked day stays in view.
 */
const page = drawing(
  () => rect(0, 0, 110, 106, '#fffaf2', 8) + rect(0, 0, 110, 26, '#f2596f', 8) + heart(55, 66, 28, '#f2596f'),
  () => ({ x: 0, y: 0, width: 110, height: 106 }),
);

/**
 * The base wears nothing because the clothes are slots that change with the step in their name. At
 * 15 the blue cardigan gives way to brown with a darker print, which reads as fur and goes with
 * the towel browned at 8. The burger of 16 has z 90 to stay in front of the face. Both win acts
 * repeat the crawl and the left view, so he is still on all fours when his wife is in.
 */
const husband = person('father', {
  wears: 'nothing',
  shoes: 'slippers',
  shoeColor: 'blue',
  mood: 'scared',
  slots: {
    after_15: { wear: 'pyjamas', color: '#c98f4f', printColor: '#9a6242', collar: '#c98f4f', hidden },
    before_8: { wear: 'pyjamas', color: 'blue', printColor: 'blue' }, // as smooth as the towel still is
    before_15: { wear: 'cardigan', color: 'blue' },
    after_14: { look: 'dogFace', hidden },
    after_16: { icon: 'hamburger', at: 'face', size: 84, dy: 46, z: 90, hidden },
  },
  acts: {
    at_14: { pose: 'crouch', mood: 'worried' },
    at_15: { motion: 'happy', pose: 'crouch', mood: 'happy' },
    at_16: { motion: 'crawl', pose: 'crawl', view: 'left', mood: 'joy' },
    at_win: { motion: 'still', pose: 'crawl', view: 'left', mood: 'joy' },
    at_win3: { motion: 'scared', pose: 'crawl', view: 'left', mood: 'shocked' },
    at_lose: { motion: 'still', mood: 'shy' },
  },
});
/**
 * Her money bag is the one from the safe: the group before_win3 takes it away there at the same
 * line at which at_win3 shows it in her hand. Rename one cue without the other and there are two
 * bags, or none.
 */
const wife = person('mother', {
  color: 'wine',
  mood: 'angry',
  slots: { qian: { icon: 'money-bag', at: 'handLeft', size: 90, hidden } },
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_win: { motion: 'lookAround', mood: 'shocked' },
    at_win3: { motion: 'point', mood: 'love', shows: ['qian'] },
    at_lose: { motion: 'handsOnHips', mood: 'bored' },
  },
});

/**
 * The negative first scale mirrors the fridge. The burger and the area of step 1 share its x of
 * -285, so they have to move with it.
 */
const FRIDGE = { stands: [-285, -240], scale: [-0.68, 0.68] } as const;
/**
 * Hangs over the window and over the flower and the game console of steps 3 and 4, which name it
 * as what they are behind.
 */
const CURTAIN = { at: [-110, 255], size: 320 } as const;
/**
 * The bag of step 13 lies inside, so it moves with the safe. There it is given by its foot, -226,
 * and in before_win3 by its centre: -226 + 84 / 2 = -184.
 */
const SAFE = { stands: [10, -240], scale: 0.72 } as const;

/**
 * The step ids tie this table to the slots, the lines, the level class and its plays, so
 * renumbering one means renumbering them all. The tray holds 15 paws for 17 steps, since 15 takes
 * the towel and 16 the burger. Steps 14, 15 and 16 form a chain through after, and the bathroom
 * door waits for 7 because its paw goes on the closed door. That paw sits inside before_yushimen
 * to leave with the door. The double tap time and swipe reach under set are repeated in the level
 * class and have to agree.
 */
export default doorScene({
  id: 29583,
  name: '谁偷了汉堡',
  title: '全赖给狗再开门',
  set: { doubleTapSeconds: 0.25, swipeReach: 30 },
  levelType: '搞笑',
  view: { at: [-20, -60], width: 750 },
  sounds: {
    once_lian: { sound: 'done' },
    once_yushimen: { sound: 'done' },
    once_baoxian: { sound: 'done' },
    once_bingxiang: { sound: 'done' },
  },
  bubbles: {
    talk1: { at: [150, 10], who: 'laogong' },
    talk2: { at: [-5, -15], who: 'guest' },
  },
  lines: {
    start: ['talk1', '坏了，老婆两个汉堡，我偷吃一个'],
    start2: ['talk1', '就说狗干的，可咱家没狗'],
    not_yushimen: ['talk1', '先盖爪印，不然算我开的'],
    no_8: ['talk1', '毛巾光溜溜的，哪像狗毛'],
    no_14: ['talk1', '得先有耳朵，再长毛'],
    no_15: ['talk1', '不能再吃了，这是证据'],
    not_17: ['talk1', '先别开，狗的罪还没定完'],
    win: ['talk2', '原来全是狗干的'],
    win2: ['talk1', '汪'],
    win3: ['', '乖，妈妈带你打针去'],
    lose: ['', '咱家没养狗，就养了你'],
  },
  tray: { what: paw, count: 15, size: 90 },
  room: {
    room: picture(backdrop('room'), { tint: '#fff3dc' }),
    chuang: picture('window', { at: [-110, 245], size: 220 }),
    men: door(),
    jia: picture('wallShelf', { at: [160, 200], size: 210 }),
    rili: picture(page, { at: [-310, 185], size: 110 }),
    yushi: picture(bathroom, { at: [-130, -100], size: 140 }),
    matong: picture(drawProp('toilet', { open: 1 }), { stands: [-130, -235], size: 84 }),
  },
  scene: {
    new_13: group(
      {
        before_win3: group({
          sifangqian: picture('icon:money-bag', { at: [26, -184], size: 84 }),
          zhang: picture(paw, { at: [26, -190], size: 44 }),
        }),
      },
      { hidden },
    ),
    before_yushimen: group({ after_7: picture(paw, { at: [-122, -60], size: 56, hidden }) }),
    laogong: figure(husband, { at: [150, -420], scale: 0.74 }),
    guest: figure(wife, { at: [-5, -415], scale: 0.76, hidden }),
  },
  openers: {
    lian: { by: 'double', was: 'curtains', now: drawProp('curtains', { open: 0.6 }), ...CURTAIN },
    yushimen: { by: 'right', was: frosted, at: [-130, -100], size: 271, after: 7 },
    baoxian: { by: 'left', was: 'safe', now: drawProp('safe', { open: 1, inside: [] }), ...SAFE },
    bingxiang: { by: 'left', was: 'fridge', now: drawProp('fridge', { open: 1, inside: [] }), ...FRIDGE },
  },
  things: {
    maojin: {
      what: 'towel',
      at: [-108, -62],
      size: 84,
      behind: 'yushimen',
      turns: { 8: drawProp('towel', { color: 'brown' }) },
    },
    hanbao: { what: 'icon:hamburger', at: [-285, -150], size: 88, behind: 'bingxiang' },
  },
  goes: { 14: { talk1: [150, -75] }, 16: { laogong: [205, -366], talk1: [205, -130] } },
  steps: [
    {
      id: 1,
      tips: '拖动爪印到冰箱',
      says: '冰箱它开的，个子挺高',
      area: [150, 290, { at: [-285, -95] }],
      at: [-285, 5],
      gets: [paw, 56],
    },
    {
      id: 2,
      tips: '拖动爪印到窗帘',
      says: '窗帘它扯的，想荡秋千',
      area: [270, 270, { at: [-110, 255] }],
      at: [-222, 310],
      gets: [paw, 52],
    },
    {
      id: 3,
      tips: '双击拉开窗帘，|拖动爪印到枯花',
      says: '花是它没浇，跟我没关系',
      on: [-160, 150],
      size: 100,
      was: 'icon:wilted-flower',
      gets: [paw, 44],
      behind: 'lian',
    },
    {
      id: 4,
      tips: '双击拉开窗帘，|拖动爪印到游戏机',
      says: '藏这的游戏机，也是它的',
      on: [-60, 150],
      size: 95,
      was: 'icon:video-game',
      gets: [paw, 44],
      behind: 'lian',
    },
    {
      id: 5,
      tips: '拖动爪印到日历',
      says: '结婚纪念日，是它忘的',
      area: [120, 120, { at: [-310, 185] }],
      at: [-272, 148],
      gets: [paw, 46],
    },
    {
      id: 6,
      tips: '拖动爪印到碎花瓶',
      says: '花瓶它打的，我还拦了',
      on: [110, 215],
      size: 90,
      was: drawProp('vase', { broken: 1 }),
      gets: [paw, 44],
    },
    {
      id: 7,
      tips: '拖动爪印到浴室门',
      says: '马桶圈是它没放下来',
      area: [140, 270, { at: [-130, -100] }],
    },
    {
      id: 8,
      tips: '右滑浴室门，|拖动爪印到毛巾',
      says: '毛巾它也用，掉一层毛',
      area: [130, 120, { at: [-130, -55] }],
      at: [-162, -50],
      size: 70,
      was: 'towel',
      now: drawProp('towel', { color: 'brown' }),
      behind: 'yushimen',
    },
    {
      id: 9,
      tips: '拖动爪印到脏碗',
      says: '碗是它没洗，嫌水凉',
      on: [-320, -455],
      size: 110,
      was: 'dishPile',
      gets: [paw, 46],
    },
    {
      id: 10,
      tips: '拖动爪印到袜子',
      says: '袜子它穿的，一只黄一只蓝',
      on: [-185, -455],
      size: 90,
      was: 'icon:socks',
      gets: [paw, 46],
    },
    {
      id: 11,
      tips: '拖动爪印到机器人',
      says: '机器人它买的，我劝过',
      on: [208, 215],
      size: 90,
      was: 'icon:robot',
      gets: [paw, 44],
    },
    {
      id: 12,
      tips: '拖动爪印到保险柜',
      says: '密码它设的，六个汪',
      area: [130, 130, { at: [10, -175] }],
      at: [-30, -118],
      gets: [paw, 44],
    },
    {
      id: 13,
      tips: '左滑打开保险柜，|拖动爪印到私房钱',
      says: '私房钱也是它存的，真的',
      on: [26, -226],
      size: 84,
      was: 'icon:money-bag',
      behind: 'baoxian',
    },
    { id: 14, tips: '拖动爪印给丈夫', says: '就缺条狗了，我来', area: [140, 300, { at: [150, -200] }] },
    {
      id: 15,
      tips: '拖动毛巾给丈夫',
      says: '毛巾一裹，嘴里还缺个赃物',
      area: [180, 280, { at: [150, -280] }],
      takes: 'maojin',
      after: 14,
    },
    {
      id: 16,
      tips: '左滑打开冰箱，|拖动汉堡给丈夫',
      says: '唔，人赃俱获',
      area: [180, 280, { at: [150, -280] }],
      takes: 'hanbao',
      after: 15,
    },
    { id: 17, tips: '最后拖动爪印到门', area: [120, 290, { at: [300, -90] }] },
  ],
});
