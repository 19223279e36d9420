// Hair: a style is a fringe (in front of the face) plus a back (behind the body), each one shape.
import {
  dark,
  dot,
  flip,
  type Hex,
  light,
  line,
  mirrored,
  type Outline,
  oval,
  type Points,
  pair,
  points,
  repeat,
  type Svg,
  shape,
  star,
} from '../draw.ts';
import type { Measures, Piece } from './body.ts';
import { nearEar } from './skin.ts';

export const HAIR_COLOURS = {
  black: '#3a2c3a',
  brown: '#7a4630',
  chestnut: '#a2542c',
  blonde: '#f5b83d',
  red: '#e2552c',
  grey: '#b5b0b8',
  white: '#eceaf2',
  pink: '#ff7fae',
  blue: '#4f8df0',
  purple: '#8b62bf',
  green: '#35b27d',
};
export type HairColour = keyof typeof HAIR_COLOURS | `#${string}`;
const hairColour = (name: HairColour): Hex => HAIR_COLOURS[name as keyof typeof HAIR_COLOURS] ?? name;

// Outer edge of the hair on the skull, left ear over the crown to the right ear.
const CROWN = points('-60,12,0.3 -64,-22 -42,-64 0,-78 42,-64 64,-22 60,12,0.3');
// Hairline, right ear to left ear.
const FRINGES = {
  middle: points('51,-2 38,-30 0,-54,0 -38,-30 -51,-2'),
  side: points('52,-4 44,-24 10,-38 -22,-56,0 -40,-30 -52,-4'),
  bangs: points('52,-2 48,-14,0.3 24,-19 0,-20 -24,-19 -48,-14,0.3 -52,-2'),
  swept: points('54,-6 50,-24,0.4 18,-28 -14,-40 -34,-36,0.3 -50,-24,0.4 -54,-6'),
  choppy: points('54,-6 46,-22,0 36,-34,0 24,-16,0 10,-34,0 -6,-14,0 -20,-34,0 -34,-18,0 -44,-32,0 -54,-6'),
  back: points('55,-6 46,-32 0,-47 -46,-32 -55,-6'),
};
const cap = (fringe: keyof typeof FRINGES, c: Hex) =>
  shape([...CROWN, ...FRINGES[fringe]], c) + line('-40,-52 -22,-64 -4,-68', light(c, 0.25), 5);

// From the side: hair before the ear, or round the ear to the nape.
const LOOSE = /bob|long|wavy|palace/;
const temple = (m: Measures, loose: boolean, c: Hex) =>
  loose
    ? shape('-56,-30 -46,-4 -45,26 -52,50 -62,62,0.3 -70,40 -70,6 -65,-24', c)
    : shape('-56,-30 -46,-8 -44,4 -50,24 -50,42,0.3 -62,26 -65,-10', c) + nearEar(m);

const wave = (w: number, to: number, n: number): Points =>
  Array.from({ length: n }, (_, i) => [w + (i % 2 ? -5 : 7), (to * (i + 0.5)) / n]);
/** Draws in the colour of the hair. */
type Draw = (c: Hex) => Svg;
const clump =
  (spots: Outline): Draw =>
  c =>
    points(spots)
      .map(([x, y, r]) => dot(x, y, r, c))
      .join('');
const hang =
  (side: Outline): Draw =>
  c =>
    mirrored([...points('0,-76 48,-60'), ...points(side)], c);
const tail = (outline: Outline, s: number, c: Hex) => {
  const strand = points(outline)
    .slice(1, 4)
    .map(([x, y]) => [x - 14, y + 8]);
  return shape(flip(outline, s), c) + line(flip(strand, s), dark(c, 0.18), 4);
};

const BACKS = {
  none: () => '',
  nape: hang('62,-10 56,34,0.5 0,48'),
  bob: hang('72,-16 76,34 66,62,0.4 40,66 0,60'),
  long: hang('72,-14 78,60 80,140 62,168,0.4 0,158'),
  wavy: c => mirrored([...points('0,-76 50,-60 74,-20'), ...wave(80, 170, 6), ...points('52,172,0.5 0,160')], c),
  pony: c => tail('26,-62,0 70,-72 104,-20 98,60 72,108,0 74,30 50,-24', 1, c) + hang('60,-10 52,24 0,34')(c),
  twins: c => pair(s => tail('50,-34,0.4 84,-44 110,10 104,76 84,104,0 74,50 54,0', s, c)),
  bun: c => dot(0, -86, 29, c) + line('-14,-96 2,-104 16,-94', light(c, 0.25), 4) + hang('58,-10 50,20 0,30')(c),
  buns: c => pair(s => dot(s * 48, -70, 23, c) + line(flip('38,-78 48,-84 58,-78', s), light(c, 0.25), 4)),
  curls: c => clump('-66,-16,27 -62,20,24 -50,-56,30 -18,-78,30 18,-78,30 50,-56,30 66,-16,27 62,20,24 0,-40,50')(c),
  palace: c =>
    pair(s => shape(flip('4,-64,0.4 18,-120 52,-124 66,-88 46,-52', s), c) + oval(s * 38, -94, 9, 14, dark(c, 0.35))) +
    hang('66,-10 58,40 44,100 20,130 0,132')(c),
  topknot: c => shape('-16,-72,0.4 -20,-98 0,-110 20,-98 16,-72,0.4', c) + hang('60,-10 52,20 0,30')(c),
} satisfies Record<string, Draw>;
const GOLD = '#fcb62e';
const pin = (s: number) =>
  line(flip('46,-72 74,-88', s), GOLD, 5) +
  star(s * 75, -90, 9, '#f92f60', 5, 0.6) +
  line(flip('74,-82 74,-58', s), GOLD, 2.5) +
  dot(s * 74, -54, 4, '#37c9cd');

type Style = readonly [fringe: keyof typeof FRINGES | null, back: keyof typeof BACKS, top?: Draw];

export const HAIR = {
  long: ['middle', 'long'],
  fringe: ['bangs', 'long'],
  wavy: ['side', 'wavy'],
  bob: ['bangs', 'bob'],
  ponytail: ['side', 'pony'],
  twinTails: ['middle', 'twins', () => pair(s => dot(s * 58, -32, 9, '#f92f60'))],
  bun: ['back', 'bun'],
  buns: ['bangs', 'buns'],
  curly: ['side', 'curls', clump('-44,-46,17 -20,-58,18 8,-60,19 36,-50,18 54,-26,13 -56,-24,13')],
  braid: [
    'side',
    'nape',
    c =>
      repeat(6, i => oval(-58 - i * 3, 30 + i * 20, 14 - i, 13, i % 2 ? dark(c, 0.1) : c)) +
      dot(-75, 146, 7, '#f92f60'),
  ],
  short: ['swept', 'none'],
  spiky: [
    'choppy',
    'none',
    c =>
      shape(
        '-62,-14,0.2 -78,-50,0 -52,-52,0 -52,-84,0 -24,-72,0 -8,-102,0 10,-76,0 36,-96,0 40,-66,0 70,-70,0 62,-14,0.2 30,-42 -30,-42',
        c,
      ),
  ],
  messy: [
    'choppy',
    'none',
    c => shape('-60,-30 -70,-62,0 -42,-66,0 -36,-90,0 -8,-76,0 16,-94,0 28,-72,0 60,-78,0 62,-34 0,-50', c),
  ],
  tangled: [
    'choppy',
    'wavy',
    c =>
      shape(
        '-62,-20 -84,-40,0 -60,-50,0 -66,-84,0 -30,-74,0 -6,-96,0 12,-76,0 48,-86,0 50,-62,0 82,-56,0 62,-20 0,-46',
        c,
      ) +
      // A leaf with its vein, so that nobody takes it for skin.
      shape('14,-64,0 26,-80 50,-76,0 38,-60', '#8cbf6f') +
      line('8,-62 44,-74', '#5f8f45', 3),
  ],
  slick: ['back', 'none'],
  none: [null, 'none'],
  tuft: [null, 'none', c => line('2,-60 -12,-76 -4,-92 12,-86 4,-74', c, 7)],
  balding: [null, 'none', c => pair(s => shape(flip('52,-34 66,-20 66,8 54,12,0.3 53,-10', s), c))],
  palace: ['middle', 'palace', () => pair(pin) + star(0, -74, 15, '#f92f60', 6, 0.65) + dot(0, -74, 5, GOLD)],
  topknot: ['back', 'topknot', () => shape('-18,-80,0.3 -20,-70,0.3 20,-70,0.3 18,-80,0.3', GOLD)],
} satisfies Record<string, Style>;
export type HairName = keyof typeof HAIR;

export interface HairOptions {
  readonly color?: HairColour;
}
export function hair(m: Measures, style: HairName, { color = 'brown' }: HairOptions = {}): Piece[] {
  const [fringe, back, top]: Style = HAIR[style];
  const c = hairColour(color);
  const behind = BACKS[back](dark(c, 0.12));
  if (m.back)
    return [
      {
        bone: 'head',
        z: 76,
        svg:
          (fringe ? mirrored('0,-78 42,-64 64,-22 60,16 44,44 0,56', c) : '') +
          BACKS[back](dark(c, 0.06)) +
          (top && back === 'none' ? top(c) : ''),
      },
    ];
  return [
    ...(behind ? [{ bone: 'head', z: 10, svg: behind }] : []),
    {
      bone: 'head',
      z: 76,
      svg: (fringe ? cap(fringe, c) + (m.side ? temple(m, LOOSE.test(back), c) : '') : '') + (top ? top(c) : ''),
    },
  ];
}
