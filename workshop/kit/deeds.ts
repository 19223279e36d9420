// How a step is done, told in its row: what is dropped where, what a finger does, what has to be opened, found or done before.
// Every family's `steps` know these words, so that a level is nearly all data.

import { drawProp, type PropName } from '../../art/index.ts';
import type { SoundRecipe } from '../../art/sound/index.ts';
import type { Item, Items } from '../../game/common/scene.ts';
import type { Cue, Hand } from '../../game/stagecraft/deeds.ts';
import type { StepRow, StepTable } from '../../game/stagecraft/StepLevel.ts';
import type { ToolMotion } from '../../game/stagecraft/toolWork.ts';
import { type Art, fitted } from './art.ts';
import { areas, carried, type Room, touched } from './boxes.ts';
import type { Says } from './said.ts';
import { component, group, type Place, picture, type Thing } from './scene.ts';

export type Spot = readonly [x: number, y: number];
type Look = Art | PropName;
/** Steps by their numbers, openers by their names. */
type Cues = Cue | readonly Cue[];
const list = <T>(one: T | readonly T[] | undefined): readonly T[] =>
  one === undefined ? [] : ([one].flat() as readonly T[]);
const some = <T>(one: T | readonly T[] | undefined) => (one === undefined ? undefined : list(one));
const rowsOf = <T, Row>(things: Named<T>, rowOf: (name: string, thing: T) => Row): readonly Row[] | undefined =>
  Object.keys(things).length > 0 ? Object.entries(things).map(([name, thing]) => rowOf(name, thing)) : undefined;

/** How a step is done. Without any of this, the family's code or the names of boxes say it. */
export interface Deed {
  /** Any of these is dropped there: things of the scene, or "gold", the tray's. */
  readonly takes?: string | readonly string[];
  /** Done with the last of them: all rubbish into the bin, all screws. The line "each_3" is said of the others. */
  readonly all?: true;
  /** Where, if the step has no place of its own (`at`, `on` or `area`): any of these. */
  readonly onto?: string | readonly string[];
  /** Done by hand, and nothing is brought. */
  readonly by?: Hand;
  /**
   * Done only when it has been done so often. What is touched stays, and the lines "each_3", "each_3_2" … are said of the others.
   */
  readonly times?: number;
  /** The thing that the finger touches, if not the step's own (`was`). */
  readonly of?: string | readonly string[];
  /** Everything is seen, but nothing can be done before this. */
  readonly after?: Cues;
  /** Nothing of it is seen before this. */
  readonly behind?: Cues;
  /** Steps that can't be done any more, and things that are gone. */
  readonly ends?: Cues;
  /** It loses, and this is why. */
  readonly trap?: true | string;
  /** The tool is seen at work there before anything comes of it. */
  readonly works?: ToolMotion;
  /** Who is given something, as the tip says ("拖动手机给妈妈"), keeps it in his hand, unless it is `gone`: eaten, thrown, used up. */
  readonly gone?: true;
  /** What was dropped flies home, and can be used again. */
  readonly returns?: true;
  /** It only loses before these are done. Then it is a step like others, or nothing any more if it is `extra`. */
  readonly unless?: Cues;
}

/** Where a step is, what is seen there, and what becomes of it. */
export interface Sight {
  /** Its middle, or where its foot stands. */
  readonly at?: Spot;
  readonly on?: Spot;
  /** The longer side of what is seen, 120 if nothing is said: a tall thing's height, a flat thing's width. */
  readonly size?: number;
  readonly was?: Look;
  /** The look that comes in its place, with its size where that is another one. */
  readonly now?: Look | readonly [Look, number];
  /** What it has on it from then on, with its size, and how far from the middle: on a face, perhaps. */
  readonly gets?: Look | readonly [Look, number, Spot?];
  /** Until then it moves by itself. */
  readonly moves?: 'float' | 'swing' | 'beat';
  /** Where things are dropped, if not there. */
  readonly area?: Room;
  /** Before the people, or behind them: what lies on the floor is before them. */
  readonly front?: boolean;
}

/** Something to open by hand: it gives way to `now`, and what is `behind` its name comes to light. */
export interface Opener extends Pick<Place, 'at' | 'stands' | 'scale'> {
  /** Its longer side, or width and height. */
  readonly size?: Place['size'];
  readonly by: Hand | 'carry';
  /** A place on something that is drawn already has only a size. Without it the scene has the thing itself, on a shelf. */
  readonly was?: Look | readonly [width: number, height: number];
  /** With its size where that is another one. Without it, a drawer or a box that lies in front looks open, and other things are gone. */
  readonly now?: Look | readonly [Look, number];
  /** Carried to this thing of the scene. */
  readonly onto?: string;
  readonly after?: Cues;
  readonly behind?: Cues;
  /** Steps that can't be done any more, and things that are gone: what is cut up, what is covered. */
  readonly ends?: Cues;
  /** It is still there afterwards. */
  readonly stays?: true;
  /** What is carried is a tool, and is seen at work there before anything comes of it. */
  readonly works?: ToolMotion;
  readonly says?: Says<string>;
  readonly front?: true;
}

/** Something to carry that lies in the scene. */
export interface Find extends Pick<Place, 'at' | 'stands' | 'angle'> {
  readonly what: Look;
  /** Its longer side, 100 if nothing is said. */
  readonly size?: number;
  readonly behind?: Cues;
  /** Its look from a step on. */
  readonly turns?: { readonly [step: number]: Look };
}

export type Named<T> = { readonly [name in string]: T };
type WordOf<Row> = Row extends unknown ? keyof Row : never;
type WordIn<Rows> = WordOf<Rows extends readonly (infer One)[] ? One : Rows[keyof Rows]>;
/**
 * These rows, or things by their names, if `Row` knows all their words. Where a builder reads types off what is written,
 * a misspelt word would be silent otherwise.
 */
export type Known<Rows, Row> = [Exclude<WordIn<Rows>, WordOf<Row>>] extends [never]
  ? Rows
  : { readonly [I in keyof Rows]: { readonly [Word in Exclude<keyof Rows[I], WordOf<Row>>]: NoSuchWord<Word> } };
/** The error of a misspelt word names it. */
interface NoSuchWord<Word> {
  readonly noRowHas: Word;
}
/** The options of a family's builder besides its steps. */
export interface Props<T extends Named<Find> = Named<Find>, O extends Named<Opener> = Named<Opener>> {
  /** Found and carried. */
  readonly things?: T;
  /** Opened by hand. */
  readonly openers?: O;
  /** Pictures that cover the scene from a line on: "win2", "lose". */
  readonly pages?: Named<Items>;
}
export type PropParts<T, O> = { readonly [name in keyof T | keyof O]: Item };
/** The parts of the steps that players touch: what is handled, and the places that take things. */
export type StepParts<Steps extends readonly { readonly id: number }[]> = {
  readonly [S in Steps[number] as
    | (S extends { readonly by: Hand; readonly of?: undefined }
        ? `old_${S['id']}`
        : S extends { readonly at: Spot } | { readonly on: Spot } | { readonly area: Room }
          ? `area_${S['id']}`
          : never)
    | (S extends { readonly now: object | string } ? `new_${S['id']}` : never)]: Item;
};

/** The tip of a step speaks of giving, and not of something done to a face or to hair. */
const isGift = (tips = ''): boolean =>
  /拖动[^，]*给/.test(tips) && !/给[^，]*(头|头发|脸|眼睛|眉毛|鼻子|嘴|嘴巴|耳朵|牙)$/.test(tips);

/** The fields of a step's row that the level's code reads. */
export const deedOf = ({
  takes,
  onto,
  by,
  times,
  of,
  all,
  after,
  behind,
  ends,
  trap,
  errorTips,
  unless,
  gone,
  returns,
  works,
  tips,
}: Deed & Pick<StepRow, 'tips' | 'errorTips'>) =>
  ({
    given: !gone && !works && isGift(tips) ? true : undefined,
    takes: some(takes),
    onto: some(onto),
    by,
    times,
    of: some(of),
    all,
    returns,
    works,
    after: some(after),
    behind: some(behind),
    ends: some(ends),
    trap: trap ? true : undefined,
    errorTips: typeof trap === 'string' ? trap : errorTips,
    unless: some(unless),
  }) satisfies Partial<StepRow>;

/** The sounds of the tools at work. */
export function workSounds(rows: readonly Pick<Deed, 'works'>[]): Readonly<Record<string, SoundRecipe>> {
  const motions = new Set(rows.flatMap(({ works }) => works ?? []));
  return Object.fromEntries([...motions].map(motion => [`work_${motion}`, WORK_SOUNDS[motion]]));
}
const WORK_SOUNDS: { readonly [motion in ToolMotion]: SoundRecipe } = {
  rub: { sound: 'scratch' },
  dab: { sound: 'pop' },
  hit: { sound: 'hammer' },
  pour: { sound: 'pour' },
  blow: { sound: 'wind' },
  shake: { sound: 'boing' },
};

/** The tables of what is opened and found. */
export const propTable = ({ things = {}, openers = {} }: Props): Pick<StepTable, 'openers' | 'finds'> => ({
  openers: rowsOf(openers, (name, { by, onto, ends, stays, works, after, behind }) => ({
    name,
    by,
    onto,
    ends: some(ends),
    stays,
    works,
    after: some(after),
    behind: some(behind),
  })),
  finds: rowsOf(things, (name, { behind }) => ({ name, behind: some(behind) })),
});

// ---- what is seen ----------------------------------------------------------------------------------

/** Below this, things lie before people's feet. */
const FLOOR = -240;
const LEAST_ROOM = 100;
/** Covers what is below, the shelf included. */
const PAGE = { at: [0, 0], size: [750, 1334] } as const;

type Step = { readonly id: number } & Deed & Sight;

const roomAt = ({ at, on = [0, 0] }: Sight, height: number): Spot => at ?? [on[0], on[1] + height / 2];
const hasPlace = ({ at, on, area }: Sight) => (at ?? on ?? area) !== undefined;

/** A look, and its longer side. */
const sized = <Size>(look: Sight['gets'], usual: Size): readonly [Look | undefined, Size | number, Spot?] =>
  Array.isArray(look) ? (look as [Look, number, Spot?]) : [look as Look | undefined, usual];

/**
 * A thing of the scene that step `id` touches or changes: "old_3", "new_3", "after_3", or "thing_3" if it only gets something.
 */
function looksOf(step: Step): Record<string, Thing> {
  const { id, was, now, gets, by, of, size = 120 } = step;
  const isTouched = by !== undefined && of === undefined;
  const shown = (what: Look, high: number, isLater?: true, [aside, above]: Spot = [0, 0]) => {
    const [width, height] = fitted(what, high);
    const on = isLater && gets && !now ? size * 0.8 : height;
    const has = step.moves && !isLater ? [component('NodeAnimation', { motion: step.moves })] : [];
    const hidden = isLater ?? step.behind !== undefined;
    const [x, y] = roomAt(step, on);
    const place = { at: [x + aside, y + above], size: [width, height], hidden, has } as const;
    return isTouched && !isLater ? touched(what, place) : picture(what, place);
  };
  const [later, high] = sized(now, size);
  const [more, wide, where] = sized(gets, size * 0.55);
  const [width, height, place] = roomOf(step);
  return {
    ...(was && { [gets && !now && !isTouched ? `thing_${id}` : `old_${id}`]: shown(was, size) }),
    ...(isTouched &&
      !was &&
      hasPlace(step) && { [`old_${id}`]: touched([width, height], { ...place, hidden: step.behind !== undefined }) }),
    ...(later && { [`new_${id}`]: shown(later, high, true) }),
    ...(more && { [`after_${id}`]: shown(more, wide, true, where) }),
  };
}

function roomOf(step: Step): Room {
  const side = Math.max(LEAST_ROOM, step.size ?? 120);
  const [width, height, place] = step.area ?? [side, side, { at: roomAt(step, step.size ?? 120) }];
  return [width, height, { ...place, ...(step.behind !== undefined && { hidden: true }) }];
}

/** The places of steps that take things: "area_3". */
const stepAreas = (steps: readonly Step[]): Thing =>
  areas(steps.filter(step => hasPlace(step) && !step.onto).map(step => [step.id, roomOf(step)]));

const isRoom = (look: NonNullable<Opener['was']>): look is readonly [number, number] => Array.isArray(look);

/** As wide as the thing itself: on a shelf another one is beside it. */
const squareOn = (look: Look, size: number): readonly [number, number] => {
  const [width] = fitted(look, size);
  return [width, width];
};

/** Behind larger things somebody stands already, and what is swiped sideways makes way. */
const OPENS: readonly Opener['by'][] = ['tap', 'double', 'hold', 'up', 'down'];
/** Small things that lie in front look open once they are opened, if the art kit draws them so: drawers, boxes, bins. */
function openLook({ by, was, front, stays }: Opener): Look | undefined {
  if (typeof was !== 'string' || was.includes(':') || !front || stays || !OPENS.includes(by)) return undefined;
  const open = drawProp(was, { open: 1 });
  return open.svg() === drawProp(was).svg() ? undefined : open;
}

function openerOf([name, opener]: [string, Opener]) {
  const { by, was, now = openLook(opener), behind, at, stands, size, scale } = opener;
  if (!was) return {};
  const place = { ...(at && { at }), ...(stands && { stands }), ...(scale && { scale }) };
  const asLarge = (look: Opener['was'], large = size) => {
    const isLook = look && !isRoom(look);
    return large && { size: typeof large === 'number' && isLook ? fitted(look, large) : large };
  };
  const shut = { ...place, ...asLarge(was), hidden: behind !== undefined };
  const [open, large] = sized(now, size);
  return {
    ...(open && { [`after_${name}`]: picture(open, { ...place, ...asLarge(open, large), hidden: true }) }),
    [name]:
      by === 'carry'
        ? carried(was as Look, { ...shut, ...(typeof size === 'number' && { reach: squareOn(was as Look, size) }) })
        : touched(was, shut),
  };
}

function findOf([name, { what, size = 100, behind, turns = {}, ...place }]: [string, Find]): [string, Thing] {
  const looks = Object.entries(turns);
  const where = { ...place, hidden: behind !== undefined };
  if (looks.length === 0) return [name, carried(what, { ...where, size: fitted(what, size), reach: [size, size] })];
  const first = { [`before_${looks[0]![0]}`]: picture(what, { size: fitted(what, size) }) };
  const later = looks.map(([step, look]) => [
    `after_${step}`,
    picture(look, { size: fitted(look, size), hidden: true }),
  ]);
  return [name, carried(undefined, { ...where, size: [size, size] }, { ...first, ...Object.fromEntries(later) })];
}

/** All that steps, openers and things have in a scene: what is `behind` the people, what is before them, and what is carried. */
export function sights(steps: readonly Step[], { things = {}, openers = {} }: Props) {
  const heightOf = (step: Step) => (step.at ?? step.on ?? step.area?.[2].at ?? [0, 0])[1];
  const isInFront = (step: Step) => step.front ?? heightOf(step) < FLOOR;
  /** What lies in a thing lies as far in front as that. */
  const isBefore = ({ front, behind }: Opener): boolean => front ?? list(behind).some(cue => openers[cue]?.front);
  const part = (inFront: boolean): Record<string, Thing> => {
    const opened = Object.entries(openers).filter(([, one]) => isBefore(one) === inFront);
    const looks = steps.filter(step => isInFront(step) === inFront);
    return Object.assign({}, ...opened.map(openerOf), ...looks.map(looksOf));
  };
  return {
    behind: part(false),
    front: part(true),
    carried: Object.fromEntries(Object.entries(things).map(findOf)) as Record<string, Thing>,
  };
}

/**
 * Things that players touch, in the order in which they lie: the `room`, what hangs and stands there, the
 * people and all else, what lies on the floor, what is carried, and the places that take things.
 */
export function laidOut(
  game: Items,
  steps: readonly Step[],
  { room, ...props }: Props & { readonly room?: Items },
): Items {
  const { behind, front, carried: finds } = sights(steps, props);
  const there = room ? { ...room, ...behind, ...game } : { ...game, ...behind };
  const places = steps.some(hasPlace) && { areaRoot: stepAreas(steps) };
  const isOwn = (name: string) => name.startsWith('after_') && name in there; // the scene shows what is there when it is open
  const opened = Object.entries(front).filter(([name]) => !isOwn(name));
  return { ...there, ...Object.fromEntries(opened), ...places, ...finds };
}

/** "page_win2" covers the scene from that line on; that of "start" or "begin" until the play begins. */
export const pagesOf = (pages: Named<Items> = {}): Record<string, Thing> =>
  Object.fromEntries(
    Object.entries(pages).map(([line, page]) => [
      `page_${line}`,
      group(page, { ...PAGE, hidden: line !== 'start' && line !== 'begin' }),
    ]),
  );
