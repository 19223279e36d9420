// A room that is made ready for somebody behind its door, thing by thing.

import { drawProp, type PropName } from '../../../art/index.ts';
import { type Art, fitted, group, picture, type Room, type Thing } from '../../../workshop/kit/index.ts';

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

/** The door is the last area, at the right edge of the room. */
export const DOOR: Room = [170, 300, { at: [285, -90] }];
export const door = (area: number, what: 'door' | 'palaceGate' = 'door'): Thing<Record<never, never>> => {
  const place = { stands: [what === 'door' ? 290 : 275, -260], scale: what === 'door' ? 0.95 : 0.68 } as const;
  return group({
    [`new_${area}`]: picture(drawProp(what, { open: 1 }), { ...place, hidden: true }),
    [`old_${area}`]: picture(what, place),
  }) as Thing<Record<never, never>>;
};
