// Things to take out of a list on the shelf. `ItemList` of the game makes the cards and lets fingers carry things away.

import { drawUi, type PropName } from '../art/index.ts';
import type { Item } from '../game/common/scene.ts';
import type { Art } from './art.ts';
import { pictures } from './cards.ts';
import { area, component, group, type Place, picture, type Thing, words } from './scene.ts';
import { SHELF, shelf } from './shelf.ts';

/** Something in the list, by the number that the level knows it by. */
export interface Ware {
  readonly id: number;
  readonly name: string;
  readonly icon: Art | PropName;
}

/** The cards can be named in walkthroughs: "item3" is the card of number 3. */
type Cards<Wares extends readonly Ware[]> = { readonly [W in Wares[number] as `item${W['id']}`]: Item };
export type ItemListParts<Wares extends readonly Ware[]> = {
  readonly shelf: Item;
  readonly nodeList1: Item<{ readonly content: Item<Cards<Wares>> }>;
  readonly pre_listItem: Item;
  readonly iconSpriteNodes: Item;
  readonly moveLayer: Item;
};

const CARD = [138, 168] as const;
const ICON = 92;

const emptyCard = group(
  {
    plate: picture(drawUi('card', ...CARD)),
    icon_Root: area([116, 116], { at: [0, 20] }, { img_Icon: area([ICON, ICON]) }),
    lbl_name: words('', { letters: 24 }, { at: [0, -52], size: [112, 30] }),
  },
  { size: CARD, hidden: true },
);

/** A whole list with its shelf, to stand last among the scene's parts. */
export const itemList = <const Wares extends readonly Ware[]>(
  wares: Wares,
  place: Place = {},
): Thing<ItemListParts<Wares>> =>
  group(
    {
      shelf,
      nodeList1: area(
        [SHELF.width, SHELF.height],
        { at: [0, SHELF.cards], has: [component('ItemList')] },
        { content: area([SHELF.width, SHELF.height]) },
      ),
      pre_listItem: emptyCard,
      iconSpriteNodes: pictures(Object.fromEntries(wares.map(({ id, icon }) => [`icon${id}`, icon])), ICON),
      moveLayer: group({}),
    },
    place,
  ) as unknown as Thing<ItemListParts<Wares>>;

/** The same things as the level's code reads them, with whatever else the family keeps in their rows. */
export const itemRows = <W extends Ware>(wares: readonly W[]) =>
  wares.map(({ icon: _, ...row }) => ({ ...row, iconId: `icon${row.id}` }));
