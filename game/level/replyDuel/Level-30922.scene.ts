// The guard of a rich estate lets in only who lives there, and everybody says he does. One has lived there for three
// hundred years. The owner has forgotten which house is his. Whoever is believed goes in, and is told of in the end.

import { line, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, headOf, picture } from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

const hidden = true;
const acts = {
  animation1: { motion: 'talk', mood: 'happy' },
  while_right: { motion: 'scared', mood: 'shocked', shows: ['shui'] },
  while_wrong: { motion: 'happy', mood: 'smug' },
  zou: { motion: 'walk', mood: 'smug' },
} as const;
type Options = NonNullable<Parameters<typeof person>[1]>;
type Slots = NonNullable<Options['slots']>;
const visitor = (role: Parameters<typeof person>[0], { slots, ...how }: Options & { slots: Slots }) =>
  person(role, { ...how, slots: { ...slots, shui: { look: 'wet', hidden } }, acts });
const visitors = [
  visitor('man', { wears: 'suit', color: 'gold', hair: 'slick', slots: { jing: { look: 'sunglasses' } } }),
  visitor('man', { wears: 'hoodie', hair: 'messy', slots: { hua: { icon: 'tulip', at: 'handRight', size: 120 } } }),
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
const standing = { at: [185, -465], scale: [-1, 1], hidden } as const;
const queue = Object.fromEntries(visitors.map((one, i) => [`r${i + 1}`, figure(one, standing)]));

/** Visitors who were answered wrongly are in the pool. */
const swimmers = Object.fromEntries(
  visitors.flatMap((one, i) => {
    const at = [-10 + (i % 4) * 100 + (i > 3 ? 50 : 0), i > 3 ? -465 : -395] as const;
    const parts = {
      [`quan${i}`]: picture('icon:ring-buoy', { at: [0, -50], size: 110 }),
      [`tou${i}`]: picture(headOf(one), { size: 104 }),
    };
    const wrong = i === visitors.length - 1 ? [1, 2, 3] : [2, 3];
    return wrong.map(reply => [`after_${i + 1}0${reply}`, group(parts, { at, hidden })] as const);
  }),
);

const post = rect(0, 60, 34, 130, '#4a5f8f', 6);
const barred = drawing(
  () => post + line('20,84 330,84', '#ffffff', 22) + line('20,84 330,84', '#e5445a', 22, 'stroke-dasharray="44 44"'),
);
const raised = drawing(
  () =>
    post + line('20,84 120,-190', '#ffffff', 22) + line('20,84 120,-190', '#e5445a', 22, 'stroke-dasharray="44 44"'),
);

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
  goes: { '10001_2': { dui: [640, -465] } },
  bubbles: {
    an_talk: { at: [-205, 120], voice: 'man' },
    ke_talk: { at: [185, 120], tail: 'right', voice: 'man', who: 'visitors' },
    wang_talk: { at: [185, 120], tail: 'right', voice: 'oldMan', who: 'last' },
    dui_talk: { at: [185, 120], tail: 'right', voice: 'man' },
    shui_talk: { at: [140, -215], voice: 'man', who: '' },
    an2_talk: { at: [-250, 100], voice: 'man' },
  },
  asks: 'ke_talk',
  replies: 'an_talk',
  lines: {
    '10001': ['dui_talk', '咱就八栋楼，昨天池子里全是外人'],
    '10001_2': ['an_talk', '放心，除了七十岁的王总，我都滋'],
    '10002': ['shui_talk', '这小区真好，谁都能进'],
    '10002_2': ['an2_talk', '队长，今天又泡上了'],
    '10003': ['wang_talk', '小伙子，我住这儿，可我忘了是哪栋'],
    '10003_2': ['an_talk', '王总，您是第八栋，我背您'],
    right: ['an_talk', '滋，慢走不送'],
    right_2: ['an_talk', '滋，洗把脸再想'],
    right_3: ['an_talk', '滋，下一个'],
    wrong: ['an_talk', '您请进，我给您抬杆'],
  },
  steps: [
    {
      asks: '我住九栋，快开门',
      replies: [
        ['只有八栋', '这里一共八栋', '第九栋，在，在图纸上'],
        ['九栋往里走', '九栋往里走', '谢谢，游泳池也往里走吧'],
        ['几楼', '您住九栋几楼', '顶楼，能看见你'],
      ],
    },
    {
      asks: '我是来给业主送花的',
      replies: [
        ['根上带着土', '花是门口花坛拔的吧，根上还有土', '它，它是盆栽'],
        ['送给谁', '送给哪位', '送给开门的那位'],
        ['真香', '真香呀', '你闻一下，收你五块'],
      ],
    },
    {
      asks: '我是这儿的狗，汪',
      replies: [
        ['这是兔耳朵', '这儿的狗，不长兔子耳朵', '汪，坏了，拿错了'],
        ['真乖', '真乖，坐下', '汪，谢谢大哥，汪'],
        ['你主人呢', '你主人呢', '主人在里面喊我吃饭'],
      ],
    },
    {
      asks: '我车都开来了，还能有假',
      replies: [
        ['是购物车', '您这是超市的购物车', '它，它还没长大'],
        ['好车', '好车呀', '小意思，投一块钱就能开'],
        ['停哪', '您停几号位', '生鲜区'],
      ],
    },
    {
      asks: '我是来修水管的，急事',
      replies: [
        ['扳手是香肠', '您手里这扳手，怎么是根香肠', '它，它是软扳手'],
        ['哪家漏了', '哪家漏了', '哪家都行，我不挑'],
        ['您快去', '那您快去', '好嘞，先修冰箱里的'],
      ],
    },
    {
      asks: '我来看我亲儿子，他姓王',
      replies: [
        ['您比他小', '王总七十了，您才二十', '我，我长得显小'],
        ['真孝顺', '您真疼儿子', '可不，我来帮他花点钱'],
        ['几号楼', '您儿子住几号楼', '最贵那号'],
      ],
    },
    {
      asks: '我住这儿，都住三百年了',
      replies: [
        ['老住户呀', '原来是老住户', '房子盖在我头上，我说什么了'],
        ['物业费交了吗', '三百年的物业费，交了吗', '我给你烧的，你没收着吗'],
        ['您不显老', '您看着不显老', '死得早，保养得好'],
      ],
      deed: true,
      takes: 'fu',
      onto: 'r7',
      tips: '拖动黄色的符给女鬼',
    },
  ],
  things: { fu: { what: 'talisman', at: [-30, -330], size: 130, behind: 6 } },
  room: {
    gate: picture(backdrop('village', 'evening')),
    villa: picture('icon:castle', { stands: [40, -215], size: 300 }),
    shut: picture(barred, { at: [0, -290], size: 330 }),
    open: picture(raised, { at: [-90, -230], size: 120, hidden }),
  },
  game: {
    an: figure(
      person('policeman', {
        slots: { qiang: { icon: 'water-pistol', at: 'handRight', size: 110 } },
        acts: {
          animation1: { motion: 'talk', mood: 'neutral' },
          while_right: { motion: 'point', mood: 'angry' },
          while_wrong: { motion: 'bow', mood: 'happy' },
          at_10003_2: { motion: 'bow', mood: 'joy', hides: ['qiang'] },
        },
      }),
      { at: [-205, -465] },
    ),
    visitors: group({ ...queue, r7: figure(visitors[6]!, standing) }),
    dui: figure(
      person('policeman', {
        slots: { hu: { look: 'moustache' } },
        acts: { animation1: { motion: 'talk', mood: 'angry' }, at_10001_2: { motion: 'walk', mood: 'neutral' } },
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
    '10002': {
      gate2: picture(backdrop('village', 'evening')),
      chi: picture('puddle', { at: [250, -420], size: 860 }),
      ...swimmers,
      an2: figure(
        person('policeman', {
          mood: 'worried',
          slots: { qiang2: { icon: 'water-pistol', at: 'handRight', size: 110 } },
          acts: { animation1: { motion: 'talk', mood: 'cry' }, at_10002_2: { motion: 'talk', mood: 'cry' } },
        }),
        { at: [-250, -465], scale: 0.98 },
      ),
    },
  },
});
