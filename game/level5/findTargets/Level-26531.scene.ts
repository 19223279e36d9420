// The ark is for pairs of animals, and twelve have come aboard because of their names: a zebra crossing, a dish called lion's
// head, a man with panda eyes. Some stand beside a real one, as its other half. Two tigers with one tail are a man: he was born
// in the year of the tiger.

import { dot, line, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Art,
  backdrop,
  collage,
  figure,
  group,
  picture,
  portrait,
  shadowless,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, sized } from './findTargets.scene.ts';

/**
 * The middles of six places in a row, about 127 apart and even on both sides of 0. Pictures are
 * drawn at about 100, which leaves a gap between neighbours.
 */
const COLUMNS = [-318, -191, -64, 64, 191, 318];
/**
 * Places count from 0, left to right and then down. Place 14, the zebra crossing, is in column 2
 * of row 2, so it stands at (-64, -46), right beside the zebras at 12 and 13. The step of 126 is
 * also the distance between the decks, and the two must stay equal or the animals float. Nothing
 * checks for a place that is used twice; in the first 28 only 0 and 5 are free.
 */
const at = (place: number) => [COLUMNS[place % 6]!, 206 - Math.floor(place / 6) * 126] as const;
/** The decks that they stand on. */
const decks = drawing(() => repeat(4, i => rect(-372, i * 126, 744, 14, '#8a5c42', 4)));

/** The elephant of a chess game. */
const chessman = drawing(
  () =>
    dot(0, 0, 50, '#a8713f') +
    dot(0, -4, 48, '#f0d3a2') +
    dot(0, -4, 39, 'none', 'stroke="#c8283c" stroke-width="4"') +
    written('象', -26, -30, 52, 52, '#c8283c'),
);
/** Meat that is called a lion's head. */
const lionsHead = drawing(
  () =>
    dot(0, -16, 34, '#a85a35') +
    [
      [-14, -28],
      [10, -32],
      [18, -12],
      [-4, -10],
    ]
      .map(([x, y]) => dot(x!, y!, 6, '#c97b4b'))
      .join('') +
    oval(-32, -2, 16, 9, '#57b44b') +
    oval(32, -2, 16, 9, '#57b44b') +
    '<path d="M-52 2H52Q46 46 0 46Q-46 46 -52 2z" fill="#7fb6e0"/>',
);
/** Striped, and flat. */
const crossing = drawing(
  () => rect(-50, -36, 100, 72, '#4a4a5c', 5) + repeat(5, i => rect(i * 19 - 45, -30, 11, 60, '#ffffff')),
);
/** A mushroom that is called a monkey's head. */
const fungus = drawing(
  () =>
    rect(-12, 20, 24, 28, '#e3cda0', 8) +
    repeat(26, i => {
      // Spreads the 26 strands evenly over a full circle, in radians.
      const turn = (i / 26) * 2 * Math.PI;
      const [x, y] = [Math.cos(turn), Math.sin(turn)];
      // Each strand runs from an inner oval to an outer one that is 6 lower, so that they all
      // droop: the first goes from (30, 0) to (46, 6). The cap is drawn afterwards and hides the
      // inner ends.
      return line(`${x * 30},${y * 26} ${x * 46},${y * 40 + 6}`, '#fff6e0', 7);
    }) +
    oval(0, 0, 38, 34, '#fff6e0') +
    repeat(9, i =>
      line(
        `${(i % 3) * 18 - 18},${Math.floor(i / 3) * 16 - 20} ${(i % 3) * 18 - 18},${Math.floor(i / 3) * 16 - 10}`,
        '#e3cda0',
        4,
      ),
    ),
);
/** Its cord is a tail. */
const mouse = collage(
  ['icon:computer-mouse', 0, -10, 84],
  [drawing(() => line('0,-28 2,-44 18,-52 34,-44 32,-32', '#8f86a0', 6)), 17, 40],
);
/**
 * A portrait, but used like any other picture in FAKES. He has place 22, next to the real panda at
 * 23.
 */
const sleepless = portrait(person('clerk', { mood: 'sleepy', slots: { bags: { look: 'eyeBags' } } }));

/** The picture, place and name of each, and why it thinks that it is an animal. */
const FAKES = {
  elephant: [chessman, 1, '棋子象', '我也是象，只走田字'],
  ox: ['icon:tractor', 4, '铁牛', '我叫铁牛，喝油的'],
  mouse: [mouse, 21, '鼠标', '我也姓鼠，还有尾巴'],
  lion: [lionsHead, 9, '狮子头', '红烧的狮子，也是狮子'],
  horse: ['icon:carousel-horse', 11, '木马', '我跑得快，就是老在原地'],
  zebra: [crossing, 14, '斑马线', '我也是斑马，躺平的那种'],
  pig: ['piggyBank', 16, '存钱罐', '我有钱，让我上船'],
  monkey: [fungus, 6, '猴头菇', '你看这头毛，亲猴子'],
  panda: [sleepless, 22, '熊猫眼', '加班三天，都说我是熊猫'],
  carp: ['icon:carp-streamer', 24, '鲤鱼旗', '有风我就能游'],
  rex: ['icon:t-rex', 27, '恐龙', '我来晚了，晚了六千万年'],
} as const satisfies Readonly<Record<string, readonly [PropName | Art, number, string, string]>>;
/**
 * Eleven keys; the stowaway, who needs a cover, is the twelfth target and is written out by hand.
 */
type Fake = keyof typeof FAKES;
/**
 * One picture and the two neighbouring places it is drawn at. The horse, pig, mouse and panda
 * aren't here, since each has a fake for its other half. They also need names of their own,
 * because what is said of them changes once that fake is found.
 */
const PAIRS: readonly (readonly [PropName, number, number])[] = [
  ['icon:elephant', 2, 3],
  ['icon:lion', 7, 8],
  ['icon:zebra', 12, 13],
  ['icon:monkey', 18, 19],
  ['icon:giraffe', 25, 26],
];
/**
 * Real animals are sized to 100 and the fakes to 98, through the same helper and the same grid, so
 * that size tells the player next to nothing.
 */
const animal = (what: PropName, place: number) => picture(what, sized(what, 100, { at: at(place) }));

/** All that is seen of two tigers. */
const tail = drawing(
  () =>
    line('6,70 8,24 -8,-14 10,-48', '#f39a2d', 20) +
    line('-2,36 18,36', '#4a3038', 8, '') +
    line('-9,12 13,6', '#4a3038', 8, '') +
    line('-18,-12 2,-16', '#4a3038', 8, '') +
    line('2,-38 10,-48', '#4a3038', 20),
);

/** Seen through both portholes, until it stops. */
const rain = drawing(() =>
  [
    [-34, -22],
    [-8, -40],
    [20, -24],
    [40, -4],
    [-18, 2],
    [8, 10],
    [-40, 24],
    [26, 34],
  ]
    .map(([x, y]) => line(`${x! + 5},${y! - 9} ${x! - 5},${y! + 9}`, '#5b9fd8', 4))
    .join(''),
);

/**
 * The voices of the fakes go round by their order in FAKES: the chessman is a boy, the tractor a
 * man, the mouse a girl, and then again from the start. A new entry in the middle changes the
 * voice of those after it. The stowaway's cover is 226 high around y -337, so the crate, standing
 * 113 below its middle, rests on its lower edge at -450. Tail and crate belong to the cover and
 * leave with it; only then can the man himself be tapped.
 */
export default findTargets({
  id: 26531,
  name: '动物里混了谁',
  title: '找出12个混上船的',
  levelType: '找茬',
  set: { swipeReach: 80 },
  view: { at: [0, 110], width: 700 },
  unseen: 'plain',
  bubbles: { captain: { at: [120, -246], who: 'captainSk', tail: 'right', voice: 'oldMan' } },
  lines: {
    start: ['captain', '一样两只，谁落单了'],
    start_2: ['captain', '成双的有票，我就不细看了'],
    last: ['captain', '就剩那对老虎没查，我不敢'],
    stowaway_2: ['captain', '人都混进来了'],
    win: ['captain', '雨停了，都下船吧'],
  },
  vain: {
    stowawayCover: ['man', '嗷呜，我俩都在呢'],
    pairs: ['captain', '这俩是一对，有票'],
    realHorse: ['captain', '这俩是一对，有票'],
    realPig: ['captain', '这俩是一对，有票'],
    realMouse: ['captain', '这俩是一对，有票'],
    realPanda: ['captain', '这俩是一对，有票'],
    snail: ['captain', '它那口子还在爬窗户，等等它'],
    otherSnail: ['captain', '慢慢爬，船不开'],
    after_horse: { realHorse: ['man', '怪不得它从来不吃草'] },
    after_pig: { realPig: ['man', '我说它怎么光吃硬币'] },
    after_mouse: { realMouse: ['boy', '我说它怎么见猫不跑'] },
    after_panda: { realPanda: ['man', '他说他也姓熊'] },
    captainSk: ['captain', '我也落单，我是船长'],
  },
  picture: {
    hold: picture(backdrop('shipHold')),
    before_win: group({
      rainLeft: picture(shadowless(rain), { at: [-152, 338] }),
      rainRight: picture(shadowless(rain), { at: [169, 338] }),
    }),
    decks: picture(decks, { at: [0, -38] }),
    pairs: group(
      Object.fromEntries(
        PAIRS.flatMap(([what, ...places]) => places.map(place => [`animal${place}`, animal(what, place)])),
      ),
    ),
    realHorse: animal('icon:horse', 10),
    realPig: animal('icon:pig', 15),
    realMouse: animal('icon:mouse', 20),
    realPanda: animal('icon:panda', 23),
    snail: picture('icon:snail', { at: at(17), size: 76 }),
    otherSnail: picture('icon:snail', { at: [-150, 296], size: 56 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(FAKES).map(([name, [what, place, card, says]], i): [string, Hideout] => [
        name,
        {
          what,
          place: sized(what, 98, { at: at(place) }),
          card,
          tip: toTap(card),
          says: [(['boy', 'man', 'girl'] as const)[i % 3]!, says],
        },
      ]),
    ) as { readonly [F in Fake]: Hideout }),
    stowaway: {
      what: standee(person('thief', { pose: 'crouch' }), 0.42),
      found: standee(person('thief', { mood: 'shy' }), 0.4),
      place: { stands: [250, -440] },
      hidden: true,
      card: '属虎的人',
      icon: 'icon:tiger',
      tip: '右滑木箱，|点击木箱后面的人',
      says: ['man', '我属虎的，也算老虎'],
      cover: {
        what: touched(
          [170, 226],
          { at: [250, -337] },
          { tail: picture(tail, { at: [46, 37] }), crate: picture('crate', { stands: [0, -113], size: 170 }) },
        ),
        gesture: 'right',
        quiet: true,
      },
    },
  },
  front: {
    captainSk: figure(
      person('captain', { hairColor: 'grey', slots: { list: { icon: 'clipboard', at: 'handRight', size: 120 } } }),
      {
        at: [138, -455],
        scale: 0.42,
      },
    ),
  },
});
