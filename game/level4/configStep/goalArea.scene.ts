// The frame of a scene that is put right with the things of a tray.

import { moving } from '../../../art/index.ts';
import {
  type AreaParts,
  areas,
  type Frame,
  figure,
  group,
  type LevelScene,
  onShelf,
  type Room,
  type Said,
  type Step,
  story,
  type Told,
  type Tray,
  type TrayParts,
  tableOf,
  tipRow,
  tray as trayOf,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

/** An area by its number: where it is, its tip, and what is said when it is done. */
interface GoalStep<B extends string> {
  readonly id: number;
  readonly area: Room;
  readonly tips: string;
  readonly says?: Step<B>['says'];
  /** Of several things on the shelf, the one that belongs there. */
  readonly takes?: string;
}

interface GoalStory<G extends Items, Steps extends readonly GoalStep<B>[], B extends string, L extends string>
  extends Told<B, L> {
  /** "old_3" is what area 3 finds, "new_3" what it leaves. */
  readonly scene: G;
  readonly steps: Steps;
  /** Things that are all alike, or each with its name. */
  readonly tray: Tray | Goods;
}
export type Goods = Parameters<typeof onShelf>[0];

type GoalFrame<G, Steps extends readonly { readonly id: number }[]> = {
  readonly scene: Item<G>;
  readonly areaRoot: Item<AreaParts<Steps>>;
  readonly puff: Item;
} & TrayParts;

const isTray = (tray: Tray | Goods): tray is Tray => typeof tray.count === 'number';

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
  const whole = story({
    messageAt: [0, -392],
    ...rest,
    lines: { ...lines, ...tableOf(steps).lines } as Record<string, Said<B>>,
    data: {
      ...data,
      TipsCfg: steps.map(({ id, tips, takes }) => ({ ...tipRow(id, tips), ...(takes && { takes }) })),
    },
    game: {
      scene: group(scene),
      areaRoot: areas(steps.map(({ id, area }) => [id, area])),
      puff: figure(moving({ puff: 'puff' }, { animation: 'vanish' }), { hidden: true }),
      ...(isTray(tray) ? trayOf(tray) : { gold: group({}), goods: onShelf(tray) }),
    },
  });
  return withParts(whole);
}
