// A scene is made over with the things of a tray, one for each spot.

import {
  type AreaParts,
  areas,
  type Frame,
  group,
  type Known,
  type LevelScene,
  type Room,
  type Said,
  type Step,
  story,
  type Told,
  type Tray,
  type TrayParts,
  tableOf,
  tray as trayOf,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

/** A spot, or without a place a step that a prop does. */
export interface Spot<B extends string> {
  readonly id: number;
  readonly area?: Room;
  readonly tips?: string;
  /** The mistake in words: for traps. */
  readonly errorTips?: string;
  readonly says?: Step<B>['says'];
}

export interface AreaDragStory<
  G extends Items,
  Spots extends readonly Spot<B>[],
  B extends string,
  L extends string,
  T extends Items,
> extends Told<B, L> {
  /** "pa_3" is what spot 3 is at first, "new_3" what becomes of it. */
  readonly body: G;
  readonly spots: Spots;
  readonly tray: Tray;
  /** Things that lie on the shelf besides, or later. */
  readonly onShelf?: T;
}

export type AreaDragFrame<G, Spots extends readonly { readonly id: number }[]> = {
  readonly body: Item<G>;
  readonly areaRoot: Item<AreaParts<Spots>>;
} & TrayParts;

export function areaDragScene<
  const G extends Items,
  const Spots extends readonly Spot<B>[],
  const B extends string,
  const L extends string,
  const T extends Items = Record<never, never>,
>({
  body,
  spots,
  tray,
  onShelf,
  lines,
  data,
  ...rest
}: AreaDragStory<G, Spots & Known<Spots, Spot<B>>, B, L, T>): LevelScene<AreaDragFrame<G, Spots> & T & Frame<B>, L> {
  const table = tableOf(spots.map(({ area: _, ...spot }) => spot));
  const scene = story({
    messageAt: [0, -392],
    ...rest,
    lines: { ...lines, ...table.lines } as Record<string, Said<B>>,
    data: { ...data, rows: table.rows },
    game: {
      body: group(body),
      areaRoot: areas(spots.flatMap(({ id, area }) => (area ? [[id, area] as const] : []))),
      ...trayOf(tray),
      ...onShelf,
    },
  });
  return withParts(scene);
}
