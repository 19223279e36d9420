// The guard of a rich estate lets in only who lives there, and everybody says he does. One has lived there longer than
// the houses. The owner has forgotten which house is his. Whoever is believed goes in, and is told of in the end.

import { line, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  conversation,
  figure,
  fitted,
  group,
  headOf,
  picture,
  shadowless,
} from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

/**
 * Lets the entries below be written as a bare "hidden". Such a thing starts out of sight and waits
 * for the moment that its key or an act names.
 */
const hidden = true;
/**
 * Shared by the visitors. While a right answer is given the guard's jet hits them, so while_right
 * shows shui, the wet look. Level30922 plays flees for those sent away, and it has to show shui
 * again for them to leave wet.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'happy' },
  while_right: { motion: 'scared', mood: 'shocked', shows: ['shui'] },
  while_wrong: { motion: 'happy', mood: 'smug' },
  zou: { motion: 'walk', mood: 'smug' },
  flees: { motion: 'walk', mood: 'sad', shows: ['shui'] },
} as const;
/**
 * Taken from the signature of person, so that it follows when that changes. The parameter may be
 * left out, hence NonNullable.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * Slots are optional too, and without NonNullable the spread in visitor would be typed as possibly
 * undefined.
 */
type Slots = NonNullable<Options['slots']>;
/**
 * Puts shui into the slots, since while_right and flees in acts show it by that name. It comes
 * after the visitor's own slots, and acts after how, so neither can be replaced by a caller.
 */
const visitor = (role: Parameters<typeof person>[0], { slots, ...how }: Options & { slots: Slots }) =>
  person(role, { ...how, slots: { ...slots, shui: { look: 'wet', hidden } }, acts });
/**
 * In the order of the steps: index 0 asks in step 1, index 6 in step 7. What they wear or carry is
 * the clue for the right reply, such as soil on the tulip or a sausage for a spanner. The ghost
 * has to stay last, as r7, visitors[6] and the swimmers count on it.
 */
const visitors = [
  visitor('man', { wears: 'suit', color: 'gold', hair: 'slick', slots: { jing: { look: 'sunglasses' } } }),
  visitor('man', {
    wears: 'hoodie',
    hair: 'messy',
    slots: {
      hua: { icon: 'tulip', at: 'handRight', size: 120 },
      tu: { icon: 'draw:soil', at: 'handRight', size: 66, dy: 36 },
    },
  }),
  visitor('man', {
    wears: 'tshirt',
    color: 'brown',
    slots: { er: { look: 'bunnyEarsHat' }, gu: { icon: 'bone', at: 'handRight', size: 100 } },
  }),
  visitor('oldWoman', { slots: { che: { icon: 'shopping-cart', at: 'feet', size: 190, dx: 105, dy: 2 } } }),
  visitor('worker', { slots: { chang: { icon: 'draw:sausage', at: 'handRight', size: 150, grip: [0.15, 0.5] } } }),
  visitor('man', {
    wears: 'casual',
    color: 'pink',
    hair: 'spiky',
    slots: { hu: { look: 'beard', color: 'white' } },
  }),
  visitor('ghost', { slots: { after_704: { look: 'talisman', hidden } } }),
];
/**
 * One place for the whole queue, mirrored to face the guard on the left. They would cover one
 * another if they weren't hidden at first.
 */
const standing = { at: [185, -465], scale: [-1, 1], hidden } as const;
/**
 * Names them r1 to r7, one more than their index. These names are made at run time, so the types
 * don't know them; r7 is therefore written out again in game, as the talisman is dragged onto it.
 */
const queue = Object.fromEntries(visitors.map((one, i) => [`r${i + 1}`, figure(one, standing)]));

/** What they carry is no part of their heads. */
const CARRIED = ['hua', 'tu', 'gu', 'che', 'chang'];
/**
 * Works on a copy, so the visitor in the queue keeps his things. Sunglasses, ears and beard stay,
 * as they tell who is swimming there. A new slot for something carried has to be added to CARRIED.
 */
const bareHead = (one: (typeof visitors)[number]) =>
  headOf({ ...one, slots: Object.fromEntries(Object.entries(one.slots).filter(([name]) => !CARRIED.includes(name))) });
/** Visitors who were answered wrongly are in the pool. */
const swimmers = Object.fromEntries(
  visitors.flatMap((one, i) => {
    // Two rows, the second shifted by half a gap so that its heads show between the others. Index
    // 1 lands at x = 90, y = -395, and index 5 at -10 + 100 + 50 = 140, y = -435.
    const at = [-10 + (i % 4) * 100 + (i > 3 ? 50 : 0), i > 3 ? -435 : -395] as const;
    // The index in the names tells the rings and heads of different visitors apart.
    const parts = {
      [`quan${i}`]: picture('icon:ring-buoy', { at: [0, -50], size: 110 }),
      [`tou${i}`]: picture(bareHead(one), { size: 104 }),
    };
    // The first reply is the right one, so the second and third let a visitor in. For the ghost
    // the first is wrong as well, as she yields to the talisman alone.
    const wrong = i === visitors.length - 1 ? [1, 2, 3] : [2, 3];
    // One group for each wrong reply, under the key of that reply: index 1 gives after_202 and
    // after_203, the ghost after_701 to after_703.
    return wrong.map(reply => [`after_${i + 1}0${reply}`, group(parts, { at, hidden })] as const);
  }),
);

/** Out of his pistol. */
const jet = drawing(() => line('0,4 80,-4 160,4', '#58b7f2', 15) + line('6,3 80,-5 154,3', '#d8f1ff', 5));
/**
 * Shared by both drawings, so that the post looks the same when the barrier opens.
 */
const post = rect(0, 60, 34, 130, '#4a5f8f', 6);
/**
 * The red line is dashed 44 on, 44 off over a white one of the same width, which makes the
 * stripes.
 */
const barred = drawing(
  () => post + line('20,84 330,84', '#ffffff', 22) + line('20,84 330,84', '#e5445a', 22, 'stroke-dasharray="44 44"'),
);
/**
 * The arm turns about the same point, 20,84. In room the post must not jump when the two are
 * swapped, hence the odd position of open: its left edge is at -101 - 127 / 2, about -165, and
 * that of shut at 0 - 330 / 2 = -165.
 */
const raised = drawing(
  () =>
    post + line('20,84 120,-190', '#ffffff', 22) + line('20,84 120,-190', '#e5445a', 22, 'stroke-dasharray="44 44"'),
);

/**
 * A wrong reply lets the visitor in and the game goes on; the loss comes at the end, and back
 * leads to the first mistake. In the play script '++-+=+' goes wrong at steps 3 and 5, the ghost
 * is still banished, and after the revival steps 3 to 6 are answered again with '++++'. The
 * talisman fu appears with step 7.
 */
export default conversation({
  id: 30922,
  name: '保安今天不好惹',
  title: '拦住混进小区的人',
  loses: { at: 'end', back: 'first', strictly: { at: 1, back: 'first' } },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      gate0: picture(backdrop('village', 'evening')),
      an0: figure(person('policeman', { mood: 'angry' }), { at: [-185, -465] }),
      ke0: figure(person('man', { slots: { er: { look: 'bunnyEarsHat' } } }), { at: [185, -465] }),
    },
  },
  visits: { past: [20, -240, 0.45] },
  goes: { start2: { dui: [640, -465] } },
  bubbles: {
    an_talk: { at: [-205, 120] },
    ke_talk: { at: [185, 120], tail: 'right', who: 'anybody' },
    wang_talk: { at: [185, 120], tail: 'right', who: 'last' },
    dui_talk: { at: [185, 120], tail: 'right' },
    shui_talk: { at: [140, -215], voice: 'man', who: '' },
    an2_talk: { at: [-250, 100] },
  },
  asks: 'ke_talk',
  replies: 'an_talk',
  lines: {
    start: ['dui_talk', '咱就八栋楼，昨天池子里全是外人'],
    start2: ['an_talk', '放心，除了七十岁的王总，我都滋'],
    lose: ['shui_talk', '这小区真好，谁都能进'],
    lose2: ['an2_talk', '队长，今天又泡上了'],
    win: ['wang_talk', '小伙子，我住这儿，可我忘了是哪栋'],
    win2: ['an_talk', '王总，您是第八栋，我背您'],
    right: ['an_talk', '滋，慢走不送'],
    right_2: ['an_talk', '滋，洗把脸再想'],
    right_3: ['an_talk', '滋，下一个'],
    wrong: ['an_talk', '您请进，我给您抬杆'],
  },
  steps: [
    {
      asks: '我住九栋，快开门',
      replies: [
        ['只有八栋', '这里一共八栋', '九栋呀，还在图纸上'],
        ['天黑戴墨镜', '天都快黑了，您戴什么墨镜', '怕金子晃眼，九栋全是金子'],
        ['您住几楼', '您住九栋几楼', '顶楼，能看见你'],
      ],
    },
    {
      asks: '送花的，业主订的，刚从店里拿来',
      replies: [
        ['根上还有土', '店里的花，根上怎么还有土', '它是自己跟来的'],
        ['就一朵呀', '就送一朵呀', '一心一意嘛，快开门'],
        ['送给谁', '送给哪位', '送给开门的那位'],
      ],
    },
    {
      asks: '我是这儿的狗，汪',
      replies: [
        ['耳朵拿错了', '这儿的狗，不长兔子耳朵', '汪，坏了，拿错了'],
        ['再叫两声', '那你再叫两声', '汪汪，满意吗，开门'],
        ['主人呢', '那你主人呢', '上班去了，我自己遛自己'],
      ],
    },
    {
      asks: '我车都开来了，还能有假',
      replies: [
        ['是购物车', '您这是超市的购物车', '它还没长大'],
        ['车牌呢', '您的车牌呢', '洗了，还没干'],
        ['您超速了', '您刚才超速了', '哎哟，这车就是快'],
      ],
    },
    {
      asks: '我是来修水管的，急事',
      replies: [
        ['能吃的扳手', '您这扳手，怎么是根香肠', '软的好，不伤水管'],
        ['证件呢', '您的证件呢', '证件也漏水了'],
        ['哪家漏了', '哪家漏了', '哪家开饭，哪家就漏'],
      ],
    },
    {
      asks: '我来看我亲儿子，他姓王',
      replies: [
        ['王总七十了', '王总都七十了，您多大', '我长得显小'],
        ['儿子叫啥', '那您儿子叫什么', '叫什么，他叫我爸呀'],
        ['真孝顺', '您儿子真孝顺', '可不，我来帮他花点钱'],
      ],
    },
    {
      asks: '我住这儿，比楼还早',
      replies: [
        ['老住户呀', '原来是老住户', '房子盖在我头上，我说什么了'],
        ['物业费交了吗', '那您物业费交了吗', '我给你烧的，你没收着吗'],
        ['您不显老', '您看着不显老', '死得早，保养得好'],
      ],
      deed: true,
      takes: 'fu',
      onto: 'r7',
      tips: '拖动黄色的符给女鬼',
    },
  ],
  room: {
    gate: picture(backdrop('village', 'evening')),
    villa: picture('icon:castle', { stands: [40, -215], size: 300 }),
    shut: picture(barred, { at: [0, -290], size: 330 }),
    open: picture(raised, { at: [-101, -163], size: 127, hidden }),
  },
  game: {
    while_right: picture(shadowless(jet), { at: [55, -86], size: 170, hidden }),
    an: figure(
      person('policeman', {
        slots: { qiang: { icon: 'water-pistol', at: 'handRight', size: 110 } },
        acts: {
          animation1: { motion: 'talk', mood: 'neutral' },
          while_right: { motion: 'point', mood: 'angry' },
          while_wrong: { motion: 'bow', mood: 'happy' },
          at_win2: { motion: 'bow', mood: 'joy', hides: ['qiang'] },
        },
      }),
      { at: [-205, -465] },
    ),
    after_7: group(
      { fu: carried('talisman', { at: [-30, -330], size: fitted('talisman', 130), reach: [130, 130] }) },
      { hidden },
    ),
    visitors: group({ ...queue, r7: figure(visitors[6]!, standing) }),
    dui: figure(
      person('policeman', {
        slots: { hu: { look: 'moustache' } },
        acts: { animation1: { motion: 'talk', mood: 'angry' }, at_start2: { motion: 'walk', mood: 'neutral' } },
      }),
      { at: [185, -465], scale: [-1.05, 1.05] },
    ),
    last: figure(
      person('oldMan', {
        wears: 'pyjamas',
        color: 'gold',
        mood: 'happy',
        acts: { animation1: { motion: 'think', mood: 'worried' } },
      }),
      { at: [185, -465], scale: [-1, 1], hidden },
    ),
  },
  pages: {
    lose: {
      gate2: picture(backdrop('village', 'evening')),
      chi: picture('puddle', { at: [290, -435], size: 960 }),
      ...swimmers,
      an2: figure(
        person('policeman', {
          mood: 'worried',
          slots: { qiang2: { icon: 'water-pistol', at: 'handRight', size: 110 } },
          acts: { animation1: { motion: 'talk', mood: 'cry' }, at_lose2: { motion: 'talk', mood: 'cry' } },
        }),
        { at: [-250, -465], scale: 0.98 },
      ),
    },
  },
});
