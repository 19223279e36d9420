// A family looks for something to sell in its junk room. What grandfather is proud of comes from the night market, and he uses
// every treasure for something: the table on which most of them lie is a zither. Behind the wardrobe is a hole, and it leads into the museum.

import { dot, line, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, type Piece, picture, portrait, touched } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/**
 * Builds both looks from the same pieces, so a treasure stays in its daily use when it is found
 * and only gains sparkles, added last to lie over the rest. The first argument is the size of
 * those sparkles, not of the treasure. For the gold, used(80, bar, brick) gives two pieces as
 * what, and the same two plus sparkles of size 80 as found. The order of the pieces matters: the
 * umbrella comes before the vase in order to stick out of it.
 */
const used = (glow: number, ...pieces: Piece[]) => ({
  what: collage(...pieces),
  found: collage(...pieces, ['sparkles', 10, 20, glow]),
});

/** Lies on two legs, and everything lies on it. */
const zither = drawing(
  () =>
    rect(-256, -34, 512, 34, '#6b3324', 10) +
    [-28, -22, -16, -10].map(y => line(`-246,${y} 236,${y}`, '#ffe9c2', 2)).join('') +
    repeat(11, i => dot(-216 + i * 38, -5, 3.5, '#fff3d6')) +
    rect(196, -34, 8, 34, '#f0c987', 2) +
    repeat(
      4,
      i =>
        rect(206 + i * 12, -2, 7, 14, '#f0c987', 3) + line(`${209.5 + i * 12},12 ${209.5 + i * 12},42`, '#e8304f', 5),
    ),
);

/** Each treasure in its daily use, its place, its name in a tip, and grandfather's line. */
const TREASURES = {
  gem: [
    used(90, ['icon:gem-stone', 0, 6, 62], ['ceilingLamp', 0, 60, 110]),
    [-20, 160],
    '灯罩下面的宝石',
    '灯泡坏了，挂个会亮的',
  ],
  scroll: [
    used(110, ['scrollPainting', 0, 0, 170], ['icon:socks', 30, -50, 80]),
    [-270, 40],
    '晾着袜子的古画',
    '墙漏风，糊一张',
  ],
  throne: [
    used(
      130,
      ['throne', 0, 0, 210],
      ['icon:dress', 0, 66, 130, 70],
      ['icon:coat', -46, 22, 140, 14],
      ['icon:jeans', 50, 10, 130, -12],
      ['icon:t-shirt', 0, 4, 130],
    ),
    [60, -126],
    '堆着衣服的宝座',
    '放衣服的椅子，坐着硌',
  ],
  vase: [
    used(90, ['icon:closed-umbrella', 16, 76, 120], ['icon:amphora', 0, 0, 130]),
    [-110, -126],
    '插着雨伞的古董瓶',
    '原来装咸菜，嫌口小',
  ],
  gold: [
    used(80, ['goldBar', 0, 26, 66], ['brick', 0, 0, 80]),
    [-318, -284],
    '垫着桌腿的金条',
    '桌腿短一截，垫块黄砖正好',
  ],
  crown: [
    used(80, ['icon:fish', 66, -18, 50, 50], ['icon:crown', 66, -40, 58, 180], ['cat', -10, 0, 120]),
    [-280, -126],
    '猫饭碗，是倒过来的皇冠',
    '猫碗，就是底下尖，站不稳',
  ],
  necklace: [
    used(80, ['dog', 0, 0, 130], ['icon:necklace', 22, -4, 60]),
    [280, -640],
    '狗脖子上的项链',
    '狗绳断了，拿这个凑合',
  ],
  sword: [
    used(100, ['icon:watermelon', 0, 0, 110], ['sword', 30, 40, 150]),
    [-110, -330],
    '插在西瓜上的宝剑',
    '切瓜还行，切菜太长',
  ],
  seal: [
    used(80, ['icon:chestnut', -50, -20, 56], ['icon:chestnut', 50, -26, 50], ['stampSeal', 0, 10, 90]),
    [-280, -560],
    '砸栗子的玉玺',
    '砸栗子的，底下还刻了字',
  ],
  gong: [used(90, ['gong', 0, 0, 160], ['spatula', 40, -20, 90]), [-290, -428], '挂着锅铲的铜锣', '敲一下，全家来吃饭'],
  zither: [used(60, [zither, 0, 0]), [-106, -198], '当桌子用的古琴', '琴？我说切菜咋叮叮响'],
} as const satisfies Readonly<
  Record<string, readonly [Pick<Hideout, 'what' | 'found'>, readonly [number, number], string, string]>
>;
/**
 * The eleven names of the table, kept literal by as const satisfies. Object.fromEntries returns
 * plain string keys, so the targets are cast back with this type, and the scene's type then knows
 * each treasure by name. The museum is not among them, as it is written out by itself.
 */
type Treasure = keyof typeof TREASURES;

/** The shelf along the wall. */
const board = drawing(() => rect(-230, -40, 14, 110, '#7a5140') + rect(216, -40, 14, 110, '#7a5140'));
/** The sun never got behind the wardrobe. */
const paleWall = drawing(() => rect(-88, -146, 176, 292, '#f0e2d6', 4));
/**
 * A brown disc of radius 92 under a dark one of 80 leaves a rim of 12, and the portrait of size
 * 140 fits inside the dark one. With its centre at 264,-100 the hole spans x from 172 to 356 and y
 * from -192 to -8. The wardrobe stands at 262,-240 and measures 200 by 320, so it spans x from 162
 * to 362 and y from -240 to 80, and hides both the hole and the pale patch of wall. Moving or
 * shrinking one of them needs these sums again.
 */
const hole = collage(
  [drawing(() => dot(0, 0, 92, '#7a5140') + dot(0, 0, 80, '#2c2a55')), 0, 0],
  [portrait(person('policeman', { mood: 'shocked' }), '#4a4478'), 0, 0, 140],
);

/**
 * Eleven treasures and the museum make the twelve of the title. Each row of TREASURES becomes a
 * target with its words turned into a tip and its line given to grandfather; only the gold gets a
 * size of its own, since spreading false for the others adds nothing. The museum uses the same
 * hole for both looks, so finding it changes no picture, and its tip has two parts because the
 * wardrobe must be swiped left first. The acts at_last and at_museum_2 are named after the lines
 * last and museum_2, and must be renamed with them.
 */
export default findTargets({
  id: 26933,
  name: '杂物间寻宝',
  title: '找出12件值钱的',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [-60, -80], width: 640 },
  unseen: 'plain',
  bubbles: {
    grandpa: { at: [130, -478], who: 'grandpaSk' },
    guard: { at: [250, 60], who: 'museumDull', tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['grandpa', '破屋子一间，半夜还老有人排队'],
    start_2: ['grandpa', '好东西都摆架子上了，轻点拿'],
    last: ['grandpa', '没了呀，那他们半夜排队看啥'],
    museum_2: ['grandpa', '我说半夜咋老有人参观'],
  },
  vain: {
    fakeCrown: ['grandpa', '这个供着，唱戏发的，纸糊的'],
    fakeVase: ['grandpa', '这个最贵，夜市十块俩'],
    fakeGem: ['grandpa', '玻璃的，舍不得用，天天擦'],
    brick: ['grandpa', '这条腿也短，桌子一碰就叮叮响'],
    boot: ['grandpa', '这只鞋才贵呢，三十块'],
    tyre: ['grandpa', '轮胎别扔，我还想买辆车'],
    box: ['grandpa', '装纸箱的纸箱'],
    ticket: ['grandpa', '半夜捡的票，印着成人三十'],
    museumCover: ['grandpa', '衣柜空的，就是夜里老有人咳嗽'],
    grandpaSk: ['grandpa', '我不卖，我也不值钱'],
  },
  picture: {
    room: picture(backdrop('garage', 'evening')),
    paleWall: picture(paleWall, { at: [262, -90] }),
    board: picture(board, { at: [-106, -170] }),
    shelf: picture('wallShelf', { at: [166, 124], size: 180 }),
    fakeCrown: picture('icon:crown', { stands: [106, 126], size: 58 }),
    fakeVase: picture('icon:amphora', { stands: [166, 126], size: 74 }),
    fakeGem: picture('icon:gem-stone', { stands: [226, 126], size: 54 }),
    brick: picture('brick', { stands: [116, -280], size: 80 }),
    boot: picture('icon:hiking-boot', { at: [-30, -610], size: 90 }),
    tyre: picture('tyre', { at: [-120, -450], size: 100 }),
    box: picture('carton', { stands: [-170, -660], size: 130 }),
    // Whoever comes at night has lost it there.
    ticket: picture('icon:ticket', { at: [196, -262], size: 66, angle: 24 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(TREASURES).map(([name, [looks, stands, where, says]]): [string, Hideout] => [
        name,
        {
          ...looks,
          place: { stands },
          ...(name === 'gold' && { size: [116, 130] }),
          tip: toTap(where),
          says: ['grandpa', says],
        },
      ]),
    ) as { readonly [T in Treasure]: Hideout }),
    museum: {
      what: hole,
      found: hole,
      place: { at: [264, -100] },
      tip: '左滑衣柜，|点击墙上的洞',
      says: ['guard', '各位，博物馆还没开门'],
      cover: {
        what: touched(drawProp('wardrobe'), { stands: [262, -240], size: [200, 320] }),
        gesture: 'left',
        quiet: true,
      },
    },
  },
  front: {
    grandpaSk: figure(
      person('oldMan', { mood: 'happy', acts: { at_last: 'think', at_museum_2: { motion: 'laugh', mood: 'joy' } } }),
      {
        at: [110, -660],
        scale: 0.42,
      },
    ),
  },
});
