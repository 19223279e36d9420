// Machines, and furniture that does something.
import { dark, dot, flip, heart, light, line, mirrored, oval, pair, path, rect, repeat, shape } from '../draw.ts';
import { written } from '../lettering.ts';
import {
  block,
  GOLD,
  hoop,
  lineUp,
  moved,
  NIGHT,
  PALE,
  poly,
  puffs,
  ring,
  STEEL,
  stroke,
  turned,
  WOOD,
} from './forms.ts';
import type { Rows } from './row.ts';

export const MACHINES = {
  airConditioner: [
    '#dfe8f7',
    (c, o) =>
      block(300, 110, c, 0, 0, 20) +
      rect(-150, -42, 300, 7, dark(c, 0.14)) +
      rect(-128, -28, 256, 14, o.on ? NIGHT : dark(c, 0.3), 7) +
      dot(116, -76, 10, o.on ? '#2fc073' : STEEL) +
      (o.on
        ? [-90, -30, 30, 90]
            .map(x =>
              line(
                [
                  [x, 14],
                  [x - 14, 36],
                  [x + 6, 58],
                  [x - 8, 84],
                ],
                o.hot ? '#ff8a5c' : '#5fc4f5',
                12,
              ),
            )
            .join('')
        : ''),
  ],
  fan: [
    '#3fb7e8',
    (c, o) =>
      oval(0, -8, 64, 14, dark(c, 0.25)) +
      rect(-8, -170, 16, 164, STEEL) +
      dot(0, -226, 108, c) +
      dot(0, -226, 96, '#e3f7ff') +
      (o.on
        ? dot(0, -226, 80, light(c, 0.45)) + ring(0, -226, 56, light(c, 0.7), 8)
        : repeat(3, i => turned(i * 120, shape('0,0,0 -36,-40 -16,-84 30,-76 26,-30', light(c, 0.1)), 0, -226))) +
      repeat(12, i => turned(i * 30, rect(-1.5, -96, 3, 96, dark(c, 0.1)), 0, -226)) +
      dot(0, -226, 19, dark(c, 0.2)),
  ],
  humidifier: [
    '#8fd8c8',
    (c, o) =>
      (o.on ? puffs('-6,-178,22 20,-206,28 -16,-238,32', '#dff1fb') : '') +
      shape('-50,-96 0,-150,0.5 50,-96 52,-20 34,0,0.4 -34,0,0.4 -52,-20', c) +
      shape('-50,-66 50,-66 52,-20 34,0,0.4 -34,0,0.4 -52,-20', dark(c, 0.15)) +
      block(20, 14, NIGHT, 0, -142, 5) +
      dot(0, -34, 10, o.on ? '#fff3b0' : PALE),
  ],
  heater: [
    '#ff8a5c',
    (c, o) =>
      pair(s => block(34, 16, NIGHT, s * 62, 0, 8)) +
      rect(-90, -160, 180, 12, dark(c, 0.3), 6) +
      rect(-90, -56, 180, 12, dark(c, 0.3), 6) +
      repeat(
        6,
        i =>
          rect(-88 + i * 30, -188, 25, 176, o.on ? c : PALE, 12) + rect(-82 + i * 30, -178, 5, 150, light(c, 0.5), 3),
      ) +
      (o.on
        ? repeat(3, i =>
            line(`${-52 + i * 52},-200 ${-64 + i * 52},-214 ${-40 + i * 52},-230 ${-52 + i * 52},-246`, '#ffb03a', 8),
          )
        : ''),
  ],
  /** It is midnight. */
  digitalClock: [
    NIGHT,
    c =>
      block(190, 92, c, 0, 0, 16) +
      rect(-82, -80, 164, 64, dark(c, 0.4), 8) +
      [-52, 12, 54].map(x => hoop(x, -48, 11, 19, '#5df0a0', 7)).join('') +
      dot(-20, -57, 5, '#5df0a0') +
      dot(-20, -39, 5, '#5df0a0'),
  ],
  wallClock: [
    '#f2596f',
    (c, o) => {
      const [h, m] = o.time ?? [10, 10];
      return (
        dot(0, -80, 80, c) +
        dot(0, -80, 64, '#ffffff') +
        repeat(12, i => turned(i * 30, rect(-3, -58, 6, i % 3 ? 7 : 13, STEEL, 3), 0, -80)) +
        turned(h * 30 + m / 2, rect(-5, -34, 10, 40, NIGHT, 5), 0, -80) +
        turned(m * 6, rect(-4, -50, 8, 56, NIGHT, 4), 0, -80) +
        dot(0, -80, 8, c)
      );
    },
  ],
  /** As tall as a man, just before midnight; its long hand and its pendulum are things of their own. */
  tallClock: [
    '#8f5236',
    c =>
      poly('-96,-470 0,-520 96,-470', dark(c, 0.2)) +
      block(180, 470, c, 0, 0, 10) +
      block(204, 36, dark(c, 0.25), 0, 0, 6) +
      block(204, 20, dark(c, 0.2), 0, -456, 6) +
      rect(-58, -292, 116, 232, dark(c, 0.6), 12) +
      dot(0, -374, 74, GOLD) +
      dot(0, -374, 62, '#fff6e3') +
      repeat(12, i => turned(i * 30, rect(-3, -56, 6, i % 3 ? 7 : 13, dark(c, 0.3), 3), 0, -374)) +
      turned(355, rect(-5, -32, 10, 36, NIGHT, 5), 0, -374),
  ],
  clockHand: [NIGHT, c => rect(-5, -54, 10, 54, c, 5) + poly('-12,-44 0,-66 12,-44', c)],
  pendulum: [GOLD, c => rect(-4, -190, 8, 150, dark(c, 0.15)) + dot(0, -34, 34, c) + dot(-8, -42, 12, light(c, 0.5))],
  loudspeaker: [
    NIGHT,
    (c, o) =>
      block(130, 230, c, 0, 0, 14) +
      dot(0, -172, 28, STEEL) +
      dot(0, -172, 14, NIGHT) +
      dot(0, -72, 50, STEEL) +
      dot(0, -72, 34, '#2b2446') +
      dot(0, -72, 14, STEEL) +
      (o.on
        ? pair(
            s =>
              line(flip('82,-160 98,-116 82,-72', s), '#ffb14e', 10) +
              line(flip('108,-184 132,-116 108,-48', s), '#ffb14e', 10),
          )
        : ''),
  ],
  vacuum: [
    '#f2455f',
    c =>
      stroke('30,-46 70,-120 10,-190 -60,-170 -112,-14', NIGHT, 13) +
      poly('-152,0 -146,-22 -84,-22 -78,0', NIGHT) +
      moved(60, 0, mirrored('0,-96 56,-88 84,-40 80,-10,0.3 0,-10,0', c)) +
      dot(90, -26, 26, NIGHT) +
      dot(90, -26, 11, PALE) +
      dot(8, -18, 18, NIGHT) +
      oval(52, -72, 24, 10, light(c, 0.4)),
  ],
  waterDispenser: [
    '#f5f7fc',
    (c, o) =>
      block(130, 220, dark(c, 0.08), 0, 0, 12) +
      rect(-50, -196, 100, 74, NIGHT, 8) +
      pair(s => rect(s * 24 - 8, -196, 16, 24, s > 0 ? '#5fb8ff' : '#f2596f', 4)) +
      (o.empty
        ? ''
        : shape('-20,-218,0 20,-218,0 50,-240 52,-336,0.4 -52,-336,0.4 -50,-240', '#8fd4fb') +
          rect(-52, -308, 104, 8, '#5fb8ff')) +
      (o.on ? rect(18, -172, 10, 40, '#7fd4fb', 5) : ''),
  ],
  carpet: [
    '#e5485f',
    (c, o) =>
      o.rolled
        ? block(260, 74, c, 0, 0, 37) +
          dot(124, -37, 37, dark(c, 0.3)) +
          ring(124, -37, 18, light(c, 0.4), 8) +
          rect(-90, -74, 24, 74, GOLD)
        : poly('-130,-150 130,-150 176,0 -176,0', c) +
          poly('-110,-134 110,-134 144,-18 -144,-18', light(c, 0.35)) +
          poly('-96,-124 96,-124 124,-30 -124,-30', c) +
          oval(0, -78, 62, 28, GOLD) +
          oval(0, -78, 34, 14, light(c, 0.35)) +
          repeat(13, i =>
            pair(s =>
              line(
                [
                  [s * (131 + i * 3.6), -146 + i * 12],
                  [s * (145 + i * 3.6), -144 + i * 12],
                ],
                light(c, 0.5),
                5,
              ),
            ),
          ),
  ],
  clothesRack: [
    STEEL,
    (c, o) =>
      pair(s => rect(s * 120 - 5, -300, 10, 296, c, 5) + block(70, 10, dark(c, 0.2), s * 120, 0, 5)) +
      block(266, 10, c, 0, -296, 5) +
      (o.full === false
        ? ''
        : ['#f2596f', '#fff0d2', '#5fb8ff', '#8b62bf']
            .map((d, i) => {
              const x = -84 + i * 56;
              return (
                stroke(
                  [
                    [x, -292],
                    [x, -276],
                  ],
                  NIGHT,
                  5,
                ) +
                shape(
                  [
                    [x - 8, -276, 0.2],
                    [x + 8, -276, 0.2],
                    [x + 32, -246, 0.2],
                    [x + 22, -226, 0],
                    [x + 24, -120 + (i % 2) * 30, 0.2],
                    [x - 24, -120 + (i % 2) * 30, 0.2],
                    [x - 22, -226, 0],
                    [x - 32, -246, 0.2],
                  ],
                  d,
                )
              );
            })
            .join('')),
  ],
  fireplace: [
    '#b5654a',
    (c, o) =>
      block(290, 230, c, 0, 0, 4) +
      repeat(18, i =>
        rect(
          -138 + (i % 6) * 48 + (Math.floor(i / 6) % 2) * 12,
          -214 + Math.floor(i / 6) * 22,
          40,
          15,
          dark(c, 0.15),
          3,
        ),
      ) +
      block(320, 22, light(WOOD, 0.1), 0, -224, 5) +
      shape('-96,0,0 -96,-100,0.6 0,-144 96,-100,0.6 96,0,0', '#3b2440') +
      (o.on === false
        ? ''
        : shape('0,-112,0 34,-56 48,-70,0 50,-20 0,-8 -50,-20 -44,-64,0 -28,-50', '#ff7a2e') +
          shape('4,-72,0 26,-28 0,-10 -24,-28', '#ffd23d')) +
      turned(8, block(110, 16, '#7a4a2e', 0, 0, 8), 0, -6) +
      turned(-8, block(110, 16, '#8f5a38', 0, 0, 8), 0, -4),
  ],
  fishTank: [
    '#5cc8f5',
    (c, o, put) =>
      block(250, 170, '#d9f3ff', 0, 0, 10) +
      rect(-117, -136, 234, 128, c, 6) +
      rect(-117, -34, 234, 26, '#f7d08a', 6) +
      lineUp(put, o.inside ?? ['tropical-fish', 'fish'], 0, -46, 72, 94) +
      pair(s => line(flip('92,-32 86,-60 96,-92', s), '#2fa56b', 10)) +
      block(262, 12, NIGHT, 0, -162, 5),
  ],
  /** Goes before the baby, so that one sees it through the glass. */
  incubator: [
    '#bdeaff',
    c =>
      pair(s => rect(s * 80 - 7, -50, 14, 50, STEEL) + dot(s * 80, -8, 11, NIGHT)) +
      block(236, 40, PALE, 0, -44, 10) +
      heart(88, -64, 9, '#f2455f') +
      rect(-112, -250, 224, 168, c, 34, 'opacity=".36"') +
      pair(s => ring(s * 62, -118, 22, '#ffffff', 7)) +
      line('-86,-214 -60,-232 -20,-234', '#ffffff', 9),
  ],
  drip: [
    STEEL,
    (c, o) =>
      pair(s =>
        stroke(
          [
            [0, -30],
            [s * 54, -8],
          ],
          c,
          13,
        ),
      ) +
      rect(-6, -320, 12, 300, c) +
      stroke('-50,-300 -50,-318 50,-318 50,-300', c, 12) +
      shape('16,-296,0.3 84,-296,0.3 80,-204,0.4 58,-184,0 42,-184,0 20,-204,0.4', '#bdeaff') +
      (o.full === false ? '' : rect(24, -258, 52, 56, '#5fc4f5', 5)) +
      stroke('50,-184 46,-110 92,-60', '#8fbfe6', 8),
  ],
  stretcher: [
    '#ff8a3c',
    c =>
      pair(s => stroke(flip('60,-60 110,-18', s), STEEL, 13) + dot(s * 112, -16, 16, NIGHT)) +
      block(360, 18, STEEL, 0, -62, 8) +
      block(300, 52, c, 0, -70, 14) +
      rect(-144, -156, 92, 44, '#ffffff', 18) +
      rect(56, -112, 14, 34, '#fff') +
      rect(46, -102, 34, 14, '#fff'),
  ],
  firstAidKit: [
    '#e8434f',
    c =>
      path('M-30 -104V-124H30V-104', 'none', `stroke="${dark(c, 0.3)}" stroke-width="12"`) +
      block(160, 106, c, 0, 0, 14) +
      dot(0, -53, 36, '#fff') +
      rect(-8, -77, 16, 48, c, 3) +
      rect(-24, -61, 48, 16, c, 3),
  ],
  treadmill: [
    NIGHT,
    (c, o) =>
      poly('-170,-34 120,-34 150,-10 -176,-10', c) +
      poly('-150,-34 108,-34 120,-24 -156,-24', STEEL) +
      stroke('126,-24 92,-246', '#f2455f', 18) +
      stroke('100,-200 20,-200', STEEL, 12) +
      turned(-12, rect(-30, -34, 74, 44, c, 8) + rect(-22, -28, 56, 24, o.on ? '#6df29b' : '#7fd4fb', 4), 84, -240) +
      pair(s => block(24, 12, dark(c, 0.4), s * 136)),
  ],
  scales: [
    '#f5f7fc',
    (c, o) =>
      block(180, 40, dark(c, 0.18), 0, 0, 12) +
      poly('-74,-92 74,-92 92,-30 -92,-30', c) +
      shape('-34,-84,0 34,-84,0 38,-60,0.2 -38,-60,0.2', NIGHT) +
      line(
        [
          [0, -62],
          [o.full ? 16 : -14, -80],
        ],
        '#f2596f',
        5,
      ),
  ],
  vent: [
    STEEL,
    (c, o) =>
      block(170, 120, o.open ? '#3b3145' : c, 0, 0, 8) +
      (o.open
        ? turned(
            32,
            block(170, 120, c, 0, 0, 8) + repeat(5, i => rect(-66, -100 + i * 18, 132, 9, dark(c, 0.4), 4)),
            60,
            -30,
          )
        : repeat(5, i => rect(-66, -104 + i * 20, 132, 10, dark(c, 0.45), 5)) +
          pair(s => dot(s * 74, -110, 5, NIGHT) + dot(s * 74, -10, 5, NIGHT))),
  ],
  blackboard: [
    '#2f8f74',
    (c, o) =>
      block(420, 240, WOOD, 0, 0, 8) +
      block(392, 212, c, 0, -14, 4) +
      (o.plain || o.text
        ? written(o.text ?? '', -180, -212, 360, 180, '#f3fff9', 96)
        : line('-160,-180 -40,-186', '#d5f0e4', 7) +
          line('-160,-140 -70,-144', '#d5f0e4', 7) +
          heart(96, -124, 30, '#ffb3cb')) +
      block(120, 12, light(WOOD, 0.3), 60, 0, 4) +
      rect(30, -18, 30, 8, '#fff', 3),
  ],
} satisfies Rows;
