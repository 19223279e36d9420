// Somebody kneels at her door, and she has been waiting for that. Thirteen roses later she learns what he looks for down there: her leak.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { landing, touched, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];
const FLOOR = -445;
const WARDROBE = { stands: [300, -235], size: 140 } as const;

const rose = (at: XY, size = 80, angle = 0) => picture('icon:rose', { at, size, angle, hidden: true });
const girl = person('girl', {
  wears: 'nothing',
  mood: 'shy',
  slots: {
    hair: { hair: 'messy', color: 'brown', hidden: true },
    before_9: { hair: 'messy', color: 'brown' },
    after_9: { hair: 'long', color: 'brown', hidden: true },
    rose: { icon: 'rose', at: 'head', size: 80, dx: 50, dy: 30, turn: 30, hidden: true },
    before_10: { wear: 'pyjamas' },
    after_10: { wear: 'evening', color: 'red', hidden: true },
  },
  acts: {
    right: { motion: 'happy', mood: 'love' },
    at_lose2: { motion: 'cry', mood: 'cry' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'talk', mood: 'shy' },
    at_win4: { motion: 'happy', mood: 'love' },
  },
});
const plumber = person('worker', {
  pose: 'kneel',
  mood: 'worried',
  slots: { wrench: { icon: 'wrench', at: 'handRight', size: 80, hidden: true } },
  acts: {
    animation: { pose: 'kneel', motion: 'lookAround' },
    at_win2: { pose: 'kneel', motion: 'talk', shows: ['wrench'] },
    at_win4: { pose: 'kneel', motion: 'nod', mood: 'love', shows: ['wrench'] },
    at_lose: { motion: 'idle', mood: 'bored' },
  },
});
const neighbour = person('oldWoman', {
  hair: 'curly',
  color: 'teal',
  mood: 'angry',
  slots: { wet: { look: 'sweat' }, umbrella: { icon: 'umbrella', at: 'handLeft', size: 110, grip: [0.5, 0.9] } },
  acts: {
    animation: 'knock',
    at_19: 'idle',
    at_win: { motion: 'argue', mood: 'angry' },
    at_lose: 'no',
    at_win4: 'clap',
  },
});
const by = { voice: 'girl', speaks: [-40, -20] } as const;

export default trayScene({
  id: 31189,
  name: '跪着敲门的人',
  title: '每样东西放朵玫瑰，再开门',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, -190], width: 750 },
  bubbles: {
    talk1: { at: [-40, -20], voice: 'girl' },
    talk2: { at: [-240, -150], voice: 'man' },
    talk3: { at: [-140, 0], voice: 'oldWoman' },
    talk4: { at: [-125, -165], voice: 'man' },
  },
  lines: {
    start: ['talk2', '开门呀，我都跪半天了'],
    start2: ['talk1', '他要求婚！快摆玫瑰'],
    lose: ['talk3', '家里这么乱，改天再来'],
    lose2: ['talk1', '我的求婚呀'],
    win: ['talk3', '花真多，我家天花板都下雨了'],
    win2: ['talk4', '我跪着，是在找漏水的地方'],
    win3: ['talk1', '那你愿意，修我家水管吗'],
    win4: ['talk4', '我愿意'],
  },
  vain: {
    humanSk: ['talk2', '门缝在滴水，是这儿吧'],
    cabinetBox: ['talk1', '柜子里有宝贝，双击看看'],
  },
  tray: { what: 'icon:rose', count: 14, size: 92 },
  steps: [
    {
      id: 9,
      tips: '拖动玫瑰到女孩的乱头发',
      area: [130, 130, { at: [-70, -170] }],
      says: '头上插朵花，鸡窝变花园',
      ...by,
    },
    {
      id: 10,
      tips: '拖动玫瑰到女孩的睡衣',
      area: [140, 150, { at: [-70, -330] }],
      says: '睡衣别朵花，就是礼服',
      ...by,
    },
    { id: 1, tips: '拖动玫瑰到空花瓶', area: [90, 120, { at: [65, 115] }], says: '花瓶等了三年，我也是', ...by },
    { id: 2, tips: '拖动玫瑰到浴缸', area: [220, 120, { at: [110, -170] }], says: '花瓣浴，水满才浪漫', ...by },
    { id: 3, tips: '拖动玫瑰给小狗', area: [110, 130, { at: [80, -385] }], says: '叼好了，不许嚼', ...by },
    { id: 4, tips: '拖动玫瑰到蛋糕', area: [110, 110, { at: [190, 110] }], says: '插朵花，看不出是剩的', ...by },
    { id: 5, tips: '拖动玫瑰给玩具熊', area: [110, 130, { at: [180, -385] }], says: '熊当伴郎，它最老实', ...by },
    { id: 6, tips: '拖动玫瑰到电灯', area: [120, 110, { at: [125, 250] }], says: '灯泡也好，今天不嫌你亮', ...by },
    { id: 7, tips: '拖动玫瑰到窗户', area: [130, 150, { at: [-85, 180] }], says: '让对面也看看，我有人要', ...by },
    { id: 8, tips: '拖动玫瑰到音箱', area: [100, 130, { at: [310, -385] }], says: '放首慢的，我怕我答应太快', ...by },
    { id: 11, tips: '拖动玫瑰到地上的水', area: [150, 70, { at: [0, -420] }], says: '哪来的水，就当是喷泉', ...by },
    {
      id: 12,
      tips: '拖动玫瑰到柜子顶上的箱子',
      area: [130, 120, { at: [300, 45] }],
      says: '蜜月箱子，十八岁就收拾好了',
      ...by,
    },
    {
      id: 13,
      tips: '双击柜子，拖动玫瑰到婚纱',
      area: [130, 200, { at: [300, -130], hidden: true }],
      says: '婚纱早买了，就差个人',
      ...by,
    },
    { id: 19, tips: '放完别的玫瑰，再拖动一朵到门上', area: [60, 420, { at: [-187, -230] }] },
  ],
  game: {
    room: picture(backdrop('room', 'festive')),
    window: picture('window', { at: [-85, 180], size: 130 }),
    after_7: rose([-85, 130]),
    lamp: picture('ceilingLamp', { at: [125, 260], size: 110 }),
    after_6: rose([125, 225], 70),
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
        nvSk: figure(neighbour, { at: [-318, FLOOR + 40], scale: 0.66 }),
        humanSk: figure(plumber, { at: [-275, FLOOR - 5], scale: 0.66 }),
      },
      19,
      FLOOR - 20,
    ),
    mainSk: figure(girl, { at: [-70, FLOOR + 10], scale: 0.85 }),
    dogSk: figure(animal('dog', { acts: { at_3: { motion: 'happy', mood: 'joy' } } }), {
      at: [60, FLOOR],
      scale: 0.42,
    }),
    after_3: rose([80, -360], 64, 70),
    teddy: picture('icon:teddy-bear', { stands: [180, FLOOR], size: 110 }),
    after_5: rose([180, -380], 70),
    box: picture('loudspeaker', { stands: [310, FLOOR], size: 90 }),
    after_8: rose([310, -370], 70),
  },
  boxes: { cabinetBox: touched([140, 205], { at: [300, -130] }) },
});
