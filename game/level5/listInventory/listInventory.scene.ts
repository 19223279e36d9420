// The frame of a job done with things from a list: the page where it is told, and the page where it is done.

import { type AreaParts, areas as areasOf, type Room } from '../../../workshop/boxes.ts';
import { type ItemListParts, itemList, itemRows, type Ware } from '../../../workshop/items.ts';
import { group, type LevelScene } from '../../../workshop/scene.ts';
import { type Frame, type Said, story, type Told, withParts } from '../../../workshop/story.ts';
import type { Item, Items } from '../../common/scene.ts';

/** An item of the list. `says` is heard when its part is done. */
export interface Tool<B extends string> extends Ware {
  readonly tips: string;
  readonly says?: Said<B>;
  /** Or an effect of the scene's `sounds`. */
  readonly audio?: string;
}

interface Job<
  P0 extends Items,
  Body extends Items,
  Tools extends readonly Tool<B>[],
  B extends string,
  L extends string,
> extends Told<B, L> {
  /** Where the job begins and is judged. "jiesuan" is whom it is done for: "animation2" when won, "animation3" when lost. */
  readonly page0: P0 & { readonly jiesuan: Item<unknown, string, string> };
  /** Where it is done. */
  readonly body1: Body;
  readonly tools: Tools;
  /** Where each tool is put to use: the place of its number. */
  readonly areas: { readonly [T in Tools[number] as T['id']]: Room };
}

type Pages<P0, Body, Tools extends readonly Ware[]> = {
  readonly page0: Item<P0>;
  readonly page1: Item<{
    readonly body1: Item<Body>;
    readonly areaRoot1: Item<AreaParts<Tools>>;
    readonly list: Item<ItemListParts<Tools>>;
  }>;
};

export function listInventoryScene<
  const P0 extends Items,
  const Body extends Items,
  const Tools extends readonly Tool<B>[],
  const B extends string,
  const L extends string,
>({
  page0,
  body1,
  tools,
  areas,
  lines,
  data,
  ...rest
}: Job<P0, Body, Tools, B, L>): LevelScene<Pages<P0, Body, Tools> & Frame<B>, L> {
  const spoken = tools.flatMap(({ id, says }) => (says ? [[`${id}`, says]] : []));
  const touchList = itemRows(tools).map(({ says, ...row }) => ({ ...row, ...(says && { audio: `${row.id}` }) }));
  const scene = story({
    messageAt: [0, -385],
    ...rest,
    sounds: { 13: { sound: 'cry' }, ...rest.sounds },
    lines: { ...lines, ...Object.fromEntries(spoken) } as Record<string, Said<B>>,
    data: { ...data, touchList },
    game: {
      page0: group(page0),
      page1: group(
        {
          body1: group(body1),
          areaRoot1: areasOf(Object.entries(areas) as [string, Room][]),
          list: itemList(tools),
        },
        { hidden: true },
      ),
    },
  });
  return withParts(scene);
}
