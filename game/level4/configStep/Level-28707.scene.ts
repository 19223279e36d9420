// She has lived in the show bedroom of a furniture shop for a month, and the manager unlocks. Everything gets a price. He comes in pyjamas, from the show kitchen.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, touched, words } from '../../../workshop/kit/index.ts';
import { clothesline, DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const tag = drawing(
  () =>
    rect(0, 24, 120, 66, '#e8a92c', 12) +
    rect(0, 20, 120, 64, '#ffd54a', 12) +
    dot(20, 52, 9, '#ffffff') +
    line('20,50 26,18 52,4', '#c0503a', 5) +
    line('50,38 62,54 74,38', '#c0392b', 7) +
    line('62,54 62,72', '#c0392b', 7) +
    line('52,56 72,56', '#c0392b', 5) +
    line('88,40 106,40', '#c0392b', 6) +
    line('88,54 106,54', '#c0392b', 6) +
    line('88,68 100,68', '#c0392b', 6),
  () => ({ x: 0, y: 0, width: 120, height: 92 }),
);

const lodger = person('woman', {
  wears: 'pyjamas',
  shoes: 'slippers',
  hair: 'tangled',
  mood: 'scared',
  acts: {
    at_12: { motion: 'still', mood: 'neutral' },
    at_win2: { motion: 'talk', mood: 'shocked' },
    at_win4: { motion: 'run', mood: 'scared' },
    at_lose: { motion: 'bow', mood: 'cry' },
  },
});
const manager = person('boss', {
  wears: 'pyjamas',
  shoes: 'slippers',
  mood: 'sleepy',
  slots: { brush: { icon: 'toothbrush', at: 'handLeft' } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'wave', mood: 'sleepy' },
    at_win3: { motion: 'still', mood: 'shy' },
    at_lose: { motion: 'point', mood: 'angry' },
  },
});

export default doorScene({
  id: 28707,
  name: '他马上进门',
  title: '贴完价签再开门',
  levelType: '动脑',
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-60, 75], voice: 'woman' },
    talk2: { at: [230, 95], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '完了，店长来开门了'],
    start2: ['talk1', '他不知道我住在样板间，快贴价签'],
    not_13: ['talk1', '先别开，没价签的一看就是我的'],
    win: ['talk2', '早啊，借点牙膏'],
    win2: ['talk1', '店长，你怎么穿着睡衣'],
    win3: ['talk2', '我住隔壁样板厨房，三年了'],
    lose: ['talk2', '没价签还冒热气，你住这呢'],
  },
  vain: { guimen: ['talk1', '柜子里也有我的东西，敲两下'] },
  tray: { what: tag, count: 12, size: 100 },
  room: {
    shop: picture(backdrop('room'), { tint: '#fff1dc' }),
    sign: words('样板间', { letters: 44, color: '#c0503a' }, { at: [-60, 345] }),
    rope: picture(clothesline, { at: [-290, 208], size: 250 }),
    shelf: picture('wallShelf', { at: [-40, 170], size: 300 }),
    men: door(13),
    bed: picture('bed', { stands: [-215, -265], size: 300 }),
    guizi2: group(
      {
        open: picture(drawProp('wardrobe', { open: 1 }), { stands: [95, -202], scale: 0.85 }),
        suitcase: picture('suitcase', { stands: [95, -215], size: 110 }),
      },
      { hidden },
    ),
    guimen: touched('wardrobe', { stands: [95, -202], scale: 0.85 }),
  },
  scene: {
    mainSk: figure(lodger, { at: [-60, -420], scale: 0.9 }),
    mao: figure(animal('cat', { mood: 'bored' }), { at: [-190, -440], scale: 0.45 }),
    guest: figure(manager, { at: [230, -420], scale: 0.95, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动价签到床',
      says: '床上那个坑，是记忆棉',
      area: [200, 120, { at: [-250, -180] }],
      at: [-250, -200],
      gets: tag,
    },
    {
      id: 2,
      tips: '拖动价签到照片',
      says: '全家福，买相框送爸妈',
      at: [-150, 235],
      size: 100,
      was: 'photo',
      gets: tag,
    },
    {
      id: 3,
      tips: '拖动价签到闹钟',
      says: '闹钟，每天八点五十赶我起床',
      on: [-40, 185],
      size: 90,
      was: 'icon:alarm-clock',
      gets: tag,
    },
    {
      id: 4,
      tips: '拖动价签到牙刷杯',
      says: '牙刷，九成新，一成在我嘴里',
      on: [60, 185],
      size: 90,
      was: 'icon:toothbrush',
      gets: tag,
    },
    {
      id: 5,
      tips: '拖动价签到晾着的裤衩',
      says: '窗帘，小号的',
      at: [-290, 175],
      size: 100,
      was: 'icon:briefs',
      gets: tag,
    },
    {
      id: 6,
      tips: '拖动价签到泡面',
      says: '香薰，红烧牛肉味',
      on: [-300, -440],
      size: 100,
      was: 'cupNoodles',
      gets: tag,
    },
    { id: 7, tips: '拖动价签到拖鞋', says: '地毯，分左右脚', on: [50, -445], size: 100, was: 'slippers', gets: tag },
    {
      id: 8,
      tips: '拖动价签到猫',
      says: '抱枕，自己会掉毛',
      area: [110, 120, { at: [-190, -370] }],
      at: [-190, -370],
      gets: tag,
      front: true,
    },
    {
      id: 9,
      tips: '拖动价签到垃圾袋',
      says: '懒人沙发，别坐',
      on: [150, -445],
      size: 110,
      was: 'rubbishBag',
      gets: tag,
    },
    { id: 11, tips: '双击柜子，拖动价签到行李箱', says: '行李箱，看看多能装', at: [95, -160], gets: tag, hidden },
    {
      id: 12,
      tips: '拖动价签到女孩的睡衣',
      says: '模特是假人，不卖，也不眨眼',
      area: [130, 200, { at: [-60, -250] }],
      at: [-20, -260],
      gets: tag,
      front: true,
    },
    { id: 13, tips: '最后拖动价签到门', area: DOOR },
  ],
});
