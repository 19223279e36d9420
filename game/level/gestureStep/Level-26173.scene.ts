// Good advice follows her from room to room, so she has fled out of
// the window. Now she doesn't dare to come in, nor to look down.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, heartRow, picture, story } from '../../../workshop/kit/index.ts';

const hidden = true;
const inHand = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;
const inOtherHand = (icon: string, size = 110) => ({ icon, at: 'handLeft', size, hidden }) as const;

/** A narrow ledge, the floor below, and the street. */
const house = drawing(
  () =>
    rect(0, 0, 800, 700, '#d98f6a') +
    rect(0, 0, 800, 26, '#f2e3cf', 6) +
    [90, 330, 570].map(x => rect(x, 70, 130, 96, '#9fd6f0', 8) + rect(x - 8, 162, 146, 14, '#f2e3cf', 5)).join('') +
    rect(0, 200, 800, 500, '#7f7a8c') +
    rect(0, 200, 800, 12, '#c9c3d3'),
  () => ({ x: 0, y: 0, width: 800, height: 700 }),
);
/** She is seen from the street, through the window that she has climbed out of. */
const opening = drawing(
  () =>
    [0, 756].map(x => rect(x, 0, 44, 1500, '#d98f6a')).join('') +
    rect(0, 0, 800, 560, '#d98f6a') +
    rect(40, 546, 720, 20, '#8a5a3c') +
    [40, 742].map(x => rect(x, 546, 18, 960, '#8a5a3c')).join(''),
  () => ({ x: 0, y: 0, width: 800, height: 1500 }),
);

const wife = person('woman', {
  hair: 'long',
  wears: 'sundress',
  mood: 'scared',
  idle: 'daiji',
  acts: {
    daiji: { motion: 'scared', mood: 'scared' },
    at_601: { motion: 'idle', mood: 'happy' },
    daiji2: { motion: 'happy', mood: 'joy' },
    diao: { motion: 'wave', mood: 'shocked' },
  },
});
const husband = person('man', {
  mood: 'worried',
  idle: 'daiji',
  slots: {
    lingshi: inHand('draw:snackBag', 120),
    shubao: inHand('backpack', 130),
    shouji: inHand('draw:phone', 90),
    menpiao: inHand('admission-tickets'),
  },
  acts: {
    pao: 'walk',
    ti: { motion: 'kick', mood: 'angry', view: 'left', loop: false },
    ti2: { motion: 'still', mood: 'angry', view: 'left' },
    kaixin: { motion: 'happy', mood: 'joy' },
    gui: { motion: 'cry', pose: 'kneel', mood: 'cry' },
  },
});
const daughter = person('girl', {
  color: 'pink',
  mood: 'cry',
  slots: { chuangketie: { look: 'plaster', hidden } },
  acts: { hao: { motion: 'happy', mood: 'happy' } },
});
const motherInLaw = person('oldWoman', {
  mood: 'angry',
  idle: 'daiji',
  slots: {
    move1: inOtherHand('draw:snackBag', 120),
    move2: inOtherHand('backpack', 130),
    move3: inOtherHand('adhesive-bandage', 80),
    move4: inOtherHand('draw:phone', 90),
    move5: inOtherHand('admission-tickets'),
    moveGuo: { ...inOtherHand('draw:pan', 150), turn: -90 },
    moveTuo: inOtherHand('draw:mop', 200),
  },
  acts: { daiji: { motion: 'argue' }, tifei: { motion: 'scared', mood: 'shocked' } },
});

export default story({
  id: 26173,
  name: '快拉她回来',
  title: '把窗外的她拉回来',
  loses: { at: 1 },
  levelType: '暖心',
  view: { at: [-45, -70], width: 640 },
  sounds: { bag: { sound: 'zip' }, kick: { sound: 'boing' }, honk: { sound: 'car' } },
  bubbles: {
    nodeTalk1: { at: [-10, 85], who: 'nv', tail: 'right', mood: 'sad' },
    nodeTalk2: { at: [240, 150], who: 'nan', tail: 'right', mood: 'scared' },
    talkNainai: { at: [-260, 70], who: 'nainai', mood: 'angry' },
    talkXiaohai: { at: [-130, 70], who: 'xiaohai', mood: 'happy' },
  },
  lines: {
    notForHer: ['nodeTalk2', '这个哄不了她，谁要给谁'],
    wish_1: ['nodeTalk1', '他天天咔嚓咔嚓，我就听个响'],
    wish_2: ['nodeTalk1', '为了七八五十六，我喊哑了嗓子'],
    wish_3: ['talkXiaohai', '我追妈妈，脸撞窗台上了'],
    wish_4: ['nodeTalk1', '购物车比衣柜还满，没人管'],
    wish_5: ['nodeTalk1', '说好带我听歌，说了八年'],
    wish_6: ['nodeTalk2', '我嘴笨，手也短，就是腿长'],
    '10001': ['nodeTalk1', '她从客厅念到厨房，我只好躲窗外'],
    '10002': ['nodeTalk1', '他就送过锅和拖把，我才不进去'],
    '10003': ['nodeTalk2', '东西千万别给我妈，她得从头念'],
    '601': ['nodeTalk1', '婆婆一走，耳朵都轻了', 2],
    '100002': ['nodeTalk2', '往前看，别往下看', 3],
    '100001': ['nodeTalk2', '就差一点点', 2],
    nags: ['talkNainai', '又乱花钱，我还得从头说'],
    safe: ['nodeTalk1', '下回再吵，我躲厕所，不站窗外了'],
    last: ['talkXiaohai', '奶奶走了，那今晚的碗谁洗呀'],
  },
  vain: {
    nv: { brought: ['nodeTalk1', '别给我，让他拿着来说'], else: ['nodeTalk1', '别拉，我还没消气呢'] },
    glad: ['talkXiaohai', '给爸爸，让他去哄妈妈'],
    before_3: { xiaohai: { brought: ['talkXiaohai', '我脸蛋疼，不要这个'], else: 'wish_3' } },
    LSlide6: {
      brought: 'notForHer',
      else: ['nodeTalk2', '我没啥本事，就是腿长'],
    },
    nan: {
      moveGuo: ['nodeTalk2', '去年送过锅，今年还没原谅我'],
      moveTuo: ['nodeTalk2', '又送拖把，我就得跟它过了'],
      brought: 'notForHer',
      else: ['nodeTalk2', '我嘴笨，得拿点东西才敢过去'],
    },
    nainai: { brought: '10003', else: ['nodeTalk2', '我妈我来请，别人挪不动她'] },
    after_5: { USlide5: ['nodeTalk2', '包空了，哄不了她'] },
    brought: ['nodeTalk2', '给我，我拿去哄她'],
  },
  steps: [
    { id: 1, tips: '拖动零食给男人', says: ['nodeTalk2', '老婆，薯片全归你，我舔舔手指就行'] },
    { id: 2, tips: '拖动书包给男人', says: ['nodeTalk2', '以后作业我来陪，我血压低'] },
    { id: 3, tips: '拖动地上的创可贴给小女孩', says: ['talkXiaohai', '贴上就不疼了，妈妈也贴一个'] },
    { id: 4, tips: '拖动手机给男人', says: ['nodeTalk2', '购物车我清空了，是付钱那种'] },
    { id: 5, tips: '上划包包，|拖动演唱会门票给右边的男人', says: ['nodeTalk2', '就两张票，没有我妈的份'] },
    { id: 6, tips: '左滑右边男生的脚，男生长脚踢走左边的阿婆', says: ['nodeTalk2', '妈，别念了，越念越乱', 2] },
  ],
  game: {
    home: picture(backdrop('livingRoom'), { at: [0, 120] }),
    heartList: group(
      { unlit: group(heartRow(6, false, 26, 56, false)), ...heartRow(6, true, 26, 56, hidden) },
      { at: [0, 404] },
    ),
    scene: group({
      xiaohai: figure(daughter, { at: [-130, -170], scale: 0.6 }),
      glad: area([170, 260], { at: [-130, -50], hidden }),
      nainai: figure(motherInLaw, { at: [-265, -330], scale: 0.85 }),
      body: area([160, 310], { at: [-275, -65] }),
      moveGuo: picture('pan', { at: [-128, -322], size: [160, 60] }),
      moveTuo: picture('mop', { at: [318, -262], size: 170 }),
      nan: figure(
        husband,
        { at: [250, -130], scale: 0.55 },
        {
          leg: picture('longLeg', { at: [0, 190], anchor: [1, 0.5], hidden }),
          LSlide6: area([300, 480], { at: [0, 220] }),
        },
      ),
      chuang: picture(opening, { at: [0, -425], anchor: [0.5, 0] }),
      wall: picture(house, { at: [0, -425], anchor: [0.5, 1] }),
      move2: picture('icon:backpack', { stands: [-320, -432] }),
      move3: picture('icon:adhesive-bandage', { stands: [-215, -432], size: 80 }),
      move1: picture('snackBag', { stands: [115, -432] }),
      move4: picture('phone', { stands: [205, -432], size: 60 }),
      USlide5: picture('icon:handbag', { stands: [310, -432], size: 110 }),
      move5: picture('icon:admission-tickets', { stands: [310, -360], hidden }),
      nv: figure(wife, { at: [0, -445], scale: 0.88 }),
    }),
    truck: group(
      {
        quilt1: picture('quilt', { at: [40, 75], size: 190 }),
        quilt2: picture('quilt', { at: [60, 120], size: 170 }),
        icon: picture('icon:pickup-truck', { size: 330 }),
      },
      { at: [700, -590] },
    ),
  },
});
