// Words torn in two are put together again, half to half. Whoever does it gets the word, and a picture that takes it at its
// word.

import { drawProp, drawUi, moving } from '../../../art/index.ts';
import { advance } from '../../../engine/text.ts';
import {
  type Actor,
  area,
  dataFor,
  type Frame,
  figure,
  group,
  type LevelScene,
  picture,
  portrait,
  READABLE,
  type Said,
  type Speech,
  type Story,
  saidBy,
  shelf,
  story,
  type Thing,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { HalvesRules, HalvesTable, WordRow } from './WordHalvesLevelBase.ts';

/** The two halves, the picture inside 150 × 150, and what is said of it. Where no word has a picture, the cards are low. */
export type Word = readonly [left: string, right: string, picture?: Items, says?: Speech];

interface WordStory<G extends Items, B extends string, L extends string> extends Story<G, B, L>, HalvesRules {
  /** No half of one fits another. */
  readonly list: readonly Word[];
  /** The speaker of all the lines, seen beside them. */
  readonly who: Actor;
  /** What the speaker has beside the portrait. */
  readonly holds?: Items;
  /** The scene above the finished words when all are found. */
  readonly endPage: Items;
  readonly columns?: number;
  /** The word goes when its picture comes, with a puff of confetti. */
  readonly turns?: true;
  /** The thing that each finished word lies on. */
  readonly place?: (size: number) => Thing;
}
type WordFrame<B extends string> = Frame<B> & {
  readonly [half in `left${number}` | `right${number}` | 'cai' | 'who' | 'endPage']: Item;
};

const BOARD = { width: 726, top: 265, bottom: -295, gap: 8 } as const;
const SHELF = -305;
/** Finished words lie below the board in rows. */
const CARDS = {
  drawn: { height: 206, rows: 2, largest: 108 },
  many: { height: 206, rows: 3, largest: 108 },
  plain: { height: 104, rows: 4, largest: 138 },
} as const;
const MANY = 12;
const CARD_WIDTH = 206;
const SLOTS = { top: -325, height: 336 } as const;

/** Made smaller as a whole, like the cards that come there. */
const emptyCard = (size: number, height: number): Thing => {
  const scale = size / CARD_WIDTH;
  const empty = picture(drawUi('card', CARD_WIDTH, height), { scale, opacity: 150 });
  return area([size, height * scale], {}, { empty });
};

export function wordHalvesScene<const G extends Items, const B extends string, const L extends string>({
  list,
  who,
  holds = {},
  endPage,
  columns = 3,
  near,
  asks,
  turns,
  place,
  game,
  lines,
  data,
  ...rest
}: WordStory<G, B, L>): LevelScene<G & WordFrame<B>, L> {
  const rows = Math.ceil(list.length / columns);
  const [width, height] = [BOARD.width / columns, (BOARD.top - BOARD.bottom) / rows];
  const tile = [width / 2 - BOARD.gap, Math.min(104, height - BOARD.gap * 2)] as const;
  const letters = Math.min(42, (tile[0] - 18) / 2);
  const half = (name: string, x: number, text: string, tint: string): Thing =>
    picture(
      drawUi('card', ...tile),
      { at: [x, 0], tint, name },
      { text: words(text, { letters }, { size: [tile[0] - 10, letters + 12] }) },
    );
  const cells = list.map(([left, right], i) => {
    const at = [
      ((i % columns) - (columns - 1) / 2) * width,
      BOARD.top - (Math.floor(i / columns) + 0.5) * height,
    ] as const;
    const halves = {
      left: half(`left${i + 1}`, -width / 4 + 2, left, '#ffe3c2'),
      right: half(`right${i + 1}`, width / 4 - 2, right, '#cfe6ff'),
    };
    return [`cell${i + 1}`, group(halves, { at, scale: 0 })] as const; // nobody sees them before they are dealt
  });
  const isDrawn = list.some(([, , drawn]) => drawn);
  const kind = CARDS[!isDrawn ? 'plain' : list.length > MANY ? 'many' : 'drawn'];
  const long = Math.ceil(list.length / kind.rows);
  const slotSize = Math.min(kind.largest, BOARD.width / long - 6);
  const slotAt = (i: number) =>
    [
      ((i % long) - (long - 1) / 2) * (BOARD.width / long),
      SLOTS.top - (Math.floor(i / long) + 0.5) * (SLOTS.height / kind.rows),
    ] as const;
  const slots = list.map((_, i) => {
    const slot = place?.(slotSize) ?? emptyCard(slotSize, kind.height);
    return [`slot${i + 1}`, { ...slot, place: { ...slot.place, at: slotAt(i) } }] as const;
  });
  const nameOf = (left: string, right: string): Thing => {
    const letters = Math.ceil((READABLE * CARD_WIDTH) / slotSize); // it is still read when the card lies in its slot
    if (isDrawn) return words(left + right, { letters }, { at: [0, 40 - kind.height / 2] });
    const isLong = advance(left + right) * letters > CARD_WIDTH - 36;
    return words(isLong ? `${left}\n${right}` : left + right, { letters, lineHeight: letters }, { at: [0, 4] });
  };
  const cards = list.map(([left, right, drawn = {}], i) => {
    const parts = {
      picture: group(drawn, turns ? { opacity: 0 } : { at: [0, 20], scale: 0.84, opacity: 0 }),
      name: turns ? words(left + right, { letters: 56 }, { size: [CARD_WIDTH - 30, 70] }) : nameOf(left, right),
      ...(turns && { effect: figure(moving({ bits: drawProp('confetti') }, { animation: 'pop' }), { hidden: true }) }),
    };
    return [
      `${i + 1}`,
      picture(drawUi('card', CARD_WIDTH, kind.height, { chosen: true }), { hidden: true }, parts),
    ] as const;
  });
  const said = list.flatMap(([, , , says], i): [string, Said][] => (says ? [[`${i + 1}`, saidBy('', says)]] : []));
  const scene = story({
    component: 'WordHalvesLevelBase',
    messageAt: [0, 350],
    ...rest,
    lines: { ...lines, ...Object.fromEntries(said) } as Record<string, Said<B>>,
    data: dataFor<HalvesTable>(
      {
        near,
        asks,
        rows: list.map(([left, right], i): WordRow => ({ id: `${i + 1}`, left, right, tips: `${left}—${right}` })),
      },
      data,
    ),
    game: {
      ...game,
      endPage: group(endPage, { hidden: true }),
      who: picture(portrait(who), { at: [-322, 322], size: 88 }, holds),
      table: { ...shelf, place: { ...shelf.place, at: [0, SHELF] } },
      slots: group(Object.fromEntries(slots)),
      itemParentNode: group(Object.fromEntries(cells)),
      itemTouchParentNode: area([0, 0]),
      cai: group(
        Object.fromEntries(cards.map(([name, card]) => [`word${name}`, { ...card, place: { ...card.place, name } }])),
      ),
    },
  });
  return withParts(scene);
}
