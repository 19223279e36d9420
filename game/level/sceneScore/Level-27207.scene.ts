// A chicken and a duck must have what the other one has, down to the last corncob. Then a goose moves in, with a lift.

import { animal, drawUi } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

const hidden = true;
const chicken = animal('chicken', {
  slots: {
    lianzi: { look: 'necklace', hidden },
    jirou: { icon: 'flexed-biceps', at: 'handLeft', size: 90, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    animation2: { motion: 'handsOnHips', mood: 'smug' },
  },
});
const duck = animal('duck', {
  slots: { jing: { look: 'sunglasses', hidden }, kouhong: { look: 'bowHat', hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    animation2: { motion: 'happy', mood: 'joy' },
  },
});

/** What the others see on their phones. */
const post = (x: number, likes: string) => ({
  kuang: picture(drawUi('card', 350, 640), { at: [x, -60] }),
  xin: picture('icon:red-heart', { at: [x - 70, -325], size: 60 }),
  zan: words(likes, { letters: 44 }, { at: [x + 40, -325] }),
});

export default upgradeContest({
  id: 27207,
  name: '鸡鸭攀比记',
  title: '给鸡和鸭各花5根玉米',
  levelType: '动脑',
  wants: 5,
  props: { what: 'icon:ear-of-corn' },
  sides: {
    left: { who: '鸡', button: '鸡发照片', errorTips: '您已游戏失败，鸡这边玉米花多了' },
    right: { who: '鸭', button: '鸭发照片', errorTips: '您已游戏失败，鸭这边玉米花多了' },
  },
  bubbles: {
    ji_talk: { at: [-190, 190], voice: 'boy' },
    ya_talk: { at: [190, 190], tail: 'right', voice: 'woman' },
  },
  vain: {
    jiNode: ['ji_talk', '先看它有没有，它有我就要'],
    yaNode: ['ya_talk', '它家先换，我再换个更大的'],
  },
  lines: {
    '10001': ['ji_talk', '十根玉米，谁也别想多拿'],
    '10002': ['ya_talk', '它有的我都得有，晚上发照片'],
    ready: ['ji_talk', '置办齐了，先练一练再发照片'],
    won_left: ['ji_talk', '随手一拍，九十九个赞'],
    won_right: ['ya_talk', '怎么也是九十九，谁没给我点'],
    plain_left: ['ji_talk', '没练过就上镜，像只普通的鸡'],
    plain_right: ['ya_talk', '素颜发出去，全在问我是谁'],
    few_left: ['ji_talk', '太寒酸了，就说是复古风'],
    few_right: ['ya_talk', '我家太空了，就说是极简风'],
    lost_left: ['ji_talk', '随便拍拍，怎么拍进去三套房'],
    lost_right: ['ya_talk', '好烦呀，游艇太大拍不全'],
    win: ['ji_talk', '坏了，对门搬来个大鹅'],
    win2: ['ya_talk', '它家带电梯，走，接着捡玉米'],
  },
  steps: [
    { id: 21, side: 'left', betters: 'toy', tips: '拖动玉米到蚯蚓', says: ['ji_talk', '以前追虫子，现在虫子在屏幕里'] },
    { id: 22, side: 'right', betters: 'desk', tips: '拖动玉米到木板', says: ['ya_talk', '有桌子了，饭不用拌泥吃了'] },
    {
      id: 23,
      side: 'left',
      betters: 'food_left',
      tips: '拖动玉米到小米',
      says: ['ji_talk', '还是粮食，爆一下就上档次了'],
    },
    {
      id: 24,
      side: 'right',
      betters: 'food_right',
      tips: '拖动玉米到青草',
      says: ['ya_talk', '火锅行，别请我下去游就行'],
    },
    { id: 25, side: 'left', betters: 'dianzi', tips: '拖动玉米到草窝', says: ['ji_talk', '软成这样，蛋都舍不得下'] },
    { id: 26, side: 'right', betters: 'swimPool', tips: '拖动玉米到水坑', says: ['ya_talk', '有游艇了，游泳算白学了'] },
    {
      id: 27,
      side: 'left',
      betters: 'house_left',
      tips: '拖动玉米到破屋',
      says: ['ji_talk', '有窗户了，打鸣不用下床'],
    },
    {
      id: 28,
      side: 'right',
      betters: 'house_right',
      tips: '拖动玉米到帐篷',
      says: ['ya_talk', '我家带院子，比它多一棵树'],
    },
    { id: 29, side: 'left', betters: 'jiNode', tips: '拖动玉米给鸡', says: ['ji_talk', '金链子一挂，打鸣都低音了'] },
    { id: 30, side: 'right', betters: 'yaNode', tips: '拖动玉米给鸭', says: ['ya_talk', '戴上墨镜，嘴扁也显贵'] },
    { id: 31, extra: true, tips: '拖动鸡到沙袋', says: ['ji_talk', '鸡胸肉练成鸡胸肌了'] },
    { id: 32, extra: true, tips: '拖动鸭到梳妆台', says: ['ya_talk', '嘴太平，给我画立体点'] },
  ],
  game: { cun: picture(backdrop('village')) },
  left: {
    house_left: looks(150, [-295, 60], 'icon:derelict-house', 'icon:house'),
    tiekaoshan: picture('punchingBag', { at: [-62, 40], size: [80, 190] }),
    jiNode: figure(chicken, { at: [-185, -170], scale: 0.82 }, { move: area([0, 0]) }),
    toy: looks(110, [-300, -235], 'icon:worm', 'icon:video-game'),
    food_left: looks(120, [-80, -235], 'seeds', 'icon:popcorn'),
    dianzi: looks(150, [-190, -375], 'icon:empty-nest', 'sofa'),
  },
  right: {
    house_right: looks(150, [295, 60], 'tent', 'icon:house-with-garden'),
    makeup: picture('dressingTable', { at: [65, 40], size: [120, 150] }),
    yaNode: figure(duck, { at: [185, -170], scale: 0.82 }, { move: area([0, 0]) }),
    desk: looks(130, [85, -235], 'plank', 'roundTable'),
    food_right: looks(120, [300, -235], 'grass', 'hotpot'),
    swimPool: looks(160, [190, -375], 'puddle', 'icon:motor-boat'),
  },
  ends: {
    win_left: {
      ...post(-187, '99'),
      fang1: picture('icon:house', { at: [-265, 60], size: 170 }),
      ji1: figure(
        animal('chicken', {
          mood: 'smug',
          slots: { lianzi: { look: 'necklace' }, jirou: { icon: 'flexed-biceps', at: 'handLeft', size: 100 } },
        }),
        { at: [-170, -280], scale: 0.95 },
      ),
    },
    win_right: {
      ...post(187, '99'),
      fang2: picture('icon:house-with-garden', { at: [265, 60], size: 170 }),
      ya1: figure(
        animal('duck', { mood: 'smug', slots: { jing: { look: 'sunglasses' }, hudie: { look: 'bowHat' } } }),
        { at: [170, -280], scale: 0.95 },
      ),
    },
    fail_left: {
      ...post(-187, '0'),
      fang3: group({ a: picture('icon:houses', { at: [-187, 90], size: 280 }) }),
      ji0: figure(animal('chicken', { mood: 'evil', slots: { lianzi: { look: 'necklace' } } }), {
        at: [-187, -280],
        scale: 0.9,
      }),
    },
    fail_right: {
      ...post(187, '0'),
      chuan0: picture('icon:motor-boat', { at: [187, 90], size: 290 }),
      ya0: figure(animal('duck', { mood: 'evil', slots: { jing: { look: 'sunglasses' } } }), {
        at: [187, -280],
        scale: 0.9,
      }),
    },
  },
  boxes: {
    e: group(
      {
        kuang3: picture(drawUi('card', 330, 420)),
        lou: picture('icon:office-building', { at: [70, 40], size: 230 }),
        da_e: picture('icon:goose', { at: [-60, -10], size: 230 }),
        xin3: picture('icon:red-heart', { at: [-85, -165], size: 56 }),
        zan3: words('10万', { letters: 44 }, { at: [30, -165] }),
      },
      { at: [0, -230], hidden, scale: 1.15 },
    ),
  },
});
