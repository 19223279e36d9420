// A husband with a fever, and a self-service pharmacy. Three prescriptions hang there. His thermometer stands in his tea, so he
// needs the one for people without a fever. What he has torn off it lies on his pillow; the scrap below it is from another one. On the wall it is Sunday all the time.

import { dot, group as inPlace, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { type Art, backdrop, button, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * Lets the options below say hidden in shorthand.
 */
const hidden = true;

/** The herb in a drawer: nobody has written names on them, but each has a colour of its own. */
const dish = (what: string): Art =>
  drawing(
    () => oval(0, 8, 58, 46, '#b98a5a') + oval(0, 2, 54, 42, '#fffaf0') + what,
    () => ({ x: -58, y: -54, width: 116, height: 108 }),
  );
/**
 * Offsets from the middle of the dish, so that the heap stays inside the pale oval. The later ones
 * are drawn over the earlier.
 */
const HEAP = [
  [-24, -8],
  [2, -20],
  [26, -6],
  [-10, 10],
  [14, 14],
] as const;
/**
 * Calls one for each of the five offsets and lays the pieces on a dish. The index is passed too,
 * so that a herb can turn every other piece.
 */
const heap = (one: (x: number, y: number, i: number) => string) => dish(HEAP.map(([x, y], i) => one(x, y, i)).join(''));
/**
 * The small white dot up and to the left is the shine; in a drawing y grows downwards, so y - 5 is
 * higher.
 */
const berries = (colour: string) =>
  heap((x, y) => dot(x, y, 14, colour) + dot(x - 4, y - 5, 4, '#ffffff', 'opacity=".6"'));
/**
 * The rim is a larger oval drawn first, and the slice covers all but its edge.
 */
const slices = (colour: string, rim: string) => heap((x, y) => oval(x, y, 19, 13, rim) + oval(x, y, 14, 9, colour));
/**
 * Each root is a line through three points that bends in the middle. Even ones start 7 above it
 * and end 9 below, odd ones the other way round, so the heap looks tangled.
 */
const roots = (colour: string) =>
  heap((x, y, i) => line(`${x - 18},${y + (i % 2 ? 9 : -7)} ${x},${y} ${x + 18},${y - (i % 2 ? 7 : -9)}`, colour, 10));
/**
 * Five petals, 72 degrees apart and 9 from the middle. Sine for x and minus cosine for y make the
 * first one point straight up. The yellow centre comes last, or the petals would cover it.
 */
const flowers = (colour: string) =>
  heap(
    (x, y) =>
      [0, 72, 144, 216, 288]
        .map(turn => (turn * Math.PI) / 180)
        .map(turn => dot(x + 9 * Math.sin(turn), y - 9 * Math.cos(turn), 7, colour))
        .join('') + dot(x, y, 5, '#fff2b0'),
  );
/**
 * Even leaves stand upright, 9 by 18, and odd ones lie flat, 20 by 9. The pale dot marks the
 * middle of both.
 */
const leaves = (colour: string) =>
  heap((x, y, i) => oval(x, y, i % 2 ? 20 : 9, i % 2 ? 9 : 18, colour) + dot(x, y, 3, '#d8f3c8'));

/** As they lie in the drawer. The first six are wanted in the places A to F. */
const HERBS = [
  [7, '蓝果子', berries('#4a8fe0')],
  [3, '橙片', slices('#ffb14a', '#d97a1f')],
  [1, '黑根', roots('#4a3a3a')],
  [8, '白片', slices('#ffffff', '#c9bfae')],
  [5, '红果子', berries('#e8304f')],
  [2, '黄花', flowers('#ffc21f')],
  [9, '紫花', flowers('#9a6ad8')],
  [6, '绿叶', leaves('#3c9a55')],
  [4, '褐根', roots('#b9713e')],
] as const;
/**
 * Finds a herb by its id, not by its place in the drawer: id 7 lies first and id 1 third. An id
 * outside 1 to 9 would throw here, as the result isn't checked.
 */
const lookOf = (id: number) => HERBS.find(([one]) => one === id)![2];

/**
 * Used in two ways: by position on a prescription, and by id - 1 for the trays. Herbs 1 to 6
 * therefore belong to A to F, and 7 to 9 find no letter.
 */
const LETTERS = ['A', 'B', 'C', 'D', 'E', 'F'] as const;
/**
 * The heights of the wall sheets, the trays, the shop floor and the floor at home. They follow the
 * bands painted in house: its middle is at 550, so the counter height 84 is 466 in the drawing,
 * between 384 and 554. Move a band and its height here together.
 */
const [SHEET_Y, COUNTER_Y, FLOOR_Y, HOME_Y] = [296, 84, -206, -520] as const;

/** A prescription on the wall, with the herbs for A to F. */
const paper = drawing(
  () => rect(0, 0, 300, 240, '#c0392b', 10) + rect(6, 6, 288, 228, '#fffaf0', 8) + rect(20, 58, 260, 4, '#c0392b'),
  () => ({ x: 0, y: 0, width: 300, height: 240 }),
);
/** Somebody has torn the last herb off. */
const torn = drawing(
  () => shape('0,100,0 18,78,0 12,60,0 32,48,0 28,26,0 52,20,0 60,0,0 122,0,0 122,100,0', '#f0dcc0'),
  () => ({ x: 0, y: 0, width: 122, height: 100 }),
);
/**
 * The piece that was torn off, in the same outline and box as torn. A red shape with a smaller
 * pale one on it leaves the red rim of the sheet. The herb is its own drawing from the drawer at
 * .62, so scrap and tray can't show different things.
 */
const scrapWith = (herb: number) =>
  drawing(
    () =>
      shape('0,100,0 18,78,0 12,60,0 32,48,0 28,26,0 52,20,0 60,0,0 122,0,0 122,100,0', '#c0392b') +
      shape('4,92,0 22,78,0 17,62,0 37,50,0 33,30,0 56,24,0 64,5,0 114,0,0 114,92,0', '#fffaf0') +
      inPlace('translate(74 56) scale(.62)', lookOf(herb).svg()),
    () => ({ x: 0, y: 0, width: 122, height: 100 }),
  );
/**
 * Hangs one sheet at the given x, with its herbs lettered in the order of the list. The x is also
 * part of the item names, so two sheets must not share it. The list may have six herbs at most, as
 * there are six letters. The sheet for 36.5 degrees names five, and the piece torn away lies where
 * F would be.
 */
const prescription = (x: number, against: string, herbs: readonly number[]) =>
  picture(
    paper,
    { at: [x, SHEET_Y] },
    {
      [`against${x}`]: words(against, { letters: 36, color: '#8a2f2a' }, { at: [0, 88], size: [270, 44] }),
      ...(Object.fromEntries(
        herbs.flatMap((id, i) => {
          // Three to a row, 90 apart, the second row 84 lower. The fifth herb, i = 4, gets left 0
          // and up 24 - 84 = -60.
          const [left, up] = [((i % 3) - 1) * 90, 24 - Math.floor(i / 3) * 84];
          // The herb moves 8 to the right and its letter 34 to the left and 22 up, so the letter
          // sits at the corner and doesn't hide the colour.
          return [
            [`herb${x}_${i}`, picture(lookOf(id), { at: [left + 8, up], size: [70, 65] })],
            [`letter${x}_${i}`, words(LETTERS[i]!, { letters: 32 }, { at: [left - 34, up + 22] })],
          ];
        }),
      ) as Items),
    },
  );

/**
 * Shown in a place as long as no herb is in it. At size 112 and a distance of 122 there are 10
 * between neighbours.
 */
const tray = drawing(
  () => rect(0, 0, 116, 116, '#8a5a34', 16) + rect(6, 6, 104, 104, '#e9cfa6', 12),
  () => ({ x: 0, y: 0, width: 116, height: 116 }),
);
/**
 * Shop and home in one tall picture. The first rectangle runs down to 740, and the counter, the
 * floor and the home wall are painted over it. Its wall colour is also the colour of torn, which
 * is why that patch looks like a hole in the sheet; change both together.
 */
const house = drawing(
  () =>
    rect(0, 0, 1100, 740, '#f0dcc0') +
    repeat(11, i => rect(i * 100 + 4, 0, 92, 20, i % 2 ? '#3c9a55' : '#ffffff', 6)) +
    rect(0, 384, 1100, 170, '#a8703f') +
    repeat(11, i => rect(i * 100 + 6, 492, 88, 52, '#8a5a34', 8) + rect(i * 100 + 34, 510, 32, 10, '#e2b84a', 5)) +
    rect(0, 554, 1100, 186, '#d9c3a0') +
    rect(0, 736, 1100, 24, '#7a4a38') +
    rect(0, 760, 1100, 340, '#cfe0ee') +
    rect(0, 1040, 1100, 60, '#b98a5a'),
  () => ({ x: 0, y: 0, width: 1100, height: 1100 }),
);
/** Its head end with the pillow, and the foot end, which stands before whoever sits in it. */
const bedHead = drawing(
  () => rect(0, 0, 174, 236, '#a8703f', 18) + rect(14, 40, 146, 110, '#ffffff', 26),
  () => ({ x: 0, y: 0, width: 174, height: 236 }),
);
/**
 * As wide as the head end. In the scene it is listed after both figures of the husband, so it
 * covers their legs and he seems to sit in the bed.
 */
const bedFoot = drawing(
  () => rect(4, 0, 166, 76, '#7fb5e6', 18) + rect(4, 18, 166, 8, '#a9d0f2') + rect(0, 62, 174, 66, '#a8703f', 10),
  () => ({ x: 0, y: 0, width: 174, height: 128 }),
);
/**
 * The outline is 4 wide and half of it lies outside the sheet, so the box starts at -2 and is 4
 * larger each way. The day is put on as text, 16 below the middle to keep clear of the red strip.
 */
const calendar = drawing(
  () => rect(0, 0, 150, 130, '#ffffff', 10, 'stroke="#b8c4d2" stroke-width="4"') + rect(0, 0, 150, 34, '#e0453a', 10),
  () => ({ x: -2, y: -2, width: 154, height: 134 }),
);
/**
 * A small table, a cup with its handle, the thermometer and two wisps of steam. The thermometer
 * ends at -6, below the cup's rim at -14, so it seems to stand in the tea.
 */
const tea = drawing(
  () =>
    rect(-60, 40, 120, 130, '#8a5a34', 8) +
    rect(-34, -14, 62, 54, '#ffffff', 12) +
    line('28,0 44,6 28,22', '#ffffff', 8) +
    rect(-8, -72, 12, 66, '#dfeaf7', 6) +
    rect(-5, -60, 6, 52, '#e8304f', 3) +
    line('-24,-30 -30,-46 -22,-60', '#ffffff', 5) +
    line('18,-30 24,-46 16,-60', '#ffffff', 5),
  () => ({ x: -60, y: -76, width: 120, height: 246 }),
);

/**
 * The clues are spread over both floors. The scrap on the pillow shows herb 6, which completes the
 * sheet with 1 to 5; the scrap on the shop floor shows 7, the fourth herb of the sheet at the
 * left, whose tear lies at that very spot. The wife is drawn twice, at home before the start and
 * in the shop after it. The green husband waits hidden in the same bed as the one in before_lose,
 * to take his place when the level is lost.
 */
export default placing({
  id: 27580,
  name: '这方子抓对了吗',
  title: '给老公抓六味药',
  levelType: '动脑',
  loses: { at: 'end' },
  unsolved: true,
  view: { at: [-40, -276], width: 500 },
  bubbles: {
    husband: { at: [10, -186], who: 'before_lose' },
    wife: { at: [-180, -196], who: 'before_start' },
    shopper: { at: [-240, -176], who: 'after_start' },
  },
  lines: {
    whole: ['husband', '老婆，我四十二度，上不了班'],
    whole2: ['wife', '比茶还烫，我去抓药'],
    start: ['shopper', '三张方子，抓哪张呢'],
    herb1: ['shopper', '黑根，苦得人当场说实话'],
    herb2: ['shopper', '黄花，闻一闻就想拖地'],
    herb3: ['shopper', '橙片，赖床的一吃就蹦起来'],
    herb4: ['shopper', '褐根，壮胆，敢接老板电话'],
    herb5: ['shopper', '红果子，辣得能跑三站地'],
    herb6: ['shopper', '绿叶，专治躺着不动'],
    herb7: ['shopper', '蓝果子退烧，真烧才用得上'],
    herb8: ['shopper', '白片泡脚的，可别泡茶'],
    herb9: ['shopper', '紫花助眠，他还没睡够吗'],
    full: ['shopper', '六味齐了，这就煎上'],
    lose: ['wife', '老公，你脸咋绿了'],
    win: ['husband', '好了好了，我这就去上班'],
    win2: ['wife', '今天星期天'],
    win3: ['husband', '那我白装了'],
  },
  vain: { before_lose: ['husband', '药煎好了再叫我'] },
  map: { size: [1100, 1100], around: { street: picture(backdrop('street')) } },
  behind: {
    house: picture(house),
    sheets: group({
      fever: prescription(0, '治42度', [5, 7, 8, 3, 1, 9]),
      sham: prescription(316, '治36.5度', [1, 2, 3, 4, 5]),
      torn: picture(torn, { at: [316 + 94, SHEET_Y - 74] }),
      feet: prescription(-316, '治脚气', [8, 4, 9, 7, 2, 5]),
      tornLeft: picture(torn, { at: [-316 - 94, SHEET_Y - 74], scale: [-1, 1] }),
    }),
    bedHead: picture(bedHead, { at: [0, HOME_Y + 118] }),
    otherScrap: picture(scrapWith(7), { at: [330, -112], size: 96, scale: [-1, 1] }),
    scrap: picture(scrapWith(6), { at: [-64, HOME_Y + 178], size: 62, angle: 14 }),
    calendar: picture(
      calendar,
      { at: [322, HOME_Y + 190] },
      { day: words('星期天', { letters: 42, color: '#c0392b' }, { at: [0, -16], size: [138, 60] }) },
    ),
    tea: picture(tea, { at: [150, HOME_Y + 110] }),
    before_start: figure(person('mother', { mood: 'worried', acts: { at_win2: { motion: 'idle', mood: 'smug' } } }), {
      at: [-240, HOME_Y],
      scale: 0.52,
    }),
    after_start: figure(person('mother', { mood: 'worried', acts: { at_full: { motion: 'idle', mood: 'happy' } } }), {
      at: [-250, FLOOR_Y],
      scale: 0.42,
      hidden,
    }),
    before_lose: figure(
      person('father', {
        wears: 'pyjamas',
        acts: {
          animation: { motion: 'still', mood: 'sad' },
          at_win: { motion: 'wave', mood: 'joy' },
          at_win3: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [0, HOME_Y], scale: 0.48 },
    ),
    after_lose: figure(
      person('father', {
        wears: 'pyjamas',
        skin: 'green',
        acts: { animation: { motion: 'still', mood: 'dizzy' } },
      }),
      { at: [0, HOME_Y], scale: 0.48, hidden },
    ),
    bedFoot: picture(bedFoot, { at: [0, HOME_Y + 62] }),
  },
  before: { send: button('煎药', [230, 84], { at: [235, -418], hidden }) },
  hints: { letters: 34 },
  cards: HERBS.map(([id, name, icon], i) => {
    // Undefined for the herbs 7 to 9, and place then is undefined as well.
    const letter = LETTERS[id - 1];
    // The trays are centred on x 0: A at -2.5 * 122 = -305, F at 305. The tip counts the drawer
    // from the left by i, not by id, so the black root, which is herb 1, is looked for in the
    // third box and goes to A.
    const place = letter && {
      at: [(id - 3.5) * 122, COUNTER_Y] as const,
      size: 112,
      empty: tray,
      hint: letter,
      tip: toDrag(`左起第${i + 1}格的${name}`, letter),
    };
    // A herb without a tray still gets its card, with an empty tip, so it can tempt the player but
    // no hint leads to it.
    return { id, name: '', icon, ...(place ?? { tip: '' }) };
  }),
});
