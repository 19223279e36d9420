// Answers on a sheet are marked right or wrong, with ticks and crosses that a finger draws.

import { line, rect } from '../../../art/draw.ts';
import { drawIcon, drawing } from '../../../art/index.ts';
import {
  area,
  component,
  dataFor,
  type Frame,
  group,
  hearts,
  type LevelScene,
  picture,
  type Said,
  type Story,
  story,
  type Thing,
  TIP_SIZE,
  window,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { AnswerRow, MarkTable } from './MarkingLevelBase.ts';

/** The question, what was answered, whether that is right, and what is said to it. */
export type Answer = readonly [question: string, answer: string, isRight: boolean, says: string];

interface MarkingStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  /**
   * Their order here is their numbering: the first becomes item_1, id 1 and the line "1".
   */
  readonly answers: readonly Answer[];
  /** The points that a tick brings. */
  readonly score: number;
  /**
   * An exam in questions, each with its title and the number of its answers: these are marked in any order, in their own boxes.
   */
  readonly parts?: readonly (readonly [title: string, answers: number])[];
  /** The one who marks. */
  readonly marker: NoInfer<B>;
}
/**
 * The number of answers is not known to the types, so the names are patterns, and a level can ask
 * for item_ with any number.
 */
type MarkingFrame<B extends string> = Frame<B> & {
  readonly [name in `item_${number}` | `area${number}` | 'touchLayer']: Item;
};

const SHEET = { width: 690, top: 348, row: 124, seen: 5, heading: 76 } as const;
/**
 * Marks stand this far to the right of a row's middle, and the dashed fields of an exam use the
 * same value, so that a mark lands inside its field.
 */
const MARK_AT = 235;
/**
 * Five rows of 124 make a window of 620; longer sheets have to be moved behind it.
 */
const HEIGHT = SHEET.row * SHEET.seen;
const RED = '#ef3b4d';

const plain = (width: number, height: number, svg: string) =>
  drawing(
    () => svg,
    () => ({ x: 0, y: 0, width, height }),
  );
const paper = plain(SHEET.width, HEIGHT, rect(0, 0, SHEET.width, HEIGHT, '#fffdf4', 16));
/**
 * 678 by 116, a little smaller than a row. The outline is 5 thick and half of it falls outside its
 * rectangle, so the inset of 3 keeps it from being cut off.
 */
const box = plain(
  SHEET.width - 12,
  SHEET.row - 8,
  rect(3, 3, SHEET.width - 18, SHEET.row - 14, '#fff2b8', 14, 'stroke="#ffb92e" stroke-width="5"'),
);
const rule = plain(SHEET.width - 40, 4, rect(0, 0, SHEET.width - 40, 3, '#e6dcc6'));
/**
 * In these drawings y grows downwards, so the foot of the tick has the greatest y, 90; in the
 * stroke templates the foot is at 0.
 */
const tick = plain(110, 100, line('8,50 40,90 102,8', RED, 13));
const cross = plain(100, 100, line('10,10 90,90', RED, 13) + line('90,10 10,90', RED, 13));
/** Wider than it looks: what is smaller would lie on the floor behind the paper, with a shadow. */
const FIELD = [176, 112] as const;
/**
 * The dashed frame, 168 by 104, sits in the middle with 48 empty at either side. FIELD is larger
 * than the frame by 4 all round.
 */
const field = plain(
  264,
  112,
  rect(
    48,
    4,
    168,
    104,
    '#ef3b4d10',
    14,
    `stroke="${RED}" stroke-opacity=".45" stroke-width="4" stroke-dasharray="12 9"`,
  ),
);
/** Marks are red, and so is the pen in the hand of whoever makes them. */
export const redPen = drawing(() =>
  drawIcon('pen')
    .svg()
    .replace(/#0074ba/gi, RED),
);
/**
 * A round dot that draw copies for each piece of a stroke and stretches to the length of the piece
 * plus its own height: 30 apart gives 42 by 12, so that neighbouring pieces overlap at the joints.
 */
const ink = plain(12, 12, rect(0, 0, 12, 12, RED, 6));

/**
 * Builds either of two sheets from the same answers. Without parts it is homework, with one touch
 * layer for the whole sheet and a box around the current answer; with parts it is an exam that
 * scrolls, has a field for each answer and gets the marked paper as its tip.
 */
export function markingScene<const G extends Items, const B extends string, const L extends string>({
  answers,
  score,
  parts = [],
  marker,
  game,
  lines,
  data,
  ...rest
}: MarkingStory<G, B, L>): LevelScene<G & MarkingFrame<B>, L> {
  // Running totals of the answers: parts of 5, 3 and 2 give 5, 8 and 10, each being the index just
  // after its part.
  const ends = parts.map((_, i) => parts.slice(0, i + 1).reduce((sum, [, count]) => sum + count, 0));
  // Takes an index from 0 and gives a part from 1. With ends 5, 8 and 10, index 4 is in part 1 and
  // index 5 in part 2. Without parts nothing is found, and -1 + 1 gives 0, which also means no
  // headings in middleOf.
  const partOf = (i: number) => ends.findIndex(end => i < end) + 1;
  /** Of a row on the sheet, with the headings above it. */
  const middleOf = (i: number) => -(i + 0.5) * SHEET.row - partOf(i) * SHEET.heading;
  // Lets x be counted from the left edge of the sheet, although positions are counted from its
  // middle: 28 becomes -317.
  const left = (x: number, y: number) => ({ at: [x - SHEET.width / 2, y] as const, anchor: [0, 0.5] as const });
  // Both marks are made for every answer, because putMark later shows one of them by name. Only
  // the tip asks for isMarked, which shows the right one from the beginning.
  const item = ([question, answer, isRight]: Answer, i: number, isMarked = false): [string, Thing] => [
    `item_${i + 1}`,
    area([SHEET.width, SHEET.row], { at: [0, middleOf(i)] }, {
      rule: picture(rule, { at: [0, -SHEET.row / 2] }),
      question: words(`${i + 1}. ${question}`, { letters: 28, color: '#8a7a94' }, left(28, 30)),
      answer: words(answer, { letters: 38, color: '#2f62c9' }, left(62, -22)),
      imgRight: picture(tick, { at: [MARK_AT, -4], size: 92, hidden: !isMarked || !isRight }),
      imgWrong: picture(cross, { at: [MARK_AT, -4], size: 84, hidden: !isMarked || isRight }),
    } as Items) as Thing,
  ];
  // Each row carries the score, even where a cross is right; putMark adds it only for a tick.
  const rows = answers.map(([, , isRight], i): AnswerRow => {
    const part = partOf(i);
    // Part 0 spreads to nothing, so the rows of a sheet without parts have no part at all.
    return { id: i + 1, mark: isRight ? 'tick' : 'cross', score, ...(part && { part }) };
  });
  const items = Object.fromEntries(answers.map((answer, i) => item(answer, i)));
  const heading = (name: string, title: string, y: number, earned = '') =>
    group(
      {
        title: words(title, { letters: 34 }, left(24, 0)),
        caption: words('得分', { letters: 28, color: RED }, { at: [80, 0] }),
        [name]: words(earned, { letters: 44, color: RED }, { at: [156, 0] }),
      },
      { at: [0, y] },
    );
  // Goes from the middle of the part's first row up to the middle of its heading, half a row and
  // half a heading. For the first part that is -138 + 100 = -38, half of the heading's 76.
  const above = (i: number) => middleOf(ends[i - 1] ?? 0) + (SHEET.row + SHEET.heading) / 2;
  const headings = parts.map(([title], i) => [`part${i + 1}`, heading(`score${i + 1}`, title, above(i))] as const);
  const fields = answers.map(
    (_, i) => [`area${i + 1}`, area(FIELD, { at: [MARK_AT, middleOf(i)] }, { box: picture(field) })] as const,
  );
  // Full height of the content: 10 answers in 3 parts take 1240 + 228 = 1468.
  const long = answers.length * SHEET.row + parts.length * SHEET.heading;
  const sheet = { at: [0, SHEET.top] as const, anchor: [0.5, 1] as const };
  const exam = {
    pageScrollView: window(
      [SHEET.width, HEIGHT],
      {
        content: area(
          [SHEET.width, long],
          { anchor: [0.5, 1] },
          { ...Object.fromEntries(headings), ...items, areas: group(Object.fromEntries(fields)) },
        ),
      },
      { ...sheet, has: [component('ScrollView', { vertical: true })] },
    ),
  };
  // Without a part it adds up the whole paper. Crosses bring nothing, so this is the score of a
  // faultless marking.
  const earned = (part?: number) =>
    rows.reduce((sum, row) => sum + (row.mark === 'tick' && (!part || row.part === part) ? score : 0), 0);
  // Shrinks the sheet to the width of a tip. The window's height is divided by the same factor, so
  // that it fills the tip's height once it is scaled.
  const tipScale = TIP_SIZE[0] / SHEET.width;
  /** The whole paper as it should be marked; a finger moves it. */
  const tip = {
    marked: window(
      [SHEET.width, TIP_SIZE[1] / tipScale],
      {
        content: area([SHEET.width, long + SHEET.heading], { anchor: [0.5, 1] }, {
          ...Object.fromEntries(
            parts.map(([title], i) => [`part${i + 1}`, heading(`score${i + 1}`, title, above(i), `${earned(i + 1)}`)]),
          ),
          ...Object.fromEntries(answers.map((answer, i) => item(answer, i, true))),
          total: heading('score5', '全卷', -long - SHEET.heading / 2, `${earned()}`),
        } as Items),
      },
      {
        at: [0, TIP_SIZE[1] / 2],
        anchor: [0.5, 1],
        scale: tipScale,
        has: [component('ScrollView', { vertical: true })],
      },
    ),
  };
  // curBox lies in the same layer as the items, so the level can give it an item's y as it is, and
  // both move together when the layer scrolls.
  const homework = {
    pageScrollView: window(
      [SHEET.width, HEIGHT],
      { itemLayer: group({ curBox: picture(box, { at: [0, -SHEET.row / 2], hidden: true }), ...items }) },
      sheet,
    ),
    touchLayer: area([750, 1010], { at: [0, -160] }),
    hearts: hearts(5, [0, 385]),
  };
  // The numbered lines come after the caller's own and replace any of the same name. The data is
  // made from the same answers, which keeps ids, tips and lines in step.
  const scene = story({
    component: 'MarkingLevelBase',
    ...(parts.length > 0 && { tip }),
    ...rest,
    lines: {
      ...lines,
      ...Object.fromEntries(answers.map(([, , , says], i): [string, Said<B>] => [`${i + 1}`, [marker, says]])),
    } as Record<string, Said<B>>,
    data: dataFor<MarkTable>(
      {
        levelCfg: rows,
        sheet: { row: SHEET.row, rows: answers.length, seen: SHEET.seen },
        rows: rows.map(({ id, mark }) => ({ id, tips: `给第${id}题画${mark === 'tick' ? '钩' : '叉'}` })),
      },
      data,
    ),
    game: {
      ...game,
      paper: picture(paper, { at: [0, SHEET.top - HEIGHT / 2] }),
      ...(parts.length > 0 ? exam : homework),
      drawPen: group({}),
      ink: picture(ink, { hidden: true, anchor: [0.1, 0.5] }),
      score: words('0分', { letters: 54, color: RED, rim: '#ffffff' }, { at: [272, -450] }),
    },
  } as unknown as Story<G, B, L>);
  return withParts(scene);
}
