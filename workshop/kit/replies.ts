// Somebody asks or quarrels, and the player answers with one of several replies, the right one first.

import type { PropName } from '../../art/index.ts';
import type { Mood } from '../../art/people/face.ts';
import type { Act, Layer } from '../../art/people/recipe.ts';
import type { Item, Items } from '../../game/common/scene.ts';
import type { ReplyTable } from '../../game/stagecraft/ReplyLevel.ts';
import { toChoose } from '../../game/stagecraft/tipWords.ts';
import { fitted } from './art.ts';
import { type Deed, type Find, type Known, laidOut, type Named, type Opener, type PropParts } from './deeds.ts';
import { withFaces } from './faces.ts';
import { button } from './interface.ts';
import type { Said } from './said.ts';
import { dataFor, group, type LevelScene, picture, type Thing } from './scene.ts';
import { timeLabel } from './scores.ts';
import { type Bubble, type Frame, type Story, story, tipRow, withParts } from './story.ts';

// ---- who quarrels --------------------------------------------------------------------------------

/** The look of somebody after lightning. */
export const STRUCK = {
  soot: { look: 'dirty', hidden: true },
  frizz: { hair: 'curly', color: 'black', hidden: true },
  bolt: { icon: 'high-voltage', at: 'head', size: 150, dy: -20, hidden: true },
} as const satisfies Record<string, Layer>;
/** The same for somebody with grey hair. */
export const STRUCK_GREY = { ...STRUCK, frizz: { ...STRUCK.frizz, color: 'grey' } } as const;
const struck = {
  motion: 'shake',
  mood: 'dizzy',
  seconds: 1.1,
  loop: false,
  shows: ['soot', 'frizz', 'bolt'],
  hides: ['hair'],
} as const satisfies Act;

/** Whoever has lost the last word sits down where he stood, and looks like what has hit him. */
export const BEATEN = { motion: 'still', pose: 'floor', mood: 'dizzy' } as const satisfies Act;

/** Animations for people in a quarrel: `person('girl', { acts: DUEL, slots: STRUCK })`. */
export const DUEL = {
  animation1: { motion: 'argue', mood: 'happy' },
  animation2: struck,
  animation3: { ...BEATEN, shows: ['soot', 'frizz'], hides: ['hair'] },
  animation4: { motion: 'handsOnHips', mood: 'smug' },
} as const satisfies Record<string, Act>;

/** The end of a quarrel that nobody has lost, in place of "animation3". */
export const AT_PEACE = { motion: 'idle', mood: 'happy' } as const satisfies Act;

/** The same by their names, for people whose idle is called "daiji". */
export const QUARREL = {
  shuohua: { motion: 'argue', mood: 'happy' },
  leipi: struck,
  yundao: { ...BEATEN, shows: ['soot', 'frizz'], hides: ['hair'] },
  kaixin: { motion: 'jump', mood: 'joy' },
  shengqi: { motion: 'angry', mood: 'angry' },
} as const satisfies Record<string, Act>;

/** The same for people whom no lightning hits. */
export const CHAT = {
  shuohua: { motion: 'talk', mood: 'happy' },
  kaixin: { motion: 'happy', mood: 'joy' },
  shengqi: { motion: 'angry', mood: 'angry' },
  jingya: { motion: 'scared', mood: 'shocked' },
} as const satisfies Record<string, Act>;

// ---- pieces --------------------------------------------------------------------------------------

const BUTTON = { width: 228, height: 128, gap: 10, y: -572 } as const;

const COLUMN = { width: 456, height: 76, pitch: 84, letters: 36, y: -596 } as const;
/** Room for whole sentences, and four of them end above the edge. */
const WIDE = { width: 660, height: 69, pitch: 75, letters: 32, y: -627 } as const;
/** One below the other, all of them in sight. */
function column(count: number, { width, height, pitch, letters, y }: typeof COLUMN | typeof WIDE): Thing {
  const place = (i: number) => button('', [width, height], { at: [0, y + (count - 1 - i) * pitch] }, { letters });
  return group(Object.fromEntries(Array.from({ length: count }, (_, i) => [`c${i + 1}`, place(i)])), { hidden: true });
}

/** Two or three buttons in a row, four in two. Above the words may be an icon for each step. */
function buttons(count: number, icons: readonly (readonly PropName[] | undefined)[]): Thing {
  const columns = count === 4 ? 2 : count;
  const place = (index: number) => {
    const [row, column] = [Math.floor(index / columns), index % columns];
    const x = (column - (columns - 1) / 2) * (BUTTON.width + BUTTON.gap);
    const y = BUTTON.y + (count === 4 ? 1 - row : 0) * (BUTTON.height + BUTTON.gap);
    const parts = icons.flatMap((step, i): [string, Thing][] => {
      const what = step?.[index];
      return what
        ? [[`icon_${i + 1}0${index + 1}`, picture(what, { at: [0, 78], size: fitted(what, 84), hidden: true })]]
        : [];
    });
    return button('', [BUTTON.width, BUTTON.height], { at: [x, y] }, { parts: Object.fromEntries(parts) });
  };
  return group(Object.fromEntries(Array.from({ length: count }, (_, i) => [`c${i + 1}`, place(i)])), { hidden: true });
}

// ---- steps ---------------------------------------------------------------------------------------

/** The words on a button, what is said then if that is more, and what whoever asked, or somebody else, says to it. */
type Reply<B extends string> = string | readonly [option: string, says: string, answer?: string | Said<B>];

/** A question, the replies to it, and what may have to be done in place of a reply: `takes` … `onto`, or `by` … `of`. */
export interface Step<B extends string> extends Omit<Deed, 'trap' | 'unless'> {
  /** The line of the step; a whole `Said` when somebody else says it. Without one the replies come at once. */
  readonly asks?: string | Said<B>;
  /** The other side's line after it. */
  readonly also?: Said<B>;
  /** The right one first. Without any, only the deed goes on. */
  readonly replies?: readonly Reply<B>[];
  /** The one who replies at this step, if not the usual one. */
  readonly speaks?: B;
  /**
   * The line for a step that is answered by doing something. Then none of the replies is right. `true` when nothing is said, or
   * when there are several ways, each with a line called like its thing.
   */
  readonly deed?: true | string | Said<B>;
  /** It can be done at any step before, too, and ends the talk. */
  readonly anytime?: true;
  /** The line for doing that at this step already. */
  readonly sooner?: string;
  /** It only cuts the talk short: the next replies come at once, without their question, and one of these is right as well. */
  readonly leads?: true;
  /** The deed, or what this thing does, wins even when too much was said wrongly before. */
  readonly saves?: true | string;
  /** Every reply is right once this is open or done, and none before: the answers are the lines "yes_5" and "no_5". */
  readonly any?: string;
  /** … and what the first reply then turns into. */
  readonly turned?: readonly [option: string, says: string];
  /** A wrong reply here loses, however many tries are left. */
  readonly trap?: true;
  /** The pictures that the replies show above their words, in their order. */
  readonly icons?: readonly PropName[];
  /** The replies can be pushed into one, which then stands for the deed; the words on it after each push. */
  readonly merges?: readonly string[];
  /** Names the right reply unless you say more. */
  readonly tips?: string;
}

interface ReplyBubble extends Bubble {
  /** Figures who say the same with him. */
  readonly together?: readonly string[];
}

interface Conversation<
  G extends Items,
  B extends string,
  L extends string,
  T extends Named<Find>,
  O extends Named<Opener>,
> extends Omit<Story<G, B, L, T, O>, 'bubbles' | 'lines'>,
    Pick<ReplyTable, 'visits' | 'isQuiet'> {
  /** Behind everything. With it the scene is laid out as the rows of things and openers want it. */
  readonly room?: Items;
  /** The replies lie one below the other; where they are whole sentences, as wide as the screen. */
  readonly column?: true | 'wide';
  /** The speakers' faces by line, where neither the words nor the reaction to a reply tell them: `{ lose: 'sad', '301_1': 'joy' }`. */
  readonly faces?: Readonly<Record<string, Mood>>;
  /** The words about a mistake, if not the usual ones. */
  readonly mistake?: (tip: string, step: number) => string;
  readonly bubbles: { readonly [bubble in B]: ReplyBubble };
  /**
   * "start", "start2", "win" … "win5" and "lose" … "lose3" as everywhere; "page" stands on the black cover before all that.
   * Others are the level's own.
   */
  readonly lines: { readonly [line in L]: Said<NoInfer<B>> };
  readonly steps: readonly Step<NoInfer<B>>[];
  /** The bubbles of who asks and who replies; '' is the message box. */
  readonly asks: NoInfer<B> | '';
  readonly replies: NoInfer<B> | '';
}
type ReplyFrame<B extends string> = Frame<B> & {
  readonly chooseLayer: Item<{ readonly c1: Item; readonly c2: Item; readonly c3: Item; readonly c4: Item }>;
};

const optionOf = (reply: Reply<string>) => (typeof reply === 'string' ? reply : reply[0]);

/** A level's scene with its conversation: one entry a step holds the question, the replies and the tip. */
export function conversation<
  const G extends Items,
  const B extends string,
  const L extends string,
  const T extends Named<Find> = Record<never, never>,
  const O extends Named<Opener> = Record<never, never>,
>({
  steps,
  asks,
  replies,
  bubbles,
  lines,
  game,
  room,
  data,
  visits,
  isQuiet,
  mistake,
  faces,
  column: columnOf,
  ...rest
}: Conversation<G, B, L, T & Known<T, Find>, O & Known<O, Opener>>): LevelScene<
  G & ReplyFrame<B> & PropParts<T, O>,
  L
> {
  const said = (by: B | '', what: string | Said<B>): Said<B> => (typeof what === 'string' ? [by, what] : what);
  const spoken: Record<string, Said<B>> = {};
  const options: Record<string, string> = {};
  const rows = steps.map((step, index) => {
    const id = index + 1;
    const question = said(asks, step.asks ?? '');
    if (step.asks) spoken[id] = question;
    if (step.also) spoken[`${id}_1`] = step.also;
    const by = step.speaks ?? replies;
    const given = step.replies ?? [];
    if (step.deed && step.deed !== true) spoken[`${id}04`] = said(by, step.deed);
    if (step.sooner) spoken[`${id}04`] = said(by, step.sooner);
    for (const [i, reply] of given.entries()) {
      const [option, says = option, answer] = typeof reply === 'string' ? [reply] : reply;
      options[`${id}0${i + 1}`] = option;
      spoken[`${id}0${i + 1}`] = [by, says];
      if (answer) spoken[`${id}0${i + 1}_1`] = said(question[0], answer);
    }
    if (step.turned) [options[`${id}04`], spoken[`${id}04`]] = [step.turned[0], [by, step.turned[1]]];
    const tips = step.tips ?? (given[0] ? toChoose(optionOf(given[0])) : '');
    const { asks: _, also, replies: __, speaks, deed, icons: ___, turned, sooner, ...row } = step;
    return {
      ...row,
      ...tipRow(id, tips),
      ...(mistake && { errorTips: mistake(tips, id) }),
      ...(deed && !step.leads && { deed: true }),
    };
  });
  const isInSight = (thing: string) => rest.things?.[thing] !== undefined && rest.things[thing].behind === undefined;
  for (const { id, takes = [], anytime } of rows)
    if (id > 1 && !anytime && [takes].flat().some(isInSight) && !(`not_${id}` in lines))
      throw new Error(
        `level ${rest.id} has no line "not_${id}" for whoever brings ${[takes].flat()} before question ${id}`,
      );
  const together = Object.fromEntries(
    Object.entries<ReplyBubble>(bubbles).flatMap(([name, bubble]) =>
      bubble.together ? [[name, bubble.together]] : [],
    ),
  );
  const solvedByDeed = rows.flatMap(({ id, deed }) => (deed ? id : []));
  const count = Math.max(...steps.map(step => step.replies?.length ?? 0));
  const answers = Object.keys(spoken).flatMap(name => [name, `${name}_1`]);
  const scene = story({
    component: 'ReplyDuelLevel',
    ...rest,
    familyCues: [
      'right',
      'wrong',
      'walking',
      ...rows.flatMap(({ id }) => [`done_${id}`, `${id}04`, `${id}04_1`]),
      ...answers,
    ],
    steps: rows,
    bubbles,
    lines: { ...spoken, ...lines } as Record<string, Said<B>>,
    data: dataFor<ReplyTable>({ options, together, visits, isQuiet }, data),
    game: {
      ...(room ? { imgNode: group(laidOut(game, [], { ...rest, room })) } : game),
      chooseLayer: columnOf
        ? column(count, columnOf === 'wide' ? WIDE : COLUMN)
        : buttons(
            count,
            steps.map(step => step.icons),
          ),
      lblTime: timeLabel(),
    },
  });
  return withParts(withFaces(scene, faces, solvedByDeed));
}
