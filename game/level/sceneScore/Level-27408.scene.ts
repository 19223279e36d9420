// He has bought "a few" watermelons, because they were cheap. There are seventy-two, and winter melons are cheap as well.
// She scolds him, and wears one as a bun.

import { oval } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  component,
  figure,
  group,
  picture,
  type Thing,
} from '../../../workshop/kit/index.ts';
import { sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
const sways = component('NodeAnimation', { motion: 'swing', size: 6, seconds: 2.4 });

const wife = person('woman', {
  color: 'orange',
  acts: {
    asks: { motion: 'handsOnHips', mood: 'angry' },
    animation2: { motion: 'idle', mood: 'joy' },
    faints: { motion: 'idle', mood: 'dizzy' },
  },
});
const husband = person('man', {
  color: 'green',
  acts: { sorry: { motion: 'hugSelf', mood: 'smug' }, animation2: { motion: 'phone', mood: 'joy' } },
});

/** Some pass for something else, and are melons all the same. All sizes are parts of a melon's. */
const cover = (what: Art | PropName, size: number, up = 0, side = 0) => ({ what, size, up, side });
const DRESSED = {
  frog: [cover('icon:eyes', 0.8, 0.42)],
  lamp: [cover('lampshade', 1.15, 0.3)],
  cushion: [cover('pillow', 1.2, -0.12)],
  vase: [cover('icon:tulip', 0.62, 0.62)],
  clock: [cover('wallClock', 0.6, -0.06)],
  tourist: [cover('strawHat', 1.1, 0.42), cover('icon:sunglasses', 0.66)],
  belly: [
    cover(
      drawing(() => oval(0, 0, 60, 58, '#33a86d') + oval(0, -3, 56, 52, '#3dbf7f')),
      0.94,
      0.06,
    ),
  ],
} as const;
/** As his wife's hair. */
const BUN = '#a2542c';
type Dress = keyof typeof DRESSED | `#${string}`;
type Row = readonly [count: number, x: number, y: number, gap: number, size: number, as?: readonly (Dress | '')[]];
/** They lie in rows from a place to the right, `gap` apart. Those behind the furniture show no more than their tops. */
const BEHIND: readonly Row[] = [[5, -150, -62, 70, 92]];
/** The lamp and the balloons are melons as well. */
const HANGING: readonly Row[] = [
  [1, -60, 306, 0, 92, ['lamp']],
  [3, -70, 172, 84, 74, ['#f2604f', '#ffc93d', '#4aa3e8']],
];
const IN_SIGHT: readonly Row[] = [
  [1, -262, 264, 0, 66],
  [3, -322, 208, 60, 66, ['', 'tourist']],
  [3, -322, 106, 60, 62, ['clock']],
  [3, -322, 6, 60, 62],
  [3, -322, -94, 60, 62, ['', '', 'clock']],
  [3, -322, -190, 60, 62],
  [3, 212, 66, 60, 64, ['vase', '', 'vase']],
  [3, 212, 166, 60, 64, ['', 'vase']],
  [3, -150, -150, 80, 76, ['cushion', 'cushion', 'cushion']],
  [3, -180, -290, 84, 66],
  [3, -325, -300, 56, 62],
  [3, -140, -385, 84, 62, ['#f2604f', '#ffc93d', '#4aa3e8']],
  [4, -325, -630, 66, 74],
  [3, -292, -572, 66, 74],
  [2, -259, -514, 66, 74],
  [1, -226, -456, 66, 74, ['tourist']],
  [4, -120, -480, 62, 62, ['', 'frog', '', 'frog']],
  [5, -76, -640, 60, 64],
  [4, -46, -586, 60, 64],
  [1, 130, -26, 0, 92, [BUN]],
  [1, 100, 298, 0, 62],
  [1, 344, -380, 0, 64],
  [1, 344, -460, 0, 64],
];
/** In another colour it hangs upside down, by its stalk: a balloon. */
const melon = (at: readonly [number, number], size: number, as?: Dress, angle = 0): Thing => {
  if (!as) return picture('melon', { at, size, angle });
  if (!(as in DRESSED)) return picture(drawProp('melon', { color: as as '#ffffff' }), { at, size, angle: 180 });
  const pieces = DRESSED[as as keyof typeof DRESSED].map(({ what, size: part, up, side }, i) => [
    `as${i}`,
    picture(what, { at: [side * size, up * size], size: part * size }),
  ]);
  return picture('melon', { at, size }, Object.fromEntries(pieces));
};
const melons = (rows: readonly Row[], from: number) => {
  const all = rows.flatMap(([count, x, y, gap, size, as = []]) =>
    Array.from({ length: count }, (_, i) =>
      melon([x + i * gap, y], size, as[i] || undefined, ((i * 37 + y) % 30) - 15),
    ),
  );
  return Object.fromEntries(all.map((one, i) => [`melon${from + i}`, one])) as {
    readonly [name in `melon${number}`]: Thing;
  };
};
const behind = melons(BEHIND, 1);
const hanging = melons(HANGING, 1 + Object.keys(behind).length);
const inSight = melons(IN_SIGHT, 1 + Object.keys({ ...behind, ...hanging }).length);
const string = (x: number, y: number, angle = 0) =>
  picture(drawProp('fishingLine', { color: 'brown' }), { at: [x, y], size: [12, 170], angle });

export default sceneScoreScene({
  id: 27408,
  name: '满屋都是西瓜',
  title: '找出七十二个西瓜',
  loses: {},
  levelType: '找茬',
  view: { at: [0, -200], width: 740 },
  bubbles: {
    nv_talk: { at: [110, 40], who: 'ren1' },
    nan_talk: { at: [250, -20], who: 'ren2', tail: 'right' },
  },
  vain: { gui: ['nan_talk', '这个真不是，它自己走来的'] },
  lines: {
    '10001': ['nv_talk', '你说就买了几个西瓜'],
    some: ['nan_talk', '一毛一斤，我没忍住'],
    got_5: ['nan_talk', '一个一个来，瓜皮薄'],
    got_20: ['nv_talk', '书架是放书的，你读西瓜呀'],
    got_40: ['nan_talk', '慢点，那个我取了名字'],
    got_60: ['nv_talk', '我看见地板了，十年没见'],
    // What he says of those that look like something else, while they are there.
    denies_balloons: ['nan_talk', '那三个是气球，我吹的'],
    denies_cushions: ['nan_talk', '沙发上是抱枕，别捏，会出汁'],
    denies_lamp: ['nan_talk', '灯罩里真是灯，甜的'],
    denies_belly: ['nan_talk', '看我干嘛，我是吃胖的'],
    denies_balls: ['nan_talk', '地上那三个是皮球，有点沉'],
    denies_painting: ['nan_talk', '墙上那个是画，名家画的'],
    denies_bun: ['nv_talk', '看我干嘛，我这是丸子头'],
    melon67: ['nv_talk', '就这一个，我留着敷脸的'],
    melon68: ['nan_talk', '这画，刚从冰箱里拿出来'],
    denies_frogs: ['nan_talk', '那俩是青蛙，怕生，不爱跳'],
    under_cat: ['nv_talk', '猫今天怎么不爱动'],
    '10002': ['nv_talk', '七十二个，总算搬完了'],
    win: ['nan_talk', '老婆，冬瓜今天五分一斤'],
  },
  steps: [],
  game: {
    touchNode: area(
      [760, 1400],
      {},
      {
        room: picture(backdrop('room')),
        frame: picture('pictureFrame', { at: [100, 300], size: [112, 132] }),
        strings: group({
          string6: string(-60, 400),
          string7: string(-54, 66, -10),
          string8: string(14, 62),
          string9: string(82, 66, 10),
        }),
        hiddenLayer: group({ ...behind, ...hanging }),
        shelf: picture('bookshelf', { stands: [-262, -240], size: [210, 430] }),
        sofa: picture('sofa', { stands: [-10, -260], size: 380 }),
        side: picture('wallShelf', { at: [270, 30], size: 200 }),
        side2: picture('wallShelf', { at: [270, 130], size: 200 }),
        ren1: figure(wife, { at: [130, -490], scale: 0.86, starts: 'asks' }),
        ren2: figure(husband, { at: [255, -520], scale: 0.9, starts: 'sorry' }),
        gui: picture('icon:turtle', { at: [-300, -392], size: 84 }),
        itemLayer: group(inSight),
        watermelon_take: melon([255, -312], 122, 'belly'),
        watermelon_cat: picture('melon', { at: [300, -620], size: 80, hidden }),
        mao: picture('icon:cat', { at: [300, -600], size: 150, has: [sways] }),
        bg2: group(
          {
            one: picture('winterMelon', { stands: [-260, -600], size: 140 }),
            two: picture('winterMelon', { stands: [40, -650], size: 140 }),
            three: picture('winterMelon', { stands: [-110, -640], size: 140 }),
          },
          { hidden },
        ),
      },
    ),
  },
  boxes: { cat: touched([150, 150], { at: [300, -600] }) },
});
