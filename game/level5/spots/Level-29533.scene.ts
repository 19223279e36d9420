// At an auction hangs a painting from a thousand years ago, with twenty-two things in it
// that nobody had then. The expert vouches for the ball, whose paint still runs. Somebody in sunglasses buys the picture all the
// same: it is his family portrait, and only the ball isn't his.

import { dot, line, rect, scatter } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  backdrop,
  collage,
  counter,
  figure,
  fullLength,
  group,
  hearts,
  picture,
  story,
  type Thing,
  touched,
  window,
  withParts,
} from '../../../workshop/kit/index.ts';

/**
 * The middle of a spot, in the same coordinates as the figures of the painting.
 */
type Place = readonly [x: number, y: number];
/**
 * Shared by both seals, so that colour doesn't give the false one away.
 */
const RED = '#c8372d';
/** Two owners have left their seals on the painting. This one is for a phone's camera. */
const CODE = drawing(
  () =>
    rect(0, 0, 90, 90, RED, 8) +
    [
      [10, 10],
      [56, 10],
      [10, 56],
    ]
      .map(
        ([x, y]) =>
          rect(x!, y!, 24, 24, '#ffe9cf') + rect(x! + 5, y! + 5, 14, 14, RED) + rect(x! + 9, y! + 9, 6, 6, '#ffe9cf'),
      )
      .join('') +
    scatter('40,12 40,28 46,40 12,42 26,40 60,42 74,48 42,56 54,58 66,62 42,72 56,74 72,74', ([x, y]) =>
      rect(x, y, 8, 8, '#ffe9cf'),
    ),
  () => ({ x: -35, y: -35, width: 160, height: 160 }),
);
/**
 * This seal is 90 wide and is shown at size 54. The code has an equally large red square within a
 * box of 160, so at size 96 its square comes to 96 × 90 / 160 = 54 as well. Change one size or
 * box, and the two no longer match.
 */
const SEAL = drawing(
  () =>
    rect(0, 0, 90, 90, RED, 8) +
    rect(7, 7, 76, 76, 'none', 4, 'stroke="#ffe9cf" stroke-width="4"') +
    written('御览', 12, 24, 66, 42, '#ffe9cf'),
);
/** Its paint still runs. */
const RUN = '12,0,30 27,0,58 44,0,22 60,0,44';
/**
 * From each triple in RUN the first number is where a drip hangs and the third how far it runs:
 * "27,0,58" is a line down to 58 with a dot of radius 6 at its end, which still fits the height of
 * 66. In a drawing y grows downwards, in a collage upwards, so the paint at -42 hangs below the
 * ball at 14.
 */
const BALL = collage(
  [
    drawing(
      () => scatter(RUN, ([x, , to]) => line(`${x},0 ${x},${to}`, '#2f6fe0', 7) + dot(x, to!, 6, '#2f6fe0')),
      () => ({ x: 0, y: 0, width: 72, height: 66 }),
    ),
    0,
    -42,
    60,
  ],
  ['icon:soccer-ball', 0, 14, 84],
);
/**
 * Puts a bent straw into an old vessel. The straw rises by negative y, as drawings count
 * downwards, while its place at 40 in the collage lies above the middle of the cup.
 */
const sips = (cup: PropName) =>
  collage([cup, 0, 0, 76], [drawing(() => line('0,0 10,-54 30,-62', '#ff5f7f', 8)), 12, 40]);
/** A third of them look old at first sight: what is there in place of its kind's picture, and the colour that hides it. */
const DISGUISES: Readonly<Record<string, PropName | ReturnType<typeof collage>>> = {
  '5_1': sips('icon:teacup-without-handle'),
  '5_3': sips('wineJar'),
  '7_2': collage(['icon:horse', 0, 14, 96], ['icon:roller-skate', -26, -40, 34], ['icon:roller-skate', 24, -40, 34]),
};
/**
 * The keys are kind and spot, both counted from 1, as in the names of the boxes. A spot without an
 * entry keeps its own colours, such as the third headphone.
 */
const DYED: Readonly<Record<string, string>> = {
  '2_1': '#e0a24a',
  '3_1': '#5a3a4a',
  '3_2': '#ffc13d',
};
/** All of a kind: what it is, if nobody wears or holds it, how large, where, what the expert says to the last one, and its tip. */
const GROUPS: readonly (readonly [
  look: PropName | ReturnType<typeof collage> | '',
  size: number,
  places: readonly Place[],
  says: string,
  tip: string,
])[] = [
  ['', 74, [[0, 138]], '皇上怕闪光灯', '点击皇上戴的墨镜'],
  ['airConditioner', 150, [[92, 282]], '大殿是凉快，可那时候没插座', '长按墙上的空调'],
  [
    'icon:headphone',
    78,
    [
      [-285, 92],
      [-195, 92],
      [-105, 92],
    ],
    '娘娘们听的不是古琴',
    '点击娘娘头上的耳机',
  ],
  [BALL, 80, [[-312, -185]], '蹭我一手颜料，这球还没干', '点击左边的球'],
  [
    'icon:cup-with-straw',
    78,
    [
      [-90, -112],
      [0, -112],
      [90, -112],
    ],
    '御膳房还送外卖',
    '点击桌上的饮料',
  ],
  [
    '',
    72,
    [
      [132, 18],
      [262, 18],
    ],
    '两位大人在等下班',
    '点击一位大臣的表，|长按另一位大臣的表',
  ],
  [
    CODE,
    96,
    [
      [-312, 190],
      [290, -185],
    ],
    '扫个章，马就滑到门口了',
    '点击下面那枚红印章，|点击右边的马',
  ],
  [
    '',
    72,
    [
      [-244, -432],
      [-104, -432],
      [36, -432],
      [176, -432],
      [316, -432],
    ],
    '一千年前，对着谁比耶呢',
    '点击舞女比耶的手',
  ],
  [
    '',
    70,
    [
      [-236, -247],
      [-90, -232],
      [54, -247],
      [214, -240],
    ],
    '才子斗诗，拼的是电量',
    '点击才子手里的东西',
  ],
];
/** Spots that are held: the only one of the second kind, and the second of the sixth. */
const HELD = ['2_1', '6_2'];

/**
 * A square of 92 with corners of 46 is a circle. Its stroke of 8 reaches 4 beyond the edge on
 * either side, so the ring fills the box of 100 exactly and isn't cut off.
 */
const ring = drawing(
  () => rect(4, 4, 92, 92, 'none', 46, 'stroke="#ef3b4d" stroke-width="8"'),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
/**
 * The dark border is 12 wide. The window laid over it measures 716 by 934, which leaves 16 on
 * every side, so 4 of the lighter gold stay visible around the painting.
 */
const frame = drawing(
  () => rect(0, 0, 748, 966, '#9a6a35', 20) + rect(12, 12, 724, 942, '#d9a95c', 14),
  () => ({ x: 0, y: 0, width: 748, height: 966 }),
);

/** All of a kind are found. */
const finishes = GROUPS.flatMap(([, size, places], i) =>
  places.map(([x, y], j) => [
    `finish${i + 1}_${j + 1}`,
    picture('icon:check-mark-button', {
      at: [x + Math.min(size, 78) / 2, y - Math.min(size, 78) / 2],
      size: 44,
      hidden: true,
    }),
  ]),
);
/**
 * Makes one group for each kind, with a box for each place. A box is at least 78 either way: size
 * 150 gives 150 by 120, size 70 gives 78 by 78. The ring is 16 larger than the thing but at most
 * 110, so 70 gives 86 and 150 gives 110. A kind with an empty look gets no picture, because the
 * figure in the painting already wears or holds the thing. A disguise replaces the picture of its
 * kind, which is how the second spot of the seventh kind becomes a horse.
 */
const spots = GROUPS.map(([look, size, places], i): [string, Thing] => [
  `item_${i + 1}`,
  group(
    Object.fromEntries(
      places.map((at, j) => [
        `${HELD.includes(`${i + 1}_${j + 1}`) ? 'longBox' : 'clickBox'}${i + 1}_${j + 1}`,
        {
          ...touched([Math.max(size, 78), Math.max(size * 0.8, 78)], { at }),
          parts: {
            click: group({}),
            ...(look && {
              look: picture(DISGUISES[`${i + 1}_${j + 1}`] ?? look, { size, tint: DYED[`${i + 1}_${j + 1}`] }),
            }),
            wipe: picture(ring, { size: Math.max(76, Math.min(110, size + 16)), hidden: true }),
          },
        },
      ]),
    ),
  ) as Thing,
]);

/**
 * The spots don't follow the figures. Whoever moves or scales one has to move its places in GROUPS
 * too.
 */
const stand = (who: Parameters<typeof figure>[0], x: number, y: number, scale = 0.36) =>
  figure(who, { at: [x, y], scale });
/**
 * The headphones aren't part of her: they are the pictures of the third kind, laid over the three
 * at the same x.
 */
const consort = (color: 'pink' | 'sky' | 'yellow') => person('consort', { color, mood: 'happy' });
/**
 * The watch belongs to the figure, so its spot has no picture. Both spots lie 7 to the right of
 * their official.
 */
const official = (color: 'teal' | 'purple') =>
  person('official', { color, pose: 'hold', slots: { watch: { icon: 'watch', at: 'handRight', size: 120 } } });
/**
 * The slot is called `phone` whatever is in the hand. All four scholars have a spot, also the two
 * who hold something else.
 */
const scholar = (
  color: 'sky' | 'plum' | 'teal' | 'brown',
  holds: string | ReturnType<typeof collage> = 'mobile-phone',
) =>
  person('scholar', {
    color,
    mood: 'smug',
    pose: 'hold',
    slots: { phone: { icon: holds, at: 'handRight', size: 130 } },
  });
/**
 * The order sets the places: five colours, 140 apart, stand at -280, -140, 0, 140 and 280. The
 * spots on their hands are written out by hand, 36 further right, so another colour would need
 * another place in the eighth kind.
 */
const DRESSES = ['red', 'orange', 'pink', 'purple', 'teal'] as const;
type Dress = (typeof DRESSES)[number];
/**
 * The raised hand is part of the figure, so the spot over it brings no picture.
 */
const dancer = (color: Dress) =>
  person('girl', {
    wears: 'palace',
    color,
    hair: 'buns',
    mood: 'joy',
    slots: { sign: { icon: 'victory-hand', at: 'handRight', size: 200 } },
    acts: { animation: 'holdUp' },
  });

/** Holds the light. */
const sconce = drawing(
  () => rect(0, 0, 56, 10, '#c98d2e', 5) + rect(23, 6, 10, 34, '#a86f1d', 4),
  () => ({ x: 0, y: 0, width: 56, height: 40 }),
);

/**
 * The painting is moved up by 155 within a window that is moved down by 155, so its coordinates
 * are those of the scene, and the places in GROUPS can be compared with them directly. What comes
 * later lies in front: the hall is first, the dancers last.
 */
const painting = {
  hall: picture(backdrop('palace', 'evening'), { scale: 0.95, at: [0, 112] }),
  sconce: picture(sconce, { at: [-215, 217] }),
  otherSconce: picture(sconce, { at: [206, 190] }),
  candle: picture('icon:candle', { at: [-215, 267], size: 40 }),
  otherCandle: picture('icon:candle', { at: [206, 240], size: 40 }),
  seal: picture(SEAL, { at: [-312, 278], size: 54 }),
  emperor: stand(person('emperor', { mood: 'smug', slots: { glasses: { look: 'sunglasses' } } }), 0, -55, 0.42),
  consort1: stand(consort('pink'), -285, -70),
  consort2: stand(consort('sky'), -195, -70),
  consort3: stand(consort('yellow'), -105, -70),
  official1: stand(official('teal'), 125, -80),
  official2: stand(official('purple'), 255, -80),
  table: picture('table', { stands: [0, -235], size: [330, 100] }),
  scholar1: stand(scholar('sky'), -245, -350),
  scholar2: stand(scholar('plum', 'draw:fan'), -100, -350),
  scholar3: stand(scholar('teal'), 45, -350),
  scholar4: stand(scholar('brown', 'microphone'), 190, -350),
  ...Object.fromEntries(DRESSES.map((color, i) => [`dancer${i}`, stand(dancer(color), (i - 2) * 140, -545, 0.46)])),
};

/**
 * Appears on the end page only, and keeps the shocked face while animated.
 */
const expert = person('oldMan', {
  mood: 'shocked',
  slots: { glass: { icon: 'magnifying-glass-tilted-left', at: 'handRight', size: 110 } },
  acts: { animation: { motion: 'still', mood: 'shocked' } },
});
/**
 * The same person and sunglasses as the emperor in the painting, but in a suit; the likeness
 * carries the joke, so change them together.
 */
const buyer = person('emperor', {
  wears: 'suit',
  mood: 'smug',
  slots: { glasses: { look: 'sunglasses' } },
  acts: { animation: { motion: 'handsOnHips', mood: 'smug' } },
});

/**
 * Rows, part counts and the numbered lines all come from GROUPS by the same index, so they stay in
 * step. Other things are written by hand and must be kept equal: the 22 in the title is the sum of
 * all places, the three hearts match the loss at 3, and the boxes named under `vain` are those in
 * HELD. On the end page the sold picture is built anew at a quarter of its size, about 187 wide,
 * with the ball and the cooler enlarged to 240 so that they can still be made out.
 */
export default withParts(
  story({
    id: 29533,
    name: '越看越不对',
    title: '找出古画里的22处不对',
    levelType: '找茬',
    loses: { at: 3 },
    view: { at: [0, 95], width: 620 },
    teller: 'oldMan',
    messageAt: [0, -628],
    bubbles: {
      talk1: { at: [-200, 60], who: 'expert' },
      talk2: { at: [210, 60], who: 'buyer', tail: 'right', mood: 'happy' },
    },
    lines: {
      start: ['', '那个球是真的，古人就爱踢'],
      ...Object.fromEntries(GROUPS.map(([, , , says], i) => [`${i + 1}`, ['', says] as const])),
      lose: ['', '再指下去，真的也成假的了'],
      win: ['talk1', '球也是假的，没一处真的'],
      win2: ['talk2', '全是真的，那天朕就戴的这副'],
      win3: ['talk2', '就那个球，朕的孙子昨天画的'],
    } as {
      /**
       * Object.fromEntries knows its keys only as strings, so the names of the lines are spelled
       * out here; `${number}` stands for the ones made from GROUPS.
       */
      readonly [line in 'start' | 'lose' | 'win' | 'win2' | 'win3' | `${number}`]: readonly [
        '' | 'talk1' | 'talk2',
        string,
      ];
    },
    vain: {
      before_2: { longBox2_1: ['', '这块木头，手放上去凉飕飕的'] },
      before_6: { longBox6_2: ['', '这位大人的表，按住了才看得清'] },
      seal: ['', '这枚是真的，一个字一个字刻的'],
      else: ['', '这里没毛病，那时候就这样'],
      brought: ['', '这个倒是真的，一千年没洗了'],
    },
    data: {
      rows: GROUPS.map(([, , , , tips], i) => ({ id: i + 1, tips })),
      partInfo: GROUPS.map(([, , places]) => places.length),
    },
    game: {
      room: picture(backdrop('stage')),
      frame: picture(frame, { at: [0, -155] }),
      picture: window([716, 934], { painting: group(painting, { at: [0, 155] }) }, { at: [0, -155] }),
      imgNode: group(Object.fromEntries(spots)),
      finishes: group(Object.fromEntries(finishes)),
      lblProgress: counter([0, 402]),
      hearts: hearts(3, [155, 402]),
      endPage: group(
        {
          hall: picture(backdrop('stage')),
          sold: group(
            {
              border: picture(frame),
              canvas: window([716, 934], {
                hall: painting.hall,
                emperor: picture(fullLength(person('emperor', { slots: { glasses: { look: 'sunglasses' } } })), {
                  at: [0, -130],
                  size: 290,
                }),
                ball: picture(BALL, { at: [-200, -290], size: 240 }),
                cool: picture('airConditioner', { at: [200, 380], size: 240, tint: '#e0a24a' }),
              }),
            },
            { at: [5, -370], scale: 0.25 },
          ),
          expert: figure(expert, { at: [-215, -480] }),
          buyer: figure(buyer, { at: [225, -480] }),
        },
        { hidden: true },
      ),
    },
  }),
);
