// Things to carry, each on a card of a long shelf.

import { rect } from '../../art/draw.ts';
import { drawing, drawUi, type PropName } from '../../art/index.ts';
import type { Item, Items } from '../../game/common/scene.ts';
import { type Art, fitted } from './art.ts';
import { carried } from './boxes.ts';
import { area, component, group, type Place, picture, type Thing, words } from './scene.ts';
import { longRow, nameOnCard, shelf, TWO_SHELVES } from './shelf.ts';

/** Something in the list, by the number that the level knows it by. */
export interface Ware {
  readonly id: number;
  readonly name: string;
  readonly icon: Art | PropName;
  /** Written on `icon`, which is then mostly a `tag`. */
  readonly word?: string;
  /** Lies over the picture. */
  readonly on?: Items;
}

/** A slip of paper for a word to carry. */
export const tag: Art = drawing(
  () => rect(0, 0, 116, 88, '#e0b878', 18) + rect(5, 5, 106, 78, '#fffdf4', 14),
  () => ({ x: 0, y: 0, width: 116, height: 88 }),
);
/** A tag with a word on it. */
const onTag = (word: string, place: Place = {}): Thing => words(word, { letters: 38 }, { size: [104, 80], ...place });

/** The cards can be named in walkthroughs: "item3" is the card of number 3. */
export type CardParts<Wares extends readonly Pick<Ware, 'id'>[]> = {
  readonly [W in Wares[number] as `item${W['id']}`]: Item;
};

const CARD = [138, 168] as const;
const ICON = 92;
/** Two lists above each other have smaller cards: six of them are seen at once. */
const SMALL_CARD = [116, 138] as const;
const SMALL_ICON = 80;

interface CardLook {
  /** Without names there is more room for the pictures. */
  readonly unnamed?: boolean | undefined;
  /** Comes to light only later. */
  readonly hidden?: readonly number[];
  /** So far a finger goes to take a thing out. */
  readonly reach?: number;
}
const within = (what: Art | PropName, [width, height]: readonly [number, number]) => {
  const [wide, high] = fitted(what, Math.max(width, height));
  const share = Math.min(1, width / wide, height / high);
  return [wide * share, high * share] as const;
};
const cardsOf = (
  wares: readonly Ware[],
  { unnamed, hidden = [] }: CardLook,
  [width, height]: readonly [number, number] = CARD,
  inside = ICON,
  letters = 24,
): Items => {
  const size = [inside + 24, inside + 24] as const;
  const cards = wares.map(({ id, name, icon, word = '', on }) => {
    const called = word || unnamed ? '' : name;
    const [cardName, taken] = nameOnCard(called, letters, width, 32 - height / 2);
    const room = unnamed ? ([104, 128] as const) : word ? size : ([inside - taken, inside - taken] as const);
    const look = picture(icon, { size: within(icon, room) }, word ? { word: onTag(word) } : {});
    const isHidden = hidden.includes(id);
    const parts = {
      cardPlate: picture(drawUi('card', width, height)),
      cardName,
      thing: group(
        { [`item${id}`]: carried(undefined, { size, hidden: isHidden }, { look, ...on }) },
        { at: [0, unnamed ? 2 : height / 8 - 1 + taken / 2] },
      ),
    };
    return [`card_item${id}`, group(parts, { size: [width, height], hidden: isHidden })];
  });
  return Object.fromEntries(cards);
};
/** Things to carry, each on its card. */
export function cardShelf<const Wares extends readonly Ware[]>(
  wares: Wares,
  look: CardLook = {},
): Thing<CardParts<Wares>> {
  return longRow(cardsOf(wares, look), 14, 20, { reach: look.reach ?? 20, centres: true }) as never;
}

/** Two rows above each other. Everything in them is seen at once as long as it is no more than twelve. */
export const twoCardShelves = (upper: readonly Ware[], lower: readonly Ware[], look: CardLook): Thing => {
  const [width, height] = [TWO_SHELVES.width, SMALL_CARD[1]];
  const row = (wares: readonly Ware[], y: number) =>
    area(
      [width, height],
      { at: [0, y], has: [component('LongShelf', { reach: look.reach ?? 20, centres: true })] },
      {
        content: group(cardsOf(wares, look, SMALL_CARD, SMALL_ICON, 22), {
          size: [width, height],
          has: [component('Layout', { spacingX: 6, padding: 4 })],
        }),
      },
    );
  return group({
    shelf: { ...shelf, place: { ...shelf.place, at: [0, TWO_SHELVES.top] } },
    shelfCards1: row(upper, TWO_SHELVES.upper),
    shelfCards2: row(lower, TWO_SHELVES.lower),
  });
};
