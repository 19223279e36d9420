// He kneels at her door and wants to come back, and his mother bangs on it. Thirteen roses show how well she lives without him.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { landing, touched, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];
const FLOOR = -445;
const WARDROBE = { stands: [300, -235], size: 140 } as const;

const rose = (at: XY, size = 80, angle = 0) => picture('icon:rose', { at, size, angle, hidden: true });
const girl = person('woman', {
  wears: 'nothing',
  mood: 'shy',
  slots: {
    hair: { hair: 'long', color: 'brown' },
    before_9: { hair: 'messy', color: 'brown' },
    rose: { icon: 'rose', at: 'head', size: 80, dx: 50, dy: 30, turn: 30, hidden: true },
    before_10: { wear: 'pyjamas' },
    after_10: { wear: 'evening', color: 'plum', hidden: true },
    pin: { icon: 'rose', at: 'chest', size: 64, dx: 26, hidden: true },
  },
  acts: {
    right: { motion: 'happy', mood: 'joy' },
    cries: { motion: 'cry', mood: 'cry' },
    at_win2: { motion: 'talk', mood: 'smug' },
    kicks: { motion: 'kick', mood: 'angry', view: 'left' },
    rests: { motion: 'handsOnHips', mood: 'smug' },
  },
});
const ex = person('man', {
  pose: 'kneel',
  mood: 'sad',
  acts: {
    animation: { pose: 'kneel', motion: 'pray', mood: 'sad' },
    at_19: { pose: 'stand', motion: 'idle', mood: 'happy' },
    at_win2: { pose: 'stand', motion: 'scared', mood: 'shocked' },
    flies: { pose: 'stand', motion: 'flung', mood: 'shocked' },
    leaves: { pose: 'stand', motion: 'walk', mood: 'smug', view: 'left' },
  },
});
const hisMother = person('oldWoman', {
  hair: 'curly',
  color: 'teal',
  mood: 'angry',
  acts: {
    animation: 'knock',
    at_19: { motion: 'lookAround', mood: 'neutral' },
    at_win: { motion: 'lookAround', mood: 'shocked' },
    at_lose: { motion: 'no', mood: 'smug' },
    leaves: { motion: 'walk', mood: 'smug', view: 'left' },
  },
});
const by = { voice: 'girl', speaks: [-40, -20] } as const;

export default trayScene({
  id: 31189,
  name: '跪着敲门的人',
  title: '把日子过成花，再开门',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, -190], width: 750 },
  bubbles: {
    talk1: { at: [-40, -20], who: 'mainSk', voice: 'girl' },
    talk2: { at: [-275, -110], who: 'humanSk' },
    talk3: { at: [-200, 0], who: 'nvSk' },
  },
  lines: {
    start: ['talk2', '我错了，没有我你过不好，开门呀'],
    lose: ['talk3', '离了我儿子，果然过成这样'],
    win: ['talk3', '离了我儿子，你咋过得更好了'],
    win2: ['talk1', '对呀，所以不用还给我了'],
  },
  vain: {
    humanSk: ['talk2', '键盘都跪坏了，还不开门'],
    area_19: ['talk1', '门上也得有花，留一朵给它'],
    cabinetBox: ['talk1', '柜子里那件白的，我绕着走'],
  },
  tray: { what: 'icon:rose', count: 14, size: 92 },
  steps: [
    {
      id: 9,
      tips: '拖动玫瑰到女孩的乱头发',
      area: [170, 150, { at: [-70, -40] }],
      who: 'mainSk',
      says: '头上插朵花，鸡窝变花园',
      ...by,
    },
    {
      id: 10,
      tips: '拖动玫瑰到女孩的睡衣',
      area: [140, 270, { at: [-70, -255] }],
      who: 'mainSk',
      says: '睡衣别朵花，就是礼服',
      ...by,
    },
    {
      id: 1,
      tips: '拖动玫瑰到空花瓶',
      area: [90, 120, { at: [65, 115] }],
      who: 'mainSk',
      says: '自己买的花，不用等人送',
      ...by,
    },
    {
      id: 2,
      tips: '拖动玫瑰到浴缸',
      area: [240, 150, { at: [115, -165] }],
      who: 'mainSk',
      says: '花瓣浴，一个人才宽敞',
      ...by,
    },
    {
      id: 3,
      tips: '拖动玫瑰给小狗',
      area: [110, 130, { at: [80, -385] }],
      who: 'mainSk',
      says: '叼好了，不许嚼',
      ...by,
    },
    {
      id: 4,
      tips: '拖动玫瑰到蛋糕',
      area: [110, 110, { at: [190, 110] }],
      who: 'mainSk',
      says: '插朵花，看不出是剩的',
      ...by,
    },
    {
      id: 5,
      tips: '拖动玫瑰给玩具熊',
      area: [110, 130, { at: [180, -385] }],
      who: 'mainSk',
      says: '熊比他强，从不打呼噜',
      ...by,
    },
    {
      id: 6,
      tips: '拖动玫瑰到电灯',
      area: [120, 110, { at: [125, 250] }],
      who: 'mainSk',
      says: '灯我自己修的，比他修的亮',
      ...by,
    },
    {
      id: 7,
      tips: '拖动玫瑰到窗户',
      area: [130, 150, { at: [-85, 180] }],
      who: 'mainSk',
      says: '让对面也看看，我过得多好',
      ...by,
    },
    {
      id: 8,
      tips: '拖动玫瑰到音箱',
      area: [100, 130, { at: [310, -385] }],
      who: 'mainSk',
      says: '放首欢快的，庆祝单身',
      ...by,
    },
    {
      id: 11,
      tips: '拖动玫瑰到地上的水',
      area: [190, 70, { at: [0, -420] }],
      who: 'mainSk',
      says: '哪来的水，就当是喷泉',
      ...by,
    },
    {
      id: 12,
      tips: '拖动玫瑰到柜子顶上的箱子',
      area: [130, 120, { at: [300, 45] }],
      who: 'mainSk',
      says: '箱子收拾好了，明天自己去旅游',
      ...by,
    },
    {
      id: 13,
      tips: '双击柜子，|拖动玫瑰到婚纱',
      area: [130, 200, { at: [300, -130], hidden: true }],
      who: 'mainSk',
      says: '婚纱改睡裙，料子真不错',
      ...by,
    },
    {
      id: 19,
      tips: '放完别的玫瑰，再|拖动一朵玫瑰到门上',
      area: [44, 420, { at: [-196, -230] }],
      who: 'mainSk',
      says: '敲啥敲，门开了',
      ...by,
    },
  ],
  game: {
    room: picture(backdrop('room', 'festive')),
    window: picture('window', { at: [-85, 180], size: 130 }),
    after_7: rose([-85, 130]),
    before_6: picture('ceilingLamp', { at: [125, 260], size: 110 }),
    after_6: group(
      {
        lamp: picture(drawProp('ceilingLamp', { on: 1 }), { at: [125, 204], size: 223 }),
        rose: picture('icon:rose', { at: [125, 225], size: 70 }),
      },
      { hidden: true },
    ),
    wallShelf: picture('wallShelf', { at: [125, 50], size: 240 }),
    after_1: rose([65, 145]),
    vase: picture('icon:amphora', { stands: [65, 62], size: 80 }),
    cake: picture('icon:shortcake', { stands: [190, 62], size: 90 }),
    after_4: rose([190, 150], 70),
    tub: picture(drawProp('bathtub', { full: 1 }), { stands: [110, -235], size: 250 }),
    after_2: group(
      {
        a: picture('icon:rose', { at: [70, -125], size: 70, angle: 40 }),
        b: picture('icon:rose', { at: [150, -125], size: 70, angle: -30 }),
      },
      { hidden: true },
    ),
    wardrobe: picture('wardrobe', WARDROBE),
    cabinet1: group(
      {
        open: picture(drawProp('wardrobe', { open: 1, inside: [] }), WARDROBE),
        dress: picture('weddingDress', { at: [300, -130], size: 90 }),
      },
      { hidden: true },
    ),
    after_13: rose([300, -90]),
    case: picture('suitcase', { stands: [300, -28], size: 90 }),
    after_12: rose([300, 60], 70),
    puddle: picture('puddle', { at: [0, -410], size: 230 }),
    after_11: rose([0, -425], 64, 60),
    ...landing(
      {
        nvSk: figure(hisMother, { at: [-283, FLOOR + 40], scale: 0.66 }),
        humanSk: figure(ex, { at: [-308, FLOOR - 5], scale: 0.66 }),
        before_19: picture('icon:keyboard', { at: [-308, FLOOR + 8], size: 100 }),
      },
      19,
      FLOOR - 20,
    ),
    mainSk: figure(girl, { at: [-70, FLOOR + 10], scale: 0.85 }),
    dogSk: figure(animal('dog', { acts: { at_3: { motion: 'happy', mood: 'joy' } } }), {
      at: [60, FLOOR],
      scale: 0.42,
    }),
    after_3: rose([66, -378], 46, 80),
    teddy: picture('icon:teddy-bear', { stands: [180, FLOOR], size: 110 }),
    after_5: rose([180, -405], 54),
    box: picture('loudspeaker', { stands: [310, FLOOR], size: 90 }),
    after_8: rose([310, -370], 70),
  },
  boxes: { cabinetBox: touched([140, 205], { at: [300, -130] }) },
});
