// He has a door on a desert island, without a house. After three years its bell rings, and all he has
// to put up a home are coconuts. It is a parcel, three years late: the coconuts that he had ordered.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Lets a slot or picture be marked with the shorthand { hidden }. Whatever carries it starts out
 * of sight until its moment comes, as the carton does through shows: ['xiang'].
 */
const hidden = true;
/**
 * Used for the tray, for what most steps put in place and for the snowman's head. The castaway's
 * hat slot and the filled vase spell out 'coconut' without the prefix, so a change here doesn't
 * reach those two.
 */
const COCONUT = 'icon:coconut';

/**
 * The man who lives behind the door. The number in after_10 and at_10 is that of step 10, which
 * gives him the coconut hat, so renumbering that step means renaming both keys. The carton in
 * xiang starts hidden and is named by at_win3 and at_win4, the same two moments at which the
 * courier's acts hide his. Change the two figures together, or there will be two parcels on
 * screen, or none.
 */
const castaway = person('beggar', {
  mood: 'shocked',
  slots: {
    after_10: { icon: 'coconut', at: 'face', size: 150, dy: -95, hidden },
    xiang: { icon: 'draw:carton', at: 'chest', size: 200, dy: 90, z: 99, hidden },
  },
  acts: {
    at_10: { motion: 'handsOnHips', mood: 'smug' },
    at_win: { motion: 'wave', mood: 'happy' },
    at_win2: { motion: 'think', mood: 'happy' },
    at_win3: { motion: 'still', mood: 'shocked', shows: ['xiang'] },
    at_win4: { motion: 'still', mood: 'cry', shows: ['xiang'] },
    at_lose: { motion: 'coverEyes', mood: 'shy' },
  },
});
/**
 * The visitor at the door. He starts with the carton in his arms, so his slot isn't hidden, and he
 * still holds it through at_come and at_win. It leaves him at at_win3, the line that names what is
 * in it. at_win4 has to repeat the hides, since each act lists its own.
 */
const courier = person('worker', {
  color: 'red',
  mood: 'happy',
  slots: { bao: { icon: 'draw:carton', at: 'chest', size: 200, dy: 70, z: 99 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'lookAround', mood: 'joy' },
    at_win3: { motion: 'thumbsUp', mood: 'happy', hides: ['bao'] },
    at_win4: { motion: 'wave', mood: 'happy', hides: ['bao'] },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});

/**
 * The tray holds 15 coconuts for 15 steps, and no step takes anything else, so a new step needs a
 * new coconut. A step's now replaces the picture in was, while gets adds something to it. Step 13
 * has the same picture in both, because its change is after_13, the head placed separately at the
 * same x of 300; move the two together. Step 7 hangs on the door, so its pictures old_7 and new_7
 * are listed under ends in step 15, which opens that door. The not_15 line answers an attempt to
 * open it too early.
 */
export default doorScene({
  id: 29280,
  name: '门铃响了',
  title: '用椰子布置好家再开门',
  levelType: '动脑',
  view: { at: [0, -60], width: 750 },
  bubbles: {
    talk1: { at: [-60, 15], who: 'mainSk' },
    talk2: { at: [180, 15], who: 'guest', tail: 'right', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '荒岛三年，门铃头一回响'],
    start2: ['talk1', '快布置个家，可我只有椰子'],
    not_15: ['talk1', '等会再开，家里还缺椰子'],
    win: ['talk2', '您家真温馨，有个快递晚了三年'],
    win2: ['talk1', '买的啥来着，是船吧'],
    win3: ['talk2', '一箱椰子，麻烦给个好评'],
    win4: ['', '能退吗'],
    lose: ['', '您接着布置，我过三年再来'],
  },
  vain: { hai: ['talk1', '这是海鸥，不算客人'] },
  tray: { what: COCONUT, count: 15, size: 88 },
  room: {
    beach: picture(backdrop('seaside')),
    men: door('door', '#8fd4f2'),
    shu: picture('icon:palm-tree', { stands: [-255, -180], size: 330 }),
    zhuo: picture('table', { stands: [-245, -330], size: 250 }),
  },
  scene: {
    hai: picture('seagull', { at: [30, 330], size: 80 }),
    mainSk: figure(castaway, { at: [-60, -420], scale: 0.82 }),
    after_13: picture(COCONUT, { at: [300, -326], size: 64, hidden }), // its head
    guest: figure(courier, { at: [180, -420], scale: 0.82, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动椰子到鸟笼',
      says: '养只椰子，不吵也不拉',
      at: [-320, 40],
      size: 120,
      was: 'birdcage',
      gets: [COCONUT, 60],
    },
    {
      id: 2,
      tips: '拖动椰子到电话',
      says: '喂，椰子吗，我是人',
      on: [-325, -200],
      size: 80,
      was: 'icon:telephone',
      now: COCONUT,
    },
    {
      id: 3,
      tips: '拖动椰子到花瓶',
      says: '插花没有，插个水果',
      on: [-245, -200],
      size: 80,
      was: drawProp('vase', { empty: 1 }),
      now: [drawProp('vase', { show: 'coconut' }), 121],
    },
    {
      id: 4,
      tips: '拖动椰子到台灯',
      says: '灯泡换好了，就是不亮',
      on: [-165, -200],
      size: 95,
      was: 'lamp',
      gets: [COCONUT, 56],
    },
    {
      id: 5,
      tips: '拖动椰子到空碗',
      says: '三菜一汤，都是椰子',
      on: [-325, -455],
      size: 80,
      was: 'bowl',
      gets: [COCONUT, 60],
    },
    {
      id: 6,
      tips: '拖动椰子到闹钟',
      says: '现在是椰子点半',
      at: [-180, 60],
      size: 90,
      was: 'icon:alarm-clock',
      now: COCONUT,
    },
    {
      id: 7,
      tips: '拖动椰子到门上的钉子',
      says: '门牌挂好，三年前的快递好找点',
      at: [285, 10],
      size: 80,
      was: 'nail',
      now: COCONUT,
    },
    {
      id: 8,
      tips: '拖动椰子到球门',
      says: '足球有了，踢一脚瘸三天',
      at: [120, -285],
      size: 120,
      front: false,
      was: 'icon:goal-net',
      gets: [COCONUT, 56],
    },
    {
      id: 9,
      tips: '拖动椰子到相框',
      says: '全家福，圆的是我弟',
      at: [-250, -25],
      size: 100,
      was: 'pictureFrame',
      gets: [COCONUT, 66],
    },
    { id: 10, tips: '拖动椰子给男人', says: '戴上帽子，像个有家的人', area: [130, 260, { at: [-60, -170] }] },
    {
      id: 11,
      tips: '拖动椰子到枕头',
      says: '枕头也换椰子，保证不赖床',
      on: [-205, -455],
      size: 90,
      was: 'pillow',
      gets: [COCONUT, 60],
    },
    {
      id: 12,
      tips: '拖动椰子到鱼缸',
      says: '鱼辞职了，椰子顶班',
      on: [70, -455],
      size: 100,
      was: 'fishTank',
      now: drawProp('fishTank', { inside: [] }),
      gets: [COCONUT, 56],
    },
    {
      id: 13,
      tips: '拖动椰子到雪人',
      says: '雪人有头了，问我空调在哪',
      on: [300, -440],
      size: 110,
      was: 'snowmanBody',
      now: 'snowmanBody',
    },
    {
      id: 14,
      tips: '拖动椰子到蛋糕',
      says: '生日补三年的，一口一个',
      on: [232, -455],
      size: 84,
      was: 'icon:birthday-cake',
      gets: [COCONUT, 56],
    },
    { id: 15, tips: '最后拖动椰子到门', area: DOOR, ends: ['old_7', 'new_7'] },
  ],
});
