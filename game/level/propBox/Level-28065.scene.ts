// A woman has her toilet cleaned from top to bottom. When it shines, nobody may use it any more.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
/** The bulb stands in it. */
const SOCKET = drawing(
  () => rect(0, 0, 56, 14, '#8d83a8', 7) + rect(14, -10, 28, 16, '#a99fc2', 4),
  () => ({ x: 0, y: -10, width: 56, height: 24 }),
);
const SHELF = -605;
const ROW = -500;
/** A tool, for as long as the words last. */
const atWork = (what: Parameters<typeof picture>[0], at: readonly [x: number, y: number], size = 110) =>
  picture(what, { at, size, hidden, has: [component('NodeAnimation', { motion: 'swing', size: 18, seconds: 0.5 })] });

const wife = person('woman', {
  wears: 'casual',
  color: 'purple',
  hair: 'bun',
  mood: 'disgusted',
  slots: { after_10: { look: 'mask', hidden } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'disgusted' },
    while: { motion: 'nod', mood: 'happy' },
    while_10: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'no', mood: 'angry' },
  },
});
const husband = person('man', {
  wears: 'pyjamas',
  color: 'blue',
  mood: 'worried',
  slots: { paper: { icon: 'roll-of-paper', at: 'handRight', size: 90 } },
  acts: {
    animation: { motion: 'stomp', mood: 'worried' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'run', mood: 'cry' },
    at_win4: { motion: 'still', mood: 'dizzy' },
  },
});

/** Said by her until her mask is out of her pocket. */
const COMMAND = ['talk1', '我负责指挥，口罩揣哪了'] as const;

export default propBoxScene({
  id: 28065,
  name: '帮女人打扫厕所',
  title: '帮女人打扫厕所',
  loses: {},
  levelType: '动脑',
  counts: true,
  view: { at: [0, -10], width: 740 },
  bubbles: {
    talk1: { at: [-235, 40], who: 'nvSk' },
    talk2: { at: [245, 40], who: 'nanSk', tail: 'right' },
    talk3: { at: [-110, 80], who: '', voice: 'oldMan' },
  },
  lines: {
    start: ['talk1', '这厕所，苍蝇进来都戴口罩'],
    start2: ['talk2', '快点扫呀，我都憋半天了'],
    start3: ['talk1', '墙上还有个黑脸女人，老瞪我'],
    win: ['talk1', '真干净，都能照出人影'],
    win2: ['talk1', '站住，这么干净谁也不许用'],
    win3: ['talk2', '隔壁大爷，厕所借我用用'],
    win4: ['talk3', '不借，我家也刚扫完'],
    wish_4: ['talk1', '这厕所，怎么连扇窗都没有'],
    wish_10: ['talk1', '这味儿，我憋到现在没喘气'],
    wish_9: ['talk1', '隔壁大爷，老隔着墙跟我聊天'],
  },
  vain: {
    area_1: { luosidao: ['talk1', '钉子好好的，就缺幅画'] },
    area_2: { gunshua: ['talk1', '越刷越花，拿布擦'] },
    area_6: { penhu: ['talk1', '越喷越花，拿布擦'], gunshua: ['talk1', '越刷越花，拿布擦'] },
    before_nvArea: {
      nvSk: {
        brought: COMMAND,
        else: [COMMAND, ['talk1', '掏口袋得慢慢掏']],
      },
    },
    before_10: { nvSk: 'wish_10' },
    old_11: { brought: ['talk1', '又脏又不亮，先拍它两下'] },
    nanSk: ['talk2', '别碰我，我憋着呢'],
    brought: ['talk1', '拿错了，厕所都替你着急'],
  },
  openers: {
    cesuoGui: {
      by: 'double',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      at: [-305, ROW],
      size: 100,
      front: true,
      says: ['talk1', '抹布在里面，它比地还脏'],
    },
    mwGui: {
      by: 'double',
      was: 'carton',
      now: drawProp('carton', { open: 1 }),
      at: [-190, ROW],
      size: 100,
      front: true,
      says: ['talk2', '工具都在，我一样没拆封'],
    },
    nvArea: { by: 'hold', was: [170, 400], at: [-240, -190], says: ['talk1', '行了行了，口罩给你找出来了'] },
  },
  things: {
    mabu: { what: 'rag', at: [-305, ROW], size: 95, behind: 'cesuoGui' },
    luosidao: { what: 'icon:screwdriver', at: [-190, ROW], size: 90, behind: 'mwGui' },
    kouzhao: { what: 'faceMask', at: [-75, ROW], size: 95, behind: 'nvArea' },
    guahua: { what: 'scrollPainting', at: [-310, SHELF], size: 105 },
    xichenqi: { what: 'vacuum', at: [-185, SHELF], size: 105 },
    pichuaizi: { what: 'icon:plunger', at: [-60, SHELF], size: 100 },
    gunshua: { what: 'paintRoller', at: [60, SHELF], size: 95 },
    penhu: { what: 'sprayBottle', at: [180, SHELF], size: 100 },
  },
  steps: [
    {
      id: 1,
      tips: '拖动挂画到墙上的钉子',
      takes: 'guahua',
      at: [62, 160],
      size: 70,
      was: 'screw',
      now: ['scrollPainting', 105],
      says: ['talk1', '厕所挂名画，有身份'],
    },
    {
      id: 2,
      tips: '双击柜子，|拖动抹布到地上的污渍',
      takes: 'mabu',
      at: [130, -330],
      size: 100,
      was: 'stain',
      says: ['talk1', '这块我以为是花纹'],
    },
    {
      id: 3,
      tips: '拖动吸尘器到灰尘',
      takes: 'xichenqi',
      at: [-120, -335],
      size: 110,
      was: 'dust',
      says: ['talk2', '原来灰底下，还有地砖呀'],
    },
    {
      id: 4,
      tips: '上滑窗帘',
      by: 'up',
      at: [176, 322],
      size: 205,
      was: 'blind',
      says: ['talk1', '原来这儿还有扇窗'],
    },
    {
      id: 5,
      tips: '拖动马桶塞到马桶',
      takes: 'pichuaizi',
      on: [0, -238],
      size: 200,
      was: drawProp('toilet', { open: 1 }),
      gets: ['rubberDuck', 80],
      says: ['talk2', '通了，出来一个小黄鸭'],
    },
    {
      id: 6,
      tips: '拖动抹布到镜子上的污渍',
      takes: 'mabu',
      at: [-178, 290],
      size: 80,
      was: 'stain',
      says: ['talk1', '原来那个黑脸女人，是我'],
    },
    {
      id: 7,
      tips: '上滑排气扇的开关',
      by: 'up',
      at: [-45, 130],
      size: 62,
      was: 'lightSwitch',
      now: 'lightSwitch',
      says: ['talk1', '转了，这味儿归楼上了'],
    },
    {
      id: 8,
      tips: '双击纸箱，|拖动螺丝刀到歪了的木板',
      takes: 'luosidao',
      at: [-285, 150],
      size: 130,
      was: 'plank',
      now: 'wallShelf',
      says: ['talk2', '装上了，它都歪了八年了'],
    },
    {
      id: 9,
      tips: '拖动刷子到墙上的裂缝',
      takes: 'gunshua',
      at: [45, 35],
      size: 110,
      was: 'crack',
      says: ['talk1', '刷上了，隔壁大爷声音小多了'],
    },
    {
      id: 10,
      tips: '长按女人，|拖动口罩给女人',
      takes: 'kouzhao',
      onto: 'nvSk',
      says: ['talk1', '戴上了，这回敢喘气了'],
    },
    {
      id: 11,
      tips: '双击灯泡',
      by: 'double',
      at: [10, 330],
      size: 90,
      was: drawProp('icon:light-bulb', { dirty: 1 }),
      now: [drawProp('icon:light-bulb', { over: 'sparkles' }), 130],
      says: ['talk1', '亮了，还不如不亮'],
    },
    {
      id: 15,
      tips: '拖动喷壶到臭气',
      takes: 'penhu',
      at: [60, -60],
      size: 120,
      was: 'stinkCloud',
      says: ['talk2', '闻着像商场一楼'],
    },
  ],
  room: {
    room: picture(backdrop('bathroom')),
    socket: picture(SOCKET, { at: [10, 280] }),
    after_4: picture(drawProp('blind', { rolled: 1 }), { at: [176, 408], size: 190, hidden }),
    before_7: picture('vent', { at: [-45, 215], size: 90 }),
    after_7: group(
      {
        vent: picture('vent', {
          size: 90,
          has: [component('NodeAnimation', { motion: 'swing', size: 4, seconds: 0.12 })],
        }),
        wind: picture('icon:dashing-away', { at: [32, 44], size: 46 }),
      },
      { at: [-45, 215], hidden },
    ),
  },
  game: {
    while_2: atWork('rag', [130, -310]),
    while_3: atWork('vacuum', [-120, -300], 140),
    while_5: atWork('icon:plunger', [0, -60], 130),
    while_6: atWork('rag', [-178, 290], 90),
    while_8: atWork('icon:screwdriver', [-230, 160], 90),
    while_9: atWork('paintRoller', [45, 35]),
    while_15: atWork('sprayBottle', [60, -60], 120),
    nvSk: figure(wife, { at: [-245, -420], scale: 0.85 }),
    nanSk: figure(husband, { at: [255, -420], scale: 0.85 }),
    before_nvArea: picture('faceMask', { at: [-205, -215], size: 84, angle: 20 }), // looks out of her pocket
  },
});
