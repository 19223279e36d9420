// Somebody is served or something is done, prop after prop: each is carried to its place, tapped, swiped or held. How its
// boxes are named says what they do: see PropBoxLevelBase.

import {
  counter,
  type Frame,
  group,
  type LevelScene,
  type Step,
  type Story,
  story,
  timeLabel,
  triesLeft,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';

/** Below the task: the count, and beside it what is left of the tries or the time. */
const [LEFT, RIGHT] = [
  [-120, 412],
  [120, 412],
] as const;

interface PropBoxStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly steps: readonly Step<NoInfer<B>>[];
  /** Counts the steps above the scene. */
  readonly counts?: true;
}
type PropBoxFrame<G extends Items, B extends string> = Frame<B> & { readonly map1: Item<G> };

export function propBoxScene<const G extends Items, const B extends string, const L extends string>({
  counts,
  game,
  ...rest
}: PropBoxStory<G, B, L>): LevelScene<PropBoxFrame<G, B>, L> {
  const { at, seconds } = rest.loses ?? {};
  const tries = typeof at === 'number' && at > 1 && !('hearts' in game) && { tries: triesLeft(at, RIGHT) };
  const beside = tries || (seconds && { lblTime: timeLabel(RIGHT) });
  const scene = story({
    ...rest,
    game: {
      map1: group(game),
      ...(counts && { progressText: counter(beside ? LEFT : undefined) }),
      ...beside,
    },
  });
  return withParts(scene);
}
