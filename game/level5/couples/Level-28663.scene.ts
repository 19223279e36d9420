// The stars of the year have come with the wrong company. Ant and pot would make a saying, but nothing to eat: names that are
// a dish come first, then sworn enemies, then sayings. When all have gone home in twos, the reporter is left, a pot without
// a lid, as one says, and the man with the lid would like his dinner back. She did say that she was hungry.

import { oval, rect, scatter } from '../../../art/draw.ts';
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
import { toDrag } from '../../stagecraft/tipWords.ts';

/**
 * who gives the portrait on the card, name is written below it and also used in the tips, and
 * badge is the thing that the name plays on.
 */
type Star = readonly [who: Actor, name: string, badge: PropName];
/**
 * says is told when the two have found each other.
 */
type Couple = readonly [he: Star, she: Star, says: string];

/**
 * The place in this list is the couple's number everywhere: the third one is he3 and she3, has the
 * line "3" and the row with id 3, and is meant by that number in NEARLY. LAYOUTS cuts the list
 * into 6, 6 and 5, so the three kinds have to stay together and in this order, and the sum has to
 * stay the length of the list. Putting a couple in the middle shifts all numbers after it.
 */
const COUPLES: readonly Couple[] = [
  // Their names make a dish.
  [[person('man'), '小火', 'icon:fire'], [person('woman'), '小锅', 'pot'], '火锅，辣哭了，她说是感动'],
  [[person('scholar'), '小热', 'icon:hot-face'], [person('servant'), '小狗', 'icon:dog-face'], '热狗，放心，没有狗'],
  [
    [person('prince'), '小蚁', 'icon:ant'],
    [person('princess'), '小树', 'icon:deciduous-tree'],
    '蚂蚁上树，端上来是粉丝',
  ],
  [
    [person('captain'), '小狮', 'icon:lion'],
    [person('mermaid'), '小头', 'icon:bust-in-silhouette'],
    '狮子头，不咬人，是肉丸',
  ],
  [
    [person('farmer'), '小面', 'icon:steaming-bowl'],
    [person('maid'), '小包', 'icon:handbag'],
    '面包，他俩一见面就发了',
  ],
  [[person('thief'), '小冰', 'icon:ice'], [person('nurse'), '小棍', 'stick'], '冰棍，见不得太阳，晚上约会'],

  // Sworn enemies.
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
    [person('official'), '闹钟哥', 'icon:alarm-clock'],
    [person('consort'), '枕头妹', 'pillow'],
    '天一亮就吵，天一黑就好',
  ],
  [[person('worker'), '锤哥', 'icon:hammer'], [person('policewoman'), '图钉姐', 'icon:pushpin'], '见一次面，她矮一截'],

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
    [person('oldWoman'), '月婆', 'icon:full-moon'],
    '猴子捞月，捞了她六十年',
  ],
  [[person('detective'), '耳少', 'icon:ear'], [person('angel'), '铃妹', 'icon:bell'], '掩耳盗铃，以为没人知道他俩'],
  [
    [person('santa'), '蛇哥', 'icon:snake'],
    [person('mother', { hairColor: 'red' }), '脚姐', 'icon:foot'],
    '画蛇添足，他没脚，她送鞋',
  ],
];
/** Two who might be a couple as well, and why they aren't. */
const NEARLY = {
  he3_she1: '热锅上的蚂蚁，急，可不能吃',
  he4_she2: '狮子狗是宠物，别下锅',
  he1_she6: '烧火棍，谁咬得动',
  he2_he5: '热面也能吃，可小狗咋办',
  he5_she1: '锅里有面了，可火在哪',
  she4_she5: '包头是座城，吃不下',
  he1_she3: '树着火了，快分开',
  he1_he6: '一个灭了，一个化了',
  he7_she12: '图钉也扎，可她只怕挨锤',
  she8_she10: '蛋糕也甜，可她只怕上秤',
  he10_he8: '糖上秤没几两，吵不起来',
  he12_she9: '锤不动，她专等长矛',
  he11_he12: '闹钟挨锤，一天换一个',
  he14_he17: '虎头蛇尾，刚坐下就没下文了',
  he13_he14: '初生牛犊不怕虎，他都当爷爷了',
  he13_she16: '牛戴铃是上班，下班他听琴',
} as const;
/** How many come at a time. One sofa at least is free. */
const LAYOUTS = [6, 6, 5] as const;
/** The last couple has stood beside the sofas all the time. */
const LAST = COUPLES.length + 1;

/**
 * The seats on a sofa are 114 apart, so two cards of 108 leave 6 between them, and together they
 * stay within the sofa's width. A wider card would cover its neighbour.
 */
const [WIDTH, HEIGHT] = [108, 168] as const;
const star = ([who, name, badge]: Star) =>
  carried(
    undefined,
    { size: [WIDTH, HEIGHT], hidden: true },
    {
      paper: picture(drawUi('card', WIDTH, HEIGHT)),
      face: picture(portrait(who), { at: [0, 42], size: 80 }),
      badge: picture(badge, { at: [0, -13], size: 42 }),
      name: words(name, { letters: 22, color: '#d8506f' }, { at: [0, 30 - HEIGHT / 2], size: [WIDTH - 10, 30] }),
    },
  );
/**
 * Gives he1, she1, he2, she2 and so on. The level finds a partner by changing he to she in the
 * name and the couple by its digits, so the names must keep this form.
 */
const stars = COUPLES.flatMap(([he, she], i) => [
  [`he${i + 1}`, star(he)] as const,
  [`she${i + 1}`, star(she)] as const,
]);

/**
 * The sofas stand 246 apart across and 212 down, which leaves gaps of 8 and 12. A larger sofa
 * would need a wider grid below.
 */
const [SOFA_WIDTH, SOFA_HEIGHT] = [238, 200] as const;
/**
 * Drawn from its corner at 0, 0, so the second function gives a box that starts there and not in
 * the middle. The seam is 4 wide from 117 to 121, which puts it at the middle of 238.
 */
const sofa = drawing(
  () =>
    rect(0, 0, SOFA_WIDTH, SOFA_HEIGHT, '#8c2f55', 26) +
    rect(7, 7, SOFA_WIDTH - 14, SOFA_HEIGHT - 20, '#d8668f', 20) +
    rect(SOFA_WIDTH / 2 - 2, 16, 4, SOFA_HEIGHT - 40, '#b74a74', 2),
  () => ({ x: 0, y: 0, width: SOFA_WIDTH, height: SOFA_HEIGHT }),
);
/**
 * Seven, since the largest round brings six couples and needs one sofa free. They fill rows of
 * three: group1 is at -246, 170, group5 at 0, -42, and group7 alone in the third row at -246,
 * -254. The level shows them when it seats the first round, and it reads the order of these
 * children as the order of its own list.
 */
const sofas = Array.from({ length: 7 }, (_, i) => {
  const at = [((i % 3) - 1) * 246, 170 - Math.floor(i / 3) * 212] as const;
  return [`group${i + 1}`, picture(sofa, { at, hidden: true })] as const;
});

/** Round her mouth, since she has stopped being hungry. */
const rice = drawing(() =>
  scatter('-19,-2 -15,8 -8,15 13,12 19,3', ([x, y]) =>
    oval(x, y, 4, 2.6, '#fffbe8', 'stroke="#c9a45c" stroke-width="1"'),
  ),
);
/**
 * With 1 she is the host during the game: her pot is open and the rice is still hidden. With 0 she
 * is the large figure of the ending, whose pot begins closed, with the rice already round her
 * mouth and an open pot hidden in the same hand. The level plays "stunned" by its name.
 */
const reporter = (open: 0 | 1) =>
  person('mother', {
    wears: 'evening',
    color: 'red',
    hair: 'bun',
    mood: open ? 'happy' : 'joy',
    slots: {
      mike: { icon: 'microphone', at: 'handRight', size: 80 },
      before_win2: { icon: drawProp('pot', { open }), at: 'handLeft', size: 110 },
      after_win2: { icon: drawProp('pot', { open: 1 }), at: 'handLeft', size: 110, hidden: true },
      after_round2: { icon: rice, at: 'face', size: 48, dy: 32, z: 95, hidden: open === 1 },
    },
    acts: { stunned: { motion: 'still', mood: 'shocked' }, at_win3: { motion: 'still', mood: 'shy' } },
  });
/**
 * The lid is in the same hand both times, but under another slot name: as "lid" it is there from
 * the beginning, for the small sweeper in the game, and as "after_win2" it begins hidden, for the
 * large figure of the ending.
 */
const cleaner = (hasLid: boolean) =>
  person('man', {
    wears: 'overalls',
    color: 'green',
    mood: 'shy',
    slots: {
      broom: { icon: 'broom', at: 'handLeft', size: 170 },
      [hasLid ? 'lid' : 'after_win2']: { icon: 'draw:lid', at: 'handRight', size: 170, hidden: !hasLid },
    },
  });
/** Somebody small who can be carried. */
const beside = (name: string, who: ReturnType<typeof person>, x: number) =>
  carried(undefined, { at: [x, -305], size: [150, 240] }, { [name]: figure(who, { at: [0, -120], scale: 0.46 }) });

/**
 * Object.fromEntries forgets which keys it was given, so the groups built in loops are cast to
 * this. It lets the level use names such as he3 or group7 with types, but it takes any number: the
 * compiler won't notice a he99 that doesn't exist.
 */
type Names = { readonly [name in `${'he' | 'she' | 'group'}${number}`]: Item };

/**
 * The texts and the table for the level come from COUPLES, so a couple is changed in one place.
 * The line with its number is told when it leaves; a key from NEARLY, such as "he3_she1", is
 * looked up in both orders, so one entry for each two is enough. The rows hold first tips, which
 * the level rewrites as people move, and the last row, with id 18, belongs to the host and the
 * sweeper. Those two are in imgNode with the stars because the level makes the children of that
 * node movable. pre_eff stays hidden and is copied for each couple.
 */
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
      hostSays: { at: [30, -160], who: 'hostSk' },
      sweeperSays: { at: [240, -160], tail: 'right', who: 'sweeperSk', mood: 'shy' },
      talk1: { at: [-150, 60], who: 'reporter', mood: 'happy' },
      talk2: { at: [170, 60], who: 'cleaner', tail: 'right', mood: 'shy' },
    },
    lines: {
      start: ['', '我饿了，哪俩名字能端上桌'],
      round2: ['', '饱了，下面六对，一见面就掐'],
      round3: ['', '最后六对，五对是成语'],
      ...Object.fromEntries(COUPLES.map(([, , says], i) => [`${i + 1}`, ['', says] as const])),
      ...Object.fromEntries(Object.entries(NEARLY).map(([pair, says]) => [pair, ['', says] as const])),
      last: ['hostSays', '还差一对，人都走光了'],
      win: ['talk1', '盖上了，原来差的是我俩'],
      win2: ['talk2', '那个，我是来要锅的，饭呢'],
      win3: ['talk1', '我开场就说饿了'],
    } as {
      /**
       * The spread entries would widen all keys to string, so the cast gives the names back. The
       * pairs of NEARLY aren't in this type, though they are in the object; the level builds their
       * keys while it runs.
       */
      readonly [line in 'start' | 'round2' | 'round3' | 'last' | 'win' | 'win2' | 'win3' | `${number}`]: readonly [
        '' | 'hostSays' | 'sweeperSays' | 'talk1' | 'talk2',
        string,
      ];
    },
    vain: {
      before_last: {
        host: ['hostSays', '我是主持人，不配对'],
        sweeper: ['sweeperSays', '我就扫个地，不配对'],
        brought: ['', '先找个空位坐下'],
      },
      after_last: {
        host: ['hostSays', '别看我，我这锅连盖都没有'],
        sweeper: ['sweeperSays', '我找东西呢，光剩个盖'],
      },
    },
    data: {
      layouts: LAYOUTS,
      names: COUPLES.map(([[, he], [, she]]) => [he, she]),
      rows: [
        ...COUPLES.map(([[, he], [, she]], i) => ({ id: i + 1, tips: toDrag(he, `${she}旁边`) })),
        { id: LAST, tips: '拖动扫地的到主持人旁边' },
      ],
    },
    game: {
      hall: picture(backdrop('stage')),
      groups: group(Object.fromEntries(sofas) as unknown as Names),
      reporter: figure(reporter(0), { at: [-150, -460], hidden: true }),
      cleaner: figure(cleaner(false), { at: [170, -460], hidden: true }),
      imgNode: group({
        host: beside('hostSk', reporter(1), 30),
        sweeper: beside('sweeperSk', cleaner(true), 240),
        ...(Object.fromEntries(stars) as unknown as Names),
      }),
      seat: area([0, 0]),
      pre_eff: figure(moving({ heart: drawProp('hearts') }, { animation: 'pop' }), { hidden: true }),
    },
  }),
);
