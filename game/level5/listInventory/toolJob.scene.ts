// A job is done with tools from a shelf, first this, then that. Each
// step tells in one row which tool goes where, and what comes of it.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import {
  type Art,
  dataFor,
  dontImitate,
  type Find,
  type Frame,
  fitted,
  group,
  hearts,
  type Known,
  type LevelScene,
  laidOut,
  type Named,
  type Opener,
  onLongShelf,
  onTopShelf,
  type PropParts,
  picture,
  type Spot,
  type Step,
  type StepParts,
  type Story,
  story,
  type Thing,
  timeLabel,
  triesLeft,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { inTurn, quoted, toDrag, toGive } from '../../stagecraft/tipWords.ts';
import type { JobRules, JobTable } from './StepGateListLevelBase.ts';

/** Its picture, and what it is called. */
type Tools = Readonly<Record<string, readonly [what: Art | PropName, name: string]>>;

interface JobStep<B extends string> extends Step<B> {
  /** It is possible only in this chapter of the story. */
  readonly chapter?: number;
  /** Where mistakes are told in the end, this one loses at once. */
  readonly atOnce?: true;
  /** The degrees that it adds to the `gauge` when it loses. */
  readonly wrongly?: number;
}

/** Two people beside each other on "page0". */
export const [LEFT, RIGHT] = [
  { at: [-185, -620], scale: 1.4 },
  { at: [185, -620], scale: 1.4 },
] as const;

/** Pictures of tools in the order in which they are used. */
interface Sheet<Tool extends string> {
  readonly heading: string;
  readonly tools: readonly Tool[];
  readonly at: Spot;
  readonly perRow?: number;
}

interface Job<
  G extends Items,
  Steps,
  T extends Tools,
  F extends Named<Find>,
  O extends Named<Opener>,
  B extends string,
  L extends string,
> extends Story<G, B, L, F, O>,
    JobRules {
  /** Behind everything. */
  readonly room?: Items;
  readonly tools: T;
  /**
   * Two things make a third, when one of these is dropped on the other, and some steps can't be done then. It has a line.
   */
  readonly mixes?: { readonly [made: string]: readonly [one: string, other: string, ...ends: number[]] };
  /** The tips' names for the places: "脚趾", and "给女孩" for a person. */
  readonly places?: { readonly [place: string]: string };
  /** What tools are called is a riddle on their cards, and tips quote it. */
  readonly quotes?: true;
  readonly steps: Steps;
  /** "危险动作,请勿模仿" is written above it all. */
  readonly warns?: true;
  /** The text before the tries that are left, if not the usual words. */
  readonly counts?: '剩余错误次数:';
  /** Hangs behind everybody, where nobody could know the order of some tools. */
  readonly sheet?: Sheet<keyof NoInfer<T> & string>;
  /** So much larger than on the shelf a tool is in the hand. */
  readonly inHand?: number;
  /** Its shelf hangs below the task, and has one row. */
  readonly onTop?: true;
  /** The tries that are left are a row of hearts, and no number. */
  readonly hearts?: true;
  /**
   * Whoever wants the job done, large and before the same backdrop. The lines "start", "start2" … are said there, "begin" at work,
   * and with `judged`, usually "win" and "lose", it is seen again.
   */
  readonly page0?: Items;
}

type Shelf<T extends Tools> = Item<{ readonly [N in keyof T]: Item }>;
type JobFrame<G, T extends Tools, B extends string> = Frame<B> & {
  readonly maskNode: Item<G & { readonly tools: Shelf<T> }>;
  readonly lblTime: Item;
};

const CELL = 74;
const HEADING = 38;
function orderSheet({ heading, at, perRow = 3 }: Sheet<string>, tools: readonly (Art | PropName)[]): Thing {
  const rows = Math.ceil(tools.length / perRow);
  const [width, height] = [perRow * CELL + 26, rows * CELL + HEADING + 34];
  const plate = (inset: number, color: string, round: number) =>
    rect(inset - width / 2, inset - height / 2, width - 2 * inset, height - 2 * inset, color, round);
  const cells = tools.flatMap((tool, i) => {
    const x = ((i % perRow) - (perRow - 1) / 2) * CELL;
    const y = ((rows - 1) / 2 - Math.floor(i / perRow)) * CELL - HEADING / 2;
    const number = words(`${i + 1}`, { letters: 26, color: '#e8304f', rim: '#ffffff' }, { at: [x - 24, y + 22] });
    return [
      [`tool${i + 1}`, picture(tool, { at: [x + 6, y], size: fitted(tool, 54) })],
      [`number${i + 1}`, number],
    ];
  });
  return group(
    {
      paper: picture(drawing(() => plate(0, '#b98a55', 14) + plate(8, '#ffe6b5', 10))),
      heading: words(heading, { letters: 30, color: '#4a3558' }, { at: [0, height / 2 - 32] }),
      ...Object.fromEntries(cells),
    } as Items,
    { at },
  ) as unknown as Thing;
}

export function toolJobScene<
  const G extends Items,
  const Steps extends readonly JobStep<NoInfer<B>>[],
  const T extends Tools,
  const B extends string,
  const L extends string,
  const F extends Named<Find> = Record<never, never>,
  const O extends Named<Opener> = Record<never, never>,
>({
  tools,
  mixes = {},
  places = {},
  quotes,
  steps,
  last,
  gauge,
  sheet,
  warns,
  counts,
  hearts: hasHearts,
  onTop,
  reach,
  timeWaits,
  inTableOrder,
  inHand,
  room,
  page0,
  judged = page0 && ['win', 'lose'],
  game,
  data,
  ...rest
}: Job<G, Steps & Known<Steps, JobStep<B>>, T, F & Known<F, Find>, O & Known<O, Opener>, B, L>): LevelScene<
  JobFrame<G & StepParts<Steps> & PropParts<F, O>, T, B>,
  L
> {
  const all: Tools = tools;
  const nameOf = (tool: string) => (quotes ? quoted(all[tool]![1]) : all[tool]![1]);
  const carry = (tool: string, place: string) =>
    place.startsWith('给') ? toGive(nameOf(tool), place.slice(1)) : toDrag(nameOf(tool), place);
  const tipOf = ({ takes, onto, trap, extra }: JobStep<B>) => {
    const place = places[[onto].flat()[0] as string];
    if (trap || extra || typeof takes !== 'string' || !all[takes] || !place) return '';
    const [one, other] = mixes[takes] ?? [];
    return inTurn(one && other ? carry(one, nameOf(other)) : '', carry(takes, place));
  };
  const rows = steps.map(step => ({ ...step, tips: step.tips ?? tipOf(step) }));
  const nameless = rows.find(({ tips, extra, trap }) => !tips && !extra && !trap);
  if (nameless) throw new Error(`level ${rest.id}: step ${nameless.id} has no tip`);
  const tries = Number(rest.loses?.at);
  const [backdrop, ...others] = Object.entries(game as Items);
  const seen = sheet
    ? Object.fromEntries([
        backdrop!,
        [
          'sheet',
          orderSheet(
            sheet,
            sheet.tools.map(tool => all[tool]![0]),
          ),
        ],
        ...others,
      ])
    : game;
  const scene = story({
    component: 'StepGateListLevelBase',
    ...rest,
    familyCues: ['each', 'warn', 'lose', ...steps.flatMap(({ id }) => ['b', 'c', 'd'].map(use => `${id}${use}`))],
    data: dataFor<JobTable>(
      {
        last,
        reach,
        gauge,
        timeWaits,
        inTableOrder,
        judged,
        mixes: Object.entries(mixes).map(([makes, [one, other, ...ends]]) => ({ of: [one, other], makes, ends })),
      },
      data,
    ),
    steps: rows,
    game: {
      maskNode: group({
        ...laidOut(seen as Items, rows, { ...rest, room }),
        tools: onTop ? onTopShelf(tools) : onLongShelf(all, Object.keys(mixes), inHand),
      }),
      ...(warns && { warning: dontImitate(tries > 1 ? 372 : 404) }),
      ...(tries > 1 &&
        (hasHearts
          ? { hearts: hearts(tries, [rest.loses?.seconds ? -130 : 0, 395]) }
          : { tries: triesLeft(tries, [rest.loses?.seconds ? -170 : 0, 412], counts) })),
      lblTime: timeLabel(tries > 1 ? [hasHearts ? 100 : 20, hasHearts ? 395 : 412] : [0, 360]),
      ...(page0 && { page0: group({ place: backdrop![1], ...page0 }, { size: [750, 1334], hidden: true }) }),
    },
  });
  return withParts(scene);
}
