// Somebody walks through rooms and takes one thing of several in each, which is seen on her at once. A thing tells its name,
// its picture, what is said, what is seen and what no longer.

import type { AnimalBody, Layer, PropName, Recipe } from '../../../art/index.ts';
import {
  type Art,
  area,
  type Bubble,
  figure,
  type LevelScene,
  type Said,
  type Speech,
  type Story,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { type Person, wardrobe } from '../swipeWall/gifts.scene.ts';
import { mapWalkScene, type WalkStep } from './mapWalk.scene.ts';

type Thing = readonly [
  name: string,
  what: Art | PropName,
  says: Speech,
  shows?: Layer | readonly Layer[],
  hides?: readonly string[],
];
export interface RoomStep {
  readonly asks: string;
  /** What she says when she has got the right things, or others. */
  readonly ends: string;
  /** She takes one of each list. The first is right. */
  readonly choices: readonly (readonly Thing[])[];
  /** She does not go on to another room afterwards. */
  readonly stays?: true;
}

interface WalkStory<B extends string> extends Omit<Story<Items, B, string>, 'game' | 'bubbles'> {
  readonly who: Person | Recipe<string, string, AnimalBody>;
  readonly size?: number;
  readonly at?: readonly [x: number, y: number];
  readonly steps: readonly RoomStep[];
  readonly rooms: readonly Items[];
  readonly opening: string;
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talk: Bubble };
}
type WalkFrame = {
  readonly map: Item<{ readonly moveRole: Item<{ readonly nv: Item; readonly box: Item }> }>;
  readonly scene: Item<{ readonly click1: Item }>;
  readonly itemList: Item<{ readonly clickItem: Item } & { readonly [item in `${number}`]: Item }>;
};

/** Things are numbered by their step, their list and their place in it: 213 is the third of the first list of step 2. */
export function walkStoryScene<const B extends string>({
  who,
  size = 1,
  at = [-60, -330],
  steps,
  rooms,
  view,
  data,
  ...rest
}: WalkStory<B>): LevelScene<WalkFrame> {
  const clothes = wardrobe();
  const wears: Record<number, unknown> = {};
  const rows = steps.map(({ asks, ends, choices }, i): WalkStep => {
    const lists = choices.map((list, k) =>
      list.map((thing, n) => [100 * (i + 1) + 10 * (k + 1) + n + 1, thing] as const),
    );
    for (const [id, [name, what, , shows, hides]] of lists.flat()) {
      wears[id] = clothes.bring(`w${id}`, [name, what, shows], hides).look;
    }
    return {
      intro: ['talk', asks] as Said,
      end: ['talk', ends] as Said,
      items: Object.fromEntries(lists.flat().map(([id, [name, what, says]]) => [id, [name, what, says] as const])),
      right: lists.map(([first]) => first![0]),
      either: lists.map(list => list.map(([id]) => id)),
    };
  });
  const stays = steps.flatMap(({ stays }, i) => (stays ? [i + 1] : []));
  const scene = mapWalkScene({
    ...rest,
    rooms,
    view: { ...view, of: { ...rooms[0], who: figure(who as Person, { at, scale: size }) } }, // the other rooms are far away
    steps: rows,
    roleAt: at,
    role: { box: area([400, 620], { at: [0, 280] }), nv: figure(clothes.dress(who as Person), { scale: size }) },
    props: { click1: area([260, 520], { at: [at[0], at[1] + 260] }) },
    data: { ...data, wears, stays },
    game: {},
  } as never) as LevelScene<Items>;
  return withParts(scene) as unknown as LevelScene<WalkFrame>;
}
