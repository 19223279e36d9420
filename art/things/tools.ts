// Things to dig, hit, cut, mend and tie with.
import {
  dark,
  dot,
  drop,
  flip,
  type Hex,
  light,
  line,
  mirrored,
  oval,
  pair,
  rect,
  repeat,
  type Svg,
  scatter,
  shape,
  star,
} from '../draw.ts';
import {
  block,
  GOLD,
  handle,
  hoop,
  moved,
  NIGHT,
  PALE,
  poly,
  RED,
  ring,
  STEEL,
  shine,
  slanting,
  straight,
  stroke,
  tool,
  turned,
} from './forms.ts';
import type { Rows } from './row.ts';

const sword = (grip: Hex, edge: Hex, shade: Hex, guard: Hex): Svg =>
  slanting(
    poly('-10,-38 10,-38 9,-132 0,-148 -9,-132', edge) +
      poly('0,-38 10,-38 9,-132 0,-148', shade) +
      rect(-26, -42, 52, 11, guard, 5) +
      rect(-7, -34, 14, 34, grip, 5) +
      dot(0, 3, 9, guard),
    40,
  );

export const TOOLS = {
  bambooPipe: [
    '#6cbf5a',
    c =>
      slanting(
        rect(-13, -140, 26, 140, c, 5) + [-4, -50, -96, -142].map(y => rect(-16, y, 32, 8, dark(c, 0.25), 4)).join(''),
      ),
  ],
  crowbar: [
    '#e0584f',
    c => slanting(stroke('0,0 0,-128 8,-150 30,-156 46,-140', c, 13) + poly('-7,0 7,0 12,18 -2,20', dark(c, 0.3))),
  ],
  shovel: [
    '#7f8aa6',
    c => tool(moved(0, 4, mirrored('0,-66 20,-52 26,-8,0.3 0,0,0', c) + rect(-4, -46, 8, 40, dark(c, 0.2), 4)), 84),
  ],
  hoe: ['#7f8aa6', c => tool(shape('-8,-8,0 8,-12,0 48,4,0.4 54,26,0.1 34,30,0.1 8,10,0', c), 122)],
  /** With nine teeth. */
  rake: [
    '#7f8aa6',
    c =>
      tool(
        repeat(9, i => line(`${i * 12 - 48},-6 ${i * 12 - 48},-44`, c, 6)) + rect(-56, -12, 112, 16, dark(c, 0.2), 6),
        122,
      ),
  ],
  sickle: [
    '#b4acbc',
    c => slanting(handle(56) + moved(0, -54, shape('-8,0,0 -12,-40 18,-74 66,-60,0 28,-56 8,-34 9,0,0', c)), 8),
  ],
  spear: [
    '#d8323f',
    c =>
      slanting(
        handle(112) +
          repeat(5, i =>
            line(
              [
                [-10 + i * 5, -106],
                [-16 + i * 8, -86],
              ],
              c,
              6,
            ),
          ) +
          shape('-13,-112,0 0,-152,0 13,-112,0 0,-104,0', PALE) +
          poly('0,-152 13,-112 0,-104', STEEL),
        42,
      ),
  ],
  sword: ['#a8612f', c => sword(c, PALE, STEEL, GOLD)],
  /** Of peach wood, against ghosts. */
  peachSword: ['#a8612f', c => sword(dark(c, 0.25), light(c, 0.35), light(c, 0.15), dark(c, 0.1))],
  cross: [
    '#8fa3bf',
    c =>
      rect(-14, -150, 28, 150, dark(c, 0.2), 8) +
      rect(-50, -112, 100, 28, dark(c, 0.2), 8) +
      rect(-8, -144, 16, 138, light(c, 0.4), 5) +
      rect(-44, -106, 88, 16, light(c, 0.4), 5),
  ],
  whip: [
    '#8f5236',
    c =>
      stroke('-50,-4 -22,-44', dark(c, 0.3), 16) +
      stroke('-22,-44 0,-100 44,-104 56,-62 26,-48 12,-70 40,-24 72,-14', c, 7),
  ],
  baseballBat: [
    '#d99a55',
    c =>
      slanting(
        shape('-6,-6 6,-6 8,-70 15,-110 14,-158,0.5 -14,-158,0.5 -15,-110 -8,-70', c) +
          rect(-7, -44, 14, 38, '#3b3145', 3) +
          oval(0, -4, 12, 6, dark(c, 0.3)) +
          stroke('-7,-146 -8,-112', light(c, 0.4), 5),
        42,
      ),
  ],
  stick: [
    '#a8713f',
    c =>
      slanting(
        shape('-9,0,0.4 9,0,0.4 12,-60 10,-136,0.4 -10,-134,0.4 -8,-64', c) +
          oval(1, -52, 4, 7, dark(c, 0.3)) +
          oval(-2, -96, 4, 7, dark(c, 0.3)),
        42,
      ),
  ],
  swatter: [
    '#ffc21f',
    (c, o) =>
      tool(
        rect(-34, -74, 68, 76, c, 24) +
          rect(-24, -64, 48, 56, '#4a4468', 16) +
          repeat(4, i => rect(-24, -56 + i * 13, 48, 3, '#ffffff')) +
          repeat(3, i => rect(-14 + i * 13, -64, 3, 56, '#ffffff')) +
          (o.on ? star(0, -36, 22, '#fff3b0', 4, 0.4) : ''),
        70,
        dark(c, 0.25),
      ),
  ],
  /** Out of concrete. */
  steelBar: [
    STEEL,
    c => line('0,-150 0,0', c, 15) + repeat(8, i => line(`-8,${-12 - i * 18} 8,${-20 - i * 18}`, dark(c, 0.3), 4)),
  ],
  paintRoller: [
    '#f7f5fb',
    c =>
      slanting(
        stroke('0,-4 0,-50', RED, 17) +
          stroke('0,-50 0,-66 44,-70 44,-104', STEEL, 7) +
          block(92, 34, c, -6, -96, 14) +
          rect(-52, -122, 14, 20, dark(c, 0.2), 5),
        20,
      ),
  ],
  pliers: [
    '#f2455f',
    c =>
      slanting(
        pair(
          s =>
            stroke(flip('4,-64 22,-34 16,-2', s), c, 13) + shape(flip('2,-64,0 18,-80 14,-112,0.3 2,-116,0', s), STEEL),
        ) + dot(0, -66, 11, '#8f86a0'),
        30,
      ),
  ],
  drill: [
    '#ffb02e',
    c =>
      turned(4, rect(0, -72, 32, 74, dark(c, 0.25), 8), 8, 0) +
      block(50, 18, NIGHT, 26, 4, 6) +
      rect(-34, -104, 92, 46, c, 12) +
      rect(-52, -94, 20, 26, NIGHT, 4) +
      poly('-52,-86 -52,-76 -92,-81', STEEL) +
      rect(18, -94, 30, 8, light(c, 0.5), 4) +
      rect(-2, -58, 12, 16, RED, 4),
  ],
  nail: [
    STEEL,
    c => slanting(poly('-6,-112 6,-112 5,-14 0,0 -5,-14', c) + rect(-22, -120, 44, 11, dark(c, 0.2), 4), 36),
  ],
  screw: [
    STEEL,
    c =>
      slanting(
        poly('-12,-82 12,-82 7,-12 0,0 -7,-12', dark(c, 0.1)) +
          repeat(5, i =>
            line(
              [
                [-13 + i * 1.4, -70 + i * 13],
                [13 - i * 1.4, -76 + i * 13],
              ],
              light(c, 0.5),
              5,
            ),
          ) +
          rect(-26, -102, 52, 22, c, 10) +
          rect(-13, -99, 26, 6, NIGHT, 3),
        36,
      ),
  ],
  tape: [
    '#ffc83d',
    c =>
      dot(-6, -52, 50, c) +
      dot(-6, -52, 29, dark(c, 0.35)) +
      dot(-6, -52, 22, '#fff6e3') +
      poly('-6,-8 70,-8 64,2 -6,-2', light(c, 0.3)) +
      ring(-6, -52, 39, light(c, 0.25), 5),
  ],
  tapeMeasure: [
    '#ffc21f',
    c =>
      block(88, 84, c, -14, 0, 24) +
      dot(-14, -44, 24, NIGHT) +
      rect(20, -16, 60, 14, '#fff3b0') +
      repeat(5, i => rect(32 + i * 10, -16, 3, i % 2 ? 6 : 9, NIGHT)) +
      rect(76, -20, 7, 22, STEEL),
  ],
  sandpaper: [
    '#c98a5a',
    c =>
      turned(
        -8,
        rect(-54, -96, 108, 84, c, 3) +
          repeat(24, i =>
            dot(-44 + (i % 6) * 17 + (i % 4) * 2, -86 + Math.floor(i / 6) * 19 + (i % 3) * 3, 2.5, dark(c, 0.35)),
          ) +
          poly('54,-40 54,-12 22,-12', '#fff0d8'),
        0,
        0,
      ),
  ],
  awl: [
    '#e08a4a',
    c => slanting(poly('-5,-54 5,-54 0,-128', STEEL) + mirrored('0,-62 12,-58,0.3 17,-26 12,0 0,2', c), 40),
  ],
  scalpel: [
    '#4fb3d9',
    c => slanting(shape('-8,-66,0 8,-66,0 9,-112 -2,-134,0 -8,-96', PALE) + rect(-8, -72, 16, 74, c, 7), 40),
  ],
  wire: [
    '#3f78e0',
    (c, o) =>
      o.broken
        ? stroke('-72,-20 -40,-60 -14,-36', c, 12) +
          stroke('72,-20 40,-60 14,-36', c, 12) +
          pair(s =>
            [-8, 0, 8]
              .map(d =>
                stroke(
                  [
                    [s * 14, -36],
                    [s * 2, -38 + d],
                  ],
                  '#e08a2e',
                  3,
                ),
              )
              .join(''),
          )
        : stroke('-72,-10 -30,-70 0,-30 34,-90 72,-40', c, 12),
  ],
  socket: [
    '#f7f5fb',
    c =>
      block(96, 96, '#b9aed6', 0, 0, 14) +
      rect(-42, -92, 84, 84, c, 10) +
      pair(s => rect(s * 15 - 4, -78, 8, 20, NIGHT, 3) + turned(s * 28, rect(-4, -10, 8, 20, NIGHT, 3), s * 18, -32)) +
      rect(-4, -44, 8, 18, NIGHT, 3),
  ],
  lightSwitch: [
    '#f7f5fb',
    (c, o) =>
      block(84, 108, '#b9aed6', 0, 0, 14) +
      rect(-36, -103, 72, 96, c, 10) +
      rect(-21, -88, 42, 66, o.on ? '#e2850f' : '#8f86a8', 8) +
      rect(-21, o.on ? -88 : -58, 42, 36, o.on ? '#ffd23d' : '#cfc6e0', 8),
  ],
  pipe: [
    '#8f9ab8',
    (c, o) =>
      straight('-72,-88 0,-88 0,-18 72,-18', c, 28) +
      straight('-70,-94 -8,-94', light(c, 0.5), 6) +
      scatter('-72,-88 72,-18', ([x, y]) => rect(x - 8, y - 20, 16, 40, dark(c, 0.3), 4)) +
      (o.broken
        ? poly('-20,-106 -10,-84 -22,-70 -2,-76 4,-104', NIGHT) +
          scatter('-16,-126 8,-136 -34,-118', ([x, y]) => drop(x, y, 8, '#6cc7f5'))
        : ''),
  ],
  faucet: [
    STEEL,
    (c, o) =>
      rect(-64, -72, 20, 44, dark(c, 0.2), 5) +
      straight('-50,-50 20,-50 34,-42 34,-24', c, 24) +
      rect(-10, -82, 9, 26, dark(c, 0.2)) +
      rect(-34, -92, 58, 14, RED, 7) +
      (o.on ? rect(27, -14, 14, 40, '#6cc7f5', 7) : drop(34, 6, 7, '#6cc7f5')),
  ],
  wateringCan: [
    '#3fbf9f',
    (c, o) =>
      stroke('36,-70 70,-72 72,-24 38,-16', dark(c, 0.2), 11) +
      poly('-30,-34 -84,-92 -74,-100 -30,-62', dark(c, 0.12)) +
      turned(-42, rect(-20, -8, 40, 13, light(c, 0.3), 5), -82, -98) +
      block(78, 78, c, 4, 0, 10) +
      oval(4, -78, 39, 9, dark(c, 0.35)) +
      shine(-24, -62, 34) +
      (o.on ? scatter('-104,-92 -98,-70 -112,-66 -104,-44', ([x, y]) => drop(x, y, 6, '#6cc7f5')) : ''),
  ],
  gasCan: [
    '#e0303f',
    c =>
      block(88, 96, c, 0, 0, 10) +
      straight('-26,-96 -26,-112 10,-112 10,-96', dark(c, 0.2), 10) +
      turned(30, rect(-8, -30, 16, 30, GOLD, 4), 38, -92) +
      straight('-28,-78 28,-18', light(c, 0.25), 9) +
      straight('28,-78 -28,-18', light(c, 0.25), 9) +
      drop(0, -44, 17, '#fff'),
  ],
  lighter: [
    '#3fb7e8',
    (c, o) =>
      (o.on
        ? shape('0,-150,0 18,-116 0,-98 -18,-116', '#ff8a2e') + shape('0,-128,0 9,-110 0,-100 -9,-110', '#ffe27a')
        : '') +
      rect(4, -90, 22, 18, '#e0303f', 5) +
      rect(-24, -108, 30, 36, STEEL, 5) +
      rect(-17, -98, 5, 16, NIGHT, 2) +
      dot(10, -96, 11, NIGHT) +
      dot(10, -96, 4, STEEL) +
      block(50, 76, c, 0, 0, 8) +
      rect(-25, -30, 50, 30, dark(c, 0.18), 8) +
      shine(-17, -66, 30, 6),
  ],
  match: [
    '#e0303f',
    (c, o) =>
      slanting(
        rect(-5, -104, 10, 104, '#f0c98a', 2) +
          (o.on
            ? shape('0,-168,0 24,-122 0,-96 -24,-122', '#ff8a2e') + shape('0,-138,0 11,-114 0,-100 -11,-114', '#ffe27a')
            : '') +
          oval(0, -108, 10, 15, c),
        34,
      ),
  ],
  /** One that can be lit. */
  waxCandle: [
    '#fff0d2',
    (c, o) =>
      (o.on
        ? dot(0, -142, 46, '#ffd95c', 'opacity=".3"') +
          shape('0,-182,0 20,-138 0,-116 -20,-138', '#ff8a2e') +
          shape('0,-154,0 10,-130 0,-118 -10,-130', '#ffe27a')
        : '') +
      rect(-2.5, -120, 5, 20, NIGHT, 2) +
      block(46, 104, c, 0, -4, 8) +
      shape('-23,-92 -12,-62 -4,-88 12,-50 23,-92 0,-110', light(c, 0.6)) +
      block(84, 12, GOLD, 0, 0, 6),
  ],
  firecrackers: [
    '#e0303f',
    c =>
      stroke('0,-134 0,-10', '#e8c48a', 5) +
      repeat(5, i =>
        pair(s => turned(s * 54, rect(-9, -36, 18, 36, c, 4) + rect(-9, -36, 18, 7, GOLD), s * 3, -98 + i * 22)),
      ) +
      stroke('0,-134 14,-146', GOLD, 6) +
      star(20, -150, 13, '#ffd95c', 4, 0.4),
  ],
  rope: [
    '#e0b070',
    (c, { length }) =>
      length
        ? rect(-9, -length, 18, length, c, 9) +
          repeat(Math.floor(length / 16), i => moved(0, 10 + i * 16 - length, line('-7,4 7,-4', dark(c, 0.25), 4)))
        : repeat(4, i => hoop(0, -26 - i * 18, 56 - (i % 2) * 3, 19, i % 2 ? dark(c, 0.16) : c, 15)) +
          stroke('44,-30 66,-10 80,-4', c, 14),
  ],
  /** Far apart on their chain: side by side, two rings look like binoculars. */
  handcuffs: [
    '#4a5794',
    (c, o) =>
      [-13, 0, 13].map(x => hoop(x, -62 - x / 2, 10, 8, dark(c, 0.25), 6)).join('') +
      pair(s => {
        const gap = `stroke-dasharray="130 60" transform="rotate(${s * 20} ${s * 58} ${-62 - s * 30})"`;
        return (
          hoop(s * 58, -62 - s * 30, 32, 32, c, 17, o.open ? gap : '') +
          block(24, 30, dark(c, 0.25), s * 29, -47 - s * 30, 5)
        );
      }),
  ],
  brick: [
    '#d8623f',
    c =>
      poly('-60,-54 -34,-82 76,-82 54,-54', light(c, 0.25)) +
      poly('54,-54 76,-82 76,-30 54,0', dark(c, 0.25)) +
      rect(-60, -54, 114, 54, c) +
      [-34, -3, 28].map(x => oval(x + 12, -68, 10, 5, dark(c, 0.25))).join(''),
  ],
  plank: [
    '#d8a060',
    c =>
      turned(
        -16,
        rect(-76, -46, 152, 38, c, 4) +
          line('-64,-34 -10,-36 60,-32', dark(c, 0.2), 4) +
          line('-60,-20 0,-18 64,-22', dark(c, 0.2), 4) +
          oval(24, -28, 10, 6, dark(c, 0.28)) +
          pair(s => dot(s * 66, -27, 4, NIGHT)),
        0,
        -22,
      ),
  ],
  magnifier: [NIGHT, c => turned(-45, rect(-9, 34, 18, 66, dark(c, 0.2), 9) + ring(0, -10, 42, c, 13), 0, -70)],
  pointer: [
    '#ffcf9e',
    c =>
      turned(
        -30,
        rect(-26, 20, 62, 26, '#5fb8ff', 8) +
          shape('-12,-74,0.9 6,-74,0.9 8,-24,0.2 34,-22,0.6 38,0 32,26,0.3 -20,26,0.3 -36,-6 -28,-20 -14,-8,0.2', c) +
          [14, 25]
            .map(x =>
              line(
                [
                  [x, -20],
                  [x, -4],
                ],
                dark(c, 0.2),
                4,
              ),
            )
            .join(''),
        0,
        -54,
      ),
  ],
} satisfies Rows;
