// She arms herself from head to foot, he combs his hair and buys a
// rose. It is a meeting of people in costumes, and he is the dragon.

import { line, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;

const girl = person('woman', {
  hair: 'braid',
  wears: 'scholar',
  color: 'sky',
  slots: {
    tou1: { look: 'wreathHat' },
    tou2: { icon: 'draw:helmet', at: 'head', size: 170, dy: 44, hidden },
    sword: { icon: 'draw:sword', at: 'handRight', size: 200, hidden },
    flame: { icon: 'draw:fire', at: 'handRight', size: 120, dx: 40, dy: -110, hidden },
    cape: { look: 'cape', color: 'red', hidden },
  },
  acts: {
    animation2: { motion: 'idle', mood: 'joy' },
    animation4: { motion: 'idle', mood: 'smug' },
    animation6: { motion: 'idle', mood: 'smug' },
  },
});
/** Her sword wants to be charged. */
const beats = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 0.9 });
const clothes = { wears: 'suit', color: 'navy' } as const;
const man = person('man', {
  ...clothes,
  hair: 'none',
  slots: {
    toufa2: { hair: 'messy', color: 'brown' },
    toufa: { hair: 'slick', color: 'brown', hidden },
    yanjing: { look: 'eyeMask' },
    baozhen: { look: 'pillow' },
    rose: { icon: 'rose', at: 'handLeft', size: 120, hidden },
    teeth: { look: 'leafOnTeeth' },
  },
  acts: {
    animation3: { motion: 'idle', mood: 'joy' },
    animation5: { motion: 'idle', mood: 'shy' },
    animation7: { motion: 'idle', mood: 'love' },
    amazed: { motion: 'idle', mood: 'shocked' },
  },
});
/** It hangs out of her parcel. */
const tail = drawing(
  () =>
    shape('4,40 -16,30 4,18', '#f0368f') +
    shape('14,6 -2,-10 24,-10', '#f0368f') +
    shape('42,-18 44,-42 62,-20', '#f0368f') +
    line('16,70 14,36 26,4 54,-10 84,-4', '#2fb967', 26) +
    shape('82,-20 124,10 82,12', '#2fb967'),
  () => ({ x: -18, y: -44, width: 142, height: 128 }),
);
const parcel = (x: number, isOpen: boolean) =>
  group(
    {
      wei: picture(tail, { at: [26, 74], size: 120 }),
      long: picture('icon:dragon-face', { at: [-26, 88], size: 140, hidden: !isOpen }),
      he: picture('carton', { size: 150 }),
    },
    { at: [x, -520], size: [170, 260] },
  );
/** Between the teeth, first to the one side, then to the other. */
const brush = (x: number, isFirst = false) =>
  touched('icon:toothbrush', { at: [x, -120], size: 130, hidden: !isFirst });

export default sceneScoreScene({
  id: 27164,
  name: '女孩的隐藏装备',
  title: '帮两人准备见面',
  loses: {},
  levelType: '动脑',
  view: {
    at: [0, -110],
    width: 740,
    of: {
      garden: picture(backdrop('park')),
      armed: figure(
        person('woman', {
          hair: 'braid',
          wears: 'scholar',
          color: 'sky',
          mood: 'smug',
          slots: {
            cape: { look: 'cape', color: 'red' },
            wreath: { look: 'wreathHat' },
            sword: { icon: 'draw:sword', at: 'handRight', size: 230 },
          },
        }),
        { at: [-150, -530], scale: 1.08 },
      ),
      date: figure(
        person('man', { ...clothes, mood: 'shy', slots: { rose: { icon: 'rose', at: 'handLeft', size: 150 } } }),
        { at: [190, -530], scale: 1.08 },
      ),
    },
  },
  bubbles: {
    nv_talk: { at: [-20, 70], who: 'nvhai' },
    nan_talk: { at: [50, 190] },
    nv3_talk: { at: [-150, 60], who: 'nvhai3' },
    nan3_talk: { at: [160, 60], tail: 'right' },
  },
  sounds: {
    '11': { sound: 'flower' },
    '12': { sound: 'zip' },
    '13': { sound: 'hammer' },
    '14': { sound: 'swipe' },
    '15': { sound: 'electric' },
    '16': { sound: 'wind' },
    '21': { sound: 'swipe' },
    '22': { sound: 'scratch' },
    '23': { sound: 'drop' },
    '24': { sound: 'bubbles' },
    '28': { sound: 'flower' },
  },
  vain: {
    nvhai: { chuizi_move: ['nv_talk', '别敲我，敲那个不松口的'], else: ['nv_talk', '我的装备，都藏在这附近'] },
    nan: { shuzi: ['nan_talk', '往上点，这是我的脸'], else: ['nan_talk', '别乱来，我要见人的'] },
    before_13: { stone1: 'wish_13' },
    baoguo: ['nan_talk', '她寄的睡衣，后头还缝了条尾巴'],
  },
  lines: {
    wish_11: ['nv_talk', '就插几枝花，篮子咋这么沉'],
    wish_13: ['nv_talk', '石头咬着我的剑，不肯松口'],
    wish_12: ['nv_talk', '花环是好看，就是不防火'],
    wish_16: ['nv_talk', '大侠背后，都飘着点啥'],
    wish_21: ['nan_talk', '天怎么还没亮'],
    wish_23: ['nan_talk', '后脑勺软乎乎的，我又胖了吗'],
    wish_22: ['nan_talk', '头发还没睡醒'],
    wish_24: ['nan_talk', '昨晚的韭菜，还赖着不走'],
    wish_28: ['nan_talk', '空着手去，不像约会'],
    '10001': ['nv_talk', '今天要见他，装备得带齐'],
    '10002': ['nv_talk', '齐了，他一定吓一跳'],
    '20001': ['nan_talk', '她约我见面！还叮嘱我留指甲'],
    '14': ['nv_talk', '剑没电了，靠手心的热乎气充'],
    no_11: ['nv_talk', '红布最后披，篮子还沉着呢'],
    no_12: ['nv_talk', '红布最后披，头上还怕火呢'],
    no_13: ['nv_talk', '红布最后披，石头还咬着剑'],
    no_14: ['nv_talk', '红布最后披，剑还没给我呢'],
    no_15: ['nv_talk', '红布最后披，剑还没充上电'],
    no_22: ['nan_talk', '等等，头还没梳'],
    no_27: ['nan_talk', '等等，牙没刷，花也没拿'],
    no_28: ['nan_talk', '等等，花还在地上呢'],
    not_14: ['nv_talk', '剑还在石头里呢'],
    meet: ['nv3_talk', '愣着干嘛，漫展要迟到了'],
    meet2: ['nan3_talk', '不是约会吗'],
    win: ['nv3_talk', '快换上，你演那条龙'],
  },
  steps: [
    { id: 11, tips: '点击花篮' },
    { id: 13, tips: '点击花篮，|拖动锤子到石头' },
    { id: 14, tips: '点击花篮，|拖动锤子到石头，再|拖动剑给女孩' },
    { id: 15, tips: '长按女孩手里的剑' },
    { id: 12, tips: '下滑女孩头上的花环' },
    { id: 16, extra: true, tips: '右滑晾着的红布' },
    { id: 21, tips: '下滑他的眼罩' },
    { id: 23, tips: '下滑他背后的枕头' },
    { id: 22, tips: '拖动梳子到他的头发' },
    { id: 24, tips: '右滑牙刷' },
    { id: 25, tips: '左滑牙刷' },
    { id: 26, tips: '右滑牙刷' },
    { id: 27, tips: '左滑牙刷', says: ['nan_talk', '牙白了，她还说越尖越好'] },
    { id: 28, tips: '上滑他身边的花', says: ['nan_talk', '她问我会不会喷火，我说会炒菜'] },
    { id: 29, tips: '右滑门', says: ['nan_talk', '来了来了，我准备好了'] },
  ],
  game: {
    scene: group({
      scene1: group(
        {
          garden: picture(backdrop('park')),
          rope: picture('clothesRack', { stands: [240, -360], size: 210 }),
          nvhai: figure(girl, { at: [-20, -500], scale: 1.02 }),
          stone1: picture('boulder', { stands: [215, -610], size: 190 }),
          stone2: picture(drawProp('boulder', { broken: 1 }), { stands: [215, -610], size: 200, hidden }),
          lanzi: picture('icon:basket', { at: [-240, -540], size: 170, hidden }),
          chuizi_move: carried('icon:hammer', { at: [-240, -505], size: 120, hidden }),
          hualan: touched(
            'icon:basket',
            { at: [-240, -540], size: 170 },
            {
              hua1: picture('icon:tulip', { at: [-46, 34], size: 80, angle: 20 }),
              hua2: picture('icon:sunflower', { at: [46, 34], size: 80, angle: -20 }),
              hua3: picture('icon:tulip', { at: [0, 40], size: 90 }),
            },
          ),
          weapon: carried('sword', { at: [215, -500], size: 150, hidden }),
          dian: picture('icon:low-battery', { at: [135, -335], size: 70, hidden, has: [beats] }),
          weapon_box: touched([170, 240], { at: [66, -250], hidden }),
          faquan: touched([180, 90], { at: [-20, -20] }),
          id_16: touched(drawProp('dustSheet', { color: 'red' }), { at: [240, -230], size: 150 }),
        },
        { name: '1' },
      ),
      scene2: group(
        {
          bedroom: picture(backdrop('bedroom')),
          nan: figure(man, { at: [-50, -770], scale: 1.75 }),
          hair: area([300, 140], { at: [-50, 115] }),
          foam: picture('foam', { at: [-45, -84], size: 110, hidden }),
          baozheng: touched([430, 290], { at: [-50, -10] }),
          yanjing: touched([250, 90], { at: [-50, -15] }),
          shuaya_right1: brush(-40, true),
          shuaya_left2: brush(20),
          shuaya_right3: brush(-40),
          shuaya_left4: brush(20),
          shuzi: carried('comb', { at: [-290, -330], size: 130 }),
          // Her present for him, which he takes for pyjamas.
          baoguo: parcel(250, false),
          nan_hand1: touched('icon:rose', { at: [-290, -520], size: 140, hidden }),
          men: picture(drawProp('door', { open: 1, color: 'brown' }), {
            stands: [288, -268],
            size: [170, 470],
            hidden,
          }),
          nan_hand2: touched(drawProp('door', { color: 'brown' }), { stands: [288, -268], size: [170, 470] }),
        },
        { name: '2', hidden },
      ),
      scene3: group(
        {
          street: picture(backdrop('street')),
          nvhai3: figure(girl, { at: [-160, -520], starts: 'animation6' }),
          nan3: figure(man, { at: [170, -520], starts: 'animation7' }),
          dragon: group({ xiang: parcel(5, true) }, { hidden }),
        },
        { name: '3', hidden },
      ),
    }),
  },
  boxes: {},
});
