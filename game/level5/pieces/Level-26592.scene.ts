// A painted tiger lies in pieces on the palace floor. When the picture is whole again he isn't in it: he is the carpet, and the emperor
// has stood on his tail all the time.

import { dot, type Hex, line, group as moved, oval, rect, repeat, scatter, shape } from '../../../art/draw.ts';
import { drawIcon, drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Art,
  area,
  artOf,
  backdrop,
  figure,
  group,
  picture,
  type Shard,
  shadowless,
  shards,
} from '../../../workshop/kit/index.ts';
import { type Part, piecesScene, shown, strewn } from './pieces.scene.ts';

const [WIDTH, HEIGHT] = [470, 390];
const butterfly = (x: number, y: number) =>
  [-1, 1]
    .map(side => oval(x + side * 13, y - 7, 12, 10, '#f2785c') + oval(x + side * 10, y + 9, 8, 8, '#f9b04a'))
    .join('') +
  line(
    [
      [x, y - 14, 0],
      [x, y + 14, 0],
    ],
    '#5a3a2c',
    5,
  );
const tune = (x: number, y: number) =>
  oval(x, y, 8, 6, '#5a3a2c') +
  line(
    [
      [x + 6, y, 0],
      [x + 6, y - 26, 0],
      [x + 17, y - 20, 0],
    ],
    '#5a3a2c',
    4,
  );
const hoof = (x: number, y: number, colour: Hex) => oval(x - 5, y, 4, 8, colour) + oval(x + 5, y, 4, 8, colour);
/**
 * What was glued on has left something behind: light, smoke, a butterfly without a flower, a song, and hoof prints. They lead up
 * the tree: whoever stood beside a tiger would climb, too.
 */
const CLUES =
  repeat(10, i => moved(`translate(400 72) rotate(${i * 36})`, rect(-3, -66, 6, 18, '#e9a23c', 3))) +
  line('344,158 356,138 338,118 352,98 336,78', '#9aa39c', 8) +
  butterfly(424, 280) +
  tune(128, 38) +
  tune(154, 52) +
  scatter('160,374,0 126,368,0 94,356,0 68,338,0', ([x, y]) => hoof(x!, y!, '#4f3b2c')) +
  scatter('50,318,0 56,288,0 59,260,0', ([x, y]) => hoof(x!, y!, '#f7edd4'));
const painted = (more = '') =>
  drawing(
    () =>
      rect(0, 0, WIDTH, HEIGHT, '#f7edd4') +
      shape(
        [
          [0, 210, 0],
          [70, 110],
          [150, 190],
          [230, 90],
          [330, 200],
          [410, 130],
          [470, 180, 0],
          [470, 390, 0],
          [0, 390, 0],
        ],
        '#bcd0c2',
      ) +
      shape(
        [
          [0, 290, 0],
          [140, 240],
          [300, 300],
          [470, 250, 0],
          [470, 390, 0],
          [0, 390, 0],
        ],
        '#93b49f',
      ) +
      line('40,390 60,250 50,160 90,70', '#7a5140', 18) +
      line('50,160 34,108', '#7a5140', 10) +
      line('76,96 110,90', '#7a5140', 10) +
      line('82,80 66,50', '#7a5140', 10) +
      line('56,256 104,246 188,240', '#7a5140', 12) +
      CLUES +
      // Where he has stood for three hundred years.
      shape(
        '168,356 176,290 216,262 290,262 330,240 372,256 366,300 330,312 326,356 300,356 296,316 226,318 218,356',
        '#f7edd4',
      ) +
      line('176,300 150,300 136,272', '#f7edd4', 12) +
      more,
    () => ({ x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  );
const frame = drawing(
  () =>
    rect(-18, -18, WIDTH + 36, HEIGHT + 36, '#b5793f', 10) +
    rect(-6, -6, WIDTH + 12, HEIGHT + 12, '#8a5a2c', 4) +
    rect(0, 0, WIDTH, HEIGHT, '#e9dcc0'),
  () => ({ x: -18, y: -18, width: WIDTH + 36, height: HEIGHT + 36 }),
);
/** Flat on the floor, with all four paws from him. */
const rug = drawing(
  () =>
    [-1, 1]
      .map(
        side =>
          oval(side * 110, -34, 50, 16, '#f59a2c', `transform="rotate(${side * -14} ${side * 110} -34)"`) +
          oval(side * 110, 34, 50, 16, '#f59a2c', `transform="rotate(${side * 14} ${side * 110} 34)"`),
      )
      .join('') +
    oval(0, 0, 150, 42, '#f9a63a') +
    [-90, -50, -10, 30, 70]
      .map(x =>
        line(
          [
            [x, -34],
            [x + 10, 0],
            [x, 34],
          ],
          '#5a3a2c',
          8,
        ),
      )
      .join('') +
    line('140,4 172,-8 200,-8 208,12', '#f59a2c', 16) +
    moved('translate(-150 56) scale(1.05)', drawIcon('tiger-face').svg()),
);
/** He sleeps until somebody looks for him. */
const lids = drawing(() =>
  [-13.3, 13.3].map(x => oval(x, 0, 6, 8, '#ff822d') + line(`${x - 6},0 ${x},4 ${x + 6},0`, '#212121', 3)).join(''),
);
const MIDDLE = [0, 120] as const;
/** Which piece of paper is which number, from the upper left one. There is no seventh one. */
const PAPER = [5, 2, 4, 1, 11, 22, 13, 12, 14, 19, 20, 21, 23, 15] as const;
const leaves = drawing(() => oval(0, 0, 46, 24, '#3f8f63') + oval(-12, 14, 30, 16, '#56a877'));
/** Pieces that were painted on silk and glued on: the tree's leaves, a bird in them, the sun and what else stands in the landscape. */
const GLUED: Readonly<Record<number, readonly [art: Art, at: readonly [x: number, y: number], needs: number]>> = {
  3: [drawing(() => dot(0, 0, 40, '#f2785c')), [400, 72], 1],
  6: [artOf('icon:hibiscus'), [424, 330], 15],
  8: [artOf('icon:hut'), [330, 196], 12],
  9: [artOf('icon:deer'), [142, 196], 22],
  10: [leaves, [66, 50], 5],
  16: [leaves, [110, 90], 5],
  17: [artOf('icon:bird'), [82, 48], 10],
  18: [leaves, [34, 108], 5],
};
/** He has left a note, two columns of it. The traces on the wall don't show that: it comes together with the pieces. */
const note = ['别踩尾巴', '下去睡会']
  .flatMap((column, x) => [...column].map((letter, y) => written(letter, 186 + x * 54, 18 + y * 42, 40, 40, '#c0392b')))
  .join('');
const BROKEN = [4, 5, 5] as const;
const paper = shards(painted(note), BROKEN, '#8a7a5a');
const traces = shards(painted(), BROKEN, '#8a7a5a');
const IDS = [...PAPER, ...Object.keys(GLUED).map(Number)].toSorted((one, other) => one - other);
const all = IDS.map((id): Shard => {
  const [art, at] = GLUED[id] ?? [];
  if (art && at) return { art, at: [at[0] - WIDTH / 2, HEIGHT / 2 - at[1]] };
  return paper[PAPER.indexOf(id as 1)]!;
});
const pieces = strewn(all, MIDDLE, [-350, -628, 700, 290]).map((part, i): Part => {
  const id = IDS[i]!;
  const needs = GLUED[id]?.[2];
  // One lies over the carpet's face.
  return { ...part, id, ...(needs && { size: 84, needs: [needs] }), ...(id === 13 && { lies: [38, -322] as const }) };
});

export default piecesScene({
  id: 26592,
  name: '画碎了一地',
  title: '把22块碎画拼回墙上',
  levelType: '搞笑',
  answers: 'frame',
  view: {
    at: [0, -400],
    width: 700,
    of: {
      floor: picture(backdrop('palace')),
      ...shown(pieces, 'lies'),
      tiger: picture(rug, { at: [0, -330], size: 470 }),
    },
  },
  bubbles: {
    emperor: { at: [-250, -30], who: 'emperorSk' },
    servant: { at: [250, -30], who: 'servantSk', tail: 'right', voice: 'boy' },
    tiger: { who: 'face', at: [30, -258], tail: 'right', voice: 'monster' },
  },
  lines: {
    start: ['servant', '皇上，老虎图碎了一地'],
    half: ['emperor', '虎没见着，地毯倒打呼噜了'],
    3: ['servant', '太阳都出来了，地毯还不起床'],
    6: ['servant', '花来了，蝴蝶问它咋才到'],
    8: ['servant', '这屋冒着烟，谁家饭糊了'],
    9: ['servant', '鹿都上树了，还老盯着地毯'],
    no_10: ['servant', '鸟得站在树叶上，树叶还没贴'],
    ...Object.fromEntries([1, 5, 12, 15, 22].map(piece => [`no_${piece}`, ['servant', '底下那张纸还没贴呢'] as const])),
    win: ['emperor', '画齐了，老虎呢'],
    win_2: ['tiger', '字都给您留了，您还踩'],
    win_3: ['emperor', '那朕，抬不抬脚'],
  },
  vain: {
    frame: {
      piece3: ['servant', '哪儿冒光，太阳就在哪'],
      piece6: ['servant', '花在哪，得问蝴蝶'],
      piece8: ['servant', '没烟火的地方，哪来的屋'],
      piece9: ['servant', '顺着脚印走到头，鹿在那'],
      piece17: ['servant', '鸟不在这，那边正唱着呢'],
    },
    rug: ['emperor', '这地毯新换的，暖和，还打呼噜'],
  },
  picture: {
    palace: picture(backdrop('palace')),
    frame: picture(frame, { at: MIDDLE }),
    traces: group(
      Object.fromEntries(
        PAPER.map((id, i) => {
          const { at } = pieces.find(piece => piece.id === id)!;
          return [`trace${id}`, picture(traces[i]!.art, { at, opacity: 80 })];
        }),
      ),
    ),
  },
  pieces,
  front: {
    face: area([90, 80], { at: [35, -322] }),
    rug: picture(rug, { at: [-125, -322], scale: [-1, 1] }),
    before_win_2: picture(shadowless(lids), { at: [35, -329] }),
    after_half: group({ old_win_2: picture('zzz', { at: [92, -272], size: 64 }) }, { hidden: true }),
    emperorSk: figure(
      person('emperor', {
        acts: { at_win_2: { motion: 'still', mood: 'shocked' }, at_win_3: { motion: 'still', mood: 'scared' } },
      }),
      {
        at: [-300, -310],
        scale: 0.5,
      },
    ),
    servantSk: figure(
      person('eunuch', {
        mood: 'worried',
        acts: { at_win_2: { motion: 'shake', mood: 'scared' }, at_win_3: { motion: 'leave', mood: 'scared' } },
      }),
      {
        at: [300, -310],
        scale: 0.5,
      },
    ),
  },
});
