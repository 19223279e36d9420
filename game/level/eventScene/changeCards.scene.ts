// A card that says "change" is laid on whatever is old, and makes it new. The last card lies on top.

import { drawUi } from '../../../art/index.ts';
import { carried, group, type Thing, words } from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';

const CARD = { width: 104, height: 124 };

/** The last card lies on top. */
export function changeCards<const N extends string>(
  name: N,
  count: number,
  at: readonly [x: number, y: number],
  letter = '#f23d55',
): Thing<{ readonly [card in `${N}${number}`]: Item }> {
  const cards = Array.from({ length: count }, (_, i): [string, Thing] => [
    `${name}${i + 1}`,
    carried(
      drawUi('card', CARD.width, CARD.height),
      { at: [at[0] + (i - count / 2) * 5, at[1] + i * 2], angle: (((i * 7) % 5) - 2) * 2 },
      { word: words('变', { letters: 70, color: letter }, { at: [0, 6] }) },
    ),
  ]);
  return group(Object.fromEntries(cards)) as never;
}
