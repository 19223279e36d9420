// Where things go in a backdrop, so that a scene looks composed and not strewn. All places are in the backdrop's own
// coordinates: x 0–750, y 0–1334 from the top.
import { Resvg } from '@resvg/resvg-js';
import { oval, points, type Svg } from '../draw.ts';
import { boxOf, type ViewBox } from '../render.ts';
import { type Drawing, drawing } from '../things/drawing.ts';
import type { BackdropName } from './scenery.ts';
import { type Fixture, H, W } from './space.ts';

/** Where people in front stand. */
const FRONT = 1110;
/** How large things at the back are beside those in front. */
const FAR = 0.76;

/** The y where the ground is free to stand on, free places of the wall as x,y,w,h, and tops to put things on as x,y,w. */
type Plan = readonly [back: number, wall?: string, tops?: string];
const PLANS: Readonly<Record<BackdropName, Plan>> = {
  room: [930, '60,230,630,450'],
  livingRoom: [910, '350,260,70,260 650,240,90,420', '425,842,290'],
  bedroom: [940, '290,230,100,260 90,480,280,130', '350,800,250'],
  kitchen: [930, '60,490,440,170', '90,700,120 410,700,230 647,480,140'],
  bathroom: [910, '320,270,120,320', '150,622,70'],
  hallway: [930, '560,320,170,300 50,570,130,150', '120,778,190'],
  classroom: [940, '110,290,530,220 60,600,630,140', '140,790,80 380,790,80 620,790,80'],
  office: [930, '60,590,120,110', '120,740,110 415,740,110'],
  shop: [955, '60,680,440,80', '280,770,420'],
  restaurant: [990, '325,310,90,190', '180,852,110 570,852,110'],
  gym: [970],
  garage: [930],
  liftInside: [930],
  stage: [930],
  washroom: [910, '60,320,350,220', '240,660,60'],
  hospital: [940, '330,230,150,280 625,220,110,340', '490,790,270'],
  hospitalCorridor: [920],
  prison: [930, '60,230,380,230', '230,742,220'],
  street: [920],
  rooftop: [930, undefined, '375,776,750'],
  village: [950],
  park: [960, undefined, '595,940,170'],
  zoo: [940, undefined, '125,605,200 375,605,200 625,605,200 125,835,200 375,835,200 625,835,200'],
  meadow: [900],
  lakeside: [960],
  forest: [990],
  seaside: [980],
  cliff: [950],
  cave: [950],
  lake: [690],
  underground: [1110],
  underwater: [990],
  palace: [930, undefined, '375,752,200 375,800,450 375,850,550'],
  ancientStreet: [860, undefined, '120,932,200'],
  wedding: [930],
  weddingRoom: [960, undefined, '375,756,280'],
  carInside: [1190, undefined, '195,1010,240 555,1010,240'],
  aeroplane: [910, undefined, '135,835,180 375,835,180 615,835,180'],
  shipHold: [930, '60,450,630,230'],
  hauntedHouse: [910],
  heaven: [960],
};

/** How much further back the ground goes, where that is more than a hair: nobody is put there, but somebody may stand there. */
const BEYOND: Partial<Record<BackdropName, number>> = {
  ...{ room: 45, livingRoom: 25, bedroom: 55, bathroom: 25, hallway: 45, classroom: 55, office: 45, garage: 45 },
  ...{ restaurant: 105, gym: 85, stage: 45, hospital: 55, prison: 45, palace: 45, wedding: 45, weddingRoom: 55 },
  ...{
    park: 110,
    zoo: 50,
    meadow: 395,
    lakeside: 60,
    seaside: 40,
    heaven: 60,
    cliff: 30,
    hauntedHouse: 25,
    underground: 470,
  },
};

/** Water and soil below the ground: what is there has nothing to stand on, down to the next ground. */
const BELOW: Partial<Record<BackdropName, readonly [from: number, to: number]>> = {
  lake: [740, 1235],
  underground: [670, 1090],
};

/** A place on the ground, and how large things are there. */
export interface Spot {
  readonly y: number;
  readonly scale: number;
}
/** A shelf, a table, a seat: its middle, and how much room there is. */
export interface Top {
  readonly x: number;
  readonly y: number;
  readonly width: number;
}
export interface Setting {
  /** The ground from 0, where people in front stand, to 1 at its far end. */
  floorAt(depth: number): Spot;
  /** Where the ground really ends. */
  readonly horizon: number;
  /** Where the ground is cut open: water or soil, from one height to the other. */
  readonly below?: readonly [from: number, to: number] | undefined;
  /** Free places of the wall, for pictures, clocks and clues. */
  readonly wall: readonly ViewBox[];
  readonly tops: readonly Top[];
}

/** Tops of furniture that a backdrop can be without, by their place in its plan. */
const ON_FIXTURES: Partial<Record<BackdropName, readonly (Fixture | undefined)[]>> = {
  livingRoom: ['sofa'],
  bedroom: ['bed'],
  kitchen: [undefined, undefined, 'fridge'],
  hospital: ['bed'],
  palace: ['throne'],
  weddingRoom: ['bed'],
};

export function settingOf(name: BackdropName, without: readonly Fixture[] = []): Setting {
  const [back, wall, tops] = PLANS[name];
  const isThere = (_: unknown, i: number) => !without.includes(ON_FIXTURES[name]?.[i] as Fixture);
  return {
    horizon: back - (BEYOND[name] ?? 8),
    below: BELOW[name],
    floorAt: depth => ({
      y: Math.max(FRONT, back) + (back - Math.max(FRONT, back)) * depth,
      scale: 1 - (1 - FAR) * depth,
    }),
    wall: wall ? points(wall).map(([x, y, width, height]) => ({ x, y, width, height })) : [],
    tops: tops
      ? points(tops)
          .map(([x, y, width]) => ({ x, y, width }))
          .filter(isThere)
      : [],
  };
}

/** From a backdrop's place to a scene's, which counts from the middle of the screen and upwards. */
export const inScene = (x: number, y: number): [x: number, y: number] => [x - W / 2, H / 2 - y];

// ---- shadows ------------------------------------------------------------------------------------------
const SHADE = '#3b2a4a';
/** A drawing is looked at in so many columns and rows; the lowest few are its foot. */
const GRID = 100;
const FOOT_ROWS = 7;

/** Where a drawing touches the ground. */
export function footOf(svg: Svg): { left: number; right: number; y: number } {
  const { x, y, width, height } = boxOf(svg, 0);
  const view = `width="${GRID}" height="${GRID}" viewBox="${x} ${y} ${width} ${height}" preserveAspectRatio="none"`;
  const whole = `<svg xmlns="http://www.w3.org/2000/svg" ${view}>${svg}</svg>`;
  const { pixels } = new Resvg(whole, { font: { loadSystemFonts: false } }).render();
  const solid = (column: number, row: number) => pixels[(row * GRID + column) * 4 + 3]! > 100;
  const rows = Array.from({ length: FOOT_ROWS }, (_, i) => GRID - 1 - i);
  const columns = Array.from({ length: GRID }, (_, i) => i).filter(column => rows.some(row => solid(column, row)));
  const at = (column: number) => x + (column / GRID) * width;
  return { left: at(columns[0] ?? 0), right: at((columns.at(-1) ?? GRID - 1) + 1), y: y + height };
}

/** The same shadow by itself, to be stretched. */
export const softShadow = drawing(
  () => oval(60, 12, 60, 12, SHADE, 'opacity=".14"') + oval(60, 11, 50, 8.5, SHADE, 'opacity=".2"'),
  () => ({ x: 0, y: 0, width: 120, height: 24 }),
);

function shadow(svg: Svg): Svg {
  const { left, right, y } = footOf(svg);
  const [x, r] = [(left + right) / 2, (right - left) / 2];
  const flat = Math.min(22, 5 + r * 0.13);
  return (
    oval(x, y - 1, r + 16, flat, SHADE, 'opacity=".12"') + oval(x, y - 1, r + 3, flat * 0.6, SHADE, 'opacity=".16"')
  );
}

/** Some drawings bring their shadow along. */
export const hasShadow = (svg: Svg) => svg.includes(`fill="${SHADE}" opacity=".12"`);

/** Puts a soft shadow under what stands on the ground. */
export function standing(what: Drawing): Drawing;
export function standing(...svg: Svg[]): Svg;
export function standing(first: Drawing | Svg, ...more: Svg[]): Drawing | Svg {
  if (typeof first !== 'string') return drawing(() => standing(first.svg()));
  const svg = first + more.join('');
  return shadow(svg) + svg;
}
