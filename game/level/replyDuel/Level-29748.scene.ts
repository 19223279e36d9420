// She comes home to her village, and eight people stand on the way who want to know everything. Who gets a good answer goes;
// who doesn't, asks on and tells the others. Each question has something in it that sends her away who asks. Milk for all of them helps, and grandmother has heard that she owns the dairy.

import { line, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture, touched } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk, THERE } from './replyDuel.scene.ts';

const hidden = true;
/**
 * The options of person without the undefined that comes from their being optional.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * The entries made from the list are once_101_1 to once_701_1, one for the right reply of each of
 * the first seven steps, and they let the villager answer shocked instead of smug. The eighth step
 * has none, because no reply is right there and the milk settles it.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'smug' },
  while_right: { motion: 'shake', mood: 'dizzy' },
  while_wrong: { motion: 'attack', mood: 'joy' },
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map(step => [`once_${step}01_1`, { motion: 'talk', mood: 'shocked' }])),
  zou: { motion: 'walk', mood: 'shy' },
  thanks: { motion: 'nod', mood: 'joy' },
} as const;
/** The villagers: their places on the road, and the things that they hold. */
const [COLUMN, ROW] = [820, 1120] as const;
/**
 * The order is that of the steps, and it is also the way she walks: along the top row, back along
 * the middle one and into the bottom one. Each place differs from the one before by one column or
 * one row, so the road runs straight between them; two rows exchanged would send it slantwise
 * across the village. The check by satisfies catches a wrong role or option and still keeps the
 * literal values.
 */
const VILLAGERS = [
  [-1, 1, 'oldWoman', 'sunflower', { color: 'wine' }],
  [0, 1, 'farmer', 'draw:hoe', {}],
  [1, 1, 'oldWoman', 'yarn', { color: 'green', hair: 'curly' }],
  [1, 0, 'mother', 'basket', {}],
  [0, 0, 'oldMan', 'draw:birdcage', {}],
  [-1, 0, 'woman', 'baby-bottle', { wears: 'cardigan', color: 'yellow', hair: 'bun' }],
  [-1, -1, 'chef', 'spoon', {}],
  [0, -1, 'oldWoman', 'folding-hand-fan', { wears: 'trenchCoat' }],
] as const satisfies readonly (readonly [number, number, Parameters<typeof person>[0], string, Options])[];
/**
 * Turns columns and rows into distances: the first villager, at -1 and 1, comes to -820 and 1120.
 * The order is kept, so an index means the same person in both lists.
 */
const places = VILLAGERS.map(([column, row]) => [column * COLUMN, row * ROW] as const);
/**
 * Used for the stroke and again for the size of lu, and the two must agree. The outermost points
 * lie 1640 apart, and half a width is added at either end, which makes 1830; in height it is 2240
 * and 190, so 2430.
 */
const WIDE = 190;
/**
 * The y is negated because it grows upwards in the scene and downwards in a drawing: the first
 * point is written as -820,-1120. Without that the road would be upside down under the villagers.
 */
const road = drawing(() =>
  line(
    places.map(([x, y]) => `${x},${-y}`).join(' '),
    '#f0dcb0',
    WIDE,
    'stroke-linejoin="round" stroke-linecap="round"',
  ),
);
/**
 * Lies beside cun in the room and not inside it, so it has to fill the view only, and not the
 * whole of the village.
 */
const meadow = drawing(() => rect(0, 0, 900, 1800, '#b9dd9c'));
/**
 * House and tree change sides from one place to the next, so the stops don't look alike. At the
 * first, around -820, the house stands at -880 and the tree at -530; at the second, around 0, the
 * house is at 70 and the tree at -270. The numbers in the names start at 1, like those of the
 * villagers.
 */
const houses = Object.fromEntries(
  places.flatMap(([x, y], i): [string, Items[string]][] => [
    [`fang${i + 1}`, picture('farmhouse', { stands: [x + (i % 2 ? 70 : -60), y - 190], size: 470 })],
    [`shu${i + 1}`, picture('tree', { stands: [x + (i % 2 ? -270 : 290), y - 230], size: 260 })],
  ]),
);
/**
 * Each villager stands at THERE as counted from his own place. When the village is shifted by the
 * opposite of that place, he comes to stand exactly at THERE: the second is 1120 higher, and 1120
 * down brings him there. Adding anything else here would make the stops uneven.
 */
const people = Object.fromEntries(
  VILLAGERS.map(([, , role, icon, how], i): [string, Items[string]] => {
    // The list of places is made from VILLAGERS one for one, so there is an entry for every index
    // and the assertion holds.
    const [x, y] = places[i]!;
    // In the left hand, as the right one holds the villager's own thing, and hidden until there is
    // milk for everybody.
    const nai = { icon: 'draw:milkCarton', at: 'handLeft', size: 110, hidden } as const;
    // What how brings is only colour, clothes and hair. Slots and acts follow it, so they would
    // win over any that were put there.
    const holding = { ...how, slots: { wu: { icon, at: 'handRight', size: 100 }, nai }, acts } as Options;
    return [`r${i + 1}`, figure(person(role, holding), { at: [x + THERE[0], y + THERE[1]], scale: [-1, 1] })];
  }),
);
/**
 * The same woman serves the view and the game. The pillow and the carton share her right hand and
 * both start hidden: while_right brings out the one and at_804 the other, while the suitcase stays
 * in her left. A new thing for the right hand should be hidden in the same way, or it would cover
 * these.
 */
const her = person('woman', {
  wears: 'casual',
  color: 'navy',
  hair: 'wavy',
  hairColor: 'blonde',
  slots: {
    xiang: { icon: 'luggage', at: 'handLeft', size: 160 },
    zhen: { icon: 'draw:pillow', at: 'handRight', size: 130, hidden },
    after_804: { icon: 'draw:milkCarton', at: 'handRight', size: 130, hidden },
  },
  acts: {
    animation1: { motion: 'talk', mood: 'happy' },
    while_right: { motion: 'attack', mood: 'smug', shows: ['zhen'] },
    while_wrong: { motion: 'shake', mood: 'dizzy' },
    while_walking: { motion: 'walk', view: 'side', mood: 'happy' },
    at_804: { motion: 'give', mood: 'joy', shows: ['after_804'] },
    at_lose: { motion: 'still', mood: 'cry' },
  },
});

/**
 * The first reply is the right one in seven steps. The eighth has none, and a double tap on nv_box
 * ends it; that box lies in after_8, which is hidden at first, so she can't be tapped too early.
 * Three misses lose, but only after the last step, and hearts(3) has to show the same number. The
 * smoke of after_5 sits inside before_6, so it goes when that group goes: it belongs to the burnt
 * chicken of step 5 alone. The line of win is spoken by nai, who stands on the page of the same
 * name, so the two belong together.
 */
export default conversation({
  id: 29748,
  name: '村口八张嘴',
  title: '别让村里人问出话来',
  set: { doubleTapSeconds: 0.25 },
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      cun0: picture(backdrop('village')),
      nv0: figure(her, ON_LEFT),
      yi0: figure(person('oldWoman', { color: 'wine', mood: 'smug' }), { at: THERE, scale: [-1, 1] }),
    },
  },
  visits: { road: ['cun', THERE] },
  bubbles: {
    nv_talk: { ...leftTalk(), who: 'nv' },
    ren_talk: { ...rightTalk(110), who: 'anybody' },
    nai_talk: { at: [120, 110], tail: 'right', who: 'nai' },
  },
  asks: 'ren_talk',
  replies: 'nv_talk',
  faces: { spoilt: 'worried' },
  lines: {
    start: ['', '村里八个人，一人问一句，全村就知道了'],
    spoilt: ['nv_talk', '说漏三句了，这下瞒不住了'],
    lose: ['ren_talk', '问清楚了，晚饭前全村都知道'],
    win: ['nai_talk', '孙女，听说你买了个牛奶厂'],
  },
  steps: [
    {
      asks: '我儿子从来不说，你一月挣多少',
      replies: [
        ['跟您儿子一样', '跟您儿子一样多', '一，一样多，那是多少'],
        ['八千', '八千', '八千，传下去，八万'],
        ['挣的是经验', '不挣钱，挣的是经验', '传下去，她饿着肚子上班'],
      ],
    },
    {
      asks: '我相了二十八回才成，你有对象没',
      replies: [
        ['您都不急', '您二十八回都不急，我也不急', '也，也对，不着急'],
        ['在箱子里', '对象在箱子里呢', '传下去，她把人装箱了'],
        ['您给找一个', '您给我找一个', '传下去，她急了'],
      ],
    },
    {
      asks: '箱子这么沉，我送的咸菜吃完没',
      replies: [
        ['都带回来了', '没吃完，都在箱子里，还您', '别，别，你留着慢慢吃'],
        ['吃完了', '早吃完了', '好，再给你搬十坛'],
        ['狗爱吃', '狗爱吃', '传下去，她跟狗抢饭'],
      ],
    },
    {
      asks: '头发咋黄了，我家稻子也黄了',
      replies: [
        ['那该收了', '黄了就该收了，快下雨了', '哎呀，我，我的稻子'],
        ['天生的', '没染，天生的', '传下去，她是外国人'],
        ['晒黄的', '太阳晒的', '传下去，她在外头种地'],
      ],
    },
    {
      asks: '瘦了吧，我家锅里炖着鸡呢',
      replies: [
        ['鸡糊了', '您闻闻，是不是鸡糊了', '哎，哎呀，我的鸡，让开'],
        ['给我留腿', '给我留个鸡腿', '传下去，她回来抢鸡'],
        ['我改吃草了', '减肥，我改吃草了', '传下去，她跟牛抢饭'],
      ],
    },
    {
      asks: '听说你养了狗，有我家那口子能干不',
      replies: [
        ['差远了', '差远了，狗不会洗碗', '这，这话我得回家说去'],
        ['能干多了', '能干多了，狗会看门', '传下去，她说我那口子不如狗'],
        ['它是经理', '它在我家，是经理', '传下去，她给狗打工'],
      ],
    },
    {
      asks: '啥时候生娃，我带，我一带就睡着',
      replies: [
        ['谁睡着', '是娃睡着，还是您睡着', '是，是我，我回去补个觉'],
        ['明年吧', '明年吧', '传下去，她生了'],
        ['您先生一个', '您先生一个，我学学', '传下去，她催我生'],
      ],
    },
    {
      asks: '别光动嘴，给大伙带啥了',
      replies: [
        ['我人来了', '我人不是来了吗', '人不能喝，你脚边那盒能'],
        ['下次一定', '下次一定带', '下次啥呀，脚边不是有奶吗'],
        ['带了笑脸', '带了张笑脸', '传下去，有奶不给，光给笑脸'],
      ],
      deed: '一人一盒牛奶，别再传了',
      by: 'double',
      of: 'nv_box',
      tips: '双击女人，让她拿出牛奶',
    },
  ],
  pages: {
    win: {
      jia: picture(backdrop('room', 'evening')),
      nai: figure(
        person('oldWoman', {
          color: 'teal',
          mood: 'joy',
          acts: { animation1: { motion: 'talk', mood: 'joy' } },
        }),
        { at: [120, -465], scale: [-1.05, 1.05] },
      ),
      niu: picture('icon:cow', { stands: [278, -525], size: 170 }),
      nv2: figure(
        person('woman', {
          wears: 'casual',
          color: 'navy',
          hair: 'wavy',
          hairColor: 'blonde',
          acts: { animation: { motion: 'still', mood: 'shocked' } },
        }),
        {
          at: [-160, -465],
          scale: 1.05,
        },
      ),
    },
  },
  room: {
    cao: picture(meadow, { size: [900, 1800] }),
    cun: group({
      lu: picture(road, { at: [0, -470], size: [2 * COLUMN + WIDE, 2 * ROW + WIDE] }),
      ...houses,
      visitors: group(people),
    }),
  },
  game: {
    nv: figure(her, ON_LEFT),
    after_8: group(
      {
        before_804: picture('milkCarton', { at: [-110, -405], size: 110 }),
        nv_box: touched([320, 540], { at: [-215, -230] }),
      },
      { hidden },
    ),
    before_6: group({ after_5: picture('smoke', { at: [105, 95], size: 130, hidden }) }),
    hearts: hearts(3, [0, 395]),
  },
});
