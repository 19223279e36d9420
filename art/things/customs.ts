// Magic and old customs.
import {
  dark,
  dot,
  flip,
  type Hex,
  light,
  line,
  mirrored,
  type Outline,
  oval,
  pair,
  points,
  rect,
  repeat,
  type Svg,
  scatter,
  shape,
  star,
} from '../draw.ts';
import { GOLD, moved, ring, slanting, straight, stroke, turned } from './forms.ts';
import type { Rows } from './row.ts';

/** Paper with signs that keep the dead from moving, as it lies about and on their foreheads. */
export const charm = (c: Hex = '#ffd23d') =>
  rect(-30, -120, 60, 118, c, 2) +
  [
    '0,-110 0,-96',
    '-18,-96 18,-96',
    '-14,-82 14,-82 14,-66 -14,-66 -14,-82',
    '0,-66 0,-22',
    '-18,-52 -8,-44 -20,-34',
    '18,-52 8,-44 20,-34',
    '-12,-16 0,-22 12,-16',
  ]
    .map(p => straight(p, '#d8232f', 5))
    .join('');

/** Grows from (0, 0) and branches to the right. */
export const antler = (c: Hex): Svg => line('0,0 9,-42 4,-76', c, 15) + line('8,-34 34,-58', c, 12);

const hangingScroll = (paper: Hex, painted: Svg): Svg =>
  rect(-372, -842, 744, 836, '#4f8a86', 6) +
  rect(-344, -800, 688, 752, paper) +
  painted +
  scatter('-380,-842 380,-842 -380,-8 380,-8', ([x, y]) => dot(x, y, 20, '#7a4a2c')) +
  rect(-384, -856, 768, 28, '#9a613a', 12) +
  rect(-384, -22, 768, 28, '#9a613a', 12);

export const CUSTOMS = {
  /** Hangs out from under a dress when a snake wears it. */
  snakeTail: [
    '#5fc24a',
    c =>
      stroke('-40,-14 0,-12 44,-16 84,-40', c, 26) +
      stroke('82,-38 104,-62 106,-88', c, 15) +
      scatter('-22,-14 8,-13 40,-17 70,-31', ([x, y]) => dot(x, y, 6, dark(c, 0.25))),
  ],
  /** A wolf's or a fox's. */
  furTail: [
    '#8d8a9c',
    c =>
      shape('-60,-12,0.2 -8,-34 30,-84 66,-118 96,-148,0 104,-92 78,-34 26,2 -40,8', c) +
      shape('66,-118 96,-148,0 104,-92 90,-60 78,-82 66,-72,0 70,-96', light(c, 0.6)),
  ],
  /** A monkey's: gold at both ends, as long or short as he likes. */
  sceptre: [
    '#f2c14e',
    c =>
      turned(
        28,
        line('0,-6 0,-200', dark(c, 0.2), 18) +
          line('0,-8 0,-196', c, 11) +
          [-40, -110, -170].map(y => rect(-14, y, 28, 10, dark(c, 0.25), 4)).join('') +
          dot(0, -222, 30, '#e5405c') +
          oval(-9, -232, 8, 6, '#ffb3c0') +
          ring(0, -222, 30, c, 8) +
          star(0, -266, 18, c),
      ),
  ],
  magicStaff: [
    '#e8364f',
    c => slanting(rect(-6, -150, 12, 154, c, 5) + rect(-8, -150, 16, 30, GOLD, 6) + rect(-8, -26, 16, 30, GOLD, 6), 38),
  ],
  /** It tightens when his master mumbles. */
  goldBand: [
    GOLD,
    c =>
      stroke('-52,-6 -42,-24 0,-34 42,-24 52,-6', dark(c, 0.25), 17) +
      stroke('-52,-6 -42,-24 0,-34 42,-24 52,-6', c, 11) +
      pair(s => stroke(flip('0,-34 12,-52 26,-50 22,-38', s), c, 8)),
  ],
  /** A long handle and a broad blade, for a general with a beard as long. */
  glaive: [
    '#3fae6a',
    c =>
      slanting(
        rect(-6, -150, 12, 154, '#7a4a2c', 5) +
          shape('-8,-146,0 -14,-196 10,-246,0 34,-216 30,-176 8,-146,0', '#b3c0d6') +
          shape('-10,-146,0 -16,-190 -6,-222,0 2,-190 6,-146,0', c) +
          rect(-12, -152, 24, 14, GOLD, 5) +
          line('0,-138 -16,-116', '#e8364f', 8),
        24,
      ),
  ],
  /** Nine rings ring whenever he takes a step. */
  ringStaff: [
    GOLD,
    c =>
      slanting(
        rect(-5, -170, 10, 174, dark(c, 0.35), 5) +
          ring(0, -198, 30, c, 9) +
          pair(s => ring(s * 26, -176, 10, '#ffe08a', 5) + ring(s * 30, -200, 10, '#ffe08a', 5)) +
          shape('-9,-226 0,-248,0 9,-226', c),
        24,
      ),
  ],
  /** An official's: black, with a wing on each side. */
  gauzeHat: [
    '#2f2a3e',
    c =>
      mirrored('0,-58 34,-46 42,-4,0.2 0,-8', c) + pair(s => oval(s * 74, -18, 34, 9, c)) + dot(0, -26, 8, '#37c9cd'),
  ],
  /** Of an old strategist. */
  scholarCap: [
    '#5d7fae',
    c =>
      mirrored('0,-72 30,-70,0.2 42,0,0.2 0,-4', c) +
      repeat(3, i => line(`${i * 20 - 20},-68 ${i * 26 - 26},-16`, light(c, 0.45), 5)) +
      mirrored('0,-18 42,-14,0 44,0,0 0,-4', dark(c, 0.35)),
  ],
  /** Five golden leaves, each with a jewel: a monk's, for great days. */
  lotusCrown: [
    GOLD,
    c =>
      scatter('-34,0 34,0 -17,1 17,1 0,0', ([angle, isRed]) =>
        turned(angle, shape('-17,0 -20,-40 0,-72,0 20,-40 17,0', isRed ? '#e8364f' : c) + dot(0, -34, 6, '#fff1c9')),
      ) + mirrored('0,-14 44,-14,0 46,4,0 0,0', dark(c, 0.2)),
  ],
  slingshot: [
    '#a8683c',
    c =>
      straight('0,0 0,-46', c, 16) +
      pair(s => stroke(flip('0,-44 24,-62 32,-104', s), c, 14)) +
      stroke('-32,-98 0,-58 32,-98', '#e8364f', 6) +
      rect(-12, -68, 24, 16, '#5d4037', 5),
  ],
  /** Its former owner is said to be in no hurry. */
  tigerSkirt: [
    '#ff9f3a',
    c =>
      mirrored('0,-70 44,-70,0 72,-6,0.2 44,0 20,-6 0,0', c) +
      scatter('-44,-44 -22,-24 0,-50 24,-26 44,-46 0,-18', ([x, y]) =>
        line(`${x - 8},${y} ${x},${y + 12} ${x + 9},${y}`, '#3a2a2a', 6),
      ) +
      mirrored('0,-80 46,-80,0 46,-64,0 0,-64', '#7a4a2c'),
  ],
  /** Silver scales, cleaned with tooth powder. */
  armour: [
    '#c3cede',
    c =>
      mirrored('0,-96 30,-104,0.2 62,-92 50,-62 46,0,0.2 0,6', c) +
      repeat(3, row => repeat(4, i => dot(i * 22 - 33, -52 + row * 20, 11, light(c, row % 2 ? 0.25 : 0.55)))) +
      mirrored('0,-84 26,-92,0 34,-70 0,-58', dark(c, 0.3)) +
      dot(0, -74, 11, GOLD),
  ],
  /** Worn over the nails by whoever never has to wash up. */
  nailGuards: [
    GOLD,
    c =>
      repeat(3, i =>
        turned(
          (i - 1) * 16,
          shape('-15,0,0.2 -13,-46 0,-128,0.2 13,-46 15,0,0.2', c) +
            line('-12,-40 12,-40', dark(c, 0.2), 5) +
            line('-13,-12 13,-12', dark(c, 0.2), 5) +
            dot(0, -26, 8, i === 1 ? '#f23d55' : '#37c9cd'),
          (i - 1) * 36,
          -Math.abs(i - 1) * -6,
        ),
      ),
  ],
  /** Rolls on its own fire. */
  fireWheel: [
    GOLD,
    c =>
      repeat(9, i => turned(i * 40, shape('-14,-38,0.3 4,-72,0 16,-38,0.3', i % 2 ? '#ff6a2b' : '#ffa21f'), 0, -62)) +
      ring(0, -62, 34, c, 14) +
      pair(s => turned(s * 45, rect(-4, -30, 8, 60, c, 4), 0, -62)) +
      dot(0, -62, 10, '#e8364f'),
  ],
  /** Somebody as the X-ray sees him. `on` is the pose that he took for it: arms down, on the hips, up, or one of them up. */
  skeleton: [
    '#eaf4fb',
    (c, { on = 0 }) => {
      const arms = [
        ['46,-352 62,-272 70,-196', '46,-352 62,-272 70,-196'],
        ['46,-352 96,-286 40,-236', '46,-352 96,-286 40,-236'],
        ['46,-352 96,-402 78,-482', '46,-352 96,-402 78,-482'],
        ['46,-352 96,-286 40,-236', '46,-352 98,-398 84,-480'],
      ][Number(on)]!;
      const bone = (way: Outline, width: number) =>
        line(way, c, width) + scatter(way, ([x, y]) => dot(x, y, width * 0.72, c));
      return (
        line('0,-376 0,-214', c, 14) +
        repeat(5, i =>
          pair(s =>
            line(
              [
                [0, -346 + i * 24],
                [s * (44 - i * 3), -338 + i * 24],
                [s * (34 - i * 3), -322 + i * 24],
              ],
              c,
              9,
            ),
          ),
        ) +
        pair(s =>
          line(
            [
              [0, -366],
              [s * 46, -352],
            ],
            c,
            11,
          ),
        ) +
        mirrored('0,-222 44,-230 40,-196 14,-178 0,-190', c) +
        pair(s => bone(flip(arms[s < 0 ? 0 : 1]!, s), 12)) +
        pair(s => bone(flip('28,-194 30,-104 30,-14', s), 15) + line(flip('30,-10 52,-4', s), c, 14)) +
        mirrored('0,-518 48,-508 62,-462 52,-424 28,-410 26,-384 0,-380', c) +
        pair(s => oval(s * 25, -452, 16, 18, '#16283f')) +
        shape('0,-430 8,-414,0 -8,-414,0', '#16283f') +
        repeat(4, i =>
          line(
            [
              [i * 11 - 16, -402],
              [i * 11 - 16, -388],
            ],
            '#16283f',
            3,
          ),
        )
      );
    },
  ],
  talisman: ['#ffd23d', c => turned(-6, charm(c), 6, 0)],
  incense: [
    GOLD,
    (c, o) =>
      [-14, 0, 14]
        .map(
          (x, _i) =>
            turned(
              x * 0.5,
              rect(-2.5, -74, 5, 74, '#a8432f') + dot(0, -76, 4, o.on === false ? '#6d6577' : '#ff7a2e'),
              x,
              -54,
            ) +
            (o.on === false
              ? ''
              : line(
                  [
                    [x * 1.5, -138],
                    [x * 1.5 + 7, -148],
                    [x * 1.5 - 5, -160],
                    [x * 1.5 + 3, -172],
                  ],
                  '#ffffff',
                  5,
                )),
        )
        .join('') +
      pair(s => ring(s * 54, -46, 10, dark(c, 0.2), 6) + rect(s * 30 - 6, -12, 12, 14, dark(c, 0.3), 4)) +
      shape('-56,-62,0.2 56,-62,0.2 44,-14 0,-6 -44,-14', c) +
      rect(-58, -68, 116, 12, light(c, 0.3), 6),
  ],
  paperMoney: [
    '#f0d08a',
    c =>
      points('-12,14 8,-10 0,2')
        .map(([x, a], i) => turned(a, rect(-42, -76, 84, 62, i < 2 ? dark(c, 0.12) : c, 3), x, 0))
        .join('') +
      ring(0, -44, 19, '#d8232f', 6) +
      rect(-7, -51, 14, 14, '#d8232f'),
  ],
  /** Half of the cloth is done. */
  loom: [
    '#b87840',
    c =>
      repeat(13, i => rect(-61 + i * 10, -150, 3, 104, '#fff4dc')) +
      rect(-62, -84, 126, 50, '#f27d9a', 4) +
      repeat(3, i => rect(-62, -78 + i * 15, 126, 4, '#ffd4dc')) +
      rect(-82, -172, 16, 172, c, 6) +
      rect(68, -172, 16, 172, c, 6) +
      rect(-94, -164, 190, 16, dark(c, 0.2), 8) +
      rect(-94, -44, 190, 16, dark(c, 0.2), 8) +
      rect(-74, -104, 150, 13, light(c, 0.3), 6) +
      shape('-34,-90,0.4 0,-100 34,-90,0.4 0,-80', GOLD),
  ],
  woodenFish: [
    '#c9603a',
    c =>
      stroke('30,-78 78,-116', '#e8c48a', 7) +
      dot(28, -78, 10, '#e8c48a') +
      mirrored('0,-66 44,-58 60,-28 40,0,0.5 0,0', c) +
      shape('-50,-26,0.3 0,-34 50,-26,0.3 0,-20', dark(c, 0.5)) +
      dot(-30, -46, 6, GOLD) +
      line('8,-54 30,-48', light(c, 0.35), 6),
  ],
  whisk: [
    '#ffffff',
    c =>
      slanting(
        moved(
          0,
          -58,
          shape('-11,0,0 11,0,0 34,-40 28,-88,0.4 0,-76,0.4 -28,-90,0.4 -34,-40', c) +
            [-16, -4, 8, 18]
              .map(x =>
                line(
                  [
                    [x * 0.4, -6],
                    [x * 1.5, -72],
                  ],
                  '#c9bfe0',
                  5,
                ),
              )
              .join(''),
        ) +
          rect(-8, -60, 16, 66, '#8f5236', 6) +
          rect(-13, -66, 26, 13, GOLD, 5),
        34,
      ),
  ],
  elixir: [
    '#ff7a2e',
    c =>
      dot(0, -46, 46, '#FFE27A', 'opacity=".5"') +
      dot(0, -46, 32, c) +
      shape('-30,-40 -10,-54 12,-38 30,-50 26,-28 0,-14 -24,-26', dark(c, 0.2)) +
      oval(-11, -60, 9, 6, '#fff') +
      scatter('-46,-80 48,-76 40,-8', ([x, y]) => star(x, y, 10, '#ffd95c', 4, 0.35)),
  ],
  /** Hanging loose: hair, noodles, laces, whiskers. */
  strands: [
    '#ffe0a0',
    c =>
      [-14, 0, 14]
        .map(x =>
          line(
            [
              [x * 0.3, -150],
              [x + 9, -110],
              [x - 9, -58],
              [x * 1.5, 0],
            ],
            x ? c : dark(c, 0.14),
            9,
          ),
        )
        .join(''),
  ],
  /** Hanging loose as well, of cloth or paper. */
  ribbon: [
    'red',
    c =>
      shape('-15,-150,0 15,-150,0 24,-100 8,-50 20,0,0 -12,0,0 -22,-52 -6,-102', c) +
      line('0,-146 8,-100 -6,-50 4,-6', light(c, 0.35), 3),
  ],
  /** Hangs from a belt, a hat or a fan. */
  tassel: [
    'red',
    c =>
      line('0,-150 0,-112', GOLD, 6) +
      shape('-13,-84,0 13,-84,0 27,0,0 -27,0,0', c) +
      [-14, 0, 14].map(x => line(`${x * 0.5},-78 ${x},-4`, dark(c, 0.25), 4)).join('') +
      rect(-16, -92, 32, 14, GOLD, 5) +
      dot(0, -106, 15, light(c, 0.3)),
  ],
  icicle: ['#62c2f5', c => shape('-18,-150,0.2 18,-150,0.2 7,-60 0,0,0 -8,-64', c) + line('-6,-140 -1,-50', '#fff', 5)],
  /** Of a deer; a dragon's is golden. */
  antler: ['gold', antler],
  horn: [
    '#ffe0a0',
    c =>
      shape('-30,0,0.3 -44,-50 -16,-112 40,-126,0 18,-84 16,-40 28,0,0.3', c) +
      [-18, -44, -70]
        .map((y, i) =>
          line(
            [
              [-34 + i * 5, y],
              [-8 + i * 3, y + 8],
              [18 - i, y],
            ],
            dark(c, 0.25),
            6,
          ),
        )
        .join(''),
  ],
  /** Three steps for a large group to pose on, each as high as a person's half. */
  poseSteps: [
    '#d9b98c',
    c =>
      repeat(3, i => {
        const y = -i * 240;
        return (
          rect(-390, y - 208, 780, 212, dark(c, 0.1 + i * 0.05)) +
          rect(-390, y - 250, 780, 50, light(c, 0.34 - i * 0.1)) +
          repeat(6, k => rect(-372 + k * 128, y - 178, 104, 152, dark(c, 0.17 + i * 0.05), 10))
        );
      }),
  ],
  /** Hangs from the ceiling to the floor: a landscape in ink. */
  landscapeScroll: [
    '#f6e8c8',
    c => {
      const ink = '#7d95a3';
      return hangingScroll(
        c,
        shape('-340,-520,0 -270,-640 -190,-720 -110,-600 -20,-500 -340,-440,0', light(ink, 0.45)) +
          shape('-80,-500,0 40,-640 130,-760 230,-640 340,-560,0 340,-430,0', light(ink, 0.3)) +
          shape(
            '-340,-420,0 -240,-520 -120,-470 0,-400 130,-470 240,-500 340,-430,0 340,-330,0 -340,-330,0',
            light(ink, 0.1),
          ) +
          shape('-340,-330,0 340,-330,0 340,-110,0 120,-130 -140,-90 -340,-120,0', '#b5dce3') +
          scatter('-230,-280 60,-300 230,-240 -60,-210 -250,-180 160,-170', ([x, y]) =>
            line(`${x - 36},${y} ${x},${y + 8} ${x + 36},${y}`, '#ffffff', 6),
          ) +
          shape('-340,-120,0 -140,-90 120,-130 340,-110,0 340,-50,0 -340,-50,0', '#9fb56b'),
      );
    },
  ],
  /** The same with an old town. */
  townScroll: [
    '#f6e8c8',
    c =>
      hangingScroll(
        c,
        repeat(4, i => {
          const x = -255 + i * 170;
          return (
            rect(x - 70, -700, 140, 130, i % 2 ? '#f1dcb2' : '#ecd3a4') +
            shape(
              `${x - 104},-690,0 ${x - 66},-760,0 ${x + 66},-760,0 ${x + 104},-690,0`,
              i % 2 ? '#b9c4c8' : '#c9d2d4',
            ) +
            rect(x - 50, -660, 100, 8, '#c9a26c', 4)
          );
        }) + rect(-340, -570, 680, 520, '#ecd7a8'),
      ),
  ],
  /** Painters and emperors sign with it. */
  stampSeal: [
    '#7fc4a4',
    c =>
      rect(-40, -14, 80, 14, '#e23f3f', 3) +
      rect(-42, -84, 84, 74, c, 6) +
      rect(-42, -84, 22, 74, light(c, 0.3), 6) +
      shape('-34,-84,0.2 -40,-112 -14,-136 16,-132 40,-108 34,-84,0.2', dark(c, 0.12)) +
      dot(8, -112, 8, c),
  ],
  /** The same for whoever has no jade. */
  radishSeal: [
    '#f2789a',
    c =>
      shape('-20,-102 -38,-130 -28,-136 -8,-110', '#4fae5c') +
      shape('-6,-104 -8,-138 6,-138 6,-104', '#5fc06c') +
      shape('8,-102 22,-132 34,-124 18,-98', '#4fae5c') +
      shape('-34,-94 0,-108 34,-94 38,-52 30,-12 -30,-12 -38,-52', c) +
      oval(-18, -66, 8, 22, light(c, 0.5)) +
      line('22,-76 32,-74', dark(c, 0.2), 4) +
      line('14,-44 30,-40', dark(c, 0.2), 4) +
      rect(-32, -20, 64, 20, '#d8342c', 5),
  ],
  /** Its mark. */
  sealPrint: [
    '#d8382f',
    c =>
      rect(-45, -90, 90, 90, c, 8) +
      straight('-28,-58 -28,-20 28,-20 28,-58', '#fff1dd', 9) +
      straight('0,-74 0,-20', '#fff1dd', 9),
  ],
  /** Of white feathers, as strategists wave it. */
  featherFan: [
    '#ffffff',
    c =>
      [-60, 60, -40, 40, -20, 20, 0]
        .map(angle =>
          turned(
            angle,
            shape('0,0,0 -16,-34 -20,-92 0,-124,0.2 20,-92 16,-34', dark(c, 0.16)) +
              shape('0,-6,0 -11,-36 -14,-90 0,-114,0.2 14,-90 11,-36', c) +
              line('0,-10 0,-104', dark(c, 0.2), 3),
            0,
            -50,
          ),
        )
        .join('') +
      oval(0, -54, 20, 16, '#c9824c') +
      rect(-6, -50, 12, 50, '#8f5a36', 5) +
      dot(0, -56, 7, GOLD),
  ],
  /** With a green head and a tassel: the emperor turns one over to say who is to come. */
  nameTally: [
    '#f3dfae',
    c =>
      rect(-26, -150, 52, 126, c, 8) +
      shape('-26,-112,0 -26,-140,0.3 0,-158 26,-140,0.3 26,-112,0', '#3f9f6f') +
      dot(0, -136, 6, '#ffffff') +
      [-98, -78, -58].map((y, i) => rect(-12 + (i % 2) * 3, y, 24 - (i % 2) * 6, 7, '#7a3b2e', 3)).join('') +
      line('0,-26 0,-14', '#e23f5a', 6) +
      shape('-10,-18 10,-18 14,6,0 -14,6,0', '#e23f5a'),
  ],
} satisfies Rows;
