// A girl, her grandmother and her uncle want one good photo, and the animals of the farm want it more.

import { line, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = true;
const washingLine = drawing(
  () => rect(0, 0, 760, 7, '#8a6a4a'),
  () => ({ x: 0, y: 0, width: 760, height: 7 }),
);
/** A pig's tail. */
const curl = drawing(
  () => line('20,96 34,70 60,62 72,40 52,24 34,38 48,58 76,54 90,30', '#f08aa0', 15),
  () => ({ x: 8, y: 10, width: 94, height: 94 }),
);
const pencilCase = drawing(
  () => rect(0, 0, 120, 58, '#4a90d9', 20) + rect(10, 14, 100, 7, '#ffd45a', 3) + rect(100, 10, 12, 24, '#f2a93b', 5),
  () => ({ x: 0, y: 0, width: 120, height: 58 }),
);
const openCase = drawing(
  () =>
    rect(24, -20, 9, 44, '#e5405c', 3) +
    rect(46, -26, 9, 50, '#ffd45a', 3) +
    rect(80, -16, 9, 40, '#3fbf9f', 3) +
    rect(4, 4, 112, 30, '#26486f', 12) +
    rect(0, 16, 120, 42, '#4a90d9', 16) +
    rect(8, 16, 104, 6, '#ffd45a', 3),
  () => ({ x: 0, y: -26, width: 120, height: 84 }),
);
const pink = outfit('tshirt', { color: 'pink' });
/** The small shirt on a pig: behind its head, with a sleeve for the front leg. */
const worn = drawing(
  () =>
    shape(
      '10,3 30,5 50,3,0 55,10 63,18 75,23 86,24,0 87,36 80,50,0 80,60,0 50,60,0 49,52,0 30,53 8,51,0 4,28',
      '#3dbf7f',
    ) + line('50,57 80,57', '#ffffff', 3),
  () => ({ x: 0, y: 0, width: 90, height: 62 }),
);
const small = outfit('tshirt', { color: 'green' });

const child = person('schoolgirl', {
  mood: 'happy',
  acts: { at_2: { motion: 'idle', mood: 'joy' }, at_win: { motion: 'idle', mood: 'asleep' } },
});
const gran = person('oldWoman', {
  mood: 'bored',
  slots: { ink: { look: 'moustache', color: 'black' } },
  acts: {
    at_4: { motion: 'idle', mood: 'happy', hides: ['ink'] },
    at_win: { motion: 'idle', mood: 'asleep', hides: ['ink'] },
  },
});
const uncle = person('man', {
  wears: 'pyjamas',
  color: 'blue',
  mood: 'asleep',
  slots: { fringe: { look: 'longFringe' }, pink: { wear: 'tshirt', color: 'pink', hidden } },
  acts: {
    animation: { motion: 'scratch', mood: 'asleep' },
    scratches: { motion: 'scratch', mood: 'happy' },
    dozes: { motion: 'idle', mood: 'asleep' },
    awake: { motion: 'idle', mood: 'happy' },
    hugs: { motion: 'hug', mood: 'happy', view: 'left' },
    hugsDozing: { motion: 'hug', mood: 'asleep', view: 'left' },
    at_win: { motion: 'hug', mood: 'asleep', view: 'left' },
  },
});

export default eventScene({
  id: 24500,
  name: '三个人拍不好照',
  title: '拍好照片',
  levelType: '找茬',
  photo: true,
  loses: { seconds: 90 },
  view: { at: [0, -170], width: 740 },
  bubbles: {
    p1_talk: { at: [-220, -90] },
    p2_talk: { at: [0, -30] },
    p3_talk: { at: [230, 90], tail: 'right' },
    pig_talk: { at: [10, -480], who: 'tun', voice: 'monster' },
    tail_talk: { at: [275, -400], who: 'after_11', voice: 'monster' },
    dog_talk: { at: [145, -510], who: 'after_12', voice: 'boy' },
  },
  lines: {
    start: ['p2_talk', '一年就拍这一张，都精神点'],
    not_8: ['p3_talk', '等会儿，先把耳朵掏完'],
    wish_2: ['p1_talk', '我站云底下，黑得像煤球'],
    wish_8: ['p3_talk', '挨着我妈这只手闲着，想搂搂她'],
    wish_10: ['pig_talk', '哼，全家就我光着'],
    face: ['p2_talk', '我脸上是不是有东西，他们一直笑'],
    late: ['p2_talk', '天黑了，明年再拍吧'],
    win: ['p2_talk', '拍得咋样，我好像眨眼了'],
    win2: ['p3_talk', '我也眨了，就猪拍得最好看'],
  },
  vain: {
    p1: ['p1_talk', '我准备好了，快看我，快看我'],
    before_1: { p2: 'face' },
    before_4: { p2: 'face' },
    p2: ['p2_talk', '我精神着呢，看看他们'],
    before_2: { overhead: ['p1_talk', '云推不动，给我补点光就行'] },
    before_6: { p3: ['p3_talk', '我没睡，我闭目养神'] },
    p3: { cloth_gam: ['p3_talk', '太小了，给猪穿吧'], else: ['p3_talk', '刚起，能拍就不错了'] },
    before_10: { tun: ['pig_talk', '哼，就我没衣服'] },
    else: ['p2_talk', '别管那个，先管人'],
  },
  goes: { 8: { p3: [165, -470], p3_eye: [115, -40], p3_hair: [130, 10], p3_body_box: [160, -190] } }, // to her side
  steps: [
    { id: 1, tips: '左滑奶奶脸上的头发', says: ['p2_talk', '我说咋有股洗发水味'] },
    { id: 2, tips: '拖动盘子给女孩', says: ['p1_talk', '好亮，就是有点红烧肉味'] },
    { id: 3, tips: '点击女孩脸前的手', says: ['p1_talk', '哦，比耶要比在旁边'] },
    { id: 4, gone: true, tips: '点击铅笔盒，|拖动橡皮给奶奶', says: ['p2_talk', '谁画的，还挺像我爸'] },
    { id: 5, tips: '点击草丛，|拖动剪刀给叔叔的头发', says: ['p3_talk', '原来你们今天都在呀'] },
    { id: 6, tips: '点击叔叔的眼睛', says: ['p3_talk', '睁着呢，我天生眼睛小'] },
    { id: 7, tips: '下滑叔叔耳朵边的手', says: ['p3_talk', '掏到一半，难受'] },
    { id: 8, after: 7, tips: '点击叔叔垂着的手', says: ['p3_talk', '搂一下我妈，她最烦这个'] },
    { id: 9, tips: '拖动粉色短袖给叔叔', says: ['p3_talk', '粉的显白'] },
    { id: 10, tips: '拖动绿色短袖给小猪', says: ['pig_talk', '哼，我也是有队服的猪'] },
    { id: 11, tips: '上滑箱子后面的猪尾巴', says: ['tail_talk', '哼，合影咋不叫我'] },
    { id: 12, tips: '点击盯着箱子的狗子', says: ['dog_talk', '汪，这是我好看的那一面'] },
  ],
  game: {
    farm: picture(backdrop('village')),
    rope: picture(washingLine, { at: [0, 252] }),
    cloth_pink: carried(pink, { at: [-60, 195], size: 130 }),
    cloth_gam: carried(small, { at: [90, 205], size: 100 }),
    handles: picture('icon:scissors', { at: [-310, -334], size: 92 }),
    bush: touched('grass', { at: [-310, -350], size: 130 }),
    parted: group(
      {
        left: picture('grass', { at: [-346, -358], size: 74, angle: -30 }),
        right: picture('grass', { at: [-284, -358], size: 74, angle: 30 }),
      },
      { hidden },
    ),
    jd: carried('icon:scissors', { at: [-310, -350], size: 92, hidden }),
    p3: figure(uncle, { at: [225, -470], scale: 0.95 }),
    p3_hair: area([120, 80], { at: [225, 10] }),
    p3_body_box: area([130, 170], { at: [225, -190] }),
    p3_eye: touched([110, 60], { at: [225, -40] }),
    p3_finger: touched([100, 100], { at: [295, -45] }),
    p3_hand1: touched([90, 110], { at: [160, -260] }),
    p2: figure(gran, { at: [0, -480], scale: 0.95 }),
    p2_face: area([120, 110], { at: [0, -140] }),
    p1: figure(child, { at: [-220, -490], scale: 1 }),
    p1_face: area([130, 120], { at: [-220, -200] }),
    before_2: group({
      shade: picture('icon:black-circle', { at: [-225, -280], size: [230, 450], opacity: 60 }),
      overhead: picture(drawProp('cloud', { color: '#8f9bb3' }), { at: [-240, -25], size: 210 }),
    }),
    p1_hair: touched(drawProp('strands', { color: 'black' }), { at: [-40, -130], size: 90, angle: 80 }),
    p1_hand: touched('icon:victory-hand-light', { at: [-200, -215], size: 110 }),
    fgb: carried('plate', { at: [-290, -590], size: [130, 90] }),
    rubber_box: touched(pencilCase, { at: [-150, -600], size: [146, 72] }),
    case_open: picture(openCase, { at: [-150, -592], size: 146, hidden }),
    rubber: carried('eraser', { at: [-150, -590], size: 80, reach: [96, 84], hidden }),
    tun: picture('pig', { stands: [10, -640], size: 150 }),
    after_10: picture(worn, { at: [15, -599], size: 90, hidden }),
    trough: picture('crate', { stands: [275, -640], size: 160 }),
    tail: touched(curl, { at: [275, -505], size: 84 }),
    after_11: picture(drawProp('pig', { mood: 'joy' }), { stands: [275, -535], size: 130, hidden }),
    pipi_box: touched(drawProp('dog', { view: 'side' }), { stands: [145, -640], size: 120, scale: [-1, 1] }),
    after_12: picture(drawProp('dog', { mood: 'joy' }), { stands: [145, -640], size: 130, hidden }),
  },
});
