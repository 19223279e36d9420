// His former wife comes to see whether the dog is loved, and takes it away if it isn't. He sticks
// its picture on everything, until the dog can't bear to look. Nobody has thought of meat.

import { animal, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, photoOf, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand for slots and pictures that wait for a later step or line before they show.
 */
const hidden = true;
/** The dog's own. */
const face = photoOf([animal('dog', { mood: 'happy' })]);

/**
 * The sweater is drawn twice, once lying in the wardrobe and once on the dog after step 11. Both
 * spread or pass this one object, so what is dragged and what is worn stay alike. `as const` keeps
 * words such as 'long' as exact values and not just strings.
 */
const knitted = { color: 'red', sleeve: 'long', loose: 0.8, print: 'stripes', printColor: 'cream' } as const;

/**
 * Bored by default, while the photos use a separate happy dog, so changing his mood here leaves
 * them as they are. The meat stays hidden until the win3 act lists it in `shows`, just as the lady
 * says she has brought some. Acts 10 and 11 answer the photo and the sweater put on him, and
 * at_lose2 has him waving as he is taken away.
 */
const dog = animal('dog', {
  mood: 'bored',
  slots: {
    after_11: { wear: 'tshirt', ...knitted, hidden },
    rou: { icon: 'meat-on-bone', at: 'handRight', size: 110, hidden },
  },
  acts: {
    animation: { motion: 'still', mood: 'bored' },
    at_10: { motion: 'handsOnHips', mood: 'bored' },
    at_11: { motion: 'coverEyes', mood: 'shy' },
    at_win: { motion: 'still', mood: 'bored' },
    at_win2: { motion: 'handsOnHips', mood: 'hungry' },
    at_win3: { motion: 'happy', mood: 'joy', shows: ['rou'] },
    at_lose: { motion: 'still', mood: 'neutral' },
    at_lose2: { motion: 'wave', mood: 'joy' },
  },
});
/**
 * His moods run against the dog's: he claps at step 11 while the dog covers its eyes. The dog face
 * belongs to step 15, where he gets a photo himself, and its key has to follow that number.
 */
const master = person('man', {
  wears: 'tshirt',
  color: 'blue',
  shoes: 'slippers',
  mood: 'scared',
  slots: { after_15: { look: 'dogFace', hidden } },
  acts: {
    at_11: { motion: 'clap', mood: 'joy' },
    at_15: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'nod', mood: 'smug' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'bow', mood: 'shy' },
    at_lose: { motion: 'still', mood: 'shocked' },
    at_lose2: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * Comes in as `guest`. She has no act for win2 because the dog speaks then; at win3 she looks on
 * with love while he gets the meat.
 */
const lady = person('woman', {
  hair: 'long',
  hairColor: 'chestnut',
  color: 'green',
  mood: 'neutral',
  slots: { bao: { icon: 'handbag', at: 'handLeft', size: 90 } },
  acts: {
    at_come: { motion: 'walk', mood: 'neutral' },
    at_win: { motion: 'lookAround', mood: 'happy' },
    at_win3: { motion: 'still', mood: 'love' },
    at_lose: { motion: 'lookAround', mood: 'angry' },
    at_lose2: { motion: 'handsOnHips', mood: 'angry' },
  },
});

/**
 * The tray holds 14 photos because 14 of the 15 steps use one; step 11 takes the sweater instead.
 * A step added or dropped here changes that count. The door has id 12 but stands last, and
 * `not_12` follows the id and not the place in the list. Steps 10 and 11 aim at nearly the same
 * spot on the dog, and what is dragged tells them apart. On losing, the dog goes from x -190 to
 * 305, and for lose2 his bubble moves to x 305 as well, so his words stay above him. His carton is
 * in `before_lose` and doesn't go along.
 */
export default doorScene({
  id: 29885,
  name: '狗子看不下去了',
  title: '贴满狗照片再开门',
  set: { swipeReach: 90 },
  levelType: '搞笑',
  view: { at: [-60, -220], width: 740 },
  sounds: { once_yigui: { sound: 'done' }, blow: { sound: 'box' } },
  bubbles: {
    talk1: { at: [-255, 20], who: 'ben', voice: 'boy', thinks: true },
    talk2: { at: [195, 30], who: 'guest', tail: 'right' },
    talk3: { at: [10, 35], who: 'zhuren' },
  },
  lines: {
    start: ['talk3', '前妻来看狗，过得不好就领走'],
    start2: ['talk3', '快，到处贴它，显得我爱它'],
    not_12: ['talk3', '先别开，还有地方没贴它'],
    no_11: ['talk3', '先别开，它的毛衣还没穿上'],
    win: ['talk2', '看来你是真爱它，我放心了'],
    win2: ['talk1', '照片贴了十几张，肉一块没有'],
    win3: ['talk2', '肉我带了，给它的，你别咽口水'],
    lose: ['talk2', '就这么点心意，狗我领走了'],
    lose2: ['talk1', '终于有人给我买肉了'],
    nearly: ['talk2', '就差一点心意，狗我领走了'],
  },
  vain: {
    before_yigui: { yigui: { brought: ['talk3', '贴柜门没用，心意在里头'] } },
    xiang: { brought: ['talk1', '别贴箱子，我走的时候要用'] },
  },
  tray: { what: face, count: 14, size: 92 },
  room: {
    room: picture(backdrop('room'), { tint: '#e9f0d8' }),
    men: door(),
    jia: picture('wallShelf', { at: [-20, 105], size: 330 }),
  },
  openers: {
    yigui: {
      by: 'right',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [-290, -235],
      scale: 0.62,
      says: ['talk3', '柜里有件毛衣，我织了半年'],
    },
  },
  things: { yi: { what: outfit('tshirt', knitted), at: [-290, -110], size: 110, behind: 'yigui' } },
  goes: { lose: { gou: [305, -435] }, lose2: { talk1: [305, -195] } },
  scene: {
    zhuren: figure(master, { at: [10, -410], scale: 0.78 }),
    guest: figure(lady, { at: [205, -410], scale: 0.8, hidden }),
    xiang: group(
      { before_lose: picture('carton', { stands: [0, -55], size: 150 }) },
      { at: [-190, -395], size: [150, 110] },
    ),
    gou: group(
      {
        ben: figure(dog, { scale: 0.62 }),
        after_10: picture(face, { at: [0, 62], size: 54, hidden }),
      },
      { at: [-190, -346] },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '拖动狗照片到结婚照',
      says: '结婚照换成我，这回不会离了',
      at: [-295, 270],
      size: 130,
      was: 'photo',
      gets: [face, 76],
    },
    {
      id: 2,
      tips: '拖动狗照片到电视',
      says: '就一个台，二十四小时播我',
      at: [-20, 270],
      size: 130,
      was: 'television',
      gets: [face, 80],
    },
    {
      id: 3,
      tips: '拖动狗照片到日历',
      says: '天天都是我，他生日归我过',
      at: [-165, 275],
      size: 100,
      was: 'icon:tear-off-calendar',
      gets: [face, 56],
    },
    {
      id: 4,
      tips: '拖动狗照片到杯子',
      says: '喝口水都得亲我一下，恶心',
      on: [-145, 120],
      size: 80,
      was: 'icon:hot-beverage',
      gets: [face, 46],
    },
    {
      id: 5,
      tips: '拖动狗照片到枕头',
      says: '他梦里喊红烧肉，流我一脸口水',
      on: [-310, -455],
      size: 90,
      was: 'pillow',
      gets: [face, 62],
    },
    {
      id: 6,
      tips: '拖动狗照片到冰箱',
      says: '冰箱上是我，里头的肉没我份',
      on: [122, -235],
      size: 260,
      was: 'fridge',
      gets: [face, 70],
      area: [110, 260, { at: [128, -105] }],
    },
    {
      id: 7,
      tips: '拖动狗照片到奖杯',
      says: '最佳狗子奖，评委就他一个',
      on: [-60, 120],
      size: 85,
      was: 'icon:trophy',
      gets: [face, 44],
    },
    {
      id: 8,
      tips: '拖动狗照片到挂钟',
      says: '钟上贴我，几点都该开饭',
      at: [115, 285],
      size: 110,
      was: 'wallClock',
      gets: [face, 60],
    },
    {
      id: 9,
      tips: '拖动狗照片到蛋糕',
      says: '给我过生日，蛋糕他自己吃',
      on: [110, -455],
      size: 110,
      was: 'icon:birthday-cake',
      gets: [face, 54],
    },
    {
      id: 10,
      tips: '拖动狗照片给狗子',
      says: '狗身上贴狗，怕我忘了我是谁',
      area: [140, 230, { at: [-190, -225] }],
    },
    {
      id: 11,
      tips: '右滑打开衣柜，|拖动毛衣给狗子',
      says: '大夏天的，我看不下去了',
      area: [150, 240, { at: [-190, -225] }],
      takes: 'yi',
    },
    {
      id: 13,
      tips: '拖动狗照片到书',
      says: '狗子传，我才三岁，都出下册了',
      on: [25, 120],
      size: 80,
      was: 'icon:closed-book',
      gets: [face, 44],
    },
    {
      id: 14,
      tips: '拖动狗照片到存钱罐',
      says: '存钱罐改姓狗了，里面没钱',
      on: [110, 120],
      size: 85,
      was: 'piggyBank',
      gets: [face, 44],
    },
    {
      id: 15,
      tips: '拖动狗照片给主人',
      says: '为了留住我，他脸都不要了',
      area: [150, 300, { at: [10, -220] }],
    },
    { id: 12, tips: '最后拖动狗照片到门', area: DOOR },
  ],
});
