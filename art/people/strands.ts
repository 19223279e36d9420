// Bangs and locks beside the ears, apart from the rest of the hair:
// for whoever is put together piece by piece. All in head space.
import { dark, dot, flip, type Hex, light, line, oval, pair, repeat, type Svg, shape } from '../draw.ts';
import type { Figure, Piece } from './body.ts';
import { hairy, type LookOptions } from './hats.ts';

const strand =
  (draw: (c: Hex) => Svg) =>
  (_: Figure, o: LookOptions): Piece[] => [{ bone: 'head', z: 77, svg: draw(hairy(o, 'brown')) }];
const seams = (c: Hex, ...xs: readonly number[]) =>
  xs
    .map(x =>
      line(
        [
          [x, -44],
          [x, -24],
        ],
        dark(c, 0.25),
        3,
      ),
    )
    .join('');

export const STRANDS = {
  /** Cut along a ruler. */
  bluntBangs: strand(c => shape('-54,-46 54,-46 56,-14,0 -56,-14,0', c) + seams(c, -34, -12, 12, 34)),
  /** Open in the middle, like a curtain. */
  curtainBangs: strand(c =>
    pair(
      s =>
        shape(flip('0,-56 36,-50 58,-20 60,12,0 46,-10 22,-30 2,-42', s), c) +
        line(flip('8,-48 36,-30 52,-8', s), light(c, 0.25), 3),
    ),
  ),
  /** By a child with paper scissors, or by a dog. */
  choppyBangs: strand(c =>
    shape('-54,-48 54,-48 54,-8,0 42,-26,0 32,2,0 18,-28,0 4,-12,0 -10,-30,0 -22,4,0 -36,-26,0 -54,-4,0', c),
  ),
  /** All to one side. */
  sweptBangs: strand(
    c =>
      shape('-50,-46 20,-58 56,-40 62,14,0 44,-6 12,-16 -30,-20 -58,-22,0', c) +
      line('-34,-34 16,-34 50,-10', light(c, 0.25), 3),
  ),
  /** One curl on a bare forehead. */
  curlBangs: strand(
    c => shape('-8,-62 14,-60 24,-38 14,-18 -6,-18 -12,-32,0 2,-28 8,-36 2,-48', c) + dot(-4, -24, 7, c),
  ),
  /** Like noodles. */
  straightLocks: strand(c => pair(s => shape(flip('50,-20 64,-16 64,66,0 54,66,0', s), c))),
  /** Like springs. */
  curlyLocks: strand(c =>
    pair(s => repeat(4, i => oval(s * 59, -4 + i * 20, 11, 8, 'none', `stroke="${c}" stroke-width="7"`))),
  ),
  braidedLocks: strand(c =>
    pair(
      s =>
        repeat(5, i => oval(s * (59 + (i % 2 ? 3 : -3)), -8 + i * 16, 10, 10, i % 2 ? c : dark(c, 0.15))) +
        dot(s * 59, 72, 8, '#f2574f'),
    ),
  ),
  /** They turn up at the end. */
  flickedLocks: strand(c => pair(s => shape(flip('50,-20 62,-18 66,26 84,40 96,26,0 90,52 68,56 54,34', s), c))),
  /** Rings, as if of wire. */
  ringLocks: strand(c =>
    pair(s => line(flip('58,-16 60,18', s), c, 7) + oval(s * 62, 38, 18, 18, 'none', `stroke="${c}" stroke-width="8"`)),
  ),
} satisfies Record<string, (m: Figure, o: LookOptions) => Piece[]>;
