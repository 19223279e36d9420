// Grandmother's sweet dumplings, from the paddy and the pigsty to the bowl: everything that goes into them, and what comes of it.
// Each box has only grandmother's word for what belongs there. It takes three days, and three seconds to eat them. Then she opens the freezer.

import { dot, group as inPlace, line, oval, rect, repeat, scatter, shape } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture, touched, words } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { arrow, placing, wordCard } from './placing.scene.ts';

// ---- things ---------------------------------------------------------------------------------------

const BOX = () => ({ x: 0, y: 0, width: 100, height: 80 });
/**
 * Seven of the things are this one heap, told apart by two colours. Where both are the same the
 * grains vanish, and 芝麻粉 looks ground to powder.
 */
const heap = (colour: string, grain: string) =>
  drawing(
    () =>
      shape('0,76,0 10,54 34,24 50,14 66,24 90,54 100,76,0', colour) +
      scatter('30,54 46,34 54,58 68,46 40,68 74,66 20,68 58,26 86,70', ([x, y]) => oval(x!, y!, 4, 2.6, grain)),
    BOX,
  );
/**
 * What comes as more is painted last, or the filling would cover it.
 */
const bowl = (filling: string, more = '') =>
  drawing(
    () =>
      shape('4,30,0 96,30,0 82,66 66,78,0 34,78,0 18,66', '#5f9fd4') +
      oval(50, 30, 46, 13, '#3f7fb8') +
      oval(50, 30, 40, 9, filling) +
      more,
    BOX,
  );
const lump = (colour: string, shade: string) =>
  drawing(() => oval(50, 46, 40, 32, colour) + line('30,40 42,50 58,48 70,36', shade, 4), BOX);
/**
 * Painted from the bottom up: the upper stone hides the back of the lower one's top and leaves its
 * front rim to be seen.
 */
const mill = drawing(
  () =>
    rect(8, 46, 84, 30, '#8e96a3', 8) +
    oval(50, 46, 42, 12, '#aeb6c2') +
    rect(18, 22, 64, 24, '#9aa2ae', 6) +
    oval(50, 22, 32, 9, '#c3cad4') +
    dot(50, 21, 6, '#57508a') +
    line('80,30,0 98,12,0', '#a8683a', 8),
  BOX,
);
/**
 * The pestle comes first, so that its lower end at 48, 40 disappears under the stone and its dark
 * opening.
 */
const mortar = drawing(
  () =>
    line('48,40,0 82,2,0', '#a8683a', 12) +
    shape('12,32,0 88,32,0 78,62 66,78,0 34,78,0 22,62', '#8e96a3') +
    oval(50, 32, 38, 9, '#6d7480'),
  BOX,
);
/**
 * The fat is painted last and a little narrower than the rim, 26 to 30, so the edge of the jar
 * stays visible round it.
 */
const lard = drawing(
  () =>
    rect(22, 22, 56, 54, '#a8703f', 14) +
    rect(22, 40, 56, 8, '#8a5530') +
    oval(50, 23, 30, 10, '#8a5530') +
    oval(50, 20, 26, 9, '#fffdf4'),
  BOX,
);
/**
 * The front dumpling overlaps both others, its middle being about 24 from theirs with a radius of
 * 19 each. The outline keeps white from running into white.
 */
const balls = drawing(
  () =>
    oval(50, 64, 48, 12, '#e0b878') +
    scatter('26,52 74,52 50,48', ([x, y]) => dot(x!, y!, 19, '#ffffff', 'stroke="#d8cfe0" stroke-width="3"')),
  BOX,
);
/**
 * Each ball gets its light spot before the next ball is drawn, so the one in front can cover the
 * spots of those behind.
 */
const filling = drawing(
  () => scatter('30,52 70,52 50,30', ([x, y]) => dot(x!, y!, 20, '#4b4048') + dot(x! - 6, y! - 7, 5, '#8d7a88')),
  BOX,
);

// ---- the chart ------------------------------------------------------------------------------------

const [ACROSS, DOWN, TOP] = [146, 118, 302] as const;
/**
 * This is 24 narrower than ACROSS and 20 lower than DOWN, and that difference is all the room an
 * arrow has.
 */
const FRAME = [122, 98] as const;
/**
 * Columns count from 1 to 5 with the third in the middle, rows from 1 at the top. As y grows
 * upwards, each further row takes DOWN off: cell(2, 4) is -146, -52.
 */
const cell = (column: number, row: number) => [(column - 3) * ACROSS, TOP - (row - 1) * DOWN] as const;
/** From the middle of a frame to that of the thing in it, which has its name below. */
const RAISED = 13;
/** The colours of things that grow, of tools, and of what comes of them. */
const RIMS = { thing: '#7fbf5f', tool: '#6aa5d8', product: '#e2850f' } as const;
/**
 * The inner sheet is 5 smaller all round, which leaves the rim. Each box gets two of these: a pale
 * one, and a bright one that is hidden at first unless the box is given.
 */
const frame = (rim: string, ground: string) =>
  drawing(
    () => rect(0, 0, ...FRAME, rim, 18) + rect(5, 5, FRAME[0] - 10, FRAME[1] - 10, ground, 14),
    () => ({ x: 0, y: 0, width: FRAME[0], height: FRAME[1] }),
  );

/** Grandmother's words for what belongs into the boxes, by their numbers. Some speak of the box beside them or above. */
const RIDDLES: Readonly<Record<number, string>> = {
  3: '躺水里\n睡一夜',
  4: '转圈的\n不头晕',
  5: '头晕的\n是它',
  6: '只让水\n溜出去',
  7: '沉得\n住气',
  8: '被坐了\n一整天',
  9: '奶奶走哪\n带到哪',
  10: '越挨揍\n越听话',
  13: '热得\n乱蹦',
  14: '咚咚咚\n邻居来',
  15: '上面的\n挨了揍',
  16: '奶奶\n爱手抖',
  17: '又黑\n又甜',
  18: '白胖子\n会化',
  19: '等着\n穿衣服',
  20: '穿好了\n没洗澡',
  21: '沉不\n住气',
  22: '洗完澡\n浮起来',
};
/**
 * Under own it keeps what the chart needs, the rim and the true middle of the frame, while the
 * card itself sits RAISED higher: 泡米 in column 2, row 2 has its middle at -146, 184 and its thing
 * at -146, 197. The const type parameter keeps the number exact, so that onto is typed as 'frame3'
 * and not as a string with some number in it.
 */
const box = <const Id extends number>(
  id: Id,
  name: string,
  kind: keyof typeof RIMS,
  at: readonly [column: number, row: number],
  full: Art | PropName,
  says?: string,
) => ({
  own: { rim: RIMS[kind], middle: cell(...at) },
  onto: `frame${id}` as const,
  ...wordCard({
    id,
    name,
    at: [cell(...at)[0], cell(...at)[1] + RAISED],
    size: 60,
    empty: null,
    full,
    signAt: 42,
    ...(says && { says: ['', says] }),
    tip: toDrag(quoted(name), quoted(RIDDLES[id] ?? '')),
  }),
});
/**
 * They lie between 27 and 32, well within the filling of the bowl, which reaches from 21 to 39.
 */
const grains = scatter('30,30 44,27 58,32 70,29', ([x, y]) => oval(x!, y!, 4, 2, '#ffffff'));
/**
 * RIDDLES, INTO, LEDGER and vain all speak of the boxes by these numbers, so renumbering one means
 * changing it there too. 1, 2, 11 and 12 are given, and just these four have no riddle.
 */
const BOXES = [
  { ...box(1, '糯米', 'thing', [2, 1], heap('#fffaf0', '#d9cdb8')), given: true },
  { ...box(2, '井水', 'thing', [1, 2], 'icon:bucket'), given: true },
  box(3, '泡米', 'product', [2, 2], bowl('#a9dcf2', grains), '米睡一觉，我也睡一觉'),
  box(4, '石磨', 'tool', [1, 3], mill, '转三千圈，我都走出村了'),
  box(5, '米浆', 'product', [2, 3], bowl('#ffffff')),
  box(6, '布袋', 'tool', [1, 4], 'sack'),
  box(7, '石头', 'tool', [3, 4], 'stone', '石头坐着，比我坐得稳'),
  box(8, '湿粉', 'product', [2, 4], heap('#ffffff', '#e6dfee'), '先放冰箱，咦，咋满了'),
  box(9, '双手', 'tool', [1, 5], 'icon:open-hands', '别光看我的，洗你的手去'),
  box(10, '面团', 'product', [2, 5], lump('#ffffff', '#e0d6e8'), '想着你爷爷，揉得就有劲'),
  { ...box(11, '黑芝麻', 'thing', [4, 1], heap('#4b4048', '#8d7a88')), given: true },
  { ...box(12, '铁锅', 'tool', [5, 2], 'pan'), given: true },
  box(13, '熟芝麻', 'product', [4, 2], heap('#6b4a3a', '#c99a63'), '跑出来十七粒，我数着呢'),
  box(14, '石臼', 'tool', [5, 3], mortar, '楼下以为我家装修'),
  box(15, '芝麻粉', 'product', [4, 3], heap('#5c5260', '#5c5260')),
  box(16, '白糖', 'thing', [5, 4], heap('#ffffff', '#bfe3f5'), '手一抖，多放了半罐'),
  box(17, '芝麻糖', 'product', [4, 4], heap('#4b4048', '#ffffff')),
  box(18, '猪油', 'thing', [5, 5], lard),
  box(19, '芝麻馅', 'product', [4, 5], filling),
  box(20, '生汤圆', 'product', [3, 5], balls, '有一个包了硬币，别咽'),
  box(21, '汤锅', 'tool', [2, 6], 'pot', '沉底的害羞，再煮煮'),
  box(22, '汤圆', 'product', [3, 6], 'sweetDumplings'),
] as const;
/** The things that go into each product. */
const INTO: Readonly<Record<number, readonly number[]>> = {
  3: [1, 2],
  5: [3, 4],
  8: [5, 6, 7],
  10: [8, 9],
  13: [11, 12],
  15: [13, 14],
  17: [15, 16],
  19: [17, 18],
  20: [10, 19],
  22: [20, 21],
};
/** From frame to frame. */
const arrows = (name: string, colour: string) =>
  Object.fromEntries(
    Object.entries(INTO).flatMap(([to, all]) =>
      all.map(from => {
        // Object.entries gives its keys as strings, so to is made a number again before the
        // search. Each number in INTO has to be in BOXES, as the ! skips the check.
        const [one, other] = [from, Number(to)].map(id => BOXES.find(box => box.id === id)!.own.middle);
        // A whole frame in the direction of the arrow, and 0 across it. This counts on the two
        // being neighbours in a row or a column, as all pairs in INTO are; a diagonal pair would
        // be joined from corner to corner.
        const [x, y] = [Math.sign(other![0] - one![0]) * FRAME[0], Math.sign(other![1] - one![1]) * FRAME[1]];
        // Half a frame from each middle leads to the edges that face each other. From box 1 at
        // -146, 302 to box 3 at -146, 184 the arrow runs from y 253 to 233.
        const ends = [
          [one![0] + x / 2, one![1] + y / 2],
          [other![0] - x / 2, other![1] - y / 2],
        ] as const;
        // With 'arrow' these are the pale ones behind everything; with 'line' they are the bright
        // ones for joined, where a name such as line_1_3 lists the boxes it depends on.
        return [`${name}_${from}_${to}`, arrow(...ends, colour)];
      }),
    ),
  );

/** From the shop, deep-frozen. */
const bag = drawing(
  () =>
    rect(6, 0, 60, 88, '#4f9fd4', 8) +
    rect(2, 0, 68, 10, '#2f78ad', 3) +
    rect(2, 78, 68, 10, '#2f78ad', 3) +
    scatter('24,54 48,54 36,34', ([x, y]) => dot(x!, y!, 12, '#ffffff')),
  () => ({ x: 0, y: 0, width: 72, height: 88 }),
);
/**
 * Open and empty, as eightBags paints its own bags into it. They stand in rows of three, three and
 * two; the last row is shifted by half a step, to -60 and 2, to be centred as well. The -29 is
 * about half of a bag, which is 57.6 wide at .8.
 */
const fridge = drawProp('fridge', { open: 1, inside: [] });
/** It stands there from the start, and something blue is caught in its door. */
const shutFridge = drawProp('fridge');
/**
 * The bag is painted first and the fridge over it, so it shows just where it sticks out. The box
 * is widened by 74 for that part, which the fridge's own box doesn't count.
 */
const caught = drawing(
  () => inPlace('translate(66 -262) rotate(14) scale(1.5)', bag.svg()) + shutFridge.svg(),
  () => ({ ...shutFridge.box(), width: shutFridge.box().width + 74 }),
);
/** There were enough of them all the time. */
const eightBags = drawing(
  () =>
    fridge.svg() +
    repeat(8, i =>
      inPlace(
        `translate(${((i % 3) - (i < 6 ? 1 : 0.5)) * 62 - 29} ${-276 + Math.floor(i / 3) * 87}) scale(.8)`,
        bag.svg(),
      ),
    ),
  fridge.box,
);

/** How long it takes her. A row is ticked when all of it is done. */
const LEDGER = [
  ['面皮', '两天', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
  ['馅儿', '一天', [11, 12, 13, 14, 15, 16, 17, 18, 19]],
  ['包好煮熟', '半天', [20, 21]],
  ['吃完', '三秒', BOXES.map(({ id }) => id)],
] as const;
/** Said, and eaten, when everything is there. */
const ALL = `cfg${BOXES.map(({ id }) => id).join('_')}`;
/**
 * Made for the hole in the chart, as column 3 is empty in rows 1 to 3. Between the frames of
 * columns 2 and 4 there are 170, so 7 stay free on each side.
 */
const PAPER = [156, 306] as const;
/**
 * Three rules part the four rows of LEDGER. They come every 74, the same step as in rowAt, and the
 * two have to change together.
 */
const paper = drawing(
  () =>
    rect(0, 0, ...PAPER, '#d9a866', 10) +
    rect(4, 4, PAPER[0] - 8, PAPER[1] - 8, '#fff6d8', 8) +
    repeat(3, i =>
      line(
        [
          [16, 78 + i * 74, 0],
          [PAPER[0] - 16, 78 + i * 74, 0],
        ],
        '#e8cf9c',
        3,
      ),
    ),
  () => ({ x: 0, y: 0, width: PAPER[0], height: PAPER[1] }),
);
/** The wall behind the chart is quiet. */
const sheet = drawing(
  () => rect(0, 0, 744, 702, '#fff8e8', 22, 'opacity=".82"'),
  () => ({ x: 0, y: 0, width: 744, height: 702 }),
);
/**
 * Counted upwards from the middle of the paper: 114, 40, -34 and -108. In the same count the rules
 * are at 75, 1 and -73, so they run between the rows, and the two words of a row stand 15 above
 * and below its middle.
 */
const rowAt = (row: number) => 114 - row * 74;
/**
 * From here the paper reaches from 349 down to 43 and stays clear of the frame of 石头, which begins
 * at -3. The ticks in joined aren't children of the paper and add this place themselves.
 */
const PAPER_AT = [0, 196] as const;

/**
 * ALL serves twice, as the key of a line and in the acts of boySk, so that he eats while that line
 * is told; being built from BOXES, both follow when a box is added. In frames, own is split off
 * first, and what remains as card tells by given whether the bright frame shows from the start.
 * The shut fridge is in before_win2 and the open one in after_win2, so they change places when
 * grandmother speaks of the eight bags. The ids of a LEDGER row make the name of its tick:
 * line_20_21 is the third.
 */
export default placing({
  id: 30281,
  name: '汤圆怎么来的',
  title: '排出汤圆的做法',
  set: { isRandomList: true, near: 60 },
  levelType: '动脑',
  loses: { at: 3, back: 'mistake', seconds: 180, lateToo: true },
  teller: 'oldWoman',
  messageAt: [0, -424],
  view: { at: [0, -170], width: 740, of: { riddles: group({}) } },
  bubbles: {
    granny: { at: [-270, -282], who: 'grannySk' },
    boy: { at: [270, -302], who: 'boySk', tail: 'right' },
  },
  lines: {
    start: ['boy', '奶奶，我最多再饿三分钟'],
    start2: ['', '一动手，就开始算'],
    [ALL]: ['', '三天三夜，就等这一碗'],
    late: ['boy', '饿过头了，我下楼买速冻的'],
    win: ['boy', '奶奶，还有吗'],
    win2: ['granny', '有，冰箱还冻着八袋'],
    win3: ['boy', '那咱俩这三天忙啥呢'],
    win4: ['granny', '饿你三天，吃啥都说香'],
  },
  vain: {
    shut: ['', '别开，凉气要跑了'],
    item7: ['', '石头不急，它能等'],
    item9: ['', '奶奶的手忙着呢，别乱放'],
    item18: ['', '猪油怕热，离锅远点'],
    before_21: { item22: ['', '还没做呢，你就想盛了'] },
    else: ['', '看箭头，想想奶奶那句话'],
    brought: [
      ['', '放错了，汤圆要散架'],
      ['', '看箭头，看格子里的话'],
    ],
  },
  behind: {
    kitchen: picture(backdrop('kitchen', 'festive')),
    sheet: picture(sheet, { at: [0, 8] }),
    arrows: group(arrows('arrow', '#cdbfae')),
    frames: group(
      Object.fromEntries(
        BOXES.flatMap(({ id, own: { middle: at, rim }, ...card }) => [
          [`frame${id}`, picture(frame(rim, '#efe6da'), { at, opacity: 140 })],
          [`after_${id}`, picture(frame(rim, '#ffebc4'), { at, hidden: !('given' in card) })],
        ]),
      ),
    ),
    riddles: group(
      Object.fromEntries(
        BOXES.flatMap(({ id, own: { middle: at } }) =>
          RIDDLES[id] ? [[`before_${id}`, words(RIDDLES[id], { letters: 27, color: '#7a4a2a' }, { at })]] : [],
        ),
      ),
    ),
    ledger: picture(
      paper,
      { at: PAPER_AT },
      Object.fromEntries(
        LEDGER.flatMap(([what, time], row) => [
          [`what${row}`, words(what, { letters: 25 }, { at: [0, rowAt(row) + 15] })],
          [`time${row}`, words(time, { letters: 25, color: '#e0453a' }, { at: [0, rowAt(row) - 15] })],
        ]),
      ),
    ),
    grannySk: figure(person('oldWoman', { acts: { at_win2: 'happy', at_win4: { motion: 'idle', mood: 'smug' } } }), {
      at: [-292, -600],
      scale: 0.62,
    }),
    boySk: figure(
      person('boy', {
        mood: 'hungry',
        acts: {
          once_late: { motion: 'idle', mood: 'dizzy' },
          [`at_${ALL}`]: { motion: 'eat', mood: 'joy' },
          at_win: { motion: 'idle', mood: 'hungry' },
          at_win3: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [286, -580], scale: 0.68 },
    ),
  },
  before: {
    before_win2: group({
      shut: touched(caught, { stands: [146, -376], size: 92 }),
    }),
    after_win2: group(
      {
        freezer: picture(eightBags, { stands: [0, -450], scale: 0.9 }),
      },
      { hidden: true },
    ),
  },
  joined: {
    ...arrows('line', '#e2850f'),
    ...Object.fromEntries(
      LEDGER.map(([, , ids], row) => [
        `line_${ids.join('_')}`,
        picture('icon:check-mark-button', { at: [PAPER_AT[0] + 54, PAPER_AT[1] + rowAt(row) - 15], size: 32 }),
      ]),
    ),
  },
  cards: BOXES,
});
