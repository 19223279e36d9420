// A job is done with things from a list, in an order that the player finds out. It is told on one page, and done on the
// other.

import { moving, type PropName } from '../../../art/index.ts';
import {
  type AreaParts,
  type Art,
  areas as areasOf,
  dataFor,
  dontImitate,
  type Frame,
  figure,
  group,
  type ItemListParts,
  itemList,
  itemRows,
  type Known,
  type LevelScene,
  type Place,
  type Room,
  type Said,
  story,
  type Told,
  type Ware,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { InventoryTable } from './ListInventoryLevelBase.ts';

/** An item of the list. `says` is heard when its part is done. */
export interface Tool<B extends string> extends Ware {
  readonly tips: string;
  readonly says?: Said<B>;
  /** Or an effect of the scene's `sounds`. */
  readonly audio?: string;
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

type Pages<P0, Body, Tools extends readonly Ware[], P2> = {
  readonly page0: Item<P0>;
  readonly page1: Item<{
    readonly body1: Item<Body>;
    readonly areaRoot1: Item<AreaParts<Tools>>;
    readonly list: Item<ItemListParts<Tools>>;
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
  lines,
  data,
  ...rest
}: Job<P0, Body, Tools & Known<Tools, Tool<B>>, B, L, P2>): LevelScene<Pages<P0, Body, Tools, P2> & Frame<B>, L> {
  const spoken = tools.flatMap(({ id, says }) => (says ? [[`${id}`, says]] : []));
  const touchList = itemRows<Tool<B>>(tools).map(({ says, ...row }) => ({
    ...row,
    ...(says && { audio: `${row.id}` }),
  }));
  const places = isRoom(areas) ? tools.map(({ id }) => [id, areas] as const) : Object.entries<Room>(areas);
  const scene = story({
    messageAt: [0, -385],
    ...rest,
    sounds: { 13: { sound: 'cry' }, ...rest.sounds },
    lines: { ...lines, ...Object.fromEntries(spoken) } as Record<string, Said<B>>,
    data: dataFor<InventoryTable>({ touchList }, data),
    game: {
      page0: group(page0),
      page1: group(
        {
          body1: group(body1),
          areaRoot1: areasOf(places),
          warning: dontImitate(404),
          list: itemList(tools),
        },
        { hidden: true },
      ),
      ...(page2 && { page2: group(page2, { hidden: true }) }),
    },
  });
  return withParts(scene);
}
