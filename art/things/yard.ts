// Things of street, yard and graveyard.
import {
  dark,
  dot,
  flip,
  type Hex,
  light,
  line,
  mirrored,
  mix,
  oval,
  pair,
  path,
  rect,
  repeat,
  scatter,
  shape,
} from '../draw.ts';
import { written } from '../lettering.ts';
import {
  block,
  GOLD,
  happiness,
  holed,
  lineUp,
  moved,
  NIGHT,
  PALE,
  PAPER,
  poly,
  RED,
  STEEL,
  shine,
  spoked,
  straight,
  stroke,
  turned,
  WOOD,
} from './forms.ts';
import type { Rows } from './row.ts';

const grave = '#a9a6b8';
/** The round character for a long life, on the lid of a coffin of that colour. */
const luckySign = (c: Hex) =>
  dot(0, -232, 36, GOLD) +
  dot(0, -232, 27, c) +
  rect(-5, -250, 10, 36, GOLD, 3) +
  rect(-16, -244, 32, 7, GOLD, 3) +
  rect(-16, -227, 32, 7, GOLD, 3);

/** A track that comes towards us from the upper right: straight on, or turned away to the left. */
const track = (c: Hex, away: boolean) => {
  const at = (t: number) => {
    const near = t ** 1.6;
    return { x: 150 * (1 - t) - (away ? 460 * near * t : 0), y: 560 * near - 560, w: 12 + 118 * near };
  };
  const rail = (side: number) =>
    Array.from({ length: 9 }, (_, i) => {
      const { x, y, w } = at(i / 8);
      return [x + side * w * 0.72, y];
    });
  return (
    repeat(12, (_, t) => {
      const { x, y, w } = at(t);
      return rect(x - w, y - w * 0.11, w * 2, w * 0.22, c, w * 0.06);
    }) + pair(side => stroke(rail(side), '#8f9bb5', 11))
  );
};

export const YARD = {
  trafficLight: [
    NIGHT,
    (c, o) =>
      rect(-8, -80, 16, 80, STEEL) +
      block(104, 250, c, 0, -66, 24) +
      ['red', 'yellow', 'green']
        .map((n, i) =>
          dot(
            0,
            -272 + i * 76,
            31,
            (o.on === true || !o.on ? 'red' : o.on) === n
              ? { red: '#ff4545', yellow: '#ffd23d', green: '#3ddc7f' }[n]
              : dark(['#f2455f', '#ffc83d', '#3fbf7f'][i]!, 0.68),
          ),
        )
        .join(''),
  ],
  horseshoe: [
    STEEL,
    c =>
      line('-36,-12 -58,-66,0.9 -34,-122,0.9 34,-122,0.9 58,-66,0.9 36,-12', c, 28) +
      pair(side => [-30, -62, -98].map((y, i) => dot(side * [44, 56, 46][i]!, y, 5, NIGHT)).join('')),
  ],
  anvil: [
    NIGHT,
    c =>
      rect(-56, -24, 112, 24, c, 6) +
      rect(-24, -60, 48, 44, dark(c, 0.2)) +
      poly('-96,-98 84,-98 84,-56 -34,-56 -62,-76', light(c, 0.15)) +
      rect(-34, -114, 92, 17, '#ff8a3c', 5),
  ],
  streetLamp: [
    NIGHT,
    (c, o) =>
      (o.on ? poly('44,-330 152,-330 220,0 -24,0', '#FFE27A', 'opacity=".35"') : '') +
      block(60, 20, c, 0, 0, 6) +
      stroke('0,-8 0,-310 30,-356 96,-356', c, 16) +
      shape('38,-330,0.2 60,-368,0.3 136,-368,0.3 158,-330,0.2', c) +
      rect(48, -336, 100, 18, o.on ? '#fff3b0' : PALE, 9),
  ],
  sign: [
    '#e0a15a',
    (c, o, put) =>
      block(16, 220, dark(c, 0.3)) +
      block(220, 120, c, 0, -100, 12) +
      rect(-98, -208, 196, 96, PAPER, 7) +
      (o.text
        ? written(o.text, -88, -202, o.show ? 92 : 176, 84, '#4a3558', 56)
        : o.show
          ? put(o.show, -42, -202, 84)
          : o.plain
            ? ''
            : [150, 120, 134].map((w, i) => rect(-78, i * 26 - 192, w, 9, '#b8a79a', 4)).join('')) +
      (o.text && o.show ? put(o.show, 10, -202, 84) : ''),
  ],
  banner: [
    '#e0303f',
    (c, o) =>
      pair(s => rect(s * 176 - 7, -200, 14, 200, WOOD, 6) + dot(s * 176, -204, 12, GOLD)) +
      shape('-172,-186,0.1 0,-172 172,-186,0.1 172,-82,0.1 0,-66 -172,-82,0.1', c) +
      line('-160,-174 0,-160 160,-174', GOLD, 6) +
      line('-160,-94 0,-79 160,-94', GOLD, 6) +
      (o.wedding ? happiness(0, -120, 62, GOLD) : '') +
      (o.text ? written(o.text, -150, -154, 300, 64, '#fff4c8', 60) : ''),
  ],
  /** An old farmhouse from the front; somebody may stand behind its window. A `plain` one has no door. */
  farmhouse: [
    '#ead3ae',
    (c, o) =>
      holed('-320,-470,0 320,-470,0 320,0,0 -320,0,0', ['40,-390,0 260,-390,0 260,-200,0 40,-200,0'], c) +
      scatter('-280,-420 -20,-140 -20,-430 200,-110 288,-300', ([x, y]) =>
        repeat(3, i => rect(x - 26 + (i % 2) * 14, y + i * 15, 38, 11, dark(c, 0.22), 3)),
      ) +
      block(664, 44, '#9a93a8') +
      repeat(9, i => rect(i * 74 - 324, -40, 66, 34, light('#9a93a8', 0.25), 10)) +
      (o.plain
        ? ''
        : rect(-246, -300, 176, 300, dark(WOOD, 0.25), 8) +
          repeat(4, i => rect(i * 37 - 232, -286, 34, 286, light(WOOD, 0.12))) +
          dot(-96, -138, 9, GOLD)) +
      straight('40,-390 260,-390 260,-200 40,-200 40,-390', dark(WOOD, 0.25), 14) +
      block(264, 20, dark(WOOD, 0.35), 150, -188, 5) +
      poly('-372,-452 -312,-570 312,-570 372,-452', '#6f7089') +
      repeat(4, row => {
        const reach = 318 + row * 15;
        return repeat(13, i =>
          oval((i - 6) * (reach / 6.5), -542 + row * 29, reach / 13, 15, row % 2 ? '#83849c' : '#7a7b94'),
        );
      }) +
      block(650, 18, dark('#6f7089', 0.3), 0, -560, 9),
    () => rect(34, -396, 232, 204, NIGHT),
    [150, -262, 0.7],
  ],
  /** The colour is that of its coat. */
  /** Paper flowers on a stand, as they are brought to funerals. */
  funeralWreath: [
    '#ffffff',
    c =>
      pair(side => line(`${side * 20},-60 ${side * 58},0`, WOOD, 11)) +
      dot(0, -130, 92, '#3f9a62') +
      repeat(12, i => {
        const turn = (i * Math.PI) / 6;
        const [x, y] = [Math.cos(turn) * 72, Math.sin(turn) * 72 - 130];
        return dot(x, y, 21, i % 2 ? '#ffd45a' : c) + dot(x, y, 8, '#f08aa8');
      }) +
      dot(0, -130, 44, c),
  ],
  scarecrow: [
    '#c79a5e',
    c =>
      line('0,0 0,-250', WOOD, 13) +
      line('-132,-214 132,-214', WOOD, 13) +
      pair(side => [-14, 0, 14].map(y => line(`${side * 112},-214 ${side * 150},${y - 214}`, GOLD, 6)).join('')) +
      shape('-114,-240,0 114,-240,0 118,-190,0 58,-184,0 68,-62,0 -68,-62,0 -58,-184,0 -118,-190,0', c) +
      line('0,-238 0,-66', dark(c, 0.25), 5) +
      dot(0, -278, 44, '#ecd5a4') +
      pair(side => dot(side * 16, -284, 6, NIGHT)) +
      line('-16,-258 0,-252 16,-258', NIGHT, 4) +
      shape('-40,-306,0 40,-306,0 32,-356,0.4 -32,-356,0.4', dark(c, 0.35)) +
      oval(0, -306, 74, 13, dark(c, 0.35)),
  ],
  fence: [
    '#e8b878',
    c =>
      rect(-180, -92, 360, 14, dark(c, 0.12)) +
      rect(-180, -44, 360, 14, dark(c, 0.12)) +
      repeat(7, i =>
        shape(
          [
            [i * 52 - 174, -110, 0],
            [i * 52 - 156, -134, 0.2],
            [i * 52 - 138, -110, 0],
            [i * 52 - 138, 0, 0],
            [i * 52 - 174, 0, 0],
          ],
          c,
        ),
      ),
  ],
  stairs: [
    '#d8934f',
    c =>
      repeat(
        5,
        i =>
          rect(-150 + i * 60, -(i + 1) * 46, 300 - i * 60, 46, dark(c, 0.18)) +
          rect(-156 + i * 60, -(i + 1) * 46 - 3, 306 - i * 60, 14, light(c, 0.2), 4),
      ),
  ],
  ladder: [
    '#c9824c',
    c =>
      pair(s => turned(s * -2.5, rect(-9, -320, 18, 320, c, 7), s * 58)) +
      repeat(5, i => rect(-52 + i * 2, -56 - i * 58, 104 - i * 4, 16, dark(c, 0.2), 6)),
  ],
  bridge: [
    '#c9824c',
    (c, o) =>
      pair(s => block(24, 150, dark(c, 0.35), s * 190, 0, 6)) +
      repeat(11, i => {
        const x = (i - 5) * 35;
        const y = -44 + Math.cos((x / 190) * 1.57) * 26;
        return o.broken && i > 3 && i < 7
          ? ''
          : turned(
              o.broken && (i === 3 || i === 7) ? (i - 5) * -17 : 0,
              rect(-16, 0, 32, 34, i % 2 ? c : light(c, 0.15), 5),
              x,
              y,
            );
      }) +
      (o.broken
        ? pair(s => line(flip('190,-140 120,-100 84,-20', s), '#e0b070', 11))
        : line('-190,-140 0,-88 190,-140', '#e0b070', 11) +
          [-120, -60, 0, 60, 120]
            .map(x =>
              line(
                [
                  [x, -92 - (x / 190) ** 2 * 48],
                  [x, -22],
                ],
                '#e0b070',
                6,
              ),
            )
            .join('')),
  ],
  cage: [
    STEEL,
    (c, o) =>
      (o.open
        ? repeat(3, i => rect(136 + i * 20, -296 - i * 8, 9, 280 + i * 16, c, 4)) +
          straight('126,-250 188,-262', c, 9) +
          straight('126,-60 188,-50', c, 9)
        : repeat(7, i => rect(-108 + i * 34, -300, 12, 292, c, 5)) +
          rect(62, -176, 38, 46, GOLD, 6) +
          dot(81, -156, 7, NIGHT)) +
      pair(s => rect(s * 120 - 9, -310, 18, 306, dark(c, 0.15), 6)) +
      [0, -298].map(y => block(270, 22, dark(c, 0.25), 0, y, 8)).join(''),
    c => rect(-116, -298, 232, 280, '#5a5478', 4) + repeat(6, i => rect(-94 + i * 36, -298, 7, 280, dark(c, 0.35))),
  ],
  birdcage: [
    GOLD,
    (c, o, put) =>
      oval(0, -22, 100, 15, dark(c, 0.3)) +
      line('-70,-88 70,-88', '#8f5a38', 9) +
      lineUp(put, o.inside ?? [], 0, -86, 130, 130) +
      repeat(7, i => line(`${i * 32 - 96},-20,0 ${i * 32 - 96},-168 ${(i * 32 - 96) * 0.62},-226 0,-252,0`, c, 6)) +
      [-20, -168].map(y => oval(0, y, 98, 13, 'none', `stroke="${dark(c, 0.15)}" stroke-width="8"`)).join('') +
      block(208, 20, dark(c, 0.2), 0, 0, 9) +
      dot(0, -270, 15, 'none', `stroke="${dark(c, 0.2)}" stroke-width="8"`),
  ],
  /** A cage as whoever sits in it sees it. */
  bars: [
    GOLD,
    c =>
      repeat(6, i => rect(i * 68 - 174, -440, 8, 440, c, 4) + rect(i * 68 - 174, -440, 3, 440, light(c, 0.5), 2)) +
      [-440, -12].map(y => rect(-190, y, 380, 12, dark(c, 0.2), 6)).join(''),
  ],
  /** Its top has a round hollow for something to stand in. */
  stonePillar: [
    '#b3aec2',
    c =>
      block(112, 26, dark(c, 0.2)) +
      block(84, 170, c, 0, -24, 4) +
      pair(s => rect(s * 24 - 3, -186, 6, 154, dark(c, 0.14), 3)) +
      block(116, 30, light(c, 0.15), 0, -190, 8) +
      oval(0, -220, 58, 15, light(c, 0.35)) +
      oval(0, -220, 34, 9, dark(c, 0.5)),
  ],
  gravestone: [
    grave,
    c =>
      mirrored('0,-196 60,-180 76,-128 76,0,0 0,0,0', dark(c, 0.15)) +
      mirrored('0,-186 50,-172 64,-124 64,-12,0 0,-12,0', light(c, 0.15)) +
      rect(-7, -158, 14, 66, dark(c, 0.3), 4) +
      rect(-24, -142, 48, 14, dark(c, 0.3), 4) +
      [-60, -34].map(y => rect(-36, y, 72, 9, dark(c, 0.2), 4)).join('') +
      [-70, 66]
        .map(x =>
          shape(
            [
              [x - 22, 0, 0],
              [x - 14, -26, 0],
              [x - 4, -6, 0],
              [x + 4, -34, 0],
              [x + 10, -6, 0],
              [x + 22, -20, 0],
              [x + 24, 0, 0],
            ],
            '#57b36a',
          ),
        )
        .join(''),
  ],
  coffin: [
    '#8f5236',
    (c, o) =>
      shape('-52,-330,0.1 52,-330,0.1 96,-240,0.1 60,0,0.1 -60,0,0.1 -96,-240,0.1', dark(c, 0.25)) +
      (o.open
        ? shape('-42,-316,0 42,-316,0 82,-238,0 50,-14,0 -50,-14,0 -82,-238,0', '#8a2b4d')
        : shape('-42,-316,0 42,-316,0 82,-238,0 50,-14,0 -50,-14,0 -82,-238,0', light(c, 0.1)) +
          luckySign(light(c, 0.1))) +
      (o.open
        ? moved(
            150,
            0,
            turned(
              9,
              shape('-46,-316,0 38,-316,0 78,-238,0 46,-14,0 -54,-14,0 -86,-238,0', c) + moved(-4, 0, luckySign(c)),
            ),
          )
        : ''),
  ],
  well: [
    grave,
    (c, o) =>
      pair(s => rect(s * 98 - 9, -280, 18, 200, WOOD)) +
      mirrored('0,-340,0 134,-268,0 0,-268,0', '#d8623f') +
      (o.open === false
        ? oval(0, -112, 122, 28, dark(WOOD, 0.1)) + oval(0, -120, 122, 28, WOOD)
        : rect(-3, -268, 6, 110, '#e8c48a') + oval(0, -112, 116, 26, light(c, 0.3)) + oval(0, -110, 94, 18, NIGHT)) +
      shape('-116,-110,0 -60,-92 60,-92 116,-110,0 108,-8,0.2 0,8 -108,-8,0.2', c) +
      repeat(9, i =>
        rect(-98 + (i % 3) * 66 + (Math.floor(i / 3) % 2) * 16, -82 + Math.floor(i / 3) * 27, 48, 17, dark(c, 0.14), 6),
      ),
  ],
  cauldron: [
    '#c98a2e',
    (c, o) =>
      (o.on === false
        ? ''
        : repeat(5, i =>
            shape(
              [
                [i * 34 - 84, 0, 0.4],
                [i * 34 - 90, -24],
                [i * 34 - 70, -66 - (i % 2) * 16, 0],
                [i * 34 - 48, -24],
                [i * 34 - 52, 0, 0.4],
              ],
              i % 2 ? '#ffc23d' : '#ff7a2e',
            ),
          )) +
      pair(
        s =>
          stroke(flip('60,-90 84,-14', s), dark(c, 0.3), 18) +
          stroke(flip('96,-180 130,-210 122,-236', s), dark(c, 0.2), 14),
      ) +
      mirrored('0,-236 76,-232,0.4 112,-160 80,-74 0,-60', c) +
      mirrored('0,-176 110,-176,0 112,-150,0 0,-150,0', dark(c, 0.22)) +
      repeat(5, i => dot((i - 2) * 42, -163, 8, '#ffe39a')) +
      (o.open
        ? oval(0, -234, 76, 16, dark(c, 0.6))
        : mirrored('0,-312 12,-298,0.3 60,-268 84,-232,0 0,-228,0', light(c, 0.15)) + dot(0, -314, 13, '#d8323f')),
  ],
  statue: [
    grave,
    c =>
      block(190, 46, dark(c, 0.25), 0, 0, 8) +
      mirrored('0,-96 70,-100 108,-62 96,-44,0.3 0,-44,0', dark(c, 0.06)) +
      mirrored('0,-230 36,-222 66,-180 54,-90 0,-84', c) +
      dot(0, -258, 50, light(c, 0.12)) +
      dot(0, -312, 17, dark(c, 0.1)) +
      pair(s => line(flip('28,-260 19,-255 10,-260', s), dark(c, 0.5), 4.5) + oval(s * 50, -250, 9, 18, c)) +
      line('-10,-236 0,-232 10,-236', dark(c, 0.5), 4.5) +
      oval(0, -126, 30, 14, light(c, 0.2)),
  ],
  cannon: [
    NIGHT,
    c =>
      turned(
        -24,
        shape('-70,-34 -60,-48 150,-34,0.1 150,34,0.1 -60,48 -70,34', c) +
          rect(140, -42, 22, 84, dark(c, 0.3), 6) +
          rect(10, -42, 14, 84, GOLD, 4) +
          line('-70,0 -92,-10', '#e8c48a', 7),
        -20,
        -110,
      ) +
      poly('-120,0 -40,-80 60,-60 70,-20 -60,-10', WOOD) +
      spoked(30, 56, dark(WOOD, 0.2)),
  ],
  gasCylinder: [
    '#3f9be0',
    c =>
      block(22, 24, STEEL, 0, -196, 4) +
      block(54, 12, NIGHT, 0, -216, 5) +
      shape('-30,-200,0.6 30,-200,0.6 54,-160 54,-8,0.3 -54,-8,0.3 -54,-160', c) +
      rect(-54, -120, 108, 22, '#fff') +
      block(112, 16, dark(c, 0.25), 0, 0, 6) +
      shine(-38, -170, 36),
  ],
  counter: [
    '#e0a15a',
    (c, o, put) =>
      block(380, 170, c, 0, 0, 6) +
      repeat(4, i => rect(-176 + i * 90, -150, 80, 130, dark(c, 0.1), 6)) +
      block(410, 22, light(c, 0.35), 0, -164, 8) +
      lineUp(put, o.inside, 0, -182, 90, 96),
  ],
  stall: [
    '#f2455f',
    (c, o, put) =>
      pair(s => rect(s * 166 - 6, -380, 12, 380, WOOD)) +
      block(360, 120, '#e0a15a', 0, 0, 6) +
      rect(-180, -126, 360, 18, '#f6d9a8', 6) +
      lineUp(put, o.inside ?? ['watermelon', 'red-apple', 'banana', 'leafy-green'], 0, -122, 76, 82) +
      repeat(8, i =>
        shape(
          [
            [i * 50 - 200, -400, 0],
            [i * 50 - 150, -400, 0],
            [i * 50 - 150, -330, 0],
            [i * 50 - 175, -308],
            [i * 50 - 200, -330, 0],
          ],
          i % 2 ? '#fff6ec' : c,
        ),
      ),
  ],
  swing: [
    '#c9824c',
    c =>
      pair(s => stroke(flip('150,0 110,-390', s), c, 15) + rect(s * 50 - 3, -384, 6, 290, '#e8c48a')) +
      block(250, 17, dark(c, 0.2), 0, -384, 7) +
      block(130, 16, '#f2596f', 0, -86, 6),
  ],
  /** Laid out flat when `folded`, only its thin inside when `bare`; somebody fits between its flaps. */
  tent: [
    '#ff9a3d',
    (c, o) => {
      if (o.folded) {
        return (
          shape('-270,-12 -190,-58 40,-70 230,-52 278,-8 120,16 -130,18', dark(c, 0.16)) +
          shape('-262,-22 -186,-64 40,-76 222,-58 268,-18 116,4 -126,6', c) +
          stroke('-150,-48 -40,-36 70,-50', dark(c, 0.14), 7) +
          stroke('30,-20 120,-28 190,-20', dark(c, 0.14), 7)
        );
      }
      if (o.bare) {
        const thin = mix(c, '#fff3d0', 0.75);
        return (
          shape('-232,0,0 -120,-130 0,-300,0.1 120,-130 232,0,0', dark(thin, 0.1)) +
          shape('-96,0,0 -50,-110 0,-286,0 50,-110 96,0,0', dark(thin, 0.24)) +
          pair(s => stroke(flip('150,-30 112,-92 60,-150', s), light(thin, 0.5), 7))
        );
      }
      return (
        poly('0,-350 -290,0 290,0', dark(c, 0.14)) +
        poly('0,-350 -250,0 250,0', c) +
        pair(s => poly(flip('96,-216 130,-168 190,0 130,0', s), light(c, 0.55))) +
        poly('0,-262 -112,0 112,0', '#5b3a5e') +
        pair(s => shape(flip('0,-268,0 134,0,0 96,0,0 60,-70 44,-130', s), light(c, 0.3))) +
        pair(s => dot(s * 62, -100, 9, GOLD)) +
        dot(0, -350, 12, GOLD)
      );
    },
  ],
  /** The edge of a roof, seen from the air: people stand on its upper side. */
  roofEdge: [
    '#d9b8a6',
    c =>
      rect(-400, -460, 800, 460, c) +
      repeat(6, row =>
        repeat(6, i => rect(-385 + i * 150 - (row % 2) * 75, -400 + row * 70, 110, 14, dark(c, 0.1), 7)),
      ) +
      rect(-410, -480, 820, 44, light(c, 0.45), 10) +
      rect(-400, -438, 800, 14, dark(c, 0.18)),
  ],
  /** Firemen blow it up below somebody who might fall. */
  airCushion: [
    '#ffb62e',
    c =>
      shape('-250,-30 -262,-110 -230,-150 0,-138 230,-150 262,-110 250,-30 200,0 -200,0', dark(c, 0.22)) +
      shape('-256,-104 -226,-150 0,-136 226,-150 256,-104 200,-74 0,-66 -200,-74', c) +
      oval(0, -106, 96, 24, '#fff6ec') +
      oval(0, -106, 60, 15, RED) +
      pair(s => shape(flip('150,-142 196,-146 216,-116 160,-112', s), light(c, 0.45))),
  ],
  woodenTub: [
    '#c08a52',
    c =>
      rect(-86, -142, 22, 60, dark(c, 0.15), 8) +
      rect(64, -142, 22, 60, dark(c, 0.15), 8) +
      shape('-70,0,0 -86,-112,0 86,-112,0 70,0,0', c) +
      [-44, -15, 15, 44].map(x => line(`${x * 1.2},-108 ${x},-4`, dark(c, 0.2), 4)).join('') +
      shape('-82,-84,0 82,-84,0 80,-70,0 -80,-70,0', dark(c, 0.4)) +
      shape('-74,-30,0 74,-30,0 72,-16,0 -72,-16,0', dark(c, 0.4)) +
      oval(0, -112, 86, 17, dark(c, 0.45)),
  ],
  /** Firemen hold it, or it stands by itself. */
  rescueNet: [
    RED,
    c =>
      pair(s => line(flip('236,-108 248,0', s), dark(c, 0.3), 12) + line(flip('120,-76 128,0', s), dark(c, 0.3), 12)) +
      oval(0, -110, 250, 44, '#fff6ec') +
      [-180, -120, -60, 0, 60, 120, 180]
        .map(x => {
          const half = 44 * Math.sqrt(1 - (x / 250) ** 2);
          return line(`${x},${-110 - half} ${x},${-110 + half}`, '#c9a878', 5);
        })
        .join('') +
      [-24, 0, 24]
        .map(y => {
          const half = 250 * Math.sqrt(1 - (y / 44) ** 2);
          return line(`${-half},${y - 110} ${half},${y - 110}`, '#c9a878', 5);
        })
        .join('') +
      oval(0, -110, 250, 44, 'none', `stroke="${c}" stroke-width="18"`),
  ],
  rails: ['#8a5a3c', (c, o) => track(c, Boolean(o.open))],
  /** An axe whose blade can be told from its handle. */
  hatchet: [
    STEEL,
    c =>
      rect(-9, -150, 18, 150, '#a8703f', 8) +
      path('M-16 -142 L22 -142 Q58 -146 74 -166 Q92 -116 74 -66 Q58 -88 22 -92 L-16 -92 Z', c) +
      path('M74 -166 Q92 -116 74 -66 Q66 -78 58 -84 Q70 -116 58 -148 Q66 -154 74 -166 Z', light(c, 0.6)),
  ],
  /** It snaps shut, and somebody is caught. */
  jawTrap: [
    STEEL,
    c =>
      line('70,-10 104,2 130,-8', dark(c, 0.4), 8) +
      path('M-74 -12 Q-72 -92 0 -92 Q72 -92 74 -12 L54 -12 Q52 -70 0 -70 Q-52 -70 -54 -12 Z', dark(c, 0.25)) +
      pair(s =>
        path(`M${34 * s} -60 L${18 * s} -38 L${14 * s} -68 Z M${54 * s} -34 L${28 * s} -24 L${48 * s} -52 Z`, c),
      ) +
      block(170, 22, dark(c, 0.45), 0, 0, 10),
  ],
  /** Sets the points of a track: `on` when it has been thrown. */
  pointsLever: [
    RED,
    (c, o) =>
      block(120, 26, '#57506b', 0, 0, 8) +
      block(74, 40, '#7d7494', 0, -18, 8) +
      turned(
        o.on ? 38 : -38,
        rect(-8, -150, 16, 150, STEEL, 8) + dot(0, -150, 24, c) + dot(-7, -157, 7, light(c, 0.5)),
        0,
        -40,
      ),
  ],
} satisfies Rows;
