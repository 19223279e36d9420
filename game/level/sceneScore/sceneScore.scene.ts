// All that is wrong in a scene is put right, in any order, and a bar shows how much is done.

import {
  type Find,
  type Frame,
  group,
  type LevelScene,
  laidOut,
  type Named,
  type Opener,
  type PropParts,
  type Step,
  type StepParts,
  type Story,
  scoreBar,
  story,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';

interface SceneScoreStory<
  G extends Items,
  Boxes extends Items,
  Steps,
  T extends Named<Find>,
  O extends Named<Opener>,
  B extends string,
  L extends string,
> extends Story<G, B, L, T, O> {
  /** What else players touch, above the rest of the scene. */
  readonly boxes?: Boxes;
  /** Each brings ten points. Their order is that of the tips. */
  readonly steps: Steps;
  /** What the bar measures; `false` for none, where the task counts by itself. */
  readonly caption?: '完成度：' | '满意度：' | false;
}
type SceneScoreFrame<Boxes, B extends string> = Frame<B> & {
  readonly imgNode: Item<Boxes>;
  readonly progress: Item<{ readonly progressMask: Item; readonly labProgress: Item }>;
};

export function sceneScoreScene<
  const G extends Items,
  const Steps extends readonly Step<NoInfer<B>>[],
  const B extends string,
  const L extends string,
  const Boxes extends Items = Record<never, never>,
  const T extends Named<Find> = Record<never, never>,
  const O extends Named<Opener> = Record<never, never>,
>({
  boxes,
  caption,
  game,
  ...rest
}: SceneScoreStory<G, Boxes, Steps, T, O, B, L>): LevelScene<
  G & SceneScoreFrame<Boxes & StepParts<Steps> & PropParts<T, O>, B>,
  L
> {
  const scene = story({
    component: 'SceneScoreLevelBase',
    TimerNum: 150,
    ...rest,
    game: {
      ...game,
      imgNode: group(laidOut(boxes ?? {}, rest.steps, rest)),
      ...(caption !== false && { progress: scoreBar(caption) }),
    },
  });
  return withParts(scene);
}
