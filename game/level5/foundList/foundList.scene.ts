// Things are found in a picture, and fill a list.

import type { PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  counter,
  type Frame,
  fitted,
  foundRing,
  foundShelf,
  group,
  type Known,
  type LevelScene,
  type Place,
  picture,
  type Said,
  story,
  type Told,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

/** Where a thing lies, how large, and how it is turned. */
export type Spot = readonly [x: number, y: number, size?: number, angle?: number];

/** Something wanted, and every place where it lies. */
interface Wanted<B extends string> {
  readonly id: number;
  readonly name: string;
  readonly icon: Art | PropName;
  readonly spots: readonly Spot[];
  readonly says?: Said<B>;
}

interface Search<
  P extends Items,
  Front extends Items,
  W extends readonly Wanted<B>[],
  B extends string,
  L extends string,
> extends Told<B, L> {
  /** Behind the things. */
  readonly picture: P;
  readonly wanted: W;
  /** Before them. */
  readonly front: Front;
}
type SearchParts<W extends readonly { readonly id: number }[]> = {
  readonly lblCount: Item;
  readonly spots: Item<{ readonly [S in W[number] as `spot${S['id']}`]: Item }>;
  readonly places: Item<{ readonly [S in W[number] as `place${S['id']}_1` | `place${S['id']}_2`]: Item }>;
};

const SIZE = 90;
const TOUCHED = 84;

export function foundListScene<
  const P extends Items,
  const Front extends Items,
  const W extends readonly Wanted<B>[],
  const B extends string,
  const L extends string,
>({
  picture: below,
  wanted,
  front,
  lines,
  data,
  ...rest
}: Search<P, Front, W & Known<W, Wanted<B>>, B, L>): LevelScene<P & Front & SearchParts<W> & Frame<B>, L> {
  const each = <T>(make: (thing: Wanted<B>) => readonly (readonly [string, T])[]) =>
    Object.fromEntries(wanted.flatMap(make));
  const numbered = <T>({ id, spots }: Wanted<B>, name: string, make: (spot: Spot) => T) =>
    spots.map((spot, i) => [`${name}${id}_${i + 1}`, make(spot)] as const);
  const lying = (icon: Art | PropName, [x, y, size = SIZE, angle]: Spot): Place => ({
    at: [x, y],
    size: fitted(icon, size),
    ...(angle && { angle }),
  });
  const scene = story({
    ...rest,
    lines: { ...lines, ...each(({ id, says }) => (says ? [[`${id}`, says] as const] : [])) } as Record<string, Said<B>>,
    data: { ...data, rows: wanted.map(({ id, name }) => ({ id, name, iconId: `card${id}` })) },
    game: {
      ...below,
      things: group(each(thing => numbered(thing, 'thing', spot => picture(thing.icon, lying(thing.icon, spot))))),
      redCircleLayer: group(
        each(thing => [
          [
            `rc${thing.id}`,
            group(
              Object.fromEntries(
                numbered(thing, 'ring', ([x, y, size = SIZE]) => picture(foundRing, { at: [x, y], size: size + 30 })),
              ),
              {
                opacity: 0,
              },
            ),
          ],
        ]),
      ),
      ...front,
      spots: group(
        each(thing => [
          [
            `spot${thing.id}`,
            group(
              Object.fromEntries(
                numbered(thing, 'place', ([x, y, size = SIZE]) => {
                  const touched = Math.max(TOUCHED, size);
                  return area([touched, touched], { at: [x, y] });
                }),
              ),
            ),
          ],
        ]),
      ),
      lblCount: counter(),
      ...foundShelf(wanted),
    },
  });
  return withParts(scene);
}
