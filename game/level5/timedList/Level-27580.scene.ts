// A sick husband, a self-service pharmacy, and herbs whose names
// tell what is the matter with him: he ought to return, live alone.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { button, counter, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { board, placing, wordCard } from './placing.scene.ts';

const [TOP, ROW] = [212, 74];
const SIGN = [176, 56] as const;
const paper = drawing(
  () =>
    rect(0, 0, 660, 506, '#d9bd92', 12) +
    rect(6, 6, 648, 494, '#fffaf0', 10) +
    rect(20, 20, 620, 4, '#c0392b') +
    repeat(6, i => rect(24, 98 + i * ROW, 612, 2, '#ead9bd')),
  () => ({ x: 0, y: 0, width: 660, height: 506 }),
);
const chest = drawing(
  () =>
    rect(0, -150, 750, 1634, '#8a5a34') +
    repeat(60, i => {
      const [x, y] = [12 + (i % 6) * 122, (Math.floor(i / 6) - 1) * 96];
      return rect(x, y, 114, 88, '#a8703f', 8) + rect(x + 37, y + 36, 40, 12, '#e2b84a', 6);
    }),
  () => ({ x: 0, y: -150, width: 750, height: 1634 }),
);

/** A symptom, and the herb that says it. */
const LETTER = [
  '不想上班，就想回家',
  '嫌我吵，要一个人待',
  '他表弟来了就不走',
  '一夜愁白了头',
  '一到冬天就喊冷',
  '再不吃药就没救了',
] as const;
const herb = <const Id extends number>(id: Id, name: string) =>
  wordCard({
    id,
    name,
    at: [176, TOP - (id - 1) * ROW],
    size: SIGN,
    empty: board(...SIGN, '#c9a06a', '#f3e6d0'),
    full: board(...SIGN, '#3c9a55', '#e3f5dc'),
    tip: `拖动“${name}”到“${LETTER[id - 1]}”`,
  });

export default placing({
  id: 27580,
  name: '这方子抓对了吗',
  title: '给老公抓六味药',
  levelType: '动脑',
  loses: { at: 'end' },
  view: {
    at: [0, -380],
    width: 620,
    of: {
      herbs: picture('icon:herb', { at: [0, -390], size: 150 }),
      he: figure(person('father', { mood: 'smug' }), { at: [215, -610], scale: 0.6 }),
    },
  },
  bubbles: {
    wife: { at: [-215, -296], voice: 'woman' },
    husband: { at: [215, -296], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['husband', '哎哟，上不了班了'],
    start2: ['wife', '躺着，我去自助药房'],
    full: ['wife', '六味齐了，这就煎上'],
    lose: ['wife', '老公，你咋绿了'],
    win: ['husband', '好了，浑身都是劲'],
    win2: ['wife', '太好了，那去上班吧'],
    win3: ['husband', '哎哟，又犯了'],
  },
  behind: {
    chest: picture(chest),
    paper: picture(paper, { at: [0, 32] }),
    countLabel: counter(),
    letter: group(
      Object.fromEntries(
        LETTER.map((text, i) => [
          `line${i + 1}`,
          words(text, { letters: 34, align: 'left' }, { at: [-116, TOP - i * ROW], size: [370, 50] }),
        ]),
      ),
    ),
    wifeSk: figure(person('mother', { mood: 'angry', acts: { at_win: { motion: 'idle', mood: 'smug' } } }), {
      at: [-220, -610],
      scale: 0.6,
    }),
    before_lose: figure(
      person('father', {
        wears: 'pyjamas',
        mood: 'sick',
        acts: { at_win: { motion: 'jump', mood: 'joy' }, at_win3: { motion: 'idle', mood: 'sick' } },
      }),
      { at: [220, -610], scale: 0.6 },
    ),
    after_lose: figure(person('father', { wears: 'pyjamas', skin: 'green', mood: 'dizzy' }), {
      at: [220, -610],
      scale: 0.6,
      hidden: true,
    }),
  },
  before: { send: button('煎药', [230, 92], { at: [0, -392], hidden: true }) },
  cards: [
    herb(1, '当归'),
    herb(2, '独活'),
    herb(3, '王不留行'),
    herb(4, '何首乌'),
    herb(5, '忍冬'),
    herb(6, '没药'),
    { ...wordCard({ id: 7, name: '甘草' }), tip: '' },
    { ...wordCard({ id: 8, name: '黄连' }), tip: '' },
    { ...wordCard({ id: 9, name: '合欢' }), tip: '' },
  ],
});
