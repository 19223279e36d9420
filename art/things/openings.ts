// Doors, windows and what hangs before them.
import { dark, dot, flip, light, line, pair, rect, repeat, shape, star } from '../draw.ts';
import { doorway } from './cases.ts';
import { block, GOLD, knob, NIGHT, PALE, PAPER, poly, puffs, RED, ring, SKY, STEEL, swung, WOOD } from './forms.ts';
import type { Rows } from './row.ts';

export const OPENINGS = {
  door: [
    '#d2854a',
    (c, o) =>
      doorway(
        196,
        420,
        c,
        o,
        pair(
          s => rect(s * 44 - 32, -388, 64, 160, dark(c, 0.12), 8) + rect(s * 44 - 32, -196, 64, 160, dark(c, 0.12), 8),
        ) + knob(82, -206, GOLD, 10),
      ),
  ],
  cellDoor: [
    '#7f8aa6',
    (c, o) =>
      doorway(
        196,
        420,
        c,
        o,
        rect(-56, -370, 112, 90, NIGHT, 6) +
          repeat(4, i => rect(-44 + i * 25, -370, 9, 90, light(c, 0.4))) +
          rect(-66, -250, 132, 10, dark(c)) +
          rect(-66, -80, 132, 10, dark(c)) +
          rect(54, -214, 30, 46, dark(c, 0.4), 6) +
          dot(69, -196, 6, GOLD),
      ),
  ],
  palaceGate: [
    '#d8323f',
    (c, o) =>
      doorway(
        340,
        420,
        c,
        o,
        repeat(24, i =>
          dot([-142, -106, -70, -34, 34, 70, 106, 142][i % 8]!, -350 + Math.floor(i / 8) * 66, 10, GOLD),
        ) +
          rect(-3, -420, 6, 420, dark(c, 0.4)) +
          pair(s => dot(s * 30, -160, 20, GOLD) + ring(s * 30, -136, 19, dark(GOLD, 0.25), 7)),
        2,
      ) +
      block(430, 40, dark(c, 0.35), 0, -434, 8) +
      repeat(11, i => dot((i - 5) * 38, -434, 13, '#2f9e8f')),
  ],
  lift: [
    STEEL,
    (c, o) =>
      block(284, 440, light(c, 0.35), 0, 0, 8) +
      block(210, 372, o.open ? '#fff2cf' : c, 0, 0, 0) +
      (o.open
        ? rect(-105, -130, 210, 8, dark(c, 0.05)) +
          pair(s => block(22, 372, c, s * 94, 0, 0) + rect(s * 83 - 2, -372, 4, 372, dark(c)))
        : rect(-2, -372, 4, 372, dark(c, 0.4)) + pair(s => rect(s * 52 - 34, -352, 10, 330, light(c, 0.35)))) +
      rect(-46, -426, 92, 38, NIGHT, 8) +
      poly('-16,-398 16,-398 0,-418', '#ff6a4d') +
      dot(124, -190, 8, GOLD) +
      dot(124, -166, 8, PALE),
  ],
  /** One leaf of the doors of the backdrop `liftInside`. */
  liftDoor: [
    STEEL,
    c =>
      block(180, 500, c, 0, 0, 0) +
      pair(s => rect(s * 88 - 2, -500, 4, 500, dark(c, 0.3))) +
      rect(-64, -470, 14, 440, light(c, 0.35)) +
      rect(-40, -470, 6, 440, light(c, 0.35)),
  ],
  window: [
    '#fffaf2',
    (c, o) => {
      const sky = o.night ? '#3d4b9e' : SKY;
      return (
        block(246, 286, c, 0, 0, 8) +
        block(210, 250, sky, 0, -18, 0) +
        (o.night
          ? (o.moonless ? '' : dot(52, -196, 24, '#ffe9a6')) +
            star(-50, -210, 9, '#fff6d6', 4, 0.35) +
            star(-20, -130, 7, '#fff6d6', 4, 0.35)
          : o.sunny
            ? dot(40, -204, 48, '#ffe9a6') + dot(40, -204, 34, '#ffd23d')
            : puffs('-44,-120,22 -16,-136,30 18,-122,24', '#fff') + rect(-62, -122, 100, 24, '#fff', 12)) +
        (o.open
          ? pair(s => swung(s * 105, -18, 110, 250, '#bfeaff', s))
          : rect(-6, -268, 12, 250, c) + rect(-105, -152, 210, 10, c)) +
        block(282, 18, dark(c, 0.12), 0, 0, 6)
      );
    },
  ],
  /** Without its glass and its wall. */
  windowFrame: [
    '#fffaf2',
    c =>
      rect(-123, -286, 246, 18, c) +
      rect(-123, -20, 246, 20, c) +
      pair(s => rect(s * 114 - 9, -286, 18, 286, c)) +
      rect(-6, -268, 12, 250, c) +
      rect(-105, -152, 210, 10, c) +
      block(282, 18, dark(c, 0.12), 0, 0, 6),
  ],
  /** A window of the old days: wooden, with paper panes. */
  shutters: [
    '#9a5b3c',
    (c, o) => {
      const panes = (x: number) =>
        rect(x - 44, -254, 88, 222, '#fbeed0', 4) +
        repeat(2, i => rect(x - 19 + i * 30, -254, 8, 222, c)) +
        repeat(4, i => rect(x - 44, -214 + i * 46, 88, 8, c));
      return (
        block(246, 286, dark(c, 0.3), 0, 0, 8) +
        (o.open
          ? block(210, 250, SKY, 0, -18, 0) +
            puffs('-44,-120,22 -16,-136,30 18,-122,24', '#fff') +
            rect(-62, -122, 100, 24, '#fff', 12) +
            pair(s => swung(s * 105, -18, 110, 250, c, s))
          : pair(s => block(103, 250, c, s * 53, -18, 4) + panes(s * 53)) + pair(s => dot(s * 8, -143, 7, GOLD))) +
        block(282, 18, dark(c, 0.12), 0, 0, 6)
      );
    },
  ],
  /** Of bamboo, let down before a window; rolled up it hangs at its upper edge. */
  blind: [
    '#dcb878',
    (c, o) =>
      (o.rolled
        ? rect(-112, -204, 224, 30, dark(c, 0.12), 15) + pair(s => rect(s * 62 - 4, -206, 8, 34, RED, 4))
        : repeat(13, i => rect(-110, -200 + i * 15, 220, 12, i % 2 ? c : light(c, 0.25), 5)) +
          pair(s => rect(s * 62 - 3, -200, 6, 192, dark(c, 0.3)))) + rect(-118, -212, 236, 14, dark(WOOD, 0.25), 7),
  ],
  curtains: [
    '#f2596f',
    (c, o) => {
      const inner = Number(o.open ?? 0) * 118;
      return (
        block(348, 12, dark(WOOD, 0.2), 0, -330, 6) +
        pair(
          s =>
            dot(s * 176, -336, 12, dark(WOOD, 0.2)) +
            shape(
              flip(
                [
                  [160, -328, 0],
                  [inner, -328, 0],
                  [inner + (o.open ? 14 : 0), -150, 0.5],
                  [inner - (o.open ? -26 : 0), -4, 0],
                  [162, -4, 0],
                ],
                s,
              ),
              c,
            ) +
            repeat(o.open ? 1 : 3, i =>
              line(
                [
                  [s * (inner + 34 + i * 42), -316],
                  [s * (inner + 38 + i * 42), -8],
                ],
                dark(c, 0.16),
                8,
              ),
            ) +
            (o.open ? rect(s * 138 - 26, -160, 52, 14, GOLD, 6) : ''),
        )
      );
    },
  ],
  screen: [
    '#e9a94e',
    c =>
      [-1, 0, 1]
        .map(i => {
          const x = i * 104;
          const slant = [
            [x - 50, i < 0 ? -306 : -320],
            [x + 50, i > 0 ? -306 : -320],
            [x + 50, 0],
            [x - 50, 0],
          ];
          return (
            poly(slant, dark(c, i ? 0.3 : 0.2)) +
            rect(x - 40, -302, 80, 282, PAPER, 4) +
            (i ? '' : dot(0, -232, 24, '#f2596f')) +
            shape(
              [
                [x - 40, -20, 0],
                [x - 40, -90],
                [x, -150 - i * 20],
                [x + 40, -100],
                [x + 40, -20, 0],
              ],
              '#7fc4b2',
            )
          );
        })
        .join(''),
  ],
} satisfies Rows;
