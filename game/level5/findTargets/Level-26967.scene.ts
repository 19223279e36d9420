// The emperor loves this landscape because there is nobody in it. His whole court hides there from overtime, and the highest
// mountain is his mother.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { COVERED, drawing, type PropName, person, type RoleName } from '../../../art/index.ts';
import { type Art, artOf, collage, figure, group, picture, standee, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

const FAINT = '#aebbb0';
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
        [24, 930, 0],
        [250, 880],
        [430, 960],
        [726, 900, 0],
        [726, 1010, 0],
        [400, 1050],
        [24, 1000, 0],
      ],
      '#eef1ea',
    ) +
    rect(0, 1110, 750, 440, '#6f2c2f'),
  () => COVERED,
);

/** Painted with a brush: only the tones of ink are left of somebody. */
const inked = (what: Art): Art =>
  drawing(
    () =>
      `<filter id="ink"><feColorMatrix type="saturate" values="0"/><feComponentTransfer><feFuncR type="table" tableValues="0.42 0.7 0.86 0.93"/><feFuncG type="table" tableValues="0.5 0.76 0.89 0.94"/><feFuncB type="table" tableValues="0.47 0.71 0.84 0.88"/></feComponentTransfer></filter><g filter="url(#ink)">${what.svg()}</g>`,
    what.box,
  );
type Options = NonNullable<Parameters<typeof person>[1]>;
/** Found out, he stays as he is, and turns round. */
const posing = (role: RoleName, scale: number, { pose, view, ...looks }: Options) => ({
  what: inked(standee(person(role, { mood: 'asleep', ...looks, ...(pose && { pose }), ...(view && { view }) }), scale)),
  found: standee(person(role, { mood: 'shy', ...looks, ...(pose && { pose }), ...(pose && view && { view }) }), scale),
});

const SPEAR = { slots: { spear: { icon: 'draw:spear', at: 'handRight', size: 230 } } } as Options;
const LADLE = { slots: { ladle: { icon: 'draw:spatula', at: 'handRight', size: 130 } } } as Options;
/** Each courtier in his pose, his place, its name in a tip, and his line about the shift. */
/** Some hide behind what they say they are. */
const COURT = {
  moon: [
    posing('oldMan', 0.44, { hair: 'none', pose: 'crouch', wears: 'scholar', color: 'white' }),
    [176, 222],
    '圆圆的月亮',
    'oldMan',
    '老臣头亮，替月亮值个班',
  ],
  willow: [
    posing('consort', 0.5, { view: 'back', hair: 'long' }),
    [-282, -60],
    '左边的柳树',
    'woman',
    '臣妾是柳树，风一吹就走',
  ],
  pagoda: [posing('eunuch', 0.46, {}), [-190, -10], '斗笠叠成的宝塔', 'man', '奴才站这三天，有人来烧香了'],
  pine: [
    posing('eunuch', 0.44, { pose: 'hang', color: 'green' }),
    [282, 0],
    '右边举着手的松树',
    'man',
    '举着手呢，不敢放',
  ],
  bridge: [
    posing('official', 0.52, { pose: 'plank', view: 'side' }),
    [30, -372],
    '趴着的小桥',
    'man',
    '微臣能撑，别让马过',
  ],
  rock: [posing('scholar', 0.46, { pose: 'crouch' }), [-280, -230], '蹲着的石头', 'man', '写了三天诗，头都大成石头了'],
  fisher: [posing('servant', 0.48, { pose: 'floor' }), [230, -200], '水边的大斗笠', 'girl', '奴婢在画里，工钱照发吧'],
  fallen: [posing('empress', 0.52, { pose: 'lie' }), [-170, -405], '躺着的小山坡', 'woman', '本宫躺平了，这叫远山'],
  grass: [
    posing('scholar', 0.44, { pose: 'crouch', color: 'white', ...LADLE }),
    [292, -380],
    '右下角的草堆',
    'man',
    '御膳房今天吃画饼',
  ],
  child: [
    posing('boy', 0.44, { pose: 'hang', wears: 'scholar' }),
    [-60, 200],
    '飞在半空的小鸟',
    'boy',
    '父皇，我是鸟，不用背书',
  ],
  guard: [
    posing('eunuch', 0.44, { pose: 'sit', color: 'brown', ...SPEAR }),
    [200, -404],
    '插着长矛的草',
    'man',
    '画里没有刺客，我查过了',
  ],
} as const satisfies Readonly<
  Record<string, readonly [Pick<Hideout, 'what' | 'found'>, readonly [number, number], string, ...Says]>
>;
type Courtier = keyof typeof COURT;

/** Passes for what a painter likes, but for his feet. */
const passing = (what: PropName, size: number) =>
  inked(collage(['shortLegs', 0, -size / 2 - 4, size * 0.36], [what, 0, 0, size]));

const mother = (mood: 'asleep' | 'angry', scale: number) =>
  standee(person('oldWoman', { wears: 'palace', color: 'red', hair: 'palace', hairColor: 'grey', mood }), scale);
const SCENERY: Readonly<Record<string, Art>> = {
  moon: passing('icon:full-moon', 120),
  willow: passing('tree', 170),
  pine: passing('icon:evergreen-tree', 150),
  rock: passing('stone', 130),
  grass: passing('bush', 104),
  child: passing('icon:dove', 84),
  pagoda: inked(
    collage(
      ['shortLegs', 0, -62, 50],
      ['bambooHat', 0, -24, 140],
      ['bambooHat', 0, 12, 112],
      ['bambooHat', 0, 44, 84],
      ['bambooHat', 0, 72, 58],
    ),
  ),
  fisher: inked(collage([standee(person('servant', { pose: 'floor' }), 0.44), 0, 0], ['bambooHat', 0, 42, 130])),
  guard: inked(collage(['spear', 8, 50, 190], ['grass', 0, -30, 110])),
};
const peak = drawing(
  () =>
    shape(
      [
        [-170, 0, 0],
        [-120, -150],
        [-60, -290],
        [0, -360],
        [70, -280],
        [120, -160],
        [170, 0, 0],
      ],
      '#c2cdc2',
    ) +
    line('-66,-186 -44,-176 -20,-184', FAINT, 5) + // it looks like somebody who waits
    line('20,-184 44,-176 66,-186', FAINT, 5) +
    line('-26,-116 0,-126 26,-116', FAINT, 5) +
    oval(0, 0, 170, 18, '#d0d8cc'),
);

export default findTargets({
  id: 26967,
  name: '这画里全是人',
  title: '找出画里的12个人',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [0, -370], width: 740 },
  unseen: 'plain',
  bubbles: {
    emperor: { at: [-120, -440], voice: 'man' },
    mother: { at: [-90, 120], who: 'peak', voice: 'oldWoman', mood: 'angry' },
  },
  lines: {
    start: ['emperor', '这画好，一个人都没有，清静'],
    start_2: ['emperor', '这山也亲切，见了就想请安'],
    last: ['emperor', '就剩山了，山总不会上朝吧'],
    win: ['emperor', '母后，朕进来躲躲行吗'],
  },
  vain: { emperorSk: ['emperor', '别看朕，看画'], real: ['emperor', '这个是真画的，不领俸禄'] },
  picture: {
    paper: picture(paper),
    real: group({
      realPine: picture(inked(artOf('icon:evergreen-tree')), { stands: [220, 20], size: 130 }),
      realStone: picture(inked(artOf('stone')), { stands: [-180, -250], size: 100 }),
      realBird: picture(inked(artOf('icon:dove')), { at: [-150, 270], size: 80 }),
      realBush: picture(inked(artOf('bush')), { stands: [-30, -300], size: 110 }),
    }),
  },
  targets: {
    peak: {
      what: inked(mother('asleep', 0.6)),
      found: mother('angry', 0.95),
      place: { stands: [40, -190] },
      tip: '长按最高的那座山，点击太后',
      says: ['mother', '哀家等你请安，等成山了'],
      cover: {
        what: touched(peak, { stands: [40, -170] }),
        gesture: 'hold',
      },
    },
    ...(Object.fromEntries(
      Object.entries(COURT).map(([name, [looks, stands, where, ...says]]): [string, Hideout] => [
        name,
        { ...looks, ...(SCENERY[name] && { what: SCENERY[name] }), place: { stands }, tip: `点击${where}`, says },
      ]),
    ) as { readonly [C in Courtier]: Hideout }),
  },
  front: {
    emperorSk: figure(
      person('emperor', {
        acts: { at_peak: { motion: 'shake', mood: 'shocked' }, at_win: { motion: 'bow', mood: 'shy' } },
      }),
      {
        at: [-170, -690],
        scale: 0.5,
      },
    ),
  },
});
