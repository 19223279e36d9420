// People on pages lack something, and two lists have what they could get.

import { dot, group as moved } from '../../../art/draw.ts';
import { COVERED, drawing, drawUi, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  artOf,
  type CardParts,
  cardShelf,
  component,
  dataFor,
  type Frame,
  figureBox,
  group,
  hearts,
  type Known,
  type LevelScene,
  type Place,
  picture,
  type Said,
  shadowless,
  story,
  type Thing,
  type Told,
  timeLabel,
  triesLeft,
  twoCardShelves,
  type Ware,
  window,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { PageRules, PageTable, PlacedRow } from './ListPlacementLevelBase.ts';

/** Something from the lists, and the page of the one who takes it. */
export interface Gift<B extends string> extends Ware {
  readonly page: number;
  /** Whom it is for, where several stand on a page. */
  readonly role?: number;
  readonly tips: string;
  /** Said by who gets it. */
  readonly says?: Said<B>;
}

/** How things lie in the lists. */
export interface ListRules {
  /** So far above its card a finger has to be to take a thing out, if not the usual way. */
  readonly reach?: number;
  /** The place of each thing in its list, number 1 first. Without it two lists are shuffled. */
  readonly order?: readonly number[];
}

interface Placement<P extends Pages, Gifts extends readonly Gift<B>[], B extends string, L extends string>
  extends Told<B, L>,
    PageRules,
    ListRules {
  /** "page1" with the role "ren1", and so on. What starts with "new_" is hidden until its number is placed. */
  readonly pages: P;
  readonly gifts: Gifts;
  /** The tries that are left are a row of hearts, and no number. */
  readonly hearts?: true;
  /** All things lie in one long list, in the order of their numbers or shuffled. */
  readonly inOneList?: true | 'shuffled';
  /** How high the buttons to other pages are, where faces would be under them. */
  readonly turnersAt?: number;
  /** Comes over the pages when everybody has everything. */
  readonly finale?: Items;
}
type Pages = { readonly [page in `page${number}`]: Items };

type Parts<P extends Pages, Gifts extends readonly Ware[]> = {
  readonly pageView: Item<{ readonly content: Item<{ readonly [page in keyof P]: Item<P[page]> }> }>;
  readonly list: Item<CardParts<Gifts>>;
};

/** So far a finger goes to take a thing out, if the scene says nothing. */
const LIFT_REACH = 10;
const BADGE = 150;
const INSIDE = 92;

/** The thing that somebody misses, as he thinks of it. Its name is "raw_" and the number of what takes its place. */
export const missed = (what: Art | PropName, place: Place): Thing => {
  const badge = drawing(
    () => {
      const { x, y, width, height } = artOf(what).box();
      const scale = INSIDE / Math.max(width, height);
      const middle = `scale(${scale}) translate(${-x - width / 2} ${-y - height / 2})`;
      const puffs = dot(-64, 62, 13, '#ffffff') + dot(-84, 84, 8, '#ffffff');
      const ring =
        dot(0, 0, 67, '#ffffff') + dot(0, 0, 61, 'none', 'stroke="#b9a8cf" stroke-width="4" stroke-dasharray="13 9"');
      return puffs + ring + moved(middle, artOf(what).svg());
    },
    () => ({ x: -BADGE * 0.62, y: -BADGE / 2, width: BADGE * 1.12, height: BADGE * 1.12 }),
  );
  return picture(badge, place);
};

/** Things fall on the whole figure. */
const role = (who: Thing): Thing => {
  if (!who.figure && Array.isArray(who.place.size)) {
    const size = who.place.size as readonly [number, number];
    return { ...who, parts: { ...(who.parts as Items), colliderArea: area(size) } };
  }
  const { width, height } = who.figure ? figureBox(who.figure.recipe) : { width: 200, height: 400 };
  return { ...who, parts: { ...(who.parts as Items), colliderArea: area([width, height], { at: [0, height / 2] }) } };
};

const page = (parts: Items): Thing =>
  group(
    Object.fromEntries(
      (Object.entries(parts) as [string, Thing][]).map(([name, thing]) => [
        name,
        /^ren\d+$/.test(name)
          ? role(thing)
          : name.startsWith('new_')
            ? { ...thing, place: { ...thing.place, hidden: true } }
            : thing,
      ]),
    ),
    { size: [COVERED.width, COVERED.height] },
  );

const turner = (sign: 'back' | 'next', x: number, y: number) =>
  picture(shadowless(drawUi('knob', sign, 'paper', 38)), { at: [x, y], hidden: true });

export function listPlacementScene<
  const P extends Pages,
  const Gifts extends readonly Gift<B>[],
  const B extends string,
  const L extends string,
>({
  pages,
  gifts,
  inOneList,
  turnersAt = 20,
  finale,
  lines,
  data,
  loses,
  hearts: hasHearts,
  besideIsFree,
  sensibleIsFree,
  asSteps,
  larger,
  reach,
  order,
  ...rest
}: Placement<P, Gifts & Known<Gifts, Gift<B>>, B, L>): LevelScene<Parts<P, Gifts> & Frame<B>, L> {
  const size = [COVERED.width, COVERED.height] as const;
  const tries = loses ? loses.at : 3; // as the family has it
  const spoken = gifts.flatMap(({ id, says }) => (says ? [[`${id}`, says]] : []));
  const list = gifts.map(({ icon: _, says: __, ...row }) => row as typeof row & PlacedRow);
  const later = new Set(list.map(({ next }) => next));
  /** What comes of a thing lies in its place. */
  const placeOf = (id: number): number => {
    const source = list.find(({ becomes }) => becomes === id);
    return source ? placeOf(source.id) + 0.5 : (order?.[id - 1] ?? id);
  };
  const wares = gifts.filter(({ id }) => !later.has(id)).toSorted((one, other) => placeOf(one.id) - placeOf(other.id));
  const look = { hidden: list.flatMap(({ becomes }) => becomes ?? []), reach: reach ?? LIFT_REACH };
  // The two things of a page lie in different lists.
  const isUpper = ({ id }: Ware) => {
    const source = list.find(({ becomes }) => becomes === id)?.id ?? id;
    return list.findIndex(row => row.id === source) % 2 === 0;
  };
  const scene = story({
    component: 'ListPlacementLevelBase',
    ...rest,
    ...(loses && { loses }),
    lines: { ...lines, ...Object.fromEntries(spoken) } as Record<string, Said<B>>,
    familyCues: [...gifts, ...gifts.map(({ page }) => ({ id: page }))].flatMap(({ id }) => [`${id}`, `comes_${id}`]),
    data: dataFor<PageTable>(
      {
        besideIsFree,
        sensibleIsFree,
        asSteps,
        larger,
        shuffled: !order && inOneList !== true ? true : undefined,
        list,
      },
      data,
    ),
    game: {
      pageView: window(
        size,
        {
          content: group(
            Object.fromEntries(Object.entries(pages).map(([name, parts]) => [name, page(parts as Items)])),
            { size, has: [component('Layout')] },
          ),
        },
        { has: [component('PageView')] },
      ),
      ...(finale && { finale: group(finale, { hidden: true }) }),
      leftBtn: turner('back', -325, turnersAt),
      rightBtn: turner('next', 325, turnersAt),
      ...(typeof tries === 'number' &&
        (hasHearts
          ? { hearts: hearts(tries, [loses?.seconds ? -170 : 0, 412]) }
          : { tries: triesLeft(tries, [loses?.seconds ? -170 : 0, 412]) })),
      ...(loses?.seconds && { lblTime: timeLabel([20, 412]) }),
      list: inOneList
        ? cardShelf(wares, look)
        : twoCardShelves(
            wares.filter(isUpper),
            wares.filter(ware => !isUpper(ware)),
            look,
          ),
    },
  });
  return withParts(scene);
}
