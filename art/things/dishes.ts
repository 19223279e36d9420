// Food on a plate or in a bowl.
import {
  dark,
  dot,
  flip,
  type Hex,
  light,
  line,
  mirrored,
  oval,
  pair,
  rect,
  repeat,
  type Svg,
  scatter,
  shape,
} from '../draw.ts';
import { GREEN, lineUp, moved, NIGHT, PAPER, puffs, RED, STEEL } from './forms.ts';
import type { Row, Rows } from './row.ts';

/**
 * Makes a row of a finished picture. The function ignores the colour and options it is called
 * with, so such a dish looks the same for everybody, and its text is built when this module loads,
 * not when the dish is first drawn.
 */
const served = (food: Svg): Row => ['#f7f5fb', () => food];
/**
 * Names `DUMPLING` before its declaration, which works because the body runs only on a call. The
 * first call comes while `DISHES` is being built, by which time the constant is set. Moving
 * `DISHES` above it would throw a ReferenceError.
 */
const dumpling = (x: number, y: number) => moved(x, y, DUMPLING);
/**
 * Built once and then reused at each place by `dumpling`. The call may stand above `pleated`
 * because function declarations are hoisted; as a `const` arrow function `pleated` would have to
 * come first.
 */
const DUMPLING = pleated('#ffe3ad');
/**
 * Draws one dumpling around 0,0 in the colour `c`, so that the caller can move the result without
 * any offset of its own getting in the way.
 */
function pleated(c: Hex) {
  // Shared by the rim and the body, so that a change of form keeps the two in step. It spans x
  // from -27 to 27, and its left and right points match.
  const outline = '-27,0,0.3 -18,-19 0,-27 18,-19 27,0,0.3 0,6';
  // The darker copy lies 3 lower and goes first, so just a thin edge of it shows beneath the body.
  // The folds come last. In their list the third number is the x of the lower end: '-10,-17,-7'
  // becomes a line from -10,-17 to -7,-11, leaning inwards, while the middle fold runs straight
  // down from 0,-21 to 0,-11.
  return (
    moved(0, 3, shape(outline, dark(c, 0.3))) +
    shape(outline, c) +
    scatter('-10,-17,-7 0,-21,0 10,-17,7', ([x, y, foot]) =>
      line(
        [
          [x, y],
          [foot, -11],
        ],
        dark(c, 0.3),
        3,
      ),
    )
  );
}
/**
 * Two ovals of equal size, 6 apart in height, give the plate its thickness, and a smaller one
 * makes the hollow. The food is added last and unchanged: it must already use the plate's
 * coordinates, with the surface around y -20, and nothing clips it at the rim.
 */
const plate = (food: Svg, c: Hex = '#f7f5fb') =>
  oval(0, -14, 74, 20, dark(c, 0.32)) + oval(0, -20, 74, 20, c) + oval(0, -21, 52, 12, dark(c, 0.08)) + food;
/**
 * The food goes between the dark opening and the front wall, so the wall hides whatever hangs
 * below its edge. That edge is at y -58 on the sides and dips to -42 in the middle. Fillings made
 * as an oval 55 by 13 at y -59 leave some of the 62 by 17 opening visible as a border. Colour
 * comes first here and food second, the reverse of `plate`.
 */
const bowl = (c: Hex, food: Svg = '') =>
  oval(0, -58, 62, 17, dark(c, 0.35)) +
  food +
  mirrored('0,-42 44,-46 62,-58,0 44,-10 26,-6,0.2 24,0,0 0,0,0', c) +
  mirrored('0,-24 46,-32 52,-28 40,-16 0,-12', light(c, 0.25));

/**
 * Rows made with `served` are fixed pictures; the others are drawn on demand and use `c`. Among
 * those, `bowl` and `mince` read `full`, and `plate` lines up whatever `inside` names with the
 * help of `put`. The keys `bowl` and `plate` do not shadow the helpers of the same name, since
 * object keys are not variables. The table must stay below the helpers, because the `served` rows
 * call them while it is being built.
 */
export const DISHES = {
  greens: served(
    plate(
      puffs('-34,-34,18 -8,-42,22 22,-38,20 40,-28,13', '#4fb86a') +
        puffs('-20,-40,9 12,-48,10 34,-36,7', '#8fe08a') +
        puffs('-4,-34,6 26,-28,5', RED),
    ),
  ),
  braisedMeat: served(
    plate(
      scatter(
        '-34,-26 0,-24 34,-26 -18,-46 18,-46',
        ([x, y]) =>
          rect(x - 17, y - 16, 34, 24, '#a8432f', 6) +
          rect(x - 17, y - 8, 34, 7, '#f6c9a0') +
          rect(x - 17, y - 16, 34, 7, '#c95a3a', 3),
      ) + puffs('-6,-58,5 12,-62,4 26,-56,4', '#5fc46a'),
    ),
  ),
  steamedFish: served(
    plate(
      shape('-62,-46,0.2 -50,-30 -62,-14,0.2 -36,-22 0,-10 44,-16 60,-30 40,-44 0,-50 -36,-36', '#ff9a5c') +
        dot(44, -32, 5, NIGHT) +
        [-16, 4, 22]
          .map(x =>
            line(
              [
                [x, -44],
                [x - 6, -30],
                [x, -18],
              ],
              '#d8623f',
              4,
            ),
          )
          .join('') +
        puffs('-4,-54,6 14,-54,5 -22,-46,5', '#5fc46a'),
    ),
  ),
  roastChicken: served(
    plate(
      mirrored('0,-92 40,-82 56,-52 46,-24 0,-20', '#d8793a') +
        pair(
          s => shape(flip('34,-54 58,-66 66,-84,0.5 74,-72 62,-48 48,-34', s), '#b95a28') + dot(s * 72, -84, 8, PAPER),
        ) +
        oval(-14, -74, 16, 8, '#f0a05c'),
    ),
  ),
  dumplings: served(plate(scatter('-26,-44 26,-44 -48,-24 48,-24 0,-20', ([x, y]) => dumpling(x, y)))),
  noodles: served(
    bowl(
      RED,
      repeat(4, i =>
        line(
          [
            [-46 + i * 8, -58],
            [-20 + i * 6, -74],
            [10 + i * 5, -58],
            [42 - i * 3, -72],
            [50, -58],
          ],
          i % 2 ? '#ffd98a' : '#ffe9b0',
          8,
        ),
      ) +
        oval(14, -72, 17, 11, '#fff') +
        dot(14, -73, 7, '#ffb02e') +
        puffs('-22,-74,5 -8,-80,4 38,-76,4', '#4fb86a'),
    ),
  ),
  soup: served(
    bowl(
      '#5fb8ff',
      oval(0, -59, 55, 13, '#ffb95c') + puffs('-24,-60,7 8,-63,6 28,-58,7', '#4fb86a') + puffs('-6,-57,6', RED),
    ),
  ),
  sweetDumplings: served(
    bowl(
      '#ff86b0',
      oval(0, -59, 55, 13, '#fff0d0') +
        scatter(
          '-26,-62 2,-66 28,-62 -10,-56 16,-55',
          ([x, y]) => dot(x, y, 13, '#ffffff') + dot(x - 4, y - 4, 3.5, '#fff0d0'),
        ),
    ),
  ),
  porridge: served(bowl(GREEN, oval(0, -59, 55, 13, '#fff6e3') + puffs('-20,-60,5 6,-63,5 26,-58,5', '#e58a4f'))),
  rice: served(
    bowl(
      '#3f78e0',
      puffs('-26,-64,22 0,-74,28 26,-64,22', '#ffffff') + puffs('-18,-76,3 6,-84,3 20,-70,3 -4,-66,3', '#dfe4f2'),
    ),
  ),
  bowl: ['#ff8a5c', (c, o) => bowl(c, o.full ? oval(0, -59, 55, 13, '#fff0d0') : '')],
  /** The bones that a cat leaves of a fish. */
  fishBone: [
    '#fffdf4',
    c =>
      line('-30,-24 70,-24', c, 9) +
      scatter('0,-24 20,-24 40,-24', ([x, y]) => line(`${x},${y - 24} ${x - 8},${y} ${x},${y + 24}`, c, 7)) +
      shape('62,-24 88,-48 88,0', c) +
      shape('-24,-54 -74,-24 -24,6', '#e58a4e') +
      dot(-44, -31, 6, '#402a32'),
  ],
  plate: ['#f7f5fb', (c, o, put) => plate(lineUp(put, o.inside, 0, -18, 64, 56), c)],
  /** Dishes that have not been washed for days. */
  dishPile: [
    '#f7f5fb',
    c =>
      repeat(7, i => {
        // Goes from the bottom plate upwards: each is 19 higher and 3 narrower in radius than the
        // one before. The first is at 0,-14 with a radius of 74, the seventh at -10,-128 with 56.
        // The list of offsets needs as many entries as `repeat` has rounds; the `!` quiets the
        // type checker but would not stop an undefined x.
        const [x, y, w] = [[0, 9, -8, 12, -6, 6, -10][i]!, -14 - i * 19, 74 - i * 3];
        // The three colours take turns, so plates 0, 3 and 6, the bottom and the top one among
        // them, follow the row's colour, while the four between keep their fixed blue or yellow.
        const rim = [c, '#bfe3f7', '#ffd9a0'][i % 3]!;
        // The underside, the rim 5 higher and the hollow 6 higher are painted in this order. The
        // next plate then covers most of the hollow, which therefore shows in full only on the
        // last one, about 35 to each side. This is why the pile has to be drawn from the bottom
        // up.
        return (
          oval(x, y, w, 17, dark(rim, 0.22)) + oval(x, y - 5, w, 15, rim) + oval(x, y - 6, w * 0.62, 8, dark(rim, 0.12))
        );
      }) +
      dot(-30, -142, 9, '#b5714a') +
      dot(14, -136, 6, '#8fae3f') +
      line('34,-136 70,-158 92,-150', STEEL, 8),
  ],
  /** Minced meat; `full` with chopped onion in it. */
  mince: [
    '#e8786f',
    (c, o) =>
      plate(
        shape('-50,-24 -40,-50 -12,-66 16,-64 42,-46 52,-24 0,-14', c) +
          scatter('-30,-34 -14,-48 4,-56 22,-46 34,-32 -6,-30 14,-28', ([x, y]) =>
            line(
              [
                [x - 8, y + 2],
                [x, y - 3],
                [x + 8, y + 2],
              ],
              light(c, 0.4),
              6,
            ),
          ) +
          (o.full
            ? scatter('-34,-44 -20,-28 -2,-44 10,-62 24,-34 40,-38 4,-22', ([x, y]) => oval(x, y, 6, 4, '#4fb84f'))
            : ''),
      ),
  ],
} satisfies Rows;
