// The lady on the right buys whatever the one on the left has, and gets ten things wrong. One is the same on both sides: the
// cat, and it has been eating twice for years, and once more upstairs.

import { dot, line, group as moved, rect } from '../../../art/draw.ts';
import { COVERED, drawIcon, drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, sized } from './findTargets.scene.ts';

const flats = drawing(
  () =>
    rect(0, COVERED.y, 375, COVERED.height, '#fbe3d2') +
    rect(375, COVERED.y, 375, COVERED.height, '#dff0ea') +
    [480, 630, 780, 930].map(y => rect(10, y, 346, 10, '#d9a77a', 4) + rect(394, y, 346, 10, '#d9a77a', 4)).join('') +
    rect(0, 1080, 375, 480, '#e0b48f') +
    rect(375, 1080, 375, 480, '#c5d6c8') +
    rect(366, COVERED.y, 18, COVERED.height, '#a8795a'),
  () => COVERED,
);

const SHELVES = [337, 187, 37, -113, -263];
const SIDE = [60, 147, 234, 321];
/** What the ladies hold themselves, when everybody looks at their shelves. */
const IN_HAND = 20;
/** On the same place of both shelves. */
const at = (place: number, isRight: boolean) => {
  if (place === IN_HAND) return [isRight ? 236 : -226, -562] as const;
  const x = SIDE[place % 4]!;
  return [isRight ? x : x - 375, SHELVES[Math.floor(place / 4)]! + 52] as const;
};

/** A programme about fish. */
const fishFilm = collage(
  ['television', 0, 0, 90],
  ['icon:tropical-fish', -18, 6, 24],
  ['icon:tropical-fish', 16, 0, 20],
);

const stopped = collage(
  ['icon:alarm-clock', 0, 0, 76],
  [drawing(() => dot(0, 0, 17, '#ffffff') + line('-11,4 0,0 0,13', '#4a3558', 4)), 0, -2],
);
const upsideDown = drawing(() => moved('rotate(180)', drawIcon('books').svg()));
/** It goes back to the shop on Monday. */
const tagged = collage(
  ['icon:backpack', 0, 0, 76],
  [
    drawing(
      () => line('0,-16 6,-30', '#4a3558', 3) + rect(-10, -16, 20, 28, '#ffffff', 3) + line('-5,-4 5,-4', '#e8304f', 4),
    ),
    24,
    -12,
  ],
);

/** The original, the copy, the place, how a tip calls it, and the copyist's excuse. */
const COPIES = {
  keys: ['icon:musical-keyboard', 'icon:keyboard', 4, '琴键', '都叫键盘'],
  fish: ['fishTank', fishFilm, 7, '鱼缸', '都有鱼，我这条不用换水'],
  buoy: ['icon:ring-buoy', 'icon:doughnut', 17, '救生圈', '都是圈，掉水里还能垫一口'],
  wine: ['wineBottle', 'sauceBottle', 19, '红酒', '颜色一样，我这个下饭'],
  sponge: ['icon:sponge', 'icon:cheese-wedge', 10, '海绵', '都有洞，我这块洗碗有奶味'],
  clock: ['icon:alarm-clock', stopped, 5, '闹钟', '停了，一天也能准两回'],
  rose: ['icon:bouquet', 'icon:broccoli', IN_HAND, '左边阿姨手里的花', '都是一束，我这束能炒'],
  books: ['icon:books', upsideDown, 18, '书', '倒着放的，催眠更快'],
  bag: ['icon:backpack', tagged, 15, '书包', '吊牌不能剪，背完还得退'],
  dog: ['icon:poodle', 'icon:hot-dog', 14, '小狗', '说明书上写着狗'],
} as const satisfies Readonly<Record<string, readonly [PropName, Art | PropName, number, string, string]>>;
type Copy = keyof typeof COPIES;
const SAME: readonly (readonly [PropName, number])[] = [
  ['television', 13],
  ['icon:guitar', 6],
  ['icon:teapot', 8],
  ['icon:soccer-ball', 11],
  ['icon:potted-plant', 12],
  ['icon:light-bulb', 16],
  ['icon:basketball', 9],
];

export default findTargets({
  id: 31197,
  name: '左右来找茬',
  title: '找出10处学歪了的',
  levelType: '找茬',
  view: { at: [0, -70], width: 740 },
  unseen: 'plain',
  loses: { at: 5 },
  bubbles: {
    left: { at: [-250, -440], voice: 'woman' },
    right: { at: [260, -440], tail: 'right', voice: 'woman', mood: 'joy' },
    cat: { at: [-10, -450], voice: 'boy' },
  },
  lines: {
    start: ['left', '我买啥她买啥，你们比比'],
    start_2: ['right', '我家猫咋越来越胖，就吃两口呀'],
    win: ['right', '猫总学对了吧，咪咪'],
    win_2: ['left', '那是我家的富贵'],
    win_3: ['cat', '别吵，三楼还等我吃饭呢'],
    lose: ['right', '看花眼了吧，说明我学得像'],
  },
  vain: {
    same: [
      ['right', '这个学得一模一样吧'],
      ['right', '别光看架子，也看看我本人'],
    ],
    catSk: ['cat', '我两边都住'],
  },
  picture: {
    flats: picture(flats),
    same: group(
      Object.fromEntries(
        SAME.flatMap(([what, place]) =>
          [false, true].map(isRight => [`same${place}${isRight}`, picture(what, { at: at(place, isRight), size: 74 })]),
        ),
      ),
    ),
  },
  targets: Object.fromEntries(
    Object.entries(COPIES).map(([name, [original, copy, place, where, says]]): [string, Hideout] => [
      name,
      {
        what: original,
        place: sized(original, 76, { at: at(place, false) }),
        twin: { what: copy, place: sized(copy, 76, { at: at(place, true) }) },
        tip: `点击${where}`,
        says: ['right', says],
      },
    ]),
  ) as { readonly [C in Copy]: Hideout },
  front: {
    leftSk: figure(
      person('mother', {
        mood: 'bored',
        acts: { at_win_2: { motion: 'point', mood: 'shocked' } },
      }),
      { at: [-270, -660], scale: 0.42 },
    ),
    rightSk: figure(person('mother', { mood: 'happy', hair: 'bob', hairColor: 'blonde', color: 'pink' }), {
      at: [280, -660],
      scale: 0.42,
    }),
    catSk: picture(drawIcon('cat'), { at: [0, -560], size: 130 }),
  },
});
