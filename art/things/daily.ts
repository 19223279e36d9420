// Things that lie about in every house: to warm, fan, wipe, rub, wear and eat.
import { dark, dot, flip, light, line, mirrored, oval, pair, rect, repeat, shape } from '../draw.ts';
import {
  GOLD,
  GREEN,
  hoop,
  moved,
  NIGHT,
  PALE,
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

/** A flat sandal from above, its toes upwards. */
const sole = (c: string, x = 0) =>
  moved(x, 0, shape('0,-150 34,-128 32,-70 26,-12 0,0 -26,-12 -28,-70 -30,-128', dark(c, 0.25))) +
  moved(x, -4, shape('0,-144 29,-124 27,-70 21,-14 0,-4 -21,-14 -23,-70 -25,-124', light(c, 0.25)));

/**
 * A row holds a colour and a function that builds SVG text from `c`. Parts joined with `+` paint
 * in that order, later ones on top, so swapping two of them can hide a detail. Heights are
 * negative because y runs downwards from the foot at 0. Shades made by `dark` and `light` follow
 * `c`, while written-out colours stay as they are. Mapped lists need `join('')`, since adding an
 * array to a string would put commas into the markup. Only `slipper` and `shorts` read options:
 * `right` flips the slipper with a scale of -1, and `show` adds six flowers of five petals, 72
 * degrees apart.
 */
export const DAILY = {
  hotWaterBottle: [
    RED,
    c =>
      rect(-15, -150, 30, 20, dark(c, 0.35), 6) +
      shape('-13,-134,0 13,-134,0 18,-112 50,-100 54,-50 48,-6 0,0 -48,-6 -54,-50 -50,-100 -18,-112', c) +
      repeat(5, i => line([[i * 17 - 34, -86] as const, [i * 17 - 34, -20] as const], dark(c, 0.2), 5)) +
      line('-40,-94 -44,-60', light(c, 0.5), 6),
  ],
  /** An ox pulls it by the long beam. */
  plough: [
    WOOD,
    c =>
      stroke('-96,-134 -70,-108 -34,-44 -6,-10', c, 14) +
      stroke('-46,-64 10,-86 70,-92 128,-66', dark(c, 0.15), 13) +
      straight('18,-86 16,-26', dark(c, 0.3), 10) +
      shape('-18,-46,0 16,-52,0 40,-24 78,0,0 2,0,0 -18,-18', '#7f8aa6') +
      shape('-8,-40,0 12,-44,0 30,-20 44,-8,0 4,-8,0', '#b9c2d8') +
      ring(132, -62, 9, NIGHT, 6),
  ],
  /** Of a dried leaf. */
  palmFan: [
    '#e3c07a',
    c =>
      slanting(
        rect(-6, -62, 12, 66, WOOD, 6) +
          shape('0,-56 44,-66 72,-108 60,-152 0,-172 -60,-152 -72,-108 -44,-66', c) +
          repeat(9, i =>
            line([[0, -58] as const, [i * 15 - 60, -156 + Math.abs(i - 4) ** 2 * 2.4] as const], dark(c, 0.2), 3),
          ) +
          line('-44,-66 -72,-108 -60,-152 0,-172 60,-152 72,-108 44,-66', dark(c, 0.35), 5),
        16,
      ),
  ],
  /** Of silk, for ladies. */
  roundFan: [
    '#ffd9e6',
    c =>
      slanting(
        rect(-5, -56, 10, 60, WOOD, 5) +
          dot(0, -108, 56, WOOD) +
          dot(0, -108, 49, c) +
          line('-36,-84 -8,-104 28,-132', '#7a4a2e', 4) +
          [
            [-14, -104],
            [10, -118],
            [28, -134],
          ]
            .map(([x, y]) => repeat(5, i => turned(i * 72, dot(0, -7, 5, '#f2719a'), x, y)) + dot(x!, y!, 3, GOLD))
            .join('') +
          line('0,2 0,26', RED, 5),
        16,
      ),
  ],
  /** Dried, in sticks. */
  tofuSkin: [
    '#f0cf7c',
    c =>
      [-34, 30, -12, 14, 0]
        .map((x, i) =>
          moved(
            x,
            -i * 13,
            turned(
              [-9, 8, 4, -5, 1][i]!,
              shape('-74,-22 -30,-29 16,-23 66,-28 78,-14 66,-2 20,-6 -24,0 -72,-4', i % 2 ? c : dark(c, 0.1)) +
                line('-62,-17 -20,-20 20,-15 60,-20', dark(c, 0.25), 3) +
                line('-60,-9 -16,-11 22,-9 58,-11', light(c, 0.45), 3),
            ),
          ),
        )
        .join('') + rect(-13, -80, 24, 74, RED, 6),
  ],
  eraser: [
    '#3f9be0',
    c =>
      turned(
        -14,
        rect(-58, -54, 116, 50, '#fff6f8', 12) +
          rect(-58, -18, 116, 14, '#e6d3dc', 7) +
          rect(-24, -56, 84, 54, c, 5) +
          rect(-24, -38, 84, 12, '#ffffff') +
          rect(-24, -14, 84, 12, dark(c, 0.2), 5),
      ),
  ],
  /** Of a coat. */
  button: [
    '#8a5a34',
    c =>
      dot(0, -46, 46, dark(c, 0.3)) +
      dot(0, -50, 46, c) +
      hoop(0, -50, 34, 34, dark(c, 0.2), 5) +
      [-11, 11].map(x => dot(x, -61, 6, NIGHT) + dot(x, -39, 6, NIGHT)).join('') +
      line('-11,-61 11,-39', PALE, 4) +
      line('11,-61 -11,-39', PALE, 4),
  ],
  /** One alone: of the left foot, or of the right one. */
  slipper: [
    '#ff8fb0',
    (c, o) =>
      moved(
        0,
        0,
        `<g transform="scale(${o.right ? -1 : 1} 1)">${
          shape('-4,-150 30,-134 36,-90 26,-50 26,-14 0,0 -26,-14 -24,-50 -34,-90 -32,-130', dark(c, 0.3)) +
          shape('-4,-144 25,-130 30,-90 20,-50 20,-16 0,-6 -20,-16 -18,-50 -28,-90 -27,-126', light(c, 0.4)) +
          shape('-4,-154 34,-136 40,-88 30,-74 0,-84 -30,-74 -38,-88 -36,-132', c) +
          dot(0, -112, 12, '#ffffff')
        }</g>`,
      ),
  ],
  /** With a strap between the toes. */
  flipFlops: [
    '#3fbf9f',
    c =>
      pair(
        s =>
          sole(c, s * 38) +
          moved(
            s * 38,
            0,
            stroke('-27,-66 -14,-96 0,-116 14,-96 27,-66', dark(c, 0.5), 9) + dot(0, -116, 7, dark(c, 0.6)),
          ),
      ),
  ],
  glassOfWater: [
    '#8fd6f7',
    c =>
      poly('-38,-112 38,-112 30,0 -30,0', '#e4f5fd') +
      poly('-35,-82 35,-82 28,-6 -28,-6', c) +
      oval(0, -82, 35, 7, light(c, 0.5)) +
      hoop(0, -112, 37, 7, '#b9dcec', 4) +
      shine(-24, -72, 52),
  ],
  /** Of steel: it jumps. */
  spring: [
    '#8d99b8',
    c =>
      repeat(6, i => line([[-34, -12 - i * 21] as const, [34, -24 - i * 21] as const], c, 10)) +
      repeat(5, i => line([[34, -24 - i * 21] as const, [-34, -33 - i * 21] as const], dark(c, 0.3), 7)) +
      rect(-42, -10, 84, 10, dark(c, 0.35), 5) +
      rect(-42, -146, 84, 10, dark(c, 0.35), 5),
  ],
  backScratcher: [
    '#d9a866',
    c =>
      slanting(
        rect(-6, -130, 12, 134, c, 6) +
          shape('-9,-124,0 9,-124,0 24,-150 22,-166 -22,-166 -24,-150', c) +
          [-17, -6, 6, 17]
            .map(x => stroke([[x, -160] as const, [x, -178] as const, [x + 9, -184] as const], dark(c, 0.15), 8))
            .join(''),
        28,
      ),
  ],
  gramophone: [
    GOLD,
    c =>
      rect(-66, -52, 132, 46, WOOD, 6) +
      rect(-74, -10, 148, 10, dark(WOOD, 0.3), 4) +
      oval(-6, -56, 56, 11, NIGHT) +
      oval(-6, -57, 17, 4, RED) +
      stroke('52,-52 60,-92 30,-104', dark(c, 0.3), 10) +
      shape('38,-96,0 24,-112,0 -44,-118 -66,-136,0 -24,-214,0 6,-150', c) +
      turned(-60, oval(0, 0, 46, 17, dark(c, 0.4)), -44, -174) +
      straight('66,-28 86,-28 86,-44', STEEL, 6),
  ],
  /** For cheese, and for whatever is to be fine. */
  grater: [
    '#aab4cc',
    c =>
      stroke('-20,-124 -18,-146 18,-146 20,-124', NIGHT, 10) +
      poly('-28,-126 28,-126 42,0 -42,0', c) +
      poly('10,-126 28,-126 42,0 18,0', dark(c, 0.15)) +
      repeat(5, y => repeat(4, x => oval(x * 14 - 21 + (y % 2) * 5, -106 + y * 21, 4, 5, dark(c, 0.5)))),
  ],
  diaper: [
    '#ffffff',
    c =>
      mirrored('0,-92 74,-96,0 72,-62,0 36,-42 20,-4,0.4 0,0', c, 'stroke="#c3d3e6" stroke-width="4"') +
      rect(-70, -92, 140, 13, '#8fd6f7', 4) +
      pair(s => shape(flip('48,-92,0 76,-90,0 74,-68,0 48,-70,0', s), '#ffd04a')) +
      dot(0, -52, 8, '#ffc3d5') +
      dot(-15, -44, 5, '#ffc3d5') +
      dot(15, -44, 5, '#ffc3d5'),
  ],
  /** Two sticks of dough, fried as one. */
  friedDough: [
    '#e5a03c',
    c =>
      slanting(
        pair(
          s =>
            shape(
              flip('2,-166 20,-162 27,-140 20,-116 27,-92 20,-66 26,-42 20,-10 4,0', s),
              s > 0 ? c : dark(c, 0.12),
            ) + line(flip('14,-146 12,-112 16,-80 12,-40', s), light(c, 0.45), 6),
        ) + line('0,-160 0,-6', dark(c, 0.35), 5),
        34,
      ),
  ],
  lotusLeaf: [
    '#45b06a',
    c =>
      stroke('4,-60 10,-28 0,0', dark(c, 0.2), 9) +
      shape('-84,-82 -62,-116 -20,-124 0,-112 24,-126 66,-114 84,-80 52,-50 8,-44 -46,-50', c) +
      repeat(8, i =>
        line(
          [[0, -84] as const, [Math.cos(i * 0.785) * 62, -84 + Math.sin(i * 0.785) * 29] as const],
          light(c, 0.35),
          4,
        ),
      ) +
      dot(0, -84, 7, light(c, 0.5)),
  ],
  /** The robe of a high monk, in patches with seams of gold. */
  kasaya: [
    '#d8344a',
    c =>
      shape('-34,-214,0 30,-224,0 86,-170 98,0,0 -92,0,0 -80,-150', c) +
      [-52, -12, 28, 64].map(x => line([[x * 0.55, -206] as const, [x, -4] as const], GOLD, 5)).join('') +
      [-160, -112, -62].map(y => line([[-82, y + 8] as const, [90, y] as const], GOLD, 5)).join('') +
      shape('-34,-214,0 30,-224,0 -30,-110 -82,-76,0 -80,-150', dark(c, 0.2)) +
      line('30,-222 -30,-110 -82,-76', GOLD, 8) +
      line('-92,-4 98,-4', GOLD, 9) +
      ring(-8, -146, 12, '#7fe0c0', 6),
  ],
  /** Tied at the neck, and long. */
  cape: [
    RED,
    c =>
      shape('-36,-206,0 0,-194 36,-206,0 70,-150 100,0,0 60,-12 30,0 0,-12 -30,0 -60,-12 -100,0,0 -70,-150', c) +
      pair(s => line(flip('22,-180 40,-110 50,-18', s), dark(c, 0.22), 6)) +
      line('0,-170 0,-20', dark(c, 0.22), 6) +
      shape('-42,-214 0,-204 42,-214 46,-190 0,-176 -46,-190', light(c, 0.25)) +
      pair(s => line(flip('2,-186 16,-160 12,-140', s), GOLD, 5)) +
      dot(0, -188, 9, GOLD),
  ],
  /** A cloth around the knot of the hair. */
  headcloth: [
    GREEN,
    c =>
      shape('40,-46 84,-34 96,-4,0 70,-10 56,0,0 34,-26', dark(c, 0.25)) +
      shape('-66,-14 -58,-66 -22,-92 28,-90 60,-60 64,-14 0,-26', c) +
      shape('-68,-32 0,-46 66,-32 66,-8 0,-22 -68,-8', dark(c, 0.18)) +
      dot(6, -96, 20, c) +
      line('-12,-88 24,-84', dark(c, 0.3), 6) +
      dot(0, -33, 8, GOLD),
  ],
  /** To take something out of the water. */
  landingNet: [
    '#3f9be0',
    c =>
      slanting(
        rect(-5, -96, 10, 100, WOOD, 5) +
          shape('-42,-136 42,-136 30,-84 0,-70 -30,-84', '#e4f5fd') +
          [-28, -10, 10, 28].map(x => line([[x, -136] as const, [x * 0.6, -78] as const], '#9fc3d8', 3)).join('') +
          [-118, -100, -86].map(y => line([[-34, y] as const, [34, y] as const], '#9fc3d8', 3)).join('') +
          hoop(0, -138, 44, 17, c, 8),
        22,
      ),
  ],
  cradle: [
    WOOD,
    c =>
      stroke('-92,-18 -50,-2 50,-2 92,-18', dark(c, 0.35), 12) +
      shape('-84,-150 -66,-158,0 -58,-96,0 84,-92,0 66,-14,0 -66,-14,0', c) +
      rect(-56, -108, 136, 26, '#ffffff', 12) +
      rect(-6, -108, 88, 34, '#8fd6f7', 12) +
      [-40, -14, 12, 38].map(x => rect(x, -66, 10, 46, dark(c, 0.2), 5)).join(''),
  ],
  sandPile: [
    '#f0cf8a',
    c =>
      shape('-110,0,0 -64,-44 -20,-94 12,-96 56,-50 110,0,0', c) +
      shape('12,-96 56,-50 110,0,0 20,0,0 34,-44', dark(c, 0.12)) +
      ['-50,-18', '-20,-50', '0,-22', '40,-20', '64,-10', '14,-70']
        .map(at => {
          // Turns a text such as '-50,-18' into the numbers -50 and -18. `split` yields strings,
          // and without `Number` the coordinates would stay text. The cast tells the type checker
          // that there are exactly two values, but checks nothing at run time: an entry without a
          // comma would leave `y` undefined, and a word in place of a number would become NaN in
          // the markup. Keep the entries in the form x,y.
          const [x, y] = at.split(',').map(Number) as [number, number];
          // A grain is a dot of radius 4, painted after both slopes, so that neither covers it.
          // Its shade of 0.3 differs from the plain `c` on the left and from the 0.12 on the
          // right, which keeps grains visible on both sides. The positions are written out by hand
          // and have to lie inside the outline of the pile, for nothing clips a grain that falls
          // outside it.
          return dot(x, y, 4, dark(c, 0.3));
        })
        .join(''),
  ],
  kneePads: [
    '#3b4a7a',
    c =>
      pair(s =>
        moved(
          s * 42,
          0,
          rect(-36, -92, 72, 18, dark(c, 0.35), 6) +
            rect(-36, -26, 72, 18, dark(c, 0.35), 6) +
            shape('-30,-104 0,-110 30,-104 32,-50 26,-4 0,0 -26,-4 -32,-50', c) +
            shape('-20,-82 0,-88 20,-82 20,-40 0,-30 -20,-40', GOLD),
        ),
      ),
  ],
  handbag: [
    RED,
    c =>
      stroke('-34,-84 -30,-136 30,-136 34,-84', dark(c, 0.3), 10) +
      shape('-62,-92,0.3 62,-92,0.3 74,-6,0.3 -74,-6,0.3', c) +
      shape('-62,-92,0.3 62,-92,0.3 58,-54 0,-42 -58,-54', dark(c, 0.16)) +
      rect(-13, -58, 26, 22, GOLD, 6),
  ],
  curlingIron: [
    '#e86aa0',
    c =>
      slanting(
        rect(-14, -72, 28, 74, c, 11) +
          rect(-9, -158, 18, 92, STEEL, 8) +
          rect(5, -150, 9, 88, dark(STEEL, 0.3), 4) +
          dot(0, -50, 6, '#ffffff') +
          rect(-10, -166, 20, 14, NIGHT, 6),
        36,
      ),
  ],
  fork: [
    '#b4acbc',
    c =>
      slanting(
        rect(-6, -94, 12, 98, c, 6) +
          shape('-24,-122,0 24,-122,0 20,-98 6,-84 -6,-84 -20,-98', c) +
          [-21, -7, 7, 21].map(x => rect(x - 4, -164, 8, 50, c, 4)).join(''),
        32,
      ),
  ],
  /** One alone. */
  sock: [
    '#5fb8ff',
    c =>
      shape('-28,-128,0 26,-128,0 24,-62 60,-40 68,-14 44,0 -6,0 -30,-20', c) +
      rect(-32, -134, 62, 24, light(c, 0.5), 7) +
      shape('42,-50 62,-38 68,-14 44,0 34,-2', light(c, 0.5)) +
      shape('-28,-40 -8,-30 -2,0 -24,-8', light(c, 0.5)),
  ],
  /** It hangs over a bed. */
  mosquitoNet: [
    '#d9f0ff',
    c =>
      shape('0,-232,0 34,-214 66,-120 104,0,0 -104,0,0 -66,-120 -34,-214', c, 'opacity=".9"') +
      shape('0,-206,0 30,0,0 -30,0,0', '#ffffff') +
      pair(s =>
        [30, 54, 78]
          .map(x =>
            line(
              flip(
                [
                  [x * 0.3, -206],
                  [x * 0.7, -100],
                  [x, -4],
                ],
                s,
              ),
              '#9fc9e4',
              3,
            ),
          )
          .join(''),
      ) +
      hoop(0, -208, 36, 9, '#7fb0d0', 6) +
      line('0,-212 0,-244', '#7fb0d0', 5),
  ],
  showerCap: [
    '#8fdcf0',
    c =>
      shape('-72,-26 -66,-80 -24,-110 24,-110 66,-80 72,-26', c) +
      repeat(9, i => dot(i * 17 - 68, -18, 12, light(c, 0.4))) +
      rect(-70, -34, 140, 12, dark(c, 0.25), 6) +
      dot(-34, -66, 9, '#ffffff') +
      dot(4, -84, 9, '#ffffff') +
      dot(38, -60, 9, '#ffffff'),
  ],
  strawHat: [
    '#f0cf7c',
    c =>
      oval(0, -22, 106, 22, dark(c, 0.15)) +
      oval(0, -26, 106, 21, c) +
      shape('-54,-28 -44,-80 0,-92 44,-80 54,-28 0,-18', light(c, 0.15)) +
      shape('-54,-42 0,-32 54,-42 54,-26 0,-14 -54,-26', RED) +
      line('-34,-64 0,-58 34,-64', dark(c, 0.2), 4) +
      line('-90,-28 -66,-18', dark(c, 0.3), 4) +
      line('90,-28 66,-18', dark(c, 0.3), 4),
  ],
  /** Of bamboo, against rain and sun. */
  bambooHat: [
    '#d9b066',
    c =>
      shape('0,-92,0.2 104,-20,0.2 60,-4 0,0 -60,-4 -104,-20,0.2', c) +
      [-70, -36, 0, 36, 70].map(x => line([[0, -88] as const, [x, -5] as const], dark(c, 0.2), 4)).join('') +
      line('-52,-52 0,-42 52,-52', dark(c, 0.2), 4) +
      line('-80,-32 0,-20 80,-32', dark(c, 0.2), 4),
  ],
  knittedHat: [
    RED,
    c =>
      dot(0, -112, 20, '#ffffff') +
      shape('-60,-30 -54,-78 -20,-102 20,-102 54,-78 60,-30', c) +
      [-30, -10, 10, 30].map(x => line([[x * 0.7, -94] as const, [x * 1.2, -36] as const], dark(c, 0.18), 5)).join('') +
      rect(-68, -38, 136, 34, light(c, 0.45), 14) +
      repeat(8, i => line([[i * 16 - 56, -32] as const, [i * 16 - 56, -10] as const], c, 4)),
  ],
  /** For rain. */
  rainBoots: [
    '#3fbf7f',
    c =>
      [-40, 34]
        .map(x =>
          moved(
            x,
            0,
            shape('-28,-132,0 26,-132,0 24,-54 56,-38 62,-10,0.2 -28,-10,0.2', c) +
              rect(-32, -138, 62, 16, dark(c, 0.25), 6) +
              rect(-30, -12, 94, 12, dark(c, 0.4), 5) +
              line('-14,-108 -14,-50', light(c, 0.5), 7),
          ),
        )
        .join(''),
  ],
  /** One of the two that guard a gate. */
  stoneLion: [
    '#a9afc0',
    c =>
      rect(-62, -34, 124, 34, dark(c, 0.35), 5) +
      rect(-54, -44, 108, 14, dark(c, 0.2), 4) +
      shape('-40,-44,0 -46,-92 -20,-150 24,-150 46,-92 42,-44,0', c) +
      [-30, 30].map(x => rect(x - 14, -88, 28, 46, light(c, 0.2), 11) + oval(x, -48, 20, 9, light(c, 0.3))).join('') +
      repeat(11, i => {
        // Divides a full turn into 11 equal steps of about 0.571 radians, or nearly 33 degrees. As
        // `i` runs from 0 to 10, the last curl lies at 10/11 of the turn and does not fall on the
        // first one. The 11 here must match the count given to `repeat`: a larger count would lay
        // curls on top of earlier ones, a smaller one would leave a gap in the mane.
        const angle = (i / 11) * Math.PI * 2;
        // Sets a curl of radius 17 on an ellipse around 0,-158 that is 46 wide and 42 high to each
        // side. For `i` 0 it lies at 46,-158; for `i` 1 at about 38.7,-135.3, lower down because y
        // grows downwards. Neighbours there are some 24 apart, less than their width of 34, so the
        // ring closes without gaps. The face is painted next and hides the inner part of the
        // curls; drawn before them, it would lose its edge under the mane.
        return dot(Math.cos(angle) * 46, -158 + Math.sin(angle) * 42, 17, dark(c, 0.25));
      }) +
      oval(0, -156, 44, 39, light(c, 0.25)) +
      pair(s => dot(s * 17, -166, 8, '#ffffff') + dot(s * 16, -165, 4, NIGHT)) +
      pair(s => line(flip('8,-180 18,-184 28,-178', s), dark(c, 0.5), 6)) +
      oval(0, -152, 12, 8, dark(c, 0.5)) +
      shape('-24,-142 0,-136 24,-142 16,-124 0,-120 -16,-124', dark(c, 0.6)) +
      pair(s => poly(flip('10,-139 19,-141 14,-130', s), '#ffffff')),
  ],
  /** Wide ones with a pattern, for holidays. */
  shorts: [
    '#ff8a2b',
    (c, o) =>
      shape('-58,-122,0 58,-122,0 78,-8,0 8,0,0 0,-62,0.2 -8,0,0 -78,-8,0', c) +
      line('0,-112 0,-64', dark(c, 0.25), 4) +
      rect(-60, -130, 120, 20, dark(c, 0.2), 7) +
      line('-8,-112 -14,-90', '#ffffff', 4) +
      line('8,-112 12,-88', '#ffffff', 4) +
      (o.show
        ? [
            [-44, -82],
            [-48, -34],
            [-22, -54],
            [42, -82],
            [50, -34],
            [24, -54],
          ]
            .map(([x, y]) => repeat(5, i => turned(i * 72, dot(0, -6, 5, '#ffffff'), x, y)) + dot(x!, y!, 4, GOLD))
            .join('')
        : ''),
  ],
  /** Trousers that are widest at the feet. */
  flares: [
    '#a8174a',
    c =>
      shape('-42,-206,0 42,-206,0 44,-110 84,0,0 14,0,0 4,-120 0,-146 -4,-120 -14,0,0 -84,0,0 -44,-110', c) +
      rect(-44, -212, 88, 16, dark(c, 0.25), 6) +
      line('0,-194 0,-150', dark(c, 0.25), 4) +
      pair(s => line(flip('24,-180 26,-100 50,-8', s), dark(c, 0.18), 4)),
  ],
  /** Of cloth, without laces. */
  clothShoes: [
    RED,
    c =>
      [
        [-26, -26],
        [16, 0],
      ]
        .map(([x, y]) =>
          moved(
            x!,
            y!,
            shape('-62,-48,0 -54,-54 -22,-34 8,-28 56,-22 66,-6,0.2 -62,-6,0.2', c) +
              shape('-62,-48 -54,-54 -22,-34 8,-28 -6,-20 -40,-26', dark(c, 0.4)) +
              rect(-64, -9, 132, 10, '#ffffff', 5) +
              repeat(5, i => turned(i * 72, dot(0, -5, 4, GOLD), 36, -17)),
          ),
        )
        .join(''),
  ],
  /** With laces, and well polished. */
  leatherShoes: [
    '#3a3347',
    c =>
      [
        [-26, -28],
        [16, 0],
      ]
        .map(([x, y]) =>
          moved(
            x!,
            y!,
            shape('-60,-64,0 -14,-62,0 8,-38 56,-30 68,-10,0.2 -62,-10,0.2', c) +
              rect(-64, -12, 134, 9, dark(c, 0.6), 3) +
              rect(-64, -12, 34, 14, dark(c, 0.6), 3) +
              line('-10,-52 6,-58', '#ffffff', 4) +
              line('0,-43 16,-48', '#ffffff', 4) +
              line('38,-26 54,-22', light(c, 0.5), 5),
          ),
        )
        .join(''),
  ],
  /** To carry cups and plates. */
  tray: [
    '#b06a3c',
    c =>
      oval(0, -22, 104, 22, dark(c, 0.3)) +
      oval(0, -30, 104, 24, c) +
      oval(0, -29, 88, 17, light(c, 0.25)) +
      pair(s => oval(s * 95, -31, 5, 7, dark(c, 0.5))),
  ],
  charcoal: [
    '#3a3540',
    c =>
      [
        [-34, 0, -12],
        [32, 0, 9],
        [-2, -34, 4],
      ]
        .map(([x, y, angle]) =>
          moved(
            x!,
            y!,
            turned(
              angle!,
              poly('-40,-34 -28,-48 34,-46 42,-12 30,0 -36,0', c) +
                poly('-40,-34 -28,-48 34,-46 22,-32', light(c, 0.25)) +
                line('-22,-22 -6,-14 10,-20', light(c, 0.3), 3),
            ),
          ),
        )
        .join(''),
  ],
  /** With five fingers each. */
  gloves: [
    RED,
    c =>
      pair(s =>
        moved(
          s * 50,
          0,
          [-21, -7, 7, 21].map((x, i) => rect(x - 7, [-98, -110, -108, -96][i]!, 13, 60, c, 6)).join('') +
            shape(flip('-26,-62 26,-62 26,-20 -26,-20', s), c) +
            shape(flip('-24,-50 -44,-74 -36,-84 -14,-58 -14,-34', s), dark(c, 0.12)) +
            rect(-28, -26, 56, 26, light(c, 0.5), 8),
        ),
      ),
  ],
} satisfies Rows;
