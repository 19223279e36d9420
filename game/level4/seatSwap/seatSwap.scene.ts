// Two people sit side by side, and change seats before a wall comes that brings one thing for each.

import type { PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  type Bubble,
  dataFor,
  type Frame,
  group,
  type LevelScene,
  picture,
  pictures,
  type Said,
  type Speech,
  type Story,
  saidBy,
  story,
  tipRow,
  type WallParts,
  wall,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { Opening } from '../../stagecraft/openings.ts';
import { inTurn, quoted, toDo, toDrag } from '../../stagecraft/tipWords.ts';
import type { SwapRow, SwapTable } from './SeatSwapLevelBase.ts';

type Offer = readonly [name: string, what: Art | PropName];
/** The words of the first of the two, and of the second. */
type Talk = readonly [first: Speech, second?: Speech];

export interface Step {
  readonly left: Offer;
  readonly right: Offer;
  /** The thing that the two are together, and how the player brings it about. */
  readonly both?: Offer;
  readonly opening?: Opening;
  /** Where that stands then, and has to be taken. Otherwise the first of the two people has it at once. */
  readonly stands?: 'left' | 'right';
  /** Which of them is for the first of the two people. Of what stands somewhere: where the first one must be. */
  readonly first: 'left' | 'right' | 'both';
  readonly says: Talk;
  readonly wrong: Talk;
  readonly tip?: string;
  /** Said when that was right, by whoever else is there, or by the two once more. */
  readonly next?: readonly Said<string>[];
}

/** How both take what they get; every pair needs these. */
export const FEELS = {
  right: { motion: 'nod', mood: 'joy' },
  wrong: { motion: 'shake', mood: 'sad' },
} as const;

const SEATS = [-150, 150] as const;
/** How the third thing comes out, or the one that moves, by what is written on the two. */
const HOW: { readonly [opening in Opening]?: (left: string, right: string) => string } = {
  merge: (left, right) => `把${quoted(left)}和${quoted(right)}滑到一起`,
  push: (left, right) => `把${quoted(left)}滑到${quoted(right)}上`,
  onto: (left, right) => toDrag(quoted(left), quoted(right)),
  split: () => '左滑中间的接缝',
  awayRight: (_, right) => `把${quoted(right)}滑走`,
  double: left => toDo('double', quoted(left)),
  doubleRight: (_, right) => toDo('double', quoted(right)),
};

interface SeatSwapStory<
  G extends Items,
  M extends Items,
  F extends Items,
  T extends Items,
  P extends Items,
  B extends string,
  L extends string,
> extends Omit<Story<G, B, L>, 'bubbles'> {
  readonly steps: readonly Step[];
  /** The tips' name for the first of the two. */
  readonly calls: string;
  /** The place, the first of the two ("nv1") with the own seat, and the second ("nv2"). */
  readonly map2: M;
  readonly first: F;
  readonly second: T;
  /** The ground on which the two sit. */
  readonly ground: number;
  /** How high the walls are when they have come. */
  readonly lands?: number;
  /** Things that are moved, swiped or tapped, by their names. */
  readonly props: P;
  /** `talk1` is above the left seat and `talk2` above the right one; their voices are those of the first and the second. */
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talk1: Bubble; readonly talk2: Bubble };
}
type SeatSwapFrame<M, F, T, P, B extends string> = Frame<B> & {
  readonly map2: Item<M & { readonly role1: Item<F>; readonly role2: Item<T> }>;
  readonly scene: Item<P & { readonly HSlideRole: Item }>;
  readonly wall: Item<WallParts>;
};

export function seatSwapScene<
  const G extends Items,
  const M extends Items,
  const F extends Items,
  const T extends Items,
  const P extends Items,
  const B extends string,
  const L extends string,
>({
  steps,
  calls,
  map2,
  first,
  second,
  ground,
  lands = -10,
  props,
  game,
  lines,
  data,
  ...rest
}: SeatSwapStory<G, M, F, T, P, B, L>): LevelScene<G & SeatSwapFrame<M, F, T, P, B>, L> {
  const rows = steps.map(
    ({ left, right, both, opening, stands, first }, i): SwapRow => ({
      id: `${i + 1}`,
      name1: left[0],
      icon1: `${i + 1}_1`,
      name2: right[0],
      icon2: `${i + 1}_2`,
      ...(both && { name3: both[0], icon3: `${i + 1}_3`, ...(opening && { opening }) }),
      ...(stands && { stands: stands === 'left' ? 1 : 2 }),
      right: first === 'both' ? 0 : first === 'left' ? 1 : 2,
    }),
  );
  const tipOf = ({ first, opening, stands, tip, left, right }: Step) => {
    const opens = opening ? HOW[opening]!(left[0], right[0]) : '';
    if (tip !== undefined) return tip;
    if (stands) return inTurn(opens, `把${calls}换到${first === 'left' ? '左边' : '右边'}`);
    if (first === 'both') return opens;
    return `左右滑动，把${calls}换到${quoted((first === 'left' ? left : right)[0])}那边`;
  };
  const tipRows = steps.map((step, i) => tipRow(`${i + 1}`, tipOf(step)));
  const said = steps.flatMap(({ says, wrong, next = [] }, i) => [
    ...[says, wrong].flatMap((talk, k) =>
      talk.map((speech, who) => [`${k ? 1 : ''}${i + 1}_${who + 1}`, saidBy(`talk${who + 1}`, speech!)] as const),
    ),
    ...next.map((speech, k) => [`next_${i + 1}${k ? `_${k + 1}` : ''}`, speech] as const),
  ]);
  const icons = steps.flatMap(({ left, right, both }, i) =>
    [left, right, both].flatMap((offer, k) => (offer ? [[`${i + 1}_${k + 1}`, offer[1]] as const] : [])),
  );
  const scene = story({
    ...rest,
    sounds: { bgm: { music: 'playful' }, ...rest.sounds },
    lines: { ...lines, ...Object.fromEntries(said) } as Record<string, Said<B>>,
    data: dataFor<SwapTable>({ rows: tipRows, levelConfig: rows }, data),
    game: {
      ...game,
      map2: group(
        {
          ...map2,
          role1: group(first, { at: [SEATS[0], ground] }),
          role2: group(second, { at: [SEATS[1], ground] }),
        },
        { hidden: true },
      ),
      scene: group({ HSlideRole: area([750, 700], { at: [0, -300] }), ...props }),
      wallEnd: area([0, 0], { at: [0, lands] }),
      wall: wall({ at: [0, 270], hidden: true }),
      guideHand: picture('pointer', { at: [0, ground + 60], size: 110, hidden: true }),
      iconSpriteNodes: pictures(Object.fromEntries(icons)),
    },
  });
  return withParts(scene);
}
