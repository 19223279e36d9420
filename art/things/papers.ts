// Money, papers, pictures and pocket machines.
import {
  dark,
  dot,
  flip,
  type Hex,
  heart,
  INK,
  light,
  line,
  mirrored,
  oval,
  pair,
  points,
  rect,
  repeat,
  scatter,
  shape,
} from '../draw.ts';
import { written } from '../lettering.ts';
import {
  block,
  GOLD,
  GREEN,
  happiness,
  moved,
  NIGHT,
  PALE,
  PAPER,
  poly,
  RED,
  ring,
  STEEL,
  slanting,
  straight,
  turned,
  WOOD,
} from './forms.ts';
import type { Rows } from './row.ts';

/** Somebody with a microphone in a spotlight, on a poster. */
const singer = (c: Hex) =>
  poly('-12,-100 12,-100 38,-26 -38,-26', light(c, 0.35)) +
  shape('-21,-58 -20,-86 0,-97 20,-86 21,-58,0.3', '#3b3145') +
  shape('-27,-26,0 -21,-46 0,-52 21,-46 27,-26,0', '#ff6f9c') +
  dot(0, -69, 15, '#ffcf9e') +
  shape('-16,-68 -15,-84 2,-87 16,-80 16,-70 4,-79', '#3b3145') +
  pair(s => dot(s * 5.5, -68, 2, INK) + dot(s * 9, -63, 2.6, '#ff6f6f', 'opacity=".45"')) +
  shape('-4,-62,0 4,-62,0 0,-56', '#b3243f') +
  line('20,-38 11,-56', '#ffcf9e', 7) +
  line('13,-50 8,-58', NIGHT, 4) +
  dot(7, -60, 4.5, STEEL);

export const PAPERS = {
  /** A blank sheet, to write on. */
  sheet: [
    PAPER,
    (c, o) =>
      poly('-150,-400 150,-400 150,-52 98,0 -150,0', c) +
      poly('150,-52 98,0 102,-48', dark(c, 0.16)) +
      (o.text ? written(o.text, -126, -376, 252, 316, INK, 92) : ''),
  ],
  paperPlane: [
    PAPER,
    c =>
      poly('-70,-64 74,-104 -8,-30', c) +
      poly('-8,-30 74,-104 6,-6', dark(c, 0.12)) +
      poly('-30,-44 74,-104 -24,-8', dark(c, 0.25)) +
      poly('-24,-8 74,-104 -8,-30', dark(c, 0.4)),
  ],
  /** A sticker with the bars that tills read. */
  barcode: [
    '#ffffff',
    c =>
      block(120, 84, dark(c, 0.12), 0, 0, 10) +
      block(112, 76, c, 0, -4, 8) +
      [4, 8, 3, 6, 3, 9, 4, 5, 8]
        .map((wide, i) => rect(-46 + i * 10.4, -70, wide, i % 4 === 0 ? 60 : 50, '#4a3558'))
        .join(''),
  ],
  banknotes: [
    '#ff7a8f',
    (c, _o) =>
      points('-10,-20 4,-10 0,0')
        .map(([x, y], i) => turned(i * 5 - 10, rect(-62, -66 + y, 124, 62, dark(c, (2 - i) * 0.12), 5), x, 0))
        .join('') +
      rect(-52, -57, 104, 44, light(c, 0.45), 4) +
      dot(0, -35, 18, c) +
      straight('-8,-46 0,-36 8,-46', '#fff', 4.5) +
      straight('0,-36 0,-24', '#fff', 4.5) +
      straight('-7,-33 7,-33', '#fff', 3.5) +
      pair(s => dot(s * 38, -35, 6, c)),
  ],
  goldBar: [
    GOLD,
    c =>
      scatter(
        '-38,0 38,0 0,-38',
        ([x, y]) =>
          poly(
            [
              [x - 26, y - 36],
              [x + 26, y - 36],
              [x + 36, y],
              [x - 36, y],
            ],
            c,
          ) +
          poly(
            [
              [x - 26, y - 36],
              [x + 26, y - 36],
              [x + 29, y - 25],
              [x - 29, y - 25],
            ],
            light(c, 0.5),
          ) +
          poly(
            [
              [x + 26, y - 36],
              [x + 36, y],
              [x + 24, y],
              [x + 17, y - 36],
            ],
            dark(c, 0.14),
          ),
      ),
  ],
  ingot: [
    GOLD,
    c =>
      oval(0, -62, 32, 24, light(c, 0.4)) +
      shape('-78,-72,0 -40,-54 0,-48 40,-54 78,-72,0 58,-14 36,0,0.4 -36,0,0.4 -58,-14', c) +
      shape('-66,-38 0,-22 66,-38 58,-14 36,0,0.4 -36,0,0.4 -58,-14', dark(c, 0.16)) +
      line('-56,-54 -44,-30', '#fff3c0', 7),
  ],
  /** For the wall; with `wedding` or `divorce` the red booklet of an office. */
  certificate: [
    '#d8232f',
    (c, o) =>
      turned(
        -5,
        o.wedding || o.divorce
          ? block(88, 118, c, 0, 0, 6) +
              rect(-44, -118, 10, 118, dark(c, 0.2), 5) +
              (o.divorce
                ? heart(4, -88, 15, GOLD) + straight('4,-104 -2,-90 8,-86 2,-72', c, 4)
                : happiness(4, -88, 34, GOLD)) +
              written(o.text ?? (o.divorce ? '离婚证' : '结婚证'), -30, -60, 68, 26, GOLD) +
              rect(-14, -24, 36, 5, GOLD, 2)
          : block(132, 96, c, 0, 0, 5) +
              rect(-60, -90, 120, 84, GOLD, 3) +
              rect(-56, -86, 112, 76, '#fff6dc', 2) +
              written(o.text ?? '奖状', -48, -82, 96, 36, c) +
              [-38, -27].map((y, i) => rect(-44, y, i ? 44 : 78, 4, '#cdb68c', 2)).join('') +
              dot(36, -23, 9, c),
      ),
  ],
  exerciseBook: [
    '#5fb8ff',
    (c, o) =>
      o.open
        ? pair(
            s =>
              poly(flip('0,-70 74,-80 74,-8 0,0', s), s > 0 ? '#ffffff' : '#eceaf4') +
              repeat(4, i =>
                line(
                  [
                    [s * 12, -56 + i * 13],
                    [s * 62, -62 + i * 13],
                  ],
                  '#a9bcdc',
                  4,
                ),
              ),
          ) + straight('20,-34 32,-22 54,-52', RED, 7)
        : turned(
            -7,
            rect(-46, -118, 92, 116, c, 7) +
              rect(-46, -118, 16, 116, dark(c, 0.25), 7) +
              rect(-18, -98, 54, 34, '#ffffff', 4) +
              [-90, -78].map(y => rect(-10, y, 38, 5, STEEL, 2)).join(''),
          ),
  ],
  magazine: [
    '#ff6f9c',
    c =>
      turned(
        7,
        rect(-48, -122, 96, 120, c, 4) +
          rect(-40, -114, 80, 18, '#fff', 3) +
          dot(0, -62, 20, '#ffcf9e') +
          shape('-24,-58 -22,-86 0,-94 22,-86 24,-58,0.3 14,-74 -14,-74', '#5a3a31') +
          shape('-34,-8,0 -24,-34 0,-42 24,-34 34,-8,0', '#ffc83d') +
          rect(-40, -30, 22, 6, '#fff', 3),
      ),
  ],
  chalk: [
    '#ffffff',
    c =>
      straight('-34,-12 30,-70', dark(c, 0.16), 19) +
      straight('-35,-15 29,-73', c, 14) +
      straight('6,-10 44,-16', dark('#ff9bb3', 0.12), 17) +
      straight('6,-12 44,-18', '#ff9bb3', 13),
  ],
  writingBrush: [
    '#c9824c',
    c =>
      slanting(
        rect(-6, -72, 12, 76, c, 4) +
          moved(0, -70, mirrored('0,-46,0 9,-20 8,0,0 0,0,0', '#f5e6cf') + mirrored('0,-46,0 7,-26 0,-20', '#2f2a3e')) +
          rect(-8, -76, 16, 9, '#3b3145', 3),
        40,
      ),
  ],
  /** A gold frame around an empty canvas. */
  pictureFrame: [
    GOLD,
    c =>
      rect(-110, -260, 220, 260, dark(c, 0.25), 12) +
      rect(-106, -256, 212, 252, c, 10) +
      rect(-84, -234, 168, 208, dark(c, 0.25), 4) +
      rect(-78, -228, 156, 196, '#f7efe0', 3) +
      pair(s => dot(s * 94, -244, 9, light(c, 0.5)) + dot(s * 94, -16, 9, light(c, 0.5))),
  ],
  scrollPainting: [
    '#e3c08a',
    (c, o) =>
      o.open === false
        ? turned(
            -20,
            rect(-70, -40, 140, 30, PAPER, 10) +
              pair(s => rect(s * 76 - 8, -34, 16, 18, WOOD, 4)) +
              rect(-8, -40, 16, 30, RED),
            0,
            -20,
          )
        : rect(-50, -128, 100, 122, c) +
          rect(-40, -118, 80, 102, PAPER) +
          shape('-40,-16,0 -40,-50 -14,-78,0.4 8,-50 24,-64,0.4 40,-44 40,-16,0', '#7fa8a0') +
          dot(20, -96, 10, RED) +
          [-130, -8].map(y => rect(-60, y, 120, 11, WOOD, 5)).join(''),
  ],
  // `people`: hair colours, one per head; `show`: who is held up beside the first
  photo: [
    '#ffffff',
    (c, o, put) =>
      turned(
        -5,
        rect(-62, -104, 124, 102, dark(c, 0.1), 3) +
          rect(-60, -106, 120, 102, c, 3) +
          rect(-51, -97, 102, 72, '#a9dcf2') +
          (o.people ?? (o.show ? ['#3b3145'] : ['#3b3145', '#8a4b2c']))
            .map((h, i, all) => {
              const x = (i - (all.length - 1) / 2) * (84 / Math.max(2, all.length));
              return (
                shape(
                  [
                    [x - 20, -25, 0],
                    [x - 15, -46],
                    [x, -52],
                    [x + 15, -46],
                    [x + 20, -25, 0],
                  ],
                  [RED, '#3f78e0', '#ffc83d', GREEN][i % 4]!,
                ) +
                dot(x, -68, 14, h) +
                dot(x, -64, 11, '#ffcf9e') +
                pair(s => dot(x + s * 4.2, -65, 1.8, INK) + dot(x + s * 7, -60.5, 2, '#ff6f6f', 'opacity=".45"')) +
                line(
                  [
                    [x - 3, -60],
                    [x, -58],
                    [x + 3, -60],
                  ],
                  INK,
                  1.5,
                )
              );
            })
            .join('') +
          (o.show ? put(o.show, 0, -72, 46) : ''),
      ),
  ],
  /** A singer, unless it shows or says something else. */
  poster: [
    '#8b62bf',
    (c, o, put) =>
      turned(
        4,
        rect(-50, -128, 100, 126, c, 3) +
          (o.show && o.text
            ? put(o.show, -30, -120, 60) + written(o.text, -44, -54, 88, 44, '#ffffff', 30)
            : o.plain
              ? ''
              : o.text
                ? rect(-43, -121, 86, 112, '#fff6dc', 2) + written(o.text, -38, -114, 76, 98, c, 36)
                : rect(-38, -118, 76, 14, '#ffd95c', 4) +
                  (o.show ? put(o.show, -34, -98, 68) : singer(c)) +
                  rect(-30, -20, 60, 7, '#fff', 3)) +
          pair(s => rect(s * 42 - 10, -132, 20, 9, '#ffe9a6')),
      ),
  ],
  /** Read from the right: the first line of its text hangs there. */
  couplet: [
    '#e0303f',
    (c, o) =>
      pair(
        s =>
          rect(s * 40 - 15, -130, 30, 126, c, 3) +
          (o.text
            ? written([...(o.text.split('/')[s > 0 ? 0 : 1] ?? '')].join('/'), s * 40 - 13, -126, 26, 118, GOLD)
            : o.plain
              ? ''
              : repeat(4, i => turned(45, rect(-8, -8, 16, 16, GOLD, 2), s * 40, -112 + i * 29))),
      ),
  ],
  // The sign for luck on a red square that stands on its corner.
  luckSign: [
    '#e0303f',
    c =>
      turned(45, rect(-46, -46, 92, 92, c, 5), 0, -66) +
      straight('-22,-98 -16,-92', GOLD, 6) +
      straight('-32,-84 -10,-84 -32,-58', GOLD, 6) +
      straight('-20,-72 -20,-38', GOLD, 6) +
      straight('-16,-66 -9,-59', GOLD, 6) +
      rect(-2, -98, 32, 5, GOLD) +
      rect(3, -88, 22, 14, GOLD) +
      rect(8, -84, 12, 6, c) +
      rect(-2, -69, 32, 30, GOLD) +
      [-64, -51].map(y => rect(3, y, 9, 8, c) + rect(16, y, 9, 8, c)).join(''),
  ],
  drawnCard: [
    '#5fb8ff',
    (c, o, put) =>
      rect(-42, -118, 84, 116, c, 9) + rect(-34, -110, 68, 100, '#fff', 6) + put(o.show ?? 'star', -27, -88, 54),
  ],
  powerBank: [
    '#4a4468',
    c =>
      block(66, 104, c, 0, 0, 12) +
      repeat(4, i => dot(-15 + i * 10, -88, 3.5, '#6df29b')) +
      poly('4,-70 -14,-42 -2,-42 -6,-20 14,-50 2,-50', '#ffd95c'),
  ],
  graphicsCard: [
    '#3b3f5c',
    c =>
      rect(-84, -104, 8, 104, STEEL, 2) +
      rect(-66, -12, 92, 12, GOLD, 2) +
      block(160, 88, c, 4, -10, 12) +
      pair(
        s =>
          dot(s * 38 + 4, -54, 32, dark(c, 0.5)) +
          repeat(6, i => turned(i * 60, oval(0, -17, 7, 13, light(c, 0.35)), s * 38 + 4, -54)) +
          dot(s * 38 + 4, -54, 8, '#6df29b'),
      ) +
      rect(-60, -94, 128, 5, '#6df29b', 2),
  ],
  remote: [
    NIGHT,
    c =>
      turned(
        16,
        block(46, 120, c, 0, 0, 14) +
          dot(0, -102, 8, RED) +
          dot(0, -72, 14, PALE) +
          dot(0, -72, 5, c) +
          repeat(6, i => rect(-14 + (i % 2) * 17, -48 + Math.floor(i / 2) * 13, 11, 8, STEEL, 3)),
      ),
  ],
  cctv: [
    '#cfd8f0',
    c =>
      rect(44, -104, 12, 60, STEEL) +
      straight('50,-70 14,-70', STEEL, 11) +
      turned(
        14,
        rect(-62, -104, 92, 42, c, 10) +
          rect(-62, -76, 92, 14, dark(c, 0.15), 7) +
          dot(-56, -84, 17, NIGHT) +
          dot(-56, -84, 9, '#5fb8ff') +
          dot(18, -92, 5, RED),
        0,
        0,
      ),
  ],
  steeringWheel: [
    NIGHT,
    c =>
      ring(0, -58, 48, c, 15) +
      [90, 210, 330].map(a => turned(a + 90, rect(-7, -46, 14, 46, c), 0, -58)).join('') +
      dot(0, -58, 18, STEEL),
  ],
  /** A square code for a phone's camera, on a stand. */
  qrCode: [
    '#3fbf7f',
    c =>
      block(112, 140, c, 0, 0, 12) +
      rect(-46, -130, 92, 92, '#ffffff', 6) +
      [
        [-40, -124],
        [16, -124],
        [-40, -68],
      ]
        .map(
          ([x, y]) =>
            rect(x!, y!, 24, 24, '#3b2f52') +
            rect(x! + 6, y! + 6, 12, 12, '#ffffff') +
            rect(x! + 9, y! + 9, 6, 6, '#3b2f52'),
        )
        .join('') +
      scatter(
        '-10,-124 2,-112 -10,-100 -40,-94 -24,-88 -8,-84 6,-90 18,-94 32,-86 -8,-66 8,-74 20,-66 30,-74 2,-54 16,-52 32,-56',
        ([x, y]) => rect(x, y, 9, 9, '#3b2f52'),
      ) +
      rect(-30, -26, 60, 12, light(c, 0.7), 6),
  ],
} satisfies Rows;
