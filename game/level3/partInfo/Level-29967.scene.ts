// The last night of the holidays, and everybody does the subject that he is best at. The old poet himself fails in his own poem. Then the teacher has good news, and bad.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

const hidden = true;
const FLOOR = -440;
const done = (at: readonly [number, number], size = 64) => picture('exerciseBook', { at, size, hidden });

const pupil = person('schoolboy', {
  mood: 'cry',
  acts: {
    animation: { motion: 'cry', mood: 'cry' },
    at_4: { motion: 'clap', mood: 'happy' },
    at_win: { motion: 'phone', mood: 'worried' },
    at_win2: { motion: 'jump', mood: 'joy' },
    at_win4: { motion: 'faint', mood: 'dizzy' },
  },
});
const grandma = person('oldWoman', { mood: 'happy', acts: { at_1: { motion: 'write', mood: 'happy' } } });
const mum = person('mother', {
  color: 'red',
  slots: { cai: { icon: 'draw:plasticBag', at: 'handLeft', size: 90 } },
  acts: { at_2: { motion: 'talk', mood: 'smug' } },
});
const poet = person('scholar', {
  color: 'sky',
  mood: 'smug',
  slots: { beard: { look: 'beard', color: 'black' } },
  acts: { at_6: { motion: 'think', mood: 'worried' } },
});
const dog = animal('dog', { mood: 'happy', acts: { at_3: { motion: 'still', mood: 'shy' }, at_win4: 'eat' } });

export default trayScene({
  id: 29967,
  name: '寒假最后一夜',
  title: '帮小学生写完寒假作业',
  levelType: '搞笑',
  view: { at: [0, -230], width: 750 },
  bubbles: {
    talk1: { at: [-35, -115], voice: 'boy' },
    talk2: { at: [-160, -90], voice: 'woman' },
  },
  lines: {
    start: ['talk1', '明天开学，我一个字没写'],
    start2: ['talk2', '全家都拿笔，谁会啥写啥'],
    win: ['', '老师：因为下雪，推迟三天开学'],
    win2: ['talk1', '耶'],
    win3: ['', '老师：正好，再加一本作业'],
    win4: ['talk2', '那本给狗，它饿了'],
  },
  vain: { haizi: ['talk1', '我手抖，写不了'], hua6: ['talk1', '画里有人，敲两下他就醒'] },
  tray: { what: 'icon:pencil', count: 10, size: 92 },
  steps: [
    {
      id: 1,
      tips: '拖动铅笔给奶奶',
      says: '手工我来，织了个地球仪',
      area: [120, 220, { at: [-295, -280] }],
      voice: 'oldWoman',
    },
    {
      id: 2,
      tips: '拖动铅笔给妈妈',
      says: '算术简单，一斤抹掉两毛',
      area: [120, 250, { at: [-165, -270] }],
      voice: 'woman',
    },
    {
      id: 3,
      tips: '拖动铅笔给狗',
      says: '作文，我为什么吃掉作业',
      area: [110, 130, { at: [75, -370] }],
      voice: 'monster',
    },
    {
      id: 4,
      tips: '拖动铅笔给扫地的机器人',
      says: '体育，绕客厅跑了八十圈',
      area: [120, 100, { at: [195, -410] }],
      voice: 'ghost',
    },
    {
      id: 5,
      tips: '拖动铅笔给盆栽',
      says: '观察日记，他今天又没浇我',
      area: [120, 130, { at: [310, -330] }],
      voice: 'girl',
    },
    {
      id: 6,
      tips: '双击画，拖动铅笔给诗人',
      says: '默写我的诗，怎么还扣分了',
      area: [130, 160, { at: [-160, 190], hidden }],
      voice: 'man',
    },
    {
      id: 7,
      tips: '拖动铅笔给挂钟',
      says: '认识钟表，这题我满分',
      area: [120, 120, { at: [20, 260] }],
      voice: 'oldMan',
    },
    {
      id: 8,
      tips: '拖动铅笔给鹦鹉',
      says: '英语跟读，哈喽哈喽哈喽',
      area: [120, 140, { at: [150, 210] }],
      voice: 'boy',
    },
    {
      id: 9,
      tips: '拖动铅笔给月亮',
      says: '天气记录，我天天在外头',
      area: [150, 150, { at: [-300, 150] }],
      voice: 'oldWoman',
    },
    {
      id: 10,
      tips: '拖动铅笔给冰箱',
      says: '科学，水到我这就变冰',
      area: [120, 210, { at: [285, -30] }],
      voice: 'man',
    },
  ],
  game: {
    room: picture(backdrop('room', 'night')),
    chuang: picture(drawProp('window', { night: 1 }), { at: [-300, 150], size: 150 }),
    after_9: done([-255, 95]),
    zhong: picture('wallClock', { at: [20, 260], size: 120 }),
    after_7: done([70, 215]),
    niao: picture(drawProp('birdcage', { inside: ['icon:parrot'] }), { at: [150, 210], size: 120 }),
    after_8: done([200, 165]),
    huakuang: group(
      {
        kuang: picture('pictureFrame', { at: [-150, 190], size: 170 }),
        shiren: figure(poet, { at: [-150, 105], scale: 0.34 }),
      },
      { hidden },
    ),
    after_6: done([-95, 120]),
    bing: picture('fridge', { stands: [285, -160], size: 130 }),
    after_10: done([330, -100]),
    nainai: figure(grandma, { at: [-295, FLOOR], scale: 0.72 }),
    after_1: done([-250, -330]),
    mama: figure(mum, { at: [-165, FLOOR], scale: 0.76 }),
    after_2: done([-115, -330]),
    haizi: figure(pupil, { at: [-35, FLOOR], scale: 0.74 }),
    gou: figure(dog, { at: [75, FLOOR], scale: 0.44 }),
    after_3: done([110, FLOOR + 20]),
    jiqi: picture('icon:robot', { at: [195, -405], size: 100 }),
    after_4: done([235, -440]),
    hua: picture('plant', { stands: [310, -400], size: 120 }),
    after_5: done([335, -385]),
  },
  boxes: { hua6: touched('landscapeScroll', { at: [-150, 190], size: 150 }) },
});
