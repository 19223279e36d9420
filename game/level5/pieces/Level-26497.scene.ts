// Twenty-three shards of the emperor's most precious vessel. Two professors kneel before it until somebody's grandmother
// recognises it: it went under the bed. What is written on it is read only when it is whole, and four pictures in its
// middle tell what happened to the emperor: he ate a melon before he went to bed.

import { dot, line, oval, path, rect, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Art,
  area,
  artOf,
  backdrop,
  collage,
  figure,
  group,
  picture,
  type Shard,
  shards,
  standee,
  words,
} from '../../../workshop/kit/index.ts';
import { type Part, piecesScene, shown, strewn } from './pieces.scene.ts';

const BLUE = '#3457b8';
const outline =
  shape('-206,-160,0.3 206,-160,0.3 250,-20 230,140 160,204,0.3 -160,204,0.3 -230,140 -250,-20', '#f4f6fc') +
  rect(-222, -186, 444, 48, '#e3e8f5', 20);
/** The body that the pieces of clay are broken from; all else was baked onto it. */
const bodyWith = (text: string) =>
  drawing(
    () =>
      outline +
      rect(-212, -170, 424, 10, BLUE, 5) +
      line('-248,-40 -150,-66 -50,-28 60,-66 160,-28 248,-46', BLUE, 9) +
      [...text].map((letter, i) => written(letter, -186 + i * 98, 88, 78, 78, BLUE)).join('') +
      line('-186,182 -90,190 0,180 90,190 186,182', BLUE, 7),
    () => ({ x: -250, y: -186, width: 500, height: 390 }),
  );
const rosette = drawing(() => dot(0, 0, 34, '#f2455f') + dot(0, 0, 17, '#ffc93a'));
const foot = drawing(() => rect(-44, -36, 88, 74, '#dfe5f3', 14) + rect(-36, 14, 72, 8, BLUE, 4));
const handle = (half: 1 | -1) =>
  drawing(
    () =>
      path(`M0 ${50 * half}Q78 ${48 * half} 78 ${-36 * half}`, 'none', 'stroke="#e9edf7" stroke-width="34"') +
      path(`M0 ${50 * half}Q78 ${48 * half} 78 ${-36 * half}`, 'none', `stroke="${BLUE}" stroke-width="5"`),
  );
const knob = drawing(() => dot(0, -14, 20, BLUE) + rect(-46, 0, 92, 26, '#e3e8f5', 12));

/** One picture of a story, by day or by night. */
const panel = (icon: `icon:${string}`, isNight = true) =>
  collage(
    [
      drawing(
        () =>
          rect(-50, -50, 100, 100, isNight ? '#2c3f7d' : '#ffd9a0', 8) +
          dot(34, -34, isNight ? 8 : 11, isNight ? '#ffe9a0' : '#ff8a3d'),
      ),
      0,
      0,
      80,
    ],
    [icon as 'icon:watermelon', -3, 5, 57],
  );

/** The vessel stands on it. */
const plinth = drawing(() => rect(-190, 0, 380, 26, '#8c6a4a', 8) + rect(-170, 26, 340, 44, '#6f5138', 6));

/** A thumb's width at least. */
const widthOf = (art: Art | PropName) => {
  const { width, height } = artOf(art).box();
  const size = Math.max(width, height);
  return size > 76 ? width : (width * 76) / size;
};

const MIDDLE = [0, 30] as const;
/** Which shard is which number, from the upper left one. */
const CLAY = [4, 6, 5, 1, 11, 16, 12, 17, 23, 21] as const;
/** The ornaments that were baked onto each piece, and their names. */
const ORNAMENTS: Readonly<
  Record<number, readonly [art: Art, at: readonly [number, number], needs: readonly number[]]>
> = {
  2: [rosette, [-196, 30], [1]],
  3: [rosette, [-200, -46], [1]],
  7: [knob, [0, 206], [6]],
  20: [artOf('sealPrint'), [0, 120], [6]],
  8: [panel('icon:watermelon', false), [-108, 42], [11]],
  9: [panel('icon:person-in-bed'), [-26, 42], [11]],
  10: [panel('icon:person-running-facing-right'), [-108, -40], [11]],
  22: [panel('icon:relieved-face'), [-26, -40], [11]],
  13: [handle(-1), [270, 40], [12]],
  14: [handle(1), [270, -50], [12, 13]],
  15: [rosette, [180, 0], [12]],
  18: [foot, [-56, -212], [23]],
  19: [foot, [56, -212], [23]],
};
const broken = (text: string) => shards(bodyWith(text), [3, 4, 3], '#8f9cc4', outline);
const clay = broken('夜里急用');
/** Nobody remembers what was written there. */
const blank = broken('');
const all = Array.from({ length: 23 }, (_, i): Shard => {
  const [art, at] = ORNAMENTS[i + 1] ?? [];
  return art && at ? { art, at } : clay[CLAY.indexOf((i + 1) as 1)]!;
});
const pieces = strewn(all, MIDDLE, [-330, -625, 660, 370]).map((part, i): Part => {
  const needs = ORNAMENTS[i + 1]?.[2];
  return { ...part, size: widthOf(part.art), ...(needs && { needs }) };
});

/** What sat in the middle has left only glue: the plinth tells which was where. */
const GLUED: readonly number[] = [8, 9, 10, 22];
const glue = drawing(() => oval(0, 0, 36, 32, '#c9b071'));
/** They belong on the clay, and their places are still seen when that is there. */
const ON_CLAY: readonly number[] = [2, 3, 15, 20, ...GLUED];
const marks = (ids: readonly number[], name: string) =>
  group(
    Object.fromEntries(
      ids.map(id => {
        const { art, at, size } = pieces[id - 1]!;
        const mark = GLUED.includes(id)
          ? picture(glue, { at, opacity: 150 })
          : picture(blank[CLAY.indexOf(id as 1)]?.art ?? art, { at, ...(size && { size }), opacity: 80 });
        return [`${name}${id}`, mark];
      }),
    ),
  );
const others = pieces.map((_, i) => i + 1).filter(id => !ON_CLAY.includes(id));

export default piecesScene({
  id: 26497,
  name: '碎成二十三片',
  title: '把23块碎片拼回去',
  levelType: '搞笑',
  view: {
    at: [0, -430],
    width: 740,
    of: {
      floor: picture(backdrop('cave')),
      ...shown(pieces, 'lies'),
      he: picture(standee(person('oldMan', { wears: 'overalls', mood: 'shocked' }), 0.6), { stands: [-230, -590] }),
      she: picture(
        standee(person('woman', { wears: 'overalls', mood: 'worried', slots: { glasses: { look: 'glasses' } } }), 0.6),
        { stands: [230, -590] },
      ),
    },
  },
  bubbles: {
    he: { at: [-270, -30], voice: 'oldMan' },
    she: { at: [270, -30], tail: 'right', voice: 'woman' },
    granny: { at: [60, -400], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    start: ['he', '皇上夜夜离不开的国宝，碎了'],
    half: ['she', '看这釉色，闻这，咦'],
    no_1: ['she', '花得贴在瓷片上，左边那片没粘'],
    no_6: ['she', '上头正中那片没粘，它没处待'],
    no_11: ['she', '有胶印的那片还没粘，贴空气呀'],
    no_12: ['she', '右边那片还没粘，它挂不住'],
    no_23: ['she', '底下正中那片没粘，脚没处长'],
    no_13: ['she', '把手上半截还没粘呢'],
    win: ['he', '夜里急用，行军的宝贝'],
    win_2: ['granny', '行啥军，这是夜壶，我家也有'],
  },
  vain: {
    piece8: ['he', '大晚上吃瓜，皇上不听劝'],
    piece9: ['he', '吃饱了，他才肯躺下'],
    piece10: ['she', '半夜跑这么急，赶啥呀'],
    piece22: ['she', '瞧他笑的，准是办完大事了'],
  },
  answers: 'comic',
  picture: {
    comic: area([200, 200], { at: [MIDDLE[0] - 67, MIDDLE[1] + 2] }),
    cave: picture(backdrop('cave')),
    plinth: picture(plinth, { at: [0, -252] }),
    traces: marks(others, 'trace'),
    saying: words('睡到半夜，出了大事', { letters: 26, color: '#f3e4c8' }, { at: [0, -266] }),
    heSk: figure(person('oldMan', { wears: 'overalls', acts: { at_win_2: { motion: 'still', mood: 'sick' } } }), {
      at: [-318, -245],
      scale: 0.42,
    }),
    sheSk: figure(
      person('woman', {
        wears: 'overalls',
        slots: { glasses: { look: 'glasses' } },
        acts: { at_win_2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [320, -245], scale: 0.42 },
    ),
  },
  pieces,
  front: {
    marks: marks(ON_CLAY, 'before_'),
    after_win_2: group(
      { grannySk: figure(person('oldWoman', { mood: 'happy' }), { at: [60, -650], scale: 0.5 }) },
      { hidden: true },
    ),
  },
});
