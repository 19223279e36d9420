// Three couples meet for a photo after a night in the dark, and each has put on something of somebody else's. Nobody asks how.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const back = (x: number) => ({ at: [x, -255], scale: 0.78 }) as const;
const front = (x: number) => ({ at: [x, -590], scale: 0.78 }) as const;

const red1 = person('man', {
  wears: 'casual',
  color: 'red',
  slots: {
    face: { face: 'sleepy' },
    face2: { face: 'happy', hidden },
    bow: { icon: 'ribbon', at: 'head', size: 90, dy: 20, z: 99 },
    cap: { look: 'beanieHat', hidden },
  },
});
const blue1 = person('man', {
  wears: 'casual',
  color: 'blue',
  hair: 'curly',
  slots: {
    face: { face: 'neutral' },
    face2: { face: 'joy', hidden },
    bag: { icon: 'handbag', at: 'handLeft', size: 110 },
    ball: { icon: 'basketball', at: 'handRight', size: 100, hidden },
  },
});
const green1 = person('man', {
  wears: 'casual',
  color: 'green',
  hair: 'spiky',
  slots: {
    face: { face: 'worried' },
    face2: { face: 'smug', hidden },
    shoe: { icon: 'high-heeled-shoe', at: 'handLeft', size: 90 },
    mask: { look: 'mask' },
  },
});
const red2 = person('woman', {
  wears: 'sundress',
  color: 'red',
  hair: 'long',
  slots: {
    face: { face: 'angry' },
    face2: { face: 'happy', hidden },
    tie: { icon: 'necktie', at: 'neck', size: 90 },
    bow2: { icon: 'ribbon', at: 'head', size: 90, dy: 20, z: 99, hidden },
  },
});
const blue2 = person('woman', {
  wears: 'sundress',
  color: 'blue',
  hair: 'bob',
  slots: {
    face: { face: 'bored' },
    face2: { face: 'love', hidden },
    ball2: { icon: 'basketball', at: 'handRight', size: 110 },
    bag2: { icon: 'handbag', at: 'handLeft', size: 110, hidden },
  },
});
const green2 = person('woman', {
  wears: 'sundress',
  color: 'green',
  hair: 'bun',
  slots: {
    face: { face: 'shocked' },
    face2: { face: 'joy', hidden },
    beard: { look: 'beard' },
    curlers: { look: 'curlersHat' },
  },
});

export default groupPhotoScene({
  id: 29359,
  name: '三对情侣乱套了',
  title: '拍好三对情侣的合影',
  teller: 'man',
  photo: '昨晚停电，什么也没发生',
  view: { at: [0, -300], width: 740 },
  voices: { r1: 'man', b1: 'man', g1: 'man', r2: 'woman', b2: 'woman', g2: 'woman' },
  // Low enough that those at the back keep their faces.
  bubbles: {
    r2_talk: { at: [-215, -200], voice: 'woman' },
    b2_talk: { at: [15, -200], voice: 'woman' },
    g2_talk: { at: [215, -200], tail: 'right', voice: 'woman' },
  },
  vain: { r1: ['r1_talk', '衣服没穿错，就这件没错'], g1: ['g1_talk', '昨晚太黑，摸着穿的'] },
  lines: {
    start: ['r2_talk', '昨晚停电，大家摸黑收拾的行李'],
    win: ['g2_talk', '拍好了，东西都还清了吧'],
    win2: ['b1_talk', '还有谁的手机在我兜里响'],
    win3: ['r1_talk', '喂，妈，我在，这不是我手机'],
  },
  people: {
    r1: figure(red1, back(-230)),
    b1: figure(blue1, back(0)),
    g1: figure(green1, back(230)),
    r2: figure(red2, front(-230)),
    b2: figure(blue2, front(0)),
    g2: figure(green2, front(230)),
  },
  faults: {
    bow: {
      on: ['r1', 'hat'],
      inHand: 'icon:ribbon',
      onto: 'r2',
      hides: 'bow',
      shows: 'cap',
      gives: { r2: 'bow2' },
      tips: '拖动红衣男生的蝴蝶结给红裙女生',
      says: '我说今天头上咋这么可爱',
    },
    r1_face: { on: ['r1', 'face'], hides: 'face', shows: 'face2', tips: '点击红衣男生的脸', says: '醒了，拍谁呢' },
    bag: {
      on: ['b1', 'handLeft'],
      inHand: 'icon:handbag',
      onto: 'b2',
      hides: 'bag',
      gives: { b2: 'bag2' },
      tips: '拖动蓝衣男生的包给蓝裙女生',
      says: '口红我没用，就闻了闻',
    },
    b1_face: {
      on: ['b1', 'face'],
      swipe: 'right',
      hides: 'face',
      shows: 'face2',
      tips: '右滑蓝衣男生的脸',
      says: '镜头在这边，我知道',
    },
    shoe: {
      on: ['g1', 'handLeft'],
      swipe: 'down',
      hides: 'shoe',
      tips: '下滑绿衣男生手里的高跟鞋',
      says: '它崴了我一晚上',
    },
    mask: {
      on: ['g1', 'face'],
      swipe: 'down',
      hides: ['mask', 'face'],
      shows: 'face2',
      tips: '下滑绿衣男生的面膜',
      says: '还没到十五分钟呢',
    },
    tie: { on: ['r2', 'neck'], swipe: 'up', hides: 'tie', tips: '上滑红裙女生的领带', says: '难怪今天总想开会' },
    r2_face: {
      on: ['r2', 'face'],
      hold: 1,
      hides: 'face',
      shows: 'face2',
      tips: '长按红裙女生生气的脸',
      says: '消气了，就当交换礼物',
    },
    ball: {
      on: ['b2', 'handRight'],
      inHand: 'icon:basketball',
      onto: 'b1',
      hides: 'ball2',
      gives: { b1: 'ball' },
      tips: '拖动蓝裙女生的篮球给蓝衣男生',
      says: '我还当枕头睡了一宿',
    },
    b2_face: { on: ['b2', 'face'], hides: 'face', shows: 'face2', tips: '点击蓝裙女生的脸', says: '看他笑，我就笑了' },
    beard: {
      on: ['g2', 'face'],
      swipe: 'down',
      hides: ['beard', 'face'],
      shows: 'face2',
      tips: '下滑绿裙女生的假胡子',
      says: '戏服里翻出来的，扎人',
    },
    curlers: {
      on: ['g2', 'hat'],
      swipe: 'up',
      hides: 'curlers',
      tips: '上滑绿裙女生的卷发筒',
      says: '卷好了，就是没人记得拆',
    },
  },
  game: { hall: picture(backdrop('seaside')) },
});
