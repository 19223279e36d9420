// Dust shows where everything has stood on her dressing table. Her glasses are pushed up into her hair, the lipstick is missing, and
// the dog looks very well today.

import { dot, group as inPlace, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { backdrop, collage, figure, fullLength, group, picture, touched } from '../../../workshop/kit/index.ts';
import { inTurn, toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * The specks look strewn but are computed, so they come out the same at each drawing. The
 * remainders keep them on the inner board: x runs from 40 to at most 699 and y from 30 to at most
 * 349. Speck 5 stands at 40 + 785 % 660 = 165 and 30 + 445 % 320 = 155. The board's colour #e3cdb6
 * is used again for the patches that cover a print further down, so the two must change together.
 */
const top = drawing(
  () =>
    rect(0, 0, 740, 400, '#c98a52', 26) +
    rect(12, 12, 716, 360, '#e3cdb6', 20) +
    repeat(46, i => oval(40 + ((i * 157) % 660), 30 + ((i * 89) % 320), 5 + (i % 3), 3, '#f3e6d8')),
  () => ({ x: 0, y: 0, width: 740, height: 400 }),
);
/**
 * The outer oval has its centre at 170,130 and the same numbers as radii, so it fills the box of
 * 340 by 260 exactly. The glass is 18 and 17 smaller, which leaves the golden frame.
 */
const mirror = drawing(
  () =>
    oval(170, 130, 170, 130, '#f2c14e') +
    oval(170, 130, 152, 113, '#cfeaf5') +
    dot(60, 60, 14, '#ffffff', 'opacity=".6"'),
  () => ({ x: 0, y: 0, width: 340, height: 260 }),
);

/**
 * Gives hand-drawn things one common square of 100, so that they come out at matching scale when a
 * card sets their size. The text is built before the call, not when the picture is drawn, so it
 * can use nothing that is declared further down.
 */
const small = (svg: string) =>
  drawing(
    () => svg,
    () => ({ x: 0, y: 0, width: 100, height: 100 }),
  );
/**
 * The palette takes (i * 3) % 8 from these. As 3 and 8 have no common factor, a row of eight pans
 * shows each colour once, beginning with 0, 3, 6, 1. The next row starts at 24 % 8 = 0 again, so
 * the columns are of one colour. With another number of colours the 8 there has to change as well.
 */
const COLOURS = ['#f4a6b8', '#d96a86', '#b06ad0', '#6f8fe0', '#5fb8a0', '#e8c35a', '#d98a4a', '#8a5a44'];
/** Six rows of eight. */
const PALETTE = small(
  rect(0, 10, 100, 80, '#4a3b52', 10) +
    repeat(48, i => rect(7 + (i % 8) * 11, 18 + Math.floor(i / 8) * 11, 8.5, 8.5, COLOURS[(i * 3) % 8]!, 2)),
);
/** A thin pen with a brush for a tip. */
const EYELINER = small(
  rect(42, 0, 16, 58, '#2d2738', 6) +
    rect(42, 52, 16, 8, '#f2c14e') +
    shape('45,60,0 55,60,0 52,80 50,98,0 48,80', '#1c1824'),
);
/** A thick red stick, with its cap beside it. */
const LIP_LINER = small(
  rect(22, 34, 24, 64, '#c2334f', 5) +
    shape('24,34,0 44,34,0 38,8 30,8', '#f0647c') +
    rect(56, 58, 26, 40, '#f2c14e', 8),
);
/** Stuffed until its zip bends. */
const BULGING = small(
  shape('10,40 30,16 50,10 72,16 92,40 98,70 84,94 50,98 16,94 2,70', '#f48fb0') +
    line('10,40 50,26 92,40', '#f2c14e', 6) +
    dot(92, 42, 7, '#d99a2b') +
    shape('26,54 50,46 74,54 78,74 50,84 22,74', '#f8b4ca'),
);
/** Once it has been held. */
const EMPTY_BAG = small(
  shape('6,66 28,58 50,60 72,58 94,66 96,84 80,94 50,96 20,94 4,84', '#f48fb0') +
    line('8,66 50,62 92,66', '#f2c14e', 6) +
    dot(92, 68, 7, '#d99a2b'),
);
/** Somebody has licked out one of its pans. */
const LICKED = drawing(
  () => drawProp('makeup').svg() + rect(-27, -36, 24, 26, '#8f1f33', 6) + dot(-9, -16, 3, '#c86bd6'),
  () => drawProp('makeup').box(),
);
/** Somebody has looked into it from very near. */
const SMUDGED = drawing(
  () =>
    drawProp('compact').svg() +
    oval(2, -80, 17, 13, '#8a6a78', 'opacity=".75"') +
    dot(-5, -82, 4, '#4a3540') +
    dot(9, -82, 4, '#4a3540'),
  () => drawProp('compact').box(),
);
/**
 * Of the red no more than 7 units in 100 look out above the golden collar. It is shown after the
 * win on the lipstick's own print, over a patch in the colour of the table that hides the whole
 * lipstick.
 */
const WORN_LIPSTICK = small(
  rect(32, 54, 36, 44, '#3b3145', 6) + rect(37, 38, 26, 18, '#f2c14e') + rect(40, 32, 20, 7, '#e8324f', 3),
);

/** Her things. The last five are in the bag, and the dog lies on the lipstick. */
const THINGS: readonly (readonly [name: string, icon: PropName | typeof PALETTE, says?: string])[] = [
  ['香水', 'perfume', '昨天还满的，谁喷了半瓶'],
  ['粉饼', SMUDGED, '镜子上，咋有个鼻子印'],
  ['面霜', 'creamJar', '省着用，就剩一勺了'],
  ['眉笔', 'browPencil', '左眉右眉，从来不熟'],
  ['遮瑕膏', 'tube'],
  ['腮红', LICKED, '少了一块，像是舔的'],
  ['耳环', 'earrings', '两只都在，不敢相信'],
  ['发夹', 'hairClip', '买一百个，只剩这一个'],
  ['乳液', 'icon:lotion-bottle'],
  ['指甲油', 'icon:nail-polish', '干要十分钟，蹭掉要一秒'],
  ['蝴蝶结', 'icon:ribbon'],
  ['戒指', 'icon:ring', '自己买的，自己送的'],
  ['手镜', 'icon:mirror', '照一下，还是我'],
  ['墨镜', 'icon:sunglasses', '没化妆的日子，全靠它'],
  ['眼镜', 'icon:glasses', '我找它，它在上头看着我找'],
  ['香皂', 'icon:soap'],
  ['海绵', 'icon:sponge'],
  ['剃刀', 'icon:razor'],
  ['刷子', 'icon:paintbrush'],
  ['眼影盘', PALETTE, '四十八色，用过两色'],
  ['梳子', 'comb'],
  ['钱包', 'icon:purse', '钱都在桌上了'],
  ['帽子', 'icon:womans-hat'],
  ['手套', 'icon:gloves'],
  ['剪刀', 'icon:scissors'],
  ['别针', 'icon:safety-pin'],
  ['宝石', 'icon:gem-stone', '塑料的，戴出了真的气势'],
  ['手表', 'icon:watch', '停了两年，一天准两回'],
  ['牙刷', 'icon:toothbrush'],
  ['扇子', 'icon:folding-hand-fan'],
  ['口红', 'lipstick', '我的口红，咋一股狗味'],
  ['化妆包', BULGING, '鼓鼓的，按住捏捏看'],
  ['眼线笔', EYELINER],
  ['唇线笔', LIP_LINER],
  ['手链', 'icon:prayer-beads', '解它花的时间，够我再睡一觉'],
  ['棉线', 'icon:thread'],
  ['小熊', 'icon:teddy-bear', '你也化妆呀'],
];
/** Where the dust has been wiped off she has drawn what the thing is for. */
const DRAWN: { readonly [name: string]: readonly [what: PropName, called: string] } = {
  耳环: ['icon:ear', '耳朵'],
  口红: ['icon:dog-face', '狗头'],
  墨镜: ['icon:sun', '太阳'],
  香皂: ['icon:bubbles', '泡泡'],
  钱包: ['icon:coin', '硬币'],
  手套: ['icon:snowflake', '雪花'],
  剪刀: ['icon:scroll', '纸'],
  牙刷: ['icon:tooth', '牙齿'],
  扇子: ['icon:wind-face', '吹风的脸'],
  棉线: ['icon:sewing-needle', '针'],
  小熊: ['icon:honey-pot', '蜂蜜'],
};
/**
 * PAPER is declared below, which works because this is first called when the cards are made, after
 * PAPER has its value. The paper goes in first, so that the picture, at 66 of its 100, lies on it
 * with a margin of 17 all round.
 */
const sticker = (what: PropName) => collage([PAPER, 0, 0, 100], [what, 0, 0, 66]);
const PAPER = drawing(
  () => rect(0, 0, 100, 100, '#fffaf0', 16),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
/**
 * Numbers of cards, counted from 1 as in item31 and place31, while the functions below take an
 * index from 0. So the lipstick is at index LIPSTICK - 1 = 30, and i >= BAG means the cards after
 * the bag, 33 to 37. If THINGS is reordered, these must follow, and so must the numbers in vain,
 * in the play and in the class.
 */
const [GLASSES, LIPSTICK, BAG] = [15, 31, 32] as const;
/**
 * Steps from print to print, and the size of a thing. At 66 there are 24 units free between
 * neighbours and 6 between rows, so a larger SIZE soon makes the rows overlap.
 */
const [ACROSS, DOWN, SIZE] = [90, 72, 66] as const;
/**
 * Eight prints to a row, centred on x 0 by the 3.5, and y falls from row to row. Index 0 is at
 * -315, 2. The lipstick, index 30, is in column 6 of row 3, at 225, -214. The fifth row holds the
 * last five.
 */
const printOf = (i: number) => [((i % 8) - 3.5) * ACROSS, 2 - Math.floor(i / 8) * DOWN] as const;
/**
 * Gives x, y and angle of a thing before it is put away. The special cases must be asked first,
 * since the plain rows at the end would give the glasses a seat as well.
 */
const liesAt = (i: number): readonly [number, number, number] => {
  // Runs from -40 to 39 and looks random, yet is the same each time: index 2 gets 94 % 80 - 40 =
  // -26.
  const angle = ((i * 47) % 80) - 40;
  // Lies straight, because the sleeping dog covers it and his pictures are set out from this spot.
  if (i === LIPSTICK - 1) return [205, -590, 0];
  // Up in her hair, far from the heap below the table.
  if (i === GLASSES - 1) return [0, 214, 0];
  // What comes out of the bag lies in one row, from -330 for card 33 to -2 for card 37.
  if (i >= BAG) return [-330 + (i - BAG) * 82, -618, angle];
  // The bag takes the seat that the lipstick would have had, as that one lies elsewhere. So the
  // rows below are filled up to place 30, and no row is begun for the bag alone.
  const place = i === BAG - 1 ? LIPSTICK - 1 : i;
  // Ten seats in the top row. Steps of 7 around 10 use each seat once, so that the things don't
  // lie in the order of their prints: places 0, 1 and 2 get seats 0, 7 and 4.
  if (place < 10) return [-334 + ((place * 7) % 10) * 73, -392, angle];
  const row = Math.floor((place - 10) / 7); // the others leave the dog his place
  // Three rows of seven, for places 10 to 30, with steps of 5 around 7 to mix them. The last seat
  // is at -334 + 6 * 73 = 104, which ends left of the dog at 205. The bag, place 30, gets seat 3
  // of row 2 and lies at -115, -576.
  return [-334 + ((place * 5) % 7) * 73, -452 - row * 62, angle];
};

/** Curled up, with his head on his paws. */
const curled = drawing(
  () => {
    const dog = fullLength(animal('dog', { mood: 'asleep' }));
    const { x, y, width, height } = dog.box();
    // Makes the dog 118 wide whatever the size of his own box, so that his head suits the body of
    // 222 drawn here by hand.
    const scale = 118 / width;
    // Keeps the upper 53 of 100 parts of the standing dog, which is his head. The cut is measured
    // in the dog's own units, so it has to stand inside the scaled group.
    const head = `<clipPath id="sleepingHead"><rect x="${x}" y="${y}" width="${width}" height="${height * 0.53}"/></clipPath>`;
    // Painted from back to front: body, tail and hind paw, then the head, then the two front paws,
    // which hide the edge where the head was cut. The shift takes the corner of the dog's box to
    // 2,4: with x at -118 and a width of 236, the scale is 0.5 and the shift 2 + 59 = 61.
    return (
      oval(112, 96, 88, 40, '#dfa055') +
      shape('186,92 212,66 206,50 222,62 216,92 190,112', '#c98a45') +
      oval(150, 126, 26, 11, '#c98a45') +
      inPlace(
        `translate(${2 - x * scale} ${4 - y * scale}) scale(${scale})`,
        `${head}<g clip-path="url(#sleepingHead)">${dog.svg()}</g>`,
      ) +
      oval(36, 128, 22, 11, '#e8b06a') +
      oval(84, 130, 22, 11, '#e8b06a')
    );
  },
  () => ({ x: 0, y: 0, width: 222, height: 142 }),
);
/** He may be carried about, and doesn't mind. Only its tip looks out from under him. */
const sleeper = {
  peeps: picture('lipstick', { at: [22, -46], angle: 100, size: [18, 44] }),
  asleep: picture(curled, { at: [0, -10], size: [150, 96] }),
};

/**
 * The cards come from THINGS by index, and the pictures around them use the same printOf, so
 * whatever is shown later lies exactly on its print. In before, each patch must stand ahead of the
 * new picture: it blots out the full bag or the long lipstick, and then the empty or worn one goes
 * on top. after_32 covers the bag's print with the area that is held to open it. Things in DRAWN
 * show a sticker in their place instead of their own shape, and their tip names what is drawn: 扇子
 * asks for 吹风的脸, while 香水 asks for its print.
 */
export default placing({
  id: 26319,
  name: '口红滚哪去了',
  title: '把化妆品放回印子上',
  levelType: '搞笑',
  TimerNum: 240,
  view: { at: [0, 110], width: 740 },
  bubbles: {
    she: { at: [10, 246], who: 'girl', tail: 'right' },
    dog: { who: 'after_win2', at: [40, -400], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['she', '幸好我懒得擦灰，印子都在'],
    start2: ['she', '擦过的地方，画了它干啥用'],
    open_31: ['she', '口红在你肚皮底下，还装睡'],
    spilled: ['she', '我说包咋这么沉'],
    win: ['she', '这口红咋短了一截'],
    win2: ['dog', '约会带上我吧，我都化好了'],
  },
  vain: {
    item31: ['she', '它装睡呢，多摸它一会儿'],
    after_32: ['she', '扣子紧，得按住不放'],
    place15: { item14: ['she', '不是这副，我那副刚还戴着'] },
    place36: { item25: ['she', '针配线，剪刀剪的是纸'] },
    brought: ['she', '对不上，看印子，也看画'],
  },
  behind: {
    bedroom: picture(backdrop('room', 'evening')),
    glass: picture(mirror, { at: [0, 136] }),
    girl: figure(
      person('woman', {
        mood: 'worried',
        acts: { at_win: { motion: 'think', mood: 'worried' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      {
        at: [0, -66],
        scale: 0.58,
      },
    ),
    table: picture(top, { at: [0, -150] }),
    after_open_31: group(
      {
        before_win2: figure(animal('dog', { mood: 'smug', slots: { lips: { look: 'lipstick' } } }), {
          at: [312, -655],
          scale: 0.5,
        }),
        after_win2: figure(
          animal('dog', {
            slots: { lips: { look: 'lipstick' } },
            acts: { animation: { motion: 'happy', mood: 'smug' } },
          }),
          { at: [0, -640], scale: 0.8, hidden: true },
        ),
      },
      { hidden: true },
    ),
  },
  before: {
    after_spilled: group(
      {
        flattened: picture(
          drawing(() => rect(0, 0, 70, 70, '#e3cdb6', 8)),
          { at: printOf(BAG - 1) },
        ),
        emptied: picture(EMPTY_BAG, { at: printOf(BAG - 1), size: SIZE }),
      },
      { hidden: true },
    ),
    after_win: group(
      {
        wiped: picture(
          drawing(() => rect(0, 0, 70, 70, '#e3cdb6', 8)),
          { at: printOf(LIPSTICK - 1) },
        ),
        worn: picture(WORN_LIPSTICK, { at: printOf(LIPSTICK - 1), size: SIZE }),
      },
      { hidden: true },
    ),
    after_32: touched([SIZE, SIZE], { at: printOf(BAG - 1), hidden: true }),
  },
  cards: THINGS.map(([name, icon, says], i) => ({
    id: i + 1,
    name,
    icon,
    size: SIZE,
    at: printOf(i),
    lies: liesAt(i),
    ...(DRAWN[name] ? { empty: sticker(DRAWN[name][0]) } : { shape: true as const }),
    hidden: i >= BAG,
    ...(i === LIPSTICK - 1 && { cover: sleeper }),
    tip: inTurn(
      i >= BAG ? '长按化妆包' : i === LIPSTICK - 1 ? '长按小狗' : '',
      toDrag(name, DRAWN[name]?.[1] ?? '它的印子'),
    ),
    ...(says && { says: ['she', says] as const }),
  })),
});
