// The open air: streets, gardens, the wild, and where only stories go.
import { dot, group, line, oval, pair, points, rect, repeat, scatter, shape, star } from '../draw.ts';
import { furnish, lantern } from './fittings.ts';
import { bare, building, bush, fence, fir, hall, headstone, house, store, tree } from './landscape.ts';
import {
  above,
  below,
  cloud,
  fill,
  floor,
  ground,
  hills,
  land,
  runner,
  type Scenes,
  sky,
  TOP,
  tiledFloor,
  W,
} from './space.ts';

/**
 * Within a scene the order of parts is the depth: later ones hide earlier ones. Each part must be
 * a single string, which is why mapped arrays are joined on the spot. `satisfies` checks the
 * scenes but keeps their literal names, from which BackdropName is built. Being listed here also
 * means that backdrop() hangs no cobwebs in the scene.
 */
export const OUTDOORS = {
  // The buildings overlap by 10 units, e.g. 0 to 190 and 180 to 340, so no sky shows between them,
  // and the last runs past the right edge. The stores come later and hide their lower floors. The
  // road goes down to BOTTOM, because long phones show more than the design window.
  street: p => [
    sky(p),
    building(p, 0, 190, 560, '#cbd6e0'),
    building(p, 180, 160, 420, '#e2cdc4'),
    building(p, 330, 200, 620, '#c6d7d2'),
    building(p, 520, 240, 480, '#ddd2e2'),
    store(p, 0, 360, '#e39a86'),
    store(p, 390, 360, '#8fbfb4'),
    rect(0, 900, W, 130, '#dcd5cd'),
    rect(0, 1022, W, 16, '#c4bcb5'),
    below(1038, '#a7a9b5'),
    repeat(4, i => rect(20 + i * 200, 1170, 120, 16, '#f3efe6', 6)),
  ],
  // The houses stand at 900, behind a parapet that starts at 776 and hides their feet. The floor
  // goes without boards because tiledFloor draws its lines instead, from 916, right under the 16
  // unit edge strip that floor() paints at 900. The tank follows its legs to cover their tops, and
  // the washing follows its line.
  rooftop: p => [
    sky(p),
    building(p, -20, 150, 300, '#cbd6e0', 900),
    building(p, 140, 120, 420, '#dfd0d8', 900),
    building(p, 270, 170, 260, '#c6d7d2', 900),
    building(p, 450, 130, 380, '#cfd3e4', 900),
    building(p, 590, 190, 300, '#e2d3c4', 900),
    rect(0, 790, W, 120, '#d8cfc9'),
    rect(0, 776, W, 26, '#e9e2dc', 4),
    floor('#c3bcc0', { y: 900, boards: false }),
    tiledFloor(188, '#b6aeb4', 916),
    pair(s => rect(130 + s * 60 - 7, 640, 14, 270, '#a58f86')) +
      rect(40, 560, 180, 130, '#b9a79c', 14) +
      oval(130, 562, 90, 22, '#cbbab0'),
    line('420,620 580,650 740,616', '#8f8a96', 4) +
      ['#f2b5bd', '#fff6ec', '#a9c9e8'].map((c, i) => rect(462 + i * 84, 638 + (i % 2) * 4, 64, 96, c, 4)).join('') +
      rect(414, 600, 10, 310, '#a9a3ad'),
  ],
  // The fence is painted before the ground on purpose: its pickets end at 930, while the ground's
  // edge waves between about 904 and 925, so their feet vanish behind it. The houses stand higher
  // up, on the second ridge, whose shift of 60 keeps its crests out of step with the first.
  village: p => [
    sky(p),
    hills(740, 70, '#cbe0bd', 2),
    hills(800, 40, '#bcd8a9', 3, 60),
    house(p, 160, 880, 1.1),
    house(p, 560, 850, 0.9, '#f3e6cf', '#b9a07c'),
    tree(360, 860, 0.8),
    tree(720, 900, 1),
    fence(930),
    ground(920, '#b3d39b', '#ead4ab'),
    repeat(5, i => bush(30 + i * 26, 1240 + (i % 2) * 20, 0.5, '#98c587')),
    scatter('600,1120 660,1180 560,1220', ([x, y]) => dot(x, y, 14, '#f0b778')),
  ],
  // The bench is five units of plain geometry: back at 900, seat at 940, legs from 950 to 1000. It
  // has to follow the ground, or the ground would cover it.
  park: p => [
    sky(p),
    hills(760, 60, '#c5e3bb', 2),
    hills(830, 40, '#b4d9ab', 3, 40),
    tree(120, 900, 1.2),
    tree(640, 880, 1),
    bush(430, 890, 0.9),
    ground(900, '#a8d29c', '#ecd9b3'),
    bush(40, 1010, 1.1, '#93c48b'),
    rect(500, 940, 190, 16, '#c79a6c', 6),
    rect(500, 900, 190, 16, '#c79a6c', 6),
    rect(520, 950, 12, 50, '#8a7a72'),
    rect(660, 950, 12, 50, '#8a7a72'),
    scatter(
      '80,1180 200,1270 640,1200 700,1080',
      ([x, y]) => star(x, y, 13, '#fff3d8', 5, 0.6) + dot(x, y, 4, '#f4c35e'),
    ),
  ],
  // Two rows of firs, each with its feet buried by the layer after it: the far row at 885 by the
  // hills, the near row at 1025 by the ground. The near row leaves a gap in the middle. Its lowest
  // branches reach 130 + 104 * 2.1, about 348, from the left and 640 - 104 * 1.8, about 453, from
  // the right.
  forest: p => [
    sky(p, '#c4dfe2'),
    [60, 190, 330, 470, 600, 720].map((x, i) => fir(x, 885, 1.35 + (i % 3) * 0.2, '#a5c7b7')).join(''),
    hills(820, 30, '#97bda4', 2),
    [-10, 130, 640, 760].map((x, i) => fir(x, 1025, 1.8 + (i % 2) * 0.3, '#7fae94')).join(''),
    ground(960, '#86b08d', '#b7b594'),
    scatter(
      '110,1120 650,1160',
      ([x, y]) =>
        rect(x - 9, y - 30, 18, 34, '#f5ead6', 6) +
        shape(
          [
            [x - 34, y - 28, 0.3],
            [x, y - 64],
            [x + 34, y - 28, 0.3],
          ],
          '#d97a6c',
        ) +
        dot(x - 10, y - 42, 5, '#fff') +
        dot(x + 10, y - 38, 4, '#fff'),
    ),
  ],
  // The remainder scatters the waves without chance, so each drawing is the same: i = 4 gives 692
  // % 640 + 10 = 62. Their right ends stay below 730, inside W. The pale land comes first and the
  // sand 27 to 30 units lower, which leaves a strip of foam. Each palm leaf turns about 180,600,
  // its own first point and nearly the end of the trunk, so they all grow from one spot.
  seaside: p => [
    sky(p),
    rect(0, 640, W, 320, '#8fd0dc'),
    repeat(7, i =>
      line(
        [
          [((i * 173) % 640) + 10, 690 + i * 32],
          [((i * 173) % 640) + 50, 684 + i * 32],
          [((i * 173) % 640) + 90, 690 + i * 32],
        ],
        '#c4eaef',
        7,
      ),
    ),
    land('-40,930 180,905 400,935 620,900 800,930', '#e8f7f7'),
    land('-40,960 180,932 400,962 620,928 800,960', '#f3dfb4'),
    line('110,980 130,780 178,600', '#c79f78', 30),
    [-80, -30, 20, 70, 125, 180]
      .map(a => `<g transform="rotate(${a} 180 600)">${shape('180,600,0 250,560 340,604,0 250,590', '#86bf95')}</g>`)
      .join(''),
    star(610, 1180, 26, '#f2a184'),
    oval(180, 1230, 26, 16, '#fff3e4'),
  ],
  // Each pair is a peak's x and its height above 900, so 260,380 has its tip at 520. The layer
  // from 840 down then hides the lowest 60 units of the mountains. Clouds lie below that line to
  // show the depth beside the cliff. The grass follows the rock to cover its upper edge, and both
  // start at -20 so that their left ends stay out of view.
  cliff: p => [
    sky(p),
    points('60,300 260,380 500,330 700,400')
      .map(([x, h], i) =>
        shape(
          [
            [x - 220, 900, 0],
            [x, 900 - h, 0.2],
            [x + 220, 900, 0],
          ],
          i % 2 ? '#c3cfe0' : '#cfd9e7',
        ),
      )
      .join(''),
    below(840, '#a9cfdc'),
    cloud(610, 900, 1.2, '#f3fafc'),
    cloud(700, 1090, 1.5, '#f3fafc'),
    shape(
      '-20,930,0 340,920,0.2 500,944,0.2 452,1020,0.2 476,1120,0.2 400,1220,0.2 430,1380,0.2 390,1564,0 -20,1564,0',
      '#c2a68e',
    ),
    shape('-20,915,0 340,905,0.2 512,932,0.3 480,966 330,960 160,980 -20,964,0', '#a6cc98'),
    line('120,1040 260,1060', '#ad9079', 9),
    line('240,1180 360,1160', '#ad9079', 9),
    bush(90, 930, 0.9),
    line('590,1564 640,1300 700,1180 760,1140', '#8fbccb', 8),
  ],
  // Takes no palette, since it has no sky: palettes only tint it, and fixturesOf() finds nothing
  // here to leave out. The light shafts widen from 70 units at TOP to 150 at 1000, where the sand,
  // painted later, hides their ends. The weeds come after the sand and root in it at 970. Bubbles
  // are spread by remainders, at heights from 200 to below 880.
  underwater: () => [
    fill('#8fcbe3'),
    above(320, '#b9e3f0'),
    rect(0, 320, W, 260, '#a4d7ea'),
    [90, 270, 470, 640]
      .map((x, i) =>
        shape(
          [
            [x + 34, TOP, 0],
            [x + 104, TOP, 0],
            [x - 40 + i * 20, 1000, 0],
            [x - 190 + i * 20, 1000, 0],
          ],
          '#ffffff',
          'opacity=".18"',
        ),
      )
      .join(''),
    hills(840, 90, '#7fb9d3', 2),
    hills(900, 50, '#86c3c9', 3, 50),
    land('-20,960 190,930 420,965 620,930 780,960', '#f0ddb0'),
    points('70,250 120,180 650,280 700,190')
      .map(([x, h], i) =>
        line(
          [
            [x, 970],
            [x + 22, 970 - h * 0.35],
            [x - 18, 970 - h * 0.7],
            [x + 12, 970 - h],
          ],
          i % 2 ? '#7fc4a2' : '#6bb393',
          22,
        ),
      )
      .join(''),
    furnish('icon:coral', 210, 990, 1.3),
    furnish('icon:coral', 580, 1000, 1, {}, 0.5),
    furnish('icon:tropical-fish', 560, 560, 1, {}, 0.3),
    furnish('icon:tropical-fish', 170, 430, 0.7, {}, 0.45),
    furnish('icon:spiral-shell', 380, 1250, 0.7),
    repeat(14, i => dot((i * 157) % 740, 200 + ((i * 211) % 680), 6 + (i % 4) * 5, '#d9f1f8', 'opacity=".7"')),
  ],
  // The distant hall ends at 800, so the ground from 794 hides its foot. The runner's near edges
  // apply at H and are extended to BOTTOM, where the street spans about -158 to 908. The cross
  // lines widen with i * i and stay on the street: the last, at y 1196, runs from 76 to 674, where
  // the street spans about 62 to 688.
  ancientStreet: p => [
    sky(p, '#d3e6ea'),
    points('80,260 300,330 560,280 730,340')
      .map(([x, h], i) =>
        shape(
          [
            [x - 200, 760, 0],
            [x, 760 - h, 0.4],
            [x + 200, 760, 0],
          ],
          i % 2 ? '#c3d6d3' : '#cfdedb',
        ),
      )
      .join(''),
    hall(p, 375, 800, 0.95, '#efd3b0', '#a9b9bb'),
    below(794, '#d3c4ad'),
    runner(794, [300, 450], [-20, 770], '#e6d9c6'),
    hall(p, 60, 900, 1.3),
    hall(p, 700, 900, 1.3, '#e6c39b', '#96a9a3'),
    [0, 1, 2, 3, 4]
      .map(i =>
        line(
          [
            [300 - i * i * 14, 836 + i * 90],
            [450 + i * i * 14, 836 + i * 90],
          ],
          '#d9cab5',
          5,
        ),
      )
      .join(''),
    scatter('236,560 514,560', ([x, y]) => lantern(x, y, 0.9, 30)),
    furnish('stall', 120, 1010, 0.62, { inside: ['steamer', 'steamer'] }),
  ],
  // The second tree's size of -1 mirrors it without turning it upside down. The house is drawn
  // around its own foot at 0,0, so the translate alone moves all of it. Its windows are in
  // capitals and glow by any palette; they follow the roof because one of them sits in it.
  hauntedHouse: p => [
    sky(p, '#c9c6dd'),
    hills(830, 60, '#a7a3bd', 1),
    bare(90, 930, 1.25),
    bare(690, 900, -1),
    group(
      'translate(390 850)',
      rect(-150, -300, 300, 300, '#8d86a3'),
      rect(-196, -180, 90, 180, '#9a93b0'),
      shape('-190,-290,0 -96,-450,0 110,-440,0 186,-290,0', '#6c6484'),
      shape('-210,-172,0 -150,-286,0 -92,-172,0', '#6c6484'),
      rect(60, -470, 38, 80, '#7d7594'),
      rect(-38, -120, 76, 120, '#57506b', 30),
      scatter(
        '-110,-240 50,-240 -30,-390',
        ([x, y]) =>
          rect(x, y, 58, 66, '#FFD977', 6) + rect(x + 26, y, 6, 66, '#6c6484') + rect(x, y + 30, 58, 6, '#6c6484'),
      ),
    ),
    ground(880, '#8f94a3', '#b7b4bf'),
    headstone(120, 1030),
    headstone(640, 1070, 1.2),
    headstone(560, 980, 0.7),
  ],
  // The lower edge of the first translucent arc is point for point the upper edge of the second.
  // Move one and the other must follow, or a gap or a darker overlap appears. The pillars end at
  // 880 and the white begins at 930; the row of clouds around 900 to 920 is painted over that
  // join.
  heaven: p => [
    sky(p, '#cfe6fb'),
    shape('-20,700 160,460 375,380 590,460 770,700 770,760 590,540 375,460 160,540 -20,760', '#f9c9d3', 'opacity=".6"'),
    shape('-20,760 160,540 375,460 590,540 770,760 770,820 590,610 375,530 160,610 -20,820', '#fbe7b2', 'opacity=".7"'),
    furnish('palaceGate', 375, 850, 0.86, { color: '#e9a94e' }, 0.5),
    pair(
      s => rect(375 + s * 250 - 18, 480, 36, 400, '#f1d79c', 8) + rect(375 + s * 250 - 30, 470, 60, 24, '#e9c06a', 8),
    ),
    below(930, '#ffffff'),
    scatter('40,900,2 220,920,1.6 400,905,1.9 600,920,1.8 740,900,1.7', ([x, y, s]) => cloud(x, y, s)),
    points('90,1080,1.6 380,1130,2 660,1070,1.7 180,1250,2 560,1270,2 340,1400,2.2 700,1450,1.9 60,1480,2')
      .map(([x, y, s], i) => cloud(x, y, s, i % 2 ? '#eef4fd' : '#f7ecf6'))
      .join(''),
  ],
  /** Three boxes above three, for whatever lives there; their floors are at y 612 and 842. */
  zoo: p => [
    sky(p),
    hills(430, 50, '#c5e3bb', 2),
    tree(60, 470, 0.9),
    tree(700, 460, 0.9),
    rect(-900, 388, W + 1800, 500, '#e6c99a'),
    rect(-900, 372, W + 1800, 26, '#c98f5c', 4),
    [125, 375, 625]
      .map(x =>
        [412, 642]
          .map(
            y =>
              rect(x - 112, y, 224, 200, '#b98a5e', 18) +
              rect(x - 104, y + 8, 208, 184, '#a9d3dd', 12) +
              rect(x - 104, y + 150, 208, 42, '#a8d29c', 8) +
              oval(x + 58, y + 168, 30, 9, '#93c48b'),
          )
          .join(''),
      )
      .join(''),
    ground(880, '#a8d29c', '#ecd9b3'),
    bush(30, 1030, 0.9, '#93c48b'),
    scatter(
      '90,1190 230,1280 650,1210 560,1090',
      ([x, y]) => star(x, y, 13, '#fff3d8', 5, 0.6) + dot(x, y, 4, '#f4c35e'),
    ),
  ],
  /** A wide meadow with its horizon at y 500, for tracks, roads and whatever comes from afar. */
  /** People stand on the near shore. */
  lakeside: p => [
    sky(p),
    hills(560, 46, '#b5d6a8', 2),
    below(640, '#9fd5ea'),
    repeat(6, i =>
      line(`${((i * 211) % 600) + 20},${690 + i * 28} ${((i * 211) % 600) + 110},${690 + i * 28}`, '#c9ecf5', 6),
    ),
    land('-40,872 160,850 380,876 600,848 800,872', '#f0ddb0'),
    land('-40,900 160,880 380,905 600,878 800,900', '#a8d29c'),
    [50, 90, 690, 725]
      .map((x, i) => line(`${x},905 ${x + (i % 2 ? 10 : -8)},${770 + (i % 2) * 24}`, '#7fae7c', 9))
      .join(''),
    scatter(
      '90,1010 660,1040 360,1240 90,1220',
      ([x, y]) => star(x, y, 13, '#fff3d8', 5, 0.6) + dot(x, y, 4, '#f4c35e'),
    ),
  ],
  // The firs precede the meadow, which cuts them off at the horizon: at size 0.5 the trunk spans
  // 500 to 520 and disappears entirely, leaving the crown on the skyline. The bushes stand in
  // front and so come after it.
  meadow: p => [
    sky(p),
    hills(470, 46, '#c5e3bb', 2),
    fir(90, 520, 0.5),
    fir(150, 514, 0.42),
    fir(655, 520, 0.5),
    below(500, '#a8d29c'),
    bush(40, 640, 0.5, '#93c48b'),
    bush(715, 690, 0.6, '#93c48b'),
    scatter(
      '60,860 690,900 360,1240 90,1220 670,1230',
      ([x, y]) => star(x, y, 13, '#fff3d8', 5, 0.6) + dot(x, y, 4, '#f4c35e'),
    ),
  ],
} satisfies Scenes;
