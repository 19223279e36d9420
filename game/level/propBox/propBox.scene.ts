// Somebody is served or something is done, prop after prop: each is carried to its place, tapped, swiped or held. How its
// boxes are named says what they do: see PropBoxLevelBase.

import {
  counter,
  type Find,
  type Frame,
  group,
  type LevelScene,
  laidOut,
  type Named,
  type Opener,
  type PropParts,
  type Props,
  type Step,
  type StepParts,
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

interface PropBoxStory<
  G extends Items,
  Steps,
  T extends Named<Find>,
  O extends Named<Opener>,
  B extends string,
  L extends string,
> extends Omit<Story<G, B, L>, 'things' | 'openers'>,
    Props<T, O> {
  /** Behind everything. */
  readonly room?: Items;
  readonly steps: Steps;
  /** Counts the steps above the scene. */
  readonly counts?: true;
}
type PropBoxFrame<G, B extends string> = Frame<B> & { readonly map1: Item<G> };

export function propBoxScene<
  const G extends Items,
  const Steps extends readonly Step<NoInfer<B>>[],
  const B extends string,
  const L extends string,
  const T extends Named<Find> = Record<never, never>,
  const O extends Named<Opener> = Record<never, never>,
>({
  counts,
  game,
  room,
  ...rest
}: PropBoxStory<G, Steps, T, O, B, L>): LevelScene<PropBoxFrame<G & StepParts<Steps> & PropParts<T, O>, B>, L> {
  const { at, seconds } = rest.loses ?? {};
  const tries = typeof at === 'number' && at > 1 && !('hearts' in game) && { tries: triesLeft(at, RIGHT) };
  const beside = tries || (seconds && { lblTime: timeLabel(RIGHT) });
  const scene = story({
    ...rest,
    game: {
      map1: group(laidOut(game, rest.steps, { ...rest, room })),
      ...(counts && { progressText: counter(beside ? LEFT : undefined) }),
      ...beside,
    },
  });
  return withParts(scene);
}
