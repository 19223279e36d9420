// The regions of the country in five rows: not from north to south, but by their size on the map, as the sheets show. The pupil
// can't find his home: it has lain under the teacher's finger from the start.

import { dot, line, path, rect, scatter } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  collage,
  group,
  picture,
  portrait,
  type Says,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/** Said with some of them. */
const SAYS: { readonly [region: string]: Says<'teacher' | 'pupil'> } = {
  新疆: ['pupil', '折了五折，才塞进书包'],
  内蒙古: ['pupil', '画它我换了两支笔'],
  黑龙江: ['pupil', '画到一半，手冻僵了'],
  西藏: ['pupil', '画到山顶，我有点喘'],
  山西: ['pupil', '画完它，本子都酸了'],
  陕西: ['pupil', '头一张画，让我吃了'],
  宁夏: ['pupil', '数着羊，我先睡着了'],
  辽宁: ['pupil', '螃蟹横爬，差点出界'],
  甘肃: ['pupil', '画它时，我手滑了'],
  重庆: ['pupil', '火锅太香，画大了'],
  河北: [
    ['pupil', '河北那儿您按着啥'],
    ['teacher', '别管，松手就没了'],
  ],
  海南: ['pupil', '哦，放大镜忘拿开了'],
};
/** By their area, the largest first. */
const TIERS: readonly (readonly [tier: string, colour: string, regions: readonly (readonly [string, PropName])[]])[] = [
  ['SSS', '#ef6f6c', [['新疆', 'icon:grapes']]],
  [
    'S',
    '#f4a259',
    [
      ['西藏', 'icon:snow-capped-mountain'],
      ['内蒙古', 'icon:horse-face'],
      ['青海', 'icon:water-buffalo'],
      ['四川', 'icon:panda'],
    ],
  ],
  [
    'A',
    '#f2cc5c',
    [
      ['黑龙江', 'icon:snowflake'],
      ['甘肃', 'icon:steaming-bowl'],
      ['云南', 'icon:mushroom'],
      ['广西', 'icon:mango'],
      ['湖南', 'icon:hot-pepper'],
      ['陕西', 'icon:stuffed-flatbread'],
      ['河北', 'icon:donkey'],
      ['吉林', 'icon:deer'],
    ],
  ],
  [
    'B',
    '#8cc474',
    [
      ['湖北', 'icon:lotus'],
      ['广东', 'icon:teapot'],
      ['贵州', 'icon:drum'],
      ['河南', 'icon:martial-arts-uniform'],
      ['江西', 'icon:amphora'],
      ['山东', 'icon:red-apple'],
      ['山西', 'sauceBottle'],
      ['辽宁', 'icon:crab'],
      ['安徽', 'icon:evergreen-tree'],
    ],
  ],
  [
    'C',
    '#7fb5d9',
    [
      ['福建', 'icon:tangerine'],
      ['江苏', 'icon:duck'],
      ['浙江', 'icon:umbrella'],
      ['重庆', 'icon:pot-of-food'],
      ['宁夏', 'icon:ewe'],
      ['台湾', 'icon:pineapple'],
      ['海南', 'icon:coconut'],
    ],
  ],
];
/** The pupil has taken a sheet as large as the region for each of them: whoever looks can do without an atlas. */
const SHARES = [1, 0.84, 0.68, 0.52, 0.36] as const;
/**
 * An unseen square that lies under each region's sheet. It keeps the box of the card at 100 by 100
 * whatever lies on it. Without it a small sheet could fill the card like a large one, and the
 * size, which is the clue, would be lost.
 */
const card = drawing(
  () => rect(0, 0, 100, 100, 'none'),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
/**
 * A violet square with a white one 3 further in, which leaves an even border. Its side of 100 lets
 * SHARES be read as parts of the card.
 */
const sheet = drawing(
  () => rect(0, 0, 100, 100, '#b9a3d6', 8) + rect(3, 3, 94, 94, '#ffffff', 6),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
/** The one that he likes to eat passes for a giant, and has the spots of it. */
const greasy = drawing(
  () => sheet.svg() + scatter('16,18 84,14 88,82 14,80 28,90', ([x, y]) => dot(x!, y!, 7, '#e8623a', 'opacity=".75"')),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
/** The largest of all had to be folded again and again. */
const creased = drawing(
  () =>
    [0, 1, 2, 3, 4, 5]
      .map(i => {
        // The raised end changes sides from strip to strip. Strip 0 ends 9 lower at its right,
        // strip 1 begins 9 lower at its left, so the edges meet and make a zigzag.
        const [left, right] = i % 2 ? [9, 0] : [0, 9];
        // Six strips, each 9 wide, run from -27 to 27 and so are centred on 0. The box below
        // leaves 2 more at each side for the stroke.
        const x = i * 9 - 27;
        // Both long edges slope alike: the top lies at -26 or -17, the bottom at 22 or 31. The
        // fill changes with the slope, so that the folds are seen.
        return path(
          `M${x} ${left - 26}L${x + 9} ${right - 26}V${right + 22}L${x} ${left + 22}z`,
          i % 2 ? '#b7a3dc' : '#ffffff',
          'stroke="#8f76b5" stroke-width="2.5" stroke-linejoin="round"',
        );
      })
      .join(''),
  () => ({ x: -29, y: -29, width: 58, height: 64 }),
);
/**
 * At 76 the folded sheet lies between those of row 1, with 84, and row 2, with 68, though the
 * region belongs in row 0. The folds are the only sign that it is larger.
 */
const folded = (icon: PropName): Art => collage([card, 0, 0, 100], [creased, 0, 0, 76], [icon, 0, 0, 36]);
/** The smallest sheet, with something on it that makes it look large. */
const magnified = (icon: PropName): Art =>
  collage(
    [card, 0, 0, 100],
    [sheet, 34, 34, 30],
    [icon, 34, 34, 20],
    [
      drawing(() => line('26,26 52,52', '#7a4a2a', 13) + dot(0, 0, 40, '#57508a') + dot(0, 0, 33, '#dff3ff')),
      -2,
      -6,
      88,
    ],
    [icon, -10, 2, 50],
  );
/**
 * The honest card: a sheet in the size of the given row with the icon on it. `on` takes another
 * sheet in place of the plain one.
 */
const drawnAs = (icon: PropName, row: number, on = sheet): Art => {
  // The row has to be one of the five in SHARES: row 0 gives a side of 100, row 2 one of 68, row 4
  // one of 36. A sixth tier would need a share of its own.
  const side = 100 * SHARES[row]!;
  // The icon shrinks with the sheet, at 74 of 100: on a side of 36 it is about 27.
  return collage([card, 0, 0, 100], [on, 0, 0, side], [icon, 0, 0, side * 0.74]);
};
/**
 * Looked up by the region's name as it is written in TIERS. A name that differs is no error: the
 * region then quietly gets the honest card of its row.
 */
const MISLEADING: { readonly [region: string]: (icon: PropName) => Art } = {
  新疆: folded,
  // Its own row is 4, with a side of 36; drawn for row 0 it gets 100, as large as a card can be.
  重庆: icon => drawnAs(icon, 0, greasy),
  海南: magnified,
};
/**
 * The height of the first row, and how far each next one lies below it.
 */
const [TOP, DOWN] = [196, 124] as const;
/**
 * Heights grow upwards: row 0 is at 196, row 4 at 196 - 496 = -300.
 */
const rowAt = (row: number) => TOP - row * DOWN;
/**
 * 112 high, so that 12 stay free between rows 124 apart.
 */
const bar = (colour: string, width: number) =>
  drawing(
    () => rect(0, 0, width, 112, colour, 14),
    () => ({ x: 0, y: 0, width, height: 112 }),
  );

/** The strips behind the regions grow with them. */
const rows = (width: number) =>
  group(
    Object.fromEntries(
      TIERS.flatMap(([tier, colour, regions], i) => [
        [
          `tier${i}`,
          picture(
            bar(colour, 96),
            { at: [-322, rowAt(i)] },
            {
              letter: words(tier, { letters: 40, color: '#ffffff' }, { at: [0, 12] }),
              seats: words(`${regions.length}个`, { letters: 24, color: '#ffffff' }, { at: [0, -34] }),
            },
          ),
        ],
        [`row${i}`, area([740, 120], { at: [0, rowAt(i)] })],
        [`strip${i}`, picture(bar('#fff6df', 640), { at: [-268, rowAt(i)], anchor: [0, 0.5], size: [width, 112] })],
      ]),
    ),
  );

/**
 * Ids count the regions through all tiers from 1 to 29, and the lines row_1, row_26 and row_29 are
 * for the three misleading cards by that number. Another order in TIERS calls for other numbers
 * there. `kind` is the index of the tier as text and matches the digit in row0 to row4, where the
 * card has to land. The strips start at a width of 40 here, while the preview shows them at 640.
 * The finger lies at the height of the five hidden stars, 166, and over them.
 */
export default placing({
  id: 29801,
  name: '各省排位赛',
  title: '按地图排一排',
  levelType: '动脑',
  loses: { at: 3 },
  set: { isRandomList: true },
  view: { at: [0, -50], width: 740, of: { rows: rows(640) } },
  hints: { letters: 20 },
  bubbles: {
    teacher: { at: [188, 266], who: 'teacherFace', tail: 'right', voice: 'woman' },
    pupil: { at: [96, 266], who: 'pupilFace', tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['pupil', '地图上咋没我家'],
    start2: ['teacher', '先排省，大的别挤着小的'],
    higher: ['teacher', '小看它了，往上挪'],
    lower: ['pupil', '它没那么大，往下挪'],
    row_1: ['pupil', '它折着呢，打开能当被子'],
    row_26: ['pupil', '那天嘴馋，画大了'],
    row_29: ['pupil', '放大镜底下，芝麻也是饼'],
    lose: ['teacher', '回去把地图抄三遍'],
    win: ['pupil', '京津沪港澳和我家呢'],
    win2: ['teacher', '在我手指底下'],
    win3: ['pupil', '难怪我家那么挤'],
  },
  vain: {
    finger: ['teacher', '别掰，我指着重点呢'],
    else: [
      ['pupil', '小的省，省纸，大的费书包'],
      ['teacher', '他一饿，画啥都大'],
    ],
  },
  behind: {
    school: picture(backdrop('classroom')),
    teacherFace: picture(portrait(person('teacher')), { at: [236, 196], size: 122 }),
    pupilFace: picture(portrait(person('schoolboy')), { at: [106, 196], size: 122 }),
    map: picture(
      'icon:green-book',
      { at: [-18, 190], size: 112 },
      { title: words('地图册', { letters: 24, color: '#ffffff' }, { at: [4, 8] }) },
    ),
    after_win2: group(
      {
        ...Object.fromEntries(
          [-50, -33, -16, 1, 18].map((x, i) => [`city${i}`, picture('icon:star', { at: [x, 166], size: 19 })]),
        ),
      },
      { hidden: true },
    ),
    rows: rows(40),
  },
  before: {
    before_win2: group({
      finger: touched('icon:backhand-index-pointing-left', { at: [-58, 166], size: 70, scale: [-1, 1] }),
    }),
  },
  cards: TIERS.flatMap(([tier, , regions], row) =>
    regions.map(([name, icon], i) => ({ tier, row, name, icon, i })),
  ).map(({ tier, row, name, icon, i }, index) => ({
    id: index + 1,
    name,
    icon: MISLEADING[name]?.(icon) ?? drawnAs(icon, row),
    full: icon,
    kind: `${row}`,
    at: [-214 + i * 60, rowAt(row) + 12] as const,
    size: 56,
    empty: null,
    says: SAYS[name],
    sign: name,
    signAt: 44,
    tip: toDrag(name, `${tier}那一排`),
  })),
});
