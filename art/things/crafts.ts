// Things that are made anew piece by piece: an old blade, a bicycle, a fishing rod, a room that is cooled.
import { dark, dot, light, line, oval, pair, rect, repeat, shape } from '../draw.ts';
import {
  block,
  bottle,
  GOLD,
  handle,
  hoop,
  moved,
  NIGHT,
  PALE,
  PAPER,
  poly,
  RED,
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

export const CRAFTS = {
  /** A broad blade lying there, its tip on the left; `dead` is full of notches. */
  blade: [
    '#d5dbe8',
    (c, o) =>
      shape(
        o.dead
          ? '240,-120,0 -190,-132,0.5 -262,-92,0.3 -214,-30,0.4 -150,-14,0 -132,-30,0 -112,-8,0 -30,-4,0 -8,-26,0 16,-2,0 96,-6,0 112,-22,0 134,-4,0 240,-8,0'
          : '240,-120,0 -190,-132,0.5 -262,-92,0.3 -214,-30,0.5 -120,-4,0.6 240,-4,0',
        c,
      ) +
      line('234,-112 -184,-123 -246,-92', light(c, 0.55), 6) +
      (o.dead ? '' : line('232,-20 -120,-20 -206,-40', light(c, 0.7), 9)),
  ],
  /** The grip of the blade, which comes from the left. */
  hilt: [
    '#a8612f',
    (c, o) =>
      shape('0,-72,0.2 150,-78,0.4 172,-50 164,-6,0.6 0,-14,0.2', c) +
      (o.bare ? line('24,-52 150,-56', dark(c, 0.3), 5) : repeat(5, i => rect(18 + i * 28, -76, 12, 66, GOLD, 4))) +
      rect(-16, -92, 22, 96, o.bare ? dark(c, 0.35) : GOLD, 8),
  ],
  scraper: [
    '#f2455f',
    c =>
      slanting(
        rect(-11, -62, 22, 62, c, 9) + poly('-13,-60 13,-60 32,-124 -32,-124', PALE) + rect(-32, -130, 64, 9, STEEL),
      ),
  ],
  whetstone: [
    '#8b93a8',
    c =>
      poly('-62,-34 -40,-56 66,-56 44,-34', light(c, 0.3)) +
      rect(-62, -34, 106, 34, c, 3) +
      poly('44,-34 66,-56 66,-20 44,0', dark(c, 0.25)),
  ],
  /** Wheels belong at ±118, 78 above the ground, the pedals at −14, the saddle at −56, the handlebar at 78. */
  bicycleFrame: [
    '#3fb7a8',
    c =>
      straight('-118,-78 -14,-78 -50,-196 -118,-78', c, 11) +
      straight('-14,-78 76,-178 -44,-178', c, 13) +
      straight('66,-206 118,-78', dark(c, 0.15), 12) +
      dot(-14, -78, 14, dark(c, 0.25)),
  ],
  /** A rim with its hub and spokes, and no tyre. */
  rim: [
    '#b4acbc',
    c =>
      repeat(8, i => turned(i * 22.5, rect(-2, -58, 4, 116, light(c, 0.3)), 0, -62)) +
      ring(0, -62, 58, c, 8) +
      dot(0, -62, 12, dark(c, 0.35)),
  ],
  /** Of a bicycle, or a full one of a car. */
  tyre: [
    NIGHT,
    (c, o) =>
      o.full
        ? repeat(18, i => turned(i * 20, rect(-7, -80, 14, 14, c, 3), 0, -78)) +
          ring(0, -78, 53, c, 44) +
          ring(0, -78, 60, light(c, 0.25), 5) +
          ring(0, -78, 40, light(c, 0.25), 4)
        : ring(0, -74, 66, c, 16) + ring(0, -74, 61, light(c, 0.3), 3),
  ],
  cog: [
    GOLD,
    c =>
      repeat(10, i => turned(i * 36, rect(-6, -42, 12, 16, c, 3), 0, -42)) +
      dot(0, -42, 33, c) +
      dot(0, -42, 19, dark(c, 0.35)) +
      dot(0, -42, 8, PALE),
  ],
  bicycleChain: [
    '#5f5a72',
    c =>
      hoop(0, -34, 62, 24, c, 9) +
      repeat(16, i => {
        const angle = (i / 16) * Math.PI * 2;
        return dot(Math.cos(angle) * 62, -34 + Math.sin(angle) * 24, 5, PALE);
      }),
  ],
  pedals: [
    NIGHT,
    c =>
      stroke('-34,-92 34,-14', STEEL, 10) +
      rect(-62, -104, 44, 18, c, 6) +
      rect(18, -18, 44, 18, c, 6) +
      dot(0, -53, 11, STEEL),
  ],
  saddle: [
    '#8f5236',
    c =>
      rect(-5, -34, 10, 34, STEEL, 3) +
      shape('-52,-52,0.5 -30,-66 10,-58 56,-56 58,-44 8,-38 -20,-26 -48,-32', c) +
      line('-36,-54 8,-50', light(c, 0.35), 5),
  ],
  handlebar: [
    '#b4acbc',
    c => stroke('0,0 -6,-44 22,-66 52,-56 44,-30 12,-34', c, 10) + stroke('44,-30 14,-34', NIGHT, 14),
  ],
  brake: [
    '#f2455f',
    c => stroke('-44,-62 10,-58 40,-18', STEEL, 9) + dot(-44, -62, 11, NIGHT) + rect(20, -26, 42, 20, c, 6),
  ],
  bicycleBell: [
    GOLD,
    c =>
      rect(-6, -14, 12, 14, STEEL, 3) +
      shape('-40,-14,0 -36,-48 0,-66 36,-48 40,-14,0', c) +
      shape('-26,-24 -22,-46 -4,-56 -14,-36', light(c, 0.5)) +
      rect(-44, -18, 88, 8, dark(c, 0.25), 4) +
      dot(0, -66, 7, dark(c, 0.25)),
  ],
  kickstand: ['#5f5a72', c => straight('20,-84 -22,-4 -46,0', c, 11) + dot(20, -84, 10, STEEL)],
  /** Its grip is on the ground at the left, its tip high up on the right. */
  fishingRod: [
    '#2f6fd0',
    c =>
      line('-150,0 -40,-60', NIGHT, 17) +
      line('-60,-49 90,-140', c, 15) +
      line('80,-134 190,-214', light(c, 0.35), 11) +
      dot(-52, -36, 20, STEEL) +
      dot(-52, -36, 8, NIGHT),
  ],
  rodRest: [
    '#5f5a72',
    c =>
      straight('0,0 0,-104', c, 10) +
      stroke('-26,-140 -18,-112 0,-104 18,-112 26,-140', '#ff9a2e', 10) +
      poly('-7,-6 7,-6 0,14', STEEL),
  ],
  fishingFloat: [
    '#f2455f',
    c =>
      rect(-2, -132, 4, 132, NIGHT) +
      shape('-15,-62 0,-108,0.4 15,-62 0,-24,0.4', '#ffffff') +
      shape('-15,-64,0 -11,-90 0,-108,0.4 11,-90 15,-64,0', c) +
      repeat(3, i => rect(-4, -134 + i * 9, 8, 4, i % 2 ? GOLD : c)),
  ],
  lineSpool: [
    '#8fdcff',
    c =>
      pair(s => oval(s * 26, -44, 13, 44, s > 0 ? dark(GOLD, 0.12) : GOLD)) +
      rect(-26, -74, 52, 60, c) +
      repeat(6, i => rect(-26, -70 + i * 10, 52, 3, dark(c, 0.25))) +
      oval(26, -44, 13, 44, GOLD) +
      oval(26, -44, 5, 16, NIGHT) +
      line('0,-74 -30,-98 -58,-76', c, 4),
  ],
  lineStopper: [
    '#ff9a2e',
    c =>
      line('-60,-34 60,-34', '#8fdcff', 4) +
      pair(s => oval(s * 28, -34, 15, 22, c) + oval(s * 28 - 4, -40, 4, 8, light(c, 0.5))) +
      rect(-12, -48, 24, 28, NIGHT, 8),
  ],
  sinker: [
    '#7d7f95',
    c =>
      shape('0,-92,0.5 18,-62 34,-24 0,0 -34,-24 -18,-62', c) +
      ring(0, -94, 9, STEEL, 5) +
      shape('-18,-26 -8,-58 -2,-50 -8,-20', light(c, 0.4)),
  ],
  fishHook: [
    '#9aa3ba',
    c =>
      stroke('18,-96 18,-34 0,-6 -26,-12 -32,-42', c, 10) +
      poly('-32,-58 -46,-34 -22,-36', c) +
      ring(18, -102, 9, c, 6),
  ],
  baitBall: [
    '#c98a4a',
    c =>
      dot(0, -38, 38, c) +
      dot(-12, -50, 12, light(c, 0.3)) +
      repeat(7, i => dot(Math.cos(i * 2.4) * 24, -36 + Math.sin(i * 2.4) * 24, 4, i % 2 ? dark(c, 0.3) : GOLD)),
  ],
  coreDrill: [
    '#2f9fd8',
    c =>
      rect(-118, -60, 60, 36, STEEL, 4) +
      rect(-124, -64, 14, 44, dark(STEEL, 0.3), 3) +
      rect(-62, -70, 104, 56, c, 16) +
      stroke('30,-56 70,-50 62,-6', c, 17) +
      rect(-34, -22, 18, 26, NIGHT, 6) +
      rect(-40, -58, 40, 10, light(c, 0.5), 5),
  ],
  spiritLevel: [
    '#ffc21f',
    c =>
      rect(-92, -40, 184, 40, c, 6) +
      rect(-30, -30, 60, 20, '#b8f08a', 9) +
      dot(4, -20, 8, '#ffffff') +
      pair(s => rect(s * 14 - 1.5, -30, 3, 20, NIGHT) + dot(s * 70, -20, 9, dark(c, 0.3))),
  ],
  /** An air conditioner hangs on it. */
  wallPlate: [
    '#b9c3d6',
    c =>
      rect(-100, -56, 200, 56, c, 5) +
      rect(-100, -56, 200, 9, light(c, 0.5), 4) +
      repeat(4, i => rect(-76 + i * 44, -36, 22, 20, dark(c, 0.3), 5)),
  ],
  outdoorUnit: [
    '#f4f1f8',
    c =>
      block(190, 140, c, 0, -10, 10) +
      rect(-88, -10, 26, 12, NIGHT, 3) +
      rect(62, -10, 26, 12, NIGHT, 3) +
      dot(-28, -80, 54, dark(c, 0.22)) +
      repeat(5, i => turned(i * 72, shape('0,0,0 -14,-30 6,-48 18,-22', NIGHT), -28, -80)) +
      [18, 36, 52].map(r => ring(-28, -80, r, c, 3)).join('') +
      repeat(5, i => rect(46, -130 + i * 14, 36, 6, dark(c, 0.25), 3)),
  ],
  unitBracket: [
    '#7d7f95',
    c =>
      pair(s => straight(`${s * 70 - 10},-86 ${s * 70 - 10},-12 ${s * 70 + 22},-12`, c, 12)) +
      rect(-92, -18, 196, 12, light(c, 0.2), 4) +
      pair(s => dot(s * 70 - 10, -70, 5, PALE)),
  ],
  /** Two copper pipes in a coil; `rolled` is wound up in tape. */
  coolantPipe: [
    '#e8935a',
    (c, o) =>
      o.rolled
        ? line('40,-30 90,-8', c, 12) +
          hoop(0, -50, 54, 42, '#ffd35c', 22, '') +
          repeat(12, i => turned(i * 30, rect(-2, -62, 4, 22, '#d99b1e'), 0, -50))
        : hoop(0, -56, 56, 42, c, 10) +
          hoop(0, -40, 56, 42, dark(c, 0.15), 10) +
          line('52,-40 84,-14', c, 10) +
          line('52,-56 92,-36', dark(c, 0.15), 10),
  ],
  vacuumPump: [
    '#f2455f',
    c =>
      block(120, 52, c, 0, -10, 14) +
      block(52, 34, dark(c, 0.25), 22, -58, 8) +
      dot(-34, -78, 20, PALE) +
      line('-34,-78 -26,-88', c, 4) +
      stroke('-50,-48 -82,-54 -86,-12', '#ffc21f', 8) +
      stroke('-6,-92 22,-108 48,-92', NIGHT, 9) +
      pair(s => block(20, 10, NIGHT, s * 40)),
  ],
  filler: ['#8fd3c8', c => bottle(c, { w: 40, h: 84, neck: 10, cap: '#5fb8ff' }) + shine(-12, -56, 30, 5)],
  /** Massages heads until nobody is at home any more. */
  headMassager: [
    WOOD,
    c =>
      moved(0, -76, handle(50, c, 14)) +
      repeat(7, i => {
        const s = (i - 3) / 3;
        return line(`0,-78 ${s * 40},-62 ${s * 50},-24 ${s * 40},-4`, GOLD, 4) + dot(s * 40, -4, 5, '#f2455f');
      }),
  ],
  fineComb: [
    '#a8713f',
    c =>
      repeat(23, i => rect(-56 + i * 5, -56, 2.6, 56, dark(c, 0.12))) +
      rect(-60, -62, 120, 20, c, 8) +
      rect(-60, -4, 7, 4, c),
  ],
  tailComb: [
    '#b45cff',
    c =>
      turned(
        -24,
        repeat(9, i => rect(-60 + i * 8, -46, 4, 34, c, 2)) +
          rect(-64, -56, 84, 15, c, 6) +
          poly('16,-56 96,-50 16,-42', c),
      ),
  ],
  crochetHook: [
    '#ff7aa8',
    c =>
      slanting(
        rect(-6, -70, 12, 70, c, 6) + rect(-3, -132, 6, 66, STEEL, 3) + stroke('0,-132 10,-128 8,-118', STEEL, 5),
      ),
  ],
  /** Gathered cloth around a rubber band. */
  hairTie: [
    '#f2455f',
    c =>
      repeat(12, i => turned(i * 30, dot(0, -46, 17, i % 2 ? c : light(c, 0.16)))) +
      ring(0, 0, 45, c, 24) +
      repeat(12, i => turned(i * 30 + 15, line('0,-34 4,-56', dark(c, 0.22), 4))),
  ],
  hairClip: [
    '#f2455f',
    c =>
      turned(
        -18,
        shape('-60,-30,0.4 50,-48 58,-34 -56,-18,0.4', c) +
          shape('-60,-24,0.4 54,-30 58,-20 -50,-10,0.4', dark(c, 0.22)) +
          dot(-46, -24, 8, GOLD),
      ),
  ],
  wheelbarrow: [
    '#3fb7a8',
    (c, o) =>
      stroke('-70,-66 70,-50 128,-76', '#5f5a72', 9) +
      (o.full ? shape('-70,-82,0 -40,-128 10,-138 52,-112 66,-82,0', o.sand ? '#fff6e3' : '#7fae4f') : '') +
      shape('-84,-88,0 84,-88,0 54,-38,0.3 -44,-38,0.3', c) +
      rect(-88, -94, 176, 11, light(c, 0.3), 5) +
      stroke('48,-40 58,0', '#5f5a72', 9) +
      dot(-56, -24, 24, NIGHT) +
      dot(-56, -24, 10, PALE),
  ],
  ladle: [
    '#c9824c',
    c =>
      line('10,-44 92,-104', c, 14) +
      shape('-62,-62,0 26,-62,0 14,-12 -18,0 -50,-12', c) +
      oval(-18, -62, 44, 13, '#8fdcff') +
      hoop(-18, -62, 44, 13, dark(c, 0.2), 5),
  ],
  roofTiles: [
    '#7a7b94',
    c =>
      repeat(3, i =>
        shape(
          `${-62 + i * 6},${-8 - i * 24},0 ${-50 + i * 6},${-40 - i * 24} 0,${-52 - i * 24} ${50 - i * 6},${-40 - i * 24} ${62 - i * 6},${-8 - i * 24},0 0,${-26 - i * 24}`,
          i % 2 ? light(c, 0.2) : c,
        ),
      ),
  ],
  /** Hangs down from the tip of a rod. */
  fishingLine: ['#ffffff', c => line('0,-300 3,-150 0,0', c, 4)],
  chisel: [
    '#ffb02e',
    (c, o) =>
      slanting(
        rect(-11, -58, 22, 58, c, 8) +
          rect(-14, -64, 28, 10, STEEL, 3) +
          (o.on
            ? pair(s => poly(`${s * 2},-64 ${s * 14},-64 ${s * 22},-128 ${s * 8},-128`, PALE))
            : poly('-8,-64 8,-64 13,-118 0,-134 -13,-118', PALE)),
      ),
  ],
  marker: [
    NIGHT,
    (c, o) =>
      slanting(
        o.folded
          ? rect(-8, -104, 16, 104, c, 6) + poly('-6,-104 6,-104 2,-126 -2,-126', PALE)
          : rect(-17, -96, 34, 96, c, 9) +
              rect(-17, -70, 34, 22, PALE) +
              poly('-12,-96 12,-96 9,-118 -9,-122', dark(c, 0.4)),
      ),
  ],
  bicyclePump: [
    '#4f8fe0',
    c =>
      rect(-44, -12, 88, 12, dark(c, 0.35), 5) +
      rect(-13, -128, 26, 118, c, 8) +
      rect(-8, -122, 7, 100, light(c, 0.4), 3) +
      rect(-4, -176, 8, 52, '#b4acbc') +
      rect(-38, -192, 76, 20, dark(c, 0.35), 9) +
      line('13,-24 56,-44 66,-96 44,-116', '#4a3558', 8),
  ],
  /** A games console of forty years ago. `open` shows the inside with a torn wire, `on` the mended one. */
  retroConsole: [
    '#ece8f4',
    (c, o) =>
      block(216, 84, dark(c, 0.12), 0, 0, 12) +
      rect(-108, -40, 216, 22, RED) +
      pair(s => block(34, 12, NIGHT, s * 78, -48, 4)) +
      (o.open
        ? rect(-96, -128, 192, 50, NIGHT, 6) +
          rect(-88, -122, 176, 44, '#3fbf7f', 4) +
          pair(s => block(38, 24, NIGHT, s * 62, -88, 4)) +
          stroke('-42,-98 -24,-112 -12,-104', GOLD, 7) +
          stroke('42,-98 26,-88 12,-100', GOLD, 7) +
          (o.on ? rect(-18, -114, 36, 22, PALE, 4) : '')
        : rect(-108, -132, 216, 70, c, 12) + rect(-60, -120, 120, 16, NIGHT, 5)),
  ],
  consoleLid: ['#ece8f4', c => rect(-80, -46, 160, 46, dark(c, 0.16), 12) + rect(-42, -36, 84, 14, NIGHT, 5)],
  gameCartridge: [
    '#7d6bc4',
    c =>
      block(104, 108, c, 0, -8, 10) +
      block(76, 12, dark(c, 0.35)) +
      rect(-38, -102, 76, 56, '#ffd35c', 5) +
      dot(-12, -74, 14, RED) +
      poly('8,-58 34,-58 21,-88', '#4f8fe0') +
      repeat(3, i => rect(-38, -38 + i * 9, 76, 4, dark(c, 0.2), 2)),
  ],
  /** Cut across: cream in a spiral of sponge. */
  swissRoll: [
    '#f2b45c',
    c =>
      dot(0, -60, 60, dark(c, 0.4)) +
      dot(0, -60, 52, c) +
      line('0,-60 16,-68 20,-52 2,-38 -22,-44 -28,-66 -12,-88 16,-90 38,-72 40,-44 22,-22 -6,-16 -34,-28', PAPER, 11),
  ],
  /** Of iron, for a pair of scales. */
  scaleWeight: [
    '#5d5f78',
    c =>
      ring(0, -104, 16, dark(c, 0.2), 9) +
      poly('-30,-90 30,-90 56,0 -56,0', c) +
      poly('-20,-80 -6,-80 -14,-12 -36,-12', light(c, 0.25)),
  ],
  knittingNeedles: [
    '#f2a33c',
    c =>
      [-32, 32].map(a => turned(a, rect(-4, -150, 8, 150, c, 4) + dot(0, -152, 11, dark(c, 0.25)), 0, -6)).join('') +
      shape('-46,-92 46,-92 40,-34 -40,-34', '#ef5b7c') +
      repeat(3, i =>
        stroke(
          `-40,${-80 + i * 17} -20,${-72 + i * 17} 0,${-80 + i * 17} 20,${-72 + i * 17} 40,${-80 + i * 17}`,
          '#ffb3c4',
          5,
        ),
      ),
  ],
} satisfies Rows;
