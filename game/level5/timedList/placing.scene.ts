// Cards of a list are put into their places in a scene, a chart or a table. Each tells in one place what it is, where it
// goes and what comes of it.

import { dot, group as inPlace, rect, shape } from '../../../art/draw.ts';
import { drawing, drawUi, type PropName } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import {
  type Art,
  area,
  type Bubble,
  type CardParts,
  cardShelf,
  carried,
  component,
  counter,
  dataFor,
  type FieldsOf,
  type Frame,
  fitted,
  group,
  hearts,
  type Known,
  type LevelScene,
  type Part,
  picture,
  READABLE,
  type Said,
  type Says,
  SHELF,
  SHOWS_COUNT,
  shadowless,
  story,
  type Thing,
  type Told,
  tag,
  thingsIn,
  timeLabel,
  tipOf,
  touched,
  triesLeft,
  type Ware,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import type { ListPictureLevelBase, PlacingRules, PlacingTable } from './ListPictureLevelBase.ts';

type Pair = readonly [x: number, y: number];

/** Something in the list, and its place in the scene. */
export interface Card<B extends string = string> extends Ware {
  /** Further things that the scene itself needs of it. */
  readonly own?: unknown;
  /** The middle of the place; cards that only join others have none. */
  readonly at?: Pair;
  /** The longer side of what is seen there, or the whole room when nothing is. */
  readonly size?: number | Pair;
  /**
   * The mark at the place until then, and what is there afterwards,
   * if not a hole and the thing itself. `null`: nothing of its own.
   */
  readonly empty?: Art | PropName | null;
  readonly full?: Art | PropName | null;
  /** The place shows the shape of what is missing. */
  readonly shape?: true;
  /** Written below the place. */
  readonly hint?: string;
  /** The one who misses it, or where else it may be dropped: a name of the scene. */
  readonly onto?: string;
  /** Its word comes below the thing, so far from the middle, and not across it; or not at all. */
  readonly signAt?: number | null;
  /** Comes there with the thing, in place of its word. */
  readonly sign?: string;
  /** How large a word below the thing is written, if not small. */
  readonly signLetters?: number;
  /** Said when it is placed; a second line answers it. A text alone is said by whoever is there, in his `voice`. */
  readonly says?: string | Says<B>;
  readonly voice?: VoiceName;
  /** From the middle of the place to above his head. */
  readonly head?: Pair;
  /** Said by the card itself when a finger lifts it. */
  readonly lifted?: string;
  readonly tip?: string;
  /** Good for all places of this kind. */
  readonly kind?: string;
  /** It has no place of its own: laid on the card of this number, both become the card `makes`. */
  readonly joins?: number;
  readonly makes?: number;
  /** The scene that it belongs to, where there are several. */
  readonly scene?: number;
  /** Its place is hidden until the level uncovers it: the name of what lies over it. */
  readonly covered?: string;
  /** There from the start. */
  readonly given?: true;
  /** Where it lies in the scene, and how it is turned, where there is no list. */
  readonly lies?: readonly [x: number, y: number, angle?: number];
  /** Lies on it, is carried with it, and goes when it is held. Till then the thing itself isn't seen, and fits nowhere. */
  readonly cover?: Items;
  /** Something covers it, until the level shows "item3". */
  readonly hidden?: boolean;
  /** The longer side of what lies there, if not that of its place. */
  readonly inHand?: number;
  /** Its name stands below it while it lies there. */
  readonly isNamed?: true;
  /** Its name with a line break, where two even lines would tear a word. */
  readonly breaks?: string;
}
/** A card that is only a word. */
export const wordCard = <const C extends Omit<Card, 'icon'>>(card: C) => ({
  icon: tag,
  word: card.name,
  size: 116,
  ...card,
});

/** Texts that the player is told besides. */
export interface Reading {
  /** The cards are pictures without a name; only tips tell it. */
  readonly unnamed?: true;
  /** Wrong drops that are left stand there as a number, in place of hearts. */
  readonly tries?: true;
  /** Nothing tells how many places are filled. */
  readonly uncounted?: true;
}

interface Placing<
  Cards extends readonly Card<B>[],
  Behind extends Items,
  Before extends Items,
  B extends string,
  L extends string,
> extends Told<B, L>,
    Reading,
    PlacingRules {
  readonly set?: FieldsOf<ListPictureLevelBase>;
  readonly cards: Cards;
  /** Behind the places. What is called after a card or a line comes or goes with it. */
  readonly behind: Behind;
  /** In front of them. What can be touched or carried is here. */
  readonly before?: Before;
  /** The things in each scene, the first one first; their cards have its number. */
  readonly scenes?: readonly Items[];
  /** The list's picture shows the places as they wait, and not filled. */
  readonly unsolved?: true;
  /** A tip shows so much of it all done; where the cards look alike, with their names. */
  readonly solution?: Part & { readonly isNamed?: true };
  /** Another place, in which the story ends. */
  readonly ending?: Items;
  /** The scene is larger than its window, and `around` is seen where it ends. At its closest it has that scale, usually 1. */
  readonly map?: MapWindow & { readonly around: Items; readonly above?: Items };
  /** The whole scene fills the window, and comes so much nearer when two fingers want it. */
  readonly zoom?: number;
  /** Things that come when all places in their names are filled: "line_3_7". */
  readonly joined?: Items;
  /** The speaker when cards are lifted. */
  readonly cardVoice?: VoiceName;
  readonly hints?: Hints;
}
/** How the hints are written. */
interface Hints {
  readonly letters?: number;
  readonly color?: string;
  readonly rim?: string;
  readonly width?: number;
  /** They go when the card comes. */
  readonly goes?: boolean;
}
type Places<Cards extends readonly Ware[]> = {
  readonly [C in Cards[number] as `slot${C['id']}` | `place${C['id']}`]: Item;
};
type Parts<Cards extends readonly Ware[], B extends string> = Frame<B> &
  Places<Cards> & { readonly list: Item<CardParts<Cards>> };

/** Above the shelf and below the task. */
const VIEW = { top: 440, bottom: SHELF.top } as const;

/**
 * The window of a large picture has a line for counts and clocks above it, and room for what is said below, which hides nobody.
 */
const SPOKEN = 84;
const WINDOW = { top: 372, bottom: SHELF.top + SPOKEN } as const;
const ring = {
  ...drawing(
    () => rect(3, 3, 74, 74, 'none', 24, 'stroke="#ffb627" stroke-width="6"'),
    () => ({ x: 0, y: 0, width: 80, height: 80 }),
  ),
  insets: { left: 30, right: 30, top: 30, bottom: 30 },
};
interface MapWindow {
  readonly size: Pair;
  readonly closest?: number;
  /** The window's upper edge, if something is said above it, and its lower one, if not the list. */
  readonly top?: number;
  readonly bottom?: number;
  /** As wide as so many windows, which are turned like pages. */
  readonly pages?: number;
}
export function mapWindow(
  { size, closest = 1, top = WINDOW.top, bottom = WINDOW.bottom, pages }: MapWindow,
  parts: Items,
): Thing {
  const [width, height] = [750, top - bottom];
  const whole = pages ? closest : Math.min(closest, width / size[0], height / size[1]);
  const zoom = { defaultScaling: whole, minScale: whole, maxScale: closest };
  return area(
    [width, height],
    {
      at: [0, (top + bottom) / 2],
      has: [component('Mask'), component('doubleFingerScaleCtl', zoom)],
    },
    { root: area(size, {}, { ...parts, aim: picture(ring, { hidden: true, through: true }) }) },
  );
}

/** Up to the end of the longest phone. */
const END = 900;
const ALL = { size: [750, END - SHELF.top], middle: (END + SHELF.top) / 2 } as const;
/** A scene of the usual size in a window that can come nearer. */
const zoomed = (closest: number, parts: Items): Thing =>
  area(
    ALL.size,
    {
      at: [0, ALL.middle],
      has: [component('Mask'), component('doubleFingerScaleCtl', { maxScale: closest })],
    },
    {
      root: area(
        ALL.size,
        {},
        {
          scenery: group(parts, { at: [0, -ALL.middle] }),
          aim: picture(ring, { hidden: true, through: true }),
        },
      ),
    },
  );

const turner = (name: 'back' | 'next' | 'search', x: number, y: number): Thing =>
  touched(shadowless(drawUi('mark', name, 'plum', 34)), { at: [x, y] });

/** A place that waits. */
export const hole: Art = drawing(
  () => dot(0, 0, 50, '#ffffff', 'opacity=".7"') + dot(0, 0, 44, '#57508a', 'opacity=".75"'),
  () => ({ x: -50, y: -50, width: 100, height: 100 }),
);

/** A board to write on, with a rim in that colour. */
export const board = (width: number, height: number, rim = '#c9a06a', ground = '#fffdf4'): Art =>
  drawing(
    () => rect(0, 0, width, height, rim, 12) + rect(4, 4, width - 8, height - 8, ground, 9),
    () => ({ x: 0, y: 0, width, height }),
  );

const roomOf = (size: number | Pair): Pair => (typeof size === 'number' ? [size, size] : size);

const seen = (
  what: Art | PropName | null,
  { at, size = 110, signAt, signLetters = 24 }: Card,
  hidden = false,
  word = '',
  letters = 40,
): Thing => {
  if (what === null) return area(roomOf(size), { at, hidden });
  const [width, height] = typeof size === 'number' ? fitted(what, size) : size;
  const written = signAt
    ? words(word, { letters: signLetters, rim: '#ffffff' }, { at: [0, -signAt] })
    : words(word, { letters }, { size: [width - 12, height - 6] });
  return picture(what, { at, hidden, size: [width, height] }, word ? { written } : {});
};

const shapeOf = (card: Card): Thing => {
  const thing = seen(card.full ?? card.icon, card, card.given || card.covered !== undefined);
  return { ...thing, place: { ...thing.place, tint: '#2a2440', opacity: 100 } };
};

/** Four letters and more stand in two lines: its own, or even ones. */
const inLines = (word: string, own = word) => {
  if (own.includes('\n') || word.length < 4) return own;
  const half = Math.ceil(word.length / 2);
  return `${word.slice(0, half)}\n${word.slice(half)}`;
};

/** A thing that lies about, as large as in its place, with room for a thumb. */
const THUMB = 80;
const NAMED = { letters: READABLE, lineHeight: READABLE, rim: '#ffffff', below: 50 } as const;
/** With what lies on it. */
const COVERED = [120, 140] as const;
const piece = ({ lies: [x, y, angle = 0] = [0, 0], ...card }: Card) => {
  const { id, name, icon, full, size = 110, inHand, isNamed, breaks, cover, hidden = false } = card;
  const what = full ?? icon;
  const own = inHand ?? size;
  const [width, height] = typeof own === 'number' ? fitted(what, own) : own;
  if (cover) {
    const parts = {
      [`look${id}`]: picture(what, { size: [width, height], hidden: true }),
      [`cover${id}`]: group(cover),
    };
    return [`item${id}`, carried(undefined, { at: [x, y], angle, hidden, size: COVERED }, parts)];
  }
  const reach = Math.min(width, height) < THUMB && ([Math.max(width, THUMB), Math.max(height, THUMB)] as const);
  const called = inLines(name, breaks);
  const below = NAMED.below + (called === name ? 0 : NAMED.lineHeight / 2);
  const word = isNamed && words(called, NAMED, { at: [0, -below] });
  const place = { at: [x, y], angle, hidden, size: [width, height], ...(reach && { reach }) } as const;
  return [`item${id}`, carried(what, place, word ? { word } : {})];
};

const rowsOf = (hint = '') => hint.split('\n').length;
/** The middle of what is written below a place. */
export const hintAt = ({ at: [x, y] = [0, 0], size = 110, hint }: Card, letters = HINT_LETTERS): Pair => [
  x,
  y - roomOf(size)[1] / 2 - letters * 0.7 * rowsOf(hint),
];
export const HINT_LETTERS = 24;

/** The places of cards: what marks them, what is written below, and what is there afterwards. */
export const placesFor = (
  cards: readonly Card[],
  { letters = HINT_LETTERS, color = '#4a3558', rim = '#ffffff', width = 170, goes = false }: Hints = {},
  number = '',
): Items => {
  const placed = cards.filter(({ at }) => at);
  const each = (make: (card: Card) => Items) => group(Object.assign({}, ...placed.map(make)) as Items);
  return {
    [`cardPlaces${number}`]: each(card => ({
      [`place${card.id}`]: card.shape
        ? shapeOf(card)
        : seen(card.empty === undefined ? hole : card.empty, card, card.given || card.covered !== undefined),
    })),
    [`cardHints${number}`]: each(card =>
      card.hint
        ? {
            [`${goes ? 'before_' : 'hint'}${card.id}`]: words(
              card.hint,
              { letters, color, rim },
              { at: hintAt(card, letters), size: [width, letters * 1.4 * rowsOf(card.hint)] },
            ),
          }
        : {},
    ),
    [`bg${number}`]: each(card => ({
      [`slot${card.id}`]: seen(
        card.full === undefined ? card.icon : card.full,
        card,
        true,
        card.signAt === null ? '' : (card.sign ?? card.word),
      ),
    })),
  };
};

/** Notes on the picture of it all done: rings where nothing new is seen, and what is written below the places. */
const notesOn = (cards: readonly Card[], isNamed = false, hints?: Hints): Items => {
  const { cardHints } = placesFor(isNamed ? cards.map(card => ({ ...card, hint: card.name })) : cards, hints);
  const unseen = cards.filter(({ full }) => full === null);
  const rings = unseen.map(({ id, at = [0, 0], size }) => {
    const [width, height] = roomOf(size ?? 110);
    return [`ring${id}`, picture(ring, { at, size: [width + 24, height + 24] })] as const;
  });
  return { cardHints: cardHints!, rings: group(Object.fromEntries(rings)) };
};

/** Shows what goes into what. */
export const arrow = ([x1, y1]: Pair, [x2, y2]: Pair, colour: string): Thing => {
  const [across, down] = [x2 - x1, y1 - y2];
  const length = Math.hypot(across, down);
  const turn = `rotate(${(Math.atan2(down, across) * 180) / Math.PI}) translate(${length / 2} 0)`;
  const art = drawing(() =>
    inPlace(turn, rect(-length, -4.5, length - 10, 9, colour), shape('-14,-14,0 0,0,0 -14,14,0', colour)),
  );
  return picture(art, { at: [(x1 + x2) / 2, (y1 + y2) / 2] });
};

/** The rows and the lines of cards. */
function tableFor<B extends string>(cards: readonly Card<B>[]) {
  const linesOf = ({ id, says = [], lifted }: Card<B>): [string, Said<string>][] => {
    const said = typeof says === 'string' ? [[`by${id}`, says]] : typeof says[0] === 'string' ? [says] : says;
    const all = said as readonly Said<B>[];
    return [
      ...all.map((said, i): [string, Said<string>] => [i === 0 ? `${id}` : `${id}_${i + 1}`, said]),
      ...(lifted ? [[`lift_${id}`, ['cardTalk', lifted]] as [string, Said<string>]] : []),
    ];
  };
  const spoken = cards.filter(({ says }) => typeof says === 'string');
  return {
    bubbles: Object.fromEntries(
      spoken.map(({ id, at: [x, y] = [0, 0], head = [0, 70], onto = `slot${id}`, voice = 'man' }): [string, Bubble] => [
        `by${id}`,
        { at: [x + head[0], y + head[1]], who: onto, voice, tail: x + head[0] > 60 ? 'right' : 'left' },
      ]),
    ),
    lines: Object.fromEntries(cards.flatMap(linesOf)),
    rows: cards.map(({ id, name, word, kind, joins, makes, scene, covered, onto, given, hint, tip }) => ({
      id,
      name,
      ...(kind && { kind }),
      ...(joins && { joins, makes }),
      ...(scene && { scene }),
      ...(covered && { covered }),
      ...(onto && { onto }),
      tips: given ? '' : (tip ?? toDrag(word ? quoted(name) : name, hint ? quoted(hint) : '小手停下的地方')),
    })),
  };
}

/** What lies on the shelf: those who are needed again have one card. */
function shelfFor(cards: readonly Card[], unnamed: boolean | undefined, isAgain: boolean): Thing {
  const own = cards.filter(
    ({ given, kind }, i) => !given && !(isAgain && cards.findIndex(one => one.kind === kind) < i),
  );
  const wares = own.map(card => ({ ...card, ...(card.word && { word: inLines(card.word, card.breaks) }) }));
  return cardShelf(wares, { unnamed, hidden: cards.flatMap(({ makes }) => makes ?? []) });
}

export function placing<
  const Cards extends readonly Card<B>[],
  const Behind extends Items,
  const B extends string,
  const L extends string,
  const Before extends Items = Record<never, never>,
>({
  cards,
  behind,
  before,
  scenes = [],
  unsolved,
  solution,
  ending,
  map,
  zoom,
  joined,
  cardVoice = 'woman',
  unnamed,
  tries,
  uncounted,
  hints,
  lines,
  bubbles,
  covers,
  voiced,
  data,
  set,
  ...rest
}: Placing<Cards & Known<Cards, Card<B>>, Behind, Before, B, L>): LevelScene<Behind & Before & Parts<Cards, B>, L> {
  const table = tableFor<B>(cards);
  const { at: losesAt, seconds } = rest.loses ?? {};
  const count = typeof losesAt === 'number' && losesAt;
  const twice = [behind, before ?? {}, ending ?? {}, ...scenes]
    .flatMap(thingsIn)
    .find(name => Object.hasOwn(bubbles, name));
  if (twice) throw new Error(`"${twice}" is a bubble and something else`);
  const speaks = cards.some(({ lifted }) => lifted);
  const filled = group(
    Object.fromEntries(
      cards
        .filter(({ at }) => at)
        .map(card => [`full${card.id}`, seen(card.full === undefined ? card.icon : card.full, card)]),
    ),
  );
  const things = {
    ...before,
    ...Object.fromEntries(cards.filter(({ lies }) => lies).map(piece)),
  };
  const isWide = map !== undefined && !map.pages && map.size[0] > ALL.size[0]; // taller ones are scrolled
  const messageAt = rest.messageAt ?? ([0, map ? SHELF.top + SPOKEN / 2 : -400] as const);
  const { top = WINDOW.top, bottom = WINDOW.bottom } = map ?? VIEW;
  const places = {
    ...behind,
    ...(joined && { line: group(joined) }),
    ...(scenes.length === 0 && placesFor(cards, hints)),
  };
  const scene = story({
    ...(solution && { tip: tipOf(solution, { ...behind, filled, ...notesOn(cards, solution.isNamed, hints) }) }),
    component: 'ListPictureLevelBase',
    ...rest,
    messageAt,
    ...(!unsolved &&
      scenes.length === 0 && {
        view: { at: [0, 0], width: 740, ...rest.view, of: { ...behind, filled, ...before, ...rest.view?.of } },
      }),
    bubbles: {
      ...bubbles,
      ...table.bubbles,
      ...(speaks && { cardTalk: { at: [0, 0], who: 'anybody', voice: cardVoice } }),
    } as Told<string, string>['bubbles'],
    lines: { ...lines, ...table.lines } as Record<string, Said<string>>,
    data: dataFor<PlacingTable>({ rows: table.rows, covers, voiced }, data),
    set: {
      ...set,
      initShowNodeList: cards.filter(({ given }) => given).map(({ id }) => id),
    },
    game: {
      ...(map
        ? { ...map.around, touchNode: mapWindow(map, { ...places, ...map.above }) }
        : zoom
          ? { touchNode: zoomed(zoom, { ...places, things: group(things) }) }
          : places),
      ...Object.fromEntries(
        scenes.map((parts, i) => {
          const own = placesFor(
            cards.filter(({ scene }) => scene === i + 1),
            hints,
            `${i + 1}`,
          );
          return [`scene${i + 1}`, group({ ...parts, ...own }, { hidden: i > 0 })];
        }),
      ),
      ...(!zoom && {
        things: group({
          ...(isWide && { loupe: turner('search', -332, messageAt[1]) }),
          ...(map?.pages && {
            pageBefore: turner('back', -330, (top + bottom) / 2),
            pageAfter: turner('next', 330, (top + bottom) / 2),
          }),
          ...things,
        }),
      }),
      seat: area([750, top - bottom], { at: [0, (top + bottom) / 2], through: true }),
      ...(map && !uncounted && { countLabel: counter([count ? -198 : seconds ? -150 : 0, 398]) }),
      ...(count &&
        (tries
          ? { countsLeft: group({ tries: triesLeft(count, [-24, 398], '剩余次数：') }, { has: SHOWS_COUNT }) }
          : { loveValueRoot: hearts(count, seconds ? [map ? -24 : -84, 395] : undefined, map ? 48 : undefined) })),
      ...(cards.some(({ lies }) => lies) ? {} : { list: shelfFor(cards, unnamed, covers !== undefined) }),
      ...(ending && { endScene: group(ending, { hidden: true }) }),
      lblTime: timeLabel([map ? 176 : count ? 104 : 0, 395]),
    },
  });
  return withParts(scene);
}
