// The stars of the year have come with the wrong company. Everybody carries what tells who belongs
// to him: friends at first, then sworn enemies, then sayings; when all have gone home in twos, the reporter is left, a pot without
// a lid, as one says, and the man with the broom has swept one up.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, moving, type PropName, person } from '../../../art/index.ts';
import {
  type Actor,
  area,
  backdrop,
  carried,
  figure,
  group,
  picture,
  portrait,
  story,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';

type Star = readonly [who: Actor, name: string, badge: PropName];
type Couple = readonly [he: Star, she: Star, says: string];

const COUPLES: readonly Couple[] = [
  [[person('man'), '锁哥', 'icon:locked'], [person('woman'), '钥匙妹', 'icon:key'], '官宣了，这把锁不换了'],
  [[person('scholar'), '针少', 'icon:sewing-needle'], [person('servant'), '线姐', 'icon:thread'], '他到哪，她跟到哪'],
  [[person('prince'), '面包王子', 'icon:bread'], [person('princess'), '黄油公主', 'icon:butter'], '天热不见面，她会化'],
  [[person('captain'), '伞哥', 'icon:umbrella'], [person('mermaid'), '小雨', 'icon:cloud-with-rain'], '只在下雨天约会'],
  [[person('farmer'), '鱼哥', 'icon:fish'], [person('maid'), '猫妹', 'icon:cat-face'], '他说是真爱，腿在抖'],
  [
    [person('thief'), '鼠少', 'icon:mouse-face'],
    [person('nurse'), '芝士姐', 'icon:cheese-wedge'],
    '他爱她，爱到缺一角',
  ],

  [[person('groom'), '气球哥', 'icon:balloon'], [person('bride'), '仙人掌妹', 'icon:cactus'], '抱一下，砰，重新追'],
  [
    [person('chef'), '体重秤哥', 'scales'],
    [person('woman', { hair: 'bob', color: 'white' }), '蛋糕妹', 'icon:birthday-cake'],
    '他一报数，她就哭',
  ],
  [
    [person('soldier'), '长矛哥', 'spear'],
    [person('woman', { hair: 'ponytail', hairColor: 'black', color: 'black' }), '盾牌姐', 'icon:shield'],
    '自相矛盾，吵了两千年',
  ],
  [[person('vampire'), '糖哥', 'icon:candy'], [person('witch'), '牙妹', 'icon:tooth'], '他嘴甜，她一见就疼'],
  [
    [person('emperor'), '火哥', 'icon:fire'],
    [person('empress'), '灭火器姐', 'icon:fire-extinguisher'],
    '他一发火，她就喷他',
  ],
  [
    [person('official'), '闹钟哥', 'icon:alarm-clock'],
    [person('consort'), '枕头妹', 'pillow'],
    '天一亮就吵，天一黑就好',
  ],
  [[person('worker'), '锤哥', 'icon:hammer'], [person('policewoman'), '图钉姐', 'icon:pushpin'], '见一次面，她矮一截'],
  [
    [person('policeman'), '龟哥', 'icon:turtle'],
    [person('teacher'), '兔姐', 'icon:rabbit-face'],
    '那年赛跑，她故意睡着的',
  ],

  // Each of these is a saying.
  [
    [person('boss'), '牛哥', 'icon:ox'],
    [person('woman', { hair: 'bob', hairColor: 'red', wears: 'cardigan' }), '琴妹', 'icon:violin'],
    '对牛弹琴，弹着弹着就嫁了',
  ],
  [
    [person('man', { hair: 'messy', hairColor: 'brown', wears: 'hoodie' }), '虎哥', 'icon:tiger-face'],
    [person('woman', { hair: 'ponytail', wears: 'sundress' }), '狐妹', 'icon:fox'],
    '狐假虎威，她逛街不用排队',
  ],
  [
    [person('oldMan'), '猴爷', 'icon:monkey-face'],
    [person('oldWoman'), '月奶', 'icon:full-moon'],
    '猴子捞月，捞了她六十年',
  ],
  [[person('detective'), '耳少', 'icon:ear'], [person('angel'), '铃妹', 'icon:bell'], '掩耳盗铃，以为没人知道他俩'],
  [
    [person('santa'), '蛇哥', 'icon:snake'],
    [person('mother', { hairColor: 'red' }), '脚姐', 'icon:foot'],
    '画蛇添足，他没脚，她送鞋',
  ],
  [[person('athlete'), '蛋哥', 'icon:egg'], [person('beauty'), '石妹', 'icon:rock'], '以卵击石，他先动的心，碎了'],
  [[person('doctor'), '蛙哥', 'icon:frog'], [person('poorGirl'), '井妹', 'well'], '井底之蛙，他说天就她这么大'],
  [
    [person('undead'), '叶公', 'icon:leaf-fluttering-in-wind'],
    [person('ghost'), '龙妹', 'icon:dragon'],
    '叶公好龙，她一来，他就跑',
  ],
];
/** How many come at a time, and on how many sofas they sit: one is always free. */
const LAYOUTS = [6, 8, 8] as const;

const [WIDTH, HEIGHT] = [108, 168] as const;
const star = ([who, name, badge]: Star) =>
  carried(
    undefined,
    { size: [WIDTH, HEIGHT], hidden: true },
    {
      paper: picture(drawUi('card', WIDTH, HEIGHT)),
      face: picture(portrait(who), { at: [0, 42], size: 80 }),
      badge: picture(badge, { at: [0, -13], size: 42 }),
      name: words(name, { letters: 22, color: '#d8506f' }, { at: [0, 30 - HEIGHT / 2], size: [WIDTH - 10, 26] }),
    },
  );
const stars = COUPLES.flatMap(([he, she], i) => [
  [`he${i + 1}`, star(he)] as const,
  [`she${i + 1}`, star(she)] as const,
]);

const [SOFA_WIDTH, SOFA_HEIGHT] = [238, 200] as const;
const sofa = drawing(
  () =>
    rect(0, 0, SOFA_WIDTH, SOFA_HEIGHT, '#8c2f55', 26) +
    rect(7, 7, SOFA_WIDTH - 14, SOFA_HEIGHT - 20, '#d8668f', 20) +
    rect(SOFA_WIDTH / 2 - 2, 16, 4, SOFA_HEIGHT - 40, '#b74a74', 2),
  () => ({ x: 0, y: 0, width: SOFA_WIDTH, height: SOFA_HEIGHT }),
);
const sofas = Array.from({ length: 9 }, (_, i) => {
  const at = [((i % 3) - 1) * 246, 170 - Math.floor(i / 3) * 212] as const;
  return [`group${i + 1}`, picture(sofa, { at, hidden: true })] as const;
});

const reporter = person('mother', {
  wears: 'evening',
  color: 'red',
  hair: 'bun',
  mood: 'sad',
  slots: {
    mike: { icon: 'microphone', at: 'handRight', size: 80 },
    pot: { icon: drawProp('pot', { open: 1 }), at: 'handLeft', size: 110 },
  },
  acts: { glad: { motion: 'still', mood: 'shy' } },
});
const cleaner = person('man', {
  wears: 'overalls',
  color: 'green',
  mood: 'shy',
  slots: { broom: { icon: 'broom', at: 'handLeft', size: 170 }, lid: { icon: 'draw:lid', at: 'handRight', size: 100 } },
});

type Names = { readonly [name in `${'he' | 'she' | 'group'}${number}`]: Item };

export default withParts(
  story({
    id: 28663,
    name: '把情侣配成对',
    title: '2024热门cp消除',
    levelType: '搞笑',
    view: {
      at: [0, 0],
      width: 520,
      of: {
        hall: picture(backdrop('stage')),
        sofa: picture(sofa, { size: [430, 330] }),
        he: picture(portrait(COUPLES[2]![0][0]), { at: [-95, 10], size: 180 }),
        she: picture(portrait(COUPLES[2]![1][0]), { at: [95, 10], size: 180 }),
      },
    },
    teller: 'woman',
    messageAt: [0, -480],
    bubbles: {
      talk1: { at: [-150, 60], voice: 'woman', mood: 'sad' },
      talk2: { at: [170, 60], tail: 'right', voice: 'man', mood: 'shy' },
    },
    lines: {
      start: ['', '全坐错了，是一对的坐一块'],
      round2: ['', '这八对是冤家，一见面就掐'],
      round3: ['', '最后八对，凑一块是句成语'],
      ...Object.fromEntries(COUPLES.map(([, , says], i) => [`${i + 1}`, ['', says] as const])),
      win: ['talk1', '都成双了，就我这口锅没盖'],
      win2: ['talk2', '那个，我刚扫到一个盖'],
    } as {
      readonly [line in 'start' | 'round2' | 'round3' | 'win' | 'win2' | `${number}`]: readonly [
        '' | 'talk1' | 'talk2',
        string,
      ];
    },
    vain: { else: [['', '那儿坐满了，先找个空位']] },
    data: {
      layouts: LAYOUTS,
      names: COUPLES.map(([[, he], [, she]]) => [he, she]),
      rows: COUPLES.map(([[, he], [, she]], i) => ({ id: i + 1, tips: `拖动${he}到${she}旁边` })),
    },
    game: {
      hall: picture(backdrop('stage')),
      groups: group(Object.fromEntries(sofas) as unknown as Names),
      reporter: figure(reporter, { at: [-150, -460], hidden: true }),
      cleaner: figure(cleaner, { at: [170, -460], hidden: true }),
      imgNode: group(Object.fromEntries(stars) as unknown as Names),
      seat: area([0, 0]),
      pre_eff: figure(moving({ heart: drawProp('hearts') }, { animation: 'pop' }), { hidden: true }),
    },
  }),
);
