// Her dress is the only one in the world, the shop has said, and the whole village is made of the same cloth. Behind the door
// somebody has been cold since last night: her quilt has a hole in the shape of a dress. Whoever
// wears the dress has to sleep there.

import { curve, dot, type Outline, oval, rect, type Svg } from '../../../art/draw.ts';
import { animal, type Drawing, drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, headOf, picture, standee, touched } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/** Hers have five petals. Those from the market have four. */
const [REAL, COPIED] = [5, 4];
const flower = (x: number, y: number, petals: number): Svg =>
  `${Array.from(
    { length: petals },
    (_, i) =>
      `<ellipse cx="${x}" cy="${y - 8}" rx="${petals === REAL ? 5.8 : 5}" ry="8" fill="#ffffff" transform="rotate(${(i * 360) / petals} ${x} ${y})"/>`,
  ).join('')}<circle cx="${x}" cy="${y}" r="4.4" fill="#ffc93a"/>`;
const pattern = (petals: number) =>
  `<pattern id="cloth${petals}" width="48" height="48" patternUnits="userSpaceOnUse" patternTransform="translate(-18 -20) scale(1.3)"><rect width="48" height="48" fill="#e8344e"/>${flower(14, 16, petals)}${flower(37, 37, petals)}<ellipse cx="37" cy="11" rx="7" ry="3.4" fill="#3fae6a" transform="rotate(-30 37 11)"/></pattern>`;
const cloth = (path: string, petals = REAL): Svg =>
  `${pattern(petals)}<path d="${path}" fill-rule="evenodd" fill="url(#cloth${petals})" stroke="#b3203a" stroke-width="3"/>`;
/** Cut out of the quilt. */
const cut = (outline: Outline, more: Svg = '', petals = REAL): Drawing =>
  drawing(() => cloth(curve(outline), petals) + more);

const cottage = drawing(
  () =>
    rect(-110, -90, 220, 190, '#f4e3c8', 4) +
    '<path d="M-136 -84L0 -176L136 -84Z" fill="#c46a4a"/>' +
    rect(-110, 86, 220, 14, '#b98f66'),
);
const DRESS = '-22,-60,0.2 22,-60,0.2 16,-14 58,60,0.2 -58,60,0.2 -16,-14';
const dress = cut(DRESS);
const QUILT = '-84,-92,0.1 84,-92,0.1 84,92,0.1 -84,92,0.1';
/** All that is left of it. */
const quilt = drawing(() => cloth(curve(QUILT) + curve(DRESS)));
const lined = drawing(() => `<path d="${curve(QUILT)}" fill="#fff2dc"/>${quilt.svg()}`);
/** At night the hole is filled. */
const bed = collage(
  [drawing(() => rect(-230, -180, 460, 360, '#fffdf6', 12) + rect(-214, -164, 428, 328, '#39407f', 6)), 0, 0],
  ['icon:crescent-moon', 186, 150, 30],
  [drawing(() => rect(-186, -150, 372, 290, '#b9744a', 18) + rect(-170, -134, 340, 258, '#fff2dc', 14)), 0, -10],
  [drawing(() => rect(-150, -34, 300, 68, '#ffffff', 26)), 0, 78],
  [headOf(person('oldWoman', { mood: 'asleep' })), -86, 78, 100],
  [cut('-170,-92,0.1 170,-92,0.1 170,92,0.1 -170,92,0.1'), 0, -52],
  [standee(person('beauty', { hair: 'wavy', mood: 'bored', color: 'red' }), 0.46), 76, -20],
  [dress, 76, -60, 118],
  ['zzz', -30, 136, 50],
);
const door = drawing(
  () => rect(-39, -73, 78, 146, '#8f5334', 6) + rect(-31, -65, 62, 130, '#b9744a', 4) + dot(20, 4, 5, '#ffc93a'),
);
const inside = drawing(() => rect(-39, -73, 78, 146, '#4a3558', 4));
const square = (w: number, h: number) =>
  cut([
    [-w / 2, -h / 2, 0.15],
    [w / 2, -h / 2, 0.15],
    [w / 2, h / 2, 0.15],
    [-w / 2, h / 2, 0.15],
  ]);
/** Nearly the same, from the market. */
const copied = (outline: Outline, more: Svg = '') => cut(outline, more, COPIED);
const bib = copied('-30,-24,0.3 30,-24,0.3 26,16 0,30,0.4 -26,16');
const kite = collage([copied('0,-60,0.1 42,0,0.1 0,60,0.1 -42,0,0.1'), 0, 0, 96, 20]);
const rag = copied('-31,-25,0.15 31,-25,0.15 31,25,0.15 -31,25,0.15');
const scarf = copied('-50,-16,0.3 50,-16,0.3 40,14,0.3 0,34,0.2 -40,14,0.3');
const apron = copied(
  '-18,-40,0.1 18,-40,0.1 20,-10 38,44,0.2 -38,44,0.2 -20,-10',
  '<path d="M-16 -40C-16 -62 16 -62 16 -40" fill="none" stroke="#b3203a" stroke-width="5"/>',
);
/** A child has pulled her dress over her head, beside the other one: her skirt has two feet too many. */
const hem = collage(
  [
    drawing(() => [-14, 14].map(x => rect(x - 4, -14, 8, 20, '#ffcfa8') + oval(x + 3, 8, 10, 6, '#4a3558')).join('')),
    2,
    -50,
  ],
  [cut('-40,44,0.1 -38,-6,0.4 -14,-42,0.5 18,-40,0.5 38,-4,0.4 42,44,0.1'), 0, 4],
);
const child = collage(
  [standee(person('girl', { mood: 'joy', color: 'red' }), 0.34), 0, 0],
  [cut('-14,-26,0.2 14,-26,0.2 32,26,0.2 -32,26,0.2'), 0, -26, 56],
);
const nappy = cut('-34,-16,0.2 34,-16,0.2 30,4 12,20,0.3 -12,20,0.3 -30,4');
/** So small that it stands among the mushrooms. */
const parasol = collage([
  cut('-76,20,0.1 -40,-40 0,-58 40,-40 76,20,0.1', rect(-16, 18, 32, 56, '#fff2dc', 12)),
  0,
  0,
  84,
]);
/** A cushion that lies among strawberries. */
const berry = cut(
  '-40,-22,0.4 0,-32,0.4 40,-22,0.4 30,20,0.4 0,46,0.4 -30,20,0.4',
  '<path d="M-34 -24L-12 -40L0 -54L12 -40L34 -24L10 -18L0 -8L-10 -18Z" fill="#3fae6a"/>',
);
const cap = cut('-52,14,0.1 -40,-26 0,-42 40,-26 52,14,0.1', oval(0, 16, 66, 9, '#c92a44'));
/** It flies with the butterflies. */
const bow = collage([
  cut(
    '0,-6,0.2 40,-30,0.3 40,30,0.3 0,6,0.2 -40,30,0.3 -40,-30,0.3',
    '<path d="M-4 -8L-16 -34M4 -8L16 -34" stroke="#4a3558" stroke-width="4" stroke-linecap="round"/>',
  ),
  0,
  0,
  76,
]);
const patch = collage([square(60, 46), 0, 0, 46, 14]);
/** Its dots are in bloom. */
const beetle = collage([
  cut(
    '-44,20,0.3 -40,-22,0.5 0,-44,0.5 40,-22,0.5 44,20,0.3 0,30,0.4',
    '<path d="M0 -42V28M-42 -14L-62 -24M-46 4H-66M-44 20L-60 34M42 -14L62 -24M46 4H66M44 20L60 34M-8 -62L-20 -80M8 -62L20 -80" stroke="#4a3558" stroke-width="5"/><ellipse cx="0" cy="-50" rx="24" ry="15" fill="#4a3558"/>',
  ),
  0,
  0,
  74,
]);
const trousers = cut('-40,-60,0.1 40,-60,0.1 46,60,0.1 10,60,0.1 0,-20,0.2 -10,60,0.1 -46,60,0.1');

/** Each wearer of the cloth, its place, its name in a tip, and a line about it. */
const SAME = {
  curtain: [
    collage(['windowFrame', 0, 0, 104], [square(40, 80), -29, 3], [square(40, 80), 29, 3]),
    [-232, 98],
    '窗帘',
    'oldWoman',
    '我家窗帘先穿的',
  ],
  parasol: [parasol, [60, 30], '蘑菇旁边的小花伞', 'man', '我蹲在蘑菇里，都没人理我'],
  roof: [patch, [-166, 222], '屋顶上的补丁', 'oldWoman', '下雨不漏了，就是漏花香'],
  child: [hem, [-194, -452], '她裙摆边上多出来的两只脚', 'girl', '我捉迷藏呢，她都没发现'],
  bull: [
    collage(['cow', 0, 0, 170], [square(90, 50), -10, 10]),
    [110, -110],
    '牛背上的布',
    'monster',
    '哞，别在我面前晃红布',
  ],
  worker: [
    collage([standee(person('farmer', { mood: 'smug' }), 0.46), 0, 0], [trousers, 0, -58, 96]),
    [320, -150],
    '大叔的裤子',
    'man',
    '凉快，就是坐下怕压着花',
  ],
  baby: [
    collage([standee(person('baby', { mood: 'joy' }), 0.5), 0, 0], [nappy, 0, -40]),
    [-146, -290],
    '宝宝的尿布',
    'baby',
    '我这款，带味道',
  ],
  beetle: [beetle, [-6, -290], '开着花的瓢虫', 'boy', '我是瓢虫，点点都开花了'],
  hat: [collage([cap, 0, 0, 76]), [128, -128], '爷爷的帽子', 'oldMan', '老伴说丢不了'],
  berry: [berry, [226, -345], '开着花的草莓', 'woman', '我是抱枕，混进来歇会儿'],
  bow: [bow, [250, 130], '飞着的蝴蝶结', 'girl', '我也是蝴蝶，姓结'],
} as const satisfies Readonly<Record<string, readonly [Drawing, readonly [number, number], string, ...Says]>>;
type Same = keyof typeof SAME;

export default findTargets({
  id: 29034,
  name: '同款到底有几个',
  title: '找出12个跟她撞衫的',
  levelType: '找茬',
  view: { at: [0, -275], width: 750 },
  unseen: 'plain',
  messageAt: [0, 325],
  bubbles: {
    she: { at: [-230, -260], who: 'her' },
    granny2: { at: [120, -210], who: 'owner', mood: 'angry' },
  },
  lines: {
    start: ['she', '店里说了，五瓣花的就这一条'],
    start_2: ['', '屋里喊，昨晚谁把我冻醒了'],
    last: ['', '屋里打了个大喷嚏'],
    win: ['granny2', '我的被面呀，全世界就这一条'],
    win_2: ['she', '那我穿的是哪一块'],
    win_3: ['granny2', '盖脚的那块，今晚你也得来'],
  },
  vain: {
    pig: ['boy', '数数，我这花四瓣，便宜两块'],
    kite: ['girl', '飞这么高，少一瓣没人数'],
    basket2: ['woman', '四瓣的，跟她不是一条'],
    ewe: ['girl', '咩，地摊货，少的那瓣我吃了'],
    dog: ['boy', '汪，限量版，每朵限四瓣'],
    hatSk: ['oldMan', '我不是同款，帽子才是'],
    berry1: ['woman', '我是真草莓，点点是籽'],
    berry2: ['girl', '看清楚，我身上没花'],
    mushrooms: ['baby', '我从小就长这样，它们学我的'],
    beetles: ['boy', '我们的点点是黑的，没开花'],
    butterflies: ['girl', '我们是真的，那位不会扇翅膀'],
    sheSk: ['she', '我这条是真的，它们是抄的'],
  },
  picture: {
    village: picture(backdrop('meadow')),
    house: picture(collage([cottage, 0, 0]), { stands: [-180, 20] }),
    dog: picture(collage([standee(animal('dog', { mood: 'joy' }), 0.5), 0, 0], [apron, 0, -22, 56]), {
      stands: [-40, -130],
    }),
    berry1: picture('icon:strawberry', { stands: [150, -440], size: 84 }),
    berry2: picture('icon:strawberry', { stands: [310, -440], size: 84 }),
    mushrooms: group({
      mushroom1: picture('icon:mushroom', { stands: [-6, 22], size: 76 }),
      mushroom2: picture('icon:mushroom', { stands: [126, 20], size: 84 }),
    }),
    beetles: group({
      beetle1: picture('icon:lady-beetle', { stands: [-76, -330], size: 56 }),
      beetle2: picture('icon:lady-beetle', { stands: [50, -336], size: 56 }),
    }),
    butterflies: group({
      butterfly1: picture('icon:butterfly', { at: [160, 190], size: 70 }),
      butterfly2: picture('icon:butterfly', { at: [10, 180], size: 64 }),
    }),
    hatSk: picture(standee(person('oldMan'), 0.46), { stands: [128, -310] }),
    pig: picture(collage(['pig', 0, 0, 130], [bib, -24, -22, 56]), { stands: [318, -310] }),
    kite: picture(kite, { at: [20, 275] }),
    basket2: picture(collage([rag, 0, 4], ['icon:basket', 0, -30, 90]), { stands: [60, -450] }),
    ewe: picture(collage(['icon:ewe', 0, 0, 120], [scarf, 4, 8, 70]), { stands: [-330, -260] }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(SAME).map(([name, [what, stands, where, ...says]]): [string, Hideout] => [
        name,
        {
          what,
          place: { stands },
          ...(name === 'parasol' && { size: [96, 100] as const }),
          ...(name === 'hat' && { size: [96, 70] as const }),
          ...(name === 'child' && { found: child, foundAt: { stands: [-166, -462] } }),
          card: '同款',
          tip: toTap(where),
          says,
        },
      ]),
    ) as { readonly [S in Same]: Hideout }),
    bedding: {
      what: collage([inside, 0, 0], [standee(person('oldWoman', { mood: 'cry' }), 0.25), 0, -4], [quilt, 0, -32, 70]),
      place: { stands: [-122, 20] },
      card: '同款',
      icon: quilt,
      tip: '点击屋门',
      says: ['oldWoman', '被子上有个窟窿，风全进来了'],
      cover: {
        what: touched(door, { at: [-122, 93] }),
        gesture: 'tap',
        quiet: true,
        finds: true,
      },
    },
  },
  front: {
    sheSk: group(
      {
        her: figure(
          person('beauty', {
            hair: 'wavy',
            mood: 'smug',
            color: 'red',
            acts: { at_win: { motion: 'still', mood: 'shocked' }, at_win_3: { motion: 'shake', mood: 'disgusted' } },
          }),
          { at: [0, 0], scale: 0.46 },
        ),
        herDress: picture(dress, { at: [0, 74], size: 110 }),
      },
      { at: [-250, -455] },
    ),
    after_win: group(
      {
        emptied: picture(inside, { at: [-122, 93] }),
        owner: picture(standee(person('oldWoman', { mood: 'angry' }), 0.5), { stands: [110, -455] }),
        rest: picture(lined, { at: [228, -365] }),
      },
      { hidden: true },
    ),
    after_win_3: picture(bed, { at: [0, 150], hidden: true }),
  },
});
