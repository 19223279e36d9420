// A job is done with things from a shelf, in an order that the player finds out. It is told on one page, and done on the
// other.

import { moving, type PropName } from '../../../art/index.ts';
import {
  type AreaParts,
  type Art,
  areas as areasOf,
  type Deed,
  dontImitate,
  type Frame,
  figure,
  group,
  type Known,
  type LevelScene,
  onLongShelf,
  type Place,
  type Room,
  type Said,
  story,
  type Told,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

/** A thing on the shelf, "item3", and the part of the job that it does. */
interface Tool<B extends string> extends Pick<Deed, 'after' | 'unless' | 'ends'> {
  readonly id: number;
  readonly name: string;
  readonly icon: Art | PropName;
  /** It comes only when two others are put together. */
  readonly made?: true;
  readonly tips: string;
  readonly says?: Said<B>;
}

/** A tool at work, hidden until its part. */
export const works = (
  what: Art | PropName,
  motion: 'rub' | 'pluck' | 'dab',
  at: readonly [number, number],
  more: Place = {},
) => figure(moving({ tool: what }, { animation: motion }), { at, hidden: true, ...more });

interface Job<
  P0 extends Items,
  Body extends Items,
  Tools extends readonly Tool<B>[],
  B extends string,
  L extends string,
  P2 extends Items,
> extends Told<B, L> {
  /** Where the job begins and is judged. "jiesuan" is whom it is done for: "animation2" when won, "animation3" when lost. */
  readonly page0: P0 & { readonly jiesuan: Item<unknown, string, string> };
  /** Where it is done. */
  readonly body1: Body;
  /** How it ends, where the first page cannot tell it. */
  readonly page2?: P2;
  readonly tools: Tools;
  /** Where each tool is put to use: the place of its number, or one place for all of them. */
  readonly areas: Room | { readonly [T in Tools[number] as T['id']]: Room };
}

type Pages<P0, Body, Tools extends readonly { readonly id: number }[], P2> = {
  readonly page0: Item<P0>;
  readonly page1: Item<{
    readonly body1: Item<Body>;
    readonly areaRoot1: Item<AreaParts<Tools>>;
    readonly shelf: Item<{ readonly [T in Tools[number] as `item${T['id']}`]: Item }>;
  }>;
  readonly page2: Item<P2>;
};

const isRoom = (areas: object): areas is Room => Array.isArray(areas);

export function listInventoryScene<
  const P0 extends Items,
  const Body extends Items,
  const Tools extends readonly Tool<B>[],
  const B extends string,
  const L extends string,
  const P2 extends Items = Record<never, never>,
>({
  page0,
  body1,
  page2,
  tools,
  areas,
  ...rest
}: Job<P0, Body, Tools & Known<Tools, Tool<B>>, B, L, P2>): LevelScene<Pages<P0, Body, Tools, P2> & Frame<B>, L> {
  const places = isRoom(areas) ? tools.map(({ id }) => [id, areas] as const) : Object.entries<Room>(areas);
  const scene = story({
    messageAt: [0, -385],
    ...rest,
    sounds: { 13: { sound: 'cry' }, ...rest.sounds },
    steps: tools.map(({ name: _, icon: __, made: ___, ...tool }, i) => ({
      ...tool,
      takes: `item${tool.id}`,
      ...(i === tools.length - 1 && { unless: [tool.unless ?? [], tools.slice(0, i).map(({ id }) => id)].flat(2) }),
    })),
    game: {
      page0: group(page0),
      page1: group(
        {
          body1: group(body1),
          areaRoot1: areasOf(places),
          warning: dontImitate(404),
          shelf: onLongShelf(
            Object.fromEntries(tools.map(({ id, icon, name }) => [`item${id}`, [icon, name]])),
            tools.flatMap(({ id, made }) => (made ? `item${id}` : [])),
          ),
        },
        { hidden: true },
      ),
      ...(page2 && { page2: group(page2, { hidden: true }) }),
    },
  });
  return withParts(scene);
}
