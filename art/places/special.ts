// Weddings, the palace, journeys, a cave.
import { dot, group, type Hex, heart, line, oval, pair, rect, repeat, scatter, shape } from '../draw.ts';
import { happiness, moved, poly, turned } from '../things/forms.ts';
import { column, furnish, lantern, plant, swag } from './fittings.ts';
import { building } from './landscape.ts';
import {
  above,
  BOTTOM,
  below,
  cloud,
  fill,
  fixed,
  floor,
  hills,
  land,
  type Palette,
  runner,
  type Scenes,
  sky,
  TOP,
  W,
  wall,
} from './space.ts';

const balloon = (x: number, y: number, c: Hex) => moved(x, y, line('0,40 4,130', '#c99a8f', 3) + oval(0, 0, 34, 42, c));

const behindTheCar = (p: Palette) =>
  sky(p) +
  building(p, 86, 130, 190, '#cbd6e0', 700) +
  building(p, 226, 110, 150, '#e2cdc4', 700) +
  building(p, 516, 150, 210, '#c6d7d2', 700) +
  rect(0, 690, W, 200, '#b5b7c2') +
  shape('350,690,0 400,690,0 500,800,0 250,800,0', '#9c9eab') +
  rect(369, 706, 12, 20, '#fff') +
  rect(367, 744, 16, 30, '#fff');

export const SPECIAL = {
  palace: p => [
    wall('#f2d9b8', { y: 900 }),
    above(76, '#b9675a'),
    rect(0, -120, W, 84, '#7fb0a5'),
    [-120, -44].map(y => rect(0, y, W, 8, '#e9c06a')).join(''),
    repeat(6, i => turned(45, rect(-20, -20, 40, 40, '#e9c06a', 4), i * 125 + 62, -78)),
    repeat(10, i => rect(i * 78 + 10, 76, 42, 26, '#7fb0a5', 4) + rect(i * 78 + 18, 86, 26, 8, '#e9c06a', 3)),
    rect(190, 250, 370, 420, '#e6b45f', 14),
    rect(208, 268, 334, 384, '#cf7a63', 8),
    [0, 1, 2].map(i => cloud(290 + (i % 2) * 150, 370 + i * 90, 0.8, '#d98d74')).join(''),
    dot(375, 420, 56, '#f0c873'),
    floor('#c98f77', { y: 900, boards: false }),
    rect(150, 800, 450, 50, '#e0b58a', 6),
    rect(100, 850, 550, 56, '#d4a47b', 6),
    fixed(
      p,
      'throne',
      rect(255, 610, 240, 190, '#e3ab4c', 24),
      rect(285, 650, 180, 110, '#c9564e', 14),
      rect(245, 750, 260, 56, '#d99a3e', 12),
    ),
    runner(850, [290, 460], [150, 600], '#c9564e'),
    runner(850, [300, 312], [166, 190], '#eec06a'),
    runner(850, [450, 438], [584, 560], '#eec06a'),
    column(70, '#c4685a'),
    column(680, '#c4685a'),
    lantern(165, 230, 0.9, 106),
    lantern(585, 230, 0.9, 106),
  ],
  wedding: () => [
    wall('#fbe6ea', { y: 900 }),
    repeat(6, i => swag(i * 150 - 75, 150, 120, i % 2 ? '#f7cfd8' : '#fff5f6')),
    pair(s => rect(375 + s * 320 - 45, TOP, 90, 880 - TOP, '#f9d9e0')),
    floor('#efd3c4', { y: 900, boards: false }),
    runner(900, [280, 470], [150, 600], '#f0a6b4'),
    `<path d="M165 900V470a210 210 0 0 1 420 0V900" fill="#dff1f3" stroke="#e6c58f" stroke-width="16"/>`,
    cloud(310, 450, 0.8),
    shape('173,780 280,740 375,770 480,730 577,770 577,900,0 173,900,0', '#c3dfbd'),
    heart(375, 330, 42, '#f594aa'),
    repeat(19, i => {
      const a = Math.PI * (1 + i / 18);
      const x = 375 + Math.cos(a) * 212;
      const y = 470 + Math.sin(a) * 212;
      return (
        dot(x - 14, y + 12, 17, '#a9cfa5') +
        dot(x, y, 22 - (i % 3) * 4, ['#f594aa', '#fff', '#f9bfcb'][i % 3]!) +
        dot(x, y, 7, '#f6d489')
      );
    }),
    pair(s => plant(375 + s * 290, 980, 0.9, '#fff')),
  ],
  weddingRoom: p => [
    wall('#f9d9d2', { stripe: '#f7d0c9' }),
    floor('#d9a08c'),
    happiness(375, 530, 120, '#e0705f'),
    fixed(p, 'bed', furnish('bed', 375, 905, 1.22, { kind: 'palace', color: '#e0303f', wood: '#a8503a' }, 0.36)),
    [70, 680]
      .map(x => furnish('nightstand', x, 915, 0.95, { color: '#a8503a' }) + furnish('icon:candle', x, 790, 0.9))
      .join(''),
    [120, 630].map(x => lantern(x, 230, 1)).join(''),
    shape('200,960,0 550,960,0 660,1200,0 90,1200,0', '#d9606a'),
    shape('222,976,0 528,976,0 620,1180,0 130,1180,0', '#e58088'),
    balloon(60, 470, '#f2a0a8'),
    balloon(120, 430, '#f7c9a0'),
    balloon(690, 450, '#f2a0a8'),
    balloon(640, 500, '#f7dca0'),
  ],
  carInside: p => [
    fill('#d8c6bb'),
    above(0, '#e9dcd2'),
    shape('-20,-10,0 770,-10,0 700,210 50,210', '#e9dcd2'),
    shape('120,260,0.4 630,260,0.4 690,560,0.4 60,560,0.4', '#a8958c'),
    `<clipPath id="rearWindow">${shape('136,276,0.4 614,276,0.4 668,546 82,546', '#fff')}</clipPath>`,
    `<g clip-path="url(#rearWindow)">${moved(0, -226, behindTheCar(p))}</g>`,
    rect(20, 540, 710, 500, '#c08f7c', 60),
    pair(
      s =>
        rect(375 + s * 180 - 90, 450, 180, 130, '#c99a86', 44) +
        rect(375 + s * 180 - 164, 560, 328, 640, '#cfa28e', 60) +
        rect(375 + s * 180 - 126, 600, 252, 560, '#d9b1a0', 44) +
        rect(375 + s * 180 - 126, 850, 252, 8, '#c99a86'),
    ),
    rect(345, 1040, 60, 160, '#b98874'),
    line('30,520 120,760 330,1040', '#8c7a74', 22),
    line('720,520 630,760 420,1040', '#8c7a74', 22),
    land('-10,1190 180,1150 570,1150 760,1190', '#8f7f80'),
    rect(310, 1180, 130, 74, '#a99a9a', 14),
  ],
  aeroplane: p => [
    fill('#eef1f6'),
    rect(0, 130, W, 170, '#dde3ec'),
    [0, 1, 2]
      .map(i => rect(i * 250 + 10, 146, 230, 130, '#f6f8fb', 16) + rect(i * 250 + 100, 250, 50, 8, '#b9c3d2', 4))
      .join(''),
    [0, 1, 2, 3]
      .map(
        i =>
          rect(i * 188 + 38, 372, 112, 160, '#d3dbe6', 54) +
          rect(i * 188 + 50, 384, 88, 136, p.sky ?? (p.dark ? '#8fa0d8' : '#bfe5f8'), 43) +
          (p.dark ? dot(i * 188 + 80 + i * 8, 430, 9, '#FFF3C4') : cloud(i * 188 + 94, 470 - (i % 2) * 30, 0.5)),
      )
      .join(''),
    rect(0, 590, W, 14, '#d3dbe6'),
    floor('#a9b5cc', { boards: false }),
    [0, 1, 2]
      .map(
        i =>
          rect(i * 240 + 30, 610, 210, 250, '#7f9cc9', 40) +
          rect(i * 240 + 52, 590, 166, 84, '#f3f6fb', 24) +
          rect(i * 240 + 20, 820, 230, 70, '#8facd6', 22) +
          rect(i * 240 + 12, 750, 26, 120, '#6f87ae', 12),
      )
      .join('') +
      rect(732, 750, 26, 120, '#6f87ae', 12) +
      below(1240, '#9ba8c2'),
  ],
  /** Below deck, with the sea in the portholes. */
  shipHold: p => [
    wall('#c99a6b'),
    repeat(11, i => rect(0, i * 100 - 200, W, 5, '#b58657')),
    [0, 1]
      .map(
        i =>
          dot(i * 330 + 210, 330, 92, '#d9b45f') +
          dot(i * 330 + 210, 330, 72, p.sky ?? (p.dark ? '#6f80c4' : '#bfe5f8')) +
          `<clipPath id="porthole${i}"><circle cx="${i * 330 + 210}" cy="330" r="72"/></clipPath>` +
          `<g clip-path="url(#porthole${i})">${land('-20,352 100,340 220,356 340,342 460,356 580,342 780,354', '#7cc4dc')}</g>` +
          repeat(8, k =>
            dot(i * 330 + 210 + Math.cos((k * Math.PI) / 4) * 82, 330 + Math.sin((k * Math.PI) / 4) * 82, 5, '#b08c3e'),
          ),
      )
      .join(''),
    floor('#a8794f'),
    pair(s =>
      shape(`${375 + s * 375},-210,0 ${375 + s * 318},-210,0 ${375 + s * 330},880,0 ${375 + s * 375},880,0`, '#8f633f'),
    ),
    rect(0, 20, W, 44, '#8f633f'),
  ],
  cave: () => [
    fill('#a99bb5'),
    shape('110,930 90,560 230,300 420,250 600,360 670,620 640,930', '#c8bcd0'),
    shape('190,930 190,620 300,420 420,390 540,480 580,680 560,930', '#e4dbe4'),
    repeat(9, i =>
      shape(
        [
          [i * 92 - 30, TOP, 0],
          [i * 92 + 62, TOP, 0],
          [i * 92 + 62, -10, 0],
          [i * 92 + 16, 130 + ((i * 67) % 150), 0.2],
          [i * 92 - 30, -10, 0],
        ],
        '#8f80a0',
      ),
    ),
    land('-20,900 200,930 375,915 560,935 780,900', '#8f80a0'),
    land('-20,990 220,1010 520,985 780,1010', '#9c8dac'),
    scatter('90,960,1 650,970,1.2', ([x, y, s]) =>
      group(
        `translate(${x} ${y}) scale(${s})`,
        shape('-16,0,0 -24,-70,0 -6,-110,0 12,-70,0 14,0,0', '#9fe0e0'),
        shape('10,0,0 22,-50,0 40,-74,0 46,-36,0 34,0,0', '#7cc7d4'),
        shape('-46,0,0 -52,-36,0 -34,-58,0 -20,0,0', '#b8eeea'),
      ),
    ),
  ],
  /** Cut open: people walk on a jetty at y 690, and whoever is in the water is seen, too. */
  lake: p => [
    sky(p),
    hills(640, 46, '#b5d6a8', 2),
    below(712, '#9fd5ea'),
    below(960, '#8ecae3'),
    [60, 300, 560]
      .map(x => poly(`${x},730 ${x + 80},730 ${x - 40},${BOTTOM} ${x - 190},${BOTTOM}`, '#ffffff', 'opacity=".14"'))
      .join(''),
    land('-20,1270 190,1240 420,1275 620,1240 780,1270', '#f0ddb0'),
    scatter('40,1280,1 716,1276,1.1', ([x, y, s]) =>
      moved(x, y, line('0,0 16,-70 -12,-140 10,-210', '#7fc4a2', 20) + line('30,0 44,-50 26,-110', '#6bb393', 18), s),
    ),
    [70, 375, 680].map(x => rect(x - 11, 700, 22, 250, '#a87d58', 6)).join(''),
    rect(0, 690, W, 30, '#cfa27a'),
    repeat(10, i => rect(i * 80 + 34, 690, 4, 30, '#b48761')),
    rect(0, 730, W, 9, '#e4f6fb'),
  ],
  /** Cut open: people walk at y 640, and below them there is a hollow round 375,1010. */
  underground: p => [
    sky(p),
    hills(560, 46, '#b5d6a8', 2),
    below(640, '#cfa680'),
    land('-20,800 160,770 380,812 600,776 780,806', '#bd9270'),
    land('-20,1210 200,1180 420,1222 640,1184 780,1210', '#ab8061'),
    rect(-900, 628, W + 1800, 34, '#8fc48b'),
    repeat(16, i =>
      shape(
        [
          [i * 50 - 10, 655, 0],
          [i * 50 + 15, 688 + ((i * 7) % 3) * 8, 0.4],
          [i * 50 + 40, 655, 0],
        ],
        '#8fc48b',
      ),
    ),
    scatter('60,900,26 690,960,22 110,1180,30 660,1230,26 40,1060,16 700,740,18 250,730,14', ([x, y, r]) =>
      oval(x, y, r * 1.3, r, '#d9bd9f'),
    ),
    oval(375, 1010, 262, 182, '#9c7355'),
    oval(375, 1016, 244, 166, '#f0dcc2'),
  ],
} satisfies Scenes;
