// A shabby place is made new, spot by spot, with things that are all alike. The scene lists the spots, and this builds both
// of their pictures.

import { type Hex, line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Frame,
  group,
  type Known,
  type LevelScene,
  picture,
  type Thing,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { type AreaDragFrame, type AreaDragStory, areaDragScene, type Spot } from './areaDrag.scene.ts';

type XY = readonly [x: number, y: number];
/** A picture of a spot, so large, or any thing that has its own place. */
type Sight = readonly [what: Parameters<typeof picture>[0], size: number] | Thing<unknown, string, string>;

interface Renewal<B extends string> extends Omit<Spot<B>, 'area'> {
  /** Its middle, or where its pictures stand. A step of a prop has neither. */
  readonly at?: XY;
  readonly stands?: XY;
  /** How much of the scene takes the thing. */
  readonly reach?: XY;
  /** Opened later. */
  readonly hidden?: true;
  readonly was?: Sight;
  readonly becomes?: Sight;
  /** Things between it and the spot before. */
  readonly under?: Items;
}

const plaster = drawing(
  () => rect(0, 0, 1900, 500, '#4a3558', 0, 'opacity=".1"') + rect(0, 486, 1900, 14, '#ffffff', 0, 'opacity=".8"'),
  () => ({ x: 0, y: 0, width: 1900, height: 500 }),
);
/** A ceiling down to that height, for lamps to hang from and rain to drip through. */
export const ceiling = (y: number): Thing => picture(plaster, { at: [0, y + 250] });

/** A wooden board with words on it, hanging straight. */
export const board = (text: string, color: Hex) =>
  drawing(
    () =>
      rect(-100, -36, 200, 72, '#b98a55', 8) +
      rect(-94, -30, 188, 60, '#f0d3a2', 6) +
      written(text, -86, -25, 172, 50, color),
  );

/** It lies on the floor. */
export const strawMat = drawing(
  () =>
    shape('-100,0,0 -76,-52,0 76,-52,0 100,0,0', '#dcbb6c') +
    repeat(9, i => line(`${i * 24 - 96},-3 ${i * 18.4 - 73.6},-49`, '#b58f45', 3)) +
    line('-92,-16 92,-16', '#c9a557', 3) +
    line('-84,-34 84,-34', '#c9a557', 3),
);

interface RenovationStory<
  Behind extends Items,
  G extends Items,
  Spots extends readonly Renewal<B>[],
  B extends string,
  L extends string,
  T extends Items,
> extends Omit<AreaDragStory<G, readonly Spot<B>[], B, L, T>, 'spots'> {
  readonly behind: Behind;
  readonly spots: Spots;
}
type Looks<Spots extends readonly { readonly id: number }[]> = {
  readonly [name in `${'pa' | 'new'}_${Spots[number]['id']}`]: Item;
};

const isThing = (sight: Sight): sight is Thing<unknown, string, string> => !Array.isArray(sight);
const look = (sight: Sight | undefined, place: { readonly at?: XY; readonly stands?: XY }, hidden: boolean): Thing => {
  if (sight === undefined) return group({}, { hidden });
  if (isThing(sight)) return { ...sight, place: { ...sight.place, hidden } } as Thing;
  return picture(sight[0], { ...place, size: sight[1], hidden });
};

export function renovationScene<
  const Behind extends Items,
  const G extends Items,
  const Spots extends readonly Renewal<B>[],
  const B extends string,
  const L extends string,
  const T extends Items = Record<never, never>,
>({
  behind,
  spots,
  body,
  ...rest
}: RenovationStory<Behind, G, Spots & Known<Spots, Renewal<B>>, B, L, T>): LevelScene<
  AreaDragFrame<Behind & Looks<Spots> & G, Spots> & T & Frame<B>,
  L
> {
  const looks = spots.flatMap(({ id, at, stands, was, becomes, under = {} }): [string, Thing][] => {
    const place = { ...(at && { at }), ...(stands && { stands }) };
    return [
      ...(Object.entries(under) as [string, Thing][]),
      [`pa_${id}`, look(was, place, false)],
      [`new_${id}`, look(becomes, place, true)],
    ];
  });
  const areas = spots.map(
    ({ at, stands, reach = [130, 130], hidden, was: _, becomes: __, under: ___, ...spot }): Spot<B> => {
      const middle = at ?? (stands && ([stands[0], stands[1] + reach[1] / 2] as const));
      return middle ? { ...spot, area: [...reach, { at: middle, ...(hidden && { hidden }) }] } : spot;
    },
  );
  const scene = areaDragScene({
    component: 'RenovationLevelBase',
    ...rest,
    spots: areas,
    body: { ...behind, ...Object.fromEntries(looks), ...body },
  } as Parameters<typeof areaDragScene>[0]);
  return withParts(scene);
}
