// Three couples meet for a photo after a night in the dark, when all seven of them were counted. The seventh is a thief.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { standee } from '../../../workshop/kit/crowd.ts';
import { area, backdrop, figure, picture, window } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const back = (x: number) => ({ at: [x, -255], scale: 0.78 }) as const;
const front = (x: number) => ({ at: [x, -590], scale: 0.78 }) as const;

/** The sea in front of whoever swims there. */
const wave = drawing(
  () => line('-46,4 -23,-4 0,4 23,-4 46,4', '#e9fbff', 6),
  () => ({ x: -50, y: -8, width: 100, height: 16 }),
);

const nan1 = person('man', {
  wears: 'nothing',
  slots: {
    shuiyi: { wear: 'pyjamas', color: 'red' },
    yifu: { wear: 'casual', color: 'green', hidden },
    face: { face: 'happy', hidden },
    leng: { face: 'cold' },
    nuan: { face: 'joy', hidden },
  },
  acts: { animation: { motion: 'shake' } },
});
const nan2 = person('man', {
  wears: 'casual',
  color: 'blue',
  hair: 'curly',
  acts: {
    animation: { motion: 'push', view: 'back' },
    shou: { motion: 'still', view: 'back' },
    tou: { motion: 'push', mood: 'neutral' },
    shou_tou: { motion: 'thumbsUp', mood: 'happy' },
  },
});
const nan3 = person('man', {
  wears: 'tshirt',
  color: 'white',
  hair: 'spiky',
  slots: {
    face: { face: 'happy', hidden },
    yifu3: { wear: 'casual', color: 'green' },
    shui: { face: 'asleep' },
    xing: { face: 'happy', hidden },
  },
});
const nv1 = person('woman', {
  wears: 'sundress',
  color: 'red',
  hair: 'long',
  mood: 'joy',
  slots: { zui: { look: 'leafOnTeeth' }, hua: { icon: 'rose', at: 'handRight', size: 100, hidden } },
});
const nv2 = person('woman', {
  wears: 'playsuit',
  color: 'blue',
  hair: 'none',
  mood: 'happy',
  slots: { tuimao: { look: 'legHair' }, toufa: { hair: 'curly', color: 'black', hidden } },
  acts: { animation: { motion: 'coverEyes', mood: 'shy' }, shou: { motion: 'still', mood: 'happy' } },
});
const nv3 = person('woman', {
  wears: 'sundress',
  color: 'green',
  hair: 'bun',
  mood: 'bored',
  slots: {
    ye_fan: { icon: drawProp('icon:victory-hand-light'), at: 'handRight', size: 64, turn: 180, grip: [0.5, 0.95] },
    ye: { icon: 'victory-hand', at: 'handRight', size: 84, hidden },
  },
  acts: { animation: { motion: 'still', mood: 'bored' }, shou: { motion: 'wave', mood: 'joy' } },
});

export default groupPhotoScene({
  id: 29359,
  name: '三对情侣乱套了',
  title: '拍好三对情侣的合影',
  set: { doubleTapSeconds: 0.25, swipeReach: 30 },
  teller: 'man',
  TimerNum: 120,
  photo: '昨晚停电，一个人也没少',
  view: { at: [0, -300], width: 740 },
  voices: { nan1: 'man', nan2: 'man', nan3: 'man', nv1: 'woman', nv2: 'woman', nv3: 'woman' },
  // Low enough that those at the back keep their faces.
  bubbles: {
    nv1_talk: { at: [-215, -200] },
    nv2_talk: { at: [15, -200] },
    nv3_talk: { at: [215, -200], tail: 'right' },
    biao_talk: { at: [318, 40], tail: 'right', who: 'fubiao' },
    ta_talk: { at: [116, 215], tail: 'right', who: 'zei' },
  },
  vain: {
    fubiao: ['biao_talk', '我是浮标，你忙你的'],
    before_3: { nan1: { hua: ['nan1_talk', '我冷，花又不能穿'], else: ['nan1_talk', '昨晚太黑，摸到啥穿啥'] } },
    before_9: { nan2: { hua: ['nan2_talk', '花呀，我对花没兴趣，我看海'] } },
    nan2: { hua: ['nan2_talk', '花呀，我对花没兴趣'], else: ['nan2_talk', '那个浮标，怎么老跟着咱们'] },
    nan3: { hua: ['nan3_talk', '昨晚摸黑买的，不是给我自己'], else: ['nan3_talk', '昨晚报数，最后一个嗓门最粗'] },
    before_2: { nv2: { hua: ['nv2_talk', '红花不配蓝裤子，我缺的是头发'] } },
    nv2: { hua: ['nv2_talk', '红花不配蓝裤子'] },
    nv3: { hua: ['nv3_talk', '我一身绿，再拿红花像盆栽'], else: ['nv3_talk', '我在比耶呀，看不出来吗'] },
  },
  lines: {
    start: ['nv1_talk', '昨晚停电，衣服乱穿，点名七个都在'],
    wish_2: ['nv2_talk', '腿挺暖和，头顶咋凉飕飕的'],
    win: ['nv3_talk', '拍好了，咱们六个真好看'],
    win2: ['nan2_talk', '等等，昨晚点名是七个'],
    win3: ['ta_talk', '对呀，我也喊到了'],
  },
  people: {
    nan1: figure(nan1, back(-230)),
    nan2: figure(nan2, back(0)),
    nan3: figure(nan3, back(230)),
    nv1: figure(nv1, front(-230)),
    nv2: figure(nv2, front(0)),
    nv3: figure(nv3, front(230)),
  },
  faults: {
    nv2_shou: {
      on: ['nv2', 'face'],
      swipe: 'down',
      acts: 'shou',
      tips: '下滑蓝衣女生捂脸的手',
      says: '我没化妆，行吧，拍吧',
    },
    tuimao: {
      on: ['nv2', 'knees', 0, -45],
      onto: 'guangtou',
      hides: 'tuimao',
      shows: 'toufa',
      tips: '拖动蓝衣女生的腿毛到她头上',
      says: '长错地方了，现在对了',
    },
    yifu: {
      on: ['nan3', 'waist'],
      onto: 'nan1',
      hides: 'yifu3',
      takes: { nan1: ['shuiyi', 'leng'] },
      gives: { nan1: ['yifu', 'nuan'] },
      tips: '拖动右边男生的外衣给左边男生',
      says: '难怪我穿着紧，还你',
    },
    nv3_shou: {
      on: ['nv3', 'handRight'],
      swipe: 'up',
      hides: 'ye_fan',
      shows: 'ye',
      acts: 'shou',
      tips: '上滑绿裙女生的手',
      says: '耶，就这一个姿势',
    },
    nan2_shou: {
      on: ['nan2', 'handRight'],
      swipe: 'left',
      acts: 'shou',
      clears: 'nan2_shou_zuo',
      tips: '左滑蓝衣男生伸出来的手',
      says: '昨晚摸黑扶墙，扶惯了',
    },
    nan2_shou_zuo: {
      on: ['nan2', 'handLeft'],
      swipe: 'left',
      acts: 'shou',
      like: 'nan2_shou',
      clears: 'nan2_shou',
    },
    hua: {
      on: ['nv1', 'feet', 105, -20],
      thing: 'icon:rose',
      place: { size: 84 },
      onto: 'nv1',
      gives: { nv1: 'hua' },
      tips: '拖动玫瑰给红裙女生',
      says: '谁送的，算了，先拿着',
    },
    zui: {
      on: ['nv1', 'face'],
      double: true,
      hides: 'zui',
      tips: '双击红裙女生牙上的菜叶',
      says: '留着当夜宵的',
    },
    shui: {
      on: ['nan3', 'face'],
      double: true,
      hides: 'shui',
      shows: 'xing',
      tips: '双击右边男生睡着的脸',
      says: '来电了吗',
    },
    nan2_tou: {
      on: ['nan2', 'face'],
      swipe: 'left',
      acts: 'tou',
      tips: '左滑蓝衣男生扭开的头',
      says: '海在那边，脸在这边',
    },
  },
  game: {
    hall: picture(backdrop('seaside'), { at: [0, 60] }),
    fubiao: window(
      [86, 76],
      { tou: picture(standee(person('thief'), 0.5), { at: [0, -240], anchor: [0.5, 0] }) },
      { at: [328, -10] },
    ),
    lang: picture(wave, { at: [328, -48] }),
    zei: figure(person('thief', { mood: 'joy', acts: { animation: { motion: 'wave', mood: 'joy' } } }), {
      at: [116, -240],
      scale: 0.78,
      hidden,
    }),
    guangtou: area([120, 90], { at: [0, -190] }),
  },
});
