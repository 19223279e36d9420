// A room is made ready, thing by thing, before somebody comes in at its door.

import { type Hex, line } from '../../../art/draw.ts';
import { drawing, drawProp, moving, type PropName } from '../../../art/index.ts';
import {
  type AreaParts,
  type Art,
  areas,
  carried,
  component,
  type Frame,
  figure,
  fitted,
  group,
  type Heap,
  type LevelScene,
  onShelf,
  type Place,
  picture,
  type Room,
  type Said,
  type Step,
  story,
  type Thing,
  type Told,
  type Tray,
  type TrayParts,
  tableOf,
  tipRow,
  touched,
  tray as trayOf,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { Cue, Goes, Hand, OpenerRow, StepRow } from './DoorCheckLevelBase.ts';

type Spot = readonly [x: number, y: number];
type Look = Art | PropName;

/** What is at hand there, for a thumb. */
export const spot = (at: Spot, size = 140): Room => [size, size, { at }];

/** What becomes of things once their areas are done. */
export const turns = (things: {
  readonly [area: number]: readonly [before: Look, after: Look, at: Spot, size?: number];
}): Thing<Record<never, never>> =>
  group(
    Object.fromEntries(
      Object.entries(things).flatMap(([area, [before, after, at, size = 120]]) => [
        [`old_${area}`, picture(before, { at, size: fitted(before, size) })],
        [`new_${area}`, picture(after, { at, size: fitted(after, size), hidden: true })],
      ]),
    ),
  ) as Thing<Record<never, never>>;

/** On the wall, for two things. */
export const ledge = picture('wallShelf', { at: [-25, 212], size: 330 });

/** A line for the washing, slack in the middle. */
export const clothesline = drawing(
  () => line('0,6 130,20 260,6', '#8a7a70', 5),
  () => ({ x: 0, y: 0, width: 260, height: 26 }),
);

/** The door is the last area, at the right edge of the room. */
export const DOOR: Room = [170, 300, { at: [285, -90] }];
/** Where each stands, and how large it is. */
const DOORS = { door: [-249, 0.95], palaceGate: [-186, 0.68], lift: [-227, 0.85], wardrobe: [-199, 0.72] } as const;
/** Opened by its area. `beyond` is the colour of what lies behind it. */
export const door = (area: number, what: keyof typeof DOORS = 'door', beyond?: Hex): Thing<Record<never, never>> => {
  const [foot, scale] = DOORS[what];
  const place = { stands: [what === 'door' ? 290 : 275, foot], scale } as const;
  return group({
    [`new_${area}`]: picture(drawProp(what, { open: 1, ...(beyond && { beyond }) }), { ...place, hidden: true }),
    [`old_${area}`]: picture(what, place),
  }) as Thing<Record<never, never>>;
};

/** What has to be done or open before: steps by their numbers, openers by their names. */
type Cues = Cue | readonly Cue[];

/** A step that tells everything in one place: where something is, what becomes of it, and what is said. */
interface Change<B extends string> {
  readonly id: number;
  /** A mere trap has none. */
  readonly tips?: string;
  /** A text alone is said by "talk1". */
  readonly says?: string | Step<B>['says'];
  /** Its middle, or where its foot stands. */
  readonly at?: Spot;
  readonly on?: Spot;
  readonly size?: number;
  readonly was?: Look;
  /** What comes in its place, with its size where that is another one, or what it has on it from then on. */
  readonly now?: Look | readonly [Look, number];
  readonly gets?: Look | readonly [Look, number];
  /** Until then it moves by itself. */
  readonly moves?: 'float' | 'swing' | 'beat';
  /** The thing that belongs there: of several on the shelf, or one of `things`. */
  readonly takes?: string;
  /** Done by hand: nothing is brought there. "old_3" is what the finger touches. */
  readonly by?: Hand;
  /** Where things are dropped, if not there. */
  readonly area?: Room;
  /** It is seen, but nothing can be done there before this. */
  readonly after?: Cues;
  /** Nothing of it is seen before this. */
  readonly behind?: Cues;
  /** Steps that can't be done any more, and things that are gone. */
  readonly ends?: Cues;
  /** Doing it loses in the end, or `atOnce`, and this is why. With `unless` it only does so before that step. */
  readonly trap?: string;
  readonly unless?: number;
  readonly atOnce?: true;
  /** Until the level's code opens it. */
  readonly hidden?: true;
  /** Before the people, or behind them: what lies on the floor is before them. */
  readonly front?: boolean;
}

/** Something to open by hand: it gives way to `now`, and what is `behind` its name comes to light. */
interface Opener extends Pick<Place, 'at' | 'stands' | 'size' | 'scale'> {
  readonly by: Hand | 'carry';
  /** A place on something that is drawn already has only a size. */
  readonly was: Look | readonly [width: number, height: number];
  readonly now?: Look;
  /** Carried to this thing of the scene. */
  readonly onto?: string;
  readonly after?: Cues;
  readonly behind?: Cues;
  /** It is still there afterwards. */
  readonly stays?: true;
  readonly says?: string | Step<string>['says'];
  readonly front?: true;
}

/** Something to carry that doesn't lie on the shelf. */
interface Find extends Pick<Place, 'at' | 'stands' | 'angle'> {
  readonly what: Look;
  readonly size?: number;
  readonly behind?: Cues;
  /** What it looks like from a step on. */
  readonly turns?: { readonly [step: number]: Look };
}
type Named<T> = { readonly [name in string]: T };

/** Below this, things lie before people's feet. */
const FLOOR = -240;
const LEAST_ROOM = 100;
/** Covers what is below, the shelf included. */
const PAGE = { at: [0, 0], size: [750, 1334] } as const;

const list = (cues: Cues | undefined): readonly Cue[] => (cues === undefined ? [] : ([cues].flat() as readonly Cue[]));
const saidBy = (says: string | Step<string>['says']) => (typeof says === 'string' ? (['talk1', says] as const) : says);
const roomAt = ({ at, on = [0, 0] }: Change<string>, height: number): Spot => at ?? [on[0], on[1] + height / 2];

function looksOf(step: Change<string>): Record<string, Thing> {
  const { id, was, now, gets, by, size = 120 } = step;
  const shown = (what: Look, high: number, isLater?: true) => {
    const [width, height] = fitted(what, high);
    const on = isLater && gets && !now ? size * 0.8 : height;
    const has = step.moves && !isLater ? [component('NodeAnimation', { motion: step.moves })] : [];
    const hidden = isLater ?? step.behind !== undefined;
    const place = { at: roomAt(step, on), size: [width, height], hidden, has } as const;
    return by && !isLater ? touched(what, place) : picture(what, place);
  };
  const sized = (look: Change<string>['now'], usual: number) =>
    Array.isArray(look) ? (look as [Look, number]) : ([look as Look | undefined, usual] as const);
  const [later, high] = sized(now, size);
  const [more, wide] = sized(gets, size * 0.55);
  const [width, height, place] = areaOf(step);
  return {
    ...(was && { [gets && !now && !by ? `thing_${id}` : `old_${id}`]: shown(was, size) }),
    ...(by && !was && { [`old_${id}`]: touched([width, height], { ...place, hidden: step.behind !== undefined }) }),
    ...(later && { [`new_${id}`]: shown(later, high, true) }),
    ...(more && { [`after_${id}`]: shown(more, wide, true) }),
  };
}

function areaOf(step: Change<string>): Room {
  const side = Math.max(LEAST_ROOM, step.size ?? 120);
  const [width, height, place] = step.area ?? [side, side, { at: roomAt(step, step.size ?? 120) }];
  const isClosed = step.hidden || step.after !== undefined || step.behind !== undefined;
  return [width, height, { ...place, ...(isClosed && { hidden: true }) }];
}

function openerOf([name, { by, was, now, behind, at, stands, size, scale }]: [string, Opener]) {
  const place = { ...(at && { at }), ...(stands && { stands }), ...(size && { size }), ...(scale && { scale }) };
  const shut = { ...place, hidden: behind !== undefined };
  return {
    ...(now && { [`after_${name}`]: picture(now, { ...place, hidden: true }) }),
    [name]: by === 'carry' ? carried(was as Look, shut) : touched(was, shut),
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

export type Goods = Parameters<typeof onShelf>[0];
const isTray = (tray: Tray | Heap | Goods): tray is Tray | Heap => typeof tray.count === 'number';

type DoorFrame<G, T, O, Steps extends readonly { readonly id: number }[]> = {
  readonly scene: Item<
    G & { readonly [name in keyof T | keyof O]: Item } & {
      readonly [S in Steps[number] as S extends { readonly by: Hand } ? `old_${S['id']}` : never]: Item;
    }
  >;
  readonly areaRoot: Item<AreaParts<Steps>>;
  readonly puff: Item;
} & TrayParts;

/**
 * The whole level in a few rows. `room` is behind everything, `scene` has the people and whatever else there is, `openers` are
 * opened by hand, and `things` are found and carried somewhere.
 */
export function doorScene<
  const P extends Items,
  const Steps extends readonly Change<B>[],
  const B extends string,
  const L extends string,
  const R extends Items = Record<never, never>,
  const T extends Named<Find> = Record<never, never>,
  const O extends Named<Opener> = Record<never, never>,
>({
  room,
  scene,
  steps,
  things,
  openers,
  tray,
  letsIn,
  goes,
  pages = {},
  lines,
  data,
  ...rest
}: Told<B, L> & {
  readonly room?: R;
  readonly scene: P;
  readonly steps: Steps;
  /** Things that are all alike, side by side or in a heap, or each with its name. */
  readonly tray: Tray | Heap | Goods;
  readonly things?: T;
  readonly openers?: O;
  /** The step that lets somebody in, where it isn't the last one. With `false` nobody comes: it ends when all is done. */
  readonly letsIn?: number | false;
  /** Who or which bubble goes where, with a step, an opener or a line. */
  readonly goes?: Goes;
  /** Pictures that cover the scene from a line of the end on: "win2", "lose". That of "start" gives way to the scene after it. */
  readonly pages?: Named<Items>;
}): LevelScene<DoorFrame<R & P, T, O, Steps> & Frame<B>, L> {
  const placeOf = (step: Change<string>) => (step.at ?? step.on ?? step.area?.[2].at ?? [0, 0])[1];
  const isInFront = (step: Change<string>) => step.front ?? placeOf(step) < FLOOR;
  const looks = (inFront: boolean) =>
    group(Object.assign({}, ...steps.filter(step => isInFront(step) === inFront).map(looksOf)));
  const opened = (inFront: boolean) =>
    Object.assign(
      {},
      ...Object.entries(openers ?? {})
        .filter(([, one]) => (one.front ?? false) === inFront)
        .map(openerOf),
    );
  const said = [
    ...steps.map(({ id, says }) => [id, says] as const),
    ...Object.entries(openers ?? {}).map(([name, { says }]) => [name, says] as const),
  ].flatMap(([id, says]) => (says ? [{ id, says: saidBy(says as string) }] : []));
  const rows = steps.map(
    ({ id, takes, by, after, behind, ends, trap, unless, atOnce }): StepRow => ({
      id,
      ...(takes && { takes }),
      ...(by && { by }),
      after: list(after),
      behind: list(behind),
      ends: list(ends),
      ...(trap && { trap }),
      ...(unless && { unless }),
      ...(atOnce && { atOnce }),
    }),
  );
  const openerRows = Object.entries(openers ?? {}).map(
    ([name, { by, onto, after, behind, stays }]): OpenerRow => ({
      name,
      by,
      ...(onto && { onto }),
      after: list(after),
      behind: list(behind),
      ...(stays && { stays }),
    }),
  );
  const found = Object.entries(things ?? {});
  const whole = story({
    messageAt: [0, -392],
    ...rest,
    lines: { ...lines, ...tableOf(said as unknown as Step<B>[]).lines } as Record<string, Said<B>>,
    data: {
      ...data,
      TipsCfg: steps.flatMap(({ id, tips }) => (tips ? [tipRow(id, tips)] : [])),
      steps: rows,
      openers: openerRows,
      finds: found.map(([name, { behind }]) => ({ name, behind: list(behind) })),
      letsIn: letsIn ?? steps.at(-1)!.id,
      goes: goes ?? {},
    },
    game: {
      scene: group({
        ...room,
        ...opened(false),
        back: looks(false),
        ...scene,
        ...opened(true),
        front: looks(true),
        ...Object.fromEntries(found.map(findOf)),
      }),
      areaRoot: areas(steps.map(step => [step.id, areaOf(step)])),
      puff: figure(moving({ puff: 'puff' }, { animation: 'vanish' }), { hidden: true }),
      ...(isTray(tray) ? trayOf(tray) : { gold: group({}), goods: onShelf(tray) }),
      ...Object.fromEntries(
        Object.entries(pages).map(([line, page]) => [
          `page_${line}`,
          group(page, { ...PAGE, hidden: line !== 'start' }),
        ]),
      ),
    },
  });
  const names = new Set<Cue>([...rows.map(({ id }) => id), ...Object.keys(openers ?? {})]);
  const cues = [...rows, ...openerRows].flatMap(row => [...row.after, ...row.behind]);
  for (const cue of [...cues, ...found.flatMap(([, { behind }]) => list(behind))])
    if (!names.has(cue)) throw new Error(`level ${rest.id} has no step or opener "${cue}"`);
  return withParts(whole);
}
