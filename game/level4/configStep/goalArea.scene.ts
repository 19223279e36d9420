// The frame of a scene that is put right with the things of a tray.

import { moving } from '../../../art/index.ts';
import { type Step, tableOf } from '../../../workshop/boxes.ts';
import { area, figure, group, type LevelScene, type Place } from '../../../workshop/scene.ts';
import { type Frame, type Said, story, type Told } from '../../../workshop/story.ts';
import { type Tray, type TrayParts, tray as trayOf } from '../../../workshop/tray.ts';
import type { Item, Items } from '../../common/scene.ts';

/** An area by its number: where it is, its tip, and what is said when it is done. */
export interface GoalStep<B extends string> {
  readonly id: number;
  readonly area: readonly [width: number, height: number, place: Place];
  readonly tips: string;
  readonly says?: Step<B>['says'];
}

interface GoalStory<G extends Items, Steps extends readonly GoalStep<B>[], B extends string, L extends string>
  extends Told<B, L> {
  /** "old_3" is what area 3 finds, "new_3" what it leaves. */
  readonly scene: G;
  readonly steps: Steps;
  readonly tray: Tray;
}

type GoalFrame<G, Steps extends readonly { readonly id: number }[]> = {
  readonly scene: Item<G>;
  readonly areaRoot: Item<{ readonly [S in Steps[number] as `area_${S['id']}`]: Item }>;
  readonly puff: Item;
} & TrayParts;

export function goalAreaScene<
  const G extends Items,
  const Steps extends readonly GoalStep<B>[],
  const B extends string,
  const L extends string,
>({
  scene,
  steps,
  tray,
  lines,
  data,
  ...rest
}: GoalStory<G, Steps, B, L>): LevelScene<GoalFrame<G, Steps> & Frame<B>, L> {
  return story({
    messageAt: [0, -392],
    ...rest,
    lines: { ...lines, ...tableOf(steps).lines } as Record<string, Said<B>>,
    data: {
      ...data,
      TipsCfg: steps.map(({ id, tips }) => ({ id, tips, errorTips: `您的操作已失误，正确操作为【${tips}】` })),
    },
    game: {
      scene: group(scene),
      areaRoot: group(
        Object.fromEntries(
          steps.map(({ id, area: [width, height, place] }) => [`area_${id}`, area([width, height], place)]),
        ),
      ),
      puff: figure(moving({ puff: 'puff' }, { animation: 'vanish' }), { hidden: true }),
      ...trayOf(tray),
    },
  }) as unknown as LevelScene<GoalFrame<G, Steps> & Frame<B>, L>;
}
