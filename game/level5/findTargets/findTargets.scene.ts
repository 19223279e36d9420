// Pictures full of people or things to find: grey until they are found.

import {
  type Art,
  area,
  counter,
  type Frame,
  group,
  type LevelScene,
  type Place,
  picture,
  type Standee,
  type Story,
  story,
  timeLabel,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

interface Hideout {
  readonly what: Art;
  readonly place: Place;
  /** What of it a finger may hit, if not all. */
  readonly size?: readonly [width: number, height: number];
  readonly tip: string;
  /** Hidden until the level uncovers it. */
  readonly hidden?: true;
  /** Drawn before it and hiding a part of it. */
  readonly behind?: Items;
}

/** Everybody of a crowd, with the tip that leads to him. */
export const inCrowd = <Names extends string>(
  people: { readonly [N in Names]: Standee },
  tips: { readonly [N in Names]: string },
) =>
  Object.fromEntries(
    (Object.entries(people) as [Names, Standee][]).map(([name, { who, at, size }]): [Names, Hideout] => [
      name,
      { what: who, place: { stands: at }, size, tip: tips[name] },
    ]),
  ) as { readonly [N in Names]: Hideout };

interface FindStory<T extends Readonly<Record<string, Hideout>>, G extends Items, B extends Items, L extends string>
  extends Omit<Story<G, never, L>, 'game' | 'bubbles'> {
  /** Below everybody. */
  readonly picture: G;
  /** From the back to the front. */
  readonly targets: T;
  /** What players move out of the way: `touched` and `carried` things. */
  readonly boxes?: B;
}
type FindParts<T, B> = Frame<never> & { readonly [N in keyof T]: Item } & {
  readonly imgNode: Item<B>;
  readonly touchArea: Item;
};

/** Over the grey of those who are not found yet. */
const DULL = '#d5cdea';

export function findTargets<
  const T extends Readonly<Record<string, Hideout>>,
  const G extends Items,
  const B extends Items = Record<never, never>,
  const L extends string = never,
>({ picture: below, targets, boxes, data, ...rest }: FindStory<T, G, B, L>): LevelScene<G & FindParts<T, B>, L> {
  const all = Object.entries(targets as Readonly<Record<string, Hideout>>);
  const each = (make: (name: string, target: Hideout) => Items) =>
    group(Object.assign({}, ...all.map(([name, target]) => make(name, target))) as Items);
  const middle = ({ what, place, size }: Hideout): readonly [number, number] => {
    const [x, y] = place.at ?? place.stands ?? [0, 0];
    return place.stands ? [x, y + (size?.[1] ?? what.box().height) / 2] : [x, y];
  };
  const sizeOf = ({ what, size }: Hideout) => size ?? ([what.box().width, what.box().height] as const);
  const scene = story({
    ...rest,
    bubbles: {},
    data: { ...data, targets: all.map(([name, { tip }]) => ({ name, tips: tip })) },
    game: {
      touchArea: area(
        [750, 1334],
        {},
        {
          root: group({
            ...below,
            peoples: each((name, { what, place, hidden, behind = {} }) => ({
              [`${name}Dull`]: picture(what, { ...place, tint: DULL, ...(hidden && { hidden }) }),
              [name]: picture(what, { ...place, opacity: 0 }),
              ...behind,
            })),
            clickArea: each((name, target) => ({
              [`${name}Area`]: area(sizeOf(target), { at: middle(target), ...(target.hidden && { hidden: true }) }),
            })),
            clue_tips: each((name, target) => ({ [`${name}Tip`]: group({}, { at: middle(target) }) })),
          }),
        },
      ),
      imgNode: group(boxes ?? {}),
      lblCount: counter([0, 405]),
      lblTime: timeLabel([0, 365]),
    },
  } as Story<Items, never, L>);
  return withParts(scene);
}
