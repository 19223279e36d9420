// Nine women come to meet one man, and each wants more than the one before. He answers
// back, until the last one insults the matchmaker. The matchmaker bears it eight times.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, picture, STRUCK, touched } from '../../../workshop/kit/index.ts';
import { PAIR, TALKS } from './replyDuel.scene.ts';

/**
 * Shorthand for the women, who share one place and must not be seen there together.
 */
const hidden = true;
/**
 * As high as the place where the women stand, and 385 to the left of it, so they move in a
 * straight line. Level-26619.ts reads it through visits.to as the entrance too. The ninth has
 * nobody after her, so goes sends her here by name at the win.
 */
const AWAY = [-600, -465] as const;
/** The matchmaker, and whatever she holds up. */
const HERS = [
  [300, 540],
  [-20, -230],
] as const;
/**
 * Taken from the second parameter of person, without the undefined that an optional parameter
 * brings. With it LIKE is checked against what person accepts, and still keeps its literal values.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * One entry for each woman, in the order of the questions: entry 0 becomes nv1 and asks the first.
 * An entry put in between has to be matched in HOLDS and in steps. The last one is also used for
 * nv0 in the view, so the two look alike.
 */
const LIKE = [
  { wears: 'evening', color: 'gold', hair: 'wavy' },
  { wears: 'evening', color: 'teal', hair: 'bun' },
  { wears: 'pyjamas', color: 'purple', hair: 'curly' },
  { wears: 'modern', hair: 'long' },
  { wears: 'hoodie', color: 'orange', hair: 'short' },
  { wears: 'blouseAndSkirt', color: 'green', hair: 'ponytail' },
  { wears: 'cardigan', color: 'pink', hair: 'braid' },
  { wears: 'suit', color: 'navy', hair: 'bob' },
  { wears: 'princess', hair: 'curly' },
] as const satisfies readonly Options[];
/**
 * In the order of LIKE, and each fits what its owner asks for: the airplane goes with the first
 * question, the cat with the fifth, the money bag with the ninth. It has to be as long as LIKE,
 * since the ! after HOLDS[i] keeps the type checker from noticing a gap. Its length also decides
 * how many questions the matchmaker reacts to.
 */
const HOLDS = [
  'airplane',
  'bouquet',
  'musical-notes',
  'mobile-phone',
  'cat-face',
  'draw:plate',
  'mahjong-red-dragon',
  'clock',
  'money-bag',
];
/**
 * Makes nv1 to nv9, all in the same spot, which works because they come one after another.
 * animation3 is written after the spread of DUEL, so that it replaces the one from there.
 */
const women = Object.fromEntries(
  LIKE.map((how, i) => [
    `nv${i + 1}`,
    figure(
      person('woman', {
        ...how,
        mood: 'smug',
        slots: { ...STRUCK, wu: { icon: HOLDS[i]!, at: 'handLeft', size: 90 } },
        acts: {
          ...DUEL,
          animation3: { motion: 'scared', mood: 'dizzy' },
          at_904: { motion: 'scared', mood: 'shocked' },
        },
      }),
      { at: [-215, -465], scale: 0.98, hidden },
    ),
  ]),
);

/**
 * The matchmaker's face at the first reply to questions 1 to 8, and while a right answer is being
 * taken in.
 */
const pleased = { motion: 'happy', mood: 'joy' } as const;
/**
 * Covers the second and third replies, and the first one to the last question as well: for i = 8
 * the test i < 8 fails, so at_901 gets this where at_801 is still pleased.
 */
const speechless = { motion: 'still', mood: 'shocked' } as const;
/** The matchmaker's face when somebody makes demands, and at each reply to them. */
const listens = Object.fromEntries(
  HOLDS.flatMap((_, i) => [
    [`at_${i + 1}`, { motion: 'crossArms', mood: 'disgusted' } as const],
    [`at_${i + 1}01`, i < HOLDS.length - 1 ? pleased : speechless],
    [`at_${i + 1}02`, speechless],
    [`at_${i + 1}03`, speechless],
  ]),
);

/**
 * Eight women can be answered with the first reply, but to the ninth no reply is right, and the
 * fan settles it: swipe the matchmaker up, then swipe left over the same area. Both gestures use
 * HERS, so they stay in one place. In her acts the order counts, because at_9 after the spread of
 * listens replaces the crossed arms from there. The man starts at 735 and walks 500 to the left at
 * the start. The figures under view, with a 0 in their names, are separate from those in game and
 * have to be changed separately.
 */
export default conversation({
  id: 26619,
  name: '红娘急眼了',
  title: '帮男人怼回相亲对象',
  loses: { at: 3 },
  levelType: '搞笑',
  set: { reactsToDeeds: false },
  view: {
    ...PAIR,
    of: {
      restaurant0: picture(backdrop('restaurant')),
      nv0: figure(person('woman', { ...LIKE[8], mood: 'smug' }), { at: [-215, -465] }),
      nan0: figure(person('man', { wears: 'suit', mood: 'shocked' }), { at: [215, -465] }),
      niang0: figure(person('oldWoman', { color: 'wine', mood: 'angry' }), { at: [0, -465] }),
    },
  },
  visits: { to: AWAY },
  goes: { start: { nan: [235, -465] }, win: { nv9: AWAY } },
  bubbles: {
    nv_talk: { at: [-215, 130], who: 'anybody' },
    niang_talk: { at: [20, 0] },
    nan_talk: { at: [235, 130], tail: 'right', who: 'nan' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    start: ['niang_talk', '小伙子，今天来九个，总有一个看上你'],
    lose: ['nan_talk', '我还是回家跟电饭锅过吧'],
    win: ['niang_talk', '八个都让你说跑了，嘴真利'],
    win2: ['niang_talk', '别相亲了，跟我干，当红娘'],
  },
  steps: [
    {
      asks: '我要求不高，有车有房有飞机',
      replies: [
        ['飞机我会折', '飞机有，我自己折的，能飞三米'],
        ['我有自行车', '我有辆自行车'],
        ['我会努力', '我努力，五十年就买得起'],
      ],
    },
    {
      asks: '每天得送我一束花',
      replies: [
        ['菜花行吗', '菜花行吗，看完还能炒'],
        ['天天送', '行，天天送'],
        ['自己种', '我自己种，种子刚泡上水', '有耐心，我就喜欢这样的'],
      ],
    },
    {
      asks: '我睡觉，要人在旁边唱歌',
      also: ['niang_talk', '我这扇子，\n没打过人'],
      replies: [
        ['我打呼噜', '我打呼噜，带和声的'],
        ['我唱给你听', '那我唱给你听'],
        ['我不会唱', '我不会唱歌'],
      ],
    },
    {
      asks: '我一天自拍八百张，你来修',
      replies: [
        ['我会删', '修我不会，删我最拿手'],
        ['我修', '好，我修'],
        ['张张好看', '张张都好看，不用修'],
      ],
    },
    {
      asks: '我的猫睡床，你睡地上',
      replies: [
        ['猫答应我了', '我问过猫了，它说让你睡地上'],
        ['地上凉快', '行，地上凉快'],
        ['我怕猫', '我怕猫，一见就哭', '那更好，它就爱欺负哭的'],
      ],
    },
    {
      asks: '我不做饭，也不洗碗',
      replies: [
        ['咱喝西北风', '巧了，我也不，咱俩喝西北风'],
        ['都我来', '都我来'],
        ['点外卖', '那天天点外卖'],
      ],
    },
    {
      asks: '我妈得跟咱们住，她爱打麻将',
      replies: [
        ['我妈也来', '太好了，我妈、我姨、我奶奶都来'],
        ['我住哪', '那我住哪'],
        ['我不会打', '我不会打麻将', '不会打才好，光输钱'],
      ],
    },
    {
      asks: '我说了半小时，你怎么不说话',
      replies: [
        ['我在排队', '你没停过，我在排队'],
        ['对不起', '对不起'],
        ['您接着说', '您说得对，您接着说'],
      ],
    },
    {
      asks: '这红娘也不行，给我退钱',
      also: ['niang_talk', '我这扇子，快忍不住了'],
      replies: [
        ['别生气', '你别生气'],
        ['我来出', '这钱我来出'],
        ['骂我吧', '你骂我吧，别骂她'],
      ],
      deed: ['niang_talk', '做媒三十年，头一回有人要退货'],
      by: 'left',
      of: 'shou',
      after: 'niang_box',
      tips: '上滑红娘，再|左滑红娘举起的扇子',
    },
  ],
  openers: {
    niang_box: {
      by: 'up',
      was: HERS[0],
      at: HERS[1],
      after: 8,
      front: true,
      says: ['niang_talk', '扇子举起来了，我往哪边扇'],
    },
  },
  room: { restaurant: picture(backdrop('restaurant')) },
  game: {
    visitors: group(women),
    nan: figure(
      person('man', {
        wears: 'suit',
        hair: 'short',
        slots: STRUCK,
        acts: {
          ...DUEL,
          at_lose: DUEL.animation3,
          at_win2: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [735, -465], scale: [-1, 1] },
    ),
    niang: figure(
      person('oldWoman', {
        wears: 'cardigan',
        color: 'wine',
        slots: { shan: { icon: 'folding-hand-fan', at: 'handRight', size: 120 } },
        acts: {
          ...TALKS,
          while_right: pleased,
          while_wrong: speechless,
          ...listens,
          at_9: { motion: 'handsOnHips', mood: 'angry' },
          at_9_1: { motion: 'shake', mood: 'angry' },
          at_niang_box: { motion: 'wave', mood: 'angry' },
          at_904: { motion: 'slap', mood: 'angry' },
        },
      }),
      { at: [20, -490], scale: [-0.92, 0.92] },
    ),
    shou: touched(HERS[0], { at: HERS[1] }),
  },
});
