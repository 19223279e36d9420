// Things to take out of a list on the shelf. `ItemList` of the game makes the cards and lets fingers carry things away.

import { rect } from '../../art/draw.ts';
import { drawing, drawUi, type PropName } from '../../art/index.ts';
import type { Item } from '../../game/common/scene.ts';
import type { Art } from './art.ts';
import { pictures } from './cards.ts';
import { area, component, group, type Place, picture, type Thing, words } from './scene.ts';
import { more, SHELF, shelf, TWO_SHELVES } from './shelf.ts';

/** Something in the list, by the number that the level knows it by. */
export interface Ware {
  readonly id: number;
  readonly name: string;
  readonly icon: Art | PropName;
  /** Written on `icon`, which is then mostly a `tag`. */
  readonly word?: string;
}

/** A slip of paper for a word to carry. */
export const tag: Art = drawing(
  () => rect(0, 0, 116, 88, '#e0b878', 18) + rect(5, 5, 106, 78, '#fffdf4', 14),
  () => ({ x: 0, y: 0, width: 116, height: 88 }),
);
/** A tag with a word on it. */
export const onTag = (word: string, place: Place = {}): Thing =>
  words(word, { letters: 38 }, { size: [104, 80], ...place });

/** The cards can be named in walkthroughs: "item3" is the card of number 3. */
type Cards<Wares extends readonly Pick<Ware, 'id'>[]> = { readonly [W in Wares[number] as `item${W['id']}`]: Item };
export type ItemListParts<Wares extends readonly Pick<Ware, 'id'>[]> = {
  readonly shelf: Item;
  readonly nodeList1: Item<{ readonly content: Item<Cards<Wares>> }>;
  readonly pre_listItem: Item;
  readonly iconSpriteNodes: Item;
  readonly moveLayer: Item;
};

export type TwoListsParts<Wares extends readonly Ware[]> = ItemListParts<Wares> & { readonly nodeList2: Item };

const CARD = [138, 168] as const;
const ICON = 92;
/** Two lists above each other have smaller cards: six of them are seen at once. */
const SMALL_CARD = [116, 138] as const;
const SMALL_ICON = 80;

const emptyCard = ([width, height]: readonly [number, number], icon: number, letters: number) =>
  group(
    {
      plate: picture(drawUi('card', width, height)),
      icon_Root: area(
        [icon + 24, icon + 24],
        { at: [0, height / 8 - 1] },
        {
          img_Icon: area([icon, icon]),
          word: onTag(''),
        },
      ),
      lbl_name: words('', { letters }, { at: [0, 32 - height / 2], size: [width - 26, 30] }),
    },
    { size: [width, height], hidden: true },
  );

const icons = (wares: readonly Ware[], size: number) =>
  pictures(Object.fromEntries(wares.map(({ id, icon }) => [`icon${id}`, icon])), size);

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
      ...more(SHELF.cards),
      pre_listItem: emptyCard(CARD, ICON, 24),
      iconSpriteNodes: icons(wares, ICON),
      moveLayer: group({}),
    },
    place,
  ) as unknown as Thing<ItemListParts<Wares>>;

/** Two lists, "nodeList1" above "nodeList2". Everything in them is seen at once as long as it is no more than twelve. */
export const twoItemLists = <const Wares extends readonly Ware[]>(
  wares: Wares,
  place: Place = {},
): Thing<TwoListsParts<Wares>> => {
  const [width, height] = [TWO_SHELVES.width, SMALL_CARD[1]];
  const list = (y: number) =>
    area(
      [width, height],
      { at: [0, y], has: [component('ItemList')] },
      { content: area([width, height], { has: [component('Layout', { spacingX: 6, padding: 4 })] }) },
    );
  return group(
    {
      shelf: { ...shelf, place: { ...shelf.place, at: [0, TWO_SHELVES.top] } },
      nodeList1: list(TWO_SHELVES.upper),
      nodeList2: list(TWO_SHELVES.lower),
      pre_listItem: emptyCard(SMALL_CARD, SMALL_ICON, 22),
      iconSpriteNodes: icons(wares, SMALL_ICON),
      moveLayer: group({}),
    },
    place,
  ) as unknown as Thing<TwoListsParts<Wares>>;
};

/** The same things as the level's code reads them, with whatever else the family keeps in their rows. */
export const itemRows = <W extends Ware>(wares: readonly W[]) =>
  wares.map(({ icon: _, ...row }) => ({ ...row, iconId: `icon${row.id}` }));
