// Sport, toys, music and care.
import {
  dark,
  dot,
  drop,
  flip,
  type Hex,
  heart,
  light,
  line,
  mirrored,
  oval,
  pair,
  path,
  rect,
  repeat,
  scatter,
  shape,
  star,
} from '../draw.ts';
import { block, GOLD, NIGHT, PALE, poly, RED, ring, STEEL, slanting, straight, stroke, turned } from './forms.ts';
import type { Rows } from './row.ts';

/** Towards the viewer (1) or away from him (-1). */
const halfHoop = (c: Hex, side: 1 | -1) =>
  [
    [c, ''],
    ['#ffd95c', 'stroke-dasharray="22 24"'],
  ]
    .map(([tone, dashes]) =>
      path(`M-76 -44A76 40 0 0 ${side > 0 ? 0 : 1} 76 -44`, 'none', `stroke="${tone}" stroke-width="13" ${dashes}`),
    )
    .join('');

export const PASTIMES = {
  rubberDuck: [
    '#ffcf3a',
    c =>
      shape('-104,-78,0.3 -70,-56 -30,-62 20,-64 72,-52 84,-26 60,-4 0,0 -60,-6 -90,-36', c) +
      shape('-52,-44 -10,-50 22,-34 -4,-18 -40,-22', dark(c, 0.12)) +
      shape('70,-104,0.2 112,-90 70,-76,0.2', '#ff7a3c') +
      dot(40, -92, 38, c) +
      dot(52, -100, 6, NIGHT),
  ],
  /** Without air it hangs over its own knot. */
  limpBalloon: [
    '#f8312f',
    c =>
      line('-16,-46 -30,-30 -12,-18 -26,0', '#3f5fff', 5) +
      shape('-24,-52 -26,-92 -6,-126 30,-130 58,-102 62,-58 46,-22 28,-30 24,-62 12,-84 -4,-78 -8,-52', c) +
      line('2,-112 24,-104 38,-76', dark(c, 0.2), 4) +
      line('18,-120 44,-100 48,-64', light(c, 0.35), 4) +
      shape('-28,-44,0.2 -16,-58 -4,-44,0.2', dark(c, 0.2)),
  ],
  /** For a boat. */
  paddle: [
    '#c98a4e',
    c =>
      rect(-8, -262, 16, 190, c, 8) +
      rect(-26, -276, 52, 18, dark(c, 0.2), 9) +
      shape('-14,-100 14,-100 34,-66 36,-18 18,-2 -18,-2 -36,-18 -34,-66', c) +
      line('0,-84 0,-18', dark(c, 0.2), 5),
  ],
  /** A coin of a board game; `show` names what is stamped on it. */
  token: [
    GOLD,
    (c, o, put) =>
      dot(0, -50, 50, dark(c, 0.25)) +
      dot(0, -53, 47, c) +
      dot(0, -53, 36, light(c, 0.45)) +
      (o.show ? put(o.show, -27, -80, 54) : star(0, -53, 24, c)),
  ],
  selfieStick: [
    NIGHT,
    (c, _, put) =>
      slanting(rect(-7, -40, 14, 44, c, 7) + rect(-3.5, -112, 7, 76, STEEL, 3) + put('phone', -34, -186, 78), 24),
  ],
  dumbbell: [
    '#3f78e0',
    c =>
      turned(
        -24,
        rect(-30, -8, 60, 14, STEEL, 4) +
          pair(s => rect(s * 40 - 13, -34, 26, 66, c, 8) + rect(s * 60 - 9, -24, 18, 46, dark(c, 0.2), 6)),
        0,
        -48,
      ),
  ],
  barbell: [
    RED,
    c =>
      rect(-92, -54, 184, 10, STEEL, 5) +
      pair(s => rect(s * 56 - 10, -98, 20, 98, c, 8) + rect(s * 74 - 8, -80, 16, 62, dark(c, 0.25), 6)),
  ],
  /** Not wound up yet. */
  wool: [
    '#2f9be8',
    c =>
      ['-52,-12 -30,-62 14,-22 44,-70 4,-84 -40,-34 22,-12 54,-40', '-46,-40 -8,-66 34,-92 20,-40 -20,-14 40,-6 70,-16']
        .map((loop, i) => line(loop, i ? light(c, 0.25) : c, 11))
        .join(''),
  ],
  umbrella: [
    '#f7c52e',
    c =>
      stroke('0,-128 0,-18 6,-5 17,-5 23,-17', '#8a5a3c', 7) +
      shape('-76,-66 -56,-108 0,-130 56,-108 76,-66 51,-74 26,-64 0,-74 -26,-64 -51,-74', c),
  ],
  /** All that is left of an umbrella. */
  umbrellaHandle: ['#8a5a3c', c => stroke('0,-128 0,-22 8,-5 24,-5 32,-24', c, 10) + rect(-3, -146, 6, 24, STEEL, 3)],
  /** In two halves, so that somebody can be in it. */
  hulaHoop: ['#ff6f9c', c => halfHoop(c, 1), c => halfHoop(c, -1)],
  skippingRope: [
    '#ff8a3c',
    c =>
      [0, 7, 14].map(up => oval(0, -62 - up, 42 - up * 0.4, 22, 'none', `stroke="${c}" stroke-width="6"`)).join('') +
      stroke('-36,-56 -50,-40 -46,-26', c, 6) +
      stroke('36,-56 50,-40 46,-26', c, 6) +
      pair(s => turned(s * -14, rect(-8, -6, 16, 44, '#3f78e0', 7) + rect(-8, 24, 16, 8, '#ffd23f', 2), s * 44, -34)),
  ],
  shuttlecock: [
    RED,
    c =>
      [-24, 0, 24]
        .map((a, i) =>
          turned(
            a,
            shape('0,0,0 16,-44 0,-94,0 -16,-44', ['#3fbf7f', '#ffc83d', '#5fb8ff'][i]!) +
              line('0,-8 0,-78', '#fff', 3),
            0,
            -20,
          ),
        )
        .join('') +
      oval(0, -14, 30, 11, c) +
      oval(0, -7, 20, 7, GOLD),
  ],
  yogaMat: [
    '#8b62bf',
    c =>
      poly('-84,0 40,0 66,-46 -44,-46', light(c, 0.25)) +
      block(52, 66, c, 56, 0, 26) +
      dot(56, -34, 33, c) +
      ring(56, -34, 21, light(c, 0.5), 6) +
      dot(56, -34, 8, light(c, 0.5)),
  ],
  blocks: [
    '#ffc83d',
    c =>
      rect(-58, -52, 52, 52, RED, 7) +
      rect(2, -52, 52, 52, '#5fb8ff', 7) +
      rect(-28, -104, 52, 52, c, 7) +
      star(-32, -26, 16, '#fff') +
      heart(28, -27, 15, '#fff') +
      dot(-2, -78, 14, '#fff'),
  ],
  /** A man of the old game of chess: 士. */
  chessman: [
    '#d8343f',
    c =>
      dot(0, -50, 50, '#c98f4a') +
      dot(0, -50, 44, '#f3d9a4') +
      line('-24,-58 24,-58', c, 7) +
      line('0,-78 0,-30', c, 7) +
      line('-16,-30 16,-30', c, 7),
  ],
  /** It screams when one presses it. */
  rubberChicken: [
    '#ffd43b',
    c =>
      straight('-14,-34 -18,-6', '#ff9a3c', 8) +
      straight('14,-34 18,-6', '#ff9a3c', 8) +
      shape('-10,-112 10,-112 14,-88 32,-58 24,-28 -24,-28 -32,-58 -14,-88', c) +
      shape('-26,-74 -44,-44 -30,-36', dark(c, 0.14)) +
      shape('26,-74 44,-44 30,-36', dark(c, 0.14)) +
      shape('-14,-138 -8,-156 0,-144 8,-156 14,-138', '#f2455f') +
      dot(0, -124, 20, c) +
      dot(-8, -130, 5, '#ffffff') +
      dot(8, -130, 5, '#ffffff') +
      dot(-8, -130, 2.4, '#402a32') +
      dot(8, -130, 2.4, '#402a32') +
      shape('-12,-122 0,-128 12,-122 9,-100 0,-95 -9,-100', '#ff9a3c') +
      shape('-7,-118 7,-118 5,-103 -5,-103', '#8f2436'),
  ],
  ragDoll: [
    '#ff86b0',
    c =>
      pair(
        s =>
          shape(flip('20,-58 50,-44,0.5 44,-32,0.5 16,-42', s), '#ffdcc2') +
          shape(flip('6,-16,0 24,-16,0 22,0,0.4 6,0,0.4', s), '#ffdcc2') +
          dot(s * 36, -82, 13, '#e0703a'),
      ) +
      mirrored('0,-64 20,-60,0 40,-10,0.2 0,-8', c) +
      dot(0, -88, 32, '#ffdcc2') +
      mirrored('0,-126 30,-112 34,-84,0.2 14,-102 0,-104', '#e0703a') +
      pair(s => dot(s * 12, -86, 5, NIGHT) + dot(s * 20, -76, 5, '#ff9a9a')) +
      line('-7,-74 0,-70 7,-74', '#8c1636', 3.5),
  ],
  bandage: [
    '#f6dcb4',
    c => {
      const [edge, cloth, thread] = [dark(c, 0.3), '#fffaf0', dark(c, 0.1)];
      return (
        poly('-4,-14 82,-14 88,14 0,14', edge) +
        poly('0,-10 78,-10 83,10 2,10', cloth) +
        line('8,0 76,0', thread, 3) +
        repeat(5, i => line(`${16 + i * 14},-8 ${18 + i * 14},8`, thread, 3)) +
        rect(-32, -92, 92, 84, edge, 14) +
        rect(-32, -88, 88, 76, cloth, 12) +
        rect(4, -88, 38, 76, RED) +
        line('23,-62 23,-38', '#ffffff', 8) +
        line('11,-50 35,-50', '#ffffff', 8) +
        oval(-32, -50, 25, 42, edge) +
        oval(-32, -50, 21, 38, cloth) +
        oval(-32, -50, 13, 26, 'none', `stroke="${edge}" stroke-width="4"`) +
        oval(-32, -50, 5, 12, edge)
      );
    },
  ],
  soil: [
    '#8f5a38',
    (c, o) => {
      const d = o.sand ? '#f3cf8a' : c;
      return (
        shape('-84,0,0.3 -56,-30 -22,-58 14,-62 48,-36 84,0,0.3', d) +
        scatter('-30,-26 4,-40 30,-18 -6,-14', ([x, y]) => oval(x, y, 8, 5, dark(d, 0.2)))
      );
    },
  ],
  seeds: [
    '#7a4a2e',
    c =>
      scatter('-34,-12,20 -10,-22,-30 16,-12,60 38,-20,0 -22,-40,80 8,-44,10 30,-46,-50', ([x, y, a]) =>
        turned(a, drop(0, 0, 11, c) + line('0,-10 0,4', light(c, 0.5), 3), x, y),
      ),
  ],
  vase: [
    '#3f9be0',
    (c, o, put) =>
      (o.empty ? '' : put(o.show ?? 'tulip', -34, -158, 76)) +
      mirrored('0,-92 20,-94,0.2 14,-74 40,-42 24,-4,0.3 0,0,0', c) +
      mirrored('0,-48 38,-50 40,-38 37,-28 0,-26', '#ffffff'),
  ],
  gong: [
    GOLD,
    c =>
      pair(s => rect(s * 62 - 6, -130, 12, 130, '#d8323f', 4)) +
      rect(-76, -138, 152, 14, '#d8323f', 5) +
      dot(0, -66, 46, dark(c, 0.2)) +
      dot(0, -68, 42, c) +
      dot(0, -68, 16, light(c, 0.4)) +
      pair(s => line(flip('24,-126 24,-104', s), '#fff0d0', 4)),
  ],
  suona: [
    '#a8432f',
    c =>
      slanting(
        rect(-4, 0, 8, 14, GOLD, 2) +
          poly('-8,0 8,0 13,-82 -13,-82', c) +
          [-18, -34, -50, -66].map(y => dot(0, y, 4, '#ffe39a')).join('') +
          mirrored('0,-132 40,-134,0 20,-100 13,-78,0 0,-78', GOLD) +
          oval(0, -133, 40, 9, dark(GOLD, 0.3)),
        38,
      ),
  ],
  pipa: [
    '#d8934f',
    c =>
      slanting(
        rect(-7, -136, 14, 70, dark(c, 0.4), 3) +
          pair(s => rect(s * 14 - 6, -130, 12, 6, GOLD, 3) + rect(s * 14 - 6, -116, 12, 6, GOLD, 3)) +
          mirrored('0,-92 14,-78 40,-28 26,2 0,8', c) +
          rect(-16, -10, 32, 7, dark(c, 0.4), 3) +
          [-4, 4].map(x => rect(x - 1, -130, 2, 124, '#fff0d0')).join(''),
        28,
      ),
  ],
  massager: [
    '#3fb7a0',
    (c, o) =>
      turned(10, rect(-8, -82, 28, 84, NIGHT, 10)) +
      rect(-26, -104, 74, 40, c, 16) +
      rect(-42, -94, 20, 20, STEEL, 4) +
      dot(-54, -84, 17, NIGHT) +
      dot(34, -84, 8, '#6df29b') +
      (o.on === false
        ? ''
        : [-1, 1]
            .map(s =>
              line(
                [
                  [-80, -84 + s * 26],
                  [-88, -84 + s * 10],
                ],
                '#ffb02e',
                6,
              ),
            )
            .join('')),
  ],
  floss: [
    '#5fc4f5',
    c =>
      slanting(
        rect(-8, -60, 16, 66, c, 8) +
          stroke('0,-58 -28,-76 -28,-116', c, 15) +
          stroke('0,-58 28,-76 28,-116', c, 15) +
          line('-28,-110 28,-110', '#b9aed6', 5),
        24,
      ),
  ],
  gum: [
    '#3fbf7f',
    c =>
      turned(
        -14,
        [-22, 0, 22]
          .map(
            (x, i) =>
              rect(x - 10, -98 - (i === 1 ? 10 : 0), 20, 54, '#ffd0e0', 3) +
              rect(x - 10, -76 - (i === 1 ? 10 : 0), 20, 40, PALE, 3),
          )
          .join('') +
          rect(-38, -62, 76, 60, c, 6) +
          rect(-38, -44, 76, 22, '#fff'),
      ),
  ],
  duckBill: [
    '#ffa62b',
    c => shape('-56,-8 -40,-40 0,-56 40,-40 56,-8 40,0 0,-10 -40,0', c) + pair(s => dot(s * 12, -34, 4, dark(c, 0.4))),
  ],
  henBeak: [
    '#ffb52e',
    c =>
      pair(s => oval(s * 12, -14, 12, 20, '#e8413c')) +
      shape('-42,-48,0.2 0,-76 42,-48,0.2 0,-18,0.4', c) +
      line('-38,-47 0,-38 38,-47', dark(c, 0.3), 5),
  ],
  plasterPad: [
    '#ff8a5c',
    c =>
      turned(-10, rect(-44, -96, 88, 92, c, 14) + rect(-34, -86, 68, 72, light(c, 0.3), 10)) +
      [-20, 0, 20]
        .map(x =>
          line(
            [
              [x, -28],
              [x + 7, -42],
              [x - 5, -56],
              [x + 3, -70],
            ],
            '#fff',
            6,
          ),
        )
        .join(''),
  ],
  surfboard: [
    '#ffc83d',
    c =>
      turned(
        16,
        mirrored('0,-150,0.6 26,-110 30,-50 14,0,0.4 0,2', c) +
          rect(-4, -142, 8, 138, '#f2455f') +
          mirrored('0,-92 29,-84 31,-66 0,-60', '#5fb8ff'),
      ),
  ],
  heartMonitor: [
    NIGHT,
    (c, o) =>
      block(130, 96, PALE, 0, 0, 10) +
      rect(-56, -88, 112, 66, c, 5) +
      straight(
        o.dead ? '-52,-54 52,-54' : '-52,-54 -24,-54 -14,-76 0,-34 12,-54 52,-54',
        o.dead ? '#ff5a5a' : '#6df29b',
        5,
      ) +
      [-40, -20, 0].map(x => dot(x, -11, 5, STEEL)).join('') +
      heart(44, -12, 8, RED),
  ],
  boxingGlove: [
    '#3f78e0',
    c =>
      block(62, 34, dark(c, 0.3), 4, 0, 8) +
      rect(-27, -26, 62, 9, light(c, 0.55), 3) +
      shape('-28,-32,0.3 -44,-66 -30,-106 6,-118 42,-104 50,-70 36,-32,0.3', c) +
      shape('-30,-44 -54,-58 -52,-82 -30,-84 -14,-66 -10,-46', dark(c, 0.12)) +
      shape('-30,-48 -49,-60 -47,-79 -31,-80 -18,-64 -14,-50', light(c, 0.1)) +
      line('0,-106 26,-100 38,-82', light(c, 0.5), 8),
  ],
  /** To train one's blows on; `bare` it has no arms. */
  trainingPost: [
    '#c98a4b',
    (c, o) =>
      (o.bare ? '' : rect(-92, -226, 184, 20, dark(c, 0.12), 10) + rect(-78, -172, 156, 20, dark(c, 0.12), 10)) +
      block(140, 18, dark(c, 0.35), 0, 0, 8) +
      block(66, 270, c, 0, -14, 22) +
      rect(-23, -270, 12, 240, light(c, 0.25), 6) +
      [-250, -140, -50].map(y => rect(-33, y, 66, 12, dark(c, 0.3))).join('') +
      (o.bare ? '' : rect(-9, -122, 18, 76, dark(c, 0.12), 9)),
  ],
  punchingBag: [
    '#f2455f',
    c =>
      pair(s =>
        stroke(
          [
            [0, -330],
            [s * 26, -268],
          ],
          STEEL,
          6,
        ),
      ) +
      rect(-44, -270, 88, 236, c, 26) +
      rect(-44, -246, 88, 18, dark(c, 0.28)) +
      rect(-44, -78, 88, 18, dark(c, 0.28)) +
      rect(-32, -214, 12, 120, '#ffffff', 6, 'opacity=".35"'),
  ],
  whistle: [
    '#fcb62e',
    c =>
      dot(-18, -40, 38, dark(c, 0.18)) +
      shape('-20,-78,0.2 66,-78,0.2 66,-46,0.2 16,-46 -20,-30', dark(c, 0.18)) +
      dot(-18, -44, 36, c) +
      shape('-20,-80,0.2 66,-80,0.2 66,-52,0.2 14,-50 -20,-34', c) +
      rect(4, -82, 22, 14, NIGHT, 3) +
      dot(-18, -44, 14, dark(c, 0.35)) +
      stroke('-46,-66 -70,-92 -58,-118', RED, 7),
  ],
} satisfies Rows;
