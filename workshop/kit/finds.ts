// Marks for things that are found, and the row of cards that fills with them.

import { dot } from '../../art/draw.ts';
import { drawing, drawUi, type PropName } from '../../art/index.ts';
import { type Art, fitted, shadowless } from './art.ts';
import { area, component, group, picture, words } from './scene.ts';
import { nameOnCard, SHELF, shelf } from './shelf.ts';

const CARD = [130, 156] as const;

/** Drawn round whatever has been found. */
export const foundRing = shadowless(
  drawing(
    () =>
      dot(0, 0, 44, 'none', 'stroke="#ffffff" stroke-width="13"') +
      dot(0, 0, 44, 'none', 'stroke="#f23d55" stroke-width="8"'),
    () => ({ x: -52, y: -52, width: 104, height: 104 }),
  ),
);

interface FoundCard {
  readonly id: number | string;
  readonly name: string;
  readonly icon: Art | PropName;
}

const [LETTERS, ICON] = [23, 78] as const;
const filled = (what: Art | PropName, text: string) => {
  const [name, taken] = nameOnCard(text, LETTERS, CARD[0], -48);
  return { icon: picture(what, { at: [0, 16 + taken / 2], size: fitted(what, ICON - taken) }), name };
};

/** An empty place. The next card lands there, whichever it is. */
const slot = () => {
  const mark = words('?', { letters: 54, color: '#cdbfdc' }, { at: [0, 6] });
  return area(CARD, {}, { empty: picture(drawUi('card', ...CARD), { opacity: 150 }, { mark }) });
};

/** The shelf with its slots, and the cards that fly there. */
export const foundShelf = (cards: readonly FoundCard[]) => ({
  shelf,
  nodeList: area(
    [SHELF.width, SHELF.height],
    { at: [0, SHELF.cards], has: [component('ScrollView', { horizontal: true })] },
    {
      content: group(Object.fromEntries(cards.map(card => [`slot${card.id}`, slot()])), {
        size: [0, SHELF.height],
        has: [component('Layout', { spacingX: 12, padding: 10 })],
      }),
    },
  ),
  cards: group(
    Object.fromEntries(
      cards.map(card => [
        `card${card.id}`,
        picture(drawUi('card', ...CARD, { chosen: true }), { hidden: true }, filled(card.icon, card.name)),
      ]),
    ),
  ),
});
