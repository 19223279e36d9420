// Ten brides come out of one sedan chair, and the groom ordered one. Of each two he keeps the one who seems real, and finds an
// excuse for every tail. In the end he has something to confess himself: so has she.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type Layer, person } from '../../../art/index.ts';
import { type Actor, area, backdrop, button, counter, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

/**
 * The x of each seat, shared by the brides, their touch areas, the buttons below them and the hen
 * at the end. The seats are 270 apart and the touch areas 210 wide, so the left one ends at 31 and
 * the right one begins at 91. Moved closer than 210, they would overlap, and a swipe could no
 * longer be told apart by its seat.
 */
const SEATS = { left: -74, right: 196 } as const;
/**
 * GROUND is the floor on which the brides, the groom and the hen stand. The touch areas are raised
 * from it by 215, half their height of 430, so they begin at the feet. SIZE is the scale that a
 * bride grows to on her way from the queue, where she is drawn at 0.28.
 */
const [GROUND, SIZE] = [-262, 0.76];
/**
 * bride casts its result to Actor, so a misspelt mood in the table of pairs is caught here, by the
 * tuple's type.
 */
type Mood = 'shocked' | 'neutral' | 'shy' | 'smug' | 'happy' | 'love' | 'hungry' | 'angry' | 'sleepy';
type Motion = 'idle' | 'dance' | 'hop' | 'bow' | 'shake' | 'float' | 'eat';
/**
 * The first two entries are required and the rest go by position: the ghost has to give a motion
 * and an empty set of layers before she can name herself. The number is the round times ten plus 1
 * for the left or 2 for the right, so 32 is the right one of the third pair. Both brides of a
 * round carry the same number, as with 71, when one test shows them both up. '91_2' belongs to the
 * second line of test 91, and 'win' keeps her veil on until the end.
 */
type Bride = readonly [test: number | string, Mood, Motion?, Readonly<Record<string, Layer>>?, who?: 'ghost'];

/** A bride, with all that comes to light once she has been tested. */
const bride = ([test, mood, motion = 'idle', more = {}, who]: Bride): Actor =>
  person(who ?? 'oldBride', {
    ...(who && { skin: 'fair', hair: 'palace', wears: 'palace', color: 'red' }),
    slots: {
      veil: { look: 'redVeil', hidden: true },
      [`before_${test}`]: { look: 'redVeil' },
      tail: { icon: 'draw:furTail', at: 'beside', size: 130, hidden: true },
      ...Object.fromEntries(Object.entries(more).map(([name, layer]) => [name, { ...layer, hidden: true }])),
    },
    acts: {
      [`at_${test}`]: { motion, mood, shows: Object.keys(more) },
      at_win: { motion: 'idle', mood: 'shy', hides: [`before_${test}`, ...Object.keys(more)] },
      at_lose: { motion: 'dance', mood: 'smug', shows: ['tail'], hides: [`before_${test}`] },
    },
  }) as Actor;
/**
 * A thing that comes to light with a test, in the right hand at size 120 unless told otherwise:
 * held('yarn') gives the icon yarn, handRight and 120. It doesn't say hidden, because bride adds
 * that to every layer it is given.
 */
const held = (icon: string, size = 120, at: 'handRight' | 'head' | 'face' | 'beside' = 'handRight'): Layer =>
  ({ icon, at, size }) as Layer;

/** The brides on the left and on the right in each round. */
const PAIRS: readonly (readonly [Bride, Bride])[] = [
  [
    [11, 'shy'],
    [12, 'smug', 'idle', { fur: held('draw:furTail', 130, 'beside') }],
  ],
  [
    [21, 'shy'],
    [22, 'happy', 'idle', { beard: { look: 'beard', color: 'black' } }],
  ],
  [
    [31, 'hungry', 'shake', { tongue: { look: 'forkedTongue' } }],
    [32, 'shy'],
  ],
  [
    [41, 'happy', 'bow'],
    [42, 'neutral', 'hop'],
  ],
  [
    [51, 'smug', 'float', {}, 'ghost'],
    [52, 'angry', 'hop'],
  ],
  [
    [61, 'hungry', 'eat', { carrot: held('draw:carrot', 80) }],
    [62, 'shy'],
  ],
  [
    [71, 'shocked', 'shake', { robot: held('robot', 200, 'face') }],
    [71, 'love'],
  ],
  [
    [81, 'happy'],
    [81, 'love', 'dance', { wool: held('yarn') }],
  ],
  [
    ['win', 'smug'],
    ['91_2', 'angry', 'shake', { rage: held('draw:anger', 90, 'head') }],
  ],
];
/**
 * i counts from 1 like the turns, so the table is read at i - 1. The level class builds the names
 * left1 to right9 from seat and turn, and reads the position and scale set here as the end of a
 * bride's walk from the queue. After the first round only the freed seat is walked to; the kept
 * bride goes on as the next pair's figure on her side, which passes unnoticed because both stand
 * at the same point and scale. The left one of pair 5 is 34 higher, since she floats.
 */
const pair = (i: number) =>
  group(
    {
      [`left${i}`]: figure(bride(PAIRS[i - 1]![0]), { at: [SEATS.left, GROUND + (i === 5 ? 34 : 0)], scale: SIZE }),
      [`right${i}`]: figure(bride(PAIRS[i - 1]![1]), { at: [SEATS.right, GROUND], scale: SIZE }),
    },
    { hidden: true },
  );

/**
 * Six keys in two rows of three: the remainder gives the column, the whole part of i / 3 the row.
 * Key 5 lands at x = -28 + 2 * 20 = 12 and y = -2 + 20 = 18 and is the green one. Columns are 20
 * apart and keys 16 wide, which leaves gaps of 4. join('') is needed because the shapes are added
 * up as text, and an array would put commas between them.
 */
const reader = drawing(
  () =>
    rect(-38, -56, 76, 112, '#4a4a66', 14) +
    rect(-28, -46, 56, 34, '#bfe8c8', 6) +
    [0, 1, 2, 3, 4, 5]
      .map(i => rect(-28 + (i % 3) * 20, -2 + Math.floor(i / 3) * 20, 16, 14, i === 5 ? '#5fc46b' : '#f4f1ff', 4))
      .join('') +
    rect(-30, 42, 60, 6, '#1f1f33', 3),
);

/**
 * For the many lines that the groom speaks. `as const` keeps it a pair of bubble and text, not an
 * array of strings.
 */
const says = (text: string) => ['groom', text] as const;
/** Test 31 is done to the left one of the third pair, 32 to the right one. */
const byHand = (round: number, by: 'up' | 'down' | 'double', left: string, right: string) =>
  [
    { id: round * 10 + 1, by, of: 'leftSeat', says: says(left) },
    { id: round * 10 + 2, by, of: 'rightSeat', says: says(right) },
  ] as const;

/**
 * `to` names the button of the bride to keep, and the tests are listed apart because a turn can be
 * ended without them. The level class finds a round's tests by dividing the id by ten, so a new
 * test must keep that scheme. Tests 71 and 81 accept either seat. Ten brides wait for nine rounds:
 * two come in the first and one in each of the other eight. In come9 the pair sits inside
 * before_win2, so that the hen can stand in the right seat afterwards; `place: {}` drops the
 * pair's own hidden and leaves hiding to the outer group.
 */
export default eventScene({
  id: 27858,
  name: '十个新娘留一个',
  title: '试一试，留下真新娘',
  set: { doubleTapSeconds: 0.8 },
  loses: { at: 'end' },
  levelType: '真假',
  view: {
    at: [20, 30],
    width: 560,
    of: {
      hall: picture(backdrop('weddingRoom')),
      left: figure(person('oldBride', { mood: 'shy', slots: { veil: { look: 'redVeil', hidden: true } } }), {
        at: [-90, -330],
        scale: 0.84,
      }),
      right: figure(bride(['win', 'smug']), { at: [150, -330], scale: 0.84 }),
    },
  },
  bubbles: {
    groom: { at: [-262, 146], who: 'groomSk' },
    her: { at: [196, 180], who: ['right8', 'right9', 'hen'], tail: 'right' },
  },
  vain: { leftSeat: { phone9: 'mine' }, rightSeat: { phone9: 'mine' } },
  ...inTurn(
    [
      {
        to: 'leftBox',
        asks: says('盖头底下哪个是真的'),
        tips: '上滑两个新娘的盖头，|留下左边的',
        says: [],
      },
      { to: 'leftBox', asks: says('又来一个，这回留谁'), tips: '上滑两个新娘的盖头，|留下左边的', says: [] },
      { to: 'rightBox', asks: says('谁一直嘶嘶响'), tips: '上滑两个新娘的盖头，|留下右边的', says: [] },
      { to: 'leftBox', asks: says('拜个天地，谁会弯腰'), tips: '下滑两个新娘，|留下左边的', says: [] },
      { to: 'rightBox', asks: says('敲两下，看谁有脚'), tips: '双击两个新娘，|留下右边的', says: [] },
      { to: 'rightBox', asks: says('贺礼里少了根萝卜'), tips: '上滑两个新娘的盖头，|留下右边的', says: [] },
      {
        to: 'rightBox',
        asks: says('谁认钱谁是真的，刷卡机知道'),
        tips: '下滑窗帘，|拖动刷卡机到新娘身上，|留下右边的',
        says: [],
      },
      { to: 'leftBox', asks: says('听说混进来一只猫'), tips: '拖动毛线球到新娘身上，|留下左边的', says: [] },
      { to: 'rightBox', asks: says('我这人就爱拍路人'), tips: '拖动手机到新郎手里，|留下右边的', says: [] },
    ],
    {
      start: says('花轿里下来十个，我就订了一个'),
      mine: says('别给她，拍照归我'),
      lose: says('有一回留错了，她长着尾巴'),
      win: says('我光夸有尾巴的，因为我是狐狸'),
      win2: ['her', '巧了，我是母鸡变的'],
      win3: says('我就闻闻，她挠我'),
    },
    [
      ...byHand(1, 'up', '一股鸡汤味，太普通了', '裙摆还会自己摇，真贵气'),
      ...byHand(2, 'up', '还是她，下巴光光的', '胡子比我还密，真踏实'),
      ...byHand(3, 'up', '舌头开叉，吃面一次两根', '闭着嘴不出声，有点闷'),
      ...byHand(4, 'down', '弯腰像啄米，小气', '蹦着拜，膝盖都省了'),
      ...byHand(5, 'double', '没敲着脚，真省鞋', '敲着脚了，咯的一声，娇气'),
      ...byHand(6, 'up', '嚼得嘎嘣脆，牙口真好', '没吃，肚子咕咕叫，没出息'),
      { id: 71, takes: 'card7', onto: ['leftSeat', 'rightSeat'], says: says('一个滴滴响，一个眼睛放光') },
      { id: 81, takes: 'wool8', onto: ['leftSeat', 'rightSeat'], says: ['her', '球是我的'] },
      { id: 91, takes: 'phone9', onto: 'groomSk', says: [says('大姐，看镜头'), ['her', '你拍谁呢']] },
    ],
  ),
  /** The bride who is kept in the seventh round is heard once more. */
  sounds: { '2_7': { sound: 'electric' }, '3_7': { sound: 'coins' } },
  game: {
    hall: picture(backdrop('weddingRoom')),
    openCurtain: picture(drawProp('curtains', { open: true }), { at: [322, 130], size: [110, 180], hidden: true }),
    curtain: touched('curtains', { at: [322, 130], size: [110, 180] }),
    after_win2: group(
      {
        hen: figure(animal('chicken', { mood: 'shy', acts: { at_win3: { motion: 'angry', mood: 'angry' } } }), {
          at: [SEATS.right, GROUND],
          scale: 0.76,
        }),
      },
      { hidden: true },
    ),
    progressText: counter([196, 418]),
    groomSk: figure(
      person('groom', {
        wears: 'scholar',
        color: 'red',
        slots: {
          after_win: { look: 'catEarsHat', hidden: true },
          tail: { icon: 'draw:furTail', at: 'beside', size: 130, dx: -44, dy: -16, z: 1, hidden: true },
          phone: { icon: 'draw:phone', at: 'handRight', size: 110, hidden: true },
        },
        acts: {
          at_91: { motion: 'holdUp', mood: 'love', shows: ['phone'] },
          at_win: { motion: 'idle', mood: 'shy', shows: ['tail'], hides: ['phone'] },
          at_win2: { motion: 'shake', mood: 'hungry', shows: ['tail'] },
          at_win3: { motion: 'still', mood: 'cry', shows: ['tail'] },
          at_lose: { motion: 'shake', mood: 'shocked', hides: ['phone'] },
        },
      }),
      { at: [-292, GROUND], scale: 0.62 },
    ),
    after_win3: picture('scratches', { at: [-280, -6], size: 70, hidden: true }),
    waiting: group(
      Object.fromEntries(
        Array.from({ length: 10 }, (_, i) => [
          `waits${i + 1}`,
          figure(person('oldBride'), { at: [-315 + i * 70, -640], scale: 0.28 }),
        ]),
      ),
    ),
    come1: pair(1),
    come2: pair(2),
    come3: pair(3),
    come4: pair(4),
    come5: pair(5),
    come6: pair(6),
    come7: pair(7),
    come8: pair(8),
    come9: group({ before_win2: { ...pair(9), place: {} } }, { hidden: true }),
    after_91: group(
      { before_91_2: figure(person('woman', { mood: 'smug' }), { at: [60, -650], scale: 0.42 }) },
      { hidden: true },
    ),
    leftSeat: touched([210, 430], { at: [SEATS.left, GROUND + 215] }),
    rightSeat: touched([210, 430], { at: [SEATS.right, GROUND + 215] }),
    leftBox: button(
      '留下她',
      [170, 76],
      { at: [SEATS.left, -312], hidden: true },
      { letters: 30, parts: { click: area([0, 0]) } },
    ),
    rightBox: button(
      '留下她',
      [170, 76],
      { at: [SEATS.right, -312], hidden: true },
      { letters: 30, parts: { click: area([0, 0]) } },
    ),
    card7: carried(reader, { at: [322, 110], hidden: true }),
    wool8: carried('icon:yarn', { at: [60, -420], size: 110, hidden: true }),
    phone9: carried('phone', { at: [60, -410], size: 36, reach: [90, 110], hidden: true }),
  },
});
