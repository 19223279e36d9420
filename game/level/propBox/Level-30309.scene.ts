// A cook who never asks: whoever looks closely at a guest knows what
// he wants. At noon he looks into a mirror and doesn't know himself.

import { dot, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { type Art, backdrop, button, collage, group, picture, touched, words } from '../../../workshop/kit/index.ts';
import { atTheStand, bowlStand, CHOPPED, NOODLES } from './bowl.scene.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
/**
 * A whole set of acts, meant to be spread into a guest's own. By contrast eats is a single act,
 * which each guest puts under his own number, while_1 to while_4.
 */
const walk = { walk: { motion: 'walk' } } as const;
const eats = { motion: 'eat', mood: 'joy' } as const;
/**
 * The fill is fully transparent, so whatever is circled stays visible. The stroke is 8 wide on a
 * radius of 52 and so reaches 56, inside the 60 from the centre to the edge of the box; a thicker
 * line could be cut off.
 */
const ring = drawing(
  () => dot(60, 60, 52, '#ffffff', 'fill-opacity="0" stroke="#e0303f" stroke-width="8"'),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);
/** What an empty stomach says. */
const rumble = drawing(
  () => oval(60, 35, 60, 35, '#ffffff') + written('咕噜', 14, 10, 92, 50, '#e0303f'),
  () => ({ x: 0, y: 0, width: 120, height: 70 }),
);
/** Her bag has seen better days. */
const patch = drawing(
  () =>
    rect(0, 0, 40, 32, '#e0414f', 3) +
    rect(4, 4, 32, 24, 'none', 2, 'stroke="#ffffff" stroke-width="3" stroke-dasharray="6 4"'),
  () => ({ x: 0, y: 0, width: 40, height: 32 }),
);
const BAG = collage(['icon:handbag', 0, 0, 100], [patch, -10, -20, 36, 10]);
/**
 * The icon may be a name or finished art, because the woman's bag is the collage BAG and not a
 * stock picture.
 */
const held = (icon: string | Art, size = 80) => ({ icon, at: 'handRight', size }) as const;

/**
 * His acts share their endings with the lines lose, win and win3. There is none for win2, when the
 * mirror, after_win2, has its turn.
 */
const cook = person('chef', {
  mood: 'smug',
  acts: {
    while: { motion: 'thumbsUp', mood: 'joy' },
    at_lose: { motion: 'still', mood: 'worried' },
    at_win: { motion: 'think', mood: 'hungry' },
    at_win3: { motion: 'still', mood: 'shy' },
  },
});
/**
 * The order here numbers the guests from 1, and much depends on it: while_1 to while_4, before_1,
 * the rows of CLUES, the second half of the keys in NAMES, the ask_ and miss_ lines and the steps.
 * Moving a guest means moving all of these. Most slots are there to be noticed, such as the watch,
 * the freckles or the missing teeth, so removing one would leave a touch spot with nothing to see.
 */
const guests = [
  person('boss', {
    mood: 'smug',
    slots: {
      biao: { icon: 'watch', at: 'handRight', size: 70 },
      lian: { look: 'puffyCheeks' },
      before_1: { icon: rumble, at: 'chest', size: 120, dy: 110 }, // until he has eaten
    },
    acts: { ...walk, while_1: eats },
  }),
  person('woman', {
    build: 'slim',
    color: 'teal',
    mood: 'worried',
    slots: { bao: held(BAG, 100), dou: { look: 'freckles' }, yao: { look: 'belt' } },
    acts: { ...walk, while_2: eats },
  }),
  person('oldMan', {
    mood: 'happy',
    slots: { bao: held('backpack', 100), ya: { look: 'missingTeeth' } },
    acts: { ...walk, while_3: eats },
  }),
  person('man', {
    build: 'slim',
    wears: 'shorts',
    color: 'red',
    hair: 'short',
    mood: 'hungry',
    slots: { shupian: held('draw:snackBag', 90) },
    acts: { ...walk, while_4: eats, at_win3: { motion: 'scared', mood: 'scared' } },
  }),
];

/**
 * Shared by the three guests who have a clue in the face. The old man has separate spots for his
 * bald head and his mouth instead, at heights 100 and 8.
 */
const FACE = [190, 55] as const;
/** Where that is which is looked at on each guest, in the order of its numbers. */
const CLUES = [
  [[290, -125], FACE, [185, -135]],
  [[270, -115], FACE, [190, -73]],
  [
    [190, 100],
    [278, -205],
    [190, 8],
  ],
  [FACE, [190, -45], [285, -110]],
] as const;
/** The dishes' names on the board. */
const NAMES = {
  '1_1': '手表',
  '2_1': '肥胖的脸',
  '3_1': '响的肚子',
  '1_2': '破包包',
  '2_2': '痘痘',
  '3_2': '细腰',
  '1_3': '秃头',
  '2_3': '背包',
  '3_3': '掉牙',
  '1_4': '瘦脸',
  '2_4': '背心',
  '3_4': '薯片',
} as const;
/**
 * In a key the clue comes first and the guest second, so '3_1' is the third clue of guest 1, his
 * rumbling belly.
 */
type Found = keyof typeof NAMES;
/**
 * Makes one hidden group of touch spots per guest, turning the indices, which start at 0, into
 * numbers from 1. For the fourth guest and his first spot this gives after_ask_4 with clue_1_4 in
 * it, placed at FACE. Object.fromEntries loses the exact names, so the cast puts the clue names
 * back for the type checker. Its key all exists in the type alone; the real keys are after_ask_1
 * to after_ask_4. As the cast checks nothing, a new spot must be added to both CLUES and NAMES.
 */
const clues = Object.fromEntries(
  CLUES.map((places, guest) => [
    `after_ask_${guest + 1}`,
    group(Object.fromEntries(places.map((at, i) => [`clue_${i + 1}_${guest + 1}`, touched([105, 90], { at })])), {
      hidden,
    }),
  ]),
) as unknown as { readonly all: ReturnType<typeof group<Record<`clue_${Found}`, ReturnType<typeof touched>>>> };

/**
 * The sees_ lines have to add up to the bowl that the step describes. For guest 1 they rule out
 * greens, 4, and double noodles, eggs, ribs and peanuts, 5 to 8, which makes 3 single portions and
 * 8 doubled ones, 11 in all. That is why these four foods have most: 2. The clues are spread in
 * after the stand and keep their own after_ask_ names. NAMES is handed over as data, beside the
 * names text that starts without any words.
 */
export default propBoxScene({
  id: 30309,
  name: '看人下菜碟',
  title: '看出四位客人要吃什么',
  loses: { at: 'end' },
  levelType: '动脑',
  counts: true,
  view: atTheStand(picture(backdrop('restaurant')), cook, guests[0]!),
  bubbles: {
    talk1: { at: [175, 130], who: 'anybody', tail: 'right' },
    talk2: { at: [-205, 90], who: 'hostSk' },
  },
  lines: {
    start: ['talk2', '我从不问客人，看一眼就知道'],
    ask_1: ['talk1', '老样子，你看着来'],
    ask_2: ['talk1', '你看我像吃什么的'],
    ask_3: ['talk1', '我耳朵背，你看着做'],
    ask_4: ['talk1', '快点，我赶着去练肌肉'],
    sees_1_1: ['talk2', '不差钱，除了青菜全要'],
    sees_2_1: ['talk2', '这表情，一看就不吃青菜'],
    sees_3_1: ['talk2', '面蛋肉花生都要双份'],
    sees_1_2: ['talk2', '会过日子，三块钱三样素'],
    sees_2_2: ['talk2', '长痘，别辣，吃点青菜'],
    sees_3_2: ['talk2', '怕胖，面里撒点葱花'],
    sees_1_3: ['talk2', '掉头发，得加黑芝麻'],
    sees_2_3: ['talk2', '赶车，面葱菜蛋就行'],
    sees_3_3: ['talk2', '没牙，肉花生辣椒都免'],
    sees_1_4: ['talk2', '太瘦，样样来一份'],
    sees_2_4: ['talk2', '年轻，黑芝麻省了'],
    sees_3_4: ['talk2', '爱吃脆的，花生别忘'],
    wait: ['talk2', '客人身上有三处，点着看清楚'],
    seen: ['talk2', '客人我看透了，就差这碗了'],
    empty: ['talk2', '碗还是空的，让客人喝风呀'],
    miss_1: ['talk1', '手表都亮给你看了，就这'],
    miss_2: ['talk1', '我就三块钱，你上这个'],
    miss_3: ['talk1', '头发牙口背包，你看了哪样'],
    miss_4: ['talk1', '这碗，还没我的薯片香'],
    lose: ['talk2', '今天眼神不好，明天配副眼镜'],
    win: ['talk2', '全看准了，那我自己想吃啥'],
    win2: ['talk2', '照照镜子，看不出来'],
    win3: ['talk1', '我看出来了，你惦记我的薯片'],
  },
  vain: { else: 'wait' },
  steps: [
    { id: 1, tips: '看客人身上三处，放除青菜外的全部，面蛋排骨花生放两份', says: ['talk1', '连我饿几天都看出来了'] },
    { id: 2, tips: '看客人身上三处，放葱花青菜面条', says: ['talk1', '三块钱，正好是我全部'] },
    { id: 3, tips: '看客人身上三处，放葱花黑芝麻青菜面条鸡蛋', says: ['talk1', '吸溜一口就下去了，懂我'] },
    { id: 4, tips: '看客人身上三处，放除黑芝麻外的全部', says: ['talk1', '吃完这碗，我就有肌肉了'] },
  ],
  game: {
    ...bowlStand(
      picture(backdrop('restaurant')),
      cook,
      guests,
      {
        1: { card: ['icon:hot-pepper', '辣椒'] },
        2: { card: [CHOPPED, '葱花'] },
        3: { card: [drawProp('seeds', { color: 'black' }), '黑芝麻'] },
        4: { card: ['icon:leafy-green', '青菜'] },
        5: { card: ['noodles', '面条'], loose: NOODLES, most: 2 },
        6: { card: ['icon:egg', '鸡蛋'], most: 2 },
        7: { card: ['icon:meat-on-bone', '排骨'], most: 2 },
        8: { card: ['icon:peanuts', '花生'], most: 2 },
      },
      [
        [7, 6, 8],
        [4, 2],
        [4, 6],
        [4, 7, 6],
      ],
    ),
    ...clues,
    after_win2: picture('mirror', { stands: [-112, -212], size: 165, hidden }),
    ring: picture(ring, { size: 110, hidden }),
    names: words(
      '',
      { letters: 25, color: '#4a3558', rim: '#ffffff', lineHeight: 29 },
      { at: [-20, 386], anchor: [0.5, 1] },
    ),
    okClickBox: button('做好了', [170, 76], { at: [10, -55], hidden }, { letters: 34, parts: { click: group({}) } }),
  },
  data: { names: NAMES },
});
