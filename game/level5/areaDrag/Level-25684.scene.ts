// For the class photo she wants to be tall, and has climbed on all that she found. When everything is taken away she is too small, and gets one stool back.

import { person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeoverScene } from './makeover.scene.ts';

const hidden = true;
const FRONT = -445;
const X = -20;
const friend = person('schoolgirl', {
  mood: 'happy',
  acts: { while_start: { motion: 'lookAround', mood: 'shocked' }, at_win: 'wave' },
});
const other = person('schoolboy', {
  mood: 'happy',
  acts: { while_start: { motion: 'lookAround', mood: 'shocked' }, at_win: 'thumbsUp' },
});
const girl = person('girl', {
  wears: 'school',
  mood: 'smug',
  acts: {
    while_small: { motion: 'jump', mood: 'worried' },
    at_8: { motion: 'happy', mood: 'joy' },
    at_win: 'wave',
  },
});
const photographer = person('father', {
  mood: 'worried',
  slots: { camera: { icon: 'camera', at: 'handLeft', size: 90 } },
  acts: { animation: 'idle', while_start: 'point', at_win: { motion: 'nod', mood: 'joy' } },
});
/** One on the other, by the height of each. */
const PILE = [
  ['xiangzi', 'carton', 92, 130],
  ['shu', 'icon:books', 70, 90],
  ['dengzi', 'stool', 80, 88],
  ['guo', 'icon:pot-of-food', 62, 100],
  ['zhuan', 'brick', 56, 90],
  ['lunzi', 'wheel', 84, 84],
  ['zhentou', 'pillow', 48, 110],
] as const;
const footOf = (i: number) => PILE.slice(0, i).reduce((y, [, , high]) => y + high, FRONT);
const pile = Object.fromEntries(
  PILE.map(([name, what, high, wide], i) => [
    name,
    carried(what, { at: [X, footOf(i) + high / 2], size: [wide, high], reach: [130, Math.max(high, 60)] }),
  ]),
) as { readonly [piece in (typeof PILE)[number][0]]: ReturnType<typeof carried> };
const TOP = footOf(PILE.length);

export default makeoverScene({
  id: 25684,
  name: '她高得离谱',
  title: '让她的脸进毕业照',
  levelType: '搞笑',
  view: { at: [0, 52], width: 750 },
  bubbles: {
    talk1: { at: [60, 190], tail: 'right', voice: 'girl' },
    talk2: { at: [-290, -60], voice: 'man' },
  },
  lines: {
    start: ['talk2', '同学，照片里只有你的鞋'],
    start2: ['talk1', '我要当全班最高的'],
    small: ['talk2', '这下照片里只有你的辫子'],
    win: ['talk2', '齐了，一二三，茄子'],
    win2: ['talk1', '回家别说我站凳子了'],
  },
  vain: {
    nvTarget: ['talk1', '别动我，动我脚下的'],
    lanzi: ['talk2', '把她脚下的东西放筐里'],
  },
  tray: { what: 'banknotes', count: 0 },
  behind: {
    school: picture(backdrop('classroom')),
    friend: figure(friend, { at: [-140, FRONT], scale: 0.68 }),
    other: figure(other, { at: [130, FRONT], scale: 0.68 }),
  },
  spots: [
    { id: 7, tips: '拖动枕头到筐里', says: ['talk1', '那是我的弹簧鞋垫'] },
    { id: 6, tips: '拖动轮子到筐里', says: ['talk1', '难怪我老想往前滚'] },
    { id: 5, tips: '拖动砖头到筐里', says: ['talk1', '轻点，学校的墙少一块'] },
    { id: 4, tips: '拖动锅到筐里', says: ['talk1', '锅还热着，暖脚呢'] },
    { id: 3, tips: '拖动凳子到筐里', says: ['talk1', '这个我有点舍不得'] },
    { id: 2, tips: '拖动书到筐里', says: ['talk1', '书是进步的阶梯，我踩着呢'] },
    { id: 1, tips: '拖动纸箱到筐里', says: ['talk1', '里面是我的换洗袜子'] },
    { id: 8, tips: '她又太矮了，拖动凳子还给她', says: ['talk1', '刚刚好，一厘米都别动'] },
  ],
  body: {
    dengzi3: picture('stool', { stands: [X, FRONT], size: [88, 80], hidden }),
    ...pile,
    nv: figure(girl, { at: [X, TOP], scale: 0.5 }),
    nvTarget: area([150, 260], { at: [X, TOP + 120] }),
    lanzi: picture('crate', { stands: [285, FRONT - 10], size: 150 }),
    paizhao: figure(photographer, { at: [-300, FRONT - 15], scale: 0.6 }),
    dengzi2: carried('stool', { at: [285, -330], size: 100, hidden }),
    new_win: group({ flash: picture('sparkles', { at: [-245, -250], size: 90 }) }, { hidden }),
  },
});
