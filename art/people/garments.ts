// Garments: parametric pieces cut to a body's measures.
// Draw order (z): shoes 22, trousers 33, skirt 40, top 44, dress 48, coat 52, sleeves 61/62.
import {
  dark,
  dot,
  flip,
  group,
  type Hex,
  line,
  mirrored,
  oval,
  type Points,
  pair,
  points,
  rect,
  repeat,
  type Svg,
  shape,
  star,
  stretch,
} from '../draw.ts';
import { type Figure, GROUND, type Measures, type Piece } from './body.ts';
import { around, type Cloth, drape, limbs, type Row, trunk } from './cut.ts';
import type { XY } from './matrix.ts';

export const CLOTH = {
  white: '#f7f5fb',
  cream: '#fff0d2',
  red: '#f23d55',
  wine: '#b3173f',
  pink: '#ff86b0',
  orange: '#ff8a3c',
  yellow: '#ffc83d',
  green: '#3fbf7f',
  teal: '#24b3b3',
  sky: '#5fb8ff',
  blue: '#3f78e0',
  navy: '#34457f',
  purple: '#8b62bf',
  plum: '#533566',
  brown: '#9a6242',
  grey: '#9c97a6',
  black: '#3b3145',
  gold: '#fcb62e',
  denim: '#4c7fc0',
};
/** A colour by its name, or any #hex. */
export type Colour = keyof typeof CLOTH | `#${string}`;
export const colour = (name: Colour = 'sky'): Hex => CLOTH[name as keyof typeof CLOTH] ?? name;

/** How a garment may be cut and coloured; each one takes what it can use. */
export interface Cut {
  readonly color?: Colour;
  readonly skirtColor?: Colour;
  readonly trim?: Colour;
  readonly inner?: Colour;
  readonly lapel?: Colour;
  readonly collar?: Colour;
  readonly tie?: Colour;
  readonly buttons?: Colour;
  readonly badge?: Colour;
  readonly patch?: Colour;
  readonly sash?: Colour | false;
  readonly print?: keyof typeof PRINTS;
  readonly printColor?: Colour;
  readonly neck?: keyof typeof NECKS;
  readonly sleeve?: 'none' | 'puff' | keyof typeof SLEEVES;
  readonly hem?: keyof typeof HEMS;
  /** Where a top ends, and how many px below. */
  readonly to?: Row;
  readonly drop?: number;
  /** Share of the way to the ground. */
  readonly length?: number;
  /** How much wider it gets, in px. */
  readonly flare?: number;
  readonly folds?: number;
  /** How far it keeps off the skin, in px. */
  readonly ease?: number;
  /** 0 follows the waist, 1 hangs straight down. */
  readonly loose?: number;
  /** Half the opening at the front, in px. */
  readonly gap?: number;
}

// ---- details that many garments share ------------------------------------------------------------
const NECKS = {
  high: (m: Measures): Points => [
    [0, m.top - 5],
    [m.neck + 5, m.top - 3, 0],
  ],
  round: (m: Measures): Points => [
    [0, m.top + 15],
    [m.neck + 5, m.top - 2, 0],
  ],
  v: (m: Measures): Points => [
    [0, m.top + 38, 0],
    [m.neck + 4, m.top - 2, 0],
  ],
  strap: (m: Measures): Points => [
    [0, m.rows.chest.y - 10],
    [m.neck + 10, m.top + 16, 0.3],
    [m.neck + 12, m.top - 2, 0],
    [m.neck + 20, m.top - 1, 0],
  ],
  bare: (m: Measures): Points => [
    [0, m.rows.chest.y - 6, 0.4],
    [m.chest * 0.5, m.rows.chest.y - 17],
    [m.chest + 3, m.rows.chest.y - 8, 0],
  ],
};
// Right half of a hem, from the outside to the middle: [share of the width, px below].
const HEMS = {
  plain: points('1,0,0.2 0.5,5 0,6'),
  wavy: points('1,0,0.2 0.84,9 0.66,2,0 0.45,12 0.22,4,0 0,13'),
  torn: points('1,0,0 0.82,12,0 0.66,-6,0 0.45,14,0 0.25,0,0 0.1,16,0 0,2,0'),
};

/** Where marks go on cloth, so that they never leave the garment. */
interface PrintRow {
  readonly y: number;
  readonly w: number;
  /** A point of the row, x px from its middle; none where there is no room for a mark. */
  at(x: number, more?: number): XY | undefined;
  readonly odd: boolean;
}
const stripes = (rows: readonly PrintRow[], c: Hex): Svg =>
  rows
    .map(({ w, at }) => [at(3 - w), at(0, 3), at(w - 3)].filter(point => !!point))
    .map(stripe => (stripe.length === 3 ? line(stripe, c, 5, 'stroke-linecap="butt"') : ''))
    .join('');
const PRINTS = {
  stripes,
  checks: (rows, c) =>
    stripes(rows, c) +
    [-60, -36, -12, 12, 36, 60]
      .map(x => rows.map(({ w, at }) => (Math.abs(x) < w - 6 ? at(x) : undefined)).filter(point => !!point))
      .map(bar => (bar.length > 1 ? line(bar, c, 3) : ''))
      .join(''),
  dots: (rows, c) => spread(rows, (x, y) => dot(x, y, 4, c)),
  flowers: (rows, c) => spread(rows, (x, y) => star(x, y, 7, c, 5, 0.65) + dot(x, y, 2, '#fff')),
  stars: (rows, c) => spread(rows, (x, y) => star(x, y, 6, c)),
} satisfies Record<string, (rows: readonly PrintRow[], c: Hex) => Svg>;
const spread = (rows: readonly PrintRow[], draw: (x: number, y: number) => Svg) =>
  rows
    .map(({ w, at, odd }) => {
      const step = 25;
      const n = Math.floor((w - 8) / step);
      return repeat(2 * n + 1, k => {
        const x = (k - n) * step + (odd ? step / 2 : 0);
        const point = Math.abs(x) < w - 7 ? at(x) : undefined;
        return point ? draw(...point) : '';
      });
    })
    .join('');
/** Rows every `gap` px between y1 and y2; `width` and `at` tell the cloth's shape. */
const rowsOf = (
  y1: number,
  y2: number,
  gap: number,
  width: (share: number, y: number) => number,
  at: (x: number, y: number) => XY | undefined = (x, y) => [x, y],
): PrintRow[] => {
  const n = Math.max(1, Math.floor((y2 - y1) / gap));
  return Array.from({ length: n }, (_, i) => {
    const y = y1 + ((y2 - y1) * (i + 0.5)) / n;
    return { y, w: width((i + 0.5) / n, y), at: (x, more = 0) => at(x, y + more), odd: i % 2 === 1 };
  });
};
const between = (a: number, b: number) => (f: number) => a + (b - a) * f;
const buttons = (x: number, y1: number, y2: number, n: number, c: Hex) =>
  repeat(n, (_, f) => dot(x, y1 + (y2 - y1) * f, 3, c));
const collar = (m: Measures, c: Hex) =>
  pair(s =>
    shape(
      flip(
        [
          [0, m.top + 16, 0],
          [m.neck * 0.9, m.top - 8, 0],
          [m.neck + 9, m.top + 1, 0],
          [m.neck + 4, m.top + 22, 0],
        ],
        s,
      ),
      c,
    ),
  );
const tie = (m: Measures, c: Hex) =>
  shape(
    [
      [-5, m.top + 14, 0],
      [5, m.top + 14, 0],
      [4, m.top + 23, 0],
      [9, m.rows.waist.y - 4, 0],
      [0, m.rows.waist.y + 8, 0],
      [-9, m.rows.waist.y - 4, 0],
      [-4, m.top + 23, 0],
    ],
    c,
  );
const belt = (m: Measures, c: Hex, y = m.rows.waist.y, h = 12, ease = 4) =>
  mirrored(
    [
      [0, y - h / 2 + 2],
      [m.waist + ease, y - h / 2, 0],
      [m.waist + ease, y + h / 2, 0],
      [0, y + h / 2 + 2],
    ],
    c,
  );

/** Stripes around both limbs. */
type Pair = readonly [number, number];
const rings = (m: Measures, limb: 'arm' | 'leg', z: number, [from, to]: Pair, [grow, flare]: Pair, c: Hex, n = 5) =>
  Array.from({ length: n }, (_, i) => {
    const [a, b] = [(i + 0.25) / n, (i + 0.55) / n];
    const at = (f: number) => from + (to - from) * f;
    const wide = (f: number) => grow + (flare - grow) * f - 0.5;
    return around(m, limb, z, [at(a), at(b)], [wide(a), wide(b)], c);
  }).flat();

// ---- garments: (measures, options) => parts ---------------------------------------------------------
const SLEEVES = {
  cap: [0.2, 4, 4],
  short: [0.42, 4, 6],
  long: [0.97, 4, 5],
  wide: [0.97, 5, 26],
  bell: [0.85, 3, 15],
} as const;
interface SleeveOptions {
  readonly trim?: Hex;
  readonly bands?: Hex;
  readonly z?: number;
  readonly ease?: number;
}
function sleeves(
  m: Measures,
  kind: Cut['sleeve'],
  c: Hex,
  { trim, z = 61, ease = 0, bands }: SleeveOptions = {},
): Piece[] {
  if (!kind || kind === 'none') return [];
  const [x, y] = m.armAxis[0];
  if (kind === 'puff')
    return limbs(
      'arm',
      z,
      oval(x + 3, y + 8, m.arm + 13, m.arm + 15, c) +
        line(
          [
            [x - 2, y - 9],
            [x, y + 12],
          ],
          dark(c, 0.12),
          3,
        ),
    );
  const [to, grow, flare] = SLEEVES[kind];
  const wide: Pair = [grow + ease, flare + ease];
  return [
    // Sets the arm off from the trunk.
    ...(to < 0.3 ? [] : around(m, 'arm', z - 0.1, [0.16, to], wide, dark(c, 0.2), { shadow: 3.5 })),
    ...around(m, 'arm', z, [0, to], wide, c, { start: 0.6 }),
    ...(bands ? rings(m, 'arm', z, [0.12, to], wide, bands) : []),
    ...(trim ? around(m, 'arm', z, [to - 0.08, to], [wide[1] - 1, wide[1] + 0.6], trim) : []),
  ];
}

function bodice(
  m: Measures,
  c: Hex,
  { neck = 'round', loose = 0, ease = 3, to = 'hip', hem = 'plain', drop = 0 }: Cut,
) {
  const { chest, waist } = m.rows;
  const end = m.rows[to];
  const waistW = waist.w + Math.max(0, chest.w - waist.w) * loose + ease;
  const shoulders = neck === 'bare' || neck === 'strap' ? [] : trunk(m, ease - 1, ['shoulder']);
  const [w, y] =
    to === 'waist' ? [waistW, waist.y + drop] : [Math.max(end.w, waistW - ease) + ease + loose * 3, end.y + 6 + drop];
  return mirrored(
    [
      ...NECKS[neck](m),
      ...shoulders,
      [chest.w + ease, chest.y],
      ...(to === 'waist' ? [] : [[waistW, waist.y]]),
      ...HEMS[hem].map(([f, down, soft]) => [w * f, y + down, soft]),
    ],
    c,
  );
}

function top(m: Figure, { color, sleeve = 'short', trim, print, printColor = 'white', ...cut }: Cut): Piece[] {
  const { buttons: b, collar: col, tie: t } = cut;
  const c = colour(color);
  const { chest, waist, hip } = m.rows;
  const { loose = 0, ease = 3 } = cut;
  const narrow = Math.max(waist.w + (chest.w - waist.w) * loose, chest.w * 0.8);
  return [
    {
      bone: 'body',
      z: 44,
      svg:
        bodice(m, c, cut) +
        (print
          ? PRINTS[print](
              rowsOf(chest.y - 12, hip.y + 2, 22, between(chest.w + ease - 3, narrow + ease - 3)),
              colour(printColor),
            )
          : '') +
        (b
          ? line(
              [
                [0, m.top + 18],
                [0, hip.y + 8],
              ],
              dark(c, 0.14),
              2.5,
            ) + buttons(0, m.top + 32, hip.y - 8, 4, colour(b))
          : '') +
        (t ? tie(m, colour(t)) : '') +
        (col ? collar(m, colour(col)) : ''),
    },
    ...sleeves(m, sleeve, c, {
      trim: trim && colour(trim),
      ease: loose * 3,
      bands: print === 'stripes' || print === 'checks' ? colour(printColor) : undefined,
    }),
  ];
}

const hemOf = (m: Figure, length: number) =>
  m.rig.stance.bust ? m.crotch + 12 : m.rows.waist.y + (GROUND - 8 - m.rows.waist.y) * length;
/**
 * A strip down draped cloth, from..to; its edges run from the first share of the width to the second. `hem` replaces its
 * lower edge.
 */
function strip(at: Cloth, [left1, left2]: Pair, [right1, right2]: Pair, [from, to]: Pair, fill: Hex, hem?: Points) {
  const steps = Array.from({ length: 13 }, (_, i) => i / 12);
  const edge = (a: number, b: number) =>
    steps.map(f => [...at(a + (b - a) * f, from + (to - from) * f), f % 1 ? 1 : 0.2]);
  const [left, right] = [edge(left1, left2).reverse(), edge(right1, right2)];
  return shape(hem ? [...right.slice(0, -1), ...hem, ...left.slice(1)] : [...right, ...left], fill);
}

/** Cloth from the waist down. */
function skirtShape(
  m: Figure,
  c: Hex,
  { length = 0.55, flare = 26, hem = 'plain', folds = 4, ease = 3, trim, print, printColor }: Cut,
) {
  const { waist, hip } = m.rows;
  const end = hemOf(m, length);
  const { at, width } = drape(m, end, hip.w + flare, { ease, bulge: flare * 0.22 });
  const bends = m.side && m.pose !== 'stand';
  const half = HEMS[bends ? 'plain' : hem]; // waves would pile up
  const edge = [
    ...half,
    ...half
      .slice(0, -1)
      .reverse()
      .map(([f, ...rest]) => [-f, ...rest]),
  ].map(([f, px, soft]) => [...at(f, 1, px), soft]);
  // Covers what the bends leave open.
  const lining = () =>
    mirrored(
      [
        [0, waist.y],
        [waist.w + ease, waist.y, 0],
        [hip.w + ease, hip.y],
        [hip.w * 0.8, m.crotch + 8],
        [0, m.crotch + 12],
      ],
      c,
    ) +
    line(
      Array.from({ length: 9 }, (_, i) => at(-0.6, i / 8)),
      c,
      m.thigh * 2,
      'stroke-linecap="butt"',
    );
  const fold = (i: number) => {
    // slim shadows that widen towards the hem
    const f = ((i + 1) / (folds + 1)) * 2 - 1;
    return strip(at, [f * 0.8, f * 0.95 - 0.07], [f * 0.8, f * 0.95 + 0.07], [0.2, 1], dark(c, 0.13));
  };
  const mark = (x: number, y: number) => {
    // none where the cloth is bunched or lies on the ground
    const on = (px: number) => at(x / width(y), (y - waist.y) / (end - waist.y), px);
    const [here, below] = [on(0), on(24)];
    const flat = m.rig.above(here) > 8 && Math.hypot(below[0] - here[0], below[1] - here[1]) > 13;
    return flat ? here : undefined;
  };
  return (
    (bends ? lining() : '') +
    strip(at, [-1, -1], [1, 1], [0, 1], c, edge) +
    repeat(folds, fold) +
    (print
      ? PRINTS[print](
          rowsOf(hip.y - 12, end - 8, 30, (_, y) => width(y), mark),
          colour(printColor),
        )
      : '') +
    (trim
      ? shape(
          [
            [...at(1, 1, -12), 0],
            at(0.5, 1, -13),
            at(0, 1, -15),
            at(-0.5, 1, -13),
            [...at(-1, 1, -12), 0],
            ...edge.reverse(),
          ],
          colour(trim),
        )
      : '')
  );
}

const skirt = (m: Figure, { color = 'navy', ...cut }: Cut): Piece[] => [
  {
    bone: 'skirt',
    z: 40,
    svg: skirtShape(m, colour(color), cut) + belt(m, dark(colour(color), 0.25), m.rows.waist.y + 4, 9),
  },
];

function dress(
  m: Figure,
  {
    color = 'pink',
    skirtColor = color,
    neck = 'round',
    sleeve = 'none',
    sash,
    trim,
    print,
    printColor = 'white',
    collar: col,
    length = 0.58,
    flare = 30,
    ...cut
  }: Cut,
): Piece[] {
  const c = colour(color);
  const { waist, chest } = m.rows;
  return [
    {
      bone: 'skirt',
      z: 47,
      svg: skirtShape(m, colour(skirtColor), { length, flare, ...cut, print, printColor, trim }),
    },
    {
      bone: 'body',
      z: 48,
      svg:
        bodice(m, c, { neck, to: 'waist', drop: 3 }) +
        (print
          ? PRINTS[print](rowsOf(chest.y - 2, waist.y - 4, 22, between(chest.w - 2, waist.w)), colour(printColor))
          : '') +
        (sash === false ? '' : belt(m, sash ? colour(sash) : dark(c, 0.25))) +
        (col ? collar(m, colour(col)) : ''),
    },
    ...sleeves(m, sleeve, c, { trim: trim && colour(trim) }),
  ];
}

const SPREAD = 9;
const WIDE = 15;

/** A ghost has no legs to put in: the mist looks out of two wide ones. */
function mistyTrousers(m: Figure, c: Hex): Piece[] {
  const { at } = drape(m, GROUND - 54, m.hip + 30, { ease: 0 });
  const legs =
    strip(at, [-1, -1], [1, 1], [0, 0.86], c) + strip(at, [-0.03, -0.1], [0.03, 0.1], [0.42, 0.86], dark(c, 0.3));
  return [
    { bone: 'skirt', z: 33, svg: legs },
    { bone: 'body', z: 34, svg: belt(m, dark(c, 0.3), m.rows.waist.y + 12, 8, 4) },
  ];
}

/** Of trousers, from the waist to the legs. */
const trunks = (m: Measures, c: Hex, ease: number) => {
  const { waist, hip } = m.rows;
  const seat = m.side
    ? [
        [hip.w - 2, m.crotch + 6],
        [0, m.crotch + 18],
      ]
    : [
        [hip.w + ease, m.crotch + 6, 0.2],
        [6, m.crotch + 14, 0],
        [0, m.crotch + 12], // over the underwear
      ];
  const fly = [
    [0, waist.y + 20],
    [0, m.crotch],
  ];
  return (
    mirrored(
      [[0, waist.y + 8, 0], [waist.w + ease, waist.y + 6, 0], [Math.max(hip.w, waist.w) + ease, hip.y], ...seat],
      c,
    ) + line(fly, dark(c, 0.15), 2.5)
  );
};

function trousers(
  m: Figure,
  { color = 'denim', length = m.side ? 0.98 : 0.96, flare = 3, ease = 3, hem, patch, print, printColor = 'white' }: Cut,
): Piece[] {
  const c = colour(color);
  if (m.tail) return mistyTrousers(m, c);
  const { waist } = m.rows;
  const knee = m.legAxis[1][1];
  const isShort = length < 0.5 && !m.side;
  const isWide = ease + flare > WIDE && !m.side;
  const cut: Pair = [ease, flare + ease];
  const mark = colour(printColor);
  const [x, end, w] = stretch(m.legAxis, 0, length, ...cut)[3]!;
  const onLeg = (y: number, svg: Svg) => limbs(y < knee ? 'leg' : 'shin', 33, svg);
  const crease = (y1: number, y2: number) =>
    y1 < y2
      ? onLeg(
          (y1 + y2) / 2,
          line(
            [
              [x - 2, y1],
              [x - 2, y2],
            ],
            dark(c, 0.13),
            3,
          ),
        )
      : [];
  const torn = [
    [x - w, end - 1, 0],
    [x - w * 0.4, end + 12, 0],
    [x, end + 1, 0],
    [x + w * 0.5, end + 14, 0],
    [x + w, end - 1, 0],
  ];
  const rows = rowsOf(
    m.crotch + 16,
    end - 4,
    22,
    () => w,
    (dx, y) => [x + dx, y],
  );
  const marks = (pattern: keyof typeof PRINTS) =>
    pattern === 'stripes'
      ? rings(m, 'leg', 33, [0.1, length], cut, mark, 7)
      : rows.flatMap(row => onLeg(row.y, PRINTS[pattern]([row], mark)));
  const patched = () =>
    onLeg(
      0,
      rect(x - 10, knee - 34, 21, 22, colour(patch), 3) +
        line(
          [
            [x - 12, knee - 30],
            [x - 8, knee - 37],
          ],
          '#fff',
          2,
        ),
    );
  return [
    // Short and wide legs stand apart, or they would be a skirt.
    ...around(m, 'leg', 33, [0, length], isShort ? [ease, ease] : cut, c, {
      start: 0.8,
      shadow: isShort || isWide ? -SPREAD : 0,
    }),
    ...crease(m.crotch + 40, Math.min(knee, end - 18)),
    ...crease(knee - 14, end - 18),
    ...(hem === 'torn' ? onLeg(end, shape(torn, c)) : []),
    ...(print ? marks(print) : []),
    ...(patch ? patched().slice(1) : []),
    {
      bone: 'body',
      z: 34,
      svg: trunks(m, c, ease) + belt(m, dark(c, 0.3), waist.y + 12, 8, ease + 1),
    },
  ];
}

/** Open at the front: jackets, doctor's and winter coats. `length` counts from the hip towards the ground. */
function coat(m: Figure, { color = 'white', lapel, trim, sleeve = 'long', badge, ease = 0, ...cut }: Cut): Piece[] {
  const c = colour(color);
  const { chest, waist, hip } = m.rows;
  const end = (l: number) =>
    [hip.y + (GROUND - hip.y) * l, Math.max(hip.w, waist.w) + 8 + ease * 0.7 + l * 22] as const;
  const length = m.rig.stance.bust ? 0.1 : (cut.length ?? 0.1);
  // Buttoned up where the cloth bends, or it would gape there.
  const gap = Math.min(cut.gap ?? 9, m.side && m.pose !== 'stand' ? 2 : Number.POSITIVE_INFINITY);
  const [y, w] = end(Math.min(length, 0.1));
  const [hem, hemWidth] = end(length);
  const slit = gap + length * 14;
  const front = (s: number) =>
    shape(
      flip(
        [
          [m.neck + 3, m.top - 3, 0],
          ...trunk(m, 4, ['shoulder']),
          ...trunk(m, 4 + ease * 0.6, ['chest']),
          [Math.max(waist.w, chest.w * 0.88) + 5 + ease, waist.y],
          [Math.max(hip.w, waist.w) + 7 + ease, hip.y - 4],
          [w, y, 0.2],
          [gap + 1.4, y + 4, 0.2],
          [gap, waist.y, 0],
          [gap + 2, chest.y + 12, 0],
        ],
        s,
      ),
      c,
    ) +
    (m.back
      ? ''
      : shape(
          flip(
            [
              [m.neck - 1, m.top - 8, 0],
              [m.neck + 12, m.top + 2, 0],
              [m.neck + 16, chest.y - 8, 0],
              [m.neck + 8, chest.y - 4, 0],
              [gap - 1, waist.y - 6, 0],
            ],
            s,
          ),
          lapel ? colour(lapel) : dark(c, 0.14),
        )) +
    rect(s * (w * 0.62) - 10, hip.y - 8, 20, 4, dark(c, 0.2), 2);
  const { at } = drape(m, hem, hemWidth, { ease: 5, bulge: 2 });
  const tail = (s: number) => strip(at, [(s * gap) / waist.w, (s * slit) / hemWidth], [s, s], [0, 1], c);
  const spine = m.back
    ? shape(
        [
          [-m.neck - 6, m.top - 2, 0],
          [m.neck + 6, m.top - 2, 0],
          [gap + 12, hem, 0],
          [-gap - 12, hem, 0],
        ],
        c,
      )
    : '';
  return [
    ...(length > 0.1 ? [{ bone: 'skirt', z: 51, svg: pair(tail) }] : []),
    {
      bone: 'body',
      z: 52,
      svg: pair(front) + spine + (badge ? star(-chest.w * 0.62, chest.y + 6, 9, colour(badge)) : ''),
    },
    ...sleeves(m, sleeve, c, { z: 62, ease: 3, trim: trim && colour(trim) }),
  ];
}

/** Crossed collar, sash and wide sleeves: palace and festive wear of old times. */
function robe(
  m: Figure,
  {
    color = 'red',
    trim = 'gold',
    inner = 'white',
    sash,
    length = 0.97,
    sleeve = 'wide',
    flare = 34,
    print,
    printColor = trim,
  }: Cut,
): Piece[] {
  const c = colour(color);
  const t = colour(trim);
  const belted = colour(sash || trim);
  const { waist, hip } = m.rows;
  const [from, bend, end]: readonly [XY, XY, XY] = [
    [m.neck + 3, m.top - 5],
    [m.neck * 0.6, m.top + 22],
    [-m.chest * 0.62, waist.y - 4],
  ];
  const crossing: XY = [0, bend[1] + ((end[1] - bend[1]) * bend[0]) / (bend[0] - end[0])];
  const lapel = (s: number, to: XY) => line(flip([from, bend, to], s), t, 11, 'stroke-linecap="butt"');
  const front = () =>
    shape(
      [
        [-m.neck - 2, m.top - 2, 0],
        [m.neck + 2, m.top - 2, 0],
        [0, m.top + 34, 0],
      ],
      colour(inner),
    ) +
    lapel(-1, crossing) +
    lapel(1, end);
  const { at } = drape(m, hemOf(m, length), hip.w + flare);
  return [
    {
      bone: 'skirt',
      z: 47,
      svg:
        skirtShape(m, c, { length, flare, folds: 2, trim, print, printColor }) +
        strip(at, [-0.2, -0.16], [0.2, 0.16], [0, 0.75], belted, [
          [...at(0.16, 0.75), 0],
          [...at(0, 0.8), 0],
          [...at(-0.16, 0.75), 0],
        ]),
    },
    {
      bone: 'body',
      z: 48,
      svg:
        bodice(m, c, { neck: 'round', to: 'waist', drop: 4, ease: 5 }) +
        (m.back ? '' : front()) +
        belt(m, belted, waist.y, 24, 7) +
        belt(m, dark(belted, 0.35), waist.y, 5, 7),
    },
    ...sleeves(m, sleeve, c, { trim: t }),
  ];
}

function apron(m: Figure, { color = 'white' }: Cut): Piece[] {
  const c = colour(color);
  const { chest, waist, hip } = m.rows;
  const { at } = drape(m, m.crotch + 48, hip.w + 4);
  const hem = [[...at(0.94, 0.92), 0.6], at(0.6, 0.99), at(0, 1), at(-0.6, 0.99), [...at(-0.94, 0.92), 0.6]];
  return [
    { bone: 'skirt', z: 52, svg: strip(at, [-1, -0.95], [1, 0.95], [0, 0.92], c, hem) },
    {
      bone: 'body',
      z: 53,
      svg:
        mirrored(
          [
            [0, chest.y - 4],
            [m.chest * 0.55, chest.y - 4, 0],
            [waist.w + 4, waist.y, 0],
            [0, waist.y],
          ],
          c,
        ) +
        belt(m, dark(c, 0.15), waist.y, 7) +
        pair(s =>
          line(
            flip(
              [
                [m.chest * 0.5, chest.y - 2],
                [m.neck + 6, m.top],
              ],
              s,
            ),
            c,
            5,
          ),
        ),
    },
  ];
}

/** A mermaid's, down to the fin that hides the feet. */
function fishTail(m: Figure, { color = 'teal' }: Cut): Piece[] {
  const c = colour(color);
  const end = hemOf(m, 0.93);
  const { at } = drape(m, end, m.thigh * 0.9, { ease: 2 });
  const [x, y] = at(0, 1);
  const fin: Points = [
    [0, -26],
    [44, 4],
    [86, 2, 0.4],
    [58, 30],
    [20, 34],
    [0, 20, 0],
  ];
  const scales = repeat(5, i => {
    const points = [-0.6, -0.3, 0, 0.3, 0.6].map(across => at(across, 0.25 + i * 0.13, across ? 0 : 5));
    return line(points, dark(c), 3);
  });
  const tail = strip(at, [-1, -1], [1, 1], [0, 1], c) + scales;
  return [{ bone: 'skirt', z: 47, svg: tail + group(`translate(${x} ${y})`, mirrored(fin, dark(c, 0.12))) }];
}

/** The upper part of overalls. It goes on `to` the hip over a shirt that isn't tucked in. */
function bib(m: Figure, { color = 'blue', to }: Cut): Piece[] {
  const c = colour(color);
  const { chest, waist } = m.rows;
  const cloth = mirrored(
    [
      [0, chest.y],
      [m.chest * 0.6, chest.y, 0.2],
      [waist.w * 0.8, waist.y + 14, 0],
      [0, waist.y + 14],
    ],
    c,
  );
  const strap = (s: number) =>
    line(
      [
        [s * m.chest * 0.5, chest.y + 4],
        [s * (m.neck + 8), m.top],
      ],
      c,
      8,
    ) + dot(s * m.chest * 0.48, chest.y + 8, 4, CLOTH.gold);
  return [{ bone: 'body', z: 53, svg: (to === 'hip' ? trunks(m, c, 4) : '') + cloth + pair(strap) }];
}

/** Only sleeves, against the sun. */
const armSleeves = (m: Figure, { color, trim = 'white' }: Cut): Piece[] => [
  ...around(m, 'arm', 61, [0.3, 0.97], [4, 5], colour(color), {}),
  ...around(m, 'arm', 61, [0.3, 0.38], [4, 4], colour(trim)),
];

export const GARMENTS = { top, skirt, dress, trousers, coat, robe, apron, bib, fishTail, armSleeves };
export type Garment = keyof typeof GARMENTS;
