// A sculptor looks for a swan in a block of ice. Somebody is in it already: a delivery that is ten thousand years late.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, touched } from './sceneScore.scene.ts';
import { toolTrayScene } from './toolTray.scene.ts';

const FOOT = { stands: [0, -75] } as const;

const sculptor = person('woman', {
  hair: 'bun',
  wears: 'trenchCoat',
  color: 'red',
  slots: {
    scarf: { look: 'scarf' },
    cola: { icon: 'cup-with-straw', at: 'handRight', size: 90, hidden: true },
  },
  acts: {
    pleased: { motion: 'idle', mood: 'joy' },
    amazed: { motion: 'idle', mood: 'shocked' },
    puzzled: { motion: 'think', mood: 'worried' },
    sly: { motion: 'idle', mood: 'smug' },
    sorry: { motion: 'idle', mood: 'worried' },
    animation2: { motion: 'drink', mood: 'happy', shows: ['cola'] },
  },
});
const courier = person('man', {
  hair: 'messy',
  wears: 'rags',
  slots: { beard: { look: 'beard' }, order: { icon: 'takeout-box', at: 'handRight', size: 110 } },
  acts: {
    frozen: { motion: 'still', mood: 'neutral' },
    greets: { motion: 'wave', mood: 'joy' },
    begs: { motion: 'bow', mood: 'joy' },
  },
});
const chainsaw = drawing(
  () =>
    line('76,44 172,44', '#4a4f63', 8, 'stroke-dasharray="8 7"') +
    line('76,76 172,76', '#4a4f63', 8, 'stroke-dasharray="8 7"') +
    rect(60, 44, 122, 32, '#c3c9d6', 16) +
    line('16,34 16,8 60,8 60,34', '#4a4f63', 10) +
    rect(0, 28, 82, 62, '#ff8a2b', 14) +
    rect(12, 46, 34, 12, '#c85a12', 6),
  () => ({ x: -4, y: 0, width: 192, height: 94 }),
);
/** Of her coat, with the lid of a thermos looking out. */
const pocket = drawing(
  () =>
    rect(16, 0, 40, 44, '#4b4178', 8) +
    rect(18, 34, 36, 20, '#3fa796') +
    rect(0, 46, 72, 62, '#b92c3c', 12) +
    rect(5, 46, 62, 56, '#d9384a', 10) +
    rect(0, 46, 72, 12, '#b92c3c', 5),
  () => ({ x: 0, y: 0, width: 72, height: 108 }),
);
const place = picture(backdrop('park'));
const chips = picture('shards', { stands: [60, -430], size: [420, 90] });

export default toolTrayScene({
  id: 27204,
  name: '冰块雕出花来',
  title: '雕一只冰天鹅',
  levelType: '动脑',
  view: {
    at: [0, -130],
    width: 740,
    of: {
      place,
      sculptor: figure(sculptor, { at: [-215, -540], scale: 1.1 }),
      inside: figure(courier, { at: [130, -420], scale: 0.74, opacity: 130 }),
      ice: picture('iceBlock', { stands: [130, -445], scale: 1.6, opacity: 170 }),
    },
  },
  bubbles: {
    nv_talk: { at: [-190, 160] },
    nan_talk: { at: [90, 130], who: 'winNode', tail: 'right' },
  },
  vain: { nv: { item3: ['nv_talk', '别停我脚上，停空地上'], else: ['nv_talk', '别冲我来，冲冰去'] } },
  sounds: { '10002': { sound: 'glass' } },
  lines: {
    start: ['nv_talk', '客户要只冰天鹅，冰还在卡车上'],
    warn_item2: ['nv_talk', '慢着，线画了再锯'],
    no_2: ['nv_talk', '还没画线，一锯头就没了'],
    not_1: ['nv_talk', '没有冰，我凿地板啊'],
    not_2: ['nv_talk', '冰还在卡车上呢'],
    not_4: ['nv_talk', '冰还没到，画在哪'],
    not_5: ['nv_talk', '先用粗笔画个大概'],
    not_6: ['nv_talk', '地上挺干净，没啥好铲的'],
    not_7: ['nv_talk', '大冰块照着线锯小，才凿得动'],
    not_8: ['nv_talk', '先用大凿子，再用小凿子'],
    not_9: ['nv_talk', '先雕出样子再喷，不然白喷'],
    not_11: ['nv_talk', '先凿出脑袋，再钻鼻孔'],
    not_12: ['nv_talk', '扫把先歇着，铲子先来'],
    not_13: ['nv_talk', '最后再吹，吹前先浇热水'],
    not_14: ['nv_talk', '还没雕完，一浇就成洗澡水了'],
    win: ['nan_talk', '您好，您的外卖到了'],
    win2: ['nan_talk', '路上有点滑，晚了一万年'],
    win3: ['nan_talk', '给个好评呗'],
  },
  tools: [
    {
      id: 1,
      name: '十字冰凿',
      icon: drawProp('chisel', { on: 1 }),
      sound: 'chop',
      tips: '拖动十字冰凿到冰块',
      says: ['nv_talk', '一凿下去，它打了个喷嚏'],
    },
    {
      id: 2,
      name: '电锯',
      icon: chainsaw,
      sound: 'electric',
      tips: '拖动电锯到冰块',
      says: ['nv_talk', '边角料留着，回家镇可乐'],
    },
    {
      id: 3,
      name: '卡车',
      icon: 'icon:delivery-truck',
      sound: 'car',
      tips: '拖动卡车到空地',
      says: ['nv_talk', '冰川直送，还挺新鲜'],
    },
    {
      id: 4,
      name: '粗油性笔',
      icon: 'marker',
      sound: 'scratch',
      tips: '拖动粗油性笔到冰块',
      says: ['nv_talk', '先画只天鹅，像鸭子也行'],
    },
    {
      id: 5,
      name: '细油性笔',
      icon: drawProp('marker', { folded: 1 }),
      sound: 'scratch',
      tips: '拖动细油性笔到冰块',
      says: ['nv_talk', '画眼睛，咦，它已经有了'],
    },
    {
      id: 6,
      name: '铲子',
      icon: 'shovel',
      sound: 'scratch',
      tips: '拖动铲子到地上的碎冰',
      says: ['nv_talk', '铲走，够开一家刨冰店'],
    },
    { id: 7, name: '凿子', icon: 'chisel', sound: 'chop', tips: '拖动凿子到冰块', says: ['nv_talk', '天鹅哪来的手'] },
    {
      id: 8,
      name: '小凿子',
      icon: drawProp('chisel', { color: 'pink' }),
      sound: 'chop',
      tips: '拖动小凿子到冰块',
      says: ['nv_talk', '它刚才是不是眨眼了'],
    },
    {
      id: 9,
      name: '喷瓶',
      icon: 'sprayBottle',
      sound: 'smoke',
      tips: '拖动喷瓶到冰块',
      says: ['nv_talk', '喷亮一看，天鹅留着胡子'],
    },
    {
      id: 11,
      name: '电钻',
      icon: 'drill',
      sound: 'electric',
      tips: '拖动电钻到冰块',
      says: ['nv_talk', '钻个鼻孔，里面在打呼噜'],
    },
    {
      id: 12,
      name: '扫把',
      icon: 'icon:broom',
      sound: 'scratch',
      tips: '拖动扫把到地上',
      says: ['nv_talk', '扫干净，客户一高兴多给点'],
    },
    {
      id: 13,
      name: '鼓风机',
      icon: drawProp('hairDryer', { color: 'orange' }),
      sound: 'wind',
      tips: '拖动鼓风机到冰块',
      says: ['nv_talk', '吹干了，您是哪位'],
    },
  ],
  deeds: [{ id: 14, extra: true, tips: '上滑大衣口袋，|拖动保温杯到冰块', says: ['nv_talk', '热水一浇，天鹅说舒服'] }],
  work: {
    place,
    nv: figure(sculptor, { at: [-225, -400], scale: 1.02 }),
    handleNode: group(
      {
        inside: figure(courier, { at: [0, 10], scale: 0.66, opacity: 45, starts: 'frozen' }),
        ice1: picture('iceBlock', { ...FOOT, scale: 1.45 }),
        ice2: picture('iceBlock', { stands: [-8, -83], scale: [1.72, 1.5], opacity: 190 }),
        ice3: picture('iceBlock', { stands: [6, -93], scale: [2, 1.56], opacity: 210 }),
        swan: picture('icon:swan', { at: [0, 250], size: 250, opacity: 110, hidden: true }),
        wet: picture('drops', { at: [0, 220], size: 190, hidden: true }),
      },
      { at: [95, -410], hidden: true },
    ),
    chips: { ...chips, place: { ...chips.place, hidden: true } },
    dust: picture('dust', { stands: [60, -430], size: [360, 70], hidden: true }),
    ice_box: area([440, 520], { at: [80, -190] }),
    floor_box: area([440, 110], { at: [70, -400] }),
    baowenbei: carried('thermos', { at: [-206, -190], size: [46, 100], reach: [90, 120], hidden: true }),
    koudai: touched(pocket, { at: [-208, -195], size: [72, 108] }),
  },
  lost: {
    place3: place,
    cubes: group({
      one: picture('icon:ice', { at: [90, -400], size: 170 }),
      two: picture('icon:ice', { at: [230, -380], size: 130 }),
      three: picture('icon:ice', { at: [180, -470], size: 150 }),
    }),
    jiesuan_fail: figure(sculptor, { at: [-150, -500], scale: 1.05 }),
  },
  won: {
    place4: place,
    puddle: picture('puddle', { at: [120, -480], size: [430, 110] }),
    client: figure(sculptor, { at: [-200, -450], starts: 'amazed' }),
    winNode: figure(courier, { at: [120, -470], scale: 1.05, starts: 'greets' }),
  },
});
