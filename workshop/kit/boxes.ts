// Boxes, the things that players touch in a scene: to carry, and to tap, swipe or hold.

import type { PropName } from '../../art/index.ts';
import type { Item, Items } from '../../game/common/scene.ts';
import type { Art } from './art.ts';
import { area, group, type Place, picture, type Thing } from './scene.ts';

type None = Record<never, never>;

interface Carriage {
  /**
   * What the hand holds, where that is really another thing. Where the scene draws the thing itself, the hand takes what goes from
   * there as it is lifted.
   */
  readonly inHand?: Art | PropName;
  /** Takes touches and drops so far round its middle: for things as thin as a nail. */
  readonly reach?: readonly [width: number, height: number];
}

/** A thing to carry, with whatever is on it. */
export const carried = (
  what: Art | PropName | undefined,
  place: Place & Carriage = {},
  on: Items = {},
): Thing<None> => {
  const { inHand, reach, ...rest } = place;
  const parts = { ...on, move: area([0, 0]), ...(inHand && { sp: picture(inHand, { hidden: true }) }) };
  if (what && reach) {
    const { size, stands, ...there } = rest;
    const half = reach[1] / 2;
    const look = picture(what, { size, ...(stands && { stands: [0, -half] }) });
    const at = stands && ([stands[0], stands[1] + half] as const);
    return group({ look, ...parts }, { ...there, ...(at && { at }), size: reach }) as Thing<None>;
  }
  return (what ? picture(what, rest, parts) : { parts, place: rest }) as Thing<None>;
};

/** How large a place is that takes things, and where. */
export type Room = readonly [width: number, height: number, place: Place];

export type AreaParts<Steps extends readonly { readonly id: number }[]> = {
  readonly [S in Steps[number] as `area_${S['id']}`]: Item;
};

/** Places to drop things on, by their numbers: "area_3". Later ones lie above earlier ones. */
export const areas = (rooms: readonly (readonly [id: number | string, room: Room])[]): Thing =>
  group(Object.fromEntries(rooms.map(([id, [width, height, place]]) => [`area_${id}`, area([width, height], place)])));

/** A thing to tap, swipe or hold. Without a picture it is a place on something that is drawn already. */
export const touched = (
  what: Art | PropName | readonly [width: number, height: number],
  place: Place = {},
  on: Items = {},
): Thing<None> => {
  const parts = { ...on, click: area([0, 0]) };
  return (
    Array.isArray(what) ? area(what as [number, number], place, parts) : picture(what as Art | PropName, place, parts)
  ) as Thing<None>;
};
