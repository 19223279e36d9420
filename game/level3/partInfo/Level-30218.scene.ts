// Grandfather's birthday noodle has no end, and the whole family eats it at once. At its two ends sit grandfather and grandmother.

import { line } from '../../../art/draw.ts';
import { drawing, person, type RoleName } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

const hidden = true;
type XY = readonly [number, number];
const [FRONT, BACK] = [-445, -225];
/** Where the family sits, one beside the other, and how high each mouth is. */
const GRANDPA: XY = [-285, -222];
const MUM: XY = [-110, -212];
const BOY: XY = [60, -262];
const UNCLE: XY = [235, -208];
const AUNT: XY = [285, 10];
const SISTER: XY = [120, -38];
const FATHER: XY = [-50, 10];
const GRANDMA: XY = [-230, 0];

/** A length of the noodle, from one mouth to the next. It hangs a little. */
function noodle([x1, y1]: XY, [x2, y2]: XY) {
  const [left, top] = [Math.min(x1, x2) - 20, Math.max(y1, y2) + 20];
  const [width, height] = [Math.abs(x2 - x1) + 40, Math.abs(y2 - y1) + 100];
  const way = [
    [x1, y1],
    [(x1 + x2) / 2, Math.min(y1, y2) - 45],
    [x2, y2],
  ]
    .map(([x, y]) => `${x! - left},${top - y!}`)
    .join(' ');
  const art = drawing(
    () => line(way, '#c98f1f', 16) + line(way, '#ffe08a', 9),
    () => ({ x: 0, y: 0, width, height }),
  );
  return picture(art, { at: [left + width / 2, top - height / 2], hidden });
}

const eater = <N extends number>(role: RoleName, part: N, mood: 'bored' | 'happy' | 'neutral', look = {}) =>
  person(role, { mood, ...look, acts: { [`at_${part}`]: { motion: 'still', mood: 'hungry' } } } as never);
const old = { at_win: { motion: 'still', mood: 'shy' }, at_win2: { motion: 'still', mood: 'kiss' } } as const;
const place = ([x, y]: XY, more = {}) => [130, 150, { at: [x, y], ...more }] as const;

export default trayScene({
  id: 30218,
  name: '全家开吃',
  title: '一根长寿面，八个人一起吃',
  levelType: '搞笑',
  view: { at: [0, -50], width: 750 },
  bubbles: {
    talk1: { at: [-285, -85], voice: 'oldMan' },
    talk2: { at: [-230, 125], voice: 'oldWoman' },
    talk3: { at: [60, -140], voice: 'boy' },
  },
  lines: {
    start: ['talk1', '八十大寿，这碗面就一根'],
    start2: ['talk1', '长寿面不能断，全家一起吃'],
    win: ['talk2', '老头子，你怎么越来越近'],
    win2: ['talk1', '面没断，一直连着你呢'],
    win3: ['talk3', '妈，他俩亲上了'],
  },
  vain: { baozhi: ['talk3', '舅舅躲报纸后面，往下拉'] },
  tray: { what: 'icon:chopsticks', count: 8, size: 100 },
  steps: [
    { id: 1, tips: '拖动筷子给爷爷', says: '这头我咬住了，别拽', area: place(GRANDPA), voice: 'oldMan' },
    { id: 2, tips: '拖动筷子给妈妈', says: '我接着，先闻一口', area: place(MUM), voice: 'woman' },
    { id: 3, tips: '拖动筷子给男孩', says: '比作业还长', area: place(BOY), voice: 'boy' },
    {
      id: 4,
      tips: '下滑报纸，拖动筷子给舅舅',
      says: '新闻等会看，面要坨了',
      area: place(UNCLE, { hidden }),
      voice: 'man',
    },
    { id: 5, tips: '拖动筷子给姑姑', says: '减肥从下一根开始', area: place(AUNT), voice: 'woman' },
    { id: 6, tips: '拖动筷子给戴耳机的女孩', says: '什么歌，吸溜吸溜的', area: place(SISTER), voice: 'girl' },
    { id: 7, tips: '拖动筷子给爸爸', says: '我和的面，能当跳绳', area: place(FATHER), voice: 'man' },
    { id: 8, tips: '拖动筷子给奶奶', says: '这头归我，归了五十年了', area: place(GRANDMA), voice: 'oldWoman' },
  ],
  game: {
    room: picture(backdrop('restaurant', 'festive')),
    nainai: figure(
      person('oldWoman', { color: 'red', mood: 'happy', acts: { at_8: { motion: 'still', mood: 'hungry' }, ...old } }),
      {
        at: [-230, BACK],
        scale: 0.62,
      },
    ),
    baba: figure(eater('father', 7, 'happy'), { at: [-50, BACK], scale: 0.62 }),
    jiejie: figure(eater('girl', 6, 'neutral', { slots: { before_6: { look: 'headphones' } } }), {
      at: [120, BACK],
      scale: 0.64,
    }),
    gugu: figure(eater('woman', 5, 'bored', { hair: 'curly', color: 'teal' }), { at: [285, BACK], scale: 0.62 }),
    after_4: noodle(UNCLE, AUNT),
    after_5: noodle(AUNT, SISTER),
    after_6: noodle(SISTER, FATHER),
    after_7: noodle(FATHER, GRANDMA),
    yeye: figure(
      person('oldMan', { color: 'red', mood: 'happy', acts: { at_1: { motion: 'still', mood: 'hungry' }, ...old } }),
      { at: [-285, FRONT], scale: 0.62 },
    ),
    mama: figure(eater('mother', 2, 'happy'), { at: [-110, FRONT], scale: 0.62 }),
    haizi: figure(eater('boy', 3, 'happy'), { at: [60, FRONT], scale: 0.64 }),
    jiujiu: figure(eater('boss', 4, 'neutral', { color: 'brown' }), { at: [235, FRONT], scale: 0.62 }),
    after_1: noodle(GRANDPA, MUM),
    after_2: noodle(MUM, BOY),
    after_3: noodle(BOY, UNCLE),
    after_8: noodle(GRANDMA, GRANDPA),
    wan: picture('noodles', { at: [-25, -420], size: 150 }),
    after_win2: group({ xin: picture('hearts', { at: [-255, -70], size: 120 }) }, { hidden }),
  },
  boxes: { baozhi: touched('icon:rolled-up-newspaper', { at: [235, -210], size: 150 }) },
});
