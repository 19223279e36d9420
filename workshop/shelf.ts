// The shelf at the lower end of the screen: a row of cards, which scrolls sideways when it is longer than the screen.

import { rect } from '../art/draw.ts';
import { drawing, drawUi } from '../art/index.ts';
import type { Item, Items } from '../game/common/scene.ts';
import { area, component, group, picture } from './scene.ts';

/** From the middle of the screen to the shelf's upper edge and to the middle of its cards. */
export const SHELF = { top: -462, cards: -566, width: 730, height: 176 } as const;

const board = {
  ...drawing(
    () => rect(0, 0, 64, 64, '#f3d9b1') + rect(0, 10, 64, 54, '#fff4de'),
    () => ({ x: 0, y: 0, width: 64, height: 64 }),
  ),
  insets: { left: 8, right: 8, top: 14, bottom: 8 },
};

/** An empty card. Whatever lies on it is drawn about `size` × `size`. */
export const card = (width = 140, height = 156, chosen = false) => drawUi('card', width, height, { chosen });

/**
 * The shelf and the row on it. Cards stand in the row from the start, or the level adds them.
 * `list` scrolls the row, `row` lays the cards side by side.
 */
export function shelf<List extends string, Row extends string, const Cards extends Items>(
  list: List,
  row: Row,
  cards = {} as Cards,
): { readonly [L in List]: Item<{ readonly [R in Row]: Item<Cards> }> } & { readonly shelf: Item } {
  const cardsInRow = group(cards, {
    size: [0, SHELF.height],
    has: [component('Layout', { spacingX: 13, padding: { left: 4, right: 4, top: 10, bottom: 10 } })],
  });
  const scrolls = component('ScrollView', { horizontal: true, content: { node: `game/${list}/${row}` } });
  return {
    // Longer phones see more below.
    shelf: picture(board, { at: [0, SHELF.top], anchor: [0.5, 1], size: [770, 460] }),
    [list]: area([SHELF.width, SHELF.height], { at: [0, SHELF.cards], has: [scrolls] }, { [row]: cardsInRow }),
  } as never;
}
