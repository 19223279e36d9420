// Forty degrees, and a woman hides from an intruder in the wardrobe behind her
// stove. He is thorough: he finds even the sock that she has missed since March.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, openable, partInfoScene, touched } from './partInfo.scene.ts';

const WALL = -235;
const FLOOR = -640;
const hidden = true;

const held = (icon: string, size = 120) => ({ icon, at: 'handRight', size, hidden }) as const;
/** The laptop's screen. */
const snow = drawProp('tablet', { show: 'icon:snow-capped-mountain' });
/** It was cool for a moment only. */
const hotAgain = { motion: 'dangle', mood: 'worried' } as const;
const woman = person('woman', {
  wears: 'tshirt',
  color: 'yellow',
  hair: 'bun',
  mood: 'worried',
  slots: {
    sweat: { look: 'sweat' },
    wet: { look: 'wet', hidden },
    snow: { icon: snow, at: 'handRight', size: 150, hidden },
    advert: { icon: drawProp('tablet', { show: 'icon:pot-of-food' }), at: 'handRight', size: 150, hidden },
    melon: held('watermelon', 150),
    ice: { icon: 'ice', at: 'head', size: 110, dy: -20, hidden },
    cream: held('draw:creamJar', 90),
    mask: { icon: 'draw:sheetMask', at: 'face', size: 150, hidden },
    tea: { ...held('draw:cup', 100), color: '#5f9e5a' },
    fan: held('draw:fan', 190),
    iceCream: held('soft-ice-cream', 130),
  },
  acts: {
    animation: { motion: 'dangle', mood: 'worried' },
    while_1: { motion: 'still', mood: 'love', shows: ['snow'], hides: ['sweat'] },
    while_2: { motion: 'happy', mood: 'joy', hides: ['sweat'] },
    while_3: { motion: 'hugSelf', mood: 'joy', shows: ['melon'], hides: ['sweat'] },
    while_4: { motion: 'dance', mood: 'joy', hides: ['sweat'] },
    while_5: { motion: 'idle', mood: 'cold', shows: ['ice'], hides: ['sweat'] },
    while_6: { motion: 'happy', mood: 'joy', hides: ['sweat'] },
    while_7: { motion: 'still', mood: 'smug', shows: ['cream', 'mask'], hides: ['sweat'] },
    while_8: { motion: 'thumbsUp', mood: 'smug', hides: ['sweat'] },
    while_9: { motion: 'drink', mood: 'disgusted', shows: ['tea'], hides: ['sweat'] },
    while_10: { motion: 'shake', mood: 'shocked', shows: ['fan'] },
    while_11: { motion: 'shout', mood: 'cold', shows: ['iceCream'] },
    at_1_2: { motion: 'still', mood: 'worried', shows: ['advert'] },
    at_2_2: hotAgain,
    at_4_2: hotAgain,
    at_5_2: { ...hotAgain, shows: ['wet'] },
    at_6_2: hotAgain,
    while_7_2: { ...hotAgain, shows: ['cream', 'mask'] },
    at_8_2: hotAgain,
    at_9_2: hotAgain,
    at_win2: { motion: 'wipe', mood: 'happy' },
  },
});
const intruder = person('thief', {
  mood: 'neutral',
  slots: { sock: { icon: 'socks', at: 'handLeft', size: 90 } },
  acts: {
    animation: 'lookAround',
    while_4: { motion: 'handsOnHips', mood: 'angry' },
    at_lose: { motion: 'point', mood: 'joy' },
    at_win: { motion: 'walk', mood: 'neutral' },
  },
});
const out = (by: 'steam' | 'lid' | 'foam') => ({ motion: 'beat', hides: ['flames'], shows: [by] }) as const;
const again = { motion: 'sway' } as const;
const fire = moving(
  {
    flames: 'fire',
    steam: { what: 'steamBlast', hidden },
    lid: { what: 'lid', hidden },
    foam: { what: 'foam', hidden },
  },
  {
    animation: 'sway',
    while_2: out('steam'),
    at_2_2: again,
    while_6: out('lid'),
    at_6_2: again,
    while_8: out('foam'),
    at_8_2: again,
  },
);
/** He switches it off before she has a second word for it. */
const air = moving(
  { wind: { what: 'wind', hidden } },
  { animation: 'still', while_4: { motion: 'beat', shows: ['wind'] }, at_4_2: 'still' },
);

/** Out of the down jackets behind her. */
const FEATHERS = [
  [-300, 70],
  [-255, 130],
  [-115, 140],
  [-60, 85],
  [-290, -60],
  [-95, -30],
  [-20, 20],
] as const;
const flies = component('NodeAnimation', { size: 26, seconds: 1.4 });
const FRIDGE = { stands: [290, WALL + 60], scale: 0.72 } as const;

export default partInfoScene({
  id: 28620,
  name: '柜子里热疯了',
  title: '帮女人降温',
  levelType: '动脑',
  bubbles: {
    talk1: { at: [-150, 165], who: 'mainSk' },
    talk2: { at: [140, 145], who: 'nanSk', tail: 'right' },
    talk3: { at: [0, 0], who: 'mainSk' },
  },
  lines: {
    start: ['talk2', '炉子还烧着，人肯定没走远'],
    start2: ['talk1', '躲这儿太热了，快给我降温'],
    warn_fanBox: ['talk1', '别吹，身后全是羽绒服'],
    warn_iceCreamBox: ['talk1', '别给我，我牙最怕冰的'],
    lose: ['talk2', '找到了'],
    win: ['talk2', '肯定跑外面了，我去看看'],
    win2: ['talk3', '终于走了，热得我都虚脱了'],
    sock: ['talk2', '这只袜子，三月份就丢了吧'],
    coats: ['talk1', '柜子别动，门一关就是蒸笼了'],
  },
  vain: {
    mainNode: {
      cupBox: ['talk1', '我不渴，口渴的是那炉子'],
      brought: ['talk1', '别对着我，烤我的是那炉子'],
      else: ['talk1', '别光看我，快找点凉的'],
    },
    nanSk: { brought: ['talk1', '别招惹他，等他自己走'], else: 'sock' },
    wardrobe: 'coats',
    fireNode: { brought: ['talk1', '火上别添东西，我快熟了'], else: ['talk1', '这炉子关不掉，我快熟了'] },
  },
  steps: [
    {
      id: 1,
      tips: '长按电脑，|拖动雪山给女人',
      says: ['talk1', '看着雪山，心里凉快多了'],
      next: ['talk1', '刚凉快，弹出个火锅广告'],
    },
    { id: 2, tips: '拖动水杯到炉火上', says: ['talk1', '火灭了，凉快了三秒'], next: ['talk1', '三秒到了，它又着了'] },
    {
      id: 3,
      tips: '拖动西瓜给女人',
      says: ['talk1', '啃口西瓜，肚子先入秋了'],
      next: ['talk1', '籽不敢吐，咽了二十颗'],
    },
    {
      id: 4,
      tips: '双击空调',
      says: ['talk1', '空调开了，这才叫夏天'],
      next: ['talk1', '他给关了，比我妈还省电'],
    },
    {
      id: 5,
      tips: '右滑打开冰箱，|拖动冰块给女人',
      says: ['talk1', '头顶冰块，脑子终于不转了'],
      next: ['talk1', '化了，现在是洗头'],
    },
    { id: 6, tips: '拖动锅盖到炉火上', says: ['talk1', '盖住了，火也该休息了'], next: ['talk1', '它歇得比我还少'] },
    {
      id: 7,
      tips: '下滑抽屉，|拖动面霜给女人',
      says: ['talk1', '薄荷面霜，脸已经到北极了'],
      next: ['talk1', '身子还在赤道上'],
    },
    {
      id: 8,
      tips: '拖动灭火器到炉火上',
      says: ['talk1', '灭火器都上了，这回稳了'],
      next: ['talk1', '这炉子比我还能撑'],
    },
    {
      id: 9,
      tips: '拖动凉茶给女人',
      says: ['talk1', '凉茶真苦，苦得忘了热'],
      next: ['talk1', '苦完更热了'],
    },
    {
      id: 10,
      says: ['talk1', '羽绒服飘毛了，阿嚏'],
      errorTips: '您已操作失误，不要拖动风扇给女孩',
    },
    {
      id: 11,
      says: ['talk1', '冰得我牙都叫起来了'],
      errorTips: '您已操作失误，不要拖动冰淇淋给女孩',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    wardrobe: picture(drawProp('wardrobe', { open: 1 }), { stands: [-190, WALL - 30], size: 280 }),
    mainSk: figure(woman, { at: [-190, WALL - 20], scale: 0.62 }),
    while_10: group(
      Object.fromEntries(
        FEATHERS.map(([x, y], i) => [
          `feather${i}`,
          picture('icon:feather', { at: [x, y], size: 46, angle: i * 70, has: [flies] }),
        ]),
      ),
      { hidden },
    ),
    mainNode: area([250, 380], { at: [-190, -60] }),
    airSk: figure(air, { at: [85, 175], scale: 1.05 }),
    refrigerator: picture(drawProp('fridge', { open: 1 }), { ...FRIDGE, hidden }),
    after_win: picture('fridge', { ...FRIDGE, hidden }),
    nanSk: figure(intruder, { at: [130, -360], scale: [-0.78, 0.78] }),
    stove: picture('stove', { stands: [-190, -490], size: 190 }),
    fireSk: figure(fire, { at: [-190, -432], scale: 0.55 }),
    fireNode: area([210, 190], { at: [-190, -400] }),
    after_lose: group({ mark: picture('exclamation', { at: [60, 120], size: 80 }) }, { hidden }),
  },
  boxes: {
    airConditionerBox: touched('airConditioner', { at: [60, 340], scale: 0.7 }),
    refrigeratorBox: touched('fridge', FRIDGE),
    iceBox: carried('icon:ice', { at: [280, -38], size: 80, hidden }),
    before_win: group({ iceCreamBox: carried('icon:soft-ice-cream', { at: [280, -122], size: 78, hidden }) }),
    ...openable('drawer', 'drawers', { stands: [290, -480], size: 150 }),
    cosmeticsBox: carried('creamJar', { at: [290, -350], size: 90, reach: [100, 90], hidden }),
    computerBox: touched(drawProp('laptop', { on: 1 }), { stands: [20, -520], size: 170 }),
    screenBox: carried(snow, { at: [20, -455], size: 120, hidden }),
    cupBox: carried('cup', { stands: [-320, FLOOR], size: 80 }),
    potCoverBox: carried('lid', { at: [-205, FLOOR + 40], size: 120, reach: [120, 80] }),
    extinguisherBox: carried('icon:fire-extinguisher', { stands: [-90, FLOOR], size: 110 }),
    watermelonBox: carried('icon:watermelon', { stands: [30, FLOOR], size: 110 }),
    herbalTeaBox: carried(
      drawProp('cup', { color: '#5f9e5a' }),
      { stands: [145, FLOOR], size: 96 },
      { name: words('凉茶', { letters: 28, color: '#ffffff', rim: '#3f6b3a' }, { at: [-10, 0] }) },
    ),
    fanBox: carried('fan', { stands: [280, FLOOR], size: 110 }),
  },
});
