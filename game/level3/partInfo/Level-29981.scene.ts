// A mountain of bowls, and everybody washes as he can: the dog, the rain, grandfather's foot bath. Who borrows a bowl must give it back clean. Then somebody has to say which one the dog has had.

import { group as drawn, oval } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

const hidden = true;
const FLOOR = -335;
const bowl = drawProp('bowl');
const dirty = drawing(
  () =>
    drawn('translate(0 0)', bowl.svg()) +
    oval(-26, -66, 16, 6, '#a8642a') +
    oval(12, -68, 20, 6, '#c0392b') +
    oval(30, -36, 9, 14, '#8a4a22') +
    oval(-14, -34, 7, 10, '#8a4a22'),
  bowl.box,
);
const clean = ([x, y]: readonly [number, number], size = 66) =>
  group(
    { wan: picture(bowl, { at: [x, y], size }), liang: picture('icon:sparkles', { at: [x + 24, y + 24], size: 36 }) },
    { hidden },
  );

const mother = person('mother', {
  mood: 'bored',
  slots: { weiqun: { icon: 'draw:apron', at: 'chest', size: 160 } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'bored' },
    at_1: { motion: 'wipe', mood: 'neutral' },
    at_win: { motion: 'clap', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
const grandpa = person('oldMan', {
  pose: 'sit',
  mood: 'happy',
  acts: { at_5: { motion: 'still', mood: 'love' }, at_win3: { motion: 'still', mood: 'sick' } },
});
const boy = person('boy', {
  mood: 'joy',
  slots: { qiang: { icon: 'water-pistol', at: 'handRight', size: 90 } },
  acts: { at_4: { motion: 'attack', mood: 'joy' }, at_win3: { motion: 'still', mood: 'shocked' } },
});
const dog = animal('dog', {
  mood: 'hungry',
  acts: { at_2: { motion: 'eat', mood: 'love' }, at_win4: { motion: 'still', mood: 'smug' } },
});

export default trayScene({
  id: 29981,
  name: '碗堆成山了',
  title: '帮助洗完全部的碗',
  levelType: '搞笑',
  view: { at: [0, -110], width: 750 },
  bubbles: {
    talk1: { at: [-130, 55], voice: 'woman' },
    talk2: { at: [-290, -165], voice: 'monster' },
    talk3: { at: [140, -70], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['talk1', '过完年，碗比我还高了'],
    start2: ['talk1', '谁沾水谁洗，一人一个'],
    win: ['talk1', '全洗完了，开饭'],
    win2: ['talk3', '妈，哪个是狗舔的'],
    win3: ['talk1', '摞在一起了，我也忘了'],
    win4: ['talk2', '我记得，我不说'],
  },
  vain: { chuang: ['talk1', '外头下雨呢，窗户拉开才淋得到'] },
  tray: { what: dirty, count: 10, size: 104, heap: [0, -560] },
  steps: [
    {
      id: 1,
      tips: '拖动碗给妈妈',
      says: '我洗一个，剩下的看你们',
      area: [150, 240, { at: [-130, -170] }],
      speaks: [-130, 55],
      voice: 'woman',
    },
    {
      id: 2,
      tips: '拖动碗给狗',
      says: '比洗洁精亮，还没泡沫',
      area: [130, 150, { at: [-290, -270] }],
      speaks: [-290, -165],
      voice: 'monster',
    },
    {
      id: 3,
      tips: '拖动碗到鱼缸',
      says: '鱼说今天的水，有红烧肉味',
      area: [160, 110, { at: [-270, 100] }],
      speaks: [-130, 55],
      voice: 'woman',
    },
    {
      id: 4,
      tips: '拖动碗给拿水枪的男孩',
      says: '隔空洗碗，射程三米',
      area: [130, 220, { at: [140, -200] }],
      speaks: [140, -70],
      voice: 'boy',
    },
    {
      id: 5,
      tips: '拖动碗给泡脚的爷爷',
      says: '泡个脚，顺便泡个碗',
      area: [150, 240, { at: [290, -230] }],
      speaks: [290, -60],
      voice: 'oldMan',
    },
    {
      id: 6,
      tips: '左滑窗户，拖动碗到雨里',
      says: '老天爷洗的，不收水费',
      area: [150, 150, { at: [10, 260], hidden }],
      speaks: [-130, 55],
      voice: 'woman',
    },
    {
      id: 7,
      tips: '拖动碗到洗衣机',
      says: '跟袜子一起转，脱水特别干',
      area: [120, 130, { at: [20, -290] }],
      speaks: [-130, 55],
      voice: 'woman',
    },
    {
      id: 8,
      tips: '拖动碗到花洒',
      says: '碗洗个澡，还想抹沐浴露',
      area: [110, 170, { at: [-150, 250] }],
      speaks: [-130, 55],
      voice: 'woman',
    },
    {
      id: 9,
      tips: '拖动碗给门口的邻居',
      says: '借我呀，还的时候一定洗好',
      area: [130, 230, { at: [275, 110] }],
      speaks: [275, 215],
      voice: 'oldWoman',
    },
    {
      id: 10,
      tips: '拖动碗到锤子',
      says: '碎了，碎了就不用洗',
      area: [110, 110, { at: [-320, -410] }],
      speaks: [-130, 55],
      voice: 'woman',
    },
  ],
  game: {
    kitchen: picture(backdrop('room'), { tint: '#dff2ea' }),
    men: picture(drawProp('door', { open: 1 }), { stands: [258, 54], scale: 0.6 }),
    lin: figure(
      person('oldWoman', { color: 'orange', mood: 'happy', acts: { at_9: { motion: 'wave', mood: 'joy' } } }),
      {
        at: [275, -30],
        scale: 0.48,
      },
    ),
    after_9: clean([240, 40], 50),
    huasa: picture(drawProp('shower', { on: 1 }), { at: [-150, 260], size: 100 }),
    after_8: clean([-150, 205]),
    chuang2: group(
      {
        kai: picture(drawProp('window', { open: 1 }), { at: [10, 260], size: 170 }),
        yu: picture('rain', { at: [10, 260], size: 130 }),
      },
      { hidden },
    ),
    after_6: clean([10, 225]),
    jia: picture('wallShelf', { at: [-270, 30], size: 210 }),
    gang: picture('fishTank', { stands: [-270, 46], size: 150 }),
    after_3: clean([-270, 95], 56),
    xiyiji: picture(drawProp('washingMachine', { on: 1 }), { stands: [20, FLOOR - 30], size: 120 }),
    after_7: clean([20, -215]),
    gou: figure(dog, { at: [-290, FLOOR - 10], scale: 0.52 }),
    after_2: clean([-240, FLOOR + 5]),
    mama: figure(mother, { at: [-130, FLOOR], scale: 0.86 }),
    after_1: clean([-80, -190]),
    nanhai: figure(boy, { at: [140, FLOOR], scale: 0.78 }),
    after_4: clean([195, -300]),
    yeye: figure(grandpa, { at: [290, FLOOR - 20], scale: 0.74 }),
    pen: picture(drawProp('basin', { full: 1 }), { at: [290, -365], size: 140 }),
    after_5: clean([290, -335], 60),
    chui: picture('icon:hammer', { at: [-320, -410], size: 90 }),
    after_10: picture('shards', { at: [-310, -445], size: 100, hidden }),
  },
  boxes: { chuang: touched('window', { at: [10, 260], size: 170 }) },
});
