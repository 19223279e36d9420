// Vehicles that people ride in.
import { dark, dot, flip, type Hex, heart, light, line, mirrored, oval, pair, rect, repeat, shape } from '../draw.ts';
import { block, GOLD, happiness, holed, NIGHT, PALE, poly, RED, SKY, STEEL, spoked, stroke, WOOD } from './forms.ts';
import type { Options, Rows } from './row.ts';

const box = (x: number, y: number, w: number, h: number) => [
  [x, y, 0],
  [x + w, y, 0],
  [x + w, y + h, 0],
  [x, y + h, 0],
];
const tyre = (x: number, r = 42) => dot(x, -r, r, NIGHT) + dot(x, -r, r * 0.56, PALE) + dot(x, -r, r * 0.22, STEEL);

const CAR =
  '-232,-70,0.3 -226,-122,0.6 -150,-142,0.4 -104,-222,0.4 56,-226,0.5 124,-146,0.4 214,-126,0.6 234,-72,0.3 222,-40,0.3 -222,-40,0.3';
const CAR_WINDOWS = [
  '-122,-146,0.2 -88,-204,0.3 -22,-207,0.1 -22,-146,0.1',
  '-4,-146,0.1 -4,-208,0.1 46,-208,0.4 94,-146,0.2',
];
/** Under the bonnet, where an engine belongs. */
const BAY = '118,-138,0 202,-122,0 204,-88,0 118,-88,0';
interface CarOptions extends Pick<Options, 'open' | 'bare'> {
  readonly taxi?: boolean;
  readonly police?: boolean;
}
const car = (c: Hex, { taxi = false, police = false, open, bare }: CarOptions = {}) =>
  holed(CAR, CAR_WINDOWS, c) +
  shape('-230,-84,0 233,-84,0 222,-40,0.3 -222,-40,0.3', dark(c, 0.18)) +
  line('-13,-140 -13,-52', dark(c, 0.3), 4) +
  rect(10, -124, 30, 9, dark(c, 0.4), 4) +
  rect(-104, -124, 30, 9, dark(c, 0.4), 4) +
  oval(220, -104, 11, 15, '#fff1a8') +
  rect(-233, -118, 14, 28, '#ff5a5a', 6) +
  (taxi
    ? repeat(20, i => rect(-216 + i * 22, -96 + (i % 2) * 11, 22, 11, NIGHT)) +
      rect(-60, -256, 70, 32, '#fff6d6', 8) +
      repeat(4, i => rect(-50 + i * 14, -244 + (i % 2) * 7, 12, 7, NIGHT))
    : '') +
  (police
    ? rect(-54, -244, 32, 22, '#f2455f', 8) +
      rect(-22, -244, 32, 22, '#3f78e0', 8) +
      rect(-224, -98, 450, 16, '#ffffff')
    : '') +
  (open ? shape(BAY, dark(NIGHT, 0.4)) : '') +
  [-138, 144].map(x => (bare ? dot(x, -46, 46, dark(NIGHT, 0.4)) : tyre(x))).join('');
const carInside = (c: Hex) =>
  shape('-140,-60,0 -100,-218,0.3 54,-220,0.3 118,-60,0', '#bfeaff') +
  block(34, 80, dark(c, 0.5), -84, -90, 14) +
  block(34, 80, dark(c, 0.5), 18, -90, 14);

export const VEHICLES = {
  /** `open` without its bonnet, `bare` without its wheels. */
  car: ['#f2455f', (c, o) => car(c, o), carInside, [24, -150, 0.34]],
  taxi: ['#ffc21f', (c, o) => car(c, { ...o, taxi: true }), carInside, [24, -150, 0.34]],
  policeCar: ['#f5f7fc', c => car(c, { police: true }), carInside, [24, -150, 0.34]],
  carFront: [
    '#f2455f',
    c =>
      pair(s => block(48, 46, NIGHT, s * 112, 0, 10) + oval(s * 158, -160, 18, 13, dark(c, 0.2))) +
      holed(
        '-104,-232,0.5 104,-232,0.5 146,-140,0.3 156,-50,0.3 140,-26,0.3 -140,-26,0.3 -156,-50,0.3 -146,-140,0.3',
        ['-90,-214,0.3 90,-214,0.3 118,-146,0.1 -118,-146,0.1'],
        c,
      ) +
      rect(-150, -78, 300, 46, dark(c, 0.18), 14) +
      rect(-58, -116, 116, 26, NIGHT, 8) +
      pair(s => dot(s * 108, -102, 23, '#fff') + dot(s * 108, -102, 15, '#fff1a8')) +
      rect(-40, -68, 80, 26, '#5fb8ff', 4),
    () => rect(-118, -216, 236, 90, '#bfeaff', 10) + pair(s => block(64, 60, NIGHT, s * 54, -130, 18)),
    [54, -150, 0.4],
  ],
  /** Seen by whoever drives or runs behind it. `open` with its boot up, which the driver never notices. */
  carRear: [
    '#f2455f',
    (c, o) =>
      pair(s => block(48, 46, NIGHT, s * 112, 0, 10)) +
      shape(
        '-104,-232,0.5 104,-232,0.5 146,-140,0.3 156,-50,0.3 140,-26,0.3 -140,-26,0.3 -156,-50,0.3 -146,-140,0.3',
        c,
      ) +
      shape('-90,-214,0.3 90,-214,0.3 112,-152,0.1 -112,-152,0.1', '#bfeaff') +
      (o.open
        ? rect(-112, -140, 224, 62, NIGHT, 12) +
          block(70, 44, '#9a6242', -44, -80, 8) +
          rect(-52, -130, 16, 10, '#9a6242') +
          dot(48, -100, 22, '#3fbf7f') +
          shape('-112,-140,0.2 -126,-262,0.3 126,-262,0.3 112,-140,0.2', light(c, 0.12)) +
          shape('-92,-158,0.2 -102,-244,0.3 102,-244,0.3 92,-158,0.2', dark(c, 0.2))
        : '') +
      pair(s => rect(s * 126 - 22, -124, 44, 30, '#ff8a8a', 8)) +
      rect(-150, -74, 300, 42, dark(c, 0.18), 14) +
      rect(-40, -66, 80, 26, '#5fb8ff', 4),
  ],
  bus: [
    '#ffb02e',
    c =>
      holed(
        '-270,-250,0.3 262,-250,0.3 278,-150,0.3 280,-40,0.2 -274,-40,0.2 -278,-230,0.3',
        [...[-256, -164, -72, 20].map(x => box(x, -222, 78, 78)), box(210, -222, 58, 90)],
        c,
      ) +
      rect(-277, -92, 556, 52, dark(c, 0.16)) +
      rect(-277, -108, 556, 14, '#fff') +
      rect(118, -226, 76, 182, PALE, 6) +
      rect(126, -216, 28, 160, SKY, 3) +
      rect(158, -216, 28, 160, SKY, 3) +
      oval(272, -70, 9, 13, '#fff1a8') +
      tyre(-166) +
      tyre(66),
    () =>
      rect(-266, -232, 534, 120, '#bfeaff', 8) +
      [-216, -124, -32, 60].map(x => block(40, 62, '#5a6fd8', x, -112, 14)).join(''),
    [-125, -146, 0.42],
  ],
  /** Cut open: a cabin for two, and a tank below it. */
  rocket: [
    '#f4f1fb',
    c =>
      block(96, 40, NIGHT, 0, 0, 8) +
      pair(s => shape(flip('92,-210,0.3 172,-70,0.3 174,0,0.2 84,-34,0.2', s), RED)) +
      holed(
        '0,-640,0.5 70,-556 112,-420 116,-150 92,-30,0.2 -92,-30,0.2 -116,-150 -112,-420 -70,-556',
        [box(-86, -420, 172, 140), box(-56, -160, 112, 84)],
        c,
      ) +
      shape('0,-643,0.5 72,-558 93,-514,0.1 -93,-514,0.1 -72,-558', RED) +
      dot(0, -470, 35, NIGHT) +
      dot(0, -470, 26, SKY) +
      rect(-114, -262, 228, 14, RED),
    () => rect(-90, -424, 180, 148, '#cfc6ea', 8) + rect(-60, -164, 120, 92, '#6a5f96', 8),
    [-34, -372, 0.24],
  ],
  boat: [
    '#c9783f',
    c =>
      shape('-210,-112,0 -120,-88 120,-88 214,-116,0 166,-22,0.5 120,0,0.3 -130,0,0.3 -172,-26,0.5', c) +
      shape('-192,-72,0 0,-54 192,-72,0 166,-22,0.5 120,0,0.3 -130,0,0.3 -172,-26,0.5', dark(c, 0.18)) +
      line('-208,-108 -120,-86 120,-86 210,-112', light(c, 0.4), 11),
    c =>
      shape('-208,-112,0 -100,-132 100,-132 212,-116,0 100,-70 -100,-70', dark(c, 0.45)) +
      block(60, 16, light(c, 0.15), 0, -112, 4),
    [0, -216, 0.62],
  ],
  /** People in its basket stand behind it. */
  hotAirBalloon: [
    '#e0303f',
    c =>
      pair(s => line(flip('104,-130,0 150,-560', s), '#8a5a3c', 6)) +
      shape('-250,-730 -180,-930 0,-1000 180,-930 250,-730 170,-580 90,-500 -90,-500 -170,-580', c) +
      shape('-110,-730 -80,-930 0,-1000 80,-930 110,-730 80,-590 44,-500 -44,-500 -80,-590', '#fff6ec') +
      rect(-84, -506, 168, 18, GOLD, 8) +
      rect(-125, -150, 250, 150, '#b5713c', 22) +
      rect(-135, -166, 270, 26, '#8a5a3c', 13) +
      [-100, -60].map(y => rect(-125, y, 250, 8, '#8a5a3c')).join(''),
  ],
  sedanChair: [
    '#e0303f',
    (c, o) =>
      pair(s => rect(s * 186 - 80, -118, 160, 15, WOOD, 7)) +
      holed('-112,-300,0 112,-300,0 112,0,0 -112,0,0', ['-70,-262,0.6 0,-274 70,-262,0.6 70,-86,0 -70,-86,0'], c) +
      rect(-112, -86, 224, 10, GOLD) +
      happiness(0, -40, 56, GOLD) +
      (o.open
        ? pair(s => shape(flip('74,-270,0 26,-272,0 54,-180 64,-86,0 74,-86,0', s), '#ff7a8a'))
        : rect(-72, -272, 144, 186, '#ff7a8a') +
          [-40, 0, 40]
            .map(x =>
              line(
                [
                  [x, -268],
                  [x, -90],
                ],
                '#e85a70',
                8,
              ),
            )
            .join('')) +
      pair(s => rect(s * 106 - 8, -300, 16, 300, GOLD)) +
      mirrored('0,-392 26,-372,0.3 110,-318,0.4 152,-300,0 0,-290,0', GOLD) +
      mirrored('0,-372 70,-330 112,-306,0 0,-302,0', c) +
      dot(0, -394, 16, c) +
      pair(s => rect(s * 140 - 4, -300, 8, 44, c, 4) + dot(s * 140, -252, 9, GOLD)),
    c => rect(-90, -276, 180, 190, dark(c, 0.5)) + block(130, 40, dark(c, 0.2), 0, -86, 10),
    [0, -182, 0.72],
  ],
  /** A train from inside, as large as the screen: what lies behind it passes its two windows. */
  trainWall: [
    '#f3e3c4',
    c =>
      holed(box(-700, -1000, 1400, 1215), [box(-330, -250, 290, 230), box(40, -250, 290, 230)], c) +
      rect(-700, 30, 1400, 185, '#6fa583') +
      rect(-700, 22, 1400, 12, light('#6fa583', 0.4)) +
      repeat(9, i => rect(i * 170 - 690, 34, 5, 181, dark('#6fa583', 0.12))) +
      rect(-700, 215, 1400, 900, '#c39a72') +
      rect(-700, 215, 1400, 16, dark('#c39a72', 0.2)) +
      repeat(6, i => rect(-700, 290 + i * 90, 1400, 5, dark('#c39a72', 0.08))) +
      pair(
        s =>
          line(
            `${s * 185 - 145},-250,0 ${s * 185 + 145},-250,0 ${s * 185 + 145},-20,0 ${s * 185 - 145},-20,0 ${s * 185 - 145},-250,0`,
            STEEL,
            16,
          ) +
          pair(t =>
            shape(
              `${s * 185 + t * 140},-250,0 ${s * 185 + t * 70},-250,0 ${s * 185 + t * 108},-130 ${s * 185 + t * 140},-60,0`,
              '#7fb2e0',
            ),
          ) +
          block(330, 14, dark(STEEL, 0.2), s * 185, 0, 6),
      ) +
      rect(-360, -300, 720, 14, STEEL, 6) +
      repeat(13, i => rect(i * 58 - 352, -322, 7, 26, STEEL)),
  ],
  carriage: [
    '#a95fd0',
    (c, _o) =>
      stroke('110,-66 290,-86', WOOD, 14) +
      holed(
        '-120,-272,0.5 120,-272,0.5 134,-120 100,-58,0.4 -100,-58,0.4 -134,-120',
        ['-78,-236,0.5 78,-236,0.5 82,-150,0.2 -82,-150,0.2'],
        c,
      ) +
      rect(-120, -142, 240, 10, GOLD, 4) +
      block(280, 22, GOLD, 0, -268, 11) +
      dot(0, -300, 13, GOLD) +
      heart(0, -100, 20, GOLD) +
      spoked(-96, 62, '#7a4a2e') +
      spoked(96, 50, '#7a4a2e'),
    c => rect(-86, -240, 172, 100, dark(c, 0.55), 12),
    [0, -162, 0.46],
  ],
  excavator: [
    '#ffb22e',
    c =>
      stroke('40,-130 170,-270 270,-180', dark(c, 0.12), 26) +
      stroke('270,-180 262,-90', dark(c, 0.2), 20) +
      shape('232,-96,0 292,-96,0 300,-40,0.2 262,-14 222,-40,0', '#6a6478') +
      [232, 254, 276].map(x => poly(`${x},-28 ${x + 12},-28 ${x + 6},-6`, '#4b4560')).join('') +
      rect(-170, -140, 220, 74, c, 16) +
      rect(-60, -232, 108, 104, dark(c, 0.08), 12) +
      rect(-44, -218, 76, 62, SKY, 6) +
      rect(-180, -64, 250, 64, NIGHT, 32) +
      [-146, -84, -22, 36].map(x => dot(x, -32, 19, PALE)).join(''),
  ],
} satisfies Rows;
