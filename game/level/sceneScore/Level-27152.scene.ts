// A man buys a container unseen. In it stands a taxi that has been dead for eight years, with a hen, a mouse and a fare.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, seatIn } from '../../../workshop/kit/index.ts';
import { toolTrayScene } from './toolTray.scene.ts';

const CAR = { at: [0, -345], scale: 1.45 } as const;
const FOOT = { stands: [0, 0] } as const;
const RUST = '#b08a62';
const FADED = '#f3e2b3';

const man = person('man', {
  color: 'orange',
  acts: {
    animation2: { motion: 'cry', mood: 'cry' },
    pleased: { motion: 'idle', mood: 'joy' },
    amazed: { motion: 'idle', mood: 'shocked' },
    sly: { motion: 'idle', mood: 'smug' },
    sorry: { motion: 'idle', mood: 'worried' },
  },
});
const driver = person('man', { color: 'orange', mood: 'joy', pose: 'desk' });
const ghost = person('ghost', { mood: 'bored' });
const body = (color: string, states: { readonly dirty?: 1; readonly shiny?: 1 } = {}) =>
  drawProp('taxi', { color: color as '#ffffff', open: 1, bare: 1, part: 'front', ...states });
const back = picture(drawProp('taxi', { part: 'back' }), FOOT);
/** As it was a moment before. */
const wreck = (color: '#b08a62' | '#f3e2b3' | '#ffc21f', hidden = false) =>
  figure(
    moving(
      {
        whole: drawProp('taxi', { color }),
        halves: { what: drawProp('taxi', { color, broken: 1 }), hidden: true },
      },
      { animation: 'still', shibai: { motion: 'shake', shows: ['halves'], hides: ['whole'] } },
    ),
    { at: [0, -530], scale: 1.35, hidden },
  );
const onSeat = (who: typeof ghost | typeof driver, x: number) => figure(who, seatIn('taxi', [x, 0], who));
/** Holds something out of the window. */
const hand = drawing(
  () => line('11,6 11,12', '#dfe5f7', 18) + [5, 11, 17].map(x => line(`${x},14 ${x},24`, '#dfe5f7', 5)).join(''),
  () => ({ x: 0, y: 0, width: 22, height: 28 }),
);
const beats = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 1.4 });

export default toolTrayScene({
  id: 27152,
  name: '报废车复活',
  title: '修好报废车',
  levelType: '动脑',
  view: { at: [75, -150], width: 550 },
  bubbles: {
    nan1_talk: { at: [-150, 60], who: 'nan' },
    nan_talk: { at: [-205, 180], who: 'owner' },
    gui_talk: { at: [-90, -20], who: ['leftover', 'fare', 'gui_box'] },
    driver_talk: { at: [40, -10], mood: 'happy' },
  },
  vain: {
    hen: ['nan_talk', '它说这叫学区房，不搬'],
    hen2: ['nan_talk', '顶楼带阳台，它更不搬了'],
    mouse: ['nan_talk', '它冲我比了个嘘，谁在睡觉'],
    doughnut: ['nan_talk', '咬过一口，牙现在还晃'],
    gui_box: { item7: ['gui_talk', '师傅，我信佛，这个没用'], else: ['gui_talk', '师傅别管我，表还打着呢'] },
    hole_box: {
      item13: ['nan_talk', '给洞刷漆，老鼠谢谢你装修'],
      item4: ['nan_talk', '别挠了，老鼠笑得直抖'],
    },
    bay: { item8: ['nan_talk', '轮子塞车头，它用脑袋走路呀'] },
  },
  lines: {
    wish_1: ['gui_talk', '师傅，前面那位咯咯叫，咋不走呀'],
    wish_3: ['gui_talk', '外头的人说，我坐在土豆里'],
    wish_4: ['nan_talk', '泡泡光会挠痒，泥赖着不走'],
    wish_5: ['gui_talk', '有人朝车上插蜡烛，今天谁生日'],
    wish_6: ['gui_talk', '阿嚏，师傅，你这车漏天气'],
    wish_8: ['gui_talk', '师傅，车头咋老给人鞠躬'],
    wish_10: ['gui_talk', '那位拼车的，又把门推开了'],
    wish_11: ['nan_talk', '一摸，能当搓澡巾用'],
    wish_12: ['nan_talk', '补丁四边都是缝，怎么见人'],
    start: ['nan1_talk', '花两千拍了个集装箱，这回要发财了'],
    start2: ['nan1_talk', '是辆车，就是跑不了'],
    wish_7: ['nan_talk', '甜甜圈拧得真紧，鬼都怕它'],
    wish_9: ['gui_talk', '我没同意拼车，门里谁在磨牙'],
    warn_item2: ['nan_talk', '现在盖上，里头可就一只鸡'],
    warn_item13: ['nan_talk', '等等，车身还没擦干净呢'],
    no_2: ['nan_talk', '盖得真严实，就是忘了装引擎'],
    no_13: ['nan_talk', '没擦干净就刷漆，全流我鞋上了'],
    not_4: ['nan_talk', '干搓呀，它又不是衣服'],
    not_5: ['nan_talk', '还没刷呢，冲了也白冲'],
    not_6: ['nan_talk', '水都没冲，毛巾白上班了'],
    not_8: ['nan_talk', '甜甜圈还没拆下来呢'],
    not_10: ['nan_talk', '对着洞焊，老鼠会报警的'],
    not_11: ['nan_talk', '铁片还没焊，一磨就飞了'],
    not_12: ['nan_talk', '洞没补平，腻子挂不住'],
    not_13: ['nan_talk', '车门没补好，刷了也露馅'],
    not_14: ['nan_talk', '旧漆抛得再亮，也是旧漆'],
    not_15: ['nan_talk', '干抛会冒烟，先抹抛光膏'],
    lose: ['gui_talk', '没事师傅，我再坐八年'],
    win: ['driver_talk', '打表八年，这回真发财了'],
    win2: ['gui_talk', '师傅，收纸钱吗'],
  },
  tools: [
    {
      id: 1,
      name: '引擎',
      icon: 'engine',
      sound: 'car',
      tips: '拖动引擎到车头',
      says: ['nan_talk', '有劲了，可母鸡老想回来下蛋'],
    },
    {
      id: 2,
      name: '引擎盖',
      icon: drawProp('bonnet', { color: 'yellow' }),
      sound: 'planks',
      tips: '拖动引擎盖到车头',
      says: ['nan_talk', '盖上了，母鸡改住楼上'],
    },
    {
      id: 3,
      name: '清洁液',
      icon: 'detergent',
      sound: 'bubbles',
      tips: '拖动清洁液到车身',
      says: ['nan_talk', '这些泡泡比车还值钱'],
    },
    {
      id: 4,
      name: '刷子',
      icon: 'scrubBrush',
      sound: 'scratch',
      tips: '拖动刷子到车身',
      says: ['nan_talk', '原来它不是棕色的'],
    },
    {
      id: 5,
      name: '高压水枪',
      icon: 'pressureWasher',
      sound: 'splash',
      tips: '拖动高压水枪到车身',
      says: ['nan_talk', '冲完一看，车瘦了三十斤'],
    },
    {
      id: 6,
      name: '毛巾',
      icon: 'towel',
      sound: 'swipe',
      tips: '拖动毛巾到车身',
      says: ['nan_talk', '擦干了，咦，咋还滴答滴答响'],
    },
    {
      id: 7,
      name: '十字架',
      icon: 'wheelWrench',
      sound: 'zip',
      tips: '拖动十字架到前轮',
      says: ['nan_talk', '驱邪不行，拧螺丝挺灵'],
    },
    {
      id: 8,
      name: '轮胎',
      icon: 'wheel',
      sound: 'drop',
      tips: '拖动轮胎到前轮',
      says: ['nan_talk', '总算没有能吃的轮子了'],
    },
    {
      id: 9,
      name: '铁片',
      icon: 'steelSheet',
      sound: 'hit',
      tips: '拖动铁片到车门的洞',
      says: ['nan_talk', '洞堵上了，老鼠在里头敲门'],
    },
    {
      id: 10,
      name: '焊枪',
      icon: 'welder',
      sound: 'electric',
      tips: '拖动焊枪到铁片',
      says: ['nan_talk', '焊死了，以后进门得敲门'],
    },
    {
      id: 11,
      name: '砂轮',
      icon: 'grinder',
      sound: 'chop',
      tips: '拖动砂轮到铁片',
      says: ['nan_talk', '磨平了，邻居也来了三趟'],
    },
    {
      id: 12,
      name: '腻子',
      icon: 'putty',
      sound: 'pop',
      tips: '拖动腻子到铁片',
      says: ['nan_talk', '先打个底，待会儿好上妆'],
    },
    {
      id: 13,
      name: '油漆',
      icon: drawProp('paintBucket', { color: 'yellow' }),
      sound: 'pour',
      tips: '拖动油漆到车身',
      says: ['nan_talk', '黄的，后座那位说，总算像样了'],
    },
    {
      id: 14,
      name: '抛光膏',
      icon: 'creamJar',
      sound: 'pop',
      tips: '拖动抛光膏到车身',
      says: ['nan_talk', '它比我还费面霜，就是不够亮'],
    },
    {
      id: 15,
      name: '抛光机',
      icon: 'polisher',
      sound: 'sparkle',
      tips: '拖动抛光机到车身',
      says: ['nan_talk', '亮得能照镜子，母鸡都臭美上了'],
    },
  ],
  intro: {
    harbour: picture(backdrop('seaside')),
    jizhuangxiang: picture('container', { stands: [60, -363], scale: 1.2 }),
    jizhuangxiang2: group(
      {
        open: picture(drawProp('container', { open: 1 }), FOOT),
        wreck: picture(body(RUST, { dirty: 1 }), { stands: [0, 16], scale: 0.95 }),
      },
      { at: [60, -363], scale: 1.2, hidden: true },
    ),
    nan: figure(man, { at: [-190, -480], scale: 0.98 }),
  },
  work: {
    garage: picture(backdrop('garage')),
    owner: figure(man, { at: [-225, -265], scale: 0.84 }),
    che: group(
      {
        back,
        gui: onSeat(ghost, -90),
        car_black: picture(body(RUST, { dirty: 1 }), FOOT),
        car_clean: picture(body(FADED), { ...FOOT, hidden: true }),
        car_new: picture(body('#ffc21f'), { ...FOOT, hidden: true }),
        car_shiny: picture(body('#ffc21f', { shiny: 1 }), { ...FOOT, hidden: true }),
        rear: picture('wheel', { at: [-138, 42], size: 84 }),
        doughnut: picture('icon:doughnut', { at: [144, 42], size: 92 }),
        tyre: picture('wheel', { at: [144, 42], size: 84, hidden: true }),
        engine: picture('engine', { stands: [160, 88], size: 84, hidden: true }),
        hen: picture('chicken', { stands: [160, 90], size: 70, has: [beats] }),
        hen2: picture('chicken', { stands: [30, 222], size: 66, hidden: true, has: [beats] }),
        bonnet: picture(drawProp('bonnet', { color: 'yellow' }), { stands: [162, 86], size: 104, hidden: true }),
        hole: picture('icon:hole', { at: [40, 92], size: 84 }),
        mouse: picture('icon:mouse-face', { at: [40, 98], size: 46, has: [beats] }),
        sheet: picture('steelSheet', { at: [40, 92], size: 82, hidden: true }),
        hot: picture('steelSheet', { at: [40, 92], size: 82, tint: '#ff9a5c', hidden: true }),
        smooth: picture(drawProp('steelSheet', { shiny: 1 }), { at: [40, 92], size: 82, hidden: true }),
        filled: picture(drawProp('stain', { color: '#fff6e3' }), { at: [40, 92], size: 90, hidden: true }),
        suds: group(
          {
            left: picture('foam', { at: [-130, 110], size: 190 }),
            middle: picture('foam', { at: [0, 150], size: 200 }),
            right: picture('foam', { at: [140, 100], size: 170 }),
          },
          { hidden: true },
        ),
        wet: group(
          {
            left: picture('drops', { at: [-130, 90], size: 70 }),
            right: picture('drops', { at: [70, 130], size: 80 }),
          },
          { hidden: true },
        ),
        wax: picture('foam', { at: [0, 100], size: 300, opacity: 150, hidden: true }),
        bodywork: area([466, 205], { at: [0, 137] }),
        bay: area([130, 176], { at: [165, 148] }), // with the hen
        wheel_box: area([120, 110], { at: [144, 42] }),
        hole_box: area([110, 100], { at: [40, 92] }),
        gui_box: area([90, 70], { at: [-66, 175] }),
      },
      CAR,
    ),
  },
  lost: {
    garage: picture(backdrop('garage')),
    owner3: figure(man, { at: [-225, -265], scale: 0.84, starts: 'sorry' }),
    leftover: figure(person('ghost', { mood: 'bored', pose: 'sit' }), { at: [-6, -515], scale: 0.72 }),
    hen3: picture('chicken', { stands: [235, -345], size: 90 }),
    che3: wreck(RUST),
    che3_clean: wreck(FADED, true),
    che3_new: wreck('#ffc21f', true),
    doughnut3: picture('icon:doughnut', { at: [239, -468], size: 128 }),
    bonnet3: picture(drawProp('bonnet', { color: 'yellow' }), { stands: [215, -645], size: 140, hidden: true }),
  },
  won: {
    street: picture(backdrop('street')),
    che4: group(
      {
        back,
        fare: onSeat(ghost, -90),
        driver: onSeat(driver, 10),
        taxi: picture(drawProp('taxi', { part: 'front', shiny: 1, bare: 1 }), FOOT),
        rear4: picture('wheel', { at: [-138, 42], size: 84 }),
        tyre4: picture('wheel', { at: [144, 42], size: 84 }),
        fee: group(
          { zhi: picture('paperMoney', { size: 46, angle: 8 }), shou: picture(hand, { at: [-2, 15] }) },
          { at: [-25, 126] },
        ),
        hen4: picture('chicken', { stands: [-190, 134], size: 66, has: [beats] }),
      },
      { at: [-800, -480], scale: 1.45 },
    ),
  },
});
