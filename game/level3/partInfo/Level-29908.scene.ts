// A girl pretends to sleep while the ghosts of her parents make their rounds.

import { animal, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  cover,
  figure,
  group,
  photoOf,
  picture,
  seatIn,
} from '../../../workshop/kit/index.ts';
import { carried, claws, partInfoScene, touched } from './partInfo.scene.ts';

const BED = [-110, -385] as const;
const BED_SCALE = 1.5;
const FRIDGE = { stands: [292, -280], scale: 0.86 } as const;
const LAPTOP = { stands: [90, -590], size: 190 } as const;
const PHONE = { at: [275, -570], angle: 75, size: [75, 140] } as const;

const family = photoOf([
  person('father', { mood: 'happy', pose: 'kneel' }),
  person('girl', { mood: 'joy' }),
  person('mother', { mood: 'happy', pose: 'kneel' }),
]);

const girl = person('girl', {
  wears: 'pyjamas',
  pose: 'desk',
  mood: 'worried',
  slots: {
    chuang2: { icon: family, at: 'handLeft', size: 90, hidden: true },
    mask: { look: 'eyeMask', hidden: true },
    paper: { icon: 'roll-of-paper', at: 'face', size: 44, dx: -66, hidden: true },
    lunch: { icon: 'bento-box', at: 'handRight', size: 90, hidden: true },
    coffee: { icon: 'hot-beverage', at: 'handRight', size: 90, hidden: true },
    cola: { icon: 'cup-with-straw', at: 'handRight', size: 90, hidden: true },
  },
  acts: {
    animation2: { motion: 'lieDown', mood: 'asleep' },
    fed: { motion: 'lieDown', mood: 'asleep', shows: ['lunch'] },
    animation3: { motion: 'lieDown', mood: 'asleep', shows: ['paper'] },
    animation4: { motion: 'lieDown', mood: 'asleep', shows: ['mask'] },
    animation5: { motion: 'lieDown', mood: 'asleep', seconds: 2 },
    coffee: { motion: 'drink', mood: 'joy', shows: ['coffee'] },
    cola: { motion: 'drink', mood: 'joy', shows: ['cola'] },
    at_1_20: { motion: 'still', mood: 'shocked' },
  },
});
const parent = (who: 'father' | 'mother') =>
  person(who, {
    skin: 'pale',
    mood: 'smug',
    acts: {
      animation2: { motion: 'nod', mood: 'happy', seconds: 1.2 },
      at_1_20: { motion: 'haunt', mood: 'angry' },
      leave: { motion: 'wave', mood: 'love', seconds: 1.2 },
    },
  });
const [father, mother] = [parent('father'), parent('mother')];

const cat = animal('cat', {
  mood: 'asleep',
  slots: { mask: { look: 'eyeMask' } },
  acts: { animation2: { motion: 'still', mood: 'shocked', hides: ['mask'] } },
});

const floats = component('NodeAnimation', { size: 10, seconds: 3 });
const blows = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.2 });

export default partInfoScene({
  id: 29908,
  name: '爸妈半夜查房',
  title: '帮女孩装睡',
  closes: '1_14',
  levelType: '暖心',
  view: { at: [0, -10], width: 750 },
  bubbles: {
    talk1: { at: [-45, -195], who: 'mainSk' },
    talk2: { at: [50, 178], who: 'father', tail: 'right', voice: 'ghost' },
    talk3: { at: [165, 166], who: 'mother', tail: 'right', voice: 'ghost', mood: 'sad' },
    talk4: { at: [-20, 148], voice: 'ghost', who: 'nanSk' },
    talk5: { at: [120, 136], tail: 'right', voice: 'ghost', who: 'motherSk' },
  },
  lines: {
    '1_17': ['talk4', '老婆，你看这些人都睡着了耶', 2.5],
    '1_18': ['talk5', '还没有呢，还有一个没睡的，我们就爱收拾那些没好好睡觉的孩子', 5.5],
    '1_19': ['talk4', '老婆，你看，她真的睡着了', 2.5],
    hush: ['talk1', '嘘，别惊动他们'],
    warn_bottleBox: ['talk1', '光闻这杯，我就精神了'],
    warn_colaBox: ['talk1', '喝了这个，我可就装不像了'],
    photo: ['talk1', '抱着照片，我就不怕了'],
    '1_20': ['talk4', '我就知道你还没睡', 1.5],
    '1_12': ['talk1', '终于困了，晚安', 1.5],
    '1_13': ['talk3', '宝贝睡着了，那我们就放心走了，记得盖好被子', 4.5],
    '1_14': ['talk2', '以后没人查房，也要早点睡', 2.5],
    '1_15': ['talk1', '爸爸妈妈', 1],
    '1_16': ['', '今日发生一起车祸，车上夫妻当场死亡，其女儿在夫妻保护下存活送医', 5.5],
  },
  vain: {
    before_8: { nvSk: ['talk1', '猫睡着了，眼罩倒是可以借'] },
    bottleBox: 'warn_bottleBox',
    colaBox: 'warn_colaBox',
    nanSk: { brought: 'hush', else: 'hush' },
    motherSk: { brought: 'hush', else: 'hush' },
    refridgeratorDoor: ['talk1', '大半夜的，别的都冰牙'],
    brought: ['talk1', '给我呀，我在床上'],
  },
  steps: [
    { id: 3, tips: '拖动纸巾给女孩', says: ['talk1', '塞住耳朵，楼下的广场舞没了'], next: ['talk1', '我演得像吧'] },
    { id: 2, tips: '左滑窗帘', says: ['talk1', '月亮今晚加班，我不加'], next: ['talk1', '还好我闭得快'] },
    { id: 5, tips: '点击空调', says: ['talk1', '二十六度，刚好装睡'], next: ['talk1', '装睡也得盖好肚子'] },
    { id: 6, tips: '双击加湿器', says: ['talk1', '鼻子不干了，呼噜都顺了'], next: ['talk1', '差点真打呼了'] },
    {
      id: 4,
      tips: '双击笔记本电脑',
      says: ['talk1', '放节网课，老师一开口我就困'],
      next: ['talk1', '完了，还留了作业'],
    },
    { id: 7, tips: '长按手机', says: ['talk1', '手机关了，朋友圈明天再看'], next: ['talk1', '手有点痒'] },
    { id: 8, tips: '拖动猫的眼罩给女孩', says: ['talk1', '借我戴戴，你本来就睡着了'], next: ['talk1', '猫还在看我吗'] },
    {
      id: 1,
      tips: '点击打开冰箱，|拖动便当给女孩',
      says: ['talk1', '吃饱了，眼皮自己关门了'],
      next: ['talk1', '嗝，他们没听见吧'],
    },
    { id: 9, says: ['talk1', '这是提神饮料，我又精神了'], errorTips: '您已游戏失败，不能拖动咖啡给女孩' },
    { id: 10, says: ['talk1', '冰可乐，一口醒到天亮'], errorTips: '您已游戏失败，不能拖动可乐给女孩' },
  ],
  game: {
    bedroom: picture(backdrop('room', 'night')),
    window: group({
      night: picture(drawProp('window', { night: 1 }), { stands: [-245, 106], scale: 0.92 }),
      curtain1: picture(drawProp('curtains', { open: 1, color: 'purple' }), { stands: [-245, 100], scale: 0.8 }),
      curtain2: picture(drawProp('curtains', { color: 'purple' }), { stands: [-245, 100], scale: 0.8, hidden: true }),
      lightSk: picture(drawProp('lightBeam'), { at: [-190, -60], angle: 24, opacity: 110 }),
    }),
    air1Sk: picture(drawProp('wind'), { at: [130, 270], hidden: true, has: [blows] }),
    nanSk: figure(father, { at: [-20, -192], scale: 0.62, opacity: 215, has: [floats] }),
    motherSk: figure(mother, { at: [120, -202], scale: 0.6, opacity: 215, has: [floats] }),
    farewell: group(
      {
        father: figure(father, { at: [10, -100], scale: 0.5, opacity: 150, starts: 'leave', has: [floats] }),
        mother: figure(mother, { at: [130, -105], scale: 0.48, opacity: 150, starts: 'leave', has: [floats] }),
      },
      { hidden: true },
    ),
    bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 53], scale: BED_SCALE }),
    mainSk: figure(girl, seatIn('bed', BED, girl, BED_SCALE)),
    bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 53], scale: BED_SCALE }),
    mainNode: area([330, 260], { at: [-110, -260] }),
    nvSk: figure(cat, { at: [-280, -625], scale: 0.62 }),
    air2Sk: picture(drawProp('steam'), { at: [310, -300], hidden: true, has: [blows] }),
    notebook2: picture(drawProp('laptop', { on: 1 }), { ...LAPTOP, hidden: true }),
    phone2: picture('phone', { ...PHONE, hidden: true }),
    noteSk: picture(drawProp('notes'), { at: [90, -440], hidden: true, has: [blows] }),
    refridgeratorDoor: picture(drawProp('fridge', { open: 1 }), { ...FRIDGE, hidden: true }),
    loseNode: claws([-215, -360], 2.4),
    winNode: group(
      { night: cover({ opacity: 190 }), photo: picture(family, { at: [0, 190], size: 430 }) },
      { hidden: true },
    ),
  },
  boxes: {
    curtainBox: touched([260, 260], { at: [-245, 200] }),
    airConditionerBox: touched('airConditioner', { at: [130, 345], scale: 0.75 }),
    refridgeratorDoorBox: touched('fridge', FRIDGE),
    foodBox: carried('icon:bento-box', { at: [278, -100], hidden: true }),
    colaBox: carried('icon:cup-with-straw', { at: [278, -180], hidden: true }),
    tissueBox: carried('icon:roll-of-paper', { stands: [205, -440] }),
    humidifierBox: touched('humidifier', { stands: [310, -455], size: 90 }),
    notebookBox: touched('laptop', LAPTOP),
    phoneNode: touched(drawProp('phone', { on: 1 }), PHONE),
    blinderBox: carried(undefined, { at: [-262, -462], size: [190, 190] }),
    bottleBox: carried('icon:hot-beverage', { stands: [-45, -590], size: 80 }),
    pictureBox: touched(family, { at: [-135, -560], angle: -12, size: 110 }),
  },
});
