// A chicken and a duck must have what the other one has, down to the
// last corncob. Then they turn into people, and compare mortgages.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

const hidden = true;
const chicken = animal('chicken', {
  slots: {
    yifu: { wear: 'suit', hidden },
    lianzi: { icon: 'draw:necklace', at: 'neck', size: 76, dy: 14, hidden },
    jirou: { icon: 'draw:boxingGlove', at: 'handLeft', size: 90, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    animation2: { motion: 'handsOnHips', mood: 'smug' },
  },
});
const duck = animal('duck', {
  slots: {
    yifu: { wear: 'evening', hidden },
    jing: { look: 'sunglasses', hidden },
    kouhong: { look: 'bowHat', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    animation2: { motion: 'happy', mood: 'joy' },
  },
});

/** The dishes: a former chicken and a former duck. With something amiss a part of them is still a bird. */
const rooster = person('boss', {
  hair: 'spiky',
  mood: 'smug',
  slots: { lian: { icon: 'draw:necklace', at: 'neck', size: 100, dy: 14 } },
});
const halfRooster = person('boss', {
  hair: 'spiky',
  hairColor: '#e8413c',
  mood: 'dizzy',
  slots: { zui: { icon: 'draw:henBeak', at: 'face', size: 70, dy: 20, z: 99 }, chi: { look: 'wings' } },
});
const lady = person('beauty', { mood: 'smug', slots: { jing: { look: 'sunglasses' }, jie: { look: 'bowHat' } } });
const halfLady = person('beauty', {
  mood: 'dizzy',
  slots: { zui: { icon: 'draw:duckBill', at: 'face', size: 84, dy: 22, z: 99 }, chi: { look: 'wings' } },
});

export default upgradeContest({
  id: 27207,
  name: '鸡鸭攀比记',
  title: '给鸡和鸭各花5根玉米',
  levelType: '动脑',
  wants: 5,
  props: { what: 'icon:ear-of-corn' },
  sides: {
    left: {
      who: '鸡',
      button: '鸡变人',
      errorTips: '您已游戏失败，鸡这边玉米花多了',
      says: ['ji_talk', '又上档次了，隔壁看见没'],
    },
    right: {
      who: '鸭',
      button: '鸭变人',
      errorTips: '您已游戏失败，鸭这边玉米花多了',
      says: ['ya_talk', '我这个更大，它准睡不着'],
    },
  },
  bubbles: {
    ji_talk: { at: [-190, 190], who: ['nan', 'jiNode'], voice: 'boy' },
    ya_talk: { at: [190, 190], who: ['nv0', 'nv', 'yaNode'], tail: 'right' },
  },
  vain: {
    tiekaoshan: { moneyLayer: ['ji_talk', '它不吃玉米，它吃拳头'], else: ['ji_talk', '等我闲了，亲自跟它聊聊'] },
    makeup: { moneyLayer: ['ya_talk', '镜子不饿，它就爱看脸'], else: ['ya_talk', '它等着看谁的脸呢'] },
    before_28: { house_right: ['ya_talk', '那是我家，给根玉米它才肯回'] },
    before_ready: {
      jiNode: ['ji_talk', '先看它有没有，它有我就要'],
      yaNode: ['ya_talk', '它家先换，我再换个更大的'],
    },
  },
  lines: {
    wish_21: ['ji_talk', '我的玩具爱钻土，一玩就没了'],
    wish_22: ['ya_talk', '我这桌子，菜老往一头滑'],
    wish_23: ['ji_talk', '这饭吃着，怎么硌牙'],
    wish_24: ['ya_talk', '它吃热的，我啃草坪'],
    wish_26: ['ya_talk', '洗个澡，只湿到脚脖子'],
    wish_27: ['ji_talk', '一刮风，我家就鼓掌'],
    wish_28: ['ya_talk', '昨晚刮大风，我家去串门了'],
    wish_29: ['ji_talk', '屋里都阔了，脖子上还空着'],
    wish_30: ['ya_talk', '太闪了，睁不开眼'],
    '10001': ['ji_talk', '十根玉米，谁也别想多拿'],
    '10002': ['ya_talk', '它有的我都得有，变人也得一起变'],
    wish_25: ['ji_talk', '坐下来老扎屁股'],
    ready: ['ji_talk', '人得有胸肌，还得有双眼皮'],
    won_left: ['ji_talk', '变成了，五点还是想喊一嗓子'],
    won_right: ['ya_talk', '有腿真好，走路还是有点晃'],
    plain_left: ['ji_talk', '没练过就变，站都站不稳'],
    plain_right: ['ya_talk', '忘了化妆，嘴还是扁的'],
    few_left: ['ji_talk', '饿瘦了，没力气变'],
    few_right: ['ya_talk', '太瘦了，一变就飘走了'],
    lost_left: ['ji_talk', '吃多了，变了一半卡住了'],
    lost_right: ['ya_talk', '吃撑了，嘴和翅膀没变完'],
    win: ['ji_talk', '都是人了，以后比什么'],
    win2: ['ya_talk', '比房贷呀，我三十年'],
  },
  steps: [
    { id: 21, side: 'left', betters: 'toy', tips: '拖动玉米到蚯蚓' },
    { id: 22, side: 'right', betters: 'desk', tips: '拖动玉米到木板' },
    {
      id: 23,
      side: 'left',
      betters: 'food_left',
      tips: '拖动玉米到小米',
    },
    {
      id: 24,
      side: 'right',
      betters: 'food_right',
      tips: '拖动玉米到青草',
    },
    { id: 25, side: 'left', betters: 'dianzi', tips: '拖动玉米到草窝' },
    { id: 26, side: 'right', betters: 'swimPool', tips: '拖动玉米到水坑' },
    {
      id: 27,
      side: 'left',
      betters: 'house_left',
      tips: '拖动玉米到破屋',
    },
    {
      id: 28,
      side: 'right',
      betters: 'house_right',
      tips: '拖动玉米到帐篷',
      says: ['ya_talk', '有地基了，我自己走回来'],
    },
    { id: 29, side: 'left', betters: 'jiNode', tips: '拖动玉米给鸡' },
    { id: 30, side: 'right', betters: 'yaNode', tips: '拖动玉米给鸭' },
    { id: 31, extra: true, tips: '拖动鸡到沙袋', says: ['ji_talk', '鸡胸肉练成鸡胸肌了'] },
    { id: 32, extra: true, tips: '拖动鸭到梳妆台', says: ['ya_talk', '嘴太平，给我画立体点'] },
  ],
  game: { cun: picture(backdrop('village'), { at: [0, 265] }) },
  left: {
    house_left: looks(150, [-295, 60], 'icon:derelict-house', 'icon:house', 'icon:castle'),
    tiekaoshan: picture('punchingBag', { at: [-62, 40], size: [80, 190] }),
    jiNode: figure(chicken, { at: [-185, -170], scale: 0.82 }, { move: area([0, 0]) }),
    toy: looks(110, [-300, -225], 'icon:worm', 'icon:video-game', 'television'),
    // It likes to be in there.
    tu: picture('soil', { at: [-300, -262], size: 150 }),
    food_left: looks(120, [-80, -235], drawProp('sandPile', { color: 'yellow' }), 'icon:popcorn', 'icon:birthday-cake'),
    dianzi: looks(140, [-165, -375], 'icon:empty-nest', 'sofa', 'throne'),
  },
  right: {
    // The wind has brought it to the neighbour.
    house_right: looks(120, [-318, -385], 'tent', 'icon:house-with-garden', 'icon:stadium'),
    makeup: picture('dressingTable', { at: [65, 40], size: [120, 150] }),
    yaNode: figure(duck, { at: [185, -170], scale: 0.82 }, { move: area([0, 0]) }),
    desk: looks(130, [85, -235], 'plank', 'roundTable', 'icon:classical-building'),
    food_right: looks(120, [300, -235], 'grass', 'hotpot', 'icon:lobster'),
    swimPool: looks(160, [190, -375], 'puddle', 'bathtub', 'icon:fountain'),
  },
  ends: {
    win_left: { nan: figure(rooster, { at: [-187, -430], scale: 1.1 }) },
    win_right: { nv: figure(lady, { at: [187, -430], scale: 1.1 }) },
    fail_left: { nan0: figure(halfRooster, { at: [-187, -430], scale: 1.1 }) },
    fail_right: { nv0: figure(halfLady, { at: [187, -430], scale: 1.1 }) },
  },
});
