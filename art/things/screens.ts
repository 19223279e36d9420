// Mirrors, lamps and screens.
import { dark, dot, flip, type Hex, light, oval, pair, rect, repeat, shape } from '../draw.ts';
import { drawers } from './cases.ts';
import { block, GOLD, moved, NIGHT, PALE, type Put, poly, STEEL, stroke, turned, WOOD } from './forms.ts';
import type { Options, Rows } from './row.ts';

/** Of a floor lamp, standing on its rim. */
const shade = (c: Hex) => poly('-42,-108 42,-108 74,0 -74,0', c) + poly('-69,-16 69,-16 74,0 -74,0', dark(c, 0.15));

/** The picture on a television. */
const shown = (o: Options, put: Put) =>
  rect(-158, -212, 316, 180, o.on || o.show ? (o.screen ?? '#5cc8f5') : '#2b2446', 5) +
  (o.show
    ? put(o.show, -76, -200, 152)
    : o.on
      ? shape('-158,-32,0 -158,-80 -70,-120 20,-70 90,-104 158,-70 158,-32,0', '#54c27d') + dot(90, -160, 22, '#ffd95c')
      : poly('-120,-40 -30,-208 10,-208 -80,-40', '#3d3560'));

const FLAKES = 90;
const SNOW = ['#ffffff', '#6d7488', '#2f3446'];
/** Or when there is no programme. */
const snow = (x: number, y: number, width: number, height: number, moment: number) =>
  rect(x, y, width, height, '#b9c0d2', 5) +
  Array.from({ length: FLAKES }, (_, i) => {
    const [across, down] = [(i * 97 + moment * 41) % (width - 30), (i * 53 + moment * 67) % (height - 8)];
    return rect(x + across, y + down, 10 + ((i * 7) % 20), 6, SNOW[(i + moment) % SNOW.length]!);
  }).join('');

/** All that is seen of a laptop while it is shut. */
const lid = (c: Hex) =>
  rect(-128, -168, 256, 164, dark(c, 0.3), 18) +
  rect(-128, -168, 256, 150, c, 18) +
  rect(-112, -156, 224, 10, light(c, 0.4), 5) +
  dot(0, -92, 20, light(c, 0.7));

export const SCREENS = {
  mirror: [
    '#e2a33c',
    c =>
      pair(s => stroke(flip('60,-16 84,-4', s), dark(c, 0.3), 14)) +
      block(20, 60, dark(c, 0.3)) +
      oval(0, -216, 104, 190, c) +
      oval(0, -216, 88, 174, '#bdeaff') +
      poly('-60,-180 22,-330 48,-306 -42,-142', '#e3f7ff') +
      poly('-20,-112 56,-252 66,-236 -6,-98', '#e3f7ff'),
  ],
  dressingTable: [
    '#ff9dbf',
    (c, o, put) =>
      block(16, 130, dark(c, 0.2), -118) +
      block(16, 130, dark(c, 0.2), 118) +
      drawers(260, 60, 1, c, o, put, 0, -90) +
      block(290, 16, light(c, 0.3), 0, -148, 7) +
      oval(0, -262, 86, 104, GOLD) +
      oval(0, -262, 72, 90, '#bdeaff') +
      poly('-46,-230 14,-330 34,-314 -30,-206', '#e3f7ff') +
      put('lipstick', -120, -204, 44) +
      put('lotion-bottle', 78, -212, 52),
  ],
  lamp: [
    '#ffc83d',
    (c, o) =>
      (o.on ? dot(0, -124, 118, '#FFE27A', 'opacity=".35"') : '') +
      oval(0, -8, 42, 11, dark(WOOD, 0.2)) +
      rect(-6, -96, 12, 92, WOOD) +
      poly('-34,-178 34,-178 62,-88 -62,-88', o.on ? '#ffe88a' : c) +
      poly('-57,-104 57,-104 62,-88 -62,-88', dark(c, 0.15)),
  ],
  floorLamp: [
    '#ff8a5c',
    (c, o) =>
      (o.on ? dot(0, -350, 140, '#FFE27A', 'opacity=".35"') : '') +
      oval(0, -8, 52, 12, NIGHT) +
      rect(-5, -330, 10, 324, NIGHT) +
      (o.bare
        ? dot(0, -354, 24, '#fff0b0') + rect(-11, -338, 22, 20, NIGHT, 4)
        : moved(0, -312, shade(o.on ? '#ffe88a' : c))),
  ],
  /** Off a floor lamp. */
  lampshade: ['#ff8a5c', c => shade(c)],
  ceilingLamp: [
    '#3fbf9f',
    (c, o) =>
      (o.on ? poly('-70,-50 70,-50 150,150 -150,150', '#FFE27A', 'opacity=".35"') : '') +
      rect(-3, -210, 6, 110, NIGHT) +
      oval(0, -52, 30, 22, o.on ? '#fff3b0' : PALE) +
      shape('-20,-112,0.2 20,-112,0.2 80,-46,0.2 -80,-46,0.2', c) +
      block(164, 9, dark(c, 0.2), 0, -42, 4),
  ],
  television: [
    NIGHT,
    (c, o, put) =>
      pair(s => poly(flip('60,-22 80,-22 100,0 82,0', s), dark(c, 0.3))) +
      block(340, 206, c, 0, -18, 12) +
      (o.snow ? snow(-158, -212, 316, 180, o.snow) : shown(o, put)),
  ],
  computer: [
    NIGHT,
    (c, o, put) =>
      poly('-22,-60 22,-60 30,-8 -30,-8', STEEL) +
      block(110, 12, dark(STEEL, 0.15), 0, 0, 5) +
      block(260, 176, c, 0, -46, 12) +
      rect(-118, -210, 236, 144, o.on || o.show ? (o.screen ?? '#5cc8f5') : '#2b2446', 5) +
      (o.show
        ? put(o.show, -62, -202, 124)
        : o.on
          ? rect(-100, -194, 130, 92, '#fff', 5) +
            rect(-100, -194, 130, 16, '#f2596f', 5) +
            [0, 1, 2].map(i => rect(-88, -166 + i * 18, 100 - i * 22, 8, '#c9d3e6', 4)).join('') +
            rect(46, -170, 54, 76, '#ffd95c', 5)
          : poly('-86,-70 -20,-206 10,-206 -56,-70', '#3d3560')),
  ],
  laptop: [
    STEEL,
    (c, o, put) =>
      o.folded
        ? lid(c)
        : block(230, 152, c, 0, -20, 12) +
          rect(-102, -160, 204, 128, o.on || o.show ? (o.screen ?? '#5cc8f5') : '#2b2446', 5) +
          (o.show
            ? put(o.show, -52, -150, 104)
            : o.on
              ? rect(-84, -146, 100, 74, '#fff', 5) +
                rect(-84, -146, 100, 14, '#f2596f', 5) +
                rect(30, -126, 54, 70, '#ffd95c', 5)
              : '') +
          poly('-120,-22 120,-22 146,-4 -146,-4', light(c, 0.3)) +
          block(292, 9, dark(c), 0, 0, 4),
  ],
  phone: [
    NIGHT,
    (c, o, put) => {
      const top = -486;
      const lit = o.on || o.chat || o.call || o.show;
      const w = 244;
      const receiver = (x: number, colour: Hex, turn: number) =>
        dot(x, -84, 38, colour) + turned(turn, put('telephone-receiver', -22, -22, 44), x, -84);
      return (
        block(272, 520, c, 0, 0, 38) +
        rect(-w / 2, top - 18, w, 488, !lit ? '#2b2446' : o.call ? '#5a4f9a' : '#eef3fb', 26) +
        rect(-34, top - 12, 68, 14, c, 7) +
        (o.call
          ? dot(0, top + 128, 74, '#8d82d4') +
            put(o.call, -60, top + 68, 120) +
            receiver(-62, '#f2455f', 135) +
            receiver(62, '#2fc073', 0)
          : o.show
            ? put(o.show, -104, -360, 208)
            : lit
              ? rect(-w / 2, top + 8, w, 44, '#ffffff') +
                stroke(
                  [
                    [-96, top + 22, 0],
                    [-104, top + 30, 0],
                    [-96, top + 38, 0],
                  ],
                  NIGHT,
                  5,
                ) +
                rect(-40, top + 24, 80, 12, '#c9d3e6', 6) +
                (o.chat ?? [-1, 1, -1, 1])
                  .map((side, i) => {
                    const y = top + 66 + i * 80;
                    const long = 118 + ((i * 37) % 40);
                    return (
                      dot(side * 98, y + 22, 17, side < 0 ? '#ffb14e' : '#ff7aa8') +
                      rect(side < 0 ? -72 : 72 - long, y, long, 58, side < 0 ? '#ffffff' : '#8fe39a', 14)
                    );
                  })
                  .join('') +
                rect(-w / 2 + 12, -76, w - 70, 34, '#ffffff', 17) +
                dot(94, -59, 17, '#2fc073')
              : poly('-90,-40 30,-440 74,-440 -46,-40', '#3d3560'))
      );
    },
  ],
  tablet: [
    NIGHT,
    (c, o, put) =>
      block(300, 220, c, 0, 0, 18) +
      rect(-134, -206, 268, 192, o.on || o.show ? '#8fdcff' : '#2b2446', 8) +
      (o.show
        ? put(o.show, -80, -190, 160)
        : o.on
          ? repeat(8, i =>
              rect(
                -108 + (i % 4) * 58,
                -186 + Math.floor(i / 4) * 66,
                42,
                42,
                ['#f2596f', '#ffc83d', '#3fbf7f', '#8b62bf'][(i * 3) % 4]!,
                11,
              ),
            )
          : ''),
  ],
  router: [
    '#eef0fa',
    c =>
      pair(s => stroke(`${s * 40},-34 ${s * 52},-112`, dark(c, 0.45), 10)) +
      rect(-74, -46, 148, 46, dark(c, 0.14), 13) +
      rect(-74, -46, 148, 32, c, 13) +
      [-42, -16, 10, 36].map((x, i) => dot(x, -30, 5, i === 3 ? '#ff8a3c' : '#3fbf7f')).join(''),
  ],
} satisfies Rows;
