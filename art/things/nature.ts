// Plants, stones and sky.
import { dark, dot, flip, INK, light, line, oval, pair, rect, repeat, scatter, shape } from '../draw.ts';
import { block, poly, puffs, straight, stroke, turned } from './forms.ts';
import type { Rows } from './row.ts';

export const NATURE = {
  /** From above, as it runs across the screen and a little beyond. */
  river: [
    '#5fbfe6',
    c =>
      shape(
        '-700,-294 -420,-302 -140,-286 150,-302 430,-288 700,-300 700,-4,0 430,8 150,-6 -140,10 -420,-4 -700,6,0',
        '#d9c795',
      ) +
      shape(
        '-700,-282 -420,-290 -140,-274 150,-290 430,-276 700,-288 700,-16,0 430,-4 150,-18 -140,-2 -420,-16 -700,-6,0',
        c,
      ) +
      scatter(
        '-560,-230 -250,-200 40,-240 330,-210 560,-240 -420,-120 -90,-130 210,-110 480,-130 -280,-50 60,-50 380,-45',
        ([x, y]) => line(`${x - 34},${y} ${x - 12},${y - 7} ${x + 12},${y + 3} ${x + 34},${y - 4}`, light(c, 0.5), 5),
      ),
  ],
  pumpkin: [
    '#ff9434',
    c =>
      shape('-12,-196,0.3 -20,-236 -2,-252 14,-242 12,-196,0.3', '#6f9a45') +
      pair(s => oval(s * 92, -98, 58, 86, dark(c, 0.16))) +
      pair(s => oval(s * 50, -102, 62, 98, dark(c, 0.06))) +
      oval(0, -102, 58, 102, c) +
      oval(-20, -160, 16, 24, light(c, 0.35)),
  ],
  /** A cloak with a high collar, for whoever has a head and nothing below it. */
  cloak: [
    '#6d3f8c',
    c =>
      shape(
        '-92,-196,0 -58,-214,0.3 0,-196 58,-214,0.3 92,-196,0 118,-96 138,0,0.2 70,-12 0,0 -70,-12 -138,0,0.2 -118,-96',
        c,
      ) +
      shape('0,-196,0 34,-202,0 44,-6 0,0,0 -44,-6 -34,-202,0', dark(c, 0.3)) +
      pair(
        s =>
          shape(flip('14,-188,0 92,-196,0 112,-236,0 52,-222,0.2', s), '#e23f5a') +
          line(flip('78,-170 92,-90 100,-16', s), dark(c, 0.2), 5),
      ) +
      dot(0, -186, 12, '#fcb62e'),
  ],
  turtleShell: [
    '#8f6a3a',
    c =>
      oval(0, -66, 96, 66, dark(c, 0.25)) +
      oval(0, -70, 84, 56, c) +
      shape('0,-104,0 32,-86,0 32,-54,0 0,-36,0 -32,-54,0 -32,-86,0', light(c, 0.2)) +
      pair(s => line(flip('32,-86 58,-110', s), dark(c, 0.3), 5) + line(flip('32,-54 60,-30', s), dark(c, 0.3), 5)) +
      line('0,-104 0,-124', dark(c, 0.3), 5) +
      line('0,-36 0,-16', dark(c, 0.3), 5),
  ],
  /** As long as an arm. */
  springOnion: [
    '#4faf4a',
    c =>
      scatter('-16,-30 0,0 16,30', ([x, turn]) =>
        turned(
          turn / 3,
          shape(
            [
              [-9, -96, 0.3],
              [9, -96, 0.3],
              [7 + x * 0.4, -200],
              [x * 0.9, -258 + Math.abs(x), 0],
            ],
            x ? dark(c, 0.12) : c,
          ),
          0,
          -96,
        ),
      ) +
      rect(-13, -116, 26, 100, '#f4f7e6', 11) +
      rect(-13, -116, 26, 30, light(c, 0.55), 9) +
      line('-8,-14 -12,0', '#d9d3b4', 3) +
      line('0,-14 0,2', '#d9d3b4', 3) +
      line('8,-14 12,0', '#d9d3b4', 3),
  ],
  /** A wax gourd. */
  winterMelon: [
    '#6fa876',
    c =>
      shape('-8,-262,0.3 -16,-292 4,-300 10,-262,0.3', '#8a7a45') +
      rect(-64, -268, 128, 268, c, 62) +
      rect(-44, -256, 26, 222, light(c, 0.22), 13) +
      scatter('22,-226,8 36,-160,10 10,-100,7 34,-60,9 2,-190,6', ([x, y, r]) => dot(x, y, r, light(c, 0.55))),
  ],
  /** The plain faces of things that nobody has made up. */
  plainFace: [INK, c => pair(s => dot(s * 26, -30, 7, c)) + line('-9,-8 0,-4 9,-8', c, 5)],
  gladFace: [
    INK,
    c => pair(s => line(flip('16,-28 26,-38 36,-28', s), c, 6)) + shape('-14,-14,0.2 0,-11 14,-14,0.2 0,8', '#8c1636'),
  ],
  sadFace: [
    INK,
    c => pair(s => dot(s * 26, -26, 7, c) + line(flip('16,-44 34,-38', s), c, 4)) + line('-11,0 0,-9 11,0', c, 5),
  ],
  /** Cut into a pumpkin; `on` with a light behind it. */
  lanternFace: [
    '#5a2a16',
    (c, o) => {
      const hole = o.on ? '#ffe45c' : c;
      const edge = o.on ? 'stroke="#fff6c0" stroke-width="5" stroke-linejoin="round"' : '';
      return (
        pair(s => shape(flip('14,-62,0 62,-86,0 56,-46,0.2 26,-42,0.2', s), hole, edge)) +
        shape('0,-40,0 11,-20,0 -11,-20,0', hole, edge) +
        shape(
          '-72,-14,0 -44,-4,0 -34,8,0 -22,-2,0 0,2,0 12,14,0 24,-2,0 44,-4,0 72,-14,0 50,32,0.3 24,42,0 14,30,0 2,46,0 -24,42,0 -34,28,0 -52,30,0.3',
          hole,
          edge,
        )
      );
    },
  ],
  /** Seaweed, as it is hauled in. */
  kelp: [
    '#5d7a35',
    c =>
      [-40, -14, 14, 40]
        .map((x, i) => {
          const shade = i % 2 ? c : dark(c, 0.18);
          const sway = i % 2 ? 15 : -15;
          return (
            line(
              [
                [x * 0.3, -146],
                [x + sway, -108],
                [x - sway, -66],
                [x + sway, -28],
                [x, -4],
              ],
              shade,
              19,
            ) +
            line(
              [
                [x * 0.3, -140],
                [x + sway, -108],
                [x - sway, -66],
                [x + sway, -28],
              ],
              light(shade, 0.25),
              3,
            )
          );
        })
        .join('') + oval(0, -146, 18, 9, dark(c, 0.3)),
  ],
  /** A pig's foot. */
  trotter: [
    '#ff9db5',
    c =>
      shape('-26,-124,0.3 30,-128,0.3 24,-74 34,-34 -34,-34 -22,-74', c) +
      oval(2, -124, 27, 13, light(c, 0.5)) +
      oval(2, -124, 9, 5, '#fff6ea') +
      shape('-36,-38,0.2 -3,-38,0 -4,0,0.2 -46,0,0.3', '#8a5a62') +
      shape('36,-38,0.2 3,-38,0 4,0,0.2 46,0,0.3', '#8a5a62') +
      line('-18,-92 -10,-84', dark(c, 0.2), 4) +
      line('10,-70 18,-62', dark(c, 0.2), 4),
  ],
  tree: [
    '#4fb86a',
    (c, o, put) =>
      shape('-22,-190,0 22,-190,0 34,0,0 -34,0,0', '#9a6242') +
      stroke('0,-130 54,-200', '#9a6242', 17) +
      (o.bare
        ? stroke('0,-120 -60,-230 -66,-300', '#9a6242', 17) +
          stroke('0,-190 10,-330', '#9a6242', 17) +
          stroke('54,-200 84,-290', '#9a6242', 13)
        : puffs('-82,-232,72 86,-236,70 0,-186,60', dark(c, 0.14)) +
          puffs('0,-300,100 -44,-250,60 46,-250,56', c) +
          oval(-36, -350, 28, 17, light(c, 0.25)) +
          (o.inside ?? [])
            .map((t, i) => put(t, [-90, 34, -28, 66, -120][i % 5], [-280, -310, -226, -238, -222][i % 5], 54))
            .join('')),
  ],
  bamboo: [
    '#5fb84f',
    c =>
      scatter('-46,330,-3 0,400,1 48,300,4', ([x, h, a]) =>
        turned(
          a,
          repeat(
            Math.floor(h / 66),
            i =>
              rect(-12, -66 * (i + 1), 24, 62, i % 2 ? light(c, 0.08) : c, 6) +
              rect(-14, -66 * (i + 1) - 3, 28, 8, dark(c, 0.25), 4),
          ) +
            scatter('1,0.55 -1,0.8', ([s, f]) =>
              shape(
                flip(
                  [
                    [10, -h * f, 0],
                    [44, -h * f - 26],
                    [84, -h * f - 22, 0],
                    [44, -h * f],
                  ],
                  s,
                ),
                dark(c, 0.1),
              ),
            ),
          x,
        ),
      ),
  ],
  plant: [
    '#e0703f',
    c => shape('-50,-78,0 50,-78,0 36,0,0.3 -36,0,0.3', c) + rect(-58, -92, 116, 24, light(c, 0.2), 6),
    (_c, o) => {
      if (o.empty) return block(94, 14, '#7a4a2e', 0, -72, 6);
      const [green, droop] = o.dead ? ['#c9a25a', 1.7] : ['#3fb36a', 1];
      const leaf = (i: number) => shape('0,0,0 24,-56 0,-136,0 -24,-56', i % 2 ? green : dark(green, 0.14));
      return [-62, -32, 0, 32, 62].map((a, i) => turned(a * droop, leaf(i), 0, -70)).join('');
    },
  ],
  carrot: [
    '#ff8a2b',
    c =>
      ['0,-140 -18,-172', '0,-140 0,-180', '0,-140 18,-172'].map(leaf => line(leaf, '#3fa34d', 11)).join('') +
      shape('-21,-138,0.5 21,-138,0.5 9,-52 0,0,0.2 -9,-52', c) +
      line('-14,-112 -2,-110', dark(c), 4) +
      line('4,-84 13,-86', dark(c), 4) +
      line('-8,-54 0,-52', dark(c), 4),
  ],
  grass: [
    '#5fc46a',
    c =>
      shape('-66,0,0 -78,-46,0 -48,-22,0 -46,-84,0 -20,-30,0 0,-104,0 18,-30,0 42,-88,0 46,-24,0 76,-54,0 66,0,0', c) +
      shape('-40,0,0 -26,-46,0 -10,-10,0 10,-58,0 22,-10,0 40,-40,0 42,0,0', dark(c, 0.15)),
  ],
  stone: [
    '#a9a6b8',
    c =>
      shape('-88,-6,0.3 -92,-50,0.4 -50,-104,0.4 20,-112,0.4 78,-72,0.4 92,-10,0.3 0,0,0.4', c) +
      shape('-88,-6,0.3 -60,-36,0.3 10,-28,0.3 78,-72,0.3 92,-10,0.3 0,0,0.4', dark(c, 0.16)) +
      shape('-64,-62,0.3 -40,-92,0.3 10,-98,0.3 -10,-72,0.4', light(c, 0.35)),
  ],
  /** Round, for things that roll. */
  boulder: [
    '#a9a6b8',
    c =>
      shape('-46,-14 -50,-58 -24,-94 16,-99 46,-72 50,-32 26,-4 -16,-1', c) +
      shape('-46,-14 -50,-42 -28,-26 14,-24 50,-52 50,-32 26,-4 -16,-1', dark(c, 0.16)) +
      shape('-36,-62 -18,-86 12,-90 2,-76 -20,-66', light(c, 0.35)) +
      dot(20, -50, 6, dark(c, 0.12)) +
      dot(-14, -40, 4, dark(c, 0.12)),
  ],
  iceBlock: [
    '#8fdcff',
    c =>
      shape('-100,-8,0.2 -108,-300,0.2 -40,-332,0.2 90,-318,0.2 110,-30,0.2 60,0,0.2', c, 'opacity=".55"') +
      poly('-108,-300 -40,-332 90,-318 40,-286', '#ffffff', 'opacity=".6"') +
      poly('40,-286 90,-318 110,-30 60,0', dark(c, 0.2), 'opacity=".35"') +
      poly('-76,-240 -40,-256 -60,-120 -84,-130', '#ffffff', 'opacity=".7"'),
  ],
  moon: [
    '#ffdf7a',
    (c, o) =>
      o.full
        ? dot(0, -80, 80, c) + puffs('-26,-104,17 28,-66,22 -18,-42,11', dark(c, 0.12))
        : shape('30,-156,0 -38,-146 -78,-84 -50,-18 20,-2 74,-34,0 16,-46 -8,-90', c),
  ],
  cloud: [
    '#d3e8fb',
    (c, o) => {
      const d = o.dark ? '#6a6f95' : c;
      return (
        puffs('-62,-44,40 -14,-70,54 48,-50,44', d) +
        rect(-102, -50, 194, 50, d, 25) +
        rect(-80, -17, 150, 17, dark(d, o.dark ? 0.25 : 0.08), 8.5)
      );
    },
  ],
  /** 木耳, the mushroom that looks like an ear. */
  woodEar: [
    '#6b4436',
    c =>
      shape('-46,-6,0.4 -62,-40 -34,-66 -6,-54 18,-78 50,-58 58,-24 34,-4 6,-12 -16,0', dark(c, 0.3)) +
      shape('-42,-14 -52,-38 -32,-56 -8,-44 16,-66 42,-50 48,-26 28,-14 4,-22 -18,-8', c) +
      line('-34,-34 -12,-26 14,-48 34,-36', light(c, 0.28), 6),
  ],
  /** A hillside that fills the screen from its upper edge down. */
  snowField: [
    '#eef5ff',
    c =>
      shape('-700,-760,0 -420,-830 -120,-770 200,-850 480,-780 700,-820,0 700,0,0 -700,0,0', dark(c, 0.1)) +
      shape('-700,-650,0 -380,-600 0,-680 360,-610 700,-690,0 700,0,0 -700,0,0', c) +
      scatter('-520,-500 -180,-440 220,-520 520,-420 -380,-260 40,-300 400,-240 -120,-120 260,-90', ([x, y]) =>
        line(`${x - 50},${y} ${x},${y + 12} ${x + 50},${y}`, dark(c, 0.12), 7),
      ),
  ],
  /** Up to the neck of whoever stands in it. */
  snowmanBody: [
    '#ffffff',
    c =>
      oval(0, -118, 150, 118, dark(c, 0.12)) +
      oval(-6, -124, 142, 110, c) +
      oval(0, -278, 104, 82, dark(c, 0.12)) +
      oval(-5, -283, 97, 76, c) +
      pair(
        s =>
          straight(flip('96,-300 176,-352 206,-346', s), '#8a5a3c', 10) +
          straight(flip('170,-348 182,-386', s), '#8a5a3c', 8),
      ) +
      scatter('0,-310 0,-262 0,-180', ([x, y]) => dot(x, y, 10, '#4a3558')),
  ],
  snowmanHead: [
    '#ffffff',
    c =>
      dot(0, -84, 84, dark(c, 0.12)) +
      dot(-4, -88, 78, c) +
      pair(s => dot(s * 30, -104, 10, '#4a3558')) +
      poly('-8,-92 78,-72 -8,-70', '#ff9434') +
      line('-34,-50 -6,-38 24,-46', '#4a3558', 7) +
      block(130, 14, '#4f6fd0', 0, -150, 6) +
      block(90, 66, '#4f6fd0', 0, -158, 10) +
      block(90, 16, '#fcb62e', 0, -162, 2),
  ],
  /** Dug and raked, for whatever is planted in rows of three. */
  gardenBed: [
    '#a8713f',
    c =>
      rect(-372, -770, 744, 770, dark(c, 0.25), 40) +
      repeat(
        3,
        i =>
          rect(-352, -750 + i * 248, 704, 232, c, 34) +
          scatter('-260,0 -90,30 80,-6 250,24 -180,120 10,136 190,112', ([x, y]) =>
            dot(x, -690 + i * 248 + y, 7, dark(c, 0.16)),
          ),
      ),
  ],
  /** Rises by a half of its width, with a road on it. */
  steepHill: [
    '#8fce5c',
    c =>
      shape('-400,-280,0 -180,-380 120,-540 400,-690,0 400,300,0 -400,300,0', c) +
      line('-400,-262 -180,-362 120,-522 400,-672', '#9d94a8', 54, 'stroke-linecap="butt"') +
      scatter('-330,-298 -230,-342 -130,-394 -30,-446 70,-500 170,-552 270,-604', ([x, y]) =>
        line(`${x},${y + 4} ${x + 44},${y - 18}`, '#ffffff', 7),
      ) +
      scatter('-260,-180 -60,-260 140,-330 280,-440 -120,-60 120,-120 300,-220 -300,20 20,40 260,0', ([x, y]) =>
        line(`${x - 12},${y - 22} ${x},${y} ${x + 12},${y - 22}`, dark(c, 0.16), 6),
      ),
  ],
  /** One storey of a well, from the inside. */
  wellShaft: [
    '#6f8791',
    c =>
      rect(-400, -1004, 800, 1008, dark(c, 0.42)) +
      repeat(10, i =>
        repeat(5, k => {
          const left = Math.max(-400, -400 + k * 180 - (i % 2) * 90);
          const right = Math.min(400, -232 + k * 180 - (i % 2) * 90);
          return rect(left, -996 + i * 100, right - left, 88, dark(c, 0.36 - ((i + k) % 3) * 0.03), 14);
        }),
      ) +
      pair(s =>
        repeat(10, i => {
          const wide = 52 + ((i * 7) % 3) * 16;
          return rect(s < 0 ? -400 : 400 - wide, -998 + i * 100, wide, 94, dark(c, (i % 3) * 0.06), 16);
        }),
      ),
  ],
  /** Seen from below, as the one in the well sees it. */
  wellLid: [
    '#a8713f',
    c =>
      rect(-330, -54, 660, 54, dark(c, 0.2), 10) +
      repeat(6, i => rect(-326 + i * 109, -54, 104, 44, i % 2 ? c : light(c, 0.12), 6)) +
      pair(s => rect(s * 210 - 14, -60, 28, 62, '#6a6478', 4)),
  ],
  /** Its surface is its upper edge; it reaches down further than any screen. */
  flood: [
    '#4fb2e0',
    c =>
      shape(
        '-400,-2960 -300,-2978 -200,-2958 -100,-2978 0,-2958 100,-2978 200,-2958 300,-2978 400,-2960,0 400,0,0 -400,0,0',
        c,
        'opacity=".72"',
      ) +
      line('-400,-2950 -300,-2968 -200,-2948 -100,-2968 0,-2948 100,-2968 200,-2948 300,-2968 400,-2950', '#ffffff', 9),
  ],
} satisfies Rows;
