// Tools to mend cars, bicycles and knives, and the parts of cars.
import { dark, dot, light, line, oval, pair, rect, repeat, shape, star } from '../draw.ts';
import { block, GOLD, moved, NIGHT, PALE, poly, ring, STEEL, shine, slanting, stroke, turned, WOOD } from './forms.ts';
import type { Rows } from './row.ts';

/** A hand machine lying on its side, with its disc at the left end. */
const machine = (c: string) =>
  stroke('70,-40 104,-20 118,-2', NIGHT, 7) +
  rect(-44, -62, 118, 44, c, 18) +
  rect(4, -62, 34, 44, dark(c, 0.25)) +
  rect(46, -54, 18, 8, light(c, 0.5), 4) +
  rect(-70, -70, 40, 56, STEEL, 10);

export const GARAGE = {
  engine: [
    '#9aa3ba',
    c =>
      block(110, 70, dark(c, 0.25), 0, 0, 10) +
      block(140, 44, c, 0, -50, 8) +
      repeat(4, i => block(22, 24, '#f2455f', -48 + i * 32, -90, 6) + block(10, 12, NIGHT, -48 + i * 32, -112, 3)) +
      dot(-62, -34, 26, NIGHT) +
      dot(-62, -34, 12, PALE) +
      stroke('56,-30 86,-30 86,-4', STEEL, 13) +
      rect(-26, -40, 60, 9, light(c, 0.35), 4) +
      rect(-26, -24, 60, 9, light(c, 0.35), 4),
  ],
  bonnet: [
    '#f2455f',
    c =>
      shape('-52,0,0.2 -50,-62,0.3 22,-52,0.5 52,-34,0.4 54,0,0.2', c) +
      shape('-52,0,0.2 -52,-16,0 54,-14,0 54,0,0.2', dark(c, 0.2)) +
      line('-36,-48 12,-42', light(c, 0.5), 6),
  ],
  wheel: [
    NIGHT,
    c =>
      dot(0, -50, 50, c) +
      repeat(12, i => turned(i * 30, rect(-4, -50, 8, 9, light(c, 0.25), 2), 0, -50)) +
      dot(0, -50, 30, PALE) +
      repeat(5, i => turned(i * 72, dot(0, -17, 5, STEEL), 0, -50)) +
      dot(0, -50, 9, STEEL),
  ],
  wheelWrench: [
    '#b4acbc',
    c =>
      turned(
        18,
        rect(-8, -104, 16, 104, c, 6) +
          rect(-40, -80, 80, 16, c, 6) +
          rect(-12, -112, 24, 20, dark(c, 0.3), 5) +
          rect(-12, -12, 24, 18, dark(c, 0.3), 5) +
          pair(s => rect(s * 42 - 9, -84, 18, 24, dark(c, 0.3), 5)),
      ),
  ],
  steelSheet: [
    '#b9c3d6',
    c =>
      poly('-56,-84 44,-92 58,-8 -46,0', c) +
      poly('-56,-84 44,-92 46,-80 -54,-72', light(c, 0.45)) +
      line('-30,-20 16,-60', light(c, 0.5), 7) +
      pair(s => dot(s * 40, -74 + s * -4, 5, dark(c, 0.4)) + dot(s * 42 + 4, -16 + s * -3, 5, dark(c, 0.4))),
  ],
  welder: [
    '#ff9a2e',
    (c, o) =>
      stroke('26,-62 74,-66 88,-20 116,-8', NIGHT, 9) +
      turned(
        -24,
        rect(-34, -60, 84, 26, c, 12) + rect(-58, -54, 28, 14, STEEL, 4) + rect(12, -60, 10, 26, dark(c, 0.3)),
      ) +
      (o.on === false ? '' : star(-84, -26, 32, '#ffe36b', 8, 0.45) + star(-84, -26, 17, '#ffffff', 8, 0.5)),
  ],
  grinder: [
    '#3fb7a8',
    c => machine(c) + dot(-50, -34, 36, '#8a7f74') + ring(-50, -34, 22, '#a99d90', 6) + dot(-50, -34, 9, NIGHT),
  ],
  polisher: [
    '#5b8def',
    c => machine(c) + dot(-50, -34, 40, '#fff3c4') + ring(-50, -34, 25, '#f3dc8f', 7) + dot(-50, -34, 9, GOLD),
  ],
  putty: [
    '#e7dcc8',
    c =>
      shape('-46,-56,0 46,-56,0 38,0,0.3 -38,0,0.3', '#5fb8ff') +
      rect(-36, -38, 72, 18, '#ffffff', 4) +
      oval(0, -58, 46, 13, dark(c, 0.12)) +
      shape('-34,-60 -16,-82 8,-70 30,-76 36,-58 0,-50', c) +
      moved(24, -62, turned(28, rect(-7, -62, 14, 40, WOOD, 6) + poly('-14,-26 14,-26 20,8 -20,8', STEEL))),
  ],
  paintBucket: [
    '#f2455f',
    c =>
      stroke('-46,-70 -30,-112 30,-112 46,-70', STEEL, 5) +
      shape('-48,-72,0 48,-72,0 42,0,0.3 -42,0,0.3', PALE) +
      oval(0, -72, 48, 14, c) +
      shape('-48,-72,0 48,-72,0 46,-44 30,-30 16,-50 0,-18 -14,-48 -32,-38 -46,-50', c) +
      shine(-34, -30, 22, 6),
  ],
  scrubBrush: [
    '#ffb02e',
    c =>
      repeat(9, i => rect(-52 + i * 12, -30, 8, 30, i % 2 ? '#8fd4fb' : '#5fb8ff', 3)) +
      rect(-60, -50, 122, 26, c, 12) +
      shape('-34,-46,0.2 -20,-80 24,-80 38,-46,0.2 22,-46,0.2 12,-62 -10,-62 -18,-46,0.2', dark(c, 0.15)),
  ],
  pressureWasher: [
    '#ffd23d',
    (c, o) =>
      slanting(
        rect(-6, -128, 12, 90, NIGHT, 5) +
          rect(-10, -136, 20, 18, STEEL, 5) +
          rect(-15, -58, 30, 48, c, 8) +
          stroke('14,-34 40,-26 44,-2', c, 13) +
          (o.on ? shape('-8,-140,0 -44,-238 44,-238 8,-140,0', '#8fdcff', 'opacity=".8"') : ''),
        -42,
      ),
  ],
  container: [
    '#3f78e0',
    (c, o) => {
      const ribs = repeat(o.open ? 0 : 14, i => rect(-238 + i * 35, -306, 12, 282, dark(c, 0.16)));
      const door = (s: number) =>
        poly(`${s * 250},-330 ${s * 344},-352 ${s * 344},22 ${s * 250},0`, dark(c, 0.1)) +
        poly(`${s * 272},-320 ${s * 326},-334 ${s * 326},4 ${s * 272},-8`, light(c, 0.12));
      return (
        (o.open ? pair(door) : block(500, 330, c, 0, 0, 6) + ribs + rect(-4, -316, 8, 302, dark(c, 0.45))) +
        (o.open
          ? ''
          : pair(s => rect(s * 30 - 5, -306, 10, 282, PALE, 4) + rect(s * 30 - 5 + s * 12, -160, 34, 12, PALE, 5))) +
        rect(-256, -338, 512, 18, light(c, 0.2), 4) +
        rect(-256, -10, 512, 14, dark(c, 0.35), 4) +
        pair(s => rect(s * 249 - 8, -338, 16, 342, light(c, 0.1), 4))
      );
    },
    c => rect(-250, -330, 500, 330, dark(c, 0.66)) + poly('-250,0 250,0 200,-46 -200,-46', dark(c, 0.5)),
    [0, -150, 0.5],
  ],
} satisfies Rows;
