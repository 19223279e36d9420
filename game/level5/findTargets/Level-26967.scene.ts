// The emperor loves this landscape because there is nobody in it. His whole court hides there from overtime, and the highest
// mountain is his mother. The lake doesn't lie: it shows who they are, on their heads. Whoever stands upright in it is no
// reflection. In the end he hides there himself, and she looks at it.

import { dot, line, oval, rect, repeat, shape, toned, group as upsideDown } from '../../../art/draw.ts';
import { COVERED, drawing, type PropName, person, type RoleName } from '../../../art/index.ts';
import {
  type Art,
  artOf,
  collage,
  figure,
  group,
  headOf,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/**
 * Red ground, the sheet, two ranges of hills and the water, each laid over the one before, so the
 * order of the shapes matters. The nine ripples spread without chance: the remainder of i * 173 by
 * 560 shifts each one, so i = 3 starts at x 589 and i = 4 is back at x 202. The longest reach ends
 * at 649, inside the sheet's edge at 726. The box is given as COVERED and not as the sheet. The
 * win shows this same drawing again with nobody on it.
 */
const paper = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#8a3b3b') +
    rect(24, 190, 702, 900, '#f6eedb', 6) +
    shape(
      [
        [24, 560, 0],
        [120, 420],
        [230, 520],
        [330, 470],
        [460, 560],
        [600, 430],
        [726, 540, 0],
        [726, 760, 0],
        [24, 760, 0],
      ],
      '#dfe3d6',
    ) +
    shape(
      [
        [24, 700, 0],
        [180, 640],
        [380, 720],
        [560, 650],
        [726, 700, 0],
        [726, 1090, 0],
        [24, 1090, 0],
      ],
      '#d0d8cc',
    ) +
    shape(
      [
        [24, 896, 0],
        [250, 890],
        [500, 898],
        [726, 892, 0],
        [726, 1090, 0],
        [24, 1090, 0],
      ],
      '#eef1ea',
    ) +
    repeat(9, i =>
      line(`${70 + ((i * 173) % 560)},${930 + i * 17} ${130 + ((i * 173) % 560)},${930 + i * 17}`, '#dbe2da', 4),
    ) +
    rect(0, 1110, 750, 440, '#6f2c2f'),
  () => COVERED,
);

/** Painted with a brush: only the tones of ink are left of somebody. */
const inked = (what: Art): Art =>
  drawing(() => toned(['0.2 0.5 0.74 0.93', '0.26 0.57 0.79 0.94', '0.23 0.52 0.73 0.88'], what.svg()), what.box);
/**
 * Taken from the signature of person, so looks handed through courtier and onBank are still
 * checked when that signature changes. NonNullable drops the undefined that comes with an optional
 * parameter.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/** As the water shows it. */
const mirrored = (what: Art): Art =>
  drawing(
    () => upsideDown('scale(1 -0.8)', what.svg()),
    () => {
      // The flip has to be repeated for the box, or the picture would be placed by bounds that
      // don't fit it. The old lower edge becomes the new upper one, and heights shrink to 0.8: a
      // box from y -60 to 40 turns into one from -32 to 48. Width and x stay, since only y is
      // scaled.
      const { x, y, width, height } = what.box();
      return { x, y: (-y - height) * 0.8, width, height: height * 0.8 };
    },
  );
/**
 * Looks are spread after the shy mood, so a mood passed in wins. The sleeping figures in the water
 * depend on that: onBank's twin and the guard pass 'asleep' there and leave the found courtier
 * shy.
 */
const courtier = (role: RoleName, scale: number, looks: Options = {}) =>
  standee(person(role, { mood: 'shy', ...looks }), scale);
/** He is found on the bank, or below it in the water. */
const onBank = (role: RoleName, what: PropName, x: number, size: number, looks: Options = {}) =>
  ({
    what: inked(artOf(what)),
    found: courtier(role, 0.32, looks),
    place: { stands: [x, BANK], size },
    foundAt: { stands: [x, BANK] },
    twin: {
      what: mirrored(inked(courtier(role, 0.3, { ...looks, mood: 'asleep' }))),
      found: mirrored(courtier(role, 0.32, looks)),
      place: { stands: [x, BANK - 8], opacity: 210 },
    },
  }) as const;
/**
 * Height of the waterline for all that stands on the shore; reflections hang from 8 below it. The
 * water in paper is drawn with its own literal numbers, so moving the bank means redrawing that
 * shape too. The functions above read this only when called, but COURT calls onBank while the
 * module loads, so the constant must stay above COURT.
 */
const BANK = -226;
/** Dark enough for a pale hill. */
const sweat = drawing(
  () => shape('-12,-12,0 -5,3 -12,10 -19,3', '#4a4a5a') + shape('10,-16,0 18,1 10,9 2,1', '#4a4a5a'),
);
/**
 * Spread into the looks of the scholar in the grass. The bush on the bank is drawn from the prop
 * and shows nothing of it, but the reflection is drawn from the courtier and does. That difference
 * is what the tip for this one describes.
 */
const LADLE = { slots: { ladle: { icon: 'draw:spatula', at: 'handRight', size: 130 } } } as Options;

/** Somebody lies on the horizon: head, chest, and feet far away. */
const sleepingHill = drawing(() =>
  shape(
    [
      [-112, 0, 0],
      [-112, -30],
      [-96, -50],
      [-84, -46],
      [-78, -58],
      [-72, -44],
      [-66, -40],
      [-58, -20],
      [-48, -24],
      [-26, -56],
      [0, -34],
      [40, -26],
      [84, -22],
      [98, -52],
      [108, -44],
      [112, 0, 0],
    ],
    '#c6d0c4',
  ),
);

/** Each courtier, what he passes for, its name in a tip, and his line about the shift. */
const COURT = {
  rock: [onBank('scholar', 'stone', -300, 84, { pose: 'crouch' }), '最左边的石头', 'man', '写了三天诗，头都大成石头了'],
  pine: [
    onBank('eunuch', 'icon:evergreen-tree', -130, 84, { color: 'green' }),
    '倒影是人的松树',
    'man',
    '站了三天，松果都没敢掉',
  ],
  grass: [
    onBank('scholar', 'bush', 222, 84, { color: 'white', ...LADLE }),
    '倒影拿着铲子的草堆',
    'man',
    '御膳房今天吃画饼',
  ],
  moon: [
    {
      what: inked(collage(['icon:full-moon', 0, 0, 118], ['moustache', 0, -22, 62])),
      found: courtier('oldMan', 0.44, { hair: 'none', pose: 'crouch', wears: 'scholar', color: 'white' }),
      place: { stands: [176, 190] },
    },
    '长胡子的月亮',
    'oldMan',
    '老臣头亮，替月亮值个班',
  ],
  willow: [
    {
      what: inked(collage(['tree', 0, 0, 170], ['comb', 26, 34, 44])),
      found: courtier('consort', 0.36, { hair: 'long' }),
      place: { stands: [-290, -50] },
    },
    '插着梳子的柳树',
    'woman',
    '臣妾是柳树，风一吹就走',
  ],
  pagoda: [
    {
      what: inked(
        collage(
          ['bambooHat', 0, -24, 140],
          ['bambooHat', 0, 12, 112],
          ['bambooHat', 0, 44, 84],
          ['bambooHat', 0, 72, 58],
        ),
      ),
      found: courtier('eunuch', 0.34),
      place: { stands: [-186, -60] },
    },
    '斗笠叠成的宝塔',
    'man',
    '奴才站这三天，有人来烧香了',
  ],
  bridge: [
    {
      what: inked(collage(['bridge', 0, 0, 170], [sweat, 66, 44])),
      found: courtier('official', 0.42, { pose: 'plank', view: 'side' }),
      place: { stands: [215, -110] },
      foundAt: { stands: [222, -50] },
    },
    '出汗的小桥',
    'man',
    '微臣能撑，别让马过',
  ],
  fisher: [
    {
      what: inked(collage(['boat', 0, 0, 150], ['bambooHat', 0, 26, 92])),
      found: courtier('servant', 0.36, { pose: 'floor' }),
      place: { stands: [110, -412] },
    },
    '扣着斗笠的小船',
    'girl',
    '奴婢在画里，工钱照发吧',
  ],
  fallen: [
    {
      what: sleepingHill,
      found: courtier('empress', 0.4, { pose: 'lie' }),
      place: { stands: [236, 8] },
      foundAt: { stands: [236, 86] },
    },
    '右边躺着的远山',
    'woman',
    '本宫躺平了，这叫远山',
  ],
  child: [
    {
      what: inked(collage(['icon:dove', 0, 0, 84], ['icon:closed-book', -40, -14, 30])),
      found: courtier('boy', 0.44, { pose: 'hang', wears: 'scholar' }),
      place: { stands: [-90, 200] },
    },
    '叼着书的鸟',
    'boy',
    '父皇，我是鸟，不用背书',
  ],
  guard: [
    {
      what: inked(courtier('eunuch', 0.23, { color: 'brown', mood: 'asleep' })),
      found: courtier('eunuch', 0.25, { color: 'brown' }),
      place: { stands: [-215, BANK - 146], opacity: 210 },
      foundAt: { stands: [-215, BANK - 146] },
    },
    '水里不倒立的人影',
    'man',
    '别的倒影都会倒立，我不会',
  ],
} as const satisfies Readonly<
  Record<string, readonly [Pick<Hideout, 'what' | 'found' | 'place' | 'foundAt' | 'twin'>, string, ...Says]>
>;
/**
 * Object.fromEntries forgets which keys it was given. The targets below are cast with this union,
 * so the scene's type still knows every courtier by name.
 */
type Courtier = keyof typeof COURT;

/**
 * One person in two moods: asleep and smaller inside the mountain, angry and larger once found.
 * The visitor after the win repeats the same clothes and hair with a happy mood, so change her
 * looks in both places.
 */
const mother = (mood: 'asleep' | 'angry', scale: number) =>
  standee(person('oldWoman', { wears: 'palace', color: 'red', hair: 'palace', hairColor: 'grey', mood }), scale);
/**
 * The foot lies at y 0 and the summit at -360, a little out of true on both sides. The oval at the
 * foot has the colour of the nearer hills in paper, so the mountain melts into them instead of
 * ending in a hard line. It serves twice: as the cover over the mother, and after the win with the
 * emperor's inked head on it, both times standing at the same spot.
 */
const peak = drawing(
  () =>
    shape(
      [
        [-122, 0, 0],
        [-94, -150],
        [-52, -290],
        [0, -360],
        [58, -280],
        [96, -160],
        [132, 0, 0],
      ],
      '#c2cdc2',
    ) + oval(5, 0, 127, 16, '#d0d8cc'),
);

/**
 * Plants with an honest reflection, to compare the courtiers with. Each gives two pictures, so the
 * bush at 140 becomes real140 and lake140; the x is part of the key and may not occur twice. Size
 * 84, the drop of 8 and the opacity of 210 agree with what onBank uses, so that only what the
 * water shows tells them apart.
 */
const REAL = [
  ['bush', 140],
  ['icon:evergreen-tree', 305],
] as const;
/**
 * Shared by all parts of the hair ornament, and darker than the mountain's reflection, on which it
 * must be seen. The two pendants come from i * 116 - 58, so they hang at -58 and 58, under the
 * ends of the crossed pins.
 */
const PIN = '#94a398';
/** No mountain wears hairpins, but this one does in the water. */
const peakInLake = drawing(
  () =>
    shape('-120,0,0 -80,60 -38,112 0,134 40,110 82,58 120,0,0', '#cfd8cf') +
    line('-58,128 58,104', PIN, 6) +
    line('-58,104 58,128', PIN, 6) +
    repeat(2, i => line(`${i * 116 - 58},130 ${i * 116 - 58},150`, PIN, 3) + dot(i * 116 - 58, 152, 6, PIN)) +
    dot(0, 128, 13, PIN),
);

/**
 * Twelve targets: the peak and the eleven of COURT. The title says twelve in plain text, so a new
 * courtier means changing it too. Rows of COURT are taken apart by position: looks, name for the
 * tip, then the speaker and his line. Much is joined by name alone: at_peak, before_peakCover and
 * after_peakCover follow the key peak, so renaming that target means renaming them. The tip asks
 * for a long press and then a tap, which must keep agreeing with the cover's gesture. The hairpins
 * in the lake belong to the time before the cover is gone.
 */
export default findTargets({
  id: 26967,
  name: '这画里全是人',
  title: '找出画里的12个人',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [0, 90], width: 740 },
  unseen: 'plain',
  bubbles: {
    emperor: { at: [-120, -440], who: 'emperorSk' },
    visitor: { at: [-120, -440], who: 'visitorSk' },
    mother: { at: [-90, 120], who: 'peak', mood: 'angry' },
  },
  lines: {
    start: ['emperor', '这画好，一个人都没有，清静'],
    start_2: ['emperor', '这山也亲切，见了就想请安'],
    last: ['emperor', '还差一个，朕怎么老想请安'],
    win: ['emperor', '母后，朕进来躲躲行吗'],
    win_2: ['visitor', '这画好，没有皇上，清静'],
  },
  vain: {
    emperorSk: ['emperor', '别看朕，看画'],
    before_peakCover: { hairpin: ['emperor', '水草长这么齐，也不捞捞'] },
    realBird: ['emperor', '真鸟，从来不带书'],
    stone: ['emperor', '石头是真的，影子咋像个人'],
    real: ['emperor', '真画的，水里照着也一样'],
  },
  picture: {
    paper: picture(paper),
    realBird: picture(inked(artOf('icon:dove')), { at: [-190, 262], size: 80 }),
    stone: picture(inked(artOf('stone')), { stands: [-215, BANK], size: 84 }),
    real: group(
      Object.fromEntries(
        REAL.flatMap(([what, x]) => [
          [`real${x}`, picture(inked(artOf(what)), { stands: [x, BANK], size: 84 })],
          [`lake${x}`, picture(mirrored(inked(artOf(what))), { stands: [x, BANK - 8], size: 84, opacity: 210 })],
        ]),
      ),
    ),
    before_peakCover: group({ hairpin: picture(peakInLake, { stands: [30, BANK - 8] }) }),
  },
  targets: {
    peak: {
      what: mother('asleep', 0.52),
      found: mother('angry', 0.75),
      place: { stands: [20, -130] },
      tip: '长按最高的那座山，|点击太后',
      says: ['mother', '哀家等你请安，等成山了'],
      cover: {
        what: touched(peak, { stands: [20, -130] }),
        gesture: 'hold',
        quiet: true,
      },
    },
    ...(Object.fromEntries(
      Object.entries(COURT).map(([name, [looks, where, ...says]]): [string, Hideout] => [
        name,
        { ...looks, tip: toTap(where), says },
      ]),
    ) as { readonly [C in Courtier]: Hideout }),
  },
  front: {
    after_peakCover: group({ before_peak: picture('zzz', { at: [120, 150], size: 80 }) }, { hidden: true }),
    emperorSk: figure(
      person('emperor', {
        acts: { at_peak: { motion: 'shake', mood: 'shocked' }, at_win: { motion: 'bow', mood: 'shy' } },
      }),
      {
        at: [-170, -690],
        scale: 0.5,
      },
    ),
    after_win_2: group(
      {
        emptied: picture(paper),
        hill: picture(collage([peak, 0, 0], [inked(headOf(person('emperor', { mood: 'shy' }))), 0, 190, 150]), {
          stands: [20, -130],
        }),
        visitorSk: figure(
          person('oldWoman', { wears: 'palace', color: 'red', hair: 'palace', hairColor: 'grey', mood: 'happy' }),
          { at: [-170, -690], scale: 0.5 },
        ),
      },
      { hidden: true },
    ),
  },
});
