// A dog and a girl stand at the rails, and a train is coming. They want to get on: all that is missing is the sign of the stop.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { giveRoundsScene } from './giveRounds.scene.ts';

const hidden = true;
const post = drawing(
  () => rect(-9, -190, 18, 190, '#8a6a4c', 6) + rect(-26, -10, 52, 12, '#6d5138', 5),
  () => ({ x: -45, y: -195, width: 90, height: 200 }),
);
const board = { size: [170, 84] } as const;
const sign = {
  ban: picture(ground('#3f78e0', board).art!, board),
  zi: words('车站', { letters: 46, color: '#ffffff' }, { at: [0, 0] }),
};

const dog = animal('dog', {
  view: 'front',
  slots: {
    gutou: { icon: 'bone', at: 'feet', size: 70, dx: -70, hidden },
    qiu: { icon: 'softball', at: 'feet', size: 60, dx: 70, hidden },
    sheng: { icon: 'draw:rope', at: 'chest', size: 80, hidden },
    shu: { icon: 'draw:sparkles', at: 'head', size: 90, dx: 60, hidden },
    piao: { icon: 'ticket', at: 'chest', size: 80, dy: 40, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    animation2: { motion: 'happy', mood: 'joy' },
    yao: { motion: 'no', mood: 'bored' },
  },
});
const girl = person('woman', {
  hair: 'braid',
  wears: 'sundress',
  color: 'sky',
  slots: {
    mao: { look: 'strawHat', hidden },
    mo: { look: 'sunglasses', hidden },
    quan: { icon: 'ring-buoy', at: 'handLeft', size: 120, hidden },
    xiang: { icon: 'camera', at: 'handRight', size: 84, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    animation2: { motion: 'wave', mood: 'joy' },
    yao: { motion: 'no', mood: 'bored' },
  },
});

export default giveRoundsScene({
  id: 28106,
  name: '火车来了救谁',
  title: '火车快来了，左右滑给对东西',
  levelType: '动脑',
  view: { at: [0, -120], width: 740 },
  teller: 'man',
  messageAt: [0, -560],
  sounds: { bgm: { music: 'playful' }, train: { sound: 'train' } },
  bubbles: {
    nodeTalk1: { at: [-190, 0], voice: 'boy' },
    nodeTalk2: { at: [195, 80], tail: 'right', voice: 'woman' },
  },
  lines: {
    10003: ['', '火车来了，他俩怎么还不走', 2.5],
    paizi: ['', '都给对了，可这没站牌，火车不停'],
    dao: ['', '前方到站，就是这'],
    win: ['nodeTalk2', '我们在等车呀，谁要你救了'],
    win2: ['nodeTalk1', '汪，靠窗的归我'],
    cuo: ['', '东西拿反了，火车等不及，先走了'],
  },
  hearts: { count: 4, left: [-205, -440], right: [205, -440] },
  gifts: [
    {
      what: 'icon:bone',
      tips: '骨头给狗狗',
      left: ['nodeTalk1', '汪，路上吃的有了'],
      right: ['nodeTalk2', '谢谢，我带了面包'],
    },
    {
      what: 'icon:womans-hat',
      tips: '草帽给女孩',
      left: ['nodeTalk1', '汪，怎么天黑了'],
      right: ['nodeTalk2', '那边太阳大，正好'],
    },
    {
      what: 'icon:softball',
      tips: '小球给狗狗',
      left: ['nodeTalk1', '汪，到了海边你扔我捡'],
      right: ['nodeTalk2', '我扔出去，谁去捡呀'],
    },
    {
      what: 'icon:sunglasses',
      tips: '墨镜给女孩',
      left: ['nodeTalk1', '汪，戴不戴都是黑白的'],
      right: ['nodeTalk2', '戴上像有人来接我'],
    },
    {
      what: 'rope',
      tips: '牵引绳给狗狗',
      left: ['nodeTalk1', '汪，我牵着她，丢不了'],
      right: ['nodeTalk2', '我自己会走路'],
    },
    {
      what: 'icon:ring-buoy',
      tips: '救生圈给女孩',
      left: ['nodeTalk1', '汪，我天生就会狗刨'],
      right: ['nodeTalk2', '去了海边，总得漂一下'],
    },
    {
      what: 'fineComb',
      tips: '除毛梳给狗狗',
      left: ['nodeTalk1', '汪，掉车上的毛要补票'],
      right: ['nodeTalk2', '梳完风一吹，白梳了'],
    },
    {
      what: 'icon:camera',
      tips: '相机给女孩',
      left: ['nodeTalk1', '汪，按了一下，全是鼻子'],
      right: ['nodeTalk2', '第一张，拍火车晚点'],
    },
    {
      what: 'icon:ticket',
      tips: '宠物票给狗狗',
      left: ['nodeTalk1', '汪，我也是乘客了'],
      right: ['nodeTalk2', '上面写着，限四条腿'],
    },
  ],
  scene: {
    caodi: picture(backdrop('meadow')),
    gui: picture('rails', { stands: [-2, -448], scale: 1.1 }),
    che1: picture('icon:train', { at: [155, 180], size: 190, scale: 0.2 }),
    gou: figure(dog, { at: [-215, -370], scale: 0.8 }),
    nv: figure(girl, { at: [225, -380], scale: 0.86 }),
  },
  endings: {
    pai2: picture(post, { stands: [-90, -405], hidden }),
    cao: picture('grass', {
      stands: [-90, -425],
      size: 170,
      hidden,
      has: [component('NodeAnimation', { motion: 'swing', size: 4, seconds: 1.2 })],
    }),
    pai1: group(sign, { at: [70, -470], size: board.size, hidden }),
    pai3: group({ ban3: sign.ban, zi3: sign.zi }, { at: [-90, -195], hidden }),
  },
});
