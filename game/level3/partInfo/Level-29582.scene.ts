// Somebody stands in a block of ice, and is melted out with all that there is. Outside it has forty degrees.

import { dot, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, shelf, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const hidden = true;
const HIM = [-20, -420] as const;
const WINDOW = [-275, 190] as const;
const FIRE = { stands: [-285, -390], size: 175 } as const;

const PANE = [160, 108] as const;
const pane = drawing(
  () => rect(0, 0, ...PANE, '#7cc8f5', 16) + shape('18,70,0 18,22,0 48,14,0 34,66,0', '#ffffff'),
  () => ({ x: 0, y: 0, width: PANE[0], height: PANE[1] }),
);
/** The thermometer, and what it shows for each piece. */
const tube = drawing(
  () => rect(-17, -72, 34, 140, '#ffffff', 17) + dot(0, 58, 28, '#ffffff') + dot(0, 58, 20, '#e0394a'),
);
const degree = drawing(() => rect(-10, -6, 20, 12, '#e0394a'));

/** Ten of them, and they melt from above. */
const ice = group(
  Object.fromEntries(
    Array.from({ length: 10 }, (_, i) => [
      `bing${i + 1}`,
      picture(pane, {
        at: [HIM[0] + (i % 2 ? 1 : -1) * (PANE[0] / 2 + 1), 102 - Math.floor(i / 2) * (PANE[1] + 3)],
        opacity: 140,
      }),
    ]),
  ),
);

const frozen = person('man', {
  wears: 'shorts',
  color: 'yellow',
  mood: 'cold',
  slots: { beizi: { icon: 'draw:quilt', at: 'chest', size: 270, dy: 40, hidden } },
  acts: {
    animation: { motion: 'still' },
    at_11: { motion: 'sleep', mood: 'asleep', shows: ['beizi'] },
    at_12: { motion: 'shake', mood: 'cold' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'pray', mood: 'cry' },
  },
});
/** He cleans the window, and stands in the way of the sun. */
const worker = person('worker', { acts: { animation: { motion: 'wipe', mood: 'happy' } } });
const driller = person('worker', {
  slots: { zuan: { icon: 'draw:drill', at: 'handRight', size: 130 } },
  acts: { animation: { motion: 'shake', mood: 'joy' } },
});
const low = -608;
const high = -508;

const SASH = { at: WINDOW, size: 190 } as const;
const SWITCH = { at: [290, 200], size: 80 } as const;

export default partInfoScene({
  id: 29582,
  name: '冰块里有个人',
  title: '把冰块里的人救出来',
  touchedInPart: ['workerBox'], // nobody takes hold of his ladder
  levelType: '动脑',
  view: { at: [0, -100], width: 750 },
  sounds: {
    work_shake: { sound: 'wind' },
    work_dab: { sound: 'fire' },
    once_3: { sound: 'electric' },
    once_6: { sound: 'chop' },
    once_7: { sound: 'door' },
    once_win: { sound: 'glass' },
  },
  bubbles: {
    talk1: { at: [10, 85], who: 'mainSk' },
  },
  lines: {
    not_7: ['talk1', '师傅站那儿擦呢，窗户开不了'],
    win: ['talk1', '终于出来了，外面几度呀'],
    win2: ['talk1', '四十度，那块冰还能退吗'],
  },
  vain: {
    mainNode: { lighterBox: ['talk1', '火苗太小，烤我不如点壁炉'] },
    huo: { kettle1Box: ['talk1', '壁炉还没点，烧不了水'] },
    kettle1Box: ['talk1', '壶里是凉水，我够凉了'],
    before_8: ['talk1', '壁炉是灭的，得有个打火机'],
    after_8: ['talk1', '烧水取暖，都靠这火'],
    before_6: ['talk1', '梯子别抽，师傅还在上头'],
    wenduji: ['talk1', '温度计别动，屋里热了它会涨'],
  },
  steps: [
    {
      id: 1,
      takes: 'hammerBox',
      onto: 'mainNode',
      works: 'hit',
      tips: '拖动锤子到冰块',
      says: ['talk1', '轻点敲，里面是活的'],
    },
    {
      id: 2,
      takes: 'hairDryerBox',
      onto: 'mainNode',
      works: 'shake',
      tips: '拖动吹风机到冰块',
      says: ['talk1', '左边也吹吹，发型要对称'],
    },
    { id: 3, tips: '点击开关，打开灯', says: ['talk1', '灯一开，我像块面包'] },
    {
      id: 4,
      takes: 'planerToolBox',
      onto: 'mainNode',
      works: 'rub',
      tips: '拖动刮刀到冰块',
      says: ['talk1', '刮下来加点糖，五块钱一碗'],
    },
    {
      id: 5,
      takes: 'saltBox',
      onto: 'mainNode',
      works: 'pour',
      tips: '拖动盐到冰块',
      says: ['talk1', '撒盐化得快，我也入味了'],
    },
    { id: 6, tips: '拖动擦窗户的工人到冰块', says: ['talk1', '师傅，先别擦窗，来钻我'] },
    { id: 7, after: 6, tips: '点击窗户', says: ['talk1', '热风进来了，请坐'] },
    {
      id: 8,
      takes: 'lighterBox',
      onto: 'huo',
      works: 'dab',
      tips: '拖动打火机到壁炉',
      says: ['talk1', '大夏天点壁炉，全城就我一个'],
    },
    {
      id: 9,
      takes: 'pepperBox',
      onto: 'mainNode',
      works: 'rub',
      tips: '拖动辣椒到冰块',
      says: ['talk1', '辣椒一搓，冰都上火了'],
    },
    {
      id: 10,
      takes: 'kettle2Box',
      onto: 'mainNode',
      works: 'pour',
      tips: '拖动水壶到点着的壁炉，|拖动热水壶到冰块',
      says: ['talk1', '开水来了，别泡茶，先泡我'],
    },
    { id: 11, says: ['talk1', '卖冰棍的也盖被子，化不了'], errorTips: '您已游戏失败，不能拖动被子到冰块' },
    {
      id: 12,
      takes: 'kettle1Box',
      onto: 'mainNode',
      works: 'pour',
      says: ['talk1', '再来一壶，还能厚点'],
      errorTips: '您已游戏失败，不能拖动凉水壶到冰块（水要先烧开）',
    },
  ],
  game: {
    room: picture(backdrop('room')),
    chuang: picture('window', SASH),
    kaichuang: picture(drawProp('window', { open: 1 }), { ...SASH, hidden }),
    taiyang: picture('icon:sun', { at: WINDOW, size: 100 }),
    before_6: picture('ladder', { stands: [WINDOW[0], -235], size: [120, 440] }),
    workerSk: figure(worker, { at: [WINDOW[0], WINDOW[1] - 175], scale: 0.58 }),
    after_7: picture(drawProp('glow'), { at: WINDOW, size: 330, opacity: 200, hidden }),
    deng: picture('ceilingLamp', { at: [170, 300], size: 120 }),
    after_3: group(
      {
        light: picture('glow', { at: [170, 250], size: 260, opacity: 200 }),
        pressed: picture(drawProp('lightSwitch', { on: 1 }), SWITCH),
      },
      { hidden },
    ),
    before_8: picture(drawProp('fireplace', { on: false }), FIRE),
    after_8: picture(drawProp('fireplace', { on: 1 }), { ...FIRE, hidden }),
    huo: area([170, 150], { at: [-285, -320] }),
    mainSk: figure(frozen, { at: HIM, scale: 0.92 }),
    iceRoot: ice,
    mainNode: area([330, 540], { at: [HIM[0], -130] }),
    while_12: picture('splash', { at: [HIM[0], 125], size: 170, hidden }),
    while_6: figure(driller, { at: [-215, -430], scale: 0.8, hidden }),
    wenduji: picture(tube, { at: [300, -60] }),
    colorMask: group(
      Object.fromEntries(
        Array.from({ length: 10 }, (_, i) => [`du${i + 1}`, picture(degree, { at: [300, -93 + i * 11], hidden })]),
      ),
    ),
    temperatureLbl: words('-18°', { letters: 46, color: '#ffffff', rim: '#3a78c9', rimWidth: 10 }, { at: [300, -165] }),
    shelf,
  },
  boxes: {
    switchBox: touched('lightSwitch', SWITCH),
    windowBox: touched([200, 200], { at: WINDOW }),
    workerBox: carried(undefined, { at: [WINDOW[0], WINDOW[1] - 40], size: [130, 240] }),
    hammerBox: carried('icon:hammer', { at: [-290, high], size: 100 }),
    hairDryerBox: carried('hairDryer', { at: [-145, high], size: 100 }),
    planerToolBox: carried('scraper', { at: [0, high], size: 90 }),
    saltBox: carried('icon:salt', { at: [145, high], size: 90 }),
    pepperBox: carried('icon:hot-pepper', { at: [290, high], size: 90 }),
    lighterBox: carried('lighter', { at: [-220, low], size: 60, reach: [90, 90] }),
    kettle1Box: carried(
      drawProp('kettle', { color: 'blue' }),
      { at: [-60, low], size: 100 },
      { cold: words('凉水', { letters: 28, color: '#ffffff', rim: '#2f5fa8' }, { at: [6, -16] }) },
    ),
    kettle2Box: carried(drawProp('kettle', { color: 'blue', on: 1, over: 'steam' }), {
      at: [-285, -200],
      size: 110,
      hidden,
    }),
    quiltBox: carried('quilt', { at: [200, low], size: 130 }),
  },
});
