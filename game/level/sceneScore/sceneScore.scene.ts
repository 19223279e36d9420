// All that is wrong in a scene is put right, in any order, and a bar shows how much is done.

import {
  type Frame,
  group,
  type LevelScene,
  type Step,
  type Story,
  scoreBar,
  story,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';

interface SceneScoreStory<G extends Items, Boxes extends Items, B extends string, L extends string>
  extends Story<G, B, L> {
  /** What players touch, above the rest of the scene. */
  readonly boxes: Boxes;
  /** Each brings ten points. Their order is that of the tips. */
  readonly steps: readonly Step<NoInfer<B>>[];
  /** What the bar measures; `false` for none, where the task counts by itself. */
  readonly caption?: '完成度：' | '满意度：' | false;
}
type SceneScoreFrame<Boxes, B extends string> = Frame<B> & {
  readonly imgNode: Item<Boxes>;
  readonly progress: Item<{ readonly progressMask: Item; readonly labProgress: Item }>;
};

export function sceneScoreScene<
  const G extends Items,
  const Boxes extends Items,
  const B extends string,
  const L extends string,
>({ boxes, caption, game, ...rest }: SceneScoreStory<G, Boxes, B, L>): LevelScene<G & SceneScoreFrame<Boxes, B>, L> {
  const scene = story({
    TimerNum: 150,
    ...rest,
    game: { ...game, imgNode: group(boxes), ...(caption !== false && { progress: scoreBar(caption) }) },
  });
  return withParts(scene);
}
