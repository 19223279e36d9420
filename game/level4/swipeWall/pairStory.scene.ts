// Two people stand side by side, and change places before a wall comes that brings one thing for each. A step tells
// everything in one place: what is wanted, and for each thing its name, its picture and what is seen of it on whoever gets
// it.

import { moving } from '../../../art/index.ts';
import {
  type Bubble,
  dataFor,
  figure,
  group,
  type LevelScene,
  type Said,
  type Story,
  type WallParts,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { SwapRules, SwapTable } from '../seatSwap/SeatSwapLevelBase.ts';
import { FEELS, type Step, seatSwapScene } from '../seatSwap/seatSwap.scene.ts';
import { type Gift, type Person, wardrobe } from './gifts.scene.ts';

type At = readonly [x: number, y: number];
/** Where somebody stands at the good end, and where it is lost, if that is elsewhere. */
type Stand = { readonly at: At; readonly lost?: At; readonly scale?: number };
export interface PairStep extends Omit<Step, 'left' | 'right' | 'both'> {
  /** Stays on the screen until the wall has come. */
  readonly asks: string;
  /** Slots that both take off for it, or names of things that earlier walls brought. */
  readonly hides?: readonly string[];
  readonly left: Gift;
  readonly right: Gift;
  readonly both?: Gift;
}

interface PairStory<B extends string> extends Omit<Story<Items, B, string>, 'game' | 'bubbles' | 'title'>, SwapRules {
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
  /** How large they are while the walls come, and where their feet are, if not as usual. */
  readonly size?: number;
  readonly ground?: number;
  /** They hold what they get, and put it down for the next thing. */
  readonly inHand?: true;
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talk1: Bubble; readonly talk2: Bubble };
}

/** Things that the players of a walkthrough and the level's code touch. */
type PairFrame = {
  readonly map1: Item;
  readonly map2: Item<{ readonly role1: Item<{ readonly nv1: Item }>; readonly role2: Item<{ readonly nv2: Item }> }>;
  readonly map3: Item;
  readonly scene: Item<{ readonly HSlideRole: Item }>;
  readonly wall: Item<WallParts>;
};

export function pairStoryScene<const B extends string>({
  people,
  steps,
  map1,
  map2,
  map3,
  ends,
  size = 0.95,
  inHand,
  secondFirst,
  takerAlone,
  endsHere,
  caption,
  lines,
  data,
  ...rest
}: PairStory<B>): LevelScene<PairFrame> {
  const clothes = wardrobe();
  const looks: Record<string, NonNullable<SwapTable['looks']>[number]> = {};
  const questions: Record<string, Said<B>> = {};
  const rows = steps.map(({ asks, hides = [], left, right, both, ...step }, index): Step => {
    const id = index + 1;
    questions[`hint_${id}`] = ['', asks];
    const gone = [...(inHand ? clothes.held() : []), ...hides];
    const [one, two] = [clothes.bring(`s${id}_1`, left, gone), clothes.bring(`s${id}_2`, right, gone)];
    const three = both && clothes.bring(`s${id}_3`, both, gone);
    looks[id] = [one.look, two.look, ...(three ? ([three.look] as const) : ([] as const))];
    return { ...step, left: one.card, right: two.card, ...(three && { both: three.card }) };
  });
  const [one, two] = people.map(person => {
    const dressed = clothes.dress(person);
    return { ...dressed, animations: { ...dressed.animations, ...FEELS, ...dressed.animations } };
  }) as unknown as [Person, Person];
  const endOf = (who: Person, { lost: _, ...place }: Stand) => figure(who, place);
  const atTheEnd: Items = ends ? { end1: endOf(one, ends[0]), end2: endOf(two, ends[1]) } : {};
  const scene = seatSwapScene({
    component: 'SeatSwapLevelBase',
    messageAt: [0, -604],
    ground: -540,
    lands: 120,
    ...rest,
    steps: rows,
    map2,
    first: { nv1: figure(one, { scale: size }) },
    second: { nv2: figure(two, { scale: size }) },
    props: {
      smoke: figure(moving({ puff: 'puff' }, { animation: 'pop' }), { at: [0, -320], scale: 5, hidden: true }),
    },
    game: {
      map1: group(map1),
      map3: group({ ...map3, ...atTheEnd }, { hidden: true }),
    },
    lines: { ...questions, ...lines } as Record<string, Said<string>>,
    data: dataFor<SwapTable>(
      {
        looks,
        caption,
        secondFirst,
        takerAlone,
        endsHere,
        lostAt: ends?.map(({ lost }) => lost ?? null),
      },
      data,
    ),
  } as never) as LevelScene<Items>;
  return withParts(scene) as unknown as LevelScene<PairFrame>;
}
