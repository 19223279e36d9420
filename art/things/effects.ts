// Signs of feeling, weather, dirt and other effects. Most stand on 0,0; marks float there.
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
  type Outline,
  oval,
  pair,
  points,
  rect,
  repeat,
  scatter,
  shape,
  star,
} from '../draw.ts';
import { GOLD, hoop, moved, NIGHT, poly, puffs, ring, straight, stroke, turned } from './forms.ts';
import type { Rows } from './row.ts';

/** Rising air: places with their size. */
const wisps = (c: Hex, places: Outline, width: number) =>
  scatter(places, ([x, y, k]) =>
    line(
      [
        [x, y],
        [x + 13 * k, y - 22 * k],
        [x - 9 * k, y - 48 * k],
        [x + 9 * k, y - 74 * k],
      ],
      c,
      width,
    ),
  );
/**
 * One tongue of fire whose outline rises from near 0 to a tip at -124, times the size `s`. The
 * rows lay three of them on each other, the largest first, because a later and larger one would
 * hide the rest. Scaling starts from the foot, so the layers share their base and the inner ones
 * end lower: in `fire` the sizes 1.1, 0.74 and 0.42 put the tips about 136, 92 and 52 above their
 * own feet.
 */
const flame = (x: number, y: number, s: number, c: Hex) =>
  moved(x, y, shape('0,-124,0 26,-76 44,-92,0 52,-40 30,-4,0.6 -30,-4,0.6 -52,-38 -38,-84,0 -22,-66', c), s);
/**
 * The wings are painted first, so that the body covers the place where they meet. The insect is
 * built around 0,0, turned by `a` degrees, and set at `x`,`y`. When it is to be enlarged, pass 0,0
 * here and give the place to `moved`, as `flies` does with its factor of 1.7; a place given here
 * would be scaled along with the body, so that -40 became -68.
 */
const fly = (x: number, y: number, a: number) =>
  turned(a, pair(s => oval(s * 6, -6, 6, 4, '#c9d3ee')) + oval(0, 0, 5, 7, NIGHT), x, y);

/**
 * Marks are built like other rows, from a colour and a function, and later parts cover earlier
 * ones. Of these rows `smoke` alone reads an option, and `fightCloud` alone uses `put`, to set a
 * fist and a shoe into the cloud. Where bits seem strewn at random, their places come from
 * multiples of the index, so the picture is the same each time: in `confetti` piece 3 has x 3 * 61
 * % 180 - 90 = -87 and y -111. `steam` draws its wisps twice, 19 wide in blue and then 9 wide in
 * `c`, which leaves an outline around the pale line.
 */
export const EFFECTS = {
  anger: ['#f2303f', c => [0, 90, 180, 270].map(a => turned(a, line('48,16 20,20 16,48', c, 13), 0, -56)).join('')],
  question: ['#3f9be0', c => stroke('-26,-94 -16,-118 14,-120 28,-94 6,-66 0,-44', c, 19) + dot(0, -14, 12, c)],
  exclamation: [
    '#f2303f',
    c => turned(8, shape('-15,-124,0.5 15,-124,0.5 9,-46,0.6 -9,-46,0.6', c) + dot(0, -18, 13, c)),
  ],
  surprise: [
    '#f2303f',
    c => [-24, 0, 24].map(a => turned(a, shape('-9,-112,0.5 9,-112,0.5 5,-46,0.6 -5,-46,0.6', c), 0, 10)).join(''),
  ],
  dots: ['#8f86a0', c => [-36, 0, 36].map(x => dot(x, -16, 13, c)).join('')],
  hearts: [
    '#f92f60',
    c =>
      heart(-10, -46, 42, c) +
      heart(46, -104, 26, light(c, 0.25)) +
      heart(-48, -118, 18, c) +
      dot(-28, -62, 8, '#ffb3c6'),
  ],
  dizzy: [
    '#ffc21f',
    c => hoop(0, -40, 72, 24, light(c, 0.4), 7) + scatter('-66,-46 0,-20 62,-52', ([x, y]) => star(x, y, 22, c)),
  ],
  zzz: [
    '#3f9be0',
    c =>
      scatter('-36,0,1 8,-46,0.75 42,-84,0.55', ([x, y, k]) =>
        moved(x, y, straight('-20,-42 20,-42 -20,0 20,0', c, 13), k),
      ),
  ],
  notes: [
    '#8b62bf',
    c =>
      straight('-30,-20 -30,-90 26,-104 26,-34', c, 11) +
      line('-30,-84 26,-98', c, 16) +
      turned(-16, oval(0, 0, 17, 13, c), -42, -16) +
      turned(-16, oval(0, 0, 17, 13, c), 14, -30) +
      star(58, -112, 11, '#ffc21f', 4, 0.35),
  ],
  sweat: ['#6cc7f5', c => drop(-20, -34, 18, c) + drop(22, -58, 13, c) + dot(-26, -32, 4, '#fff')],
  steamBlast: [
    '#ffffff',
    c =>
      pair(
        s =>
          puffs(flip('40,-24,15 66,-40,22 102,-58,31', s), '#c3b9dc') +
          puffs(flip('38,-28,12 63,-46,18 98,-66,25', s), c),
      ),
  ],
  sparkles: [
    '#ffc21f',
    c => star(-12, -54, 42, c, 4, 0.32) + star(42, -104, 22, c, 4, 0.32) + star(46, -18, 15, light(c, 0.3), 4, 0.32),
  ],
  confetti: [
    '#f2455f',
    c =>
      repeat(22, i =>
        turned(
          i * 47,
          rect(-7, -4, 14, 8, [c, '#ffc21f', '#5fb8ff', '#3fbf7f', '#8b62bf'][i % 5]!, 2),
          ((i * 61) % 180) - 90,
          -((i * 37) % 150),
        ),
      ),
  ],

  // heat, smell, air
  steam: ['#ffffff', c => wisps('#bcd0ea', '-34,0,1 0,-6,1.25 34,0,1', 19) + wisps(c, '-34,0,1 0,-6,1.25 34,0,1', 9)],
  stink: [
    '#8fae3f',
    c => wisps(c, '-40,0,1 0,-4,1.25 40,0,1', 11) + fly(-62, -84, 20) + fly(64, -98, -30) + fly(22, -122, 60),
  ],
  stinkCloud: [
    '#a9bf4f',
    c =>
      puffs('-48,-34,34 0,-54,46 48,-36,34', c) +
      rect(-78, -36, 156, 36, c, 18) +
      puffs('-20,-56,12 24,-40,9', light(c, 0.3)) +
      dot(-70, -88, 11, c) +
      dot(-90, -112, 7, c),
  ],
  smoke: [
    '#a9a6b8',
    (c, o) => {
      // The option `dark` replaces the row's colour altogether, so a colour chosen by the caller
      // has no effect on dark smoke. Without the option `c` is used as it comes. Both layers below
      // take their shade from `d`; using `c` in one of them would put a pale highlight on the dark
      // cloud.
      const d = o.dark ? '#57506b' : c;
      // The balls grow as they rise, from a radius of 20 at y -18 to 42 at y -126, which makes the
      // column widen upwards. Their centres lie closer together than their radii add up to, so
      // they merge into one body. The lighter balls are painted afterwards and sit within that
      // body; drawn first, they would disappear behind it.
      return (
        puffs('0,-18,20 -16,-48,27 14,-82,34 -14,-126,42', d) + puffs('-22,-52,12 26,-92,15 -4,-140,18', light(d, 0.2))
      );
    },
  ],
  puff: [
    '#ffffff',
    c =>
      puffs('-56,-44,32 -34,-84,36 12,-98,40 52,-70,36 54,-28,30 0,-26,36 0,-58,48 -36,-22,26', '#cfc6e6') +
      puffs('-50,-50,24 -30,-86,27 14,-100,30 50,-74,27 4,-60,40 40,-40,22 -22,-40,26', c) +
      star(-74, -108, 13, '#ffc21f', 4, 0.35) +
      star(78, -116, 16, '#ffc21f', 4, 0.35),
  ],
  fire: ['#ff6a2e', c => flame(0, 0, 1.1, c) + flame(0, -2, 0.74, '#ff9f2e') + flame(2, -2, 0.42, '#ffe27a')],
  ghostFire: ['#3f9be0', c => flame(0, 0, 1, c) + flame(0, -2, 0.66, '#6fd6f5') + flame(0, -2, 0.36, '#e3fbff')],
  wind: [
    '#7fc4e8',
    c =>
      stroke('-84,-70 18,-70 42,-92 22,-112 2,-98', c, 11) +
      stroke('-60,-42 64,-42 84,-64 66,-80', c, 11) +
      stroke('-80,-14 26,-14 46,4 28,20', c, 11),
  ],
  dust: [
    '#dcc7a8',
    c => puffs('-54,-16,17 -24,-26,26 14,-22,22 46,-14,15', c) + puffs('-30,-32,11 12,-28,9', light(c, 0.4)),
  ],
  fightCloud: [
    '#f1ecf7',
    (c, _o, put) =>
      repeat(11, i => dot(Math.cos(i * 0.571) * 74, -88 + Math.sin(i * 0.571) * 56, 34, dark(c, 0.12))) +
      repeat(11, i => dot(Math.cos(i * 0.571) * 70, -92 + Math.sin(i * 0.571) * 52, 30, c)) +
      oval(0, -92, 74, 56, c) +
      put('oncoming-fist', -92, -146, 56) +
      put('running-shoe', 48, -74, 56) +
      star(30, -120, 20, '#ffc21f') +
      star(-34, -56, 15, '#f2455f', 4, 0.4) +
      straight('-10,-104 6,-92 -6,-80 10,-68', '#8f86a0', 6),
  ],
  explosion: [
    '#ff6a2e',
    c => star(0, -80, 100, c, 11, 0.62) + star(0, -80, 72, '#ffb02e', 11, 0.6) + star(0, -80, 42, '#fff3b0', 9, 0.6),
  ],
  firework: [
    '#f2455f',
    c =>
      repeat(12, i =>
        turned(
          i * 30,
          rect(-3.5, -88, 7, 34, [c, '#ffc21f', '#5fb8ff'][i % 3]!, 3.5) +
            dot(0, -100, 5, [c, '#ffc21f', '#5fb8ff'][i % 3]!) +
            rect(-2.5, -46, 5, 20, light([c, '#ffc21f', '#5fb8ff'][(i + 1) % 3]!, 0.3), 2.5),
          0,
          -104,
        ),
      ),
  ],
  speedLines: [
    '#b4acbc',
    c => scatter('-70,-92,96 -90,-64,130 -60,-36,84 -80,-10,104', ([x, y, w]) => rect(x, y, w, 9, c, 4.5)),
  ],

  // water and weather
  splash: [
    '#5fc4f5',
    c =>
      shape('-80,0,0.3 -62,-42 -72,-84,0 -38,-46 -22,-114,0 0,-50 26,-104,0 38,-44 74,-76,0 60,-34 80,0,0.3', c) +
      shape('-44,0,0.3 -24,-34 0,-18 22,-38 44,0,0.3', '#c4ecff') +
      drop(-52, -104, 8, c) +
      drop(58, -108, 9, c),
  ],
  /** The sea in front of whoever stands in it; its surface is at its upper edge. */
  seaFront: [
    '#5fc4e8',
    c =>
      shape(
        '-420,0 -340,-12 -260,4 -180,-10 -100,6 -20,-8 60,5 140,-11 220,4 300,-9 380,5 420,-4,0 420,900,0 -420,900,0',
        c,
        'opacity=".86"',
      ) +
      line(
        '-420,0 -340,-12 -260,4 -180,-10 -100,6 -20,-8 60,5 140,-11 220,4 300,-9 380,5 420,-4',
        '#ffffff',
        7,
        'opacity=".8"',
      ) +
      scatter('-300,90 -40,150 220,80 -190,250 90,300 310,230', ([x, y]) =>
        line(
          [
            [x - 44, y],
            [x - 14, y - 8],
            [x + 16, y + 5],
            [x + 46, y - 5],
          ],
          '#ffffff',
          5,
          'opacity=".5"',
        ),
      ),
  ],
  puddle: [
    '#5fc4f5',
    c =>
      shape('-92,-16 -46,-34 -6,-26 44,-38 92,-18 54,0 0,-4 -50,2', c) +
      oval(-34, -20, 24, 5, '#d3f3ff') +
      oval(32, -26, 12, 3.5, '#d3f3ff'),
  ],
  /** Of somebody who stands to the right of it. */
  shade: [
    '#171233',
    c => `<g opacity=".7">${shape('60,-26 10,-34 -40,-30 -40,-6 10,-2 60,-10', c)}${oval(-62, -18, 26, 15, c)}</g>`,
  ],
  drops: [
    '#5fc4f5',
    c => drop(0, -34, 25, c) + drop(-46, -84, 15, c) + drop(42, -92, 18, c) + dot(-9, -32, 6, '#d3f3ff'),
  ],
  leak: [
    '#5fc4f5',
    c => scatter('-40,70 0,110 36,84', ([x, h]) => rect(x - 6, -130, 12, h, c, 6) + drop(x, -130 + h + 26, 8, c)),
  ],
  rain: [
    '#5fa8f0',
    c =>
      repeat(18, i =>
        line(
          [
            [(i % 6) * 34 - 80, -142 + Math.floor(i / 6) * 52 + (i % 2) * 20],
            [(i % 6) * 34 - 90, -114 + Math.floor(i / 6) * 52 + (i % 2) * 20],
          ],
          c,
          7,
        ),
      ),
  ],
  snow: [
    '#b5defa',
    c =>
      repeat(16, i => {
        // Strews the flakes without chance, so the same picture comes out each time. The
        // remainders keep x between -90 and 89 and y between -149 and 0. Flake 5 gets 365 % 180 -
        // 90 = -85 and -(235 % 150) = -85. Because 73 shares no factor with 180, nor 47 with 150,
        // no two of the 16 flakes have the same x or the same y. A multiplier that does share one
        // could make flakes pile up in a few columns or rows.
        const [x, y] = [((i * 73) % 180) - 90, -((i * 47) % 150)];
        // A remainder other than 0 gives a round flake with a radius from 6 to 9: flake 5 has 6 +
        // 1 = 7. Every third one, starting with 0, becomes a crystal, which makes six crystals and
        // ten dots. Three bars are enough for six arms, since each is 28 long and centred on 0,0,
        // reaching out to both sides when it is turned; a fourth at 180 degrees would fall on the
        // first.
        return i % 3
          ? dot(x, y, 6 + (i % 4), c)
          : [0, 60, 120].map(a => turned(a, rect(-2.5, -14, 5, 28, c, 2), x, y)).join('');
      }),
  ],
  bubbles: [
    '#8fdcff',
    c =>
      scatter(
        '-26,-40,34 34,-74,26 -20,-112,18 42,-20,14 22,-126,11',
        ([x, y, r]) =>
          dot(x, y, r, c, 'opacity=".55"') +
          ring(x, y, r - 2, '#ffffff', 4) +
          oval(x - r * 0.35, y - r * 0.4, r * 0.24, r * 0.16, '#ffffff'),
      ),
  ],
  foam: [
    '#ffffff',
    c =>
      puffs('-62,-18,22 -36,-32,28 0,-38,34 36,-30,27 62,-16,20', '#b9e2f7') +
      puffs('-58,-22,19 -32,-38,24 4,-44,29 40,-34,22 -12,-20,22 26,-16,18', c) +
      scatter('-30,-44 10,-54 44,-38', ([x, y]) => ring(x, y, 6, '#a9dcf2', 3)),
  ],
  lightning: [
    '#ffc21f',
    c =>
      poly('8,-156 -44,-66 -8,-66 -26,0 46,-92 8,-92 38,-156', c) +
      poly('8,-156 -44,-66 -26,-66 26,-156', light(c, 0.55)),
  ],
  spark: [
    '#ffd23d',
    c =>
      [0, 72, 144, 216, 288].map(a => turned(a, straight('0,-22 10,-38 -4,-46 6,-66', c, 8), 0, -66)).join('') +
      star(0, -66, 22, '#fff3b0', 6, 0.5),
  ],
  iceCrystals: [
    '#a9e4ff',
    c =>
      [-60, -30, 0, 30, 60]
        .map((x, i) =>
          poly(
            [
              [x - 13, 0],
              [x - 9, -42 - (i % 2) * 26],
              [x, -64 - (i % 2) * 32],
              [x + 9, -42 - (i % 2) * 26],
              [x + 13, 0],
            ],
            i % 2 ? c : light(c, 0.4),
          ),
        )
        .join(''),
  ],

  // light
  lightBeam: [
    '#ffd95c',
    c => poly('-26,-420 26,-420 120,-14 -120,-14', c, 'opacity=".45"') + oval(0, -14, 120, 24, c, 'opacity=".7"'),
  ],
  glow: ['#ffd23d', c => dot(0, -100, 100, c, 'opacity=".3"') + dot(0, -100, 68, c, 'opacity=".45"')],
  rays: [
    '#ffd23d',
    c => repeat(12, i => turned(i * 30, poly('-7,-30 7,-30 26,-150 -26,-150', c, 'opacity=".6"'), 0, -150)),
  ],
  aura: [
    GOLD,
    c => {
      // The right half of the outline, from the top point on the middle line at 0,-330 round to
      // 110,-30. It stops short of the middle on purpose of the two uses below, which add 0,0 to
      // bring it back to the axis before `mirrored` supplies the left half. Held in one place, it
      // keeps both layers the same in form.
      const ray = '0,-330,0 48,-250 90,-270,0 104,-150 140,-150,0 110,-30';
      // The larger layer is fainter, and the copy at 0.78 of its size lies over it, so the light
      // is strongest near the figure. Where they overlap, about 1 - 0.65 * 0.5 = 0.675 of the
      // background is covered, against 0.35 outside. Both scale from 0,0 and so share their foot,
      // while the inner tip reaches only about 257 of the 330. Since neither is opaque, things
      // painted earlier still show through.
      return (
        moved(0, 0, mirrored(`${ray} 0,0`, c, 'opacity=".35"')) +
        moved(0, 0, mirrored(`${ray} 0,0`, c, 'opacity=".5"'), 0.78)
      );
    },
  ],

  // damage and dirt
  crack: [
    '#4a3f5c',
    c =>
      straight('-6,-120 10,-92 -10,-66 8,-38 -4,0', c, 9) +
      straight('10,-92 44,-100 62,-84', c, 6) +
      straight('-10,-66 -44,-58 -58,-72', c, 6) +
      straight('8,-38 36,-24', c, 5),
  ],
  /** An opening with a torn rim: what is behind the wall is seen in it. */
  wallHole: [
    '#3b2f52',
    c =>
      poly(
        '-70,-36 -78,-66 -66,-96 -62,-124 -26,-128 2,-146 30,-130 66,-128 64,-94 80,-70 70,-42 64,-12 28,-10 0,0 -24,-10 -58,-8',
        '#c98f70',
      ) +
      poly(
        '-56,-40 -62,-66 -50,-92 -48,-110 -18,-112 4,-126 24,-112 50,-112 52,-88 64,-68 54,-44 50,-26 24,-26 2,-16 -20,-26 -46,-22',
        c,
      ),
  ],
  shards: [
    '#8fdcff',
    c =>
      points('-50,0,-14 -16,-6,30 24,0,8 56,-4,50 0,-40,-40 38,-46,70 -36,-50,100')
        .map(([x, y, a], i) => turned(a, poly('-15,0 0,-36 17,-4', i % 2 ? light(c, 0.5) : c), x, y))
        .join(''),
  ],
  stain: [
    '#8f6a45',
    c =>
      shape('-62,-34 -34,-66 0,-56 34,-74 62,-44 50,-14 14,-18 -14,0 -48,-10', c, 'opacity=".85"') +
      dot(-72, -66, 7, c) +
      dot(68, -76, 9, c) +
      dot(30, -92, 5, c),
  ],
  flies: [
    NIGHT,
    () =>
      scatter('-40,-30,20 10,-60,-30 44,-24,70 -14,-96,10 52,-90,-50', ([x, y, a]) => moved(x, y, fly(0, 0, a), 1.7)),
  ],
  scratches: [
    '#9a5a62',
    c =>
      [-30, 0, 30]
        .map(x =>
          shape(
            [
              [x + 16, -108, 0],
              [x + 10, -54],
              [x - 16, 0, 0],
              [x - 4, -56],
            ],
            c,
          ),
        )
        .join(''),
  ],
  lipPrint: [
    '#f2305f',
    c =>
      turned(
        -14,
        shape('-50,-40,0 -18,-66 0,-56,0.2 18,-66 50,-40,0 20,-36 0,-39 -20,-36', c) +
          shape('-46,-34,0 0,-30 46,-34,0 20,-8 0,-4 -20,-8', c),
        0,
        0,
      ),
  ],
  handPrint: [
    '#e0303f',
    c =>
      shape('-30,-46 30,-50 32,-10 0,4 -28,-8', c) +
      scatter('-26,-58,-16,30 -8,-66,-5,38 12,-66,6,36 29,-58,17,28', ([x, y, a, h]) =>
        turned(a, rect(-8, -h, 16, h, c, 8), x, y + 8),
      ) +
      turned(-56, rect(-8, -34, 16, 34, c, 8), -30, -24),
  ],
} satisfies Rows;
