// Bathroom, laundry and kitchen.
import { dark, dot, light, line, mirrored, oval, pair, rect, repeat, shape } from '../draw.ts';
import {
  block,
  GOLD,
  knob,
  lineUp,
  moved,
  NIGHT,
  PALE,
  puffs,
  RED,
  SKY,
  STEEL,
  shine,
  straight,
  stroke,
} from './forms.ts';
import type { Rows } from './row.ts';

export const FITTINGS = {
  toilet: [
    '#f5f7fc',
    (c, o) =>
      block(126, 96, dark(c, 0.08), 0, -122, 14) +
      block(142, 16, c, 0, -212, 7) +
      rect(30, -196, 26, 10, STEEL, 5) +
      mirrored('0,-60 44,-60 40,-12,0.3 52,0,0 0,0,0', dark(c, 0.12)) +
      (o.open
        ? mirrored('0,-226 48,-214 56,-160 48,-112 0,-104', dark(c, 0.06)) +
          oval(0, -104, 70, 30, c) +
          oval(0, -104, 50, 19, o.full ? '#9a6a3a' : '#8fdcff')
        : '') +
      mirrored(
        [
          [0, -46],
          [40, -56],
          [70, -104, 0.4],
          [0, o.open ? -76 : -112],
        ],
        c,
      ) +
      (o.open ? '' : oval(0, -108, 74, 22, dark(c, 0.1)) + oval(0, -114, 74, 22, c)),
  ],
  bathtub: [
    '#f5f7fc',
    (c, _o) =>
      shape('-186,-140,0.2 186,-140,0.2 170,-60 120,-18,0.6 -120,-18,0.6 -170,-60', c) +
      shape('-176,-86,0.2 176,-86,0.2 164,-52 120,-18,0.6 -120,-18,0.6 -164,-52', dark(c, 0.1)) +
      pair(s => dot(s * 122, -12, 12, GOLD)) +
      block(400, 22, c, 0, -132, 11) +
      rect(-200, -136, 400, 5, dark(c, 0.14)),
    (c, o) =>
      rect(-178, -178, 356, 50, dark(c, 0.12), 20) +
      stroke('150,-150 150,-206 118,-206 118,-188', STEEL, 12) +
      (o.full === false
        ? ''
        : rect(-168, -164, 336, 30, '#8fdcff', 10) +
          (o.bubbles === false
            ? ''
            : repeat(10, i =>
                dot(-152 + i * 34, -156 - (i % 3) * 9, 22 + ((i * 5) % 4) * 3, i % 2 ? '#e3f7ff' : '#ffffff'),
              ))),
    [-60, -232, 0.72],
  ],
  basin: [
    '#ff7aa8',
    (c, o) =>
      oval(0, -58, 84, 18, dark(c, 0.3)) +
      (o.full ? oval(0, -55, 74, 13, '#8fdcff') + oval(-20, -58, 24, 4, '#e3f7ff') : '') +
      mirrored('0,-40 60,-46 86,-60,0 62,-4,0.4 0,0', c) +
      mirrored('0,-42 60,-48 88,-62,0.3 82,-46,0.3 0,-30', light(c, 0.3)),
  ],
  sink: [
    '#f5f7fc',
    (c, o) =>
      mirrored('0,-170 26,-170,0 18,-10,0 34,0,0 0,0,0', dark(c, 0.14)) +
      stroke('0,-212 0,-262 34,-262 34,-246', STEEL, 13) +
      pair(s => dot(s * 34 - 8, -216, 9, s > 0 ? '#5fb8ff' : '#f2596f')) +
      (o.on ? rect(28, -244, 12, 44, '#7fd4fb', 6) : '') +
      mirrored('0,-212,0 112,-212,0.2 84,-158 0,-148', c) +
      block(236, 18, c, 0, -200, 9) +
      rect(-112, -203, 224, 5, dark(c, 0.14)),
  ],
  shower: [
    STEEL,
    (c, o) =>
      stroke('-70,0 -70,-290 24,-290 24,-270', c, 18) +
      moved(24, 0, mirrored('0,-274 20,-270,0 72,-222,0 0,-222,0', light(c, 0.25))) +
      knob(-70, -120, '#5fb8ff', 20) +
      (o.on
        ? repeat(5, i =>
            repeat(4, k => rect(-32 + i * 27 + (i - 2) * k * 4, -206 + k * 54 + (i % 2) * 18, 9, 32, '#6cc7f5', 4.5)),
          )
        : ''),
  ],
  washingMachine: [
    '#f5f7fc',
    (c, o, put) =>
      pair(s => block(26, 10, NIGHT, s * 70)) +
      block(200, 224, dark(c, 0.06), 0, -6, 14) +
      rect(-100, -230, 200, 48, c, 14) +
      rect(-84, -216, 62, 22, SKY, 6) +
      [18, 46, 74].map(x => dot(x, -205, 9, x > 60 ? '#f2596f' : STEEL)).join('') +
      dot(0, -94, 76, STEEL) +
      dot(0, -94, 62, o.open ? '#5a5478' : '#8fdcff') +
      (o.on
        ? shape('-60,-84 -24,-98 10,-82 40,-96 60,-84 40,-44 0,-32 -42,-46', '#4aa8f0') +
          puffs('-26,-96,13 4,-88,17 32,-98,12', '#fff')
        : '') +
      lineUp(put, o.inside ?? (o.on ? ['socks'] : []), 0, -60, 64, 40) +
      (o.open ? moved(116, -94, oval(0, 0, 26, 76, STEEL) + oval(4, 0, 16, 58, '#bdeaff')) : shine(-40, -134, 44, 10)),
  ],
  oven: [
    '#e8ecf5',
    (c, o, put) =>
      block(220, 210, dark(c, 0.14), 0, 0, 12) +
      repeat(4, i => dot(-72 + i * 48, -186, 13, NIGHT) + rect(-74 + i * 48, -198, 4, 12, '#fff')) +
      rect(-92, -160, 184, 140, c, 8) +
      rect(-74, -136, 148, 100, o.on ? '#ff9a3c' : '#5a5478', 8) +
      lineUp(put, o.inside ?? (o.on ? ['poultry-leg'] : []), 0, -48, 84, 70) +
      rect(-74, -152, 148, 9, STEEL, 4),
  ],
  microwave: [
    '#e8ecf5',
    (c, o, put) =>
      block(220, 126, dark(c, 0.1), 0, 0, 12) +
      rect(-98, -112, 144, 98, o.on ? '#ffc45c' : '#5a5478', 8) +
      lineUp(put, o.inside, -26, -24, 80) +
      rect(58, -110, 40, 20, o.on ? '#6df29b' : NIGHT, 4) +
      repeat(6, i => rect(60 + (i % 2) * 20, -80 + Math.floor(i / 2) * 18, 15, 12, STEEL, 3)),
  ],
  stove: [
    '#8d94ad',
    (c, o) =>
      block(280, 60, c, 0, 0, 10) +
      block(280, 12, light(c, 0.4), 0, -52, 5) +
      pair(
        s =>
          rect(s * 70 - 44, -74, 88, 12, NIGHT, 5) +
          dot(s * 70, -26, 13, PALE) +
          rect(s * 70 - 2, -38, 4, 14, '#f2596f') +
          (o.on
            ? repeat(5, i =>
                shape(
                  [
                    [s * 70 - 36 + i * 18, -74, 0.4],
                    [s * 70 - 44 + i * 18, -84],
                    [s * 70 - 36 + i * 18, -104, 0],
                    [s * 70 - 28 + i * 18, -84],
                  ],
                  i % 2 ? '#5fb8ff' : '#3f78e0',
                ),
              )
            : ''),
      ),
  ],
  /** The kind that hangs on a bathroom wall. */
  waterHeater: [
    PALE,
    c =>
      straight('-40,0 -40,-30', RED, 12) +
      straight('40,0 40,-30', '#4f8fe0', 12) +
      block(150, 190, dark(c, 0.14), 0, -24, 34) +
      block(138, 182, c, -4, -30, 30) +
      shine(-48, -190, 120) +
      dot(0, -92, 30, dark(c, 0.3)) +
      dot(0, -92, 23, '#ffffff') +
      line('0,-92 12,-106', RED, 6),
  ],
} satisfies Rows;
