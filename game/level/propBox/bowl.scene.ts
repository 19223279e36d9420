// Guests at a stand get their bowls filled, each with what he wants in it.

import type { PropName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  figure,
  onTwoShelves,
  picture,
  type Thing,
  type View,
} from '../../../workshop/kit/index.ts';
import { carried } from './propBox.scene.ts';

const hidden = true;
/** Where things lie in the bowl, seen from its middle. */
const SPOTS = [
  [-38, 26],
  [0, 34],
  [38, 26],
  [-20, 50],
  [20, 50],
  [0, 62],
  [-45, 46],
  [45, 46],
] as const;

export interface Food {
  readonly card: readonly [what: Art | PropName, name: string];
  /** So many of it fit into one bowl. */
  readonly most?: number;
}

const cookSk = (cook: Actor) => figure(cook, { at: [-235, -325], scale: 0.9 });

/** The cook and his first guest, with the bowl held up between them: the level's picture in the list. */
export const atTheStand = (place: Thing, cook: Actor, guest: Actor, full: Art | PropName): View => ({
  at: [0, 30],
  width: 740,
  of: {
    place,
    cook: cookSk(cook),
    guest: figure(guest, { at: [190, -325], scale: 0.95 }),
    bowl: picture(full, { at: [-30, -60], size: 190 }),
  },
});

/** The stand, its cook, the guests, the bowl and all that goes into it. */
export function bowlStand(place: Thing, cook: Actor, guests: readonly Actor[], foods: readonly Food[]) {
  const looks = foods.flatMap(({ card: [what], most = 1 }, i) =>
    Array.from({ length: most }, (_, n): [string, Thing] => {
      const [x, y] = SPOTS[(i + n * 3) % SPOTS.length]!;
      return [n ? `in_${i + 1}_${n + 1}` : `in_${i + 1}`, picture(what, { at: [x, y], size: 62, hidden })];
    }),
  );
  return {
    place,
    hostSk: cookSk(cook),
    ...Object.fromEntries(
      guests.map((who, i) => [`guest${i + 1}`, figure(who, { at: [190, -325], scale: 0.95, hidden })]),
    ),
    area_role: area([230, 430], { at: [195, -110] }),
    table: picture('table', { stands: [-40, -345], size: [230, 130] }),
    bowl: carried('bowl', { at: [-40, -185], size: 150 }, Object.fromEntries(looks)),
    list: onTwoShelves(Object.fromEntries(foods.map(({ card }, i) => [`food_${i + 1}`, card]))),
  };
}
