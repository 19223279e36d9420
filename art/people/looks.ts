// Everything worn or seen on a person besides hair and clothes: hats, glasses, beards, dirt, tears, bandages …
// Each look is (m, options) => parts. Head looks are drawn in head space.
import {
  both,
  dark,
  dot,
  drop,
  flip,
  type Hex,
  heart,
  light,
  line,
  mirrored,
  oval,
  type Points,
  pair,
  rect,
  repeat,
  type Svg,
  scatter,
  shape,
  star,
} from '../draw.ts';
import { charm } from '../things/customs.ts';
import { moved } from '../things/forms.ts';
import { type Figure, GROUND, type Piece } from './body.ts';
import { around, limbs } from './cut.ts';
import { tears } from './face.ts';
import { cloth, HATS, type HatName, hairy, type LookOptions } from './hats.ts';
import { MAKEOVER } from './makeover.ts';
import { apply } from './matrix.ts';
import { foot } from './skin.ts';
import { STRANDS } from './strands.ts';

type Look = (m: Figure, o: LookOptions) => Piece[];
const onFace =
  (z: number, draw: (o: LookOptions) => Svg): Look =>
  (m, o) =>
    m.back ? [] : [{ bone: 'head', z, svg: draw(o) }];
/** Draws a thing that goes all around a head. */
const aroundHead =
  (z: number, draw: (o: LookOptions, isBack: boolean) => Svg): Look =>
  (m, o) => [{ bone: 'head', z, svg: draw(o, m.back) }];
const onBody =
  (z: number, draw: (m: Figure, o: LookOptions) => Svg): Look =>
  (m, o) => [{ bone: 'body', z, svg: draw(m, o) }];

const rims = (lens: Hex, rim: Hex, size = 19) =>
  pair(
    s =>
      oval(s * 25, 7, size, size - 1, lens, `stroke="${rim}" stroke-width="4.5"`) + line(flip('44,4 58,2', s), rim, 4),
  ) + line('-6,4 0,1 6,4', rim, 4);
const beard = (c: Hex, long: number) =>
  shape(
    [
      [-57, 4, 0.3],
      [-46, 22],
      [-22, 30],
      [0, 27],
      [22, 30],
      [46, 22],
      [57, 4, 0.3],
      [54, 42],
      [30, 66 + long * 0.5],
      [0, 74 + long],
      [-30, 66 + long * 0.5],
      [-54, 42],
    ],
    c,
  ) + shape('-14,37 0,34 14,37 0,45', '#8c1636');
/** How far down the pose lets the feet be. */
const footOf = (m: Figure) => apply(m.rig.frames.footR!, m.legAxis[2])[1];
const FURROW = '#c9805a';
const MUD = '#7a5230';
const STEEL = '#a9b4c6';
const smudge = (x: number, y: number, r: number, colour: Hex) =>
  shape(
    [
      [x - r, y],
      [x - r * 0.4, y - r * 0.7],
      [x + r * 0.5, y - r * 0.5],
      [x + r, y + r * 0.1],
      [x + r * 0.3, y + r * 0.7],
      [x - r * 0.6, y + r * 0.6],
    ],
    colour,
    'opacity=".78"',
  );

const combed = (s: number, c: Hex) =>
  shape(flip('57,-6,0.3 54,-44 34,-68 2,-78,0.2 -4,-50,0.2 24,-46 42,-28 45,-4,0.3', s), c) +
  line(flip('46,-40 28,-58 4,-64', s), light(c, 0.3), 4);

/** On the skin, and under whatever is worn there; but out of a trouser leg or a cuff it still looks. */
const [BARE_LEG, BARE_ARM, TROUSERS, CUFF] = [20.5, 60.2, 36, 62.5];
const peeping = (x: number, y: number, colour: Hex) =>
  [-14, -9, -4, 4, 9, 14]
    .map(side =>
      line(
        [
          [x + side, y - 10],
          [x + side * 1.6, y + 12],
        ],
        colour,
        2.8,
      ),
    )
    .join('');
/** Hair that stands off a limb to both sides. */
const bristles = (x: number, from: number, to: number, colour: Hex) =>
  repeat(6, i => {
    const side = i % 2 ? 1 : -1;
    const y = from + ((to - from) * i) / 5;
    return [-4, 0, 4]
      .map(bend =>
        line(
          [
            [x + side * 7, y],
            [x + side * 19, y + 5 + bend],
          ],
          colour,
          2.5,
        ),
      )
      .join('');
  });
const curls = (x: number, from: number, to: number, colour: Hex) =>
  repeat(6, i => {
    const side = i % 2 ? 1 : -1;
    const y = from + ((to - from) * i) / 5;
    return (
      line(`${x + side * 3},${y} ${x + side * 11},${y - 4}`, colour, 2.5) +
      dot(x + side * 13, y + 2, 6, 'none', `stroke="${colour}" stroke-width="2.5"`)
    );
  });

/** Forearms out of sleeves that are rolled up. */
const bared = (m: Figure): Piece[] => [
  ...around(m, 'arm', 63, [0.5, 1], [9, 9], '#ffd0ad'),
  ...around(m, 'arm', 63.3, [0.45, 0.56], [9], '#4a355855'),
];

/** The upper edge of a veil over hair that is let down, or pinned up. */
const VEILED = {
  hair: '0,-86 46,-74 76,-22',
  bun: '0,-122 28,-114 44,-78 76,-22',
  buns: '0,-118 36,-130 68,-120 84,-84 86,-20',
};

export const LOOKS = {
  ...MAKEOVER,
  ...STRANDS,
  glasses: onFace(74, o => rims('#ffffff1f', cloth(o, 'plum'))),
  sunglasses: onFace(
    74,
    o =>
      rims('#2f2440', cloth(o, 'black'), 20) +
      pair(s =>
        line(
          [
            [s * 25 - 9, 2],
            [s * 25 - 2, -5],
          ],
          '#8b7aa8',
          4,
        ),
      ),
  ),
  moustache: onFace(74, o => pair(s => shape(flip('0,27 16,25 34,36,0 14,37 0,33', s), hairy(o, 'black')))),
  /** Hair from one side, combed over a bald head. */
  combedLeft: onFace(74, o => combed(-1, hairy(o, 'brown'))),
  combedRight: onFace(74, o => combed(1, hairy(o, 'brown'))),
  beard: onFace(73, o => beard(hairy(o, 'brown'), 0)),
  longBeard: onFace(
    73,
    o =>
      beard(hairy(o, 'white'), 60) +
      pair(s => shape(flip('0,27 18,26 38,42,0 14,36 0,33', s), light(hairy(o, 'white'), 0.3))),
  ),
  mask: onFace(
    74,
    o =>
      shape('-44,20,0.4 0,14 44,20,0.4 38,48 0,60 -38,48', cloth(o, 'sky')) +
      line('-30,34 0,32 30,34', '#fff', 2.5) +
      pair(s => line(flip('44,22 57,8', s), '#fff', 3)),
  ),
  makeup: onFace(71, () =>
    pair(
      s => oval(s * 25, -3, 19, 15, '#c86bd6', 'opacity=".55"') + oval(s * 41, 27, 13, 8, '#ff4f86', 'opacity=".45"'),
    ),
  ),
  lipstick: onFace(
    73,
    o =>
      shape('-18,33,0.2 -7,30 0,32.5,0.4 7,30 18,33,0.2 9,46 0,49 -9,46', cloth(o, 'red')) +
      line('-14,35 0,39.5 14,35', dark(cloth(o, 'red'), 0.4), 2), // wide enough for the teeth of a grin
  ),
  freckles: onFace(71, () => pair(s => scatter('32,24 40,21 46,27 38,31', ([x, y]) => dot(s * x, y, 2.6, '#c8693a')))),
  spots: onFace(73, () =>
    scatter(
      '-38,30 -10,-36 30,34 42,20 14,-40 -30,44',
      ([x, y]) => dot(x, y, 4.6, '#f0564a') + dot(x - 1, y - 1, 1.6, '#ffd8c8'),
    ),
  ),
  /** Dotted on with a pencil. */
  inkSpots: onFace(73, () =>
    scatter('-40,22 -26,34 -34,8 28,32 42,20 36,6 -6,44 12,-34 -18,-30', ([x, y]) => dot(x, y, 4.4, '#4a3558')),
  ),
  bruise: onFace(
    71,
    () => oval(25, 8, 22, 21, '#7b4bb0', 'opacity=".6"') + oval(-38, 34, 10, 7, '#7b4bb0', 'opacity=".5"'),
  ),
  /** On the skin, never on the clothes: mud, soot, grease or ink, by its colour. */
  dirty: (m, o) => {
    const c = cloth(o, MUD);
    const [[x], [, elbow], [, wrist]] = m.armAxis;
    const [, [leg, knee], [, ankle]] = m.legAxis;
    const face =
      smudge(-36, 28, 14, c) +
      smudge(34, -34, 13, c) +
      smudge(30, 36, 10, c) +
      line('-46,-22 -30,-27', c, 4, 'opacity=".5"');
    return [
      { bone: 'head', z: 73, svg: m.back ? '' : face },
      { bone: 'foreArmR', z: BARE_ARM, svg: smudge(x - 2, (elbow + wrist) / 2, m.arm * 0.8, c) },
      ...(m.tail
        ? []
        : [{ bone: 'shinL', z: BARE_LEG, svg: smudge(leg, knee + (ankle - knee) * 0.4, m.thigh * 0.5, c) }]),
    ];
  },
  /** On the clothes: paint, sauce, or what the day has left there. */
  stained: onBody(57, (m, o) => {
    const c = cloth(o, MUD);
    return (
      smudge(-m.chest * 0.4, m.rows.chest.y + 14, 17, c) +
      smudge(m.waist * 0.4, m.rows.waist.y + 18, 20, c) +
      smudge(-m.hip * 0.4, m.crotch + 16, 15, c)
    );
  }),
  wet: m => [
    {
      bone: 'head',
      z: 78,
      svg: scatter(
        '-58,-44,8 56,-58,7 -20,-86,7 66,4,8 -66,22,7 -30,-30,6 36,-24,6',
        ([x, y, r]) => drop(x, y, r, '#5ec4f7') + dot(x - r * 0.3, y, r * 0.25, '#fff'),
      ),
    },
    {
      bone: 'body',
      z: 57,
      svg: scatter(
        '-0.5,0.32 0.45,0.45 -0.2,0.62 0.5,0.85 -0.6,0.98',
        ([x, y]) =>
          drop(x * m.chest, m.top + y * m.torso, 8, '#c4ecff') +
          dot(x * m.chest - 3, m.top + y * m.torso + 1, 2, '#ffffff'),
      ),
    },
  ],
  tears: onFace(75, () => tears()),
  sweat: onFace(78, () => drop(48, -30, 9, '#6cc7f5') + drop(-54, -14, 7, '#6cc7f5')),
  bandage: aroundHead(
    77,
    () =>
      shape('-62,-46,0.2 0,-60 62,-34,0.2 63,-14,0.2 0,-40 -63,-24,0.2', '#fbf7ef') +
      line('-60,-35 0,-50 62,-24', '#dcd3c6', 2.5) +
      oval(26, -44, 9, 6, '#ef5b5b', 'opacity=".8"'),
  ),
  plaster: onFace(
    74,
    () =>
      `<g transform="rotate(24 -36 28)">${rect(-54, 21, 36, 15, '#e39a5c', 7)}${rect(-42, 21, 12, 15, '#fbe3c4')}</g>`,
  ),
  slap: onFace(73, () =>
    shape('-24,40 -22,24,0.4 -28,8 -33,20,0.2 -38,4 -42,20,0.2 -50,10 -50,28 -46,42 -34,46', '#f0442e', 'opacity=".5"'),
  ),
  earrings: (m, o) => {
    const ring = (x: number) => star(x, 26, 8, cloth(o, 'gold')) + drop(x, 40, 5, '#37c9cd');
    return [{ bone: 'head', z: m.side ? 77 : 75, svg: m.side ? ring(-50) : pair(s => ring(s * 58)) }];
  },
  pacifier: onFace(74, o => oval(0, 40, 17, 12, cloth(o, 'sky')) + dot(0, 40, 7, light(cloth(o, 'sky'), 0.6))),
  eyepatch: onFace(
    74,
    () => line('-58,-22 0,-24 60,-4', '#2f2440', 4) + shape('6,-12,0.3 44,-10,0.3 40,16 24,26 10,14', '#2f2440'),
  ),
  necklace: onBody(58, (m, o) =>
    repeat(9, (i, f) => {
      const a = (f - 0.5) * 2;
      return dot(a * (m.neck + 11), m.top + 20 - a * a * 15, 4.4, i === 4 ? '#f23d55' : cloth(o, 'cream'));
    }),
  ),
  scarf: onBody(58, (m, o) => {
    const c = cloth(o, 'red');
    return (
      shape(
        [
          [m.neck - 6, m.top + 10, 0],
          [m.neck + 16, m.top + 8, 0],
          [m.neck + 20, m.rows.waist.y, 0],
          [m.neck + 2, m.rows.waist.y + 3, 0],
        ],
        dark(c, 0.15),
      ) +
      mirrored(
        [
          [0, m.top - 12],
          [m.neck + 12, m.top - 12],
          [m.neck + 13, m.top + 9],
          [0, m.top + 16],
        ],
        c,
      )
    );
  }),
  /** From a shoulder to the other hip: an honour, a strap, a seat belt. */
  sash: onBody(
    58,
    (m, o) =>
      shape(
        [
          [-m.neck - 22, m.top + 2, 0],
          [-m.neck + 4, m.top - 4, 0],
          [m.waist + 6, m.rows.waist.y + 2, 0],
          [m.waist + 6, m.rows.waist.y + 30, 0],
        ],
        cloth(o, 'red'),
      ) +
      line(
        [
          [-m.neck - 8, m.top + 4],
          [m.waist + 2, m.rows.waist.y + 14],
        ],
        light(cloth(o, 'red'), 0.5),
        3,
      ),
  ),
  /** For whoever sits where nothing else is to sit on. */
  stool: (m, o) => {
    const c = cloth(o, 'brown');
    const [top, ground, half] = [m.crotch + 4, GROUND + m.rig.above([0, GROUND]), m.hip + 40];
    const leg = (s: number) => rect(s * (half - 14) - 7, top, 14, ground - top, dark(c, 0.2), 4);
    return [{ bone: 'root', z: 6, svg: pair(leg) + rect(-half, top - 8, 2 * half, 20, c, 9) }];
  },
  /** Of somebody who has grown-up children. */
  wrinkles: onFace(
    71,
    () =>
      pair(
        s =>
          line(flip('42,12 50,10', s), FURROW, 2.6) +
          line(flip('42,16 50,19', s), FURROW, 2.6) +
          line(flip('20,27 26,33 27,40', s), FURROW, 2.6),
      ) + line('-15,-37 0,-39 15,-37', FURROW, 2.6),
  ),
  /** Over a coat or a jumper. */
  belt: onBody(54, (m, o) => {
    const [c, y, half] = [cloth(o, 'brown'), m.rows.waist.y, m.waist + 12];
    return (
      rect(-half, y - 6, 2 * half, 16, c, 6) + rect(-15, y - 11, 30, 26, '#f5b83d', 5) + rect(-7, y - 3, 14, 10, c, 2)
    );
  }),
  stethoscope: onBody(
    58,
    m =>
      line(
        [
          [-m.neck - 6, m.top - 2],
          [-m.neck - 4, m.rows.chest.y],
          [0, m.rows.chest.y + 26],
          [m.neck + 4, m.rows.chest.y],
          [m.neck + 6, m.top - 2],
        ],
        '#4b4a6b',
        5,
      ) +
      line(
        [
          [0, m.rows.chest.y + 26],
          [0, m.rows.waist.y],
        ],
        '#4b4a6b',
        5,
      ) +
      dot(0, m.rows.waist.y + 4, 9, '#b9c4d6'),
  ),
  /** Round the shoulders, with a fringe. */
  shawl: onBody(82, (m, o) => {
    const c = cloth(o, 'red');
    const [w, y] = [m.shoulder + 26, m.rows.waist.y];
    return (
      repeat(9, i =>
        line(
          [
            [(i - 4) * (w / 5), y - 24],
            [(i - 4) * (w / 4.8), y + 12],
          ],
          '#f5b83d',
          4,
        ),
      ) +
      mirrored(
        [
          [0, m.top + 34],
          [m.neck + 4, m.top - 2],
          [m.shoulder + 6, m.top + 12, 0.4],
          [w, y - 12, 0.3],
          [0, y],
        ],
        c,
      ) +
      line(
        [
          [-m.neck - 4, m.top],
          [0, m.top + 34],
          [m.neck + 4, m.top],
        ],
        '#f5b83d',
        6,
      )
    );
  }),
  cape: (m, o) => [
    {
      bone: 'body',
      z: 5,
      svg: shape(
        both([
          [0, m.top],
          [m.shoulder + 4, m.top + 8, 0.4],
          [m.hip + 40, m.crotch + 40],
          [m.hip + 58, m.crotch + m.leg * 0.7, 0.3],
          [0, m.crotch + m.leg * 0.74],
        ]).map(([x, y, soft]) => [...m.rig.floor([x, y]), soft]),
        cloth(o, 'red'),
      ),
    },
  ],
  blanket: (m, o) => {
    // up to the chest; goes with `pillow`
    const c = cloth(o, 'sky');
    const w = m.hip + 38;
    const feet = footOf(m);
    const y = m.rows.chest.y + 18;
    const hem = [
      [w, feet + 22, 0.5],
      [w * 0.4, feet + 34],
      [0, feet + 26],
    ];
    return [
      {
        bone: 'body',
        z: 80,
        svg:
          mirrored([[0, y + 4], [w - 4, y, 0.4], [w + 4, m.crotch], ...hem], c) +
          pair(s =>
            line(
              flip(
                [
                  [m.hip * 0.3, m.crotch + 40],
                  [m.hip * 0.26, feet - 20],
                ],
                s,
              ),
              dark(c, 0.12),
              8,
            ),
          ) +
          mirrored(
            [
              [0, y + 4],
              [w - 4, y, 0.4],
              [w, y + 26, 0.4],
              [0, y + 32],
            ],
            light(c, 0.55),
          ),
      },
    ];
  },
  pillow: (_, o) => {
    const c = cloth(o, 'white');
    return [
      {
        bone: 'head',
        z: 1,
        svg: mirrored('0,-74 104,-66,0.7 110,10 102,76,0.7 0,80', c) + mirrored('0,66 92,60 0,76', dark(c, 0.1)),
      },
    ];
  },
  swaddle: (m, o) => {
    // a baby's wrap, or a mummy's
    const c = cloth(o, 'cream');
    const fold = dark(c, 0.14);
    const { chest, waist } = m.rows;
    const feet = footOf(m);
    return [
      { bone: 'head', z: 3, svg: oval(0, -2, 76, 86, dark(c, 0.1)) },
      {
        bone: 'body',
        z: 89,
        svg:
          mirrored(
            [
              [0, m.top],
              [m.neck + 12, m.top - 10],
              [m.shoulder + 12, m.top + 18],
              [m.hip + 14, waist.y],
              [m.hip + 6, m.crotch + 12],
              [m.hip * 0.6, feet + 14],
              [0, feet + 24],
            ],
            c,
          ) +
          line(
            [
              [m.neck + 14, m.top - 6],
              [0, chest.y + 12],
              [-m.hip - 8, waist.y + 4],
            ],
            fold,
            5,
          ) +
          line(
            [
              [m.hip + 9, waist.y + 12],
              [0, m.crotch],
              [-m.hip * 0.8, m.crotch + 14],
            ],
            fold,
            5,
          ),
      },
    ];
  },
  rope: m => {
    const width = m.side ? m.chest + 6 : m.shoulder + m.arm + 8;
    const band = (y: number) =>
      line(
        [
          [-width, y],
          [0, y + 7],
          [width, y],
        ],
        '#c9955a',
        9,
      ) +
      line(
        [
          [-width, y + 3],
          [0, y + 10],
          [width, y + 3],
        ],
        '#a87440',
        2.5,
      );
    const { chest, waist } = m.rows;
    return [{ bone: 'body', z: 68, svg: [chest.y, (chest.y + waist.y) / 2, waist.y].map(band).join('') }];
  },
  longVeil: () => [
    { bone: 'head', z: 8, svg: mirrored('0,-80 58,-60 84,20 104,250,0.4 0,268', '#ffffff', 'opacity=".8"') },
  ],
  chains: m =>
    limbs(
      'hand',
      66,
      repeat(
        3,
        i =>
          `<ellipse cx="${m.armAxis[2][0]}" cy="${
            m.armAxis[2][1] + i * 15
          }" rx="6" ry="9" fill="none" stroke="#8d8fa3" stroke-width="4.5"/>`,
      ),
    ),
  hurtArm: m =>
    [
      ...around(m, 'arm', 63, [0.4, 0.8], [3], '#fbf7ef'),
      ...limbs('foreArm', 63, dot(m.armAxis[1][0] + 4, m.armAxis[1][1] + 14, 6, '#ef5b5b')),
    ].filter(part => part.bone.endsWith('R')),
  /** Pushed up to the elbows, where they have a patch. */
  rolledSleeves: m => [
    ...bared(m),
    ...limbs(
      'arm',
      63.4,
      rect(m.armAxis[1][0] - 13, m.armAxis[1][1] - 34, 26, 24, '#ffd23d', 4) +
        line(
          `${m.armAxis[1][0] - 8},${m.armAxis[1][1] - 22} ${m.armAxis[1][0] + 8},${m.armAxis[1][1] - 22}`,
          '#c9601c',
          3,
        ),
    ),
  ],
  /** Under sleeves that are pushed up. */
  armWatches: m => [
    ...bared(m),
    ...[0.64, 0.77, 0.9].flatMap((at, i) => {
      const [[, elbow], [x, wrist]] = [m.armAxis[1], m.armAxis[2]];
      const y = elbow + (wrist - elbow) * (at - 0.5) * 2;
      return [
        ...around(m, 'arm', 63.4, [at - 0.03, at + 0.03], [7], ['#ffc928', '#6b4a3a', '#ffc928'][i] as Hex),
        ...limbs(
          'foreArm',
          63.5,
          dot(x, y, 11, '#ffc928') +
            dot(x, y, 8, '#ffffff') +
            line(`${x},${y - 5} ${x},${y} ${x + 4},${y}`, '#3b2a45', 2),
        ),
      ];
    }),
  ],
  /** In place of one that is gone. */
  steelArm: m =>
    [
      ...around(m, 'arm', 63, [0.3, 1], [2], STEEL),
      ...limbs('foreArm', 63.5, dot(m.armAxis[1][0], m.armAxis[1][1], m.arm * 0.6, dark(STEEL, 0.3))),
      ...limbs('hand', 66, dot(m.armAxis[2][0], m.armAxis[2][1] + m.arm * 0.9, m.arm * 1.15, STEEL)),
    ].filter(part => part.bone.endsWith('R')),
  steelLeg: m =>
    [
      ...around(m, 'leg', 63, [0.5, 1], [2], STEEL),
      ...limbs('shin', 63.5, dot(m.legAxis[1][0], m.legAxis[1][1] + 10, m.thigh * 0.5, dark(STEEL, 0.3))),
    ].filter(part => part.bone.endsWith('L')),
  tattoo: (m, o) => {
    const [x, y] = m.armAxis[1];
    const ink = cloth(o, 'navy');
    return limbs(
      'foreArm',
      63,
      heart(x + 3, y + 18, 10, ink) + line(`${x - 8},${y + 36} ${x + 2},${y + 32} ${x + 13},${y + 38}`, ink, 4),
    );
  },
  eyeMask: onFace(
    74,
    o =>
      shape('-50,-6 -25,-16 0,-8 25,-16 50,-6 46,22 24,26 0,14 -24,26 -46,22', cloth(o, 'purple')) +
      pair(s => line(flip('48,0 60,-4', s), cloth(o, 'purple'), 5) + line(flip('14,4 24,10 34,4', s), '#fff', 3.5)),
  ),
  thiefMask: onFace(71, o =>
    shape('-58,-10 -28,-20 0,-12 28,-20 58,-10 56,22 26,30 0,16 -26,30 -56,22', cloth(o, 'black')),
  ),
  headphones: aroundHead(
    79,
    o => line('-62,4 -60,-46 0,-84 60,-46 62,4', '#3b3145', 8) + pair(s => oval(s * 62, 8, 13, 19, cloth(o, 'red'))),
  ),
  /** On the forehead. */
  talisman: onFace(80, () => moved(0, 11, charm(), 0.64)),
  /** Covers the face of a bride of old times, and whatever she has pinned up. */
  redVeil: onFace(
    81,
    o =>
      mirrored(`${VEILED[o.over ?? 'hair']} 88,64,0.3 0,78`, cloth(o, 'red')) +
      mirrored('0,66 87,52,0 88,64,0.3 0,78', '#fcb62e'),
  ),
  fangs: onFace(75, () => pair(s => shape(flip('6,38,0 14,37,0 11,48,0.2', s), '#fff'))),
  /** The ears, the nose and the tongue of a good dog, for whoever has to play one. */
  dogFace: (m, o) => {
    const c = cloth(o, 'brown');
    const ears = pair(
      s =>
        shape(flip('34,-74 62,-72 84,-36 82,10 66,20 54,-8 48,-46', s), c) +
        shape(flip('58,-52 72,-30 72,4 66,8 60,-16', s), dark(c, 0.25)),
    );
    const nose = mirrored('0,14 12,14 17,21 8,30 0,32', '#3b3145') + oval(-5, 19, 4, 2.5, '#ffffff');
    const tongue = shape('6,42,0 22,40,0.3 23,58 14,66 6,58', '#ff7d92');
    return [
      { bone: 'head', z: 79, svg: ears },
      { bone: 'head', z: 75, svg: m.back ? '' : tongue + nose },
    ];
  },
  /** A snake's. */
  forkedTongue: onFace(76, () => line('0,44 0,66', '#e8365d', 6) + pair(s => line(flip('0,64 9,76', s), '#e8365d', 5))),
  longNails: (m, o) => {
    const [x, y] = m.armAxis[2];
    const nail = (i: number) =>
      `${x + i * 8 - 3},${y + 20} ${x + i * 8 + 4},${y + 20} ${x + i * 10},${y + 62 - i * i * 5},0`;
    const nails = [-1, 0, 1, 2].map(i => shape(nail(i), cloth(o, 'plum'))).join('');
    return ['handL', 'handR'].map(bone => ({ bone, z: 59, svg: nails }));
  },
  kissMark: onFace(73, () => shape('-46,24 -40,19 -36,22 -32,18 -26,24 -36,32', '#e8365d')),
  /** An ape's arms, for whoever has none of his own. */
  furryArms: (m, o) => {
    const c = cloth(o, '#e2772e');
    const [[x, y], [, elbow], [, wrist]] = m.armAxis;
    const tufts = repeat(5, i =>
      line(
        [
          [x + m.arm * 0.5, y + ((wrist - y) * (i + 0.7)) / 5],
          [x + m.arm * 1.5, y + ((wrist - y) * (i + 1)) / 5 + 4],
        ],
        dark(c, 0.12),
        6,
      ),
    );
    return [
      ...around(m, 'arm', 61, [0.12, 0.98], [3, 6], c),
      ...limbs('arm', 60.5, tufts),
      ...limbs('foreArm', 61.5, oval(x, (elbow + wrist) / 2, 3, 12, dark(c, 0.14))),
      ...limbs('hand', 66, dot(m.armAxis[2][0], wrist + m.arm * 0.9, m.arm * 1.15, '#5d5360')),
    ];
  },
  /** Hair that a cat leaves on people who hold it. */
  catHair: (m, o) => {
    const c = hairy(o, '#f08a2c' as never);
    const { shoulder, hip } = m.rows;
    const tuft = (x: number, y: number, way: number) =>
      [-7, 0, 7]
        .map(bend =>
          line(
            [
              [x + bend, y],
              [x + bend + way * 5, y - 8],
              [x + bend + way * 15, y - 11],
            ],
            c,
            3.2,
          ),
        )
        .join('');
    const spots = repeat(11, i => {
      const share = i / 10;
      const x = ((i * 37) % 21) / 21 - 0.5;
      return tuft(x * (shoulder.w + 6) * 1.5, shoulder.y + 18 + (hip.y - shoulder.y + 90) * share, i % 2 ? 1 : -1);
    });
    return [{ bone: 'body', z: 63, svg: spots }];
  },
  /** Striped, up to the knee, over trousers as well. */
  longSocks: (m, o) => {
    const c = cloth(o, 'purple');
    return [
      ...around(m, 'leg', 63, [0.54, 1], [5, 7], c),
      ...[0.54, 0.68, 0.82].flatMap(at => around(m, 'leg', 63.5, [at, at + 0.06], [5.5, 6], light(c, 0.45))),
      ...limbs('foot', 21, shape(foot(m, 1), c)), // shoes come over it
    ];
  },
  /** So thin that hair comes through. */
  stockings: (m, o) => around(m, 'leg', BARE_LEG - 0.1, [0.1, 1], [1.5], cloth(o, 'brown')),
  /** Thick enough to hide hair and stains. */
  tights: (m, o) => around(m, 'leg', BARE_LEG + 0.1, [0.1, 1], [1.5], cloth(o, 'black')),
  /** They have slipped down and lie round the feet. */
  fallenTrousers: (m, o) => {
    const c = cloth(o, 'blue');
    const [, , [x, y]] = m.legAxis;
    const w = x + 34;
    const svg =
      oval(0, y + 6, w + 8, 18, dark(c, 0.2)) +
      pair(
        s =>
          oval(s * x, y - 2, 33, 19, c) +
          line(
            flip(
              [
                [x - 20, y + 3],
                [x, y + 9],
                [x + 22, y + 2],
              ],
              s,
            ),
            dark(c, 0.2),
            3,
          ),
      ) +
      line(
        [
          [-w, y - 16],
          [0, y - 2],
          [w, y - 16],
        ],
        light(c, 0.3),
        9,
      );
    return [{ bone: 'root', z: 90, svg }];
  },
  legHair: (m, o) => {
    const [, [x, knee], [, ankle]] = m.legAxis;
    const c = hairy(o, 'black');
    return [
      ...limbs('shin', BARE_LEG, bristles(x, knee + 14, ankle - 20, c)),
      ...limbs('shin', TROUSERS, peeping(x, ankle - 6, c)),
    ];
  },
  /** Soft by now, and curled. */
  legCurls: (m, o) => {
    const [, [x, knee], [, ankle]] = m.legAxis;
    return limbs('shin', BARE_LEG, curls(x, knee + 14, ankle - 20, hairy(o, 'black')));
  },
  armHair: (m, o) => {
    const [[x, y], [, elbow], [, wrist]] = m.armAxis;
    const c = hairy(o, 'black');
    return [
      ...limbs('arm', BARE_ARM, bristles(x, y + 22, elbow - 6, c)),
      ...limbs('foreArm', BARE_ARM, bristles(x, elbow + 4, wrist, c)),
      ...limbs('foreArm', CUFF, peeping(x, wrist, c)),
    ];
  },
  /** A long ribbon that floats round whoever is not of this world. */
  streamer: (m, o) => {
    const c = cloth(o, 'pink');
    const [x, y] = [m.shoulder + m.arm, m.rows.waist.y];
    const arch: Points = [
      [-x - 66, y + 118],
      [-x - 26, y + 66],
      [-x - 6, y + 6],
      [-x - 62, m.top - 40],
      [-x - 30, m.top - 170],
      [0, m.top - 216],
      [x + 30, m.top - 170],
      [x + 62, m.top - 40],
      [x + 6, y + 6],
      [x + 26, y + 66],
      [x + 66, y + 118],
    ];
    return [{ bone: 'body', z: 2, svg: line(arch, dark(c, 0.16), 22) + line(arch, c, 14) }];
  },
  /** A child on its way, under a dress of that colour. */
  babyBump: (m, o) => {
    const c = cloth(o, 'pink');
    const [y, w, h] = [m.rows.waist.y + 12, m.waist + 10, m.torso * 0.5];
    return [{ bone: 'body', z: 54, svg: oval(0, y + 5, w, h, dark(c, 0.14)) + oval(0, y, w - 2, h - 3, c) }];
  },
  /** The fat of a whole winter. */
  roundBelly: (m, o) => {
    const c = cloth(o, 'cream');
    const y = m.rows.waist.y + 8;
    const [w, h] = [m.waist + 12, m.torso * 0.58];
    return [
      {
        bone: 'body',
        z: 57, // over clothes, beneath sleeves
        svg: oval(0, y + 5, w, h, dark(c, 0.16)) + oval(0, y, w - 3, h - 4, c) + dot(0, y + 10, 4, dark(c, 0.3)),
      },
    ];
  },
  /** A turtle's, on the back. */
  shell: (m, o) => {
    const c = cloth(o, '#8f6a3a');
    const [y, w] = [(m.top + m.crotch) / 2 - 6, m.shoulder + 44];
    const h = m.torso * 0.5 + 42;
    return [
      {
        bone: 'body',
        z: 4,
        svg:
          oval(0, y, w, h, dark(c, 0.25)) +
          oval(0, y, w - 12, h - 12, c) +
          pair(s =>
            line(
              flip(
                [
                  [w * 0.5, y - h * 0.62],
                  [w * 0.72, y - h * 0.3],
                  [w * 0.72, y + h * 0.3],
                  [w * 0.5, y + h * 0.62],
                ],
                s,
              ),
              dark(c, 0.3),
              6,
            ),
          ) +
          pair(s =>
            line(
              flip(
                [
                  [w * 0.72, y],
                  [w * 0.94, y],
                ],
                s,
              ),
              dark(c, 0.3),
              6,
            ),
          ),
      },
    ];
  },
  wings: (m, o) => [
    {
      bone: 'body',
      z: 4,
      svg: pair(s =>
        shape(
          flip(
            [
              [10, m.top + 30],
              [60, m.top - 40],
              [130, m.top - 50],
              [126, m.top],
              [108, m.top + 44, 0.3],
              [84, m.rows.waist.y, 0.3],
              [40, m.rows.waist.y + 10],
              [10, m.rows.waist.y],
            ],
            s,
          ),
          cloth(o, 'white'),
        ),
      ),
    },
  ],
} satisfies Record<string, Look>;

export type LookName = keyof typeof LOOKS | HatName;

const isHat = (name: LookName): name is HatName => !(name in LOOKS);
/** Things that lie on a face and not round the whole head aren't seen from behind. */
const ROUND_HEAD = 77;
export function look(m: Figure, name: LookName, options: LookOptions = {}): Piece[] {
  const draw = isHat(name) ? aroundHead(79, HATS[name.slice(0, -3) as keyof typeof HATS]) : LOOKS[name];
  return draw(m, options).filter(({ bone, z }) => !m.back || bone !== 'head' || z >= ROUND_HEAD || z < 20);
}
