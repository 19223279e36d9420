// Answers on a sheet are marked right or wrong, with ticks and crosses that a finger draws.

import { line, rect } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import {
  area,
  type Frame,
  group,
  hearts,
  type LevelScene,
  picture,
  type Said,
  type Story,
  story,
  type Thing,
  window,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { AnswerRow } from './MarkingLevelBase.ts';

/** The question, what was answered, whether that is right, and what is said to it. */
export type Answer = readonly [question: string, answer: string, isRight: boolean, says: string];

interface MarkingStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly answers: readonly Answer[];
  /** What a tick brings. */
  readonly score: number;
  /** How many answers each question has, where they are counted. */
  readonly parts?: readonly number[];
  /** Whoever marks. */
  readonly marker: NoInfer<B>;
}
type MarkingFrame<B extends string> = Frame<B> & { readonly [name in `item_${number}` | 'touchLayer']: Item };

const SHEET = { width: 690, top: 348, row: 124, seen: 5 } as const;
const HEIGHT = SHEET.row * SHEET.seen;
const RED = '#ef3b4d';

const plain = (width: number, height: number, svg: string) =>
  drawing(
    () => svg,
    () => ({ x: 0, y: 0, width, height }),
  );
const paper = plain(SHEET.width, HEIGHT, rect(0, 0, SHEET.width, HEIGHT, '#fffdf4', 16));
const box = plain(
  SHEET.width - 12,
  SHEET.row - 8,
  rect(3, 3, SHEET.width - 18, SHEET.row - 14, '#fff2b8', 14, 'stroke="#ffb92e" stroke-width="5"'),
);
const rule = plain(SHEET.width - 40, 4, rect(0, 0, SHEET.width - 40, 3, '#e6dcc6'));
const tick = plain(110, 100, line('8,50 40,90 102,8', RED, 13));
const cross = plain(100, 100, line('10,10 90,90', RED, 13) + line('90,10 10,90', RED, 13));
const ink = plain(12, 12, rect(0, 0, 12, 12, RED, 6));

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
  const partOf = (i: number) => {
    let end = 0;
    return '一二三四五六'[parts.findIndex(count => i < (end += count))];
  };
  const left = (x: number, y: number) => ({ at: [x - SHEET.width / 2, y] as const, anchor: [0, 0.5] as const });
  const item = ([question, answer]: Answer, i: number): [string, Thing] => [
    `item_${i + 1}`,
    area([SHEET.width, SHEET.row], { at: [0, -(i + 0.5) * SHEET.row] }, {
      rule: picture(rule, { at: [0, -SHEET.row / 2] }),
      question: words(`${i + 1}. ${question}`, { letters: 28, color: '#8a7a94' }, left(28, 30)),
      answer: words(answer, { letters: 38, color: '#2f62c9' }, left(62, -22)),
      imgRight: picture(tick, { at: [205, -4], size: 92, hidden: true }),
      imgWrong: picture(cross, { at: [205, -4], size: 84, hidden: true }),
    } as Items) as Thing,
  ];
  const rows = answers.map(([, , isRight], i): AnswerRow => {
    const part = partOf(i);
    return { id: i + 1, mark: isRight ? 'tick' : 'cross', score, ...(part && { part }) };
  });
  const scene = story({
    ...rest,
    lines: {
      ...lines,
      ...Object.fromEntries(answers.map(([, , , says], i): [string, Said<B>] => [`${i + 1}`, [marker, says]])),
    } as Record<string, Said<B>>,
    data: {
      ...data,
      levelCfg: rows,
      sheet: { row: SHEET.row, rows: answers.length, seen: SHEET.seen },
      tipCfg: rows.map(({ id, mark }) => ({ id, tips: `给第${id}题画${mark === 'tick' ? '勾' : '叉'}` })),
    },
    game: {
      ...game,
      paper: picture(paper, { at: [0, SHEET.top - HEIGHT / 2] }),
      pageScrollView: window(
        [SHEET.width, HEIGHT],
        {
          itemLayer: group({
            curBox: picture(box, { at: [0, -SHEET.row / 2], hidden: true }),
            ...Object.fromEntries(answers.map(item)),
          }),
        },
        { at: [0, SHEET.top], anchor: [0.5, 1] },
      ),
      drawPen: group({}),
      ink: picture(ink, { hidden: true, anchor: [0.1, 0.5] }),
      touchLayer: area([750, 1010], { at: [0, -160] }),
      score: words('0分', { letters: 54, color: RED, rim: '#ffffff' }, { at: [255, -600] }),
      ...(rest.loses?.at !== 'end' && { hearts: hearts(5, [0, 385]) }),
    },
  } as unknown as Story<G, B, L>);
  return withParts(scene);
}
