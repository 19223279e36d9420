// Her dress is the only one in the world, the shop has said, and the whole village is made of the same cloth. So was
// grandmother's quilt.

import { curve, type Outline, oval, rect, type Svg } from '../../../art/draw.ts';
import { animal, type Drawing, drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, standee } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

const [WHITE, YELLOW] = ['#ffffff', '#ffc93a'];
const flower = (x: number, y: number, petals: string): Svg =>
  `${[0, 72, 144, 216, 288]
    .map(
      turn =>
        `<ellipse cx="${x}" cy="${y - 6}" rx="4.6" ry="6.4" fill="${petals}" transform="rotate(${turn} ${x} ${y})"/>`,
    )
    .join('')}<circle cx="${x}" cy="${y}" r="3.4" fill="${petals === WHITE ? '#ffc93a' : WHITE}"/>`;
const pattern = (petals: string) =>
  `<pattern id="cloth${petals.slice(1)}" width="38" height="38" patternUnits="userSpaceOnUse"><rect width="38" height="38" fill="#e8344e"/>${flower(11, 12, petals)}${flower(30, 30, petals)}<ellipse cx="29" cy="9" rx="6" ry="3" fill="#3fae6a" transform="rotate(-30 29 9)"/></pattern>`;
/** Cut out of the quilt. */
const cut = (outline: Outline, more: Svg = '', petals = WHITE!): Drawing =>
  drawing(
    () =>
      `${pattern(petals)}<path d="${curve(outline)}" fill="url(#cloth${petals.slice(1)})" stroke="#b3203a" stroke-width="3"/>${more}`,
  );

const cottage = drawing(
  () =>
    rect(-110, -90, 220, 190, '#f4e3c8', 4) +
    '<path d="M-136 -84L0 -176L136 -84Z" fill="#c46a4a"/>' +
    rect(-110, 86, 220, 14, '#b98f66'),
);
const dress = cut('-22,-60,0.2 22,-60,0.2 16,-14 58,60,0.2 -58,60,0.2 -16,-14');
const square = (w: number, h: number) =>
  cut([
    [-w / 2, -h / 2, 0.15],
    [w / 2, -h / 2, 0.15],
    [w / 2, h / 2, 0.15],
    [-w / 2, h / 2, 0.15],
  ]);
/** Nearly the same, from the market: its flowers are yellow. */
const copied = (outline: Outline) => cut(outline, '', YELLOW);
const bib = copied('-30,-24,0.3 30,-24,0.3 26,16 0,30,0.4 -26,16');
const kite = collage([copied('0,-60,0.1 42,0,0.1 0,60,0.1 -42,0,0.1'), 0, 0, 96, 20]);
const rag = copied('-31,-25,0.15 31,-25,0.15 31,25,0.15 -31,25,0.15');
const scarf = copied('-50,-16,0.3 50,-16,0.3 40,14,0.3 0,34,0.2 -40,14,0.3');
const apron = cut(
  '-18,-40,0.1 18,-40,0.1 20,-10 38,44,0.2 -38,44,0.2 -20,-10',
  '<path d="M-16 -40C-16 -62 16 -62 16 -40" fill="none" stroke="#b3203a" stroke-width="5"/>',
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
    collage([cottage, 0, 0], ['windowFrame', 0, 0, 130], [square(50, 100), -36, 4], [square(50, 100), 36, 4]),
    [-180, 20],
    '窗帘',
    'oldWoman',
    '我家窗帘先穿的',
  ],
  parasol: [parasol, [60, 30], '蘑菇旁边的小花伞', 'man', '我蹲在蘑菇里，都没人理我'],
  roof: [patch, [-166, 222], '屋顶上的补丁', 'oldWoman', '下雨不漏了，就是漏花香'],
  dog: [
    collage([standee(animal('dog', { mood: 'joy' }), 0.5), 0, 0], [apron, 0, -22, 56]),
    [-60, -120],
    '小狗的衣服',
    'boy',
    '汪，限量版',
  ],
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
    '凉快，蜜蜂老跟着我',
  ],
  baby: [
    collage([standee(person('baby', { mood: 'joy' }), 0.5), 0, 0], [nappy, 0, -40]),
    [-146, -290],
    '宝宝的尿布',
    'baby',
    '我这款，带味道',
  ],
  beetle: [beetle, [-6, -290], '开着花的瓢虫', 'boy', '我是瓢虫，点点都开花了'],
  hat: [
    collage([standee(person('oldMan'), 0.46), 0, 0], [cap, 0, 92, 76]),
    [128, -310],
    '爷爷的帽子',
    'oldMan',
    '老伴说丢不了',
  ],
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
    she: { at: [-230, -260], voice: 'woman' },
    granny2: { at: [120, -210], who: 'owner', voice: 'oldWoman', mood: 'angry' },
  },
  lines: {
    start: ['she', '店里说了，全世界就这一条'],
    start_2: ['', '屋里喊，昨晚谁把我冻醒了'],
    win: ['granny2', '我的被面呀，全世界就这一条'],
    win_2: ['she', '那我穿的是哪一块'],
    win_3: ['granny2', '盖脚的那块'],
  },
  vain: {
    pig: ['boy', '看清楚，我这是黄花，便宜两块'],
    kite: ['girl', '我是黄花，飞高了没人看得出'],
    basket2: ['woman', '黄花的，跟她不是一条'],
    ewe: ['girl', '咩，我这条地摊货，花都黄了'],
    berry1: ['woman', '我是真草莓，点点是籽'],
    berry2: ['girl', '看清楚，我身上没花'],
    mushrooms: ['baby', '我从小就长这样，它们学我的'],
    beetles: ['boy', '我们的点点是黑的，没开花'],
    butterflies: ['girl', '我们是真的，那位不会扇翅膀'],
    sheSk: ['she', '我这条是真的，它们是抄的'],
  },
  picture: {
    village: picture(backdrop('meadow')),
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
    pig: picture(collage(['pig', 0, 0, 130], [bib, -24, -22, 56]), { stands: [318, -310] }),
    kite: picture(kite, { at: [20, 275] }),
    basket2: picture(collage([rag, 0, 4], ['icon:basket', 0, -30, 90]), { stands: [60, -450] }),
    ewe: picture(collage(['icon:ewe', 0, 0, 120], [scarf, 4, 8, 70]), { stands: [-330, -260] }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(SAME).map(([name, [what, stands, where, ...says]]): [string, Hideout] => [
        name,
        { what, place: { stands }, card: '同款', tip: `点击${where}`, says },
      ]),
    ) as { readonly [S in Same]: Hideout }),
    wash: {
      what: collage([square(62, 50), 0, 4], ['icon:basket', 0, -30, 90]),
      place: { stands: [-40, -450] },
      card: '同款',
      tip: '点击洗衣篮里的布',
      says: ['woman', '还剩一块，想要自己裁'],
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
      { owner: picture(standee(person('oldWoman', { mood: 'angry' }), 0.5), { stands: [110, -455] }) },
      { hidden: true },
    ),
  },
});
