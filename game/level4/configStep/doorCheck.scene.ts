// A room that is made ready for somebody behind its door, thing by thing.

import { type Hex, line } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName } from '../../../art/index.ts';
import {
  type Art,
  component,
  fitted,
  group,
  picture,
  type Room,
  type Step,
  type Thing,
  type Told,
  type Tray,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { type Goods, goalAreaScene } from './goalArea.scene.ts';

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
/** Opened by its area, or by the level: "old_men" and "new_men". `beyond` is the colour of what lies behind it. */
export const door = (
  area: number | 'men',
  what: keyof typeof DOORS = 'door',
  beyond?: Hex,
): Thing<Record<never, never>> => {
  const [foot, scale] = DOORS[what];
  const place = { stands: [what === 'door' ? 290 : 275, foot], scale } as const;
  return group({
    [`new_${area}`]: picture(drawProp(what, { open: 1, ...(beyond && { beyond }) }), { ...place, hidden: true }),
    [`old_${area}`]: picture(what, place),
  }) as Thing<Record<never, never>>;
};

/** A step that tells everything in one place: where something is, what becomes of it, and what is said. */
interface Change<B extends string> {
  readonly id: number;
  readonly tips: string;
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
  /** Of several things on the shelf, the one that belongs there. */
  readonly takes?: string;
  /** Where things are dropped, if not there. */
  readonly area?: Room;
  /** Until another step opens it. */
  readonly hidden?: true;
  /** Something is before it: nothing of it is seen until the level brings it to light. */
  readonly behind?: true;
  /** Before the people, or behind them: what lies on the floor is before them. */
  readonly front?: boolean;
}

/** Below this, things lie before people's feet. */
const FLOOR = -240;
const LEAST_ROOM = 100;

const middleOf = ({ at, on = [0, 0] }: Change<string>, height: number): Spot => at ?? [on[0], on[1] + height / 2];

function looksOf(step: Change<string>): Record<string, Thing> {
  const { id, was, now, gets, size = 120 } = step;
  const shown = (what: Look, high: number, isLater?: true) => {
    const [width, height] = fitted(what, high);
    const on = isLater && gets && !now ? size * 0.8 : height;
    const has = step.moves && !isLater ? [component('NodeAnimation', { motion: step.moves })] : [];
    const hidden = isLater ?? step.behind;
    return picture(what, { at: middleOf(step, on), size: [width, height], hidden, has });
  };
  const sized = (look: Change<string>['now'], usual: number) =>
    Array.isArray(look) ? (look as [Look, number]) : ([look as Look | undefined, usual] as const);
  const [later, high] = sized(now, size);
  const [more, wide] = sized(gets, size * 0.55);
  return {
    ...(was && { [gets && !now ? `thing_${id}` : `old_${id}`]: shown(was, size) }),
    ...(later && { [`new_${id}`]: shown(later, high, true) }),
    ...(more && { [`after_${id}`]: shown(more, wide, true) }),
  };
}

/** The whole room in a few rows: `room` is behind everything, `scene` has the people and whatever else there is. */
export function doorScene<
  const R extends Items,
  const P extends Items,
  const Steps extends readonly Change<B>[],
  const B extends string,
  const L extends string,
>({
  room,
  scene,
  steps,
  ...rest
}: Told<B, L> & { readonly room: R; readonly scene: P; readonly steps: Steps; readonly tray: Tray | Goods }) {
  const placeOf = (step: Change<string>) => (step.at ?? step.on ?? step.area?.[2].at ?? [0, 0])[1];
  const isInFront = (step: Change<string>) => step.front ?? placeOf(step) < FLOOR;
  const looks = (inFront: boolean) =>
    group(Object.assign({}, ...steps.filter(step => isInFront(step) === inFront).map(looksOf)));
  return goalAreaScene({
    ...rest,
    scene: { ...room, back: looks(false), ...scene, front: looks(true) } as unknown as R & P,
    steps: steps.map(step => {
      const { id, tips, takes, says, area, size = 120, hidden = step.behind } = step;
      const side = Math.max(LEAST_ROOM, size);
      const [width, height, place] = area ?? [side, side, { at: middleOf(step, size) }];
      return {
        id,
        tips,
        ...(takes && { takes }),
        area: [width, height, { ...place, ...(hidden && { hidden }) }],
        ...(says && { says: (typeof says === 'string' ? ['talk1', says] : says) as Step<B>['says'] }),
      };
    }) as unknown as {
      readonly [K in keyof Steps]: Steps[K] & { readonly area: Room; readonly says?: Step<B>['says'] };
    },
  });
}
