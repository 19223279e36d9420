// Somebody is coming tonight, and the mirror has bad news.

import { path, rect, group as turned } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { itemBarScene } from './itemBar.scene.ts';

const hidden = true;
/** What the tweezers leave of it. */
const brow = byItself({ look: 'monobrow' });
const BROW = drawing(brow.svg, () => {
  const { x, y, width, height } = brow.box();
  return { x, y: y - 14, width, height: height + 28 }; // a thumb finds it, too
});
const iron = drawProp('curlingIron');
const CAT_IRON = drawing(
  () =>
    iron.svg() +
    turned('translate(-50 -8) rotate(36)', path('M-22 -150L-28 -186L-4 -168H4L28 -186L22 -150Z', '#433b6b')),
  () => ({ x: -61, y: -166, width: 132, height: 166 }),
);
const STRAIGHTENER = drawing(
  () =>
    [-8, 8]
      .map(tilt =>
        turned(
          `translate(-45 -6) rotate(${36 + tilt})`,
          rect(-9, -84, 18, 84, '#7a5fb5', 8) + rect(-8, -164, 16, 84, '#433b6b', 5),
        ),
      )
      .join(''),
  () => ({ x: -61, y: -148, width: 132, height: 148 }),
);

const woman = (pose: 'desk' | 'stand') =>
  person('woman', {
    pose,
    hair: 'tangled',
    hairColor: 'brown',
    wears: 'sundress',
    color: 'pink',
    mood: 'worried',
    slots: {
      lian_chushi: { look: 'puffyCheeks' },
      lian_shoulipu: { look: 'puffyCheek', hidden },
      lian_xiurong: { look: 'longChin', hidden },
      zhuang_hong: { look: 'facePaint', color: 'red', hidden },
      zhuang_huang: { look: 'facePaint', color: 'yellow', hidden },
      doudou: { look: 'spots' },
      doudou_bai: { icon: 'cucumber', at: 'face', size: 74, dx: -30, dy: 26, hidden },
      doudou_bian: { icon: 'honeybee', at: 'face', size: 70, dx: 40, dy: 20, hidden },
      doudou_guomin: { look: 'slap', hidden },
      zhuang_piaoliang: { look: 'makeup', hidden },
      yizimeihuzi: { look: 'monobrow' },
      hongzhong: { look: 'redBrows', hidden },
      bengdai: { look: 'bandage', hidden },
      jiemao_duan: { look: 'eyepatch', hidden },
      jiemao_cangying: { icon: 'fly', at: 'face', size: 60, dx: -26, dy: -8, hidden },
      jiemao_maoxian: { look: 'lashes', color: 'pink', hidden },
      jiemao_chang: { look: 'lashes', hidden },
      ya_chushi: { look: 'teeth', color: 'cream' },
      ya_huang: { look: 'teeth', color: 'brown', hidden },
      ya_que: { look: 'missingTeeth', hidden },
      ya_bai: { look: 'teeth', hidden },
      caiye: { look: 'leafOnTeeth' },
      toufa_xishu: { hair: 'tuft', color: 'brown', hidden },
      toufa_changzhi: { hair: 'fringe', color: 'black', hidden },
      toufa_maoer1: { hair: 'wavy', color: 'brown', hidden },
      toufa_maoer2: { look: 'catEarsHat', hidden },
      diaodai: { icon: 'safety-pin', at: 'neck', size: 62, dx: -38, dy: 14, z: 70 },
      dadianhua: { icon: 'mobile-phone', at: 'handRight', size: 84, hidden },
      hudieji: { icon: 'ribbon', at: 'neck', size: 74, dx: -38, dy: 14, z: 70, hidden },
    },
    acts: { animation2: { motion: 'happy', mood: 'love' }, call: { motion: 'phone', mood: 'wink' } },
  });
const visitor = person('prince', {
  slots: { hua: { icon: 'bouquet', at: 'handLeft', size: 110 } },
  acts: {
    jiesuan1: { motion: 'angry', mood: 'angry' },
    jiesuan2: { motion: 'scared', mood: 'shocked' },
    jiesuan3: { motion: 'hop', mood: 'love' },
  },
});
const rival = person('athlete', {
  wears: 'casual',
  mood: 'love',
  slots: { hua: { icon: 'rose', at: 'handLeft', size: 110 } },
});

export default itemBarScene({
  id: 26428,
  name: '牙上有片菜叶',
  title: '帮她约会前变美',
  closes: '10004',
  levelType: '变美',
  view: {
    at: [0, -20],
    width: 700,
    of: { room: picture(backdrop('washroom', 'evening')), her: figure(woman('desk'), { at: [0, -671], scale: 2 }) },
  },
  sounds: { '2': { sound: 'zip' }, '705': { sound: 'scratch' } },
  bubbles: {
    talk: { at: [75, 240], who: 'huazhuang' },
    talkVisitor: { at: [190, 130], who: 'visitor', tail: 'right' },
    talkWoman: { at: [-170, 110], who: 'jiesuan', mood: 'love' },
  },
  lines: {
    '10005': ['talk', '他马上就到，我得变美，别针也算', 2.5],
    call: ['talk', '今晚有约了，你就别来了', 2.5],
    phone: ['talk', '刚做了指甲，得上滑才能接'],
    brush: ['talk', '早刷早脏，出门前再刷'],
    '10001': ['talkVisitor', '不好意思，走错门了'],
    '10002': ['talkVisitor', '你今晚到底约了几个'],
    '10004': ['talkWoman', '看，路都不会走了', 2],
  },
  vain: { huazhuang: { move3: ['talk', '这么放粘不住，一眨眼就掉'] } },
  propTips: ['上滑手机', '点击别针'],
  steps: [
    {
      things: [
        ['去屑去发膏', 'pumpBottle', '洗得真干净，就剩一根了'],
        ['闹鬼款拉直板', STRAIGHTENER, '太直了，楼下以为闹鬼'],
        ['猫耳卷发棒', CAT_IRON, '有点可爱，就是想抓老鼠'],
      ],
      answer: 3,
    },
    {
      things: [
        ['剃须刀', 'icon:razor', '毛是没了，眉毛红得发烫'],
        ['镊子', 'tweezers', '一条变两条，赚了'],
        ['透明胶', 'tape', '撕不下来了，就说撞门上了'],
      ],
      answer: 2,
    },
    {
      things: [
        ['没蘸蜜的黄瓜', 'icon:cucumber', '痘痘还在，多了根黄瓜'],
        ['蜂蜜', 'icon:honey-pot', '痘痘甜了，蜜蜂来了'],
        ['辣椒', 'icon:hot-pepper', '火辣辣的，像被人打了'],
      ],
      combination: ['黄瓜蜂蜜面膜', 'sheetMask', '痘痘没了，还剩半根黄瓜当晚饭'],
      of: [1, 2],
      answer: 4,
    },
    {
      things: [
        ['睫毛胶水', 'glue', '光有胶水没有毛，眼睛粘上了'],
        ['苍蝇腿', 'icon:fly', '它怎么还在动'],
        ['毛线', 'icon:yarn', '眨一下眼，织半条围巾'],
      ],
      combination: ['一字眉假睫毛', BROW, '眉毛搬了个家，真长'],
      answer: 4,
      tips: '拖动掉下来的眉毛到睫毛胶水，|选“一字眉假睫毛”',
    },
    {
      things: [
        ['番茄', 'icon:tomato', '气色真好，就是想配鸡蛋'],
        ['化妆盒', 'makeup', '这谁呀，哦是我'],
        ['咖喱', 'icon:curry-rice', '黄是黄了点，闻着挺香'],
      ],
      answer: 2,
    },
    {
      things: [
        ['刮痧梳', 'comb', '脸小了，手机终于认出我了'],
        ['擀面杖', 'rollingPin', '只擀了半边，面就没了'],
        ['整容针', 'icon:syringe', '下巴先到，我随后就来'],
      ],
      answer: 1,
    },
    {
      things: [
        ['老虎钳', 'pliers', '牙是不黄了，牙没了'],
        ['美白牙膏', 'toothpaste', '一笑，全场都看我的牙'],
        ['咖啡', 'icon:hot-beverage', '精神了，牙也入味了'],
      ],
      answer: 2,
      tips: '拖动牙刷给美女，|选“美白牙膏”',
    },
  ],
  props: {
    USlide1: picture(drawProp('phone', { on: 1, call: 'man' }), { at: [-290, -215], size: [95, 170] }),
    click2: area([120, 120], { at: [-78, -150] }),
    move3: picture(BROW, { at: [150, -262], size: 150, hidden: true }),
    move22: picture('icon:toothbrush', { at: [290, -225], size: 120 }),
    area22: area([230, 190], { at: [0, 25] }),
    yashua: group(
      {
        brush: picture('icon:toothbrush', { at: [45, -85], size: 150 }),
        foam: picture('foam', { at: [-30, -30], size: 130 }),
      },
      { at: [30, -45], hidden: true },
    ),
  },
  game: {
    room: picture(backdrop('washroom', 'evening')),
    huazhuang: figure(woman('desk'), { at: [0, -671], scale: 2, opacity: 0 }),
    table: picture('counter', { stands: [0, -700], size: [900, 420] }),
    evening: group(
      {
        door: picture(backdrop('hallway', 'evening')),
        rival: figure(rival, { at: [285, -330], scale: 0.85, hidden: true }),
        jiesuan: figure(woman('stand'), { at: [-195, -490] }),
        visitor: figure(visitor, { at: [165, -470] }),
      },
      { name: '82', hidden: true },
    ),
  },
});
