// A maid has heard who eats the emperor's lunch, and is hit by a shoe.
// A eunuch is to see whether she is really dead. The dead get no pay.

import { path, rect } from '../../../art/draw.ts';
import { animal, drawing, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const GROUND = -255;
const FLOOR = -640;
const HER = [20, -520] as const;
const HIM = [-120, GROUND] as const;
const BALLOON = [300, 70] as const;
const GONG = [75, 165] as const;
const LUNCH = { at: [305, -500], size: 120 } as const;

const lidAt = (y: number) => rect(0, y, 124, 26, '#c8453a', 8) + rect(0, y + 20, 124, 6, '#e8b64c');
const lunch = (look: string) =>
  drawing(
    () => rect(6, 60, 112, 50, '#a8322a', 8) + rect(6, 82, 112, 6, '#e8b64c') + look,
    () => ({ x: -6, y: 0, width: 136, height: 112 }),
  );
const shutLunch = lunch(path('M34 42C34 8 90 8 90 42', 'none', 'stroke="#7d211b" stroke-width="8"') + lidAt(38));
/** Its lid leans behind it. */
const openLunch = lunch(lidAt(4) + rect(6, 26, 112, 44, '#7d211b', 8) + rect(14, 32, 96, 34, '#4a1512', 6));

const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden: true }) as const;
const hairpin = { icon: 'draw:hairpin', at: 'head', size: 90 } as const;
const maid = person('servant', {
  pose: 'lie',
  mood: 'asleep',
  slots: {
    fazan: hairpin,
    puffer: { icon: 'blowfish', at: 'head', size: 110, hidden: true },
    flat: { icon: 'blowfish', at: 'head', size: 60, hidden: true },
    bamboo: { icon: 'draw:bambooPipe', at: 'face', size: 120, dx: 60, dy: 45, turn: 45, hidden: true },
    bag: { ...held('draw:plasticBag'), at: 'chest', size: 80, dx: -45, z: 90 },
    straw: { icon: 'draw:straw', at: 'face', size: 80, dy: 50, hidden: true },
    balloon: { ...held('balloon', 80), at: 'face', dy: 80 },
    large: held('balloon', 190),
    potato: { ...held('roasted-sweet-potato'), at: 'handLeft' },
    cake: { ...held('moon-cake', 90), at: 'handLeft' },
    flower: { icon: 'draw:silkFlower', at: 'chest', size: 90, dx: -45, z: 90, hidden: true },
    tank: { ...held('draw:gasCylinder', 130), at: 'handLeft' },
    moon: { icon: 'full-moon', at: 'face', size: 150, hidden: true },
  },
  acts: {
    animation2: { pose: 'stand', motion: 'dance', mood: 'joy' },
    animation3: { motion: 'still', mood: 'happy', shows: ['bamboo'] },
    animation4: { motion: 'still', mood: 'wink', shows: ['bag', 'straw'] },
    animation5: { motion: 'still', mood: 'joy', shows: ['cake'] },
    animation6: { motion: 'still', mood: 'kiss', shows: ['balloon'] },
    animation7: { motion: 'still', mood: 'joy', shows: ['potato'] },
    animation8: { motion: 'still', mood: 'smug', shows: ['puffer'] },
    animation9: { motion: 'still', mood: 'smug', shows: ['moon'] },
    animation10: { motion: 'still', mood: 'wink', shows: ['flower'] },
    animation11: { motion: 'still', mood: 'love', shows: ['tank'] },
    while_1_2: { motion: 'still', mood: 'sad', shows: ['flat'] },
    while_2_2: { motion: 'still', mood: 'worried', shows: ['bamboo'] },
    while_4_2: { motion: 'still', mood: 'wink', shows: ['bag'] },
    while_5_2: { motion: 'still', mood: 'worried', shows: ['flower'] },
    animation12: { pose: 'floor', motion: 'idle', mood: 'shocked', shows: ['large'] },
    animation13: { pose: 'floor', motion: 'coverEars', mood: 'shocked' },
  },
});
const consort = person('consort', {
  mood: 'smug',
  slots: { xie: { icon: 'flat-shoe', at: 'handRight', size: 110 } },
  acts: { animation2: { motion: 'throw', mood: 'angry', seconds: 1.2, loop: false } },
});
const falls = person('servant', {
  mood: 'worried',
  slots: { hairpin },
  acts: { animation2: { motion: 'faint', mood: 'dizzy' } },
});
const eunuch = person('eunuch', {
  slots: {
    cloth: { icon: 'draw:redVeil', at: 'head', size: 230, dy: 122, hidden: true },
    taken: { icon: 'draw:redVeil', at: 'handLeft', size: 130, hidden: true },
  },
  acts: {
    animation2: { motion: 'lookAround', shows: ['cloth'] },
    while_2_8: { motion: 'lookAround', shows: ['taken'] },
    walks: 'walk',
    at_1_18: { motion: 'point', mood: 'shocked' },
  },
});

export default partInfoScene({
  id: 28661,
  name: '宫女装死大法',
  title: '帮宫女装死',
  closes: 'pay',
  levelType: '动脑',
  view: { at: [0, -45], width: 750 },
  bubbles: {
    talk1: { at: [-70, -385], voice: 'girl', who: 'mainSk' },
    talk2: { at: [150, -60], who: 'hearer', voice: 'girl' },
    talk3: { at: [-110, 130], who: 'cj1Sk' },
    talk4: { at: [-80, 80], who: 'nanSk' },
    talk5: { at: [40, -215], who: 'winNode', voice: 'girl' },
    talk6: { at: [40, -190], who: 'mainSk', voice: 'girl' },
  },
  lines: {
    '1_13': ['talk3', '她听见本宫偷皇上的饭，留不得', 2.5],
    '1_14': ['talk2', '啊', 0.5],
    '1_15': ['talk3', '去看看，她真死了没有', 1.5],
    '2_8': ['talk4', '谁给咱家盖的布', 1.5],
    '1_16': ['talk4', '死透了，咱家得走了，怪吓人的', 2.5],
    '1_17': ['talk5', '宫里太吓人，我得改名出宫', 3.5],
    pay: ['talk5', '坏了，死人不发月钱'],
    '1_18': ['talk4', '没死呀，娘娘，再扔一只', 1.5],
    eunuch: ['talk4', '咱家来看死人的，别打岔'],
    far: ['talk1', '不是那儿，可我不能出声'],
  },
  vain: {
    mainNode: {
      clothBox: ['talk1', '别给我盖，是他老盯着我看'],
      hairpinBox: ['talk1', '别扎我，死人不喊疼'],
    },
    nanSk: 'eunuch',
    clothNode: 'eunuch',
    bambooNode: ['talk1', '手掰不断，我头上有根尖的'],
    balloon1Box: ['talk1', '这个别给我，死人不会飘'],
    brought: 'far',
  },
  steps: [
    {
      id: 3,
      tips: '上滑叶子，|拖动红薯给宫女',
      says: ['talk1', '死也得先吃个红薯'],
      next: ['talk1', '坏了，肚子要出声'],
    },
    {
      id: 1,
      tips: '长按河豚，|拖动河豚给宫女',
      says: ['talk1', '河豚当枕头，扎是扎了点'],
      next: ['talk1', '它漏气了，头好低'],
    },
    {
      id: 2,
      tips: '拖动宫女的发簪到竹子，|拖动竹管给宫女',
      says: ['talk1', '叼根竹管，悄悄喘气'],
      next: ['talk1', '公公，别踩管子'],
    },
    { id: 4, tips: '拖动塑料袋给宫女', says: ['talk1', '这袋子真亮，哪朝的'], next: ['talk1', '里面还有张小票'] },
    {
      id: 5,
      tips: '拖动红花给宫女',
      says: ['talk1', '胸口放朵花，像那么回事'],
      next: ['talk1', '花粉进鼻子了，憋到发月钱'],
    },
    {
      id: 6,
      tips: '拖动乌龟的气瓶给宫女',
      says: ['talk1', '龟公公，借口仙气'],
      next: ['talk1', '还您，您得活八百年呢'],
    },
    {
      id: 7,
      tips: '拖动宫女的发簪到气球，|拖动小气球给宫女',
      says: ['talk1', '漏掉的气，正好我吸'],
      next: ['talk1', '完了，我声音变细了'],
    },
    { id: 8, tips: '拖动红布给公公', says: ['talk1', '给他盖上，我起来活动活动'] },
    {
      id: 9,
      tips: '上滑食盒，|拖动月饼给宫女',
      says: ['talk1', '供品都来了，不吃白不吃'],
      next: ['talk1', '盒子空了，就说是他吃的'],
    },
    { id: 10, tips: '拖动月亮给宫女', says: ['talk1', '月亮盖脸上，像蒙了张黄纸'], next: ['talk1', '哪有发光的死人'] },
    { id: 11, says: ['talk6', '谁敲的锣，吓死我了'], errorTips: '您已游戏失败，不能下滑铜锣的绳子' },
    { id: 12, says: ['talk6', '气球把我拉坐起来了'], errorTips: '您已游戏失败，不能拖动大气球给宫女' },
  ],
  game: {
    garden: picture(backdrop('ancientStreet', 'evening')),
    gate: picture('palaceGate', { stands: [60, -200], size: 330 }),
    line1: picture('rope', { at: [GONG[0], GONG[1] - 100], size: [14, 100] }),
    line2: picture('rope', { at: [GONG[0], GONG[1] - 120], size: [14, 140], hidden: true }),
    gong: picture('gong', { at: GONG, size: 110 }),
    bambooNode: picture('bamboo', { stands: [-320, GROUND], size: 110 }),
    balloon1Sk: figure(moving({ balloon: 'icon:balloon' }, { animation: 'sway' }), {
      at: [BALLOON[0], BALLOON[1] - 80],
      scale: 1.5,
    }),
    balloon2Sk: figure(moving({ balloon: 'icon:balloon' }, { animation: 'shake' }), {
      at: [BALLOON[0], BALLOON[1] - 50],
      scale: 0.7,
      hidden: true,
    }),
    balloonNode: area([120, 150], { at: BALLOON }),
    seaTurtleSk: figure(
      animal('turtle', {
        mood: 'bored',
        slots: { tank: { icon: 'draw:gasCylinder', at: 'handRight', size: 170 } },
        acts: {
          animation2: { motion: 'still', mood: 'shocked', hides: ['tank'] },
          at_6_2: { motion: 'idle', mood: 'happy' },
        },
      }),
      { at: [220, GROUND - 20], scale: 0.5 },
    ),
    nanSk: figure(eunuch, { at: HIM, scale: 0.62 }),
    clothNode: area([150, 220], { at: [HIM[0], HIM[1] + 220] }),
    box2: picture(openLunch, { ...LUNCH, hidden: true }),
    mainSk: figure(maid, { at: HER, scale: 0.82 }),
    mainNode: area([430, 150], { at: [HER[0], HER[1] + 70] }),
    loseNode: picture('exclamation', { at: [HIM[0] - 90, 60], size: 80, hidden: true }),
    winNode: figure(
      person('servant', {
        mood: 'happy',
        slots: { hairpin },
        acts: { animation: 'sneak', at_pay: { motion: 'scared', mood: 'shocked' } },
      }),
      {
        at: [20, -520],
        scale: 0.6,
        hidden: true,
      },
    ),
  },
  boxes: {
    moonBox: carried('icon:full-moon', { at: [-60, 265], size: 110 }),
    clothBox: carried('redVeil', { stands: [215, FLOOR], size: 100 }),
    lineBox: touched([110, 140], { at: [GONG[0], GONG[1] - 100] }),
    bambooBox: carried('bambooPipe', { at: [-320, GROUND + 60], size: 120, reach: [110, 90], hidden: true }),
    balloon1Box: carried(undefined, { at: BALLOON, size: [120, 150] }),
    balloon2Box: carried(undefined, { at: BALLOON, size: [110, 110], hidden: true }),
    oxygenTankBox: carried(undefined, { at: [285, GROUND + 70], size: [90, 130] }),
    hairpinBox: carried(undefined, { at: [-230, -400], size: [110, 110] }),
    foodBox: carried('icon:moon-cake', { at: [305, -488], size: 74, hidden: true }),
    boxBox: touched(shutLunch, LUNCH),
    sweetPotatoBox: carried('icon:roasted-sweet-potato', { stands: [-300, FLOOR], size: 90, hidden: true }),
    leaveBox: touched('icon:leafy-green', { stands: [-300, FLOOR], size: 120 }),
    plasticBagBox: carried('plasticBag', { stands: [-150, FLOOR], size: 84 }),
    pufferNode: touched('icon:blowfish', { stands: [-20, FLOOR], size: 66 }),
    puffer2Box: carried('icon:blowfish', { stands: [-20, FLOOR], size: 110, hidden: true }),
    flowerBox: carried('silkFlower', { stands: [120, FLOOR], size: 84 }),
    scene1: group(
      {
        hall: picture(backdrop('palace')),
        cj1Sk: figure(consort, { at: [-120, -480], scale: 1.05 }),
        hearer: figure(falls, { at: [95, -500], scale: 0.8 }),
        thrown: picture('icon:flat-shoe', { at: [230, -560], size: 90, hidden: true }),
      },
      {},
    ),
  },
});
