// Errands with many things: two rows of them at the lower edge, all seen at once.

import type { PropName } from '../../../art/index.ts';
import {
  type Art,
  carried,
  fitted,
  group,
  picture,
  shelf,
  type Thing,
  TWO_SHELVES,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';

/** Its picture, and what it is called. */
type Good = readonly [what: Art | PropName, name: string];

const ROOM = 736;
const LONGEST = 8;

/** Up to sixteen things to carry, each with its name. What is put together only later is `hidden`. */
export function onTwoShelves<const G extends Readonly<Record<string, Good>>>(
  goods: G,
  hidden: readonly (keyof G)[] = [],
): Thing<{ readonly [N in keyof G]: Item }> {
  const names = Object.keys(goods);
  const long = Math.min(LONGEST, Math.ceil((names.length - hidden.length) / 2));
  const room = ROOM / long;
  const placeOf = (i: number) =>
    [((i % long) - (long - 1) / 2) * room, (i < long ? TWO_SHELVES.upper : TWO_SHELVES.lower) + 14] as const;
  const seen = names.filter(name => !hidden.includes(name));
  const things = names.map(name => {
    const [what, called] = goods[name]!;
    const size = Math.min(92, room - 6);
    const isHidden = hidden.includes(name);
    const label = words(called, { letters: 22 }, { at: [0, -66], size: [room - 2, 28] });
    return [
      name,
      carried(
        undefined,
        { at: isHidden ? [0, 0] : placeOf(seen.indexOf(name)), size: [room - 6, 104], hidden: isHidden },
        { look: picture(what, { size: fitted(what, size) }), hide: label },
      ),
    ] as const;
  });
  const board = { ...shelf, place: { ...shelf.place, at: [0, TWO_SHELVES.top] as const } };
  return group({ shelf: board, ...Object.fromEntries(things) }) as never;
}
