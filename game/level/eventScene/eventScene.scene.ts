// Everything in a scene can be touched, and some of it is wrong or helps: it is tapped, swiped, held, or something is
// carried there. All that players touch is somewhere in "maskNode".

import {
  type Find,
  type Frame,
  flash,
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
  timeLabel,
  viewfinder,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';
export { onShelf } from '../../../workshop/kit/shelf.ts';

interface EventStory<
  G extends Items,
  Steps,
  T extends Named<Find>,
  O extends Named<Opener>,
  B extends string,
  L extends string,
> extends Story<G, B, L, T, O> {
  /** Behind everything. */
  readonly room?: Items;
  readonly steps: Steps;
  /** Ends with a photo, and shows how content people are with it. */
  readonly photo?: true;
  /** What a bar above the scene measures. */
  readonly bar?: string;
}
type EventFrame<G, B extends string> = Frame<B> & {
  readonly maskNode: Item<G>;
  readonly lblTime: Item;
};

export function eventScene<
  const G extends Items,
  const Steps extends readonly Step<NoInfer<B>>[],
  const B extends string,
  const L extends string,
  const T extends Named<Find> = Record<never, never>,
  const O extends Named<Opener> = Record<never, never>,
>({
  photo,
  bar,
  game,
  room,
  ...rest
}: EventStory<G, Steps, T, O, B, L>): LevelScene<EventFrame<G & StepParts<Steps> & PropParts<T, O>, B>, L> {
  const scene = story({
    component: 'RegisterEventLevelBase',
    ...rest,
    game: {
      maskNode: group(laidOut(game, rest.steps, { ...rest, room })),
      ...(photo && {
        progress: scoreBar('满意度：'),
        shoot: viewfinder(),
        flash: flash(),
      }),
      ...(bar && { progress: scoreBar(bar) }),
      lblTime: timeLabel([0, 360]),
    },
  });
  return withParts(scene);
}
