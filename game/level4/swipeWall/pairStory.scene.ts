// Two people side by side, and walls that bring one thing for each. A step tells everything in one place: what is wanted, and
// for each thing its name, its picture and what is seen of it on whoever gets it.

import { byItself, type Layer, type PropName } from '../../../art/index.ts';
import type { Recipe } from '../../../art/people/recipe.ts';
import {
  type Art,
  type Bubble,
  figure,
  group,
  type LevelScene,
  type Said,
  type Story,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { FEELS, type Step, seatSwapScene } from '../seatSwap/seatSwap.scene.ts';

type Person = Recipe<string, string>;
type Stand = { readonly at: readonly [x: number, y: number]; readonly scale?: number };
/** "alone" shows what will be worn. */
type Gift = readonly [name: string, icon: Art | PropName | 'alone', shows?: Layer | readonly Layer[]];
export interface PairStep extends Omit<Step, 'left' | 'right'> {
  /** Stays on the screen until the wall has come. */
  readonly asks: string;
  /** Slots that both take off for it, or names of things that earlier walls brought. */
  readonly hides?: readonly string[];
  readonly left: Gift;
  readonly right: Gift;
}

interface PairStory<B extends string> extends Omit<Story<Items, B, string>, 'game' | 'bubbles' | 'title'> {
  readonly title: string;
  /** The first stands on the left in the beginning. */
  readonly people: readonly [Person, Person];
  readonly calls: string;
  readonly steps: readonly PairStep[];
  /** Where it begins, where the walls come, and where it ends. */
  readonly map1: Items;
  readonly map2: Items;
  readonly map3: Items;
  /** Where the two stand at the end, with all that they got. */
  readonly ends?: readonly [Stand, Stand];
  /** How large they are while the walls come. */
  readonly size?: number;
  /** They hold what they get, and put it down for the next thing. */
  readonly inHand?: true;
  /** Written on the dark between the beginning and the walls. */
  readonly caption?: string;
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talk1: Bubble; readonly talk2: Bubble };
}

/** What the players of a walkthrough and the level's code touch. */
type PairFrame = {
  readonly map1: Item;
  readonly map2: Item<{ readonly role1: Item<{ readonly nv1: Item }>; readonly role2: Item<{ readonly nv2: Item }> }>;
  readonly map3: Item;
  readonly scene: Item<{ readonly HSlideRole: Item }>;
  readonly wall: Item;
};

const isWorn = (layer: Layer) => 'wear' in layer || 'shoes' in layer;
const list = (shows: Layer | readonly Layer[] = []): readonly Layer[] =>
  Array.isArray(shows) ? shows : [shows as Layer];

export function pairStoryScene<const B extends string>({
  people,
  steps,
  map1,
  map2,
  map3,
  ends,
  size = 0.95,
  inHand,
  caption,
  lines,
  data,
  ...rest
}: PairStory<B>): LevelScene<PairFrame> {
  const slots: Record<string, Layer> = {};
  const brought = new Map<string, readonly string[]>();
  const looks: Record<string, unknown> = {};
  const questions: Record<string, Said<B>> = {};
  const rows = steps.map(({ asks, hides = [], left, right, ...step }, index): Step => {
    const id = index + 1;
    questions[`hint_${id}`] = ['', asks];
    const held = Object.keys(slots).filter(slot => inHand && !isWorn(slots[slot]!));
    const gone = [...held, ...hides.flatMap(one => brought.get(one) ?? [one])];
    const gifts = [left, right].map(([name, , shows], i) => {
      const own = list(shows).map((layer, k) => [`s${id}_${i + 1}_${k}`, { ...layer, hidden: true }] as const);
      Object.assign(slots, Object.fromEntries(own));
      brought.set(
        name,
        own.map(([slot]) => slot),
      );
      return { shows: own.map(([slot]) => slot), hides: gone };
    });
    looks[id] = gifts;
    const card = ([name, icon, shows]: Gift) => [name, icon === 'alone' ? byItself(list(shows)[0]!) : icon] as const;
    return { ...step, left: card(left), right: card(right) };
  });
  const withGifts = (person: Person): Person => ({
    ...person,
    slots: { ...person.slots, ...slots },
    animations: { ...FEELS, ...person.animations },
  });
  const [one, two] = [withGifts(people[0]), withGifts(people[1])];
  const atTheEnd: Items = ends ? { end1: figure(one, ends[0]), end2: figure(two, ends[1]) } : {};
  const scene = seatSwapScene({
    messageAt: [0, -604],
    ground: -540,
    lands: 120,
    ...rest,
    steps: rows,
    map2,
    first: { nv1: figure(one, { scale: size }) },
    second: { nv2: figure(two, { scale: size }) },
    props: {},
    game: { map1: group(map1), map3: group({ ...map3, ...atTheEnd }, { hidden: true }) },
    lines: { ...questions, ...lines } as Record<string, Said<string>>,
    data: { ...data, looks, caption },
  } as never) as LevelScene<Items>;
  return withParts(scene) as unknown as LevelScene<PairFrame>;
}
