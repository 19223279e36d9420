// Where people work, learn, shop and get well.
import { dot, group, line, oval, pair, points, rect, repeat, shape, star } from '../draw.ts';
import { moved } from '../things/forms.ts';
import { bed, cabinet, furnish, glow, goods, lantern, pane, plant, shelf, swag, table, window } from './fittings.ts';
import { awning, building } from './landscape.ts';
import { above, below, fill, fixed, floor, H, type Scenes, TOP, tiledFloor, tiles, W, wall } from './space.ts';

export const INDOORS = {
  classroom: p => [
    wall('#f3ead2', { dado: '#dfe6c8' }),
    rect(80, 250, 590, 310, '#c79a6c', 10),
    rect(98, 268, 554, 274, '#5f8f7e', 4),
    line('140,330 280,326', '#cfe3d8', 6),
    line('140,372 240,370', '#cfe3d8', 6),
    rect(80, 556, 590, 16, '#b4875c', 4),
    fixed(
      p,
      'clock',
      dot(375, 82, 44, '#fffaf0'),
      line('375,82 375,54', '#7d6a6a', 6),
      line('375,82 394,90', '#7d6a6a', 6),
    ),
    floor('#d9b78c'),
    [60, 300, 540].map(x => table(x, 800, 160, 130, '#d8a26c') + rect(x + 40, 790, 80, 12, '#e9a08d', 3)).join(''),
  ],
  office: p => [
    wall('#e3e9f0'),
    rect(40, 190, 670, 380, '#f8fbfd', 8),
    rect(54, 204, 642, 352, p.dark ? '#5b6bb5' : '#cde8f5'),
    points('70,120,170 200,90,250 300,130,140 440,100,280 550,130,190')
      .map(([x, w, h], i) => building(p, x, w, h, i % 2 ? '#a9bfd2' : '#b9cddc', 556))
      .join(''),
    [200, 375, 545].map(x => rect(x, 190, 10, 380, '#f8fbfd')).join(''),
    floor('#b9c2d0'),
    table(60, 740, 420, 170, '#d3aa82'),
    rect(200, 610, 150, 100, '#5f6b80', 8),
    rect(210, 620, 130, 78, '#a8d0e6', 4),
    rect(264, 708, 22, 32, '#5f6b80'),
    cabinet(540, 700, 170, 220, '#a3afc2', 1, 3),
    plant(688, 702, 0.7), // beside the head of who stands at the right
  ],
  shop: () => [
    wall('#fbeed6'),
    awning(0, 130, 760, '#ee9f8c'),
    rect(0, 90, W, 44, '#c98f6a'),
    shelf(40, 290, 310, 4, '#d9a878', goods),
    shelf(400, 290, 310, 4, '#d9a878', goods),
    floor('#e0c3a0', { boards: false }),
    tiledFloor(125, '#d3b48f'),
    rect(60, 770, 630, 26, '#f3dcb8', 8),
    cabinet(80, 796, 590, 150, '#a9c9bd', 4),
    rect(520, 700, 96, 72, '#8b93a6', 8),
    rect(532, 712, 72, 26, '#cfe8d8', 4),
  ],
  restaurant: p => [
    wall('#fbe9d4', { dado: '#d9a184' }),
    window(p, 60, 300, 250, 230, { frame: '#c98f6f' }),
    rect(430, 300, 250, 200, '#8a6a5c', 10),
    [0, 1, 2, 3]
      .map(
        i =>
          line(
            [
              [456, 340 + i * 38],
              [560 + (i % 2) * 24, 340 + i * 38],
            ],
            '#f3dfc4',
            7,
          ) + dot(644, 340 + i * 38, 8, '#f0c873'),
      )
      .join(''),
    [130, 375, 620].map(x => lantern(x, 190, 0.95)).join(''),
    floor('#d9ae8a'),
    furnish('chair', 180, 960, 1, { color: '#b9694a' }),
    furnish('chair', 570, 960, 1, { color: '#b9694a' }),
    furnish('roundTable', 375, 985, 1.05),
    furnish('hotpot', 375, 816, 1.2),
    furnish('greens', 250, 822, 0.7),
    furnish('steamedFish', 500, 822, 0.7),
  ],
  gym: () => [
    wall('#e3ebf3', { dado: '#c9d9e8' }),
    rect(40, 240, 430, 420, '#f8fbfd', 8),
    rect(54, 254, 402, 392, '#c3deee', 4),
    shape('110,646,0 300,254,0 360,254,0 170,646,0', '#d9ecf6'),
    shape('230,646,0 400,300,0 420,300,0 250,646,0', '#d9ecf6'),
    furnish('poster', 610, 470, 1.9, { show: 'flexed-biceps', color: '#f2755a' }),
    floor('#b4c3d4', { boards: false }),
    tiledFloor(150, '#a6b6c9'),
    rect(500, 690, 230, 12, '#8c9ab3', 4),
    rect(500, 790, 230, 12, '#8c9ab3', 4),
    rect(500, 660, 12, 240, '#7f8da8'),
    rect(718, 660, 12, 240, '#7f8da8'),
    furnish('dumbbell', 545, 700, 0.5, { color: 'red' }),
    furnish('dumbbell', 615, 700, 0.5, { color: 'yellow' }),
    furnish('dumbbell', 685, 700, 0.5, { color: 'green' }),
    [545, 615, 685].map(x => furnish('dumbbell', x, 800, 0.55, { color: 'blue' })).join(''),
    furnish('treadmill', 190, 930, 1.05),
    furnish('barbell', 600, 960, 1.1),
  ],
  /** Seen from within; its doors are the prop `liftDoor`, two of them 180 wide in front of the way out. */
  liftInside: () => [
    wall('#cdd0dc', { y: 930 }),
    repeat(4, i => rect([96, 172, 574, 650][i]!, TOP, 4, 930 - TOP, '#bcc0cf')),
    above(150, '#e4e6ef'),
    rect(225, 96, 300, 30, '#FFF8DC', 15),
    rect(177, 412, 396, 518, '#a3a8bb', 10),
    rect(195, 430, 360, 500, '#f3e3cc'),
    rect(195, 842, 360, 12, '#fff6e8'),
    rect(195, 854, 360, 76, '#cfa883'),
    rect(275, 330, 200, 74, '#2d2a4a', 16),
    floor('#969bb0', { y: 930, boards: false }),
    tiledFloor(125, '#8c91a7', 946),
    pair(
      s => rect(375 + s * 287 - 58, 800, 116, 14, '#f1f2f8', 7) + rect(375 + s * 287 - 58, 814, 116, 5, '#a3a8bb', 2),
    ),
    rect(606, 520, 96, 240, '#e4e6ef', 16),
    repeat(10, i => dot(632 + (i % 2) * 44, 552 + Math.floor(i / 2) * 44, 14, i === 1 ? '#FFD96B' : '#b4b9ca')),
  ],
  garage: () => [
    wall('#e6e4de', { dado: '#cfd6da' }),
    rect(60, 250, 400, 630, '#c3ccd3', 8),
    repeat(12, i => rect(60, 250 + i * 54, 400, 7, '#b3bec7')),
    rect(220, 836, 80, 14, '#a3aeb8', 7),
    rect(500, 300, 220, 270, '#e3c7a2', 10),
    furnish('wheelWrench', 560, 440, 1),
    furnish('pliers', 650, 440, 0.8),
    furnish('scrubBrush', 555, 540, 0.7),
    furnish('drill', 665, 545, 0.7),
    floor('#c4c2be', { boards: false }),
    tiledFloor(188, '#b7b5b1'),
    [0, 1, 2].map(i => furnish('wheel', 650, 900 - i * 92, 1)).join(''),
  ],
  stage: () => [
    fill('#b59ac9'),
    repeat(9, i => rect(i * 84, TOP, 42, 900 - TOP, '#bda4d0')),
    star(375, 470, 150, '#cdb8dc'),
    star(375, 470, 104, '#e0cfe9'),
    pair(s =>
      shape(
        [
          [375 + s * 190, 60, 0],
          [375 + s * 230, 60, 0],
          [375 + s * 90, 1040, 0],
          [375 - s * 190, 1040, 0],
        ],
        '#FFF3C4',
        'opacity=".28"',
      ),
    ),
    floor('#d8a987', { y: 880 }),
    oval(375, 1030, 300, 70, '#f0d3b0'),
    pair(
      s =>
        shape(
          [
            [375 + s * 380, TOP, 0],
            [375 + s * 200, TOP, 0],
            [375 + s * 236, 420],
            [375 + s * 292, 930, 0],
            [375 + s * 380, 930, 0],
          ],
          '#d9788a',
        ) +
        [0, 1]
          .map(i =>
            line(
              [
                [375 + s * (262 + i * 54), 60],
                [375 + s * (306 + i * 36), 920],
              ],
              '#c4677b',
              12,
            ),
          )
          .join(''),
    ),
    repeat(6, i => swag(i * 130 - 20, 140, 150, i % 2 ? '#d9788a' : '#e38c9c')),
    below(1210, '#a37a6a'),
    repeat(8, i => dot(48 + i * 94, 1210, 20, '#FFF3C4')),
  ],
  washroom: p => [
    wall('#dcebf2'),
    tiles(0, 190, W, 680, 62, '#cfe1ea'),
    rect(40, 290, 400, 290, '#f6fafc', 12),
    rect(54, 304, 372, 262, '#bfdfec', 6),
    shape('90,566,0 270,304,0 330,304,0 150,566,0', '#d6edf5'),
    [110, 240, 370].map(x => glow(p, x, 250, 120) + dot(x, 250, 22, '#FFF3C4')).join(''),
    rect(30, 660, 420, 30, '#f3f6fa', 8),
    rect(46, 690, 388, 190, '#a9c6d4', 6),
    [140, 340]
      .map(
        x =>
          oval(x, 664, 66, 12, '#d5e3ec') +
          line(
            [
              [x, 650],
              [x, 606],
              [x + 22, 606],
              [x + 22, 622],
            ],
            '#9fb2bf',
            11,
          ),
      )
      .join(''),
    [490, 624]
      .map(
        x =>
          rect(x, 330, 122, 510, '#b9a3cf', 4) +
          rect(x + 10, 346, 102, 478, '#cbb9dd', 4) +
          dot(x + 94, 590, 8, '#8f7aa8'),
      )
      .join(''),
    floor('#c3d3dd', { boards: false }),
    tiledFloor(125, '#b4c7d3'),
  ],
  hospital: p => [
    wall('#e6f3f1', { dado: '#cfe7e3' }),
    window(p, 80, 240, 230, 250),
    rect(500, 250, 110, 110, '#fff', 16),
    rect(544, 268, 22, 74, '#ec8a86', 4),
    rect(518, 294, 74, 22, '#ec8a86', 4),
    rect(380, 190, 360, 10, '#b9c9cf', 5),
    floor('#cbdcdc', { boards: false }),
    tiledFloor(150, '#bfd2d3'),
    fixed(p, 'bed', bed(180, 690, 470, '#9fd0cd', '#b9c6cf')),
    rect(116, 520, 8, 400, '#b3c0c9'),
    rect(80, 912, 80, 10, '#b3c0c9', 5),
    rect(96, 530, 46, 70, '#d8f0f5', 10),
    line('120,600 140,700 230,770', '#c5d5dc', 4),
  ],
  hospitalCorridor: p => [
    fill('#e9f4f3'),
    above(0, '#f7fbfb'),
    shape('0,0,0 750,0,0 500,330,0 250,330,0', '#f7fbfb'),
    below(H, '#c6dad9'),
    shape('0,1334,0 250,760,0 500,760,0 750,1334,0', '#c6dad9'),
    rect(250, 330, 250, 430, '#d9ecea'),
    window(p, 310, 420, 130, 150),
    points('60,20 150,140 214,226')
      .map(([_x, y], i) =>
        shape(
          [
            [375 - (215 - i * 68), y, 0],
            [375 + (215 - i * 68), y, 0],
            [375 + (190 - i * 62), y + 44 - i * 12, 0],
            [375 - (190 - i * 62), y + 44 - i * 12, 0],
          ],
          '#FFFBE6',
        ),
      )
      .join(''),
    pair(s =>
      group(
        `translate(375 0) scale(${s} 1)`,
        shape('375,930,0 125,650,0 125,670,0 375,980,0', '#9fcac5'),
        shape('330,300,0 230,380,0 230,884,0 330,1070,0', '#f8fbfb'),
        shape('316,330,0 244,396,0 244,880,0 316,1020,0', '#a9d2cd'),
        shape('302,400,0 270,428,0 270,560,0 302,560,0', '#dff1f5'),
        shape('200,420,0 150,456,0 150,790,0 200,852,0', '#b9dbd7'),
      ),
    ),
    rect(325, 350, 100, 44, '#8cc7b8', 6),
    rect(369, 356, 12, 32, '#fff'),
    rect(359, 366, 32, 12, '#fff'),
  ],
  prison: p => [
    wall('#b9b4c6'),
    repeat(13, row =>
      repeat(6, i => {
        const pale = (row * 6 + i) % 4 === 3;
        return rect(i * 134 - (row % 2) * 66, row * 88 - 264, 126, 80, pale ? '#c6c1d1' : '#beb9ca', 8);
      }),
    ),
    rect(470, 210, 190, 190, '#8f889f', 8),
    pane(p, 484, 224, 162, 162),
    repeat(4, i => rect(500 + i * 38, 224, 13, 162, '#6f6880')),
    p.dark ? '' : shape('484,400,0 646,400,0 420,1150,0 130,1150,0', '#FFF6D8', 'opacity=".35"'),
    // Days, counted.
    [96, 216]
      .map((x, week) => {
        const days = repeat(4, i => moved(x + 14 + i * 22, 500, line('0,0 -4,60', '#8f889f', 7)));
        return days + (week ? '' : line('96,560 196,500', '#8f889f', 7));
      })
      .join(''),
    floor('#a39db3', { boards: false }),
    tiledFloor(150, '#979ba9'),
    furnish('icon:bucket', 640, 920, 1.1),
    rect(40, 770, 330, 26, '#9c7f74', 6),
    rect(40, 742, 330, 32, '#cfc7bb', 10),
    rect(56, 716, 90, 40, '#e6e0d6', 16),
    pair(s =>
      line(
        [
          [205 + s * 150, 770],
          [205 + s * 150, 640],
        ],
        '#7d768e',
        6,
      ),
    ) + pair(s => rect(205 + s * 140 - 9, 796, 18, 100, '#7f675f')),
  ],
} satisfies Scenes;
