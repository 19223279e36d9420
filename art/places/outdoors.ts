// Streets, gardens and the wild.
import { dot, group, line, oval, pair, points, rect, repeat, scatter, shape, star } from '../draw.ts';
import { furnish } from './fittings.ts';
import { building, bush, fence, fir, house, store, tree } from './landscape.ts';
import {
  above,
  below,
  cloud,
  fill,
  floor,
  ground,
  hills,
  land,
  type Scenes,
  sky,
  TOP,
  tiledFloor,
  W,
} from './space.ts';

export const OUTDOORS = {
  street: p => [
    sky(p),
    building(p, 0, 190, 560, '#cbd6e0'),
    building(p, 180, 160, 420, '#e2cdc4'),
    building(p, 330, 200, 620, '#c6d7d2'),
    building(p, 520, 240, 480, '#ddd2e2'),
    store(p, 0, 360, '#e39a86'),
    store(p, 390, 360, '#8fbfb4'),
    rect(0, 900, W, 130, '#dcd5cd'),
    rect(0, 1022, W, 16, '#c4bcb5'),
    below(1038, '#a7a9b5'),
    repeat(4, i => rect(20 + i * 200, 1170, 120, 16, '#f3efe6', 6)),
  ],
  rooftop: p => [
    sky(p),
    building(p, -20, 150, 300, '#cbd6e0', 900),
    building(p, 140, 120, 420, '#dfd0d8', 900),
    building(p, 270, 170, 260, '#c6d7d2', 900),
    building(p, 450, 130, 380, '#cfd3e4', 900),
    building(p, 590, 190, 300, '#e2d3c4', 900),
    rect(0, 790, W, 120, '#d8cfc9'),
    rect(0, 776, W, 26, '#e9e2dc', 4),
    floor('#c3bcc0', { y: 900, boards: false }),
    tiledFloor(188, '#b6aeb4', 916),
    pair(s => rect(130 + s * 60 - 7, 640, 14, 270, '#a58f86')) +
      rect(40, 560, 180, 130, '#b9a79c', 14) +
      oval(130, 562, 90, 22, '#cbbab0'),
    line('420,620 580,650 740,616', '#8f8a96', 4) +
      ['#f2b5bd', '#fff6ec', '#a9c9e8'].map((c, i) => rect(462 + i * 84, 638 + (i % 2) * 4, 64, 96, c, 4)).join('') +
      rect(414, 600, 10, 310, '#a9a3ad'),
  ],
  village: p => [
    sky(p),
    hills(740, 70, '#cbe0bd', 2),
    hills(800, 40, '#bcd8a9', 3, 60),
    house(p, 160, 880, 1.1),
    house(p, 560, 850, 0.9, '#f3e6cf', '#b9a07c'),
    tree(360, 860, 0.8),
    tree(720, 900, 1),
    fence(930),
    ground(920, '#b3d39b', '#ead4ab'),
    repeat(5, i => bush(30 + i * 26, 1240 + (i % 2) * 20, 0.5, '#98c587')),
    scatter('600,1120 660,1180 560,1220', ([x, y]) => dot(x, y, 14, '#f0b778')),
  ],
  park: p => [
    sky(p),
    hills(760, 60, '#c5e3bb', 2),
    hills(830, 40, '#b4d9ab', 3, 40),
    tree(120, 900, 1.2),
    tree(640, 880, 1),
    bush(430, 890, 0.9),
    ground(900, '#a8d29c', '#ecd9b3'),
    bush(40, 1010, 1.1, '#93c48b'),
    rect(500, 940, 190, 16, '#c79a6c', 6),
    rect(500, 900, 190, 16, '#c79a6c', 6),
    rect(520, 950, 12, 50, '#8a7a72'),
    rect(660, 950, 12, 50, '#8a7a72'),
    scatter(
      '80,1180 200,1270 640,1200 700,1080',
      ([x, y]) => star(x, y, 13, '#fff3d8', 5, 0.6) + dot(x, y, 4, '#f4c35e'),
    ),
  ],
  forest: p => [
    sky(p, '#c4dfe2'),
    [60, 190, 330, 470, 600, 720].map((x, i) => fir(x, 860, 1.35 + (i % 3) * 0.2, '#a5c7b7')).join(''),
    hills(820, 30, '#97bda4', 2),
    [-10, 130, 640, 760].map((x, i) => fir(x, 1000, 1.8 + (i % 2) * 0.3, '#7fae94')).join(''),
    ground(960, '#86b08d', '#b7b594'),
    scatter(
      '110,1120 650,1160',
      ([x, y]) =>
        rect(x - 9, y - 30, 18, 34, '#f5ead6', 6) +
        shape(
          [
            [x - 34, y - 28, 0.3],
            [x, y - 64],
            [x + 34, y - 28, 0.3],
          ],
          '#d97a6c',
        ) +
        dot(x - 10, y - 42, 5, '#fff') +
        dot(x + 10, y - 38, 4, '#fff'),
    ),
  ],
  seaside: p => [
    sky(p),
    rect(0, 640, W, 320, '#8fd0dc'),
    repeat(7, i =>
      line(
        [
          [((i * 173) % 640) + 10, 690 + i * 32],
          [((i * 173) % 640) + 50, 684 + i * 32],
          [((i * 173) % 640) + 90, 690 + i * 32],
        ],
        '#c4eaef',
        7,
      ),
    ),
    land('-40,930 180,905 400,935 620,900 800,930', '#e8f7f7'),
    land('-40,960 180,932 400,962 620,928 800,960', '#f3dfb4'),
    line('110,980 130,780 178,600', '#c79f78', 30),
    [-80, -30, 20, 70, 125, 180]
      .map(a => `<g transform="rotate(${a} 180 600)">${shape('180,600,0 250,560 340,604,0 250,590', '#86bf95')}</g>`)
      .join(''),
    star(610, 1180, 26, '#f2a184'),
    oval(180, 1230, 26, 16, '#fff3e4'),
  ],
  cliff: p => [
    sky(p),
    points('60,300 260,380 500,330 700,400')
      .map(([x, h], i) =>
        shape(
          [
            [x - 220, 900, 0],
            [x, 900 - h, 0.2],
            [x + 220, 900, 0],
          ],
          i % 2 ? '#c3cfe0' : '#cfd9e7',
        ),
      )
      .join(''),
    below(840, '#a9cfdc'),
    cloud(610, 900, 1.2, '#f3fafc'),
    cloud(700, 1090, 1.5, '#f3fafc'),
    shape(
      '-20,930,0 340,920,0.2 500,944,0.2 452,1020,0.2 476,1120,0.2 400,1220,0.2 430,1380,0.2 390,1564,0 -20,1564,0',
      '#c2a68e',
    ),
    shape('-20,915,0 340,905,0.2 512,932,0.3 480,966 330,960 160,980 -20,964,0', '#a6cc98'),
    line('120,1040 260,1060', '#ad9079', 9),
    line('240,1180 360,1160', '#ad9079', 9),
    bush(90, 930, 0.9),
    line('590,1564 640,1300 700,1180 760,1140', '#8fbccb', 8),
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
  underwater: () => [
    fill('#8fcbe3'),
    above(320, '#b9e3f0'),
    rect(0, 320, W, 260, '#a4d7ea'),
    [90, 270, 470, 640]
      .map((x, i) =>
        shape(
          [
            [x + 34, TOP, 0],
            [x + 104, TOP, 0],
            [x - 40 + i * 20, 1000, 0],
            [x - 190 + i * 20, 1000, 0],
          ],
          '#ffffff',
          'opacity=".18"',
        ),
      )
      .join(''),
    hills(840, 90, '#7fb9d3', 2),
    hills(900, 50, '#86c3c9', 3, 50),
    land('-20,960 190,930 420,965 620,930 780,960', '#f0ddb0'),
    points('70,250 120,180 650,280 700,190')
      .map(([x, h], i) =>
        line(
          [
            [x, 970],
            [x + 22, 970 - h * 0.35],
            [x - 18, 970 - h * 0.7],
            [x + 12, 970 - h],
          ],
          i % 2 ? '#7fc4a2' : '#6bb393',
          22,
        ),
      )
      .join(''),
    furnish('icon:coral', 210, 990, 1.3),
    furnish('icon:coral', 580, 1000, 1, {}, 0.5),
    furnish('icon:tropical-fish', 560, 560, 1, {}, 0.3),
    furnish('icon:tropical-fish', 170, 430, 0.7, {}, 0.45),
    furnish('icon:spiral-shell', 380, 1250, 0.7),
    repeat(14, i => dot((i * 157) % 740, 200 + ((i * 211) % 680), 6 + (i % 4) * 5, '#d9f1f8', 'opacity=".7"')),
  ],
} satisfies Scenes;
