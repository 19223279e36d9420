// Somebody runs on one of two lanes, and walls from the side bring one thing for each.

import { moving, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  type ColumnParts,
  column,
  dataFor,
  type Frame,
  figure,
  group,
  type LevelScene,
  type Place,
  picture,
  pictures,
  type Story,
  story,
  type Thing,
  tipRow,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { inTurn, quoted, toSteer } from '../../stagecraft/tipWords.ts';
import type { WallRow, WallTable } from '../../stagecraft/WallLevelBase.ts';
import { ROUND } from './SpeedGateLevelBase.ts';

type Offer = readonly [name: string, what: Art | PropName];

interface Gate {
  readonly right: Offer;
  readonly wrong: Offer;
  /** The thing that the two make, when they are slid together; then neither of them is right. */
  readonly both?: Offer;
  /** … or what "moveTool" brings, in the place of the upper one. */
  readonly tool?: Offer;
  /** The deed at the wall, where it is not to choose the right one. */
  readonly tip?: string;
}

type Passing = Thing<unknown, string, string>;

interface SpeedGateStory<
  O extends Items,
  R extends Items,
  T extends Items,
  N extends Items,
  W extends Items,
  F extends Items,
  B extends string,
  L extends string,
> extends Omit<Story<Items, B, L>, 'game'> {
  readonly steps: readonly Gate[];
  readonly opening: O;
  /** Beneath everything that moves. */
  readonly ground: Items;
  /** Things beside the lanes, over a width of `ROUND`. They pass by again and again. */
  readonly scenery: readonly Passing[];
  /** The runner, standing on 0, 0. */
  readonly runner: R;
  /** Things that answer to gestures by their names. */
  readonly touched?: T;
  /** Above the run. */
  readonly beside: N;
  readonly won: W;
  /** Without it the run is lost on the road. */
  readonly lost?: F;
  /** The player's name for the runner. */
  readonly calls: string;
  /** The words about a mistake in a step, if not the usual ones. */
  readonly errorTipOf?: (step: number, tip: string) => string;
}
type SpeedGateFrame<O, R, T, N, W, F, B extends string> = Frame<B> & {
  readonly kaichang: Item<O>;
  readonly role: Item<R & { readonly mainNode: Item }>;
  readonly scene: Item<T & { readonly HSlideRole: Item }>;
  readonly wall: Item<ColumnParts>;
  readonly winNode: Item<W>;
  readonly loseNode: Item<F>;
  readonly beside: Item<N>;
};

/** The middle of the lanes. */
const LANES = 10;

/** Two people who clap beside the road. */
export const spectators = (x: number): readonly Passing[] =>
  (['man', 'woman'] as const).map((who, i) => {
    const fan = person(who, { color: 'green', acts: { animation: { motion: 'clap', mood: 'joy' } } });
    return figure(fan, { at: [x + i * 75, 85], scale: 0.3 });
  });

const further = ({ place, ...thing }: Passing): Passing => {
  const shifted = ([x, y]: readonly [number, number]) => [x + ROUND.units, y] as const;
  const moved: Place = place.stands ? { stands: shifted(place.stands) } : { at: shifted(place.at ?? [0, 0]) };
  return { ...thing, place: { ...place, ...moved } };
};

export function speedGateScene<
  const O extends Items,
  const R extends Items,
  const N extends Items,
  const W extends Items,
  const F extends Items,
  const B extends string,
  const L extends string,
  const T extends Items = Record<never, never>,
>({
  steps,
  opening,
  ground,
  scenery,
  runner,
  touched,
  beside,
  won,
  lost,
  calls,
  errorTipOf,
  data,
  ...rest
}: SpeedGateStory<O, R, T, N, W, F, B, L>): LevelScene<SpeedGateFrame<O, R, T, N, W, F, B>, L> {
  const levelConfig = steps.map(
    ({ right, wrong, both, tool }, i): WallRow => ({
      id: `${i + 1}`,
      name1: right[0],
      icon1: `${i + 1}_1`,
      name2: wrong[0],
      icon2: `${i + 1}_2`,
      ...(both && { name3: both[0], icon3: `${i + 1}_3`, opening: 'merge' }),
      ...(tool && { name3: tool[0], icon3: `${i + 1}_3`, opening: 'carry', stands: 1 }),
    }),
  );
  const tipRows = steps.map(({ right, both, tip }, i) => {
    const row = tipRow(
      `${i + 1}`,
      tip ??
        (both
          ? inTurn('下滑上面的牌子', `上滑下面的牌子，合成${quoted(both[0])}`)
          : toSteer(['up', 'down'], calls, right[0])),
    );
    return errorTipOf ? { ...row, errorTips: errorTipOf(i + 1, row.tips) } : row;
  });
  const icons = steps.flatMap(({ right, wrong, both, tool }, i) => [
    [`${i + 1}_1`, right[1]] as const,
    [`${i + 1}_2`, wrong[1]] as const,
    ...((both ?? tool) ? [[`${i + 1}_3`, (both ?? tool)![1]] as const] : []),
  ]);
  const scene = story({
    ...rest,
    sounds: { bgm: { music: 'party' }, ...rest.sounds },
    data: dataFor<WallTable>({ rows: tipRows, levelConfig }, data),
    game: {
      ...ground,
      bg: group(
        Object.fromEntries(
          scenery.flatMap((thing, i) => [
            [`passing${i}`, thing],
            [`passingAgain${i}`, further(thing)],
          ]),
        ),
      ),
      role: group({ ...runner, mainNode: area([80, 40], { at: [0, 100] }) }, { at: [-250, LANES - 100] }),
      shengji: figure(moving({ puff: 'puff' }, { animation: 'pop' }), {
        at: [-250, LANES - 100],
        scale: 2,
        hidden: true,
      }),
      scene: group({ HSlideRole: area([750, 1000], { at: [0, -150] }), ...touched }),
      wall: column({ at: [560, LANES], hidden: true }),
      guideHand: picture('pointer', { at: [-60, LANES], size: 110, hidden: true }),
      beside: group(beside, { hidden: true }),
      winNode: group(won, { hidden: true }),
      ...(lost && { loseNode: group(lost, { hidden: true }) }),
      kaichang: group(opening),
      iconSpriteNodes: pictures(Object.fromEntries(icons)),
    },
  });
  return withParts(scene);
}
