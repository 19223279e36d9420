// A room is made ready, thing by thing, before somebody comes in at its door.

import { type Hex, line } from '../../../art/draw.ts';
import { drawing, drawProp, moving, type PropName } from '../../../art/index.ts';
import {
  type Art,
  dataFor,
  type FieldsOf,
  type Find,
  type Frame,
  figure,
  fitted,
  group,
  type Heap,
  type Known,
  type LevelScene,
  laidOut,
  type Named,
  type Opener,
  onShelf,
  type PropParts,
  type Props,
  picture,
  type Room,
  type Says,
  type Spot,
  type Step,
  type StepParts,
  story,
  type Thing,
  type Told,
  type Tray,
  type TrayParts,
  tray as trayOf,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { DoorCheckLevelBase, DoorRules, DoorTable } from './DoorCheckLevelBase.ts';

type Look = Art | PropName;

/** A place at hand there, for a thumb. */
export const spot = (at: Spot, size = 140): Room => [size, size, { at }];

/** Changes of things once their areas are done. */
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

/** Lamps hang from the ceiling by it, on long phones too. */
export const cord = drawing(
  () => line('2,0 2,600', '#5b4a52', 3),
  () => ({ x: 0, y: 0, width: 4, height: 600 }),
);

/** The door is the last area, at the right edge of the room. Narrower than it looks: what is let go beside it shall not open it. */
export const DOOR: Room = [120, 300, { at: [310, -90] }];
/** Where each stands, and how large it is. */
const DOORS = { door: [-249, 0.95], palaceGate: [-186, 0.68], lift: [-227, 0.85], wardrobe: [-199, 0.72] } as const;
/** Opened at the end, or with the step `by`. `beyond` is the colour of what lies behind it. */
export const door = (
  what: keyof typeof DOORS = 'door',
  beyond?: Hex,
  by: number | 'open' = 'open',
): Thing<Record<never, never>> => {
  const [foot, scale] = DOORS[what];
  const place = { stands: [what === 'door' ? 290 : 275, foot], scale } as const;
  return group({
    [`after_${by}`]: picture(drawProp(what, { open: 1, ...(beyond && { beyond }) }), { ...place, hidden: true }),
    [`before_${by}`]: picture(what, place),
  }) as Thing<Record<never, never>>;
};

/** A text alone is said by "talk1". */
type Speech<B extends string> = string | Says<B>;
const saidBy = <B extends string>(says: Speech<B>) => (typeof says === 'string' ? ['talk1', says] : says) as Says<B>;

/** A step that tells everything in one place. */
interface Change<B extends string> extends Omit<Step<B>, 'says' | 'next'> {
  readonly says?: Speech<B>;
  /** A trap that doesn't wait for the end. */
  readonly atOnce?: true;
}

export type Goods = Parameters<typeof onShelf>[0];
const isTray = (tray: Tray | Heap | Goods): tray is Tray | Heap => typeof tray.count === 'number';

/**
 * The whole level in a few rows. `room` is behind everything, `scene` has the people and whatever else there is. A step that
 * doesn't say what it takes wants one of the things that are all alike.
 */
export function doorScene<
  const P extends Items,
  const Steps extends readonly Change<B>[],
  const B extends string,
  const L extends string,
  const R extends Items = Record<never, never>,
  const T extends Named<Find> = Record<never, never>,
  const O extends Named<Omit<Opener, 'says'> & { readonly says?: Speech<string> }> = Record<never, never>,
>({
  room,
  scene,
  steps,
  openers,
  tray,
  letsIn,
  handsOut,
  data,
  ...rest
}: Omit<Told<B, L>, 'set'> &
  DoorRules &
  Omit<Props<T & Known<T, Find>>, 'openers'> & {
    readonly openers?: O & Known<O, Opener>;
    readonly room?: R;
    readonly set?: FieldsOf<DoorCheckLevelBase>;
    readonly scene: P;
    readonly steps: Steps & Known<Steps, Change<B>>;
    /** Things that are all alike, side by side or in a heap, or each with its name. */
    readonly tray: Tray | Heap | Goods;
  }): LevelScene<
  { readonly scene: Item<R & P & StepParts<Steps> & PropParts<T, O>>; readonly puff: Item } & TrayParts & Frame<B>,
  L
> {
  const rows = steps.map(
    ({ says, ...step }): Step<B> => ({
      ...(step.by || step.takes ? {} : { takes: 'gold' }),
      ...step,
      ...(says && { says: saidBy(says) }),
    }),
  );
  const opened = Object.fromEntries(
    Object.entries(openers ?? {}).map(([name, { says, ...row }]): [string, Opener] => [
      name,
      { ...row, ...(says && { says: saidBy(says) }) },
    ]),
  );
  const whole = story({
    component: 'DoorCheckLevelBase',
    messageAt: [0, -392],
    ...rest,
    openers: opened,
    familyCues: ['open', 'come', 'leave'],
    steps: rows as readonly Step[] as readonly Step<never>[],
    data: dataFor<DoorTable>({ handsOut, letsIn: letsIn ?? steps.at(-1)!.id }, data),
    game: {
      scene: group(laidOut(scene, rows, { ...rest, openers: opened, ...(room && { room }) })),
      puff: figure(moving({ puff: 'puff' }, { animation: 'vanish' }), { hidden: true }),
      ...(isTray(tray) ? trayOf(tray) : { gold: group({}), goods: onShelf(tray) }),
    },
  });
  return withParts(whole);
}
