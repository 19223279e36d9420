// Cards that all have the same word on them are laid on whatever shall do what the word says.

import { drawUi } from '../../../art/index.ts';
import { carried, group, type Thing, words } from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';

type Cards = { readonly [card in `card${number}`]: Item };

const wordCard = (word: string, at: readonly [number, number], hidden = false) =>
  carried(
    drawUi('card', 124, 128),
    { at, hidden },
    { word: words(word, { letters: word.length > 1 ? 46 : 74, color: '#d8232f' }, { at: [0, 2] }) },
  );

/** One more card, which comes to light later. */
export const hiddenCard = (word: string, at: readonly [number, number]) => wordCard(word, at, true);

/** "card1" lies at the bottom. The pile gets lower with each that is used. */
export const wordCards = (word: string, count: number, [x, y]: readonly [number, number]): Thing<Cards> =>
  group(
    Object.fromEntries(Array.from({ length: count }, (_, i) => [`card${i + 1}`, wordCard(word, [x + i, y + i * 2.5])])),
  ) as unknown as Thing<Cards>;
