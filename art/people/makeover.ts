// Faces with make-up, and with what should never have touched them. All in head space.
import { dark, flip, light, line, mirrored, oval, pair, path, rect, repeat, type Svg, shape } from '../draw.ts';
import type { Figure, Piece } from './body.ts';
import { cloth, hairy, type LookOptions } from './hats.ts';
import { faceOutline } from './skin.ts';

type Draw = (m: Figure, o: LookOptions) => Svg;
const face =
  (z: number, draw: Draw) =>
  (m: Figure, o: LookOptions): Piece[] =>
    m.back ? [] : [{ bone: 'head', z, svg: draw(m, o) }];

const cheek = (m: Figure, side: number) =>
  oval(side * 50, 32, 27, 25, m.skin) + oval(side * 52, 34, 15, 11, '#ff6f6f', 'opacity=".45"');
const SMILE = '-31,28,0.3 0,32 31,28,0.3 22,52 0,61 -22,52';
const smile = (teeth: Svg) => shape(SMILE, '#8c1636') + teeth + path('M-14 54Q0 46 14 54Q0 61 -14 54Z', '#ff6a7d');
const tooth = (i: number, c: string) => rect(-24 + i * 8, 32 - Math.abs(i - 2.5) * 0.6, 7.4, 13, c, 2.5);

export const MAKEOVER = {
  /** One eyebrow for both eyes. */
  monobrow: face(74, (_, o) => {
    const c = hairy(o, 'black');
    return (
      shape('-46,-12,0.2 -24,-27 0,-19 24,-27 46,-12,0.2 24,-14 0,-7 -24,-14', c) +
      line('-14,-18 -17,-27', c, 3) +
      line('0,-16 1,-25', c, 3) +
      line('14,-18 18,-27', c, 3)
    );
  }),
  /** Lifted at somebody, and far too high. */
  raisedBrows: face(98, (_, o) => {
    const c = hairy(o, 'black');
    return pair(s => shape(flip('6,-12,0.2 27,-42 50,-12,0.2 28,-27', s), c));
  }),
  /** Hair over the eyes, which neither see nor are seen. */
  longFringe: face(76, (_, o) => {
    const c = hairy(o, 'black');
    return (
      mirrored('0,-66 40,-56 60,-22 58,14,0 44,20 30,14 14,22 0,15', c) +
      pair(s => line(flip('14,-48 20,8', s), light(c, 0.25), 3) + line(flip('36,-40 42,6', s), light(c, 0.25), 3))
    );
  }),
  /** Make-up for a long night, seen after it. */
  smokyEyes: face(71, () =>
    pair(
      s =>
        shape(flip('2,-6 20,-28 50,-26,0.3 58,-8,0 50,14 36,30 12,24', s), '#3a2c46', 'opacity=".62"') +
        line(flip('20,22 19,44', s), '#3a2c46', 5, 'opacity=".5"') +
        line(flip('36,24 38,38', s), '#3a2c46', 5, 'opacity=".5"'),
    ),
  ),
  /** Dark rings under the eyes. */
  eyeBags: face(71, m =>
    pair(s => oval(s * 25, 22, 19, 11, '#8a6a9c', 'opacity=".55"') + oval(s * 25, 14, 19, 10, m.skin)),
  ),
  eyeShadow: face(71, (_, o) =>
    pair(
      s =>
        shape(flip('9,0 14,-14 30,-20 52,-13,0.3 46,2,0', s), cloth(o, 'purple'), 'opacity=".8"') +
        line(flip('44,4 60,-10', s), dark(cloth(o, 'purple'), 0.3), 3.5),
    ),
  ),
  /** A forehead, a nose and cheeks that one could fry an egg on. */
  oily: face(
    74,
    () =>
      pair(s => oval(s * 42, 26, 10, 6, '#fff8d0', 'opacity=".85"')) +
      oval(-20, -36, 17, 6, '#fff8d0', 'opacity=".9"') +
      oval(3, 16, 5, 7, '#fff8d0', 'opacity=".9"') +
      line('34,-34 34,-48', '#ffe27a', 3) +
      line('27,-41 41,-41', '#ffe27a', 3),
  ),
  cucumber: face(77, () =>
    pair(
      s =>
        oval(s * 25, 6, 21, 20, '#4f9a3f') +
        oval(s * 25, 6, 17, 16, '#d5efb0') +
        repeat(6, i => {
          const turn = (i * Math.PI) / 3;
          return oval(s * 25 + Math.cos(turn) * 8, 6 + Math.sin(turn) * 8, 2.4, 2.4, '#a8cf7c');
        }),
    ),
  ),
  /** Drawn on in a hurry: one too high, one too low. */
  crookedBrows: face(75, (_, o) => {
    const c = hairy(o, 'brown');
    return shape('-50,-24,0.2 -28,-46 -6,-34,0.2 -28,-32', c) + shape('6,-8,0.2 26,-20 50,-4,0.2 28,-9', c);
  }),
  /** Shadows that should make a face slim, as broad as a finger. */
  contour: face(71, (_, o) => {
    const c = cloth(o, 'brown');
    return pair(
      s => line(flip('54,4 30,36', s), c, 9, 'opacity=".75"') + line(flip('9,-8 8,20', s), c, 5, 'opacity=".75"'),
    );
  }),
  /** Where tape was, or chilli. */
  redBrows: face(71, () => pair(s => oval(s * 25, -20, 23, 13, '#f0442e', 'opacity=".55"'))),
  /** Longer than nature allows; of wool, if it must be. */
  lashes: face(75, (_, o) =>
    pair(s =>
      repeat(6, i => {
        const turn = ((-100 + i * 15) * Math.PI) / 180;
        const on = (r: number, by = 0): [number, number] => [
          s * (25 + Math.cos(turn + by) * r),
          4 + Math.sin(turn + by) * r * 1.1,
        ];
        return shape([on(14, -0.12), on(21 + i, 0.06), on(26 + i * 1.6, 0.2), on(14, 0.14)], cloth(o, 'black'));
      }),
    ),
  ),
  /** Sauce, curry, or whatever else was at hand. */
  facePaint: face(71, (m, o) => mirrored(faceOutline(m), cloth(o, 'red'), 'opacity=".5"')),
  puffyCheeks: face(71, m => pair(s => cheek(m, s))),
  puffyCheek: face(71, m => cheek(m, 1)),
  longChin: face(
    71,
    m =>
      shape('-45,32 -19,88 0,114,0.3 19,88 45,32', m.skinShade) +
      shape('-40,30 -15,84 0,107,0.3 15,84 40,30', m.skin) +
      line('-7,92 0,97 7,92', m.skinShade, 3),
  ),
  /** A laugh that shows every tooth, in any colour. */
  teeth: face(73, (_, o) => smile(repeat(6, i => tooth(i, cloth(o, 'white'))))),
  missingTeeth: face(73, (_, o) => smile([0, 2, 5].map(i => tooth(i, cloth(o, 'white'))).join(''))),
  leafOnTeeth: face(
    74,
    () => shape('-10,34,0 0,30 9,35 12,45,0 2,47 -6,42', '#3fa34d') + line('-7,36 10,43', light('#3fa34d', 0.4), 2),
  ),
  braces: face(
    74,
    () =>
      line('-25,39 0,41 25,39', dark('#c9d2de', 0.2), 3.5) + repeat(6, i => rect(-23 + i * 8, 36, 5, 6, '#dfe6ef', 1)),
  ),
} satisfies Record<string, (m: Figure, o: LookOptions) => Piece[]>;
