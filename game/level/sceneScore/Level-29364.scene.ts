// Nine ghosts queue at the front desk of a block of flats at midnight,
// each with a complaint. Whoever serves them lives there, too.

import { shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
const HAIR = ['fringe', 'long', 'twinTails', 'bob', 'bun', 'wavy', 'ponytail', 'curly', 'buns'] as const;
const LOOKS = [
  'glasses',
  'bowHat',
  'headphones',
  'scarf',
  'partyHat',
  'sunglasses',
  'earrings',
  'strawHat',
  'wreathHat',
] as const;
/** The queue comes down the stairs; the first one stands in front. */
const PLACES = HAIR.map((_, i) => ({
  x: (i % 2 ? -165 : -5) - i * 17,
  y: -420 + i * 64,
  scale: 0.92 - i * 0.055,
}));

const ghost = (i: number) =>
  person('ghost', {
    hair: HAIR[i]!,
    slots: {
      dai: { look: LOOKS[i]! },
      fu: { look: 'talisman', hidden },
      qian: { icon: 'draw:paperMoney', at: 'handRight', size: 84, hidden },
    },
    acts: {
      animation2: { motion: 'float', mood: 'joy' },
      animation3: { motion: 'argue', mood: 'angry', shows: ['qian'] },
      animation4: { motion: 'float', mood: 'disgusted' },
      animation5: { motion: 'dance', mood: 'joy' },
    },
  });

const clerk = person('woman', {
  wears: 'suit',
  color: 'teal',
  hair: 'bun',
  hairColor: 'black',
  mood: 'worried',
  slots: {
    ren: { body: 'normal', skin: 'light' },
    gui: { body: 'normal', skin: 'pale', hidden },
    nv2: { face: 'joy', hidden },
  },
  acts: {
    xiao: { motion: 'wave', mood: 'happy' },
    pa: { motion: 'scared', mood: 'scared' },
    piao: { motion: 'float', mood: 'happy' },
  },
});

const burning = collage(['paperMoney', 0, 0, 96], ['icon:fire', 0, 48, 84]);
/** In the glass of the window. */
const JAGGED =
  '50,4,0 60,28,0 86,14,0 76,42,0 98,58,0 72,66,0 78,94,0 52,76,0 26,96,0 30,66,0 2,54,0 26,40,0 14,12,0 42,28,0';
const hole = drawing(
  () => `${shape(JAGGED, '#dcecff')}<g transform="translate(6 6) scale(0.88)">${shape(JAGGED, '#1d1f4d')}</g>`,
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
const WINDOW = { at: [190, 215], size: 130 } as const;

export default sceneScoreScene({
  id: 29364,
  name: '女鬼排队下楼',
  title: '送走九个女鬼住户',
  set: { doubleTapSeconds: 0.8 },
  levelType: '找茬',
  TimerNum: 120,
  bar: false,
  view: { at: [0, -130], width: 740 },
  messageAt: [0, 320],
  teller: { 前台: 'woman', 女鬼: 'ghost' },
  sounds: {
    opens: { sound: 'planks' },
    breaks: { sound: 'glass' },
    lights: { sound: 'fire' },
    works: { sound: 'done' },
    comes: { sound: 'steps' },
  },
  bubbles: {},
  vain: {
    momey: ['', '前台：纸钱得先点着，她们才收得到'],
    nvzhu: { momey: ['', '前台：没烧的钱，她们花不了'], brought: ['', '前台：别给我，给排第一个的'] },
    fire: ['', '女鬼：别拿火对着我，我怕热'],
    deng: ['', '前台：电梯只到六楼，她们住七楼'],
  },
  lines: {
    '10001': ['', '前台：干了八十年，要啥柜子里都有'],
    // What each one complains of, by the step that answers it.
    needs_5: ['', '女鬼：老有人跟着我，帮我看看是谁'],
    needs_2: ['', '女鬼：我想换个小户型，圆的也行'],
    needs_8: ['', '女鬼：我妈说，别人家女鬼都有出息'],
    needs_1: ['', '女鬼：进不了门，钥匙老藏垫子底下'],
    needs_6: ['', '女鬼：我要投诉，投诉八百件事'],
    needs_3: ['', '女鬼：三百年没喘气，不知道啥味'],
    needs_7: ['', '女鬼：物业费我交，可没人给我烧钱'],
    needs_4: ['', '女鬼：楼里太安静，我睡不着'],
    needs_9: ['', '女鬼：楼梯爬够了，有近路没'],
    win: ['', '前台：都走了，我也下班'],
    win2: ['', '前台：八十年工资，啥时候烧给我'],
  },
  steps: [
    { id: 1, tips: '上滑地毯，|拖动符纸给第一个女鬼', says: ['', '女鬼：往脑门上一贴，人和门都让道'] },
    { id: 2, tips: '拖动葫芦给第一个女鬼', says: ['', '女鬼：小是小了点，还带阳台'] },
    { id: 3, tips: '拖动臭袜子给第一个女鬼', says: ['', '女鬼：憋了三百年气，白憋了'] },
    { id: 4, tips: '双击柜子，|拖动音响给第一个女鬼', says: ['', '女鬼：广场舞缺个领舞的，我去'] },
    { id: 5, tips: '双击柜子，|拖动镜子给第一个女鬼', says: ['', '女鬼：镜子里没人，我去找找'] },
    { id: 6, tips: '双击柜子，|拖动电脑给第一个女鬼', says: ['', '女鬼：还要填表，那我忍忍吧'] },
    {
      id: 7,
      tips: '双击柜子，|拖动打火机到纸钱，|拖动烧着的纸钱给第一个女鬼',
      says: ['', '女鬼：到账了，还热乎着呢'],
    },
    { id: 8, tips: '拖动锦旗给第一个女鬼', says: ['', '女鬼：最佳住户，我妈准高兴'] },
    { id: 9, tips: '双击窗户', says: ['', '女鬼：有穿堂风，那我飘着回去'] },
    {
      id: 10,
      trap: true,
      errorTips: '您已游戏失败，不能拖动没烧的纸钱给女鬼',
      says: ['', '女鬼：没烧的钱，我上哪花去'],
    },
  ],
  game: {
    lobby: picture(backdrop('hallway', 'night')),
    louti: picture('stairs', { stands: [-200, -330], size: 420, scale: [-1, 1] }),
    deng: picture('lift', { stands: [255, -275], scale: 0.88 }),
    nvguiParent: group(
      Object.fromEntries(
        PLACES.map(({ x, y, scale }, i) => [`q${i + 1}`, figure(ghost(i), { at: [x, y], scale })] as const).reverse(),
      ),
    ),
    window2: picture(drawProp('window', { night: true }), { ...WINDOW, hidden }, { hole: picture(hole, { size: 92 }) }),
    cupboard2: picture(drawProp('cupboard', { open: 1, inside: [] }), { stands: [-285, -600], size: 160, hidden }),
    nvzhu: figure(clerk, { at: [250, -610], scale: 0.98 }),
    huopen: picture(drawProp('basin', { color: '#4b4753' }), { stands: [-130, -655], size: 112 }),
    tai: picture('counter', { stands: [255, -645], size: [235, 205] }),
  },
  boxes: {
    window: touched(drawProp('window', { night: true }), WINDOW),
    door_close: touched('cupboard', { stands: [-285, -600], size: 160 }),
    action: touched('carpet', { at: [40, -465], size: [220, 76] }),
    charm: carried('talisman', { at: [40, -465], size: 80, hidden }),
    sound: carried('loudspeaker', { stands: [-325, -560], size: 80, hidden }),
    mirror: carried('mirror', { stands: [-235, -560], size: 80, hidden }),
    mac: carried('laptop', { stands: [-302, -655], size: 122, hidden }),
    fire: carried('lighter', { stands: [-214, -655], size: 76, hidden }),
    momey: carried('paperMoney', { stands: [-130, -628], size: 84 }),
    fire_momey: carried(burning, { stands: [-130, -628], size: 110, hidden }),
    gourd: carried('gourd', { stands: [-25, -645], size: 80 }),
    silk: carried(
      'icon:socks',
      { stands: [75, -645], size: 90 },
      { chou: picture('stink', { at: [0, 60], size: 70 }) },
    ),
    banner: carried(drawProp('banner', { text: '最佳住户' }), { at: [255, -540], size: 150, reach: [150, 90] }),
  },
});
