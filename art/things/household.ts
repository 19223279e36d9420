// Things of bed and broom cupboard.
import { dark, dot, flip, INK, light, line, oval, pair, points, rect, repeat, shape } from '../draw.ts';
import {
  block,
  GREEN,
  handle,
  hoop,
  lineUp,
  moved,
  poly,
  puffs,
  RED,
  slanting,
  stroke,
  tool,
  turned,
} from './forms.ts';
import type { Rows } from './row.ts';

export const HOUSEHOLD = {
  quilt: [
    '#5fa8e8',
    (c, o) =>
      o.folded
        ? repeat(3, i => rect(-66, -34 - i * 32, 132, 34, i % 2 ? light(c, 0.3) : c, 16))
        : shape(
            '-74,-106,0.4 -38,-112 0,-106 38,-112 74,-106,0.4 80,-56 76,-4,0.4 38,2 0,-4 -38,2 -76,-4,0.4 -80,-56',
            c,
          ) +
          [-52, -18, 18, 52]
            .map(x => [-62, -28].map(y => turned(45, rect(-13, -13, 26, 26, light(c, 0.22), 6), x, y)).join(''))
            .join('') +
          shape('-74,-106,0.4 -38,-112 0,-106 38,-112 74,-106,0.4 76,-86,0.3 0,-80 -76,-86,0.3', light(c, 0.7)),
  ],
  /** Hides something large, whose shape it shows. */
  dustSheet: [
    GREEN,
    c =>
      shape(
        '-92,-232,0.6 -40,-246 40,-244 92,-232,0.6 104,-120 122,-6,0.4 92,2 62,-8 30,3 0,-7 -32,3 -64,-8 -94,2 -122,-6,0.4 -104,-120',
        c,
      ) +
      shape('-92,-232,0.6 -40,-246 40,-244 92,-232,0.6 60,-214 0,-208 -60,-214', light(c, 0.28)) +
      pair(s => line(flip('74,-206 82,-110 92,-24', s), dark(c, 0.24), 7)) +
      line('-34,-196 -30,-110 -34,-26', dark(c, 0.16), 6) +
      line('28,-198 34,-120 30,-40', dark(c, 0.16), 6),
  ],
  plunger: [
    RED,
    c =>
      rect(-8, -176, 16, 120, '#d9a05b', 8) +
      rect(-8, -176, 6, 120, '#eab876', 3) +
      shape('-48,-8,0.2 -42,-48 -18,-72 18,-72 42,-48 48,-8,0.2', c) +
      rect(-54, -14, 108, 16, dark(c, 0.22), 8) +
      oval(-20, -44, 7, 15, light(c, 0.45)),
  ],
  pillow: [
    '#a9d8ff',
    c =>
      shape('-84,-78,0.3 -40,-90 0,-92 40,-90 84,-78,0.3 78,-40 84,2,0.3 40,8 -40,8 -84,2,0.3 -78,-40', dark(c, 0.14)) +
      shape('-84,-78,0.3 -40,-90 0,-92 40,-90 84,-78,0.3 77,-44 66,-14 0,-8 -66,-14 -77,-44', c) +
      pair(s => line(flip('70,-68 52,-58', s), dark(c, 0.22), 5) + line(flip('70,-12 54,-20', s), dark(c, 0.22), 5)) +
      oval(-10, -64, 34, 9, light(c, 0.55)),
  ],
  /** A baby wrapped in a blanket, asleep. */
  babyBundle: [
    '#ffe2a8',
    c =>
      oval(0, -60, 56, 62, dark(c, 0.12)) +
      oval(0, -62, 52, 57, c) +
      oval(0, -84, 33, 28, '#ffcf9e') +
      line('-4,-111 4,-104 -2,-99', '#8a4b2c', 4) +
      pair(s => line(flip('20,-86 14,-82 7,-86', s), INK, 3) + dot(s * 21, -76, 5, '#ffb0a0')) +
      line('-4,-71 0,-69 4,-71', INK, 3) +
      line('-44,-52 -4,-34 46,-46', dark(c, 0.2), 5) +
      line('-28,-22 6,-34', dark(c, 0.2), 5),
  ],
  towel: [
    '#5fb8ff',
    c =>
      rect(-50, -112, 100, 106, c, 8) +
      rect(-50, -112, 34, 106, dark(c, 0.14), 8) +
      rect(-50, -40, 100, 8, '#fff') +
      rect(-50, -26, 100, 5, '#fff') +
      repeat(10, i => rect(-47 + i * 10, -8, 4, 9, c, 2)) +
      rect(-50, -112, 100, 13, light(c, 0.3), 6),
  ],
  rag: [
    '#ffd23d',
    c =>
      turned(
        -12,
        shape('-54,-76,0.2 -20,-70 14,-80 52,-74,0.2 58,-40 50,-4,0.2 16,-10 -18,0 -52,-6,0.2 -48,-40', c) +
          [-56, -32]
            .map(y =>
              line(
                [
                  [-49, y],
                  [0, y + 4],
                  [54, y],
                ],
                '#ff7a4d',
                7,
              ),
            )
            .join('') +
          [-24, 20]
            .map(x =>
              line(
                [
                  [x, -74],
                  [x + 3, -40],
                  [x, -6],
                ],
                '#ff7a4d',
                7,
              ),
            )
            .join('') +
          poly('52,-74 56,-46 24,-76', light(c, 0.6)),
      ),
  ],
  mop: [
    '#ffffff',
    (c, o) =>
      tool(
        block(60, 20, RED, 0, -6, 6) +
          repeat(7, i =>
            o.bare && i % 3 !== 1
              ? ''
              : shape(
                  [
                    [-33 + i * 9, -22, 0.3],
                    [-22 + i * 9, -22, 0.3],
                    [-32 + i * 15, -82, 0.6],
                    [-54 + i * 15, -76, 0.6],
                  ],
                  i % 2 ? c : '#c9bfe0',
                ),
          ),
        74,
        '#3f9be0',
      ),
  ],
  featherDuster: [
    '#b5532f',
    c => {
      const feather = (x: number, y: number, side: number, colour: string) =>
        shape(
          [
            [x, y, 0],
            [x + side * 20, y - 8],
            [x + side * 26, y - 34, 0],
            [x + side * 4, y - 26],
          ],
          colour,
        ) + line(`${x + side * 4},${y - 6} ${x + side * 20},${y - 27}`, light(c, 0.45), 2);
      return tool(
        repeat(5, i => pair(s => feather(0, -i * 13, s, i % 2 ? light(c, 0.18) : c))) +
          shape('-9,-58,0 9,-58,0 10,-76 0,-96,0 -10,-76', c) +
          line('0,-62 0,-86', light(c, 0.45), 2),
        74,
      );
    },
  ],
  dustpan: [
    '#ff8a3c',
    c =>
      slanting(
        handle(60, dark(c, 0.2), 14) +
          moved(
            0,
            -54,
            shape('-20,0,0.2 20,0,0.2 46,-58,0.1 -46,-58,0.1', c) + poly('-14,-10 14,-10 34,-52 -34,-52', dark(c, 0.2)),
          ),
        30,
      ),
  ],
  plasticBag: [
    '#ff6f7f',
    (c, o, put) =>
      pair(s => stroke(flip('16,-78 16,-118,0.5 44,-118,0.5 44,-78', s), c, 11)) +
      lineUp(put, o.inside, 0, -66, 50, 44) +
      shape('-50,-84,0.2 -10,-84,0.2 0,-74 10,-84,0.2 50,-84,0.2 60,-26 46,0,0.3 -46,0,0.3 -60,-26', c) +
      line('-38,-66 -42,-24', light(c, 0.4), 6) +
      line('-20,-78 -14,-46', dark(c, 0.15), 4) +
      line('20,-78 16,-56', dark(c, 0.15), 4) +
      line('34,-62 40,-28', dark(c, 0.15), 6),
  ],
  rubbishBag: [
    '#4a4468',
    c =>
      pair(s => shape(flip('0,-88,0 26,-118,0.4 30,-92,0.4', s), c)) +
      shape('-14,-86,0.3 14,-86,0.3 54,-50 58,-10 30,0 -30,0 -58,-10 -54,-50', c) +
      rect(-17, -94, 34, 11, '#ffc83d', 5) +
      line('-34,-46 -38,-20', light(c, 0.3), 7) +
      line('18,-62 32,-40', light(c, 0.2), 5),
  ],
  rubbish: [
    '#c9c2d6',
    (c, _o, put) =>
      puffs('-36,-20,22 -4,-30,28 34,-18,20', c) +
      put('banana', -54, -62, 46) +
      put('canned-food', 12, -70, 46) +
      put('newspaper', -24, -36, 44) +
      put('bone', 22, -34, 40),
  ],
  snackBag: [
    '#ffc21f',
    c =>
      shape('-48,-116,0 48,-116,0 42,-60 50,0,0 -50,0,0 -42,-60', c) +
      [-116, -8].map(y => rect(-49, y, 98, 8, dark(c, 0.25))).join('') +
      oval(0, -76, 34, 17, RED) +
      points('-14,-38 12,-42 0,-26')
        .map(([x, y], i) => turned(i * 30, oval(0, 0, 17, 11, '#ffe9a6') + oval(0, 0, 10, 5, '#f0c05c'), x, y))
        .join(''),
  ],
  /** Strips of spicy dough, in their bag. */
  spicyStrips: [
    '#e0303f',
    c =>
      shape('-48,-116,0 48,-116,0 42,-60 50,0,0 -50,0,0 -42,-60', c) +
      [-116, -8].map(y => rect(-49, y, 98, 8, dark(c, 0.25))).join('') +
      rect(-33, -98, 66, 78, '#ffe9c9', 10) +
      points('-22,-88,-12 -8,-92,-2 8,-90,2 21,-88,14')
        .map(([x, y, lean], i) =>
          line(
            [
              [x, y],
              [x + lean / 3, -58],
              [x - lean / 2, -30],
            ],
            i % 2 ? '#c4221f' : '#e8492a',
            11,
          ),
        )
        .join(''),
  ],
  sack: [
    '#e6bd86',
    (c, o, put) =>
      shape('-34,-112,0.2 34,-112,0.2 28,-92,0 48,-60 50,-10,0.5 40,0,0.3 -40,0,0.3 -50,-10,0.5 -48,-60 -28,-92,0', c) +
      rect(-31, -98, 62, 9, dark(c, 0.3), 4) +
      put(o.show ?? 'sheaf-of-rice', -27, -74, 54),
  ],
  piggyBank: [
    '#ff9fb8',
    c =>
      pair(s => block(20, 26, dark(c, 0.22), s * 34, 0, 6)) +
      oval(0, -62, 74, 52, c) +
      shape('34,-104,0.3 62,-128,0.2 62,-92,0.3', dark(c, 0.15)) +
      oval(72, -60, 16, 21, dark(c, 0.14)) +
      dot(70, -66, 3.5, '#7a3b46') +
      dot(70, -54, 3.5, '#7a3b46') +
      dot(42, -78, 6, '#402a32') +
      rect(-24, -112, 42, 7, dark(c, 0.5), 3) +
      oval(-24, -84, 24, 12, light(c, 0.45)) +
      dot(-2, -130, 15, '#fcb62e') +
      dot(-2, -130, 9, '#ffd36b'),
  ],
  /** Over a table, with its corners hanging down. */
  tablecloth: [
    '#f06a7a',
    c =>
      shape(
        '-96,-94,0 96,-94,0 104,-12,0 76,-26,0 50,-4,0 24,-24,0 0,-2,0 -24,-24,0 -50,-4,0 -76,-26,0 -104,-12,0',
        c,
      ) +
      oval(0, -94, 96, 16, light(c, 0.35)) +
      repeat(5, i => dot(-76 + i * 38, -50 + (i % 2) * 12, 7, light(c, 0.85))),
  ],
  /** A round one of straw, to kneel on. */
  strawCushion: [
    '#d9b25f',
    c =>
      oval(0, -22, 92, 30, dark(c, 0.25)) +
      oval(0, -36, 92, 30, c) +
      [70, 48, 26].map((wide, i) => oval(0, -36, wide, wide * 0.32, i % 2 ? c : dark(c, 0.14))).join('') +
      repeat(9, i =>
        line(
          [
            [-84 + i * 21, -20],
            [-80 + i * 20, -8],
          ],
          light(c, 0.3),
          4,
        ),
      ),
  ],
  bathrobe: [
    '#ffffff',
    c =>
      pair(s => shape(flip('30,-186,0 76,-172 100,-78,0 66,-66,0 48,-128,0', s), dark(c, 0.1))) +
      shape('-44,-188,0.2 44,-188,0.2 54,-110,0 66,0,0 -66,0,0 -54,-110,0', c) +
      shape('-24,-190,0 24,-190,0 4,-118,0 -4,-118,0', dark(c, 0.3)) +
      pair(s => line(flip('30,-188 6,-116', s), dark(c, 0.16), 15)) +
      line('2,-84 10,-4', dark(c, 0.16), 5) +
      rect(-58, -104, 116, 17, dark(c, 0.22), 4) +
      pair(s =>
        line(
          [
            [s * 4, -92],
            [s * 16, -48],
          ],
          dark(c, 0.22),
          10,
        ),
      ),
  ],
  /** A ring with three keys. */
  keyRing: [
    '#fcb62e',
    c =>
      [-32, 0, 32]
        .map((angle, i) =>
          turned(
            angle,
            rect(-6, 14, 12, 84, [c, '#c9c3d6', dark(c, 0.25)][i]!, 4) +
              rect(0, 66, 20, 9, [c, '#c9c3d6', dark(c, 0.25)][i]!, 2) +
              rect(0, 82, 16, 9, [c, '#c9c3d6', dark(c, 0.25)][i]!, 2) +
              dot(0, 20, 20, [c, '#c9c3d6', dark(c, 0.25)][i]!) +
              dot(0, 14, 7, INK),
            0,
            -100,
          ),
        )
        .join('') + hoop(0, -106, 24, 24, '#8d8aa3', 7, ''),
  ],
} satisfies Rows;
