// Things that food is made in, drunk from and sold in.
import { dark, dot, flip, light, line, mirrored, oval, pair, rect, repeat, scatter, shape } from '../draw.ts';
import {
  block,
  GOLD,
  hoop,
  lineUp,
  NIGHT,
  PALE,
  poly,
  puffs,
  ring,
  STEEL,
  shine,
  slanting,
  straight,
  stroke,
  turned,
  WOOD,
} from './forms.ts';
import type { Rows } from './row.ts';

const bun = (x: number, y: number, r = 24) =>
  shape(
    [
      [x - r, y, 0.4],
      [x - r * 0.86, y - r],
      [x, y - r * 1.4],
      [x + r * 0.86, y - r],
      [x + r, y, 0.4],
    ],
    '#fff4e2',
  ) +
  [-0.4, 0, 0.4]
    .map(d =>
      line(
        [
          [x, y - r * 1.3],
          [x + r * d, y - r * 0.85],
        ],
        '#e5cba8',
        3,
      ),
    )
    .join('');

export const KITCHEN = {
  /** The food that is served from it stands on top. */
  trolley: [
    '#8fa3c8',
    (c, o, put) =>
      pair(s => dot(s * 52, -12, 13, NIGHT) + dot(s * 52, -12, 5, PALE)) +
      block(150, 170, c, 0, -20, 12) +
      repeat(
        3,
        i => rect(-62, -168 + i * 48, 124, 40, light(c, 0.3), 6) + rect(-22, -154 + i * 48, 44, 9, dark(c, 0.3), 4),
      ) +
      block(168, 18, dark(c, 0.3), 0, -186, 8) +
      lineUp(put, o.inside, 0, -202, 70),
  ],
  cup: [
    '#5fb8ff',
    (c, o) =>
      ring(44, -48, 19, dark(c, 0.14), 10) +
      (o.full ? oval(0, -84, 40, 11, '#a8613a') : oval(0, -84, 40, 11, dark(c, 0.4))) +
      shape('-42,-84,0 0,-73 42,-84,0 38,-6,0.3 28,0,0.3 -28,0,0.3 -38,-6,0.3', c) +
      rect(-30, -60, 9, 36, light(c, 0.45), 4.5),
  ],
  goblet: [
    '#ffc83d',
    (c, o) =>
      shape('-34,0,0.4 -30,-9,0.4 -7,-14 -7,-44 7,-44 7,-14 30,-9,0.4 34,0,0.4', dark(c, 0.12)) +
      pair(s => ring(s * 38, -78, 13, dark(c, 0.2), 7)) +
      shape('-42,-108,0 0,-98 42,-108,0 36,-66 14,-44 -14,-44 -36,-66', c) +
      oval(0, -108, 42, 11, o.full ? '#a8384f' : dark(c, 0.4)) +
      rect(-28, -92, 9, 30, light(c, 0.5), 4.5),
  ],
  pot: [
    '#e0485f',
    (c, o) =>
      pair(s => rect(s * 66 - 14, -62, 28, 13, NIGHT, 6)) +
      (o.open
        ? oval(0, -70, 58, 15, dark(c, 0.4)) +
          (o.full ? oval(0, -68, 50, 11, '#ffb95c') + puffs('-20,-70,7 8,-72,8 26,-67,6', '#4fb86a') : '')
        : '') +
      shape(
        [
          [-58, -70, 0],
          [0, o.open ? -58 : -66],
          [58, -70, 0],
          [54, -12],
          [36, 0, 0.3],
          [-36, 0, 0.3],
          [-54, -12],
        ],
        c,
      ) +
      rect(-44, -50, 9, 30, light(c, 0.4), 4.5) +
      (o.open ? '' : shape('-62,-68,0.2 -40,-90 0,-96 40,-90 62,-68,0.2', light(c, 0.15)) + dot(0, -100, 10, NIGHT)),
  ],
  lid: [
    '#b4acbc',
    c =>
      shape('-74,-8,0.2 -50,-44 0,-58 50,-44 74,-8,0.2', c) +
      block(156, 14, dark(c, 0.2), 0, 0, 7) +
      dot(0, -64, 13, NIGHT) +
      line('-44,-26 -28,-40 -10,-46', '#fff', 7),
  ],
  pan: [
    NIGHT,
    (c, o, put) =>
      turned(-8, rect(40, -34, 86, 14, WOOD, 7)) +
      shape('-66,-46,0 60,-46,0 44,-8 -50,-8', c) +
      oval(-3, -46, 63, 16, light(c, 0.2)) +
      oval(-3, -44, 52, 11, dark(c, 0.4)) +
      lineUp(put, o.inside, -3, -30, 58),
  ],
  /** Seen from above. */
  squarePan: [
    NIGHT,
    c =>
      rect(118, -62, 96, 22, WOOD, 10) +
      shape('-108,-104,0.1 108,-104,0.1 128,0,0.15 -128,0,0.15', c) +
      shape('-92,-92,0.1 92,-92,0.1 108,-14,0.1 -108,-14,0.1', light(c, 0.2)),
  ],
  /** Things that are put under its plate come out below. */
  press: [
    '#c9603a',
    c =>
      block(170, 22, dark(c, 0.2), 0, 0, 8) +
      pair(s => rect(s * 70 - 9, -200, 18, 184, c, 6)) +
      rect(-88, -206, 176, 22, dark(c, 0.2), 8) +
      rect(-7, -232, 14, 120, STEEL, 4) +
      rect(-42, -240, 84, 14, STEEL, 7) +
      rect(-54, -116, 108, 18, STEEL, 6) +
      shape('-50,-22,0.2 50,-22,0.2 34,-44 -34,-44', PALE),
  ],
  kettle: [
    '#e0485f',
    (c, o) =>
      stroke('-30,-92 -26,-122 26,-122 30,-92', NIGHT, 10) +
      shape('-40,-62,0 -70,-96,0.2 -80,-88,0.2 -56,-30', dark(c, 0.12)) +
      mirrored('0,-96 36,-88 56,-40 50,0,0.3 0,0,0', c) +
      rect(-28, -98, 56, 10, light(c, 0.35), 5) +
      dot(0, -104, 8, NIGHT) +
      rect(-40, -58, 9, 34, light(c, 0.4), 4.5) +
      (o.on ? puffs('-88,-110,10 -100,-128,13', '#ffffff') : ''),
  ],
  thermos: [
    '#3fb7a0',
    c =>
      block(54, 92, c, 0, 0, 12) +
      block(46, 30, NIGHT, 0, -88, 8) +
      rect(-27, -44, 54, 9, light(c, 0.5)) +
      rect(-19, -78, 8, 28, light(c, 0.4), 4),
  ],
  can: [
    '#e0303f',
    (c, _o) =>
      shape('-28,-106,0.3 28,-106,0.3 34,-92,0.3 34,-12,0.3 26,0,0.3 -26,0,0.3 -34,-12,0.3 -34,-92,0.3', c) +
      rect(-29, -110, 58, 9, STEEL, 4) +
      rect(-27, -6, 54, 7, STEEL, 3) +
      shape('-34,-62,0 -10,-70 12,-48 34,-58,0 34,-38,0 10,-28 -12,-50 -34,-42,0', '#ffffff') +
      shine(-25, -92, 20, 5),
  ],
  milkCarton: [
    '#4aa8f0',
    c =>
      poly('-34,-78 34,-78 26,-106 -26,-106', dark(c, 0.12)) +
      rect(-27, -120, 54, 16, c, 3) +
      rect(-34, -80, 68, 80, '#ffffff', 3) +
      shape('-34,-34,0 -10,-44 12,-28 34,-38,0 34,0,0 -34,0,0', c) +
      puffs('-12,-62,9 12,-56,7', NIGHT),
  ],
  straw: [
    '#ff6f7f',
    c =>
      straight('-20,0 6,-90 38,-108', c, 13) +
      scatter('-16,-14 -9,-38 -2,-62', ([x, y]) =>
        straight(
          [
            [x - 5, y - 3],
            [x + 7, y + 1],
          ],
          '#fff',
          6,
        ),
      ),
  ],
  clingFilm: [
    '#5fb8ff',
    c =>
      turned(
        -10,
        rect(-66, -48, 132, 44, '#e3f7ff', 8) +
          rect(-66, -48, 132, 16, '#bdeaff', 8) +
          oval(66, -26, 11, 22, c) +
          oval(66, -26, 5, 10, '#fff') +
          poly('-66,-14 40,-14 30,22 -56,22', '#d3f1fd', 'opacity=".8"'),
        0,
        -30,
      ),
  ],
  rollingPin: [
    '#e0a15a',
    c =>
      turned(
        -32,
        rect(-68, -13, 136, 14, dark(c, 0.3), 7) +
          rect(-46, -22, 92, 32, c, 10) +
          rect(-38, -16, 70, 7, light(c, 0.4), 3.5),
        0,
        -50,
      ),
  ],
  /** 馒头: nothing but dough. */
  steamedBun: [
    '#fffaf0',
    c =>
      mirrored('0,-79 43,-70 67,-34 58,0 0,5', '#dcb98a') +
      mirrored('0,-74 40,-66 62,-34 54,-4 0,0', c) +
      shape('-62,-34 -54,-4 0,0 54,-4 62,-34 40,-14 0,-9 -40,-14', '#f2dfc0') +
      shape('-38,-50 -18,-62 4,-64 -10,-56 -30,-44', '#ffffff'),
  ],
  /** 包子: with pleats, hot from the steamer. */
  filledBun: [
    '#fff4e2',
    c =>
      mirrored('0,-84 26,-74 62,-46 66,-14 40,0 0,3', dark(c, 0.28)) +
      mirrored('0,-78 24,-69 56,-43 60,-15 37,-5 0,-3', c) +
      pair(
        s =>
          line(flip('4,-72 26,-56 34,-34', s), dark(c, 0.32), 6) +
          line(flip('6,-74 44,-52 52,-30', s), dark(c, 0.2), 5),
      ) +
      line('0,-72 0,-36', dark(c, 0.32), 6) +
      dot(0, -74, 10, dark(c, 0.2)) +
      [-26, 4, 34].map(x => line(`${x},-92 ${x - 9},-104 ${x + 3},-118 ${x - 5},-130`, '#bcd0ea', 7)).join(''),
  ],
  steamer: [
    '#e0a15a',
    (c, o) =>
      (o.open === false
        ? mirrored('0,-108 50,-96 70,-66,0 0,-66,0', light(c, 0.15))
        : [-40, 0, 40].map(x => bun(x, -56)).join('')) +
      [0, -30]
        .map(
          y =>
            block(150, 30, c, 0, y, 5) +
            rect(-75, y - 30, 150, 7, light(c, 0.35), 3) +
            repeat(5, i => rect(-58 + i * 27, y - 18, 9, 12, dark(c, 0.2), 2)),
        )
        .join(''),
  ],
  hotpot: [
    '#e08a2e',
    c =>
      pair(s => rect(s * 78 - 10, -58, 20, 14, dark(c, 0.3), 6)) +
      mirrored('0,-66,0 78,-66,0 60,-18 30,-10,0 36,0,0 0,0,0', c) +
      oval(0, -66, 78, 19, dark(c, 0.2)) +
      oval(0, -66, 68, 14, '#d8323f') +
      shape('0,-80,0 50,-76 68,-66 50,-56 0,-52,0 14,-66', '#fff0d0') +
      puffs('-42,-68,7 -24,-62,7', '#ff8a5c') +
      puffs('28,-68,7 48,-64,6', '#5fc46a') +
      turned(18, rect(-3, -60, 6, 56, NIGHT), -20, -68) +
      rect(-12, -98, 24, 34, c, 4),
  ],
  walnut: [
    '#c68a52',
    c =>
      shape('0,-96,0.6 38,-84 50,-46 34,-10 0,0,0.6 -34,-10 -50,-46 -38,-84', c) +
      pair(s =>
        scatter('14,-74 26,-52 14,-30', ([x, y]) =>
          line(flip(`${x},${y - 8} ${x + 10},${y} ${x - 2},${y + 10}`, s), dark(c, 0.28), 5),
        ),
      ) +
      line('0,-98 4,-70 -4,-36 0,0', dark(c, 0.35), 7),
  ],
  tofu: [
    '#ffedc4',
    (c, o) => {
      const d = o.stinky ? '#4a4468' : c;
      return scatter(
        '-34,0 34,0 0,-40',
        ([x, y]) =>
          poly(
            [
              [x - 32, y - 40],
              [x - 20, y - 54],
              [x + 44, y - 54],
              [x + 32, y - 40],
            ],
            light(d, 0.5),
          ) +
          rect(x - 32, y - 40, 64, 40, d) +
          poly(
            [
              [x + 32, y - 40],
              [x + 44, y - 54],
              [x + 44, y - 14],
              [x + 32, y],
            ],
            dark(d, 0.25),
          ),
      );
    },
  ],
  bananaPeel: [
    '#ffd43b',
    c =>
      shape('-8,-66,0.2 8,-66,0.2 26,-36 74,-22 62,-2 14,-12', dark(c, 0.12)) +
      shape('-8,-66,0.2 8,-66,0.2 -14,-12 -62,-2 -74,-22 -26,-36', c) +
      shape('-8,-64 8,-64 20,-24 10,0,0.2 -12,0,0.2 -20,-24', light(c, 0.35)) +
      rect(-6, -78, 12, 16, '#8a6a3a', 3),
  ],
  /** Flat and hard, for cats. */
  driedFish: [
    '#d9a86c',
    c =>
      slanting(
        shape('0,-118 22,-92 20,-46 8,-22 22,0,0.2 0,-8 -22,0,0.2 -8,-22 -20,-46 -22,-92', c) +
          straight('0,-86 0,-24', dark(c, 0.3), 5) +
          [-74, -60, -46].map(y => straight(`-12,${y - 6} 0,${y} 12,${y - 6}`, dark(c, 0.3), 4)).join('') +
          straight('-8,-104 -2,-98', dark(c, 0.6), 4) +
          straight('-8,-98 -2,-104', dark(c, 0.6), 4),
      ),
  ],
  sausage: [
    '#e0604f',
    c =>
      turned(
        -24,
        shape('-64,-24 -40,-38 0,-28 40,-38 64,-24 52,2 0,12 -52,2', c) +
          pair(s => poly(flip('62,-22 80,-34 78,-10', s), dark(c, 0.3))) +
          [-30, 0, 30]
            .map(x =>
              line(
                [
                  [x - 6, -22],
                  [x + 6, -4],
                ],
                dark(c, 0.28),
                6,
              ),
            )
            .join(''),
        0,
        -44,
      ),
  ],
  cupNoodles: [
    '#f2455f',
    c =>
      shape('-46,-88,0 46,-88,0 34,0,0.2 -34,0,0.2', '#ffffff') +
      shape('-43,-66,0 43,-66,0 37,-22,0 -37,-22,0', c) +
      line('-24,-44 -8,-52 8,-40 24,-48', '#ffe39a', 8) +
      oval(0, -90, 50, 11, light(GOLD, 0.3)) +
      poly('6,-100 50,-90 56,-112', GOLD),
  ],
  cottonCandy: [
    '#ffb3cf',
    c =>
      slanting(
        rect(-4, -70, 8, 70, '#e8c48a', 4) +
          puffs('-30,-84,26 28,-82,28 -34,-120,28 34,-122,26 0,-144,30 0,-102,34', c) +
          puffs('-14,-132,14 18,-104,12', light(c, 0.4)),
        14,
      ),
  ],
  popsicle: [
    '#ff7d9c',
    c =>
      rect(-8, -40, 16, 40, '#e8c48a', 7) +
      rect(-32, -132, 64, 100, c, 28) +
      rect(-32, -58, 64, 26, dark(c, 0.14), 12) +
      rect(-18, -112, 10, 58, light(c, 0.4), 5) +
      rect(8, -112, 10, 58, light(c, 0.4), 5),
  ],
  tanghulu: [
    '#e0303f',
    c =>
      slanting(
        rect(-3, -126, 6, 126, '#e8c48a') +
          repeat(5, i => dot(0, -36 - i * 21, 15, c) + dot(-5, -41 - i * 21, 4, '#ffb3c0')),
        30,
      ),
  ],
  zongzi: [
    '#3f9a58',
    c =>
      mirrored('0,-104,0.4 62,-10,0.4 0,0', c) +
      poly('-10,-92 28,-46 -6,-2 -30,-4 8,-46', dark(c, 0.2)) +
      line('-44,-36 0,-26 44,-36', '#ffe39a', 7) +
      line('-28,-62 0,-54 28,-62', '#ffe39a', 7),
  ],
  melon: [
    '#3fae5a',
    c =>
      oval(0, -50, 58, 50, c) +
      repeat(5, i => hoop(0, -50, Math.abs(i - 2) * 22 + 4, 50, dark(c, 0.45), 7)) +
      oval(-24, -76, 12, 7, light(c, 0.45)) +
      line('0,-98 6,-112 18,-114', dark(c, 0.5), 6),
  ],
  pomelo: [
    '#d9d655',
    c =>
      shape('0,-112,0.6 30,-92 56,-44 34,-4 0,0 -34,-4 -56,-44 -30,-92', c) +
      scatter('-22,-66 8,-84 24,-50 -4,-44 -34,-36 12,-20 -14,-16 36,-28', ([x, y]) => dot(x, y, 3, dark(c, 0.2))) +
      oval(-22, -74, 9, 14, light(c, 0.5)) +
      shape('2,-108,0 20,-138 54,-132 34,-108', '#4fa34f'),
  ],
  /** Half of its peel, as a cap. */
  pomeloPeel: [
    '#d9d655',
    c =>
      shape(
        '0,-84,0.6 40,-68 62,-22 58,0,0 36,-12 18,2,0 0,-12 -18,2,0 -36,-12 -58,0,0 -62,-22 -40,-68',
        light(c, 0.75),
      ) +
      shape('0,-84,0.6 40,-68 62,-26 58,-8,0 36,-20 18,-6,0 0,-20 -18,-6,0 -36,-20 -58,-8,0 -62,-26 -40,-68', c) +
      scatter('-26,-50 8,-64 28,-42 -2,-36 -42,-30', ([x, y]) => dot(x, y, 3, dark(c, 0.2))) +
      shape('0,-82,0 18,-112 52,-106 32,-82', '#4fa34f'),
  ],
  durian: [
    '#a8b83f',
    c =>
      repeat(16, i => turned(i * 22.5, poly('-11,-42 11,-42 0,-64', dark(c, 0.15)), 0, -54)) +
      dot(0, -54, 48, c) +
      scatter('-20,-72 10,-78 -30,-46 0,-52 28,-56 -14,-26 16,-28', ([x, y]) =>
        poly(
          [
            [x - 8, y + 6],
            [x + 8, y + 6],
            [x, y - 8],
          ],
          dark(c, 0.22),
        ),
      ) +
      rect(-6, -124, 12, 22, WOOD, 5),
  ],
  lotusRoot: [
    '#f6d9c0',
    c =>
      turned(
        -20,
        [-44, 4].map(x => oval(x, -30, 30, 24, c)).join('') +
          oval(46, -30, 25, 27, light(c, 0.5)) +
          repeat(6, i => {
            const a = i * 1.05;
            return dot(46 + Math.cos(a) * 14, -30 + Math.sin(a) * 15, 4.5, '#c9906f');
          }) +
          dot(46, -30, 4.5, '#c9906f') +
          pair(_s => rect(-22, -40, 6, 20, dark(c, 0.2), 3)),
        0,
        -20,
      ),
  ],
  /** To turn things over in a wok. */
  spatula: [
    STEEL,
    c =>
      slanting(
        rect(-6, -150, 12, 90, dark(c, 0.25), 5) +
          rect(-11, -230, 22, 86, WOOD, 9) +
          shape('-38,-4,0.2 -34,-66,0.2 34,-66,0.2 38,-4,0.2', c) +
          shape('-38,-4,0.2 -37,-20,0.2 37,-20,0.2 38,-4,0.2', light(c, 0.5)),
      ),
  ],
  chefHat: [
    '#ffffff',
    c =>
      puffs('-46,-78,38 46,-78,38 0,-96,46', dark(c, 0.08)) +
      puffs('-44,-82,33 44,-82,33 0,-100,41', c) +
      rect(-50, -62, 100, 62, c, 8) +
      rect(-50, -20, 100, 20, dark(c, 0.14), 6),
  ],
  /** A length of pig's gut, coiled up. */
  intestine: [
    '#f2a7a0',
    c =>
      ['-66,-20 -20,-8 40,-14 66,-40 40,-66 -16,-62 -40,-44 -20,-30 22,-36', '-66,-20 -72,-60 -30,-92 30,-90 62,-70']
        .map(coil => line(coil, dark(c, 0.22), 32) + line(coil, c, 24) + line(coil, light(c, 0.35), 6))
        .join(''),
  ],
  /** Two slices look out of it. */
  toaster: [
    '#ff8a6b',
    c =>
      pair(
        side => rect(side * 32 - 24, -150, 48, 50, '#e8b06a', 14) + rect(side * 32 - 18, -144, 36, 40, '#fbe0b0', 10),
      ) +
      rect(-84, -118, 168, 112, c, 26) +
      rect(-70, -118, 140, 12, dark(c, 0.35), 6) +
      rect(84, -84, 16, 22, dark(c, 0.3), 5) +
      pair(side => rect(side * 56 - 12, -8, 24, 8, NIGHT, 3)),
  ],
  blender: [
    '#7fc8a0',
    c =>
      rect(-26, -208, 52, 14, dark(c, 0.3), 6) +
      poly('-56,-194 56,-194 44,-78 -44,-78', '#dff3fb') +
      poly('-52,-150 52,-150 44,-78 -44,-78', '#ffb0a0') +
      ring(62, -140, 24, '#b9dcea', 9) +
      poly('-48,-78 48,-78 64,0 -64,0', c) +
      dot(0, -30, 13, dark(c, 0.3)),
  ],
  /** Two cups of tea on it. */
  teaTray: [
    '#b06a3c',
    c =>
      pair(
        side => rect(side * 34 - 22, -58, 44, 42, '#ffffff', 10) + oval(side * 34, -56, 19, 6, dark('#c98a4a', 0.1)),
      ) +
      rect(-78, -18, 156, 18, c, 9) +
      rect(-70, -18, 140, 6, light(c, 0.3), 3),
  ],
  /** Dried goji berries in a bowl. */
  goji: [
    '#e8433a',
    c =>
      scatter(
        '-40,-62 -14,-70 12,-68 38,-62 -26,-82 0,-88 26,-82 -2,-60 -52,-56 52,-56',
        ([x, y]) => oval(x, y, 15, 11, dark(c, 0.15)) + oval(x - 2, y - 2, 12, 8, c),
      ) + shape('-70,-56,0 70,-56,0 46,-6,0.4 20,0,0.3 -20,0,0.3 -46,-6,0.4', '#f7efe0'),
  ],
  bitterGourd: [
    '#7cc05a',
    c =>
      slanting(
        shape('0,-8,0 30,-40 36,-110 22,-170 0,-190,0.2 -22,-170 -36,-110 -30,-40', c) +
          line('0,-186 8,-214', dark(c, 0.35), 9) +
          scatter('-18,-60 14,-50 -4,-90 22,-92 -24,-112 2,-130 18,-138 -14,-152 4,-164', ([x, y]) =>
            oval(x, y, 8, 11, light(c, 0.3)),
          ),
      ),
  ],
  /** For tea leaves. */
  teaTin: [
    '#3f7d5a',
    c =>
      rect(-44, -92, 88, 92, c, 12) +
      rect(-48, -104, 96, 26, dark(c, 0.24), 10) +
      oval(-12, -36, 22, 9, '#bfe08a', 'transform="rotate(-38 -12 -36)"') +
      oval(14, -44, 22, 9, '#a8d070', 'transform="rotate(32 14 -44)"'),
  ],
} satisfies Rows;
