// The dragon king has lost his whiskers, and whatever hangs down looks like some.

import { animal, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const KING = [0, -430] as const;
const SCALE = 0.9;
/** Groups keep standing where they stand when they are scaled. */
const FRIDGE = { at: [275, -255], scale: 0.88 } as const;
const DOOR = { at: [-280, -150], scale: 0.8 } as const;
const ON_THE_SPOT = { stands: [0, 0] } as const;
const FLOOR = -610;

interface Hung {
  readonly size?: number;
  readonly tilt?: number;
  readonly color?: 'black' | 'cream' | 'red' | 'white';
  readonly grip?: readonly [number, number];
}
/** Nine of them, from his right cheek by way of the chin to the left one. `tilt` puts upright what the picture has askew. */
const whisker = (icon: string, place: number, hidden: boolean, { size = 150, tilt = 0, ...more }: Hung = {}) =>
  ({
    icon,
    hidden,
    size,
    at: 'face',
    grip: [0.5, 0.06],
    turn: (5 - place) * 7 + tilt,
    dx: (place - 5) * 19,
    dy: 46 - Math.abs(place - 5) * 4,
    ...more,
  }) as const;
/** Whether he still has to find his whiskers. */
const king = (isBare: boolean) =>
  person('emperor', {
    skin: '#7fd0b0',
    mood: isBare ? 'sad' : 'smug',
    color: 'gold',
    hair: 'none',
    slots: {
      beard: { look: 'antlersHat' },
      hat: { icon: 'crown', at: 'head', size: 80 },
      toufa1: { hair: 'long', color: 'blue' },
      toufa2: { icon: 'draw:shuttlecock', at: 'head', size: 190, hidden: true },
      huzi1: whisker('draw:strands', 1, isBare),
      huzi2: whisker('draw:icicle', 2, isBare),
      huzi3: whisker('draw:carrot', 3, isBare),
      huzi4: whisker('draw:strands', 4, isBare, { color: 'white' }),
      huzi5: whisker('draw:writingBrush', 5, isBare, { grip: [0.2, 0.95], tilt: 147 }),
      huzi6: whisker('draw:strands', 6, isBare, { color: 'black' }),
      huzi7: whisker('draw:steelBar', 7, isBare),
      huzi8: whisker('draw:ribbon', 8, isBare, { color: 'cream' }),
      huzi9: whisker('draw:ribbon', 9, isBare, { color: 'red' }),
    },
    acts: {
      at_ready: { motion: 'handsOnHips', mood: 'smug' },
      proud: { motion: 'nod', mood: 'happy' },
      flies: { motion: 'float', mood: 'joy', seconds: 3.5, loop: false },
    },
  });
const [mainKing, newKing] = [king(true), king(false)];
const falls = (seconds: number) => component('NodeAnimation', { size: 60, seconds });

export default partInfoScene({
  id: 25746,
  name: '龙王没胡子了',
  title: '给龙王找九根胡子',
  closes: '12',
  loses: { at: 1 },
  levelType: '变美',
  teller: 'man',
  messageAt: [0, -465],
  bubbles: {},
  lines: {
    '11': ['', '没了胡子，本王抬不起头', 2],
    thaw: ['', '化了，上层藏的啥，本王想瞧瞧', 2],
    ready: ['', '胡子齐了，本王想出去显摆', 2.5],
    '13': ['', '本王上天了', 1],
    '12': ['', '今天有雨，局部有面条', 3],
    '10': ['', '本王成鸡毛掸子了', 1.5],
    warn_hairBox: ['', '鸡毛往上翘，本王要往下垂的'],
  },
  vain: {
    mainNode: {
      scissorBox: ['', '别剪本王，本王还缺呢'],
      hammerBox: ['', '别敲，本王又不是核桃'],
      brought: ['', '这个挂不住'],
    },
    before_4: { doorBox: ['', '门后住着个人，十年没理过发'] },
    before_6: { refrigeratorDoor2Box: ['', '这层住着本王的本家，也姓胡'] },
    hammerBox: ['', '墙上那条缝，本王看着碍眼'],
    scissorBox: ['', '谁的头发长，剪谁的'],
    ice: ['', '冻死了，门都打不开，调暖和点'],
    before_ready: { else: ['', '往下垂的，都给本王'] },
    after_ready: { else: 'ready' },
    door2: { mainSkBox: ['', '门口太挤，别蹭掉本王的胡子'] },
  },
  steps: [
    { id: 1, tips: '拖动鞋子给龙王', says: ['', '鞋带当胡子，就是有点味'] },
    { id: 2, tips: '拖动卫生纸给龙王', says: ['', '这把胡子，打喷嚏不用找纸'] },
    { id: 3, tips: '拖动窗帘给龙王', says: ['', '胡子一拉开，天就亮了'] },
    {
      id: 4,
      tips: '双击打开门，|拖动剪刀到长头发，|拖动头发给龙王',
      says: ['', '头发和胡子，本来就是亲戚'],
    },
    { id: 5, tips: '拖动毛笔给龙王', says: ['', '蘸点墨，批奏折不用手'] },
    { id: 6, tips: '双击打开冰箱下门，|拖动胡萝卜给龙王', says: ['', '胡萝卜也姓胡，是本家'] },
    { id: 7, tips: '拖动锤子到墙缝，|拖动钢筋给龙王', says: ['', '钢筋的，这回谁也拔不掉'] },
    { id: 8, tips: '拖动面条给龙王', says: ['', '饿了还能嗦一口'] },
    { id: 9, tips: '下滑冰箱上的温度，|双击打开上门，|拖动冰给龙王', says: ['', '夏天戴它，省一台空调'] },
    { id: 10, errorTips: '您已游戏失败，不能拖动鸡毛给龙王' },
    { id: 14, tips: '拖动龙王到窗外', extra: true },
  ],
  game: {
    room: picture(backdrop('room')),
    window: picture(drawProp('window', { open: 1 }), { at: [-20, 285], size: [200, 250] }),
    view: area([230, 230], { at: [-20, 285] }),
    door2: group({ opened: picture(drawProp('door', { open: 1 }), ON_THE_SPOT) }, { ...DOOR, hidden: true }),
    neighbour: figure(person('man', { hair: 'none', mood: 'shocked' }), { at: [-280, -140], scale: 0.5 }),
    manHair: picture(drawProp('wig', { color: 'black' }), { at: [-280, 74], size: 104, hidden: true }),
    door1: group({ closed: picture('door', ON_THE_SPOT) }, DOOR),
    gap: picture('crack', { at: [160, 150], size: 110 }),
    hold: picture('icon:hole', { at: [160, 150], size: [120, 150], hidden: true }),
    refrigerator: group(
      {
        closed: picture('fridge', ON_THE_SPOT),
        refrigeratorDoor2: picture(drawProp('fridge', { open: 1, inside: ['egg'] }), { ...ON_THE_SPOT, hidden: true }),
        refrigeratorDoor1: picture('freezer', { ...ON_THE_SPOT, hidden: true }),
        ice: picture('iceCrystals', { at: [0, 300], size: [200, 90], angle: 180 }),
        numberRoot: group(
          {
            display: picture('tablet', { size: [120, 68] }),
            num1: words('-18', { letters: 44, color: '#7fe0ff' }),
            num2: words('8', { letters: 44, color: '#ffb35c' }, { hidden: true }),
          },
          { at: [10, 366] },
        ),
      },
      FRIDGE,
    ),
    chickenSk: figure(
      animal('chicken', { mood: 'smug', slots: { jitoufa: { icon: 'draw:shuttlecock', at: 'head', size: 190 } } }),
      { at: [-290, -470], scale: 0.55 },
    ),
    mainSk: figure(mainKing, { at: KING, scale: SCALE }),
    mainNode: area([260, 430], { at: [KING[0], KING[1] + 250] }),
    hammerSk: figure(moving({ hammer: 'icon:hammer' }, { animation: 'strike' }), {
      at: [160, 120],
      scale: 1.2,
      hidden: true,
    }),
    scissiorSk: figure(moving({ scissors: 'icon:scissors' }, { animation: 'shake' }), { at: [-240, 70], hidden: true }),
    winNode: group(
      {
        sky: picture(backdrop('heaven')),
        noodles: picture('noodles', { at: [-255, 120], size: 110, has: [falls(1.2)] }),
        carrot: picture('carrot', { at: [270, 40], size: 90, has: [falls(1.5)] }),
        shoe: picture('icon:running-shoe', { at: [-260, -180], size: 90, has: [falls(1.8)] }),
        rain: picture('rain', { at: [0, 0], size: [700, 700], opacity: 150 }),
        winSk: figure(newKing, { at: [0, -330], scale: 1.1, starts: 'flies', loop: false }),
      },
      { hidden: true },
    ),
  },
  boxes: {
    doorBox: touched([150, 320], { at: [-280, 20] }),
    curtainBox: carried('curtains', { at: [-165, 290], size: [70, 240] }),
    refrigeratorDoor2Box: touched([180, 230], { at: [275, -135] }),
    refrigeratorDoor1Box: touched([180, 110], { at: [275, 58], hidden: true }),
    numberRootBox: touched([150, 110], { at: [275, 60] }),
    vagetableBox: carried('carrot', { at: [275, -188], size: [40, 130], reach: [90, 140], angle: 90, hidden: true }),
    iceBox: carried('icicle', { at: [275, 58], size: [34, 96], reach: [100, 100], hidden: true }),
    manHairBox: carried(drawProp('strands', { color: 'black' }), { at: [-170, -300], size: [80, 130], hidden: true }),
    barBox: carried('steelBar', { at: [160, 150], size: [34, 150], reach: [90, 150], angle: -30, hidden: true }),
    hairBox: carried(undefined, { at: [-290, -215], size: [100, 90] }),
    shoesBox: carried('icon:running-shoe', { stands: [-310, FLOOR], size: 95 }),
    toiletPaperBox: carried('icon:roll-of-paper', { stands: [-185, FLOOR], size: 90 }),
    brushPenBox: carried('writingBrush', { stands: [-65, FLOOR], size: 85 }),
    noodleBox: carried('noodles', { stands: [60, FLOOR], size: 110 }),
    hammerBox: carried('icon:hammer', { stands: [190, FLOOR], size: 90 }),
    scissorBox: carried('icon:scissors', { stands: [305, FLOOR], size: 90 }),
    mainSkBox: carried(undefined, { at: [KING[0], KING[1] + 262], size: [260, 540], hidden: true }),
  },
});
