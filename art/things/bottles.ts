// Bottles, jars and tubes.
import { dark, dot, drop, type Hex, light, mirrored, oval, rect, scatter, shape } from '../draw.ts';
import type { Colour } from '../people/garments.ts';
import {
  block,
  bottle,
  GOLD,
  type Measures,
  NIGHT,
  PAPER,
  RED,
  STEEL,
  slanting,
  stroke,
  turned,
  WOOD,
} from './forms.ts';
import { icon } from './icons.ts';
import type { Draw, Row, Rows } from './row.ts';

const MEASURES = {
  bottle: ['#3fbf7f', { w: 44, h: 116, neck: 18, shoulder: 0.42, cap: '#a8713f', label: PAPER }],
  waterBottle: ['#7fd4fb', { w: 42, h: 112, neck: 20, cap: '#3f78e0', glass: true, label: '#3f9be0' }],
  wineBottle: ['#7a2348', { w: 40, h: 122, neck: 15, shoulder: 0.55, cap: GOLD, capHeight: 20, label: PAPER }],
  oilBottle: ['#ffc83d', { w: 52, h: 116, neck: 18, shoulder: 0.34, cap: RED, glass: true, label: RED }],
  sauceBottle: ['#5a2f2a', { w: 36, h: 112, neck: 14, shoulder: 0.45, cap: RED, label: '#ffd84d' }],
  sauceJar: ['#d8323f', { w: 64, h: 84, neck: 52, shoulder: 0.1, cap: GOLD, capHeight: 18, glass: true, label: PAPER }],
  medicineBottle: ['#ff9a3c', { w: 56, h: 92, neck: 38, shoulder: 0.14, cap: '#fff', capHeight: 20, label: '#fff' }],
  perfume: ['#ff9dc4', { w: 66, h: 92, neck: 16, shoulder: 0.18, cap: GOLD, capHeight: 22, glass: true }],
  glue: ['#ffe07a', { w: 44, h: 108, neck: 12, shoulder: 0.5, cap: '#ff8a3c', capHeight: 26, label: '#5fb8ff' }],
  detergent: ['#4aa8f0', { w: 78, h: 110, neck: 26, cap: RED, capHeight: 20, label: '#ffffff' }],
} satisfies Record<string, readonly [Colour, Measures]>;
type Bottle = keyof typeof MEASURES;
const filled = (all: Readonly<Record<Bottle, readonly [Colour, Measures]>>) =>
  Object.fromEntries(
    Object.entries(all).map(([name, [usual, measures]]): [string, Row] => {
      const front: Draw = (c, { full = 1, open }) => bottle(c, { ...measures, full, ...(open && { cap: '' }) });
      return [name, [usual, front]];
    }),
  ) as { readonly [name in Bottle]: Row };
const squeezed = (c: Hex, cap: Hex, mark: Hex) =>
  slanting(
    shape('-24,-112,0 24,-112,0 15,-20,0.2 -15,-20,0.2', c) +
      rect(-26, -118, 52, 10, dark(c, 0.15), 3) +
      rect(-19, -86, 38, 34, mark, 5) +
      rect(-13, -22, 26, 20, cap, 5),
  );
const pump = (c: Hex) =>
  bottle(c, { w: 58, h: 96, neck: 20, shoulder: 0.16, cap: NIGHT, label: '#ffffff' }) +
  rect(-3, -112, 7, 18, STEEL) +
  stroke('0,-112 -26,-112 -30,-104', NIGHT, 10) +
  drop(0, -34, 11, c);

export const BOTTLES = {
  ...filled(MEASURES),
  tube: ['#ff86b0', c => squeezed(c, '#ffffff', '#ffffff')],
  toothpaste: ['#f7f5fb', c => squeezed(c, '#3f78e0', '#37c9cd')],
  pumpBottle: ['#8b62bf', pump],
  sprayBottle: [
    '#3fb7e8',
    (c, { full = 1, on }) =>
      bottle(c, { w: 58, h: 92, neck: 20, shoulder: 0.34, cap: '', glass: true, full }) +
      shape('-34,-122,0.3 18,-122,0.3 22,-102,0.3 10,-84,0.2 -8,-84,0.2 -10,-102,0 -34,-106,0.2', RED) +
      stroke('-16,-100 -24,-84', RED, 7) +
      (on ? scatter('-56,-128 -64,-114 -56,-100 -80,-122 -82,-104', ([x, y]) => dot(x, y, 5, '#6cc7f5')) : ''),
  ],
  insectSpray: [
    '#3fae5a',
    c =>
      bottle(c, { w: 62, h: 118, neck: 30, shoulder: 0.12, cap: RED, capHeight: 22 }) +
      dot(0, -46, 30, '#ffffff') +
      icon('mosquito', -22, -68, 44) +
      turned(-45, rect(-30, -4, 60, 7, RED, 3), 0, -46),
  ],
  /** Looks as if it burns. */
  chilliJar: [
    '#c9252f',
    c =>
      bottle(c, { w: 72, h: 88, neck: 56, shoulder: 0.1, cap: '#3fae5a', capHeight: 18, glass: true }) +
      dot(0, -36, 27, '#fff6e0') +
      icon('hot-pepper', -21, -57, 42),
  ],
  creamJar: [
    '#ffb3cd',
    (c, o) =>
      block(92, 48, c, 0, 0, 14) +
      rect(-34, -34, 68, 16, '#ffffff', 8) +
      (o.open
        ? shape('-42,-46 -20,-62 0,-74,0.5 22,-60 42,-46', '#ffffff')
        : block(100, 26, GOLD, 0, -44, 8) + rect(-50, -70, 100, 8, light(GOLD, 0.4), 4)),
  ],
  mothballs: [
    '#f4f6ff',
    c =>
      block(96, 30, '#7fb7d8', 0, 0, 12) +
      [
        [-30, -38],
        [0, -40],
        [30, -38],
        [-15, -62],
        [15, -62],
        [0, -84],
      ]
        .map(([x, y]) => dot(x!, y!, 19, dark(c, 0.12)) + dot(x!, y! - 2, 17, c) + dot(x! - 5, y! - 8, 5, '#ffffff'))
        .join(''),
  ],
  gourd: [
    '#e08a2e',
    c =>
      dot(0, -38, 38, c) +
      dot(0, -88, 25, c) +
      rect(-18, -76, 36, 12, RED, 6) +
      block(18, 16, WOOD, 0, -108, 4) +
      oval(-14, -48, 8, 13, light(c, 0.4)) +
      oval(-9, -94, 5, 8, light(c, 0.4)) +
      stroke('16,-70 34,-52 30,-30', RED, 5),
  ],
  wineJar: [
    '#8f5236',
    c =>
      mirrored('0,-100 26,-98,0.2 54,-66 46,-14 30,0,0.2 0,0,0', c) +
      mirrored('0,-118 30,-112 34,-92,0.2 0,-88', RED) +
      rect(-30, -96, 60, 8, GOLD, 4) +
      turned(45, rect(-19, -19, 38, 38, RED, 3), 0, -46) +
      rect(-4, -58, 8, 24, GOLD) +
      rect(-12, -50, 24, 7, GOLD),
  ],
  eyeDrops: [
    '#5fb8ff',
    c =>
      shape('-9,-118,0 9,-118,0 15,-84,0 -15,-84,0', '#ffffff') +
      rect(-20, -88, 40, 18, dark(c, 0.3), 4) +
      shape('-34,-62 0,-74 34,-62 38,-8,0.3 0,0 -38,-8,0.3', light(c, 0.25)) +
      rect(-37, -54, 74, 34, '#ffffff') +
      oval(0, -37, 17, 10, c) +
      dot(0, -37, 6, NIGHT) +
      drop(0, -134, 11, c),
  ],
} satisfies Rows;
