// Forty-two degrees, and grandma gets an air conditioner. As soon as it works she has it switched off,
// and on again: the half outside blows warm air at her fish.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { touched } from './sceneScore.scene.ts';
import { toolTrayScene } from './toolTray.scene.ts';

const UNIT = { at: [90, 268], size: 300 } as const;
const SKY = '#a5d6fb';
const WRAPPED = drawProp('coolantPipe', { rolled: 1 });
/** Of the window, seen from further away. */
const FAR = { at: [84, 41], scale: 0.73 } as const;
const OUTSIDE = { stands: [225, -210] } as const;
/** The wall outside, below the window: it carries the other half. */
const ledge = drawing(
  () =>
    rect(0, 0, 280, 150, '#d9b08c') +
    [0, 1, 2, 3, 4]
      .flatMap(row => [0, 1, 2].map(i => rect(14 + i * 88 + (row % 2) * 36, 8 + row * 29, 52, 18, '#c99a74', 4)))
      .join(''),
  () => ({ x: 0, y: 0, width: 280, height: 150 }),
);
/** It has stood in the heat. */
const candle = drawing(
  () =>
    line('92,-76 98,-58', '#4a3558', 6) +
    line('0,-8 0,-56 10,-90 36,-110 68,-104 88,-82', '#fff0d2', 42) +
    line('-8,-20 -8,-56 2,-88', '#fffaf0', 8) +
    rect(-42, -12, 84, 12, '#fcb62e', 6),
  () => ({ x: -42, y: -136, width: 156, height: 136 }),
);
const sways = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.6 });

const grandma = person('oldWoman', {
  slots: { fan: { icon: 'folding-hand-fan', at: 'handLeft', size: 120 }, sweat: { look: 'sweat' } },
  acts: {
    hot: { motion: 'idle', mood: 'hungry' },
    pleased: { motion: 'idle', mood: 'joy' },
    amazed: { motion: 'idle', mood: 'shocked' },
    sly: { motion: 'idle', mood: 'smug' },
    sorry: { motion: 'idle', mood: 'worried' },
    cool: { motion: 'idle', mood: 'love', hides: ['sweat'] },
  },
});
const room = picture(backdrop('room'));
/** Said when the pipe is carried past its hole. */
const THROUGH = ['nv_talk', '洞都给它打好了，它咋不走'] as const;

export default toolTrayScene({
  id: 27407,
  name: '高温天装空调',
  title: '给外婆装好空调',
  levelType: '动脑',
  view: {
    at: [0, -80],
    width: 740,
    of: {
      room,
      pane: picture('window', { at: [215, -30], size: 290 }),
      sun: picture('icon:sun-with-face', { at: [215, -24], size: 170 }),
      candle: picture(candle, { stands: [40, -250], size: 190 }),
      grandma: figure(grandma, { at: [-170, -560], scale: 1.15 }),
    },
  },
  bubbles: {
    nv_talk: { at: [-190, 5] },
    nv1_talk: { at: [-60, 130], who: ['nv3', 'ren1', 'nv4'], tail: 'right' },
  },
  vain: {
    before_16: { nv: ['nv_talk', '师傅，先装空调，我自己会凉'] },
    after_1: { wall_box: { item8: THROUGH }, outside_box: { item8: THROUGH } },
    wall_box: {
      item1: ['nv_talk', '中间空调要坐，洞往右边打'],
      item6: ['nv_talk', '它还缩着呢，先躺地上伸伸腰'],
      item10: ['nv_talk', '这椅子是给外头那位的'],
      item11: ['nv_talk', '螺丝太斯文，墙不吃这套'],
      item16: ['nv_talk', '这是补洞的，别给墙化妆'],
      brought: ['nv_talk', '这个不上墙，看看窗外和地上'],
    },
    hole_box: { item9: ['nv_talk', '这么细，只够蚊子进出'] },
    floor_box: {
      item8: ['nv_talk', '这卷是穿墙的，绑不住人家'],
      brought: ['nv_talk', '这个不放地上，绊着我咋办'],
    },
    outside_box: {
      item1: ['nv_talk', '这么大的洞，鸽子要搬来住'],
      item4: ['nv_talk', '钉子怕风，得拧着才放心'],
      brought: ['nv_talk', '窗外不要这个，鸽子会叼走'],
    },
  },
  lines: {
    wish_1: ['nv_talk', '里外两台，隔着墙咋说话'],
    wish_3: ['nv_talk', '墙是平了，可它没把椅子坐'],
    wish_4: ['nv_talk', '铁板一碰就晃，像我的牙'],
    wish_6: ['nv_talk', '那圈铜的缩成一团，躺下伸伸腰吧'],
    wish_7: ['nv_talk', '它光着身子，冬天不冷吗'],
    wish_8: ['nv_talk', '穿好衣裳了，该出趟门'],
    wish_10: ['nv_talk', '外头那个，往哪儿踩呀'],
    wish_11: ['nv_talk', '架子一吹风就跳广场舞'],
    wish_12: ['nv_talk', '架子空着，鸽子当阳台了'],
    wish_13: ['nv_talk', '牵是牵上了，手松松的'],
    wish_14: ['nv_talk', '两家就隔个窗户，还没牵手'],
    wish_15: ['nv_talk', '管子里憋着口闷气'],
    wish_17: ['nv_talk', '都齐了，它咋不理我'],
    start: ['nv1_talk', '四十二度，我的蜡烛都鞠躬了'],
    start2: ['nv1_talk', '师傅，空调就拜托你了'],
    wish_2: ['nv_talk', '是墙歪，还是我站歪了'],
    wish_9: ['nv_talk', '外墙太硬，架子上不去'],
    wish_16: ['nv_talk', '洞边上排了一队蚊子'],
    no_5: ['nv_talk', '挂板还没钉，它要跳楼的'],
    not_1: ['nv_talk', '椅子还没摆，先开门干啥'],
    not_3: ['nv_talk', '先量量平不平，歪了我头晕'],
    not_4: ['nv_talk', '挂板还没上墙，钉啥呀'],
    not_5: ['nv_talk', '空调往哪挂，墙上光溜溜的'],
    not_7: ['nv_talk', '它还没躺下，你绑我呀'],
    not_8: ['nv_talk', '内机，洞，绑带，缺一个都不行'],
    not_10: ['nv_talk', '外墙光溜溜，架子抓不住'],
    not_11: ['nv_talk', '架子都没有，螺丝拧空气啊'],
    not_12: ['nv_talk', '没个拧牢的架子，它站哪'],
    not_13: ['nv_talk', '管子还没接上，你拧谁呀'],
    not_15: ['nv_talk', '接头没拧紧，抽了也白抽'],
    not_16: ['nv_talk', '管子还没穿，先别堵'],
    not_17: ['nv_talk', '还没装完，按了也是电视换台'],
    lose: ['nv1_talk', '掉了好，省电'],
    win: ['nv1_talk', '真凉快，好了，关了吧'],
    win2: ['nv1_talk', '等等，外头那台吹的是热风'],
    win3: ['nv1_talk', '开着，我的咸鱼就差这口风'],
  },
  tools: [
    {
      id: 1,
      name: '水钻',
      icon: 'coreDrill',
      sound: 'electric',
      tips: '拖动水钻到空调右边的墙',
      says: ['nv_talk', '这洞好，喊隔壁打牌方便'],
    },
    {
      id: 2,
      name: '水平尺',
      icon: 'spiritLevel',
      sound: 'click',
      tips: '拖动水平尺到墙上',
      says: ['nv_talk', '里面有个泡泡，放它出来'],
    },
    {
      id: 3,
      name: '内机挂板',
      icon: 'wallPlate',
      sound: 'drop',
      tips: '拖动内机挂板到墙上',
      says: ['nv_talk', '这铁板，能烙饼不'],
    },
    {
      id: 4,
      name: '钉子',
      icon: 'nail',
      sound: 'hammer',
      tips: '拖动钉子到挂板',
      says: ['nv_talk', '钉牢点，底下坐的是我'],
    },
    {
      id: 5,
      name: '空调内机',
      icon: drawProp('airConditioner', { color: SKY }),
      sound: 'drop',
      tips: '拖动空调内机到挂板',
      says: ['nv_talk', '方方正正，像我大外孙'],
    },
    {
      id: 6,
      name: '连接管',
      icon: 'coolantPipe',
      sound: 'drop',
      tips: '拖动连接管到地上',
      says: ['nv_talk', '铜的？别让收废品的看见'],
    },
    {
      id: 7,
      name: '绑带',
      icon: 'tape',
      sound: 'zip',
      tips: '拖动绑带到连接管',
      says: ['nv_talk', '裹厚点，别让它着凉'],
    },
    {
      id: 8,
      name: '连接管包绑带',
      icon: WRAPPED,
      sound: 'swipe',
      tips: '拖动“连接管包绑带”到墙上的洞',
      says: ['nv_talk', '一次就穿过去，我穿针要半天'],
    },
    {
      id: 9,
      name: '电钻',
      icon: 'drill',
      sound: 'electric',
      tips: '拖动电钻到窗外',
      says: ['nv_talk', '快点钻，电表转得我心慌'],
    },
    {
      id: 10,
      name: '室外机挂架',
      icon: 'unitBracket',
      sound: 'drop',
      tips: '拖动室外机挂架到窗外',
      says: ['nv_talk', '别挡着我的鱼，它怕晒不干'],
    },
    {
      id: 11,
      name: '螺丝',
      icon: 'screw',
      sound: 'scratch',
      tips: '拖动螺丝到挂架',
      says: ['nv_talk', '少拧一颗，我一宿睡不着'],
    },
    {
      id: 12,
      name: '室外机',
      icon: 'outdoorUnit',
      sound: 'drop',
      tips: '拖动室外机到挂架',
      says: ['nv_talk', '让它在外头晒着，怪可怜的'],
    },
    {
      id: 13,
      name: '扳手',
      icon: 'icon:wrench',
      sound: 'scratch',
      tips: '拖动扳手到室外机',
      says: ['nv_talk', '手劲真大，顺便帮我开瓶酱菜'],
    },
    {
      id: 15,
      name: '真空机',
      icon: 'vacuumPump',
      sound: 'wind',
      tips: '拖动真空机到室外机',
      says: ['nv_talk', '抽空气呀，这也收钱吗'],
    },
    {
      id: 16,
      name: '补墙孔',
      icon: 'filler',
      sound: 'pop',
      tips: '拖动补墙孔到墙上的洞',
      says: ['nv_talk', '堵上了，蚊子白排队了'],
    },
    {
      id: 17,
      name: '遥控器',
      icon: 'remote',
      sound: 'right',
      tips: '拖动遥控器到空调内机',
      says: ['nv_talk', '快关门，这风是要钱的'],
    },
  ],
  deeds: [{ id: 14, tips: '左滑窗外的管子', says: ['nv_talk', '接上了，两家算是结了亲'] }],
  intro: {
    room1: room,
    pane: picture('window', { at: [180, 130], size: 250 }),
    sun: picture('icon:sun-with-face', { at: [180, 136], size: 130, has: [sways] }),
    stool: picture('stool', { stands: [215, -470], size: 150 }),
    candle: picture(candle, { stands: [215, -342], size: 130 }),
    ren1: figure(grandma, { at: [-70, -530], scale: 1.15, starts: 'hot' }),
  },
  work: {
    room: picture(backdrop('room'), { at: [0, -105], scale: 1.13 }),
    marks: picture('spiritLevel', { at: [90, 268], size: 250, opacity: 120, hidden: true }),
    board: picture('wallPlate', { at: [90, 268], size: 260, hidden: true }),
    nails: group(
      { one: picture('nail', { at: [0, 280], size: 44 }), two: picture('nail', { at: [180, 280], size: 44 }) },
      { hidden: true },
    ),
    hole: picture('icon:hole', { at: [300, 200], size: 84, hidden: true }),
    pipe_in: picture(WRAPPED, { at: [290, 190], size: 92, hidden: true }),
    patch: picture(drawProp('stain', { color: '#fff6e3' }), { at: [304, 196], size: 84, hidden: true }),
    kongtiao: picture(drawProp('airConditioner', { color: SKY }), { ...UNIT, hidden: true }),
    kongtiao_on: picture(drawProp('airConditioner', { on: 1, color: SKY }), { ...UNIT, at: [90, 225], hidden: true }),
    view: picture(drawProp('window', { open: 0 }), { stands: [215, -290], size: [330, 330] }),
    ledge: picture(ledge, { at: [215, -189], size: [280, 188] }),
    drilled: group(
      {
        one: picture('icon:hole', { at: [165, -140], size: 34 }),
        two: picture('icon:hole', { at: [285, -140], size: 34 }),
      },
      { hidden: true },
    ),
    xianyu: picture('driedFish', { at: [140, -32], size: 84 }),
    bracket: picture('unitBracket', { ...OUTSIDE, size: 230, hidden: true }),
    bolts: group(
      { one: picture('screw', { at: [148, -165], size: 36 }), two: picture('screw', { at: [288, -165], size: 36 }) },
      { hidden: true },
    ),
    outdoor: picture('outdoorUnit', { stands: [225, -192], size: 215, hidden: true }),
    guandao_wai_2: picture(WRAPPED, { at: [140, -110], size: 84, hidden: true }),
    bars: picture('windowFrame', { stands: [215, -290], size: [330, 330] }),
    tight: picture('sparkles', { at: [300, -60], size: 80, hidden: true }),
    coil: picture('coolantPipe', { at: [20, -390], size: 150, hidden: true }),
    nv: figure(grandma, { at: [-215, -430], scale: 0.86, starts: 'hot' }),
    wall_box: area([450, 290], { at: [10, 210] }),
    hole_box: area([120, 130], { at: [300, 190] }),
    outside_box: area([330, 300], { at: [215, -130] }),
    floor_box: area([300, 150], { at: [40, -385] }),
    sym_14_box: touched(WRAPPED, { at: [318, -30], size: 96, hidden: true }),
  },
  lost: {
    room3: room,
    far3: group(
      {
        pane3: picture(drawProp('window', { open: 0 }), { stands: [215, -290], size: [330, 330] }),
        ledge3: picture(ledge, { at: [215, -189], size: [280, 188] }),
        yu3: picture('driedFish', { at: [140, -32], size: 84 }),
        bars3: picture('windowFrame', { stands: [215, -290], size: [330, 330] }),
      },
      FAR,
    ),
    wreck: picture(drawProp('airConditioner', { broken: 1, color: SKY }), { at: [190, -470], size: 300 }),
    nv3: figure(grandma, { at: [-70, -530], scale: 1.15, starts: 'sly' }),
  },
  won: {
    room4: room,
    far4: group(
      {
        pane4: picture(drawProp('window', { open: 0 }), { stands: [215, -290], size: [330, 330] }),
        ledge4: picture(ledge, { at: [215, -189], size: [280, 188] }),
        bracket4: picture('unitBracket', { ...OUTSIDE, size: 230 }),
        outdoor4: picture('outdoorUnit', { stands: [225, -192], size: 215 }),
        pipe4: picture(WRAPPED, { at: [140, -110], size: 84 }),
        yu4: picture('driedFish', { at: [138, -34], size: 96 }),
        bars4: picture('windowFrame', { stands: [215, -290], size: [330, 330] }),
      },
      FAR,
    ),
    cold: picture(drawProp('airConditioner', { on: 1, color: SKY }), { at: [150, 210], size: 320 }),
    off: picture(drawProp('airConditioner', { color: SKY }), { at: [150, 256], size: 320, hidden: true }),
    kongtiaoState: picture('wind', { at: [96, 112], size: 150 }),
    nv4: figure(grandma, { at: [-70, -530], scale: 1.15, starts: 'cool' }),
    control: picture('remote', { at: [24, -330], size: 84 }),
  },
});
