// The shelf at the lower end of the screen: a row of cards, which scrolls sideways when it is longer than the screen.

import { rect } from '../../art/draw.ts';
import { drawing, drawUi, type PropName } from '../../art/index.ts';
import type { ComponentData } from '../../engine/prefab.ts';
import { advance } from '../../engine/text.ts';
import type { Items } from '../../game/common/scene.ts';
import { type Art, fitted } from './art.ts';
import { carried } from './boxes.ts';
import { area, component, group, picture, type Thing, words } from './scene.ts';

/** From the middle of the screen to the shelf's upper edge and to the middle of its cards. */
export const SHELF = { top: -462, cards: -566, width: 730, height: 176 } as const;
/** The same for two rows of smaller cards. */
export const TWO_SHELVES = { top: -348, upper: -437, lower: -583, width: 744 } as const;

const board = {
  ...drawing(
    () => rect(0, 0, 64, 64, '#f3d9b1') + rect(0, 10, 64, 54, '#fff4de'),
    () => ({ x: 0, y: 0, width: 64, height: 64 }),
  ),
  insets: { left: 8, right: 8, top: 14, bottom: 8 },
};

/** Longer phones see more below. */
export const shelf = picture(board, { at: [0, SHELF.top], anchor: [0.5, 1], size: [770, 580] });

/** A row for cards that the level adds. They lie side by side, and a finger scrolls them. */
export const cardRow = area(
  [SHELF.width, SHELF.height],
  { at: [0, SHELF.cards], has: [component('ScrollView', { horizontal: true })] },
  {
    content: group(
      {},
      {
        size: [0, SHELF.height],
        has: [component('Layout', { spacingX: 13, padding: { left: 4, right: 4, top: 10, bottom: 10 } })],
      },
    ),
  },
);

/** Its picture, what it is called, and what is written on it. */
type Good = readonly [what: Art | PropName, name: string, word?: string];
const ROOM = 736;

/** Things to carry, side by side on the shelf at the lower edge, each with its name. The list stands last in the scene. */
export function onShelf<const G extends Readonly<Record<string, Good>>>(
  goods: G,
): Thing<{ readonly [N in keyof G]: Thing<Record<never, never>> }> {
  const names = Object.keys(goods);
  const room = ROOM / names.length;
  const things = names.map((thing, i) => {
    const [what, name, word] = goods[thing]!;
    const size = Math.min(104, room - 4);
    const label = words(name, { letters: 24 }, { at: [0, -70], size: [room, 30] });
    const written = word && words(word, { letters: size * 0.6, color: '#ffe08a' });
    const look = picture(what, { at: [0, 4], size: fitted(what, size) }, written ? { written } : {});
    const place = { at: [(i - (names.length - 1) / 2) * room, SHELF.cards + 14], size: [room - 4, 124] } as const;
    return [thing, carried(undefined, place, { look, hide: label })] as const;
  });
  return group({ shelf, ...Object.fromEntries(things) }) as never;
}

const TOP = { height: 140, cards: 204 } as const;
/** The same below the task, clear of the host's buttons: whoever wants something pulls it down. */
export function onTopShelf<const G extends Readonly<Record<string, Good>>>(goods: G): ReturnType<typeof onShelf<G>> {
  const low = onShelf(goods) as Thing;
  const wood = picture(board, { at: [0, SHELF.cards], size: [770, TOP.height] });
  return {
    ...low,
    parts: { ...(low.parts as object), shelf: wood },
    place: { at: [0, TOP.cards - SHELF.cards] },
  } as never;
}

/** Signs at the ends of a list that goes on there. */
const more = (y: number) => {
  const sign = (name: 'back' | 'next', x: number) =>
    picture(drawUi('mark', name, 'plum', 22), { at: [x, y], hidden: true });
  return { moreLeft: sign('back', -346), moreRight: sign('next', 346) };
};

/** Cards side by side in one long row that scrolls. */
export const longRow = (cards: Items, spacingX: number, padding: number, set: ComponentData['set'] = {}): Thing =>
  group({
    shelf,
    shelfCards: area(
      [SHELF.width, SHELF.height],
      { at: [0, SHELF.cards], has: [component('LongShelf', set)] },
      {
        content: group(cards, {
          size: [SHELF.width, SHELF.height],
          has: [component('Layout', { spacingX, padding })],
        }),
      },
    ),
    ...more(SHELF.cards),
  });

/** The name on a card, with its last line at `y`. A long one has a second line above, which takes so much from the picture. */
export const nameOnCard = (
  name: string,
  letters: number,
  width: number,
  y: number,
): readonly [label: Thing<Record<never, never>>, taken: number] => {
  const long = advance(name);
  const room = width - 12;
  const taken = long * letters > room ? letters / 2 : 0;
  const size = [taken ? Math.ceil(long / 2) * letters : room, letters + 2 * taken] as const;
  return [words(name, { letters, lineHeight: letters }, { at: [0, y + taken / 2], size }), taken];
};

const CARD = { width: 132, height: 160, icon: 92 } as const;
/**
 * Things to carry, each on a card, in one long row that scrolls. What comes to light only later is `hidden`. In the hand a thing
 * may look different, or be so many times larger.
 */
export function onLongShelf<
  const G extends Readonly<Record<string, readonly [what: Art | PropName, name: string, inHand?: Art]>>,
>(
  goods: G,
  hidden: readonly (keyof G)[] = [],
  larger = 1,
): Thing<{ readonly [N in keyof G]: Thing<Record<never, never>> }> {
  const { width, height, icon } = CARD;
  const cards = Object.entries(goods).map(([thing, [what, name, inHand]]) => {
    const isHidden = hidden.includes(thing);
    const [cardName, taken] = nameOnCard(name, 22, width, 28 - height / 2);
    const look = {
      [inHand || larger > 1 ? 'hide' : 'look']: picture(what, { size: fitted(what, icon - taken) }),
      ...(larger > 1 && { show: picture(what, { size: fitted(what, icon * larger), hidden: true }) }),
    };
    const parts = {
      cardPlate: picture(drawUi('card', width, height)),
      cardName,
      thing: group(
        {
          [thing]: carried(
            undefined,
            { size: [icon + 20, icon + 20], hidden: isHidden, ...(inHand && { inHand }) },
            look,
          ),
        },
        { at: [0, 16 + taken / 2] },
      ),
    };
    return [`card_${thing}`, group(parts, { size: [width, height], hidden: isHidden })];
  });
  return longRow(Object.fromEntries(cards), 8, 8) as never;
}

/** Things that lie there all at once, up to eight in a row, each with its name. */
export function onTwoShelves<const G extends Readonly<Record<string, readonly [what: Art | PropName, name: string]>>>(
  goods: G,
): Thing<{ readonly [N in keyof G]: Thing<Record<never, never>> }> {
  const all = Object.entries(goods);
  const long = Math.ceil(all.length / 2);
  const room = ROOM / long;
  const things = all.map(([name, [what, called]], i) => {
    const look = picture(what, { size: fitted(what, Math.min(92, room - 6)) });
    const label = words(called, { letters: 22 }, { at: [0, -66], size: [room - 2, 30] });
    const at = [((i % long) - (long - 1) / 2) * room, (i < long ? TWO_SHELVES.upper : TWO_SHELVES.lower) + 14] as const;
    return [name, carried(undefined, { at, size: [room - 6, 104] }, { look, hide: label })] as const;
  });
  const board = { ...shelf, place: { ...shelf.place, at: [0, TWO_SHELVES.top] as const } };
  return group({ shelf: board, ...Object.fromEntries(things) }) as never;
}
