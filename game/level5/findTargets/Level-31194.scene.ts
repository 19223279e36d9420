// Once a month the teddy bears are washed, and they know the day. Nine of them hide, and one is washed already. The tenth holds a
// newspaper in its paws, and is taken for father. He soaks in the tub in his bear pyjamas, with his slippers before it, and is
// hung out with the others.

import { dot, line, group as moved, oval, rect, shape } from '../../../art/draw.ts';
import { drawCharacter, drawing, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  artOf,
  backdrop,
  collage,
  figure,
  group,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { closingPhoto, findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/**
 * The same picture serves the nine disguises, the photo, the washed bear and the one in the tub,
 * so another picture here changes them all.
 */
const teddy: PropName = 'icon:teddy-bear';
/** Each bear in its disguise, its place, its name in a tip, and its excuse. */
const BEARS = {
  lamp: [
    collage([teddy, 0, -4, 88], ['lampshade', 0, 22, 130]),
    [-290, 12],
    '戴灯罩的小熊',
    'boy',
    '我是台灯，就是不太亮',
  ],
  plant: [collage([teddy, 6, 2, 70], ['plant', 0, 0, 112]), [-150, 172], '盆栽后面的小熊', 'girl', '我是盆栽，忌水'],
  shelf: [
    collage([teddy, 0, 4, 96], ['icon:blue-book', -34, 0, 92], ['icon:green-book', 34, 0, 92]),
    [150, 172],
    '夹在书里的小熊',
    'oldMan',
    '我是一本书，熊的自传',
  ],
  clock: [
    collage([teddy, 0, 12, 78, 180], ['icon:timer-clock', 0, -6, 98]),
    [306, 12],
    '倒立在钟后面的小熊',
    'man',
    '我是闹钟，倒着走的',
  ],
  cushion: [
    collage([teddy, 0, -14, 88, 90], ['pillow', 0, -30, 130]),
    [-286, -148],
    '躺平的小熊',
    'boy',
    '我是靠垫，已经很干净了',
  ],
  cake: [
    collage([teddy, 0, 12, 60], ['icon:birthday-cake', 0, -12, 110]),
    [0, 12],
    '蛋糕里的小熊',
    'girl',
    '我是蛋糕，洗了就化',
  ],
  robot: [
    collage([teddy, 0, -4, 96], ['carton', 0, -14, 112]),
    [160, -148],
    '穿纸箱的小熊',
    'monster',
    '我是机器人，进水漏电',
  ],
  mirror: [
    collage(['pictureFrame', 0, 0, 112], [teddy, 0, -24, 96]),
    [-136, -148],
    '脚伸出相框的小熊',
    'man',
    '我是照片，早就洗过了',
  ],
  twin: [
    collage(['icon:t-shirt', 0, 0, 124], [teddy, 0, -32, 64]),
    [306, -148],
    '衣服上的小熊',
    'oldMan',
    '我是印上去的，一洗就掉色',
  ],
} as const satisfies Readonly<Record<string, readonly [Art, readonly [number, number], string, ...Says]>>;
/**
 * Shared by the reader, the bear behind the newspaper and the empty chair. They replace one
 * another on the spot, so they must stand on the same point.
 */
const READER = [45, -655] as const;
/**
 * Nine names only. The reader is the tenth target and is written out by itself, because it needs a
 * cover and starts hidden.
 */
type Bear = keyof typeof BEARS;
/** Real things, which the bears pretend to be. */
const REAL: readonly (readonly [PropName, number, readonly [number, number]])[] = [
  ['lamp', 90, [-290, 172]],
  ['icon:books', 90, [0, 172]],
  ['icon:timer-clock', 84, [150, 12]],
];
/** A photo that is one, whereas the bear beside it has feet. */
const photo = collage(['pictureFrame', 0, 0, 112], [teddy, 0, 0, 66]);
/** As high as the foam stands over the rim of the tub. */
const foam = [-78, -54, -28, 0, 28, 54, 78].map((x, i) => dot(x, -4 - (i % 2) * 10, 19, '#ffffff')).join('');
/** In the tub, seen from the rim upwards. */
const inTub = (who: () => string) =>
  drawing(
    () =>
      `<clipPath id="tub"><rect x="-95" y="-150" width="190" height="150"/></clipPath><g clip-path="url(#tub)">${who()}</g>${foam}`,
    () => ({ x: -100, y: -150, width: 200, height: 270 }),
  );
/**
 * inTub cuts off what lies below y 0, the rim. Moving him down by 88 therefore sinks him into the
 * tub, and a smaller number would show more of him. The foam is drawn last and covers the cut.
 * moved is the group of draw.ts under another name, as the kit has a group too.
 */
const father = inTub(() =>
  moved('translate(0 88)', standee(person('father', { wears: 'pyjamas', color: 'brown', mood: 'shy' }), 0.42).svg()),
);
/** Only his hood is seen. */
const soaking = inTub(() => {
  const { x, y, width, height } = artOf(teddy).box();
  // Brings the middle of the bear's box to the origin, wherever that box starts: one at 10, 20 and
  // 100 by 200 large is moved by -60 and -120.
  const middle = `translate(${-x - width / 2} ${-y - height / 2})`;
  // SVG applies these from right to left: centre, scale to a height of 136, then lift by 8. The
  // bear reaches from -76 to 60, and the clip leaves the part above 0. Scaling before centring
  // would shift him by an amount that depends on his box.
  return moved(`translate(0 -8) scale(${136 / height}) ${middle}`, artOf(teddy).svg());
});
/**
 * The tub narrows from 224 at the top to 192 at the bottom. The factor 0.86 is about 96 / 112, so
 * the staves lean with the sides: the one at 66 ends near 57. Taking boxes as centred, the 74
 * between its y and that of whoever sits in it puts the clip edge at the top of the rim.
 */
const tub = drawing(
  () =>
    shape('-112,0,0 112,0,0 96,112,0 -96,112,0', '#c98a52') +
    [-66, -22, 22, 66].map(x => line(`${x},10 ${x * 0.86},108`, '#a8683a', 4)).join('') +
    line('-108,30,0 108,30,0', '#8d9db8', 9) +
    line('-100,84,0 100,84,0', '#8d9db8', 9) +
    rect(-118, -6, 236, 18, '#dba168', 9),
  () => ({ x: -118, y: -6, width: 236, height: 118 }),
);
/** Where he was, when he hangs on the line. */
const heap = drawing(
  () =>
    [
      [0, -92, 46],
      [-40, -52, 42],
      [40, -52, 42],
      [0, -36, 46],
      [-66, -18, 32],
      [66, -18, 32],
    ]
      .map(([x, y, r]) => dot(x!, y!, r!, '#ffffff'))
      .join('') +
    foam +
    [dot(-26, -70, 9, '#d5efff'), dot(30, -46, 12, '#d5efff'), dot(-8, -100, 6, '#d5efff')].join(''),
  () => ({ x: -100, y: -150, width: 200, height: 270 }),
);
/** Opened wide enough for a bear. */
const newspaper = drawing(
  () =>
    shape('-92,-60,0 0,-52,0 92,-60,0 92,66,0 0,74,0 -92,66,0', '#f4f0e6') +
    line('0,-52 0,74', '#cfc8ba', 4) +
    rect(-80, -44, 66, 14, '#4a3558', 3) +
    rect(14, -44, 66, 44, '#b7c9d6', 3) +
    [-20, -4, 12, 28, 44].map(y => line(`-78,${y} -16,${y}`, '#b7b0a4', 5)).join('') +
    [14, 30, 46].map(y => line(`16,${y} 78,${y}`, '#b7b0a4', 5)).join(''),
);
/**
 * A collage entry rather than a picture, so that reader and chair have the shoes in the same spot.
 * Offsets in a collage count upwards, unlike y inside a drawing, so -84 is down by the floor.
 */
const shoes = [drawing(() => oval(-24, 0, 20, 12, '#4a3558') + oval(24, 0, 20, 12, '#4a3558')), 0, -84] as const;
/** What holds the newspaper has no fingers. */
const paw = drawing(
  () => oval(0, 0, 15, 19, '#d18a3c') + [-8, 0, 8].map(x => line(`${x},-17 ${x},-8`, '#8a5320', 3)).join(''),
);
/**
 * The paws at -74 and 74 sit near the edges of the newspaper, which is 150 large. Its box is
 * borrowed by the next two drawings, so a change of size here moves them as well.
 */
const reader = collage(['armchair', 0, 0, 200], [newspaper, 0, 12, 150], [paw, -74, 6, 38], [paw, 74, 6, 38], shoes);
/** Left empty by the bear. */
const chair = drawing(() => collage(['armchair', 0, 0, 200], shoes).svg(), reader.box);
/**
 * The newspaper is smaller and lower than in reader, at -52 instead of 12, which uncovers the face
 * and glasses. With the box of reader it lines up with what it replaces.
 */
const readingBear = drawing(
  () => collage([teddy, 0, 22, 130], ['icon:glasses', 0, 62, 62], [newspaper, 0, -52, 116]).svg(),
  reader.box,
);
/**
 * Reaches 190 to either side, enough for the closing photo, where the bears hang at -125 and 125
 * with pins 27 to the left and right of each.
 */
const rope = drawing(() => line('-190,0 190,0', '#8a7f99', 5));
const hanging = drawing(() => {
  const him = person('father', { wears: 'pyjamas', color: 'brown', mood: 'shy', pose: 'hang' });
  // The shift comes before the scaling, so the 560 upwards amounts to 224 in the finished drawing.
  return moved('scale(0.4) translate(0 -560)', drawCharacter(him));
});
const pin = drawing(() => rect(-5, -15, 10, 30, '#ffb62e', 3));
const slippers = collage(['icon:slippers', -17, 0, 54], ['icon:slippers', 17, -4, 54]);
/** Just off the line. */
const washed = collage([teddy, 0, 0, 92], [pin, -25, 32, 30], [pin, 25, 32, 30], ['icon:sparkles', 42, -20, 38]);
/**
 * The 160 between the boards is also the step between the heights 172, 12 and -148 at which bears,
 * real things, photo and washed bear stand. Change them together, or things will float.
 */
const boards = drawing(() => [0, 160, 320].map(y => rect(-366, y, 732, 14, '#b98f66', 4)).join(''));

/**
 * The tub tells the story through its group names: soaking shows until the reader is found, father
 * from then until the win, and the heap of foam after it. All three share one place and an equal
 * box, so nothing jumps. In the targets, ...says collects the last two fields of a row, voice and
 * excuse.
 */
export default findTargets({
  id: 31194,
  name: '又藏哪儿去了',
  title: '找到10只要洗的小熊',
  levelType: '找茬',
  TimerNum: 120,
  view: { at: [0, 10], width: 750 },
  unseen: 'plain',
  fliesOut: true,
  loses: { at: 3, back: 'mistake' },
  bubbles: {
    she: { at: [200, -300], who: 'sheSk', tail: 'right' },
    dad: { at: [-130, -360], who: 'father', voice: 'man' },
    hung: { at: [20, 70], who: 'drying', voice: 'man' },
  },
  lines: {
    start: ['she', '洗熊日到了，一只都别想跑'],
    start_2: ['she', '老公，你看你的报，不用动'],
    reader_2: ['she', '那盆里泡着的是谁'],
    reader_3: ['dad', '老婆，是我，水有点凉'],
    last: ['she', '还差一只，老公你看见没'],
    win: ['hung', '夹子松点，我不是真熊'],
    win_2: ['she', '来都来了，晾干再下来'],
    lose: ['she', '找错三回了，熊都笑了'],
  },
  vain: {
    photo: ['she', '这张真是照片，脚都没出框'],
    soaking: ['she', '这只真自觉，鞋都脱好了'],
    washed: ['she', '这只刚晾干，夹子还没摘'],
    father: ['dad', '别数我，我就泡个澡'],
    real: ['she', '这个是真的，里面没有熊'],
  },
  picture: {
    room: picture(backdrop('room')),
    boards: picture(boards, { at: [0, 4] }),
    real: group(
      Object.fromEntries(REAL.map(([what, size, stands], i) => [`real${i}`, picture(what, { stands, size })])),
    ),
    photo: picture(photo, { stands: [14, -148] }),
    washed: picture(washed, { stands: [-150, 12] }),
    tub: picture(tub, { at: [-230, -591] }),
    chair: picture(chair, { stands: READER }),
    // Whose they are is seen in the end.
    slippers: picture(slippers, { stands: [-160, -664], size: 84 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(BEARS).map(([name, [what, at, where, ...says]]): [string, Hideout] => [
        name,
        { what, place: { stands: at }, size: [136, 140], tip: toTap(where), says },
      ]),
    ) as { readonly [B in Bear]: Hideout }),
    reader: {
      what: readingBear,
      place: { stands: READER },
      hidden: true,
      tip: '点击报纸',
      says: ['oldMan', '你老公托我替他看会儿'],
      cover: { what: touched(reader, { stands: READER }), gesture: 'tap', finds: true, quiet: true },
    },
  },
  boxes: {
    before_reader: group({ soaking: touched(soaking, { at: [-230, -517] }) }),
    after_reader: group({ before_win: group({ father: touched(father, { at: [-230, -517] }) }) }, { hidden: true }),
  },
  front: {
    ...closingPhoto(
      [rope, 0, 100],
      [teddy, -125, 52, 100],
      [teddy, 125, 52, 100],
      ...[-152, -98, 98, 152].map(x => [pin, x, 94] as const),
    ),
    after_win: group(
      {
        emptied: picture(heap, { at: [-230, -517] }),
        drying: picture(collage([hanging, 0, -24], [pin, -26, 80], [pin, 26, 80]), { at: [0, -62] }),
      },
      { hidden: true },
    ),
    sheSk: figure(
      person('mother', {
        mood: 'smug',
        slots: { basket: { icon: 'basket', at: 'handRight', size: 150 } },
        acts: { at_reader_2: { motion: 'still', mood: 'shocked' }, at_win: { motion: 'idle', mood: 'smug' } },
      }),
      { at: [240, -655], scale: 0.6 },
    ),
  },
});
