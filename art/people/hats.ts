// Hats, and what else sits on top of a head; drawn in head space.
import {
  dark,
  dot,
  flip,
  group,
  type Hex,
  light,
  line,
  mirrored,
  oval,
  pair,
  path,
  rect,
  repeat,
  type Svg,
  scatter,
  shape,
  star,
} from '../draw.ts';
import { antler } from '../things/customs.ts';
import { CLOTH, type Colour } from './garments.ts';
import { HAIR_COLOURS, type HairColour } from './hair.ts';

export interface LookOptions {
  /** What a veil lies on; the figure knows it. */
  readonly over?: 'bun' | 'buns';
  readonly color?: Colour | HairColour;
}
const find = (names: Readonly<Record<string, Hex>>, name: string): Hex | undefined => names[name];
/** The colour a look was asked for; the names for hair are known too. */
export const cloth = ({ color }: LookOptions, otherwise: Colour): Hex => {
  const name = color ?? otherwise;
  return find(CLOTH, name) ?? find(HAIR_COLOURS, name) ?? name;
};
/** The same for beards. */
export const hairy = ({ color }: LookOptions, otherwise: HairColour): Hex => {
  const name = color ?? otherwise;
  return find(HAIR_COLOURS, name) ?? find(CLOTH, name) ?? name;
};

const GOLD = '#fcb62e';
export const HATS = {
  police: () =>
    mirrored('0,-112 48,-104 74,-84 58,-62,0.3 0,-68', '#3f78e0') +
    mirrored('0,-74 58,-66,0 60,-48,0 0,-56', '#26356b') +
    mirrored('0,-56 58,-50,0 50,-36 0,-38', '#1c2340') +
    star(0, -86, 12, GOLD),
  captain: () =>
    mirrored('0,-112 48,-104 74,-84 58,-62,0.3 0,-68', '#fff') +
    mirrored('0,-74 58,-66,0 60,-48,0 0,-56', '#26356b') +
    mirrored('0,-56 58,-50,0 50,-36 0,-38', '#1c2340') +
    dot(0, -90, 9, GOLD) +
    mirrored('0,-64 7,-66 18,-80 9,-78 0,-76', GOLD),
  chef: () =>
    scatter('-38,-112,26 0,-122,32 38,-112,26', ([x, y, r]) => dot(x, y, r, '#fff')) +
    mirrored('0,-108 50,-104,0 54,-54,0.2 0,-60', '#fff') +
    mirrored('0,-72 54,-66,0 55,-50,0.2 0,-57', '#dcdbe8'),
  nurse: () =>
    mirrored('0,-98 40,-92,0.2 48,-62,0.2 0,-70', '#fff') +
    rect(-4, -93, 8, 20, '#f23d55', 2) +
    rect(-10, -87, 20, 8, '#f23d55', 2),
  /** A hood that leaves only the face free. */
  hood: (o: LookOptions = {}, isBack = false) =>
    path(
      'M0 -112C70 -104 92 -50 86 10C84 50 66 76 46 88H-46C-66 76 -84 50 -86 10C-92 -50 -70 -104 0 -112Z' +
        (isBack ? '' : 'M0 -46C-40 -46 -54 -18 -52 12C-50 44 -30 60 0 60C30 60 50 44 52 12C54 -18 40 -46 0 -46Z'),
      cloth(o, 'plum'),
      'fill-rule="evenodd"',
    ),
  /** Rollers, for whoever is not ready yet. */
  curlers: o => {
    const c = cloth(o, 'pink');
    const roller = (x: number, y: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        rect(-23, -13, 46, 26, c, 11) +
          repeat(3, i =>
            line(
              [
                [i * 12 - 12, -11],
                [i * 12 - 12, 11],
              ],
              light(c, 0.45),
              3,
            ),
          ) +
          oval(-22, 0, 5, 12, dark(c, 0.25)) +
          oval(22, 0, 5, 12, dark(c, 0.25)),
      );
    return roller(-46, -58, -48) + roller(46, -58, 48) + roller(0, -78, 0) + roller(0, -104, 0);
  },
  /** Laurel, as on statues. */
  wreath: o => {
    const c = cloth(o, '#4fae54');
    const leaf = (x: number, y: number, turn: number, shade: Hex) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        shape('0,0 9,-13 0,-32,0 -9,-13', shade) + line('0,-3 0,-26', light(shade, 0.35), 2),
      );
    const row = '4,-66,-64 22,-64,-52 38,-56,-36 50,-43,-18 57,-27,0';
    return pair(s =>
      scatter(
        row,
        ([x, y, turn]) => leaf(s * x, y, s * turn - s * 24, dark(c, 0.14)) + leaf(s * x, y, s * turn + s * 50, c),
      ),
    );
  },
  veil: o =>
    mirrored('0,-80 40,-68 62,-30 60,-36,0 36,-52 0,-60', cloth(o, 'white')) +
    scatter(
      '-40,-53 -20,-63 0,-66 20,-63 40,-53',
      ([x, y]) => star(x, y, 10, '#ff9dbf', 5, 0.65) + dot(x, y, 3, '#fff0a8'),
    ),
  phoenix: () =>
    mirrored('0,-118 16,-96,0.2 46,-112 50,-88,0.2 80,-92 62,-52,0.3 30,-62 0,-66', GOLD) +
    dot(0, -88, 10, '#f23d55') +
    pair(
      s =>
        dot(s * 30, -82, 7, '#37c9cd') +
        dot(s * 52, -74, 5, '#f23d55') +
        repeat(4, i => dot(s * (66 + i), -44 + i * 13, 4.5, i % 2 ? '#f23d55' : GOLD)),
    ),
  emperor: () =>
    mirrored('0,-92 44,-90,0 58,-44,0.2 0,-52', '#3b3145') +
    mirrored('0,-62 55,-56,0 59,-42,0.2 0,-50', GOLD) +
    rect(-72, -102, 144, 14, '#2b2233', 4) +
    repeat(7, i => repeat(5, k => dot(-60 + i * 20, -82 + k * 9, 3.6, k % 2 ? '#f23d55' : GOLD))),
  official: () =>
    mirrored('0,-112 34,-100 42,-58,0.2 0,-64', '#2f2a3e') +
    pair(s => oval(s * 78, -72, 36, 9, '#2f2a3e')) +
    dot(0, -80, 7, '#37c9cd'),
  party: o =>
    shape('0,-136,0 34,-60,0 0,-54 -34,-60,0', cloth(o, 'pink')) +
    dot(0, -138, 10, GOLD) +
    scatter('-8,-84 9,-100 12,-72', ([x, y]) => dot(x, y, 4.5, '#fff')),
  beanie: o => {
    const c = cloth(o, 'teal');
    return (
      dot(0, -104, 14, light(c, 0.5)) +
      mirrored('0,-96 50,-76 64,-34,0 0,-44', c) +
      mirrored('0,-52 62,-46,0.3 64,-26,0.3 0,-36', dark(c, 0.2))
    );
  },
  /** A towel round wet hair. */
  towel: o => {
    const c = cloth(o, 'white');
    return (
      mirrored('0,-122 40,-108 66,-66 64,-32,0.3 0,-46', c) +
      line('-52,-44 -34,-78 14,-114', dark(c, 0.14), 5) +
      line('-10,-52 30,-74 50,-98', dark(c, 0.14), 5) +
      mirrored('0,-56 62,-48,0.3 65,-26,0.3 0,-38', dark(c, 0.08))
    );
  },
  straw: () =>
    mirrored('0,-108 38,-98 48,-62,0 0,-60', '#f7cf78') +
    mirrored('0,-76 48,-74,0 50,-60,0 0,-58', '#e2552c') +
    oval(0, -54, 88, 17, '#f3bd5a') +
    mirrored('0,-62 50,-62,0 48,-54 0,-50', '#e2552c'),
  top: o => {
    const c = cloth(o, 'plum');
    return (
      mirrored('0,-150 46,-150,0.2 42,-62,0 0,-58', c) +
      mirrored('0,-84 43,-84,0 42,-60,0 0,-56', '#f23d55') +
      mirrored('0,-64 44,-66,0.4 78,-62,0.8 62,-42 0,-48', dark(c, 0.4))
    );
  },
  detective: o => {
    const c = cloth(o, '#b98a55');
    return (
      mirrored('0,-104 22,-116 46,-98 54,-56,0 0,-58', c) +
      mirrored('0,-76 51,-74,0 55,-56,0 0,-56', dark(c, 0.45)) +
      mirrored('0,-62 52,-64 88,-52 62,-38 0,-44', dark(c, 0.12))
    );
  },
  catEars: o => {
    const c = cloth(o, 'black');
    return pair(
      s =>
        shape(flip('18,-66,0 44,-116,0.2 60,-44,0', s), c) + shape(flip('30,-68,0 44,-98,0.2 52,-54,0', s), '#ff9dbf'),
    );
  },
  witch: o => {
    const c = cloth(o, 'plum');
    return (
      shape('-46,-58 -14,-112 8,-160 40,-168,0 30,-140 46,-58', c) +
      oval(0, -56, 90, 16, dark(c, 0.3)) +
      shape('-46,-76,0 46,-76,0 48,-58,0 -48,-58,0', '#ff8a3c')
    );
  },
  santa: () =>
    shape('-52,-56 -34,-104 16,-124 66,-84 78,-50 52,-78 50,-56', '#f23d55') +
    dot(78, -46, 14, '#fff') +
    mirrored('0,-68 54,-62 66,-46 54,-34 0,-44', '#fff'),
  graduate: () =>
    mirrored('0,-84 44,-78,0 54,-44,0.2 0,-54', '#34305a') +
    shape('0,-122,0 92,-92,0 0,-66,0 -92,-92,0', '#46417a') +
    line('0,-94 62,-84 64,-50', GOLD, 4) +
    dot(64, -46, 7, GOLD),
  soldier: () =>
    mirrored('0,-102 40,-94 62,-60 68,-40,0 0,-50', '#6f8a4a') + mirrored('0,-56 66,-48,0 64,-36 0,-44', '#4f6538'),
  builder: o => {
    const c = cloth(o, 'yellow');
    return (
      mirrored('0,-108 38,-100 62,-64 62,-50,0 0,-58', c) +
      mirrored('0,-62 70,-56 70,-42 0,-48', dark(c, 0.18)) +
      rect(-8, -112, 16, 50, light(c), 6)
    );
  },
  bow: o => {
    const c = cloth(o, 'red');
    return pair(s => shape(flip('0,-70 22,-92 48,-96 46,-62 22,-58', s), c)) + dot(0, -74, 11, dark(c));
  },
  /** The eyes of a frog, who looks over the water with them. */
  frog: o => {
    const c = cloth(o, 'green');
    return (
      mirrored('0,-74 40,-66 58,-40 56,-26,0 0,-48,0', c) +
      pair(s => dot(s * 34, -80, 23, c) + dot(s * 34, -82, 15, '#fff') + dot(s * 31, -80, 8, '#3b3145'))
    );
  },
  bunnyEars: o =>
    pair(
      s =>
        shape(flip('12,-62 14,-124 30,-146 44,-120 38,-56', s), cloth(o, 'white')) +
        shape(flip('20,-70 24,-116 30,-128 36,-112 32,-66', s), '#ff9dbf'),
    ),
  devilHorns: () => pair(s => shape(flip('22,-62,0 34,-92 58,-110,0 56,-78 48,-48,0', s), '#d92a45')),
  antlers: o => pair(s => group(`translate(${s * 24} -54) scale(${s * 0.9} 0.9)`, antler(cloth(o, 'gold')))),
  halo: () => `<ellipse cx="0" cy="-100" rx="40" ry="10" fill="none" stroke="#ffd95c" stroke-width="8"/>`,
} satisfies Record<string, (o: LookOptions) => Svg>;
export type HatName = `${keyof typeof HATS}Hat`;
