// A little knight has a list of treasures, and a dragon that doesn't run away however often it is hit. It is full of sweets.
// His list has names of his own for all of them, and what really is called so is no use to him. His helmet is on his head, and the real dragon is his mother: all the treasures are hers.
// He hides from her in his armour, and the pot looks out. His invisible cloak is on the line: two pegs hold nothing, and it drips.

import { line, oval, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Art,
  backdrop,
  collage,
  figure,
  group,
  picture,
  shadowless,
  standee,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/**
 * A drop 18 high and 9 wide, with its tip 12 above the given y and its round end 6 below, y
 * growing downwards. The one at (-8, 40) reaches from 28 to 46. The lowest on the cloak ends at
 * 50, and the puddle begins at 58, so all four are still falling. With the pegs they are the only
 * sign of the cloak, so they mustn't be lost in the puddle.
 */
const drop = (x: number, y: number) =>
  path(`M${x} ${y - 12}Q${x + 9} ${y + 2} ${x} ${y + 6}Q${x - 9} ${y + 2} ${x} ${y - 12}z`, '#3f9be0');
/** Washed this morning. */
const cloak = drawing(
  () =>
    [-42, 42].map(x => rect(x - 6, -70, 12, 30, '#f08a3c', 4)).join('') +
    drop(-40, 26) +
    drop(-8, 40) +
    drop(22, 24) +
    drop(44, 44) +
    oval(0, 68, 50, 10, '#8fc9ee'),
  () => ({ x: -52, y: -72, width: 104, height: 152 }),
);

/** To be handled with care. */
const armour = collage(['carton', 0, 0, 110], [drawing(() => written('小心轻放', -45, -11, 90, 22, '#6b3d20')), 0, 0]);
/** His homework, with a cross for each mistake. */
const homework = collage(
  ['icon:open-book', 0, 0, 90],
  [
    drawing(() =>
      [-19, 19]
        .flatMap(x =>
          [-22, -2].map(
            y =>
              line(`${x - 6},${y - 6} ${x + 6},${y + 6}`, '#e0313a', 4) +
              line(`${x + 6},${y - 6} ${x - 6},${y + 6}`, '#e0313a', 4),
          ),
        )
        .join(''),
    ),
    0,
    0,
  ],
);

/** The picture, size and place of each, the knight's name for it, and his line. */
const TREASURES = {
  crown: ['icon:birthday-cake', 110, [-262, -120], '城堡', '有奶油的城堡，我先占领'],
  shield: ['lid', 96, [-110, 20], '盾牌', '妈妈的锅盖，不是，盾牌'],
  horse: ['icon:broom', 120, [300, -20], '战马', '它不吃草，它吃灰'],
  cloak: [cloak, 104, [-196, 128], '隐身衣', '穿上了，你还看得见我不'],
  potion: ['icon:cup-with-straw', 84, [160, -130], '魔药', '喝完会打嗝'],
  armour: [armour, 110, [-310, 40], '铠甲', '写着小心轻放，是我'],
  gem: ['icon:lollipop', 76, [-16, -230], '魔杖', '舔一下，威力少一点'],
  map: [homework, 90, [250, -240], '藏宝图', '作业本，上面都是叉'],
  guard: ['dog', 130, [290, -380], '大将军', '它叫旺财，只听骨头的'],
  coins: ['icon:cookie', 70, [60, -400], '金币', '咬一口，是真的'],
} as const satisfies Readonly<
  Record<string, readonly [Art | PropName, number, readonly [number, number], string, string]>
>;
/**
 * Ten keys; the helmet and the dragon are added by hand under targets, which makes twelve. The
 * type keeps SCREENS from naming a treasure that doesn't exist, and as its keys are optional
 * there, the crown, the cloak, the armour and the gem can go without a screen. WANTED isn't
 * checked against it: a new treasure needs its own entry there, or it will be missing from the
 * knight's list. Index 3 in WANTED is the name in the tuple, so the order of the fields matters
 * too.
 */
type Treasure = keyof typeof TREASURES;
/** Things that hide a part of a treasure: where they stand, and how large they are. */
const SCREENS = {
  shield: ['bush', [-100, -44], 130],
  horse: ['bush', [310, -96], 120],
  potion: ['grass', [166, -186], 90],
  map: ['stone', [262, -304], 100],
  guard: ['bush', [316, -452], 130],
  coins: ['grass', [62, -450], 80],
} as const satisfies { readonly [T in Treasure]?: readonly [PropName, readonly [number, number], number] };
/** What he looks for, in no order, until he has it. */
const WANTED = [
  ['armour', TREASURES.armour[3]],
  ['map', TREASURES.map[3]],
  ['horse', TREASURES.horse[3]],
  ['gem', TREASURES.gem[3]],
  ['dragon', '龙蛋'],
  ['crown', TREASURES.crown[3]],
  ['cloak', TREASURES.cloak[3]],
  ['guard', TREASURES.guard[3]],
  ['potion', TREASURES.potion[3]],
  ['helmet', '头盔'],
  ['coins', TREASURES.coins[3]],
  ['shield', TREASURES.shield[3]],
] as const;
/**
 * A sheet of 282 by 156 with an edge of 6, sized for three columns and four rows of names. Entry
 * 7, the guard, has column 1 and row 2 and so lies at (0, -18); the last row is at -53, well
 * inside the sheet. The names are tied to their targets as before_ pictures, but the sheet itself
 * isn't, so it stays when they are gone. The mother's list in after_win is written on the same
 * spot, and moving the group means moving her three rows as well.
 */
const paper = drawing(() => rect(-141, -78, 282, 156, '#c99a5b', 14) + rect(-135, -72, 270, 144, '#fff0c9', 10));
/**
 * The line sags by 8 in the middle, and the posts go down 150 from its ends. It isn't symmetrical:
 * the left post is 190 from the origin and the right one 120. The drawing is used both under view
 * and in the picture, with the same place each time. The cloak and the shirt have places of their
 * own, so they don't follow when the clothesline is moved.
 */
const clothesline = drawing(
  () =>
    line('-190,0 0,8 120,0', '#8a7f99', 4) +
    line('-190,0 -190,150', '#9a6242', 10) +
    line('120,0 120,150', '#9a6242', 10),
);

/** Somebody in a carton, with a pot on his head. */
const hiding = collage([drawProp('pot', { open: 1 }), 0, 74, 96, 180], ['icon:eyes', 0, 40, 50], [armour, 0, -20, 130]);
/**
 * What falls out of the dragon. It serves as both what and found, so the heap looks the same
 * before and after the tap. Its place is 120 below the middle of the dragon, on the same x, and it
 * starts hidden, as otherwise it would give away where the dragon egg is.
 */
const sweets: Art = collage(
  ['icon:candy', -80, 10, 80],
  ['icon:lollipop', -20, 30, 80],
  ['icon:candy', 50, 0, 80, 60],
  ['icon:chocolate-bar', 90, 30, 70],
  ['icon:candy', 10, -20, 80, 20],
);

/**
 * The scenery under view repeats the places and sizes of the rope, the clothesline, the shirt and
 * the dragon's cover, so both copies must change together. The helmet has no art of its own: its
 * area of 150 by 90 lies over the pot that the knight wears, which is drawn with him in front. The
 * dragon is the cover and the sweets are the target, so three taps on the one come before the tap
 * on the other. At win_3 the knight's group makes way for the carton with eyes.
 */
export default findTargets({
  id: 26327,
  name: '它怎么打不跑',
  title: '帮骑士找齐12样宝物',
  levelType: '找茬',
  view: {
    at: [110, 180],
    width: 500,
    of: {
      meadow: picture(backdrop('meadow', 'festive')),
      string: picture('rope', { at: [190, 450], size: [12, 370] }),
      washing: picture(clothesline, { at: [-110, 122] }),
      shirt: picture('icon:t-shirt', { at: [-40, 160], size: 90 }),
      hanging: picture('icon:dragon', { at: [190, 180], size: 230 }),
    },
  },
  unseen: 'plain',
  bubbles: {
    knight: { at: [-170, -180], who: 'knightSk' },
    mother: { at: [200, -130], who: 'motherSk', tail: 'right' },
  },
  lines: {
    start: ['knight', '恶龙守着宝物，我打它都不跑'],
    start_2: ['knight', '头盔也丢了，可下雨咋淋不着我'],
    last: ['knight', '龙蛋还没找着，谁下的来着'],
    dragon_2: ['knight', '原来龙蛋是甜的'],
    win: ['mother', '我的锅呢，锅盖呢，扫把呢'],
    win_2: ['knight', '真恶龙来了，这回换我跑'],
    win_3: ['mother', '那个纸箱，晚饭的锅还我'],
  },
  vain: {
    knightSk: ['knight', '叫我骑士，别叫宝宝'],
    tulips: ['knight', '花不是宝物，是妈妈的命根子'],
    ball: ['knight', '这蛋我踢过，不是龙下的'],
    toyHorse: ['knight', '这马不掉毛，假的'],
    hardHat: ['knight', '这头盔煮不了面，假的'],
    coin: ['knight', '这金币咬不动，假的'],
    wand: ['knight', '这魔杖没味道，假的'],
    shirt: ['knight', '这件看得见，不算'],
  },
  picture: {
    garden: picture(backdrop('meadow', 'festive')),
    rope: picture('rope', { at: [190, 450], size: [12, 370] }),
    clothesline: picture(clothesline, { at: [-110, 122] }),
    shirt: picture('icon:t-shirt', { at: [-40, 160], size: 90 }),
    tulips: group(
      {
        tulip1: picture('icon:tulip', { at: [-94, -2], size: 80 }),
        tulip2: picture('icon:tulip', { at: [20, -6], size: 80 }),
        tulip3: picture('icon:tulip', { at: [74, 8], size: 80 }),
      },
      { at: [20, -234] },
    ),
    ball: picture('icon:soccer-ball', { at: [40, -40], size: 70 }),
    toyHorse: picture('icon:carousel-horse', { at: [-310, -390], size: 110 }),
    hardHat: picture('icon:military-helmet', { at: [170, -312], size: 84 }),
    coin: picture('icon:coin', { at: [168, -440], size: 66 }),
    wand: picture('icon:magic-wand', { at: [114, -42], size: 70 }),
    wanted: group(
      {
        paper: picture(paper),
        ...Object.fromEntries(
          WANTED.map(([name, card], i) => [
            `before_${name}`,
            words(card, { letters: 28, color: '#6b4a2b' }, { at: [((i % 3) - 1) * 90, 52 - Math.floor(i / 3) * 35] }),
          ]),
        ),
      },
      { at: [-106, 288] },
    ),
    table: picture('table', { stands: [-262, -262], size: 170 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(TREASURES).map(([name, [what, size, at, card, says]]): [string, Hideout] => [
        name,
        {
          what,
          place: { at, size },
          size: [Math.max(84, size), Math.max(84, size)],
          ...(name in SCREENS && {
            behind: {
              [`${name}Screen`]: picture(SCREENS[name as keyof typeof SCREENS][0], {
                stands: SCREENS[name as keyof typeof SCREENS][1],
                size: SCREENS[name as keyof typeof SCREENS][2],
              }),
            },
          }),
          card,
          tip: name === 'cloak' ? '点击晾衣绳上空着的夹子' : toTap(card),
          says: ['knight', says],
        },
      ]),
    ) as { readonly [T in Treasure]: Hideout }),
    helmet: {
      what: shadowless(collage()),
      found: shadowless(collage()),
      place: { at: [-150, -196], size: [150, 90] },
      card: '头盔',
      icon: 'pot',
      tip: '点击骑士头上的锅',
      says: ['knight', '一直戴着呀，早上还煮过面'],
    },
    dragon: {
      what: sweets,
      found: sweets,
      place: { at: [190, 60] },
      hidden: true,
      card: '龙蛋',
      icon: 'icon:candy',
      tip: '点击恶龙三次，再|点击掉出来的糖',
      says: ['knight', '下雨啦，下糖啦'],
      cover: {
        what: touched('icon:dragon', { at: [190, 180], size: 230 }),
        gesture: 'tap',
        times: 3,
        quiet: true,
      },
    },
  },
  front: {
    before_win_3: group({
      knightSk: figure(
        person('boy', {
          mood: 'angry',
          slots: {
            pot: { icon: drawProp('pot', { open: 1 }), at: 'head', size: 170, turn: 180, dy: -100 },
            sword: { icon: 'draw:sword', at: 'handRight', size: 150 },
            cape: { look: 'cape', color: 'red' },
          },
          acts: {
            at_dragon: { motion: 'jump', mood: 'joy' },
            at_win: { motion: 'eat', mood: 'happy' },
            at_win_2: { motion: 'scared', mood: 'shocked' },
          },
        }),
        { at: [-150, -440], scale: 0.62 },
      ),
    }),
    after_win_3: picture(hiding, { at: [-290, 64], size: 150, hidden: true }),
    after_win: group(
      {
        title: words('妈妈要找的', { letters: 28, color: '#d8342a' }, { at: [-106, 334] }),
        row1: words('锅，锅盖，扫把', { letters: 28, color: '#6b4a2b' }, { at: [-106, 288] }),
        row2: words('作业本，和你', { letters: 28, color: '#6b4a2b' }, { at: [-106, 244] }),
        motherSk: picture(standee(person('mother', { mood: 'angry' }), 0.56), { stands: [200, -440] }),
      },
      { hidden: true },
    ),
  },
});
