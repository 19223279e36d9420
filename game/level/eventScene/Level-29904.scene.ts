// Eight people run from a ghost on a beach, each by a way of his own. She has a table and tiles, and needs three more for a game.

import { line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  type Actor,
  backdrop,
  collage,
  figure,
  group,
  picture,
  shadowless,
  standee,
} from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

/** Whoever is caught sits down and waits for the game; whoever gets away is glad. */
const scared = {
  mood: 'scared',
  acts: { caught: { motion: 'still', pose: 'sit', mood: 'dizzy' }, away: { motion: 'idle', mood: 'joy' } },
} as const;
/** People who run: their names, what they say before and after, how they get away, and their voices. */
const PEOPLE: readonly (readonly [
  who: Actor,
  name: string,
  before: string,
  after: string,
  tip: string,
  voice: 'man' | 'woman' | 'kid' | 'old' | 'landlord',
])[] = [
  [person('thief', scared), '小偷', '洞我钻腻了，今天想体面点', '头一回走正门，顺手反锁了', '拖动小偷到大门', 'man'],
  [person('boy', scared), '小孩', '我才三十斤，风大点就走了', '妈妈，我长高了', '拖动小孩到气球', 'kid'],
  [
    person('clerk', scared),
    '司机',
    '驾照刚被收，带轮子的不敢碰',
    '老问我会不会碰，驾照就是碰没的',
    '拖动司机到小船',
    'man',
  ],
  [
    person('farmer', scared),
    '渔夫',
    '我晕船，可钥匙让蛐蛐抢走了',
    '打鱼三十年，头一回没吐',
    '上滑草丛，|拖动钥匙到车上，|拖动渔夫到车上',
    'man',
  ],
  [
    person('boss', scared),
    '房东',
    '门让人反锁了，幸好我一直没修墙',
    '卡住了，早该把洞留大点',
    '上滑墙边的草，|双击木板，|拖动房东到墙洞',
    'landlord',
  ],
  [
    person('athlete', scared),
    '运动员',
    '我能跑，就是光着脚',
    '大两码，照样破纪录',
    '拖动跑鞋给运动员，|拖动运动员到起跑线',
    'man',
  ],
  [
    person('beauty', scared),
    '美女',
    '我会漂不会游，圈让人给扔了',
    '头发没湿，赢了',
    '双击垃圾桶，|拖动救生圈到水里，|拖动美女到水里',
    'woman',
  ],
  [
    person('oldMan', scared),
    '大爷',
    '我跑不动，找个带盖的蹲着',
    '里面有人，你换个桶',
    '双击垃圾桶，|拖动大爷到垃圾桶',
    'old',
  ],
];
/**
 * Two rows of four. The column, i % 4 less 1.5, runs from -1.5 to 1.5 and is multiplied by 176;
 * then the rows are shifted 40 to opposite sides, so that nobody stands straight behind another.
 * Person 1 (i = 0) gets x = -264 - 40 = -304, person 5 (i = 4) gets -264 + 40 = -224. The first
 * four stand at -420, the others lower, at -575. Those come later in the group body and so cover
 * the first row where they overlap.
 */
const homeOf = (i: number) => [((i % 4) - 1.5) * 176 + (i > 3 ? 40 : -40), i > 3 ? -575 : -420] as const;
/**
 * Pairs of name and item, which become the group body further down. What is carried is an empty
 * box of 104 by 166; the figure sits inside it at -83, half the height, which puts the feet on the
 * lower edge, and so it moves along with the box. The level finds people by these names: r3 is
 * dragged, r3Sk plays the acts and speaks. Only i = 5, the athlete, gets shoes2, hidden until the
 * shoes are dropped on him; for the others the spread of false adds nothing.
 */
const people = PEOPLE.map(([who], i) => [
  `r${i + 1}`,
  carried(
    undefined,
    { at: homeOf(i), size: [104, 166] },
    {
      [`r${i + 1}Sk`]: figure(who, { at: [0, -83], scale: 0.33 }),
      ...(i === 5 && {
        shoes2: group(
          {
            left: picture('icon:running-shoe', { at: [-13, -78], size: 27 }),
            right: picture('icon:running-shoe', { at: [13, -78], size: 27 }),
          },
          { hidden: true },
        ),
      }),
    },
  ),
]);
/** Four hands of a game, and one pair to play them. */
const tiles = collage(
  ...[-120, -60, 0, 60, 120].map(x => ['icon:mahjong-red-dragon', x, x % 120 ? 8 : 0, 64] as const),
);
/**
 * Both bars are drawn around the origin, about which rotate turns them, so they cross in their
 * middles. The radius of 9, half of the 18, makes the ends round. In the game it is cuo, which
 * itself stays hidden: the level copies it for each person caught, so several crosses can be up at
 * once.
 */
const cross = drawing(
  () =>
    rect(-50, -9, 100, 18, '#f23d3d', 9, 'transform="rotate(45)"') +
    rect(-50, -9, 100, 18, '#f23d3d', 9, 'transform="rotate(-45)"'),
);

/**
 * A brick of 52 by 26 and a gap of 6 make steps of 58 and 32. Odd rows are shifted left by 26,
 * half a brick, so their first one starts at 6 - 26 = -20, outside the wall. The bounds are
 * therefore given outright, as the 290 by 292 of the plain rect beneath. The ninth row ends at 6 +
 * 8 * 32 + 26 = 288, and the fifth brick of an even row at 290, so both numbers have to change
 * with the counts. Rows 0, 3 and 6 are a shade lighter.
 */
const bricks = drawing(
  () =>
    rect(0, 0, 290, 292, '#a5665a', 8) +
    repeat(9, row =>
      repeat(5, i => rect(6 + i * 58 - (row % 2) * 26, 6 + row * 32, 52, 26, row % 3 ? '#b97a6a' : '#c48a78', 4)),
    ),
  () => ({ x: 0, y: 0, width: 290, height: 292 }),
);
/** The house stands on it. */
const dune = drawing(() => shape('-260,0 -250,-126 -200,-142 130,-142 190,-100 250,0', '#6d6787'));
/**
 * All that can still be seen of the landlord: two legs with their shoes. As qiang2 it lies over
 * the hole and starts hidden; the level shows it when he has gone in, and switches his own figure
 * off. He is still speaking then, which is why his bubble names both r5Sk and qiang2.
 */
const stuck = drawing(
  () =>
    rect(-22, -10, 18, 56, '#2e2a44', 8) +
    rect(6, -10, 18, 56, '#2e2a44', 8) +
    rect(-28, 40, 28, 14, '#f2785c', 6) +
    rect(2, 40, 28, 14, '#f2785c', 6),
);

/** Where one can float. */
const waves = drawing(
  () =>
    line('-60,-24 -40,-36 -20,-24 0,-36 20,-24 40,-36 60,-24', '#bfe6fa', 8) +
    line('-44,0 -24,-12 -4,0 16,-12 36,0', '#8fcdf0', 8) +
    line('-70,22 -50,10 -30,22 -10,10 10,22 30,10 50,22', '#bfe6fa', 8),
);

/**
 * Exits c1 to c3 are open from the start, c4 to c8 hidden until something is done for them. c5,
 * for one, lies behind the plank, which takes a double tap only after the grass there is swiped
 * up. Numbers hold it together: person 4 is r4, leaves by c4, says ask4 or, once c4 is active,
 * ready4, and has step 4. The cast is needed because Object.fromEntries forgets the keys; it types
 * each voice as man, though the values hold others too. after_win stands last, with a backdrop of
 * its own, to cover the game.
 */
export default eventScene({
  id: 29904,
  name: '八个人快跑',
  title: '让8个人从合适的地方跑',
  loses: { at: 'end', back: 'step', offer: '游戏已经失败,是否复活' },
  levelType: '动脑',
  view: {
    at: [0, 0],
    width: 620,
    of: {
      beach: picture(backdrop('seaside', 'night')),
      ghost: picture(standee(person('ghost', { mood: 'sad' }), 0.62), { stands: [-190, -200] }),
      athlete: picture(standee(person('athlete', scared), 0.56), { stands: [20, -200] }),
      beauty: picture(standee(person('beauty', scared), 0.56), { stands: [190, -200] }),
    },
  },
  teller: 'ghost',
  messageAt: [0, 335],
  sounds: { jusang: { sound: 'haunt' } },
  bubbles: {
    man: { at: [0, 0], who: 'anybody', voice: 'man', mood: 'scared' },
    fisher: { at: [0, 0], who: 'r4Sk', voice: 'man', mood: 'scared' },
    landlord: { at: [0, 0], who: ['r5Sk', 'qiang2'], mood: 'scared' },
    woman: { at: [0, 0], who: 'r7Sk', voice: 'woman', mood: 'scared' },
    kid: { at: [0, 0], who: 'r2Sk', mood: 'scared' },
    old: { at: [0, 0], who: 'anybody', voice: 'oldMan', mood: 'scared' },
    host: { at: [50, 0], who: 'hostSk', mood: 'joy' },
  },
  lines: {
    start: ['', '别跑呀，我就要三个人'],
    ...(Object.fromEntries(
      PEOPLE.flatMap(([, , before, after, , voice], i) => [
        [`ask${i + 1}`, [voice, before]],
        [`away${i + 1}`, [voice, after]],
      ]),
    ) as { readonly [line in `${'ask' | 'away'}${number}`]: readonly ['man', string] }),
    ready4: ['man', '钥匙有了，没浪的地方我都能开'],
    ready6: ['man', '鞋也穿了，起跑线在哪'],
    ready7: ['woman', '我会漂不会游，有圈就行'],
    caught: ['', '抓到你了，坐会儿'],
    caught_2: ['', '那儿是别人走的，你陪我'],
    caught_3: ['', '急啥，就缺你一个'],
    lose: ['', '抓到人了，先陪我打两圈'],
    win: ['host', '都跑了，我这桌麻将咋办'],
    win2: ['host', '行吧，我自己跟自己打'],
  },
  vain: {
    r4: { key: ['fisher', '插车上就行'] },
    r7: { quan1: ['woman', '先放水里，我下去再套'] },
  },
  steps: PEOPLE.map(([, , , , tips], i) => ({ id: i + 1, tips })),
  game: {
    beach: picture(backdrop('seaside', 'night')),
    dune: picture(shadowless(dune), { stands: [-215, -350] }),
    wall: picture(bricks, { at: [-230, -91] }),
    gateClosed: picture('door', { stands: [-300, -205], size: 118 }),
    gateOpen: picture(drawProp('door', { open: 1 }), { stands: [-300, -205], size: 118, hidden: true }),
    qiang1: picture('icon:hole', { at: [-170, -163], size: 96, hidden: true }),
    qiang2: picture(stuck, { at: [-170, -161], hidden: true }),
    runway: picture('icon:chequered-flag', { at: [-330, -262], size: 90 }),
    chuan: picture('boat', { at: [40, -80], size: 170 }),
    che: picture('car', { at: [245, -270], size: 210 }),
    water: picture(waves, { at: [280, -70], size: 130 }),
    balloonThing: picture('icon:balloon', { at: [60, 170], size: 130 }),
    tong: picture('bin', { at: [40, -262], size: 96 }),
    tong2: picture(drawProp('bin', { open: 1 }), { at: [40, -262], size: 110, hidden: true }),
    c1: touched([124, 200], { at: [-300, -105] }),
    c2: touched([130, 210], { at: [60, 100] }),
    c3: touched([180, 170], { at: [40, -18] }),
    c4: touched([200, 180], { at: [245, -232], hidden: true }),
    c5: touched([110, 110], { at: [-170, -163], hidden: true }),
    c6: touched([100, 100], { at: [-330, -262], hidden: true }),
    c7: touched([130, 120], { at: [280, -60], hidden: true }),
    c8: touched([110, 120], { at: [40, -262], hidden: true }),
    key: carried('icon:key', { at: [345, -395], size: 76, hidden: true }),
    action1: touched('grass', { at: [340, -395], size: 104 }),
    gai: picture('plank', { at: [-170, -163], size: [110, 100] }),
    action4: touched([110, 110], { at: [-170, -163], hidden: true }),
    action2: touched('grass', { at: [-168, -189], size: 130 }),
    action3: touched([110, 120], { at: [40, -262] }),
    shoes: carried('icon:sneaker', { at: [-170, -262], size: 84 }),
    quan1: carried('icon:ring-buoy', { at: [130, -330], size: 90, hidden: true }),
    gui: figure(
      person('ghost', {
        mood: 'sad',
        slots: { tile: { icon: 'mahjong-red-dragon', at: 'handRight', size: 120 } },
        acts: {
          daiji: { motion: 'float', mood: 'sad' },
          kaixin: { motion: 'float', mood: 'joy' },
          jusang: { motion: 'float', mood: 'cry' },
        },
      }),
      { at: [-60, -345], scale: 0.4, starts: 'daiji' },
    ),
    body: group(Object.fromEntries(people) as { readonly [person in `r${number}`]: Item }),
    // Before whoever sits in them.
    boatSide: picture('boat', { at: [40, -80], size: 170, hidden: true }),
    floats: picture('icon:ring-buoy', { at: [280, -92], size: 110, hidden: true }),
    carSide: picture('car', { at: [245, -270], size: 210, hidden: true }),
    inCar: picture('icon:key', { at: [245, -262], size: 50, hidden: true }),
    dui: picture('icon:check-mark-button', { size: 70, hidden: true }),
    cuo: picture(cross, { size: 90, hidden: true }),
    after_win: group(
      {
        emptyBeach: picture(backdrop('seaside', 'night')),
        hostSk: figure(person('ghost', { mood: 'bored', acts: { animation: 'still' } }), { at: [0, -330], scale: 0.7 }),
        table: picture(drawProp('table', { cloth: '#3fbf7f' }), { stands: [0, -420], size: 380 }),
        tiles: picture(tiles, { at: [0, -215] }),
      },
      { hidden: true },
    ),
  },
});
