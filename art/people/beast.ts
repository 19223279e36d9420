// Parts that animals are put together from.
import {
  dark,
  dot,
  flip,
  group,
  type Hex,
  line,
  mirrored,
  oval,
  pair,
  rect,
  repeat,
  type Svg,
  shape,
  tube,
} from '../draw.ts';
import { antler } from '../things/customs.ts';
import { type Build, GROUND, type Measures, onHead, type Piece } from './body.ts';

export const CREAM = '#fff3dc';

export interface Coat {
  /** The main colour. */
  readonly fur: Hex;
  readonly belly: Hex;
  readonly torso?: Hex;
  readonly limbs?: Hex;
  readonly lid?: Hex;
  readonly head?: keyof typeof HEADS;
  readonly ears?: keyof typeof EARS;
  readonly earFur?: Hex;
  /** Inside of the ears. */
  readonly ear?: Hex;
  readonly muzzle?: keyof typeof MUZZLES;
  readonly nose: Hex;
  readonly noseShape?: keyof typeof NOSES;
  readonly tail?: keyof typeof TAILS;
  readonly tailColour?: Hex;
  readonly tip?: Hex;
  readonly wing?: Hex;
  readonly build?: Build;
  /** Bodies without arms and legs like ours. */
  readonly plan?: keyof typeof BODIES;
  readonly patches?: Hex;
  readonly stripes?: Hex;
  /** Carried on the back. */
  readonly shell?: Hex;
  /** Painted on the head, put on top of it, and behind it. */
  readonly marks?: (a: Coat) => Svg;
  readonly over?: (a: Coat) => Svg;
  readonly crest?: (a: Coat) => Svg;
}
type Draw = (c: Hex) => Svg;
type TwoTone = (c: Hex, other: Hex) => Svg;

// ---- heads, in head space: face centre 0,0, eyes at ±25,6, mouth at 0,38 -------------------------
/** Right halves. */
const HEADS = {
  round: '0,-62 44,-50 66,-8 60,28 34,54 0,62',
  wide: '0,-54 46,-48 72,-8 74,24 46,54 0,62',
  cheeky: '0,-60 42,-50 58,-12 82,24,0.2 50,44 24,58 0,64',
  long: '0,-64 36,-54 50,-12 40,26 42,52 28,70 0,74',
};
const EARS = {
  pointed: (c, inner) =>
    pair(
      s => shape(flip('12,-48,0 50,-106,0.15 64,-14,0', s), c) + shape(flip('26,-52,0 49,-88,0.15 56,-30,0', s), inner),
    ),
  small: (c, inner) =>
    pair(
      s => shape(flip('14,-54,0 26,-96,0.3 46,-46,0', s), c) + shape(flip('22,-58,0 27,-82,0.3 38,-52,0', s), inner),
    ),
  flap: (c, inner) =>
    pair(
      s =>
        shape(flip('14,-50,0.3 38,-86,0.4 80,-74,0.2 72,-22,0.2 50,-26', s), c) +
        shape(flip('36,-56,0.3 74,-68,0.2 70,-26,0.2 52,-30', s), inner),
    ),
  round: (c, inner) => pair(s => dot(s * 48, -52, 24, c) + dot(s * 48, -50, 13, inner)),
  big: (c, inner) => pair(s => dot(s * 58, -54, 38, c) + dot(s * 58, -52, 25, inner)),
  side: (c, inner) => pair(s => dot(s * 66, 0, 22, c) + dot(s * 66, 0, 13, inner)),
  long: (c, inner) =>
    pair(
      s =>
        shape(flip('12,-48 14,-118 34,-150 50,-116 42,-44', s), c) +
        shape(flip('22,-56 24,-112 34,-132 41,-110 34,-54', s), inner),
    ),
  cow: (c, inner) =>
    pair(
      s =>
        shape(flip('48,-36 84,-46 98,-28 76,-12 50,-16', s), c) +
        shape(flip('58,-32 82,-38 86,-26 70,-20', s), inner) +
        shape(flip('24,-52 30,-84 48,-96,0 50,-70 44,-44', s), CREAM),
    ),
  dragon: (_, inner) =>
    pair(
      s =>
        shape(flip('54,-10,0 92,-34,0.2 84,-8,0 96,14,0.2 56,24,0', s), inner) +
        group(`translate(${s * 24} -52) scale(${s * 0.9} 0.9)`, antler('#ffc83d')),
    ),
  none: () => '',
} satisfies Record<string, TwoTone>;
/** Ears that hang over the head. */
export const folded: Draw = c => pair(s => shape(flip('26,-54,0.4 56,-58 82,-24 82,22 64,32 54,-8 44,-34', s), c));
const MUZZLES = {
  small: c => oval(0, 36, 31, 22, c),
  none: () => '',
  long: c => oval(0, 46, 41, 31, c),
  full: c => mirrored('0,-2 20,12 54,10 56,34 32,54 0,60', c),
  mask: c => mirrored('0,-34 22,-44 46,-28 50,6 44,40 0,58', c),
} satisfies Record<string, Draw>;
const NOSES = {
  none: () => '',
  button: c => shape('-11,17 0,14 11,17 6,25 0,28 -6,25', c) + dot(-3, 18, 2.4, '#ffffff'),
  snout: c => oval(0, 22, 21, 14, c) + pair(s => oval(s * 7, 22, 3.6, 5.5, dark(c, 0.45))),
  holes: c => pair(s => oval(s * 6, 24, 2.8, 4, dark(c, 0.45))),
  nostrils: c => pair(s => oval(s * 24, 44, 4.5, 6.5, c)),
  beak: c => shape('-20,22,0.2 0,10 20,22,0.2 0,34,0.4', c) + line('-18,23 0,27 18,23', dark(c, 0.3), 3),
  bill: c => shape('-26,26 0,12 26,26 20,36 0,38 -20,36', c) + pair(s => dot(s * 6, 22, 2.4, dark(c, 0.4))),
} satisfies Record<string, Draw>;
export const whiskers: Draw = c => pair(s => line(flip('40,30 72,24', s), c, 3) + line(flip('40,38 72,40', s), c, 3));

// ---- tails, from their root at 0,0 to the right ----------------------------------------------------------------
const TAILS = {
  stub: c => dot(14, -4, 20, c),
  thin: c => line('0,0 34,4 62,-22 58,-62 78,-78', c, 15),
  curl: c => line('0,0 18,-6 30,-20 18,-30 10,-18 26,-8 42,-18', c, 8),
  wag: c => shape('-6,-10 26,-30 50,-72 64,-66 54,-18 20,14', c),
  bushy: (c, tip) =>
    shape('-8,-10 24,-30 52,-104 92,-98 94,-40 56,8 10,16', c) +
    shape('58,-100 84,-112,0.4 95,-84 78,-66,0 70,-80,0 58,-70,0', tip),
  tuft: (c, tip) => line('0,0 40,6 66,-24', c, 9) + dot(70, -30, 14, tip),
  spiky: (c, tip) =>
    shape('-20,-26 36,-6 104,-18,0.1 56,30 -20,34', c) +
    [8, 36, 64]
      .map(x =>
        shape(
          [
            [x - 10, -10, 0],
            [x + 8, -34, 0],
            [x + 14, -8, 0],
          ],
          tip,
        ),
      )
      .join(''),
  feathers: (c, tip) =>
    [-6, -30, -54]
      .map((a, i) => `<g transform="rotate(${a})">${shape('0,-9,0 56,-17 64,0 56,13 0,9,0', i % 2 ? tip : c)}</g>`)
      .join(''),
} satisfies Record<string, TwoTone>;

// ---- bodies without arms and legs like ours -----------------------------------------------------------------------
const wing = (m: Measures, c: Hex, s: number) =>
  shape(
    flip(
      [
        [m.armAxis[0][0] - 12, m.top + 8],
        [m.armAxis[0][0] + 14, m.top + 14],
        [m.hand[0]! + 14, m.top + 66],
        [m.hand[0]! + 2, m.hand[1]! + 6, 0.3],
        [m.armAxis[0][0], m.top + 64],
      ],
      s,
    ),
    c,
  ) +
  line(
    flip(
      [
        [m.hand[0]! - 14, m.top + 52],
        [m.hand[0]! - 2, m.hand[1]! - 8],
      ],
      s,
    ),
    dark(c, 0.2),
    4,
  );
const BODIES = {
  bird: (m, a) => [
    {
      bone: 'body',
      z: 30,
      svg:
        mirrored(
          [
            [0, m.top - 12],
            [m.chest + 2, m.top + 16],
            [m.hip + 22, m.crotch - 26],
            [m.hip, m.crotch + 30],
            [0, m.crotch + 44],
          ],
          a.fur,
        ) +
        mirrored(
          [
            [0, m.top + 20],
            [m.chest - 10, m.top + 36],
            [m.hip + 2, m.crotch - 12],
            [0, m.crotch + 34],
          ],
          a.belly,
        ),
    },
    ...([-1, 1] as const).flatMap(s => [
      { bone: s < 0 ? 'armL' : 'armR', z: 76, svg: wing(m, a.wing ?? dark(a.fur, 0.14), s) },
      {
        bone: s < 0 ? 'legL' : 'legR',
        z: 20,
        svg:
          line(
            [
              [s * 20, m.crotch + 20],
              [s * 20, GROUND - 10],
            ],
            a.nose,
            9,
          ) +
          [-16, 0, 16]
            .map(x =>
              line(
                [
                  [s * 20, GROUND - 10],
                  [s * 20 + x, GROUND - 3],
                ],
                a.nose,
                8,
              ),
            )
            .join(''),
      },
    ]),
  ],
  snake: (m, a) => {
    const y = m.chin;
    const coil = (cy: number, rx: number, c: Hex) =>
      oval(0, cy, rx, 30, c) +
      repeat(7, i => oval((i - 3) * rx * 0.27, cy + 16 - Math.abs(i - 3) * 2.2, 9, 7, dark(a.fur, 0.25)));
    return [
      {
        bone: 'body',
        z: 30,
        svg:
          coil(GROUND - 30, 128, a.fur) +
          coil(GROUND - 70, 98, dark(a.fur, 0.1)) +
          shape(
            [
              [-30, y - 20, 0],
              [30, y - 20, 0],
              [36, y + 60],
              [58, GROUND - 96],
              [0, GROUND - 78],
              [-58, GROUND - 96],
              [-36, y + 60],
            ],
            a.fur,
          ) +
          shape(
            [
              [-16, y - 20, 0],
              [16, y - 20, 0],
              [20, y + 60],
              [26, GROUND - 92],
              [0, GROUND - 84],
              [-26, GROUND - 92],
              [-20, y + 60],
            ],
            a.belly,
          ) +
          repeat(5, i =>
            line(
              [
                [-16 - i, y + 18 + i * 20],
                [0, y + 22 + i * 20],
                [16 + i, y + 18 + i * 20],
              ],
              dark(a.belly, 0.2),
              4,
            ),
          ),
      },
    ];
  },
  fish: (m, a) => {
    const y = m.headAt.y;
    return [
      {
        bone: 'body',
        z: 30,
        svg:
          shape(
            [
              [-46, y - 38],
              [-34, y - 90, 0.4],
              [20, y - 82],
              [44, y - 44],
            ],
            dark(a.fur, 0.18),
          ) +
          shape(
            [
              [-10, y + 50],
              [-30, y + 84, 0.4],
              [14, y + 78],
              [24, y + 50],
            ],
            dark(a.fur, 0.18),
          ),
      },
      {
        bone: 'tail',
        z: 4,
        svg: shape(
          [
            [-60, y - 20],
            [-112, y - 62, 0.4],
            [-104, y],
            [-112, y + 62, 0.4],
            [-60, y + 20],
          ],
          dark(a.fur, 0.18),
        ),
      },
    ];
  },
} satisfies Record<string, (m: Measures, a: Coat) => Piece[]>;

// ---- the whole animal ---------------------------------------------------------------------------
export const headOf = (m: Measures, a: Coat) =>
  onHead(
    m,
    a.crest?.(a) ?? '',
    EARS[a.ears ?? 'none'](a.earFur ?? a.fur, a.ear ?? a.belly),
    mirrored(HEADS[a.head ?? 'round'], a.fur),
    MUZZLES[a.muzzle ?? 'none'](a.belly),
    a.marks?.(a) ?? '',
    a.over?.(a) ?? '',
  );
export const noseOf = (m: Measures, a: Coat) => onHead(m, NOSES[a.noseShape ?? 'button'](a.nose));
export const limbsOf = (a: Coat) => a.limbs ?? dark(a.fur, 0.08);
const tailOf = (a: Coat, z: number, place: string): Piece[] =>
  a.tail
    ? [{ bone: 'tail', z, svg: group(place, TAILS[a.tail](a.tailColour ?? dark(a.fur, 0.12), a.tip ?? a.belly)) }]
    : [];

/** From the front only its rim is seen, with the seams of its plates. */
const shellOf = (m: Measures, c: Hex): Svg => {
  const [y, rx, ry] = [m.rows.waist.y + 4, m.waist + 46, m.torso * 0.74];
  const seams = [-0.55, 0, 0.55].map(turn => {
    const at = (share: number) => [Math.cos(turn) * rx * share, y + Math.sin(turn) * ry * share] as const;
    const [[x1, y1], [x2, y2]] = [at(0.6), at(1)];
    return pair(s => line(flip(`${x1},${y1} ${x2},${y2}`, s), dark(c, 0.3), 6));
  });
  return oval(0, y, rx + 8, ry + 8, dark(c, 0.3)) + oval(0, y, rx, ry, c) + seams.join('');
};

/** Standing up: a person's arms and legs, so that clothes and held things fit. */
const upright = (m: Measures, a: Coat): Piece[] => [
  {
    bone: 'body',
    z: 30,
    svg:
      (a.shell ? shellOf(m, a.shell) : '') +
      mirrored(
        [
          [0, m.top - 8],
          [m.neck + 10, m.top - 6],
          [m.chest + 3, m.rows.chest.y],
          [Math.max(m.waist, m.hip) + 7, m.rows.hip.y - 4],
          [m.hip + 2, m.crotch + 16, 0.7],
          [0, m.crotch + 20],
        ],
        a.torso ?? a.fur,
      ) +
      (a.patches
        ? shape(
            [
              [m.chest * 0.2, m.top + 4],
              [m.chest + 2, m.top + 20],
              [m.waist + 8, m.rows.waist.y],
              [m.waist * 0.5, m.rows.waist.y + 6],
            ],
            a.patches,
          )
        : '') +
      oval(0, m.rows.waist.y + 8, m.waist * 0.7, m.torso * 0.36, a.belly),
  },
  ...tailOf(a, 6, `translate(${m.hip - 4} ${m.crotch - 18})`),
];

// On four legs, looking at us over its shoulder: the head is the same, only further to the right.
export const FEET = [
  ['legL', -76, 18],
  ['armL', 34, 18],
  ['legR', -44, 28],
  ['armR', 66, 28],
] as const;
export const HIP = 490;
export const TAIL = { x: -98, y: 438 };
export const fourLegs = (a: Coat): Piece[] => [
  ...FEET.map(([bone, x, z]) => ({
    bone,
    z,
    svg:
      shape(
        tube(
          [
            [x, HIP - 20, 21],
            [x, HIP + 30, 16],
            [x + 3, GROUND - 10, 16],
          ],
          { start: 1, end: 0.3 },
        ),
        z < 20 ? dark(limbsOf(a), 0.24) : limbsOf(a),
      ) + rect(x - 14, GROUND - 15, 36, 15, dark(limbsOf(a), z < 20 ? 0.42 : 0.28), 7),
  })),
  {
    bone: 'body',
    z: 30,
    svg:
      shape('-108,450 -60,408 20,412 84,400 106,450 84,506 0,516 -84,508', a.torso ?? a.fur) +
      shape('-52,500 0,490 64,496 60,510 0,516 -56,512', a.belly) +
      (a.patches
        ? shape('-70,412 -20,408 -14,450 -56,466 -90,440', a.patches) + oval(36, 440, 20, 17, a.patches)
        : '') +
      (a.stripes
        ? [-66, -34, -2, 30]
            .map(x =>
              shape(
                [
                  [x - 8, 409, 0],
                  [x + 8, 409, 0],
                  [x - 2, 458, 0],
                ],
                a.stripes ?? a.fur,
              ),
            )
            .join('')
        : ''),
  },
  ...tailOf(a, 10, `translate(${TAIL.x} ${TAIL.y}) scale(-1 1)`),
];

/** The body below the head, seen from the front. */
export const bodyOf = (m: Measures, a: Coat): Piece[] => (a.plan ? BODIES[a.plan](m, a) : upright(m, a));
