// The lady on the right buys whatever the one on the left has, and gets ten things wrong. Two of them by copying too well: her
// mirror shows the neighbour, and her mat has the neighbour's number. And her cat never makes a sound: it stands in the hole of
// the wall, and she has only its tail.

import { dot, line, group as moved, oval, rect } from '../../../art/draw.ts';
import { COVERED, drawIcon, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { type Art, collage, figure, group, headOf, picture } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, sized, unseen } from './findTargets.scene.ts';

const WALL = '#dff0ea';
const flats = drawing(
  () =>
    rect(0, COVERED.y, 375, COVERED.height, '#fbe3d2') +
    rect(375, COVERED.y, 375, COVERED.height, WALL) +
    [480, 630, 780, 930].map(y => rect(10, y, 346, 10, '#d9a77a', 4) + rect(394, y, 346, 10, '#d9a77a', 4)).join('') +
    rect(0, 1080, 375, 480, '#e0b48f') +
    rect(375, 1080, 375, 480, '#c5d6c8') +
    rect(366, COVERED.y, 18, COVERED.height, '#a8795a'),
  () => COVERED,
);

/** The cat goes through a hole in it. */
const wall = drawing(() => rect(0, 0, 18, 150, '#a8795a'));
const nothing = unseen(70, 70);

const SHELVES = [337, 187, 37, -113, -263];
const SIDE = [60, 147, 234, 321];
/** What the ladies hold themselves, when everybody looks at their shelves. */
const [IN_HAND, ON_FLOOR] = [20, 21];
/** On the same place of both shelves. */
const at = (place: number, isRight: boolean) => {
  if (place === IN_HAND) return [isRight ? 236 : -226, -562] as const;
  if (place === ON_FLOOR) return [isRight ? 136 : -130, -632] as const;
  const x = SIDE[place % 4]!;
  return [isRight ? x : x - 375, SHELVES[Math.floor(place / 4)]! + 52] as const;
};

/** Flat things can be hit as easily as others. */
const roomy = (flat: Art): Art =>
  drawing(
    () => flat.svg(),
    () => {
      const { x, y, width, height } = flat.box();
      return { x, y: y + (height - width) / 2, width, height: width };
    },
  );
const tank = roomy(drawProp('fishTank'));
/** A programme about fish. */
const fishFilm = roomy(
  collage(['television', 0, 0, 90], ['icon:tropical-fish', -18, 6, 24], ['icon:tropical-fish', 16, 0, 20]),
);

/** Iced like a lifebuoy, and bitten. */
const doughnut = collage(
  ['icon:ring-buoy', 0, 0, 90],
  [drawing(() => dot(-8, -2, 8, WALL) + dot(2, 8, 8, WALL) + dot(5, -4, 10, WALL)), 27, 20],
  ...(
    [
      [-27, 2, 80],
      [-19, -19, 30],
      [2, -26, 10],
      [-3, 27, 160],
      [20, -17, 130],
      [-20, 18, 60],
    ] as const
  ).map(([x, y, angle]) => [drawing(() => rect(-5, -2, 10, 4, '#7a4a2c', 2)), x, y, 10, angle] as const),
);
const stopped = collage(
  ['icon:alarm-clock', 0, 0, 76],
  [drawing(() => dot(0, 0, 17, '#ffffff') + line('-11,4 0,0 0,13', '#4a3558', 4)), 0, -2],
);
const upsideDown = drawing(() => moved('rotate(180)', drawIcon('books').svg()));
/** The one on the left looks out of it, on either side. */
const mirror = collage(
  [
    drawing(() => rect(-30, 34, 60, 12, '#b9744a', 5) + oval(0, 0, 44, 46, '#d99a3c') + oval(0, 0, 37, 39, '#cfeaf7')),
    0,
    0,
  ],
  [headOf(person('mother', { mood: 'bored' })), 0, -2, 52],
  [drawing(() => line('-9,9 9,-15', '#ffffff', 6)), -25, 16],
  [drawing(() => line('-9,9 9,-15', '#ffffff', 5)), 25, -16],
);
const mat = drawing(
  () =>
    rect(-62, -22, 124, 44, '#8a5a3c', 6) +
    rect(-55, -16, 110, 32, '#c58a5a', 3) +
    written('101室', -46, -14, 92, 28, '#4a3024'),
);

/** The original, the copy, the place, how a tip calls it, and the copyist's excuse. */
const COPIES = {
  fish: [tank, fishFilm, 7, '鱼缸', '都有鱼，我这条不用换水'],
  buoy: ['icon:ring-buoy', doughnut, 17, '救生圈', '都是圈，掉水里还能垫一口'],
  mirror: [mirror, mirror, 15, '镜子', '镜子也照着买的，里头咋是她'],
  sponge: ['icon:sponge', 'icon:cheese-wedge', 10, '海绵', '都有洞，我这块洗碗有奶味'],
  clock: ['icon:alarm-clock', stopped, 5, '闹钟', '停了，一天也能准两回'],
  rose: ['icon:bouquet', 'icon:broccoli', IN_HAND, '左边阿姨手里的花', '都是一束，我这束能炒'],
  books: ['icon:books', upsideDown, 18, '书', '倒着放的，催眠更快'],
  mat: [mat, mat, ON_FLOOR, '门口的地垫', '都写101，难怪快递全送她家'],
  dog: ['icon:poodle', 'icon:hot-dog', 14, '小狗', '我这狗跟我家猫一样，都不叫'],
} as const satisfies Readonly<Record<string, readonly [Art | PropName, Art | PropName, number, string, string]>>;
type Copy = keyof typeof COPIES;
const sizeOf = (name: string) => (name === 'mat' ? 116 : name === 'mirror' ? 92 : 76);
const SAME: readonly (readonly [PropName, number])[] = [
  ['icon:musical-keyboard', 4],
  ['television', 13],
  ['icon:guitar', 6],
  ['icon:teapot', 8],
  ['icon:soccer-ball', 11],
  ['icon:potted-plant', 12],
  ['icon:light-bulb', 16],
  ['icon:basketball', 9],
  ['wineBottle', 19],
];

export default findTargets({
  id: 31197,
  name: '左右来找茬',
  title: '找出10处学歪了的',
  levelType: '找茬',
  view: { at: [0, -70], width: 740 },
  unseen: 'plain',
  loses: { at: 5 },
  set: { cheers: false },
  bubbles: {
    left: { at: [-250, -440], who: 'leftSk' },
    right: { at: [260, -440], who: 'rightSk', tail: 'right', mood: 'joy' },
    meow: { at: [-10, -450], who: 'turned', voice: 'boy' },
  },
  lines: {
    start: ['left', '我买啥她买啥，你们比比'],
    start_2: ['right', '猫我也养了，我家的从来不叫'],
    cat_2: ['left', '头在我家，叫一早上了'],
    win: ['left', '那这猫到底算谁家的'],
    // She copies that as well.
    win_2: ['right', '那这毛到底算谁家的'],
    win_3: ['meow', '哪边开饭，头就在哪边'],
    lose: ['right', '看花眼了吧，说明我学得像'],
  },
  vain: {
    same: [
      ['right', '这个学得一模一样吧'],
      ['right', '别光看架子，手里脚下我也学了'],
    ],
  },
  picture: {
    flats: picture(flats),
    catSk: group(
      {
        before_win_3: picture(drawIcon('cat'), { size: 130 }),
        after_win_3: group(
          {
            turned: picture(drawIcon('cat'), { size: 130, scale: [-1, 1] }),
            dinner: picture('icon:fish', { at: [112, -20], size: 64 }),
          },
          { hidden: true },
        ),
      },
      { at: [0, -560] },
    ),
    wall: picture(wall, { at: [0, -560] }),
    same: group(
      Object.fromEntries(
        SAME.flatMap(([what, place]) =>
          [false, true].map(isRight => [
            `same${place}${isRight}`,
            picture(what, sized(what, 74, { at: at(place, isRight) })),
          ]),
        ),
      ),
    ),
  },
  targets: {
    cat: {
      what: nothing,
      place: { at: [-40, -560], size: [80, 100] },
      twin: { what: nothing, place: { at: [40, -560], size: [80, 100] } },
      tip: '点击墙洞里的猫',
      says: ['right', '我说它咋不叫，我这半没头'],
    },
    ...(Object.fromEntries(
      Object.entries(COPIES).map(([name, [original, copy, place, where, says]]): [string, Hideout] => [
        name,
        {
          what: original,
          place: sized(original, sizeOf(name), { at: at(place, false) }),
          twin: { what: copy, place: sized(copy, sizeOf(name), { at: at(place, true) }) },
          tip: toTap(where),
          says: ['right', says],
        },
      ]),
    ) as { readonly [C in Copy]: Hideout }),
  },
  front: {
    leftSk: figure(
      person('mother', {
        mood: 'bored',
        acts: { at_win: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-270, -660], scale: 0.42 },
    ),
    rightSk: figure(person('mother', { mood: 'happy' }), {
      at: [280, -660],
      scale: 0.42,
    }),
  },
});
