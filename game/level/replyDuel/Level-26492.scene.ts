// He won't have a cat in the house, and she has one. Whatever it has done,
// it was she, until he wants to go to bed. He has a dog in the bath.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { animal, byItself, drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  collage,
  component,
  conversation,
  figure,
  group,
  headOf,
  hearts,
  picture,
  portrait,
  touched,
  window,
} from '../../../workshop/kit/index.ts';

/**
 * Lets an options object say { hidden } for short. What is marked so starts out of sight, until it
 * is shown by its name.
 */
const hidden = true;
/**
 * The key has to be animation1, because Level-26492.ts names that as the act for talking.
 */
const talks = { animation1: { motion: 'talk', mood: 'happy' } } as const;

// ---- the cat, and what it has left ---------------------------------------------------------------

const [FUR, SHADE, STRIPE] = ['#ffa23d', '#f0922c', '#c9702a'];
/**
 * Runs from its root at 0,0 up to 56,-92, as y grows downwards inside a drawing. The quilt carries
 * it as wei, so it moves with the quilt.
 */
const tail = drawing(() => line('0,0 34,-6 52,-34 40,-66 56,-92', FUR, 17));
/**
 * Shared by the curled cat and the stole, so that both are plainly the same animal.
 */
const asleep = headOf(animal('cat', { mood: 'asleep' }));
/**
 * A body without a head, so that either a sleeping or an angry one can be set on it. Later strokes
 * cover earlier ones: first the body, then three stripes, then the tail laid across the front.
 */
const curled = drawing(
  () =>
    shape('-92,-8 -84,-54 -30,-82 40,-80 92,-46 92,-8,0.3 0,0', FUR) +
    ['-4,-84 -8,-58', '26,-82 28,-56', '54,-72 60,-48'].map(stripe => line(stripe, STRIPE, 9)).join('') +
    line('92,-16 50,2 0,0 -30,-2', SHADE, 18),
);
/**
 * Serves both as the cat under the quilt and as the one beside him after a loss.
 */
const cat = collage([curled, 20, 50, 190], [asleep, -62, 62, 128]);
/**
 * Has the same numbers as the sleeping cat, since wake appears on top of mao3 at the same place
 * and size. With other numbers the sleeping one would show behind it.
 */
const hissing = collage([curled, 20, 50, 190], [headOf(animal('cat', { mood: 'angry' })), -62, 62, 128]);
/** Round somebody's neck, with its head on her shoulder. */
const warm = drawing(
  () =>
    line('-70,-24 -34,4 0,10 44,2 74,-30', FUR, 46) +
    line('-66,-20 -72,30 -56,74 -66,112', SHADE, 20) +
    ['-38,-20 -30,26', '-8,-12 -6,34', '24,-14 26,30'].map(stripe => line(stripe, STRIPE, 8)).join(''),
);
/**
 * Drawn over nv2 in the close view, so it has to come after her in that group to lie round her
 * neck.
 */
const stole = collage([warm, 0, 0, 170], [asleep, 72, 46, 92]);
/**
 * Three slanting scratches, 34 apart. For x = 0 the stroke goes from 14,-60 through 4,0 to -16,60.
 * The colour is left open because the wall gets dark ones and his face red ones.
 */
const clawed = (colour: string) =>
  drawing(() => [-34, 0, 34].map(x => line(`${x + 14},-60 ${x + 4},0 ${x - 16},60`, colour, 9)).join(''));
/**
 * The handle comes first, a ring of radius 15 round x = 34, so that the body painted next covers
 * its inner side. The dark jagged piece comes last and makes the rim look broken.
 */
const mug = drawing(
  () =>
    dot(34, -26, 15, 'none', 'stroke="#e5566d" stroke-width="9"') +
    shape('-32,-54,0 32,-54,0 30,0,0.3 -30,0,0.3', '#f2708a') +
    shape('-32,-54,0 -12,-30,0 0,-46,0 14,-26,0 32,-54,0', '#41438a'),
);
/**
 * A spine, three bent ribs, a head on the right and a tail on the left. The rib for x = -2 goes
 * from -7,-15 to 1,0 and back to -7,15.
 */
const bones = drawing(
  () =>
    line('-40,0 44,0', '#e9e4f2', 7) +
    [-20, -2, 16].map(x => line(`${x - 5},-15 ${x + 3},0 ${x - 5},15`, '#e9e4f2', 6)).join('') +
    shape('34,-17 66,0,0.4 34,17,0.5', '#cfc8de') +
    shape('-36,0 -60,-17,0.4 -54,0 -60,17,0.4', '#cfc8de'),
);

/**
 * Lies on the quilt as its child xu, ready for the sixth question, which asks who lost it.
 */
const whisker = drawing(() => line('-38,10 0,-8 38,2', '#41438a', 5));

// ---- tonight everybody is one --------------------------------------------------------------------

const EARS = { look: 'catEarsHat', color: 'orange' } as const;
/**
 * The ears without a wearer, for the places where the cat peeps out and for the packet. They are
 * made from the same EARS that the people and the dog wear, so a change of colour reaches them
 * too.
 */
const ears = byItself(EARS);
/**
 * Used in two ways: dressed lays it as a slot over the pyjamas somebody has on, while asCats takes
 * its wear and color as the clothes themselves.
 */
const SUIT = { wear: 'pyjamas', color: 'orange' } as const;
/**
 * Goes behind the figure, and dx and dy move it off the middle, where the body would cover it.
 */
const TAIL = { icon: 'draw:furTail', color: 'orange', at: 'behind', size: 150, dx: 84, dy: 140 } as const;
/** Just when no reply will do. */
const wags = component('NodeAnimation', { motion: 'swing', size: 12, seconds: 0.7 });
/**
 * Spread into the slots of nan, nv and nan3, the three that #dressUp changes. The keys are the
 * names it shows, so renaming one means renaming it in Level-26492.ts as well. nan3 needs them
 * because a loss can come before the pyjamas are handed over or after.
 */
const dressed = { maoyi: { ...SUIT, hidden }, maoer: { ...EARS, hidden }, maowei: { ...TAIL, hidden } } as const;
/**
 * For pictures of them already in costume, so nothing here is hidden. A slots key written after
 * this spread replaces the whole of slots, which is why his versions repeat ...asCats.slots before
 * they add the beard.
 */
const asCats = { wears: SUIT.wear, color: SUIT.color, slots: { maoer: EARS, maowei: TAIL } } as const;

/**
 * The pink field is set in by 12 on all sides: 12 + 226 + 12 = 250 across and 12 + 124 + 12 = 148
 * down.
 */
const card = drawing(() => rect(0, 0, 250, 148, '#ffffff', 12) + rect(12, 12, 226, 124, '#ffd9e4', 8));

/**
 * Shared by her figures and her portrait, so that she stays the same woman whatever she wears.
 */
const SHE = { hair: 'long' } as const;
const HE = { hair: 'short' } as const;
/**
 * The name doubles as the slot name through the shorthand. It has to stay black: the sixth
 * question is about a black whisker, and "it is yours" is the right reply because he has one like
 * it and she has none.
 */
const beard = { look: 'moustache', color: 'black' } as const;
/**
 * Has its ears on from the start, as it is first seen in the bath after the win.
 */
const dog = animal('dog', { mood: 'joy', slots: { maoer: EARS } });

/**
 * Hangs in the room as heying, unseen until the packet is dragged onto him and #dressUp shows it.
 * The card comes first so that the faces lie on it.
 */
const together = collage(
  [card, 0, 0],
  [portrait(person('woman', { ...SHE, ...asCats, mood: 'joy' })), -55, 2, 118],
  [portrait(person('man', { ...HE, ...asCats, mood: 'joy', slots: { ...asCats.slots, beard } })), 55, 2, 118],
);
/**
 * Built round x = 80: the body spans 36 to 124, the sleeves start at 44 and 116, and a button 8
 * wide at 76 is centred there. The sleeves come first so that the body hides their inner ends.
 */
const jacket = drawing(
  () =>
    line('44,34 12,92', '#f27a28', 34) +
    line('116,34 148,92', '#f27a28', 34) +
    rect(36, 14, 88, 126, '#ff8f3c', 14) +
    line('62,18 80,38 98,18', '#ffffff', 10) +
    [60, 88, 116].map(y => rect(76, y, 8, 8, '#ffffff', 4)).join(''),
);
/** The pyjamas in the drawer, one for each, and the ears that belong to them. */
const packet = collage([jacket, -66, 0, 150], [jacket, 66, 0, 150], [ears, 0, 112, 130]);
/**
 * Used for the bare bed and for the one with the quilt. They have to coincide, or the bed would
 * seem to jump when the quilt is swiped away.
 */
const BED = { stands: [0, -325], size: 330 } as const;
/**
 * The tub is drawn in two halves with the dog between them, so that it sits inside. Both halves
 * stand at 120,-492 and the dog is at 90,-450, so moving this moves the three together.
 */
const TUB = [120, -440] as const;

/**
 * The first reply to a question is the right one, except in the seventh and tenth. There it has a
 * retort as well and costs the one heart, so the deed is what gets through. Level-26492.ts
 * compares curStep with 7 and 10, and names such as before_7, after_10 and after_1004 carry step
 * numbers too, so a question put in between shifts them. Within imgNode the order is the order of
 * drawing: mao_box comes before beizi_box, so that the quilt lies over the cat.
 */
export default conversation({
  id: 26492,
  name: '家里没有猫',
  title: '别让他发现猫',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -110], width: 750 },
  bubbles: {
    nv_talk: { at: [-240, 90] },
    nan_talk: { at: [240, 90], tail: 'right' },
    nv2_talk: { at: [30, 110] },
    nan2_talk: { at: [-130, 130] },
    nan3_talk: { at: [30, 110] },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  sounds: { zhua: { sound: 'scratch' } },
  lines: {
    page: ['', '老公说有猫没他，祸全算我的，圆不了就拿东西顶包'],
    '704_1': ['nan_talk', '喵，怪不得，原来你一直在练'],
    lose: ['nan3_talk', '果然有猫，来，让我抱抱'],
    lose2: ['nan3_talk', '看吧，有猫没我'],
    win: ['nan2_talk', '嘘，别汪，今晚咱家都是猫'],
  },
  steps: [
    {
      asks: '地上怎么有碗牛奶，骨头呢',
      replies: [
        ['我喝的', '我喝的，趴着喝不长肉'],
        ['给你倒的', '给你倒的，快喝', '放地上给我喝，你当我是猫'],
        ['它喝剩的', '它喝剩的，别踢翻了', '它，它是谁'],
      ],
    },
    {
      asks: '墙纸谁抓花的',
      replies: [
        ['我挠的', '我挠的，一换季就没衣服穿'],
        ['一直这样', '买来就这样', '我昨天刚贴的'],
        ['抓板没到货', '抓板还没到货，先凑合', '谁要用抓板'],
      ],
    },
    {
      asks: '半夜床头有两个亮点，盯着我看',
      replies: [
        ['是我', '是我，你睡着了特别耐看'],
        ['是星星', '是星星', '星星在屋里，还冲我眨眼'],
        ['新买的夜灯', '是新买的夜灯', '那你开一下我看看'],
      ],
    },
    {
      asks: '我的鱼，怎么就剩刺了',
      replies: [
        ['我吃的', '我吃的，没忍住，生着就吃了'],
        ['还在冰箱', '鱼还在冰箱里呀', '那地上这条是谁的'],
        ['没浪费', '没浪费，都喂了', '喂谁了'],
      ],
    },
    {
      asks: '我的杯子，怎么老往地上掉',
      replies: [
        ['我推的', '我推的，放桌边我就手痒'],
        ['地震了', '刚才地震了', '地震就震我一个杯子'],
        ['爪子滑了', '爪子一滑，就掉了', '手就手，哪来的爪子'],
      ],
    },
    {
      asks: '被子上这根黑胡子，谁掉的',
      replies: [
        ['你掉的', '你掉的，老公你太操心了'],
        ['我掉的', '我掉的', '你把脸转过来，胡子呢'],
        ['还会长的', '没事，过两天又长出来了', '谁又长出来'],
      ],
    },
    {
      asks: '抽屉里谁喵了，打开我看看',
      replies: [
        ['我喵的', '我喵的，喵', '你还没张嘴，它就先喵了'],
        ['手机响了', '是我手机响了', '那你接，我听着'],
        ['你听错了', '你听错了', '又喵了，就在这屋里'],
      ],
      deed: '情侣睡衣，今晚咱俩都是猫',
      tips: '下滑打开抽屉，|拖动情侣睡衣给男人',
    },
    {
      asks: '被子底下，怎么还有条尾巴',
      replies: [
        ['备用的', '备用的，买一套送一条'],
        ['是我的', '那是我的尾巴', '你的不是在你身后吗'],
        ['别拽它', '别拽，拽疼了咬人', '尾巴还会咬人'],
      ],
    },
    {
      asks: '备用的，怎么自己在摇',
      replies: [
        ['装了电池', '装了电池，高级货'],
        ['你眼花了', '你眼花了', '那我摸一下'],
        ['做梦呢', '它做梦呢，别吵', '尾巴还会做梦'],
      ],
    },
    {
      asks: '被子鼓鼓的，不掀开我就扑了',
      replies: [
        ['晚安', '晚安，老公', '晚安，一，二，三'],
        ['你轻点', '你轻点扑', '我自己的床，偏要使劲'],
        ['先刷牙', '先去刷牙', '猫刷什么牙'],
      ],
      deed: ['nv2_talk', '新围脖，会发热，还会打呼噜'],
      tips: '上滑掀开被子，|拖动猫给女人',
    },
  ],
  game: {
    bedroom: picture(backdrop('room', 'night')),
    qiang: picture(clawed('#41438a'), { at: [0, -18], size: 130 }),
    heying: picture(together, { at: [0, -66], size: 236, hidden }),
    nv: figure(person('woman', { ...SHE, wears: 'pyjamas', color: 'purple', slots: dressed, acts: talks }), {
      at: [-260, -465],
      scale: 0.98,
    }),
    nan: figure(person('man', { ...HE, wears: 'pyjamas', color: 'teal', slots: { beard, ...dressed }, acts: talks }), {
      at: [260, -465],
      scale: [-0.98, 0.98],
    }),
    bed: picture(drawProp('bed', { quilt: false }), BED),
    milk: picture(drawProp('bowl', { full: true }), { stands: [-135, -495], size: 84 }),
    fish: picture(bones, { at: [112, -428], size: 84, angle: 14 }),
    cup: picture(mug, { at: [172, -490], size: 56, angle: -78 }),
    imgNode: group({
      mao_box: carried(cat, { at: [0, -215], size: 190, hidden }),
      beizi_box: picture(drawProp('bed', { full: true }), BED, {
        click: area([0, 0]),
        xu: picture(whisker, { at: [-50, 36] }),
        wei: picture(tail, {
          at: [118, -20],
          size: 90,
          has: [component('NodeAnimation', { motion: 'swing', size: 9, seconds: 1.6 })],
        }),
        after_10: window(
          [120, 56],
          { er10: picture(ears, { at: [0, -6], size: 96, has: [wags] }) },
          { at: [0, 84], hidden },
        ),
      }),
      chouti_box: touched('nightstand', { stands: [0, -503], size: 142 }),
      erjian: window(
        [130, 64],
        {
          before_7: picture(ears, { at: [0, -37], size: 104 }),
          after_7: picture(ears, { at: [0, -6], size: 104, hidden, has: [wags] }),
        },
        { at: [0, -348] },
      ),
      chouti: picture('drawer', { at: [0, -428], size: 150, hidden }),
      maoer_box: carried(packet, { at: [0, -322], size: 230, hidden }),
    }),
    hearts: hearts(1),
    after_1004: group(
      {
        room2: picture(backdrop('room', 'night')),
        nv2: figure(person('woman', { ...SHE, ...asCats, mood: 'smug', acts: talks }), { at: [0, -1140], scale: 2 }),
        weibo: picture(stole, { at: [0, -515], size: 360 }),
      },
      { hidden },
    ),
    after_win: group(
      {
        bathroom: picture(backdrop('bathroom', 'night')),
        tubBack: picture(drawProp('bathtub', { part: 'back' }), { stands: [TUB[0], TUB[1] - 52], scale: 1.2 }),
        gou: figure(dog, { at: [TUB[0] - 30, TUB[1] - 10], scale: 1.1 }),
        tubFront: picture(drawProp('bathtub', { part: 'front', bubbles: true }), {
          stands: [TUB[0], TUB[1] - 52],
          scale: 1.2,
        }),
        nan2: figure(
          person('man', { ...HE, ...asCats, slots: { ...asCats.slots, beard }, mood: 'wink', acts: talks }),
          { at: [-200, -465], scale: 1.05 },
        ),
      },
      { hidden },
    ),
    after_lose: group(
      {
        room3: picture(backdrop('room', 'night')),
        nan3: figure(
          person('man', {
            ...HE,
            wears: 'pyjamas',
            color: 'teal',
            slots: { beard, ...dressed },
            acts: { ...talks, at_lose2: { motion: 'shake', mood: 'cry' } },
          }),
          { at: [0, -1140], scale: 2 },
        ),
        mao3: picture(cat, { stands: [230, -480], size: 190 }),
        zhuahen: group(
          {
            wake: picture(hissing, { stands: [230, -480], size: 190 }),
            zuo: picture(clawed('#e5566d'), { at: [-92, -292], size: 70 }),
            you: picture(clawed('#e5566d'), { at: [92, -292], size: 70 }),
          },
          { hidden },
        ),
      },
      { hidden },
    ),
  },
});
