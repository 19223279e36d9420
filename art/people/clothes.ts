// Clothes: shoes, and the outfits that garments make.
import { dark, dot, type Hex, light, line, type Svg, shape } from '../draw.ts';
import { type Figure, GROUND, type Measures, type Piece, type Side } from './body.ts';
import { around, limbs } from './cut.ts';
import { type Colour, type Cut, colour, GARMENTS, type Garment } from './garments.ts';
import { foot } from './skin.ts';

/** Outlines of the foot, so they fit every leg. */
export const SHOES = {
  none: () => '',
  flats: (m, c) =>
    shape(
      foot(m, 2).map(([x, y, k]) => [x, Math.max(y, GROUND - 15), k]),
      c,
    ),
  sneakers: (m, c) => {
    const sole = foot(m, 3);
    const [x1, x2] = [sole[4]![0] + 1, sole[3]![0]];
    return (
      shape(sole, c) +
      shape(
        [
          [x1, GROUND - 6, 0.3],
          [x2, GROUND - 6, 0.3],
          [x2, GROUND + 1, 0.5],
          [x1, GROUND + 1, 0.5],
        ],
        '#fff',
      ) +
      line(
        [
          [m.legAxis[2][0] - 3, GROUND - 17],
          [m.legAxis[2][0] + 9, GROUND - 15],
        ],
        '#fff',
        3,
      )
    );
  },
  heels: (m, c) => {
    const [x] = m.legAxis[2];
    const w = m.thigh * 0.62;
    return shape(
      [
        [x - w * 0.9, GROUND - 20, 0],
        [x + w * 0.3, GROUND - 13],
        [x + w * 1.1, GROUND - 14],
        [x + w * 2, GROUND - 2],
        [x + w * 0.6, GROUND + 1, 0.5],
        [x - w * 0.5, GROUND - 8],
        [x - w * 0.6, GROUND + 1, 0],
        [x - w * 0.95, GROUND + 1, 0],
      ],
      c,
    );
  },
  loafers: (m, c) => {
    const sole = foot(m, 3);
    return (
      shape(sole, c) +
      line(
        [
          [sole[4]![0] + 2, GROUND - 1],
          [sole[3]![0] - 1, GROUND - 1],
        ],
        dark(c, 0.4),
        4,
      )
    );
  },
  boots: (m, c) => shape(foot(m, 4), c),
  slippers: (m, c) =>
    shape(
      foot(m, 3).map(([x, y, k]) => [x, Math.max(y, GROUND - 12), k]),
      c,
    ) + dot(m.legAxis[2][0] + 8, GROUND - 9, 5, light(c, 0.6)),
} satisfies Record<string, (m: Measures, c: Hex) => Svg>;
export type ShoeName = keyof typeof SHOES;
export interface ShoeOptions {
  readonly color?: Colour;
  /** A single shoe, for one foot. */
  readonly foot?: Side;
}
export function shoes(m: Measures, kind: ShoeName, { color = 'brown', foot: one }: ShoeOptions = {}): Piece[] {
  const c = colour(color);
  const shaft = () => [
    ...around(m, 'leg', 35, [0.66, 1], [4, 5], c),
    ...around(m, 'leg', 35, [0.64, 0.7], [5.5], light(c, 0.25)),
  ];
  if (m.tail) return [];
  const both = [...limbs('foot', kind === 'boots' ? 35 : 22, SHOES[kind](m, c)), ...(kind === 'boots' ? shaft() : [])];
  return both.filter(({ bone }) => !one || bone.endsWith(one));
}

/** The garments it is made of; `o` are the recipe's own colours and options. */
type Outfit = (o: Cut) => readonly (readonly [Garment, Cut])[];
export const OUTFITS = {
  /** Underwear only. */
  nothing: () => [],
  tshirt: o => [['top', { color: 'sky', ...o }]],
  blouse: o => [['top', { color: 'white', sleeve: 'puff', collar: 'pink', to: 'waist', drop: 10, ...o }]],
  hoodie: o => [
    ['trousers', { color: 'denim' }],
    ['top', { color: 'orange', sleeve: 'long', loose: 0.8, trim: dark(colour(o.color ?? 'orange')), ...o }],
  ],
  casual: o => [
    ['trousers', { color: 'denim' }],
    ['top', { color: 'teal', ...o }],
  ],
  playsuit: o => [
    ['trousers', { color: 'navy', length: 0.42, flare: 5 }],
    ['top', { color: 'yellow', print: 'stripes', printColor: 'orange', ...o }],
  ],
  cardigan: o => [
    ['trousers', { color: 'brown' }],
    ['top', { color: 'white', collar: 'white', sleeve: 'none' }],
    ['coat', { color: 'green', gap: 12, ...o }],
  ],
  blouseAndSkirt: o => [
    ['skirt', { color: 'wine', length: 0.45, flare: 8, folds: 2, ...o }],
    ['top', { color: 'white', collar: 'white', sleeve: 'long', to: 'waist', drop: 8 }],
  ],
  trenchCoat: o => [
    ['trousers', { color: 'brown' }],
    ['top', { color: 'white', collar: 'white', tie: 'wine', sleeve: 'none' }],
    ['coat', { color: '#c99a63', length: 0.45, ...o }],
  ],
  raincoat: o => {
    const c = colour(o.color ?? 'yellow');
    const cut = { sleeve: 'long', loose: 0.8, collar: dark(c, 0.14), buttons: dark(c, 0.4), trim: dark(c, 0.14) };
    return [
      ['skirt', { color: c, length: 0.5, flare: 10, folds: 0, trim: cut.trim } as Cut],
      ['top', { ...cut, ...o, color: c } as Cut],
    ];
  },
  downJacket: o => {
    const c = colour(o.color ?? 'red');
    const cut = { sleeve: 'long', loose: 1, print: 'stripes', printColor: dark(c, 0.14), collar: dark(c, 0.2) };
    return [
      ['trousers', { color: 'navy' }],
      ['top', { ...cut, ...o, color: c } as Cut],
    ];
  },
  burglar: o => [
    ['trousers', { color: 'black' }],
    ['top', { color: 'white', sleeve: 'long', print: 'stripes', printColor: 'black', ...o }],
  ],
  overalls: o => [
    ['top', { color: 'white', sleeve: 'short', to: 'waist', drop: 12 }],
    ['trousers', { color: 'blue', ...o }],
    ['bib', { color: 'blue', to: 'hip', ...o }],
  ],
  soldier: o => [
    ['trousers', { color: '#5d7a45', ...o }],
    ['top', { color: '#6f8a4a', sleeve: 'long', buttons: 'gold', collar: '#4f6538', ...o }],
  ],
  nurse: o => [
    ['dress', { color: 'white', sleeve: 'short', collar: 'pink', length: 0.5, flare: 10, sash: 'pink', ...o }],
  ],
  mermaid: o => [
    ['fishTail', o],
    ['top', { color: 'pink', neck: 'bare', to: 'waist', drop: 6, sleeve: 'none' }],
  ],
  santa: o => [
    ['trousers', { color: 'red', ...o }],
    ['top', { color: 'red', sleeve: 'long', trim: 'white', buttons: 'white', collar: 'white', loose: 0.8, ...o }],
  ],
  jeans: o => [['trousers', o]],
  shorts: o => [['trousers', { color: 'brown', length: 0.34, flare: 5, ...o }]],
  skirt: o => [['skirt', o]],
  sundress: o => [['dress', { color: 'yellow', neck: 'strap', hem: 'wavy', print: 'flowers', ...o }]],
  modern: o => [['dress', { color: 'red', sleeve: 'short', neck: 'v', length: 0.5, flare: 12, sash: 'black', ...o }]],
  evening: o => [
    [
      'dress',
      { color: 'plum', neck: 'bare', length: 0.97, flare: 38, sash: 'gold', print: 'stars', printColor: 'gold', ...o },
    ],
  ],
  princess: o => [
    [
      'dress',
      {
        color: 'pink',
        neck: 'round',
        sleeve: 'puff',
        length: 0.96,
        flare: 62,
        hem: 'wavy',
        folds: 6,
        sash: 'wine',
        ...o,
      },
    ],
  ],
  wedding: o => [
    [
      'dress',
      {
        color: 'white',
        neck: 'bare',
        length: 0.98,
        flare: 78,
        hem: 'wavy',
        folds: 6,
        sash: '#ffb3cd',
        trim: '#ffe1ec',
        print: 'flowers',
        printColor: '#ffd0e0',
        ...o,
      },
    ],
  ],
  palace: o => [['robe', { color: 'red', print: 'flowers', ...o }]],
  emperor: o => [['robe', { color: 'gold', trim: 'wine', print: 'stars', ...o }]],
  scholar: o => [['robe', { color: 'teal', trim: o.color === 'navy' ? 'sky' : 'navy', flare: 16, ...o }]],
  school: o => [
    ['skirt', { color: o.color ?? 'navy', length: 0.42, folds: 7 }],
    ['top', { color: 'white', collar: o.color ?? 'navy', tie: 'red', to: 'waist', drop: 8, sleeve: 'short' }],
  ],
  schoolBoy: o => [
    ['trousers', { color: o.color ?? 'navy' }],
    ['top', { color: 'white', collar: 'white', tie: 'red', sleeve: 'short' }],
  ],
  suit: o => [
    ['trousers', { color: 'black', ...o }],
    ['top', { color: 'white', collar: 'white', tie: o.tie ?? 'red', sleeve: 'none' }],
    ['coat', { color: 'black', ...o }],
  ],
  doctor: o => [
    ['trousers', { color: 'navy' }],
    ['top', { color: 'sky', neck: 'v', sleeve: 'none' }],
    ['coat', { color: 'white', length: 0.4, ...o }],
  ],
  police: o => [
    ['trousers', { color: 'navy' }],
    ['top', { color: 'blue', collar: 'navy', tie: 'navy', buttons: 'gold', sleeve: 'long', trim: 'gold', ...o }],
  ],
  chef: o => [
    ['trousers', { color: 'grey' }],
    ['top', { color: 'white', buttons: 'navy', collar: 'red', sleeve: 'long', loose: 0.6, ...o }],
    ['apron', { color: 'cream' }],
  ],
  maid: o => [
    ['dress', { color: 'black', sleeve: 'puff', length: 0.55, collar: 'white', ...o }],
    ['apron', {}],
  ],
  pyjamas: o => [
    ['trousers', { color: 'sky', flare: 7, ease: 5, print: 'dots', ...o }],
    ['top', { color: 'sky', sleeve: 'long', loose: 1, ease: 5, print: 'dots', collar: 'white', ...o }],
  ],
  prisoner: o => [
    ['trousers', { color: 'white', print: 'stripes', printColor: 'black' }],
    ['top', { color: 'white', sleeve: 'long', loose: 0.6, print: 'stripes', printColor: 'black', ...o }],
  ],
  rags: o => [
    ['trousers', { color: 'grey', length: 0.7, hem: 'torn', patch: 'brown' }],
    ['top', { color: 'brown', hem: 'torn', loose: 0.7, ...o }],
  ],
  raggedDress: o => [
    ['dress', { color: '#8f9fb5', hem: 'torn', sleeve: 'cap', length: 0.62, flare: 14, sash: 'cream', ...o }],
  ],
} satisfies Record<string, Outfit>;
export type OutfitName = keyof typeof OUTFITS;

/** Parts that a garment lacks when seen from behind. */
const BACK_VIEW: Cut = {
  tie: undefined,
  buttons: undefined,
  collar: undefined,
  badge: undefined,
  neck: 'high',
  gap: -1,
};

const isGarment = (name: OutfitName | Garment): name is Garment => !(name in OUTFITS);
export function wear(m: Figure, name: OutfitName | Garment, options: Cut = {}): Piece[] {
  const pieces: ReturnType<Outfit> = isGarment(name) ? [[name, options]] : OUTFITS[name](options);
  return pieces.flatMap(([garment, o]) => GARMENTS[garment](m, m.back ? { ...o, ...BACK_VIEW } : o));
}
