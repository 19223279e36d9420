// The shelf at the lower end of the screen: a row of cards, which scrolls sideways when it is longer than the screen.

import { rect } from '../../art/draw.ts';
import { drawing } from '../../art/index.ts';
import { area, component, group, picture } from './scene.ts';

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
