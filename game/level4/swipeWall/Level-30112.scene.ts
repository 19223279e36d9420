// He is too hot to sleep and she too cold. When everything in the flat has been tried, each
// finds out what the other one is good for. What the one can't stand does the other one good.

import { oval, path, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

/**
 * A slot for the right hand, with 100 as the size unless told otherwise: the fan asks for 150 and
 * the heater for 130. The heater also spreads the result to add `drawn`, which keeps it switched
 * on in the hand as it is on the wall.
 */
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
/** Pyjamas in two pieces, as either may be changed. */
const pyjamas = (color: 'sky' | 'pink') =>
  ({
    ku: { wear: 'trousers', color, print: 'dots', ease: 5 },
    yi: { wear: 'top', color, print: 'dots', sleeve: 'long', loose: 0.6 },
  }) as const;
/**
 * Showing the shorts is not enough, as the pyjama trousers sit in a slot of their own. `ku` must
 * stay the same name as in `pyjamas`, or both would be worn at once. The step gives this to either
 * person unchanged.
 */
const SHORTS = { shows: { wear: 'shorts', color: 'green' }, hides: ['ku'] } as const;
/**
 * Stands for her feet in the ending: it lies in his hidden slot `jiao` and comes out in `at_won_2`
 * and `at_won_3`, when she puts them on his belly.
 */
const SOCKED = drawProp('stockings', { color: 'orange' });
/**
 * The worn form of the same socks. The orange here, in the picture above and on the wall has to
 * agree, or the feet on his belly would no longer look like hers. Whoever gets them also loses the
 * shoes, through `hides` in the step.
 */
const SOCKS = { look: 'longSocks', color: 'orange' } as const;
/**
 * What comes later in the string is painted over what came before, so the order counts. The handle
 * starts at x 92 while the cup reaches from 4 to 96, and so its ends vanish under the cup. The
 * milk comes last: its oval is centred at y 46 with a half height of 13, from 33 to 59, and covers
 * the cup's upper edge at 40.
 */
const milk = drawing(
  () =>
    path('M34 30 q-12 -14 0 -28 M62 30 q-12 -14 0 -28', 'none', 'stroke="#ffffff" stroke-width="7"') +
    path('M92 60 h18 a20 20 0 0 1 0 44 h-18', 'none', 'stroke="#e8745a" stroke-width="11"') +
    rect(4, 40, 92, 92, '#e8745a', 16) +
    oval(50, 46, 44, 13, '#fffdf4'),
);
/**
 * A small cube of 46 set into a glass of 130. The wall and the hand use the same picture. Both
 * drinks are held in the left hand, which the later love letter and phone need too, so the third
 * step hides them by their labels; a label that is reworded must be reworded in that `hides` as
 * well.
 */
const iceWater = collage(['glassOfWater', 0, 0, 130], ['icon:ice', 0, 34, 46]);
/** Of bamboo, and cool. */
const mat = drawing(
  () =>
    rect(0, 0, 250, 540, '#8f9640', 14) +
    repeat(13, i => rect(10, 12 + i * 40, 230, 34, i % 2 ? '#d9cf7a' : '#e6dd93', 4)),
);
/** With the wire that warms it. */
const electricBlanket = drawing(
  () =>
    rect(0, 0, 250, 540, '#c93440', 22) +
    rect(10, 10, 230, 520, '#ee5a64', 16) +
    path(
      'M45 50 H205 V120 H45 V190 H205 V260 H45 V330 H205 V400 H45 V470 H205',
      'none',
      'stroke="#ffd29a" stroke-width="9" stroke-linejoin="round"',
    ),
);
/** The bed and all that lies on it, from above. */
const fromAbove = drawing(
  () =>
    rect(0, -20, 750, 1800, '#4a4587') +
    repeat(7, i => rect(i * 125 - 3, -20, 6, 1800, '#423d7a')) +
    rect(26, 772, 698, 46, '#7a4d38', 14) +
    rect(36, 806, 678, 720, '#6e7fc4', 26) +
    rect(48, 812, 654, 700, '#a9b8ea', 22) +
    rect(84, 836, 270, 170, '#dfe6fb', 40) +
    rect(396, 836, 270, 170, '#dfe6fb', 40),
  () => ({ x: 0, y: -20, width: 750, height: 1800 }),
);
/**
 * Puts the mat or the electric blanket behind the sleeper, with a negative `z` to keep it under
 * the body. One size and shift fit both because both are drawn 250 by 540. The mat's thirteen
 * slats stay inside that: the last starts at 12 + 12 * 40 = 492 and ends at 526.
 */
const below = (icon: typeof mat) => ({ icon, at: 'behind', size: 540, dy: 112, z: -9 }) as const;
/** Over the other one. */
const overQuilt = drawing(
  () => rect(0, 0, 190, 170, '#ff86ad', 26) + rect(0, 0, 190, 34, '#ffc3d6', 14),
  () => ({ x: 0, y: 0, width: 190, height: 170 }),
);
/** Cut open. */
const cut = (color: 'sky' | 'pink') =>
  ({
    shows: { wear: 'top', color, print: 'dots', sleeve: 'none' },
    hides: ['yi'],
  }) as const;
/** For a moment, as long as it helps. */
const RESTS = { motion: 'still', mood: 'asleep' } as const;
/**
 * Spread first wherever she is drawn, so that later keys win. The opening views keep the whole
 * pyjamas, while `people` replaces them with `nothing` and adds the two separate pieces, since
 * there the steps must take off one without the other.
 */
const she = { hair: 'long', hairColor: 'brown', wears: 'pyjamas', color: 'pink' } as const;
/**
 * Works as hers does, with sky for pink. The colour is named again in `pyjamas('sky')` and
 * `cut('sky')`, and all three must agree or his clothes would change colour when a piece is
 * swapped.
 */
const he = { hair: 'short', wears: 'pyjamas', color: 'sky' } as const;

/**
 * The man comes first in `people`, so `first` names what he should get and she gets the other;
 * `says` and `wrong` keep the same order. In the second step `right` gives him the iced water and
 * her the hot milk. In the last, the silk quilt is dragged onto the cotton one, which `stands` on
 * the right with both, and `first: 'left'` leaves him the emptied side. Bubbles follow the person,
 * not the number: `talk1` is his as `b1`, `end1` and `nv1`, and `talk2` is hers as `a1`, `end2`
 * and `nv2`.
 */
export default pairStoryScene({
  id: 30112,
  name: '你怕热我怕冷',
  title: '帮男女情侣正确入睡',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: {
    at: [0, -150],
    width: 700,
    of: {
      woshi0: picture(backdrop('bedroom', 'night')),
      a0: figure(person('woman', { ...she, mood: 'cold' }), { at: [-150, -540], scale: 1.05 }),
      b0: figure(person('man', { ...he, mood: 'dizzy', slots: { han: { look: 'sweat' } } }), {
        at: [150, -540],
        scale: 1.05,
      }),
    },
  },
  takerAlone: true,
  calls: '男生',
  size: 1.05,
  people: [
    person('man', {
      ...he,
      wears: 'nothing',
      shoes: 'none',
      slots: {
        ...pyjamas('sky'),
        han: { look: 'sweat' },
        /** Her feet, in the socks that she got first. */
        jiao: { icon: SOCKED, at: 'chest', size: 150, dx: 44, dy: 66, turn: 90, hidden: true },
      },
      acts: {
        animation: { motion: 'idle', mood: 'dizzy' },
        right: { ...RESTS, hides: ['han'] },
        at_won_2: { motion: 'still', mood: 'joy', shows: ['jiao'], hides: ['han'] },
        at_won_3: { motion: 'still', mood: 'asleep', shows: ['jiao'], hides: ['han'] },
      },
    }),
    person('woman', {
      ...she,
      wears: 'nothing',
      shoes: 'none',
      slots: pyjamas('pink'),
      acts: {
        animation: { motion: 'shake', mood: 'cold' },
        right: RESTS,
        at_won_2: { motion: 'still', mood: 'happy' },
        at_won_3: { motion: 'still', mood: 'happy' },
      },
    }),
  ],
  bubbles: {
    talk1: { at: [-170, 20], who: ['b1', 'end1', 'nv1'] },
    talk2: { at: [170, 20], who: ['a1', 'end2', 'nv2'], tail: 'right' },
  },
  lines: {
    begin: ['talk2', '空调关了吧，我睫毛结冰了'],
    begin_2: ['talk1', '再开低点，我快熟了'],
    won: ['talk2', '全用上了，脚还是冰的'],
    won_2: ['talk1', '放我肚子上，哎呀真凉快'],
    won_3: ['talk2', '早知道，咱家就省两台电器'],
    lost: ['talk1', '我热得能给你煎个蛋'],
    lost_2: ['talk2', '煎吧，我正好暖暖手'],
  },
  steps: [
    {
      asks: '先换身睡觉穿的',
      left: ['大裤衩', 'icon:shorts', { first: SHORTS, second: SHORTS }],
      right: [
        '毛袜子',
        drawProp('stockings', { color: 'orange' }),
        { first: { shows: SOCKS, hides: ['shoes'] }, second: { shows: SOCKS, hides: ['shoes'] } },
      ],
      first: 'left',
      says: ['两条腿一起谢谢你', '脚趾头终于又认识我了'],
      wrong: ['一只脚一个蒸笼', '你让我穿这个去南极吗'],
    },
    {
      asks: '睡前喝一口',
      left: ['热牛奶', milk, { icon: milk, at: 'handLeft', size: 84 }],
      right: ['冰水', iceWater, { icon: iceWater, at: 'handLeft', size: 84 }],
      first: 'right',
      says: ['咕咚一声，肚子里下雪了', '喝下去，一路暖到脚后跟'],
      wrong: ['喝完我能给牛洗桑拿', '牙齿自己打起快板来了'],
    },
    {
      asks: '床上铺点什么',
      hides: ['热牛奶', '冰水'],
      left: ['凉席', mat, below(mat)],
      right: ['电热毯', electricBlanket, below(electricBlanket)],
      first: 'left',
      says: ['翻个身，又凉快一遍', '躺下去像块刚出炉的面包'],
      wrong: ['再躺五分钟可以翻面了', '这席子是从冰箱里拿的吧'],
    },
    {
      asks: '身上再贴一片',
      left: ['暖宝宝', 'plasterPad', { icon: 'draw:plasterPad', at: 'chest', size: 74, dy: 30 }],
      right: [
        '退热贴',
        drawProp('plasterPad', { color: 'sky' }),
        { icon: 'draw:plasterPad', color: 'sky', at: 'face', size: 48, dy: -40 },
      ],
      first: 'right',
      says: ['脑门终于不冒汗了', '贴一片，像抱了只小狗'],
      wrong: ['你往烤箱里又塞了块炭', '脑门冻住了，别逗我笑'],
    },
    {
      asks: '身边开哪台好呢',
      left: ['电风扇', 'fan', held('draw:fan', 150)],
      right: ['取暖器', drawProp('heater', { on: 1 }), { ...held('draw:heater', 130), drawn: { on: 1 } }],
      first: 'left',
      says: ['别摇头，就对着我吹', '风是热的，我的心也是'],
      wrong: ['我听见自己滋滋响了', '头发吹走了，人还在抖'],
    },
    {
      asks: '衣服还得改一改',
      left: ['围巾', 'icon:scarf', { look: 'scarf', color: 'red' }],
      right: ['剪刀', 'icon:scissors', { first: cut('sky'), second: cut('pink') }],
      first: 'right',
      says: ['剪俩窗户，通通风', '脖子有着落了，晚安'],
      wrong: ['脖子上这条，是刚煮好的吧', '好好的睡衣，你给我开天窗'],
    },
    {
      asks: '睡前看点什么',
      left: ['情书', 'icon:love-letter', { icon: 'love-letter', at: 'handLeft', size: 84 }],
      right: ['雪山直播', 'icon:mobile-phone', { icon: 'mobile-phone', at: 'handLeft', size: 84 }],
      first: 'right',
      says: ['主播冻哭了，我好羡慕', '看得我脸都发烫了'],
      wrong: ['写得太肉麻，我又出汗了', '屏幕里往外刮风'],
    },
    {
      asks: '她盖一床还抖，他不盖都冒汗',
      left: ['蚕丝被', drawProp('quilt', { color: 'pink' }), { look: 'blanket', color: 'pink' }],
      right: ['棉被', drawProp('quilt', { color: 'teal' }), { look: 'blanket', color: 'teal' }],
      both: [
        '蚕丝被和棉被',
        collage(
          [drawProp('quilt', { color: 'teal' }), -34, 12, 150],
          [drawProp('quilt', { color: 'pink' }), 34, -12, 150],
        ),
        [
          { look: 'blanket', color: 'teal' },
          { icon: overQuilt, at: 'feet', size: 190, dy: -8, z: 96 },
        ],
      ],
      opening: 'onto',
      tip: '拖动“蚕丝被”到“棉被”，|把男生换到空的那边',
      stands: 'right',
      first: 'left',
      says: ['拿走拿走，我盖空气', '两床都是我的，谁也别拉'],
      wrong: ['一盖上，我就开锅了', '就这点呀，那我只睡一半'],
    },
  ],
  map1: {
    keting: picture(backdrop('livingRoom', 'evening')),
    kongtiao: picture('airConditioner', { at: [0, 160], size: 260 }),
    a1: figure(person('woman', { ...she, acts: { animation: { motion: 'shake', mood: 'cold' } } }), {
      at: [150, -540],
      scale: 1.05,
    }),
    b1: figure(
      person('man', {
        ...he,
        slots: { han: { look: 'sweat' } },
        acts: { animation: { motion: 'wipe', mood: 'dizzy' } },
      }),
      { at: [-150, -540], scale: 1.05 },
    ),
  },
  map2: { chuang: picture(fromAbove) },
  map3: { chuang2: picture(fromAbove) },
  ends: [
    { at: [-105, -540], scale: 1.05 },
    { at: [105, -540], scale: 1.05 },
  ],
});
