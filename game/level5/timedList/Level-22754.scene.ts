// A boy minds his grandmother's fruit stall and has written the signs
// himself. One says that whatever isn't sweet is free: the lemons. Five letters on them tell who has
// really written them, and he wants his bananas.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { board, placing } from './placing.scene.ts';

/**
 * Steps between the crates and the height of the top row, with y growing upward: columns lie at
 * -246, 0 and 246, rows at 92, -84 and -260. The boards of the stall are spaced by DOWN as well,
 * so crates and boards move together when it changes. A crate picture hangs 50 below the point
 * where its fruit goes.
 */
const [ACROSS, DOWN, TOP] = [246, 176, 92];
/**
 * Later parts are painted over earlier ones: planks 21 high at a step of 27 let the dark back show
 * through in gaps of 6. The box begins at 0 although the wood starts at 30, so the picture's
 * middle lies higher than the middle of the wood. Of the four finger marks the outer two sit at 93
 * and the inner two at 90.
 */
const crate = drawing(
  () =>
    rect(0, 30, 222, 84, '#8a5a34', 6) +
    repeat(3, i => rect(0, 34 + i * 27, 222, 21, '#c98a52', 4)) +
    rect(0, 30, 12, 84, '#a8683a') +
    rect(210, 30, 12, 84, '#a8683a') +
    // Somebody's fingers were still wet with paint.
    oval(192, 101, 6, 5, '#5f3820') +
    repeat(4, i => dot(184 + i * 5.5, 93 - (i % 3 ? 3 : 0), 2.6, '#5f3820')),
  () => ({ x: 0, y: 0, width: 222, height: 114 }),
);
/** Over a crate where nothing is left. */
const empty = drawing(
  () => rect(0, 0, 222, 16, '#a8683a') + rect(0, 16, 222, 78, '#f3d9ae'),
  () => ({ x: 0, y: 0, width: 222, height: 94 }),
);
/** The stall that the crates stand on. */
const stall = drawing(
  () =>
    rect(6, 0, 738, 430, '#f3d9ae', 10) +
    repeat(3, i => rect(0, 84 + i * DOWN, 750, 16, '#a8683a', 6)) +
    rect(0, 0, 14, 450, '#8a5a34', 5) +
    rect(736, 0, 14, 450, '#8a5a34', 5),
  () => ({ x: 0, y: 0, width: 750, height: 450 }),
);
/** A fruit as it hangs on its tree: the icons show some of them open. */
const whole = (svg: string): Art =>
  drawing(
    () => svg,
    () => ({ x: 0, y: 0, width: 100, height: 100 }),
  );
/**
 * Body, shading, seam, leaf and stem are joined in painting order, so the seam has to follow the
 * two ovals that would cover it. The points keep within the 100 by 100 box that whole gives.
 */
const PEACH = whole(
  shape('50,20 78,12 97,40 86,76 50,97 14,76 3,40 22,12', '#ffb3a0') +
    oval(70, 50, 24, 32, '#f4667c', 'opacity=".75"') +
    oval(28, 40, 10, 15, '#ffd9c9', 'opacity=".8"') +
    line('50,20 42,52 50,90', '#e0566c', 4) +
    shape('50,20 60,2 88,2 74,18', '#5fae46') +
    line('50,22 49,8', '#8a5a34', 5),
);
/**
 * Three fruits overlap from the back right to the front left, each lighter than the one behind it.
 * The stem comes after them because it hides where their tops meet, and the dark tips sit on their
 * lower ends.
 */
const BANANAS = whole(
  shape('40,8,0 52,6,0 62,36 92,66 96,78,0 66,80 38,52', '#f5c52e') +
    shape('36,8,0 48,6,0 46,44 68,80 68,92,0 40,82 24,46', '#ffd945') +
    shape('32,8,0 44,6,0 28,48 36,86 32,96,0 10,76 10,42', '#ffe36b') +
    rect(31, 0, 21, 13, '#8a6a2c', 4) +
    dot(95, 74, 4, '#6b4a24') +
    dot(67, 88, 4, '#6b4a24') +
    dot(33, 92, 4, '#6b4a24'),
);
/**
 * Seven fibres step 12 to the right, and the odd ones are raised by 8 so that they don't form a
 * straight row. They are painted before the three eyes.
 */
const COCONUT = whole(
  dot(50, 52, 46, '#7a4a2a') +
    dot(42, 44, 32, '#8f5b36') +
    repeat(7, i =>
      line(
        [
          [14 + i * 12, 74 - (i % 2) * 8],
          [18 + i * 12, 86 - (i % 2) * 8],
        ],
        '#5f3820',
        3,
      ),
    ) +
    dot(40, 34, 6, '#3f2414') +
    dot(62, 34, 6, '#3f2414') +
    dot(51, 50, 7, '#3f2414'),
);
/** Thirteen of them lie before the stall in two rows, those of a kind apart. */
const heap = (id: number): readonly [number, number, number] => {
  // As 5 and 13 share no factor, ids 1 to 13 get thirteen different places from 0 to 12. Apples 1,
  // 10 and 11 come to 5, 11 and 3, and peaches 5, 12 and 13 to 12, 8 and 0. Another number of
  // cards needs another modulus.
  const place = (id * 5) % 13;
  // Places 0 to 6 make the upper row, from -312 to 312, and 7 to 12 the lower one, shifted by half
  // a step. Id 10 has place 11, so it lies at 156, -595. The third number is -8, 0 or 8.
  return place < 7 ? [-312 + place * 104, -480, (id % 3) * 8 - 8] : [-260 + (place - 7) * 104, -595, (id % 3) * 8 - 8];
};
/**
 * Ids count from 1 and fill rows of three: id 6 is in column 2 and row 1, at 246, -84. It suits
 * ids 1 to 9; a small fruit from 10 on takes its place from the first of its kind, because here it
 * would land below the last row.
 */
const crateAt = (id: number) => [(((id - 1) % 3) - 1) * ACROSS, TOP - Math.floor((id - 1) / 3) * DOWN] as const;
/**
 * Makes the card for one whole crate. The sign goes into both the hint and the tip, so the two
 * can't differ. threeOf copies the result for small fruits and replaces what must not be shared,
 * such as id, place and size.
 */
const fruit = <const Id extends number>(id: Id, name: string, icon: Art | PropName, sign: string, says: string) => {
  const [x, y] = crateAt(id);
  return {
    id,
    name,
    icon,
    at: [x, y] as const,
    size: 104,
    lies: heap(id),
    empty: null,
    hint: sign,
    says: ['boy', says] as const,
    tip: toDrag(name, quoted(sign)),
  };
};

/** Three of a kind in one crate, in any order. */
const threeOf = (kind: string, one: ReturnType<typeof fruit>, next: number) =>
  [one.id, next, next + 1].map((id, i) => ({
    ...one,
    id,
    kind,
    size: 70,
    at: [one.at[0] + (i - 1) * 68, one.at[1] - 17] as const,
    lies: heap(id),
    ...(i !== 1 && { hint: undefined }),
    ...(i > 0 && { says: undefined }),
  }));

/** What else could have hit somebody on the head, and what is red all the time. */
const NEWTON = {
  item3: ['boy', '要是砸这个，就没有物理课了'],
  item8: ['boy', '砸这个，牛顿就光记得疼了'],
} as const;
/**
 * Answers for an apple brought to the peaches. The ids are those that threeOf gives the apples,
 * the first one and two from 10 on, and must change along with them.
 */
const SHY = Object.fromEntries([1, 10, 11].map(id => [`item${id}`, ['boy', '它不碰也红，脸皮厚着呢'] as const]));

/** One letter in each of five signs; it turns red when the fruit is there. */
const CONFESSION = '是猴写的字';
const RED = '#e0322b';
/**
 * Both the size of a sign's letters and the step from one letter to the next. The red letters use
 * it too, or they would miss the white ones beneath.
 */
const LETTERS = 25;
/**
 * These five signs are named because redLetters searches the same text that the cards show. A new
 * wording must keep its letter of CONFESSION: 是, 猴, 写, 的 and 字, in this order.
 */
const [APPLE, BANANA, DURIAN, PINEAPPLE, MELON] = [
  '代表作是砸牛顿',
  '猴子请客',
  '名字难写还熏人',
  '戴皇冠的',
  '识字的先敲门',
];
/**
 * The order of the pairs picks the letter, so the melon, fifth here, gets 字 although its id is 6.
 * Sorting or dropping a pair would shift the letters after it.
 */
const redLetters = Object.fromEntries(
  [
    [1, APPLE],
    [2, BANANA],
    [3, DURIAN],
    [4, PINEAPPLE],
    [6, MELON],
  ].map(([id, sign], i) => {
    const [text, letter] = [sign as string, CONFESSION[i]!];
    const [x, y] = crateAt(id as number);
    // Finds the letter's middle in a centred line. In the melon's sign 字 has index 1 of six
    // letters, so it lies (1 - 2.5) * 25 = -37.5 from the crate's middle, at 208.5, -153.5. Only
    // the first match counts, and a letter that isn't there gives -1, one step left of the sign.
    const at = [x + (text.indexOf(letter) - (text.length - 1) / 2) * LETTERS, y - 69.5] as const;
    const red = words(letter, { letters: LETTERS, color: RED, rim: '#ffffff', rimWidth: 3 }, { at });
    return [`after_${id}`, group({ [`red${id}`]: red }, { hidden: true })];
  }),
);

/**
 * In vain the place comes first, then the item brought to it. The three places of a kind share one
 * set of answers, but the items still have to be listed one by one. The crates must stay nine and
 * in this order, since the level class turns a crate's index into its place. The ending is drawn
 * where crate 9, the lemons, stands: 246, -260. Speakers in bubbles are found by node names such
 * as monkeySk, so both change together.
 */
export default placing({
  id: 22754,
  name: '水果摊老板是我',
  title: '按牌子摆好水果',
  levelType: '动脑',
  TimerNum: 120,
  view: { at: [0, 120], width: 740 },
  bubbles: {
    boy: { at: [-200, 236], who: 'boySk' },
    granny: { at: [128, 236], who: 'grannySk', tail: 'right' },
    monkey: { at: [0, 250], who: 'monkeySk', voice: 'monster' },
  },
  lines: {
    start: ['boy', '牌子我写的，奶奶说写得好'],
    win: ['boy', '奶奶，柠檬一分钟就抢光了'],
    win2: ['granny', '收了多少钱'],
    win3: ['boy', '他们都说不甜'],
    win4: ['monkey', '五个字，一把香蕉，奶奶结账'],
  },
  hints: { letters: LETTERS, color: '#ffffff', rim: '#7a4a24', width: 222 },
  vain: {
    ...Object.fromEntries([1, 10, 11].map(id => [`place${id}`, NEWTON])),
    ...Object.fromEntries([5, 12, 13].map(id => [`place${id}`, SHY])),
    place2: Object.fromEntries([5, 12, 13].map(id => [`item${id}`, ['boy', '桃子是猴子偷的，哪舍得请客']])),
    place3: { item4: ['boy', '它名字也难写，可它不熏人'] },
    place4: { item3: ['boy', '它头上没冠，浑身都是暗器'] },
    place6: { item8: ['boy', '敲它手疼，得敲那个咚咚响的'], item3: ['boy', '谁敲门用这个，手还要不要'] },
    place7: { item2: ['boy', '才三口人，也好意思喊挤'] },
    place8: { item6: ['boy', '它水是多，可得用勺挖'], item9: ['boy', '喝它一口，脸能皱一天'] },
    place9: { item6: ['boy', '这个甜，白送奶奶得揍我'] },
    else: ['boy', '牌子上写着呢，你念给我听听'],
  },
  behind: {
    village: picture(backdrop('village')),
    boySk: figure(person('boy', { mood: 'smug', acts: { at_win3: { motion: 'still', mood: 'shy' } } }), {
      at: [-210, 15],
      scale: 0.57,
    }),
    after_win: group(
      {
        grannySk: figure(
          person('oldWoman', { mood: 'happy', acts: { at_win3: { motion: 'still', mood: 'shocked' } } }),
          {
            at: [128, 25],
            scale: 0.5,
          },
        ),
      },
      { hidden: true },
    ),
    after_win4: group(
      {
        monkeySk: figure(animal('monkey', { mood: 'smug' }), { at: [0, 92], scale: 0.42 }),
        paper: picture(board(560, 130), { at: [0, -535] }),
        confession: words(CONFESSION, { letters: 76, color: RED }, { at: [0, -535] }),
      },
      { hidden: true },
    ),
    stall: picture(stall, { at: [0, -156] }),
    crates: group(
      Object.fromEntries(
        Array.from({ length: 9 }, (_, i) => [
          `crate${i}`,
          picture(crate, { at: [((i % 3) - 1) * ACROSS, TOP - Math.floor(i / 3) * DOWN - 50] }),
        ]),
      ),
    ),
  },
  before: redLetters,
  ending: {
    shelf: picture(empty, { at: [ACROSS, TOP - 2 * DOWN + 22], size: [222, 94] }),
    crate: picture(crate, { at: [ACROSS, TOP - 2 * DOWN - 50] }),
    sold: words('卖光了', { letters: 27, color: '#ffffff', rim: '#7a4a24' }, { at: [ACROSS, TOP - 2 * DOWN - 70] }),
  },
  cards: [
    ...threeOf('apple', fruit(1, '苹果', 'icon:red-apple', APPLE, '一天一个，医生就不来买了'), 10),
    fruit(2, '香蕉', BANANAS, BANANA, '皮别乱扔，我昨天刚滑过'),
    fruit(3, '榴莲', 'durian', DURIAN, '写了三遍，鼻子先不干了'),
    fruit(4, '菠萝', 'icon:pineapple', PINEAPPLE, '全摊就它，天天想当皇上'),
    ...threeOf('peach', fruit(5, '桃子', PEACH, '一碰就脸红', '别看它了，它真会脸红'), 12),
    fruit(6, '西瓜', 'melon', MELON, '这俩字念啥来着，反正先敲'),
    fruit(7, '葡萄', 'icon:grapes', '一屋子亲戚', '三十口人，一间房'),
    fruit(8, '椰子', COCONUT, '自带饮料', '吸管要自己带锤子'),
    fruit(9, '柠檬', 'icon:lemon', '不甜不要钱', '这么黄，肯定甜'),
  ],
});
