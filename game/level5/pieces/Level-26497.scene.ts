// Twenty-three shards of the emperor's crown, as two professors believe. They have put it on its head: the pictures on it are
// upside down, it has a handle, and it smells. One of them already wears it when somebody's grandmother recognises it.

import { dot, line, group as moved, oval, path, rect, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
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
/** It stands on its rim. */
const outline =
  shape('206,160,0.3 -206,160,0.3 -250,20 -230,-140 -160,-204,0.3 160,-204,0.3 230,-140 250,20', '#f4f6fc') +
  rect(-222, 138, 444, 48, '#e3e8f5', 20);
/** The body that the pieces of clay are broken from; all else was baked onto it. */
const body = drawing(
  () =>
    outline +
    rect(-212, 160, 424, 10, BLUE, 5) +
    line('248,40 150,66 50,28 -60,66 -160,28 -248,46', BLUE, 9) +
    line('186,-182 90,-190 0,-180 -90,-190 -186,-182', BLUE, 7),
  () => ({ x: -250, y: -204, width: 500, height: 390 }),
);
const upsideDown = (what: Art | PropName): Art => {
  const art = artOf(what);
  const { x, y, width, height } = art.box();
  return drawing(
    () => moved('rotate(180)', art.svg()),
    () => ({ x: -x - width, y: -y - height, width, height }),
  );
};
/** One flower is as good as another. */
const rosette = upsideDown(drawing(() => dot(0, 0, 34, '#f2455f') + dot(0, 0, 17, '#ffc93a')));
const foot = upsideDown(drawing(() => rect(-44, -36, 88, 74, '#dfe5f3', 14) + rect(-36, 14, 72, 8, BLUE, 4)));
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
const CLAY = [21, 23, 17, 12, 16, 11, 1, 5, 6, 4] as const;
/** The ornaments that were baked onto each piece, where they are when it stands on its feet, and what they need. */
const ORNAMENTS: Readonly<
  Record<number, readonly [art: Art, at: readonly [number, number], needs: readonly number[]]>
> = {
  2: [rosette, [-196, 30], [1]],
  3: [rosette, [-200, -46], [1]],
  7: [upsideDown(knob), [0, 206], [6]],
  20: [upsideDown('icon:dragon-face'), [62, 110], [6]],
  8: [upsideDown(panel('icon:watermelon', false)), [-108, 42], [11]],
  9: [upsideDown(panel('icon:person-in-bed')), [-26, 42], [11]],
  10: [upsideDown(panel('icon:person-running-facing-right')), [-108, -40], [11]],
  22: [upsideDown(panel('icon:relieved-face')), [-26, -40], [11]],
  13: [upsideDown(handle(-1)), [270, 40], [12]],
  14: [upsideDown(handle(1)), [270, -50], [12, 13]],
  15: [rosette, [180, 0], [12]],
  18: [foot, [-56, -212], [23]],
  19: [foot, [56, -212], [23]],
};
const clay = shards(body, [3, 4, 3], '#8f9cc4', outline);
const all = Array.from({ length: 23 }, (_, i): Shard => {
  const [art, at] = ORNAMENTS[i + 1] ?? [];
  return art && at ? { art, at: [-at[0], -at[1]] } : clay[CLAY.indexOf((i + 1) as 1)]!;
});
const pieces = strewn(all, MIDDLE, [-330, -625, 660, 370]).map((part, i): Part => {
  const needs = ORNAMENTS[i + 1]?.[2];
  return { ...part, size: widthOf(part.art), ...(needs && { needs }) };
});

/** The clay below, and what sits on it above. */
const whole = pieces.toSorted((one, other) => (one.needs?.length ?? 0) - (other.needs?.length ?? 0));

/** What sat in the middle has left only glue. */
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
          : picture(art, { at, ...(size && { size }), opacity: 80 });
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
    he: { at: [-270, -30], who: 'heSk' },
    she: { at: [270, -30], who: 'sheSk', tail: 'right' },
    wearer: { at: [-190, 190], who: 'wearerSk' },
    granny: { at: [265, -110], who: 'grannySk', tail: 'right' },
  },
  lines: {
    start: ['he', '皇上夜夜离不开的宝冠，碎了'],
    half: ['she', '闻着有点冲，龙涎香吧'],
    no_1: ['she', '花得贴在瓷片上，右边那片没粘'],
    no_6: ['she', '底下正中那片没粘，它没处待'],
    no_11: ['she', '有胶印的那片还没粘，贴空气呀'],
    no_12: ['she', '左边那片还没粘，它挂不住'],
    no_23: ['she', '顶上正中那片没粘，龙角没处长'],
    no_13: ['she', '帽带下半截还没粘呢'],
    win: ['wearer', '皇上戴过的，我也戴戴'],
    win_2: ['granny', '快摘了，那是夜壶'],
    win_3: ['granny', '我家也有'],
  },
  vain: {
    piece8: ['he', '故事打瓜开始，咋从头念不通'],
    piece9: ['he', '皇上这觉睡的，头朝下'],
    piece10: ['she', '半夜跑这么急，还倒着跑'],
    piece22: ['she', '瞧他笑的，准是办完大事了'],
  },
  answers: 'comic',
  picture: {
    comic: area([200, 200], { at: [MIDDLE[0] + 67, MIDDLE[1] - 2] }),
    cave: picture(backdrop('cave')),
    plinth: picture(plinth, { at: [0, -252] }),
    traces: marks(others, 'trace'),
    saying: words('皇上的宝冠', { letters: 26, color: '#f3e4c8' }, { at: [0, -266] }),
    heSk: figure(person('oldMan', { wears: 'overalls', mood: 'smug' }), {
      at: [-318, -245],
      scale: 0.42,
    }),
    sheSk: figure(
      person('woman', {
        wears: 'overalls',
        slots: { glasses: { look: 'glasses' } },
      }),
      { at: [320, -245], scale: 0.42 },
    ),
  },
  pieces,
  front: {
    marks: marks(ON_CLAY, 'before_'),
    after_win: group(
      {
        hall: picture(backdrop('cave')),
        wearerSk: figure(
          person('oldMan', {
            wears: 'overalls',
            mood: 'smug',
            acts: { at_win_2: { motion: 'still', mood: 'sick' } },
          }),
          { at: [-150, -600], scale: 1.1 },
        ),
        crown: group(shown(whole, 'at'), { at: [-150, -20], scale: 0.6 }),
        after_win_2: group(
          { grannySk: figure(person('oldWoman', { mood: 'happy' }), { at: [265, -600], scale: 0.95 }) },
          { hidden: true },
        ),
      },
      { hidden: true },
    ),
  },
});
