// Things that people wear, and things that make them beautiful.
import {
  dark,
  dot,
  drop,
  flip,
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
import {
  block,
  GOLD,
  happiness,
  hoop,
  moved,
  NIGHT,
  PAPER,
  poly,
  RED,
  ring,
  STEEL,
  slanting,
  straight,
  stroke,
  turned,
} from './forms.ts';
import type { Rows } from './row.ts';

export const BELONGINGS = {
  /** Worn for luck in the year of one's own zodiac sign. */
  redSocks: [
    '#e0303f',
    c =>
      pair(s =>
        moved(
          s * 38 - 20,
          0,
          shape('-17,-118,0 17,-118,0 18,-44 60,-26 62,-4 14,2 -14,-8 -20,-32', s < 0 ? dark(c, 0.12) : c) +
            shape('40,-34 60,-26 62,-4 40,-1', GOLD) +
            shape('-20,-32 -2,-22 -2,0 -14,-8', GOLD) +
            [-118, -108, -98].map(y => rect(-18, y, 36, 5, light(c, 0.4), 2)).join(''),
        ),
      ),
  ],
  coatHanger: [
    '#e0803f',
    c =>
      line('0,-62 0,-78 14,-88 12,-104 -4,-108 -14,-98', STEEL, 7) +
      line('0,-62 -84,-14 -76,-4 76,-4 84,-14 0,-62', c, 12, 'stroke-linecap="round" stroke-linejoin="round"'),
  ],
  bunnyEars: [
    '#ffffff',
    c =>
      line('-66,-4 -56,-34 0,-50 56,-34 66,-4', '#ff8fb4', 12) +
      pair(
        s =>
          shape(flip('12,-40 14,-106 30,-128 46,-100 40,-36', s), c) +
          shape(flip('20,-48 24,-98 31,-110 38,-94 33,-46', s), '#ff9dbf'),
      ),
  ],
  wig: [
    '#8a4b2c',
    c =>
      mirrored('0,-124 38,-116 62,-78 64,-30 74,-2,0.3 48,0 36,-8,0 38,-56 30,-72,0 0,-66', c) +
      shape('-36,-70,0 -30,-96 6,-104 36,-70,0 10,-82', dark(c, 0.22)) +
      line('-40,-98 -20,-114', light(c, 0.35), 8),
  ],
  eyeMask: [
    '#8b62bf',
    c =>
      line('-84,-54 0,-72 84,-54', dark(c, 0.35), 9) +
      mirrored('0,-70 40,-82 72,-62 64,-26 34,-16 0,-38,0.6', c) +
      pair(
        s =>
          line(flip('18,-46 34,-38 50,-46', s), '#fff', 5) +
          [22, 34, 46]
            .map(x =>
              line(
                [
                  [s * x, -40],
                  [s * (x + 2), -31],
                ],
                '#fff',
                4,
              ),
            )
            .join(''),
      ),
  ],
  faceMask: [
    '#5fb8ff',
    c =>
      pair(s => ring(s * 54, -44, 22, '#ffffff', 5)) +
      mirrored('0,-84 54,-74,0.3 58,-26,0.4 0,-8', c) +
      [-60, -46, -32]
        .map(y =>
          line(
            [
              [-44, y],
              [0, y + 4],
              [44, y],
            ],
            light(c, 0.45),
            4,
          ),
        )
        .join(''),
  ],
  sheetMask: [
    '#c4ecf2',
    c =>
      mirrored('0,-120 46,-108 60,-66 46,-20 0,0', c) +
      mirrored('0,-112 38,-102 50,-84 0,-92', light(c, 0.6)) +
      pair(s => oval(s * 24, -70, 15, 10, '#3f9fb5')) +
      oval(0, -26, 16, 8, '#3f9fb5') +
      line('-8,-48 0,-42 8,-48', '#7fc9d6', 5) +
      pair(s => rect(s * 58 - 6, -72, 12, 5, light(c, 0.3), 2)),
  ],
  demonMask: [
    '#e0303f',
    c =>
      pair(s => shape(flip('24,-100,0 44,-138,0.3 58,-88,0', s), PAPER)) +
      mirrored('0,-116 48,-104 64,-62 42,-12 0,0', c) +
      pair(
        s =>
          shape(flip('10,-70,0 44,-90,0 42,-62 20,-56', s), GOLD) +
          dot(s * 28, -70, 6, NIGHT) +
          shape(flip('16,-32,0 28,-34,0 24,-8,0', s), '#fff'),
      ) +
      mirrored('0,-36 34,-38,0 26,-22 0,-18', '#5c1230') +
      mirrored('0,-62 12,-48 0,-42', dark(c, 0.25)),
  ],
  redVeil: [
    '#e0303f',
    c =>
      mirrored('0,-124 44,-112 66,-70 78,-8,0.2 40,2 0,-4', c) +
      [-58, -30, 0, 30, 58].map(x => rect(x - 3, -8 + (Math.abs(x) > 40 ? 2 : 0), 6, 18, GOLD, 3)).join('') +
      line('-74,-14 -38,-6 0,-12 38,-6 74,-14', GOLD, 6) +
      happiness(0, -62, 50, GOLD),
  ],
  weddingDress: [
    '#ffffff',
    c =>
      mirrored('0,-88 16,-96,0.3 24,-86,0 17,-62,0 56,-22 76,3,0 0,8', '#f3c6d8') +
      mirrored('0,-84 14,-91,0.3 20,-84,0 13,-62,0 50,-22 67,-3,0 0,2', c) +
      mirrored('0,-67 16,-69,0 17,-57,0 0,-55', '#ff7aa8') +
      scatter('-36,-10 -13,-17 13,-17 36,-10 0,-36', ([x, y]) => star(x, y, 8, '#ff9dc0', 5, 0.6)) +
      stroke('-15,-92 -12,-114 12,-114 15,-92', '#f3c6d8', 5),
  ],
  suit: [
    '#3f4a8a',
    c =>
      mirrored('0,-116 20,-118,0.2 52,-100,0.3 66,-30,0.2 46,-24,0.2 40,-64,0 42,0,0.2 0,0,0', c) +
      poly('-16,-117 16,-117 0,-56', '#ffffff') +
      poly('-6,-112 6,-112 8,-74 0,-62 -8,-74', RED) +
      pair(s => poly(flip('16,-118 28,-112 22,-78 2,-50', s), dark(c, 0.3))) +
      [-36, -18].map(y => dot(6, y, 4, GOLD)).join(''),
  ],
  apron: [
    '#ff8a5c',
    c =>
      stroke('-24,-92 -18,-122 18,-122 24,-92', dark(c, 0.25), 7) +
      mirrored('0,-98 28,-98,0.2 32,-66,0 58,-56,0.2 54,0,0.4 0,0,0', c) +
      rect(-26, -40, 52, 28, light(c, 0.35), 6) +
      heart(0, -74, 13, '#fff'),
  ],
  bra: [
    '#ff86b0',
    c =>
      pair(
        s =>
          line(flip('20,-48 34,-92 62,-50', s), dark(c, 0.2), 6) +
          shape(flip('2,-34,0.3 20,-56 46,-58 66,-42,0.2 56,-14 28,-6 8,-14', s), c),
      ) + dot(0, -32, 7, '#fff'),
  ],
  stockings: [
    '#4a3f63',
    c =>
      pair(s =>
        moved(
          s * 26,
          0,
          shape('-15,-124,0 15,-124,0 12,-40 34,-14,0.6 26,0,0.4 -14,0,0.4 -12,-40', c) +
            [-98, -74, -50, -26].map(y => rect(-14, y, 28, 11, light(c, 0.6), 3)).join('') +
            rect(-17, -126, 34, 15, light(c, 0.6), 4),
        ),
      ),
  ],
  /** So thin that one sees through them. */
  silkStockings: [
    '#9a6242',
    c =>
      pair(s =>
        moved(
          s * 32,
          0,
          shape('-17,-130,0 17,-130,0 12,-40 34,-14,0.6 26,0,0.4 -14,0,0.4 -12,-40', c, 'fill-opacity="0.6"') +
            rect(-18, -134, 36, 18, c, 4),
        ),
      ),
  ],
  slippers: [
    '#ff9dbf',
    c =>
      pair(s =>
        turned(
          s * 9,
          oval(0, -50, 25, 50, dark(c, 0.25)) +
            oval(0, -34, 17, 28, PAPER) +
            shape('-26,-54,0.4 0,-42 26,-54,0.4 22,-86 0,-102 -22,-86', c) +
            heart(0, -70, 11, '#fff'),
          s * 30,
        ),
      ),
  ],
  belt: [
    '#8f5236',
    c =>
      ring(0, -46, 44, c, 20) +
      rect(-22, -18, 44, 32, GOLD, 6) +
      rect(-12, -9, 24, 14, dark(c, 0.3), 3) +
      rect(-5, -4, 22, 5, GOLD, 2),
  ],
  highHeel: [
    '#e23f5a',
    c =>
      path(
        'M-66-8Q-68-26-46-28Q-8-32 18-72L26-104Q44-112 58-96L60-58L55 0L44 0L42-46Q12-30-4-10Q-24 0-56 0Q-66 0-66-8Z',
        c,
        `stroke="${dark(c, 0.18)}" stroke-width="4" stroke-linejoin="round"`,
      ) + path('M-46-28Q-8-32 18-72L24-96Q8-44-46-28Z', dark(c, 0.3)),
  ],
  necktie: [
    '#e23f5a',
    c =>
      shape('-17,-170,0.2 17,-170,0.2 11,-140,0 -11,-140,0', dark(c, 0.2)) +
      shape('-11,-140,0 11,-140,0 26,-26,0 0,0,0 -26,-26,0', c) +
      [-112, -80, -48].map(y => straight(`-14,${y + 12} 15,${y - 8}`, light(c, 0.45), 7)).join(''),
  ],
  seatBelt: [
    '#4a4468',
    c =>
      straight('-58,-118 4,-54', c, 24) +
      straight('-58,-118 4,-54', light(c, 0.25), 4) +
      turned(-45, block(34, 34, STEEL, 0, 0, 5) + rect(-8, -24, 16, 9, NIGHT, 4), 30, -26) +
      turned(-45, block(48, 60, RED, 0, 0, 10) + rect(-13, -46, 26, 20, '#ffffff', 5), 62, 4),
  ],
  wallet: [
    '#a8612f',
    (c, o) =>
      (o.full === false ? '' : rect(-44, -88, 84, 40, '#57c785', 4) + rect(-38, -82, 72, 6, '#d5f5e0')) +
      block(120, 74, c, 0, 0, 10) +
      rect(-60, -66, 120, 6, light(c, 0.3)) +
      rect(22, -48, 44, 24, dark(c, 0.3), 10) +
      dot(38, -36, 6, GOLD),
  ],
  helmet: [
    '#f2455f',
    c =>
      mirrored('0,-104 52,-88 66,-40 56,-8,0.4 0,-8,0', c) +
      shape('-46,-58,0.4 0,-66 46,-58,0.4 42,-26,0.4 -42,-26,0.4', NIGHT) +
      poly('-26,-58 -8,-62 -18,-30 -34,-32', '#6f66a8') +
      rect(-6, -104, 12, 36, '#fff'),
  ],
  shaver: [
    '#4aa8f0',
    (c, o) =>
      rect(-24, -92, 48, 92, c, 16) +
      rect(-14, -60, 28, 46, light(c, 0.35), 12) +
      dot(0, -36, 8, o.on ? '#5fe08a' : dark(c, 0.35)) +
      rect(-30, -122, 60, 34, '#c9cfdd', 12) +
      [-16, 0, 16].map(x => rect(x - 4, -116, 8, 18, '#7d8590', 3)).join('') +
      (o.on
        ? pair(s => line(flip('42,-122 48,-106 42,-90', s), c, 6) + line(flip('56,-130 64,-106 56,-82', s), c, 6))
        : ''),
  ],
  /** The front of a shirt that has become too short. */
  shirtFront: [
    '#ffffff',
    c =>
      shape('-30,-96,0.2 30,-96,0.2 44,-50 58,-8,0.2 30,0 0,3 -30,0 -58,-8,0.2 -44,-50', c) +
      line('-54,-8 -28,-1 0,2 28,-1 54,-8', dark(c, 0.14), 6) +
      [-72, -46, -20].map(y => dot(0, y, 5, dark(c, 0.28))).join(''),
  ],
  moustache: ['#5a3a31', c => pair(s => shape(flip('0,-50 26,-62 52,-44 78,-62,0 70,-26 36,-18 0,-34', s), c))],
  necklace: [
    GOLD,
    c =>
      repeat(15, (i, f) => {
        const a = Math.PI * (0.04 + f * 0.92);
        return dot(Math.cos(a) * 50, -84 + Math.sin(a) * 50, 8, i % 2 ? c : light(c, 0.35));
      }) +
      heart(0, -18, 18, RED) +
      dot(-5, -24, 4, '#ffb3c6'),
  ],
  earrings: [
    GOLD,
    c =>
      pair(
        s =>
          ring(s * 30, -96, 11, c, 5) +
          star(s * 30, -62, 19, c) +
          drop(s * 30, -18, 15, '#37c9cd') +
          dot(s * 30 - 5, -20, 4, '#d5f7f7'),
      ),
  ],
  bracelet: [
    '#3fbf8f',
    c =>
      hoop(0, -46, 48, 38, dark(c, 0.18), 19) +
      hoop(0, -50, 48, 38, c, 17) +
      line('-44,-66 -28,-82 -8,-88', '#ffffff', 5),
  ],
  hairpin: [
    GOLD,
    c =>
      slanting(
        rect(-4, -100, 8, 104, c, 4) +
          star(0, -108, 26, RED, 5, 0.65) +
          dot(0, -108, 9, '#ffe39a') +
          line('16,-92 24,-64', c, 3) +
          dot(25, -58, 7, '#37c9cd'),
        36,
      ),
  ],
  comb: [
    '#e08a4a',
    c =>
      turned(
        -14,
        rect(-62, -82, 124, 34, c, 14) +
          repeat(11, i => rect(-58 + i * 11, -56, 6, 44, dark(c, 0.12), 3)) +
          rect(-50, -74, 80, 7, light(c, 0.4), 3.5),
      ),
  ],
  handkerchief: [
    '#ff9dc0',
    c =>
      turned(
        -10,
        repeat(9, i =>
          scatter(
            [
              [i * 12.5 - 50, -110],
              [i * 12.5 - 50, -10],
              [-50, i * 12.5 - 110],
              [50, i * 12.5 - 110],
            ],
            ([x, y]) => dot(x, y, 8, '#ffffff'),
          ),
        ) +
          rect(-50, -110, 100, 100, c, 4) +
          poly('50,-10 50,-52 8,-10', dark(c, 0.2)) +
          poly('8,-10 50,-52 14,-46', light(c, 0.5)) +
          star(-14, -74, 19, '#f2455f', 5, 0.65) +
          dot(-14, -74, 6, GOLD) +
          line('-2,-56 12,-42', '#3fbf7f', 5),
      ),
  ],
  makeup: [
    '#f2455f',
    c =>
      poly('-64,-110 64,-110 58,-44 -58,-44', dark(c, 0.2)) +
      rect(-46, -102, 92, 48, '#bdeaff', 5) +
      poly('-30,-56 0,-100 16,-100 -14,-56', '#e3f7ff') +
      block(136, 46, c, 0, 0, 10) +
      ['#ffb3cd', '#c86bd6', '#ffc83d', '#f0703a'].map((d, i) => rect(-56 + i * 29, -36, 24, 26, d, 6)).join(''),
  ],
  /** Limbs for things that come to life: legs to stand on, and arms for something as wide as a machine. */
  shortLegs: [
    '#3f78e0',
    c =>
      pair(
        s =>
          rect(s * 44 - 18, -124, 36, 112, c, 14) +
          shape(flip('26,-16,0.2 62,-18 88,-4 86,0,0.3 26,0,0.2', s), '#f23d55') +
          rect(s * 56 - 30, -5, 60, 6, '#fff', 3),
      ),
  ],
  tableLegs: [
    '#9a6242',
    c => [-84, -32, 32, 84].map(x => rect(x - 8, -124, 16, 124, x % 84 ? dark(c, 0.18) : c, 4)).join(''),
  ],
  twoArms: [
    '#ffcfa8',
    c =>
      pair(
        s =>
          line(flip('96,-168 132,-128 128,-66', s), '#5fb8ff', 34) +
          line(flip('128,-74 124,-46', s), c, 24) +
          dot(s * 124, -34, 17, c) +
          line(flip('112,-38 106,-24', s), c, 11),
      ),
  ],
  /** Of a shop dummy. */
  dummyHead: [
    '#f0dcc0',
    c =>
      oval(0, -50, 36, 49, c) +
      line('0,-98 3,-50 0,-2', dark(c, 0.14), 3) +
      line('-35,-54 0,-46 35,-54', dark(c, 0.14), 3),
  ],
  /** In any colour. */
  lipstick: [
    '#e6304f',
    c =>
      shape('-17,-84,0 -17,-118,0.2 12,-140,0.3 17,-128,0.2 17,-84,0', c) +
      oval(-2, -122, 9, 14, light(c, 0.3)) +
      rect(-21, -92, 42, 32, '#fcb62e', 4) +
      block(58, 62, '#3b3145', 0, 0, 8) +
      rect(-20, -54, 9, 44, '#5d5070', 4),
  ],
  compact: [
    '#ff9dbf',
    (c, _o) =>
      dot(0, -84, 42, dark(c, 0.12)) +
      dot(0, -84, 33, '#bdeaff') +
      line('-16,-76 4,-100', '#fff', 8) +
      oval(0, -22, 52, 22, dark(c, 0.15)) +
      oval(0, -28, 52, 22, c) +
      oval(0, -30, 40, 15, '#ffe0c8') +
      oval(14, -36, 20, 10, '#fff'),
  ],
  browPencil: [
    '#5a3a31',
    c =>
      slanting(
        rect(-9, -98, 18, 88, c, 3) +
          poly('-9,-98 9,-98 0,-126', '#f0c9a0') +
          poly('-4,-114 4,-114 0,-126', dark(c, 0.4)) +
          rect(-9, -20, 18, 14, GOLD, 3),
        45,
      ),
  ],
  /** One colour of it. */
  eyeShadow: [
    '#ff86b0',
    c =>
      dot(0, -46, 46, '#4a4468') +
      dot(0, -46, 37, dark(c, 0.18)) +
      dot(0, -48, 35, c) +
      shape('-22,-58 -4,-76 14,-72 -12,-52', light(c, 0.45)),
  ],
  /** Many colours of eye shadow, with a mirror in the lid. */
  eyePalette: [
    '#4a4468',
    c =>
      rect(-70, -122, 140, 62, c, 8) +
      rect(-62, -115, 124, 48, '#cfe9f7', 4) +
      rect(-74, -60, 148, 58, dark(c, 0.15), 8) +
      repeat(12, i =>
        dot(
          (i % 6) * 22 - 55,
          i < 6 ? -43 : -19,
          9,
          ['#ff86b0', '#ffc83d', '#b48ae0', '#7fc8e8', '#8fd0a0', '#e0784f'][(i * 5 + (i < 6 ? 0 : 2)) % 6]!,
        ),
      ),
  ],
  /** The brush for eyelashes. */
  mascara: [
    '#3b3145',
    c =>
      slanting(
        rect(-12, -62, 24, 58, c, 6) +
          rect(-12, -66, 24, 10, GOLD, 3) +
          rect(-3, -92, 6, 30, '#8d84a0') +
          rect(-9, -134, 18, 46, c, 9) +
          repeat(6, i => rect(-15, -130 + i * 7, 30, 3, c, 1)),
        45,
      ),
  ],
  falseLashes: [
    NIGHT,
    c =>
      [-62, 0]
        .map(y =>
          moved(
            0,
            y,
            line('-52,-10 0,4 52,-10', c, 7) +
              repeat(7, i =>
                line(
                  `${-48 + i * 16},${-8 + 9 * (1 - Math.abs(i - 3) / 3)} ${-66 + i * 22},${-44 + Math.abs(i - 3) * 4}`,
                  c,
                  5,
                ),
              ),
          ),
        )
        .join(''),
  ],
  hairDryer: [
    '#ff6f9c',
    (c, o) =>
      stroke('14,-8 30,6 54,2', NIGHT, 6) +
      turned(8, rect(0, -62, 28, 66, dark(c, 0.2), 10), 6, -4) +
      dot(24, -84, 34, c) +
      poly('24,-116 -46,-104 -46,-64 24,-52', c) +
      rect(-58, -108, 16, 48, NIGHT, 4) +
      dot(28, -84, 15, light(c, 0.4)) +
      (o.on
        ? [-100, -84, -68]
            .map(y =>
              line(
                [
                  [-72, y],
                  [-88, y - 5],
                  [-104, y + 3],
                  [-120, y - 2],
                ],
                '#ff9a5c',
                6,
              ),
            )
            .join('')
        : ''),
  ],
  nailClippers: [
    STEEL,
    c =>
      turned(
        -30,
        rect(-56, -34, 104, 15, c, 6) +
          rect(-56, -20, 104, 13, dark(c, 0.2), 6) +
          shape('-44,-36,0.2 30,-62,0.4 52,-58,0.4 -30,-30,0.2', light(c, 0.4)) +
          dot(-38, -24, 6, NIGHT),
        6,
        -30,
      ),
  ],
  tweezers: [
    '#ff6f9c',
    c =>
      slanting(
        pair(s => shape(flip('0,0,0.3 9,-20 15,-70 3,-118,0 0,-112,0 6,-70 0,-30', s), s > 0 ? c : dark(c, 0.2))),
        40,
      ),
  ],
  cottonSwab: [
    '#ffffff',
    c =>
      [-1, 1]
        .map(s =>
          turned(
            s * 30,
            rect(-6, -104, 12, 96, '#5fb8ff') +
              [-108, -4].map(y => oval(0, y, 18, 25, '#c9b8e6') + oval(-1, y - 1, 14, 21, c)).join(''),
            0,
            0,
          ),
        )
        .join(''),
  ],
  sanitaryPad: [
    '#ff9dc0',
    c =>
      turned(
        24,
        shape('-26,-122,0.8 26,-122,0.8 22,-62 28,4,0.8 -28,4,0.8 -22,-62', c) +
          pair(s => rect(s * 32 - 16, -78, 32, 36, c, 9)) +
          shape('-18,-112,0.8 18,-112,0.8 14,-60 19,-6,0.8 -19,-6,0.8 -14,-60', '#ffffff'),
        24,
        0,
      ),
  ],
  /** The checked one in which everybody moves house. */
  wovenBag: [
    '#3f78e0',
    c =>
      line('-44,-124 -36,-172,0.5 36,-172,0.5 44,-124', '#c92f49', 10) +
      shape('-98,-130,0.25 98,-130,0.25 108,0,0.25 -108,0,0.25', '#f7f5fb') +
      [-112, -52].map(y => rect(-103, y, 206, 16, c, 2)).join('') +
      [-82, -22].map(y => rect(-105, y, 210, 16, '#f23d55', 2)).join('') +
      [-66, -22, 22, 66].map((x, i) => rect(x - 5, -128, 10, 126, i % 2 ? '#f23d55' : c, 2, 'opacity="0.5"')).join('') +
      rect(-98, -134, 196, 11, dark(c, 0.35), 5),
  ],
  /** As it is worn in space, without the helmet. */
  spaceSuit: [
    '#f4f6fb',
    c =>
      pair(
        s =>
          shape(flip('34,-196 78,-188 104,-96 76,-84 56,-130', s), dark(c, 0.07)) +
          rect(s > 0 ? 78 : -104, -104, 26, 22, '#ef6b52', 8) +
          shape(flip('2,-92,0 52,-92,0 54,0,0.2 10,0,0.2', s), dark(c, 0.04)) +
          rect(s > 0 ? 8 : -58, -24, 50, 24, '#6a7390', 8),
      ) +
      shape('-52,-200 52,-200 58,-88 -58,-88', c) +
      oval(0, -200, 44, 13, '#6a7390') +
      oval(0, -201, 32, 7, NIGHT) +
      rect(-30, -168, 60, 40, '#cbd3e2', 6) +
      [-16, 0, 16].map((x, i) => dot(x, -156, 5, [RED, GOLD, '#4aa8ff'][i]!)).join('') +
      rect(-20, -144, 40, 8, '#8f9ab5', 3) +
      rect(-57, -104, 114, 12, '#6a7390', 4),
  ],
  /** Of silk, with petals in it. */
  flowerBag: [
    '#e58fb4',
    c =>
      shape('-52,-86 -66,-20 -40,0 40,0 66,-20 52,-86', c) +
      shape('-52,-86 -70,-118 -30,-108 0,-120 30,-108 70,-118 52,-86', dark(c, 0.14)) +
      [-34, -4, 28].map((x, i) => dot(x, -122 - (i % 2) * 8, 14, ['#ffd1df', '#ff9fbd', '#ffe3ea'][i]!)).join('') +
      rect(-56, -92, 112, 11, GOLD, 5) +
      line('50,-86 76,-60 70,-36', GOLD, 5) +
      star(0, -44, 26, '#fff3f7', 5, 0.55) +
      dot(0, -44, 7, GOLD),
  ],
  /** A bridegroom wears it on his chest, with its ribbon over his shoulders. Its golden hem shows it on a red gown. */
  silkFlower: [
    '#e0303f',
    c =>
      pair(s => shape(flip('10,-92,0 92,-176,0 112,-158,0 30,-70,0', s), dark(c, 0.16))) +
      pair(s => shape(flip('4,-70,0 44,-8,0 22,-12,0 8,0,0', s), dark(c, 0.1))) +
      repeat(8, i => turned(i * 45, oval(0, -37, 29, 35, GOLD), 0, -86)) +
      repeat(8, i => turned(i * 45, oval(0, -36, 24, 30, i % 2 ? c : light(c, 0.14)), 0, -86)) +
      dot(0, -86, 30, dark(c, 0.1)) +
      dot(0, -86, 15, GOLD),
  ],
  /** Two, for removing make-up or for alcohol. */
  cottonPad: [
    '#ffffff',
    c =>
      [
        [24, -62],
        [-18, -44],
      ]
        .map(
          ([x, y]) =>
            dot(x!, y! + 5, 42, dark(c, 0.28)) +
            dot(x!, y!, 42, c) +
            repeat(10, i => turned(i * 36, rect(-2, -36, 4, 9, dark(c, 0.14), 2), x!, y!)),
        )
        .join(''),
  ],
  /** A dummy, which keeps a baby quiet. */
  pacifier: [
    '#ff8fb0',
    c =>
      oval(0, -96, 21, 25, '#ffe2b8') +
      rect(-11, -84, 22, 26, '#ffe2b8') +
      shape('-62,-58 -34,-74 0,-68 34,-74 62,-58 40,-36 0,-42 -40,-36', c) +
      dot(0, -54, 15, light(c, 0.4)) +
      hoop(0, -24, 26, 22, light(c, 0.15), 9, ''),
  ],
} satisfies Rows;
