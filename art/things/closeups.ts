// Parts of people, larger than life: for levels that look after them. The colour is that of the skin.
import { dark, dot, type Hex, light, line, mirrored, oval, pair, rect, repeat, type Svg, shape } from '../draw.ts';
import { turned } from './forms.ts';
import type { Rows } from './row.ts';

const SKIN = '#ffd0ad';

/** The back of a hand, held up, with its thumb to the left. */
const backOfHand = (c: Hex): Svg => {
  const finger = (x: number, top: number, wide: number) =>
    rect(x - wide / 2, top, wide, -180 - top, dark(c, 0.12), wide / 2) +
    rect(x - wide / 2 + 6, top + 6, wide - 12, -180 - top, c, wide / 2 - 6) +
    line(
      [
        [x - wide * 0.22, top + 150],
        [x + wide * 0.22, top + 150],
      ],
      dark(c, 0.16),
      6,
    );
  return (
    turned(-38, rect(-40, -250, 80, 290, dark(c, 0.12), 40) + rect(-33, -243, 66, 290, c, 33), -96, -70) +
    finger(-78, -560, 76) +
    finger(6, -606, 78) +
    finger(90, -566, 76) +
    finger(168, -484, 66) +
    shape('-122,-300,0.4 204,-300,0.4 210,-170 150,-50 120,0,0.3 -70,0,0.3 -96,-60 -130,-170', dark(c, 0.12)) +
    shape('-112,-330,0.4 196,-330,0.4 200,-170 140,-56 112,0,0.3 -62,0,0.3 -88,-64 -118,-170', c) +
    line('-30,-250 -20,-200', dark(c, 0.1), 8) +
    line('48,-256 50,-204', dark(c, 0.1), 8) +
    line('122,-244 116,-196', dark(c, 0.1), 8)
  );
};

export const CLOSEUPS = {
  belly: [
    SKIN,
    c =>
      oval(0, -44, 58, 44, dark(c, 0.08)) +
      oval(0, -48, 56, 42, c) +
      oval(0, -38, 7, 9, dark(c, 0.3)) +
      line('-30,-70 -14,-78', light(c, 0.5), 8),
  ],
  /** As long as ghosts have it, hanging down. */
  tongue: [
    '#e8365d',
    c =>
      rect(-26, -150, 52, 150, dark(c, 0.12), 26) +
      rect(-24, -150, 48, 146, c, 24) +
      line('0,-146 0,-40', dark(c, 0.2), 5) +
      line('-12,-60 -12,-30', light(c, 0.4), 6),
  ],
  /** The right ear of somebody who looks at us; it joins the head at its left edge. */
  bigEar: [
    SKIN,
    c =>
      shape(
        '-150,-470,0.6 -96,-590 40,-650 170,-580 214,-430 176,-280 118,-180 90,-60 10,0 -84,-34 -120,-130 -150,-180,0.6',
        dark(c, 0.12),
      ) +
      shape(
        '-150,-480,0.6 -96,-598 36,-652 160,-586 200,-434 164,-290 106,-190 78,-74 6,-16 -78,-46 -116,-140 -150,-190,0.6',
        c,
      ) +
      // the rim rolls inwards, and round the hole the ear lies deeper
      shape(
        '-92,-470 -58,-556 34,-594 122,-544 150,-430 124,-310 70,-216 40,-126 -10,-106 -54,-150 -92,-230 -110,-340',
        dark(c, 0.13),
      ) +
      shape(
        '-66,-440 -34,-520 40,-548 102,-500 118,-420 94,-330 40,-250 4,-170 -34,-190 -74,-260 -88,-350',
        dark(c, 0.05),
      ) +
      line('92,-498 36,-420 52,-330 22,-262', light(c, 0.45), 22) +
      shape('-96,-400 -40,-408 12,-366 20,-300 -14,-244 -70,-246 -104,-300', dark(c, 0.24)) +
      turned(-14, oval(0, 0, 46, 60, '#7a3b46') + oval(6, 6, 32, 44, '#4d2434'), -52, -322) +
      shape('-130,-420,0.4 -86,-392 -78,-330 -92,-270 -132,-244,0.4', c) +
      line('-92,-386 -80,-330 -94,-276', dark(c, 0.16), 7) +
      oval(20, -66, 34, 26, light(c, 0.35)) +
      line('-44,-622 40,-636 124,-590', light(c, 0.5), 14),
  ],
  /** The right foot of a giant who lies on his back, as tall as a house: his toes are at the top. */
  bigFoot: [
    SKIN,
    c => {
      const toes = [
        [-138, -470, 92, 128],
        [-18, -492, 54, 84],
        [76, -468, 50, 76],
        [156, -424, 46, 68],
        [222, -366, 42, 60],
      ] as const;
      const toe = ([x, y, rx, ry]: (typeof toes)[number]) =>
        oval(x, y, rx, ry, dark(c, 0.12)) + oval(x - 3, y - 4, rx - 7, ry - 6, c);
      const nail = ([x, y, rx, ry]: (typeof toes)[number]) =>
        oval(x - 2, y - ry * 0.38, rx * 0.62, ry * 0.46, dark(c, 0.14)) +
        oval(x - 2, y - ry * 0.42, rx * 0.56, ry * 0.4, '#fff1e6');
      return (
        shape(
          '-226,-430 -246,-300 -214,-140 -190,0,0.3 190,0,0.3 216,-150 262,-290 258,-370 120,-450 -60,-470',
          dark(c, 0.12),
        ) +
        toes.map(toe).join('') +
        shape('-214,-410 -234,-300 -202,-140 -180,0,0.3 178,0,0.3 204,-150 248,-290 236,-350 110,-426 -60,-440', c) +
        line('-150,-330 -40,-350 90,-330 190,-290', dark(c, 0.1), 10) +
        line('-196,-250 -176,-120', light(c, 0.5), 16) +
        toes.map(nail).join('')
      );
    },
  ],
  /** The back of a left hand, held up; its nails are drawn by whoever does them. */
  bigHand: [SKIN, backOfHand],
  /** One's own right arm, as one sees it, down to the edge of the screen. */
  ownArm: [SKIN, c => rect(-84, -40, 212, 1040, dark(c, 0.12), 30) + rect(-74, -40, 192, 1040, c, 30) + backOfHand(c)],
  /** … and its sleeve. */
  ownSleeve: [
    '#fcb62e',
    c =>
      shape('-124,80,0.2 168,80,0.2 230,1000,0 -186,1000,0', c) +
      rect(-132, 60, 308, 54, dark(c, 0.16), 20) +
      line('-60,150 -90,990', dark(c, 0.1), 8) +
      line('90,150 120,990', dark(c, 0.1), 8),
  ],
  /** Scales that grow on an arm whose owner isn't what he seems. */
  armScales: [
    '#5fc24a',
    c =>
      repeat(6, row =>
        repeat(4 - (row % 2), i => {
          const [x, y] = [-72 + i * 68 + (row % 2) * 34, -270 + row * 56];
          return (
            oval(x, y, 36, 40, dark(c, 0.22)) + oval(x, y - 5, 31, 34, c) + oval(x - 8, y - 14, 9, 10, light(c, 0.4))
          );
        }),
      ),
  ],
  /** Wide open, seen from where its dentist stands. */
  crocodileMouth: [
    '#5aa25c',
    c => {
      const tooth = (x: number, y: number, long: number) =>
        shape(
          [
            [x - 24, y, 0.3],
            [x + 24, y, 0.3],
            [x + 5, y + long, 0.3],
            [x - 5, y + long, 0.3],
          ],
          '#fffdf4',
        );
      const row = [-4, -3, -2, -1, 0, 1, 2, 3, 4];
      return (
        pair(s => dot(s * 160, -690, 78, dark(c, 0.1)) + dot(s * 160, -694, 66, c)) +
        mirrored('0,-716 170,-696 300,-590 334,-400 322,-170 230,-20 0,0', dark(c, 0.1)) +
        mirrored('0,-712 166,-690 288,-584 316,-400 306,-176 220,-34 0,-16', c) +
        pair(
          s => dot(s * 160, -700, 44, '#ffffff') + dot(s * 150, -686, 24, '#402a32') + dot(s * 143, -695, 8, '#fff'),
        ) +
        pair(s => oval(s * 44, -640, 15, 10, dark(c, 0.45))) +
        mirrored('0,-592 150,-574 250,-480 272,-330 256,-170 170,-70 0,-54', '#ff9db0') +
        mirrored('0,-556 136,-538 222,-450 238,-330 222,-190 148,-108 0,-94', '#9c3355') +
        mirrored('0,-440 80,-420 112,-340 84,-270 0,-256', '#6b1f3d') +
        mirrored('0,-300 90,-286 142,-200 120,-120 0,-108', '#ff7f97') +
        line('0,-270 0,-150', '#e0607c', 8) +
        row.map(i => tooth(i * 54, -574 + i * i * 8.5, 92 - Math.abs(i) * 6)).join('') +
        row.map(i => tooth(i * 50, -74 - i * i * 6, Math.abs(i) * 6 - 86)).join('')
      );
    },
  ],
  /** Kicks to the left, from as far away as it takes: stretch it. The colour is that of the trousers. */
  longLeg: [
    '#4c7fc0',
    c =>
      shape('120,-44,0 -70,-38,0.4 -70,-12,0.4 120,-4,0', c) +
      shape('-66,-42,0.3 -108,-70 -124,-60 -120,0 -104,4 -66,-8,0.3', '#f2455f') +
      shape('-112,-68 -126,-60 -122,0 -112,4', '#fff6ec'),
  ],
} satisfies Rows;
