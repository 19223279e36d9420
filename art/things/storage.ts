// Things to put things into.
import { dark, dot, flip, light, line, mirrored, oval, pair, rect, repeat, shape } from '../draw.ts';
import { cased, drawers, panels } from './cases.ts';
import {
  block,
  GOLD,
  happiness,
  legs,
  lineUp,
  moved,
  NIGHT,
  PALE,
  poly,
  puffs,
  STEEL,
  shelved,
  stroke,
  swung,
  turned,
} from './forms.ts';
import type { Rows } from './row.ts';

const bar = (x: number, y: number, h: number) =>
  rect(x - 4, y, 8, h, dark(STEEL, 0.25), 4) + rect(x - 4, y, 5, h, STEEL, 2.5);

export const STORAGE = {
  /** Without its doors. */
  fireCabinet: [
    '#e0303f',
    c =>
      block(212, 196, c, 0, 0, 10) +
      pair(s => rect(s * 49 - 46, -184, 92, 172, dark(c, 0.6), 5)) +
      rect(-104, -232, 208, 40, c, 8) +
      rect(-92, -222, 184, 20, '#ffffff', 6),
  ],
  fireDoor: [
    '#e0303f',
    (c, o) =>
      o.open
        ? poly('-22,-188 22,-176 22,-6 -22,6', light(c, 0.15)) + rect(12, -100, 6, 24, PALE, 3)
        : block(96, 176, light(c, 0.12), 0, 0, 6) +
          rect(-30, -150, 60, 76, '#ffd9d9', 5) +
          rect(-8, -56, 16, 26, PALE, 5),
  ],
  wardrobe: [
    '#c9824c',
    (c, o, put) =>
      legs(290, c) +
      (o.open && !o.inside
        ? cased(290, 420, c, o, put, { rows: 1 }) +
          rect(-130, -396, 260, 9, STEEL) +
          ['#f2596f', '#5fb8ff', '#ffc83d', '#8b62bf', '#3fbf7f']
            .map(
              (d, i) =>
                stroke(
                  [
                    [i * 46 - 92, -386],
                    [i * 46 - 92, -370],
                  ],
                  NIGHT,
                  4,
                ) +
                shape(
                  [
                    [i * 46 - 100, -368, 0.3],
                    [i * 46 - 84, -368, 0.3],
                    [i * 46 - 68, -340, 0.3],
                    [i * 46 - 72, -210 + (i % 3) * 26, 0.2],
                    [i * 46 - 112, -210 + (i % 3) * 26, 0.2],
                    [i * 46 - 116, -340, 0.3],
                  ],
                  d,
                ),
            )
            .join('')
        : cased(290, 420, c, o, put, { rows: 3, front: panels(c) })),
  ],
  cupboard: [
    '#e0a15a',
    (c, o, put) =>
      legs(290, c) +
      cased(290, 190, c, o, put, { rows: 2, front: panels(c) }) +
      block(312, 16, light(c, 0.25), 0, -196, 5),
  ],
  drawers: [
    '#c9824c',
    (c, o, put) => legs(220, c) + drawers(220, 220, 3, c, o, put) + block(238, 14, light(c, 0.25), 0, -226, 5),
  ],
  nightstand: [
    '#c9824c',
    (c, o, put) => legs(130, c) + drawers(130, 120, 2, c, o, put) + block(146, 12, light(c, 0.25), 0, -126, 5),
  ],
  /** Pulled out, to lie on a nightstand or a chest. */
  drawer: [
    '#c9824c',
    (c, o, put) =>
      rect(-57, -58, 114, 50, dark(c, 0.6), 4) +
      lineUp(put, o.inside, 0, -22, 100 / (o.inside?.length ?? 1)) +
      rect(-67, -38, 134, 46, light(c, 0.2), 6) +
      rect(-20, -20, 40, 9, dark(c, 0.45), 4),
  ],
  desk: [
    '#d8934f',
    (c, o, put) =>
      block(18, 178, dark(c, 0.3), -160, 0, 3) +
      drawers(130, 166, 3, c, o, put, 108, -4) +
      block(380, 20, light(c, 0.2), 0, -170, 6),
  ],
  /** Hangs on a wall; things stand 40 above its foot. */
  wallShelf: [
    '#c9824c',
    c =>
      pair(s => shape(flip('112,-26,0 128,-26,0 128,0,0.3 120,-4', s), dark(c, 0.25))) +
      rect(-160, -40, 320, 16, c, 6) +
      rect(-156, -40, 312, 5, light(c, 0.3), 3),
  ],
  bookshelf: [
    '#b9713f',
    (c, o, put) =>
      block(250, 400, c) +
      repeat(4, i => rect(-113, -388 + i * 96, 226, 84, dark(c, 0.45))) +
      (o.inside
        ? shelved(0, -12, 226, 384, 4, o.inside, put, c)
        : repeat(36, i => {
            const h = 52 + ((i * 7) % 4) * 7;
            const row = Math.floor(i / 9);
            const x = -106 + (i % 9) * 24;
            return (i * 5) % 11 === 3
              ? ''
              : rect(
                  x,
                  -304 + row * 96 - h,
                  20,
                  h,
                  ['#f2596f', '#5fb8ff', '#ffc83d', '#3fbf7f', '#8b62bf'][(i * 3) % 5]!,
                  3,
                ) + rect(x + 5, -304 + row * 96 - h + 10, 10, 5, '#fff', 2);
          })),
  ],
  safe: [
    '#7d86a8',
    (c, o, put) =>
      pair(s => block(30, 14, NIGHT, s * 66)) +
      cased(196, 186, c, { inside: ['money-bag', 'coin'], ...o }, put, {
        doors: 1,
        rows: 1,
        y: -10,
        front: (x, y) =>
          rect(x - 68, y + 14, 136, 136, dark(c, 0.15), 10) +
          dot(x, y + 82, 38, PALE) +
          repeat(12, i => turned(i * 30, rect(-2, -34, 4, 9, NIGHT), x, y + 82)) +
          dot(x, y + 82, 18, STEEL) +
          turned(35, rect(-4, -26, 8, 26, '#f2596f', 4), x, y + 82) +
          rect(x + 56, y + 62, 12, 40, GOLD, 5),
      }),
  ],
  fridge: [
    '#eef3fa',
    (c, o, put) =>
      pair(s => block(24, 12, NIGHT, s * 78)) +
      block(220, 420, dark(c, 0.12), 0, -8, 20) +
      rect(-104, -418, 208, 124, c, 14) +
      bar(-84, -384, 62) +
      (o.open
        ? rect(-98, -286, 196, 266, '#ffffff', 6) +
          rect(-98, -286, 196, 266, '#a9dcf2', 6, 'opacity=".6"') +
          shelved(
            0,
            -24,
            186,
            254,
            3,
            o.inside ?? ['glass-of-milk', 'cheese-wedge', 'egg', 'red-apple', 'leafy-green', 'watermelon'],
            put,
            '#ffffff',
          ) +
          swung(102, -16, 208, 272, c, 1)
        : rect(-104, -288, 208, 272, c, 14) +
          bar(-84, -262, 96) +
          (o.plain ? '' : rect(26, -246, 34, 40, '#ffd84d', 3) + dot(43, -246, 6, '#f2596f'))),
  ],
  /** The fridge's upper door, open: to lie on the fridge. */
  freezer: [
    '#eef3fa',
    c =>
      rect(-98, -412, 196, 112, '#ffffff', 6) +
      rect(-98, -412, 196, 112, '#a9dcf2', 6, 'opacity=".6"') +
      swung(102, -294, 208, 124, c, 1),
  ],
  suitcase: [
    '#3f9be0',
    (c, o, put) =>
      o.open
        ? mirrored('0,-176,0 128,-168,0.3 116,-72,0 0,-72,0', c) +
          mirrored('0,-162,0 112,-156,0.3 104,-76,0 0,-76,0', dark(c, 0.45)) +
          lineUp(put, o.inside ?? ['t-shirt', 'jeans', 'socks'], 0, -66, 76) +
          block(240, 74, c, 0, -4, 14) +
          rect(-120, -44, 240, 8, dark(c)) +
          block(50, 14, NIGHT, 0, -34, 5)
        : pair(s => rect(s * 34 - 5, -262, 10, 80, STEEL) + dot(s * 52, -8, 10, NIGHT)) +
          rect(-42, -268, 84, 16, NIGHT, 8) +
          block(160, 190, c, 0, -12, 22) +
          [-44, 0, 44].map(x => rect(x - 6, -184, 12, 154, dark(c), 6)).join('') +
          rect(22, -150, 40, 40, '#ffc83d', 20),
  ],
  gift: [
    '#f2455f',
    (c, o, put) => {
      const bow = (y: number) =>
        pair(
          s =>
            shape(
              flip(
                [
                  [0, y, 0],
                  [26, y - 34],
                  [56, y - 26],
                  [44, y - 2],
                ],
                s,
              ),
              GOLD,
            ) +
            shape(
              flip(
                [
                  [6, y - 4, 0],
                  [28, y - 20],
                  [40, y - 14],
                ],
                s,
              ),
              dark(GOLD, 0.3),
            ),
        ) + dot(0, y - 4, 11, dark(GOLD, 0.12));
      return (
        (o.open ? rect(-62, -122, 124, 30, dark(c, 0.55)) + lineUp(put, o.inside ?? ['sparkles'], 0, -92, 84) : '') +
        block(136, 104, c, 0, 0, 6) +
        rect(-14, -104, 28, 104, GOLD) +
        (o.open
          ? turned(24, block(156, 32, light(c, 0.12), 0, 0, 6) + rect(-15, -32, 30, 32, GOLD) + bow(-30), 92, -112)
          : rect(-78, -130, 156, 34, light(c, 0.12), 6) + rect(-15, -130, 30, 34, GOLD) + bow(-128)) +
        (o.wedding ? dot(0, -52, 36, c) + happiness(0, -52, 48, GOLD) : '')
      );
    },
  ],
  carton: [
    '#d9a066',
    (c, o, put) =>
      (o.open
        ? rect(-84, -138, 168, 40, dark(c, 0.5)) +
          lineUp(put, o.inside, 0, -100, 84) +
          pair(s => poly(flip('86,-122 136,-158 136,-138 86,-100', s), light(c, 0.2)))
        : '') +
      block(176, 122, c, 0, 0, 4) +
      (o.open ? '' : rect(-88, -122, 176, 20, light(c, 0.2), 3)) +
      rect(-16, -122, 32, o.open ? 0 : 44, '#f6d9a8') +
      rect(34, -46, 36, 28, dark(c, 0.2), 3) +
      poly('-64,-20 -52,-42 -40,-20', dark(c, 0.2)),
  ],
  /** Nailed boards. Open, it has room for somebody who stands in it. */
  crate: [
    '#b98050',
    (c, o) =>
      block(230, 150, c, 0, 0, 4) +
      repeat(3, i => rect(-115, -104 + i * 50, 230, 6, dark(c, 0.25))) +
      pair(s => rect(s * 99 - 16, -150, 32, 150, light(c, 0.2), 3)) +
      (o.open ? rect(-115, -156, 230, 14, light(c, 0.2), 3) : rect(-122, -170, 244, 30, light(c, 0.2), 4)) +
      pair(s => dot(s * 99, -24, 5, NIGHT) + dot(s * 99, o.open ? -126 : -155, 5, NIGHT)),
    (c, o) =>
      o.open
        ? rect(-109, -196, 218, 60, dark(c, 0.55), 4) +
          turned(74, block(244, 26, light(c, 0.2), 0, 0, 4) + pair(s => dot(s * 99, -13, 5, NIGHT)), 146, -112)
        : '',
    [0, -236, 0.8],
  ],
  chest: [
    '#a8612f',
    (c, o, put) =>
      (o.open
        ? mirrored('0,-168 86,-158 92,-96,0 0,-96,0', dark(c, 0.3)) +
          lineUp(put, o.inside ?? ['coin', 'gem-stone', 'coin'], 0, -86, 60, 54)
        : mirrored('0,-142 78,-132 92,-84,0 0,-84,0', light(c, 0.1))) +
      block(184, 92, c, 0, 0, 8) +
      pair(s => rect(s * 62 - 9, o.open ? -92 : -136, 18, o.open ? 92 : 136, GOLD, 3)) +
      rect(-92, -92, 184, 12, dark(GOLD, 0.2)) +
      rect(-17, -96, 34, 38, GOLD, 6) +
      dot(0, -80, 6, NIGHT),
  ],
  bin: [
    '#4fae8a',
    (c, o, put) => {
      const lid = block(132, 18, dark(c, 0.2), 0, 0, 8) + block(40, 10, dark(c, 0.35), 0, -16, 5),
        can =
          (o.full || o.inside
            ? puffs('-30,-138,24 28,-140,26', PALE) +
              lineUp(put, o.inside ?? ['bone', 'banana', 'newspaper'], 0, -128, 62, 46)
            : o.open
              ? oval(0, -132, 56, 12, dark(c, 0.6))
              : '') +
          shape('-60,-132,0 60,-132,0 48,0,0.2 -48,0,0.2', c) +
          [-26, 0, 26]
            .map(x =>
              line(
                [
                  [x * 1.1, -108],
                  [x * 0.92, -18],
                ],
                dark(c, 0.2),
                8,
              ),
            )
            .join('');
      return o.tipped
        ? turned(-84, can, 56, -56) + moved(120, 0, turned(-8, lid))
        : can + (o.full || o.open || o.inside ? '' : moved(0, -128, lid));
    },
  ],
} satisfies Rows;
