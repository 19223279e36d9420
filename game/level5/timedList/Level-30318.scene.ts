// The stars, and who knows whom. Each has given himself the name of what he lacks. The microphone above them is the spider that
// has drawn all the threads, and all it wanted was supper.

import { dot, group as inPlace, line, oval, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, backdrop, collage, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart, known, type Link } from './chart.scene.ts';

/** Only those whose name says nothing have a badge. */
type Star = readonly [name: string, who: Actor, by: PropName | null, hint: string, says?: string];
/** Two who stand side by side, and what they are to each other. */
const PAIRS: readonly (readonly [Star, Star, is: string])[] = [
  [
    ['王小声', person('boss', { mood: 'joy' }), null, '邻居全搬走了'],
    ['李爱听', person('beauty', { mood: 'happy' }), 'icon:headphone', '听他唱歌总微笑', '结婚十年，没听过他唱歌'],
    '夫妻',
  ],
  [
    ['张不哭', person('princess', { mood: 'cry' }), null, '导演一喊就下雨'],
    ['小赵', person('clerk', { mood: 'worried' }), 'towel', '雨一停他就上', '一部戏拧干八十条毛巾'],
    '跟班',
  ],
  [
    ['陈不疼', person('worker', { mood: 'dizzy' }), null, '挨打的都是他'],
    ['周能打', person('groom', { mood: 'smug' }), null, '打赢了才出场', '出场三秒，吹头发两秒'],
    '替身',
  ],
  [
    ['钱大方', person('boss', { color: 'wine', mood: 'smug' }), null, '十块钱，拿八块'],
    ['孙有钱', person('girl', { mood: 'sad' }), null, '十块钱，拿两块', '两成里，还要请他吃饭'],
    '老板',
  ],
  [
    [
      '吴温柔',
      person('man', { mood: 'angry', slots: { cap: { look: 'beanieHat' }, beard: { look: 'beard' } } }),
      null,
      '再来一条，不是鱼',
    ],
    ['郑心软', person('teacher', { mood: 'sleepy' }), null, '女主死活归她管', '女主死了三回，又活了四回'],
    '吵架',
  ],
  [
    ['冯不拍', person('detective', { mood: 'smug' }), null, '蚊子认识他全家', '那群蚊子我熟，吃过几顿'],
    ['何低调', person('beauty', { hair: 'bob', mood: 'smug' }), null, '最怕没人认出她', '没人拍她，她就自己喊'],
    '偷拍',
  ],
  [
    ['蒋厨神', person('chef', { mood: 'smug' }), null, '上菜才系围裙'],
    [
      '沈师傅',
      person('worker', { color: 'yellow' }),
      'icon:motor-scooter',
      '一敲门菜就好了',
      '他家的锅没人动，我还住过',
    ],
    '熟客',
  ],
  [
    ['韩大人', person('baby', { mood: 'joy' }), null, '养着他爸爸'],
    ['韩宝宝', person('father', { mood: 'happy' }), null, '每周领零花钱', '上周惹儿子哭，扣了五块'],
    '父子',
  ],
  [
    ['杨很准', person('prince', { mood: 'joy' }), null, '原唱听了报警'],
    ['朱师傅', person('oldMan', { mood: 'dizzy' }), 'icon:wrench', '没他就没法听', '他修琴多出一根线，是我的'],
    '恩人',
  ],
  [
    ['秦垫底', person('athlete', { mood: 'smug' }), null, '家里柜子不够用'],
    ['尤冠军', person('man', { mood: 'angry' }), null, '会背别人的感言', '去年他先上的台，被请下来了'],
    '死对头',
  ],
  [
    ['许专一', person('scholar', { wears: 'suit', mood: 'sad' }), null, '分手一次出张专辑'],
    ['吕大度', person('woman', { mood: 'angry' }), null, '听完专辑才结的婚', '歌迷天天盼他俩吵架'],
    '现任',
  ],
  [
    ['施好说', person('policeman'), null, '没票谁也不让进'],
    [
      '马天王',
      person('groom', { hair: 'slick', hairColor: 'blonde', mood: 'shocked', slots: { chain: { look: 'necklace' } } }),
      null,
      '自己演唱会买票进',
      '我没买票，从房顶下来的',
    ],
    '不认识',
  ],
];
/**
 * Cuts off the relation and lines the stars up pair by pair, so pair n gives stars 2n - 1 and 2n:
 * the ninth pair holds 17 and 18. The place and item numbers in `vain` and in SPEAKS_OF_ITSELF
 * count in this order, so moving a pair means renumbering them. The cast is needed because slice
 * forgets which elements of the tuple are stars.
 */
const STARS = PAIRS.flatMap(pair => pair.slice(0, 2) as unknown as readonly [Star, Star]);

/**
 * Hangs from the top edge of the box at y -75 and ends at -20, just inside the body, whose top is
 * at -22.
 */
const thread = line('0,-75,0 0,-20,0', '#a98bb8', 4);
/**
 * Head of the microphone and belly of the spider at once; sharing it is what lets one turn into
 * the other.
 */
const body = dot(0, 10, 32, '#3b3348') + oval(-10, -2, 10, 6, '#6b607c');
/**
 * Microphone, single pairs of legs and spider all use this box, so pictures put at the same spot
 * fit together. The widest leg reaches x 72, and half its line width of 6 brings it exactly to the
 * edge at 75.
 */
const room = () => ({ x: -75, y: -75, width: 150, height: 130 });
/**
 * Each pass gives one upright and one level wire: -16 draws them at x -16 and y -6. All the ends
 * stay within the body's radius of 32.
 */
const mesh = [-16, 0, 16].map(
  at => line(`${at},-16 ${at},36`, '#8b819c', 2) + line(`-26,${at + 10} 26,${at + 10}`, '#8b819c', 2),
);
/**
 * The grille has to come after the body to be seen, and the collar last, since it covers the seam
 * between handle and head.
 */
const microphone = drawing(
  () => thread + rect(-11, -62, 22, 46, '#6f7788', 6) + body + mesh.join('') + rect(-22, -24, 44, 10, '#c3c9d6', 4),
  room,
);
/**
 * Right-hand legs only; the left ones are mirrored from them. There must be one for each entry of
 * SPEAKS_OF_ITSELF, whose index picks the leg.
 */
const LEGS = ['20,0 48,-26,0 66,-8', '26,6 56,-6,0 72,18', '26,16 54,14,0 66,40', '20,26 42,32,0 46,54'];
/**
 * Draws leg i twice, the second time with x negated, so that a start at 20,0 also gives one at
 * -20,0.
 */
const pairOfLegs = (i: number) =>
  drawing(() => [1, -1].map(side => inPlace(`scale(${side} 1)`, line(LEGS[i]!, '#3b3348', 6))).join(''), room);
/** With each of these it lets slip something about itself, and stretches two legs. */
const SPEAKS_OF_ITSELF = [11, 14, 18, 24] as const;
/**
 * All eight legs at once, for the finale, where nothing is left to reveal step by step.
 */
const legs = [1, -1].map(side => inPlace(`scale(${side} 1)`, ...LEGS.map(leg => line(leg, '#3b3348', 6)))).join('');
const eyes = [-12, 12].map(x => dot(x, 8, 10, '#ffffff') + dot(x, 10, 5, '#1f1a2b')).join('');
const smile = line('-9,25 0,30 9,25', '#ffffff', 3);
/**
 * The legs start inside the body's circle, so the body must be painted after them to hide their
 * ends, and the face after the body.
 */
const spider = drawing(() => thread + legs + body + eyes + smile, room);

/**
 * Fourteen angles a seventh of pi apart make one full turn; the last is 13/7 pi, so the first is
 * not repeated.
 */
const SPOKES = Array.from({ length: 14 }, (_, i) => (i * Math.PI) / 7);
/** All over the sheet, and under the faces. */
const web = drawing(
  () => {
    // Turns an angle and a share of the way out into a point on an ellipse 610 wide and 475 high
    // to each side, to suit a sheet that is broader than tall. With far 1, angle 0 gives 610,0 and
    // the fourth spoke 136,463.
    const at = (turn: number, far: number) =>
      `${Math.round(Math.cos(turn) * far * 610)},${Math.round(Math.sin(turn) * far * 475)},0`;
    const spokes = SPOKES.map(turn => line(`0,0,0 ${at(turn, 1)}`, '#b79ac9', 5));
    // The extra 0 leads each ring back to its first spoke; without it there would be a gap after
    // the last one. The outermost ring stops at 0.98, so the spokes stick out a little.
    const rings = [0.2, 0.4, 0.6, 0.8, 0.98].map(far =>
      line([...SPOKES, 0].map(turn => at(turn, far)).join(' '), '#b79ac9', 5),
    );
    return [...spokes, ...rings].join('');
  },
  () => ({ x: -612, y: -477, width: 1224, height: 954 }),
);

/**
 * The twelve pairs give the first links, and five more in another colour tie pairs together by
 * name, so those names must match PAIRS exactly. The legs start hidden under keys made from the
 * star's number: after_11 holds legs0, after_14 legs1. They share the microphone's position,
 * without which they would not grow out of it. A star without a badge gets the bare portrait.
 */
export default chart({
  id: 30318,
  name: '圈里谁认识谁',
  title: '理清圈里的关系',
  levelType: '搞笑',
  teller: 'girl',
  bubbles: {},
  lines: {
    start: ['', '快帮我把网连好，我等着开饭'],
    start2: ['', '两指一捏能缩小，边上还挤着人'],
    win: ['', '网织好了，一个也跑不了'],
    win2: ['', '等等，咋一只苍蝇都没有'],
  },
  vain: {
    place1: { item17: ['', '他一唱，跑的是调，不是邻居'] },
    place3: { item12: ['', '她光怕没人看，不爱哭'] },
    place9: { item13: ['', '他喊再来一条，真是鱼'] },
    place12: { item3: ['', '她哭成那样，谁都认得'] },
    place15: { item16: ['', '倒是想养，工资是儿子发'] },
    place17: { item1: ['', '他只是响，调还在'] },
    place21: { item22: ['', '她结婚了，没出过专辑'] },
    place7: { item8: ['', '名字你也信，她打车都拼'] },
    place8: { item7: ['', '他大方，那是名字'] },
    place16: { item15: ['', '他忙着挣钱，没空领'] },
    place19: { item20: ['', '他家柜子空着，够用'] },
    place20: { item19: ['', '他得自己上去讲，没空背'] },
    else: ['', '艺名你也信'],
    brought: [
      ['', '他俩不熟，别硬拉合影'],
      ['', '艺名你也信'],
    ],
  },
  around: { stage: picture(backdrop('stage')) },
  headline: '今年最热关系网',
  sheet: ['#fbeef7', '#c77fb0'],
  behind: {
    after_win: picture(web, { hidden: true }),
    ...Object.fromEntries(
      SPEAKS_OF_ITSELF.map((id, i) => [
        `after_${id}`,
        group({ [`legs${i}`]: picture(pairOfLegs(i), { at: [-300, 425] }) }, { hidden: true }),
      ]),
    ),
    microphone: picture(microphone, { at: [-300, 425] }),
  },
  columns: 6,
  cell: [206, 208],
  cards: STARS.map(([name, who, by, hint, says]) => ({
    name,
    icon: by ? known(who, by) : portrait(who),
    hint,
    sign: name,
    signAt: -62,
    ...(says && { says }),
  })),
  links: [
    ...PAIRS.map(([[one], [other], is]): Link => [one, other, is]),
    ['张不哭', '吴温柔', '挨骂', '#8a63c9'],
    ['周能打', '冯不拍', '供照片', '#8a63c9'],
    ['吴温柔', '杨很准', '表哥', '#8a63c9'],
    ['韩大人', '秦垫底', '干儿子', '#8a63c9'],
    ['朱师傅', '马天王', '修过音', '#8a63c9'],
  ],
  finale: [collage([spider, 0, 0, 300], ['icon:fork-and-knife-with-plate', 0, -124, 130]), '全是明星，没一个能吃'],
});
