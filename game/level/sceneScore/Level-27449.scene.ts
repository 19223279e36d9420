// A wedding at which nearly everything is in the wrong place, and somebody else sits in the bride's sedan chair.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, handInHand, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, type Place, picture, words } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const CHAIR = { at: [-180, -560], scale: 1.85 } as const;
const FOOT = { stands: [0, 0] } as const;

const groom = person('scholar', {
  color: 'red',
  slots: { xl_daizi1: { icon: 'draw:silkFlower', at: 'chest', size: 120, hidden: true } },
  acts: {
    animation: { motion: 'idle', view: 'left', mood: 'worried' },
    animation2: { motion: 'idle', mood: 'love' },
    animation3: { motion: 'jump', mood: 'joy' },
    animation4: { motion: 'idle', view: 'side', mood: 'worried' },
  },
});
const bride = person('empress', {
  slots: {
    face: { face: 'happy', hidden: true },
    xnwai_tou: { face: 'cry' },
    xnwai_buding: { icon: 'adhesive-bandage', at: 'chest', size: 90, dy: 130, turn: 20 },
    xnwai_hua: { icon: 'hibiscus', at: 'head', size: 90, dx: 62, dy: 70, hidden: true },
  },
});
const sister = person('girl', {
  hair: 'palace',
  slots: {
    face: { face: 'neutral', hidden: true },
    mmli1_tou2: { face: 'smug' },
    mmli1_tou1: { face: 'shy', hidden: true },
    clothes: { wear: 'palace', color: 'green', hidden: true },
    mmli1_shenti1: { wear: 'palace', color: 'red' },
  },
});

const happiness = (letters: number, place: Place = {}) =>
  words('囍', { letters, color: '#f23d55', rim: '#ffe08a', rimWidth: 10 }, place);
/** In the groom's robe. */
const pocket = drawing(
  () => rect(0, 0, 64, 60, '#2f4a86', 12) + rect(0, 0, 64, 11, '#ffd76a', 5),
  () => ({ x: 0, y: 0, width: 64, height: 60 }),
);
const rope = drawing(
  () => rect(0, 0, 760, 6, '#8d6a50'),
  () => ({ x: 0, y: 0, width: 760, height: 6 }),
);
/** The umbrella hangs from the rope by it. */
const string = drawing(
  () => rect(0, 0, 4, 200, '#8d6a50'),
  () => ({ x: 0, y: 0, width: 4, height: 200 }),
);
const beats = component('NodeAnimation', { motion: 'beat', size: 6, seconds: 1.2 });

export default sceneScoreScene({
  id: 27449,
  name: '花轿坐错人了',
  title: '送新娘上花轿',
  loses: {},
  levelType: '找茬',
  view: { at: [40, -190], width: 740 },
  teller: { 新郎: 'man', 新娘: 'woman', 妹妹: 'girl' },
  messageAt: [-80, -610],
  bubbles: {},
  vain: {
    mm_move: ['', '妹妹：不下，除非嫂子来换我'],
    xl: ['', '新郎：别找我，今天我只收红包'],
    before_6: { yusan: ['', '新郎：伞太素，写个喜字才像样'] },
    before_10: { xn: ['', '新娘：里头有人，先换她出来'] },
  },
  lines: {
    '10001': ['', '新郎：等等，轿子里坐的是我妹'],
    wish_5: ['', '新郎：我媳妇呢，我咋光看见我妹'],
    wish_6: ['', '新郎：伞太素，我兜里有办法'],
    win: ['', '新郎：人坐对了，就差抬轿的'],
  },
  steps: [
    { id: 1, tips: '上滑金葫芦', says: ['', '新郎：葫芦上顶，才像个轿子'] },
    { id: 2, tips: '点击妹妹的脸', says: ['', '妹妹：坐了半天，轿子咋一步没动'] },
    { id: 3, tips: '长按牵着的手', says: ['', '新郎：松手，哥今天牵的不是你'] },
    { id: 4, tips: '拖动妹妹头上的花给新娘', says: ['', '妹妹：这花我找了一早上'] },
    { id: 5, tips: '右滑新郎的脸', says: ['', '新郎：媳妇在这边，脖子都酸了'] },
    { id: 6, tips: '上滑新郎的口袋，|拖动毛笔到伞', says: ['', '新郎：写个喜字，下雨也喜庆'] },
    { id: 7, tips: '点击倒着的喜字', says: ['', '新郎：福可以倒，喜可不能倒'] },
    { id: 8, tips: '点击新娘的脸', says: ['', '新娘：不哭了，这妆画了仨小时'] },
    { id: 9, gone: true, tips: '下滑打开抽屉，|拖动针线给新娘', says: ['', '新娘：补好了，总不能贴着创可贴嫁人'] },
    { id: 13, tips: '点击妹妹的脸，|长按牵着的手，再|下滑妹妹身上的嫁衣', says: ['', '妹妹：这身红的脱了，勒死我了'] },
    { id: 10, tips: '拖动妹妹到新娘', says: ['', '妹妹：嫂子坐轿，我坐主桌'] },
    { id: 11, tips: '上滑轿子上的抹布', says: ['', '新郎：谁把抹布晾在轿子上了'] },
    { id: 12, tips: '上滑新郎的大红花', says: ['', '新郎：花戴胸口，裤子自己管好'] },
  ],
  game: {
    street: picture(backdrop('ancientStreet')),
    rope: picture(rope, { at: [0, 340] }),
    redword2: happiness(120, { at: [110, 285], hidden: true }),
    string: picture(string, { at: [285, 240] }),
    yusan: picture('icon:umbrella', { at: [285, 60], size: 170 }),
    yusan2: group(
      { open: picture('icon:umbrella', { size: 170 }), word: happiness(54, { at: [0, 36] }) },
      { at: [285, 60], hidden: true },
    ),
    chairBack: group({ back: picture(drawProp('sedanChair', { part: 'back' }), FOOT) }, CHAIR),
    inside: group({ mm: figure(sister, { at: [-180, -455], scale: 0.95 }) }),
    chairFront: group({ front: picture(drawProp('sedanChair', { part: 'front', open: 1 }), FOOT) }, CHAIR),
    jinhulu2: picture('gourd', { stands: [-180, 165], size: 70, hidden: true }),
    outside: group({ xn: figure(bride, { at: [270, -560], scale: 0.86 }) }),
    xl: figure(groom, { at: [85, -560], scale: 0.86 }),
    xiantou_kai: picture(drawProp('drawers', { open: 1 }), { stands: [285, -655], size: 130, hidden: true }),
    winNode: group({ confetti: picture('confetti', { at: [0, 120], size: 640, has: [beats] }) }, { hidden: true }),
  },
  boxes: {
    redword: area([130, 130], { at: [110, 285], angle: 155 }, { click: area([0, 0]), word: happiness(120) }),
    jinhulu: touched('gourd', { at: [-60, 110], angle: -70, size: 80 }),
    bukuai: touched('rag', { at: [-180, -490], size: 150 }),
    mmBoxes: group({
      mm_cloth_box: touched([200, 207], { at: [-180, -307] }), // her chest is where she is taken hold of
      mm_move: carried(undefined, { at: [-180, -225], size: [190, 260] }),
      mm_face: touched([150, 120], { at: [-180, -165] }),
      mm_hua: carried('icon:hibiscus', { at: [-125, -60], size: 75 }),
    }),
    xnBoxes: group({
      xn_body_box: area([170, 500], { at: [270, -290] }),
      xn_face: touched([130, 110], { at: [270, -190] }),
    }),
    xl_face: touched([140, 220], { at: [85, -230] }),
    mm_hand: touched(handInHand('red', 'red'), { at: [-46, -300], size: 140 }),
    hongdaizi: touched('silkFlower', { at: [85, -400], size: 100 }),
    xl_koudai: touched(pocket, { at: [112, -475], size: 70 }),
    pen: carried('writingBrush', { at: [135, -420], size: 80, hidden: true }),
    xiantou_box: touched('drawers', { stands: [285, -655], size: 130 }),
    xiantou: carried('icon:thread', { at: [288, -548], size: 76, hidden: true }),
  },
});
