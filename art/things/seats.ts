// Seats, tables and beds.
import {
  dark,
  dot,
  flip,
  type Hex,
  heart,
  light,
  mirrored,
  oval,
  pair,
  rect,
  repeat,
  scatter,
  shape,
  star,
} from '../draw.ts';
import { block, GOLD, legs, NIGHT, PALE, poly, STEEL, stroke, WOOD } from './forms.ts';
import type { Rows } from './row.ts';

const couch = (w: number, c: Hex) =>
  pair(s => block(16, 22, dark(c, 0.6), s * (w / 2 - 34))) +
  block(w - 30, 176, dark(c, 0.12), 0, -14, 34) +
  rect(-w / 2 + 44, -122, w - 88, 58, light(c, 0.14), 16) +
  (w > 220 ? rect(-2, -120, 4, 52, dark(c, 0.1)) : '') +
  block(w - 60, 56, c, 0, -16, 10) +
  pair(s => block(58, 116, light(c, 0.05), s * (w / 2 - 29), -14, 26) + dot(s * (w / 2 - 29), -102, 15, dark(c, 0.1)));
const headboard = {
  plain: (w: number, c: Hex) => block(w, 214, c, 0, 0, 26) + block(w - 44, 168, light(c, 0.15), 0, -24, 18),
  heart: (w: number, c: Hex) =>
    mirrored(
      [
        [0, -188],
        [w * 0.28, -236],
        [w * 0.52, -176],
        [w * 0.5, 0, 0],
        [0, 0],
      ],
      c,
    ) + heart(0, -160, 26, light(c, 0.4)),
  palace: (w: number, c: Hex) =>
    pair(s => block(22, 420, dark(c, 0.1), s * (w / 2 + 10), 0, 4)) +
    block(w, 250, c, 0, 0, 4) +
    block(w + 60, 46, c, 0, -400, 6) +
    repeat(5, i => dot((i - 2) * 62, -423, 11, GOLD)) +
    pair(s =>
      shape(
        flip(
          [
            [w / 2 + 8, -402, 0],
            [40, -402, 0],
            [w / 2 - 30, -300],
            [w / 2 + 4, -180, 0],
          ],
          s,
        ),
        '#e5334d',
      ),
    ),
  hospital: (w: number) =>
    pair(s => block(14, 190, STEEL, s * (w / 2 - 8), 0, 6)) +
    block(w, 16, STEEL, 0, -176, 8) +
    block(w, 12, STEEL, 0, -130, 6),
};

export const SEATS = {
  chair: [
    '#e08a4a',
    c =>
      rect(-58, -236, 116, 30, c, 10) +
      rect(-58, -190, 116, 20, c, 8) +
      pair(s => block(16, 240, dark(c, 0.2), s * 56) + block(14, 96, dark(c, 0.3), s * 48)) +
      block(136, 24, light(c, 0.16), 0, -94, 9),
  ],
  officeChair: [
    '#5a6fd8',
    c =>
      scatter(
        '-54,0 54,0 0,4',
        ([x]) =>
          stroke(
            [
              [0, -34],
              [x, -14],
            ],
            NIGHT,
            10,
          ) + dot(x, -9, 9, STEEL),
      ) +
      rect(-6, -90, 12, 58, STEEL) +
      block(112, 150, c, 0, -112, 26) +
      block(84, 116, light(c, 0.15), 0, -130, 18) +
      block(132, 34, dark(c, 0.15), 0, -84, 15),
  ],
  stool: [
    '#c9824c',
    c =>
      pair(s => poly(flip('30,-96 44,-96 58,0 42,0', s), dark(c, 0.25))) +
      block(84, 10, dark(c, 0.35), 0, -40, 4) +
      block(124, 24, c, 0, -92, 10),
  ],
  sofa: ['#5fa8e8', c => couch(380, c)],
  armchair: ['#f2755a', c => couch(220, c)],
  bench: [
    '#c9824c',
    c =>
      pair(s => block(16, 168, NIGHT, s * 130, 0, 5)) +
      [160, 128, 84].map((y, i) => block(320, i === 2 ? 20 : 24, i === 2 ? light(c, 0.15) : c, 0, -y + 12, 7)).join(''),
  ],
  planeSeat: [
    '#6f93d8',
    c =>
      block(158, 58, light(c, 0.12), 0, -40, 22) +
      pair(s => block(26, 30, dark(c, 0.5), s * 62) + block(30, 118, dark(c, 0.22), s * 90, -26, 14)),
    c =>
      block(172, 300, dark(c, 0.1), 0, -50, 46) + block(148, 268, c, 0, -60, 38) + rect(-56, -342, 112, 70, PALE, 24),
    [0, -196, 0.96],
  ],
  throne: [
    GOLD,
    c =>
      mirrored('0,-392 34,-350,0.4 84,-372,0.3 104,-320 112,0,0 0,0,0', c) +
      mirrored('0,-322 66,-314,0.5 78,-120,0 0,-120,0', '#d8323f') +
      dot(0, -346, 17, '#d8323f') +
      star(0, -232, 40, c, 8, 0.6) +
      dot(0, -232, 17, '#d8323f') +
      pair(
        s =>
          block(44, 158, dark(c, 0.14), s * 122, 0, 12) +
          dot(s * 122, -158, 26, c) +
          dot(s * 122, -158, 12, dark(c, 0.3)),
      ) +
      block(206, 40, '#ee5468', 0, -98, 14) +
      block(212, 100, dark(c, 0.1), 0, 0, 6) +
      repeat(5, i => dot((i - 2) * 38, -50, 11, '#d8323f')) +
      block(330, 18, dark(c, 0.35), 0, 0, 6),
  ],
  table: [
    '#d8934f',
    (c, { cloth }) =>
      pair(s => block(20, 170, dark(c, 0.3), s * 140, 0, 4)) +
      (cloth
        ? rect(-170, -182, 340, 92, cloth, 4) +
          repeat(8, i => dot(-149 + i * 42.5, -92, 21, cloth)) +
          block(340, 20, light(cloth, 0.3), 0, -166, 8)
        : block(290, 26, dark(c, 0.15), 0, -142, 4) + block(340, 24, light(c, 0.12), 0, -162, 9)),
  ],
  roundTable: [
    '#b9592f',
    c =>
      poly('-16,-150 16,-150 26,-16 -26,-16', dark(c, 0.25)) +
      block(130, 20, dark(c, 0.35), 0, 0, 9) +
      oval(0, -148, 190, 34, dark(c, 0.2)) +
      oval(0, -162, 190, 34, c) +
      oval(0, -166, 150, 24, light(c, 0.18)),
  ],
  bed: [
    '#5fa8e8',
    (c, o) => {
      const w = 300;
      const lump = o.full ? 46 : 0;
      return (
        (o.quilt === false
          ? block(w, 104, '#ffffff', 0, -18, 14)
          : mirrored(
              [
                [0, -128 - lump],
                [w * 0.3, -124 - lump],
                [w / 2 + 12, -104, 0.4],
                [w / 2 + 16, -16, 0.2],
                [0, -16, 0],
              ],
              c,
            ) +
            mirrored(
              [
                [0, -128 - lump],
                [w * 0.3, -124 - lump],
                [w / 2 + 12, -104, 0.4],
                [w / 2 + 12, -78, 0.4],
                [0, -100 - lump * 0.8],
              ],
              light(c, 0.5),
            ) +
            scatter('-90,-50 0,-62 90,-50', ([x, y]) => star(x, y, 13, light(c, 0.3), 5, 0.6))) +
        block(w + 34, 26, dark(o.wood ?? WOOD, 0.14), 0, -8, 6) +
        legs(w + 20, o.wood ?? WOOD, 12)
      );
    },
    (_c, o) =>
      headboard[o.kind ?? 'plain'](320, o.wood ?? WOOD) +
      block(310, 120, '#fff', 0, -18, 16) +
      (o.kind === 'hospital' || o.single ? [0] : [-1, 1])
        .map(s => rect(s * 72 - 64, -170, 128, 62, '#ffffff', 26) + rect(s * 72 - 64, -130, 128, 22, PALE, 11))
        .join(''),
    [-72, -134, 0.62],
  ],
  /** For one pupil, seen from the blackboard. */
  schoolDesk: [
    '#e0a565',
    c =>
      pair(s => block(16, 150, '#8f9bb5', s * 118, 0, 4)) +
      block(236, 96, dark(c, 0.12), 0, -44, 6) +
      rect(-104, -128, 208, 10, dark(c, 0.28), 5) +
      block(284, 22, light(c, 0.12), 0, -140, 8),
    c => block(150, 120, dark(c, 0.3), 0, -130, 16),
    [0, -236, 0.86],
  ],
} satisfies Rows;
